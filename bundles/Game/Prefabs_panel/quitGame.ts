/** Asks before the game ends. */
import { UIView, viewType } from '#core';
import { director, register } from '#engine';
import { GameLogic } from '#services';

export class quitGame extends UIView {
  override viewType = viewType.mabove;

  override init(): void {
    GameLogic.showCustom(this);
  }

  click_btn_quit(): void {
    director.end();
  }

  click_btn_return(): void {
    this.hideView();
  }

  override onHide(): void {
    GameLogic.closeCustom();
  }
}
register({ quitGame });
