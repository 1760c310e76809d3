import { md5Hex } from './crypto-util.ts';

/** Signs the record's non-empty texts in the order of their names; other values take no part. */
export function signatureOf(record: Readonly<Record<string, unknown>>, key: string): string {
  const signed = Object.keys(record)
    .sort()
    .filter(name => typeof record[name] === 'string' && record[name] !== '')
    .map(name => `${name}=${record[name]}&`);
  return md5Hex(`${signed.join('')}key=${key}`).toUpperCase();
}
