/** Offers stamina for a video. */
import { constNumber, UIView, viewType } from '#core';
import { type Label, type Node, register } from '#engine';
import { giveReward, turnRays } from '#game';

export class vitGet extends UIView {
  override viewType = viewType.above;

  node_light!: Node;
  lab_vit_count!: Label;

  private gain = 0;

  override initOne(): void {
    this.gain = constNumber('videoVit');
    this.lab_vit_count.text = `x${this.gain}`;
    turnRays(this.node_light);
  }

  async click_btn_video(): Promise<void> {
    await this.playVideo('888-看视频获得体力', { name: '增加体力', reportName: 'rvAddVit' });
    giveReward('vit', this.gain);
    this.hideView();
  }
}
register({ vitGet });
