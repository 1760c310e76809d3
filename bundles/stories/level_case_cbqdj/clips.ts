import type { AnimationClip } from '#engine';
import { keys } from '#kit';

/** Comes up, turns, and lets nobody pass. */
export const magic: AnimationClip = {
  seconds: 1.6,
  tracks: {
    '': {
      scale: keys([0, 0.2], [0.35, 1, 'backOut'], [1.3, 1], [1.6, 1.3]),
      opacity: keys([0, 0], [0.2, 255], [1.3, 255], [1.6, 0]),
      angle: keys([0, 0], [1.6, 120]),
    },
  },
};

export const rustle: AnimationClip = {
  seconds: 0.7,
  tracks: { '': { angle: keys([0, 0], [0.1, 4], [0.25, -4], [0.4, 3], [0.55, -2], [0.7, 0]) } },
};

/** Over the grave, and empty. */
export const pour: AnimationClip = {
  seconds: 1.5,
  tracks: {
    '': {
      x: keys([0, 0], [0.6, -360, 'sineInOut'], [1.5, -360]),
      y: keys([0, 0], [0.3, 90], [0.6, 20], [1.5, 20]),
      angle: keys([0, 0], [0.6, 0], [0.8, 100], [1.5, 100]),
    },
  },
};
