/** How the things of the room move when they are found. */
import type { AnimationClip } from '#engine';
import { comesOut, startled, swing } from '#kit';

type Clips = Record<string, AnimationClip>;

export const dangle: Clips = { ...startled, hide: swing('angle', -5, 5, 2) };

/** "Surprise!" */
export const party: Clips = {
  start: {
    seconds: 0.8,
    tracks: {
      guest_1: comesOut(0),
      guest_2: comesOut(0.1),
      guest_3: comesOut(0.2),
      cheer: comesOut(0.15),
      left: comesOut(0.25),
      right: comesOut(0.25),
    },
  },
};
