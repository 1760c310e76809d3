import { java, type Operations, passing, raises, selector, stub } from '../pattern/operations.ts';
import type { AnswerListener, Reply } from '../pattern/replies.ts';
import { failOrderQuery, queryOrderInGame, queryOrderOnIos } from './order-query.ts';

export interface PayInterface {
  orderPay1(payId: number, listener?: PayListener): void;
  orderPay2(payId: number, userData: string, listener?: PayListener): void;
  orderPay3(payId: number, price: number, userData: string, listener?: PayListener): void;
  /** What the values mean is between the caller and the shell. */
  orderPay4(
    a: number,
    b: number,
    c: string,
    d: string,
    e: number,
    f: string,
    g: string,
    h: string,
    listener?: PayListener,
  ): void;
  /** The last three values are not read. */
  orderPay5(
    payId: number,
    price: number,
    description: string,
    giftId: string,
    giftType: string,
    levelId: string,
    tokenType: string,
    userData: string,
    i: unknown,
    j: unknown,
    k: unknown,
    listener?: AnswerListener<[success: boolean, record: string]>,
  ): void;
  orderPay6(flag: boolean, parameters: object, listener?: PayListener): void;
  orderPayWithType(payId: number, price: number, payType: number, userData: string, listener?: PayListener): void;

  getGiftCtrlFlagUse(gift: number): number;
  isSupportExit(): boolean;
  openExitGame(): void;
  isMoreGameBtn(): boolean;
  openMoreGame(): void;
  isPayReady(): boolean;
  getDefaultFeeInfo(): string;
  getDefaultPayType(): number;
  isBillingPointExist(point: string): boolean;
  getButtonType(button: number): number;
  getMarketType(): number;
  openMarket(market: string): void;
  openAppraise(): void;

  getPayList(): string;
  clearPayList(payId: number): void;
  getLostTradeIdList(): string;
  clearTradeIdList(tradeId: string): void;
  getLostTradeInfoList(): string;
  clearTradeInfoList(orderId: string): void;
  getConsumeOrderSwitch(): boolean;
  getUnshippedOrderList(): string;
  consumePayOrder(order: string): string;
  /** Delivers lost orders again. */
  replenishmentPayOrder(): void;

  /** The last two values are not read. */
  getTradeOrderId(
    payId: number,
    price: number,
    description: string,
    d: unknown,
    e: unknown,
    listener?: CheckListener,
  ): void;
  consumeOrder(orderId: string, listener?: CheckListener): void;
  queryOrder(orderId: string, listener?: CheckListener): void;
  getLostOrder(listener?: CheckListener): void;
  queryOrderInGame(tradeId: string, listener?: CheckListener): void;
}

export const PayStatus = { PaySuccess: 1, PayFail: 0, PayCancel: 2, PayNetError: -1 } as const;
export type PayStatus = (typeof PayStatus)[keyof typeof PayStatus];

export type ShellResult = [status: PayStatus, payId: string, userData: string, tradeId: string];
export type PayListener = AnswerListener<ShellResult>;

/** The other words are Payfail, Paycancel and PayNetError; the trade id may be missing. */
export const shellPaid: Reply = {
  by: { name: 'GetPayCallBack', takes: { unread: 'note', 'payId#Paysuccess#userData#tradeId': 'text' } },
};
/** The publisher SDK has confirmed the order itself. */
export const hostPaid: Reply = {
  by: { name: 'PayCheckCallBack', takes: { payId: 'value', word: 'value', userData: 'value', orderId: 'value' } },
};

/** 1 the service agreed, 0 it refused, -1 the request failed. */
export type CheckResult = [code: 1 | 0 | -1, text: string];
export type CheckListener = AnswerListener<CheckResult>;

const checkCallback = {
  name: 'OrderCheckCallBack',
  takes: { code: 'status', kind: 'action', info: 'text' },
  joined: true,
} as const;
const check = (action: string): Reply => ({
  by: checkCallback,
  action,
  success: {
    words: '1',
    of: (code, text) => (text === undefined || code === '-1' ? -1 : code === '1' ? 1 : 0),
  },
});

/** Order calls and order lists that only the native shells carry out. */
const shellsOnly = { pc: stub(), web: raises };
const order = { ...shellsOnly, answer: shellPaid };
const androidOnly = { ios: raises, web: raises };
/** What only the publisher SDK offers. */
const hostsOnly = { android: stub(), ios: raises, pc: stub() };

export const payOperations: Operations<PayInterface> = {
  orderPay1: { android: java('orderPay', '(I)V'), ios: selector('OrderPay:'), ...order },
  orderPay2: { android: java('orderPay', '(IT)V'), ios: selector('OrderPay2:userData:'), ...order },
  orderPay3: { android: java('orderPay', '(IIT)V'), ios: selector('OrderPay3:price:userData:'), ...order },
  orderPay4: { android: java('orderPay', '(IITTITTT)V'), ios: raises, ...order },
  orderPay5: {
    ...hostsOnly,
    web: (payId, price, description, giftId, giftType, levelId, tokenType, userData) =>
      rksdk.pay.orderPay(payId, price, description, giftId, giftType, levelId, tokenType, userData),
    answer: hostPaid,
  },
  orderPay6: {
    android: passing(
      (flag: boolean, parameters: object) => [flag, JSON.stringify(parameters)],
      java('orderPay', '(ZT)V'),
    ),
    ios: raises,
    ...order,
  },
  orderPayWithType: {
    android: java('orderPayWithType', '(IIIT)V'),
    ios: selector('OrderPayWithType:price:payType:userData:'),
    ...order,
  },

  getGiftCtrlFlagUse: {
    android: java('getGiftCtrlFlagUse', '(I)I'),
    ios: selector('GetGiftCtrlFlagUse:'),
    pc: stub(0),
    web: raises,
  },
  isSupportExit: {
    android: java('isSupportExit', '()Z'),
    ios: selector('IsSupportExit'),
    pc: stub(false),
    web: raises,
  },
  openExitGame: { android: java('openExitGame', '()V'), ios: selector('OpenExitGame'), ...shellsOnly },
  isMoreGameBtn: {
    android: java('isMoreGameBtn', '()Z'),
    ios: selector('IsMoreGameBtn'),
    pc: stub(false),
    web: raises,
  },
  openMoreGame: { android: java('openMoreGame', '()V'), ios: selector('OpenMoreGame'), ...shellsOnly },
  isPayReady: { android: java('isPayReady', '()Z'), ios: selector('IsPayReady'), pc: stub(false), web: raises },
  getDefaultFeeInfo: {
    android: java('getDefaultFeeInfo', '()T'),
    ios: selector('GetDefaultFeeInfo'),
    pc: stub(''),
    web: raises,
  },
  getDefaultPayType: {
    android: java('getDefaultPayType', '()I'),
    ios: selector('GetDefaultPayType'),
    pc: stub(0),
    web: raises,
  },
  isBillingPointExist: {
    android: java('isBillingPointExist', '(T)Z'),
    ios: selector('IsBillingPointExist:'),
    pc: stub(false),
    web: raises,
  },
  getButtonType: { android: java('getButtonType', '(I)I'), ios: selector('GetButtonType:'), pc: stub(0), web: raises },
  getMarketType: { android: java('getMarketType', '()I'), ios: selector('GetMarketType'), pc: stub(0), web: raises },
  openMarket: { android: java('openMarket', '(T)V'), ios: selector('OpenMarket:'), ...shellsOnly },
  openAppraise: { android: java('openAppraise', '()V'), ios: selector('OpenAppraise'), ...shellsOnly },

  getPayList: { android: java('GetPayList', '()T'), pc: stub(''), ...androidOnly },
  clearPayList: { android: java('ClearPayList', '(I)V'), pc: stub(), ...androidOnly },
  getLostTradeIdList: { android: java('GetLostTradeIdList', '()T'), pc: stub(''), ...androidOnly },
  clearTradeIdList: { android: java('ClearTradeIdList', '(T)V'), pc: stub(), ...androidOnly },
  getLostTradeInfoList: {
    android: stub(''),
    ios: raises,
    pc: stub(''),
    web: () => rksdk.pay.getLostTradeInfoList(),
  },
  clearTradeInfoList: { ...hostsOnly, web: orderId => rksdk.pay.clearTradeInfoList(orderId) },
  getConsumeOrderSwitch: { android: java('getConsumeOrderSwitch', '()Z'), ios: stub(false), pc: stub(false) },
  getUnshippedOrderList: {
    android: java('getUnshippedOrderList', '()T'),
    ios: stub(''),
    pc: stub('Method not implemented.'),
    web: stub(''),
  },
  consumePayOrder: {
    android: java('consumePayOrder', '(T)T'),
    ios: stub(''),
    pc: stub('Method not implemented.'),
    web: stub(''),
  },
  replenishmentPayOrder: { android: java('replenishmentPayOrder', '()V'), ios: stub(), pc: stub() },

  getTradeOrderId: {
    ...hostsOnly,
    web: (payId, price, description) => rksdk.pay.getTradeOrder(payId, price, description),
    answer: check('generate'),
  },
  consumeOrder: { ...hostsOnly, web: orderId => rksdk.pay.consumeOrder(orderId), answer: check('consume') },
  queryOrder: {
    android: stub(),
    ios: queryOrderOnIos,
    pc: stub(),
    web: orderId => rksdk.pay.queryOrder(orderId),
    answer: check('query'),
  },
  getLostOrder: { ...hostsOnly, web: () => rksdk.pay.getLostOrder(), answer: check('shipped') },
  queryOrderInGame: {
    android: queryOrderInGame,
    ios: queryOrderOnIos,
    pc: failOrderQuery,
    answer: check('query'),
  },
};
