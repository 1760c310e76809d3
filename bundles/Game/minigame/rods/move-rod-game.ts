/** Ten sticks in a pile, and three dogs that each wait for theirs. */
import { log } from '#core';
import { Node, ref, register, tween } from '#engine';
import { GamePage } from '../shared/game-page.ts';
import { hear } from '../shared/hear.ts';
import { RodItem } from './rod-item.ts';

/** The layers of all sticks, read from the end. */
const layerArr = [0, 1, 1, 2, 2, 3, 4, 5, 5, 6];

export class MoveRodGame extends GamePage {
  emoji = ref(Node);
  rods = ref(Node);
  hand = ref(Node);
  private curIndex = layerArr.length - 1;

  override onLoad(): void {
    this.emoji.active = false;
    this.events.on('check_rod_game', this.checkGameOver, this);
  }

  /** Whether a stick of this layer may go now; then it counts as gone. */
  takeFrom(layer: number): boolean {
    if (layerArr[this.curIndex] !== layer) return false;
    this.curIndex -= 1;
    this.hand.active = false;
    return true;
  }

  /** For whoever has tapped another: those on top stir. */
  showNext(): void {
    const sticks = this.rods.children.map(node => node.getComponent(RodItem)!);
    for (const stick of sticks) if (stick.layer === layerArr[this.curIndex]) stick.stir();
  }

  checkGameOver(index: number): void {
    if (index !== 0) return;
    log('all dog live');
    hear('win');
    this.emoji.active = true;
    tween(this.emoji).set({ scale: 0 }).to(0.8, { scale: 1 }, { easing: 'backOut' }).start();
  }
}
register({ MoveRodGame });
