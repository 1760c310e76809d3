/** Taps that were meant as one. */
import { clock, Node, type Point } from '#engine';

const SECONDS = 0.5;
/** So far a thumb strays that means the same place. */
const SAME_PLACE = 90;

/** The tap of just now, to which the next ones may belong. */
export class Tap {
  time = clock.uptime();
  /** Whatever comes into sight later has a higher number. */
  private readonly appearance = Node.appearances;

  constructor(private readonly place: Point) {}

  isRepeatedAt({ x, y }: Point, seconds = SECONDS): boolean {
    const isSoon = clock.uptime() - this.time < seconds * 1000;
    return isSoon && Math.hypot(x - this.place.x, y - this.place.y) < SAME_PLACE;
  }

  /** What lies there now has not been seen yet: the second half of a double tap does not mean it. */
  hasBroughtUp(thing: Node, place: Point): boolean {
    return thing.appearance > this.appearance && this.isRepeatedAt(place);
  }
}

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
