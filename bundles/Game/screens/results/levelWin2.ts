/** The level is passed, and the player goes up in the ranking. */
import { register } from '#engine';
import { GameLogic } from '#services';
import { WinScreen } from './win-screen.ts';
import { withRanking } from './with-ranking.ts';

/** Number of an interstitial. */
const BEFORE_NEXT = 7;

export class levelWin2 extends withRanking(WinScreen) {
  protected readonly rewardReport = 'rvAddTipWin2';

  protected override goOn(): void {
    GameLogic.showInsert(BEFORE_NEXT);
    super.goOn();
  }
}
register({ levelWin2 });
