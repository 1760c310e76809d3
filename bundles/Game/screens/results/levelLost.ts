/** The level is lost: try it again. For modes without a ranking: as long as all have one, players see levelLost2. */
import { G } from '#core';
import { register } from '#engine';
import { levelController } from '#game';
import { ResultScreen } from './result-screen.ts';

export class levelLost extends ResultScreen {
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
register({ levelLost });
