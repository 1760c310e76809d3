/** What fingers do to a picture: one moves it, two or the wheel zoom it, and a touch that stays where it is is a tap. */
import { isTap, type Touch, type TouchEvent } from '#engine';

const PAN_SHARE = 0.8;
/** Scale for each unit between two fingers, and for each notch of the wheel. */
const PINCH_STEP = 0.002;
const WHEEL_STEP = 0.01;

export interface TouchedPicture {
  moveMap(dx: number, dy: number): void;
  zoomBy(change: number): void;
  tapMap(event: TouchEvent): void;
}

export class PictureTouches {
  private isPress = false;
  /** Between two fingers at the last step of a pinch. */
  private fingerDistance: number | null = null;

  constructor(private readonly picture: TouchedPicture) {}

  start({ touches }: TouchEvent): void {
    // Two fingers are never a tap.
    this.isPress = touches.length === 1;
    this.fingerDistance = null;
  }

  move(event: TouchEvent): void {
    if (this.isPress && isTap(event)) return;
    this.isPress = false;
    const [first, second] = event.touches;
    if (first && second) return this.pinch(first, second);
    this.fingerDistance = null;
    this.picture.moveMap(event.delta.x * PAN_SHARE, event.delta.y * PAN_SHARE);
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
    const wasTap = this.isPress && !event.isShutOut;
    this.isPress = false;
    this.fingerDistance = null;
    if (wasTap) this.picture.tapMap(event);
  }
}
