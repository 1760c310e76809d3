/** Plays the maker's game server: opens the envelope with the private key and knows every route. */
import { createCipheriv, createDecipheriv } from 'node:crypto';
import { TestServer } from './http-server.ts';
import { openRsa } from './open-rsa.ts';

// biome-ignore lint/suspicious/noExplicitAny: every route has fields of its own
type Fields = Record<string, any>;

/**
 * The index signature inherited from `Fields` lets an account carry whatever identity it was
 * created with, such as `guest` or `username`, beside the fixed fields.
 */
interface Account extends Fields {
  uid: number;
  loginToken: string;
  /** Game data: key to JSON text. */
  data: Record<string, string>;
}

/**
 * Returned by handlers rather than thrown; `answer` tells it from ordinary results with
 * `instanceof` and turns it into a reply without `data`.
 */
class Refusal {
  constructor(
    readonly code: number,
    readonly msg?: string,
  ) {}
}

/**
 * Routes that `handle` lets through without a matching uid and token. Their handlers may therefore
 * get no account, while handlers of all other routes can rely on one.
 */
const openRoutes = ['User/login', 'audit/login', 'audit/register', 'audit/changePassword', 'user/checkUpdate'];
/**
 * Order decides: when a login carries several of these fields, the first one here with a truthy
 * value identifies the player.
 */
const loginCodes = ['vqOpenId', 'wxMiniCode', 'ttCode', 'ksCode', 'hwOpenId', 'wxCode', 'guest'];

export class GameServer extends TestServer {
  /**
   * Positions matter: the length gives the next uid and the index gives the rank, so removing an
   * entry could hand out a uid twice.
   */
  readonly accounts: Account[] = [];
  /** Every request that could be read, in order. */
  readonly requests: { route: string; data: Fields }[] = [];
  configuration: Fields = {};
  update: Fields = {};
  /** Further fields of every answer, such as `timestamp`. */
  extra: Fields = {};

  /**
   * First in, first out; each entry is used up by one request.
   */
  private readonly refusals: Refusal[] = [];
  /**
   * Taken only by a request that is not refused, so a refusal leaves the queued text for a later
   * one.
   */
  private readonly payloads: string[] = [];

  /** Requests of this route are refused for as long as it stands here. */
  refusedRoute = '';

  /** The next request is refused with this code, and with this reason if any. */
  refuse(code: number, msg?: string): void {
    this.refusals.push(new Refusal(code, msg));
  }

  /** The next answer carries this text instead of its JSON. */
  answerWith(payload: string): void {
    this.payloads.push(payload);
  }

  dataOf(route: string): Fields[] {
    return this.requests.filter(request => request.route === route).map(({ data }) => data);
  }

  /**
   * The first account gets uid 100 and `token-100`, the next 101. The identity is spread first, so
   * it cannot override uid, token or data.
   */
  createAccount(identity: Fields): Account {
    const uid = 100 + this.accounts.length;
    const account = { ...identity, uid, loginToken: `token-${uid}`, data: {} };
    this.accounts.push(account);
    return account;
  }

  /**
   * Key and IV come out of the RSA envelope in `form.key`; they open `encryptData` and also
   * encrypt the reply, so each request brings its own session key.
   */
  answer(route: string, body: string): unknown {
    const form = Object.fromEntries(new URLSearchParams(body));
    const { key, iv } = JSON.parse(openRsa(form.key));
    const decipher = createDecipheriv('aes-128-cbc', key, iv);
    const data = JSON.parse(decipher.update(form.encryptData, 'base64', 'utf8') + decipher.final('utf8'));
    // Recorded before any refusal is decided, so `dataOf` also shows refused requests.
    this.requests.push({ route, data });

    // A standing refusal by route wins and leaves the queue untouched; otherwise the oldest queued
    // refusal applies, whatever the route.
    const refusal = route === this.refusedRoute ? new Refusal(400, '拒绝') : this.refusals.shift();
    // A refused request never reaches its handler, so it changes no account.
    const result = refusal ?? this.handle(route, data);
    if (result instanceof Refusal) return { code: result.code, msg: result.msg, ...this.extra };
    // The handler has already run here, so a queued text replaces only what is sent, not the
    // effects. An empty object is truthy and is still sent as `{}`.
    const payload = this.payloads.shift() ?? (result && JSON.stringify(result));
    // Handlers that return undefined lead here: success with no `data` field at all.
    if (payload === undefined) return { code: 1, msg: '', ...this.extra };
    const cipher = createCipheriv('aes-128-cbc', key, iv);
    return { code: 1, msg: '', data: cipher.update(payload, 'utf8', 'base64') + cipher.final('base64'), ...this.extra };
  }

  private handle(route: string, data: Fields): Fields | undefined {
    // `Number` lets a uid sent as text match; a missing uid becomes NaN, which equals nothing.
    const account = this.accounts.find(({ uid }) => uid === Number(data.uid));
    // A right uid with a wrong token counts as no account.
    const known = account?.loginToken === data.loginToken ? account : undefined;
    if (!known && !openRoutes.includes(route)) return new Refusal(10008, '用户不存在');
    const handler = this.routes[route];
    return handler ? handler(data, known!) : new Refusal(404, `没有 ${route}`);
  }

  private enter(account: Account, isNew: boolean): Fields {
    const { uid, loginToken } = account;
    return { uid, loginToken, isNew, vType: '1', createAt: Math.floor(Date.now() / 1000), adId: {} };
  }

  private byPassword({ username, password }: Fields): Account | undefined {
    return this.accounts.find(account => account.username === username && account.password === password);
  }

  private readonly routes: Record<string, (data: Fields, account: Account) => Fields | undefined> = {
    'user/checkUpdate': () => this.update,
    'User/login': (data, account) => {
      // A returning player logs in with uid and token, which `handle` has already compared;
      // `account` is undefined if either was wrong.
      if (data.uid) return account ? this.enter(account, false) : new Refusal(10008, '用户不存在');
      const name = loginCodes.find(code => data[code]);
      if (!name) return new Refusal(400, '缺少登录信息');
      // The same code finds the same account: `guest: 'a'` sent twice creates uid 100 with `isNew`
      // true, then returns uid 100 with `isNew` false.
      const returning = this.accounts.find(other => other[name] === data[name]);
      return this.enter(returning ?? this.createAccount({ [name]: data[name] }), !returning);
    },
    'audit/login': data => {
      const account = this.byPassword(data);
      return account ? this.enter(account, false) : new Refusal(400, '账号或密码错误');
    },
    'audit/register': ({ username, password }) => void this.createAccount({ username, password }),
    'audit/changePassword': data => {
      const account = this.byPassword(data);
      if (!account) return new Refusal(400, '账号或密码错误');
      account.password = data.passwordnew;
    },
    'User/reportInfo': ({ avatar, nickname, sex }, account) => Object.assign(account, { avatar, nickname, sex }),
    'user/getToken': ({ type }) => ({ token: `token-${type}` }),
    'user/authDeviceToken': ({ deviceToken }) => ({ deviceTags: [deviceToken] }),
    'user/mobDeviceCheck': () => undefined,
    'User/getConfig': () => this.configuration,
    'User/getGameData': (_data, account) => account.data,
    'User/setGameData': ({ key, val }, account) => {
      // `key` and `val` are parallel arrays: keys `['a', 'b']` with values `['1', '2']` store a=1
      // and b=2. Keys not named keep their old values.
      key.forEach((name: string, index: number) => {
        account.data[name] = val[index];
      });
      return undefined;
    },
    'User/wechatBind': ({ code }, account) => {
      // If another account holds this id, nothing is bound and `repeat` is true;
      // `User/replaceOpenId` can then move the id over.
      const repeat = this.accounts.some(other => other !== account && other.wxOpenId === code);
      if (!repeat) account.wxOpenId = code;
      return { repeat, wxOpenId: code, avatar: 'a.png', nickname: '微信用户', sex: 1 };
    },
    'User/replaceOpenId': ({ wxOpenId }, account) => {
      // Taken from every holder first, so that afterwards just this account has the id.
      for (const other of this.accounts) if (other.wxOpenId === wxOpenId) delete other.wxOpenId;
      account.wxOpenId = wxOpenId;
      return undefined;
    },
    'user/idCardCheck': ({ cardNo }) =>
      /^\d{17}[\dXx]$/.test(cardNo) ? { passed: true } : new Refusal(400, '证件号错误'),
    'user/beforeCallback': () => undefined,
    'Game/bindInviter': ({ inviterUserId }, account) => Object.assign(account, { inviterUserId }),
    'Game/getInviter': (_data, { inviterUserId }) => ({ inviterUserId }),
    'User/getRank': () => this.accounts.map(({ uid, nickname, avatar }) => ({ uid, nickname, avatar })),
    'User/getCurrentRank': (_data, account) => ({ ranking: 1 + this.accounts.indexOf(account) }),
  };
}
