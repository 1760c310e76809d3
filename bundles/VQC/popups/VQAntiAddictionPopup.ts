import { director, register } from '#engine';
import { PopupBase } from '#libs';

/** Ends the play of a minor. There is no way back into the game, so the popup stays until the game is gone. */
export class VQAntiAddictionPopup extends PopupBase {
  onExitGame(): void {
    director.end();
  }
}
register({ VQAntiAddictionPopup });
