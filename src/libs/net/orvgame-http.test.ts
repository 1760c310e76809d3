import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { LaunchOptions } from '../facade/types.ts';
import { SecondServer } from '../testing/second-server.ts';
import { startApp } from '../testing/start-app.ts';
import { until } from '../testing/until.ts';

let server: SecondServer;
beforeEach(async () => {
  vi.stubGlobal('gamePlatform', 'douyin');
  server = await new SecondServer().start();
});
afterEach(async () => {
  vi.unstubAllGlobals();
  await server.stop();
});

async function start(launch: LaunchOptions = {}, gid = 'game') {
  const app = await startApp({
    host: { login: options => options!.success!({ code: 'code' }), getLaunchOptionsSync: () => launch },
    config: { gid, secondHttpUrl: server.url },
  });
  return app.OrvgameHttp.instance;
}

test('without a game id nothing is sent', async () => {
  const http = await start({}, '');
  await http.login();
  await http.checkVideoReport(true);
  expect(server.count).toBe(0);
});

test('a login reports the launch and a return on the next day', async () => {
  const day = 86_400;
  server.loginInfo = { user_id: 7, channel: 'toutiao', add_time: 100 * day, update_time: 101 * day };
  const http = await start({ scene: 1001, query: { clickid: 'click', promotionid: 'ad' } });
  expect(await http.login()).toEqual(server.loginInfo);
  const reports = () => server.dataOf('attribution/dyReport');
  await until(() => reports().length === 2);
  expect(server.dataOf('game/login')[0]).toEqual({
    code: 'code',
    scene: 1001,
    gid: 'game',
    v: '1.0.0',
    version: '1.0.0',
  });
  expect(
    reports()
      .map(({ event_type }) => event_type)
      .sort(),
  ).toEqual(['active', 'next_day_open']);
  expect(reports()[0]).toMatchObject({
    uid: 7,
    channel: 'toutiao',
    click_id: 'click',
    ad_id: 'ad',
    creative_id: '',
    os: 2,
  });
  expect(JSON.parse(server.stored.channelData!)).toEqual({
    channel: '',
    query: { clickid: 'click', promotionid: 'ad' },
  });
});

test('values live in one record, once it has been read, or each under its own key', async () => {
  const http = await start();
  await http.login();
  await expect(http.setUserData(['coins'], [5])).rejects.toEqual({ errCode: -1, errMsg: '尚未获取数据' });
  Object.assign(server.stored, { base: '{"level":2}', other: '1' });
  expect(await http.getUserData()).toEqual({ base: { level: 2 }, game: { other: '1' } });
  await http.setUserData(['coins'], [5]);
  await http.setUserData(['a', 'b'], [1, { c: 2 }], true);
  expect(server.stored).toEqual({ base: '{"level":2,"coins":5}', other: '1', a: '1', b: '{"c":2}' });
});

test('a refusal is told by its code, and no login code is logged', async () => {
  const log = vi.spyOn(console, 'error').mockImplementation(() => {});
  const http = await start();
  const { RLog } = await import('../log/index.ts');
  RLog.init();
  await http.login();
  await expect(http.req('game/nothing', { code: 'secret' })).rejects.toEqual({
    errCode: 404,
    errMsg: '没有 game/nothing',
  });
  expect(JSON.stringify(log.mock.calls)).not.toContain('secret');
  log.mockRestore();
});
