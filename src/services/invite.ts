import { isZero, publish } from './pattern/answers.ts';
import { type Call, java, loggedAfter, raises, selector } from './pattern/operations.ts';
import { type AskingOperations, askingServiceOf } from './pattern/service.ts';

export interface InviteInterface {
  inviteShare(): void;
  inviteVisit(): void;
  inviteLogin(): void;
  getInviteInfo(): void;
  getInviteDevoteList(first: number, offset: number): void;
  getInviteDrawList(first: number, offset: number): void;
  inviteADReport(kind: number): void;
  inviteBindWX(first: string, accessToken: string, nickName: string, head: string): void;
  inviteWithDraw(first: number, amount: number): void;
  inviteGetRankInfo(): void;
  invitePassReport(pass: number): void;
}

/** The shell's methods bear the operation's name on both systems; iOS writes it with a capital. */
function row(action: string, method: string, signature: string, labels = '') {
  const android: Call = java(method, signature);
  return {
    action,
    android: method === 'inviteShare' ? android : loggedAfter(android, `${method} called `),
    ios: selector(method[0].toUpperCase() + method.slice(1) + labels),
    pc: raises,
  };
}

/** The log also tells that the request has gone out, on either system. */
function notedRow(action: string, method: string, signature: string, labels?: string) {
  const { android, ios, ...others } = row(action, method, signature, labels);
  const note = `InviteManager:${method}`;
  return { ...others, android: loggedAfter(android, note), ios: loggedAfter(ios, note) };
}

export const inviteOperations: AskingOperations<InviteInterface> = {
  inviteShare: row('share', 'inviteShare', '()V'),
  inviteVisit: row('visit', 'inviteVisit', '()V'),
  inviteLogin: row('login', 'inviteLogin', '()V'),
  getInviteInfo: row('info', 'getInviteInfo', '()V'),
  getInviteDevoteList: row('devoteList', 'getInviteDevoteList', '(II)V', ':offset:'),
  // One label for two values: the shell's own name.
  getInviteDrawList: row('drawList', 'getInviteDrawList', '(II)V', ':'),
  inviteADReport: row('adReport', 'inviteADReport', '(I)V', ':'),
  inviteBindWX: notedRow('bindwx', 'inviteBindWX', '(TTTT)V', ':accessToken:nickName:head:'),
  inviteWithDraw: notedRow('withdraw', 'inviteWithDraw', '(IF)V', ':amount:'),
  inviteGetRankInfo: notedRow('rank', 'inviteGetRankInfo', '()V'),
  invitePassReport: notedRow('passReport', 'invitePassReport', '(I)V', ':'),
};

/** The invite-friends programme, offered by the native shells. */
export class InviteManager extends askingServiceOf(inviteOperations, 'InviteManager') {
  static readonly Instance: InviteManager = publish('InviteManager', new InviteManager());

  GetInviteCallBack(result: unknown, action: string, payload: string): void {
    this.answer('GetInviteCallBack', isZero(result), result, action, payload);
  }
}
