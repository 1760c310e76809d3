/** What the home screens have in common: the side features with their switches and red dots. */
import { type ConstKey, constIsOn, Event_key, G, property, viewName } from '#core';
import type { Node } from '#engine';
import { canInvite, countFriends } from '../rewards/invited-friends.ts';
import { OnlineGift } from './online-gift.ts';
import { waitingGifts } from './waiting-gifts.ts';

/** Each switch hides its button. */
const switched = {
  btn_sign: 'offSign',
  btn_change: 'offCdk',
  btn_friend: 'offInvite',
  btn_game: 'offMoreGame',
} as const;

export abstract class HomeScreen extends OnlineGift {
  btn_sign!: Node;
  btn_change!: Node;
  btn_friend!: Node;
  btn_game!: Node;
  btn_gift!: Node;

  override initOne(): void {
    super.initOne();
    if (canInvite()) void countFriends().then(() => this.refereshBtnRedPoint());
  }

  override init(): void {
    super.init();
    for (const [name, key] of Object.entries(switched) as [keyof typeof switched, ConstKey][]) {
      this[name].active = !constIsOn(key);
    }
    this.btn_friend.active &&= G.pf.pf.canShare && canInvite();
    this.btn_gift.active = G.pf.pf.is_support_sidebar;
    G.event.on(Event_key.time_zero, this.refereshBtnRedPoint, this);
    this.refereshBtnRedPoint();
  }

  override onHide(): void {
    super.onHide();
    G.event.off(Event_key.time_zero, this.refereshBtnRedPoint, this);
  }

  protected override showGift(): void {
    super.showGift();
    this.refereshBtnRedPoint();
  }

  /** A dot tells of something to take that the player has not looked at yet. */
  refereshBtnRedPoint(): void {
    const seen = this.playGet(property.obj_home_btn_click);
    for (const [name, waiting] of Object.entries(waitingGifts)) {
      const gift = waiting();
      this.getNode(name)!.child('red')!.active = gift > 0 && seen[name] !== gift;
    }
  }

  saveClickInfo(button: Node): void {
    const name = button.name as keyof typeof waitingGifts;
    this.playGet(property.obj_home_btn_click)[name] = waitingGifts[name]();
    this.playSave(property.obj_home_btn_click);
    this.refereshBtnRedPoint();
  }

  // ---- buttons

  click_btn_set(): void {
    this.showView(viewName.setting);
  }

  click_btn_gift(): void {
    this.showView(viewName.sidebarCard);
  }

  click_btn_sign(): void {
    this.showView(viewName.sign);
    this.saveClickInfo(this.btn_sign);
  }

  click_btn_change(): void {
    this.showView(viewName.cdkey);
    this.saveClickInfo(this.btn_change);
  }

  click_btn_friend(): void {
    this.showView(viewName.inviteFriends);
    this.saveClickInfo(this.btn_friend);
  }

  override click_btn_online_vit(): void {
    this.saveClickInfo(this.btn_online_vit);
    super.click_btn_online_vit();
  }
}
