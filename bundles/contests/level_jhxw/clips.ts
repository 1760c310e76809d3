import type { AnimationClip } from '#engine';
import { keys, shake } from '#kit';

type Clips = Record<string, AnimationClip>;

/** Somebody knocks from within, and waits for an answer. */
export const rattling: Clips = {
  rattle: {
    seconds: 1.8,
    loop: true,
    tracks: {
      '': { angle: keys([0, 0], [1, 0], [1.08, 2.4], [1.18, -2.4], [1.28, 2], [1.38, -1.4], [1.5, 0], [1.8, 0]) },
    },
  },
};

export const groping: Clips = {
  grope: {
    seconds: 1.6,
    loop: true,
    tracks: {
      thing: {
        angle: keys([0, -10], [0.7, 12, 'sineInOut'], [1.6, -10, 'sineInOut']),
        x: keys([0, 0], [0.5, 16], [1.6, 0]),
      },
    },
  },
};

export const fluttering: Clips = {
  flutter: {
    seconds: 1.4,
    loop: true,
    tracks: {
      thing: {
        y: keys([0, 0], [0.35, 14], [0.7, 0], [1.05, 10], [1.4, 0]),
        scaleX: keys([0, 1], [0.35, 0.7], [0.7, 1], [1.05, 0.7], [1.4, 1]),
      },
    },
  },
};

export const fighting: Clips = { fight: { ...shake, loop: true } };
