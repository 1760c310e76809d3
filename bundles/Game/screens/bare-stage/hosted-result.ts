/** How a game on the bare stage ended. From here the player goes back to the list of scenes. */
import { G, UIView } from '#core';
import { GameLogic } from '#services';
import { levelGameEmpty } from './levelGameEmpty.ts';

/** Positions of the interstitials. */
const OPENED = 6;
const LEFT = 8;

export abstract class HostedResult<Data extends object = Record<string, unknown>> extends UIView<Data> {
  /** The sound of the result. */
  protected abstract readonly outcome: 'win' | 'lost';

  override init(): void {
    void G.audio.playEffect(this.outcome, 'game');
    GameLogic.showInsert(OPENED);
    GameLogic.stopInsert();
  }

  click_btn_back(): void {
    GameLogic.showInsert(LEFT);
    this.getViewById(levelGameEmpty)!.backToScenes(this);
  }
}
