/** Tells of a touch that ends near to where it began, however long it was. Goes together with a drag on one node. */
import { type Point, register, type TouchEvent } from '#engine';
import { TouchListener } from '../touch-component.ts';

export class JzlrPress extends TouchListener {
  /** How far the finger may stray, in the world. */
  moveWidth = 30;

  callstart: (() => void) | null = null;
  callmove: (() => void) | null = null;
  /** Only when the finger has never strayed. */
  call: ((place: Point) => void) | null = null;
  /** At every end. */
  callEnd: ((event: TouchEvent) => void) | null = null;

  private bPress = false;

  override start(): void {
    this.listen();
  }

  protected override myToucheStart(): void {
    this.bPress = true;
    this.callstart?.();
  }

  protected override myTouchMove({ touch }: TouchEvent): void {
    this.callmove?.();
    if (Math.hypot(touch.x - touch.startX, touch.y - touch.startY) > this.moveWidth) this.bPress = false;
  }

  protected myTouchEnd(event: TouchEvent): void {
    if (this.bPress) this.call?.(event.location);
    this.bPress = false;
    this.callEnd?.(event);
  }

  protected override shutOut(event: TouchEvent): void {
    this.bPress = false;
    this.myTouchEnd(event);
  }
}

export class pressCom_73 extends JzlrPress {}
export class jw_jzlr_press_93 extends JzlrPress {}
export class jw_jzlr_press_95 extends JzlrPress {}

register({ JzlrPress, jw_jzlr_press_93, jw_jzlr_press_95, pressCom_73 });
