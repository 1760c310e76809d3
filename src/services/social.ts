import { publish } from './pattern/answers.ts';
import { gives, java, loggedAfter, type Operations, selector, stub } from './pattern/operations.ts';
import { type AnswerListener, exactly, type Listener, type Reply, zero } from './pattern/replies.ts';
import { serviceOf } from './pattern/service.ts';

/** Gets the status as the shell or host sent it. */
type StatusListener = AnswerListener<[status: string, text: string]>;

export interface SocilaInterface {
  login(kind: number, listener?: Listener): void;
  share(text: string, listener?: Listener): void;
  getUserInfo(kind: number, listener?: Listener): void;
  openWxCustomer(first: string, second: string, listener?: StatusListener): void;
  shareAppMessage(placement: string, listener?: AnswerListener<[success: boolean, data: unknown]>): void;
  onShareAppMessage(placement: string): void;
  /** Key list and key-value list are JSON text. */
  getUserInteractiveStorage(keyList: string, listener?: StatusListener): void;
  setUserInteractiveStorage(keyValueList: string, listener?: StatusListener): void;
}

/** Login and share use one place, and so do reading and writing the interactive storage. */
const social: Reply = {
  by: { name: 'GetSocialCallBack', takes: { code: 'status', info: 'text' } },
  success: zero,
};
const userInfo: Reply = {
  by: { name: 'GetUserInfoCallBack', takes: { code: 'status', info: 'text' } },
  success: zero,
};
const customer: Reply = { by: { name: 'WxConsumerCallBack', takes: { result: 'status', info: 'text' } } };
const shared: Reply = {
  by: { name: 'ShareCallBack', takes: { result: 'status', data: 'value' } },
  success: exactly('success'),
};
const storage: Reply = {
  by: { name: 'InteractiveCallBack', takes: { kind: 'note', status: 'status', info: 'text' }, joined: true },
};

const onHostsOnly = { android: gives(), ios: stub(), pc: stub() };

export const socialOperations: Operations<SocilaInterface> = {
  login: {
    android: loggedAfter(java('login', '(I)V'), 'login called '),
    ios: selector('Login:'),
    pc: stub(),
    web: gives(),
    answer: social,
  },
  share: { android: java('share', '(T)V'), ios: selector('Share:'), pc: stub(), web: gives(), answer: social },
  getUserInfo: {
    android: java('getUserInfo', '(I)V'),
    ios: selector('GetUserInfo:'),
    pc: stub(),
    web: gives(),
    answer: userInfo,
  },
  openWxCustomer: {
    android: java('openWxCustomer', '(TT)V'),
    ios: stub(),
    pc: stub(),
    web: gives(),
    answer: customer,
  },
  shareAppMessage: { ...onHostsOnly, web: placement => rksdk.core.shareAppMessage(placement), answer: shared },
  onShareAppMessage: { ...onHostsOnly, web: placement => rksdk.core.onShareAppMessage(placement) },
  getUserInteractiveStorage: {
    ...onHostsOnly,
    web: keyList => rksdk.getUserInteractiveStorage(keyList),
    answer: storage,
  },
  setUserInteractiveStorage: {
    ...onHostsOnly,
    web: keyValueList => rksdk.setUserInteractiveStorage(keyValueList),
    answer: storage,
  },
};

/** Logins and shares of the shell or host, and what the host keeps for the player's friends to see. */
export class SocialManager extends serviceOf(socialOperations, 'SocialManager') {
  static readonly Instance: SocialManager = publish('SocialManager', new SocialManager());

  SetSocialCallBack(listener: Listener): void {
    this.replies.wait(social, listener);
  }

  SetUserInfoCallBack(listener: Listener): void {
    this.replies.wait(userInfo, listener);
  }
}
