/** How the things in the office move, and what each does when it is found. */
import type { AnimationClip } from '#engine';
import { keys, swing } from '#kit';

type Clips = Record<string, AnimationClip>;

const from = (time: number, shown: boolean): [number, boolean][] => [
  [0, !shown],
  [time, shown],
];

/** Somebody inside has his own view of the results. */
export const egg: Clips = {
  rock: {
    seconds: 3,
    loop: true,
    tracks: { '': { angle: keys([0, 0], [0.1, 11], [0.25, -11], [0.4, 8], [0.55, 0], [3, 0]) } },
  },
  found: {
    seconds: 0.9,
    tracks: {
      '': { angle: keys([0, 0], [0.1, 14], [0.25, -14], [0.4, 14], [0.5, 0]) },
      egg: { active: from(0.5, false) },
      chick: { active: from(0.5, true), scale: keys([0, 0.6], [0.5, 0.6], [0.9, 1, 'backOut']) },
    },
  },
};

export const fish: Clips = {
  swim: {
    seconds: 5,
    loop: true,
    tracks: {
      fish: {
        x: keys([0, -14], [2.2, 14, 'sineInOut'], [2.5, 14], [4.7, -14, 'sineInOut'], [5, -14]),
        scaleX: keys([0, -1], [2.2, -1], [2.5, 1], [4.7, 1], [5, -1]),
        y: keys([0, 0], [1.2, 5, 'sineInOut'], [2.5, -3, 'sineInOut'], [3.7, 5, 'sineInOut'], [5, 0, 'sineInOut']),
      },
    },
  },
  /** Out of the water, once around, and back. */
  found: {
    seconds: 1.4,
    tracks: {
      fish: {
        y: keys([0, 0], [0.5, 120, 'quadOut'], [1, 0, 'quadIn'], [1.4, 0]),
        angle: keys([0, 0], [1, 360, 'linear'], [1.01, 0]),
      },
    },
  },
};

/** The plan gets longer. */
export const roll: Clips = {
  found: {
    seconds: 1,
    tracks: {
      shadow: { x: keys([0, 80], [0.9, 180, 'sineOut']) },
      unrolled: { width: keys([0, 76], [0.9, 176, 'sineOut']) },
      roll: { x: keys([0, 80], [0.9, 180, 'sineOut']), angle: keys([0, 0], [0.9, -330, 'sineOut']) },
    },
  },
};

/** Wants to be touched. */
export const call: Clips = {
  pulse: {
    seconds: 1.4,
    loop: true,
    tracks: {
      '': { scale: keys([0, 1], [0.15, 1.3, 'quadOut'], [0.3, 1], [0.45, 1.2, 'quadOut'], [0.6, 1], [1.4, 1]) },
    },
  },
};

/** Off it goes, and the contract with it. */
export const dove: Clips = {
  found: {
    seconds: 2.6,
    tracks: {
      badge: { active: [[0, false]] },
      dove: {
        active: [
          [0, false],
          [0.6, true],
          [2.6, false],
        ],
        x: keys([0, 0], [0.6, 0], [2.6, 430, 'sineIn']),
        y: keys([0, 0], [0.6, 0], [1.2, 110, 'sineOut'], [1.7, 120], [2.6, 330, 'sineIn']),
        scale: keys([0, 0.5], [0.6, 0.5], [0.9, 1, 'backOut'], [1.8, 1], [2.6, 0.4]),
      },
    },
  },
};

/** It grows and grows. */
export const promise: Clips = {
  found: {
    seconds: 1.2,
    tracks: { '': { scale: keys([0, 1], [0.4, 1.16, 'backOut'], [0.9, 1.16], [1.2, 1, 'sineInOut']) } },
  },
};

/** Fired: takes its things and leaves. */
export const squid: Clips = {
  found: {
    seconds: 5,
    tracks: {
      squid: {
        active: [
          [0, false],
          [0.6, true],
          [5, false],
        ],
        x: keys([0, 0], [1.2, 0], [5, -640, 'linear']),
        scale: keys([0, 0], [0.6, 0], [1, 1, 'backOut']),
      },
    },
  },
};
export const squidWalk: Clips = { walk: swing('angle', -9, 9, 0.5) };

export const steamer: Clips = {
  steam: {
    seconds: 1.8,
    loop: true,
    tracks: {
      steam: {
        y: keys([0, 70], [1.8, 104, 'linear']),
        opacity: keys([0, 0], [0.5, 220], [1.8, 0]),
      },
    },
  },
  found: {
    seconds: 0.8,
    tracks: {
      lid: {
        x: keys([0, 0], [0.8, -150, 'linear']),
        y: keys([0, 46], [0.3, 110, 'quadOut'], [0.8, -166, 'quadIn']),
        angle: keys([0, 0], [0.8, -360, 'linear']),
      },
      steam: { opacity: keys([0, 255]), y: keys([0, 76], [0.8, 96]) },
    },
  },
};

export const next: Clips = {
  call: {
    seconds: 1.6,
    loop: true,
    tracks: { '': { x: keys([0, 92], [0.7, 36, 'sineInOut'], [1.1, 36], [1.6, 92, 'sineInOut']) } },
  },
};

/** The loudest blossom and the latest work cannot keep still. */
export const restless: Clips = {
  shake: {
    seconds: 2.4,
    loop: true,
    tracks: { '': { angle: keys([0, 0], [0.1, 8], [0.2, -6], [0.3, 8], [0.4, -6], [0.5, 0], [2.4, 0]) } },
  },
};
