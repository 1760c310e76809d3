/** A reward as a picture of its kind and its amount. */
import { Component, frameRefs, Label, ref, register, Sprite } from '#engine';
import type { Reward } from './rewards.ts';

export class RewardTag extends Component {
  /** Of stamina and hints. */
  pictures = frameRefs();
  picture = ref(Sprite);
  amount = ref(Label);

  show({ kind, amount }: Reward): void {
    this.picture.frame = this.pictures[kind === 'vit' ? 0 : 1]!;
    this.amount.text = `x${amount}`;
  }
}
register({ RewardTag });
