/** What swiped nodes share: their length of swipe, and the state in which the level's start puts them back. */
import type { Point } from '#engine';
import { type Gate, TouchComponent } from '../touch-component.ts';

export abstract class SwipeComponent extends TouchComponent {
  /** How far the finger has to go. */
  touchDisc = 0;

  /** Keeps refused touches too from the node's ancestors. */
  isNotThrough = false;

  /** The present touch has had its swipe. */
  protected isTiggerCallBack = false;

  private initPos: Point = { x: 0, y: 0 };
  private initScale: Point = { x: 1, y: 1 };

  override init(isAllowTouchFunc: Gate | null = null, cell: unknown = null): void {
    const { node } = this;
    this.initPos = node.position;
    this.initScale = { x: node.scaleX, y: node.scaleY };
    super.init(isAllowTouchFunc, cell);
  }

  reset(): void {
    const { node } = this;
    node.position = this.initPos;
    node.setScale(this.initScale.x, this.initScale.y);
    node.active = true;
  }
}
