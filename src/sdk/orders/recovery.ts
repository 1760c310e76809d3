/** At each start: what became of the orders that an earlier run left open? */
import { masked } from '#libs/log/masked';
import { isObject } from '#libs/utils/type-util';
import type { ReplyListener } from '../http.ts';
import { log } from '../log.ts';
import { isServed, json, memberOf, textOf } from '../requests.ts';
import type { Rksdk } from '../rksdk.ts';
import { addLostOrder } from './lost-orders.ts';
import { type OrderInfo, openOrders, type PayHandler } from './order-book.ts';
import { isApple, sendOrderThrough, shippedRecord } from './order-requests.ts';

export function checkOrderIds(sdk: Rksdk, host: 'wx' | 'tt'): void {
  sdk.data.lostOrder = undefined;
  const recovered = recovering(sdk);
  // These were settled; the app died before the game could hear of it.
  for (const { info, isPaid } of openOrders(sdk.data).list()) if (isPaid) recovered('success', info);

  const left = openOrders(sdk.data).list();
  const boughtBefore = new Set(sdk.pay.bought);
  /** That is settled by the purchase alone: of two who ask, one would hear a refusal. */
  const isBoughtSince = (orderId: string) => sdk.pay.bought.has(orderId) && !boughtBefore.has(orderId);

  const settleLocal = (settle: (info: OrderInfo, handler: PayHandler) => void) => {
    if (!left.length) return log('本地没有订单，无需处理');
    for (const { info } of left) {
      log(`遍历本地列表, 进行补单请求 key = ${info.order_id}    info = ${json(info)}`);
      settle(info, recovered);
    }
  };

  if (host === 'wx' && !isApple(sdk)) {
    log('Android 米大师获取本地的订单列表');
    return settleLocal(sdk.wx.virtual_pay);
  }
  log(host === 'tt' ? '请求获取支付补单列表' : 'iOS 客服或小程序支付补单列表');
  askForPaid(sdk, host, (ok, reply) => {
    const paid = ok && isServed(reply) ? memberOf(reply, 'list') : undefined;
    if (Array.isArray(paid) && paid.length) {
      for (const order of paid) {
        const info = isObject(order) && !isBoughtSince(textOf(order.orderid)) && known(sdk, order);
        if (info) sdk[host].consume_order(info, recovered);
      }
      return;
    }
    const line = ok ? '没有未发货订单，不需要处理' : '请求未发货订单失败，使用本地订单记录补单';
    log(`${line} data = ${json(reply)}`);
    settleLocal(sdk[host].consume_order);
  });
}

function askForPaid(sdk: Rksdk, host: 'wx' | 'tt', done: ReplyListener): void {
  const runtime = sdk.around.scope[host];
  const record = shippedRecord(sdk);
  log(`jsonStr = ${masked(json(record))}`);
  const loggedAs = { success: '查询未发货订单列表请求成功ret = ', fail: '查询未发货订单列表请求失败ret = ' };
  if (runtime) sendOrderThrough(sdk, runtime, sdk.data.shippedOrderUrl, record, loggedAs, done);
}

/**
 * The order as this device knows it. One from elsewhere is written down first, so that it is not lost on the way: where
 * there is no room for it, it waits for a later start.
 */
function known(sdk: Rksdk, listed: Record<string, unknown>): OrderInfo | undefined {
  const order_id = textOf(listed.orderid);
  const local = openOrders(sdk.data).find(order_id);
  if (local) {
    log('本地有该笔订单直接使用本地数据补单');
    return local.info;
  }
  log('本地没有该笔订单使用请求到的订单数据补单');
  const info = { gift_price: '', ...listed, order_id, pay_id: textOf(listed.payId), user_data: '' };
  return sdk.pay.saveData(info) ? info : undefined;
}

/** Hears of orders that the game waits for no more. One that has left the book is done with. */
export function recovering(sdk: Rksdk): PayHandler {
  return (word, info, result) => {
    const { order_id } = info;
    if (!openOrders(sdk.data).find(order_id)) return;
    const isPaid = word === 'success';
    if (isPaid) {
      openOrders(sdk.data).note(order_id, { isPaid });
      if (!addLostOrder(sdk.data, info)) return;
    }
    log(`${isPaid ? '补单成功，添加到列表' : '补单失败'} val.order_id = ${order_id}   res = ${json(result)}`);
    sdk.pay.payCharge(order_id, isPaid ? 1 : 2, 1);
    openOrders(sdk.data).remove(order_id);
  };
}
