/** The dog has its bone: how long it took. */
import { G } from '#core';
import { type Label, register } from '#engine';
import { HostedResult } from './hosted-result.ts';

export class levelWin_dog extends HostedResult<{ passTime: number }> {
  protected override readonly outcome = 'win';

  lab_passTime!: Label;

  override init(): void {
    super.init();
    this.lab_passTime.text = `通关时间：${G.Fun.formatTimerCN(this.data.passTime)}`;
  }
}
register({ levelWin_dog });
