/** The second half of a double tap reaches nothing in the level that the first half has brought up. */
import { clock, hasStrayed, type Node, type Point, THUMB_ROLLS, type TouchEvent, touches } from '#engine';
import { type levelBase, Tap } from '#game';

export class DoubleTaps {
  private last: Tap | null = null;

  constructor(private readonly level: () => levelBase | null) {}

  onTouch({ type, touch }: TouchEvent): void {
    if (type !== 'touchend' || hasStrayed(touch, THUMB_ROLLS)) return;
    const place = { x: touch.startX, y: touch.startY };
    const target = this.targetAt(place);
    if (target && this.last?.hasBroughtUp(target, place)) {
      this.last.time = clock.uptime();
      touches.withdraw(touch.id);
    } else this.last = new Tap(place);
  }

  /** The topmost node there that does something with a touch, blocked or not. */
  private targetAt(place: Point): Node | null {
    const [target, level] = [touches.nodesAt(place).find(node => !node.blocksTouches), this.level()];
    return target && level && target.isBelow(level.node) ? target : null;
  }
}
