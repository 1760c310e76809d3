/** How the things of the flat move. */
import type { AnimationClip } from '#engine';
import { keys, swing } from '#kit';

type Clips = Record<string, AnimationClip>;

/** Over her face, and down. */
export const splash: Clips = {
  poshui: {
    seconds: 0.7,
    tracks: {
      '': {
        scale: keys([0, 0.3], [0.18, 1.1, 'backOut'], [0.7, 1]),
        y: keys([0, 0], [0.25, 0], [0.7, -70, 'quadIn']),
        opacity: keys([0, 255], [0.4, 255], [0.7, 0]),
      },
    },
  },
};

/** Gold catches the light. */
export const glint: Clips = {
  shine: {
    seconds: 2.2,
    loop: true,
    tracks: {
      '': {
        scale: keys([0, 0], [0.25, 1, 'backOut'], [0.55, 0], [2.2, 0]),
        angle: keys([0, 0], [0.55, 90], [2.2, 90]),
      },
    },
  },
};

/** Whoever turned it on wants to see. */
export const warmth: Clips = { glow: swing('opacity', 255, 205, 3) };
