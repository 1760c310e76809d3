/** The road that every player walks, by touches alone, through the bundles that the game ships. */
import { afterEach, expect, test, vi } from 'vitest';
import { type App, restart, startApp } from './app.ts';

// The first start compiles the bundles that have changed.
vi.setConfig({ testTimeout: 120_000 });

let app: App;

afterEach(() => expect(app.errors).toEqual([]));

const stamina = () => Number(app.textOf('lab_vit'));
const found = () => app.textOf('foundCount');
const secondsLeft = () => Number(app.textOf('lab_time'));

async function openFirstLevel(): Promise<void> {
  if (app.isShown('levelMgr')) return app.press('levelMgr', 'btn_cell_1');
  await app.press('home', 'btn_start');
  await app.press('levelTypeSelect', 'mode_1');
}

/** Everything that is wrong in the flat. */
async function findAll(): Promise<void> {
  for (const thing of [1, 2, 4, 5, 6, 7, 8, 9, 10, 11]) {
    await app.tap(`clickParentRoot/${thing}`);
    await app.run(1);
  }
  expect(found()).toBe('已找到 10/12');
  await app.drag('yaokongqqi', 'tvRect');
  await app.run(0.5);
  await app.tap('tvRect');
  await app.run(1);
  await app.tap('chuanglianNode');
  await app.run(6);
}

test('a newcomer wins the first level and goes on; all of it is there after a restart', async () => {
  app = await startApp();
  const full = stamina();
  await openFirstLevel();
  await findAll();
  expect([found(), app.isShown('levelWin2')]).toEqual(['已找到 12/12', true]);
  await app.press('levelWin2', 'btn_next');
  const hasNext = app.G_ConfigData.levelList(1).level!.length > 1;
  expect([app.isShown('levelWin2'), app.isShown(hasNext ? 'levelGame' : 'levelMgr')]).toEqual([false, true]);

  app = await restart(app);
  expect(stamina()).toBe(full - (hasNext ? 2 : 1));
  expect(app.G_Playinfo.passLevelCount(1)).toBe(1);
});

test('a level is lost by the clock, which wrong taps speed up, and played again', async () => {
  app = await startApp();
  await openFirstLevel();
  const wall = app.get('node_fault_bg').toWorld({ x: 105, y: 70 });
  // The first one only puts away the words that lie there.
  for (let taps = 0; taps < 51; taps++) await app.tap(wall);
  expect(secondsLeft()).toBeLessThan(50);
  await app.run(50);
  expect(app.isShown('levelTime')).toBe(true);

  // More time costs a video, and a video that was not watched brings none.
  for (const end of ['closed', 'missing'] as const) {
    app.video = end;
    await app.press('levelTime', 'btn_video');
    expect(app.isShown('levelTime')).toBe(true);
  }
  app.video = 'watched';
  await app.press('levelTime', 'btn_video');
  expect([app.isShown('levelTime'), secondsLeft()]).toEqual([false, 59]);
  await app.run(60);
  await app.press('levelTime', 'btn_close');
  expect(app.isShown('levelLost2')).toBe(true);
  await app.press('levelLost2', 'btn_tz');
  expect([app.isShown('levelLost2'), found(), secondsLeft()]).toEqual([false, '已找到 0/12', 300]);
});

test('a hint costs a video, stops the clock while it is read, and can be read again', async () => {
  app = await startApp();
  await openFirstLevel();
  app.video = 'closed';
  await app.press('levelGame', 'btn_ts');
  expect(app.isShown('levelTip')).toBe(false);
  app.video = 'watched';
  await app.press('levelGame', 'btn_ts');
  expect(app.textOf('lab_ts')).toContain('遥控器');
  const left = secondsLeft();
  await app.run(30);
  await app.press('levelTip', 'btn_close');
  expect(left - secondsLeft()).toBeLessThan(3);

  app.video = 'missing';
  await app.press('levelGame', 'btn_ts');
  expect(app.isShown('levelTip')).toBe(true);
});

test('no interstitial takes seconds from a level', async () => {
  app = await startApp();
  await openFirstLevel();
  app.video = 'silent';
  const { GameLogic } = await import('#services');
  const left = secondsLeft();
  GameLogic.showInsert(3);
  await app.run(20);
  expect(left - secondsLeft()).toBeLessThan(2);
  await app.run(20);
  expect(left - secondsLeft()).toBeGreaterThan(5);
});

test('without stamina no level opens until a video or time brings some', async () => {
  app = await startApp();
  const full = stamina();
  for (let levels = 0; levels < full; levels++) {
    await openFirstLevel();
    await app.press('levelGame', 'btn_close');
    await app.press('levelHint', 'btn_qr');
  }
  await openFirstLevel();
  expect([app.isShown('vitGetEndless'), app.isShown('levelGame')]).toEqual([true, false]);
  await app.press('vitGetEndless', 'btn_video');
  await app.press('gain', 'btn_close');
  await openFirstLevel();
  expect(app.isShown('levelGame')).toBe(true);

  app = await restart(app, 3600);
  expect(stamina()).toBe(full);
});
