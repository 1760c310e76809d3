/** What the home screens have in common: the side features with their switches and red dots. */
import { type ConstKey, constIsOn, G, property, viewName } from '#core';
import type { Node } from '#engine';
import { canInvite } from '../rewards/invited-friends.ts';
import { OnlineGift } from './online-gift.ts';

/** Each switch hides its button. */
const switched = {
  btn_sign: 'offSign',
  btn_change: 'offCdk',
  btn_friend: 'offInvite',
  btn_game: 'offMoreGame',
} as const;

/** A dot is on each until the player has tapped it once. */
const dotted = ['btn_sign', 'btn_change', 'btn_friend', 'btn_online_vit', 'btn_game'] as const;

export abstract class HomeScreen extends OnlineGift {
  btn_sign!: Node;
  btn_change!: Node;
  btn_friend!: Node;
  btn_game!: Node;
  btn_gift!: Node;

  override init(): void {
    super.init();
    for (const [name, key] of Object.entries(switched) as [keyof typeof switched, ConstKey][]) {
      this[name].active = !constIsOn(key);
    }
    this.btn_friend.active &&= G.pf.pf.canShare && canInvite();
    this.btn_gift.active = G.pf.pf.is_support_sidebar;
    this.refereshBtnRedPoint();
  }

  refereshBtnRedPoint(): void {
    const tapped = this.playGet(property.obj_home_btn_click);
    for (const name of dotted) this[name].child('red')!.active = !tapped[name];
  }

  saveClickInfo({ name }: Node): void {
    this.playGet(property.obj_home_btn_click)[name] = true;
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
