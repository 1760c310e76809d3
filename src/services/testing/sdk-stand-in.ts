/** A publisher SDK without servers: it records what it is asked and answers a moment later. */
import { deliver } from '../pattern/answers.ts';
import type { PublisherSdk } from '../sdk.ts';
import { Utils } from '../utils.ts';

export interface SdkScript {
  /** 0 watched, 1 closed early, 2 failed; "refused" positions get no answer at all. */
  ads: Record<string, 0 | 1 | 2 | 'refused'>;
  /** How a payment ends; it succeeds when left out. */
  payment?: 'Paysuccess' | 'Payfail' | 'Paycancel';
  /** The remote configuration; none when it cannot be fetched. */
  config?: Record<string, string>;
}

export interface SdkStandIn {
  script: SdkScript;
  /** Names and arguments of all calls that have no result. */
  calls: unknown[][];
}

const later = (receiver: string, callback: string, ...args: unknown[]): void => {
  setTimeout(() => deliver(receiver, callback, ...args));
};
const base64Json = (value: unknown): string => Utils.base64_encode(JSON.stringify(value));

export function installSdkStandIn(script: SdkScript = { ads: {} }): SdkStandIn {
  const calls: unknown[][] = [];
  const record =
    (name: string) =>
    (...args: unknown[]): void => {
      calls.push([name, ...args]);
    };
  const recordAndAnswer =
    (name: string, action: string) =>
    (...args: unknown[]): void => {
      calls.push([name, ...args]);
      later('CoreManager', 'ReportUserDataCallBack', action, 'true', base64Json({ code: 200 }));
    };
  const answerOrder = (kind: string) => (): void =>
    later('PayManager', 'OrderCheckCallBack', `1#${kind}#${base64Json({ code: 200 })}`);
  const answerStorage = (kind: string) => (): void =>
    later('SocialManager', 'InteractiveCallBack', `${kind}#1#${base64Json({ code: 0 })}`);

  const sdk: Pick<PublisherSdk, 'ad' | 'adManager' | 'core' | 'pay' | 'init'> = {
    adManager: {
      openAd(adName) {
        calls.push(['openAd', adName]);
        const adResult = script.ads[adName] ?? 'refused';
        if (adResult === 'refused') return false;
        later('ADManager', 'VideoCallBack', JSON.stringify({ adName, adResult }));
        return true;
      },
      closeAd: record('closeAd'),
      isAdReady: () => true,
      isAdBeOpenInLevel: (_position, level) => level >= 0,
    },
    ad: { bannerReach: () => undefined, onBannerReach() {} },
    core: {
      initGameConfig: () => later('CoreManager', 'GetGameConfigCallBack', script.config ? '0' : '1'),
      getConfigValue: key => script.config?.[key] ?? '',
      useCDKey: code => later('CoreManager', 'CDKeyCallBack', '200', code, ''),
      setUserDataUrl: record('setUserDataUrl'),
      reportUserData: recordAndAnswer('reportUserData', 'update'),
      getUserData: recordAndAnswer('getUserData', 'getinfo'),
      getOpenCode: () => 'open code',
      getUserCode: () => 'user code',
      setServeTimeUrl: record('setServeTimeUrl'),
      getServerTime: () => later('CoreManager', 'DataCallBack', base64Json({ time: 0 })),
      getMiniPushConfig: () => later('CoreManager', 'PushConfigCallBack', '{}'),
      getMailConfig: recordAndAnswer('getMailConfig', 'mail'),
      getBlackConfig: recordAndAnswer('getBlackConfig', 'black'),
      shareAppMessage: record('shareAppMessage'),
      onShareAppMessage: record('onShareAppMessage'),
    },
    pay: {
      getTradeOrder: answerOrder('generate'),
      consumeOrder: answerOrder('consume'),
      queryOrder: answerOrder('query'),
      getLostOrder: answerOrder('shipped'),
      getLostTradeInfoList: () => '',
      clearTradeInfoList: record('clearTradeInfoList'),
      orderPay: (payId, _price, _description, _giftId, _giftType, _levelId, _tokenType, userData) =>
        later('PayManager', 'PayCheckCallBack', String(payId), script.payment ?? 'Paysuccess', userData, 'order'),
    },
    init(...ids) {
      calls.push(['init', ...ids]);
      Object.assign(sdk, afterInit);
    },
  };

  const afterInit: Omit<PublisherSdk, keyof typeof sdk> = {
    tjSendCustomEvent: record('tjSendCustomEvent'),
    tjSendLevelEvent: record('tjSendLevelEvent'),
    tjSendTrackingEvent: record('tjSendTrackingEvent'),
    setSubscribe: recordAndAnswer('setSubscribe', 'subscribe'),
    setGameSystemUrl: record('setGameSystemUrl'),
    gameSystemLogin: recordAndAnswer('gameSystemLogin', 'login'),
    gameSystemQuery: recordAndAnswer('gameSystemQuery', 'login'),
    gameSystemReport: recordAndAnswer('gameSystemReport', 'report'),
    getUserInteractiveStorage: answerStorage('decode'),
    setUserInteractiveStorage: answerStorage('set'),
  };

  globalThis.rksdk = sdk as PublisherSdk;
  return { script, calls };
}
