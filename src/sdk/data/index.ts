import { callSafely } from '#libs/core/settle';
import type { Fields } from '../host.ts';
import type { Rksdk } from '../rksdk.ts';
import { adConfiguration } from './ad-config.ts';
import { endpoints } from './endpoints.ts';
import { identities, type OpenIds } from './identity.ts';
import { placementPicking } from './placements.ts';
import { shareConfiguration } from './share-config.ts';
import { localStore } from './store.ts';

/** What follows an ad unit from its load to the report of its show. */
export interface AdShowReport {
  ecpm?: number;
  sid?: string | number;
  adPos?: string;
  adSourceType?: string;
}

export interface InitResult extends OpenIds {
  provider?: string;
  error: unknown;
}

/** Hears how the start was received by the publisher. */
export interface InitListener {
  success?(result: InitResult): void;
  fail?(result: InitResult): void;
  complete?(result: InitResult): void;
}

/** What the SDK knows: whose app this is, who plays, and what the publisher's services said. */
export const createData = (sdk: Rksdk) => ({
  /** Key of the active adapter. */
  pt: '',
  appid: '',
  prjid: '',
  appKey: '',
  offerId: '',
  cloudEnv: '',
  onInitObj: undefined as InitListener | undefined,
  onInitOpenidObj: undefined as ((ids: OpenIds) => void) | undefined,
  /** A launch query of the embedding game. */
  mQuery: undefined as Fields | undefined,

  /** Paid orders of earlier runs that the game has not delivered; read on first use. */
  lostOrder: undefined as string[] | undefined,

  /** Shows still to be reported, by kind. */
  adVideoReportCache: null as AdShowReport | null,
  adPlaqueReportCache: null as AdShowReport | null,
  adBannerReportCache: null as AdShowReport | null,

  ...endpoints(sdk.around.settings, sdk.around.platform === 'douyin'),
  ...localStore(sdk.around.storage),
  ...identities(sdk),
  ...adConfiguration(sdk),
  ...placementPicking(sdk),
  ...shareConfiguration(sdk),

  initData(appid: string): void {
    const { data, pt } = sdk;
    callSafely(() => pt?.getLocalIPAddress());
    callSafely(data.initPushData, appid);
    callSafely(data.initShareData, appid);
    callSafely(data.initOpenid);
  },
});
