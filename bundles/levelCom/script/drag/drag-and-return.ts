/**
 * A prop that follows the finger from the first touch, and is back in its place when the finger lets go:
 *
 *     <NodeDragComNew dragParent="drag_layer" dragEndEvents="dragPropEnd" />
 *
 * With `isTrigger` set by the end handler it stays where it was dropped, until `reset`.
 */
import { Handler, handlers, isTap, register, type TouchEvent } from '#engine';
import { log } from '#engine/log';
import { giveWay } from '#game/input/give-way';
import type { Gated } from '../touch-component.ts';
import { LiftedDrag } from './lifted-drag.ts';
import { showWay } from './show-way.ts';

export class NodeDragComNew extends LiftedDrag {
  /** With the node and the touch, before the node moves. */
  dragStartEvents = handlers();
  dragMoveEvents = handlers();

  /** Keeps all touches from the node's ancestors, refused ones too. */
  isNotThrough = false;

  /** A tap shows where it is to be dragged. */
  isInTray = false;

  override init(...gate: Gated): void {
    super.init(...gate);
    log(`初始化:${this.node.name}`);
  }

  override reset(): void {
    log(`reset:${this.node.name}`);
    super.reset();
  }

  private takes(event: TouchEvent): boolean {
    if (this.isNotThrough) event.stop();
    return this.isAllowDrag();
  }

  protected tell(outputs: Handler[], event: TouchEvent): void {
    Handler.emitAll(outputs, this.node, event);
  }

  protected override myToucheStart(event: TouchEvent): void {
    if (!this.takes(event)) return;
    this.grip(event);
    this.tell(this.dragStartEvents, event);
    this.syncTouchPos(event);
  }

  protected override myTouchMove(event: TouchEvent): void {
    if (!this.takes(event) || !this.isMouseDown) return;
    event.stop();
    this.tell(this.dragMoveEvents, event);
    this.syncTouchPos(event);
  }

  protected myTouchEnd(event: TouchEvent): void {
    if (this.takes(event)) this.letGo(event);
  }

  protected letGo(event: TouchEvent): void {
    event.stop();
    this.isMouseDown = false;
    Handler.emitAll(this.dragEndEvents, this.node);
    if (this.isTrigger) return;
    this.goBack();
    if (!isTap(event)) return;
    if (this.isInTray) showWay(this.node, this.dragParent);
    else void giveWay(this.node);
  }

  private goBack(): void {
    log('位置还原');
    this.putUnder(this.defaultParent!);
    this.node.position = this.initPos;
    if (this.isOpacity) this.node.opacity = 0;
  }
}

/** Rests at its parent's origin, and tells of the node alone. */
export class ToiletBrushDrag24 extends NodeDragComNew {
  override init(...gate: Gated): void {
    super.init(...gate);
    this.initPos = { x: 0, y: 0 };
  }

  protected override tell(outputs: Handler[]): void {
    Handler.emitAll(outputs, this.node);
  }
}

register({ NodeDragComNew, ToiletBrushDrag24 });
