/** How things move before the house. */
import type { AnimationClip } from '#engine';
import { keys } from '#kit';

type Clips = Record<string, AnimationClip>;

/** Off the roof in one piece, onto the fire below. */
export const roofSnow: Clips = {
  ronghua: {
    seconds: 1.5,
    tracks: {
      slab: {
        y: keys([0, 0], [0.3, -8], [0.6, -4], [1.2, -560, 'quadIn'], [1.5, -580]),
        x: keys([0, 0], [0.6, -10], [1.2, 110], [1.5, 110]),
        scaleY: keys([0, 1], [0.6, 0.9], [1.2, 0.7], [1.5, 0.2, 'quadOut']),
        opacity: keys([0, 255], [1.25, 255], [1.5, 0]),
      },
    },
  },
};

export const fan: Clips = {
  shanziAnim: {
    seconds: 1.2,
    tracks: {
      tool: {
        angle: keys([0, -34], [0.2, 30], [0.4, -34], [0.6, 30], [0.8, -34], [1, 30], [1.2, -10]),
      },
    },
  },
};

/** From where the relatives come, in shares of the way. */
export const crawlIn: Clips = {
  snakeAnim: { seconds: 1.7, tracks: { '': { scale: keys([0, 2.6], [1.7, 1, 'sineOut']) } } },
};
