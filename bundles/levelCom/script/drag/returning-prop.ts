/** Things to tap or to drag that go back to their place, unless the level keeps them where they were dropped. */
import { type Component, Handler, handlers, type Node, register, type Touch, type TouchEvent } from '#engine';
import type { Gated } from '../touch-component.ts';
import { isUnder } from './drag-component.ts';
import { NodeDragCom_33, NodeDragCom_43 } from './tap-or-drag.ts';

/** Back in its place after a tap too. */
export class NodeDragCom_34 extends NodeDragCom_43 {
  /** With the node, when it is touched. */
  dragStartEvents = handlers();

  /** For the level to set from the end handlers; `reset` clears it. */
  isTrigger = false;

  override reset(): void {
    super.reset();
    this.isTrigger = false;
  }

  protected override grip(event: TouchEvent): void {
    super.grip(event);
    Handler.emitAll(this.dragStartEvents, this.node);
  }

  protected override dropped(): void {
    super.dropped();
    if (!this.isTrigger) this.reset();
  }

  protected override tapped(event: TouchEvent): void {
    super.tapped(event);
    if (!this.isTrigger) this.reset();
  }
}

/** A tap reaches the level even when the gate is shut: a kettle that is empty can be tapped, but not dragged. */
export class NodeDragCom_53 extends NodeDragCom_34 {
  protected override myTouchEnd(event: TouchEvent): void {
    if (this.isMove) return super.myTouchEnd(event);
    this.takes(event);
    Handler.emitAll(this.clickEvents, this.node, event);
  }
}

/** Lies under a node that the level gives as its cell while it is held. A further finger is none of its business. */
abstract class HeldProp extends NodeDragCom_33 {
  dragStartEvents = handlers();

  /** For the level to set from `dragEndEvents`; `reset` clears it. */
  isTigger = false;

  protected abstract raise(): void;

  override reset(): void {
    super.reset();
    this.isTigger = false;
  }

  private finger: Touch | null = null;

  protected override takes(event: TouchEvent): boolean {
    if (event.touches.length > 1 && event.touch !== this.finger) return false;
    event.stop();
    return true;
  }

  protected override grip(event: TouchEvent): void {
    this.finger = event.touch;
    this.raise();
    super.grip(event);
    Handler.emitAll(this.dragStartEvents, this.node);
    this.syncTouchPos(event);
  }

  protected override dropped(): void {
    super.dropped();
    if (!this.isTigger) this.goBack();
  }

  protected override letGo(event: TouchEvent): void {
    super.letGo(event);
    if (!this.isMove && !this.isTigger) this.goBack();
  }

  protected goBack(): void {
    if (!isUnder(this.node, this.defaultParent!)) this.node.setParent(this.defaultParent);
    this.reset();
  }
}

/** Its cell is the upper node itself. After a tap it stays there. */
export class NodeDragCom_48 extends HeldProp {
  /** For the level to clear; `init` and `reset` set it again. */
  canDrag = true;

  override init(...gate: Gated): void {
    super.init(...gate);
    this.canDrag = true;
  }

  override reset(): void {
    super.reset();
    this.canDrag = true;
  }

  protected override takes(event: TouchEvent): boolean {
    return this.canDrag && super.takes(event);
  }

  protected raise(): void {
    this.node.moveTo(this.cell as Node);
  }
}

/** Its cell is a component of the upper node, mostly the level. The node keeps its coordinates when it goes there. */
export class NodeDragCom_49 extends HeldProp {
  protected raise(): void {
    this.node.setParent((this.cell as Component).node);
  }

  protected override tapped(event: TouchEvent): void {
    super.tapped(event);
    this.goBack();
  }
}

register({ NodeDragCom_34, NodeDragCom_48, NodeDragCom_49, NodeDragCom_53 });
