/** Shares and pushes, as the publisher's service words them at each start. */
import { callSafely } from '#libs/core/settle';
import { isObject } from '#libs/utils/type-util';
import type { Fields } from '../host.ts';
import { log } from '../log.ts';
import { json, memberOf, textOf } from '../requests.ts';
import type { Rksdk } from '../rksdk.ts';

export interface ShareData {
  /** Shares by strategy. */
  data?: Record<string, Fields[]>;
  shareList?: { title?: string; imageUrl?: string; query?: string }[];
}

export const shareConfiguration = (sdk: Rksdk) => ({
  pushData: undefined as unknown,
  /** By ad position. */
  lateConfig: {} as Record<string, string>,
  shareData: undefined as ShareData | undefined,
  /** Waits for the next answer about pushes. */
  onDataReceivedFunc: undefined as ((answer: unknown) => void) | undefined,

  initPushData(appid: string): void {
    const platform = sdk.pt?.getSystemInfoSync()?.platform;
    log(`platform: ${platform}`);
    const body = `appid=${appid}&platform=${textOf(platform)}&channel=${textOf(sdk.pt?.channel)}`;
    sdk.http.httpRequest(sdk.data.pushUrl, body, (ok, reply) => {
      const { data } = sdk;
      if (ok) {
        data.pushData = reply;
        data.initGameConfigSwitch(reply);
      } else log('pushData 获取失败~');
      const waiting = data.onDataReceivedFunc;
      data.onDataReceivedFunc = undefined;
      callSafely(waiting, ok ? reply : '');
    });
  },

  initGameConfigSwitch(push: unknown): void {
    log('initGameConfigSwitch~');
    const entries = memberOf(memberOf(push, 'gameConfig'), 'late_config');
    if (typeof entries !== 'string') return;
    for (const entry of entries.split(',')) {
      const [position, value] = entry.split(':');
      if (value !== undefined) sdk.data.lateConfig[position] = value;
    }
    log(json(sdk.data.lateConfig));
  },

  getLateTypeByPosition: (position: string): string => sdk.data.lateConfig[position] ?? '',

  initShareData(appid: string): void {
    const body = `appid=${appid}&channel=${sdk.data.getItem('customChannel', 'all')}`;
    sdk.http.httpRequest(sdk.data.shareUrl, body, (ok, reply) => {
      if (ok) sdk.data.shareData = reply as ShareData;
      else log('rksdk.data.shareData 获取失败~');
    });
  },

  getSharePlacement(strategy: string): Fields | undefined {
    const { shareData } = sdk.data;
    const shares = shareData?.data?.[strategy];
    if (!shareData) log('无分享配置数据~');
    else if (!isObject(shareData.data)) log('分享配置数据为空~');
    else if (!shares) log('没有找到对应策略配置，请检查策略名称~');
    return shares?.length ? shares[sdk.tools.randNum(0, shares.length - 1)] : undefined;
  },
});
