/** A popup that offers stamina or hints for a video. */
import { type ConstKey, constNumber, UIView, viewType } from '#core';
import type { Label, Node } from '#engine';
import { turnRays } from '#game';
import { giveReward, type RewardKind } from '../rewards/rewards.ts';

interface Offer {
  kind: RewardKind;
  /** The constant that tells how much there is for one video. */
  amount: ConstKey;
  placement: string;
  name: string;
  reportName: string;
}

export abstract class RewardOffer extends UIView {
  override viewType = viewType.above;

  node_light!: Node;
  lab_vit_count!: Label;

  protected abstract readonly offer: Offer;

  private get amount(): number {
    return constNumber(this.offer.amount);
  }

  override initOne(): void {
    this.lab_vit_count.text = `x${this.amount}`;
    turnRays(this.node_light);
  }

  async click_btn_video(): Promise<void> {
    const { kind, placement, name, reportName } = this.offer;
    await this.playVideo(placement, { name, reportName });
    giveReward(kind, this.amount);
    this.hideView();
  }
}
