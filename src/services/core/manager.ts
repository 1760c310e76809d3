import { type Answer, answerOf, decodePayload, publish } from '../pattern/answers.ts';
import { type AnswerListener, ListenerMap, ListenerSlot } from '../pattern/listeners.ts';
import { log, masked } from '../pattern/log.ts';
import { serviceOf } from '../pattern/service.ts';
import { type CoreInterface, coreOperations, type LoginValues, type ReportValues } from './operations.ts';

type Listener = AnswerListener<Answer>;

type OwnWork =
  | 'getConfigValue'
  | 'openDeepLink'
  | 'openZfbDp'
  | 'useCDKey'
  | 'openSurveyH5'
  | 'getSurveyWinConfig'
  | 'getSurveyVerForNet'
  | 'gameSystemLogin'
  | 'gameSystemQuery'
  | 'gameSystemReport'
  | 'gameSystemBind'
  | 'reportUserData'
  | 'getReportUserData'
  | 'setSubscribe'
  | 'getMailConfig'
  | 'getBlackConfig'
  | 'getServerTime'
  | 'getMiniPushConfig';

const opened = (result: number | string): boolean => Number(result) === 1;

/** The install's identity, the remote configuration, and the pages and accounts of the shell or host. */
export class CoreManager extends serviceOf<CoreInterface, OwnWork>(coreOperations, 'CoreManager') {
  static readonly Instance: CoreManager = publish('CoreManager', new CoreManager());

  static readonly SurveyResState = { UnLoad: 0, Loading: 1, Loaded: 2, LoadFail: 3 } as const;

  readonly funcMap = new ListenerMap<Answer>();
  readonly surveyFuncMap = new ListenerMap<Answer>();
  readonly getGameConfigCallFun = new ListenerSlot<[success: boolean]>();
  readonly cdKeyCallFun = new ListenerSlot<[code: string, value: string, message: string]>();
  readonly servetTimeCallFun = new ListenerSlot<[text: string]>();
  readonly miniPushConfigCallFun = new ListenerSlot<[text: string]>();

  getConfigValue(key: string): string {
    log('CoreManager:getConfigValue');
    return this.mInterface.getConfigValue(key);
  }

  openDeepLink(link: string): boolean {
    return opened(this.mInterface.openDeepLink(link));
  }

  openZfbDp(): boolean {
    return opened(this.mInterface.openZfbDp());
  }

  /** The one listener for the answer to `initGameConfig`. */
  SetOnNewConfigFectched(listener: (success: boolean) => void): void {
    this.getGameConfigCallFun.wait(listener);
  }

  useCDKey(code: string, listener: AnswerListener<[code: string, value: string, message: string]>): void {
    this.cdKeyCallFun.wait(listener);
    this.mInterface.useCDKey(code);
  }

  openSurveyH5(value: string, listener: Listener): void {
    this.surveyFuncMap.wait('close', listener);
    this.mInterface.openSurveyH5(value);
  }

  getSurveyWinConfig(listener: Listener): void {
    this.surveyFuncMap.wait('queryPopList', listener);
    this.mInterface.getSurveyWinConfig();
  }

  getSurveyVerForNet(listener: Listener): void {
    this.surveyFuncMap.wait('downComplete', listener);
    this.mInterface.getSurveyVerForNet();
  }

  gameSystemLogin(...args: [...LoginValues, listener: Listener]): void {
    const listener = args.pop() as Listener;
    this.funcMap.wait('login', listener);
    this.mInterface.gameSystemLogin(...(args as unknown as LoginValues));
  }

  gameSystemQuery(loginId: string, listener: Listener): void {
    this.funcMap.wait('login', listener);
    this.mInterface.gameSystemQuery(loginId);
  }

  gameSystemReport(...args: [...ReportValues, listener: Listener]): void {
    const [loginId, lv, level, gold, itemList, listener] = args;
    this.funcMap.wait('report', listener);
    this.mInterface.gameSystemReport(loginId, lv, level, gold, itemList, '', '');
  }

  gameSystemBind(
    first: string,
    accountType: number,
    accountId: string,
    verifyCode: string,
    accountHead: string,
    accountName: string,
    listener: Listener,
  ): void {
    this.funcMap.wait('bind', listener);
    this.mInterface.gameSystemBind(first, accountId, verifyCode, accountHead, accountName, accountType);
  }

  reportUserData(openId: string, userInfo: string, listener: Listener): void {
    this.funcMap.wait('update', listener);
    this.mInterface.reportUserData(openId, userInfo);
  }

  getReportUserData(openId: string, listener: Listener): void {
    this.funcMap.wait('getinfo', listener);
    this.mInterface.getReportUserData(openId);
  }

  setSubscribe(templateId: string, noticeTime: string, listener: Listener): void {
    this.funcMap.wait('subscribe', listener);
    this.mInterface.setSubscribe(templateId, noticeTime);
  }

  getMailConfig(userId: string, listener: Listener): void {
    this.funcMap.wait('mail', listener);
    this.mInterface.getMailConfig(userId);
  }

  getBlackConfig(userId: string, listener: Listener): void {
    this.funcMap.wait('black', listener);
    this.mInterface.getBlackConfig(userId);
  }

  getServerTime(listener: (text: string) => void): void {
    this.servetTimeCallFun.wait(listener);
    this.mInterface.getServerTime();
  }

  getMiniPushConfig(listener: (text: string) => void): void {
    this.miniPushConfigCallFun.wait(listener);
    this.mInterface.getMiniPushConfig();
  }

  GetGameConfigCallBack(status: unknown): void {
    this.getGameConfigCallFun.answer(status === '0');
  }

  CDKeyCallBack(code: string, value: string, message: string): void {
    this.cdKeyCallFun.answer(code, value, message);
  }

  ReportUserDataCallBack(action: string, flag: string, payload: string): void {
    const text = decodePayload(payload);
    log(`CoreManager:ReportUserDataCallBack action = ${action} flag = ${flag} deStr = ${masked(text)}`);
    this.funcMap.answer(action, ...answerOf(flag === 'true', text));
  }

  GetSurveyDataCallBack(action: string, payload: string): void {
    const text = decodePayload(payload);
    log(`CoreManager:GetSurveyDataCallBack action = ${action} deStr = ${masked(text)}`);
    const success = String(action).trim() === 'close' ? text !== '0' : (text ?? '').length > 1;
    this.surveyFuncMap.answer(action, ...answerOf(success, text));
  }

  DataCallBack(text: string): void {
    this.servetTimeCallFun.answer(text);
  }

  PushConfigCallBack(text: string): void {
    this.miniPushConfigCallFun.answer(text);
  }

  NavigateToMiniProgramCallBack(text: string): void {
    log(`NavigateToMiniProgramCallBack info：${text}`);
  }
}
