import { register } from '#engine';
import { RewardOffer } from '#game';

export class vitGet extends RewardOffer {
  protected readonly offer = {
    kind: 'vit',
    amount: 'videoVit',
    placement: '888-看视频获得体力',
    name: '增加体力',
    reportName: 'rvAddVit',
  } as const;
}
register({ vitGet });
