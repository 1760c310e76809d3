import { device } from '#device';
import { random as chance } from '#engine/random';

const ALPHABET = '0123456789abcdefghijklmnopqrstuvwxyzABCDEFGHIJKLMNOPQRSTUVWXYZ';
const FIRST_LETTER = 10;

/** A real number in [0, 1), in [0, max) given one argument, in [min, max) given two. */
export function random(...bounds: [] | [max: number] | [min: number, max: number]): number {
  const [min, max] = bounds.length === 2 ? bounds : [0, bounds[0] ?? 1];
  return min + chance() * (max - min);
}

/** As `random`, cut to a whole number: the maximum itself never comes. */
export const randomInt = (...bounds: Parameters<typeof random>): number => Math.floor(random(...bounds));

/** In [0, 1), from the generator that nobody can predict: for keys, and for codes that open an account. */
export function secretRandom(): number {
  const [high, low] = new Uint32Array(device.randomBytes(8).buffer) as unknown as [number, number];
  return (high * 2 ** 20 + (low >>> 12)) / 2 ** 52;
}

const secretInt = (count: number): number => Math.floor(secretRandom() * count);

export function randomWord(length: number, letterFirst = false): string {
  let word = '';
  while (word.length < length) {
    const skipped = letterFirst && !word ? FIRST_LETTER : 0;
    word += ALPHABET[skipped + secretInt(ALPHABET.length - skipped)];
  }
  return word;
}

/** The index drawn by weight; -1 when nothing can be drawn. */
export function randomArray(weights: number[]): number {
  const drawn = random(weights.reduce((sum, weight) => sum + weight, 0));
  let total = 0;
  return weights.findIndex(weight => {
    total += weight;
    return total > drawn;
  });
}
