import { callSafely } from '#libs/core/settle';
import { decodePayload, publish } from '../pattern/answers.ts';
import { type AnswerListener, ListenerMap, ListenerSlot } from '../pattern/listeners.ts';
import { log, masked } from '../pattern/log.ts';
import { serviceOf } from '../pattern/service.ts';
import { TimerTask } from '../task-timer.ts';
import { type HostOrder, type NewOrder, type PayInterface, payOperations, type ShellOrder } from './operations.ts';
import { type CheckListener, type CheckResult, checkOrder } from './order-check.ts';

export const PayStatus = { PaySuccess: 1, PayFail: 0, PayCancel: 2, PayNetError: -1 } as const;
export type PayStatus = (typeof PayStatus)[keyof typeof PayStatus];

const STATUS_OF_WORD = new Map<string, PayStatus>([
  ['Paysuccess', PayStatus.PaySuccess],
  ['Payfail', PayStatus.PayFail],
  ['Paycancel', PayStatus.PayCancel],
  ['PayNetError', PayStatus.PayNetError],
]);

type ShellResult = [status: PayStatus, payId: string, userData: string, tradeId: string];
/** `record` is JSON text of {payId, status, orderId, userData}. */
type HostResult = [success: boolean, record: string];
export type PayListener = AnswerListener<ShellResult | HostResult>;

type OwnWork =
  | `orderPay${1 | 2 | 3 | 4 | 5 | 6 | 'WithType'}`
  | 'getPayList'
  | 'getLostTradeIdList'
  | 'getTradeOrderId'
  | 'consumeOrder'
  | 'queryOrder'
  | 'getLostOrder'
  | 'queryOrderInGame';

/** Shorter trade ids may repeat by chance. */
const UNIQUE_TRADE_ID_LENGTH = 10;
/** Lets the shell report the same order again. */
const NO_TRADE_ID = '1';

/** Purchases: one at a time, each ending with one answer to its listener. */
export class PayManager extends serviceOf<PayInterface, OwnWork>(payOperations) {
  static readonly Instance: PayManager = publish('PayManager', new PayManager());

  readonly payCallFun = new ListenerSlot<ShellResult | HostResult>();
  /** Hears of restored orders; it stays. */
  inventoryCallFun?: PayListener;
  readonly payCheckFuncMap = new ListenerMap<CheckResult>();
  private _tradeId = '';

  constructor() {
    super();
    TimerTask.initTimer();
  }

  orderPay1(payId: number, listener: PayListener): void {
    this.payCallFun.wait(listener);
    this.mInterface.orderPay1(payId);
  }

  orderPay2(payId: number, userData: string, listener: PayListener): void {
    this.payCallFun.wait(listener);
    this.mInterface.orderPay2(payId, userData);
  }

  orderPay3(payId: number, price: number, userData: string, listener: PayListener): void {
    this.payCallFun.wait(listener);
    this.mInterface.orderPay3(payId, price, userData);
  }

  orderPay4(...args: [...order: ShellOrder, listener: PayListener]): void {
    this.payCallFun.wait(args.pop() as PayListener);
    this.mInterface.orderPay4(...(args as unknown as ShellOrder));
  }

  orderPay5(...args: [...order: HostOrder, listener: PayListener]): void {
    this.payCallFun.wait(args.pop() as PayListener);
    this.mInterface.orderPay5(...(args as unknown as HostOrder));
  }

  orderPay6(flag: boolean, parameters: object, listener: PayListener): void {
    this.payCallFun.wait(listener);
    const text = JSON.stringify(parameters);
    log(`PayManager 内购统计支付 params = ${text}`);
    this.mInterface.orderPay6(flag, text);
  }

  orderPayWithType(payId: number, price: number, payType: number, userData: string, listener: PayListener): void {
    this.payCallFun.wait(listener);
    this.mInterface.orderPayWithType(payId, price, payType, userData);
  }

  getPayList(): string[] {
    return this.mInterface.getPayList().split('#');
  }

  getLostTradeIdList(): string[] {
    return this.mInterface.getLostTradeIdList().split('|');
  }

  setInventoryCallBack(listener: PayListener): void {
    this.replenishmentPayOrder();
    this.inventoryCallFun = listener;
  }

  getTradeOrderId(...args: [...order: NewOrder, listener: CheckListener]): void {
    this.payCheckFuncMap.wait('generate', args.pop() as CheckListener);
    this.mInterface.getTradeOrderId(...(args as unknown as NewOrder));
  }

  consumeOrder(orderId: string, listener: CheckListener): void {
    this.payCheckFuncMap.wait('consume', listener);
    this.mInterface.consumeOrder(orderId);
  }

  queryOrder(orderId: string, listener: CheckListener): void {
    this.payCheckFuncMap.wait('query', listener);
    this.mInterface.queryOrder(orderId);
  }

  getLostOrder(listener: CheckListener): void {
    this.payCheckFuncMap.wait('shipped', listener);
    this.mInterface.getLostOrder();
  }

  queryOrderInGame(tradeId: string, listener: CheckListener): void {
    this.payCheckFuncMap.wait('query', listener);
    this.mInterface.queryOrderInGame(tradeId);
  }

  /** The shell's result: pay id, word, user data and perhaps a trade id, joined by "#". */
  GetPayCallBack(_unread: unknown, payload: string): void {
    const text = decodePayload(payload);
    log(`PayManager GetPayCallBack apk游戏支付回调 deStr = ${masked(text)}`);
    if (!this.payCallFun.isWaiting && !this.inventoryCallFun) return;

    // What cannot be read still ends the purchase, with its outcome unknown.
    const [payId, word, userData = '', tradeId] = (text ?? '#PayNetError').split('#');
    if (tradeId !== undefined && this.isRepeated(tradeId)) {
      log('PayManager Creator GetPayCallBack 同一订单多次回调');
      return;
    }
    const status = STATUS_OF_WORD.get(word) ?? PayStatus.PayFail;
    if (status === PayStatus.PayNetError) this._tradeId = NO_TRADE_ID;
    this.passOn([status, payId, userData, tradeId ?? '']);
  }

  private isRepeated(tradeId: string): boolean {
    if (tradeId === this._tradeId && tradeId.length > UNIQUE_TRADE_ID_LENGTH) return true;
    this._tradeId = tradeId;
    return false;
  }

  private passOn(result: ShellResult): void {
    const [status] = result;
    if (!this.payCallFun.isWaiting) {
      log(`PayManager 执行补单回调 status：${status}`);
      callSafely(this.inventoryCallFun, ...result);
      return;
    }
    log(`PayManager 执行支付回调 status：${status}`);
    if (status === PayStatus.PaySuccess || status === PayStatus.PayFail) this.checkOrder(result);
    else this.payCallFun.answer(...result);
  }

  /** The shell's word for success or failure only counts once the pay server has confirmed it. */
  private checkOrder([status, payId, userData, tradeId]: ShellResult): void {
    log(`PayManager 支付${status === PayStatus.PaySuccess ? '成功' : '失败'}，开始验单 status：${status}`);
    checkOrder(
      listener => this.queryOrderInGame(tradeId, listener),
      order => {
        if (!order) this._tradeId = NO_TRADE_ID;
        const result = order?.isPaid ? PayStatus.PaySuccess : order ? PayStatus.PayFail : PayStatus.PayNetError;
        this.payCallFun.answer(result, order?.payId ?? payId, userData, tradeId);
      },
    );
  }

  /** Code, kind and payload, joined by "#". */
  OrderCheckCallBack(info: string): void {
    const [code, kind, payload] = String(info).split('#');
    const text = decodePayload(payload);
    log(`OrderCheckCallBack info = ${code}#${kind}#${masked(text)}`);
    if (text === undefined || code === '-1') this.payCheckFuncMap.answer(kind, -1, text ?? '');
    else this.payCheckFuncMap.answer(kind, code === '1' ? 1 : 0, text);
  }

  /** The publisher SDK's result; it has confirmed the order itself. */
  PayCheckCallBack(payId: string, word: string, userData: string, orderId: string): void {
    const record = JSON.stringify({ payId, status: word, orderId, userData });
    log(`PayManager PayCheckCallBack data: ${record}`);
    this.payCallFun.answer(word === 'Paysuccess', record);
  }
}
