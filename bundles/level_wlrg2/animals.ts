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
  'lizard',
  'donkey',
  'fish',
] satisfies PropName[];
