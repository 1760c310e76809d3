/** What the publisher counts of purchases: begun, paid or not, delivered. */
import type { Store } from '../data/store.ts';
import { log } from '../log.ts';
import { json, textOf, timeText } from '../requests.ts';
import type { Rksdk } from '../rksdk.ts';
import { OrderBook, type OrderInfo } from './order-book.ts';

const PAID = 1;
const PAY_SDK = '11';
const KEPT_MS = 48 * 3_600_000;

export const countedOrders = (store: Store): OrderBook => new OrderBook(store, 'TjPay');

export function reportPurchase(sdk: Rksdk, info: OrderInfo): void {
  const { order_id, level_id, gift_id, gift_type, gift_price, token_type } = info;
  const purchase = { order_id, level_id, gift_id, gift_type, gift_price, token_type };
  sdk.rkCommonFunc.tjSendCustomEvent('pay_purchase', purchase);
}

export const orderAnalytics = (sdk: Rksdk) => ({
  payPurchase(orderId: unknown, payId: unknown, price: unknown, ...more: unknown[]): void {
    const [gift_id, gift_type, level_id, token_type, user_data] = more.map(textOf);
    const info = {
      pay_id: textOf(payId),
      order_id: textOf(orderId),
      gift_id,
      gift_type,
      gift_price: textOf(price),
      pay_sdk: PAY_SDK,
      pay_channel: PAY_SDK,
      level_id,
      token_type,
      user_data: textOf(user_data),
      charge_money: textOf(price),
      order_timestamp: timeText(sdk),
    };
    const orders = countedOrders(sdk.data);
    orders.put(info.order_id, { info });
    log(`payPurchase local = ${json(orders.all())}`);
    sdk.rkCommonFunc.tjSendCustomEvent('pay_purchase', info);
  },

  /** `status`: 1 paid, 2 failed, 3 cancelled. `isReplenish`: 1 when settled at a later start. */
  payCharge(orderId: string | undefined, status: number, isReplenish: number): void {
    const orders = countedOrders(sdk.data);
    const entry = orders.find(orderId);
    if (!entry || !orderId) return;
    const info = { ...entry.info, payment_status: status, is_replenish: isReplenish };
    const { level_id, charge_money, gift_id, gift_type, gift_price, token_type, order_timestamp } = info;
    sdk.rkCommonFunc.tjSendCustomEvent('pay_charge', {
      ...{ level_id, charge_money, gift_id, gift_type, gift_price, token_type },
      ...{ payment_status: status, order_id: orderId, order_timestamp, is_replenish: isReplenish },
    });
    if (status === PAID) {
      orders.put(orderId, { info });
      sdk.pay.ActivePay(orderId, gift_price, isReplenish);
    } else {
      log('payCharge 失败或取消，本地删除订单');
      orders.remove(orderId);
    }
    log(`payCharge local = ${json(orders.all())}`);
  },

  /** The player has got what was bought. */
  payOnAccount(orderId: string): void {
    const orders = countedOrders(sdk.data);
    log(`payOnAccount = ${orderId}`);
    log(`payOnAccount local = ${json(orders.all())}`);
    const entry = orders.find(orderId);
    if (!entry) return;
    log(`payOnAccount local[orderId].info = ${json(entry.info)}`);
    sdk.rkCommonFunc.tjSendCustomEvent('pay_on_account', entry.info);
    const oldest = sdk.tools.timeStamp() - KEPT_MS;
    const isKept = ([id, { info }]: [string, { info: OrderInfo }]) =>
      id !== orderId && !(Number(info?.order_timestamp) < oldest);
    orders.write(Object.fromEntries(Object.entries(orders.all()).filter(isKept)));
  },

  ActivePay(orderId: string, amount: string, isReplenish: number): void {
    const payment = { order_id: orderId, pay_amount: amount, is_replenish: isReplenish };
    sdk.rkCommonFunc.tjSendTrackingEvent('active_pay', payment);
  },
});
