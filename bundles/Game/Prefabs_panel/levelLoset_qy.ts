/** The tray of the tile game is full. */
import { G, UIView, viewType } from '#core';
import { register } from '#engine';
import { GameLogic } from '#services';
import { levelGameEmpty } from './levelGameEmpty.ts';

/** Positions of the interstitials. */
const OPENED = 6;
const LEFT = 8;

export class levelLoset_qy extends UIView {
  override viewType = viewType.mabove;

  override init(): void {
    // Runs on each opening, so the interstitial is asked for before the player can choose.
    GameLogic.showInsert(OPENED);
    GameLogic.stopInsert();
  }

  click_btn_again(): void {
    // Closes itself first, so the restarted game is not covered. The stage has to be open still,
    // since its view is used without a check.
    this.hideView();
    void G.audio.playEffect('defaultClick', 'game');
    this.getViewById(levelGameEmpty)!.restart();
  }

  click_btn_back(): void {
    GameLogic.showInsert(LEFT);
    void G.audio.playEffect('defaultClick', 'game');
    this.getViewById(levelGameEmpty)!.backToScenes(this);
  }
}
register({ levelLoset_qy });
