/**
 * A thing that can be dragged and tapped, such as a magnifying glass: a finger that goes up or down moves it, any other
 * touch is a tap. It stays where it was dropped.
 *
 *     <NodeDragCom_33 clickEvents="magnifyingGlassMaskClick" dragEndEvents="glassDropped" />
 */
import { Handler, handlers, type Node, type Point, register, type TouchEvent, touches } from '#engine';
import { giveWay } from '#game/input/give-way';
import { DragComponent } from './drag-component.ts';

export class NodeDragCom_33 extends DragComponent {
  /** With the node. */
  dragEndEvents = handlers();
  /** With the node and the touch. */
  clickEvents = handlers();

  /** How far up or down makes a drag of a touch. */
  protected moveOffset = 5;
  /** The present touch has become a drag. */
  protected isMove = false;

  canStartMove({ touch }: TouchEvent): boolean {
    return Math.abs(touch.y - touch.startY) > this.moveOffset;
  }

  /** Asked before the gate: whether the touch is any business of this component. */
  protected takes(_event: TouchEvent): boolean {
    return true;
  }

  protected override myToucheStart(event: TouchEvent): void {
    if (!this.takes(event)) return;
    // Also when the gate refuses, or the last drag would make this tap one too.
    this.isMove = false;
    if (this.isAllowDrag()) this.grip(event);
  }

  protected override myTouchMove(event: TouchEvent): void {
    if (!this.takes(event) || !this.isAllowDrag() || !this.isMouseDown) return;
    this.isMove ||= this.canStartMove(event);
    if (!this.isMove) return;
    event.stop();
    this.syncTouchPos(event);
  }

  protected myTouchEnd(event: TouchEvent): void {
    if (!this.takes(event) || !this.isAllowDrag()) return;
    if (this.isMove) return this.letGo(event);
    this.isMouseDown = false;
    this.tapped(event);
  }

  /** Follows a finger that came down on something else: with that part of it under the finger, or beside it. */
  takeOver(event: TouchEvent, part?: Node): void {
    this.grip(event);
    if (part) this.dragOffset = this.offsetOf(part);
    this.isMove = true;
    this.syncTouchPos(event);
    touches.claim(event.touch.id, this.node);
  }

  /** Stays where it is: what the fingers that are down now do is neither a drag nor a tap. */
  rest(): void {
    this.isMouseDown = false;
    this.isMove = true;
  }

  /** From that part of it to its anchor, in the world. */
  protected offsetOf(part: Node): Point {
    const [whole, held] = [this.node.worldPosition(), part.worldPosition()];
    return { x: whole.x - held.x, y: whole.y - held.y };
  }

  protected letGo(event: TouchEvent): void {
    this.isMouseDown = false;
    if (!this.isMove) return;
    event.stop();
    this.dropped();
  }

  protected dropped(): void {
    Handler.emitAll(this.dragEndEvents, this.node);
  }

  protected tapped(event: TouchEvent): void {
    if (this.clickEvents.length) Handler.emitAll(this.clickEvents, this.node, event);
    else void giveWay(this.node);
  }
}

export class NodeDragCom_35 extends NodeDragCom_33 {}

/** Keeps all its touches from what it lies in. */
export class NodeDragCom_43 extends NodeDragCom_33 {
  protected override takes(event: TouchEvent): boolean {
    event.stop();
    return true;
  }
}

register({ NodeDragCom_33, NodeDragCom_35, NodeDragCom_43 });
