/** A level was lost: try it again. */
import { G } from '#core';
import { levelController } from '../level-ctrl/level-ctrl.ts';
import { ResultScreen } from './result-screen.ts';

export abstract class LossScreen extends ResultScreen {
  protected readonly outcome = 'loss';

  override init(): void {
    super.init();
    G.viewMsg.setPlayEffect(true);
    void G.audio.playEffect('lost', 'game');
  }

  /** The one that is still to be passed. */
  protected levelOfPlayer(passed: number): number {
    return passed + 1;
  }

  click_btn_tz(): void {
    levelController().retryLevel();
  }
}
