/** What is left of his household when the treasures go. */
import type { AnimationClip } from '#engine';
import { keys, swing } from '#kit';

type Clips = Record<string, AnimationClip>;

/** Nothing holds it any longer. */
const falls = (depth: number, angle: number): Clips => ({
  found: {
    seconds: 0.7,
    tracks: {
      fallen: {
        y: keys([0, 0], [0.45, -depth, 'quadIn'], [0.56, 8 - depth], [0.7, -depth]),
        angle: keys([0, 0], [0.45, angle]),
      },
    },
  },
});
export const flower = falls(66, 96);
export const teaBag = falls(30, -80);
export const tap = falls(62, 40);
export const rag = falls(108, 14);

/** He looks for his bowl. */
export const dog: Clips = {
  wait: swing('scaleY', 1, 1.03, 1.2),
  found: {
    seconds: 1.4,
    tracks: {
      body: {
        y: keys([0, 0], [0.15, 26, 'quadOut'], [0.3, 0, 'quadIn']),
        scaleX: keys([0, 1], [0.5, 1], [0.55, -1], [0.9, -1], [0.95, 1], [1.4, 1]),
      },
    },
  },
};

export const bell: Clips = {
  ring: {
    seconds: 1.6,
    tracks: { '': { angle: keys([0, 0], [0.12, 16], [0.45, -13], [0.8, 9], [1.15, -6], [1.6, 0]) } },
  },
};

export const glint: Clips = {
  shine: {
    seconds: 3,
    loop: true,
    tracks: {
      '': { scale: keys([0, 0], [0.3, 1, 'backOut'], [0.8, 0], [3, 0]), angle: keys([0, 0], [0.8, 90], [3, 90]) },
    },
  },
};

const page = (x: number, y: number, angle: number) => ({
  x: keys([0, 0], [0.7, x, 'sineOut']),
  y: keys([0, 0], [0.35, y, 'quadOut'], [0.8, y - 90, 'quadIn']),
  angle: keys([0, 0], [0.8, angle]),
  opacity: keys([0, 0], [0.05, 255], [0.6, 255], [0.8, 0]),
});
/** Too full of stories to stay shut. */
export const book: Clips = {
  zhakai: {
    seconds: 0.8,
    tracks: {
      volume: {
        angle: keys([0, 0], [0.08, 9], [0.16, -9], [0.24, 9], [0.34, 0]),
        scale: keys([0, 1], [0.3, 1.16], [0.42, 1.34, 'backOut'], [0.8, 1.1]),
        y: keys([0, 0], [0.3, 0], [0.5, 46, 'backOut'], [0.8, 40]),
      },
      page_1: page(-110, 120, -240),
      page_2: page(-40, 170, 200),
      page_3: page(50, 160, -180),
      page_4: page(120, 110, 260),
    },
  },
};

export const mallet: Clips = {
  work: {
    seconds: 0.5,
    tracks: {
      mallet: {
        angle: keys([0, 0], [0.24, -60, 'sineOut'], [0.36, 34, 'quadIn'], [0.5, 0]),
        x: keys([0, 40], [0.36, 40], [0.5, 0]),
      },
    },
  },
  /** As heavy as her anger. */
  chuizi03: {
    seconds: 1.2,
    tracks: {
      mallet: {
        active: [
          [0, false],
          [1.2, true],
        ],
      },
      weight: {
        active: [
          [0, true],
          [1.2, false],
        ],
        scale: keys([0, 0.2], [0.45, 1, 'backOut']),
        y: keys([0, 120], [0.45, 360, 'sineOut'], [0.85, 380], [1, 90, 'quadIn'], [1.2, 100]),
        angle: keys([0, 0], [0.45, 14], [0.85, 18], [1, 0, 'quadIn']),
      },
    },
  },
};
