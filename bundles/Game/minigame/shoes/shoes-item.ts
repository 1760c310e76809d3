/** A shoe that can be dragged onto the mat: any as the first one, then only its partner. */
import { G_Fun } from '#core';
import { Component, type Node, type Point, register, stopTweens, type TouchEvent, tween } from '#engine';
import { giveWay } from '#game';
import { pageOf } from '../shared/game-page.ts';
import { hear } from '../shared/hear.ts';
import { letFingerHold } from '../shared/let-finger-hold.ts';
import type { ShoesGame } from './shoes-game.ts';

/** The shoe follows while the finger is so far above or below where it came down. */
const moveOffset = 30;
const HELD = 1.15;

export class ShoesItem extends Component {
  private canMove = true;
  private isHeld = false;
  private dragOffset: Point = { x: 0, y: 0 };

  override onLoad(): void {
    letFingerHold(this);
  }

  private get game(): ShoesGame {
    return pageOf(this.node) as ShoesGame;
  }

  resetItem(): void {
    this.canMove = true;
    this.isHeld = false;
    this.liftTo(0, 1);
  }

  canStartMove(): boolean {
    return this.canMove && this.game.mgr.canGameDrag;
  }

  /** A shoe in hand is larger, and before all others. */
  private liftTo(z: number, scale: number): void {
    this.node.parent!.zIndex = z;
    stopTweens(this.node);
    tween(this.node).to(0.15, { scale }, { easing: 'backOut' }).start();
  }

  press({ location }: TouchEvent): void {
    if (!this.canStartMove()) return;
    this.isHeld = true;
    const { x, y } = this.node.worldPosition();
    this.dragOffset = { x: x - location.x, y: y - location.y };
    this.liftTo(1, HELD);
    hear('pop');
  }

  drag({ location, startLocation }: TouchEvent): void {
    if (!this.isHeld || !this.canStartMove() || Math.abs(location.y - startLocation.y) <= moveOffset) return;
    const { x, y } = this.dragOffset;
    this.node.position = this.node.parent!.toLocal({ x: location.x + x, y: location.y + y });
  }

  /** While a pair leaves, the mat takes nobody. */
  letGo({ isShutOut }: TouchEvent): void {
    if (!this.isHeld) return;
    this.isHeld = false;
    const { mgr, stageNode } = this.game;
    const isOnStage = !isShutOut && mgr.canGameDrag && this.node.worldBox().intersects(stageNode.worldBox());
    this.liftTo(0, 1);
    if (isOnStage && !mgr.leftShoes) this.stand('leftShoes', stageNode.child('pos1')!);
    else if (isOnStage && !mgr.rightShoes && mgr.leftShoes!.name === this.node.name) {
      this.stand('rightShoes', stageNode.child('pos2')!);
      this.game.dismissShoes();
    } else {
      if (isOnStage) {
        hear('error_tap');
        void giveWay(mgr.leftShoes!);
        this.game.say('你谁啊？我等另一只！');
      }
      this.node.setPosition(0, 0);
    }
  }

  private stand(side: 'leftShoes' | 'rightShoes', place: Node): void {
    this.game.mgr[side] = this.node;
    G_Fun.nodeToNodePos(this.node, place);
    this.canMove = false;
    this.game.hand.active = false;
    hear('thud');
  }
}
register({ ShoesItem });
