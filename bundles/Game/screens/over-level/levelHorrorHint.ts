/** Warns before a level that may frighten; the level starts only when the player wants it. */
import { G } from '#core';
import { register } from '#engine';
import { cardScreen, levelScreen, picksFromCards, selectionScreen } from '#game';
import { LevelPopup } from './level-popup.ts';

export class levelHorrorHint extends LevelPopup<{ callback?: () => void }> {
  override init(): void {
    super.init();
    void G.audio.playEffect('pop', 'game');
  }

  click_btn_qr(): void {
    // The data is gone with the popup.
    const { callback } = this.data;
    this.leave();
    callback?.();
  }

  /** Another level instead. */
  click_btn_tg(): void {
    this.leave();
    if (picksFromCards()) this.showView(...cardScreen());
    else levelScreen().closeLevelGame(selectionScreen());
  }
}
register({ levelHorrorHint });
