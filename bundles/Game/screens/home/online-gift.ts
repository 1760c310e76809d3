/** The gift on the home screens: stamina that the player earns by playing on, whatever is played meanwhile. */
import { constIsOn, constNumbers, Event_key, G, GameData, property, UIView } from '#core';
import { clock, type Label, type Node } from '#engine';
import { pulse, rest } from '#game';

export abstract class OnlineGift extends UIView {
  btn_online_vit!: Node;
  lab_online_vit_downT!: Label;
  node_online_vit_pat!: Node;

  /** Seconds until the gift can be taken. */
  private onlineVitTime = 0;

  override initOne(): void {
    GameData.leavehomeInfo = [clock.uptime(), clock.uptime()];
  }

  override init(): void {
    this.node_online_vit_pat.active = false;
    GameData.leavehomeInfo[0] = clock.uptime();
    G.event.on(Event_key.update_online, this.updateOnlineState, this);
    this.updateOnlineState();
  }

  override onHide(): void {
    G.event.off(Event_key.update_online, this.updateOnlineState, this);
  }

  /** From here on the time away counts as played. */
  protected recordLeaving(): void {
    GameData.leavehomeInfo[1] = clock.uptime();
  }

  updateOnlineState(): void {
    this.unschedule(this.CsOnlineVit);
    const waits = constNumbers('onlineTime');
    const taken = this.playGet(property.cur_online_vit_gain_count);
    const isOffered = !constIsOn('offOnline') && taken < waits.length;
    this.btn_online_vit.active = isOffered;
    if (!isOffered) return;
    const [opened, left] = GameData.leavehomeInfo;
    const away = Math.round((opened - left) / 1000);
    this.onlineVitTime = (this.playGet(property.time_online_vit_downT) || waits[taken]!) - away;
    if (this.onlineVitTime <= 0) this.playSet(property.is_can_get_online_vit, 1);
    if (this.canTakeGift) this.showGift();
    else this.countDown();
  }

  private get canTakeGift(): boolean {
    return !!this.playGet(property.is_can_get_online_vit);
  }

  private showGift(): void {
    this.onlineVitTime = 0;
    this.lab_online_vit_downT.text = '可领取';
    if (this.node_online_vit_pat.active) return;
    this.node_online_vit_pat.active = true;
    pulse(this.btn_online_vit);
  }

  private countDown(): void {
    this.lab_online_vit_downT.text = G.Fun.formatTimer(this.onlineVitTime);
    this.schedule(this.CsOnlineVit, 1);
    if (!this.node_online_vit_pat.active) return;
    this.node_online_vit_pat.active = false;
    rest(this.btn_online_vit);
  }

  /** Each second. */
  CsOnlineVit(): void {
    this.onlineVitTime -= 1;
    this.lab_online_vit_downT.text = G.Fun.formatTimer(this.onlineVitTime);
    this.playSet(property.time_online_vit_downT, this.onlineVitTime);
    if (this.onlineVitTime > 0) return;
    this.unschedule(this.CsOnlineVit);
    this.playSet(property.is_can_get_online_vit, 1);
    this.showGift();
  }

  click_btn_online_vit(): void {
    if (this.canTakeGift) this.showView('vitOnline');
    else this.tip('领取时间未到');
  }
}
