import type { AnimationClip } from '#engine';
import { keys, swing } from '#kit';

type Clips = Record<string, AnimationClip>;

/** The boss goes to and fro, and sees everything. */
export const patrol = (left: number, right: number): Clips => ({
  laoBanAnim: {
    seconds: 9,
    loop: true,
    tracks: {
      '': { x: keys([0, left], [4.3, right], [4.5, right], [8.8, left], [9, left]) },
      sk_boss: { scaleX: keys([0, 1], [4.3, 1], [4.5, -1], [8.8, -1], [9, 1]) },
    },
  },
});

/** Seconds at which the intern wears something else. */
export const changes = [0.03, 0.55, 1.41, 1.74, 2.89];
const HALF_TURN = 0.12;

/** Up onto the desk, and round at every change. */
export const transformation = (floor: number, desk: number): Clips => ({
  bianshenAnim: {
    seconds: 3.4,
    tracks: {
      '': { y: keys([0, floor], [0.3, desk + 50, 'quadOut'], [0.5, desk, 'quadIn']) },
      sk_shixisheng: {
        scaleX: changes.slice(1).flatMap(at => keys([at - HALF_TURN, 1], [at, 0], [at + HALF_TURN, 1])),
      },
    },
  },
});

/** A flash for each change. */
export const flashes: Clips = {
  flash: {
    seconds: 3.5,
    tracks: Object.fromEntries(
      changes.map((at, index) => [
        `flash_${index}`,
        {
          scale: keys([0, 0], [at, 0], [at + 0.3, 1.2, 'quadOut']),
          opacity: keys([0, 255], [at + 0.15, 255], [at + 0.5, 0]),
        },
      ]),
    ),
  },
};

export const swat: Clips = {
  work: {
    seconds: 0.6,
    tracks: { '': { angle: keys([0, 0], [0.25, -60, 'sineOut'], [0.36, 34, 'quadIn'], [0.5, 34], [0.6, 0]) } },
  },
};

/** One push, and it lies there. */
export const tottering: Clips = { totter: swing('angle', -4, 4, 1.6) };
export const onAir: Clips = {
  open: { seconds: 0.3, tracks: { '': { scale: keys([0, 0.2], [0.3, 1, 'backOut']) } } },
};
