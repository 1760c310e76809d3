/** One host as the SDK sees it: its own way of doing things, and for the rest a road to the host's functions. */
import type { UnitClasses } from './ads/host-units.ts';
import type { AdOptions, BannerOptions } from './ads/options.ts';
import type { CommonFunctions } from './analytics/common-functions.ts';
import type { DeviceRecord, Fields, HostAnswers, LaunchOptions } from './host.ts';
import type { HostKey } from './hosts/keys.ts';
import type { OrderInfo, PayHandler } from './orders/order-book.ts';

type Unit<Kind extends keyof UnitClasses> = InstanceType<UnitClasses[Kind][HostKey]>;

export interface Adapter extends Omit<CommonFunctions, 'initOpenid'> {
  /** The host's name in ad data, analytics and the login. */
  channel: string;
  /** The same, once it is the active one. */
  provider?: string;
  isNativeAdEnable?: boolean;
  /** The first minute, in which one host allows no banners and native ads. */
  isAdLimitEnd?: boolean;
  /** The one video of hosts that share it. */
  rewardedVideoSingle?: Unit<'RewardedVideo'>;

  /** The host's functions as they were when the SDK was defined. */
  IFS: Fields;
  callFunc(name: string, argument?: unknown): unknown;

  initOpenid(callback: (openid: string) => void, useFallback?: boolean): void;
  getSystemInfoSync(): DeviceRecord | undefined;
  getLaunchOptionsSync(): LaunchOptions | undefined;
  getMiniGameVersion(): string;
  getLocalIPAddress(): void;
  getNetworkType(answers: HostAnswers<{ networkType: string }>): void;
  login(answers: HostAnswers<{ code: string }> & { force?: boolean }): void;

  initAd(): void;
  rksdkCreateBannerAd(options: BannerOptions): Unit<'Banner'> | undefined;
  rksdkCreateBoxAd(options: AdOptions): Unit<'Box'>;
  rksdkCreateInterstitialAd(options: AdOptions): Unit<'Interstitial'> | undefined;
  rksdkCreateNativeAd(options: AdOptions): Unit<'NativeAd'>;
  rksdkCreateRewardedVideoAd(options: AdOptions): Unit<'RewardedVideo'>;

  shareAppMessage(share: Fields): void;
  onShareAppMessage(provider: () => unknown): void;
  navigateToMiniGame(target: unknown): void;
  showLoading(title: string, seconds: number, onTimeout?: () => void): void;
  hideLoading(): void;

  pay(info: OrderInfo, offerId: string, price: unknown, env: number, handler: PayHandler): void;
  virtual_pay(info: OrderInfo, handler: PayHandler): void;
  consume_order(info: OrderInfo, handler: PayHandler): void;
  cloudInit(env: string, traceUser: boolean): void;
  checkOrderIds(): void;

  setGameSystemUrl(base: string): void;
  gameSystemLogin(...values: unknown[]): void;
  gameSystemQuery(loginId: unknown): void;
  gameSystemReport(loginId: unknown, ...values: unknown[]): void;
  getUserInteractiveStorage(keyList: string): void;
  setUserInteractiveStorage(keyValueList: string): void;
}
