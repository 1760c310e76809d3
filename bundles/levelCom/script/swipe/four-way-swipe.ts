/** A swipe in any of four directions, each with an output of its own. */
import { Handler, handlers, type Point, register, type TouchEvent } from '#engine';
import { DirectionType, wayOf } from './directions.ts';
import { SwipeComponent } from './swipe-component.ts';

export class ToucheDirectionExtension extends SwipeComponent {
  leftCallBackEvents = handlers();
  rightCallBackEvents = handlers();
  upCallBackEvents = handlers();
  downCallBackEvents = handlers();

  private across = 0;
  private up = 0;

  private takes(event: TouchEvent): boolean {
    if (this.isNotThrough) event.stop();
    return this.isAllowDrag();
  }

  protected override myToucheStart(event: TouchEvent): void {
    if (!this.takes(event)) return;
    this.clear();
    this.isTouched = true;
  }

  private clear(): void {
    this.across = 0;
    this.up = 0;
    this.isTiggerCallBack = false;
  }

  /** The way back counts against the way there. One slanting move can be two swipes. */
  protected override myTouchMove(event: TouchEvent): void {
    if (!this.takes(event) || this.isTiggerCallBack) return;
    this.across += event.delta.x;
    this.up += event.delta.y;
    this.check(this.across, this.rightCallBackEvents, this.leftCallBackEvents);
    this.check(this.up, this.upCallBackEvents, this.downCallBackEvents);
  }

  private check(way: number, forth: Handler[], back: Handler[]): void {
    if (Math.abs(way) < this.touchDisc) return;
    this.isTiggerCallBack = true;
    Handler.emitAll(way > 0 ? forth : back);
  }

  protected myTouchEnd(event: TouchEvent): void {
    if (this.isNotThrough) event.stop();
    this.hint(this.wantedWay);
    this.clear();
  }

  /** The first that leads to something. */
  private get wantedWay(): Point {
    if (this.rightCallBackEvents.length) return wayOf[DirectionType.Right];
    if (this.leftCallBackEvents.length) return wayOf[DirectionType.Left];
    return wayOf[this.upCallBackEvents.length ? DirectionType.Up : DirectionType.Down];
  }
}
register({ ToucheDirectionExtension });
