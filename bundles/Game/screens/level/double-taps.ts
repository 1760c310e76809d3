/** The second half of a double tap reaches nothing that the first half has brought up: it has not been seen yet. */
import { clock, hasStrayed, Node, type Point, THUMB_ROLLS, type TouchEvent, touches } from '#engine';
import { DOUBLE_TAP_SECONDS, type levelBase } from '#game';

/** So far a thumb strays that means the same place. */
const SAME_PLACE = 90;
/** Less than any appearance of a node. */
const BEFORE_EVERYTHING = -1;

interface Tap {
  place: Point;
  time: number;
  /** Whatever came into sight later has a higher number. */
  appearance: number;
}

/** The topmost node there that does something with a touch, blocked or not. */
const targetAt = (place: Point): Node | undefined => touches.nodesAt(place).find(node => !node.blocksTouches);

export class DoubleTaps {
  private last: Tap | null = null;

  constructor(private readonly level: () => levelBase | null) {}

  watch(): void {
    touches.watch(this);
  }

  unwatch(): void {
    touches.unwatch(this);
    this.last = null;
  }

  /** Nothing in another scene was there before it. */
  sceneChanged(): void {
    if (this.last) this.last.appearance = BEFORE_EVERYTHING;
  }

  onTouch({ type, touch }: TouchEvent): void {
    if (type !== 'touchend' || hasStrayed(touch, THUMB_ROLLS)) return;
    const place = { x: touch.startX, y: touch.startY };
    const tap: Tap = { place, time: clock.uptime(), appearance: Node.appearances };
    const { last } = this;
    if (last && isSecondHalf(last, tap) && this.isNewSince(last, place)) {
      last.time = tap.time;
      touches.withdraw(touch.id);
    } else this.last = tap;
  }

  private isNewSince({ appearance }: Tap, place: Point): boolean {
    const [target, level] = [targetAt(place), this.level()];
    return !!target && !!level && target.isBelow(level.node) && target.appearance > appearance;
  }
}

const isSecondHalf = (first: Tap, { place: { x, y }, time }: Tap): boolean =>
  time - first.time < DOUBLE_TAP_SECONDS * 1000 && Math.hypot(x - first.place.x, y - first.place.y) < SAME_PLACE;
