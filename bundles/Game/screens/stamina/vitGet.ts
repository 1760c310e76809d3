import { property } from '#core';
import { type Label, register } from '#engine';
import { RewardOffer } from './reward-offer.ts';

export const question = '是否观看视频补充体力？';
/** The points outlast the day. */
const whileEndless = '今天体力无限，为明天存一些？';

export class vitGet extends RewardOffer {
  lab_question!: Label;

  protected readonly offer = {
    kind: 'vit',
    amount: 'videoVit',
    placement: '888-看视频获得体力',
    name: '增加体力',
    reportName: 'rvAddVit',
  } as const;

  override init(): void {
    this.lab_question.text = this.playGet(property.is_endlessvit) ? whileEndless : question;
  }
}
register({ vitGet });
