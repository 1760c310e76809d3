/*
 * Passes cash requests to the native shells and their answers back to the game. The three requests
 * that take a listener share one answer description and with it one waiting place, so a new
 * request displaces the listener of an unanswered one. The instance is published because the shell
 * answers by calling `GetCashCallBack` on it by name.
 */
import { publish } from './pattern/answers.ts';
import { gives, java, type Operations, selector } from './pattern/operations.ts';
import { type Listener, type Reply, zeroOrNothing } from './pattern/replies.ts';
import { serviceOf } from './pattern/service.ts';

export interface CashInterface {
  SetDomainType(type: number): void;
  GetCashConfig(listener?: Listener): void;
  /**
   * On Android `amount` is the only number that keeps its fraction, as its letter in (ITTFI)V is
   * F.
   */
  CashMoney(
    first: number,
    openid: string,
    accessToken: string,
    amount: number,
    withdrawType: number,
    listener?: Listener,
  ): void;
  /**
   * Both numbers are cut to whole ones on Android: a balance of 12.9 arrives as 12.
   */
  ReportBalance(balance: number, videoNumbs: number, listener?: Listener): void;
}

/** One place for every kind of request: the latest one takes the next answer. */
const answer: Reply = {
  by: { name: 'GetCashCallBack', takes: { tag: 'note', status: 'status', info: 'text' } },
  success: zeroOrNothing,
};

export const cashOperations: Operations<CashInterface> = {
  SetDomainType: { android: java('setDomainType', '(I)V'), ios: selector('SetDomainType:'), pc: gives() },
  GetCashConfig: { android: java('getCashConfig', '()V'), ios: selector('GetCashConfig'), pc: gives(), answer },
  CashMoney: {
    android: java('cashMoney', '(ITTFI)V'),
    ios: selector('CashMoney:openid:accessToken:amount:withdrawType:'),
    pc: gives(),
    answer,
  },
  ReportBalance: {
    android: java('reportBalance', '(II)V'),
    ios: selector('ReportBalance:videoNumbs:'),
    pc: gives(),
    answer,
  },
};

/** Payouts to the player's account, offered by the native shells. */
export class CashManager extends serviceOf(cashOperations, 'CashManager') {
  static readonly Instance: CashManager = publish('CashManager', new CashManager());
}
