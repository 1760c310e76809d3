import type { AnimationClip } from '#engine';
import { keys, swing } from '#kit';

type Clips = Record<string, AnimationClip>;

export const onRopes: Clips = { sway: swing('angle', -4, 4, 2.6) };

const bob: AnimationClip = {
  seconds: 3,
  loop: true,
  tracks: { '': { y: keys([0, 0], [1.5, -5, 'sineInOut'], [3, 0, 'sineInOut']) } },
};
/** Its child "afloat" moves. */
export const onWater: Clips = { bob: { ...bob, tracks: { afloat: bob.tracks['']! } } };
