/** What the level is about. */
import { type Label, register } from '#engine';
import { levelScreen } from '#game';
import { LevelPopup } from './level-popup.ts';

export class levelInfo extends LevelPopup {
  lab_dn!: Label;

  override init(): void {
    super.init();
    this.lab_dn.text = levelScreen().getConfig().info ?? '';
  }
}
register({ levelInfo });
