/** How wind and water move what they touch. */
import type { AnimationClip } from '#engine';
import { keys, swing } from '#kit';

type Clips = Record<string, AnimationClip>;

const drift = (way: number, height: number, seconds: number): AnimationClip => ({
  seconds,
  loop: true,
  tracks: {
    '': {
      x: keys([0, -way], [seconds / 2, way, 'sineInOut'], [seconds, -way, 'sineInOut']),
      y: keys(
        [0, 0],
        [seconds / 4, height, 'sineInOut'],
        [(seconds * 3) / 4, -height, 'sineInOut'],
        [seconds, 0, 'sineInOut'],
      ),
    },
  },
});

/** The nodes that these move lie in a holder, which has the place. */
export const swell: Clips = { move: drift(34, 7, 5) };
export const rollers: Clips = { move: drift(52, 22, 3) };

export const boat: Clips = {
  ride: {
    seconds: 3,
    loop: true,
    tracks: {
      '': {
        angle: keys([0, -7], [1.5, 8, 'sineInOut'], [3, -7, 'sineInOut']),
        y: keys([0, 0], [0.75, 34, 'sineInOut'], [2.25, -26, 'sineInOut'], [3, 0, 'sineInOut']),
      },
    },
  },
};

/** Above the puddle. */
const CEILING = 810;

export const leak: Clips = {
  drip: {
    seconds: 1.1,
    loop: true,
    tracks: {
      drop: {
        y: keys([0, CEILING], [0.3, CEILING - 8], [0.8, 0, 'quadIn'], [1.1, 0]),
        opacity: keys([0, 0], [0.2, 255], [0.8, 255], [0.82, 0], [1.1, 0]),
      },
      puddle: { scale: keys([0, 1], [0.8, 1], [0.88, 1.1], [1.1, 1, 'backOut']) },
    },
  },
};

/** Mirrored from one moment to the next: no frame may fall between, or the set is seen from its side. */
export const noise: Clips = {
  flicker: {
    seconds: 0.2,
    loop: true,
    tracks: { '': { scaleX: keys([0, 1], [0.09999, 1], [0.1, -1], [0.19999, -1], [0.2, 1]) } },
  },
};
export const flap: Clips = { flap: swing('angle', -5, 7, 1.7) };
/** It never leaves his side. */
export const fin: Clips = { follow: drift(9, 4, 2.2) };

export const bubbles: Clips = {
  rise: {
    seconds: 1.4,
    loop: true,
    tracks: {
      '': {
        scale: keys([0, 0.3], [0.9, 1, 'sineOut'], [1.4, 1.15]),
        opacity: keys([0, 0], [0.3, 255], [1, 255], [1.4, 0]),
      },
    },
  },
};
