/**
 * A free drag that a level adds to a node and drives by callbacks:
 *
 *     const drag = this.node_key.addComponent(LevelDrag);
 *     drag.call = place => (this.node_lock.worldBox().contains(place) ? this.unlock() : drag.resetPos());
 *
 * Places given to callbacks are places in the world.
 */
import { isTap, type Node, type Point, register, stopTweens, type TouchEvent, tween } from '#engine';
import { OneFinger } from '#game/input/one-finger';
import { clamp } from '../game-util/numbers.ts';
import { TouchListener } from '../touch-component.ts';
import { POP, popTo } from './pop.ts';

export class LevelDrag extends TouchListener {
  /** Off, nothing happens at all. */
  isDrag = true;
  /** The finger keeps the spot that it touched; else the node's anchor jumps under it. */
  isOffset = false;
  /** Larger while it is held. */
  isScale = true;
  /** At its release the node stops in every movement, also in one that `call` has begun. */
  isRecover = false;

  /** May put the node under another parent, which it then follows the finger in. */
  callStart: ((place: Point) => void) | null = null;
  callMove: ((place: Point, event: TouchEvent) => void) | null = null;
  call: ((place: Point) => void) | null = null;

  /** As the node was when it first came into the scene. */
  startPos: Point = { x: 0, y: 0 };
  startRot = 0;
  startParent: Node | null = null;
  startOpacity = 255;

  private readonly holder = new OneFinger();
  /** As the present touch found it. */
  private heldAt: Point = { x: 0, y: 0 };

  /** From the finger to the anchor, in the parent's space. */
  offset: Point = { x: 0, y: 0 };

  override onLoad(): void {
    const { node } = this;
    this.startPos = node.position;
    this.startRot = node.angle;
    this.startParent = node.parent;
    this.startOpacity = node.opacity;
    this.listen();
  }

  protected override isMeant(event: TouchEvent): boolean {
    return this.holder.isFrom(event);
  }

  protected override myToucheStart({ location }: TouchEvent): void {
    if (!this.isDrag) return;
    const { node } = this;
    node.opacity = 255;
    this.heldAt = node.position;
    this.callStart?.(location);
    node.siblingIndex = -1;
    const finger = node.parent!.toLocal(location);
    if (this.isOffset) this.offset = { x: node.x - finger.x, y: node.y - finger.y };
    else node.position = finger;
    if (this.isScale) popTo(node, POP);
  }

  protected override myTouchMove(event: TouchEvent): void {
    if (!this.isDrag) return;
    event.stop();
    this.follow(event.location);
    this.callMove?.(event.location, event);
  }

  protected follow(place: Point): void {
    const { x, y } = this.node.parent!.toLocal(place);
    if (this.isOffset) this.node.setPosition(x + this.offset.x, y + this.offset.y);
    else this.node.setPosition(x, y);
  }

  protected myTouchEnd(event: TouchEvent): void {
    if (!isTap(event)) event.stop();
    this.letGo(event.location);
  }

  /** Let go where it was picked up, so that no level takes it for a drop on something. */
  protected override shutOut({ startLocation }: TouchEvent): void {
    if (this.isDrag) this.node.position = this.heldAt;
    this.letGo(startLocation);
  }

  private letGo(location: Point): void {
    if (!this.isDrag) return;
    const { node } = this;
    node.opacity = this.startOpacity;
    this.call?.(location);
    if (this.isRecover) {
      stopTweens(node);
      node.scale = 1;
    } else if (this.isScale) popTo(node, 1);
  }

  /** Home and upright; with 0 at once, and only home. */
  resetPos(seconds = 0.1): void {
    const { node, startPos } = this;
    if (seconds) {
      tween(node)
        .to(seconds, { ...startPos, angle: 0 })
        .start();
    } else {
      node.position = startPos;
      node.scale = 1;
    }
  }

  resetRot(): void {
    this.node.angle = this.startRot;
  }

  resetParent(): void {
    this.node.setParent(this.startParent);
  }
}

export class dragCom_73 extends LevelDrag {}
export class jw_level_drag_95 extends LevelDrag {}

/** With `isOffset`, its anchor stays within its parent's box. */
export class jw_level_fdjDrag extends LevelDrag {
  protected override follow(place: Point): void {
    super.follow(place);
    if (!this.isOffset) return;
    const { node } = this;
    const { width, height } = node.parent!;
    node.setPosition(clamp(node.x, -width / 2, width / 2), clamp(node.y, -height / 2, height / 2));
  }
}

register({ LevelDrag, dragCom_73, jw_level_drag_95, jw_level_fdjDrag });
