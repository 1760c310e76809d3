import { publish } from './pattern/answers.ts';
import { java, type Operations, says, selector } from './pattern/operations.ts';
import { type Callback, type Listener, zero } from './pattern/replies.ts';
import { serviceOf } from './pattern/service.ts';

export interface PvpInterface {
  PvpWXLogin(first: string, nickName: string, head: string, listener?: Listener): void;
  PvpGameStart(text: string, listener?: Listener): void;
  PvpReceiveAward(text: string, listener?: Listener): void;
  PvpWithDraw(text: string, listener?: Listener): void;
  PvpAdReport(kind: number, listener?: Listener): void;
  PvpWithDrawList(first: number, offset: number, listener?: Listener): void;
  PvpBindWX(first: string, nickName: string, head: string, listener?: Listener): void;
  PvpTicketReport(first: number, type: number, listener?: Listener): void;
}

const answered: Callback = { name: 'GetPvpCallBack', takes: { code: 'status', action: 'action', info: 'text' } };

/** The shell's methods bear one name, with a small initial on Android and with argument labels on iOS. */
const row = <S extends string>(action: string, method: string, signature: S, labels = ':') => ({
  android: java(method.replace('Pvp', 'pvp'), signature),
  ios: selector(method + labels),
  pc: says('function un work'),
  answer: { by: answered, action, success: zero },
});

export const pvpOperations: Operations<PvpInterface> = {
  PvpWXLogin: row('login', 'PvpLogin', '(TTT)V', ':nickName:head:'),
  PvpGameStart: row('start', 'PvpGameStart', '(T)V'),
  PvpReceiveAward: row('receiveAward', 'PvpReceiveAward', '(T)V'),
  PvpWithDraw: row('withdraw', 'PvpWithDraw', '(T)V'),
  PvpAdReport: row('adReport', 'PvpAdReport', '(I)V'),
  PvpWithDrawList: row('withdrawList', 'PvpWithDrawList', '(II)V', ':offset:'),
  PvpBindWX: row('bindwx', 'PvpBindWX', '(TTT)V', ':nickName:head:'),
  PvpTicketReport: row('ticketReport', 'PvpTicketReport', '(II)V', ':type:'),
};

/** Matches between players and their rewards, offered by the native shells. */
export class PvpManager extends serviceOf(pvpOperations, 'PvpManager') {
  static readonly Instance: PvpManager = publish('PvpManager', new PvpManager());

  /** A guest is a player without an account. */
  PvpLogin(listener: Listener): void {
    this.PvpWXLogin('', '', '', listener);
  }
}
