/** The road that players walk inside a host app, as a real picture. */
import type { Browser, Page } from 'playwright-core';
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { GameServer } from '#libs/testing/game-server';
import { launchBrowser } from '#tools/play-page';
import { buildMiniGame } from './build.ts';
import { openMiniGame, serveHost } from './phone.ts';

vi.setConfig({ testTimeout: 240_000, hookTimeout: 300_000 });

const server = new GameServer();
let browser: Browser;
let host: Awaited<ReturnType<typeof serveHost>>;

beforeAll(async () => {
  [host, browser] = await Promise.all([buildMiniGame().then(serveHost), launchBrowser(), server.start()]);
});
afterAll(() => Promise.all([browser?.close(), server.stop(), host?.close()]));

const newPhone = () => browser.newContext({ viewport: { width: 375, height: 667 }, hasTouch: true, isMobile: true });

interface Found {
  x: number;
  y: number;
  width: number;
  height: number;
  shown: boolean;
}

const ask = <Answer>(page: Page, name: string, ...values: unknown[]): Promise<Answer> =>
  page.evaluate(([name, values]) => window.ask('driver', name, ...values) as never, [name, values] as const);
const run = (page: Page, seconds: number) => ask(page, 'run', seconds);
const recordOf = (page: Page) => page.evaluate(() => window.ask('world', 'playerRecord') as Promise<string>);

async function until(page: Page, isSo: () => Promise<boolean>): Promise<void> {
  while (!(await isSo())) await run(page, 0.2);
}
const isShown = async (page: Page, screen: string) =>
  (await ask<string[] | undefined>(page, 'screens'))?.includes(screen);

async function untilHome(page: Page): Promise<void> {
  await vi.waitFor(async () => expect(await isShown(page, 'home')).toBeDefined(), 60_000);
  await until(page, async () => !!(await isShown(page, 'home')));
  await run(page, 1);
}

async function tap(page: Page, path: string): Promise<void> {
  const found = await ask<Found | null>(page, 'find', path);
  if (!found?.shown) throw new Error(`${path} is not shown; open are ${await ask(page, 'screens')}`);
  await page.touchscreen.tap(found.x + found.width / 2, found.y + found.height / 2);
  await run(page, 1.5);
}

async function enter(page: Page, button: string, screen: string): Promise<void> {
  await tap(page, button);
  await until(page, async () => !!(await isShown(page, screen)));
  await run(page, 1);
}

async function openFirstLevel(page: Page): Promise<void> {
  await untilHome(page);
  await enter(page, 'btn_start', 'levelTypeSelect');
  await enter(page, 'mode_1', 'levelGame');
}

test('the first level is won with a hint for a video, and the next one opens; all of it outlives the app', async () => {
  const phone = await newPhone();
  const start = { url: host.url, gameServer: server.url };
  const page = await openMiniGame(phone, start);
  await openFirstLevel(page);
  await enter(page, 'btn_ts', 'levelTip');
  await tap(page, 'levelTip/btn_close');
  for (const thing of [1, 2, 4, 5, 6, 7, 8, 9, 10, 11]) await tap(page, `clickParentRoot/${thing}`);
  const [remote, set] = [await ask<Found>(page, 'find', 'yaokongqqi'), await ask<Found>(page, 'find', 'tvRect')];
  await page.mouse.move(remote.x + remote.width / 2, remote.y + remote.height / 2);
  await page.mouse.down();
  await page.mouse.move(set.x + set.width / 2, set.y + set.height / 2, { steps: 5 });
  await page.mouse.up();
  await run(page, 0.5);
  await tap(page, 'tvRect');
  await enter(page, 'chuanglianNode', 'levelWin2');
  await tap(page, 'btn_next');
  await until(page, async () => !!(await ask<Found | null>(page, 'find', 'level_fault_qgdds'))?.shown);
  expect(await ask(page, 'errors')).toEqual([]);
  expect(await page.evaluate(() => window.notices)).toEqual([]);

  await page.evaluate(() => window.ask('phone', 'leave'));
  const record = await recordOf(page);
  await page.close();
  const later = await openMiniGame(phone, start);
  await untilHome(later);
  expect(JSON.parse(await recordOf(later))).toEqual(JSON.parse(record));
  await phone.close();
});

test('a phone whose graphics chip knows only the first WebGL plays', async () => {
  const phone = await newPhone();
  const page = await openMiniGame(phone, { url: host.url, gameServer: server.url, hasNewWebGl: false });
  await openFirstLevel(page);
  expect(await ask(page, 'errors')).toEqual([]);
  await phone.close();
});
