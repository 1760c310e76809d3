import { register } from '#engine';
import { PopupBase } from '#libs';

export class VQAgeTipPopup extends PopupBase {
  onBtnSubmit(): void {
    this.removeUI();
  }
}
register({ VQAgeTipPopup });
