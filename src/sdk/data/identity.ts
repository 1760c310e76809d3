/** Who the player is: to the publisher, to the host, and on hosts without a login by a number of our own. */
import { callSafely, settleOnce } from '#libs/core/settle';
import { log } from '../log.ts';
import type { Rksdk } from '../rksdk.ts';

export interface OpenIds {
  openid: string;
  ptOpenid: string;
}

const SHORTEST_KEPT_CODE = 3;

/** An identity in digits, short enough to be read out. */
export function openCodeOf(openid: string): string {
  let hash = 0;
  for (let index = 0; index < openid.length; index++) {
    hash = ((hash << 4) + (openid.charCodeAt(index) & 0xff)) | 0;
    const top = hash & 0xf0000000;
    // The shift copies the sign: codes that players already have depend on it.
    if (top) hash = hash ^ (top >> 24) ^ top;
  }
  return String(Math.abs(hash));
}

/** The player's, once the host has told it. Until then one of our own stands in, and never takes its place again. */
export const hostOpenid = (sdk: Rksdk): string => sdk.data.getItem('rksdkPtOpenid', '');

export const identities = (sdk: Rksdk) => ({
  openid: '',
  ptOpenid: '',
  unionid: '',
  openCode: '',
  usercode: '',

  /** Settles who plays, from the store or the host, then reports the start. */
  initOpenid(): void {
    const { data } = sdk;
    const stored = (key: string) => data.getItem(key, '');
    const [openid, ptOpenid, usercode] = ['rksdkOpenid', 'rksdkPtOpenid', 'rksdkUserCode'].map(stored);
    data.unionid = stored('rksdkUnionid') || data.unionid;
    data.usercode = usercode || data.usercode;
    if (openid && usercode) {
      Object.assign(data, { openid, ptOpenid });
      log(`rksdkOpenid=${openid}`);
      data.initOpenCode();
      if (ptOpenid) reportStart(sdk);
      else data.initPtOpenid(() => reportStart(sdk));
      return;
    }
    log(`rksdkOpenid pt =${sdk.pt?.channel}`);
    sdk.pt?.initOpenid(answer => welcome(sdk, answer), true);
  },

  /** Asks the host once more where an identity of our own has stood in so far. */
  meetPlayer(then: (isKnown: boolean) => void): void {
    if (hostOpenid(sdk)) return then(true);
    const first = settleOnce({ success: then });
    // The login of the start may still be answered, and sooner.
    sdk.data.whenKnown = () => first.success(true);
    sdk.pt?.initOpenid(openid => {
      if (hostOpenid(sdk)) welcome(sdk, openid);
      first.success(!!hostOpenid(sdk));
    });
  },
  whenKnown: null as (() => void) | null,
  /** Whose start was reported. */
  welcomed: '',

  initPtOpenid(then?: () => void): void {
    if (sdk.data.getItem('rksdkPtOpenid', '')) return;
    sdk.pt?.initOpenid(ptOpenid => {
      sdk.data.ptOpenid = ptOpenid;
      then?.();
    }, true);
  },

  /** A code that was once given stays, whatever the openid is now. */
  initOpenCode(): void {
    const { data } = sdk;
    const stored = data.getItem('rksdkOpenCode', '');
    if (stored.length >= SHORTEST_KEPT_CODE) data.openCode = stored;
    else {
      data.openCode = data.openid ? openCodeOf(data.openid) : '';
      data.setItem('rksdkOpenCode', data.openCode);
    }
    log(`rk openCode = ${data.openCode}`);
  },

  /** A new identity, made of the device, the time and chance. */
  createLsn(): string {
    const { randNum, md5 } = sdk.tools;
    const device = Object.values(sdk.pt?.getSystemInfoSync() ?? {}).join('');
    if (device) log(device);
    const draws = [0, 1, 2].map(() => randNum(0, 100));
    const lsn = md5([device, sdk.around.clock.now() % 1000, ...draws].join(''));
    log(`createLsn : ${lsn}`);
    return lsn;
  },

  excuteOnInitOpenidCallFun(openid: string, ptOpenid: string): void {
    callSafely(sdk.data.onInitOpenidObj, { openid, ptOpenid });
  },
});

/** Once, though two logins side by side both tell who plays. */
function welcome(sdk: Rksdk, openid: string): void {
  const { data } = sdk;
  if (openid === data.welcomed) return;
  data.welcomed = openid;
  data.openid = openid;
  log(`rksdkOpenid=${openid}`);
  log(`rksdkUserCode=${data.usercode}`);
  data.setItem('rksdkOpenid', openid);
  data.initOpenCode();
  reportStart(sdk);
  if (hostOpenid(sdk)) data.whenKnown?.();
}

/** Once more when the host says late who plays: until then another identity has stood in. */
function reportStart(sdk: Rksdk): void {
  const { tj, track } = sdk;
  tj.loginPost();
  tj.reportInitSdk();
  if (!track.hashMap.length) track.init();
}
