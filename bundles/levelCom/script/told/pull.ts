/** On what can be pulled: the things in the table `swipes` of a level. A mere tap on them is like any other. */
import { isTap, register, type TouchEvent } from '#engine';
import { holds, swiped } from '../drops.ts';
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
    const row = this.level.swipes.find(row => [row.on].flat().includes(this.node.name) && holds(row, this.level));
    if (row) this.hint(wayOf[row.way ?? DirectionType.Up]);
    if (isMeant) this.level.errClick(event.location);
  }
}
register({ Pull });
