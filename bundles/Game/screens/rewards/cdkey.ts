/** Codes that the makers publish, each for one gift. */
import { constList, property, UIView, viewType } from '#core';
import { EditBox, type Node, register } from '#engine';
import { giveReward, rewardsOf } from './rewards.ts';

export class cdkey extends UIView {
  override viewType = viewType.above;

  node_input_cdk!: Node;

  private get input(): EditBox {
    return this.node_input_cdk.child('text')!.getComponent(EditBox)!;
  }

  /** An older record may hold something else. */
  private get used(): string[] {
    const used = this.playGet(property.cdkey);
    return Array.isArray(used) ? used : [];
  }

  override init(): void {
    this.input.text = '';
  }

  click_btn_ok(): void {
    const code = this.input.text;
    const reward = rewardsOf('codeGiftType', 'codeGiftGain')[constList('codeGift').indexOf(code)];
    if (!code || !reward?.amount) return this.tip('请输入正确的兑换码');
    if (this.used.includes(code)) {
      this.input.text = '';
      return this.tip('兑换码已经被使用');
    }
    this.playSet(property.cdkey, [...this.used, code], false);
    giveReward(reward.kind, reward.amount, property.cdkey);
  }
}
register({ cdkey });
