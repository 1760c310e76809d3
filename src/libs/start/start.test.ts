import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { MemoryStore } from '#engine';
import type { FileManager, Vq } from '../facade/types.ts';
import { FileServer } from '../testing/app-shell.ts';
import { Connection } from '../testing/connection.ts';
import { GameServer } from '../testing/game-server.ts';
import { knownPlayer, mixed, online, openLogin } from '../testing/open-login.ts';
import type { LoadSceneBase } from './load-scene-base.ts';

type Start = Omit<Parameters<typeof openLogin>[0], 'connection'>;

let server: GameServer;
let connection: Connection;
const open = (options?: Start) => openLogin({ connection, ...options });

beforeEach(() => {
  vi.spyOn(console, 'debug').mockImplementation(() => {});
  vi.stubGlobal('gamePlatform', 'android');
  server = new GameServer();
  connection = new Connection(server);
});
afterEach(() => {
  vi.unstubAllGlobals();
  vi.restoreAllMocks();
});

/** With buttons for the player to choose how to log in. */
function addPanel({ Node, Toggle }: typeof import('#engine'), login: LoadSceneBase): void {
  const authNode = login.node.addChild(new Node('auth'));
  authNode.active = false;
  const channelNode = authNode.addChild(new Node('channel'));
  channelNode.setPosition(375, 667);
  channelNode.setSize(200, 80);
  channelNode.setAnchor(0.5, 1);
  Object.assign(login, { authNode, channelNode, needAuth: true, agreeToggle: authNode.addComponent(Toggle) });
}

test('offline, the first start makes an account and later ones find it, without one request', async () => {
  const fetch = vi.spyOn(globalThis, 'fetch');
  const device = new MemoryStore();
  const first = await open({ device });
  await first.until(() => first.road.includes('Main'));
  expect(first.road).toEqual(['login 1 new 0.22', 'configuration ', 'data ', 'ENTER_GAME', 'Main']);
  expect(first.AppModel.instance.clientVersion).toBe('1.0.0');
  expect(first.LoginModel.instance.adId).toMatchObject({ bannerAdUnitIds: [''], rewardedVideoAdUnitIds: ['video'] });
  expect(first.engine.bundles.get('Res')).not.toBeNull();

  const later = await open({ device });
  await later.until(() => later.road.length > 2);
  expect(later.road.slice(0, 3)).toEqual(['login 1 known 0.22', 'configuration ', 'data ']);
  expect(fetch).not.toHaveBeenCalled();
});

test('online, the server knows the player again and its settings take hold', async () => {
  const device = new MemoryStore();
  const normal = { noAdTimes: 7, viewAd: { home: 1 }, operation: { adIds: [1, 2] }, slots: [1, 2] };
  server.configuration = {
    adStrategy: {
      normal,
      new: { viewAd: { shop: 2 }, operation: { adIds: [5] }, slots: [6], missing: [3] },
      old: { noAdTimes: 8 },
    },
    authentication: { type: 0, channel: ['webDebug'] },
    vqmp: { open: true, title: ['t'], imageUrl: [] },
  };
  const config = online;
  const options = { device, config, host: { ...knownPlayer, getLaunchOptionsSync: () => ({ scene: 1001 }) } };
  // What the server says of updates is no reason to stop.
  server.answerWith('null');
  const first = await open(options);
  await first.until(() => first.road.includes('Main'));
  expect(first.road.slice(0, 3)).toEqual([
    'login 100 new 1.22',
    'configuration adStrategy,authentication,vqmp',
    'data ',
  ]);
  expect(first.AdConfig).toMatchObject({
    noAdTimes: 7,
    viewAd: { home: 1, shop: 2 },
    operation: { adIds: [5] },
    slots: [6, 2],
    missing: [3],
  });
  expect([first.VQConfig.share?.open, first.LoginModel.instance.needAuthentication]).toEqual([true, false]);
  await first.until(() => server.accounts[0]!.data.miniGame);

  server.accounts[0]!.data.clientReport = '{"cut';
  const later = await open({
    ...options,
    host: { ...knownPlayer, getLaunchOptionsSync: () => ({ scene: 7, extra: { launch_from: 'x' } }) },
  });
  await later.until(() => later.road.includes('Main'));
  expect(later.road[0]).toBe('login 100 known 1.22');
  expect(later.AdConfig).toMatchObject({ noAdTimes: 8, viewAd: { home: 1 } });
  expect(later.LoginModel.instance).toMatchObject({ launchFrom: ['1001', '7_x'], regLaunchFrom: '1001' });
  expect(() => later.ReportManager.instance.reportEvent('lastUI', 'home')).not.toThrow();
});

test('a login that the server has forgotten gives way to a new one', async () => {
  const device = new MemoryStore();
  const options = { device, host: knownPlayer, config: online };
  const first = await open(options);
  await first.until(() => first.road.length > 0);
  server.accounts[0]!.loginToken = 'other';
  server.accounts[0]!.vqOpenId = 'other';
  const later = await open(options);
  await later.until(() => later.road.length > 0);
  expect([later.road[0], later.tips]).toEqual(['login 101 new 1.22', []]);
});

test('each step is tried twice, and then when the player wants it', async () => {
  const steps = [
    ['User/login', 'login 100 new 1.22'],
    ['User/getConfig', 'configuration '],
    ['User/getGameData', 'data '],
  ];
  server.refusedRoute = 'User/login';
  const app = await open({ host: knownPlayer, config: online });
  for (const [index, [route, reached]] of steps.entries()) {
    await app.until(() => app.tips.length);
    expect([app.tips[0]!.message, server.dataOf(route!).length]).toEqual(['拒绝', 2]);
    server.refusedRoute = steps[index + 1]?.[0] ?? '';
    app.tips.shift()!.submit();
    await app.until(() => app.road.includes(reached!));
  }
});

test('without its server, a game that may plays offline and leaves the stored login alone', async () => {
  const device = new MemoryStore();
  const options = { device, host: knownPlayer, config: mixed };
  const first = await open(options);
  await first.until(() => first.road.includes('Main'));
  first.VQHttp.instance.saveUserData('userData', { level: 5 });

  server.refusedRoute = 'User/login';
  const away = await open(options);
  const toast = vi.spyOn(away.Toast, 'makeText');
  await away.until(() => away.road.includes('Main'));
  expect(away.road.slice(0, 3)).toEqual(['login 1 known 0.22', 'configuration ', 'data userData']);
  expect(toast.mock.calls.map(([, text]) => text)).toEqual([expect.stringContaining('没有连上服务器')]);
  expect([away.tips, away.vq.gameConfig.forbiddenNetWork]).toEqual([[], true]);

  server.refusedRoute = '';
  const back = await open(options);
  await back.until(() => back.road.length);
  expect(back.road[0]).toBe('login 100 known 1.22');
});

test('a host that never answers the login keeps nobody out for longer than a minute', async () => {
  const app = await open({ host: { login: () => {} }, config: mixed });
  await app.run(65);
  expect([app.road[0], server.dataOf('User/login')]).toEqual(['login 1 new 0.22', []]);
});

test('who takes most of a minute to log in on the host gets their account', async () => {
  const login = vi.fn();
  const app = await open({ host: { login }, config: mixed });
  await app.until(() => login.mock.calls.length);
  await app.run(50);
  login.mock.calls[0]![0].success({ code: 'player' });
  await app.until(() => app.road.length);
  expect(app.road[0]).toContain('login 100');
});

test('who has been certified is not asked again when there is no server', async () => {
  const device = new MemoryStore();
  const files = new Map<string, string>();
  const manager: Partial<FileManager> = {
    mkdir: ({ complete }) => complete?.(),
    writeFile: ({ filePath, data }) => void files.set(filePath, data),
    readFileSync: path => files.get(path) ?? null,
  };
  const host = { ...knownPlayer, getFileSystemManager: () => manager as FileManager };
  const options = { device, host, config: mixed };
  server.configuration = { authentication: { type: 0, channel: [] } };
  const first = await open(options);
  const ask = vi.spyOn(first.PopupManager.instance, 'show').mockReturnValue();
  await first.until(() => ask.mock.calls.length);
  first.LoginModel.instance.cardNo = '110101198003054321';
  (ask.mock.calls[0]![0].params as { success(): void }).success();
  await first.until(() => first.road.includes('Main'));

  server.refusedRoute = 'User/login';
  const away = await open(options);
  await away.until(() => away.road.includes('Main'));
  expect(away.LoginModel.instance).toMatchObject({ needAuthentication: true, isAdult: true });
});

test.each([
  ['the progress', { refusedRoute: 'User/getGameData' }],
  ['a part of the configuration', { configuration: { rows: { cdn: 1, url: 'http://127.0.0.1:1/rows.json' } } }],
])(
  'who has played elsewhere is asked to try again when %s is lost, and never starts from nothing',
  async (_what, lost) => {
    server.createAccount({ vqOpenId: 'device' }).data = { userData: '{"level":5}' };
    Object.assign(server, lost);
    const app = await open({ host: knownPlayer, config: mixed });
    await app.until(() => app.tips.length);
    expect(app.road).not.toContain('data ');
    Object.assign(server, { refusedRoute: '', configuration: {} });
    app.tips[0]!.submit();
    await app.until(() => app.road.includes('data userData'));
  },
);

test('a wrong password is shown as such each time, and opens no game offline', async () => {
  server.createAccount({ username: 'name', password: 'secret' });
  const app = await open({ config: mixed, furnish: addPanel });
  await app.until(() => app.login.authNode?.active);
  const logIn = (password: string) => app.login.login(app.LoginType.ACCOUNT, { username: 'name', password });
  for (let times = 0; times < 3; times++) {
    logIn('wrong');
    await app.until(() => app.tips.length);
    const { message, submit } = app.tips.shift()!;
    submit();
    expect([message, app.login.authNode!.active, app.road]).toEqual(['账号或密码错误', true, []]);
  }
  logIn('secret');
  await app.until(() => app.road.length);
  expect(app.road[0]).toBe('login 100 known 1.22');
});

test('a bundle that does not load is asked for again', async () => {
  const app = await open();
  const { Res } = app.importers;
  app.importers.Res = () => Promise.reject(new Error('no connection'));
  await app.until(() => app.tips.length);
  expect(app.road.length).toBe(3);
  app.importers.Res = Res;
  app.tips[0]!.submit();
  await app.until(() => app.road.includes('Main'));
});

test.each([
  ['android', 'a prompt', true, 0, 1],
  ['android', 'a prompt', false, 1, 1],
  ['android', 'no prompt', true, 0, 0],
  ['iphone', 'a prompt', true, 0, 0],
])('on %s, whose host has %s, an update that must be: %s', async (platform, prompt, must, logins, prompts) => {
  vi.stubGlobal('gamePlatform', platform);
  const opened = vi.fn();
  vi.stubGlobal('open', opened);
  const updateApp = vi.fn();
  server.update = { app: { versionCode: 30, des: '' }, url: 'https://store.test/', must };
  const host = prompt === 'a prompt' ? { ...knownPlayer, updateApp } : knownPlayer;
  const app = await open({ host, config: online });
  await app.until(() => app.tips.length || updateApp.mock.calls.length);
  await app.run(1);
  expect([server.dataOf('User/login').length, updateApp.mock.calls.length]).toEqual([logins, prompts]);
  if (prompts) return;
  app.tips[0]!.submit();
  expect([opened.mock.calls[0]![0], app.tips.length]).toEqual(['https://store.test/', 2]);
});

test('an app with a manifest looks for the version that the server names, and logs in when nothing comes of it', async () => {
  const files = await new FileServer().start();
  server.update = { clientVersion: '1.0.7' };
  vi.stubGlobal('location', { href: 'https://app.test/index.html' });
  const manifest = JSON.stringify({ version: '1.0.6.45', assets: {} });
  const app = await open({
    manifest,
    host: knownPlayer,
    config: { ...online, remoteUrl: `${files.url}/` },
  });
  await app.until(() => app.road.length);
  expect(files.asked).toEqual(['/hotupdate/v1_0_7/version.manifest']);
  expect(app.AppModel.instance).toMatchObject({ clientVersion: '1.0.6', clientCode: 45 });
  expect(server.dataOf('user/checkUpdate')[0]).toMatchObject({ clientCode: 45 });
  await files.stop();
});

test('where the player is to choose, nothing starts before they agree, and a dismissed login can be tried again', async () => {
  const userInfoButton = { onTap: vi.fn(), show: vi.fn(), hide: vi.fn(), destroy: vi.fn() };
  const authorize = vi.fn();
  const host = { authorize, createUserInfoButton: () => userInfoButton };
  const app = await open({ host, config: online, furnish: addPanel });
  await app.until(() => app.login.authNode?.active);
  const { login, engine } = app;
  expect(login.getUserInfoButton()).toEqual({ left: 275, top: 667, width: 200, height: 80 });

  login.onBtnWx();
  expect(authorize).not.toHaveBeenCalled();
  login.agreeToggle!.isChecked = true;
  login.onBtnWx();
  expect([authorize.mock.calls.length, login.authNode!.active]).toEqual([1, false]);
  for (let frame = 0; frame < 60; frame++) engine.loop.step();
  expect([login.authNode!.active, userInfoButton.show.mock.calls.length]).toEqual([true, 2]);

  userInfoButton.onTap.mock.calls[0]![0]({ errCode: 0, openId: 'abc', channel: 'tv' });
  await app.until(() => app.road.length);
  expect(server.accounts[0]).toMatchObject({ guest: 'tv_abc' });
  expect(login.authNode!.active).toBe(false);
});

test('a host that stumbles over all that it is told, and makes no ads, keeps nobody out', async () => {
  const stumble = () => {
    throw new Error('unknown event');
  };
  const notices = { onEvent: stumble, loginEvent: stumble, putBuglyUserData: stumble, gameLoadResult: stumble };
  const ads = { createRewardedVideoAd: stumble, createInterstitialAd: stumble };
  const log = { getRealtimeLogManager: () => ({ debug: stumble, info: stumble, warn: stumble, error: stumble }) };
  const reported = vi.spyOn(console, 'error').mockImplementation(() => {});
  server.configuration = { adStrategy: { normal: { interstitial: null } } };
  const app = await open({
    host: { ...knownPlayer, ...notices, ...ads, ...log },
    config: online,
  });
  await app.until(() => app.road.includes('Main'));
  expect([app.tips, reported.mock.calls.length > 0]).toEqual([[], true]);
});

test('a host that repeats itself, and logins tapped side by side, lead into the game once', async () => {
  const [policy, loaded] = [vi.fn<Vq['onPolicyResult']>(), vi.fn<Vq['onAppLoadResult']>()];
  const authorize = vi.fn<Vq['login']>();
  const host = { onPolicyResult: policy, onAppLoadResult: loaded, login: authorize };
  const app = await open({ host, config: online, furnish: addPanel });
  await app.until(() => policy.mock.calls.length);
  const accept = policy.mock.calls[0]![0];
  for (const accepted of [false, true, true]) accept(accepted);
  await app.until(() => app.login.authNode?.active);
  app.login.agreeToggle!.isChecked = true;
  app.login.onVQLogin();
  app.login.onVQLogin();
  await vi.waitFor(() => expect(authorize).toHaveBeenCalledTimes(2));
  for (const [options] of authorize.mock.calls) options!.success!({ code: 'device' });
  await app.until(() => loaded.mock.calls.length);
  const enter = loaded.mock.calls[0]![0];
  enter();
  enter();
  await app.until(() => app.road.includes('Main'));
  accept(true);
  enter();
  await app.run(10);
  expect(app.road.filter(step => /login|ENTER_GAME/.test(step))).toEqual(['login 100 new 1.22', 'ENTER_GAME']);
});
