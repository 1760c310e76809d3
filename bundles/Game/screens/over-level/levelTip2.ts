/** One hint, in words. */
import { UIView, viewType } from '#core';
import { type Label, register } from '#engine';

export class levelTip2 extends UIView<{ msg?: string }> {
  override viewType = viewType.mabove;

  lab_msg!: Label;

  override init(): void {
    this.lab_msg.text = this.data.msg ?? '';
  }
}
register({ levelTip2 });
