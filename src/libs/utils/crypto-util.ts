/**
 * The ciphers of the stored text and of the game servers' envelopes. All of them answer on the spot, which the
 * browser's own crypto cannot.
 */
import { cbc, ecb } from '@noble/ciphers/aes.js';
import { md5 } from '@noble/hashes/legacy.js';
import { sha256 } from '@noble/hashes/sha2.js';
import { bytesToHex } from '@noble/hashes/utils.js';
import { PKCS1_KEM, PKCS1_SHA256 } from 'micro-rsa-dsa-dh/rsa.js';
import { base64ToBytes, bytesToBase64, utf8Parse, utf8Text } from './base64.ts';
import { parsePublicKey, type RsaPublicKey } from './public-key.ts';

export { utf8Parse } from './base64.ts';

/** The digest as 32 lower-case hexadecimal characters. */
export const md5Hex = (text: string): string => bytesToHex(md5(utf8Parse(text)));

export const sha256Hex = (bytes: Uint8Array): string => bytesToHex(sha256(bytes));

let encryptionKey: RsaPublicKey | undefined;

/** Base64 of the ciphertext, or null when it fails. The first key that works serves every later call. */
export function rsaEncrypt(text: string, publicKey: string): string | null {
  try {
    encryptionKey ??= parsePublicKey(publicKey);
    return bytesToBase64(PKCS1_KEM.encrypt(encryptionKey, utf8Parse(text)));
  } catch {
    return null;
  }
}

/** Whether the owner of the key has signed the text (RSA with SHA-256, in Base64). */
export function isSignedBy(publicKey: string, text: string, signature: string): boolean {
  try {
    return PKCS1_SHA256.verify(parsePublicKey(publicKey), utf8Parse(text), base64ToBytes(signature.trim()));
  } catch {
    return false;
  }
}

const BLOCK_BYTES = 16;

/** With an IV text its first 16 bytes start the chain (CBC); without one each block stands alone (ECB). */
function cipher(key: string, iv?: string) {
  return iv ? cbc(utf8Parse(key), utf8Parse(iv).slice(0, BLOCK_BYTES)) : ecb(utf8Parse(key));
}

export const aesEncrypt = (text: string, key: string, iv?: string): string =>
  bytesToBase64(cipher(key, iv).encrypt(utf8Parse(text)));

/** Throws when the key is wrong or the text damaged, as far as that shows. */
export const aesDecrypt = (base64: string, key: string, iv?: string): string =>
  utf8Text(cipher(key, iv).decrypt(base64ToBytes(base64)));
