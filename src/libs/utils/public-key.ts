/** Reads the numbers of an RSA public key out of its PEM text ("BEGIN PUBLIC KEY"). */
import { base64ToBytes } from './base64.ts';

export interface RsaPublicKey {
  n: bigint;
  e: bigint;
}

const SEQUENCE = 0x30;
const INTEGER = 0x02;
const BIT_STRING = 0x03;

/** Walks the elements of a DER structure: each is a tag, a length and that many bytes. */
class DerReader {
  private position = 0;

  constructor(private readonly bytes: Uint8Array) {}

  read(tag: number): Uint8Array {
    if (this.byte() !== tag) throw new Error('not an RSA public key');
    const length = this.length();
    const content = this.bytes.subarray(this.position, this.position + length);
    if (content.length !== length) throw new Error('the public key is cut short');
    this.position += length;
    return content;
  }

  private byte(): number {
    return this.bytes[this.position++];
  }

  private length(): number {
    const first = this.byte();
    if (first < 0x80) return first;
    let length = 0;
    for (let count = first & 0x7f; count > 0; count--) length = length * 256 + this.byte();
    return length;
  }
}

const toNumber = (bytes: Uint8Array): bigint => bytes.reduce((sum, byte) => (sum << 8n) | BigInt(byte), 0n);

export function parsePublicKey(pem: string): RsaPublicKey {
  const info = new DerReader(new DerReader(base64ToBytes(pem.replace(/-----[^-]+-----|\s/g, ''))).read(SEQUENCE));
  info.read(SEQUENCE); // which algorithm the key is for
  const unusedBits = 1;
  const key = new DerReader(new DerReader(info.read(BIT_STRING).subarray(unusedBits)).read(SEQUENCE));
  return { n: toNumber(key.read(INTEGER)), e: toNumber(key.read(INTEGER)) };
}
