/** Boxes, interstitials and native ads that are loaded before they are wanted. */
import { log } from '../log.ts';
import { json } from '../requests.ts';
import type { Rksdk } from '../rksdk.ts';
import type { Box } from './box.ts';
import { Interstitial } from './interstitial.ts';
import type { NativeAd } from './native-ad.ts';
import type { AdOptions } from './options.ts';

export const noConfiguration = { errMsg: '参数为空' };

interface Preload<U> {
  name: string;
  whenMissing: string;
  target: string;
  idOf(sdk: Rksdk): string;
  create(sdk: Rksdk, options: AdOptions): U | undefined;
  /** Where the unit waits. */
  held: 'preLoadBoxSingle' | 'preLoadInterstitialSingle' | 'preLoadNativeAdSingle';
}

export const preloads = {
  box: {
    name: '盒子广告',
    whenMissing: '盒子广告参数为空,已停止预加载~',
    target: 'preloadBox',
    idOf: sdk => sdk.data.getPtBoxAdId(),
    create: (sdk, options) => sdk.ad.createBoxAd(options),
    held: 'preLoadBoxSingle',
  } satisfies Preload<Box>,
  interstitial: {
    name: '插屏广告',
    whenMissing: '插屏广告参数为空，已停止预加载~',
    target: 'preLoadInterstitial',
    idOf: sdk => sdk.data.getPtInterstitialAdId(),
    create: (sdk, options) => sdk.ad.createInterstitialAd(options),
    held: 'preLoadInterstitialSingle',
  } satisfies Preload<Interstitial>,
  nativeAd: {
    name: '原生广告',
    whenMissing: '原生广告参数为空,已停止预加载~',
    target: 'preloadNativeAd',
    idOf: sdk => sdk.data.getPtNativeAdId(),
    create: (sdk, options) => sdk.ad.createNativeAd(options),
    held: 'preLoadNativeAdSingle',
  } satisfies Preload<NativeAd>,
};

const RETRY_SECONDS = 15;

function retrySeconds(sdk: Rksdk, kind: Preload<unknown>): number {
  if (kind !== preloads.interstitial) return RETRY_SECONDS;
  if (sdk.pt === sdk.vo) return 10;
  return sdk.pt === sdk.mz ? 30 : RETRY_SECONDS;
}

/** One that fails to load is replaced after a pause, for as long as it takes. */
export function preload(sdk: Rksdk, kind: Preload<Box | Interstitial | NativeAd>): void {
  const { name, target, held } = kind;
  const adUnitId = kind.idOf(sdk);
  if (!adUnitId) return log(kind.whenMissing);
  if (kind === preloads.interstitial) log('preloadInterstitial');
  const unit = kind.create(sdk, { adUnitId });
  if (!unit) return;
  unit.onLoadFail(error => {
    const seconds = retrySeconds(sdk, kind);
    log(`${name}预加载失败，${seconds} 秒后再次预加载 err: ${json(error)}`);
    sdk.timer.restart(target, seconds, () => {
      sdk.ad[held]?.destroy();
      sdk.ad[held] = undefined;
      preload(sdk, kind);
    });
  });
  unit.onLoadSuccess(() => {
    sdk.timer.removeTaskByTarget(target);
    log(`${name}预加载成功`);
  });
  if (unit instanceof Interstitial) unit.laterInit();
  unit.load();
  Object.assign(sdk.ad, { [held]: unit });
}

/** Shows the unit that waits, loaded or not: it tells how that ends. */
export function openPreloaded<U extends Box | Interstitial>(
  sdk: Rksdk,
  { idOf, held }: Preload<U>,
  whenMissing: string,
  options: AdOptions = {},
): U | undefined {
  if (!idOf(sdk)) {
    log(whenMissing);
    options.fail?.(noConfiguration);
    return undefined;
  }
  const unit = sdk.ad[held] as U | undefined;
  if (!unit) return undefined;
  listenTo(unit, options);
  unit.show();
  return unit;
}

/** Listeners that are not given leave the earlier ones in their place. */
export function listenTo(unit: Pick<Box, 'onOpenFail' | 'onOpenSuccess' | 'onClose'>, options: AdOptions): void {
  if (options.fail) unit.onOpenFail(options.fail);
  if (options.success) unit.onOpenSuccess(options.success);
  if (options.close) unit.onClose(options.close);
}
