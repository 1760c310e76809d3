import { register } from '#engine';
import { RewardOffer } from './reward-offer.ts';

export class tipGet extends RewardOffer {
  protected readonly offer = {
    kind: 'tip',
    amount: 'videoTip',
    placement: '888-付费补充提示道具',
    name: '补充提示道具',
    reportName: 'rvAddTipProp',
  } as const;
}
register({ tipGet });
