/** What all dragged props share: the place where they rest, and the grip of the finger. */
import type { Node, Point, TouchEvent } from '#engine';
import { settle } from '#game/input/give-way';
import { OneFinger } from '#game/input/one-finger';
import { type Gated, TouchComponent } from '../touch-component.ts';

/** A thumb that only taps moves less. */
export const FAR = 12;

export abstract class DragComponent extends TouchComponent {
  /** Seen only while it is held. */
  isOpacity = false;

  /** Where `init` found it. */
  initPos: Point = { x: 0, y: 0 };
  defaultParent: Node | null = null;

  isMouseDown = false;
  /** The last touch was taken away, so that nothing may come of it. */
  wasShutOut = false;
  /** Where it was then, if it was on its way. */
  takenAt: Point | null = null;

  private readonly holder = new OneFinger();
  /** As the present touch found it. */
  private heldFrom: { parent: Node; place: Point } | null = null;

  /** From the finger to the node's anchor, in the world. */
  protected dragOffset: Point = { x: 0, y: 0 };

  override init(...gate: Gated): void {
    this.initPos = this.node.position;
    this.defaultParent = this.node.parent;
    super.init(...gate);
  }

  reset(): void {
    const { node } = this;
    if (this.isOpacity) node.opacity = 0;
    node.position = this.initPos;
    node.active = true;
    this.isMouseDown = false;
  }

  protected override isMeant(event: TouchEvent): boolean {
    return this.holder.isFrom(event);
  }

  protected grip({ touch }: TouchEvent): void {
    settle(this.node);
    this.isMouseDown = true;
    this.wasShutOut = false;
    this.takenAt = null;
    this.heldFrom = { parent: this.node.parent!, place: this.node.position };
    if (this.isOpacity) this.node.opacity = 255;
    const { x, y } = this.node.worldPosition();
    this.dragOffset = { x: x - touch.x, y: y - touch.y };
  }

  /** The last touch has not taken it anywhere: it was a tap, or the prop was put back. */
  get isWhereItWas(): boolean {
    if (!this.heldFrom) return true;
    const { parent, place } = this.heldFrom;
    const [from, now] = [parent.toWorld(place), this.node.worldPosition()];
    return Math.hypot(now.x - from.x, now.y - from.y) < FAR;
  }

  /** It is let go where it was picked up, so that no level takes it for a drop on something. */
  protected override shutOut(event: TouchEvent): void {
    if (!this.isMouseDown || !this.heldFrom) return;
    const { parent, place } = this.heldFrom;
    if (!this.isWhereItWas) this.takenAt = this.node.worldPosition();
    if (this.node.parent !== parent) this.node.setParent(parent);
    this.node.position = place;
    this.wasShutOut = true;
    this.letGo(event);
  }

  /** The end of a touch that held it. */
  protected abstract letGo(event: TouchEvent): void;

  /** Follows the finger at the distance at which it was touched. */
  protected syncTouchPos({ touch }: TouchEvent): void {
    this.node.position = this.node.parent!.toLocal({
      x: touch.x + this.dragOffset.x,
      y: touch.y + this.dragOffset.y,
    });
  }
}

/**
 * Parents of one name count as the same. Give the layer for dragged things a name of its own, or nothing is ever
 * lifted there.
 */
export const isUnder = (node: Node, parent: Node): boolean => node.parent?.name === parent.name;
