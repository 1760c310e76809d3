/** Ads kind by kind, as the active host makes them. */
import { callSafely } from '#libs/core/settle';
import { log } from '../log.ts';
import type { Rksdk } from '../rksdk.ts';
import type { Banner } from './banner.ts';
import type { Box } from './box.ts';
import { plannedReach } from './host-banners.ts';
import type { Interstitial } from './interstitial.ts';
import type { NativeAd } from './native-ad.ts';
import type { AdOptions, BannerOptions } from './options.ts';
import { listenTo, noConfiguration, openPreloaded, preload, preloads } from './preload.ts';
import type { RewardedVideo } from './rewarded-video.ts';

export const createAdApi = (sdk: Rksdk) => ({
  /** The banner that was opened last. */
  showBanner: undefined as Banner | undefined,
  /** Whether one was ever asked for, and whether banners are wanted on the screen. */
  openBannerFlag: false,
  isBannerShow: true,
  /** Part of the screen's height that the last banner took of the lower edge, once the host has told. */
  toldBannerReach: undefined as number | undefined,
  onBannerReach: () => {},
  preLoadBoxSingle: undefined as Box | undefined,
  preLoadInterstitialSingle: undefined as Interstitial | undefined,
  preLoadNativeAdSingle: undefined as NativeAd | undefined,

  initAd: (): void => sdk.pt?.initAd(),

  createBannerAd: (options: BannerOptions): Banner | undefined => sdk.pt?.rksdkCreateBannerAd(options),
  createBoxAd: (options: AdOptions): Box | undefined => sdk.pt?.rksdkCreateBoxAd(options),
  createInterstitialAd: (options: AdOptions): Interstitial | undefined => sdk.pt?.rksdkCreateInterstitialAd(options),
  createNativeAd: (options: AdOptions): NativeAd | undefined => sdk.pt?.rksdkCreateNativeAd(options),
  createRewardedVideoAd: (options: AdOptions): RewardedVideo | undefined => sdk.pt?.rksdkCreateRewardedVideoAd(options),

  openBanner(options: BannerOptions = {}): Banner | undefined {
    const { ad, data } = sdk;
    ad.openBannerFlag = true;
    if (!data.getPtBannerAdId()) {
      log('banner参数为空! ');
      options.fail?.(noConfiguration);
      return undefined;
    }
    options.adUnitId ??= data.getPtBannerAdId();
    if (sdk.pt === sdk.bd) options.appSid = data.getPtBannerAdSidId();
    ad.destroyBanner();
    const banner = ad.createBannerAd(options);
    if (!banner) return undefined;
    if (options.fail) banner.onOpenFail(options.fail);
    if (options.success) banner.onOpenSuccess(options.success);
    ad.showBanner = banner;
    return banner;
  },

  /** What part of the screen's height to keep free for a banner; unknown where the host alone decides. */
  bannerReach: (): number | undefined => sdk.ad.toldBannerReach ?? plannedReach(sdk),
  setBannerReach(reach: number | undefined): void {
    sdk.ad.toldBannerReach = reach;
    callSafely(sdk.ad.onBannerReach);
  },

  /** On one host the old banner stays, and the host puts the next one in its place. */
  destroyBanner(): void {
    if (!sdk.ad.showBanner || sdk.pt === sdk.mz) return;
    sdk.ad.showBanner.destroy();
    sdk.ad.showBanner = undefined;
  },

  preloadBox: (): void => preload(sdk, preloads.box),
  preloadInterstitial: (): void => preload(sdk, preloads.interstitial),
  preloadNativeAd: (): void => preload(sdk, preloads.nativeAd),

  openBoxAd: (options?: AdOptions): Box | undefined => openPreloaded(sdk, preloads.box, '盒子广告参数为空! ', options),
  openInterstitial: (options?: AdOptions): Interstitial | undefined =>
    openPreloaded(sdk, preloads.interstitial, '插屏广告参数为空', options),
  destroyInterstitial(): void {},

  getNativeAd(): NativeAd | undefined {
    const unit = sdk.ad.preLoadNativeAdSingle;
    if (!sdk.data.getPtNativeAdId()) {
      log('原生广告参数为空! 请检查参数');
      return undefined;
    }
    if (!unit?.isLoaded()) return undefined;
    if (!sdk.pt?.isAdLimitEnd) return unit;
    log(' oppo 原生广告在一分钟限制内，返回null');
    return undefined;
  },

  openRewardedVideo(options: AdOptions = {}): RewardedVideo | undefined {
    const { ad, data } = sdk;
    const adUnitId = data.getPtRewardedVideoAdId();
    if (!adUnitId) {
      log('视频参数为空! ');
      options.fail?.(noConfiguration);
      return undefined;
    }
    const video = ad.createRewardedVideoAd(videoOptions(sdk, adUnitId));
    if (!video) return undefined;
    listenTo(video, options);
    video.show();
    // Without a host nothing is shown, and everything counts as watched.
    if (sdk.pt === sdk.win) options.close?.({ isEnded: true });
    return video;
  },
});

export const videoOptions = (sdk: Rksdk, adUnitId: string): AdOptions =>
  sdk.pt === sdk.bd ? { adUnitId, appSid: sdk.data.getPtRewardedVideoAdSidId() } : { adUnitId };

/** The switches that only the SDK object itself has. */
export const bannerSwitches = (sdk: Rksdk) => ({
  hideBanner(): void {
    sdk.ad.isBannerShow = false;
    sdk.ad.showBanner?.hide();
  },
  showBanner(): void {
    const { ad, pt, qg } = sdk;
    ad.isBannerShow = true;
    if (ad.showBanner) ad.showBanner.showDr();
    else if (pt === qg && ad.openBannerFlag && !qg.isAdLimitEnd) ad.openBanner();
  },
  hideInterstitial(): void {},
  showInterstitial(): void {},
  isRewardedVideoLoaded: (): boolean => sdk.pt?.rewardedVideoSingle?.isLoaded() ?? false,
});
