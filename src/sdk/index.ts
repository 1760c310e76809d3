import type { Adapter } from './adapter.ts';
import type { KindClasses } from './ads/host-units.ts';
import { Rksdk } from './rksdk.ts';
import { realSurroundings } from './surroundings.ts';

export type { Banner } from './ads/banner.ts';
export type { Box } from './ads/box.ts';
export type { Interstitial } from './ads/interstitial.ts';
export type { NativeAd } from './ads/native-ad.ts';
export type { AdOptions, BannerOptions } from './ads/options.ts';
export type { RewardedVideo } from './ads/rewarded-video.ts';
export type { AdConfig } from './data/ad-config.ts';
export type { OpenIds } from './data/identity.ts';
export type { InitListener, InitResult } from './data/index.ts';
export type { SdkSettings } from './settings.ts';
export type { Surroundings } from './surroundings.ts';

/** The host's functions stand on the object from the start on. */
export type StartedSdk = Rksdk & KindClasses & Omit<Adapter, keyof Rksdk>;

/** Defines the SDK. The host's global object has to be complete by then. */
export const defineSdk = (around = realSurroundings()): StartedSdk => new Rksdk(around) as StartedSdk;
