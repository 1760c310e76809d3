import type { AnimationClip } from '#engine';
import { keys } from '#kit';

/** Up to where the string ends, and a little further. */
export const balloon: Record<string, AnimationClip> = {
  balloonAnim: {
    seconds: 1.2,
    tracks: {
      art: {
        y: keys([0, 0], [0.9, 120, 'sineOut'], [1.2, 130]),
        angle: keys([0, -6], [0.4, 7, 'sineInOut'], [0.8, -5, 'sineInOut'], [1.2, 0]),
        scale: keys([0, 0.4], [0.4, 1, 'backOut'], [1.1, 1.1], [1.2, 1.7, 'quadIn']),
      },
    },
  },
};
