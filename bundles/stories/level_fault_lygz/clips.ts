import type { AnimationClip } from '#engine';
import { keys } from '#kit';

/** Two eyes in the dark, shut now and then. */
export const blink: AnimationClip = {
  seconds: 3.2,
  loop: true,
  tracks: { '': { scaleY: keys([0, 1], [1.5, 1], [1.6, 0.08], [1.7, 1], [1.9, 0.08], [2, 1], [3.2, 1]) } },
};

export const pry: AnimationClip = {
  seconds: 1.4,
  tracks: {
    '': { angle: keys([0, 0], [0.35, -24, 'sineIn'], [0.6, -6], [0.95, -30, 'sineIn'], [1.4, -52, 'quadIn']) },
  },
};

export const strike: AnimationClip = {
  seconds: 0.9,
  tracks: {
    '': { angle: keys([0, 0], [0.25, 50], [0.36, -34, 'quadIn'], [0.62, 54], [0.74, -40, 'quadIn'], [0.9, -20]) },
  },
};
