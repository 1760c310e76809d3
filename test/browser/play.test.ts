/** What only a real page can show: touches, frames, windows, and storage that outlives a crash. */
import type { Page } from 'playwright-core';
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { crash, drag, enter, find, run, ServedGame, tap } from './game.ts';

vi.setConfig({ testTimeout: 240_000, hookTimeout: 300_000 });

let game: ServedGame;
let page: Page;

beforeAll(async () => {
  game = await ServedGame.open();
  page = await game.start(await game.newPhone());
});
afterAll(() => game?.close());

test('a touch shows in the next frame, and what it opens too', async () => {
  // The first time its pictures are fetched.
  await enter(page, 'btn_more', 'levelTypeSelect');
  await enter(page, 'levelTypeSelect/btn_close', 'home');
  await page.evaluate(() => {
    const frames: number[] = [];
    const countUntil = (isSo: () => boolean, passed = 1) =>
      requestAnimationFrame(() => (isSo() ? frames.push(passed) : countUntil(isSo, passed + 1)));
    const place = () => JSON.stringify(window.driver!.find('btn_more'));
    const before = place();
    addEventListener('pointerdown', () => countUntil(() => place() !== before), { once: true });
    addEventListener('pointerup', () => countUntil(() => window.driver!.screens().includes('levelTypeSelect')), {
      once: true,
    });
    Object.assign(window, { frames });
  });
  const frames = (count: number) =>
    page.waitForFunction(count => {
      const { frames } = window as never as { frames: number[] };
      return frames.length === count && frames;
    }, count);
  const { x, y, width, height } = (await find(page, 'btn_more'))!;
  await page.mouse.move(x + width / 2, y + height / 2);
  await page.mouse.down();
  await frames(1);
  await page.mouse.up();
  // On a display with 60 frames a second, one of them brings no update.
  expect(Math.max(...((await (await frames(2)).jsonValue()) as number[]))).toBeLessThanOrEqual(2);
  await run(page, 1);
  await tap(page, 'levelTypeSelect/btn_close');
});

test('the first level is won by touches, and the road goes on', async () => {
  await enter(page, 'btn_start', 'levelTypeSelect');
  await enter(page, 'mode_1', 'levelGame');
  // What an open level needs until its result comes while it is played.
  await page.waitForFunction(() => !window.driver!.isFetching());
  await page.context().setOffline(true);
  for (const thing of [1, 2, 4, 5, 6, 7, 8, 9, 10, 11]) await tap(page, `clickParentRoot/${thing}`);
  await drag(page, 'yaokongqqi', 'tvRect');
  await tap(page, 'tvRect');
  await enter(page, 'chuanglianNode', 'levelWin2');
  await page.context().setOffline(false);
  await run(page, 1);
  await tap(page, 'btn_next');
  await page.waitForFunction(() => !window.driver!.screens().includes('levelWin2'));

  await page.evaluate(() => window.driver!.open('level_fault_qgdgm'));
  await run(page, 1);
  expect(await find(page, 'level_fault_qgdgm')).toMatchObject({ shown: true });
  expect(await find(page, 'levelWin2/btn_next')).toMatchObject({ shown: false });
  expect(await find(page, 'nothing')).toBeNull();
  expect(await page.evaluate(() => window.driver!.errors)).toEqual([]);
});

test('the game fits every window, and touches still hit', async () => {
  await enter(page, 'levelGame/btn_close', 'levelHint');
  await enter(page, 'levelHint/btn_qr', 'levelMgr');
  await enter(page, 'levelMgr/btn_close', 'home');
  for (const [width, height] of [
    [360, 640],
    [360, 840],
    [768, 1024],
    [1280, 800],
  ] as const) {
    await page.setViewportSize({ width, height });
    await page.evaluate(() => new Promise(done => requestAnimationFrame(() => requestAnimationFrame(done))));
    const { x, y, width: wide, height: high } = (await find(page, 'btn_start'))!;
    expect(Math.min(x, y, width - x - wide, height - y - high)).toBeGreaterThan(0);
    await enter(page, 'btn_more', 'levelTypeSelect');
    await enter(page, 'levelTypeSelect/btn_close', 'home');
  }
});

const LIVES = 3;

/** What a player taps who wants everything that there is. */
const wanted = [
  'btn_start mode_1 btn_cell_1 btn_ts btn_jump btn_video btn_add_vit btn_add_hint btn_next btn_tz btn_qr btn_close',
  'clickParentRoot/1 clickParentRoot/5 clickParentRoot/8',
].flatMap(names => names.split(' '));

/** All but the seconds until the next gift: they run on and are kept now and then. */
const got = (record: string) => ({ ...JSON.parse(record), time_online_vit_downT: 0 });

test('what the player has got is still there when the page dies at any moment', async () => {
  await page.close();
  const phone = await game.newToyPhone();
  let mortal = await game.start(phone);
  const untouched = await mortal.evaluate(() => window.playerRecord!());
  let state = 7;
  const chance = () => {
    state = (state * 48_271) % 0x7fffffff;
    return state / 0x7fffffff;
  };
  const records: string[] = [];
  for (let life = 0; life < LIVES; life++) {
    for (let taps = 4 + chance() * 12; taps > 0; taps--) {
      const boxes = await mortal.evaluate(names => names.map(name => window.driver!.find(name)), wanted);
      const shown = boxes.filter(box => box?.shown);
      const { x, y, width, height } = shown[Math.floor(chance() * shown.length)]!;
      await mortal.touchscreen.tap(x + width / 2, y + height / 2);
      await run(mortal, chance() * 1.5);
    }
    records.push(await crash(mortal));
    mortal = await game.start(phone);
    expect(got(await mortal.evaluate(() => window.playerRecord!()))).toEqual(got(records.at(-1)!));
  }
  expect(new Set([untouched, ...records]).size).toBeGreaterThan(LIVES / 2);
});
