import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { MemoryStore } from '#engine/storage';
import type { UserLogin } from '../model/login-model.ts';
import { GameServer } from '../testing/game-server.ts';
import { startApp } from '../testing/start-app.ts';
import { until } from '../testing/until.ts';
import type { Answer } from './game-server-client.ts';

type Start = NonNullable<Parameters<typeof startApp>[0]>;

let server: GameServer;
beforeEach(async () => {
  vi.spyOn(console, 'debug').mockImplementation(() => {});
  server = await new GameServer().start();
});
afterEach(async () => {
  vi.restoreAllMocks();
  await server.stop();
});

const accountFiles = { 'config/vq_local_data': { uid: 1, adId: { rewardedVideoAdUnitIds: ['unit'] } } };

/** Online unless told otherwise. */
async function start({ config, ...rest }: Start = {}) {
  const online = { forbiddenNetWork: false, mixedLogin: false, httpUrl: server.url };
  const app = await startApp({ files: accountFiles, ...rest, config: { ...online, ...config } });
  const { VQHttp, LoginModel, LoginType } = app;
  const http = VQHttp.instance;
  return {
    ...app,
    http,
    /** What a request comes to: its result, or its error record. */
    ask: (call: (success: (result: Answer) => void, fail: (error: unknown) => void) => void): Promise<Answer> =>
      new Promise(resolve => call(resolve, resolve)),
    async logIn(code = 'device') {
      app.vq.login = options => options!.success!({ code });
      await new Promise<void>((resolve, reject) => {
        const answer = (login: UserLogin) => {
          LoginModel.instance.initData(login);
          resolve();
        };
        http.login(LoginType.VQ, { clientCode: 22 }, answer, reject);
      });
    },
  };
}

type App = Awaited<ReturnType<typeof start>>;

describe('a request', () => {
  test('carries the login only when there is one and it may, under a new key each time', async () => {
    const app = await start();
    const router = 'user/checkUpdate';
    const send = (extra: boolean) =>
      app.ask((success, fail) => app.http.req({ router, data: { level: 3 }, extra, success, fail }));
    await send(false);
    await app.logIn();
    await send(true);
    await send(false);
    const time = { timestamp: expect.any(Number), identid: 'ap_qmtrel' };
    const login = { uid: 100, loginToken: 'token-100' };
    const seen = server.dataOf(router);
    expect(seen).toEqual([
      { level: 3, ...time },
      { level: 3, vType: '1', ...time },
      { level: 3, vType: '1', ...time, ...login },
    ]);
    expect(Object.keys(seen[2]!)).toEqual(['level', 'uid', 'loginToken', 'vType', 'timestamp', 'identid']);
  });

  test.each([
    ['no JSON', () => server.fail('garbage'), '服务器返回数据错误.'],
    ['nothing at all', () => server.fail('empty'), '服务器返回数据错误.'],
    ['JSON of another kind', () => vi.spyOn(server, 'answer').mockReturnValueOnce({}), '服务器返回数据错误.'],
    ['data that is no JSON', () => server.answerWith('{"cut'), '服务器返回数据错误...'],
    ['a refusal', () => server.refuse(10016, '重复请求'), '重复请求'],
  ])('that is answered with %s fails with the error for it', async (_case, prepare, errMsg) => {
    const app = await start();
    await app.logIn();
    prepare();
    const error = await app.ask((success, fail) => app.http.getToken(1, success, fail));
    expect(error).toMatchObject({ errMsg });
  });

  test('whose answer is under another key fails; one that cannot be written never leaves', async () => {
    const app = await start();
    vi.spyOn(server, 'answer').mockReturnValue({ code: 1, data: 'c29tZXRoaW5nIGVsc2U=' });
    const ask = (data: Record<string, unknown>) =>
      app.ask((success, fail) => app.http.req({ router: 'x', data, success, fail }));
    expect(await ask({})).toEqual({ errCode: -1, errMsg: '服务器返回数据错误!' });
    expect(await ask({ big: 1n })).toEqual({ errCode: -1, errMsg: '请求参数有误' });
    expect(server.count).toBe(1);
  });

  test("sets the clock, the ads' rest and the tags by the answer", async () => {
    const app = await start();
    const { LoginModel, AdModel, TimeUtil, clock } = app;
    server.extra = { timestamp: Math.floor(clock.now() / 1000) + 60, forbidAdTime: 5, userTags: [1] };
    await app.logIn();
    expect(TimeUtil.getTime() - clock.now()).toBeGreaterThan(58_000);
    expect(AdModel.instance.forbidAdTime).toBe(5000);
    expect(LoginModel.instance.userTags).toEqual([1]);
    server.extra = {};
    await app.ask((success, fail) => app.http.getToken(1, success, fail));
    expect(TimeUtil.getTime()).toBe(clock.now());
  });
});

test.each(['"text"', '5', 'null', ''])('an answer %j never counts as a login', async payload => {
  const app = await start();
  server.answerWith(payload);
  await expect(app.logIn()).rejects.toEqual({ errCode: -1, errMsg: '服务器返回数据错误...' });
});

describe('a login that has expired', () => {
  const collectTips = ({ EventManager, AppEvent }: App) => {
    const tips: string[] = [];
    EventManager.instance.on(AppEvent.SHOW_TIP, tip => tips.push(tip));
    return tips;
  };

  test('is forgotten, and the player is asked to start anew', async () => {
    const app = await start();
    await app.logIn();
    const tips = collectTips(app);
    server.refuse(10011);
    const answered = vi.fn();
    app.http.getToken(1, answered, answered);
    await until(() => tips.length);
    expect(tips).toEqual(['账号登录过期，请重新登录']);
    expect([app.LoginModel.instance.uid, app.SqlUtil.get('login_token')]).toEqual(['', null]);
    expect(answered).not.toHaveBeenCalled();
  });

  test('lets a game that only loads its configuration go on offline', async () => {
    const app = await start({ config: { onlyLoadConfig: true } });
    await app.logIn();
    server.refuse(10008);
    expect(await app.ask((success, fail) => app.http.getUserData(false, success, fail))).toMatchObject({
      errCode: 10008,
    });
    expect(await app.ask((success, fail) => app.http.getUserData(false, success, fail))).toEqual({});
  });
});

test.each([
  [{}, ['网络错误，请退出游戏重进']],
  [{ forbiddenNetWork: true }, []],
  [{ mixedLogin: true }, []],
])('ten failures in a row, with %j, bring up the tips %j', async (mode, expected) => {
  const app = await start({ config: { ...mode, httpUrl: '' } });
  const tips: string[] = [];
  app.EventManager.instance.on(app.AppEvent.SHOW_TIP, tip => tips.push(tip));
  for (let times = 0; times < 10; times++) {
    expect(tips).toEqual([]);
    await app.ask((success, fail) => app.http.getToken(1, success, fail));
    await Promise.resolve();
  }
  expect(tips).toEqual(expected);
  expect(server.count).toBe(0);
});

describe('logging in', () => {
  test.each([
    ['tt', { ttCode: 'code', ttAnonymousCode: 'anonymous' }],
    ['wx', { wxMiniCode: 'code' }],
    [undefined, { vqOpenId: 'code' }],
  ])('a code from host %s goes into its own field', async (pf, fields) => {
    const device = { platform: 'ios', version: '1.2.0', brand: 'b', model: 'm', idfa: 'i' };
    const app = await start({ host: { getSystemInfoSync: () => device as never } });
    app.vq.login = options => options!.success!({ pf, code: 'code', anonymousCode: 'anonymous' });
    await app.ask((success, fail) => app.http.login(app.LoginType.VQ, { clientCode: 22 }, success, fail));
    const sent = { ...fields, clientCode: 22, appCode: 1, appVersion: '1.2.0', device: 'b-m', idfa: 'i', os: 1 };
    expect(server.dataOf('User/login')[0]).toMatchObject(sent);
  });

  test('by name and password, and with a host that refuses', async () => {
    const app = await start();
    const { ACCOUNT, WX } = app.LoginType;
    server.createAccount({ username: 'name', password: 'secret' });
    const logIn = (type: number, params: object) =>
      app.ask((success, fail) => app.http.login(type as never, params, success, fail));
    expect(await logIn(ACCOUNT, { username: 'name', password: 'secret' })).toMatchObject({ uid: 100 });
    expect(await logIn(ACCOUNT, { username: 'name', password: 'wrong' })).toMatchObject({ errMsg: '账号或密码错误' });
    server.refuse(10008, '用户不存在');
    expect(await logIn(ACCOUNT, { username: 'nobody', password: 'x' })).toMatchObject({ errMsg: '用户不存在' });
    expect(await logIn(WX, {})).toEqual({ errCode: -200, errMsg: '不支持' });
  });
});

describe('offline', () => {
  const config = { forbiddenNetWork: true, mixedLogin: true };
  const logInOffline = async (app: App) => {
    const login = await app.ask((success, fail) => app.http.login(app.LoginType.VQ, {}, success, fail));
    app.LoginModel.instance.initData(login);
    return login;
  };

  test('a device has one new account, new until the game has opened, whose progress outlives the app', async () => {
    const device = new MemoryStore();
    const first = await start({ device, config });
    expect(await logInOffline(first)).toEqual({ ...accountFiles['config/vq_local_data'], isNew: true });
    first.http.reportInfo('a.png', '小明', 1);
    expect(await first.ask(success => first.http.getUserData(false, success))).toEqual({});
    await first.ask(success => first.http.saveUserData('userData', { level: 4 }, false, success));

    const second = await start({ device, config });
    expect(await logInOffline(second)).toMatchObject({ isNew: true, nickname: '小明' });
    expect(await second.ask(success => second.http.getUserData(false, success))).toMatchObject({
      userData: { level: 4 },
    });
    second.EventManager.instance.emit(second.AppEvent.ENTER_GAME);
    expect(await logInOffline(await start({ device, config }))).toMatchObject({ isNew: false });
    expect(await second.ask(success => second.http.getGameConfig(false, success))).toEqual({});
  });

  test('the account of a server stays on the device, and its token out of offline requests', async () => {
    const device = new MemoryStore();
    await (await start({ device })).logIn();
    const offline = await start({ device, config });
    await logInOffline(offline);
    expect(offline.LoginModel.instance).toMatchObject({ uid: 1, loginToken: '' });

    const online = await start({ device });
    expect(online.LoginModel.instance).toMatchObject({ uid: '100', loginToken: 'token-100' });
  });

  test.each([
    ['with an account here', 'token-100', { ranking: 1 }],
    ['whose account has been used elsewhere', 'other', { errCode: 10008 }],
    ['who has no account', '', { errCode: -1 }],
  ])('somebody %s can ask for a ranking, and plays on', async (_who, loginToken, answer) => {
    const device = new MemoryStore();
    if (loginToken) await (await start({ device })).logIn();
    Object.assign(server.accounts[0] ?? {}, { loginToken });
    const app = await start({ device, config });
    const tips = vi.fn();
    app.EventManager.instance.on(app.AppEvent.SHOW_TIP, tips);
    await logInOffline(app);
    const ask = (router: string) => app.ask((success, fail) => app.http.req({ router, success, fail }));
    expect(await ask('User/getCurrentRank')).toMatchObject(answer);
    expect([tips.mock.calls, app.LoginModel.instance.uid]).toEqual([[], 1]);
    expect(server.dataOf('User/getCurrentRank').length).toBe(loginToken ? 1 : 0);
    expect((await start({ device })).LoginModel.instance.loginToken).toBe(loginToken && 'token-100');
  });

  test('a full device is no saved game, until it has room again', async () => {
    const device = new MemoryStore();
    const app = await start({ device, config });
    const save = () => app.ask((success, fail) => app.http.saveUserData('userData', { level: 1 }, true, success, fail));
    const store = device.setItem.bind(device);
    const setItem = vi.spyOn(device, 'setItem').mockImplementation(() => {
      throw new Error('full');
    });
    const noRoom = { errCode: -1, errMsg: '本地存储空间不足' };
    expect(await save()).toEqual(noRoom);
    // The record fits in, the list of records does not.
    setItem.mockImplementationOnce(store);
    expect(await save()).toEqual(noRoom);
    setItem.mockRestore();
    await save();
    expect(await app.ask(success => app.http.getUserData(false, success))).toMatchObject({ userData: { level: 1 } });
  });
});

describe('saving', () => {
  const saves = () => server.dataOf('User/setGameData');
  const levels = () => saves().map(({ val }) => val.map((text: string) => JSON.parse(text).level));

  test('sends the latest of each key once a minute, and when the app is left', async () => {
    const app = await start();
    await app.logIn();
    app.http.saveUserData('userData', { level: 1 });
    app.EventManager.instance.emit(app.ModelBase.SAVE_NET_DATA, 'ad', { level: 9 }, false);
    app.http.saveUserData('userData', { level: 2 });
    app.clock.advance(60_000);
    app.http.saveUserData('userData', { level: 3 });
    app.system.events.emit('hide');
    await until(() => saves().length === 2);
    expect(levels()).toEqual([[2, 9], [3]]);
    expect(saves()[0]).toMatchObject({ key: ['userData', 'ad'] });
  });

  test.each([
    ['设备异常', '设备异常'],
    [undefined, '服务器拒绝了此设备的请求'],
  ])(
    'goes one by one, and a refusal that answers nobody, for reason %s, does not block the rest',
    async (reason, shown) => {
      const app = await start();
      await app.logIn();
      const notice = vi.spyOn(app.surroundings, 'showServerNotice').mockImplementation(() => {});
      server.refuse(10023, reason);
      const refused = vi.fn();
      app.http.saveUserData('a', { level: 1 }, true, refused, refused);
      expect(await app.ask((success, fail) => app.http.saveUserData('b', { level: 2 }, true, success, fail))).toEqual({
        level: 2,
        _saveTime: expect.any(Number),
      });
      expect(refused).not.toHaveBeenCalled();
      expect(notice.mock.calls).toEqual([[shown]]);

      app.clock.advance(60_000);
      await until(() => saves().length === 3);
      expect(levels()).toEqual([[1], [2], [1]]);
    },
  );

  test('never puts an old text over a newer one', async () => {
    const app = await start();
    await app.logIn();
    server.refuse(500);
    const failed = app.ask((success, fail) => app.http.saveUserData('a', { level: 1 }, true, success, fail));
    const saved = app.ask((success, fail) => app.http.saveUserData('a', { level: 2 }, true, success, fail));
    expect([await failed, await saved]).toMatchObject([{ errCode: 500 }, { level: 2 }]);
    expect(await app.ask(success => app.http.dealUserGameData(success))).toEqual({});
  });

  test('moves to the device when the server is given up', async () => {
    const device = new MemoryStore();
    const app = await start({ device });
    await app.logIn();
    app.http.saveUserData('old', { level: 1 });
    app.http.saveUserData('userData', { level: 1 });
    app.vq.gameConfig.forbiddenNetWork = true;
    app.clock.advance(10);
    app.http.saveUserData('userData', { level: 2 });
    app.system.events.emit('hide');
    app.LoginModel.instance.initData({ isNew: false });
    expect(await app.ask(success => app.http.getUserData(false, success))).toMatchObject({
      old: { level: 1 },
      userData: { level: 2 },
    });
    expect(saves()).toEqual([]);
  });
});

describe('mixed mode', () => {
  const config = { mixedLogin: true };

  test('leaves what a guest has played out of an account that logs in here for the first time', async () => {
    const device = new MemoryStore();
    const guest = await start({ device, config: { ...config, forbiddenNetWork: true } });
    guest.http.saveUserData('userData', { from: 'guest' });
    server.createAccount({ vqOpenId: 'device' }).data = { userData: '{"from":"server","_saveTime":5}' };
    const app = await start({ device, config });
    await app.logIn();
    const data = await app.ask((success, fail) => app.http.getUserData(false, success, fail));
    expect(data.userData.from).toBe('server');
  });

  test('plays nothing in place of progress that has not arrived yet', async () => {
    const device = new MemoryStore();
    server.createAccount({ vqOpenId: 'device' }).data = { userData: '{"from":"server","_saveTime":5}' };
    const app = await start({ device, config });
    const load = ({ http, ask }: App) => ask((success, fail) => http.getUserData(true, success, fail));
    await app.logIn();
    server.refuse(500);
    expect(await load(app)).toMatchObject({ errCode: 500 });

    // The next start has no connection: what is played then is a guest's.
    const away = await start({ device, config: { ...config, forbiddenNetWork: true } });
    away.http.saveUserData('userData', { from: 'guest' });
    const back = await start({ device, config });
    await back.logIn();
    expect((await load(back)).userData.from).toBe('server');
    back.http.saveUserData('userData', { from: 'device' });
    server.refuse(500);
    expect((await load(back)).userData.from).toBe('device');

    const newcomer = await start({ config });
    await newcomer.logIn('other device');
    server.refuse(500);
    expect(await load(newcomer)).toEqual({});
  });

  test('takes the later of two records, and what only one side has', async () => {
    const device = new MemoryStore();
    const app = await start({ device, config });
    await app.logIn();
    const account = server.accounts[0]!;
    for (const key of ['newerHere', 'newerThere', 'onlyHere', 'broken']) app.http.saveUserData(key, { from: 'device' });
    const record = (time: number) => JSON.stringify({ from: 'server', _saveTime: time });
    const later = app.clock.now() + 1000;
    account.data = { newerHere: record(5), newerThere: record(later), onlyThere: record(5), broken: '{' };

    const data = await app.ask((success, fail) => app.http.getUserData(false, success, fail));
    expect(Object.fromEntries(Object.entries(data).map(([key, value]: [string, Answer]) => [key, value.from]))).toEqual(
      {
        newerHere: 'device',
        newerThere: 'server',
        onlyHere: 'device',
        onlyThere: 'server',
        broken: 'device',
      },
    );
  });

  test('fetches what lies elsewhere, keeps the configuration, and falls back to it', async () => {
    const files = new Map<string, string>();
    const host = {
      env: { USER_DATA_PATH: 'user' },
      getFileSystemManager: () => ({
        mkdir: (options: Answer) => options.complete(),
        writeFile: ({ filePath, data }: Answer) => files.set(filePath, data),
        readFileSync: (path: string) => files.get(path) ?? null,
      }),
    } as never;
    const app = await start({ config, host });
    await app.logIn();
    const rows = await new GameServer().start();
    vi.spyOn(rows, 'answer').mockReturnValue([1, 2]);
    server.configuration = { open: true, rows: { cdn: 1, url: `${rows.url}rows.json` } };
    const ask = (useFile: boolean) => app.ask((success, fail) => app.http.getGameConfig(useFile, success, fail));

    expect(await ask(false)).toEqual({ open: true, rows: [1, 2] });
    await rows.stop();
    expect(await ask(false)).toMatchObject({ errCode: -1 });
    server.refuse(500);
    expect(await ask(false)).toMatchObject({ errCode: 500 });
    server.refuse(500);
    expect(await ask(true)).toEqual({ open: true, rows: [1, 2] });
  });
});
