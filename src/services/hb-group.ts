import { publish } from './pattern/answers.ts';
import { gives, java, type Operations, selector } from './pattern/operations.ts';
import { type Callback, type Listener, zeroOrNothing } from './pattern/replies.ts';
import { serviceOf } from './pattern/service.ts';

export interface HbGroupInterface {
  GetChatList(listener?: Listener): void;
  GetWeChatInfo(kind: number, listener?: Listener): void;
  GetHbGroupMsg(kind: number, sessionId: string, listener?: Listener): void;
  GetUserSysInfo(text: string, listener?: Listener): void;
}

const answered: Callback = {
  name: 'GetHbGroupCallBack',
  takes: { result: 'status', action: 'action', info: 'text' },
};

/** The shell's methods bear the operation's name, with a small initial on Android. */
const row = <S extends string>(action: string, operation: string, signature: S, labels = '') => ({
  android: java(operation.replace('Get', 'get'), signature),
  ios: selector(operation + labels),
  pc: gives(),
  answer: { by: answered, action, success: zeroOrNothing },
});

export const hbGroupOperations: Operations<HbGroupInterface> = {
  GetChatList: row('get_session', 'GetChatList', '()V'),
  GetWeChatInfo: row('get_wx', 'GetWeChatInfo', '(I)V', ':'),
  GetHbGroupMsg: row('send_msg', 'GetHbGroupMsg', '(IT)V', ':sessionId:'),
  GetUserSysInfo: row('sys_message', 'GetUserSysInfo', '(T)V', ':'),
};

/** Red-packet chat groups, offered by the native shells. */
export class HbGroupManager extends serviceOf(hbGroupOperations, 'HbGroupManager') {
  static readonly Instance: HbGroupManager = publish('HbGroupManager', new HbGroupManager());
}
