/** The time is up: more of it for a video or a share, or the level is lost. */
import { constNumber, Event_key, G, property } from '#core';
import { type Label, type Node, register } from '#engine';
import { levelScreen } from '#game';
import { countLevelVideo, LevelPopup, videoFor } from './level-popup.ts';

export class levelTime extends LevelPopup {
  lab_time!: Label;
  btn_fx!: Node;
  lab_fx!: Label;

  override initOne(): void {
    this.btn_fx.active = G.pf.pf.canShare;
  }

  override init(): void {
    super.init();
    void G.audio.playEffect('time', 'game');
    this.lab_time.text = `${levelScreen().getAddTime()}秒`;
    G.event.on(Event_key.time_zero, this.showShares, this);
    this.showShares();
  }

  override onHide(): void {
    G.event.off(Event_key.time_zero, this.showShares, this);
  }

  /** Only some shares a day bring time. */
  private showShares(): void {
    const most = constNumber('shareTime');
    const left = most - this.playGet(property.shade_time_num);
    this.lab_fx.text = `分享获得\n${left} / ${most}`;
    this.setNodeGray(this.btn_fx, left > 0, left > 0);
  }

  async click_btn_video(): Promise<void> {
    await this.playVideo('888-看视频加时', videoFor('增加倒计时时间', 'rvAddTime'));
    countLevelVideo();
    this.goOn();
  }

  async click_btn_fx(): Promise<void> {
    await this.playShare();
    this.playChange(property.shade_time_num, 1);
    this.showShares();
    this.goOn();
  }

  private goOn(): void {
    levelScreen().addTime();
    this.leave();
  }

  override click_btn_close(): void {
    this.leave();
    levelScreen().gameLose();
  }
}
register({ levelTime });
