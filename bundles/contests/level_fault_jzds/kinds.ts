import type { BeatKind } from '#kit';

/** In the order of `GU_DIAN_TYPE`. */
export const kinds: readonly BeatKind[] = [
  { word: '拍', colour: 'red', art: 'raised-hand' },
  { word: '拿', colour: 'blue', art: 'pinching-hand' },
  { word: '捉', colour: 'purple', art: 'raised-fist' },
  { word: '放', colour: 'green', art: 'palm-down-hand' },
];
