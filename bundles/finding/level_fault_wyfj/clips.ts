/** How the things of the office move. */
import type { AnimationClip } from '#engine';
import { keys, swing } from '#kit';

type Clips = Record<string, AnimationClip>;

const ROUNDS = -360 * 4;
const SLICE = -45;

export const wheel: Clips = {
  /** It has stopped at last; and then it goes on by one. */
  zhuan: {
    seconds: 3.9,
    tracks: {
      disc: {
        angle: keys(
          [0, 0],
          [2.6, ROUNDS, 'cubicOut'],
          [3.1, ROUNDS],
          [3.4, ROUNDS + SLICE, 'backOut'],
          [3.9, ROUNDS + SLICE],
        ),
      },
    },
  },
  /** It would like to. */
  jiazi: {
    seconds: 3.9,
    tracks: {
      disc: {
        angle: keys(
          [0, 0],
          [2.6, ROUNDS, 'cubicOut'],
          [2.9, ROUNDS],
          [3, ROUNDS - 9],
          [3.1, ROUNDS + 3],
          [3.2, ROUNDS - 7],
          [3.4, ROUNDS, 'backOut'],
          [3.9, ROUNDS],
        ),
      },
    },
  },
};

export const scissors: Clips = {
  work: {
    seconds: 0.9,
    tracks: { '': { angle: keys([0, 90], [0.15, 112], [0.3, 90], [0.45, 112], [0.6, 90], [0.9, 90]) } },
  },
};

export const club: Clips = {
  work: {
    seconds: 0.5,
    tracks: { '': { angle: keys([0, -20], [0.3, -70, 'sineOut'], [0.4, 40, 'quadIn'], [0.49, 30], [0.5, -70]) } },
  },
};

/** Rings without a sound. */
export const phone: Clips = {
  ring: {
    seconds: 2.4,
    loop: true,
    tracks: { '': { angle: keys([0, 0], [0.08, 8], [0.2, -8], [0.32, 8], [0.44, -8], [0.56, 0], [2.4, 0]) } },
  },
};

/** The corner wants to be pulled. */
export const poster: Clips = { flap: swing('angle', 0, -2.5, 1.6) };

const petal = (start: number, far: number) => ({
  x: keys([0, 0], [start, 0], [start + 0.9, far, 'sineOut'], [2, far]),
  y: keys([0, 0], [start, 0], [start + 0.25, 90, 'quadOut'], [start + 0.9, -170, 'quadIn'], [2, -170]),
  angle: keys([0, 0], [start, 0], [start + 0.9, 260, 'linear'], [2, 260]),
  opacity: keys([0, 0], [start, 0], [start + 0.05, 255], [start + 0.8, 255], [start + 0.9, 0], [2, 0]),
});
export const petals: Clips = {
  throw: {
    seconds: 2,
    loop: true,
    tracks: {
      petal_1: petal(0, -90),
      petal_2: petal(0.15, 110),
      petal_3: petal(0.35, -40),
      petal_4: petal(0.55, 170),
      petal_5: petal(0.75, 60),
      petal_6: petal(1, -110),
    },
  },
};
