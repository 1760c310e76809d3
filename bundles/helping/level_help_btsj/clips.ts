/** How things move in the night. */
import type { AnimationClip } from '#engine';
import { keys, swing } from '#kit';

type Clips = Record<string, AnimationClip>;

export const shout: Clips = {
  shout: {
    seconds: 0.4,
    tracks: {
      '': { scale: keys([0, 0.4], [0.2, 1.12, 'backOut'], [0.4, 1]), angle: keys([0, -8], [0.4, 0, 'backOut']) },
    },
  },
};

export const legs: Clips = { dangle: swing('angle', -3, 3, 1.6) };

/** Out of the chair, and through the ceiling. */
export const seat: Clips = {
  tanshe: {
    seconds: 1.1,
    tracks: {
      boyPlace: {
        y: keys([0, 0], [0.25, -26, 'quadOut'], [0.75, 700, 'quadIn'], [1.1, 1100]),
        angle: keys([0, 0], [0.3, 0], [1.1, 24]),
      },
    },
  },
};

/** Somebody comes home the long way. */
export const parachute: Clips = {
  fall: {
    seconds: 4,
    tracks: {
      '': {
        y: keys([0, 150], [4, -150]),
        x: keys([0, -34], [1, 26, 'sineInOut'], [2, -26, 'sineInOut'], [3, 26, 'sineInOut'], [4, 0, 'sineInOut']),
        angle: keys([0, 10], [1, -10, 'sineInOut'], [2, 10, 'sineInOut'], [3, -10, 'sineInOut'], [4, 0, 'sineInOut']),
      },
    },
  },
};
