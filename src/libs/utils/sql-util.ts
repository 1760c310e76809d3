/**
 * Small values kept on the device so that neither their names nor their contents can be read or edited by hand. Each
 * value comes back in the kind of the default it is asked for with.
 */
import { storage } from '#engine/storage';
import { vq } from '../facade/vq.ts';
import * as Logger from '../log/logger.ts';
import { aesDecrypt, aesEncrypt, md5Hex } from './crypto-util.ts';
import { parseJson } from './json.ts';
import { isEmpty } from './string-util.ts';
import { isFunction, isObject } from './type-util.ts';

const USER_KEYS = 'user_save_keys';

let cipher: { key: string; iv: string } | undefined;
let userId = '';
let userKeys: string[] | undefined;

/** Both stem from the game's configuration and are never stored. */
function storeCipher() {
  cipher ??= { key: md5Hex(vq.gameConfig.publicKey), iv: md5Hex(vq.gameConfig.name) };
  return cipher;
}

/** The name under which the device knows the value. */
export const storageKey = (key: string): string => md5Hex(vq.gameConfig.name + key);

function hasKey(key: string): boolean {
  if (isEmpty(key)) Logger.e('存储的key不能为空');
  return !isEmpty(key);
}

function toText(value: unknown): string | undefined {
  if (!isObject(value)) return String(value);
  try {
    return JSON.stringify(value);
  } catch {
    Logger.e('解析失败，str=', value);
    return undefined;
  }
}

/** False when the device has no room: what was stored before then stands. A null or absent value removes the item. */
export function set(key: string, value: unknown): boolean {
  if (!hasKey(key)) return false;
  if (value === null || value === undefined) {
    Logger.d('存储的值为空，则直接移除该存储');
    remove(key);
    return true;
  }
  if (isFunction(value)) {
    Logger.e('储存的值不能为方法');
    return false;
  }
  const text = toText(value);
  if (text === undefined) return false;
  const { key: cipherKey, iv } = storeCipher();
  return storage.setItem(storageKey(key), aesEncrypt(text, cipherKey, iv));
}

/** A damaged or foreign item reads as missing. */
function readText(key: string): string | null {
  const item = storage.getItem(storageKey(key));
  if (!item) return null;
  try {
    const { key: cipherKey, iv } = storeCipher();
    return aesDecrypt(item, cipherKey, iv);
  } catch {
    return null;
  }
}

function convert(text: string, fallback: unknown): unknown {
  if (typeof fallback === 'number') return Number(text);
  if (typeof fallback === 'boolean') return text === 'true';
  if (!isObject(fallback)) return text;
  const parsed = parseJson(text);
  if (isObject(parsed) && Array.isArray(parsed) === Array.isArray(fallback)) return parsed;
  Logger.e('解析数据失败,str=', text);
  return fallback;
}

/** `get(key, 0)` answers a number, not the literal 0. */
type Widen<T> = T extends string ? string : T extends number ? number : T extends boolean ? boolean : T;

export function get(key: string): string | null;
export function get<T>(key: string, fallback: T): Widen<T>;
export function get(key: string, fallback: unknown = null): unknown {
  if (!hasKey(key)) return undefined;
  const text = readText(key);
  return text === null ? fallback : convert(text, fallback);
}

export function remove(key: string): void {
  if (hasKey(key)) storage.removeItem(storageKey(key));
}

/** Everything the game stored on the device, whoever wrote it. */
export function clear(): void {
  storage.clear();
}

/** Opens the area of one user; before this its operations do nothing. */
export function initUserId(uid: string | number | undefined): void {
  userId = String(uid ?? '');
}

function knownUserKeys(): string[] {
  userKeys ??= get<string[]>(USER_KEYS, []);
  return userKeys;
}

export function setUserData(key: string, value: unknown): void {
  if (!userId) return;
  const keys = knownUserKeys();
  if (!keys.includes(key) && set(USER_KEYS, [...keys, key])) keys.push(key);
  set(userId + key, value);
}

export function getUserData(key: string): string | null | undefined;
export function getUserData<T>(key: string, fallback: T): Widen<T> | undefined;
export function getUserData(key: string, fallback: unknown = null): unknown {
  return userId ? get(userId + key, fallback) : undefined;
}

export function removeUserData(key: string): void {
  if (userId) remove(userId + key);
}

export function clearUserData(): void {
  if (!userId) return;
  for (const key of knownUserKeys()) remove(userId + key);
  userKeys = [];
}
