/** Two taps that were meant as one. */
import { clock, type Point } from '#engine';

const SECONDS = 0.5;
/** So far a thumb strays that means the same place. */
const SAME_PLACE = 90;

export interface Tap {
  x: number;
  y: number;
  /** By `clock.uptime`. */
  time: number;
}

export const isSamePlace = (one: Point, other: Point): boolean =>
  Math.hypot(other.x - one.x, other.y - one.y) < SAME_PLACE;

export const isSecondHalf = (first: Tap, tap: Tap): boolean =>
  tap.time - first.time < SECONDS * 1000 && isSamePlace(first, tap);

/** For a button that spends something: a double tap on it spends one. */
export class SinglePress {
  private last = Number.NEGATIVE_INFINITY;

  /** False for the second half of a double tap. */
  isNew(): boolean {
    const now = clock.uptime();
    const isNew = now - this.last >= SECONDS * 1000;
    if (isNew) this.last = now;
    return isNew;
  }
}
