/** The second half of a double tap reaches nothing that the first half has brought up: it has not been seen yet. */
import { clock, hasStrayed, Node, type Point, THUMB_ROLLS, type TouchEvent, touches } from '#engine';
import { isSecondHalf, type levelBase, type Tap } from '#game';

/** Less than any appearance of a node. */
const BEFORE_EVERYTHING = -1;

interface SeenTap extends Tap {
  /** Whatever came into sight later has a higher number. */
  appearance: number;
}

/** The topmost node there that does something with a touch, blocked or not. */
const targetAt = (place: Point): Node | undefined => touches.nodesAt(place).find(node => !node.blocksTouches);

export class DoubleTaps {
  private last: SeenTap | null = null;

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
    const tap = { x: touch.startX, y: touch.startY, time: clock.uptime(), appearance: Node.appearances };
    const { last } = this;
    if (last && isSecondHalf(last, tap) && this.isNewSince(last, tap)) {
      last.time = tap.time;
      touches.withdraw(touch.id);
    } else this.last = tap;
  }

  private isNewSince({ appearance }: SeenTap, place: Point): boolean {
    const [target, level] = [targetAt(place), this.level()];
    return !!target && !!level && target.isBelow(level.node) && target.appearance > appearance;
  }
}
