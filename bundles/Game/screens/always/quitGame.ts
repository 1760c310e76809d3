/** Asks before the game ends. */
import { UIView, viewType } from '#core';
import { director, register } from '#engine';
import { GameLogic } from '#services';

export class quitGame extends UIView {
  /** Over all popups, which wait beneath as they are. */
  override viewType = viewType.desc;

  override init(): void {
    GameLogic.showCustom(this);
  }

  click_btn_quit(): void {
    director.end();
  }

  /** Back to where the player was: a popup that this one has covered comes forth again. */
  click_btn_return(): void {
    this.hideView(undefined, true);
  }

  override onHide(): void {
    GameLogic.closeCustom();
  }
}
register({ quitGame });
