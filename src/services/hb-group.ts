import { countsAsZero, publish } from './pattern/answers.ts';
import { gives, java, selector } from './pattern/operations.ts';
import { type AskingOperations, askingServiceOf } from './pattern/service.ts';

export interface HbGroupInterface {
  GetChatList(): void;
  GetWeChatInfo(kind: number): void;
  GetHbGroupMsg(kind: number, sessionId: string): void;
  GetUserSysInfo(text: string): void;
}

export const hbGroupOperations: AskingOperations<HbGroupInterface> = {
  GetChatList: {
    action: 'get_session',
    android: java('getChatList', '()V'),
    ios: selector('GetChatList'),
    pc: gives(),
  },
  GetWeChatInfo: {
    action: 'get_wx',
    android: java('getWeChatInfo', '(I)V'),
    ios: selector('GetWeChatInfo:'),
    pc: gives(),
  },
  GetHbGroupMsg: {
    action: 'send_msg',
    android: java('getHbGroupMsg', '(IT)V'),
    ios: selector('GetHbGroupMsg:sessionId:'),
    pc: gives(),
  },
  GetUserSysInfo: {
    action: 'sys_message',
    android: java('getUserSysInfo', '(T)V'),
    ios: selector('GetUserSysInfo:'),
    pc: gives(),
  },
};

/** Red-packet chat groups, offered by the native shells. */
export class HbGroupManager extends askingServiceOf(hbGroupOperations, 'HbGroupManager') {
  static readonly Instance: HbGroupManager = publish('HbGroupManager', new HbGroupManager());

  GetHbGroupCallBack(result: unknown, action: string, payload: string): void {
    this.answer('GetHbGroupCallBack', countsAsZero(result), result, action, payload);
  }
}
