import type { AnimationClip } from '#engine';
import { keys } from '#kit';

export const openFridge: AnimationClip = {
  seconds: 0.3,
  tracks: { inside: { opacity: keys([0, 0], [0.3, 255]) } },
};

/** Out of a cup that nobody holds straight. */
export const drip: AnimationClip = {
  seconds: 1.1,
  loop: true,
  tracks: {
    '': {
      y: keys([0, 0], [0.7, -120, 'quadIn'], [1.1, -120]),
      opacity: keys([0, 255], [0.65, 255], [0.75, 0], [1.1, 0]),
    },
  },
};
