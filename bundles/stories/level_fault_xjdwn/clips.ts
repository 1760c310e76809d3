/** How things move that nobody touches. */
import type { AnimationClip, ClipKey } from '#engine';
import { keys, swing } from '#kit';

/** A drawer is pulled out. */
export const pull: AnimationClip = {
  seconds: 0.4,
  tracks: { '': { opacity: keys([0, 255]), scaleY: keys([0, 0.5], [0.4, 1, 'backOut']) } },
};

const SECONDS = 1.8;
const WIDE = 150;
const DEEP = 40;

/** Where something stands on a turntable that is seen from the side; 0 degrees is on the right, 90 at the back. */
export const onTurntable = (degrees: number): [x: number, y: number] => {
  const angle = (degrees * Math.PI) / 180;
  return [WIDE * Math.cos(angle), DEEP * Math.sin(angle)];
};

const halfRound = (from: number) => {
  const way = Array.from({ length: 13 }, (_, step) => onTurntable(from + step * 15));
  const along = (axis: 0 | 1) => way.map((place, step): ClipKey => [(step * SECONDS) / 12, place[axis]]);
  return { x: along(0), y: along(1) };
};

/** What stood before him stands before her, and the other way round. */
export const turn: AnimationClip = {
  seconds: SECONDS,
  tracks: { doctored: halfRound(0), pure: halfRound(180), fish: halfRound(270), cake: halfRound(90) },
};

/** As slowly as a hat sinks. */
export const sway = swing('angle', -16, 16, 3.2);
