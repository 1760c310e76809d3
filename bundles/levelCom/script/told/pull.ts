/** What can be pulled, whichever way: the things in the table `swipes` of a level. A mere tap on them is like any other. */
import { isTap, type Point, register, type TouchEvent } from '#engine';
import { along, DirectionType, wayOf } from '../swipe/directions.ts';
import { SwipeComponent } from '../swipe/swipe-component.ts';

export class Pull extends SwipeComponent {
  override touchDisc = 30;
  way: DirectionType | undefined;
  onPull = (): void => {};
  onTap = (_place: Point): void => {};

  protected override myToucheStart(): void {
    this.isTouched = true;
    this.isTiggerCallBack = false;
  }

  protected override myTouchMove({ touch }: TouchEvent): void {
    const { x, y } = { x: touch.x - touch.startX, y: touch.y - touch.startY };
    const length = this.way ? along(this.way, { x, y }) : Math.hypot(x, y);
    if (this.isTiggerCallBack || length < this.touchDisc) return;
    this.isTiggerCallBack = true;
    this.onPull();
  }

  protected myTouchEnd(event: TouchEvent): void {
    const isMeant = this.isTouched && isTap(event);
    this.hint(wayOf[this.way ?? DirectionType.Up]);
    if (isMeant) this.onTap(event.location);
  }
}
register({ Pull });
