/** What each host does in a way of its own. The pieces that several share are given the host's key. */
import { adFactories, oppoWindow } from '../ads/ad-factories.ts';
import { douyinPayments, wechatPayments } from '../orders/payments.ts';
import type { Rksdk } from '../rksdk.ts';
import { accountSystem } from './account-system.ts';
import { keptDevice, quickGameDevice } from './device.ts';
import * as extras from './extras.ts';
import { douyinStorage, wechatStorage } from './interactive-storage.ts';
import type { HostKey } from './keys.ts';
import { exchangedIdentity, generatedIdentity } from './login.ts';

/** An adapter as it begins. */
export const beginnings: Record<HostKey, object> = {
  qg: { channel: 'oppo', isNativeAdEnable: true, isAdLimitEnd: true },
  qq: { channel: 'qq' },
  tt: { channel: 'tt' },
  win: { channel: 'wechat' },
  wx: { channel: 'wechat' },
  vo: { channel: 'vivo' },
  mz: { channel: 'meizu', isNativeAdEnable: true },
  bd: { channel: 'baidu' },
};

const nothing = (): void => {};

const ownFunctions: Record<HostKey, (sdk: Rksdk) => object> = {
  qg: sdk => ({
    ...generatedIdentity(sdk),
    ...oppoWindow(sdk),
    ...extras.oppoJumps(sdk),
    ...extras.quickGameShortcut(sdk),
  }),
  qq: sdk => ({ ...exchangedIdentity(sdk, 'qq'), ...extras.qqExtras(sdk) }),
  tt: sdk => ({
    ...exchangedIdentity(sdk, 'tt'),
    ...keptDevice(sdk.around.scope, sdk.data, 'tt'),
    ...extras.localIp(sdk, 'tt'),
    ...extras.jumps(sdk, 'tt'),
    ...extras.douyinExtras(sdk),
    ...accountSystem(sdk, 'tt'),
    ...douyinStorage(sdk),
    ...douyinPayments(sdk),
  }),
  win: generatedIdentity,
  wx: sdk => ({
    ...exchangedIdentity(sdk, 'wx'),
    ...keptDevice(sdk.around.scope, sdk.data, 'wx'),
    ...extras.localIp(sdk, 'wx'),
    ...extras.jumps(sdk, 'wx'),
    ...extras.wechatExtras(sdk),
    ...accountSystem(sdk, 'wx'),
    ...wechatStorage(sdk),
    ...wechatPayments(sdk),
  }),
  vo: sdk => ({
    ...generatedIdentity(sdk),
    ...quickGameDevice(sdk.around.scope, device => device.osType),
    ...extras.quickGameShortcut(sdk),
  }),
  mz: sdk => ({
    ...generatedIdentity(sdk),
    ...quickGameDevice(sdk.around.scope, () => 'android'),
    navigateToMiniProgram: nothing,
    installShortcut: nothing,
  }),
  bd: sdk => ({ ...exchangedIdentity(sdk, 'bd'), shareAppMessage: nothing, onShareAppMessage: nothing }),
};

export const functionsOf = (sdk: Rksdk, host: HostKey): object => ({
  getMiniGameVersion: () => '',
  ...adFactories(sdk, host),
  ...ownFunctions[host](sdk),
});
