/*
 * Checks the cipher helpers against Node's own crypto: AES in both directions, MD5 over non-ASCII
 * text, and RSA by opening the blocks with the test server's private key. The RSA test depends on
 * the order of its calls, because the module keeps the first key that parses.
 */
import { createCipheriv, createHash } from 'node:crypto';
import { describe, expect, test } from 'vitest';
import { gameConfig } from '../facade/game-config.ts';
import { openRsa } from '../testing/open-rsa.ts';
import { aesDecrypt, aesEncrypt, md5Hex, rsaEncrypt } from './crypto-util.ts';

/**
 * The second text fills one AES block exactly, so padding adds a whole further block; the third
 * has characters of three and four UTF-8 bytes.
 */
const texts = ['', 'sixteen bytes ok', '{"关卡":12,"name":"🧩"}'];
const iv = 'fedcba9876543210fedcba9876543210';

describe('AES gives the bytes that other implementations give', () => {
  test.each([
    ['aes-128-cbc', '0123456789abcdef', iv],
    ['aes-256-cbc', '0123456789abcdef0123456789abcdef', iv],
    ['aes-128-ecb', '0123456789abcdef', undefined],
    ['aes-192-ecb', '0123456789abcdef01234567', ''],
  ])('%s', (algorithm, key, ivText) => {
    for (const text of texts) {
      // Node accepts only a 16-byte IV, whereas the helper itself cuts the 32-character text down.
      const cipher = createCipheriv(algorithm, key, ivText ? ivText.slice(0, 16) : null);
      const expected = cipher.update(text, 'utf8', 'base64') + cipher.final('base64');
      expect(aesEncrypt(text, key, ivText)).toBe(expected);
      expect(aesDecrypt(expected, key, ivText)).toBe(text);
    }
  });

  test('a damaged text throws', () => {
    const key = '0123456789abcdef';
    expect(() => aesDecrypt('no Base64!', key, iv)).toThrow();
    // Dropping four Base64 letters removes 3 of the 16 bytes, and 13 bytes are no whole block.
    expect(() => aesDecrypt(aesEncrypt('text', key, iv).slice(4), key, iv)).toThrow();
  });
});

test('MD5 reads the text as UTF-8', () => {
  expect(md5Hex('qmtrel关卡')).toBe(createHash('md5').update('qmtrel关卡').digest('hex'));
});

test('RSA: the key holder can read it, no two blocks are alike, and the first key stays', () => {
  const message = JSON.stringify({ key: 'a'.repeat(16), iv: 'b'.repeat(16) });
  // Must come first: a key that fails to parse is not kept, but after a success this call would
  // use the stored key.
  expect(rsaEncrypt(message, 'no key')).toBeNull();

  const first = rsaEncrypt(message, gameConfig.publicKey)!;
  // Succeeds only because the stored key is used and this text is never parsed.
  const second = rsaEncrypt(message, 'another key')!;
  // 172 Base64 characters are 128 bytes, the size of a 1024-bit RSA block.
  expect(first).toHaveLength(172);
  expect(second).not.toBe(first);
  expect([openRsa(first), openRsa(second)]).toEqual([message, message]);

  // PKCS#1 v1.5 needs 11 bytes of the 128 for itself, so 117 is the longest message and 118 gives
  // null.
  expect(rsaEncrypt('x'.repeat(118), gameConfig.publicKey)).toBeNull();
});
