import { java, type Operations, raises, selector, stub } from '../pattern/operations.ts';
import { failOrderQuery, queryOrderInGame, queryOrderOnIos } from './order-query.ts';

export interface PayInterface {
  orderPay1(payId: number): void;
  orderPay2(payId: number, userData: string): void;
  orderPay3(payId: number, price: number, userData: string): void;
  orderPay4(...order: ShellOrder): void;
  /** Pay id, price, description, gift id, gift type, level id, token type, user data and three more. */
  orderPay5(...order: HostOrder): void;
  /** The parameters are JSON text. */
  orderPay6(flag: boolean, parameters: string): void;
  orderPayWithType(payId: number, price: number, payType: number, userData: string): void;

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

  getTradeOrderId(...order: NewOrder): void;
  consumeOrder(orderId: string): void;
  queryOrder(orderId: string): void;
  getLostOrder(): void;
  queryOrderInGame(tradeId: string): void;
}

export type ShellOrder = [number, number, string, string, number, string, string, string];
export type HostOrder = [
  payId: number,
  price: number,
  description: string,
  giftId: string,
  giftType: string,
  levelId: string,
  tokenType: string,
  userData: string,
  unknown,
  unknown,
  unknown,
];
export type NewOrder = [payId: number, price: number, description: string, unknown, unknown];

/** Order calls and order lists that only the native shells carry out. */
const shellsOnly = { pc: stub(), web: raises };
const androidOnly = { ios: raises, web: raises };
/** What only the publisher SDK offers. */
const hostsOnly = { android: stub(), ios: raises, pc: stub() };

export const payOperations: Operations<PayInterface> = {
  orderPay1: { android: java('orderPay', '(I)V'), ios: selector('OrderPay:'), ...shellsOnly },
  orderPay2: { android: java('orderPay', '(IT)V'), ios: selector('OrderPay2:userData:'), ...shellsOnly },
  orderPay3: { android: java('orderPay', '(IIT)V'), ios: selector('OrderPay3:price:userData:'), ...shellsOnly },
  orderPay4: { android: java('orderPay', '(IITTITTT)V'), ios: raises, ...shellsOnly },
  orderPay5: { ...hostsOnly, web: (...order) => rksdk.pay.orderPay(...order) },
  orderPay6: { android: java('orderPay', '(ZT)V'), ios: raises, ...shellsOnly },
  orderPayWithType: {
    android: java('orderPayWithType', '(IIIT)V'),
    ios: selector('OrderPayWithType:price:payType:userData:'),
    ...shellsOnly,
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

  getTradeOrderId: { ...hostsOnly, web: (...order) => rksdk.pay.getTradeOrder(...order) },
  consumeOrder: { ...hostsOnly, web: orderId => rksdk.pay.consumeOrder(orderId) },
  queryOrder: {
    android: stub(),
    ios: queryOrderOnIos,
    pc: stub(),
    web: orderId => rksdk.pay.queryOrder(orderId),
  },
  getLostOrder: { ...hostsOnly, web: () => rksdk.pay.getLostOrder() },
  queryOrderInGame: { android: queryOrderInGame, ios: queryOrderOnIos, pc: failOrderQuery },
};
