/** How each host starts its ads, and what it hands out when one is asked for. */

import type { HostKey } from '../hosts/keys.ts';
import { log } from '../log.ts';
import type { Rksdk } from '../rksdk.ts';
import { videoOptions } from './ad-api.ts';
import type { Banner } from './banner.ts';
import type { AdOptions, BannerOptions } from './options.ts';
import type { RewardedVideo } from './rewarded-video.ts';

/** Hosts that give each request a video of its own. */
const ownVideos: HostKey[] = ['wx', 'tt'];
const OPPO_WINDOW_SECONDS = 60;

export const adFactories = (sdk: Rksdk, host: HostKey) => ({
  initAd(): void {
    if (host === 'tt') log('init tt Ad');
    if (ownVideos.includes(host)) return sdk.adManager.load();
    const adUnitId = sdk.data.getPtRewardedVideoAdId();
    if (adUnitId) sdk[host].rksdkCreateRewardedVideoAd(videoOptions(sdk, adUnitId));
    if (host === 'qg') initAdLimit(sdk);
  },

  rksdkCreateBannerAd: (options: BannerOptions): Banner | undefined => new sdk.units.Banner[host](options),
  rksdkCreateBoxAd: (options: AdOptions) => new sdk.units.Box[host](options),
  rksdkCreateNativeAd: (options: AdOptions) => new sdk.units.NativeAd[host](options),
  rksdkCreateInterstitialAd: (options: AdOptions) =>
    host === 'bd' ? undefined : new sdk.units.Interstitial[host](options),

  /** A shared video is replaced when it is spent and when another unit is asked for. */
  rksdkCreateRewardedVideoAd(options: AdOptions): RewardedVideo {
    const make = () => new sdk.units.RewardedVideo[host](options);
    if (ownVideos.includes(host)) return make();
    const adapter = sdk[host];
    const shared = adapter.rewardedVideoSingle;
    // This host keeps its first video whatever the unit, and would not report a second time that it is loaded.
    const fits = host === 'vo' || (!shared?.isSpent && shared?.data?.adUnitId === options.adUnitId);
    if (shared?.ptRewardedVideo && fits) return shared;
    shared?.destroy();
    adapter.rewardedVideoSingle = make();
    return adapter.rewardedVideoSingle;
  },
});

/** In the first minute this host allows neither banners nor native ads. */
export const oppoWindow = (sdk: Rksdk) => ({
  initAdLimit: (): void => initAdLimit(sdk),

  rksdkCreateBannerAd(options: BannerOptions): Banner | undefined {
    if (!sdk.qg.isAdLimitEnd) return new sdk.units.Banner.qg(options);
    log(' oppo banner广告在一分钟限制内，返回null');
    return undefined;
  },
});

function initAdLimit(sdk: Rksdk): void {
  log('--开启 oppo 定时， 游戏前1min不能出现原生广告和Banner广告');
  sdk.timer.restart('initAdLimit', OPPO_WINDOW_SECONDS, () => {
    sdk.qg.isAdLimitEnd = false;
    log('--结束 oppo 定时');
    if (!sdk.ad.openBannerFlag || !sdk.ad.isBannerShow) return;
    log('开始重新 openBanner');
    sdk.ad.openBanner();
  });
}
