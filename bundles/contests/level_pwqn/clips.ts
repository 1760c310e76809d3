import type { AnimationClip } from '#engine';
import { keys } from '#kit';

/** Hung in an open window: the wind tries it, and takes it. */
export const blownAway: Record<string, AnimationClip> = {
  fly: {
    seconds: 2.4,
    tracks: {
      thing: {
        angle: keys([0, -4], [0.4, 5], [0.8, -6], [1.2, 6], [1.6, -8], [2, 0], [2.4, 260, 'quadIn']),
        scaleX: keys([0, 1], [0.5, 0.86], [1, 1.06], [1.5, 0.84], [2, 1]),
        x: keys([0, 0], [2, 0], [2.4, 420, 'quadIn']),
        y: keys([0, 0], [2, 0], [2.4, -260, 'quadIn']),
        opacity: keys([0, 255], [2.2, 255], [2.4, 0]),
      },
    },
  },
};
