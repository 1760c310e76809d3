/*
 * Maps the operations of the core service to what happens on four platforms: mostly a Java method
 * on Android, a selector on iOS, a placeholder on pc, and a call on the global `rksdk` or a fixed
 * value on web. `CoreInterface` gives the signatures as callers see them, and `coreOperations` is
 * the table typed by it, from which `CoreManager` is built. An operation that ends later also
 * carries an `answer`, a `Reply` naming the callback to wait for, what its parts are and what
 * counts as success. The helpers between the two wrap a call to log its result, reorder its
 * arguments or convert what comes back.
 */
import { log } from '#engine/log';
import { masked } from '#libs/log/masked';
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
import { type AnswerListener, exactly, type Listener, type Reply, when } from '../pattern/replies.ts';
import { settings } from '../settings.ts';
import { checkSafeArea, type PlacedNode } from './safe-area.ts';

/**
 * Where a `listener` stands, it is optional and last, and it gets the outcome later; the other
 * methods give their result at once. The Java signatures in the table count only the parameters
 * before it: `gameSystemLogin` has eleven letters for eleven values and none for the listener.
 */
export interface CoreInterface {
  getPackageName(): string;
  getPrjid(): string;
  /**
   * This id and the three below it go through `idLogged` on Android: the caller gets the full
   * value while the log gets the masked one. A new id of the device or its owner belongs behind
   * the same wrapper.
   */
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
  /**
   * The number is passed on as the platform gives it; pc and web have no such source here and stay
   * at 2.
   */
  getNetState(): number;
  /**
   * On web the key itself comes back, so a result there doesn't show that a value has been
   * configured.
   */
  getConfigLumoraValue(key: string): string;
  CDKeyIsSupport(): boolean;
  /**
   * On pc this stays at 0, which `CoreManager.SurveyResState` calls `UnLoad`; on web it raises.
   */
  getSurveyResState(): number;

  /** The fetched configuration is told of, not handed over. */
  initGameConfig(version: number, listener?: AnswerListener<[success: boolean]>): void;
  getConfigValue(key: string): string;
  useCDKey(code: string, listener?: AnswerListener<[code: string, value: string, message: string]>): void;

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
  /**
   * The Android and iOS columns append a third argument, `true`, which callers don't see; on web
   * the call goes through `openClientCenterOnHost`.
   */
  openClientCenter(first: string, second: string): void;
  /** Whether it could be opened. */
  openDeepLink(link: string): boolean;
  /**
   * True when the shell answers 1, as a number or as the text '1'. Any other answer gives false,
   * including text that is no number, since NaN equals nothing.
   */
  openZfbDp(): boolean;

  /**
   * The listener hears of the survey being closed, not opened. The value reaches Android alone,
   * because the iOS selector takes no argument.
   */
  openSurveyH5(value: string, listener?: Listener): void;
  getSurveyWinConfig(listener?: Listener): void;
  getSurveyVerForNet(listener?: Listener): void;

  /**
   * The spelling is that of the Java method and the selector, which the table names in plain
   * strings. Renaming this member would not carry over to them; the same goes for
   * `cancleNotification`.
   */
  sumbitRankData(text: string, level: number, score: number, usedCoins: number, leftCoins: number): void;
  cancleNotification(noticeId: number): void;
  wordFilter(text: string): string;
  wordFilterUpdate(): void;

  setGameSystemUrl(address: string): void;
  /**
   * Android alone implements this, under the Java name `setAccountId`; the other three columns
   * raise.
   */
  setLoginId(accountId: string): void;
  /**
   * The order of the parameters is that of the Java signature and the selector, several of the
   * same type side by side, so the compiler won't notice two texts or two numbers that were
   * swapped.
   */
  gameSystemLogin(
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
    listener?: Listener,
  ): void;
  gameSystemQuery(loginId: string, listener?: Listener): void;
  gameSystemReport(
    loginId: string,
    lv: number,
    level: number,
    gold: number,
    itemList: string,
    listener?: Listener,
  ): void;
  /**
   * Callers give `accountType` second, but both shells take it last; `typeLast` moves it.
   */
  gameSystemBind(
    first: string,
    accountType: number,
    accountId: string,
    verifyCode: string,
    accountHead: string,
    accountName: string,
    listener?: Listener,
  ): void;

  /**
   * Has an effect on web only: Android has a stub, pc prints a message and iOS raises.
   */
  miniGameInit(projectId: string, appKey: string, offerId: string, cloudEnvironment: string): void;
  setUserDataUrl(address: string): void;
  reportUserData(openId: string, userInfo: string, listener?: Listener): void;
  getReportUserData(openId: string, listener?: Listener): void;
  setSubscribe(templateId: string, noticeTime: string, listener?: Listener): void;
  getOpenCode(): string;
  getUserCode(): string;
  setServeTimeUrl(address: string): void;
  getServerTime(listener?: AnswerListener<[text: string]>): void;
  getMiniPushConfig(listener?: AnswerListener<[text: string]>): void;
  /**
   * Unlike the other operations around it, this one and `getBlackConfig` do have a Java method
   * behind them on Android.
   */
  getMailConfig(userId: string, listener?: Listener): void;
  getBlackConfig(userId: string, listener?: Listener): void;

  /** The full address of a service path on the host of that kind. */
  getHostUrl(kind: string, path: string): string;
  checkHasCutout(): boolean;
  /**
   * Measured on Android alone; the other platforms answer true without looking at the node.
   */
  checkSafeArea(node: PlacedNode): boolean;
}

/**
 * Only the status arrives, as text: '0' gives the listener true, '1' or an empty text gives false.
 */
const config: Reply = {
  by: { name: 'GetGameConfigCallBack', takes: { status: 'status' } },
  success: when('0', status => status === '0'),
};
/**
 * No `success` and no `action` here: the three parts go to the listener as they came, and it has
 * to judge them itself.
 */
const giftCode: Reply = { by: { name: 'CDKeyCallBack', takes: { code: 'value', value: 'value', message: 'value' } } };
const serverTime: Reply = { by: { name: 'DataCallBack', takes: { text: 'value' } } };
const pushConfig: Reply = { by: { name: 'PushConfigCallBack', takes: { text: 'value' } } };

/**
 * One callback name serves many operations, from login to mail, so its answers can be told apart
 * only by the action they carry.
 */
const userDataCallback = {
  name: 'ReportUserDataCallBack',
  takes: { action: 'action', flag: 'status', info: 'text' },
} as const;
/**
 * Builds the reply for one action of the shared callback. Success is the flag being the text
 * 'true'. `gameSystemLogin` and `gameSystemQuery` both wait under 'login', so an answer doesn't
 * say which of the two it belongs to.
 */
const userData = (action: string): Reply => ({ by: userDataCallback, action, success: exactly('true') });

/**
 * This callback has no status part, so the survey replies below judge success by the text alone.
 */
const surveyCallback = { name: 'GetSurveyDataCallBack', takes: { action: 'action', info: 'text' } } as const;
/**
 * The data itself is the sign of success: an empty text or '0' is a failure, while '[]', with its
 * two characters, already passes.
 */
const survey = (action: string): Reply => ({
  by: surveyCallback,
  action,
  success: when('a text of two characters or more', (_status, text) => text.length > 1),
});
/**
 * Same callback as the survey data, but another rule: '0' alone means failure, so an empty text,
 * which fails in `survey`, is a success here.
 */
const surveyClosed: Reply = {
  by: surveyCallback,
  action: 'close',
  success: when('any text but 0', (_status, text) => text !== '0'),
};

/**
 * Gives a function with the same arguments and result that also writes a line such as `GetNetState
 * return 2`. `shown` changes what is logged and not what is returned. When the call throws, the
 * error passes through and nothing is logged.
 */
const returnLogged =
  <A extends unknown[], R>(name: string, call: (...args: A) => R, shown: (value: R) => unknown = value => value) =>
  (...args: A): R => {
    const result = call(...args);
    log(`${name} return ${shown(result)}`);
    return result;
  };
/** For ids of the device and its owner. */
const idLogged = (name: string, call: () => string): (() => string) => returnLogged(name, call, masked);

/** The shells answer with a number, or its text. */
const opened =
  <A extends unknown[]>(call: (...args: A) => unknown) =>
  (...args: A): boolean =>
    Number(call(...args)) === 1;

/** Columns that occur again and again. */
const nameOnly = (operation: string) => ({ pc: stub(`${operation} succeed`), web: gives(`${operation} succeed`) });
/**
 * Meant to be spread into an entry. A column written after the spread replaces the one from here,
 * and one written before it is replaced.
 */
const pcSilentWebRaises = { pc: stub(), web: raises };
/**
 * For operations that iOS lacks; the entry that spreads this still has to bring its own `android`
 * and `web`.
 */
const iosRaisesPcSilent = { ios: raises, pc: stub() };
/**
 * Puts one and the same function into the three columns other than Android.
 */
const elsewhere = (call: Call) => ({ ios: call, pc: call, web: call });
/**
 * Hands the input back where no lookup or filter exists, so that `wordFilter` on web leaves a text
 * unchanged.
 */
const sameText = (text: string): string => text;
/**
 * Takes off a single slash at the end: 'a/b/' becomes 'a/b', 'a//' becomes 'a/', and an address
 * without one stays as it is.
 */
const withoutSlash = (address: string): string => address.replace(/\/$/, '');

/**
 * The labels and their order follow `gameSystemReport`; `withoutLogs` adds two empty texts behind
 * them, which makes the seven values of the signature `(TIIITTT)V`.
 */
type Report = [loginId: string, lv: number, level: number, gold: number, itemList: string];
/** The shells also take logs of gold and tools, which the game does not keep. */
const withoutLogs = (...report: Report): [...Report, string, string] => [...report, '', ''];

/**
 * The four texts that stay together, in this order, while `typeLast` moves the number past them.
 */
type Names = [accountId: string, verifyCode: string, accountHead: string, accountName: string];
/**
 * Turns ('f', 3, 'id', 'code', 'head', 'name') into ['f', 'id', 'code', 'head', 'name', 3], which
 * fits the five texts and one number of `(TTTTTI)V`.
 */
const typeLast = (first: string, type: number, ...names: Names): [string, ...Names, number] => [first, ...names, type];

/**
 * Looks for the method first, since a host may lack it; then a line is logged and the caller gets
 * no error. The app id is read from the settings at the time of the call, so it may be set after
 * this module has loaded.
 */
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
    // The arrow delays the look at `rksdk` until the call. Named directly, it would be evaluated
    // while the table is built, which fails on platforms where that global doesn't exist. The
    // other web columns do the same.
    web: version => rksdk.core.initGameConfig(version),
    answer: config,
  },
  getConfigValue: {
    android: returnLogged('GetConfigValue', java('getConfigValue', '(T)T')),
    ios: selector('GetConfigValue:'),
    pc: logged('Method not implemented.', sameText),
    // Whatever the host returns is passed on, without the log line that Android writes.
    web: key => rksdk.core.getConfigValue(key),
  },
  useCDKey: {
    android: java('useCDKey', '(T)V'),
    ios: selector('UseCDKey:'),
    pc: stub(),
    // The return value is of no interest; the result comes through `CDKeyCallBack`.
    web: code => rksdk.core.useCDKey(code),
    answer: giftCode,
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
    // Prints an error and returns, so a caller on web carries on; `openFeedback`, without an id,
    // has `raises` in this column.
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
  openDeepLink: {
    android: opened(java('openDeepLink', '(T)I')),
    ios: opened(selector('OpenDeepLink:')),
    pc: stub(false),
    web: gives(false),
  },
  openZfbDp: {
    android: opened(java('openZfbDp', '()I')),
    ios: opened(selector('OpenZfbDp')),
    pc: stub(false),
    web: gives(false),
  },

  openSurveyH5: {
    android: java('openSurveyH5', '(T)V'),
    ios: passing(() => [], selector('OpenSurveyH5')),
    ...pcSilentWebRaises,
    answer: surveyClosed,
  },
  getSurveyWinConfig: {
    android: java('getSurveyWinConfig', '()V'),
    ios: selector('GetSurveyWinConfig'),
    ...pcSilentWebRaises,
    answer: survey('queryPopList'),
  },
  getSurveyVerForNet: {
    android: java('getSurveyVerForNet', '()V'),
    ios: selector('GetSurveyVerForNet'),
    ...pcSilentWebRaises,
    answer: survey('downComplete'),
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
    // The slash is removed for the host only; Android and iOS get the address as the caller wrote
    // it.
    web: address => rksdk.setGameSystemUrl(withoutSlash(address)),
  },
  setLoginId: { android: java('setAccountId', '(T)V'), ios: raises, pc: raises, web: raises },
  gameSystemLogin: {
    android: java('gameSystemLogin', '(TTTIIIITTTT)V'),
    ios: selector('gameSystemLogin:email:userName:lv:level:gold:accountType:itemList:wxId:wxName:wxHead:'),
    pc: stub(),
    // The host takes seven of the eleven values. The underscored ones are listed only to keep the
    // positions right, so none of them may be left out.
    web: (_first, _email, _userName, lv, level, gold, _accountType, itemList, wxId, wxName, wxHead) =>
      rksdk.gameSystemLogin(lv, level, gold, itemList, wxId, wxName, wxHead),
    answer: userData('login'),
  },
  gameSystemQuery: {
    android: java('gameSystemQuery', '(T)V'),
    ios: selector('gameSystemQuery:'),
    pc: stub(),
    // The answer arrives under 'login', just as for `gameSystemLogin`.
    web: loginId => rksdk.gameSystemQuery(loginId),
    answer: userData('login'),
  },
  gameSystemReport: {
    android: passing(withoutLogs, java('gameSystemReport', '(TIIITTT)V')),
    ios: passing(withoutLogs, selector('gameSystemReport:lv:level:gold:itemList:goldLog:toolLog:')),
    pc: stub(),
    // Five values are enough here; the two empty log texts are added for the shells alone.
    web: (loginId, lv, level, gold, itemList) => rksdk.gameSystemReport(loginId, lv, level, gold, itemList),
    answer: userData('report'),
  },
  gameSystemBind: {
    android: passing(typeLast, java('gameSystemBind', '(TTTTTI)V')),
    ios: passing(typeLast, selector('gameSystemBind:accountId:verifyCode:accountHead:accountName:accountType:')),
    pc: stub(),
    web: says('小游戏不需要绑定'),
    answer: userData('bind'),
  },

  miniGameInit: {
    android: stub(),
    ios: raises,
    pc: says('miniGameInit 暂不能使用  初始化小游戏sdk'),
    // Forwards the project id, app key, offer id and cloud environment in the order of the
    // interface.
    web: (...ids) => rksdk.init(...ids),
  },
  setUserDataUrl: {
    android: stub(),
    ios: raises,
    pc: says('setUserDataUrl 暂不能使用  设置微信小游戏用户上报协议'),
    // Loses a slash at the end, as the game system address does.
    web: address => rksdk.core.setUserDataUrl(withoutSlash(address)),
  },
  reportUserData: {
    android: stub(),
    ...iosRaisesPcSilent,
    web: (openId, userInfo) => rksdk.core.reportUserData(openId, userInfo),
    answer: userData('update'),
  },
  getReportUserData: {
    android: stub(),
    ...iosRaisesPcSilent,
    // The host calls this `getUserData`; its answer carries the action 'getinfo'.
    web: openId => rksdk.core.getUserData(openId),
    answer: userData('getinfo'),
  },
  setSubscribe: {
    android: stub(),
    ...iosRaisesPcSilent,
    web: (templateId, noticeTime) => rksdk.setSubscribe(templateId, noticeTime),
    answer: userData('subscribe'),
  },
  getOpenCode: { android: stub(''), ios: raises, pc: stub(''), web: () => rksdk.core.getOpenCode() },
  getUserCode: { android: stub(''), ios: raises, pc: stub(''), web: () => rksdk.core.getUserCode() },
  setServeTimeUrl: {
    android: stub(),
    ...iosRaisesPcSilent,
    // Goes out unchanged, with a slash at the end if the caller gave one.
    web: address => rksdk.core.setServeTimeUrl(address),
  },
  getServerTime: {
    android: stub(),
    ...iosRaisesPcSilent,
    web: () => rksdk.core.getServerTime(),
    answer: serverTime,
  },
  getMiniPushConfig: {
    android: stub(),
    ...iosRaisesPcSilent,
    web: () => rksdk.core.getMiniPushConfig(),
    answer: pushConfig,
  },
  getMailConfig: {
    android: java('getMailConfig', '(T)V'),
    ...iosRaisesPcSilent,
    // The user id goes in directly, and the answer comes back under 'mail' in the callback shared
    // with login and reports.
    web: userId => rksdk.core.getMailConfig(userId),
    answer: userData('mail'),
  },
  getBlackConfig: {
    android: java('getBlackConfig', '(T)V'),
    ...iosRaisesPcSilent,
    web: userId => rksdk.core.getBlackConfig(userId),
    answer: userData('black'),
  },

  getHostUrl: {
    android: java('getHostUrl', '(TT)T'),
    ...elsewhere((kind: string, path: string) => (settings.hosts[kind] ?? '') + path),
  },
  checkHasCutout: {
    // Calls Java by hand instead of through `returnLogged`, because the log is to hold the type of
    // the answer as well.
    android: () => {
      const result = java('checkHasCutout', '()Z')();
      // The type shows whether the shell sent a real boolean or something like the text 'false',
      // which would count as true in a condition. The value is returned without conversion.
      log('checkHasCutout', result, typeof result);
      return result;
    },
    ...elsewhere(gives(false)),
  },
  checkSafeArea: { android: checkSafeArea, ...elsewhere(gives(true)) },
};
