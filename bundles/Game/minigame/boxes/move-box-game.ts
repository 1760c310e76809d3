/** Nine parcels with a cat in each. Somebody waits for hers, and knows better how it is done. */
import { log } from '#core';
import { Label, Node, ref, register, Skeleton, tween } from '#engine';
import { GamePage } from '../shared/game-page.ts';
import { hear } from '../shared/hear.ts';

const BOXES = 9;

export class MoveBoxGame extends GamePage {
  /** She and what she says, now and in the end. */
  emoji = ref(Node);
  girl = ref(Skeleton);
  text = ref(Label);
  hand = ref(Node);
  boxNum = BOXES;

  override onLoad(): void {
    this.events.on('box_move_end', this.moveEnd, this);
  }

  say(text: string): void {
    this.text.text = text;
    this.girl.play('tells', false).on('complete', () => this.girl.play('waits'));
  }

  moveEnd(): void {
    this.boxNum -= 1;
    if (this.boxNum > 0) return;
    log('all box destroy');
    tween(this.emoji)
      .to(0.5, { scale: 0 }, { easing: 'circOut' })
      .call(() => this.seeNothing())
      .to(0.3, { scale: 1 }, { easing: 'backOut' })
      .start();
  }

  /** All cats are gone, and so are the parcels. */
  private seeNothing(): void {
    this.emoji.child('waits')!.active = false;
    this.emoji.child('sees')!.active = true;
    hear('win');
  }
}
register({ MoveBoxGame });
