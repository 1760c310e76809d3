/** Movements for the things of a scene, to give to an `<Animation>`. */
import type { AnimationClip, ClipKey } from '#engine';

/** `keys([0, 1], [0.3, 1.2, 'backOut'])` */
export const keys = (...list: ClipKey[]): ClipKey[] => list;

/** To and fro for ever, once in `seconds`. */
export const swing = (
  property: 'angle' | 'scale' | 'scaleX' | 'scaleY' | 'opacity',
  from: number,
  to: number,
  seconds: number,
): AnimationClip => ({
  seconds,
  loop: true,
  tracks: {
    '': { [property]: keys([0, from], [seconds / 2, to, 'sineInOut'], [seconds, from, 'sineInOut']) },
  },
});

/** The thing jumps up like a spring; its anchor belongs at its foot. */
export const hop: AnimationClip = {
  seconds: 0.55,
  tracks: { '': { scaleY: keys([0, 1], [0.1, 0.82], [0.25, 1.16, 'quadOut'], [0.55, 1, 'backOut']) } },
};

export const shake: AnimationClip = {
  seconds: 0.6,
  tracks: { '': { angle: keys([0, 0], [0.08, 7], [0.2, -7], [0.32, 6], [0.44, -4], [0.6, 0]) } },
};

/** A track: the thing grows out of nothing, so many seconds after the clip's start. */
export const comesOut = (at: number) => ({
  scale: keys([0, 0], [at, 0], [at + 0.35, 1, 'backOut']),
});
