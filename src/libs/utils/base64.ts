/** Standard Base64 ("+", "/" and "=" fill) of bytes, and of the UTF-8 bytes of a text. */
const encoder = new TextEncoder();
const strictDecoder = new TextDecoder('utf-8', { fatal: true, ignoreBOM: true });

export const utf8Parse = (text: string): Uint8Array => encoder.encode(text);

/** Throws on bytes that are no UTF-8. */
export const utf8Text = (bytes: Uint8Array): string => strictDecoder.decode(bytes);

/** So many at once: engines take only so many arguments. */
const PART = 8192;

export function bytesToBase64(bytes: Uint8Array): string {
  let binary = '';
  for (let start = 0; start < bytes.length; start += PART) {
    binary += String.fromCharCode(...bytes.subarray(start, start + PART));
  }
  return btoa(binary);
}

/** Throws on a text that is no Base64. */
export const base64ToBytes = (base64: string): Uint8Array =>
  Uint8Array.from(atob(base64), character => character.charCodeAt(0));

export const textToBase64 = (text: string): string => bytesToBase64(utf8Parse(text));
export const base64ToText = (base64: string): string => utf8Text(base64ToBytes(base64));
