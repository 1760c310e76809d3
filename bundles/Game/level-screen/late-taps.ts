/**
 * Taps that come while the level plays a scene by itself are kept, and happen as soon as it takes touches again: a quick
 * thumb loses none. A late tap that finds nothing costs nothing, since it may have meant to hurry the scene.
 */
import { hasStrayed, type Node, type Point, type TouchEvent, touches } from '#engine';

const KEPT_SECONDS = 3;
/** So far a thumb strays that means the same place. */
const SAME_PLACE = 90;
const THUMB_ROLLS = 16;
/** The second half of a double tap belongs to the first. */
const DOUBLE_TAP_SECONDS = 0.5;

interface Tap {
  place: Point;
  seconds: number;
}

interface LateTap extends Tap {
  /** What the tap was for. */
  target: Node;
}

/** The topmost node there that does something with a tap, blocked or not. */
const targetAt = (place: Point): Node | undefined => touches.nodesAt(place).find(node => !node.blocksTouches);

const isNear = (one: Point, other: Point): boolean => Math.hypot(one.x - other.x, one.y - other.y) < SAME_PLACE;

export class LateTaps {
  /** A late tap is happening now. */
  isHappening = false;

  private waiting: LateTap[] = [];
  private lastTaken: Tap | null = null;

  /** `blocked` gives the level while it takes no touches. */
  constructor(private readonly blocked: () => Node | null) {}

  watch(): void {
    touches.watch(this);
  }

  unwatch(): void {
    touches.unwatch(this);
    this.clear();
  }

  clear(): void {
    this.waiting = [];
    this.lastTaken = null;
  }

  onTouch({ type, touch, location: place }: TouchEvent): void {
    if (type !== 'touchend' || this.isHappening || hasStrayed(touch, THUMB_ROLLS)) return;
    const level = this.blocked();
    if (level) this.keep(place, level);
    else this.lastTaken = { place, seconds: 0 };
  }

  private keep(place: Point, level: Node): void {
    const [top] = touches.nodesAt(place);
    const target = targetAt(place);
    if (!top?.blocksTouches || !top.isBelow(level) || !target || this.isSecondHalf(place)) return;
    this.waiting = this.waiting.filter(tap => !isNear(tap.place, place));
    this.waiting.push({ place, target, seconds: 0 });
  }

  private isSecondHalf(place: Point): boolean {
    const { lastTaken } = this;
    return !!lastTaken && lastTaken.seconds < DOUBLE_TAP_SECONDS && isNear(lastTaken.place, place);
  }

  /** One tap in a frame: it may close the level again, and then the others wait on. */
  pass(seconds: number, isPlayable: boolean): void {
    for (const tap of [...this.waiting, this.lastTaken]) if (tap) tap.seconds += seconds;
    this.waiting = this.waiting.filter(tap => tap.seconds < KEPT_SECONDS);
    const next = isPlayable && this.waiting.shift();
    // Something else may have come there meanwhile, such as a choice that nobody has read yet.
    if (next && targetAt(next.place) === next.target) this.happen(next.place);
  }

  private happen(place: Point): void {
    this.isHappening = true;
    touches.tapLate(place);
    this.isHappening = false;
  }
}
