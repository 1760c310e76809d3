/** How the things of the bathroom move. */
import type { AnimationClip } from '#engine';
import { keys, swing } from '#kit';

type Clips = Record<string, AnimationClip>;

/** So low that only his ears stand over the sill. */
const DUCKED = -148;

export const watcher: Clips = {
  windowRole: {
    seconds: 4.4,
    loop: true,
    tracks: {
      '': {
        x: keys([0, 0], [0.5, -22, 'backOut'], [1.7, -22], [2.3, 24, 'sineInOut'], [3.7, 24], [4.4, 0, 'sineInOut']),
        angle: keys([0, 0], [0.6, 7, 'backOut'], [1.7, 4], [2.4, -9, 'backOut'], [3.7, -6], [4.4, 0, 'sineInOut']),
        y: keys([0, 0], [1.1, 6, 'sineInOut'], [1.7, 0], [3, 8, 'sineInOut'], [3.7, 0], [4.4, 0]),
      },
    },
  },
  windowRoleExit: {
    seconds: 0.7,
    tracks: {
      '': { x: keys([0, 0]), angle: keys([0, 0]), y: keys([0, 0], [0.2, 14, 'quadOut'], [0.7, DUCKED, 'quadIn']) },
    },
  },
  /** Is she still cross? */
  peep: {
    seconds: 3,
    loop: true,
    tracks: {
      '': {
        y: keys([0, DUCKED], [1, DUCKED], [1.5, -50, 'sineOut'], [2.2, -50], [2.4, DUCKED, 'quadIn'], [3, DUCKED]),
        x: keys([0, 0], [1.5, -8], [1.9, 12, 'sineInOut'], [2.4, 0]),
      },
    },
  },
  windowRoleEnter: { seconds: 0.6, tracks: { '': { y: keys([0, DUCKED], [0.6, 0, 'backOut']) } } },
  /** Up at the sight of the cat, and after her. */
  chase: {
    seconds: 2.2,
    tracks: {
      '': {
        y: keys(
          [0, DUCKED],
          [0.3, 10, 'backOut'],
          [0.6, 0],
          [0.8, 16, 'quadOut'],
          [1, 0, 'quadIn'],
          [1.6, 0],
          [2.2, 20],
        ),
        x: keys([0, 0], [1.5, -12], [2.2, 260, 'quadIn']),
        angle: keys([0, 0], [1.5, 6], [1.8, -14], [2.2, -20]),
      },
    },
  },
  comeBack: {
    seconds: 0.7,
    tracks: { '': { x: keys([0, -30]), angle: keys([0, -4]), y: keys([0, DUCKED], [0.7, 0, 'backOut']) } },
  },
};

export const cat: Clips = {
  /** Found, and made friends with. */
  comeBack: {
    seconds: 0.8,
    tracks: { '': { x: keys([0, 62]), y: keys([0, -170], [0.3, -170], [0.8, -66, 'backOut']) } },
  },
  pass: {
    seconds: 1.9,
    tracks: {
      '': {
        x: keys([0, -170], [0.9, -10, 'sineOut'], [1.3, -10], [1.9, 190, 'quadIn']),
        y: keys(
          [0, -62],
          [0.2, -52],
          [0.4, -62],
          [0.6, -52],
          [0.8, -62],
          [1.3, -62],
          [1.6, -40, 'quadOut'],
          [1.9, -62],
        ),
      },
    },
  },
};

export const heater: Clips = {
  yubaBadAnim: {
    seconds: 3,
    loop: true,
    tracks: {
      '': { angle: keys([0, -5], [1.4, -3, 'sineInOut'], [3, -5, 'sineInOut']) },
      on: { opacity: keys([0, 0], [1.9, 0], [1.95, 150], [2.02, 0], [2.2, 0], [2.24, 210], [2.4, 0], [3, 0]) },
    },
  },
  yubaNormalAnim: {
    seconds: 0.6,
    tracks: {
      '': { angle: keys([0, -5], [0.6, 0, 'backOut']) },
      on: { opacity: keys([0, 0], [0.1, 255], [0.18, 60], [0.3, 255]) },
    },
  },
};

export const leak: Clips = { spray: swing('scaleY', 0.9, 1.12, 0.36) };
export const rain: Clips = { fall: swing('scaleX', 0.9, 1.08, 0.3) };

// ---- tools: each has one clip, of its own name

export const hammerAnim: Clips = {
  hammerAnim: {
    seconds: 0.62,
    tracks: { tool: { angle: keys([0, -20], [0.3, -74, 'sineOut'], [0.42, 24, 'quadIn'], [0.5, 8], [0.62, 10]) } },
  },
};

export const hotWater: Clips = {
  hotWater: {
    seconds: 1.5,
    tracks: {
      tool: {
        angle: keys([0, 30], [0.35, 0, 'backOut'], [0.7, -4], [1.1, 2], [1.5, 0]),
        x: keys([0, 30], [0.4, 0], [0.9, -24, 'sineInOut'], [1.5, 16, 'sineInOut']),
      },
    },
  },
};

/** Up and down, as often as it takes. */
const scrubbing = (seconds: number, far: number): AnimationClip => ({
  seconds,
  tracks: {
    tool: {
      y: keys(
        [0, 0],
        ...Array.from({ length: 8 }, (_, i) => [((i + 1) / 8) * seconds, i % 2 ? 0 : far, 'sineInOut'] as const).map(
          ([at, y, ease]) => [at, y, ease] as [number, number, typeof ease],
        ),
      ),
      angle: keys([0, -14], [seconds / 2, 14, 'sineInOut'], [seconds, -14, 'sineInOut']),
    },
  },
});
export const toiletBrushSk: Clips = { toiletBrushSk: scrubbing(1.6, 46) };
export const toiletBrushAnim: Clips = { toiletBrushAnim: scrubbing(2, 70) };

export const whirl: Clips = {
  longjuanfeng: {
    seconds: 0.4,
    loop: true,
    tracks: {
      '': {
        scaleX: keys([0, 1], [0.2, 0.82, 'sineInOut'], [0.4, 1, 'sineInOut']),
        angle: keys([0, -3], [0.2, 3], [0.4, -3]),
      },
    },
  },
};

/** A price is called out. */
export const call: Clips = {
  pop: {
    seconds: 0.4,
    tracks: {
      '': { scale: keys([0, 0.3], [0.25, 1.15, 'backOut'], [0.4, 1]), angle: keys([0, -14], [0.3, 6, 'backOut']) },
    },
  },
};
