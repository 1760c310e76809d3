/** How records travel to the publisher's services, and how replies are read. */
import { isObject } from '#libs/utils/type-util';
import { askHost } from './ask-host.ts';
import type { Fields, HostGlobal } from './host.ts';
import type { ReplyListener } from './http.ts';
import type { Rksdk } from './rksdk.ts';

/** A value as records carry it. */
export const textOf = (value: unknown): string => String(value ?? '');

export const json = (value: unknown): string => JSON.stringify(value) ?? 'null';

/** A member of a reply, which may be anything. */
export const memberOf = (reply: unknown, name: string): unknown => (isObject(reply) ? reply[name] : undefined);

export const isServed = (reply: unknown): boolean => memberOf(reply, 'code') === 200;

export const signed = (sdk: Rksdk, record: Readonly<Fields>): Fields => ({
  ...record,
  sign: sdk.tools.genSign(sdk.data.appKey, record),
});

export const encoded = (sdk: Rksdk, record: Readonly<Fields>): string => sdk.tools.base64.encode(json(record));

/** The time stamp that most records carry. */
export const timeText = (sdk: Rksdk): string => String(sdk.tools.timeStamp());

/** Posts a record as the form's one field. The text goes out as it is, "+" and "/" included. */
export function postValue(sdk: Rksdk, url: string | undefined, value: string, done?: ReplyListener): void {
  sdk.http.httpRequest(url, `value=${value}`, done);
}

export function postSigned(sdk: Rksdk, url: string | undefined, record: Readonly<Fields>, done: ReplyListener): void {
  postValue(sdk, url, encoded(sdk, signed(sdk, record)), done);
}

/** What the log says before the host's whole answer. */
export interface LoggedAs {
  success: string;
  fail: string;
}
export const asRequest = (name: string): LoggedAs => ({ success: `${name}成功ret = `, fail: `${name}失败ret = ` });

/** Sends a record in the address, by the host's own request; whatever reaches `success` is a delivered reply. */
export function getThroughHost(
  sdk: Rksdk,
  host: HostGlobal,
  url: string | undefined,
  value: string,
  loggedAs: LoggedAs | undefined,
  done: ReplyListener,
): void {
  const answers = {
    success(result: unknown) {
      if (loggedAs) sdk.log(loggedAs.success + json(result));
      done(true, memberOf(result, 'data'));
    },
    fail(error: unknown) {
      if (loggedAs) sdk.log(loggedAs.fail + json(error));
      done(false, error);
    },
  };
  askHost(sdk, answers, settle => host.request({ url: `${url}?value=${value}`, ...settle }));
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
  if (wx) getThroughHost(sdk, wx, url, value, loggedAs, done);
  else postValue(sdk, url, value, done);
}
