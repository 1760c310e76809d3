/** What is thrown, hung up and pasted on. */
import type { AnimationClip } from '#engine';
import { keys } from '#kit';

type Clips = Record<string, AnimationClip>;

/** In a high arc to where they stand, and on through the door. */
const thrown: AnimationClip = {
  seconds: 1.15,
  tracks: {
    art: {
      x: keys([0, -360], [0.45, -60, 'linear'], [0.7, 20], [1.15, 90]),
      y: keys(
        [0, 60],
        [0.24, 260, 'quadOut'],
        [0.45, 0, 'quadIn'],
        [0.6, 70, 'quadOut'],
        [0.75, 0, 'quadIn'],
        [1.15, 110],
      ),
      angle: keys([0, 0], [0.45, -360, 'linear'], [1.15, -400]),
      scale: keys([0, 1.4], [0.45, 1], [0.52, 0.8], [0.6, 1.1], [0.75, 1], [1.15, 0.4]),
    },
  },
};
export const chicken: Clips = { jianjiaojiAnim: thrown };
export const meat: Clips = { rouAnim: thrown };

export const nailed: Clips = {
  tie: { seconds: 0.5, tracks: { '': { scale: keys([0, 1.5], [0.18, 1, 'quadIn'], [0.3, 1.06], [0.5, 1]) } } },
};

/** Somebody behind it pokes a finger through. */
export const sheet: Clips = {
  zhi: {
    seconds: 1.7,
    tracks: {
      '': {
        scale: keys([0, 1.3], [0.2, 1, 'backOut'], [0.9, 1], [1, 1.08], [1.1, 1]),
        angle: keys([0, -6], [0.2, 0], [1.1, 0], [1.7, 70, 'quadIn']),
        y: keys([0, 0], [1.1, 0], [1.7, -260, 'quadIn']),
        opacity: keys([0, 255], [1.4, 255], [1.7, 0]),
      },
    },
  },
};
