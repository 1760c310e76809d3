/** The publisher's services for games: parameters, gift codes, user data, time, mail, block lists, sharing. */
import { parseJson } from '#libs/utils/json';
import type { Fields } from './host.ts';
import { log } from './log.ts';
import { isServed, json, memberOf, postSigned, postValue, textOf, timeText } from './requests.ts';
import type { Rksdk } from './rksdk.ts';
import { pushConfig, shareAppMessage, shareFromMenu } from './share.ts';

const PARAMETERS = 'gameConfig';

interface Answer {
  action: string;
  /** What of the reply the game gets; all of it when left out. */
  part?(reply: unknown): unknown;
  /** For a request that did not get through. */
  failure?: string;
}

/** Asks for something that the game hears about under the name of its action. */
function ask(sdk: Rksdk, url: string | undefined, record: Fields, { action, part, failure = 'null' }: Answer): void {
  postSigned(sdk, url, record, (ok, reply) => {
    const success = ok && isServed(reply);
    const payload = success && part ? part(reply) : reply;
    sdk.answerGame('ReportUserDataCallBack', action, success, ok ? json(payload) : failure);
  });
}

export function setSubscribe(sdk: Rksdk, templateId: unknown, noticeTime: unknown): void {
  const { appid, openid, subscribeUrl } = sdk.data;
  const timestamp = timeText(sdk);
  const template = { template_id: textOf(templateId), openid, notice_time: textOf(noticeTime) };
  ask(sdk, subscribeUrl, { appid, pid: appid, timestamp, ...template }, { action: 'subscribe' });
}

const dataOf = (reply: unknown): unknown => memberOf(reply, 'data');

export const createCore = (sdk: Rksdk) => {
  const { data } = sdk;
  const userRecord = (openid: unknown, more: Fields = {}): Fields => ({
    appid: data.appid,
    prjid: data.prjid,
    openid: textOf(openid),
    chaid: textOf(sdk.pt?.channel),
    ...more,
    timestamp: timeText(sdk),
  });

  return {
    setUserDataUrl(base: string): void {
      data.updateUrl = `${base}/wxxyx/userinfo/update`;
      data.getInfoUrl = `${base}/wxxyx/userinfo/getinfo`;
    },

    reportUserData(openid: unknown, userinfo: unknown): void {
      ask(sdk, data.updateUrl, userRecord(openid, { userinfo: textOf(userinfo) }), { action: 'update' });
    },

    getUserData(openid: unknown): void {
      const part = (reply: unknown) => memberOf(dataOf(reply), 'userInfo');
      ask(sdk, data.getInfoUrl, userRecord(openid), { action: 'getinfo', part, failure: 'fail' });
    },

    getMailConfig(userId?: unknown): void {
      const { appid, openid } = data;
      const record = { userid: userId || openid, lsn: '', pid: appid, appid, idfa: '', timestamp: timeText(sdk) };
      ask(sdk, data.getMailUrl, record, { action: 'mail', part: dataOf });
    },

    getBlackConfig(userId?: unknown): void {
      const { appid, openid } = data;
      const record = { userid: userId || openid, lsn: '', pid: appid, appid, aid: openid, idfa: '' };
      ask(sdk, data.getBlackUrl, { ...record, timestamp: timeText(sdk) }, { action: 'black', part: dataOf });
    },

    /** Fetches the online parameters. They are there to be read when the game hears of it. */
    initGameConfig(version: number): void {
      const { pt, tools } = sdk;
      // Before the start there is nobody to ask for.
      if (!pt) return sdk.answerGame('GetGameConfigCallBack', '1');
      const { appid, prjid, openid } = data;
      const record: Fields = {
        appid,
        channel: data.getItem('customChannel', 'all'),
        versionName: pt.getMiniGameVersion() || 'all',
        prjid,
        platform: textOf(pt.getSystemInfoSync()?.platform),
        timestamp: timeText(sdk),
        ver: `v${version}`,
        imei: openid,
        oaid: openid,
        lsn: openid,
      };
      const pairs = Object.entries(record).map(([name, value]) => `${name}=${value}&`);
      const text = `${pairs.join('')}sign=${tools.genSign(data.appKey, record)}`;
      postValue(sdk.http, data.onLineUrl, tools.base64.encode(text), (ok, reply) => {
        const success = ok && isServed(reply);
        if (success) data.setItem(PARAMETERS, json(dataOf(reply) ?? {}));
        sdk.answerGame('GetGameConfigCallBack', success ? '0' : '1');
      });
    },

    /** As the service sent it, which may also be a number. */
    getConfigValue: (key: string): string =>
      (memberOf(parseJson(data.getItem(PARAMETERS, '')), key) as string | undefined) || '',

    useCDKey(code: unknown): void {
      const { appid, openid } = data;
      const channel = data.getItem('customChannel', 'wx');
      const record = { appid, pid: appid, channel, code: textOf(code), timestamp: timeText(sdk), deviceId: openid };
      postSigned(sdk, data.cdKeyUrl, record, (ok, reply) => {
        log(`useCDKey res = ${json(reply)}`);
        const [status, value, message] = ['code', 'value', 'message'].map(name => textOf(memberOf(reply, name)));
        if (!ok) sdk.answerGame('CDKeyCallBack', '404', '0', '网络问题');
        else sdk.answerGame('CDKeyCallBack', status, isServed(reply) ? value : '0', message);
      });
    },

    getServerTime(): void {
      sdk.http.httpRequest(data.timeStampUrl, '', (ok, time) => {
        log(`ServerTime = ${json(time)}`);
        sdk.answerGame('DataCallBack', ok ? json(time) : '0');
      });
    },
    setServeTimeUrl(url: string): void {
      data.timeStampUrl = url;
    },

    getOpenCode: (): string => textOf(data.openCode),
    getUserCode: (): string => textOf(data.usercode),
    getRkAppId: (): string => textOf(data.appid),
    getChannel: (): string => data.getItem('customChannel', ''),

    shareAppMessage: (strategy: string): void => shareAppMessage(sdk, strategy),
    onShareAppMessage: (strategy: string): void => shareFromMenu(sdk, strategy),
    getMiniPushConfig: (): void => pushConfig(sdk),
  };
};
