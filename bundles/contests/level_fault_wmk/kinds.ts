import type { BeatKind } from '#kit';

/** The drums of the second stage. */
export const kinds: readonly BeatKind[] = [
  { word: '咚', colour: 'red', art: 'drum' },
  { word: '七', colour: 'blue', art: 'bell' },
  { word: '锵', colour: 'green', art: 'sparkles' },
];
