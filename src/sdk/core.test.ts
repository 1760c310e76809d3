import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { startOn } from './testing/start.ts';

beforeEach(() => {
  vi.useFakeTimers({ now: 1_700_000_000_123 });
});
afterEach(() => {
  vi.useRealTimers();
});

type Started = Awaited<ReturnType<typeof startOn>>;

/** The one answer to a request. */
async function answerTo({ answers, run }: Started, ask: () => void): Promise<unknown[]> {
  const before = answers.length;
  ask();
  await run(1);
  expect(answers).toHaveLength(before + 1);
  return answers.at(-1)!;
}

const base64 = (text: string): string => Buffer.from(text).toString('base64');

describe('the services of the publisher', () => {
  it('answer each request under its action', async () => {
    const started = await startOn('wx');
    const { sdk } = started;
    sdk.core.setUserDataUrl('https://users.example');
    sdk.setGameSystemUrl('https://accounts.example');
    const answer = (ask: () => void) => answerTo(started, ask);
    const reported = (action: string, payload: string) => ['ReportUserDataCallBack', action, 'true', base64(payload)];
    expect(await answer(() => sdk.core.reportUserData('me', '{}'))).toEqual(reported('update', '{"code":200}'));
    expect(await answer(() => sdk.core.getUserData('me'))).toEqual(reported('getinfo', '{"level":3}'));
    expect(await answer(() => sdk.core.getMailConfig())).toEqual(reported('mail', '[]'));
    expect(await answer(() => sdk.core.getBlackConfig())).toEqual(reported('black', '[]'));
    expect(await answer(() => sdk.setSubscribe('t', '1'))).toEqual(reported('subscribe', '{"code":200}'));
    expect(await answer(() => sdk.gameSystemLogin(1, 2, 3, ''))).toEqual(reported('login', '{"code":200}'));
    expect(await answer(() => sdk.gameSystemQuery('L'))).toEqual(reported('login', '{"code":200}'));
    expect(await answer(() => sdk.gameSystemReport('L', 1, 2, 3, ''))).toEqual(reported('report', '{"code":200}'));
    expect(await answer(() => sdk.core.useCDKey('GIFT'))).toEqual(['CDKeyCallBack', '200', '100', '成功']);
    expect(await answer(() => sdk.core.useCDKey('no'))).toEqual(['CDKeyCallBack', '501', '0', '兑换码无效']);
    expect(atob(String((await answer(() => sdk.core.getServerTime()))[1]))).toMatch(/^17000000\d+$/);
    expect(await answer(() => sdk.core.getMiniPushConfig())).toEqual([
      'PushConfigCallBack',
      expect.stringContaining('late'),
    ]);
  });

  it('answer a request that does not get through, too', async () => {
    const started = await startOn('wx', { send: () => Promise.reject(new Error('offline')) });
    const { sdk } = started;
    const answer = (ask: () => void) => answerTo(started, ask);
    expect([
      await answer(() => sdk.core.initGameConfig(1)),
      await answer(() => sdk.core.getUserData('me')),
      await answer(() => sdk.gameSystemQuery('L')),
      await answer(() => sdk.core.useCDKey('GIFT')),
      await answer(() => sdk.core.getServerTime()),
      await answer(() => sdk.core.getMiniPushConfig()),
      await answer(() => sdk.setUserInteractiveStorage('[]')),
    ]).toEqual([
      ['GetGameConfigCallBack', '1'],
      ['ReportUserDataCallBack', 'getinfo', 'false', base64('fail')],
      ['ReportUserDataCallBack', 'login', 'false', expect.any(String)],
      ['CDKeyCallBack', '404', '0', '网络问题'],
      ['DataCallBack', base64('0')],
      ['PushConfigCallBack', '""'],
      ['InteractiveCallBack', `set#-1#${base64('null')}`],
    ]);
  });

  it('have the parameters ready when the game hears of them, and keep the last good ones', async () => {
    const started = await startOn('qg');
    const { sdk, publisher } = started;
    const early = await startOn('wx', { isStarted: false });
    expect(await answerTo(early, () => early.sdk.core.initGameConfig(1))).toEqual(['GetGameConfigCallBack', '1']);
    publisher.parameters = { tzcp: '30', off: 0, number: 7 };
    expect(await answerTo(started, () => sdk.core.initGameConfig(1))).toEqual(['GetGameConfigCallBack', '0']);
    publisher.replies.set('/game_config/v4', { code: '200', data: {} });
    expect(await answerTo(started, () => sdk.core.initGameConfig(1))).toEqual(['GetGameConfigCallBack', '1']);
    expect(['tzcp', 'off', 'number', 'none'].map(sdk.core.getConfigValue)).toEqual(['30', '', 7, '']);
    const { record } = publisher.requests.filter(({ path }) => path === '/game_config/v4').at(-1)!;
    expect(record).toMatchObject({
      channel: 'all',
      versionName: 'all',
      ver: 'v1',
      timestamp: expect.stringMatching(/000$/),
    });
  });
});

describe('accounts', () => {
  it('tell the server what it takes, in its order', async () => {
    const { sdk, publisher, run } = await startOn('wx');
    sdk.setGameSystemUrl('https://accounts.example');
    sdk.gameSystemLogin(1, 2, 3, 'items');
    sdk.gameSystemReport('L', 1, 2, 3, 'items');
    await run(1);
    const [login, report] = publisher.requests.slice(-2).map(({ record }) => Object.keys(record).join(' '));
    expect([login, report]).toEqual([
      'cmd loginId pwd email userName lv level gold accountType itemList wxid wxname wxhead model sysVer brand netType ' +
        'lsn pid appid aid idfa timestamp sign',
      'cmd loginId lv level gold itemList pid appid timestamp sign',
    ]);
  });

  it('lie at other paths on the servers of others', async () => {
    const { sdk, answers, run } = await startOn('tt');
    sdk.setGameSystemUrl('https://publisher.example/games');
    const own = sdk.data.gameSysLoginUrl;
    sdk.setGameSystemUrl('https://else.example');
    expect([own, sdk.data.gameSysReportUrl]).toEqual([
      'https://publisher.example/games/rkwx/game/login',
      'https://else.example/rkwx/game/report/v2',
    ]);
    sdk.data.openid = '';
    sdk.gameSystemLogin(1, 2, 3, '');
    await run(1);
    expect(answers).toEqual([]);
  });
});

describe('interactive storage', () => {
  const status = async (started: Started, ask: () => void) => String((await answerTo(started, ask))[1]).slice(0, 9);

  it('is read and written in a valid session, with one more try after an expired one', async () => {
    for (const isSessionValid of [true, false]) {
      const started = await startOn('wx', { isSessionValid });
      const { sdk, publisher } = started;
      const write = () => sdk.setUserInteractiveStorage('[{"key":"a","value":"1"}]');
      expect(await status(started, () => sdk.getUserInteractiveStorage('["a"]'))).toBe('decode#1#');
      expect(await status(started, write)).toMatch('set#1#');
      publisher.replies.set('/wx/setStorage', { code: 401 });
      const before = publisher.requests.length;
      expect(await status(started, write)).toMatch('set#0#');
      const writes = publisher.requests.slice(before).filter(({ path }) => path === '/wx/setStorage');
      expect(writes).toHaveLength(2);
      publisher.replies.set('/wx/getStorage', { code: 5 });
      expect(await status(started, () => sdk.getUserInteractiveStorage('["a"]'))).toBe('decode#0#');
    }
  });

  it('is written by one host alone, and read by nobody there', async () => {
    const started = await startOn('tt');
    expect(await status(started, () => started.sdk.getUserInteractiveStorage(''))).toBe('decode#0#');
    expect(await status(started, () => started.sdk.setUserInteractiveStorage('[]'))).toMatch('set#1#');
  });
});

describe('shares', () => {
  it('are worded by the publisher, and dressed for the host', async () => {
    for (const key of ['wx', 'tt'] as const) {
      const { sdk, host, publisher, run } = await startOn(key);
      sdk.core.shareAppMessage('level');
      sdk.core.onShareAppMessage('level');
      await run(1);
      const [share, menu] = host.calls
        .filter(([name]) => name.includes('hareAppMessage'))
        .map(([, argument]) => argument);
      const expected = {
        query: 'from=share',
        imageUrlId: '7',
        ...(key === 'tt' && { templateId: '7', extra: undefined }),
      };
      expect(share).toMatchObject(expected);
      expect((menu as () => unknown)()).toMatchObject(expected);
      await run(1);
      expect(publisher.records.filter(({ type }) => type === 'share')).toHaveLength(2);
    }
  });

  it('lead to other games, and say where the player came from', async () => {
    const { sdk, host, answers, run } = await startOn('wx');
    const jump = (query: string) => {
      sdk.callFunc('navigateToMiniProgram', 'event', 'place', 'app', query, {}, 'release', '');
      return host.calls.at(-1)![1] as { path: string };
    };
    expect(jump('').path).toMatch(/^\/pages\/index\.html\?channel=ht&source_appid=project&click_time=\d+000$/);
    expect(jump('?a=1').path).toMatch(/^\/pages\/index\.html\?a=1&channel=ht&/);
    expect(jump('')).not.toHaveProperty('shortLink');
    await run(1);
    expect(answers[0]).toEqual(['NavigateToMiniProgramCallBack', 'success#{}']);
  });
});
