/** The gift on the home screens: stamina that the player earns by playing on, whatever is played meanwhile. */
import { constIsOn, constNumbers, Event_key, G, GameData, property, UIView } from '#core';
import { clock, type Label, type Node } from '#engine';
import { pulse, rest } from '#game';

export abstract class OnlineGift extends UIView {
  btn_online_vit!: Node;
  lab_online_vit_downT!: Label;
  node_online_vit_pat!: Node;

  override initOne(): void {
    GameData.leavehomeInfo = [clock.uptime(), clock.uptime()];
  }

  override init(): void {
    this.node_online_vit_pat.active = false;
    const opened = clock.uptime();
    const [, left] = GameData.leavehomeInfo;
    GameData.leavehomeInfo = [opened, opened];
    this.countPlayed(Math.round((opened - left) / 1000));
    G.event.on(Event_key.update_online, this.updateOnlineState, this);
    this.updateOnlineState();
  }

  /** From here on the time away counts as played. */
  override onHide(): void {
    GameData.leavehomeInfo[1] = clock.uptime();
    G.event.off(Event_key.update_online, this.updateOnlineState, this);
  }

  updateOnlineState(): void {
    this.unschedule(this.CsOnlineVit);
    this.btn_online_vit.active = this.isOffered;
    if (!this.isOffered) return;
    if (this.canTakeGift) this.showGift();
    else this.countDown();
  }

  /** Seconds of play before the next gift; none when all were taken. */
  private get wait(): number | undefined {
    return constNumbers('onlineTime')[this.playGet(property.cur_online_vit_gain_count)];
  }

  private get isOffered(): boolean {
    return !constIsOn('offOnline') && this.wait !== undefined;
  }

  private get canTakeGift(): boolean {
    return !!this.playGet(property.is_can_get_online_vit);
  }

  private get secondsLeft(): number {
    return this.playGet(property.time_online_vit_downT) || this.wait!;
  }

  private countPlayed(seconds: number): void {
    if (!this.isOffered || this.canTakeGift) return;
    const left = Math.max(0, this.secondsLeft - seconds);
    this.playSet(property.time_online_vit_downT, left, false);
    if (left) return this.playSave(property.time_online_vit_downT);
    this.playSet(property.is_can_get_online_vit, 1, false);
    this.playSave(property.time_online_vit_downT, property.is_can_get_online_vit);
  }

  private showGift(): void {
    this.lab_online_vit_downT.text = '可领取';
    if (this.node_online_vit_pat.active) return;
    this.node_online_vit_pat.active = true;
    pulse(this.btn_online_vit);
  }

  private countDown(): void {
    this.lab_online_vit_downT.text = G.Fun.formatTimer(this.secondsLeft);
    this.schedule(this.CsOnlineVit, 1);
    if (!this.node_online_vit_pat.active) return;
    this.node_online_vit_pat.active = false;
    rest(this.btn_online_vit);
  }

  /** Each second. */
  CsOnlineVit(): void {
    this.countPlayed(1);
    if (this.canTakeGift) this.updateOnlineState();
    else this.lab_online_vit_downT.text = G.Fun.formatTimer(this.secondsLeft);
  }

  click_btn_online_vit(): void {
    if (this.canTakeGift) this.showView('vitOnline');
    else this.tip('领取时间未到');
  }
}
