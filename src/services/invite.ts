import { publish } from './pattern/answers.ts';
import { java, loggedAfter, type Operations, raises, selector } from './pattern/operations.ts';
import { type Callback, type Listener, zero } from './pattern/replies.ts';
import { serviceOf } from './pattern/service.ts';

export interface InviteInterface {
  inviteShare(listener?: Listener): void;
  inviteVisit(listener?: Listener): void;
  inviteLogin(listener?: Listener): void;
  getInviteInfo(listener?: Listener): void;
  getInviteDevoteList(first: number, offset: number, listener?: Listener): void;
  getInviteDrawList(first: number, offset: number, listener?: Listener): void;
  inviteADReport(kind: number, listener?: Listener): void;
  inviteBindWX(first: string, accessToken: string, nickName: string, head: string, listener?: Listener): void;
  inviteWithDraw(first: number, amount: number, listener?: Listener): void;
  inviteGetRankInfo(listener?: Listener): void;
  invitePassReport(pass: number, listener?: Listener): void;
}

const answered: Callback = {
  name: 'GetInviteCallBack',
  takes: { result: 'status', action: 'action', info: 'text' },
};

/** The shell's methods bear the operation's name on both systems; iOS writes it with a capital. */
const row = <S extends string>(action: string, method: string, signature: S, labels = '') => ({
  android: loggedAfter(java(method, signature), `InviteManager:${method}`),
  ios: selector(method[0].toUpperCase() + method.slice(1) + labels),
  pc: raises,
  answer: { by: answered, action, success: zero },
});

export const inviteOperations: Operations<InviteInterface> = {
  inviteShare: row('share', 'inviteShare', '()V'),
  inviteVisit: row('visit', 'inviteVisit', '()V'),
  inviteLogin: row('login', 'inviteLogin', '()V'),
  getInviteInfo: row('info', 'getInviteInfo', '()V'),
  getInviteDevoteList: row('devoteList', 'getInviteDevoteList', '(II)V', ':offset:'),
  // One label for two values: the shell's own name.
  getInviteDrawList: row('drawList', 'getInviteDrawList', '(II)V', ':'),
  inviteADReport: row('adReport', 'inviteADReport', '(I)V', ':'),
  inviteBindWX: row('bindwx', 'inviteBindWX', '(TTTT)V', ':accessToken:nickName:head:'),
  inviteWithDraw: row('withdraw', 'inviteWithDraw', '(IF)V', ':amount:'),
  inviteGetRankInfo: row('rank', 'inviteGetRankInfo', '()V'),
  invitePassReport: row('passReport', 'invitePassReport', '(I)V', ':'),
};

/** The invite-friends programme, offered by the native shells. */
export class InviteManager extends serviceOf(inviteOperations, 'InviteManager') {
  static readonly Instance: InviteManager = publish('InviteManager', new InviteManager());
}
