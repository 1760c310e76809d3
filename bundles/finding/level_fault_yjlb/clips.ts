import type { AnimationClip } from '#engine';
import { keys, swing } from '#kit';

type Clips = Record<string, AnimationClip>;

export const rag: Clips = {
  mabuAnim: {
    seconds: 1.2,
    tracks: {
      '': {
        x: keys(
          [0, -40],
          [0.2, 40, 'sineInOut'],
          [0.4, -40, 'sineInOut'],
          [0.6, 40, 'sineInOut'],
          [0.8, -30, 'sineInOut'],
          [1.2, 60],
        ),
        y: keys([0, 14], [0.4, -6], [0.8, 14], [1.2, -30]),
      },
    },
  },
};

/** He has been waiting behind her for years. */
export const spare: Clips = {
  wait: { ...swing('angle', -5, 5, 1.8) },
  roll: {
    seconds: 0.8,
    tracks: {
      '': {
        x: keys([0, 0], [0.2, -30, 'quadOut'], [0.8, 40, 'sineInOut']),
        angle: keys([0, 0], [0.8, -200, 'sineInOut']),
      },
    },
  },
};
