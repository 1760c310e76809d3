/** A player with one phone and a game server that fails at random: no start ends nowhere, and no progress is lost. */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { MemoryStore } from '#engine/storage';
import { GameServer } from '#libs/testing/game-server';
import { startApp } from '#libs/testing/start-app';
import { until } from '#libs/testing/until';

const STARTS = 8;
const EXPIRED = '账号登录过期，请重新登录';
const account = { uid: 1, adId: {} };
const manifest = { pages: [], prefabPages: {}, frames: {}, sounds: {}, soundPacks: [], skeletons: {} };
const bundle = (content: object) => async () => ({ manifest, prefabs: {}, data: {}, ...content });

let server: GameServer;
/** Of each request, in parts of one. */
let failures = 0;
let requests = 0;

beforeEach(async () => {
  for (const level of ['debug', 'error'] as const) vi.spyOn(console, level).mockImplementation(() => {});
  vi.stubGlobal('gamePlatform', 'android');
  const { fetch } = globalThis;
  vi.stubGlobal('fetch', (...request: Parameters<typeof fetch>) => {
    requests += 1;
    return fetch(...request).finally(() => {
      requests -= 1;
    });
  });
  server = await new GameServer().start();
});
afterEach(async () => {
  await server.stop();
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
  const login = ({ success }: { success?(result: { code: string }): void } = {}) => success?.({ code: 'phone' });
  const config = { forbiddenNetWork: false, mixedLogin: true, httpUrl: server.url };
  const app = await startApp({ device, host: { login }, config });
  const engine = await import('#engine');
  const [{ PlayerRecord }, { property }] = [await import('./player-record.ts'), await import('./properties.ts')];
  const Main = { type: engine.Node, props: { name: 'Main' }, children: [] };
  engine.bundles.provide({
    VQC: bundle({ data: { 'config/vq_local_data': account } }),
    main: bundle({ prefabs: { 'scene/Main': Main } }),
  });
  const record = new PlayerRecord();
  const tips: [message: string, submit: () => void][] = [];
  app.EventManager.instance.on(app.AppEvent.SHOW_TIP, (...tip: (typeof tips)[0]) => tips.push(tip));
  let isOpen = false;
  class Login extends app.LoadSceneBase {
    override gameSceneName = 'Main';
    override needAuth = false;
    override userLoginRes(): void {}
    override gameConfigRes(): void {}
    override userDataRes(data: Record<string, unknown>): void {
      record.initData(data);
    }
    override loadComplete(): void {
      isOpen = true;
    }
  }
  const content = new engine.Node();
  content.addChild(new engine.Node('Canvas')).addComponent(Login);
  engine.director.runScene('Login', content);
  const pass = () => {
    if (!requests) engine.clock.advance(500);
    engine.loop.step();
  };
  return {
    /** False when the player has to start the game anew. */
    async open(): Promise<boolean> {
      for (;;) {
        await until(() => isOpen || tips.length, pass);
        if (isOpen) return true;
        const [message, submit] = tips.shift()!;
        if (message === EXPIRED) return false;
        failures /= 2;
        submit();
      }
    },
    level: () => record.getData(property.cur_tip),
    async playOn(): Promise<void> {
      record.changeData(property.cur_tip, 1);
      record.save(property.cur_tip);
      engine.clock.advance(60_000);
      await until(
        () => !requests,
        () => engine.loop.step(),
      );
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
