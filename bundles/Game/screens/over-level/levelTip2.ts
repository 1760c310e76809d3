/** One hint, in words. */
import { UIView, viewType } from '#core';
import { type Label, register } from '#engine';
import { writeLarge } from './write-large.ts';

export class levelTip2 extends UIView<{ msg?: string }> {
  override viewType = viewType.mabove;

  lab_msg!: Label;

  override init(): void {
    writeLarge(this.lab_msg, this.data.msg ?? '');
  }
}
register({ levelTip2 });
