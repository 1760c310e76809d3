/** A mini-game host to try the game on: the functions that the SDK relies on, with answers that a test can change. */
import type { Fields, HostAnswers, HostGlobal, HostRequest, LaunchOptions, Scope } from '../host.ts';
import type { HostKey } from '../hosts/keys.ts';
import { type AdHabits, FakeAd } from './fake-ad.ts';

export type PaymentEnding = 'pays' | 'cancels' | 'fails';

export interface FakeHostOptions {
  /** "android", "ios" or "mac". */
  platform: string;
  screen: { width: number; height: number };
  launch: LaunchOptions;
  /** How the player ends a payment. */
  pay(): Promise<PaymentEnding>;
  isSessionValid: boolean;
  ads: AdHabits;
  /** Where requests go; rejects without a connection. */
  send(url: string, body?: string): Promise<unknown>;
  /** The host has taken the money for an order, or for so much of its own currency. */
  paid(payment: { orderId?: unknown; quantity?: unknown }): void;
  /** Milliseconds until the host answers. */
  latency: number;
  /** What the host shows of its own. */
  notice(text: string): void;
}

export type FakeHost = HostGlobal & {
  /** Every ad that was made, the latest last. */
  ads: FakeAd[];
  calls: [name: string, argument: unknown][];
  comeBack(): void;
};

export function createFakeHost(key: HostKey, options: FakeHostOptions): FakeHost {
  const { width, height } = options.screen;
  const screen = { screenWidth: width, screenHeight: height, windowWidth: width, windowHeight: height };
  const ads: FakeAd[] = [];
  const calls: FakeHost['calls'] = [];
  const returns: (() => void)[] = [];

  /** Everything that a host answers comes a moment later, if anybody listens. */
  function answer<Result>(
    answers: HostAnswers<Result> = {},
    isOk = true,
    result = {} as Result,
    error: unknown = {},
  ): void {
    setTimeout(() => {
      if (isOk) answers.success?.(result);
      else answers.fail?.(error);
      answers.complete?.(isOk ? result : error);
    }, options.latency);
  }
  const noted =
    (name: string) =>
    (argument?: unknown): void => {
      calls.push([name, argument]);
    };
  const makes = (kind: string) => (record: Fields) => {
    const ad = new FakeAd(kind, record, { ...options.ads, loadsAlone: options.ads.loadsAlone || key === 'vo' });
    ads.push(ad);
    return ad;
  };

  function request({ url, data, success, fail }: HostRequest): void {
    if (!/^https?:/.test(url ?? '')) return fail?.({ errMsg: 'request:fail invalid url' });
    const body = data && Object.entries(data).map(pair => pair.join('='));
    options.send(url, body?.join('&')).then(
      reply => success?.({ data: reply }),
      error => fail?.({ errMsg: `request:fail ${error}` }),
    );
  }

  const takeMoney = async (payment: Fields & HostAnswers): Promise<void> => {
    const ending = await options.pay();
    if (ending === 'pays') options.paid({ orderId: payment.customId, quantity: payment.buyQuantity });
    answer(payment, ending === 'pays', {}, { errCode: ending === 'cancels' ? 1 : 2 });
  };

  /** What the SDK reaches by name alone, and what the game itself asks of its host. */
  const others = {
    getNetworkType: (answers: HostAnswers) => answer(answers, true, { networkType: 'wifi' }),
    createInsertAd: makes('interstitial'),
    createNativeAd: makes('native'),
    createGamePortalAd: makes('box'),
    onHide: noted('onHide'),
    showShareMenu: noted('showShareMenu'),
    onShareTimeline: noted('onShareTimeline'),
    vibrateShort: noted('vibrateShort'),
    vibrateLong: noted('vibrateLong'),
  };

  return {
    ...others,
    ads,
    calls,
    comeBack: () => {
      for (const listener of returns) listener();
    },

    getProvider: () => (key === 'vo' ? 'VIVO' : 'oppo'),
    canIUse: () => true,
    getSystemInfoSync: () => ({
      ...screen,
      platform: options.platform,
      osType: options.platform,
      system: 'Android 14',
    }),
    getLaunchOptionsSync: () => options.launch,
    getAccountInfoSync: () => ({ miniProgram: { version: '1.2.3', appId: 'host-app' } }),
    getLocalIPAddress: answers => answer(answers, true, { localip: '10.0.0.2' }),
    getGameRecorderManager: () => undefined,

    login: answers => answer(answers, true, { code: 'login-code' }),
    checkSession: answers => answer(answers, options.isSessionValid, {}),
    request,

    createBannerAd: makes('banner'),
    createInterstitialAd: makes('interstitial'),
    createRewardedVideoAd: makes('rewarded'),
    createAppBox: argument => makes('box')(argument as Fields),

    showLoading: noted('showLoading'),
    hideLoading: noted('hideLoading'),
    onShow: listener => void returns.push(listener),
    shareAppMessage(share) {
      calls.push(['shareAppMessage', share]);
      options.notice('分享');
    },
    onShareAppMessage: noted('onShareAppMessage'),
    navigateToMiniProgram(target) {
      calls.push(['navigateToMiniProgram', target]);
      answer(target, true, {});
    },
    navigateToMiniGame: noted('navigateToMiniGame'),
    installShortcut: noted('installShortcut'),
    saveAppToDesktop: noted('saveAppToDesktop'),

    getUserInteractiveStorage: wanted => answer(wanted, true, { encryptedData: 'sealed', iv: 'iv' }),
    setUserCloudStorage: wanted => answer(wanted, true, {}),

    requestMidasPayment: takeMoney,
    requestGamePayment: takeMoney,
    async openCustomerServiceConversation(card) {
      const ending = await options.pay();
      if (ending === 'pays') options.paid({ orderId: card.sessionFrom });
      answer(card, ending !== 'cancels', {}, { errMsg: 'open:fail cancel' });
    },
    cloud: {
      init: noted('cloud.init'),
      callContainer: ({ path, success, fail, complete }) =>
        request({ url: `https://cloud.example${path}`, success, fail, complete }),
    },
  };
}

/** The global objects that such a host brings along. */
export function globalsOf(key: HostKey, host: HostGlobal): Scope {
  const globals: Record<HostKey, Scope> = {
    wx: { wx: host },
    tt: { wx: host, tt: host },
    qq: { qq: host },
    qg: { qg: host },
    vo: { qg: host },
    mz: { qg: host, mz_jsb: {} },
    bd: { swan: host },
    win: {},
  };
  return globals[key];
}
