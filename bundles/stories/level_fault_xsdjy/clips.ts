/** What moves by itself. */
import type { AnimationClip } from '#engine';
import { keys } from '#kit';

/** Over the net, back, and down the stairs. */
export const yumaoqiu: AnimationClip = {
  seconds: 2.6,
  tracks: {
    '': {
      x: keys([0, -190], [0.8, 190, 'linear'], [1.6, -190, 'linear'], [2.6, 250, 'linear']),
      y: keys(
        [0, 0],
        [0.4, 190, 'quadOut'],
        [0.8, 0, 'quadIn'],
        [1.2, 190, 'quadOut'],
        [1.6, 0, 'quadIn'],
        [2, 230, 'quadOut'],
        [2.6, -330, 'quadIn'],
      ),
      opacity: keys([0, 255], [2.45, 255], [2.6, 0]),
      angle: keys([0, 60], [0.78, -60], [0.8, 240], [1.58, 120], [1.6, 60], [2.6, -170]),
    },
  },
};

/** Out of the dark, up to his feet. */
export const yumaoqiu01: AnimationClip = {
  seconds: 1.8,
  tracks: {
    '': {
      x: keys([0, -60], [0.9, 30, 'quadOut'], [1.8, 0, 'quadOut']),
      y: keys([0, 330], [1.8, 0, 'quadOut']),
      scale: keys([0, 0.16], [1.8, 1, 'quadIn']),
      angle: keys([0, 620], [1.8, 0, 'quadOut']),
    },
  },
};

/** Somebody should go there. */
export const beckon: AnimationClip = {
  seconds: 1,
  loop: true,
  tracks: { '': { y: keys([0, 0], [0.5, 22, 'sineInOut'], [1, 0, 'sineInOut']) } },
};

/** A lamp that nobody has looked after for twenty years. */
export const flicker: AnimationClip = {
  seconds: 3,
  loop: true,
  tracks: {
    '': {
      opacity: keys(
        [0, 255],
        [1.2, 255],
        [1.25, 90],
        [1.32, 255],
        [1.4, 60],
        [1.5, 255],
        [2.6, 255],
        [2.65, 110],
        [2.72, 255],
        [3, 255],
      ),
    },
  },
};
