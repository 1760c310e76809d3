/** Lightning, and a computer that has too much to do. */
import type { AnimationClip } from '#engine';
import { keys } from '#kit';

type Clips = Record<string, AnimationClip>;

export const lightning: Clips = {
  lightAnim: {
    seconds: 0.7,
    tracks: {
      '': {
        opacity: keys([0, 0], [0.04, 255], [0.16, 90], [0.22, 255], [0.36, 60], [0.4, 255], [0.7, 0]),
        scaleX: keys([0, 1], [0.2, -1, 'linear'], [0.21, -1], [0.38, 1]),
      },
    },
  },
};

export const overload: Clips = {
  computerAnim: {
    seconds: 1,
    tracks: {
      '': {
        angle: keys(
          [0, 0],
          [0.1, 5],
          [0.2, -5],
          [0.3, 6],
          [0.4, -6],
          [0.5, 7],
          [0.6, -7],
          [0.7, 7],
          [0.8, -7],
          [0.9, 5],
          [1, 0],
        ),
        scale: keys([0, 1], [0.8, 1.12], [1, 1]),
      },
    },
  },
};
