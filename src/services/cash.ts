import { type Answer, answerOf, countsAsZero, decodePayload, publish } from './pattern/answers.ts';
import { type AnswerListener, ListenerSlot } from './pattern/listeners.ts';
import { log, masked } from './pattern/log.ts';
import { gives, java, type Operations, selector } from './pattern/operations.ts';
import { serviceOf } from './pattern/service.ts';

export interface CashInterface {
  setDomainType(type: number): void;
  getCashConfig(): void;
  cashMoney(first: number, openid: string, accessToken: string, amount: number, withdrawType: number): void;
  reportBalance(balance: number, videoNumbs: number): void;
}

export const cashOperations: Operations<CashInterface> = {
  setDomainType: { android: java('setDomainType', '(I)V'), ios: selector('SetDomainType:'), pc: gives() },
  getCashConfig: { android: java('getCashConfig', '()V'), ios: selector('GetCashConfig'), pc: gives() },
  cashMoney: {
    android: java('cashMoney', '(ITTFI)V'),
    ios: selector('CashMoney:openid:accessToken:amount:withdrawType:'),
    pc: gives(),
  },
  reportBalance: { android: java('reportBalance', '(II)V'), ios: selector('ReportBalance:videoNumbs:'), pc: gives() },
};

type Listener = AnswerListener<Answer>;

/** Payouts to the player's account, offered by the native shells. */
export class CashManager extends serviceOf<CashInterface, keyof CashInterface>(cashOperations, 'CashManager') {
  static readonly Instance: CashManager = publish('CashManager', new CashManager());

  /** One place for every kind of request: the latest one takes the next answer. */
  readonly func = new ListenerSlot<Answer>();

  SetDomainType(type: number): void {
    this.mInterface.setDomainType(type);
  }

  GetCashConfig(listener: Listener): void {
    this.func.wait(listener);
    this.mInterface.getCashConfig();
  }

  CashMoney(
    first: number,
    openid: string,
    accessToken: string,
    amount: number,
    withdrawType: number,
    listener: Listener,
  ): void {
    this.func.wait(listener);
    this.mInterface.cashMoney(first, openid, accessToken, amount, withdrawType);
  }

  ReportBalance(balance: number, videoNumbs: number, listener: Listener): void {
    this.func.wait(listener);
    this.mInterface.reportBalance(balance, videoNumbs);
  }

  GetCashCallBack(tag: string, status: unknown, payload: string): void {
    const text = decodePayload(payload);
    log(`CashManager:GetCashCallBack tag = ${tag} status = ${status} info = ${masked(text)}`);
    this.func.answer(...answerOf(countsAsZero(status), text));
  }
}
