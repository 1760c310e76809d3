/** How the things of the garden move. */
import type { AnimationClip } from '#engine';
import { comesOut, keys, swing } from '#kit';
import { places } from './art/plan.ts';

type Clips = Record<string, AnimationClip>;

const way = places.night[0] - places.day[0];
const SECONDS = 0.7;

/** Along its rail, from the left end to the right; the node's place is the middle of the rail's ends. */
const roll = (from: -1 | 1): AnimationClip => {
  const x = (share: number) => (from * way * share) / 2;
  return {
    seconds: SECONDS,
    tracks: {
      '': { x: keys([0, x(1)], [SECONDS, x(-1), 'sineInOut']) },
      ball: {
        y: keys([0, 0], [SECONDS / 2, 60, 'sineOut'], [SECONDS, 0, 'sineIn']),
        angle: keys([0, 0], [SECONDS, from * 360, 'sineInOut']),
      },
      'ball/sun': { scale: keys([0, from < 0 ? 1 : 0], [SECONDS, from < 0 ? 0 : 1]) },
      'ball/moon': { scale: keys([0, from < 0 ? 0 : 1], [SECONDS, from < 0 ? 1 : 0]) },
    },
  };
};
export const rail: Clips = { toNight: roll(-1), toDay: roll(1) };

export const pouring: Clips = { pour: swing('scaleX', 1, 0.8, 0.5) };

/** From the pole down. */
export const unrolled: Clips = {
  open: {
    seconds: 0.6,
    tracks: { '': { scaleY: keys([0, 0.2], [0.35, 1.08, 'quadOut'], [0.6, 1, 'backOut']) } },
  },
};

/** So rich that it runs out of the ground. */
export const gush: Clips = {
  start: {
    seconds: 1.2,
    tracks: {
      jet: { scaleY: keys([0, 0], [0.35, 1.1, 'quadOut'], [0.6, 0.94], [0.9, 1.04], [1.2, 1]) },
    },
  },
};

export const title: Clips = { start: { seconds: 0.5, tracks: { cheer: comesOut(0.1) } } };
