/** The maker's game server: login, configuration, the player's data and the smaller account and ad routes. */
import { clock } from '#engine/clock';
import { system } from '#engine/system';
import { AppModel } from '../core/app-model.ts';
import { EventManager } from '../core/event-manager.ts';
import { ModelBase } from '../core/model-base.ts';
import { callSafely } from '../core/settle.ts';
import { vq } from '../facade/vq.ts';
import * as Logger from '../log/logger.ts';
import { LoginModel, type LoginType, type UserLogin } from '../model/login-model.ts';
import { stillNew } from '../model/newcomer.ts';
import { parseJson } from '../utils/json.ts';
import * as SqlUtil from '../utils/sql-util.ts';
import { isEmpty } from '../utils/string-util.ts';
import { getTime } from '../utils/time-util.ts';
import { isObject } from '../utils/type-util.ts';
import { restartGame } from '../utils/vq-util.ts';
import { fetchRemoteParts, keepConfiguration, localConfiguration } from './game-configuration.ts';
import {
  type Answer,
  type Data,
  ErrorCode,
  type GameRequest,
  GameServerClient,
  type NetError,
} from './game-server-client.ts';
import { type GameData, type GameRecord, LocalGameData, savedAt } from './local-game-data.ts';
import { type LoginParams, loginFields } from './login-request.ts';
import { type SaveAnswers, SaveQueue } from './save-queue.ts';
import { shippedJson } from './shipped-json.ts';

type Success<Result> = (result: Result) => void;
type Fail = (error: NetError) => void;

const REPORT_INTERVAL = 300_000;
const DEVICE_CHECK_DELAY = 2000;

const isOffline = (): boolean => vq.gameConfig.forbiddenNetWork;
/** The device then holds a copy of all that is saved. */
const keepsCopies = (): boolean => isOffline() || vq.gameConfig.mixedLogin;

const unreachable: NetError = { errCode: ErrorCode.NET, errMsg: '网络请求错误' };

/** How two records of one key become one, where the newer alone would lose something. */
export type Union = (newer: GameRecord, older: GameRecord) => GameRecord;

/** The server's records; where the device holds a later one, or the only one, that one. */
function merge(answer: Data, local: GameData, unions: ReadonlyMap<string, Union>): GameData {
  const newest = Object.entries(answer).map(([key, text]) => {
    const parsed = parseJson(text as string);
    const record = isObject(parsed) ? (parsed as GameRecord) : undefined;
    if (!record) Logger.w('解析用户数据失败', key);
    const copy = local[key];
    if (!copy || !record) return [key, record ?? copy ?? text];
    const [newer, older] = savedAt(copy) > savedAt(record) ? [copy, record] : [record, copy];
    return [key, unions.get(key)?.(newer, older) ?? newer];
  });
  return { ...local, ...Object.fromEntries(newest) };
}

export class VQHttp extends GameServerClient {
  private static made: VQHttp | undefined;
  static get instance(): VQHttp {
    VQHttp.made ??= new VQHttp();
    return VQHttp.made;
  }

  readonly USER_INFO_KEY = 'app_local_user_info';
  /** The device id that the token check sends along, where a build has one. */
  gameUUID: string | null = null;
  /** By the key of the records. */
  readonly unions = new Map<string, Union>();

  private intervalId: number | undefined;
  private period = 0;
  private _reportTime = 0;
  private readonly local = new LocalGameData();
  private readonly queue = new SaveQueue((data, answers) => {
    if (!isOffline()) return this.req({ router: 'User/setGameData', data: { ...data }, ...answers });
    callSafely(answers.fail, unreachable);
    callSafely(answers.ended);
  });

  constructor() {
    super();
    this.saveDataTime = 60_000;
    EventManager.instance.on(ModelBase.SAVE_NET_DATA, this.saveUserData, this);
    system.events.on('hide', () => this.dealUserGameData());
  }

  /** Milliseconds between two sendings of what was saved. */
  get saveDataTime(): number {
    return this.period;
  }
  set saveDataTime(period: number) {
    if (period === this.period) return;
    this.period = period;
    clock.clear(this.intervalId);
    this.intervalId = clock.setInterval(() => this.dealUserGameData(), period);
  }

  /** For answers that the game goes on with: anything but a whole record is a failure. */
  private reqRecord(request: GameRequest, isWhole: (record: Data) => boolean = () => true): void {
    const success = (answer: unknown) => {
      const record = answer || {};
      if (isObject(record) && isWhole(record)) callSafely(request.success, record);
      else callSafely(request.fail, { errCode: ErrorCode.NET, errMsg: '服务器返回数据错误...' });
    };
    this.req({ ...request, isAwaited: true, success });
  }

  checkUpdate(clientCode: number, success?: Success<Answer>, fail?: Fail): void {
    if (isOffline()) return callSafely(fail, unreachable);
    const { oaid, imei, androidId, versionCode = 1 } = vq.getSystemInfoSync();
    const data = { oaid, imei, androidId, channel: vq.getChannel(), appCode: versionCode, clientCode };
    this.reqRecord({ router: 'user/checkUpdate', data, extra: true, success, fail });
  }

  login(type: LoginType, params: LoginParams, welcome?: Success<UserLogin>, fail?: Fail): void {
    const success = (login: UserLogin) => callSafely(welcome, stillNew(login));
    if (isOffline()) return void this.localLogin().then(success);
    const { username, password } = params;
    const router = username && password ? 'audit/login' : 'User/login';
    loginFields(type, params).then(
      data => this.reqRecord({ router, data, success, fail }, login => !isEmpty(login.uid)),
      error => callSafely(fail, error),
    );
  }

  /** The account that the app brings along. It is new once on a device, so that first gifts come once. */
  private async localLogin(): Promise<UserLogin> {
    const account = await shippedJson('config/vq_local_data');
    const isNew = isEmpty(LoginModel.instance.uid) && this.local.isEmpty;
    return { ...account, ...SqlUtil.get<Data>(this.USER_INFO_KEY, {}), isNew };
  }

  reportInfo(avatar: string, nickname: string, gender: number): void {
    if (keepsCopies()) SqlUtil.set(this.USER_INFO_KEY, { avatar, nickname, gender });
    if (getTime() - this._reportTime < REPORT_INTERVAL) return;
    this._reportTime = getTime();
    this.req({
      router: 'User/reportInfo',
      data: { avatar, nickname, sex: gender },
      // The server may have put other words or another picture in place of these.
      success: info => LoginModel.instance.setUserInfo(info.avatar ?? avatar, info.nickname ?? nickname, gender),
    });
  }

  getToken(type: unknown, success?: Success<Answer>, fail?: Fail): void {
    this.req({ router: 'user/getToken', data: { type }, success, fail });
  }

  /** No device id has to be refreshed before the start-up goes on. */
  updateUUID(complete?: () => void): void {
    callSafely(complete);
  }

  authDeviceToken(callback?: Success<Answer>): void {
    const deviceFields = { uuid: this.gameUUID, appName: vq.getAppName(), apkName: vq.getPackageName() };
    vq.getDeviceSession({
      type: 'ali',
      success: ({ session }) =>
        this.req({
          router: 'user/authDeviceToken',
          data: { deviceToken: session, ...deviceFields },
          success: answer => {
            LoginModel.instance.deviceTags = answer.deviceTags;
            callSafely(callback, answer);
          },
        }),
    });
  }

  mobDeviceCheck(): void {
    const check = (rdid: string) => this.req({ router: 'user/mobDeviceCheck', data: { rdid } });
    vq.getDeviceSession({
      type: 'reyun',
      success: ({ session }) => void clock.setTimeout(() => check(session), DEVICE_CHECK_DELAY),
    });
  }

  getGameConfig(useFileOnFail: boolean, success?: Success<Data>, fail?: Fail): void {
    const readLocal = () => void localConfiguration().then(local => callSafely(success, local));
    if (isOffline()) return readLocal();
    this.reqRecord({
      router: 'User/getConfig',
      success: (answer: Data) =>
        fetchRemoteParts(answer).then(
          configuration => {
            if (vq.gameConfig.mixedLogin) callSafely(keepConfiguration, configuration);
            callSafely(success, configuration);
          },
          (error: Error) => callSafely(fail, { errCode: ErrorCode.NET, errMsg: error.message }),
        ),
      fail: error => (vq.gameConfig.mixedLogin && useFileOnFail ? readLocal() : callSafely(fail, error)),
    });
  }

  getUserData(useLocalOnFail: boolean, success?: Success<GameData>, fail?: Fail): void {
    const answerLocal = () => callSafely(success, this.local.load());
    if (isOffline()) return answerLocal();
    const { mixedLogin } = vq.gameConfig;
    const account = LoginModel.instance;
    this.reqRecord({
      router: 'User/getGameData',
      success: (answer: Data) => {
        account.takeProgress();
        const data = merge(answer, mixedLogin ? this.local.load() : {}, this.unions);
        // Nobody has played with it yet: the answer that called it new was lost, and the next one called it known.
        if (!Object.keys(data).length) account.isNew = true;
        callSafely(success, data);
      },
      // What lies here of somebody else, or nothing, would take the place of the account's progress on the server.
      fail: error => (mixedLogin && useLocalOnFail && account.isOwner ? answerLocal() : callSafely(fail, error)),
    });
  }

  /** Stamps the record with the time. `success` receives a copy of what was saved. */
  saveUserData(key: string, record: object, now = false, success?: Success<Answer>, fail?: Fail): void {
    const text = JSON.stringify(Object.assign(record, { _saveTime: getTime() }));
    const answer = () => callSafely(success, JSON.parse(text));
    const copied = keepsCopies() && this.local.save(key, text);
    if (isOffline()) {
      if (copied) answer();
      else callSafely(fail, { errCode: ErrorCode.NET, errMsg: '本地存储空间不足' });
      return;
    }
    this.queue.put(key, text);
    if (now) this.dealUserGameData(answer, fail);
    else answer();
  }

  /** Sends what was saved since the last time. */
  dealUserGameData(success?: SaveAnswers['success'], fail?: Fail): void {
    if (isOffline()) {
      // Saved while there was a server; from now on the device keeps it.
      for (const [key, text] of this.queue.take()) this.local.saveNewer(key, text);
    }
    this.queue.flush({ success, fail });
  }

  wechatBind(success?: Success<Answer>, fail?: Fail): void {
    const refuse = (errCode: number = ErrorCode.NET) => callSafely(fail, { errCode, errMsg: '绑定失败' });
    const bound = (answer: Answer) => {
      const { repeat, wxOpenId, avatar, nickname, sex } = answer;
      if (repeat) {
        const replace = () => this.replaceOpenId(wxOpenId);
        return this.showTip('您的微信已被其它设备绑定，是否替换？', replace, () => refuse(), true);
      }
      LoginModel.instance.wxOpenId = wxOpenId;
      LoginModel.instance.setUserInfo(avatar, nickname, sex);
      callSafely(success, answer);
    };
    vq.authorize({
      scope: 'wx',
      fail: error => refuse(error?.errCode),
      success: ({ code }) => this.reqRecord({ router: 'User/wechatBind', data: { code }, success: bound, fail }),
    });
  }

  replaceOpenId(wxOpenId: string): void {
    this.req({
      router: 'User/replaceOpenId',
      data: { wxOpenId },
      success: () => {
        LoginModel.instance.clear();
        restartGame();
      },
    });
  }

  idCardCheck(name: string, cardNo: string, success?: Success<Answer>, fail?: Fail, ended?: () => void): void {
    this.req({ router: 'user/idCardCheck', data: { name, cardNo }, success, fail, ended });
  }

  reportShowAdInfo(ecpm: number): void {
    this.req({ router: 'user/beforeCallback', data: { ecpm }, native: system.isAndroid });
  }

  /** Where the player came from, and what they added to their device. */
  reportMiniGame(): void {
    const { followTime, shortcutTime, regLaunchFrom, launchFrom } = LoginModel.instance;
    const { clientVersion } = AppModel.instance;
    const record = { followTime, shortcutTime, regLaunchFrom, loginLaunchFrom: launchFrom.join(','), clientVersion };
    this.saveUserData('miniGame', record, true);
  }
}
