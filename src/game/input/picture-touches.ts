/** What fingers do to a picture: one moves it, two or the wheel zoom it, and a touch that stays where it is is a tap. */
import { clock, hasStrayed, isTap, type Touch, type TouchEvent } from '#engine';

const PAN_SHARE = 0.8;
/** Scale for each unit between two fingers, and for each notch of the wheel. */
const PINCH_STEP = 0.002;
const WHEEL_STEP = 0.01;

/** Whoever holds the phone with a thumb on the picture does not tap with it. */
const REST_MS = 400;

/** So far a hasty thumb slips as it taps. That is no tap where the picture has followed it. */
const SLIP = 30;

export interface TouchedPicture {
  /** False when it can't go there. */
  moveMap(dx: number, dy: number): boolean;
  zoomBy(change: number): void;
  tapMap(event: TouchEvent): void;
  /** By a finger that nothing has followed. */
  pullMap?(event: TouchEvent): void;
}

export class PictureTouches {
  /** Fingers that have moved nothing, and when they came down: each can still tap. */
  private readonly still = new Map<Touch, number>();
  /** When the finger came down that tapped last. */
  private lastTap = 0;
  /** Between two fingers at the last step of a pinch. */
  private fingerDistance: number | null = null;

  constructor(private readonly picture: TouchedPicture) {}

  start({ touch, touches }: TouchEvent): void {
    if (touches.length === 1) this.still.clear();
    this.still.set(touch, clock.uptime());
    this.fingerDistance = null;
  }

  move(event: TouchEvent): void {
    if (this.still.has(event.touch) && isTap(event)) return;
    const [first, second] = event.touches;
    if (first && second) {
      this.still.clear();
      return this.pinch(first, second);
    }
    this.fingerDistance = null;
    if (this.picture.moveMap(event.delta.x * PAN_SHARE, event.delta.y * PAN_SHARE)) this.still.clear();
  }

  private pinch(one: Touch, other: Touch): void {
    const distance = Math.hypot(one.x - other.x, one.y - other.y);
    const change = (distance - (this.fingerDistance ?? distance)) * PINCH_STEP;
    this.fingerDistance = distance;
    this.picture.zoomBy(change);
  }

  /** The two fingers of whoever has a mouse. */
  turnWheel({ wheel }: TouchEvent): void {
    this.picture.zoomBy(Math.sign(wheel) * WHEEL_STEP);
  }

  end(event: TouchEvent): void {
    const downAt = this.still.get(event.touch);
    this.still.delete(event.touch);
    this.fingerDistance = null;
    if (downAt === undefined || event.isShutOut || this.hasRested(downAt)) return;
    if (hasStrayed(event.touch, SLIP)) return this.picture.pullMap?.(event);
    this.lastTap = downAt;
    this.picture.tapMap(event);
  }

  /** Meanwhile another one has tapped. */
  private hasRested(downAt: number): boolean {
    return this.lastTap > downAt && clock.uptime() - downAt > REST_MS;
  }
}
