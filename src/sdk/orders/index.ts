/**
 * Purchases. An order stays in the device's book from its creation until the game has heard of its end, so that an app
 * that dies in between finds it there at the next start.
 */
import { callSafely } from '#libs/core/settle';
import { masked } from '#libs/log/masked';
import type { ReplyListener } from '../http.ts';
import { log } from '../log.ts';
import { encoded, isServed, json, memberOf, textOf, timeText } from '../requests.ts';
import type { Rksdk } from '../rksdk.ts';
import { lostOrders } from './lost-orders.ts';
import { countedOrders, orderAnalytics, reportPurchase } from './order-analytics.ts';
import { type OrderInfo, openOrders, type PayHandler, type PayWord } from './order-book.ts';
import {
  consumeRecord,
  generateRecord,
  isApple,
  isPaidFor,
  queryRecord,
  sendOrder,
  shippedRecord,
} from './order-requests.ts';
import { payingSign } from './paying-sign.ts';
import { tryToPay } from './payments.ts';
import { recovering } from './recovery.ts';

const endings: Record<PayWord, { word: string; status: number }> = {
  success: { word: 'Paysuccess', status: 1 },
  fail: { word: 'Payfail', status: 2 },
  cancel: { word: 'Paycancel', status: 3 },
};

/** A book without an order is a little shorter. */
const SHORTEST_BOOK = 6;

type CheckKind = 'generate' | 'consume' | 'query' | 'shipped';

export const createPay = (sdk: Rksdk) => {
  const { data } = sdk;

  const answerCheck = (status: '1' | '0' | '-1', kind: CheckKind, payload: string) =>
    sdk.answerGame('OrderCheckCallBack', status, kind, payload);

  /** Answers with the reply, by the kind's own test for success. */
  const answering =
    (kind: CheckKind, succeeds: (reply: unknown) => boolean = isServed): ReplyListener =>
    (ok, reply) =>
      answerCheck(ok ? (succeeds(reply) ? '1' : '0') : '-1', kind, json(reply));

  const logRecord = (url: string, record: object) => {
    log(`jsonStr = ${masked(json(record))}`);
    log(`url = ${url}?value=${masked(encoded({ ...record }))}`);
  };

  /**
   * Hears how a purchase ended, and tells the game once. Money that turns up after a failure is delivered like that of
   * an earlier run.
   */
  function purchaseHandler(): PayHandler {
    let isHeard = false;
    return (word, info, result) => {
      if (isHeard) return recovering(sdk)(word, info, result);
      isHeard = true;
      finish(word, info);
    };
  }

  function finish(word: PayWord, info: OrderInfo): void {
    const ending = endings[word];
    const { order_id, pay_id, user_data } = info;
    const orders = openOrders(sdk.data);
    if (word === 'success') orders.note(order_id, { isPaid: true });
    sdk.pay.payCharge(order_id, ending.status, 0);
    // Only now may the order go: had the app died before, the next start would deliver it.
    sdk.answerGame('PayCheckCallBack', pay_id, ending.word, user_data, order_id ?? '');
    orders.remove(order_id);
    sdk.pay.hidePaying(info);
  }

  return {
    init(): void {
      if (data.cloudEnv) callSafely(() => sdk.pt?.cloudInit(data.cloudEnv, false));
      sdk.pay.checkOrderIds();
    },

    checkOrderIds: (): void => sdk.pt?.checkOrderIds(),

    getTradeOrder(payId: unknown, price: unknown, description: unknown): void {
      sendOrder(sdk, data.generateUrl, generateRecord(sdk, payId, price, description), '获取订单请求', (ok, reply) => {
        log(`获取支付订单 data = ${json(reply)}`);
        if (ok && isServed(reply)) answerCheck('1', 'generate', textOf(memberOf(reply, 'transactionId')));
        else answering('generate')(ok, reply);
      });
    },

    generateOrderId(payId: unknown, price: unknown, description: unknown, done: ReplyListener): void {
      sendOrder(sdk, data.generateUrl, generateRecord(sdk, payId, price, description), undefined, done);
    },

    consumeOrder(orderId: string): void {
      if (!orderId) return answerCheck('0', 'consume', json({ errMsg: '消耗订单orderId为空' }));
      sendOrder(sdk, data.consumeUrl, consumeRecord(sdk, orderId), '消耗订单请求', (ok, reply) => {
        log(`消耗订单 data = ${json(reply)}`);
        answering('consume')(ok, reply);
        if (ok) sdk.pay.removeData(orderId);
      });
    },

    queryOrder(orderId: string): void {
      if (!orderId) {
        log('查询订单orderId为空！');
        return answerCheck('0', 'query', json({ errMsg: '查询订单orderId为空' }));
      }
      const record = queryRecord(sdk, orderId);
      logRecord(data.queryOrderUrl, record);
      const isPaidAndOpen = (reply: unknown) => isPaidFor(reply, false);
      sendOrder(sdk, data.queryOrderUrl, record, '查询订单请求', answering('query', isPaidAndOpen));
    },

    /** Paid orders that the player has got nothing for yet. */
    getLostOrder(): void {
      if (!isApple(sdk)) {
        log('Android 米大师获取本地的订单列表');
        return answerCheck('1', 'shipped', sdk.pay.getLocalOrders());
      }
      log('iOS 客服或小程序支付补单列表');
      const record = shippedRecord(sdk);
      logRecord(data.shippedOrderUrl, record);
      sendOrder(sdk, data.shippedOrderUrl, record, '查询未发货订单列表请求', answering('shipped'));
    },

    /** One whole purchase, answered once. `userData` is the game's own, and comes back with the answer. */
    orderPay(
      payId: unknown,
      price: unknown,
      description: unknown,
      giftId?: unknown,
      giftType?: unknown,
      levelId?: unknown,
      tokenType?: unknown,
      userData?: unknown,
    ): void {
      const { pt, pay } = sdk;
      const info: OrderInfo = {
        pay_id: textOf(payId),
        gift_price: textOf(price),
        pay_desc: textOf(description),
        gift_id: textOf(giftId),
        gift_type: textOf(giftType),
        level_id: textOf(levelId),
        token_type: textOf(tokenType),
        user_data: textOf(userData),
        charge_money: textOf(price),
        order_timestamp: timeText(sdk),
      };
      pay.showPaying(info);
      const heard = purchaseHandler();
      pay.generateOrderId(payId, price, description, (ok, reply) => {
        if (ok && isServed(reply)) info.order_id = textOf(memberOf(reply, 'transactionId'));
        // No money is taken for an order that this device could not remember.
        const isKept = pay.saveData(info);
        pay.bought.add(textOf(info.order_id));
        if (isKept) countedOrders(data).put(info.order_id!, { info });
        else heard('fail', info);
        reportPurchase(sdk, info);
        if (isKept) tryToPay(() => pt?.pay(info, data.offerId, price, 0, heard), info, heard);
      });
    },

    /** Ids of the orders of this run, also of those that are done with. */
    bought: new Set<string>(),
    /** False when the device has no room for it. */
    saveData: (info: OrderInfo): boolean => Boolean(info.order_id && openOrders(sdk.data).put(info.order_id, { info })),
    removeData: (orderId: string): void => openOrders(sdk.data).remove(orderId),
    getLocalOrders(): string {
      const stored = data.getItem('ny_pay_params', '');
      return stored.length >= SHORTEST_BOOK ? stored : '';
    },

    ...payingSign(sdk),
    ...orderAnalytics(sdk),
    ...lostOrders(sdk.data),
  };
};
