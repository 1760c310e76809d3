/** How a game on the bare stage ended. From here the player goes back to the list of scenes. */
import { UIView } from '#core';
import { GameLogic } from '#services';
import { levelGameEmpty } from './levelGameEmpty.ts';

/** Positions of the interstitials. */
const OPENED = 6;
const LEFT = 8;

export abstract class HostedResult<Data extends object = Record<string, unknown>> extends UIView<Data> {
  override init(): void {
    GameLogic.showInsert(OPENED);
    GameLogic.stopInsert();
  }

  click_btn_back(): void {
    GameLogic.showInsert(LEFT);
    this.getViewById(levelGameEmpty)!.backToScenes(this);
  }
}
