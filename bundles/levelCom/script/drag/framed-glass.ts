/** Magnifying glasses that stay within a frame. */
import { Node, optionalRef, type Point, ref, register, stopTweens, type TouchEvent, tween } from '#engine';
import { clamp } from '../game-util/numbers.ts';
import { NodeDragCom_33 } from './tap-or-drag.ts';

/** The handle may hang out at the bottom: the middle of the glass goes down to this far above the frame's edge. */
const BOTTOM = 15;
const GLIDE_SECONDS = 0.25;

export class NodeDragCom_44 extends NodeDragCom_33 {
  rectNode = ref(Node);

  /** Sideways too: else a glass that is drawn along a wall would stay, and its release would be a tap. */
  override canStartMove({ touch }: TouchEvent): boolean {
    return Math.hypot(touch.x - touch.startX, touch.y - touch.startY) > this.moveOffset;
  }

  protected override syncTouchPos(event: TouchEvent): void {
    super.syncTouchPos(event);
    this.node.position = this.withinFrame(this.node.position);
  }

  private withinFrame({ x, y }: Point): Point {
    const { node, rectNode } = this;
    const right = (rectNode.width - node.width) / 2;
    const top = (rectNode.height - node.height) / 2;
    return { x: clamp(x, -right, right), y: clamp(y, BOTTOM - rectNode.height / 2, top) };
  }

  /** Until that part of it lies on the point, or as near to it as the frame lets it. */
  glideTo(point: Point, part: Node): void {
    const { x, y } = this.offsetOf(part);
    const place = this.node.parent!.toLocal({ x: point.x + x, y: point.y + y });
    stopTweens(this.node);
    tween(this.node).to(GLIDE_SECONDS, this.withinFrame(place), { easing: 'sineOut' }).start();
  }

  protected override grip(event: TouchEvent): void {
    super.grip(event);
    stopTweens(this.node);
  }

  override reset(): void {
    stopTweens(this.node);
    super.reset();
  }
}

export class NodeDragCom_mgyt extends NodeDragCom_44 {}
export class NodeDragCom_ychjg extends NodeDragCom_44 {}

/** Can lie under another parent while it is pressed, and be held fast by its level. */
export class NodeDragCom_45 extends NodeDragCom_44 {
  clickChangeParent = false;
  changeParent = optionalRef(Node);

  /** For the level to clear; `reset` sets it again. */
  canDrag = true;

  override reset(): void {
    super.reset();
    this.canDrag = true;
  }

  override isAllowDrag(): boolean {
    return super.isAllowDrag() && this.canDrag;
  }

  protected override grip(event: TouchEvent): void {
    if (this.clickChangeParent) this.node.moveTo(this.changeParent!);
    super.grip(event);
  }

  protected override dropped(): void {
    this.leaveParent();
    super.dropped();
  }

  protected override tapped(event: TouchEvent): void {
    this.leaveParent();
    super.tapped(event);
  }

  private leaveParent(): void {
    if (this.clickChangeParent) this.node.moveTo(this.defaultParent!);
  }
}

register({ NodeDragCom_44, NodeDragCom_45, NodeDragCom_mgyt, NodeDragCom_ychjg });
