/** The game's door to ads: it names a position, and hears how the ad there ended. */
import type { AdPlacement } from '../data/ad-config.ts';
import { log } from '../log.ts';
import { json, memberOf } from '../requests.ts';
import type { Rksdk } from '../rksdk.ts';
import { videoOptions } from './ad-api.ts';
import { closeBanner, loadBannerAd, openBanner } from './banner-position.ts';
import { isTooSoon } from './gaps.ts';
import { AdResult, Opening } from './opening.ts';
import type { RewardedVideo } from './rewarded-video.ts';

const BANNER = 'banner';
/** By then a video covers the game: whoever asks for another one has come back from it. */
const COVERED_SECONDS = 10;
const noAnswer = { errMsg: '广告加载超时' };

export const createAdManager = (sdk: Rksdk) => {
  /** Videos that an opening waits for. */
  const inUse = new WeakSet<RewardedVideo>();

  function openVideo(position: string): boolean {
    const placement = sdk.data.getPtRewardedVideoAdPlacement() || undefined;
    const { code, loadmax } = placement ?? {};
    log(`加载RewardedVideo广告 id = ${code} placement = ${json(placement)} loadmax = ${loadmax}`);
    if (!placement || !code) return false;
    // Where all requests share one video, a second one would take it from the first.
    const shared = sdk.pt?.rewardedVideoSingle;
    if (shared && inUse.has(shared)) return false;
    const video = sdk.ad.createRewardedVideoAd(videoOptions(sdk, code));
    if (!video?.ptRewardedVideo) return false;
    inUse.add(video);
    showWhenLoaded(video, new Opening(sdk, position, placement, () => inUse.delete(video)));
    return true;
  }

  /** The video goes before the game hears of it, since the game may ask for the next one at once. */
  function showWhenLoaded(video: RewardedVideo, opening: Opening): void {
    const failToLoad = (error: unknown) => {
      log(`视频加载失败报错 load error = ${json(error)}`);
      video.giveUp(error);
      opening.failedToLoad(error);
    };
    const failToOpen = (error: unknown) => {
      log(`打开失败 = ${json(error)}`);
      video.giveUp(error);
      opening.failedToOpen(error);
      sdk.adManager.loadRewardedVideoAd();
    };
    const show = () => {
      if (opening.isOver) return;
      opening.loaded();
      log('视频加载加载成功');
      sdk.data.adVideoReportCache = opening.report;
      sdk.rkCommonFunc.tjSendCustomEvent('ad_video_show', opening.report);
      video.onError(failToOpen);
      video.onOpenFail(failToOpen);
      video.onOpenSuccess(() => log('打开成功 = '));
      video.onClose(result => {
        video.destroy();
        opening.closed(memberOf(result, 'isEnded') === true ? AdResult.done : AdResult.closedEarly);
      });
      opening.after(COVERED_SECONDS, () => {
        video.isSpent = true;
        inUse.delete(video);
      });
      tryTo(() => video.show(), failToOpen);
    };
    video.onError(failToLoad);
    if (video.isLoaded()) return show();
    opening.limitLoad(() => failToLoad(noAnswer));
    video.onLoad(show);
    if (video.waitsToBeAsked) tryTo(() => video.load(), failToLoad);
  }

  function openInterstitial(position: string): boolean {
    const placement: AdPlacement = sdk.data.getPtInterstitialAdCache() || {};
    const { code } = placement;
    if (!code) {
      log('插屏广告参数为空，已停止加载~');
      return false;
    }
    log(`加载Interstitial广告 id = ${code}`);
    const unit = sdk.ad.createInterstitialAd({ adUnitId: code });
    unit?.laterInit();
    if (!unit?.ptInterstitial) return false;

    const opening = new Opening(sdk, position, placement);
    const failToLoad = (error: unknown) => {
      log(`插屏广告加载失败 err: ${json(error)}`);
      opening.failedToLoad(error);
    };
    const failToOpen = (error: unknown) => {
      log(`rksdk 插屏打开失败 error = ${json(error)}`);
      opening.failedToOpen(error);
      sdk.adManager.loadInterstitialAd();
    };
    opening.limitLoad(() => failToLoad(noAnswer));
    unit.onLoadFail(failToLoad);
    unit.onLoadSuccess(() => {
      // The host may have reported an error before it got the ad after all.
      if (opening.isOver) return unit.destroy();
      opening.loaded();
      log('插屏广告加载成功');
      sdk.data.adPlaqueReportCache = opening.report;
      sdk.rkCommonFunc.tjSendCustomEvent('ad_plaque_show', opening.report);
      unit.onLoadFail(failToOpen);
      unit.onOpenFail(failToOpen);
      unit.onOpenSuccess(() => log('打开成功 = '));
      unit.onClose(() => opening.closed(AdResult.done));
      tryTo(() => unit.show(), failToOpen);
    });
    tryTo(() => unit.load(), failToLoad);
    return true;
  }

  return {
    /**
     * Whether an answer will follow. A refused opening has none, nor has a banner: whoever waits for one would take
     * the answer of the next ad.
     */
    openAd(position: string): boolean {
      if (position === BANNER) {
        openBanner(sdk);
        return false;
      }
      const rule = sdk.data.adPositions[position];
      if (!rule) {
        log('未包含该广告位，请检查广告位是否正确！');
        return false;
      }
      if (sdk.adManager.isInterval(position)) {
        log('打开广告太快，请稍后打开！');
        return false;
      }
      const opensVideo = rule.strategy.includes('video') && openVideo(position);
      const opensInterstitial = rule.strategy.includes('plaque') && openInterstitial(position);
      return opensVideo || opensInterstitial;
    },

    /** Only banners are closed by the game. */
    closeAd(position: string): void {
      if (position === BANNER) closeBanner(sdk);
    },

    isAdReady: (_position: string): boolean => true,

    isAdBeOpenInLevel(position: string, level: number): boolean {
      if (level < 0) return false;
      const { startLv = 0, intervalLv = 0, endLv = 0 } = sdk.data.adPositions[position] ?? {};
      if (startLv > 0 && intervalLv > 0) {
        const isOutside = level < startLv || (endLv > 0 && level > endLv);
        if (isOutside || (level - startLv) % intervalLv !== 0) return false;
      }
      return sdk.adManager.isAdReady(position);
    },

    isInterval: (position: string): boolean => isTooSoon(sdk, position),

    loadBannerAd: (): void => loadBannerAd(sdk),

    // Ads are loaded when they are asked for; these are the places to load them ahead.
    load(): void {
      sdk.adManager.loadRewardedVideoAd();
      sdk.adManager.loadInterstitialAd();
    },
    loadRewardedVideoAd(): void {},
    loadInterstitialAd(): void {},
  };
};

function tryTo(ask: () => unknown, fail: (error: unknown) => void): void {
  try {
    ask();
  } catch (error) {
    fail(error);
  }
}
