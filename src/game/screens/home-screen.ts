/** What the home screens have in common: the side features with their switches and red dots. */
import { type ConstKey, constIsOn, G, property, viewName } from '#core';
import type { Node } from '#engine';
import { OnlineGift } from './online-gift.ts';

/** A red dot tells of a button that the player has never tapped. */
const dotted = ['btn_game', 'btn_change', 'btn_friend', 'btn_online_vit', 'btn_sign'];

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

  override init(): void {
    super.init();
    for (const [name, key] of Object.entries(switched) as [keyof typeof switched, ConstKey][]) {
      this[name].active = !constIsOn(key);
    }
    this.btn_friend.active &&= G.pf.pf.canShare;
    this.btn_gift.active = G.pf.pf.is_support_sidebar;
  }

  refereshBtnRedPoint(): void {
    const tapped = this.playGet(property.obj_home_btn_click);
    for (const name of dotted) this.getNode(name)!.child('red')!.active = !tapped[name];
  }

  saveClickInfo(button: Node): void {
    this.playGet(property.obj_home_btn_click)[button.name] = true;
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
