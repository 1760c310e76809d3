/** How far a picture may be zoomed and moved behind its frame. */
import type { Point, Size } from '#engine';

/** So much of the fitted size at most. */
const MOST_ZOOM = 2.5;

/** A picture with spare ceiling and floor is not enlarged to fill a high frame, but shows more of them. */
export const fittingScale = (frame: number, picture: number, middle: number): number =>
  frame / Math.min(picture, Math.max(frame, middle));

/** Up to hundredths: 1.88 for a fitted scale of 0.75. */
export const largestScale = (fitted: number): number => Math.ceil(MOST_ZOOM * 100 * fitted) / 100;

/** The offset from the middle that keeps the frame covered; a picture smaller than its frame stays in the middle. */
export const reach = (picture: number, frame: number): number => Math.max(0, (picture - frame) / 2);

export function keepCovered(place: Point, picture: Size, frame: Size): Point {
  const x = reach(picture.width, frame.width);
  const y = reach(picture.height, frame.height);
  return { x: Math.min(x, Math.max(-x, place.x)), y: Math.min(y, Math.max(-y, place.y)) };
}
