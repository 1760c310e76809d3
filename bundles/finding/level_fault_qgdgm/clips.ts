/** How the things in the flat move, and what each does when it is found. */
import type { AnimationClip } from '#engine';
import { hop, keys, shake, swing } from '#kit';

type Clips = Record<string, AnimationClip>;

/** Leaves the bowl, rises, and waits for the others. */
const letter = (start: number, x: number) => ({
  x: keys([start, 0], [start + 0.7, x, 'sineOut']),
  y: keys([start, 30], [start + 0.7, 92, 'sineOut'], [3, 100]),
  scale: keys([0, 0], [start, 0], [start + 0.5, 1, 'backOut'], [3, 1], [3.2, 0]),
});

const burst = { scale: keys([0, 1], [0.15, 1.5], [0.16, 0]) };

export const fish: Clips = {
  sos: { seconds: 3.6, loop: true, tracks: { s1: letter(0, -42), o: letter(0.3, 0), s2: letter(0.6, 42) } },
  found: {
    seconds: 0.55,
    tracks: { ...hop.tracks, s1: burst, o: burst, s2: burst },
  },
};

export const chime: Clips = {
  fengLingAnim: swing('angle', -15, 15, 1.8),
  found: { seconds: 1, tracks: { '': { angle: keys([0, 10], [1, 0, 'elasticOut']) } } },
};

/** Home late, in a hurry. */
export const shadow: Clips = {
  found: {
    seconds: 0.9,
    tracks: { '': { opacity: keys([0, 0], [0.2, 255]), x: keys([0, -420], [0.9, 0, 'backOut']) } },
  },
};

export const lamp: Clips = {
  glow: swing('opacity', 200, 255, 2.6),
  found: {
    seconds: 1.1,
    tracks: { '': { opacity: keys([0, 255], [0.08, 0], [0.3, 0], [0.35, 255], [0.45, 0], [1, 0], [1.1, 255]) } },
  },
};

/** It feels for the biscuit; caught, it hides, comes back and waves. */
export const hand: Clips = {
  feel: {
    seconds: 2.4,
    loop: true,
    tracks: {
      arm: {
        y: keys([0, 0], [0.7, -10, 'sineInOut'], [2.4, 0, 'sineInOut']),
        angle: keys([0, -5], [0.8, 8, 'sineInOut'], [1.6, -8, 'sineInOut'], [2.4, -5, 'sineInOut']),
      },
    },
  },
  found: {
    seconds: 1.7,
    tracks: {
      arm: {
        y: keys([0, 0], [0.15, 96, 'quadIn'], [0.8, 96], [1.1, 0, 'backOut']),
        angle: keys([0, 0], [1.1, 0], [1.25, 14], [1.4, -14], [1.55, 14], [1.7, 0]),
      },
    },
  },
};

export const doll: Clips = { found: hop };
export const tea: Clips = { found: shake };
export const thermometer: Clips = { found: shake };

/** A bubble grows at its nose with every breath. */
export const bear: Clips = {
  snore: {
    seconds: 2.8,
    loop: true,
    tracks: {
      drop: { scale: keys([0, 0.25], [1.5, 1, 'sineInOut'], [2.8, 0.25, 'sineInOut']) },
      '': { scaleY: keys([0, 1], [1.5, 1.04, 'sineInOut'], [2.8, 1, 'sineInOut']) },
    },
  },
  found: {
    seconds: 0.55,
    tracks: { ...hop.tracks, drop: { scale: keys([0, 1], [0.1, 1.6], [0.11, 0]) }, lids: { opacity: keys([0, 0]) } },
  },
};

/** Into the drawer and out again. */
export const hair: Clips = {
  hang: swing('scaleX', 1, 0.93, 3),
  found: { seconds: 1.2, tracks: { '': { scaleY: keys([0, 1], [0.25, 0.15], [0.7, 0.15], [1.2, 1, 'backOut']) } } },
};

export const falling: Clips = {
  zhuiLouAnim: {
    seconds: 1.1,
    tracks: {
      figure: {
        y: keys([0, 170], [1.1, -170, 'sineIn']),
        angle: keys([0, -16], [0.5, 12, 'sineInOut'], [1.1, -10, 'sineInOut']),
      },
    },
  },
};

/** Now and then something passes behind the curtain. */
export const behindCurtain: Clips = {
  pass: { seconds: 6, loop: true, tracks: { figure: { y: keys([0, 220], [2, 220], [3.2, -220, 'sineIn']) } } },
};

export const phone: Clips = {
  buzz: {
    seconds: 5,
    loop: true,
    tracks: { '': { angle: keys([0, 0], [4, 0], [4.1, 8], [4.2, -8], [4.3, 8], [4.5, 0]) } },
  },
};
