/** Loading signs, sharing, shortcuts, jumps to other games, and what else a host can do. */
import { callSafely } from '#libs/core/settle';
import type { Fields, HostAd, LaunchOptions } from '../host.ts';
import { log } from '../log.ts';
import { json, textOf } from '../requests.ts';
import type { Rksdk } from '../rksdk.ts';
import { withTemplate } from '../share.ts';

export const loadingSign = (sdk: Rksdk, host: 'wx' | 'tt') => ({
  /** Blocks all touches until `hideLoading`; when the seconds are over, it only says so. */
  showLoading(title: string, seconds: number, onTimeout?: () => void): void {
    callSafely(() => sdk.around.scope[host]?.showLoading({ title, mask: true }));
    sdk.timer.restart('showLoading', seconds, onTimeout);
  },
  hideLoading(): void {
    sdk.timer.removeTaskByTarget('showLoading');
    callSafely(() => sdk.around.scope[host]?.hideLoading());
  },
});

export const localIp = (sdk: Rksdk, host: 'wx' | 'tt') => ({
  getLocalIPAddress(): void {
    const runtime = sdk.around.scope[host];
    const keep = (ip: string) => sdk.data.setItem('local_Ip', ip);
    if (runtime?.canIUse?.('getLocalIPAddress')) runtime.getLocalIPAddress({ success: ({ localip }) => keep(localip) });
    else keep('');
  },
});

export const jumps = (sdk: Rksdk, host: 'wx' | 'tt') => ({
  /** Opens another mini-game, and tells the publisher where the player went. */
  navigateToMiniProgram(
    eventId: string,
    placement: unknown,
    appId: unknown,
    query: string | undefined,
    extraData: unknown,
    envVersion: unknown,
    shortLink?: string,
  ): void {
    const { data, tj, tools } = sdk;
    const target = { label: tj.channel, pushappid: textOf(appId), placement: textOf(placement) };
    tj.reportData('pushClick', eventId, target);
    const launch = query ? `${query}&channel=ht` : '?channel=ht';
    const report = (outcome: 'success' | 'fail' | 'complete') => (result: unknown) =>
      sdk.answerGame('NavigateToMiniProgramCallBack', outcome, json(result));
    sdk.around.scope[host]?.navigateToMiniProgram({
      appId: textOf(appId),
      path: `/pages/index.html${launch}&source_appid=${data.appid}&click_time=${tools.timeStamp()}`,
      extraData,
      envVersion: textOf(envVersion),
      success: report('success'),
      fail: report('fail'),
      complete: report('complete'),
      ...(shortLink && { shortLink }),
    });
  },
});

export const wechatExtras = (sdk: Rksdk) => {
  const { wx } = sdk.around.scope;
  const stage = (name: 'onStart' | 'onRunning' | 'onEnd') => (argument: unknown) => wx?.aldStage?.[name](argument);
  return {
    getMiniGameVersion: (): string => wx?.getAccountInfoSync().miniProgram.version ?? '',
    shareAppMessage: (share: unknown): void => wx?.shareAppMessage(share),
    onShareAppMessage: (provider: () => unknown): void => wx?.onShareAppMessage(provider),
    tjOnStart: stage('onStart'),
    tjOnRunning: stage('onRunning'),
    tjOnEnd: stage('onEnd'),
  };
};

export const douyinExtras = (sdk: Rksdk) => {
  const { tt } = sdk.around.scope;
  return {
    getMiniGameVersion: (): string => tt?.getLaunchOptionsSync()?.extra?.mpVersion ?? '',
    getLaunchOptionsSync(): LaunchOptions | undefined {
      const launch = tt?.getLaunchOptionsSync();
      const { mQuery } = sdk.data;
      return launch && mQuery ? { ...launch, query: { ...mQuery, ...launch.query } as LaunchOptions['query'] } : launch;
    },
    shareAppMessage: (share: Fields): void => tt?.shareAppMessage(withTemplate(share)),
    onShareAppMessage: (provider: () => unknown): void => tt?.onShareAppMessage(provider),
    getGameRecorderManager: (): unknown => tt?.getGameRecorderManager(),
  };
};

export const qqExtras = (sdk: Rksdk) => {
  const { qq } = sdk.around.scope;
  /** One of the publisher's own shares, for callers that bring none. */
  function anyShare(): Fields | undefined {
    const shares = sdk.data.shareData?.shareList ?? [];
    if (!shares.length) {
      log('默认分享配置无数据，传入参数不能为空~');
      return undefined;
    }
    const { title, imageUrl, query } = shares[sdk.tools.randNum(0, shares.length - 1)];
    return { title, imageUrl, query };
  }
  return {
    shareAppMessage(share: unknown = anyShare()): void {
      if (share) qq?.shareAppMessage(share);
    },
    onShareAppMessage(provider: (() => unknown) | undefined = anyShare() && anyShare): void {
      if (provider) qq?.onShareAppMessage(provider);
    },
    installShortcut: (argument: unknown): void => qq?.saveAppToDesktop(argument),
    createAppBox: (options: unknown): HostAd | undefined => qq?.createAppBox(options),
  };
};

export const quickGameShortcut = (sdk: Rksdk) => ({
  installShortcut: (argument: unknown): void => sdk.around.scope.qg?.installShortcut(argument),
});

export const oppoJumps = (sdk: Rksdk) => ({
  navigateToMiniProgram(target: Fields): void {
    target.pkgName = target.appId;
    sdk.qg.navigateToMiniGame(target);
  },
  navigateToMiniGame: (target: unknown): void => sdk.around.scope.qg?.navigateToMiniGame(target),
});
