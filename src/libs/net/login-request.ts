/** What each kind of login sends: who the player says they are, and which device they hold. */
import { clock } from '#engine/clock';
import type { HostError, LoginResult } from '../facade/types.ts';
import { vq } from '../facade/vq.ts';
import * as RLog from '../log/r-log.ts';
import { LoginModel, LoginType } from '../model/login-model.ts';
import type { Data, NetError } from './game-server-client.ts';

export interface LoginParams {
  clientCode?: number;
  forceLogin?: boolean;
  appId?: string;
  username?: string;
  password?: string;
}

/** Milliseconds for a host to answer. Some ask the player first, who may have to wait for a code by message. */
const HOST_PATIENCE = 60_000;
export const NO_ANSWER = '登录没有回应';

const refusal = (error: HostError | void): NetError => ({
  errCode: error?.errCode ?? -1,
  errMsg: error?.errMsg || '授权失败',
});

/** The field in which the server expects a host's code. */
function hostCode({ pf, code, anonymousCode }: LoginResult): Data {
  switch (pf) {
    case 'tt':
      return { ttCode: code, ttAnonymousCode: anonymousCode };
    case 'wx':
      return { wxMiniCode: code };
    case 'ks':
      return { ksCode: code };
    case 'hwqg':
      return { hwOpenId: code };
    default:
      return { vqOpenId: code };
  }
}

const hostLogin = (options: Pick<LoginParams, 'forceLogin' | 'appId'> = {}): Promise<LoginResult> =>
  new Promise((success, fail) => {
    clock.setTimeout(() => fail({ errMsg: NO_ANSWER }), HOST_PATIENCE);
    vq.login({ ...options, success, fail });
  });

/** Rejects with the error record for the player when the host refuses. */
async function identity(type: LoginType, params: LoginParams): Promise<Data> {
  const { clientCode, forceLogin, appId, username, password } = params;
  const model = LoginModel.instance;
  switch (type) {
    case LoginType.VQ:
      try {
        return { ...hostCode(await hostLogin({ forceLogin, appId })), clientCode };
      } catch (error) {
        const { errMsg } = refusal(error as HostError | void);
        RLog.error('登录失败,', errMsg);
        throw refusal({ errMsg });
      }
    case LoginType.WX: {
      const authorized = new Promise<{ code?: string }>((success, fail) =>
        vq.authorize({ scope: 'wx', success, fail: error => fail(refusal(error)) }),
      );
      return { wxCode: (await authorized).code, clientCode };
    }
    case LoginType.UID:
      return { uid: model.uid, loginToken: model.loginToken, clientCode };
    case LoginType.CHANNEL:
      return { guest: model.guestOpenId, clientCode };
    case LoginType.GUEST:
      return hostLogin().then(
        ({ code }) => ({ guest: code, clientCode }),
        () => Promise.reject(refusal()),
      );
    case LoginType.ACCOUNT:
      return { username, password };
  }
}

export function deviceFields(): Data {
  const { versionCode, version, mac, ua, brand, model, platform, idfa, oaid, imei, androidId } = vq.getSystemInfoSync();
  const fields = {
    appCode: versionCode ?? 1,
    appVersion: version,
    mac,
    ua,
    device: `${brand}-${model}`,
    channel: vq.getChannel(),
    package: vq.getPackageName(),
  };
  if (platform === 'ios') return { ...fields, idfa, os: 1 };
  if (platform === 'android') return { ...fields, oaid, imei, androidId, os: 0 };
  return { ...fields, os: 2 };
}

export async function loginFields(type: LoginType, params: LoginParams): Promise<Data> {
  return { ...(await identity(type, params)), ...deviceFields() };
}
