/** A gift for each of the first seven days on which the player comes back. */
import { Event_key, G, property, UIView, viewType } from '#core';
import { type Node, register } from '#engine';
import { giveReward, type Reward, rewardsOf } from './rewards.ts';
import { SignDay } from './sign-day.ts';

const dayNames = ['第一天', '第二天', '第三天', '第四天', '第五天', '第六天', '第七天'];

/** What the player has claimed today. */
const today = { nothing: 0, plain: 1, all: 2 } as const;

export class sign extends UIView {
  override viewType = viewType.above;

  node_sign!: Node;
  btn_ok!: Node;
  btn_video!: Node;
  node_double!: Node;
  btn_more!: Node;
  node_signed!: Node;
  /** After the seventh day. */
  node_over!: Node;

  private rewards: Reward[] = [];

  override initOne(): void {
    this.rewards = rewardsOf('signType', 'signGain');
  }

  /** The sheet may lie open at midnight. */
  override init(): void {
    G.event.on(Event_key.time_zero, this.render, this);
    this.render();
  }

  override onHide(): void {
    G.event.off(Event_key.time_zero, this.render, this);
  }

  private render(): void {
    const { day, claimed } = this;
    const isOver = day >= dayNames.length;
    for (const [index, tile] of this.node_sign.children.entries()) {
      // After a plain claim the second video pays the next day already today.
      const isToday = index === day && claimed !== today.all;
      const marks = { claimed: index < day, claimable: isToday && claimed === today.nothing };
      tile.getComponent(SignDay)!.show(this.rewards[index]!, isToday ? '今天' : dayNames[index]!, marks);
    }
    for (const offer of [this.btn_ok, this.btn_video, this.node_double]) {
      offer.active = claimed === today.nothing && !isOver;
    }
    this.btn_more.active = claimed === today.plain;
    this.node_signed.active = claimed === today.all;
    this.node_over.active = claimed === today.nothing && isOver;
  }

  /** Days claimed so far. */
  private get day(): number {
    return this.playGet(property.sign_day);
  }
  private get claimed(): number {
    return this.playGet(property.sign_num);
  }

  /** A plain claim moves on to the next day, whose reward the second video then pays; the last day pays its own. */
  private get reward(): Reward {
    return this.rewards[Math.min(this.day, dayNames.length - 1)]!;
  }

  private claim(times: 1 | 2): void {
    // The game may be open on another page, which has taken it meanwhile.
    if (this.claimed !== today.nothing) return;
    const { kind, amount } = this.reward;
    this.playSet(property.sign_num, times === 1 ? today.plain : today.all, false);
    this.playChange(property.sign_day, 1, false);
    giveReward(kind, amount * times, property.sign_num, property.sign_day);
    this.hideView();
  }

  click_btn_ok(): void {
    this.claim(1);
  }

  async click_btn_video(): Promise<void> {
    // Then a video pays nothing more.
    if (this.claimed !== today.nothing) return;
    await this.playVideo('888-签到付费获得双倍奖励', { name: '签到获得更多奖励', reportName: 'rvSignDoubleReword' });
    this.claim(2);
  }

  async click_btn_more(): Promise<void> {
    if (this.claimed !== today.plain) return;
    const { kind, amount } = this.reward;
    await this.playVideo('888-签到付费获得更多奖励', { name: '签到获得更多奖励', reportName: 'rvSignMoveReword' });
    // A new day may have begun meanwhile, and has its own gift.
    if (this.claimed === today.plain) this.playSet(property.sign_num, today.all, false);
    giveReward(kind, amount, property.sign_num);
    this.hideView();
  }
}
register({ sign });
