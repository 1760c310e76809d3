/** For a button that spends something: a double tap on it spends one. */
import { clock } from '#engine';

export const DOUBLE_TAP_SECONDS = 0.5;

export class SinglePress {
  private last = Number.NEGATIVE_INFINITY;

  /** False for the second half of a double tap. */
  isNew(): boolean {
    const now = clock.uptime();
    const isNew = now - this.last >= DOUBLE_TAP_SECONDS * 1000;
    if (isNew) this.last = now;
    return isNew;
  }
}
