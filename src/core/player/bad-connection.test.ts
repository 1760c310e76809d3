/** A player with one phone and a game server that fails at random: no start ends nowhere, and no progress is lost. */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { MemoryStore } from '#engine/storage';
import { Connection } from '#libs/testing/connection';
import { GameServer } from '#libs/testing/game-server';
import { knownPlayer, mixed, openLogin } from '#libs/testing/open-login';

const STARTS = 8;
const EXPIRED = '账号登录过期，请重新登录';

let server: GameServer;
let connection: Connection;
/** Of each request, in parts of one. */
let failures = 0;

beforeEach(() => {
  for (const level of ['debug', 'error'] as const) vi.spyOn(console, level).mockImplementation(() => {});
  vi.stubGlobal('gamePlatform', 'android');
  server = new GameServer();
  connection = new Connection(server);
});
afterEach(() => {
  vi.unstubAllGlobals();
  vi.restoreAllMocks();
});

function answerAtRandom(chance: () => number): void {
  const answer = server.answer.bind(server);
  vi.spyOn(server, 'answer').mockImplementation((route, body) => {
    if (chance() < 0.05) return { code: 10011, msg: '已在别处登录' };
    if (chance() < failures) return chance() < 0.5 ? 'no answer' : { code: 500 };
    return answer(route, body);
  });
}

async function start(device: MemoryStore) {
  const app = await openLogin({ connection, device, host: knownPlayer, config: mixed });
  const [{ PlayerRecord }, { property }] = [await import('./player-record.ts'), await import('./properties.ts')];
  const record = new PlayerRecord();
  app.login.userDataRes = data => record.initData(data);
  return {
    /** False when the player has to start the game anew. */
    async open(): Promise<boolean> {
      for (;;) {
        await app.until(() => app.road.includes('Main') || app.tips.length);
        if (app.road.includes('Main')) return true;
        const { message, submit } = app.tips.shift()!;
        if (message === EXPIRED) return false;
        failures /= 2;
        submit();
      }
    },
    level: () => record.getData(property.cur_tip),
    async playOn(): Promise<void> {
      record.changeData(property.cur_tip, 1);
      record.save(property.cur_tip);
      await app.run(61);
      record.changeData(property.cur_tip, 1);
      record.save(property.cur_tip);
    },
  };
}

test.each([1, 2, 3, 4, 5, 6])('player %i', async seed => {
  const { seededRandom } = await import('#engine/random');
  const chance = seededRandom(seed);
  answerAtRandom(chance);
  const device = new MemoryStore();
  let level = 0;
  for (let times = 0; times < STARTS; times++) {
    failures = [0, 0.3, 0.6, 1][Math.floor(chance() * 4)]!;
    const app = await start(device);
    if (!(await app.open())) continue;
    expect(app.level()).toBe(level);
    await app.playOn();
    level += 2;
  }
  expect(level).toBeGreaterThan(STARTS);
});
