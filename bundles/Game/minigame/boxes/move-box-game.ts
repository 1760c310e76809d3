/** Nine parcels with a cat in each. Somebody waits until all have left. */
import { log } from '#core';
import { Node, ref, register, tween } from '#engine';
import { GamePage } from '../shared/game-page.ts';
import { hear } from '../shared/hear.ts';

const BOXES = 9;

export class MoveBoxGame extends GamePage {
  emoji = ref(Node);
  boxNum = BOXES;

  override onLoad(): void {
    this.events.on('box_move_end', this.moveEnd, this);
  }

  moveEnd(): void {
    this.boxNum -= 1;
    if (this.boxNum > 0) return;
    log('all box destroy');
    tween(this.emoji)
      .to(0.5, { scale: 0 }, { easing: 'circOut' })
      .call(() => this.changeFace())
      .to(0.3, { scale: 1 }, { easing: 'backOut' })
      .start();
  }

  /** All cats are gone, and so are the parcels. */
  private changeFace(): void {
    this.emoji.child('waits')!.active = false;
    this.emoji.child('sees')!.active = true;
    hear('win');
  }
}
register({ MoveBoxGame });
