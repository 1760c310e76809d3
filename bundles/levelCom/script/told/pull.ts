/** On what can be pulled: the things in the table `swipes` of a level. A mere tap on them is like any other. */
import { isTap, register, type TouchEvent } from '#engine';
import { swiped } from '../drops.ts';
import { DirectionType, wayOf } from '../swipe/directions.ts';
import { SwipeComponent } from '../swipe/swipe-component.ts';
import type { ToldLevel } from './told-level.ts';

export class Pull extends SwipeComponent {
  level!: ToldLevel;

  protected override myToucheStart(): void {
    this.isTouched = true;
    this.isTiggerCallBack = false;
  }

  protected override myTouchMove({ touch }: TouchEvent): void {
    const pulled = { x: touch.x - touch.startX, y: touch.y - touch.startY };
    this.isTiggerCallBack ||= swiped(this.level.swipes, this.node, pulled, this.level);
  }

  protected myTouchEnd(event: TouchEvent): void {
    const isMeant = this.isTouched && isTap(event);
    const open = this.level.swipes.find(({ on, when }) => [on].flat().includes(this.node.name) && when?.() !== false);
    if (open) this.hint(wayOf[open.way ?? DirectionType.Up]);
    if (isMeant) this.level.errClick(event.location);
  }
}
register({ Pull });
