/**
 * A swipe in one direction, told once in each touch:
 *
 *     <ToucheDirection driction={DirectionType.Up} touchDisc={100} callBackEvents="openLid" />
 */
import { Handler, handlers, hasStrayed, register, type TouchEvent } from '#engine';
import { along, DirectionType, wayOf } from './directions.ts';
import { SwipeComponent } from './swipe-component.ts';

export class ToucheDirection extends SwipeComponent {
  driction: DirectionType = DirectionType.Right;

  /** With the node. */
  callBackEvents = handlers();

  private currTouchDisc = 0;

  override reset(): void {
    super.reset();
    this.isTiggerCallBack = false;
  }

  /** An accepted touch ends here, whatever `isNotThrough` says. */
  private takes(event: TouchEvent): boolean {
    const isAccepted = this.isAllowDrag();
    if (isAccepted || this.isNotThrough) event.stop();
    return isAccepted;
  }

  protected override myToucheStart(event: TouchEvent): void {
    if (this.takes(event)) this.begin();
  }

  protected begin(): void {
    this.currTouchDisc = 0;
    this.isTiggerCallBack = false;
    this.isTouched = true;
  }

  protected override myTouchMove(event: TouchEvent): void {
    if (this.takes(event)) this.add(event);
  }

  /** The way back does not count against the way there. */
  protected add(event: TouchEvent): void {
    this.currTouchDisc += Math.max(0, along(this.driction, event.delta));
    if (this.currTouchDisc < this.touchDisc || this.isTiggerCallBack) return;
    Handler.emitAll(this.callBackEvents, this.node);
    this.isTiggerCallBack = true;
    this.currTouchDisc = 0;
  }

  protected myTouchEnd(event: TouchEvent): void {
    this.hint(wayOf[this.driction]);
    this.currTouchDisc = 0;
    event.stop();
  }
}

/** Knows taps too, and tells of them even while the gate refuses the swipe. */
export class ToucheDirection41 extends ToucheDirection {
  /** With the node and the place in the world. */
  clickCallBack = handlers();

  /** A finger that strays further, either way, does not tap. */
  moveOffset = 20;

  private isMove = false;

  override reset(): void {
    super.reset();
    this.isMove = false;
  }

  protected override begin(): void {
    super.begin();
    this.isMove = false;
  }

  protected override add(event: TouchEvent): void {
    this.isMove ||= hasStrayed(event.touch, this.moveOffset);
    super.add(event);
  }

  protected override shutOut(event: TouchEvent): void {
    this.isMove = true;
    super.shutOut(event);
  }

  protected override myTouchEnd(event: TouchEvent): void {
    if (!this.isTiggerCallBack && !this.isMove) Handler.emitAll(this.clickCallBack, this.node, event.location);
    super.myTouchEnd(event);
  }
}

export class ToucheDirection47 extends ToucheDirection41 {}

register({ ToucheDirection, ToucheDirection41, ToucheDirection47 });
