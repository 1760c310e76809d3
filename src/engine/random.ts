export type Random = () => number;

/** The same numbers from 0 to 1 for the same seed. */
export function seededRandom(seed: number): Random {
  let state = seed >>> 0;
  return () => {
    state = (state + 0x6d2b79f5) >>> 0;
    let mixed = Math.imul(state ^ (state >>> 15), state | 1);
    mixed ^= mixed + Math.imul(mixed ^ (mixed >>> 7), mixed | 61);
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32;
  };
}

/** A new list, in an order that chance gives. */
export const shuffled = <T>(list: readonly T[], chance: Random): T[] =>
  list
    .map(item => ({ item, order: chance() }))
    .sort((one, other) => one.order - other.order)
    .map(({ item }) => item);

/** The game's only source of chance, so that a test can play the same game twice. */
let next: Random = Math.random;

export const random = (): number => next();

/** From now on the numbers follow from the seed; without one they are real chance again. */
export function seedRandom(seed?: number): void {
  next = seed === undefined ? Math.random : seededRandom(seed);
}
