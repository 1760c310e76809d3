import { log, masked } from '../pattern/log.ts';
import {
  type Call,
  gives,
  java,
  logged,
  type Operations,
  passing,
  raises,
  says,
  selector,
  stub,
} from '../pattern/operations.ts';
import { settings } from '../settings.ts';
import { checkSafeArea, type PlacedNode } from './safe-area.ts';

export interface CoreInterface {
  getPackageName(): string;
  getPrjid(): string;
  getImsi(): string;
  getImei(): string;
  getLsn(): string;
  getAndroidId(): string;
  getAppid(): string;
  getAppKey(): string;
  getVerName(): string;
  getChannel(): string;
  getLaunchOption(): string;

  getAuditSwitch(): boolean;
  getCustomSwitch(name: string): string;
  getNetState(): number;
  getConfigLumoraValue(key: string): string;
  CDKeyIsSupport(): boolean;
  getSurveyResState(): number;

  initGameConfig(version: number): void;
  getConfigValue(key: string): string;
  useCDKey(code: string): void;

  openActivityPage(): void;
  openActivityNotice(): void;
  openFeedback(): void;
  openFeedbackWithId(id: string): void;
  openRank(): void;
  openUserAgreement(): void;
  openPrivacyPolicy(): void;
  openUrl(address: string): void;
  openInnerUrl(address: string): void;
  openDialogWeb(address: string, title: string): void;
  openActivityWeb(address: string, title: string): void;
  openClientCenter(first: string, second: string): void;
  /** 1 when the link could be opened. */
  openDeepLink(link: string): number | string;
  openZfbDp(): number | string;

  openSurveyH5(value: string): void;
  getSurveyWinConfig(): void;
  getSurveyVerForNet(): void;

  sumbitRankData(text: string, level: number, score: number, usedCoins: number, leftCoins: number): void;
  cancleNotification(noticeId: number): void;
  wordFilter(text: string): string;
  wordFilterUpdate(): void;

  setGameSystemUrl(address: string): void;
  setLoginId(accountId: string): void;
  gameSystemLogin(...values: LoginValues): void;
  gameSystemQuery(loginId: string): void;
  gameSystemReport(...values: [...report: ReportValues, goldLog: string, toolLog: string]): void;
  gameSystemBind(
    first: string,
    accountId: string,
    verifyCode: string,
    accountHead: string,
    accountName: string,
    accountType: number,
  ): void;

  miniGameInit(projectId: string, appKey: string, offerId: string, cloudEnvironment: string): void;
  setUserDataUrl(address: string): void;
  reportUserData(openId: string, userInfo: string): void;
  getReportUserData(openId: string): void;
  setSubscribe(templateId: string, noticeTime: string): void;
  getOpenCode(): string;
  getUserCode(): string;
  setServeTimeUrl(address: string): void;
  getServerTime(): void;
  getMiniPushConfig(): void;
  getMailConfig(userId: string): void;
  getBlackConfig(userId: string): void;

  /** The full address of a service path on the host of that kind. */
  getHostUrl(kind: string, path: string): string;
  checkHasCutout(): boolean;
  checkSafeArea(node: PlacedNode): boolean;
}

export type LoginValues = [
  first: string,
  email: string,
  userName: string,
  lv: number,
  level: number,
  gold: number,
  accountType: number,
  itemList: string,
  wxId: string,
  wxName: string,
  wxHead: string,
];
export type ReportValues = [loginId: string, lv: number, level: number, gold: number, itemList: string];

const returnLogged =
  (name: string, call: Call, shown: (value: unknown) => unknown = value => value): Call =>
  (...args) => {
    const result = call(...args);
    log(`${name} return ${shown(result)}`);
    return result;
  };
/** For ids of the device and its owner. */
const idLogged = (name: string, call: Call): Call => returnLogged(name, call, masked);

/** Columns that occur again and again. */
const nameOnly = (operation: string) => ({ pc: stub(`${operation} succeed`), web: gives(`${operation} succeed`) });
const pcSilentWebRaises = { pc: stub(), web: raises };
const iosRaisesPcSilent = { ios: raises, pc: stub() };
const elsewhere = (call: Call) => ({ ios: call, pc: call, web: call });
const sameText = (text: string): string => text;
const withoutSlash = (address: string): string => address.replace(/\/$/, '');

function openClientCenterOnHost(first: string, second: string): void {
  const { core } = rksdk;
  if (core.openClientCenter) core.openClientCenter(first, second, false, settings.clientCentreAppId, 'release');
  else log('openClientCenter 暂不能使用');
}

export const coreOperations: Operations<CoreInterface> = {
  getPackageName: {
    android: returnLogged('GetPackageName', java('getPkgName', '()T')),
    ios: selector('GetPackageName'),
    ...nameOnly('getPackageName'),
  },
  getPrjid: {
    android: returnLogged('GetPrjid', java('getPrjid', '()T')),
    ios: selector('GetPrjid'),
    ...nameOnly('getPrjid'),
  },
  getImsi: {
    android: idLogged('GetImsi', java('getImsi', '()T')),
    ios: selector('GetImsi'),
    ...nameOnly('getImsi'),
  },
  getImei: {
    android: idLogged('GetImei', java('getImei', '()T')),
    ios: selector('GetImei'),
    ...nameOnly('getImei'),
  },
  getLsn: {
    android: idLogged('GetLsn', java('getLsn', '()T')),
    ios: selector('GetLsn'),
    ...nameOnly('getLsn'),
  },
  getAndroidId: {
    android: idLogged('getAndroidId', java('getAndroidId', '()T')),
    ios: selector('GetAndroidId'),
    pc: stub(''),
    web: raises,
  },
  getAppid: { android: java('getAppid', '()T'), ios: selector('GetAppid'), ...nameOnly('getAppid') },
  getAppKey: { android: java('getAppKey', '()T'), ...elsewhere(() => settings.appKey) },
  getVerName: {
    android: returnLogged('GetVerName', java('getVerName', '()T')),
    ios: selector('GetVerName'),
    ...nameOnly('getVerName'),
  },
  getChannel: {
    android: returnLogged('getChannel', java('getChannel', '()T')),
    ios: selector('GetChannel'),
    ...nameOnly('getChannel'),
  },
  getLaunchOption: { android: java('getLaunchOption', '()T'), ...elsewhere(gives('')) },

  getAuditSwitch: {
    android: returnLogged('GetAuditSwitch', java('getAuditSwitch', '()Z')),
    ios: selector('GetAuditSwitch'),
    pc: stub(true),
    web: gives(true),
  },
  getCustomSwitch: {
    android: returnLogged('GetCustomSwitch', java('getCustomSwitch', '(T)T')),
    ios: selector('GetCustomSwitch:'),
    ...nameOnly('getCustomSwitch'),
  },
  getNetState: {
    android: returnLogged('GetNetState', java('getNetState', '()I')),
    ios: selector('GetNetState'),
    pc: stub(2),
    web: gives(2),
  },
  getConfigLumoraValue: {
    android: java('getConfigLumoraValue', '(T)T'),
    ios: selector('GetConfigLumoraValue:'),
    pc: logged('Method not implemented.', sameText),
    web: sameText,
  },
  CDKeyIsSupport: {
    android: java('CDKeyIsSupport', '()Z'),
    ios: selector('CDKeyIsSupport'),
    pc: stub(false),
    web: gives(true),
  },
  getSurveyResState: {
    android: java('getSurveyResState', '()I'),
    ios: selector('GetSurveyResState'),
    pc: stub(0),
    web: raises,
  },

  initGameConfig: {
    android: java('initGameConfig', '(I)V'),
    ios: selector('InitGameConfig:'),
    pc: stub(),
    web: version => rksdk.core.initGameConfig(version),
  },
  getConfigValue: {
    android: returnLogged('GetConfigValue', java('getConfigValue', '(T)T')),
    ios: selector('GetConfigValue:'),
    pc: logged('Method not implemented.', sameText),
    web: key => rksdk.core.getConfigValue(key),
  },
  useCDKey: {
    android: java('useCDKey', '(T)V'),
    ios: selector('UseCDKey:'),
    pc: stub(),
    web: code => rksdk.core.useCDKey(code),
  },

  openActivityPage: {
    android: java('openActivityPage', '()V'),
    ios: selector('OpenActivityPage'),
    ...pcSilentWebRaises,
  },
  openActivityNotice: {
    android: java('openActivityNotice', '()V'),
    ios: selector('OpenActivityNotice'),
    ...pcSilentWebRaises,
  },
  openFeedback: { android: java('openFeedback', '()V'), ios: selector('OpenFeedback'), ...pcSilentWebRaises },
  openFeedbackWithId: {
    android: java('openFeedback', '(T)V'),
    ...iosRaisesPcSilent,
    web: () => console.error('小游戏未实现该接口'),
  },
  openRank: { android: java('openRank', '()V'), ios: selector('OpenRank'), ...pcSilentWebRaises },
  openUserAgreement: {
    android: java('openUserAgreement', '()V'),
    ios: selector('OpenUserAgreement'),
    ...pcSilentWebRaises,
  },
  openPrivacyPolicy: {
    android: java('openPrivacyPolicy', '()V'),
    ios: selector('OpenPrivacyPolicy'),
    ...pcSilentWebRaises,
  },
  openUrl: { android: java('openUrl', '(T)V'), ios: selector('OpenUrl:'), ...pcSilentWebRaises },
  openInnerUrl: { android: java('openInnerUrl', '(T)V'), ios: selector('OpenInnerUrl:'), ...pcSilentWebRaises },
  openDialogWeb: {
    android: java('openDialogWeb', '(TT)V'),
    ios: selector('OpenDialogWeb:title:'),
    ...pcSilentWebRaises,
  },
  openActivityWeb: {
    android: java('openActivityWeb', '(TT)V'),
    ios: selector('OpenActivityWeb:title:'),
    pc: stub(),
    web: gives(),
  },
  openClientCenter: {
    android: passing((first, second) => [first, second, true], java('openClientCenter', '(TTZ)V')),
    ios: passing((first, second) => [first, second, true], selector('openClientCenter:', 'QBRCommonUtils')),
    pc: stub(),
    web: openClientCenterOnHost,
  },
  openDeepLink: { android: java('openDeepLink', '(T)I'), ios: selector('OpenDeepLink:'), pc: stub(0), web: gives(0) },
  openZfbDp: { android: java('openZfbDp', '()I'), ios: selector('OpenZfbDp'), pc: stub(0), web: gives(0) },

  openSurveyH5: {
    android: java('openSurveyH5', '(T)V'),
    ios: passing(() => [], selector('OpenSurveyH5')),
    ...pcSilentWebRaises,
  },
  getSurveyWinConfig: {
    android: java('getSurveyWinConfig', '()V'),
    ios: selector('GetSurveyWinConfig'),
    ...pcSilentWebRaises,
  },
  getSurveyVerForNet: {
    android: java('getSurveyVerForNet', '()V'),
    ios: selector('GetSurveyVerForNet'),
    ...pcSilentWebRaises,
  },

  sumbitRankData: {
    android: java('sumbitRankData', '(TIIII)V'),
    ios: selector('SumbitRankData:level:score:usedCoins:leftCoins:'),
    ...pcSilentWebRaises,
  },
  cancleNotification: {
    android: java('cancleNotification', '(I)V'),
    ios: selector('CancleNotification:'),
    ...pcSilentWebRaises,
  },
  wordFilter: {
    android: java('wordFilter', '(T)T'),
    ios: selector('WordFilter:'),
    pc: logged('Method not implemented.', sameText),
    web: sameText,
  },
  wordFilterUpdate: {
    android: java('wordFilterUpdate', '()V'),
    ios: selector('WordFilterUpdate'),
    ...pcSilentWebRaises,
  },

  setGameSystemUrl: {
    android: java('setGameSystemUrl', '(T)V'),
    ios: selector('setGameSystemUrl:'),
    pc: stub(),
    web: address => rksdk.setGameSystemUrl(withoutSlash(address)),
  },
  setLoginId: { android: java('setAccountId', '(T)V'), ios: raises, pc: raises, web: raises },
  gameSystemLogin: {
    android: java('gameSystemLogin', '(TTTIIIITTTT)V'),
    ios: selector('gameSystemLogin:email:userName:lv:level:gold:accountType:itemList:wxId:wxName:wxHead:'),
    pc: stub(),
    web: (...values) => rksdk.gameSystemLogin(...values.slice(3, 6), ...values.slice(7)),
  },
  gameSystemQuery: {
    android: java('gameSystemQuery', '(T)V'),
    ios: selector('gameSystemQuery:'),
    pc: stub(),
    web: loginId => rksdk.gameSystemQuery(loginId),
  },
  gameSystemReport: {
    android: java('gameSystemReport', '(TIIITTT)V'),
    ios: selector('gameSystemReport:lv:level:gold:itemList:goldLog:toolLog:'),
    pc: stub(),
    web: (...values) => rksdk.gameSystemReport(...values.slice(0, 5)),
  },
  gameSystemBind: {
    android: java('gameSystemBind', '(TTTTTI)V'),
    ios: selector('gameSystemBind:accountId:verifyCode:accountHead:accountName:accountType:'),
    pc: stub(),
    web: says('小游戏不需要绑定'),
  },

  miniGameInit: {
    android: stub(),
    ios: raises,
    pc: says('miniGameInit 暂不能使用  初始化小游戏sdk'),
    web: (...ids) => rksdk.init(...ids),
  },
  setUserDataUrl: {
    android: stub(),
    ios: raises,
    pc: says('setUserDataUrl 暂不能使用  设置微信小游戏用户上报协议'),
    web: address => rksdk.core.setUserDataUrl(withoutSlash(address)),
  },
  reportUserData: {
    android: stub(),
    ...iosRaisesPcSilent,
    web: (openId, userInfo) => rksdk.core.reportUserData(openId, userInfo),
  },
  getReportUserData: {
    android: stub(),
    ...iosRaisesPcSilent,
    web: openId => rksdk.core.getUserData(openId),
  },
  setSubscribe: {
    android: stub(),
    ...iosRaisesPcSilent,
    web: (templateId, noticeTime) => rksdk.setSubscribe(templateId, noticeTime),
  },
  getOpenCode: { android: stub(''), ios: raises, pc: stub(''), web: () => rksdk.core.getOpenCode() },
  getUserCode: { android: stub(''), ios: raises, pc: stub(''), web: () => rksdk.core.getUserCode() },
  setServeTimeUrl: {
    android: stub(),
    ...iosRaisesPcSilent,
    web: address => rksdk.core.setServeTimeUrl(address),
  },
  getServerTime: { android: stub(), ...iosRaisesPcSilent, web: () => rksdk.core.getServerTime() },
  getMiniPushConfig: { android: stub(), ...iosRaisesPcSilent, web: () => rksdk.core.getMiniPushConfig() },
  getMailConfig: {
    android: java('getMailConfig', '(T)V'),
    ...iosRaisesPcSilent,
    web: userId => rksdk.core.getMailConfig(userId),
  },
  getBlackConfig: {
    android: java('getBlackConfig', '(T)V'),
    ...iosRaisesPcSilent,
    web: userId => rksdk.core.getBlackConfig(userId),
  },

  getHostUrl: {
    android: java('getHostUrl', '(TT)T'),
    ...elsewhere((kind: string, path: string) => (settings.hosts[kind] ?? '') + path),
  },
  checkHasCutout: {
    android: () => {
      const result = java('checkHasCutout', '()Z')();
      log('checkHasCutout', result, typeof result);
      return result;
    },
    ...elsewhere(gives(false)),
  },
  checkSafeArea: { android: checkSafeArea, ...elsewhere(gives(true)) },
};
