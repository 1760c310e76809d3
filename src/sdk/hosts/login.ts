/** Who the player is on the host: its login gives a code, the publisher's service the identity behind it. */
import { callSafely } from '#libs/core/settle';
import { masked } from '#libs/log/masked';
import { askHost } from '../ask-host.ts';
import { hostOpenid } from '../data/identity.ts';
import { log } from '../log.ts';
import { json, memberOf, textOf } from '../requests.ts';
import type { Rksdk } from '../rksdk.ts';
import type { HostKey } from './keys.ts';

type IdentityListener = (openid: string) => void;

/** Hosts without a login: every start brings a new identity. */
export const generatedIdentity = (sdk: Rksdk) => ({
  initOpenid: (callback?: IdentityListener): void => callSafely(callback, sdk.data.createLsn()),
});

/** The fields of the exchange, in their order. */
function exchangeBody(sdk: Rksdk, host: HostKey, code: string): string {
  const { appid } = sdk.data;
  const { channel, getSystemInfoSync } = sdk[host];
  const fields: Record<string, string> = { js_code: code };
  if (knowsUnion(host)) fields.appid = appid;
  if (host !== 'tt') fields.pid = appid;
  fields.channel = channel;
  if (knowsUnion(host)) fields.platform = textOf(getSystemInfoSync()?.platform);
  return Object.entries(fields)
    .map(pair => pair.join('='))
    .join('&');
}

/** On these hosts the service also knows the player across apps. */
const knowsUnion = (host: HostKey): boolean => host === 'wx' || host === 'tt';

export const exchangedIdentity = (sdk: Rksdk, host: HostKey) => ({
  /** Where the host is so slow that another identity had to do, the callback hears of the player's own as well. */
  initOpenid(callback?: IdentityListener, useFallback = false): void {
    const { data } = sdk;
    const exchange =
      (whenRefused: () => void) =>
      ({ code }: { code: string }): void =>
        sdk.http.httpRequest(data.loginUrl, exchangeBody(sdk, host, code), (ok, reply) => {
          if (!ok || !memberOf(reply, 'openid')) return whenRefused();
          log(`initOpenid = ${masked(json(reply))}`);
          keepIdentity(sdk, host, reply);
          callSafely(callback, data.ptOpenid);
        });
    const answers = {
      success: exchange(() => callSafely(callback && (() => callback(fallbackOpenid(sdk, host, useFallback))))),
      late: exchange(() => {}),
      fail() {
        log('initOpenid fail');
        callSafely(callback, namedMeanwhile(sdk, host) || data.createLsn());
      },
    };
    askHost(sdk.timer, answers, settle => sdk[host].login(host === 'tt' ? { ...settle, force: false } : settle));
  },
});

function keepIdentity(sdk: Rksdk, host: HostKey, reply: unknown): void {
  const { data } = sdk;
  data.ptOpenid = textOf(memberOf(reply, 'openid'));
  data.setItem('rksdkPtOpenid', data.ptOpenid);
  if (!knowsUnion(host)) return;
  data.unionid = textOf(memberOf(reply, 'unionid'));
  data.usercode = textOf(memberOf(reply, 'usercode'));
  data.setItem('rksdkUnionid', data.unionid);
  data.setItem('rksdkUserCode', data.usercode);
}

/** Of two logins side by side, the other may have been answered. Where each start logs in anew, it is from an earlier one. */
const namedMeanwhile = (sdk: Rksdk, host: HostKey): string => (knowsUnion(host) ? hostOpenid(sdk) : '');

function fallbackOpenid(sdk: Rksdk, host: HostKey, useFallback: boolean): string {
  const { data } = sdk;
  const named = namedMeanwhile(sdk, host);
  if (named || !useFallback) return named;
  const openid = data.createLsn();
  if (!knowsUnion(host)) return openid;
  data.openid = openid;
  data.initOpenCode();
  data.usercode = data.openCode;
  data.ptOpenid = openid;
  return openid;
}

/** A fresh login, for what needs the host's session. Who the player is stays as it was. */
export function loginAgain(
  sdk: Rksdk,
  host: 'wx' | 'tt',
  { success, expired, fail }: { success(): void; expired(login: unknown): void; fail(error: unknown): void },
): void {
  const exchange = (login: { code: string }) => {
    const body = exchangeBody(sdk, host, login.code);
    sdk.http.httpRequest(sdk.data.loginUrl, body, ok => (ok ? success() : expired(login)));
  };
  askHost(sdk.timer, { success: exchange, fail }, settle => sdk.around.scope[host]?.login(settle));
}
