import { Component } from '#engine/component';
import { Node } from '#engine/node';
import { optionalRef } from '#engine/references';
import { register } from '#engine/registry';
import * as Logger from '../log/logger.ts';

export const Direction_H = { Right: 1, Left: 2 } as const;
export type Direction_H = (typeof Direction_H)[keyof typeof Direction_H];

export const Direction_V = { Top: 3, Buttom: 4 } as const;
export type Direction_V = (typeof Direction_V)[keyof typeof Direction_V];

/**
 * Keeps the node right beside another one. Distances bring it nearer. Whoever sets a target later calls
 * `onSizeChanged_h` or `onSizeChanged_v`, then and whenever that target changes.
 */
export default class CustomWidgetEx extends Component {
  h_targetNode = optionalRef(Node);
  v_targetNode = optionalRef(Node);

  private _h_distance = 0;
  private _h_dir: Direction_H = Direction_H.Right;
  private _v_distance = 0;
  private _v_dir: Direction_V = Direction_V.Top;

  get h_distance(): number {
    return this._h_distance;
  }
  set h_distance(distance: number) {
    this._h_distance = distance;
    this.onSizeChanged_h();
  }
  get h_dir(): Direction_H {
    return this._h_dir;
  }
  set h_dir(direction: Direction_H) {
    this._h_dir = direction;
    this.onSizeChanged_h();
  }
  get v_distance(): number {
    return this._v_distance;
  }
  set v_distance(distance: number) {
    this._v_distance = distance;
    this.onSizeChanged_v();
  }
  get v_dir(): Direction_V {
    return this._v_dir;
  }
  set v_dir(direction: Direction_V) {
    this._v_dir = direction;
    this.onSizeChanged_v();
  }

  override onLoad(): void {
    const follow = (target: Node | null, place: () => void) => {
      for (const notice of ['size', 'scale', 'position']) target?.on(notice, place, this);
      place.call(this);
    };
    follow(this.h_targetNode, this.onSizeChanged_h);
    follow(this.v_targetNode, this.onSizeChanged_v);
  }

  override onDestroy(): void {
    for (const target of [this.h_targetNode, this.v_targetNode]) target?.events.targetOff(this);
  }

  // The target's box counts its scale twice on the far sides. Layouts were made to fit that.

  onSizeChanged_h(): void {
    const target = this.isLoaded && this.h_targetNode;
    if (!target) return;
    const box = target.worldBox();
    const half = this.node.worldBox().width / 2;
    const isLeft = this._h_dir === Direction_H.Left;
    const x = isLeft ? box.x - half : box.x + box.width * target.scaleX + half;
    this.node.x = this.node.parent!.toLocal({ x, y: box.y }).x + (isLeft ? this._h_distance : -this._h_distance);
  }

  onSizeChanged_v(): void {
    const target = this.isLoaded && this.v_targetNode;
    if (!target) return;
    Logger.d('刷新坐标');
    const box = target.worldBox();
    const half = this.node.worldBox().height / 2;
    const isTop = this._v_dir === Direction_V.Top;
    const y = isTop ? box.y + box.height * target.scaleY + half : box.y - half;
    this.node.y = this.node.parent!.toLocal({ x: box.x, y }).y + (isTop ? -this._v_distance : this._v_distance);
  }
}
register({ CustomWidgetEx });
