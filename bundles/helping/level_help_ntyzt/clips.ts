/** How the things of the cabin move. */
import type { AnimationClip } from '#engine';
import { keys } from '#kit';

type Clips = Record<string, AnimationClip>;

/** Paper that is pasted over a hole: the wind tries it, and takes it. */
export const sheet: Clips = {
  sheetAnim: {
    seconds: 1.9,
    tracks: {
      paper: {
        opacity: keys([0, 255], [1.7, 255], [1.9, 0]),
        scaleX: keys([0, 0.3], [0.2, 1, 'backOut']),
        scaleY: keys([0, 1], [0.4, 1], [0.5, 0.7], [0.62, 1.1], [0.74, 0.66], [0.86, 1.12], [0.98, 0.7], [1.1, 1]),
        angle: keys([0, 0], [0.5, -5], [0.74, 5], [0.98, -8], [1.1, 0], [1.9, 230, 'quadIn']),
        x: keys([0, 0], [1.1, 0], [1.9, 330, 'quadIn']),
        y: keys([0, 0], [1.1, 0], [1.5, 60, 'quadOut'], [1.9, -120, 'quadIn']),
      },
    },
  },
};

/** Down into the bowl. */
export const plug: Clips = {
  sai: { seconds: 0.8, tracks: { tool: { y: keys([0, 230], [0.5, 0, 'quadIn'], [0.62, 22], [0.8, 0, 'bounceOut']) } } },
};
