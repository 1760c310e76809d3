import type { AnimationClip } from '#engine';
import { keys, swing } from '#kit';

type Clips = Record<string, AnimationClip>;

/** The cloth goes to and fro, and the dirt is gone. */
export const wipe: Clips = {
  mabuAnim: {
    seconds: 1.2,
    tracks: {
      cloth: {
        opacity: keys([0, 255], [1.05, 255], [1.2, 0]),
        x: keys([0, -60], [0.25, 60, 'sineInOut'], [0.5, -50, 'sineInOut'], [0.75, 56, 'sineInOut'], [1.05, 0]),
      },
      dirt: { opacity: keys([0, 255], [0.2, 255], [1, 0]) },
    },
  },
};

/** Falls flat on its face. */
export const door: Clips = {
  fall: {
    seconds: 0.7,
    tracks: {
      '': {
        scaleY: keys([0, 1], [0.15, 1.03], [0.5, 0.06, 'quadIn'], [0.7, 0.06]),
        opacity: keys([0, 255], [0.5, 255], [0.7, 0]),
      },
    },
  },
};

export const fan: Clips = { turn: swing('angle', 0, 720, 5) };
export const warm: Clips = { turn: swing('opacity', 90, 255, 1.2) };

const puff = (at: number, x: number): AnimationClip['tracks'][string] => ({
  scale: keys([0, 0], [at, 0], [at + 0.3, 2.3, 'quadOut'], [at + 1.1, 2.8]),
  opacity: keys([0, 255], [at + 0.3, 255], [at + 1.1, 0]),
  x: keys([0, x], [at + 1.1, x * 1.2]),
});

/** Where the walls stood. */
export const dust: Clips = {
  rise: { seconds: 1.3, tracks: { left: puff(0, -250), middle: puff(0.08, 0), right: puff(0.16, 250) } },
};
