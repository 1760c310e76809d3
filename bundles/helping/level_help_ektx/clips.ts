/** What swims and swings. */
import type { AnimationClip } from '#engine';
import { keys, swing } from '#kit';

export const raft: Record<string, AnimationClip> = { shipAnim00: swing('angle', -1.6, 1.6, 2.2) };

/** From the raft to the nearest tree. */
export const liana: Record<string, AnimationClip> = {
  tengman: {
    seconds: 1.5,
    tracks: {
      '': { angle: keys([0, 26], [0.6, -20, 'quadIn'], [0.72, -12, 'quadOut'], [0.9, -19, 'quadIn'], [1.5, -17]) },
    },
  },
};
