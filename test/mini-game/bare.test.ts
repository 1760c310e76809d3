/**
 * The mini-game in a world that has nothing but the language and one global object of functions, where no code is made
 * from text: whatever else the game reaches for is missed here.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { readFile } from 'node:fs/promises';
import { createContext, Script } from 'node:vm';
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { GameServer } from '#libs/testing/game-server';
import { MOST_IN_FIRST, packageSizes } from '#tools/mini-game/sizes';
import type { Driver } from '../../src/driver.ts';
import { Publisher } from '../../src/sdk/testing/publisher.ts';
import { makeCanvas } from './blind-canvas.ts';
import { APP_KEY, buildMiniGame, FILES, GAME_SERVER, PUBLISHER } from './build.ts';
import { createHost, type World } from './host.ts';

// The hooks get five minutes because `beforeAll` builds the whole game; a test starts a game that
// is already built.
vi.setConfig({ testTimeout: 60_000, hookTimeout: 300_000 });

let folder: string;
const server = new GameServer();
beforeAll(async () => {
  [folder] = await Promise.all([buildMiniGame(), server.start()]);
});
afterAll(() => server.stop());

/**
 * A Node buffer may be a view into a larger block of memory, so handing out its `buffer` could add
 * foreign bytes. With offset 8 and length 4, only bytes 8 to 11 are copied.
 */
const toBuffer = ({ buffer, byteOffset, length }: Uint8Array): ArrayBuffer =>
  buffer.slice(byteOffset, byteOffset + length) as ArrayBuffer;

/**
 * The start of the address decides who answers: the built folder, a publisher in this process, or
 * the game server under the address it really listens on. A file that is not there rejects, so the
 * host reports a failure and not a status.
 */
async function fetchAnywhere(url: string, options: { body?: string }): ReturnType<World['fetch']> {
  if (url.startsWith(FILES)) {
    return { status: 200, content: toBuffer(await readFile(`${folder}/files${url.slice(FILES.length)}`)) };
  }
  if (url.startsWith(PUBLISHER)) {
    // Each request gets a new publisher, so nothing is remembered from one to the next.
    const reply = JSON.stringify(new Publisher(APP_KEY).answer(url, options.body));
    return { status: 200, content: toBuffer(new TextEncoder().encode(reply)) };
  }
  const answer = await fetch(url.replace(GAME_SERVER, server.url), options);
  return { status: answer.status, content: await answer.arrayBuffer() };
}

/** Starts the game on a host that is known by these names, and lacks something perhaps. */
function start(names = ['wx'], changes: object = {}) {
  // Each start has its own storage and lists, so no game finds the progress or the notices of
  // another.
  const kept = new Map<string, string>();
  const notices: string[] = [];
  const said: unknown[][] = [];
  const say = (...values: unknown[]) => void said.push(values);
  // `context` is declared further down, which works because no script runs before it exists. Being
  // async, a script that throws becomes a rejection, which `loadSubpackage` turns into its `fail`.
  const run = async (path: string) => {
    new Script(readFileSync(`${folder}/game/${path}`, 'utf8'), { filename: path }).runInContext(context);
  };
  const { host, ...phone } = createHost({
    screen: { width: 375, height: 667 },
    makeCanvas,
    // No picture is decoded. `onload` is looked up when the timer fires, so the game may set it
    // after `src`.
    makeImage: () => {
      const image = { width: 1, height: 1, onload() {} };
      return Object.defineProperty(image, 'src', { set: () => void setTimeout(() => image.onload()) });
    },
    read: async path => toBuffer(await readFile(`${folder}/game/${path}`)),
    run,
    fetch: fetchAnywhere,
    store: { get: key => kept.get(key), set: (key, text) => void kept.set(key, text), keys: () => [...kept.keys()] },
    video: async () => 'watched',
    notice: text => notices.push(text),
  });
  // This object becomes the global one of the scripts, so a `driver` that they make global can be
  // read from it. `changes` is spread last: a member given as undefined hides the host's own.
  // `console.error` stays the real one and is not gathered in `said`.
  const world: Record<string, unknown> & { driver?: Driver } = {
    ...Object.fromEntries(names.map(name => [name, { ...host, ...changes }])),
    console: { ...console, log: say, info: say, debug: say, warn: say },
    setTimeout,
    clearTimeout,
    requestAnimationFrame: (draw: (time: number) => void) => setTimeout(() => draw(Date.now()), 16),
  };
  // Without code generation, `eval` and `new Function` throw in this context, and WebAssembly
  // cannot be compiled.
  const context = createContext(world, { codeGeneration: { strings: false, wasm: false } });
  void run('game.js');
  return { ...phone, notices, said, driver: () => world.driver! };
}

async function untilReady({ driver }: ReturnType<typeof start>): Promise<void> {
  let isReady = false;
  await vi.waitFor(() => expect(driver()).toBeDefined(), 20_000);
  // The flag lets the loop look between steps whether `ready` has come, while the game keeps being
  // run forward.
  void driver().ready.then(() => {
    isReady = true;
  });
  while (!isReady) await driver().run(0.2);
  // Screens take no touch as they come.
  await driver().run(1);
}

test('the first package is as small as hosts want it', () => {
  const { first } = packageSizes(folder);
  // The lower bound keeps a nearly empty build from passing as a small one.
  expect(first).toBeGreaterThan(1e6);
  expect(first).toBeLessThan(MOST_IN_FIRST);
});

test('the page of ready components is not for players', () => {
  const scripts = readdirSync(folder, { recursive: true, encoding: 'utf8' }).filter(file => file.endsWith('.js'));
  const holding = (text: string) => scripts.filter(file => readFileSync(`${folder}/${file}`, 'utf8').includes(text));
  expect(holding('RadarChart')).toEqual([]);
  // This is the cross-check: names like this one can be found in the built scripts, so the empty
  // list above means that the component is absent.
  expect(holding('levelGame').length).toBeGreaterThan(0);
});

// The second host answers to both names, and `ttCode` is expected there: `tt` must win over `wx`.
test.each([
  [['wx'], 'wxMiniCode'],
  [['wx', 'tt'], 'ttCode'],
])('on %s the game starts, logs in and opens its first level by touches', async (names, code) => {
  const game = start(names);
  await untilReady(game);
  const { driver, touch } = game;
  const enter = async (button: string, screen: string) => {
    const { x, y, width, height } = driver().find(button)!;
    // The touch lands in the middle of the button: one at x 100 with width 50 is touched at 125.
    for (const kind of ['Start', 'End'] as const) touch(kind, x + width / 2, y + height / 2);
    await vi.waitFor(() => expect(driver().screens()).toContain(screen), 20_000);
    await driver().run(1);
  };
  await enter('btn_start', 'levelTypeSelect');
  await enter('mode_1', 'levelGame');
  expect([driver().errors, game.notices, game.said]).toEqual([[], [], []]);
  expect(game.sounds.length).toBeGreaterThan(0);
  // The server is shared by the tests, so the last account belongs to this game only while no
  // other game logs in. That holds because this table is not run concurrently.
  expect(server.accounts.at(-1)).toMatchObject({ [code]: 'login-code' });
});

const full = () => {
  throw new Error('setStorageSync:fail');
};

// These games can run side by side, as they share only the built folder and the server. The list
// of notices is compared whole, so a second notice fails the test too.
test.concurrent.each([
  ['storage', { setStorageSync: full }, '保存进度'],
  ['sound', { createInnerAudioContext: undefined }, '播放声音'],
  ['random numbers', { getRandomValues: undefined }, '不能登录'],
])('a host without %s is played on, and the player knows', async (_, changes, notice) => {
  const game = start(['wx'], changes);
  await untilReady(game);
  expect(game.driver().screens()).toContain('home');
  expect(game.notices).toEqual([expect.stringContaining(notice)]);
});
