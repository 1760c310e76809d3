/** What the wind does with a newspaper, and what a balloon does that is let go. */
import type { AnimationClip } from '#engine';
import { keys } from '#kit';

type Clips = Record<string, AnimationClip>;

/** Like a leaf, from where it was read to the floor. */
export const falling: Clips = {
  paperAnim: {
    seconds: 1.3,
    tracks: {
      page: {
        x: keys([0, 60], [0.4, -50, 'sineInOut'], [0.9, 44, 'sineInOut'], [1.3, 0, 'sineInOut']),
        y: keys([0, 250], [1.3, 0, 'quadIn']),
        angle: keys([0, 0], [0.4, -24], [0.9, 20], [1.3, -8]),
      },
    },
  },
};

export const window: Clips = {
  baozhi01: { seconds: 0.4, tracks: { '': { scale: keys([0, 0.5], [0.4, 1, 'backOut']) } } },
  baozhi02: {
    seconds: 0.5,
    loop: true,
    tracks: {
      '': {
        angle: keys([0, -2], [0.25, 3], [0.5, -2]),
        scaleY: keys([0, 1], [0.14, 0.9], [0.3, 1.03], [0.5, 1]),
      },
    },
  },
  baozhi03: {
    seconds: 1,
    tracks: {
      '': {
        angle: keys([0, 0], [1, -300, 'quadIn']),
        x: keys([0, 0], [1, -560, 'quadIn']),
        y: keys([0, 0], [0.5, 50, 'quadOut'], [1, -60, 'quadIn']),
      },
    },
  },
  baozhi04: { seconds: 0.5, tracks: { '': { angle: keys([0, 0]), scale: keys([0, 1.1], [0.5, 1, 'bounceOut']) } } },
};

/** All over the room. */
export const balloon: Clips = {
  daiji03_ddiao: {
    seconds: 2.2,
    tracks: {
      sk_pig: {
        x: keys(
          [0, 0],
          [0.5, -440, 'sineInOut'],
          [1, -60, 'sineInOut'],
          [1.4, -470, 'sineInOut'],
          [2.2, -200, 'sineIn'],
        ),
        y: keys([0, 0], [0.5, 210, 'sineInOut'], [1, -260, 'sineInOut'], [1.4, -60, 'sineInOut'], [2.2, 820, 'quadIn']),
        angle: keys([0, 0], [0.5, 260], [1, 640], [1.4, 900], [2.2, 1440]),
        scale: keys([0, 1.25], [2.2, 0.6]),
      },
    },
  },
};

/** She sees it before it is there. */
export const hand: Clips = {
  slapAnim: {
    seconds: 0.6,
    tracks: {
      thing: {
        x: keys([0, 190], [0.3, 230, 'sineOut'], [0.42, 0, 'quadIn'], [0.6, 30]),
        angle: keys([0, 20], [0.42, -14], [0.6, 0]),
      },
    },
  },
};
