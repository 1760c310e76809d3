/** How the things in the hut move, and what each does when it is found. */
import type { AnimationClip } from '#engine';
import { hop, keys, shake, swing } from '#kit';

type Clips = Record<string, AnimationClip>;

const appears = (seconds: number) => ({
  opacity: keys([0, 0], [seconds, 0], [seconds + 0.1, 255]),
  scale: keys([0, 0.3], [seconds, 0.3], [seconds + 0.4, 1, 'backOut']),
});

/** Too thick for a leg. */
export const trouser: Clips = { throb: swing('scaleX', 1, 1.07, 1.1) };
/** The child has a plaster for it. */
export const leg: Clips = { found: { seconds: 0.6, tracks: { plaster: appears(0.1) } } };

export const wedding: Clips = {
  found: {
    seconds: 2,
    tracks: {
      heart: {
        y: keys([0, 20], [2, 120, 'sineOut']),
        opacity: keys([0, 0], [0.2, 255], [1.4, 255], [2, 0]),
        scale: keys([0, 0.4], [0.5, 1, 'backOut'], [2, 1.2]),
      },
    },
  },
};

/** It still rings. */
export const phone: Clips = { found: shake };

/** Even a drawn cake is eaten in the end. */
export const cake: Clips = {
  found: {
    seconds: 0.5,
    tracks: {
      '': { scale: keys([0, 1], [0.12, 0.9], [0.5, 1, 'backOut']) },
      whole: {
        active: [
          [0, true],
          [0.12, false],
        ],
      },
      bitten: {
        active: [
          [0, false],
          [0.12, true],
        ],
      },
    },
  },
};

/** The hole is let. */
export const boots: Clips = {
  found: {
    seconds: 2.6,
    tracks: { 'hole/mouse': { y: keys([0, -52], [0.3, 0, 'backOut'], [2.2, 0], [2.6, -52, 'quadIn']) } },
  },
};

export const letters: Clips = {
  found: {
    seconds: 1.4,
    tracks: {
      1: { y: keys([0, 0], [0.3, 42, 'backOut'], [1, 42], [1.4, 0]), angle: keys([0, 14], [0.3, -6], [1.4, 14]) },
      2: { y: keys([0, 0], [0.15, 0], [0.45, 26, 'backOut'], [1, 26], [1.4, 0]) },
    },
  },
};

export const tablet: Clips = { found: hop };

/** In the warm wind they dry in no time. */
export const washing: Clips = {
  sway: { ...swing('angle', -2, 3, 3.4) },
  found: {
    seconds: 1.4,
    tracks: { '': { angle: keys([0, 0], [0.2, 16], [0.5, -14], [0.8, 10], [1.1, -5], [1.4, 0]) } },
  },
};

export const roster: Clips = { found: shake };

/** It comes off, and is smoothed down again. */
export const plaster: Clips = {
  peel: {
    seconds: 2.4,
    loop: true,
    tracks: { plaster: { angle: keys([0, -4], [1.2, 6, 'sineInOut'], [2.4, -4, 'sineInOut']) } },
  },
  found: {
    seconds: 1,
    tracks: { plaster: { scale: keys([0, 1], [0.2, 1.7, 'backOut'], [0.7, 1.7], [1, 1]), angle: keys([0, 0]) } },
  },
};

export const tickets: Clips = { found: hop };

/** It wants to be opened. */
export const present: Clips = {
  wait: {
    seconds: 3.2,
    loop: true,
    tracks: { '': { angle: keys([0, 0], [0.1, 4], [0.25, -4], [0.4, 3], [0.55, 0], [3.2, 0]) } },
  },
};
