import type { AnimationClip } from '#engine';
import { keys, swing } from '#kit';

type Clips = Record<string, AnimationClip>;

/** A breeze, and then somebody has pulled at the sea. */
export const curtain: Clips = {
  blows: swing('scaleY', 1, 1.012, 3.4),
  found: {
    seconds: 1,
    tracks: {
      cloth: {
        y: keys([0, 0], [0.16, 16, 'quadOut'], [0.8, -640, 'quadIn']),
        scaleY: keys([0, 1], [0.5, 1], [0.8, 0.4]),
        opacity: keys([0, 255], [0.7, 255], [1, 0]),
      },
    },
  },
};
