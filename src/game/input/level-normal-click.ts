/** Tells the level of taps on the node. A finger that moves away passes on to the map. */
import { type Point, register, type TouchEvent } from '#engine';
import { levelDrag } from './level-drag.ts';

export class levelNoramlClick extends levelDrag {
  /** Any finger may tap. */
  protected override isMeant(): boolean {
    return true;
  }

  protected override touchStart(event: TouchEvent): void {
    this._movePos = event.location;
    this._press = true;
  }

  protected override touchMove(event: TouchEvent): void {
    this.isStill(event);
  }

  protected override touchEnd(event: TouchEvent): void {
    if (this._press) {
      event.stop();
      this.normalClick(event.location);
    }
    this._press = false;
  }

  protected override shutOut(): void {
    this._press = false;
  }

  normalClick(place: Point): true {
    this._level.normalClick(this.node, place);
    return true;
  }
}
register({ levelNoramlClick });
