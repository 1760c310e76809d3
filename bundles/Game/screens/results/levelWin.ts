/** The level is passed. For modes without a ranking: as long as all have one, players see levelWin2. */
import { G, type ResultRow } from '#core';
import { register } from '#engine';
import { WinScreen } from './win-screen.ts';

export class levelWin extends WinScreen {
  protected readonly rewardReport = 'rvAddTipWin';

  /** One for all modes. */
  protected override settings(): ResultRow | undefined {
    return G.configData.get('ConfigLevelSwitch')[0];
  }
}
register({ levelWin });
