/** The road of a start when the game server is not as it should be: it ends in the game, and nothing is lost. */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { MemoryStore } from '#engine';
import { Connection } from '../testing/connection.ts';
import { GameServer } from '../testing/game-server.ts';
import { knownPlayer, mixed, online, openLogin } from '../testing/open-login.ts';

let server: GameServer;
let connection: Connection;
let device: MemoryStore;

beforeEach(() => {
  for (const level of ['debug', 'error'] as const) vi.spyOn(console, level).mockImplementation(() => {});
  vi.stubGlobal('gamePlatform', 'android');
  server = new GameServer();
  connection = new Connection(server);
  device = new MemoryStore();
});
afterEach(() => {
  vi.unstubAllGlobals();
  vi.restoreAllMocks();
});

const open = (config = mixed) => openLogin({ connection, device, config, host: knownPlayer });

/** Starts the game, and tells with which login and at which level the player comes in. */
async function enter() {
  const app = await open();
  const dataArrived = vi.spyOn(app.login, 'userDataRes');
  await app.until(() => app.road.includes('Main') || app.tips.length);
  expect(app.tips).toEqual([]);
  const { userData } = dataArrived.mock.lastCall![0];
  return {
    login: app.road[0],
    level: userData?.level,
    async reach(level: number): Promise<void> {
      app.VQHttp.instance.saveUserData('userData', { level });
      await app.run(61);
    },
  };
}

/** As the server is asked for this the next time. */
const when = (route: string, change: () => void) => () => {
  const answer = server.answer.bind(server);
  const spy = vi.spyOn(server, 'answer').mockImplementation((asked, body) => {
    if (asked === route) {
      spy.mockRestore();
      change();
    }
    return answer(asked, body);
  });
};

const setConnection = (state: Partial<Connection>) => () => void Object.assign(connection, state);
const goes = setConnection({ isThere: false });

const inAccount = 'login 100 known 1.22';
const alone = 'login 1 known 0.22';

test.each<[string, () => void, string]>([
  ['is gone', goes, alone],
  ['never answers', setConnection({ delay: () => Number.POSITIVE_INFINITY }), alone],
  ['is slow', setConnection({ delay: () => 1000 }), inAccount],
  ['is too slow', setConnection({ delay: () => 2000 }), alone],
  ['goes after the login', when('User/login', goes), inAccount],
  ['goes after the configuration', when('User/getConfig', goes), inAccount],
  ['has ended the login', () => Object.assign(server.accounts[0]!, { loginToken: 'other' }), inAccount],
  ['knows nobody who asks for updates', () => server.refuse(10008), inAccount],
])('when the server %s, the player goes on where they were, and so at the next start', async (_what, fail, login) => {
  await (await enter()).reach(5);
  fail();
  const bad = await enter();
  expect([bad.login, bad.level]).toEqual([login, 5]);
  await bad.reach(6);
  setConnection({ isThere: true, delay: () => 0 })();
  const good = await enter();
  expect([good.login, good.level]).toEqual([inAccount, 6]);
});

test('a server that comes back in the middle is asked again', async () => {
  connection.isThere = false;
  const app = await open(online);
  await app.until(() => app.tips.length);
  connection.isThere = true;
  app.tips[0]!.submit();
  await app.until(() => app.road.includes('Main'));
});

test('a new player is one, also when the answer that says so comes too late', async () => {
  let logins = 0;
  connection.delay = route => (route === 'User/login' && !logins++ ? 2000 : 0);
  const app = await open();
  await app.until(() => app.road.includes('Main'));
  expect([app.road[0], app.LoginModel.instance.isNew]).toEqual([inAccount, true]);
});

test.each(['user/checkUpdate', 'User/login', 'User/getConfig', 'User/getGameData'])(
  'a device that the server refuses at %s is told so for as long as the player looks',
  async route => {
    when(route, () => server.refuse(10023, '设备异常'))();
    const app = await open();
    const restart = vi.spyOn(app.vq, 'restartGame').mockReturnValue();
    await app.until(() => app.tips.length);
    app.tips[0]!.submit();
    expect([app.tips[0]!.message, restart.mock.calls.length]).toEqual(['设备异常', 1]);
  },
);
