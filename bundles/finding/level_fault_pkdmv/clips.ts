/** How the things of the room move. */
import type { AnimationClip } from '#engine';
import { keys, swing } from '#kit';

type Clips = Record<string, AnimationClip>;

export const pig: Clips = { breathe: swing('scaleY', 1, 1.05, 1.6) };
export const light: Clips = { swing: swing('angle', -2, 2, 4) };
export const warmth: Clips = { glow: swing('opacity', 255, 170, 2.2) };

/** To and fro, and never clean. */
export const robot: Clips = {
  sweep: {
    seconds: 5,
    loop: true,
    tracks: { '': { x: keys([0, -20], [2.3, 20, 'sineInOut'], [2.5, 20], [4.8, -20, 'sineInOut'], [5, -20]) } },
  },
};

/** The pipe has lost its toilet. */
export const burst: Clips = {
  spray: {
    seconds: 0.5,
    loop: true,
    tracks: { '': { scaleY: keys([0, 1], [0.25, 1.1, 'sineInOut'], [0.5, 1, 'sineInOut']) } },
  },
};

const flake = (start: number, far: number, low: number) => ({
  x: keys([0, 0], [start, 0], [start + 2, far, 'linear'], [4, far]),
  y: keys([0, 0], [start, 0], [start + 2, -low, 'sineIn'], [4, -low]),
  opacity: keys([0, 0], [start, 0], [start + 0.2, 255], [start + 1.7, 255], [start + 2, 0], [4, 0]),
});
/** Snow comes in where the window was. */
export const draught: Clips = {
  blow: {
    seconds: 4,
    loop: true,
    tracks: {
      flake_1: flake(0, 180, 300),
      flake_2: flake(0.5, 90, 340),
      flake_3: flake(0.9, 250, 240),
      flake_4: flake(1.4, 140, 380),
      flake_5: flake(1.9, 60, 300),
    },
  },
};

export const lock: Clips = {
  daiji: {
    seconds: 2.6,
    loop: true,
    tracks: { '': { angle: keys([0, 0], [0.1, 9], [0.25, -9], [0.4, 5], [0.5, 0], [2.6, 0]) } },
  },
  kaisuo: {
    seconds: 0.7,
    tracks: {
      '': {
        angle: keys([0, 0], [0.1, 12], [0.2, -12], [0.3, 0], [0.7, -60, 'quadIn']),
        y: keys([0, 0], [0.3, 0], [0.4, 14, 'quadOut'], [0.7, -50, 'quadIn']),
      },
    },
  },
};

export const hammer: Clips = {
  hammerAnim: {
    seconds: 1,
    tracks: {
      '': {
        angle: keys(
          [0, 0],
          [0.35, -50, 'sineInOut'],
          [0.5, 34, 'quadIn'],
          [0.75, -30, 'sineOut'],
          [0.9, 34, 'quadIn'],
          [1, 26],
        ),
      },
    },
  },
};
