/** The needle turns to the thing that it points at whenever the map has moved; after a while a ring shows the thing. */
import { G } from '#core';
import { Component, Node, ref, register, stopTweens, tween } from '#engine';
import type { EditFindItem } from './scene-items.ts';

const TURN_SECONDS = 0.15;
const SHAKES_FROM = 10;
const shakes = [4, -4, 3, -3, 2, -2, 0];
const SHAKE_SECONDS = 0.1;
const HINT_SECONDS = 5;

interface CompassView {
  addTipEffet(item: EditFindItem): void;
}

export class ZnzCtrl extends Component {
  rotateNode = ref(Node);
  snkeNode = ref(Node);

  private _centerAngle = 0;
  private gameView!: CompassView;
  private target: EditFindItem | null = null;
  private _delayTime = 0;
  private _isAddTip = false;

  init(gameView: CompassView): void {
    this.gameView = gameView;
    this._centerAngle = this.snkeNode.angle;
  }

  reset(): void {
    this.node.active = false;
    this.target = null;
    this._isAddTip = false;
    stopTweens(this.rotateNode);
    stopTweens(this.snkeNode);
    this.snkeNode.angle = this._centerAngle;
  }

  setTargetNode(item: EditFindItem): void {
    this.node.active = true;
    this.target = item;
    this._delayTime = 0;
    this._isAddTip = false;
    this.stopRotate();
  }

  /** The short way round. */
  stopRotate(): void {
    if (!this.node.active || !this.target) return;
    const { rotateNode } = this;
    let turn = (this.getTargetAngle() - rotateNode.angle) % 360;
    if (turn > 180) turn -= 360;
    if (turn < -180) turn += 360;
    stopTweens(rotateNode);
    tween(rotateNode)
      .to(TURN_SECONDS, { angle: rotateNode.angle + turn }, { easing: 'sineOut' })
      .call(() => Math.abs(turn) > SHAKES_FROM && this.shake())
      .start();
  }

  private shake(): void {
    stopTweens(this.snkeNode);
    const shaking = tween(this.snkeNode);
    for (const angle of shakes) shaking.to(SHAKE_SECONDS, { angle: this._centerAngle + angle });
    shaking.start();
  }

  /** The needle is drawn pointing up. */
  getTargetAngle(): number {
    const { x, y } = this.rotateNode.parent!.toLocal(this.target!.node.worldPosition());
    return G.Fun.getRightAngle(x - this.rotateNode.x, y - this.rotateNode.y) - 90;
  }

  override update(seconds: number): void {
    if (!this.target || this._isAddTip) return;
    this._delayTime += seconds;
    if (this._delayTime < HINT_SECONDS) return;
    this._isAddTip = true;
    this.gameView.addTipEffet(this.target);
  }
}
register({ ZnzCtrl });
