import type { AnimationClip } from '#engine';
import { keys, swing } from '#kit';

type Clips = Record<string, AnimationClip>;

// ---- tools at work, each over its place

export const hammer: Clips = {
  work: {
    seconds: 0.8,
    tracks: {
      look: {
        angle: keys(
          [0, 0],
          [0.2, -50, 'sineOut'],
          [0.32, 40, 'quadIn'],
          [0.5, -50, 'sineOut'],
          [0.62, 40, 'quadIn'],
          [0.8, 0],
        ),
      },
    },
  },
};
export const cloth: Clips = {
  work: {
    seconds: 1.3,
    tracks: {
      look: {
        x: keys([0, 0], [0.15, -40], [0.35, 44], [0.55, -40], [0.75, 44], [0.95, -40], [1.15, 44], [1.3, 0]),
        y: keys([0, 0], [0.35, 20], [0.75, -20], [1.15, 14], [1.3, 0]),
      },
    },
  },
};
export const scissors: Clips = {
  work: {
    seconds: 0.9,
    tracks: {
      look: {
        x: keys([0, 46], [0.8, -46], [0.9, 0]),
        scaleY: keys([0, 1], [0.12, 0.6], [0.24, 1], [0.36, 0.6], [0.48, 1], [0.6, 0.6], [0.72, 1]),
      },
    },
  },
};
export const key: Clips = {
  work: { seconds: 0.6, tracks: { look: { angle: keys([0, 0], [0.2, 0], [0.5, 90, 'backOut'], [0.6, 0]) } } },
};
export const egg: Clips = {
  work: {
    seconds: 0.5,
    tracks: { look: { y: keys([0, 40], [0.2, 60], [0.4, 0, 'quadIn']), scaleY: keys([0, 1], [0.4, 1], [0.5, 0.4]) } },
  },
};

// ---- what invites

/** Something in it wants out. */
export const bulge: Clips = { press: swing('scale', 1, 1.06, 1.3) };
export const heat: Clips = {
  rise: {
    seconds: 1.4,
    loop: true,
    tracks: { '': { opacity: keys([0, 0], [0.4, 255], [1, 220], [1.4, 0]), scaleY: keys([0, 0.6], [1.4, 1.3]) } },
  },
};
export const crooked: Clips = { sway: swing('angle', -8, -4, 2.2) };
export const sleeve: Clips = { wave: swing('angle', -8, 14, 1.1) };
export const bottles: Clips = {
  clink: {
    seconds: 3,
    loop: true,
    tracks: { '': { angle: keys([0, 0], [2.2, 0], [2.28, 3], [2.4, -3], [2.52, 3], [2.64, 0], [3, 0]) } },
  },
};

export const fridge: Clips = {
  open: { seconds: 0.5, tracks: { door: { scaleX: keys([0, 1], [0.5, 0.16, 'sineOut']) } } },
};
