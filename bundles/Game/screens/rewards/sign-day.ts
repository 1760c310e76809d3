/** One of the seven days on the sign-in sheet. */
import { Component, Label, Node, ref, register } from '#engine';
import { pulse, rest } from '#game';
import { RewardTag } from './reward-tag.ts';
import type { Reward } from './rewards.ts';

export class SignDay extends Component {
  dayName = ref(Label);
  reward = ref(RewardTag);
  /** Round the day that can be claimed. */
  mark = ref(Node);
  /** Over a day that was claimed. */
  tick = ref(Node);

  show(reward: Reward, dayName: string, { claimed, claimable }: { claimed: boolean; claimable: boolean }): void {
    this.reward.show(reward);
    this.dayName.text = dayName;
    this.tick.active = claimed;
    this.mark.active = claimable;
    if (claimable) pulse(this.node);
    else rest(this.node);
  }
}
register({ SignDay });
