/** How records travel to the publisher's services, and how replies are read. */
import { textToBase64 } from '#libs/utils/base64';
import { signatureOf } from '#libs/utils/signature';
import { isObject } from '#libs/utils/type-util';
import { askHost } from './ask-host.ts';
import type { Fields, HostGlobal } from './host.ts';
import type { Http, ReplyListener } from './http.ts';
import { log } from './log.ts';
import type { Rksdk } from './rksdk.ts';
import type { Timer } from './timer.ts';

/** A value as records carry it. */
export const textOf = (value: unknown): string => String(value ?? '');

export const json = (value: unknown): string => JSON.stringify(value) ?? 'null';

/** A member of a reply, which may be anything. */
export const memberOf = (reply: unknown, name: string): unknown => (isObject(reply) ? reply[name] : undefined);

export const isServed = (reply: unknown): boolean => memberOf(reply, 'code') === 200;

export const signed = (appKey: string, record: Readonly<Fields>): Fields => ({
  ...record,
  sign: signatureOf(record, appKey),
});

export const encoded = (record: Readonly<Fields>): string => textToBase64(json(record));

/** The time stamp that most records carry. */
export const timeText = (sdk: Rksdk): string => String(sdk.tools.timeStamp());

/** Posts a record as the form's one field. The text goes out as it is, "+" and "/" included. */
export function postValue(http: Http, url: string | undefined, value: string, done?: ReplyListener): void {
  http.httpRequest(url, `value=${value}`, done);
}

export function postSigned(sdk: Rksdk, url: string | undefined, record: Readonly<Fields>, done: ReplyListener): void {
  postValue(sdk.http, url, encoded(signed(sdk.data.appKey, record)), done);
}

/** What the log says before the host's whole answer. */
export interface LoggedAs {
  success: string;
  fail: string;
}
export const asRequest = (name: string): LoggedAs => ({ success: `${name}成功ret = `, fail: `${name}失败ret = ` });

/** Sends a record in the address, by the host's own request; whatever reaches `success` is a delivered reply. */
export function getThroughHost(
  timer: Timer,
  host: HostGlobal,
  url: string | undefined,
  value: string,
  loggedAs: LoggedAs | undefined,
  done: ReplyListener,
): void {
  const answers = {
    success(result: unknown) {
      if (loggedAs) log(loggedAs.success + json(result));
      done(true, memberOf(result, 'data'));
    },
    fail(error: unknown) {
      if (loggedAs) log(loggedAs.fail + json(error));
      done(false, error);
    },
  };
  askHost(timer, answers, settle => host.request({ url: `${url}?value=${value}`, ...settle }));
}

/** Through the host where there is the one that most hosts imitate, else by our own POST. */
export function sendValue(
  sdk: Rksdk,
  url: string | undefined,
  value: string,
  loggedAs: LoggedAs | undefined,
  done: ReplyListener,
): void {
  const { wx } = sdk.around.scope;
  if (wx) getThroughHost(sdk.timer, wx, url, value, loggedAs, done);
  else postValue(sdk.http, url, value, done);
}
