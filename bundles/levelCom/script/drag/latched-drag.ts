/** A free drag that its level can refuse: `callStart` sets `startClick` to false and the node stays where it is. */
import { type Point, register, type TouchEvent } from '#engine';
import { log } from '#engine/log';
import { TouchListener } from '../touch-component.ts';
import { POP, popTo, stopPop } from './pop.ts';

export class Plorq_dragCom_lv26 extends TouchListener {
  isDrag = true;
  /** The finger keeps the spot that it touched; else the node's anchor goes under it with the first move. */
  isOffset = true;
  /** Larger while it is held. */
  isScale = true;

  startClick = false;

  callStart: ((place: Point) => void) | null = null;
  callMove: ((place: Point, delta: Point) => void) | null = null;
  call: ((place: Point) => void) | null = null;

  /** As the last touch found the node. */
  startPos: Point = { x: 0, y: 0 };
  startRot = 0;

  localScale = 1;
  private startIndex = 0;
  private offset: Point = { x: 0, y: 0 };

  override onLoad(): void {
    this.localScale = this.node.scale;
    this.startIndex = this.node.siblingIndex;
    this.noteStart();
    this.listen();
  }

  private noteStart(): void {
    this.startPos = this.node.position;
    this.startRot = this.node.angle;
  }

  protected override myToucheStart(event: TouchEvent): void {
    event.stop();
    this.noteStart();
    log('-----------点击触碰');
    if (!this.isDrag) return;
    const { node } = this;
    this.startClick = true;
    node.siblingIndex = -1;
    const finger = node.parent!.toLocal(event.location);
    if (this.isOffset) this.offset = { x: node.x - finger.x, y: node.y - finger.y };
    this.callStart?.(event.location);
    if (this.isScale) popTo(node, POP);
  }

  protected override myTouchMove(event: TouchEvent): void {
    event.stop();
    if (!this.isDrag || !this.startClick) return;
    const { x, y } = this.node.parent!.toLocal(event.location);
    this.node.setPosition(x + this.offset.x, y + this.offset.y);
    this.callMove?.(event.location, event.delta);
  }

  protected myTouchEnd(event: TouchEvent): void {
    event.stop();
    this.letGo(event.location);
  }

  protected override shutOut({ startLocation }: TouchEvent): void {
    this.resetPos();
    this.letGo(startLocation);
  }

  private letGo(place: Point): void {
    stopPop(this.node);
    this.node.scale = this.localScale;
    if (!this.isDrag) return;
    this.node.siblingIndex = this.startIndex;
    this.call?.(place);
  }

  /** Back to where the last touch began. */
  resetPos(): void {
    this.node.position = this.startPos;
    this.node.angle = this.startRot;
  }
}
register({ Plorq_dragCom_lv26 });
