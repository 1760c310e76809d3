import { type Point, random } from '#engine';

export const NumLerp = (from: number, to: number, share: number): number => from + share * (to - from);

export const v2Lerp = (from: Point, to: Point, share: number): Point => ({
  x: NumLerp(from.x, to.x, share),
  y: NumLerp(from.y, to.y, share),
});

/** Of bounds that cross, the lower one holds for what lies below it, and the upper one for all else. */
export function clamp(value: number, min: number, max: number): number {
  if (value < min) return min;
  return Math.min(value, max);
}

/** Either bound may be left out. */
export const numLimit = (value: number, min?: number | null, max?: number | null): number =>
  Math.min(max ?? Number.POSITIVE_INFINITY, Math.max(min ?? Number.NEGATIVE_INFINITY, value));

/** Any number from `min` up to, but without, `max`. */
export const Range = (min: number, max: number): number => min + random() * (max - min);

/** A whole number; both ends come half as often as those between. */
export const IntRange = (min: number, max: number): number => Math.round(Range(min, max));

/** A whole number, each as often as the others. */
export const randomInt = (min: number, max: number): number => Math.floor(Range(min, max + 1));

/** True with that chance in a hundred. */
export const isGet = (percent: number | string): boolean => Math.floor(random() * 10000) / 100 < Number(percent);
