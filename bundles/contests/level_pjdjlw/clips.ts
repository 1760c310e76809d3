import type { AnimationClip } from '#engine';
import { comesOut, keys, swing } from '#kit';

type Clips = Record<string, AnimationClip>;

export const deed: Clips = { out: { seconds: 0.5, tracks: { '': comesOut(0.1) } } };

export const flash: Clips = {
  flash: { seconds: 0.7, tracks: { '': { opacity: keys([0, 0], [0.06, 235], [0.7, 0, 'quadOut']) } } },
};

/** In the draught: nobody has paid for the electricity. */
export const draught: Clips = { swings: swing('angle', -3, 3, 4) };
