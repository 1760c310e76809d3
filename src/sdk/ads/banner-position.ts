/** The game's one banner: of several placements the first that loads is shown, until the game closes it. */
import { UNSET } from '../data/ad-config.ts';
import { log } from '../log.ts';
import { json } from '../requests.ts';
import type { Rksdk } from '../rksdk.ts';
import type { Banner } from './banner.ts';

const RETRY_SECONDS = 15;
const RETRY = 'bannerErrorReLoad';

/** By SDK: the banner on its way, so that it can be closed before it is there. */
const loading = new WeakMap<Rksdk, Banner>();

export function openBanner(sdk: Rksdk): void {
  if (sdk.ad.showBanner) sdk.ad.showBanner.showDr();
  else if (!loading.has(sdk)) loadBannerAd(sdk);
}

export function closeBanner(sdk: Rksdk): void {
  sdk.timer.removeTaskByTarget(RETRY);
  loading.get(sdk)?.destroy();
  loading.delete(sdk);
  sdk.ad.showBanner?.destroy();
  sdk.ad.showBanner = undefined;
}

export function loadBannerAd(sdk: Rksdk): void {
  const { data, timer } = sdk;
  // Whoever asks before the pause is over takes the place of the try that waits.
  timer.removeTaskByTarget(RETRY);
  const placement = data.getPtBannerAdCache();
  if (!placement || placement.code === '') return log('Banner广告参数为空，已停止加载~');
  log(`加载Banner广告 id = ${json(placement)}`);
  const { code, ecpm, sid, type } = placement;
  if (!code) return;
  const banner = sdk.ad.createBannerAd({ adUnitId: code, adIntervals: lifeOf(sdk, type) });
  if (!banner?.ptBanner) return banner?.destroy();
  loading.set(sdk, banner);

  banner.onError(error => {
    log(`Banner广告加载失败，15秒后再次加载 err: ${json(error)}`);
    banner.destroy();
    loading.delete(sdk);
    if (sdk.ad.showBanner === banner) sdk.ad.showBanner = undefined;
    if (data.bannerConfig?.placements.length) {
      log('banner 数据不为空继续加载');
      return loadBannerAd(sdk);
    }
    log('banner 所有源加载失败开启定时，再加载');
    timer.restart(RETRY, RETRY_SECONDS, () => loadBannerAd(sdk));
  });
  banner.onLoad(() => {
    log('banner 广告加载成功');
    const report = { ecpm, sid, adPos: type, adSourceType: type };
    data.adBannerReportCache = report;
    sdk.rkCommonFunc.tjSendCustomEvent('ad_banner_show', report);
    loading.delete(sdk);
    sdk.ad.showBanner = banner;
  });
}

/** Seconds until the banner is replaced; undefined leaves it to the host. */
function lifeOf(sdk: Rksdk, type = ''): number | undefined {
  const { adPositions, adData, adConfig } = sdk.data;
  const name = adPositions[type]?.strategy;
  let life: number | undefined = UNSET;
  if (name) log(`加载Banner广告 strategyName = ${name}`);
  if (name?.includes('banner')) life = adData?.[sdk.pt?.channel ?? '']?.get(name)?.interval ?? UNSET;
  if (life === UNSET && typeof adConfig === 'object' && adConfig.limit) life = adConfig.limit.banner;
  log(`加载Banner广告 adIntervals = ${life}`);
  return life === UNSET ? undefined : life;
}
