/** On what can be pulled: the things in the table `swipes` of a level. A mere tap on them is like any other. */
import { hasStrayed, register, type TouchEvent } from '#engine';
import { holds, PULL, swiped } from '../drops.ts';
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
    const isTap = this.isTouched && !this.isTiggerCallBack && !hasStrayed(event.touch, PULL);
    const row = this.level.swipes.find(row => [row.on].flat().includes(this.node.name) && holds(row, this.level));
    if (row) this.hint(wayOf[row.way ?? DirectionType.Up]);
    if (isTap) this.level.tapPicture(event);
  }
}
register({ Pull });
