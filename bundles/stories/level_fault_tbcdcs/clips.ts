/** What moves by itself, or is about to. */
import type { AnimationClip } from '#engine';
import { keys } from '#kit';

/** It has read the notice, too. */
export const flyOff: AnimationClip = {
  seconds: 1,
  tracks: {
    '': {
      x: keys([0, 0], [1, -420, 'quadIn']),
      y: keys([0, 0], [0.2, -14], [1, 560, 'quadIn']),
      angle: keys([0, 0], [1, 24]),
    },
  },
};

/** An eye in the gap of a door, shut most of the time. */
export const blink: AnimationClip = {
  seconds: 4,
  loop: true,
  tracks: {
    '': { scaleY: keys([0, 0], [1.6, 0], [1.75, 1], [2.5, 1], [2.6, 0.1], [2.7, 1], [3.6, 1], [3.75, 0], [4, 0]) },
  },
};

export const pry: AnimationClip = {
  seconds: 1.5,
  tracks: {
    '': { angle: keys([0, 0], [0.35, 26, 'sineIn'], [0.6, 6], [0.95, 34, 'sineIn'], [1.15, 10], [1.5, 58, 'quadIn']) },
  },
};

/** Out of its box. */
export const peepOut: AnimationClip = {
  seconds: 0.5,
  tracks: { '': { y: keys([0, -70], [0.5, 0, 'backOut']) } },
};
