/** Who runs out onto the meadow when the idiom is found, in the order of the answers. */
import type { PropName } from '#art';

export const animals = [
  'rabbit',
  'snake',
  'ewe',
  'ox',
  'frog',
  'fox',
  'rooster',
  'wolf',
  'dragon',
  'mouse',
  'bird',
  'horse',
  'deer',
  'snake',
  'donkey',
  'fish',
] satisfies PropName[];

/** The second idiom is about feet that somebody paints under a snake. */
export const isShod = (index: number): boolean => index === 1;
