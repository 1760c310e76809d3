/**
 * Touches that come while the level plays a scene by itself are kept, and happen as soon as it takes touches again: a quick
 * thumb loses none. A late tap that finds nothing costs nothing, since it may have meant to hurry the scene. One that did
 * hurry it, or did anything else, is used up.
 */
import { hasStrayed, Node, type Point, THUMB_ROLLS, type Touch, type TouchEvent, touches } from '#engine';
import type { levelBase } from '#game';

/** As long as two people take to finish. */
const KEPT_SECONDS = 5;
/** So far a thumb strays that means the same place. */
const SAME_PLACE = 90;
/** The second half of a double tap belongs to the first. */
const DOUBLE_TAP_SECONDS = 0.5;

/** Less than any appearance of a node. */
const BEFORE_EVERYTHING = -1;

interface TakenTap {
  place: Point;
  seconds: number;
  /** Whatever came into sight later has a higher number. */
  appearance: number;
}

interface LateTouch {
  way: Point[];
  /** What the touch was for. */
  target: Node;
  /** Since its end. */
  seconds: number;
}

/** The topmost node there that does something with a touch, blocked or not. */
const targetAt = (place: Point): Node | undefined => touches.nodesAt(place).find(node => !node.blocksTouches);

const isNear = (one: Point, other: Point): boolean => Math.hypot(one.x - other.x, one.y - other.y) < SAME_PLACE;

export class LateTouches {
  /** A late touch is happening now. */
  isHappening = false;

  private readonly held = new Map<number, LateTouch>();
  private waiting: LateTouch[] = [];
  private lastTap: TakenTap | null = null;

  constructor(private readonly level: () => levelBase | null) {}

  watch(): void {
    touches.watch(this);
  }

  unwatch(): void {
    touches.unwatch(this);
    this.clear();
  }

  clear(): void {
    this.held.clear();
    this.waiting = [];
    this.lastTap = null;
  }

  /** The tap there has had its answer. */
  useUp({ x, y }: Point): void {
    this.waiting = this.waiting.filter(({ way }) => way.length > 1 || way[0]!.x !== x || way[0]!.y !== y);
  }

  /** Another scene has come: nothing in it was touched yet. */
  forget(): void {
    this.held.clear();
    this.waiting = [];
    if (this.lastTap) this.lastTap.appearance = BEFORE_EVERYTHING;
  }

  // ---- while the level takes none

  onTouch({ type, touch, location: place }: TouchEvent): void {
    if (this.isHappening) return;
    if (type === 'touchstart') this.begin(touch.id, place);
    const late = this.held.get(touch.id);
    if (type === 'touchmove') late?.way.push(place);
    if (type === 'touchend') this.end(touch, late);
    if (type === 'touchend' || type === 'touchcancel') this.held.delete(touch.id);
  }

  private begin(finger: number, place: Point): void {
    const level = this.level();
    const [top] = touches.nodesAt(place);
    const target = targetAt(place);
    if (!level?.isInputClosed || !top?.blocksTouches || !top.isBelow(level.node) || !target) return;
    if (!this.isSecondHalf(place)) this.held.set(finger, { way: [place], target, seconds: 0 });
  }

  private isSecondHalf(place: Point): boolean {
    const { lastTap } = this;
    return !!lastTap && lastTap.seconds < DOUBLE_TAP_SECONDS && isNear(lastTap.place, place);
  }

  private end(touch: Touch, late: LateTouch | undefined): void {
    const isTap = !hasStrayed(touch, THUMB_ROLLS);
    const place = { x: touch.startX, y: touch.startY };
    if (!late) {
      if (isTap) this.tapped(touch.id, place);
      return;
    }
    if (!isTap && this.isPicture(late)) return;
    // A second try takes the place of the first; a tap after a drag is something else.
    this.waiting = this.waiting.filter(({ way }) => (way.length === 1) !== isTap || !isNear(way[0]!, place));
    this.waiting.push(isTap ? { ...late, way: [place] } : late);
  }

  /** What the first half of a double tap has brought up is neither closed nor chosen by the second. */
  private tapped(finger: number, place: Point): void {
    const [target, level] = [targetAt(place), this.level()];
    const isLevels = !!target && !!level && target.isBelow(level.node);
    if (isLevels && this.isSecondHalf(place) && target.appearance > this.lastTap!.appearance) {
      this.lastTap!.seconds = 0;
      touches.withdraw(finger);
    } else this.lastTap = { place, seconds: 0, appearance: Node.appearances };
  }

  // ---- once it takes them again

  /** One in a frame: it may close the level again, and then the others wait on. */
  pass(seconds: number, isPlayable: boolean): void {
    for (const touch of [...this.waiting, this.lastTap]) if (touch) touch.seconds += seconds;
    this.waiting = this.waiting.filter(touch => touch.seconds < KEPT_SECONDS);
    if (!isPlayable) return;
    this.handOver();
    const next = this.waiting.shift();
    if (next && this.isStillThere(next)) this.happen(next.way);
  }

  /** Fingers that drag something have it from now on. */
  private handOver(): void {
    for (const [finger, late] of this.held) {
      const [start] = late.way;
      if (!hasStrayed({ ...late.way.at(-1)!, startX: start!.x, startY: start!.y }, THUMB_ROLLS)) continue;
      this.held.delete(finger);
      if (this.isStillThere(late) && !this.isPicture(late)) touches.beginAgain(finger);
    }
  }

  /** Moved late it would jump. */
  private isPicture({ target }: LateTouch): boolean {
    return target === this.level()?.getMapNode();
  }

  /** Something else may have come there meanwhile, such as a choice that nobody has read yet. */
  private isStillThere({ way, target }: LateTouch): boolean {
    return targetAt(way[0]!) === target;
  }

  private happen(way: Point[]): void {
    this.isHappening = true;
    touches.repeat(way);
    this.isHappening = false;
  }
}
