import { type Answer, isZero, publish } from './pattern/answers.ts';
import type { AnswerListener } from './pattern/listeners.ts';
import { java, says, selector } from './pattern/operations.ts';
import { type AskingOperations, askingServiceOf } from './pattern/service.ts';

export interface PvpInterface {
  PvpLogin(first: string, nickName: string, head: string): void;
  PvpGameStart(text: string): void;
  PvpReceiveAward(text: string): void;
  PvpWithDraw(text: string): void;
  PvpAdReport(kind: number): void;
  PvpWithDrawList(first: number, offset: number): void;
  PvpBindWX(first: string, nickName: string, head: string): void;
  PvpTicketReport(first: number, type: number): void;
}

/** The operation's name with a small initial on Android, and with argument labels on iOS. */
const row = (action: string, operation: string, signature: string, labels = ':') => ({
  action,
  android: java(operation.replace('Pvp', 'pvp'), signature),
  ios: selector(operation + labels),
  pc: says('function un work'),
});

export const pvpOperations: AskingOperations<PvpInterface> = {
  PvpLogin: row('login', 'PvpLogin', '(TTT)V', ':nickName:head:'),
  PvpGameStart: row('start', 'PvpGameStart', '(T)V'),
  PvpReceiveAward: row('receiveAward', 'PvpReceiveAward', '(T)V'),
  PvpWithDraw: row('withdraw', 'PvpWithDraw', '(T)V'),
  PvpAdReport: row('adReport', 'PvpAdReport', '(I)V'),
  PvpWithDrawList: row('withdrawList', 'PvpWithDrawList', '(II)V', ':offset:'),
  PvpBindWX: row('bindwx', 'PvpBindWX', '(TTT)V', ':nickName:head:'),
  PvpTicketReport: row('ticketReport', 'PvpTicketReport', '(II)V', ':type:'),
};

/** Matches between players and their rewards, offered by the native shells. */
export class PvpManager extends askingServiceOf<PvpInterface, 'PvpLogin'>(pvpOperations, 'PvpManager') {
  static readonly Instance: PvpManager = publish('PvpManager', new PvpManager());

  /** A guest is a player without an account. */
  PvpLogin(listener: AnswerListener<Answer>): void {
    this.PvpWXLogin('', '', '', listener);
  }

  PvpWXLogin(first: string, nickName: string, head: string, listener: AnswerListener<Answer>): void {
    this.funcMap.wait('login', listener);
    this.mInterface.PvpLogin(first, nickName, head);
  }

  GetPvpCallBack(code: unknown, action: string, payload: string): void {
    this.answer('GetPvpCallBack', isZero(code), code, action, payload);
  }
}
