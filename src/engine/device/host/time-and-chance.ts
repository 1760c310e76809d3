import { chacha20 } from '@noble/ciphers/chacha.js';
import { host } from './api.ts';

let passed = 0;
let last = Date.now();

/** Steps of the date backwards are left out. */
export function uptime(): number {
  const now = Date.now();
  passed += Math.max(0, now - last);
  last = now;
  return passed;
}

// ---- chance

const KEY = 32;
const NONCE = new Uint8Array(12);

/** Used once each: what has been drawn can't be found out from it afterwards. */
let key: Uint8Array | null = null;

/** Hosts answer only later, while the game needs its bytes at once: a few of theirs are the seed of all others. */
export function seedChance(): Promise<void> {
  return new Promise((resolve, reject) => {
    const fail = () => reject(new Error('The host gives no random bytes'));
    if (!host.getRandomValues) return fail();
    host.getRandomValues({
      length: KEY,
      success: ({ randomValues }) => {
        const seed = new Uint8Array(randomValues);
        if (seed.length !== KEY || seed.every(byte => byte === seed[0])) return fail();
        key = seed;
        resolve();
      },
      fail,
    });
  });
}

export function randomBytes(count: number): Uint8Array {
  if (!key) throw new Error('The host has given no random bytes');
  const drawn = chacha20(key, NONCE, new Uint8Array(KEY + count));
  key = drawn.slice(0, KEY);
  return drawn.slice(KEY);
}

/** The ciphers of the envelopes look for it there. */
const scope = globalThis as { crypto?: unknown };
scope.crypto ??= {
  getRandomValues(bytes: Uint8Array) {
    bytes.set(randomBytes(bytes.length));
    return bytes;
  },
};
