import type { AnimationClip } from '#engine';
import { keys } from '#kit';

type Clips = Record<string, AnimationClip>;

/** Lamps of the tunnel, seen through the window. */
export const passing: Clips = {
  pass: { seconds: 0.9, loop: true, tracks: { lamp: { x: keys([0, 240], [0.5, -240, 'linear'], [0.9, -240]) } } },
};

/** Looks in, and is gone when one looks back. */
export const peeping: Clips = {
  peep: {
    seconds: 4,
    loop: true,
    tracks: {
      '': { y: keys([0, -420], [0.6, -420], [1.6, -290, 'sineOut'], [3.3, -290], [3.5, -420, 'quadIn'], [4, -420]) },
    },
  },
};

/** A tube that is about to fail. */
export const failing: Clips = {
  flicker: {
    seconds: 3.2,
    loop: true,
    tracks: {
      '': { opacity: keys([0, 255], [1.5, 255], [1.54, 40], [1.66, 220], [1.72, 30], [1.9, 255], [3.2, 255]) },
    },
  },
};

export const blinking: Clips = {
  blink: { seconds: 2, loop: true, tracks: { '': { scaleY: keys([0, 1], [1.6, 1], [1.7, 0.1], [1.8, 1], [2, 1]) } } },
};
