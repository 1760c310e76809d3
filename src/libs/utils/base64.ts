/**
 * Base64 (with "+", "/" and "=" fill) of bytes, and of the UTF-8 bytes of a text. Written out, since not every host has
 * functions for it.
 */
const LETTERS = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789+/';
const valueByCode = new Map([...LETTERS].map((letter, value) => [letter.charCodeAt(0), value]));

/** What is no letter at all becomes "\uFFFD". */
export function utf8Parse(text: string): Uint8Array {
  const bytes = new Uint8Array(text.length * 3);
  let end = 0;
  for (let index = 0; index < text.length; index++) {
    const letter = text.codePointAt(index)!;
    if (letter > 0xffff) index++;
    const code = letter >= 0xd800 && letter < 0xe000 ? 0xfffd : letter;
    const following = code < 0x80 ? 0 : code < 0x800 ? 1 : code < 0x10000 ? 2 : 3;
    // The first of several bytes begins with as many ones as there are.
    bytes[end++] = following ? (0xff00 >> (following + 1)) | (code >> (6 * following)) : code;
    for (let left = following - 1; left >= 0; left--) bytes[end++] = 0x80 | ((code >> (6 * left)) & 63);
  }
  return bytes.slice(0, end);
}

const PERCENT = 37;
const inHex = (byte: number): string => `%${byte.toString(16).padStart(2, '0')}`;
/** Most of a saved text are plain letters, which stand for themselves. */
const written = Array.from({ length: 256 }, (_, byte) =>
  byte < 128 && byte !== PERCENT ? String.fromCharCode(byte) : inHex(byte),
);

/** Throws on bytes that are no UTF-8. */
export function utf8Text(bytes: Uint8Array): string {
  let text = '';
  for (const byte of bytes) text += written[byte];
  return decodeURIComponent(text);
}

export function bytesToBase64(bytes: Uint8Array): string {
  let text = '';
  for (let at = 0; at < bytes.length; at += 3) {
    // What lies beyond the end counts as 0.
    const bits = (bytes[at]! << 16) | (bytes[at + 1]! << 8) | bytes[at + 2]!;
    for (let shift = 18; shift >= 0; shift -= 6) text += LETTERS[(bits >> shift) & 63];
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
