/** What moves on the counter. */
import type { AnimationClip } from '#engine';
import { keys } from '#kit';

/** A lid is pushed aside. */
export const lift: AnimationClip = {
  seconds: 0.4,
  tracks: {
    lid: { x: keys([0, 0], [0.4, 112]), y: keys([0, 44], [0.4, -20, 'quadIn']), angle: keys([0, 0], [0.4, -76]) },
  },
};

/** Out of a pocket. */
export const pullOut: AnimationClip = {
  seconds: 0.4,
  tracks: { can: { y: keys([0, -20], [0.4, 30, 'backOut']) } },
};

/** Now would be the time to call. */
export const call: AnimationClip = {
  seconds: 0.8,
  loop: true,
  tracks: {
    '': {
      angle: keys([0, 0], [0.08, 10], [0.2, -10], [0.32, 8], [0.44, -8], [0.56, 0], [0.8, 0]),
      scale: keys([0, 1], [0.1, 1.4], [0.56, 1.1], [0.8, 1]),
    },
  },
};
