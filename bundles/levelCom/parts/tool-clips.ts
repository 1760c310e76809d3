/** How things move that are found with the eye, the glass and the camera. */
import type { AnimationClip } from '#engine';
import { keys, swing } from '#game/parts';

type Clips = Record<string, AnimationClip>;

/** From now on the eye sees it as it is. */
export const unmasked: Clips = {
  found: {
    seconds: 0.7,
    tracks: {
      '': { scale: keys([0, 1], [0.12, 0.82], [0.36, 1.14, 'quadOut'], [0.7, 1, 'backOut']) },
      plain: {
        active: [
          [0, true],
          [0.12, false],
        ],
      },
      odd: {
        active: [
          [0, false],
          [0.12, true],
        ],
      },
    },
  },
};

/** Caught by the camera, they jump. */
export const startled: Clips = {
  hide: swing('scale', 1, 1.04, 1.6),
  found: {
    seconds: 0.6,
    tracks: {
      '': {
        scale: keys([0, 1], [0.12, 1.2, 'quadOut'], [0.6, 1, 'backOut']),
        angle: keys([0, 0], [0.1, 6], [0.22, -6], [0.34, 4], [0.6, 0]),
      },
    },
  },
};

/** A glint on what can be picked up. */
export const glint: Clips = {
  call: {
    seconds: 3,
    loop: true,
    tracks: {
      spark: {
        scale: keys([0, 0], [2.2, 0], [2.5, 1, 'backOut'], [3, 0]),
        angle: keys([0, 0], [2.2, 0], [3, 90]),
      },
    },
  },
};
