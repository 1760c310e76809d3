import { log } from '#engine/log';
import { callSafely } from '#libs/core/settle';
import { masked } from '#libs/log/masked';
import { ListenerQueues } from '../ad/listener-queues.ts';
import { decodePayload, publish } from '../pattern/answers.ts';
import { serviceOf } from '../pattern/service.ts';
import { TimerTask } from '../task-timer.ts';
import {
  type PayInterface,
  type PayListener,
  PayStatus,
  payOperations,
  type ShellResult,
  shellPaid,
} from './operations.ts';
import { checkOrder } from './order-check.ts';

const STATUS_OF_WORD = new Map<string, PayStatus>([
  ['Paysuccess', PayStatus.PaySuccess],
  ['Payfail', PayStatus.PayFail],
  ['Paycancel', PayStatus.PayCancel],
  ['PayNetError', PayStatus.PayNetError],
]);

/** Shorter trade ids may repeat by chance. */
const UNIQUE_TRADE_ID_LENGTH = 10;
/** Lets the shell report the same order again. */
const NO_TRADE_ID = '1';

/** What the answer to a purchase repeats of it. */
const purchaseOf = (payId: number | string, userData = ''): string => `${payId}#${userData}`;

/** Purchases, each ending with one answer to its listener. */
export class PayManager extends serviceOf<PayInterface, 'getPayList' | 'getLostTradeIdList' | 'orderPay5'>(
  payOperations,
  'PayManager',
) {
  static readonly Instance: PayManager = publish('PayManager', new PayManager());

  /** Hears of restored orders; it stays. */
  inventoryCallFun?: PayListener;
  private _tradeId = '';
  /** On the hosts a payment may take long to settle, and the next one begins before it. */
  private readonly buyers = new ListenerQueues<[success: boolean, record: string]>();

  constructor() {
    super();
    TimerTask.initTimer();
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

  orderPay5(...order: Parameters<PayInterface['orderPay5']>): void {
    const { 0: payId, 7: userData, 11: listener } = order;
    if (listener) this.buyers.wait(purchaseOf(payId, userData), listener);
    this.mInterface.orderPay5(...order);
  }

  GetPayCallBack(_unread: unknown, payload: string): void {
    const text = decodePayload(payload);
    log(`PayManager GetPayCallBack apk游戏支付回调 deStr = ${masked(text)}`);
    if (!this.replies.isAwaited(shellPaid) && !this.inventoryCallFun) return;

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
    if (!this.replies.isAwaited(shellPaid)) {
      log(`PayManager 执行补单回调 status：${status}`);
      callSafely(this.inventoryCallFun, ...result);
      return;
    }
    log(`PayManager 执行支付回调 status：${status}`);
    if (status === PayStatus.PaySuccess || status === PayStatus.PayFail) this.checkOrder(result);
    else this.replies.answer(shellPaid, ...result);
  }

  /** The shell's word for success or failure only counts once the pay server has confirmed it. */
  private checkOrder([status, payId, userData, tradeId]: ShellResult): void {
    log(`PayManager 支付${status === PayStatus.PaySuccess ? '成功' : '失败'}，开始验单 status：${status}`);
    checkOrder(
      listener => this.queryOrderInGame(tradeId, listener),
      order => {
        if (!order) this._tradeId = NO_TRADE_ID;
        const result = order?.isPaid ? PayStatus.PaySuccess : order ? PayStatus.PayFail : PayStatus.PayNetError;
        this.replies.answer(shellPaid, result, order?.payId ?? payId, userData, tradeId);
      },
    );
  }

  PayCheckCallBack(payId: string, word: string, userData: string, orderId: string): void {
    const record = JSON.stringify({ payId, status: word, orderId, userData });
    log(`PayManager PayCheckCallBack data: ${record}`);
    this.buyers.answer(purchaseOf(payId, userData), word === 'Paysuccess', record);
  }
}
