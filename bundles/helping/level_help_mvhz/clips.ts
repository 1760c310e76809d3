/** What becomes of things that are held before a draught or a fountain. */
import type { AnimationClip } from '#engine';
import { keys } from '#kit';

export const attempt: Record<string, AnimationClip> = {
  atWindow: {
    seconds: 1.5,
    tracks: {
      thing: {
        scale: keys([0, 0.4], [0.2, 1, 'backOut']),
        angle: keys([0, 0], [0.4, 0], [0.5, -7], [0.62, 7], [0.74, -9], [0.86, 5], [1.5, -260, 'quadIn']),
        x: keys([0, 0], [0.86, 0], [1.5, -300, 'quadIn']),
        y: keys([0, 0], [0.86, 0], [1.5, -330, 'quadIn']),
        opacity: keys([0, 255], [1.3, 255], [1.5, 0]),
      },
    },
  },
  onToilet: {
    seconds: 1.5,
    tracks: {
      thing: {
        scale: keys([0, 0.4], [0.2, 1, 'backOut']),
        angle: keys([0, 0], [0.5, 0], [1.5, 540]),
        x: keys([0, 0], [0.5, 0], [1.5, 190]),
        y: keys([0, 0], [0.5, -8], [0.95, 360, 'quadOut'], [1.5, -60, 'quadIn']),
        opacity: keys([0, 255], [1.3, 255], [1.5, 0]),
      },
    },
  },
};

/** Out into the night, and back again. */
export const stone: Record<string, AnimationClip> = {
  out: {
    seconds: 0.7,
    tracks: {
      thing: {
        scale: keys([0, 1.5], [0.7, 0.2, 'quadIn']),
        angle: keys([0, 0], [0.7, 320]),
        y: keys([0, -220], [0.7, 10, 'quadOut']),
        opacity: keys([0, 255], [0.6, 255], [0.7, 0]),
      },
    },
  },
  back: {
    seconds: 0.8,
    tracks: {
      thing: {
        scale: keys([0, 0.2], [0.8, 1.6]),
        angle: keys([0, 0], [0.8, -400]),
        y: keys([0, 10], [0.25, 60, 'quadOut'], [0.8, -480, 'quadIn']),
        opacity: keys([0, 255], [0.7, 255], [0.8, 0]),
      },
    },
  },
};
