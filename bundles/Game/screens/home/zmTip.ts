/** Offers an icon on the phone's own screen. */
import { UIView } from '#core';
import { register } from '#engine';

export class zmTip extends UIView {
  async click_btn_tj(): Promise<void> {
    await this.desktop();
    this.hideView();
  }
}
register({ zmTip });
