/** What swiped nodes share: their length of swipe, and the state in which the level's start puts them back. */
import { Handler, handlers, Node, optionalRef, type Point, type TouchEvent } from '#engine';
import { giveWay } from '#game/input/give-way';
import { type Gated, TouchComponent } from '../touch-component.ts';

export abstract class SwipeComponent extends TouchComponent {
  /** How far the finger has to go. */
  touchDisc = 0;

  /** Keeps refused touches too from the node's ancestors. */
  isNotThrough = false;

  /** What can be seen of it, where the component lies on a bare area: a finger that does not swipe moves it a little. */
  look = optionalRef(Node);

  /** Told with the node when a finger did less than a swipe. */
  tapEvents = handlers();

  /** The present touch was accepted. */
  protected isTouched = false;
  /** The present touch has had its swipe. */
  protected isTiggerCallBack = false;

  private initPos: Point = { x: 0, y: 0 };
  private initScale: Point = { x: 1, y: 1 };

  override init(...gate: Gated): void {
    const { node } = this;
    this.initPos = node.position;
    this.initScale = { x: node.scaleX, y: node.scaleY };
    super.init(...gate);
  }

  /** Shows a finger that did less than a swipe what would have been one. */
  protected hint(way: Point): void {
    const look = this.look ?? this.node;
    const isTooShort = this.isTouched && !this.isTiggerCallBack;
    this.isTouched = false;
    if (!isTooShort || !look.isActive) return;
    void giveWay(look, way);
    Handler.emitAll(this.tapEvents, this.node);
  }

  protected override shutOut(event: TouchEvent): void {
    this.isTouched = false;
    this.myTouchEnd(event);
  }

  reset(): void {
    const { node } = this;
    node.position = this.initPos;
    node.setScale(this.initScale.x, this.initScale.y);
    node.active = true;
  }
}
