/** What the pay service is asked about orders. */
import { masked } from '#libs/log/masked';
import { isObject } from '#libs/utils/type-util';
import type { Fields, HostGlobal } from '../host.ts';
import type { ReplyListener } from '../http.ts';
import { log } from '../log.ts';
import {
  asRequest,
  encoded,
  getThroughHost,
  isServed,
  memberOf,
  sendValue,
  signed,
  textOf,
  timeText,
} from '../requests.ts';
import type { Rksdk } from '../rksdk.ts';

const CHANNEL_WITHOUT_OWN = 'wx';
const PAY_TYPE = '11';

/** There players pay in the host's chat, or not at all. */
export const isApple = (sdk: Rksdk): boolean => ['ios', 'mac'].includes(textOf(sdk.pt?.getSystemInfoSync()?.platform));

export const generateRecord = (sdk: Rksdk, payId: unknown, price: unknown, description: unknown): Fields => ({
  appid: sdk.data.appid,
  prjid: sdk.data.appid,
  deviceId: sdk.data.openid,
  chaid: sdk.data.getItem('customChannel', CHANNEL_WITHOUT_OWN),
  payId: textOf(payId),
  payPrice: textOf(price),
  payType: PAY_TYPE,
  payDesc: textOf(description),
  timestamp: timeText(sdk),
});

const ofOrder = (sdk: Rksdk, orderId: unknown): Fields => ({ appid: sdk.data.appid, transactionId: textOf(orderId) });

export const consumeRecord = (sdk: Rksdk, orderId: unknown): Fields => ({
  ...ofOrder(sdk, orderId),
  timestamp: timeText(sdk),
});

export const queryRecord = (sdk: Rksdk, orderId: unknown): Fields => ({
  ...ofOrder(sdk, orderId),
  nonceStr: timeText(sdk),
});

export const shippedRecord = (sdk: Rksdk): Fields => ({
  appid: sdk.data.appid,
  deviceId: sdk.data.openid,
  timestamp: timeText(sdk),
});

const sealed = (sdk: Rksdk, record: Fields): string => encoded(signed(sdk.data.appKey, record));

/** Gateways on the way answer, too, with pages of their own: only a record is the pay service's word. */
export const isWord = isObject;

const hearing =
  (done: ReplyListener): ReplyListener =>
  (ok, reply) =>
    done(ok && isWord(reply), reply);

export function sendOrder(
  sdk: Rksdk,
  url: string,
  record: Fields,
  name: string | undefined,
  done: ReplyListener,
): void {
  sendValue(sdk, url, sealed(sdk, record), name ? asRequest(name) : undefined, hearing(done));
}

/** As `sendOrder`, through the host that took the payment. */
export function sendOrderThrough(
  sdk: Rksdk,
  host: HostGlobal,
  url: string,
  record: Fields,
  loggedAs: { success: string; fail: string },
  done: ReplyListener,
): void {
  const value = sealed(sdk, record);
  log(`url = ${url}?value=${masked(value)}`);
  getThroughHost(sdk.timer, host, url, value, loggedAs, hearing(done));
}

/** The player has paid, and the order is closed or not. */
export const isPaidFor = (reply: unknown, isConsumed: boolean): boolean =>
  isServed(reply) && memberOf(reply, 'isConsume') === isConsumed && memberOf(reply, 'tradeState') === 'SUCCESS';
