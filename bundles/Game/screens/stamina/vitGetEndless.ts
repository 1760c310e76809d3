/** A few videos make stamina endless until midnight; each of those before the last gives a point. */
import { constIsOn, constNumber, Event_key, G, property, UIView, viewName, viewType } from '#core';
import { type Label, type Node, register } from '#engine';
import { staminaWait } from '#game';
import { giveReward } from '../rewards/rewards.ts';

/** What opened it, as its data says; a level that there was no stamina for says nothing. */
const FROM_BAR = 1;
const FROM_HOME = 2;

export class vitGetEndless extends UIView {
  override viewType = viewType.above;

  lab_video_count!: Label;
  /** The way to endless stamina, and what is said in its place once the player has it. */
  node_offer!: Node;
  node_reached!: Node;
  /** Stamina comes back without a video, too. */
  lab_wait!: Label;

  private videos = 0;

  /** Switched off, it sends the player to the popup for a few points. */
  override checkView(): boolean {
    const isOffered = constIsOn('offEndlessVit');
    if (!isOffered) this.showView(viewName.vitGet);
    return isOffered;
  }

  override initOne(): void {
    this.videos = constNumber('endlessVitVideoCount');
  }

  /** It may lie open at midnight. */
  override init(): void {
    G.event.on(Event_key.time_zero, this.render, this);
    this.render();
    this.schedule(this.showWait, 1);
  }

  override onHide(): void {
    G.event.off(Event_key.time_zero, this.render, this);
  }

  private render(): void {
    this.showCount();
    const isReached = !!this.playGet(property.is_endlessvit);
    this.node_offer.active = !isReached;
    this.node_reached.active = isReached;
    this.showWait();
  }

  private showWait(): void {
    const wait = staminaWait();
    this.lab_wait.text = wait && `不看也行，${wait}后恢复1点`;
  }

  private showCount(): number {
    const count = this.playGet(property.cur_endlessvit_video_count);
    this.lab_video_count.text = `${count}/${this.videos}`;
    return count;
  }

  private get openedFrom(): unknown {
    return this.data;
  }

  async click_btn_video(): Promise<void> {
    await this.playVideo('888-看视频获得无限体力', { name: '24小时无限体力', reportName: 'rvEndlessVit24' });
    this.playChange(property.cur_endlessvit_video_count, 1, false);
    if (this.showCount() >= this.videos) return this.activate();
    giveReward('vit', 1, property.cur_endlessvit_video_count);
    const staysOpen = this.openedFrom === FROM_BAR || this.openedFrom === FROM_HOME;
    if (!staysOpen) this.hideView();
  }

  private activate(): void {
    this.playSet(property.is_endlessvit, 1, false);
    this.playSave(property.cur_endlessvit_video_count, property.is_endlessvit);
    G.event.emit(Event_key.update_vit);
    void G.audio.playEffect('gain', 'game');
    this.tip('无限体力已激活');
    this.hideView();
  }

  override click_btn_close(): void {
    const offersPoints = this.openedFrom !== FROM_HOME;
    this.hideView();
    if (offersPoints) this.showView(viewName.vitGet);
  }
}
register({ vitGetEndless });
