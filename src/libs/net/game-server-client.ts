/** One request to the game server: the fields that all requests carry, the envelope, and how an answer is judged. */
import { director } from '#engine/director';
import { AdModel } from '../ad/ad-model.ts';
import { AppEvent, EventManager } from '../core/event-manager.ts';
import { callSafely } from '../core/settle.ts';
import { surroundings } from '../core/surroundings.ts';
import { vq } from '../facade/vq.ts';
import * as Logger from '../log/logger.ts';
import * as RLog from '../log/r-log.ts';
import { LoginModel } from '../model/login-model.ts';
import { parseJson } from '../utils/json.ts';
import { isEmpty } from '../utils/string-util.ts';
import { getTime, updateServerTime } from '../utils/time-util.ts';
import { isObject, isString } from '../utils/type-util.ts';
import { onCustomEvent, restartGame } from '../utils/vq-util.ts';
import { type Envelope, getRequestBody, openEnvelope, sealEnvelope } from './envelope.ts';
import { HttpManager, NETWORK_FAILURE } from './http-manager.ts';

export const ErrorCode = {
  NET: -1,
  USER_NOT_EXIST: 10008,
  LOGIN_DOUBLE: 10011,
  REQ_REPEAT: 10016,
  DEVICE_RISK: 10023,
} as const;

export interface NetError {
  errCode: number;
  errMsg: string;
}

export type Data = Record<string, unknown>;

// biome-ignore lint/suspicious/noExplicitAny: every route answers a record of its own
export type Answer = any;

export interface GameRequest<Result = Answer> {
  /** The route's path, such as "User/login". */
  router: string;
  data?: Data;
  /** Some answers call neither `success` nor `fail`: the player is then told what comes next. */
  success?(result: Result): void;
  fail?(error: NetError): void;
  /** Always the last call, also when the other two stay silent. */
  ended?(): void;
  /** Leaves the player's login out. */
  extra?: boolean;
  /** The game goes on with the answer, and not without it. */
  isAwaited?: boolean;
  /** Leaves the sending to the host, where it can; no answer comes back. */
  native?: boolean;
}

interface ServerAnswer {
  code: number;
  msg?: string;
  data?: unknown;
  /** Seconds, as is `forbidAdTime`. */
  timestamp?: number;
  forbidAdTime?: number;
  userTags?: unknown;
}

/** Whoever asks here is still on the way to an account. */
const openRoutes = ['User/login', 'audit/login', 'audit/register', 'audit/changePassword'];
const needsLogin = ({ extra, router }: GameRequest): boolean => !extra && !openRoutes.includes(router);
const FAILURES_BEFORE_TIP = 10;
const REFUSED_DEVICE = '服务器拒绝了此设备的请求';
const FORM_HEADER = { 'Content-Type': 'application/x-www-form-urlencoded;charset=utf-8' };

/** The data of an answer can't be read; the message says how far it got. */
class UnreadableAnswer extends Error {}

const localError = (errMsg: string): NetError => ({ errCode: ErrorCode.NET, errMsg });

function addCommonFields(data: Data, withLogin: boolean): void {
  const { account, vType } = LoginModel.instance;
  if (withLogin) Object.assign(data, account);
  if (vType !== 0) data.vType = vType;
  Object.assign(data, { timestamp: getTime(), identid: `ap_${vq.gameConfig.name}` });
}

/** Of somebody who plays offline and has no account yet: the server would take it for an expired login. */
const isFromGuest = (request: GameRequest): boolean =>
  vq.gameConfig.forbiddenNetWork && needsLogin(request) && !LoginModel.instance.account;

function seal(data: Data): Envelope {
  const { notEncrypt, debug, publicKey, publicKeyDebug } = vq.gameConfig;
  const text = JSON.stringify(data);
  return notEncrypt ? openEnvelope(text) : sealEnvelope(text, debug ? publicKeyDebug : publicKey);
}

function readPayload(data: unknown, envelope: Envelope): unknown {
  let payload = data;
  if (!vq.gameConfig.notEncrypt) {
    try {
      payload = envelope.open(data as string);
    } catch {
      throw new UnreadableAnswer('服务器返回数据错误!');
    }
  }
  if (!isString(payload) || isEmpty(payload)) return payload;
  const parsed = parseJson(payload);
  if (parsed === undefined) throw new UnreadableAnswer('服务器返回数据错误...');
  return parsed;
}

export class GameServerClient {
  private _netStillFailTimes = 0;

  /** Sends one request. Never throws; what comes of it arrives through the request's callbacks. */
  req(request: GameRequest): void {
    const data = request.data ?? {};
    addCommonFields(data, !request.extra);
    let envelope: Envelope;
    try {
      envelope = seal(data);
    } catch {
      return this.fail(request, localError('请求参数有误'));
    }

    const { debug, httpUrl, httpUrlDebug } = vq.gameConfig;
    const server = debug ? httpUrlDebug : httpUrl;
    // Without a server's address the request would go to wherever the page came from.
    if (!server || isFromGuest(request))
      return void Promise.resolve().then(() => this.lost(request, '', NETWORK_FAILURE));
    const url = server + request.router;
    if (request.native && vq.request) {
      vq.request({ url, data: envelope.body });
      return callSafely(request.ended);
    }
    HttpManager.instance.request({
      url,
      data: getRequestBody(envelope.body),
      header: FORM_HEADER,
      success: (text: string) => this.receive(request, envelope, text),
      fail: error => this.lost(request, url, error.message),
    });
  }

  /** Asks the player. `submit` is called on the confirm button, `cancel` on the close button. */
  showTip(message: string, submit: () => void, cancel?: () => void, needClose = false): void {
    EventManager.instance.emit(AppEvent.SHOW_TIP, message, submit, cancel, needClose);
  }

  private succeed(request: GameRequest, result: unknown): void {
    callSafely(request.success, result);
    callSafely(request.ended);
  }

  private fail(request: GameRequest, error: NetError): void {
    callSafely(request.fail, error);
    callSafely(request.ended);
  }

  private receive(request: GameRequest, envelope: Envelope, text: string): void {
    this._netStillFailTimes = 0;
    const answer = parseJson(text);
    if (!isObject(answer) || !('code' in answer)) return this.fail(request, localError('服务器返回数据错误.'));
    const { code, msg = '', data, timestamp = 0, forbidAdTime = 0, userTags } = answer as unknown as ServerAnswer;
    updateServerTime(timestamp * 1000);
    AdModel.instance.forbidAdTime = forbidAdTime * 1000;
    if (userTags) LoginModel.instance.userTags = userTags;
    if (code !== 1) return this.refused(request, { errCode: code, errMsg: msg });

    if (isEmpty(data)) {
      onCustomEvent({ module: '测试', type: '网络请求', value: request.router, des: '请求数据为空' });
      return this.succeed(request, {});
    }
    try {
      const payload = readPayload(data, envelope);
      Logger.d('服务器返回成功', request.router);
      this.succeed(request, payload);
    } catch (error) {
      const { message } = error as UnreadableAnswer;
      Logger.e(message);
      this.fail(request, localError(message));
    }
  }

  private refused(request: GameRequest, error: NetError): void {
    RLog.error('后台返回错误,code=', error.errCode, ',msg=', error.errMsg);
    const isUnknown = error.errCode === ErrorCode.USER_NOT_EXIST || error.errCode === ErrorCode.LOGIN_DOUBLE;
    // Whoever plays offline plays on: the next start finds out, and logs in anew.
    if (isUnknown && !vq.gameConfig.forbiddenNetWork) {
      LoginModel.instance.clear();
      if (needsLogin(request)) return this.loginExpired(request, error);
    }
    if (error.errCode === ErrorCode.DEVICE_RISK) return this.deviceRefused(request, error);
    this.fail(request, error);
  }

  private deviceRefused(request: GameRequest, { errMsg }: NetError): void {
    const text = String(errMsg || REFUSED_DEVICE);
    // Whoever waits would be left before a bar that stands still, once a toast is gone.
    if (request.isAwaited) this.showTip(text, restartGame);
    else callSafely(surroundings.showServerNotice, text);
    callSafely(request.ended);
  }

  private loginExpired(request: GameRequest, error: NetError): void {
    if (vq.gameConfig.onlyLoadConfig) {
      // The step that asked tries again, and then finds its answer on the device.
      vq.gameConfig.forbiddenNetWork = true;
      return this.fail(request, error);
    }
    this.showTip('账号登录过期，请重新登录', restartGame);
    callSafely(request.ended);
  }

  private lost(request: GameRequest, url: string, message: string): void {
    RLog.error('网络请求失败,url=', url, ',msg=', message);
    this.fail(request, localError(message));
    // Whoever plays offline needn't leave the game for want of a network.
    if (vq.gameConfig.forbiddenNetWork) return;
    this._netStillFailTimes += 1;
    if (this._netStillFailTimes < FAILURES_BEFORE_TIP) return;
    this._netStillFailTimes = 0;
    onCustomEvent({ module: '用户', type: '网络', value: '多次请求失败', des: message });
    // In mixed mode the device keeps all that is saved, and play goes on.
    if (!vq.gameConfig.mixedLogin) this.showTip('网络错误，请退出游戏重进', () => director.end());
  }
}
