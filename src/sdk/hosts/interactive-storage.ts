/** The few values that a host keeps for each player, to be seen by friends. Each call is answered once. */
import { log as tell } from '#engine/log';
import { masked } from '#libs/log/masked';
import { parseJson } from '#libs/utils/json';
import { askHost } from '../ask-host.ts';
import type { Fields } from '../host.ts';
import { log } from '../log.ts';
import { encoded, json, memberOf, postSigned, postValue, signed, textOf, timeText } from '../requests.ts';
import type { Rksdk } from '../rksdk.ts';
import { loginAgain } from './login.ts';

type Kind = 'decode' | 'set';
/** 1 done, 0 refused, -1 not got through. */
type Status = 1 | 0 | -1;

const LOGIN_EXPIRED = 401;

const answering = (sdk: Rksdk) => ({
  InteractiveCallBack: (method: 'InteractiveCallBack', kind: Kind, status: Status, payload: unknown): void =>
    sdk.answerGame(method, kind, String(status), json(payload)),
});

/** Runs the work in a valid session of the host, after a new login if need be. */
function inSession(sdk: Rksdk, host: 'wx' | 'tt', work: () => void, fail: (error: unknown) => void): void {
  const answers = {
    success() {
      log('session_key 未过期，并且在本生命周期一直有效');
      work();
    },
    fail() {
      log('session_key 已经失效，需要重新执行登录流程');
      loginAgain(sdk, host, { success: work, expired: () => fail(null), fail });
    },
  };
  askHost(sdk.timer, answers, settle => sdk.around.scope[host]?.checkSession(settle));
}

export function wechatStorage(sdk: Rksdk) {
  const { data } = sdk;
  const { InteractiveCallBack } = answering(sdk);
  const answer = (kind: Kind, status: Status, payload: unknown) =>
    InteractiveCallBack('InteractiveCallBack', kind, status, payload);

  function write(list: string, timestamp: string, done: (code: unknown, reply: unknown) => void): void {
    const record = { appid: data.appid, openid: data.openid, kv_list: sdk.tools.base64.encode(list), timestamp };
    const text = encoded(signed(data.appKey, record));
    log(`jsonStr = ${masked(text)}`);
    postValue(sdk.http, data.setStorageUrl, text, (ok, reply) => {
      if (ok) done(memberOf(reply, 'code'), reply);
      else answer('set', -1, null);
    });
  }

  /** The service goes by its own time. */
  function askTime(done: (time: string | undefined) => void): void {
    sdk.http.httpRequest(data.timeStampUrl, '', (ok, time) => {
      log(`ServerTime = ${json(time)}`);
      done(ok ? json(time) : undefined);
    });
  }

  const storage = {
    getUserInteractiveStorage(keyListText: string): void {
      const failAs = (name: 'ret' | 'res') => (error: unknown) => {
        log(`fail ${name} = ${json(error)}`);
        answer('decode', -1, null);
      };
      const success = (result: Fields) => {
        log(`success ret = ${masked(json(result))}`);
        storage.decodeInteractiveData(result.encryptedData, result.iv);
      };
      const read = () =>
        askHost(sdk.timer, { success, fail: failAs('ret') }, settle =>
          sdk.around.scope.wx?.getUserInteractiveStorage({ keyList: parseJson(keyListText), ...settle }),
        );
      inSession(sdk, 'wx', read, failAs('res'));
    },

    decodeInteractiveData(encryptedData: unknown, iv: unknown): void {
      const { appid, openid } = data;
      const sealed = { encryptedData: textOf(encryptedData), iv: textOf(iv) };
      postSigned(sdk, data.getStorageUrl, { appid, openid, ...sealed, timestamp: timeText(sdk) }, (ok, reply) => {
        if (ok) answer('decode', memberOf(reply, 'code') ? 0 : 1, reply);
        else answer('decode', -1, null);
      });
    },

    setUserInteractiveStorage(listText: string): void {
      inSession(
        sdk,
        'wx',
        () => storage.requestSetUserInteractiveStorage(listText),
        error => answer('set', -1, error),
      );
    },

    requestSetUserInteractiveStorage(listText: string): void {
      askTime(time => {
        if (time === undefined) {
          log('获取服务器时间失败');
          return answer('set', -1, null);
        }
        write(listText, time, (code, reply) => {
          if (code !== LOGIN_EXPIRED) return answer('set', code === 0 ? 1 : 0, reply);
          loginAgain(sdk, 'wx', {
            success: () => storage.requestSetUserInteractiveStorageAgain(listText),
            expired: () => answer('set', -1, null),
            fail: () => answer('set', -1, reply),
          });
        });
      });
    },

    /** The last try: any refusal counts, and without the server's time the device's has to do. */
    requestSetUserInteractiveStorageAgain(listText: string): void {
      const ownTime = timeText(sdk);
      askTime((time = ownTime) => write(listText, time, (code, reply) => answer('set', code === 0 ? 1 : 0, reply)));
    },
  };
  return { InteractiveCallBack, ...storage };
}

export function douyinStorage(sdk: Rksdk) {
  const { InteractiveCallBack } = answering(sdk);
  const answer = (kind: Kind, status: Status, payload: unknown) =>
    InteractiveCallBack('InteractiveCallBack', kind, status, payload);
  return {
    InteractiveCallBack,

    /** Only the host's own ranking page may read them. */
    getUserInteractiveStorage(): void {
      tell('抖音不支持获取去用户托管数据，请在开放数据域获取.');
      answer('decode', 0, '');
    },

    setUserInteractiveStorage(listText: string): void {
      const answers = {
        success: (result: Fields) => answer('set', 1, result),
        fail: (error: unknown) => answer('set', 0, error),
      };
      const write = () =>
        askHost(sdk.timer, answers, settle =>
          sdk.around.scope.tt?.setUserCloudStorage({ KVDataList: parseJson(listText), ...settle }),
        );
      inSession(sdk, 'tt', write, error => answer('set', -1, error));
    },
  };
}
