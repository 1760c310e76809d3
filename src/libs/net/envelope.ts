/**
 * How requests travel to the game server: their data enciphered under a key made for this one request, and that key
 * under the server's public one. The answer comes back under the same key.
 */
import { aesDecrypt, aesEncrypt, rsaEncrypt } from '../utils/crypto-util.ts';
import { randomWord } from '../utils/random-util.ts';

const WORD_LENGTH = 16;

export interface Envelope {
  body: Record<string, string>;
  /** Throws when the text was not enciphered for this request. */
  open(data: string): string;
}

export function sealEnvelope(text: string, publicKey: string): Envelope {
  const key = randomWord(WORD_LENGTH, true);
  const iv = randomWord(WORD_LENGTH, true);
  const sealedKey = rsaEncrypt(JSON.stringify({ key, iv }), publicKey);
  if (!sealedKey) throw new Error('the public key is unusable');
  return {
    body: { key: sealedKey, encryptData: aesEncrypt(text, key, iv) },
    open: data => aesDecrypt(data, key, iv),
  };
}

/** For work on a server: everything can be read on the way. */
export const openEnvelope = (text: string): Envelope => ({ body: { params: text }, open: data => data });

/** Form encoding, the fields sorted by name. */
export const getRequestBody = (record: Record<string, string>): string =>
  Object.keys(record)
    .sort()
    .map(name => `${encodeURIComponent(name)}=${encodeURIComponent(record[name])}`)
    .join('&');
