/** The hosts that sell: how each takes the player's money, and how that is settled. */

import { loadingSign } from '../hosts/extras.ts';
import { json, memberOf, textOf } from '../requests.ts';
import type { Rksdk } from '../rksdk.ts';
import { isApple, type PayHandler } from './index.ts';
import { type OrderInfo, openOrders } from './order-book.ts';
import { checkOrderIds } from './recovery.ts';
import { attempt, consumeOrder, RETRY_SECONDS } from './settlement.ts';

type Pay = (info: OrderInfo, offerId: unknown, price: unknown, env: unknown, handler: PayHandler) => void;

const CANCELLED = [1, -2];
const LOADING_SECONDS = 5;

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

function payFailed(sdk: Rksdk, info: OrderInfo, handler: PayHandler): (error: unknown) => void {
  return error => {
    sdk.log(`接口调用失败的回调函数，支付失败 res = ${json(error)}`);
    handler(CANCELLED.includes(memberOf(error, 'errCode') as number) ? 'cancel' : 'fail', info, error);
  };
}

/** The money is with the host now: from here on the order is only lost if the service refuses it. */
function charged(sdk: Rksdk, info: OrderInfo, line: string, result: unknown): void {
  openOrders(sdk).note(info.order_id, { isCharged: true });
  sdk.log(line + json(result));
}

export const wechatPayments = (sdk: Rksdk) => {
  const { data } = sdk;
  const consume_order = (info: OrderInfo, handler: PayHandler): void => {
    sdk.log(`客服支付消耗订单，内部使用 = ${info.order_id}`);
    consumeOrder(sdk, 'wx', info, handler);
  };

  /** Takes the bought currency from the player's account in the host's cloud. */
  function cloudPay(query: string, info: OrderInfo, handler: PayHandler): void {
    attempt(
      sdk,
      info,
      done =>
        sdk.around.scope.wx?.cloud.callContainer({
          config: { env: textOf(data.cloudEnv) },
          path: `/xyx/virtual/pay${query}`,
          method: 'GET',
          header: { 'X-WX-SERVICE': 'xyx' },
          success: ({ data: reply }) => done(Number(memberOf(reply, 'code')) === 200 ? 'paid' : 'refused', reply),
          fail: error => done('unknown', error),
          complete: result => sdk.log(`扣除接口调用完毕 res = ${json(result)}`),
        }),
      // The money was there: if it is gone, the attempt whose answer was lost has taken it.
      done => done(openOrders(sdk).find(info.order_id)?.isCharged ? 'paid' : 'refused', null),
      (outcome, result) => {
        if (outcome === 'unknown') {
          sdk.log(`扣除游戏币失败 网络错误 res = ${json(result)}`);
          sdk.timer.restart('virtual_pay', RETRY_SECONDS, () => virtual_pay(info, handler));
          return;
        }
        sdk.log(`${outcome === 'paid' ? '扣除游戏币成功' : '扣除游戏币失败'} res = ${json(result)}`);
        sdk.timer.removeTaskByTarget('virtual_pay');
        handler(outcome === 'paid' ? 'success' : 'fail', info, result);
      },
    );
  }

  function virtual_pay(info: OrderInfo, handler: PayHandler): void {
    sdk.log(`米大师支付补单扣除虚拟币，内部使用 = ${info.order_id}`);
    const fields = {
      appid: data.appid,
      openid: data.openid,
      offer_id: data.offerId,
      amt: quantityOf(info.gift_price),
      wxappid: sdk.around.scope.wx?.getAccountInfoSync().miniProgram.appId,
      pay_item: info.pay_id,
      app_remark: 0,
    };
    const query = Object.entries(fields).map(pair => pair.join('='));
    cloudPay(`?${query.join('&')}`, info, handler);
  }

  const midasPay: Pay = (info, offerId, price, env, handler) =>
    sdk.around.scope.wx?.requestMidasPayment({
      ...platformPay(offerId, price, env),
      channel: data.getItem('customChannel', 'wx'),
      success(result) {
        charged(sdk, info, '支付返回成功，开始扣除游戏币 midasPay = ', result);
        virtual_pay(info, handler);
      },
      fail: payFailed(sdk, info, handler),
      complete() {},
    });

  /** The player pays in the host's customer chat. Whether he did shows when he comes back. */
  function consumerPay(info: OrderInfo, handler: PayHandler): void {
    const { wx } = sdk.around.scope;
    let isAway = true;
    wx?.onShow(() => {
      if (!isAway) return;
      isAway = false;
      sdk.log(`回到小游戏查询支付结果 = ${info.order_id}`);
      consumeOrder(sdk, 'wx', info, handler);
    });
    const [, , title, image] = textOf(info.pay_desc).split('#');
    sdk.log(`iOS 拉起客服或小程序支付 val = ${json(info)}`);
    wx?.openCustomerServiceConversation({
      sessionFrom: textOf(info.order_id),
      showMessageCard: true,
      sendMessageTitle: title ?? '点击充值',
      sendMessageImg: image ?? sdk.around.settings.payCardImage,
      sendMessagePath: textOf(info.order_id),
      success: result => sdk.log(`iOS 客服或小程序支付 success res = ${json(result)}`),
      fail(error) {
        sdk.log(`iOS 客服或小程序支付 fail res = ${json(error)}`);
        if (!isAway) return;
        isAway = false;
        handler(textOf(memberOf(error, 'errMsg')).includes('cancel') ? 'cancel' : 'fail', info, error);
      },
      complete: result => sdk.log(`iOS 客服或小程序支付 complete res = ${json(result)}`),
    });
  }

  const pay: Pay = (info, offerId, price, env, handler) => {
    if (isApple(sdk)) {
      sdk.log('iOS 客服或小程序支付');
      return consumerPay(info, handler);
    }
    sdk.log('Android 使用米大师支付');
    midasPay(info, offerId, price, env, handler);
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
  const sign = loadingSign(sdk, 'tt');

  const consume_order = (info: OrderInfo, handler: PayHandler): void => {
    sdk.log(`消耗订单，内部使用 = ${info.order_id}`);
    consumeOrder(sdk, 'tt', info, handler);
  };

  /** Gives the pay service a moment to hear from the host. */
  function virtual_pay(info: OrderInfo, handler: PayHandler): void {
    sdk.log(`支付成功进行消单处理，内部使用 = ${info.order_id}`);
    sign.showLoading('支付中', LOADING_SECONDS);
    sdk.timer.restart('consume_order', RETRY_SECONDS, () => {
      consume_order(info, handler);
      sign.hideLoading();
    });
  }

  const midasPay: Pay = (info, offerId, price, _env, handler) => {
    const channel = data.getItem('customChannel', 'tt');
    const { user_data: userdata, pay_id: payname, order_id } = info;
    sdk.around.scope.tt?.requestGamePayment({
      ...platformPay(offerId, price, 0),
      customId: textOf(order_id),
      extraInfo: json({ appid: data.appid, userdata, openid: data.openid, payname, channel }),
      success(result) {
        charged(sdk, info, '支付返回成功，开始进行消单处理 midasPay = ', result);
        virtual_pay(info, handler);
      },
      fail: payFailed(sdk, info, handler),
    });
  };

  const pay: Pay = (info, offerId, price, env, handler) => {
    if (isApple(sdk)) {
      sdk.log('iOS 抖音暂不支持支付');
      // Without an answer the loading sign would block the game for good.
      return handler('fail', info);
    }
    sdk.log('Android 支付');
    midasPay(info, offerId, price, env, handler);
  };

  return {
    ...{ pay, midasPay, virtual_pay, consume_order },
    ...sign,
    consumerPay: (): void => sdk.log('客服支付'),
    cloudInit(): void {},
    checkOrderIds: (): void => checkOrderIds(sdk, 'tt'),
  };
};
