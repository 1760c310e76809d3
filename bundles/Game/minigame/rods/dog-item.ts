/** A dog that runs after its stick. */
import { log } from '#core';
import { Component, register, Skeleton, tween } from '#engine';
import { pageOf } from '../shared/game-page.ts';
import { hear } from '../shared/hear.ts';

const WAY = 400;
const SECONDS = 1;

export class DogItem extends Component {
  /** The stick that it waits for. */
  dogIndex = 0;

  /**
   * RodItem sends this once its stick is lifted, before it flies, so dog and stick set off
   * together.
   */
  override onLoad(): void {
    pageOf(this.node).events.on('rod_move_end', this.checkDogIsMove, this);
  }

  checkDogIsMove(index: number): void {
    log(index);
    // Every dog hears of every stick.
    if (index !== this.dogIndex) return;
    hear('bark');
    this.getComponent(Skeleton)!.play('run');
    // The goal is reckoned once, 400 to the right of where it sits now.
    tween(this.node)
      .to(SECONDS, { x: this.node.x + WAY })
      .set({ active: false })
      .start();
  }
}
register({ DogItem });
