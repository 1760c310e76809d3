/** How the things of the bathroom move. */
import type { AnimationClip } from '#engine';
import { comesOut, keys, swing } from '#kit';

type Clips = Record<string, AnimationClip>;

export const spin: Clips = {
  spin: { seconds: 2.4, loop: true, tracks: { '': { angle: keys([0, 0], [2.4, -360]) } } },
};

/** Only now and then it looks. */
export const blink: Clips = {
  blink: {
    seconds: 4.4,
    loop: true,
    tracks: { '': { scaleY: keys([0, 0], [2.6, 0], [2.8, 1], [3.3, 1], [3.4, 0.1], [3.5, 1], [4.2, 1], [4.4, 0]) } },
  },
};

export const drip: Clips = {
  drip: {
    seconds: 1.7,
    loop: true,
    tracks: {
      drop: {
        y: keys([0, 0], [0.9, 0], [1.2, -34, 'quadIn'], [1.7, -34]),
        scale: keys([0, 0], [0.9, 1], [1.2, 1], [1.22, 0], [1.7, 0]),
      },
    },
  },
};

export const burning: Clips = {
  burn: {
    seconds: 0.9,
    loop: true,
    tracks: {
      flame: { scaleY: keys([0, 1], [0.3, 1.14], [0.6, 0.94], [0.9, 1]), scaleX: keys([0, 1], [0.45, 0.94], [0.9, 1]) },
      note: { angle: keys([0, -12], [0.45, 6], [0.9, -12]), y: keys([0, 96], [0.45, 106], [0.9, 96]) },
    },
  },
};

/** For a corpse it breathes rather well. */
export const asleep: Clips = { breathe: swing('scaleY', 1, 1.035, 2.8) };

export const dreaming: Clips = { dream: swing('scaleY', 1, 1.05, 2.8) };

export const awake: Clips = {
  wake: {
    seconds: 2.6,
    tracks: {
      sleeper: { scaleY: keys([0, 0], [0.16, 1.2, 'quadOut'], [0.5, 1, 'backOut']) },
      cry: { scale: keys([0, 0], [0.1, 0], [0.45, 1, 'backOut'], [2.3, 1], [2.6, 0]) },
      thing_9: comesOut(0.12),
      thing_12: comesOut(0.15),
    },
  },
};

export const wrap: Clips = {
  start: {
    seconds: 1,
    tracks: {
      director: comesOut(0),
      bound: comesOut(0.2),
      camera: comesOut(0.3),
      left: comesOut(0.35),
      right: comesOut(0.35),
      cheer: comesOut(0.1),
    },
  },
};
