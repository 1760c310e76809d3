/** How the things in the house move, and what each does when it is found. */
import type { AnimationClip } from '#engine';
import { hop, keys, shake, swing } from '#kit';

type Clips = Record<string, AnimationClip>;

/** Three blows from outside. */
export const wing: Clips = {
  knock: {
    seconds: 0.6,
    tracks: { '': { scale: keys([0, 1], [0.05, 0.98], [0.2, 1], [0.25, 0.98], [0.4, 1], [0.45, 0.98], [0.6, 1]) } },
  },
};

/** One corner has come off. */
export const charm: Clips = { flap: swing('angle', -3, 7, 1.6) };

/** It looks after whoever passes. */
export const doll: Clips = {
  watch: {
    seconds: 5,
    loop: true,
    tracks: { head: { angle: keys([0, 0], [1.4, 0], [2, 26, 'sineInOut'], [3.6, 26], [4.2, 0, 'sineInOut'], [5, 0]) } },
  },
  found: { seconds: 1, tracks: { head: { angle: keys([0, 0], [0.8, 360, 'sineInOut'], [1, 360]) } } },
};

export const wreath: Clips = { found: hop };
/** Now and then it nods at the door. */
export const painting: Clips = {
  nod: {
    seconds: 3.2,
    loop: true,
    tracks: { '': { angle: keys([0, 0], [0.12, 5], [0.3, -5], [0.45, 4], [0.6, 0], [3.2, 0]) } },
  },
  found: shake,
};

/** The lid rises and falls with the breath of somebody inside. */
export const box: Clips = {
  breathe: {
    seconds: 2.6,
    loop: true,
    tracks: { lid: { angle: keys([0, 0], [1.2, 4, 'sineInOut'], [2.6, 0, 'sineInOut']) } },
  },
  found: {
    seconds: 3,
    tracks: {
      lid: {
        x: keys([0, 0], [0.4, -46, 'sineOut'], [2.6, -46], [3, 0, 'quadIn']),
        scaleX: keys([0, 1], [0.4, 0.14, 'sineOut'], [2.6, 0.14], [3, 1, 'quadIn']),
        angle: keys([0, 0]),
      },
    },
  },
};

const falling = (start: number) => ({
  y: keys([0, 0], [start, 0], [start + 0.5, -96, 'quadIn'], [start + 0.9, 0], [start + 1.4, -96, 'quadIn']),
  opacity: keys(
    [0, 0],
    [start, 0],
    [start + 0.02, 255],
    [start + 0.5, 255],
    [start + 0.52, 0],
    [start + 0.9, 0],
    [start + 0.92, 255],
    [start + 1.4, 255],
    [start + 1.42, 0],
  ),
});

/** It rains, but only under the umbrella. */
export const umbrella: Clips = {
  found: { seconds: 2.2, tracks: { 1: falling(0.1), 2: falling(0.35), 3: falling(0.6), 4: falling(0.2) } },
};

/** The frog in the well knows nothing of the world, and comes to have a look. */
export const well: Clips = {
  found: {
    seconds: 2.4,
    tracks: { 'hole/frog': { y: keys([0, -96], [0.3, -10, 'backOut'], [2, -10], [2.4, -96, 'quadIn']) } },
  },
};

/** Its hair lies down again. */
export const cat: Clips = {
  tremble: { seconds: 0.16, loop: true, tracks: { afraid: { x: keys([0, -1], [0.08, 1], [0.16, -1]) } } },
  found: {
    seconds: 0.6,
    tracks: {
      ...hop.tracks,
      afraid: {
        active: [
          [0, true],
          [0.2, false],
        ],
      },
      calm: {
        active: [
          [0, false],
          [0.2, true],
        ],
      },
    },
  },
};

/** It comes by, has heard something, and looks back. */
export const catOutside: Clips = {
  catAnim: {
    seconds: 2.4,
    tracks: {
      walking: {
        x: keys([0, 330], [1.1, 20, 'linear']),
        y: keys([0, -120], [0.2, -112], [0.4, -120], [0.6, -112], [0.8, -120], [1, -112], [1.1, -120]),
        active: [
          [0, true],
          [1.3, false],
        ],
      },
      looking: {
        active: [
          [0, false],
          [1.3, true],
        ],
        scale: keys([0, 0.3], [1.3, 0.3], [1.6, 1, 'backOut'], [2.4, 1.04]),
      },
    },
  },
};
