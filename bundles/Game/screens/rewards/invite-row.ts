/** A reward for a number of invited friends: not reached yet, to be claimed, or claimed. */
import { Component, Label, Node, ProgressBar, ref, register } from '#engine';
import { RewardTag } from './reward-tag.ts';
import type { Reward } from './rewards.ts';

export class InviteRow extends Component {
  goal = ref(Label);
  reward = ref(RewardTag);
  progress = ref(ProgressBar);
  count = ref(Label);
  claim = ref(Node);
  invite = ref(Node);
  claimed = ref(Node);

  private friends = 0;

  fill(friends: number, reward: Reward): void {
    this.friends = friends;
    this.goal.text = `成功邀请${friends}人`;
    this.reward.show(reward);
  }

  show(invited: number, isClaimed: boolean): void {
    const isReached = invited >= this.friends;
    this.count.text = `${invited}/${this.friends}`;
    this.progress.progress = Math.min(1, invited / this.friends);
    this.claimed.active = isClaimed;
    this.claim.active = isReached && !isClaimed;
    this.invite.active = !isReached && !isClaimed;
  }
}
register({ InviteRow });
