/** The second game server: attribution and video reports on the Douyin host, and a small store of game data. */
import { system } from '#engine/system';
import type { HostError, LoginResult } from '../facade/types.ts';
import { vq } from '../facade/vq.ts';
import * as Logger from '../log/logger.ts';
import * as RLog from '../log/r-log.ts';
import { aesEncrypt } from '../utils/crypto-util.ts';
import { parseJson } from '../utils/json.ts';
import { getDiffDayNum, getTime } from '../utils/time-util.ts';
import { isObject } from '../utils/type-util.ts';
import { isIos } from '../utils/vq-util.ts';
import { HttpManager, NETWORK_FAILURE } from './http-manager.ts';

const Route = {
  AUTH: 'game/auth',
  LOGIN: 'game/login',
  CONFIG: 'game/config',
  VIDEO: 'game/video',
  UPDATE: 'game/update',
  DOWNLOAD: 'game/download',
  DY_REPORT: 'attribution/dyReport',
  DY_ZT: 'attribution/ztReport',
} as const;

export const DmpEvent = {
  ACTIVE: 'active',
  PAY: 'active_pay',
  KEY_EVENT: 'game_addiction',
  NEXT_DAY_STAY: 'next_day_open',
} as const;
export type DmpEvent = (typeof DmpEvent)[keyof typeof DmpEvent];

type Fields = Record<string, unknown>;

interface LoginInfo {
  user_id?: string | number;
  channel?: string;
  /** Seconds, as is `update_time`. */
  add_time?: number;
  update_time?: number;
}

interface ServerAnswer<Result> {
  code: number;
  msg: string;
  data: Result;
}

const notOffered: HostError = { errCode: -1, errMsg: '不支持' };
const reportVersion = { v: '1.0.0', version: '1.0.0' };

const isOnDouyin = (): boolean => system.platform === 'douyin';
const osCode = (): number => (isIos() ? 1 : 2);

const hostLogin = (): Promise<Partial<LoginResult> | { uid: number }> =>
  system.isBrowser ? Promise.resolve({ uid: 2 }) : new Promise((success, fail) => vq.login({ success, fail }));

export class OrvgameHttp {
  private static made: OrvgameHttp | undefined;
  static get instance(): OrvgameHttp {
    OrvgameHttp.made ??= new OrvgameHttp();
    return OrvgameHttp.made;
  }

  private _token: string | undefined;
  /** The key of all request bodies once the server has given it. */
  private _secret: string | undefined;
  private _loginInfo: LoginInfo | undefined;
  private _baseData: Fields | undefined;

  /** Rejects with {errCode, errMsg} when the server refuses, with the transport's error when it can't be reached. */
  async req<Result>(route: string, record: Fields = {}): Promise<Result> {
    try {
      const answer = (parseJson(await this.send(route, record)) ?? {}) as Partial<ServerAnswer<Result>>;
      if (answer.code !== 1) throw { errCode: answer.code, errMsg: answer.msg };
      Logger.d('网络请求成功, route=', route);
      return answer.data as Result;
    } catch (error) {
      // The body stays out of the log: it can hold the code of a login.
      const { errCode, errMsg, message } = error as HostError & Partial<Error>;
      RLog.error('网络请求错误, router=', route, errCode, errMsg ?? message);
      throw error;
    }
  }

  private send(route: string, record: Fields): Promise<string> {
    const { debug, secondHttpUrl, secondHttpUrlDebug } = vq.gameConfig;
    const server = debug ? secondHttpUrlDebug : secondHttpUrl;
    // Without a server's address the request would go to wherever the page came from.
    if (!server) return Promise.reject(new Error(NETWORK_FAILURE));
    const body = JSON.stringify(this.addCommonFields(record));
    return new Promise((success, fail) =>
      HttpManager.instance.request({
        url: server + route,
        data: this._secret ? JSON.stringify({ _data: aesEncrypt(body, this._secret) }) : body,
        header: { 'Content-Type': 'application/json', ...(this._token && { authorization: this._token }) },
        success,
        fail,
      }),
    );
  }

  private addCommonFields(record: Fields): Fields {
    const { gid, v } = vq.gameConfig;
    const versions = record.v && record.version ? {} : { v, version: v };
    const uid = this._loginInfo?.user_id;
    return { ...record, gid, ...versions, ...(uid && { uid }) };
  }

  /** Nothing without a game id. */
  async login(): Promise<LoginInfo | undefined> {
    if (!vq.gameConfig.gid) return undefined;
    const { token, secret } = await this.req<{ token: string; secret: string }>(Route.AUTH);
    this._token = token;
    this._secret = secret;
    const { scene } = vq.getLaunchOptionsSync();
    this._loginInfo = await this.req<LoginInfo>(Route.LOGIN, { ...(await hostLogin()), scene });
    this.dmp();
    return this._loginInfo;
  }

  getGameConfig(): Promise<unknown> {
    return this.req(Route.CONFIG, { type: 'json' });
  }

  download(): Promise<Fields | null> {
    return this.req(Route.DOWNLOAD);
  }

  update(key: string, data: string): Promise<unknown> {
    return this.req(Route.UPDATE, { key, data });
  }

  /** "base" is one record of many values; all other keys stand for themselves. */
  async getUserData(): Promise<{ base: Fields; game: Fields }> {
    const { base, ...game } = (await this.download()) ?? {};
    const record = parseJson(String(base || '{}'));
    this._baseData = isObject(record) ? record : {};
    return { base: this._baseData, game };
  }

  async setUserData(keys: string[], values: unknown[], separately = false): Promise<unknown> {
    if (separately) return Promise.all(keys.map((key, index) => this.update(key, JSON.stringify(values[index]))));
    if (!this._baseData) throw { errCode: -1, errMsg: '尚未获取数据' };
    for (const [index, key] of keys.entries()) this._baseData[key] = values[index];
    return this.update('base', JSON.stringify(this._baseData));
  }

  /** Once for every rewarded video; `watched` when it was seen to the end. */
  async checkVideoReport(watched: boolean): Promise<void> {
    if (!isOnDouyin() || !vq.gameConfig.gid) return;
    const video = { video_id: 'default', video_name: '默认视频' };
    const shown = { ...reportVersion, uvid: '1', ...video, video_type: '1', os: osCode() };
    await this.req(Route.DY_ZT, shown).catch(console.error);
    if (!watched) return;
    const seen = { uvid: 1, ...video, video_type: 3, ecpm: 0, timestamp: getTime() };
    await this.req(Route.VIDEO, seen).catch(console.error);
  }

  /** Reports where the player came from and that they are here. */
  dmp(): void {
    const { query } = vq.getLaunchOptionsSync();
    if (query) {
      this.update('channelData', JSON.stringify({ channel: query.channel ?? '', query })).catch(() => {});
    }
    void this.dmpReport(DmpEvent.ACTIVE);
    this.checkNextDayStayEvent();
  }

  checkNextDayStayEvent(): void {
    const { add_time = 0, update_time = 0 } = this._loginInfo ?? {};
    if (getDiffDayNum(add_time * 1000, update_time * 1000) === 1) void this.dmpReport(DmpEvent.NEXT_DAY_STAY);
  }

  async dmpReport(event: DmpEvent): Promise<void> {
    if (!isOnDouyin()) return;
    const query = vq.getLaunchOptionsSync().query ?? {};
    const { clickid = '', creativeid = '', advertiser_id = '', request_id = '', projectid = '' } = query;
    if (event === DmpEvent.ACTIVE && !clickid) return;
    const report = {
      ...reportVersion,
      channel: query.channel ?? this._loginInfo?.channel ?? '',
      click_id: clickid,
      creative_id: creativeid,
      advertiser_id,
      ad_id: query.adid || query.promotionid || '',
      request_id,
      group_id: projectid,
      event_type: event,
      ecpm: 0,
      os: osCode(),
    };
    await this.req(Route.DY_REPORT, report).catch(() => {});
  }

  // ---- what the first game server offers and this one does not

  checkUpdate(): Promise<never> {
    return Promise.reject(notOffered);
  }
  getPayOrder(): Promise<never> {
    return Promise.reject(notOffered);
  }
  payNotify(): Promise<never> {
    return Promise.reject(notOffered);
  }
  getAdToken(): Promise<never> {
    return Promise.reject(notOffered);
  }
  async reportUserInfo(): Promise<void> {}
  async getServerData(): Promise<Fields> {
    return {};
  }
}
