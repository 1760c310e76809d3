import { constants, privateDecrypt } from 'node:crypto';
import { serverKey } from './server-key.ts';

/** Node refuses to undo PKCS#1 v1.5 itself, so the filler (0, 2, random bytes without a 0, 0) is taken off here. */
export function openRsa(base64: string): string {
  const block = privateDecrypt({ key: serverKey, padding: constants.RSA_NO_PADDING }, Buffer.from(base64, 'base64'));
  const end = block.indexOf(0, 2);
  if (block[0] !== 0 || block[1] !== 2 || end < 10) throw new Error('no PKCS#1 v1.5 encryption block');
  return block.subarray(end + 1).toString();
}
