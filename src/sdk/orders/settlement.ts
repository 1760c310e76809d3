/** Settling a payment with the pay service, until it says yes or no. */
import { log } from '../log.ts';
import { isServed, json } from '../requests.ts';
import type { Rksdk } from '../rksdk.ts';
import { type OrderInfo, openOrders, type PayHandler } from './order-book.ts';
import { consumeRecord, isPaidFor, queryRecord, sendOrderThrough } from './order-requests.ts';

export const RETRY_SECONDS = 2;

/** The task that settles this order once more. Each has its own: no order ends the wait of another. */
export const settling = ({ order_id }: OrderInfo): string => `consume_order ${order_id}`;

type Outcome = 'paid' | 'refused' | 'unknown';
type Settled = (outcome: Outcome, result: unknown) => void;

/**
 * Runs one attempt. A service that closed the order and whose answer was lost refuses to close it again, or takes the
 * money for another one: after a refusal `recall` finds out whether the player has paid.
 */
export function attempt(
  sdk: Rksdk,
  { order_id }: OrderInfo,
  ask: (done: Settled) => void,
  recall: (done: Settled) => void,
  done: Settled,
): void {
  const orders = openOrders(sdk.data);
  const hasAsked = orders.list().some(({ isAsked }) => isAsked);
  orders.note(order_id, { isAsked: true });
  ask((outcome, result) => {
    if (outcome === 'refused' && hasAsked) recall(done);
    else done(outcome, result);
  });
}

/** Closes the order, which pays it out: again and again as long as the service cannot be reached. */
export function consumeOrder(sdk: Rksdk, host: 'wx' | 'tt', info: OrderInfo, handler: PayHandler): void {
  const runtime = sdk.around.scope[host];
  if (!runtime) return;
  const { data } = sdk;
  const ask = (done: Settled) => {
    const loggedAs = { success: '消耗订单请求success ret = ', fail: '消耗订单请求可能是网络原因 error ret = ' };
    sendOrderThrough(sdk, runtime, data.consumeUrl, consumeRecord(sdk, info.order_id), loggedAs, (ok, reply) => {
      if (!ok) return done('unknown', reply);
      done(isServed(reply) ? 'paid' : 'refused', reply);
    });
  };
  const recall = (done: Settled) => {
    const loggedAs = { success: '查询订单请求成功ret = ', fail: '查询订单请求失败ret = ' };
    sendOrderThrough(sdk, runtime, data.queryOrderUrl, queryRecord(sdk, info.order_id), loggedAs, (ok, reply) => {
      if (!ok) return done('unknown', reply);
      done(isPaidFor(reply, true) ? 'paid' : 'refused', reply);
    });
  };
  attempt(sdk, info, ask, recall, (outcome, result) => {
    if (outcome === 'unknown') {
      sdk.timer.restart(settling(info), RETRY_SECONDS, () => sdk[host].consume_order(info, handler));
      return;
    }
    log(`${outcome === 'paid' ? '消耗订单成功' : '消耗订单失败'} ret = ${json(result)}`);
    handler(outcome === 'paid' ? 'success' : 'fail', info, result);
  });
}
