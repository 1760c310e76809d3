/**
 * Base64 (with "+", "/" and "=" fill) of bytes, and of the UTF-8 bytes of a text. Written out, since not every host has
 * functions for it.
 */
const LETTERS = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789+/';
const valueByCode = new Map([...LETTERS].map((letter, value) => [letter.charCodeAt(0), value]));

const WRITTEN = /%(..)|[^%]+/g;
const LONE_HALF = /\p{Surrogate}/gu;

/** What is no letter at all becomes "\uFFFD". */
export function utf8Parse(text: string): Uint8Array {
  const bytes: number[] = [];
  for (const [part, byte] of encodeURIComponent(text.replace(LONE_HALF, '\uFFFD')).matchAll(WRITTEN)) {
    if (byte) bytes.push(Number.parseInt(byte, 16));
    else for (let index = 0; index < part.length; index++) bytes.push(part.charCodeAt(index));
  }
  return Uint8Array.from(bytes);
}

const written = Array.from({ length: 256 }, (_, byte) => `%${byte.toString(16).padStart(2, '0')}`);

/** Throws on bytes that are no UTF-8. */
export function utf8Text(bytes: Uint8Array): string {
  let text = '';
  for (const byte of bytes) text += written[byte];
  return decodeURIComponent(text);
}

export function bytesToBase64(bytes: Uint8Array): string {
  let text = '';
  for (let at = 0; at < bytes.length; at += 3) {
    const [first, second = 0, third = 0] = bytes.subarray(at, at + 3) as unknown as [number, number?, number?];
    const bits = (first << 16) | (second << 8) | third;
    for (const shift of [18, 12, 6, 0]) text += LETTERS[(bits >> shift) & 63];
  }
  const fill = (3 - (bytes.length % 3)) % 3;
  return text.slice(0, text.length - fill) + '='.repeat(fill);
}

/** Throws on a text that is no Base64. */
export function base64ToBytes(base64: string): Uint8Array {
  const text = base64.replace(/\s/g, '').replace(/={1,2}$/, '');
  const bytes = new Uint8Array(Math.floor((text.length * 3) / 4));
  if (text.length % 4 === 1) throw new Error('A text that is no Base64');
  for (let at = 0, bits = 0, byte = 0; at < text.length; at++) {
    const value = valueByCode.get(text.charCodeAt(at));
    if (value === undefined) throw new Error('A text that is no Base64');
    bits = (bits << 6) | value;
    // Of each four letters the first completes no byte.
    if (at % 4) bytes[byte++] = bits >> (6 - 2 * (at % 4));
  }
  return bytes;
}

export const textToBase64 = (text: string): string => bytesToBase64(utf8Parse(text));
export const base64ToText = (base64: string): string => utf8Text(base64ToBytes(base64));
