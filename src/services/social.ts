import { type Answer, answerOf, decodePayload, isZero, publish } from './pattern/answers.ts';
import { type AnswerListener, ListenerSlot } from './pattern/listeners.ts';
import { log, masked } from './pattern/log.ts';
import { gives, java, loggedAfter, type Operations, selector, stub } from './pattern/operations.ts';
import { serviceOf } from './pattern/service.ts';

export interface SocilaInterface {
  login(kind: number): void;
  share(text: string): void;
  getUserInfo(kind: number): void;
  openWxCustomer(first: string, second: string): void;
  shareAppMessage(placement: string): void;
  onShareAppMessage(placement: string): void;
  /** Key list and key-value list are JSON text. */
  getUserInteractiveStorage(keyList: string): void;
  setUserInteractiveStorage(keyValueList: string): void;
}

const onHostsOnly = { android: gives(), ios: stub(), pc: stub() };

export const socialOperations: Operations<SocilaInterface> = {
  login: {
    android: loggedAfter(java('login', '(I)V'), 'login called '),
    ios: selector('Login:'),
    pc: stub(),
    web: gives(),
  },
  share: { android: java('share', '(T)V'), ios: selector('Share:'), pc: stub(), web: gives() },
  getUserInfo: { android: java('getUserInfo', '(I)V'), ios: selector('GetUserInfo:'), pc: stub(), web: gives() },
  openWxCustomer: { android: java('openWxCustomer', '(TT)V'), ios: stub(), pc: stub(), web: gives() },
  shareAppMessage: { ...onHostsOnly, web: placement => rksdk.core.shareAppMessage(placement) },
  onShareAppMessage: { ...onHostsOnly, web: placement => rksdk.core.onShareAppMessage(placement) },
  getUserInteractiveStorage: { ...onHostsOnly, web: keyList => rksdk.getUserInteractiveStorage(keyList) },
  setUserInteractiveStorage: { ...onHostsOnly, web: keyValueList => rksdk.setUserInteractiveStorage(keyValueList) },
};

type Listener = AnswerListener<Answer>;
/** Gets the status as the shell or host sent it. */
type StatusListener = AnswerListener<[status: string, text: string]>;

export class SocialManager extends serviceOf<SocilaInterface, Exclude<keyof SocilaInterface, 'onShareAppMessage'>>(
  socialOperations,
  'SocialManager',
) {
  static readonly Instance: SocialManager = publish('SocialManager', new SocialManager());

  /** Login and share use one place, and so do reading and writing the interactive storage. */
  readonly socialCallFun = new ListenerSlot<Answer>();
  readonly userInfoCallFun = new ListenerSlot<Answer>();
  readonly wxConsumerCallFun = new ListenerSlot<[status: string, text: string]>();
  readonly shareCallBack = new ListenerSlot<[success: boolean, data: unknown]>();
  readonly interactiveCallFun = new ListenerSlot<[status: string, text: string]>();

  login(kind: number, listener: Listener): void {
    this.SetSocialCallBack(listener);
    this.mInterface.login(kind);
    log('SocialManager:login');
  }

  share(text: string, listener: Listener): void {
    this.SetSocialCallBack(listener);
    this.mInterface.share(text);
    log('SocialManager:share');
  }

  getUserInfo(kind: number, listener: Listener): void {
    this.SetUserInfoCallBack(listener);
    this.mInterface.getUserInfo(kind);
    log('SocialManager:getUserInfo');
  }

  openWxCustomer(first: string, second: string, listener: StatusListener): void {
    this.wxConsumerCallFun.wait(listener);
    this.mInterface.openWxCustomer(first, second);
  }

  shareAppMessage(placement: string, listener: AnswerListener<[success: boolean, data: unknown]>): void {
    this.shareCallBack.wait(listener);
    this.mInterface.shareAppMessage(placement);
  }

  getUserInteractiveStorage(keyList: string, listener: StatusListener): void {
    this.interactiveCallFun.wait(listener);
    this.mInterface.getUserInteractiveStorage(keyList);
  }

  setUserInteractiveStorage(keyValueList: string, listener: StatusListener): void {
    this.interactiveCallFun.wait(listener);
    this.mInterface.setUserInteractiveStorage(keyValueList);
  }

  SetSocialCallBack(listener: Listener): void {
    this.socialCallFun.wait(listener);
  }

  SetUserInfoCallBack(listener: Listener): void {
    this.userInfoCallFun.wait(listener);
  }

  GetSocialCallBack(code: unknown, payload: string): void {
    this.socialCallFun.answer(...answerOf(isZero(code), this.read('GetSocialCallBack', code, payload)));
  }

  GetUserInfoCallBack(code: unknown, payload: string): void {
    this.userInfoCallFun.answer(...answerOf(isZero(code), this.read('GetUserInfoCallBack', code, payload)));
  }

  WxConsumerCallBack(result: string, payload: string): void {
    this.wxConsumerCallFun.answer(result, this.read('WxConsumerCallBack', result, payload) ?? '');
  }

  ShareCallBack(result: string, data: unknown): void {
    log(`shareAppMessage ret: ${result}, data: ${JSON.stringify(data)}`);
    this.shareCallBack.answer(result === 'success', data);
  }

  /** Three fields joined by "#": what was done, the status, and the payload. */
  InteractiveCallBack(answer: string): void {
    if (!this.interactiveCallFun.isWaiting) return;
    const [, status = '', payload] = String(answer).split('#');
    this.interactiveCallFun.answer(status, this.read('InteractiveCallBack', status, payload) ?? '');
  }

  private read(callback: string, status: unknown, payload: unknown): string | undefined {
    const text = decodePayload(payload);
    log(`SocialManager:${callback} result = ${status} info = ${masked(text)}`);
    return text;
  }
}
