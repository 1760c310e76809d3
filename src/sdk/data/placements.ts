/** Which of a kind's ad units comes next. An empty text stands for none. */
import { log } from '../log.ts';
import type { Rksdk } from '../rksdk.ts';
import type { AdPlacement, AdStrategy, StrategyTable } from './ad-config.ts';

type Kind = 'banner' | 'plaque' | 'video';
type Picked = AdPlacement | '';

const tableOf = (sdk: Rksdk): StrategyTable | undefined => sdk.data.adData?.[sdk.pt?.channel ?? ''];

const strategyOf = (sdk: Rksdk, kind: Kind): AdStrategy | undefined =>
  [...(tableOf(sdk)?.values() ?? [])].find(({ name }) => name.includes(kind));

const isWeighted = (strategy: AdStrategy): boolean => strategy.name.includes('rate');

/** Weights count in steps of ten percent. When they sum up to less than the draw, the first one is taken. */
function weightedIndex(sdk: Rksdk, { rates, placements }: AdStrategy): number {
  const draw = 10 * (Math.floor(10 * sdk.around.random()) + 1);
  let sum = 0;
  const index = rates.findIndex(rate => {
    sum += rate;
    return sum >= draw;
  });
  return index in placements ? index : 0;
}

function pick(sdk: Rksdk, kind: Kind): Picked {
  const strategy = strategyOf(sdk, kind);
  if (!strategy) return '';
  const placement = strategy.placements[isWeighted(strategy) ? weightedIndex(sdk, strategy) : 0];
  return placement ? Object.assign(placement, { loadmax: strategy.loadmax }) : '';
}

/** Each call uses up one placement; when all are used up, they start anew. */
function takeBanner(sdk: Rksdk): Picked {
  const { data } = sdk;
  const strategy = strategyOf(sdk, 'banner');
  if (strategy && data.bannerConfig?.placements.length) log('banner 数据不为空继续');
  else if (strategy) {
    data.bannerConfig = sdk.clone(strategy);
    log('banner 数据为空重新初始化');
  }
  const left = data.bannerConfig;
  if (!left) return '';
  const index = isWeighted(left) && left.placements.length > 1 ? weightedIndex(sdk, left) : 0;
  left.rates.splice(index, 1);
  return left.placements.splice(index, 1)[0] ?? '';
}

const codeOf = (placement: Picked): string => (placement ? placement.code : undefined) ?? '';

/** Boxes, native ads and a host's app ids have no kind of their own: each is a strategy of that very name. */
const named = (sdk: Rksdk, name: string): string => codeOf(tableOf(sdk)?.get(name)?.placements[0] ?? '');

export const placementPicking = (sdk: Rksdk) => ({
  /** What is left of the banner strategy before it starts anew. */
  bannerConfig: undefined as AdStrategy | undefined,

  getPtBannerAdId: (): string => codeOf(takeBanner(sdk)),
  getPtBannerAdCache: (): Picked => takeBanner(sdk),
  getPtInterstitialAdId: (): string => codeOf(pick(sdk, 'plaque')),
  getPtInterstitialAdCache: (): Picked => pick(sdk, 'plaque'),
  getPtRewardedVideoAdId: (): string => codeOf(pick(sdk, 'video')),
  getPtRewardedVideoAdPlacement: (): Picked => pick(sdk, 'video'),
  getPtBoxAdId: (): string => named(sdk, 'boxAdId'),
  getPtNativeAdId: (): string => named(sdk, 'nativeAdId'),
  getPtBannerAdSidId: (): string => named(sdk, 'bannerAdSidId'),
  getPtRewardedVideoAdSidId: (): string => named(sdk, 'rewardedVideoAdSidId'),
});
