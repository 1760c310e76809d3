import type { Point } from '#engine';
import { v2Lerp } from './game-util/numbers.ts';

/** What a finger has passed between two events, both ends included: a quick one leaves no gap wider than that. */
export function placesPassed(from: Point, to: Point, gap: number): Point[] {
  const steps = Math.ceil(Math.hypot(to.x - from.x, to.y - from.y) / gap) || 1;
  return Array.from({ length: steps + 1 }, (_, step) => v2Lerp(from, to, step / steps));
}
