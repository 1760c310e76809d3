/** Once a day, whoever comes in by the host's sidebar gets a level opened. */
import { Event_key, G, property, UIView, viewType } from '#core';
import { clock, type Label, type Node, register } from '#engine';
import { levelController } from '#game';

export class sidebarCard extends UIView {
  override viewType = viewType.above;

  btn_reword!: Node;
  lab_way!: Label;

  override init(): void {
    G.event.on(Event_key.event_on_show, this.getReword, this);
    this.lab_way.text = G.pf.pf.is_sidebar_card ? '领取奖励' : '去侧边栏';
  }

  override onHide(): void {
    G.event.off(Event_key.event_on_show, this.getReword, this);
  }

  private get wasPaidToday(): boolean {
    return G.Fun.isSameDay(this.playGet(property.last_sidebar_card_time), clock.now());
  }

  /** The platform knows by now whether the player came back through the sidebar. */
  getReword(): boolean {
    if (this.wasPaidToday || !G.pf.pf.is_sidebar_card) return false;
    levelController().randomUnlockLevel();
    this.playSet(property.last_sidebar_card_time, clock.now());
    this.hideView();
    return true;
  }

  click_btn_reword(): void {
    if (this.wasPaidToday) this.tip('当天奖励已领取');
    else if (!this.getReword()) G.pf.pf.navigateToScene();
  }
}
register({ sidebarCard });
