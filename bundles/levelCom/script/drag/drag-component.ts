/** What all dragged props share: the place where they rest, and the grip of the finger. */
import type { Node, Point, TouchEvent } from '#engine';
import { type Gate, TouchComponent } from '../touch-component.ts';

export abstract class DragComponent extends TouchComponent {
  /** Seen only while it is held. */
  isOpacity = false;

  /** Where `init` found it. */
  initPos: Point = { x: 0, y: 0 };
  defaultParent: Node | null = null;

  isMouseDown = false;

  /** From the finger to the node's anchor, in the world. */
  protected dragOffset: Point = { x: 0, y: 0 };

  override init(isAllowDragFunc: Gate | null = null, cell: unknown = null): void {
    this.initPos = this.node.position;
    this.defaultParent = this.node.parent;
    super.init(isAllowDragFunc, cell);
  }

  reset(): void {
    const { node } = this;
    if (this.isOpacity) node.opacity = 0;
    node.position = this.initPos;
    node.active = true;
    this.isMouseDown = false;
  }

  protected grip({ touch }: TouchEvent): void {
    this.isMouseDown = true;
    if (this.isOpacity) this.node.opacity = 255;
    const { x, y } = this.node.worldPosition();
    this.dragOffset = { x: x - touch.x, y: y - touch.y };
  }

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
