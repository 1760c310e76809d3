/** The hosts that sell: how each takes the player's money, and how that is settled. */
import { reportError } from '#engine/events';
import { askHost, hostSays } from '../ask-host.ts';
import type { HostAnswers } from '../host.ts';
import { loadingSign } from '../hosts/extras.ts';
import { log } from '../log.ts';
import { json, memberOf, textOf } from '../requests.ts';
import type { Rksdk } from '../rksdk.ts';
import { type OrderInfo, openOrders, type PayHandler } from './order-book.ts';
import { isApple, isWord } from './order-requests.ts';
import { checkOrderIds } from './recovery.ts';
import { attempt, consumeOrder, RETRY_SECONDS, settling } from './settlement.ts';

type Pay = (info: OrderInfo, offerId: unknown, price: unknown, env: unknown, handler: PayHandler) => void;

const CANCELLED = [1, -2];

/** A host that stumbles over the question has taken no money. */
export function tryToPay(pay: () => void, info: OrderInfo, handler: PayHandler): void {
  try {
    pay();
  } catch (error) {
    reportError(error);
    handler('fail', info);
  }
}

/** Ten of the game's currency are one unit of the host's. */
const quantityOf = (price: unknown): number => Number(price) / 10;

const platformPay = (offerId: unknown, price: unknown, env: unknown) => ({
  currencyType: 'CNY',
  mode: 'game',
  offerId: textOf(offerId),
  buyQuantity: quantityOf(price),
  env: textOf(env),
  platform: 'android',
  zoneId: '1',
});

/**
 * What a host answers when it is asked for the player's money. That it has the money counts once, even after a failure
 * that it has reported first; a failure counts as its first word alone.
 */
function moneyAnswers(
  sdk: Rksdk,
  info: OrderInfo,
  handler: PayHandler,
  { paidLine, settle }: { paidLine: string; settle(info: OrderInfo, handler: PayHandler): void },
): Required<Pick<HostAnswers, 'success' | 'fail'>> {
  let isAnswered = false;
  let isCharged = false;
  return {
    success(result) {
      if (isCharged) return;
      // Who has been told of a failure plays on.
      if (!isAnswered) sdk.pay.showPaying(info);
      isAnswered = isCharged = true;
      log(paidLine + json(result));
      // From here on the order is only lost if the service refuses it. A reported failure has taken it out of the book.
      const orders = openOrders(sdk.data);
      orders.put(info.order_id!, { ...orders.find(info.order_id), info, isCharged });
      settle(info, handler);
    },
    fail(error) {
      if (isAnswered) return;
      isAnswered = true;
      log(`接口调用失败的回调函数，支付失败 res = ${json(error)}`);
      handler(CANCELLED.includes(memberOf(error, 'errCode') as number) ? 'cancel' : 'fail', info, error);
    },
  };
}

export const wechatPayments = (sdk: Rksdk) => {
  const { data } = sdk;
  const consume_order = (info: OrderInfo, handler: PayHandler): void => {
    log(`客服支付消耗订单，内部使用 = ${info.order_id}`);
    consumeOrder(sdk, 'wx', info, handler);
  };

  const payLater = (info: OrderInfo, handler: PayHandler): void => {
    sdk.timer.restart(settling(info), RETRY_SECONDS, () => virtual_pay(info, handler));
  };

  /** The player has one account for all orders: what lies there belongs to those that the host has charged for. */
  function mayTakeFromOthers({ order_id }: OrderInfo): boolean {
    const orders = openOrders(data);
    return !orders.find(order_id)?.isCharged && orders.list().some(({ isCharged, isPaid }) => isCharged && !isPaid);
  }

  /** Takes the bought currency from the player's account in the host's cloud. */
  function cloudPay(query: string, info: OrderInfo, handler: PayHandler): void {
    attempt(
      sdk,
      info,
      done => {
        const success = (result: unknown) => {
          const reply = memberOf(result, 'data');
          if (!isWord(reply)) return done('unknown', reply);
          done(Number(memberOf(reply, 'code')) === 200 ? 'paid' : 'refused', reply);
        };
        askHost(sdk.timer, { success, fail: error => done('unknown', error) }, settle =>
          sdk.around.scope.wx?.cloud.callContainer({
            config: { env: textOf(data.cloudEnv) },
            path: `/xyx/virtual/pay${query}`,
            method: 'GET',
            header: { 'X-WX-SERVICE': 'xyx' },
            ...settle,
            complete: result => log(`扣除接口调用完毕 res = ${json(result)}`),
          }),
        );
      },
      // The money was there: if it is gone, the attempt whose answer was lost has taken it.
      done => done(openOrders(sdk.data).find(info.order_id)?.isCharged ? 'paid' : 'refused', null),
      (outcome, result) => {
        if (outcome === 'unknown') {
          log(`扣除游戏币失败 网络错误 res = ${json(result)}`);
          return payLater(info, handler);
        }
        log(`${outcome === 'paid' ? '扣除游戏币成功' : '扣除游戏币失败'} res = ${json(result)}`);
        handler(outcome === 'paid' ? 'success' : 'fail', info, result);
      },
    );
  }

  function virtual_pay(info: OrderInfo, handler: PayHandler): void {
    if (mayTakeFromOthers(info)) return payLater(info, handler);
    log(`米大师支付补单扣除虚拟币，内部使用 = ${info.order_id}`);
    const fields = {
      appid: data.appid,
      // At the start the login may still be on its way.
      openid: data.getItem('rksdkPtOpenid', data.openid),
      offer_id: data.offerId,
      amt: quantityOf(info.gift_price),
      wxappid: hostSays(() => sdk.around.scope.wx?.getAccountInfoSync().miniProgram.appId),
      pay_item: info.pay_id,
      app_remark: 0,
    };
    const query = Object.entries(fields).map(pair => pair.join('='));
    cloudPay(`?${query.join('&')}`, info, handler);
  }

  const midasPay: Pay = (info, offerId, price, env, handler) => {
    const paidLine = '支付返回成功，开始扣除游戏币 midasPay = ';
    sdk.around.scope.wx?.requestMidasPayment({
      ...platformPay(offerId, price, env),
      channel: data.getItem('customChannel', 'wx'),
      ...moneyAnswers(sdk, info, handler, { paidLine, settle: virtual_pay }),
      complete() {},
    });
  };

  /** The player pays in the host's customer chat. Whether he did shows when he comes back. */
  function consumerPay(info: OrderInfo, handler: PayHandler): void {
    const { wx } = sdk.around.scope;
    let isAway = true;
    wx?.onShow(() => {
      if (!isAway) return;
      isAway = false;
      sdk.pay.showPaying(info);
      log(`回到小游戏查询支付结果 = ${info.order_id}`);
      consumeOrder(sdk, 'wx', info, handler);
    });
    const [, , title, image] = textOf(info.pay_desc).split('#');
    log(`iOS 拉起客服或小程序支付 val = ${json(info)}`);
    wx?.openCustomerServiceConversation({
      sessionFrom: textOf(info.order_id),
      showMessageCard: true,
      sendMessageTitle: title ?? '点击充值',
      sendMessageImg: image ?? sdk.around.settings.payCardImage,
      sendMessagePath: textOf(info.order_id),
      success: result => log(`iOS 客服或小程序支付 success res = ${json(result)}`),
      fail(error) {
        log(`iOS 客服或小程序支付 fail res = ${json(error)}`);
        if (!isAway) return;
        isAway = false;
        handler(textOf(memberOf(error, 'errMsg')).includes('cancel') ? 'cancel' : 'fail', info, error);
      },
      complete: result => log(`iOS 客服或小程序支付 complete res = ${json(result)}`),
    });
  }

  const pay: Pay = (info, offerId, price, env, handler) => {
    if (isApple(sdk)) {
      log('iOS 客服或小程序支付');
      return consumerPay(info, handler);
    }
    log('Android 使用米大师支付');
    // Who is not known to the host has no account there that the service could take the payment from.
    data.meetPlayer(isKnown => {
      if (isKnown) tryToPay(() => midasPay(info, offerId, price, env, handler), info, handler);
      else handler('fail', info);
    });
  };

  return {
    ...{ pay, midasPay, virtual_pay, cloudPay, consume_order, consumerPay },
    ...loadingSign(sdk, 'wx'),
    cloudInit: (env: string, traceUser: boolean): void => sdk.around.scope.wx?.cloud.init({ env, traceUser }),
    checkOrderIds: (): void => checkOrderIds(sdk, 'wx'),
  };
};

export const douyinPayments = (sdk: Rksdk) => {
  const { data } = sdk;

  const consume_order = (info: OrderInfo, handler: PayHandler): void => {
    log(`消耗订单，内部使用 = ${info.order_id}`);
    consumeOrder(sdk, 'tt', info, handler);
  };

  /** Gives the pay service a moment to hear from the host. */
  function virtual_pay(info: OrderInfo, handler: PayHandler): void {
    log(`支付成功进行消单处理，内部使用 = ${info.order_id}`);
    sdk.timer.restart(settling(info), RETRY_SECONDS, () => consume_order(info, handler));
  }

  const midasPay: Pay = (info, offerId, price, _env, handler) => {
    const channel = data.getItem('customChannel', 'tt');
    const { user_data: userdata, pay_id: payname, order_id } = info;
    const paidLine = '支付返回成功，开始进行消单处理 midasPay = ';
    sdk.around.scope.tt?.requestGamePayment({
      ...platformPay(offerId, price, 0),
      customId: textOf(order_id),
      extraInfo: json({ appid: data.appid, userdata, openid: data.openid, payname, channel }),
      ...moneyAnswers(sdk, info, handler, { paidLine, settle: virtual_pay }),
    });
  };

  const pay: Pay = (info, offerId, price, env, handler) => {
    if (isApple(sdk)) {
      log('iOS 抖音暂不支持支付');
      // Without an answer the loading sign would block the game for good.
      return handler('fail', info);
    }
    log('Android 支付');
    midasPay(info, offerId, price, env, handler);
  };

  return {
    ...{ pay, midasPay, virtual_pay, consume_order },
    ...loadingSign(sdk, 'tt'),
    consumerPay: (): void => log('客服支付'),
    cloudInit(): void {},
    checkOrderIds: (): void => checkOrderIds(sdk, 'tt'),
  };
};
