/** The dog has its bone: how long it took. */
import { G, property } from '#core';
import { type Label, register } from '#engine';
import { HostedResult } from './hosted-result.ts';

export class levelWin_dog extends HostedResult<{ passTime: number }> {
  protected override readonly outcome = 'win';

  lab_passTime!: Label;
  lab_faster!: Label;

  override init(): void {
    super.init();
    const { passTime } = this.data;
    this.lab_passTime.text = `通关时间：${G.Fun.formatTimerCN(passTime)}`;
    const gain = this.playGet(property.pass_time_1008) - passTime;
    this.lab_faster.text = gain > 0 ? `比上次快了${gain}秒，汪！` : '';
    this.playSet(property.pass_time_1008, passTime);
  }
}
register({ levelWin_dog });
