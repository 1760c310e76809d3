/** Hands a node's touches on to the level, and moves nothing. */
import { type Point, register, type TouchEvent } from '#engine';
import { TouchListener } from '../touch-component.ts';

type Listener = (place: Point, event: TouchEvent) => void;

export class LevelMove extends TouchListener {
  /** Off, nothing is told. */
  isMove = true;

  callStart: Listener | null = null;
  callMove: Listener | null = null;
  call: Listener | null = null;

  /** Where the last touch began, in the world. */
  startPos: Point = { x: 0, y: 0 };

  override start(): void {
    this.listen();
  }

  protected override myToucheStart(event: TouchEvent): void {
    if (!this.isMove) return;
    this.startPos = event.location;
    this.callStart?.(this.startPos, event);
  }

  protected override myTouchMove(event: TouchEvent): void {
    if (this.isMove) this.callMove?.(event.location, event);
  }

  protected myTouchEnd(event: TouchEvent): void {
    if (this.isMove) this.call?.(event.location, event);
  }
}
register({ LevelMove });
