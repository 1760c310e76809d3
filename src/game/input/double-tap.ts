/** Two taps that were meant as one. */
import { clock } from '#engine';

const SECONDS = 0.5;
/** So far a thumb strays that means the same place. */
const SAME_PLACE = 90;

export interface Tap {
  x: number;
  y: number;
  /** By `clock.uptime`. */
  time: number;
}

export const isSecondHalf = (first: Tap, { x, y, time }: Tap): boolean =>
  time - first.time < SECONDS * 1000 && Math.hypot(x - first.x, y - first.y) < SAME_PLACE;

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
