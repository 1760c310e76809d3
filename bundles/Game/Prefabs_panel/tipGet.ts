/** Offers hints for a video. */
import { constNumber, UIView, viewType } from '#core';
import { type Label, type Node, register } from '#engine';
import { giveReward, turnRays } from '#game';

export class tipGet extends UIView {
  override viewType = viewType.above;

  node_light!: Node;
  lab_vit_count!: Label;

  private gain = 0;

  override initOne(): void {
    this.gain = constNumber('videoTip');
    this.lab_vit_count.text = `x${this.gain}`;
    turnRays(this.node_light);
  }

  async click_btn_video(): Promise<void> {
    await this.playVideo('888-付费补充提示道具', { name: '补充提示道具', reportName: 'rvAddTipProp' });
    giveReward('tip', this.gain);
    this.hideView();
  }
}
register({ tipGet });
