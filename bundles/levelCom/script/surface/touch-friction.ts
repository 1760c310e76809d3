/** Rubbing: so many strokes of a length, all in one touch. */
import { Handler, handlers, type Point, register, type TouchEvent } from '#engine';
import { toastScreen } from '#game/screens/toast-screen';
import { TouchComponent } from '../touch-component.ts';

export const FrictionDirection = { None: 0, Horizontal: 1, Vertical: 2 } as const;
export type FrictionDirection = (typeof FrictionDirection)[keyof typeof FrictionDirection];

export class TouchFriction extends TouchComponent {
  frictionCount = 0;
  frictionDisc = 0;
  /** The way that counts; `None` is any. */
  frictionDircetion: FrictionDirection = FrictionDirection.None;

  /** With the node. */
  callBackEvents = handlers();

  isNotThrough = false;

  private currFrictionDisc = 0;
  private currFrictionCount = 0;

  reset(): void {
    this.currFrictionCount = 0;
  }

  private takes(event: TouchEvent): boolean {
    const isAccepted = this.isAllowDrag();
    if (isAccepted && this.isNotThrough) event.stop();
    return isAccepted;
  }

  protected override myToucheStart(event: TouchEvent): void {
    this.currFrictionDisc = 0;
    this.takes(event);
  }

  /** A stroke need not turn back: one long way holds several. */
  protected override myTouchMove(event: TouchEvent): void {
    if (!this.takes(event)) return;
    this.currFrictionDisc += this.lengthOf(event.delta);
    if (this.currFrictionDisc <= this.frictionDisc) return;
    this.currFrictionDisc = 0;
    this.currFrictionCount += 1;
    if (this.currFrictionCount === this.frictionCount) Handler.emitAll(this.callBackEvents, this.node);
  }

  private lengthOf({ x, y }: Point): number {
    if (this.frictionDircetion === FrictionDirection.Horizontal) return Math.abs(x);
    if (this.frictionDircetion === FrictionDirection.Vertical) return Math.abs(y);
    return Math.hypot(x, y);
  }

  /** Whoever taps, or stops too soon, is told what to do. */
  protected myTouchEnd(event: TouchEvent): void {
    const isEnough = this.currFrictionCount >= this.frictionCount;
    this.currFrictionCount = 0;
    this.currFrictionDisc = 0;
    if (this.takes(event) && !isEnough && !event.isShutOut)
      toastScreen()?.showMoneyTip('来回多搓几下！', event.location);
  }
}
register({ TouchFriction });
