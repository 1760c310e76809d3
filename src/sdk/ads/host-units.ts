/** The ad units of each host: which of its functions makes the ad, with what record, and what is odd about the unit. */
import { extend, type Instance } from '../class.ts';
import { type Fields, type HostAd, unheard } from '../host.ts';
import { type HostKey, hostKeys } from '../hosts/keys.ts';
import { log } from '../log.ts';
import { json } from '../requests.ts';
import type { Rksdk } from '../rksdk.ts';
import type { AdUnit } from './ad-unit.ts';
import { Banner } from './banner.ts';
import { Box } from './box.ts';
import { bannerClasses, HostBannerUnit } from './host-banners.ts';
import { Interstitial } from './interstitial.ts';
import { NativeAd } from './native-ad.ts';
import * as odd from './odd-units.ts';
import type { AdOptions, BannerOptions } from './options.ts';
import { RewardedVideo } from './rewarded-video.ts';

type Unit = AdUnit & { ctor(ad?: HostAd): void };
type UnitClass<U> = new (sdk: Rksdk) => U;

interface Row<U> {
  /** The host's function that makes its ad; without one the unit never has any. */
  maker?: string;
  /** Called on the host's global object as it is now, where plugins may have wrapped it; else as it was at first. */
  isDirect?: boolean;
  /** A class other than the kind's own. */
  oddity?: UnitClass<U>;
  /** The host's ad is told to load as soon as it is made. */
  loadsAtOnce?: boolean;
}

interface Kind<U> {
  plain: UnitClass<U>;
  withoutOptions: string;
  /** Where the unit keeps the record that the host's ad is made from. */
  record: string;
  /** What the log says of its loads, until somebody else listens. */
  logName?: string;
  hosts: Partial<Record<HostKey, Row<U>>>;
}

const boxes: Kind<Box> = {
  plain: Box,
  withoutOptions: '创建盒子广告参数不要为空!',
  record: 'boxData',
  hosts: { qg: { maker: 'createGamePortalAd' }, qq: { maker: 'createAppBox' } },
};

const interstitials: Kind<Interstitial> = {
  plain: Interstitial,
  withoutOptions: '创建插屏参数不要为空!',
  record: 'interstitialData',
  logName: 'interstitial',
  hosts: {
    qg: { maker: 'createInsertAd', oddity: odd.OneTryInterstitial },
    mz: { maker: 'createInsertAd', oddity: odd.OneTryInterstitial },
    vo: { maker: 'createInterstitialAd', oddity: odd.VivoInterstitial },
    wx: { maker: 'createInterstitialAd', isDirect: true, oddity: odd.WaitingInterstitial },
    qq: { maker: 'createInterstitialAd' },
    tt: { maker: 'createInterstitialAd' },
  },
};

const nativeAds: Kind<NativeAd> = {
  plain: NativeAd,
  withoutOptions: '创建原生广告参数不要为空!',
  record: 'nativeAdData',
  hosts: {
    qg: { maker: 'createNativeAd' },
    vo: { maker: 'createNativeAd', oddity: odd.VivoNativeAd },
    win: { oddity: odd.SampleNativeAd },
  },
};

const maker = 'createRewardedVideoAd';
const rewardedVideos: Kind<RewardedVideo> = {
  plain: RewardedVideo,
  withoutOptions: '创建视频参数不要为空!',
  record: 'rewardedVideoData',
  logName: 'rewardedVideo',
  hosts: {
    qg: { maker, oddity: odd.QuickGameVideo, loadsAtOnce: true },
    vo: { maker, oddity: odd.VivoVideo },
    mz: { maker, oddity: odd.QuickGameVideo, loadsAtOnce: true },
    wx: { maker, isDirect: true, loadsAtOnce: true },
    qq: { maker, loadsAtOnce: true },
    tt: { maker, isDirect: true },
    bd: { maker, loadsAtOnce: true },
  },
};

function recordFor(host: HostKey, kind: object, { adUnitId, appSid }: AdOptions): Fields {
  const coversScreen = kind === interstitials || kind === rewardedVideos;
  return {
    ...(adUnitId !== undefined && { [host === 'vo' ? 'posId' : 'adUnitId']: adUnitId }),
    ...(host === 'wx' && coversScreen && { multiton: true }),
    ...(host === 'bd' && kind === rewardedVideos && appSid !== undefined && { appSid }),
  };
}

function build<U extends Unit>(
  sdk: Rksdk,
  host: HostKey,
  kind: Kind<U>,
  unit: U,
  begin: U['ctor'],
  options?: AdOptions,
): void {
  if (!options) return log(kind.withoutOptions);
  const row = kind.hosts[host] ?? {};
  const record = recordFor(host, kind, options);
  Object.assign(unit, { [kind.record]: record });
  // Videos take their listeners later, since most hosts share one.
  if (unit instanceof RewardedVideo) unit.data = options;
  else {
    unit.onOpenFail(options.fail);
    unit.onOpenSuccess(options.success);
    unit.onClose(options.close);
  }
  const make = () => {
    if (unit instanceof Box && row.maker) log(`createAppBox : ${options.adUnitId}`);
    const ad = hostAd(sdk, host, row, record);
    begin.call(unit, ad);
    if (!ad) return unit instanceof Box && host === 'qg' ? explainMissingBox(sdk) : undefined;
    logLoads(unit, kind.logName);
    if (row.loadsAtOnce) unheard(ad.load?.());
  };
  if (unit instanceof odd.VivoInterstitial) unit.make = make;
  else make();
}

type Maker = (record: Fields) => HostAd | undefined;

function hostAd(sdk: Rksdk, host: HostKey, { maker, isDirect }: Row<unknown>, record: Fields): HostAd | undefined {
  if (!maker) return undefined;
  if (!isDirect) return sdk[host].callFunc(maker, record) as HostAd | undefined;
  const runtime: object | undefined = sdk.around.scope[host as 'wx' | 'tt'];
  return (runtime as Record<string, Maker> | undefined)?.[maker]?.(record);
}

function logLoads(unit: AdUnit, logName?: string): void {
  if (unit instanceof Box) {
    unit.onLoadFail(error => log(`boxAd load error${json(error)}`));
    unit.onLoadSuccess(() => log('boxAd load succed'));
  } else if (logName) {
    unit.onError(error => log(`${logName} load error${json(error)}`));
    unit.onLoad(() => log(`${logName} load succed`));
  }
}

/** The release of the host from which on there are boxes. */
const FIRST_WITH_BOXES = 1076;

function explainMissingBox({ pt }: Rksdk): void {
  log('AppBox创建失败 ');
  const version = pt?.getSystemInfoSync()?.platformVersionCode;
  if (Number(version) < FIRST_WITH_BOXES) log('快应用平台版本号低于1076，暂不支持互推盒子相关 API');
}

type Published<U, Given> = (new (given?: Given) => U) & { extend: typeof extend };

/** Open to games, which make units and further classes without the SDK at hand. */
const published = <U extends object>(sdk: Rksdk, Unit: UnitClass<U>) =>
  class extends (Unit as UnitClass<object>) {
    static readonly extend = extend;

    constructor(...given: unknown[]) {
      super(sdk);
      // By now all fields of the unit stand.
      (this as Instance).ctor?.(...given);
    }
  } as unknown as Published<U, HostAd>;

/** Each takes an ad of the host. */
export const createKindClasses = (sdk: Rksdk) => ({
  Banner: published(sdk, Banner),
  Box: published(sdk, Box),
  Interstitial: published(sdk, Interstitial),
  NativeAd: published(sdk, NativeAd),
  RewardedVideo: published(sdk, RewardedVideo),
});
export type KindClasses = ReturnType<typeof createKindClasses>;

type HostClasses<U, Options = AdOptions> = Record<HostKey, Published<U, Options>>;

/** Each has the host make its ad. */
export function createUnitClasses(sdk: Rksdk) {
  const forHosts = <C>(classFor: (host: HostKey) => unknown) =>
    Object.fromEntries(hostKeys.map(host => [host, classFor(host)])) as Record<HostKey, C>;

  const ofKind = <U extends Unit>(kind: Kind<U>): HostClasses<U> =>
    forHosts(host =>
      published(sdk, kind.hosts[host]?.oddity ?? kind.plain).extend({
        ctor(options?: AdOptions) {
          build(sdk, host, kind, this as U, this._super, options);
        },
      }),
    );

  return {
    Banner: forHosts<Published<HostBannerUnit, BannerOptions>>(host =>
      published(sdk, bannerClasses[host] ?? HostBannerUnit).extend({
        ctor(options?: BannerOptions) {
          this.build(host, options);
        },
      }),
    ),
    Box: ofKind(boxes),
    Interstitial: ofKind(interstitials),
    NativeAd: ofKind(nativeAds),
    RewardedVideo: ofKind(rewardedVideos),
  };
}
export type UnitClasses = ReturnType<typeof createUnitClasses>;
