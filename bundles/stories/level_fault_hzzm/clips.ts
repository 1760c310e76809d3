import type { AnimationClip } from '#engine';
import { keys } from '#kit';

/** A door that somebody beats on. */
export const beaten: AnimationClip = {
  seconds: 1.1,
  loop: true,
  tracks: {
    '': {
      x: keys([0, 0], [0.05, 7], [0.1, -6], [0.16, 4], [0.22, 0], [0.5, 0], [0.55, 9], [0.6, -7], [0.68, 0], [1.1, 0]),
      angle: keys([0, 0], [0.05, 1.2], [0.12, -1], [0.22, 0], [0.5, 0], [0.55, 1.4], [0.66, 0], [1.1, 0]),
    },
  },
};

export const saw: AnimationClip = {
  seconds: 1.4,
  tracks: {
    '': {
      x: keys([0, 0], [0.1, 14], [0.2, -10], [0.3, 14], [0.4, -10], [0.5, 14], [0.6, -10], [0.7, 14], [1.4, 0]),
      angle: keys([0, 0], [0.35, -6], [0.7, 8], [1.05, -4], [1.4, 12]),
    },
  },
};
