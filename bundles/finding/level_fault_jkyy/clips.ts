/** How the haunted flat moves. */
import type { AnimationClip } from '#engine';
import { keys, swing } from '#kit';

type Clips = Record<string, AnimationClip>;

const CLOSED = 20;
const OPEN = 640;

export const eyes: Clips = {
  close: {
    seconds: 0.4,
    tracks: {
      eyeUp: { y: keys([0, OPEN], [0.4, -CLOSED, 'quadIn']) },
      eyeDonw: { y: keys([0, -OPEN], [0.4, CLOSED, 'quadIn']) },
    },
  },
  open: {
    seconds: 0.6,
    tracks: {
      eyeUp: { y: keys([0, -CLOSED], [0.2, -CLOSED], [0.6, OPEN, 'quadOut']) },
      eyeDonw: { y: keys([0, CLOSED], [0.2, CLOSED], [0.6, -OPEN, 'quadOut']) },
    },
  },
};

export const floating: Clips = { float: swing('angle', -8, 8, 2.6) };

/** Something stirs behind that door. */
export const stirring: Clips = {
  stir: {
    seconds: 0.7,
    tracks: {
      '': {
        angle: keys([0, 0], [0.1, 8], [0.24, -8], [0.38, 6], [0.52, -4], [0.7, 0]),
        scale: keys([0, 1], [0.2, 1.16], [0.7, 1]),
      },
    },
  },
};
