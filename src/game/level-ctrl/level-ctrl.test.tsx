import { beforeEach, expect, test, vi } from 'vitest';
import { G, G_Playinfo, G_Res, GameData, property } from '#core';
import { clock, Node, register } from '#engine';
import { Bundle } from '#engine/assets/bundle';
import { errors, run } from '#engine/play';
import { levelBase, levelController, levelCtrl, levelScreen, mode, placeBundle } from '#game';
import { isShown, openLevelAt, startGame, toasts } from '#game/testing';

class Plain extends levelBase {}
register({ Plain });

const plain = (
  <Node name="plain">
    <Plain />
  </Node>
);

/** Where pairs of pictures are from. */
const places = ['one', 'two', 'three'];

beforeEach(async () => {
  const names = ['level_a', 'level_b', 'level_c', 'level_d', ...places.map(placeBundle)];
  await startGame(Object.fromEntries(names.map(name => [name, { prefab: plain }])));
  Object.assign(GameData.constInfo, { maxVit: '10', vitRecoveryTime: '300' });
  GameData.curLevelType = 1;
});

const stamina = () => G_Playinfo.getData(property.cur_vit);
const isHere = (name: string) => G_Res.loadBundle(name) === true;

test('each opening costs a point, and without one the refill opens until time has brought some', async () => {
  G_Playinfo.setData(property.cur_vit, 1);
  G_Playinfo.setData(property.time_vit, clock.now());
  await openLevelAt(1);
  expect(stamina()).toBe(0);
  levelController().retryLevel();
  await run(1);
  expect([isShown('vitGetEndless'), stamina()]).toEqual([true, 0]);
  clock.advance(3 * 3_600_000);
  await openLevelAt(2);
  expect([levelScreen().getConfig().levelId, stamina()]).toEqual(['level_b', 9]);

  GameData.constInfo.offVit = '1';
  await openLevelAt(3);
  expect([levelScreen().getConfig().levelId, stamina()]).toEqual(['level_c', 9]);
});

test.each([
  ['level', 'level_gone'],
  ['screen', 'level_a'],
])('a %s that does not load says so and costs nothing, not even the wait for the next point', async (what, levelId) => {
  const begin = clock.now() - 100_000;
  G_Playinfo.setData(property.cur_vit, 5);
  G_Playinfo.setData(property.time_vit, begin);
  if (what === 'screen') vi.spyOn(G.viewMsg, 'loadView').mockResolvedValue(null);
  await levelController().showLevel({ id: 9, levelId, name: '', title: '' }, 1);
  vi.restoreAllMocks();
  expect([toasts, stamina(), G_Playinfo.getData(property.time_vit)]).toEqual([['喔唷~加载失败，请重试'], 5, begin]);
  errors.length = 0;
});

test('the three levels opened last stay in memory', async () => {
  for (const index of [1, 2, 1, 3, 4]) await openLevelAt(index);
  expect(['level_a', 'level_b', 'level_c', 'level_d'].map(isHere)).toEqual([true, false, true, true]);
});

test('spot the difference, chosen as a mode, takes no level’s place in memory, and keeps its own', async () => {
  G.configData.setConfig(
    'level',
    places.map(place => ({ levelId: 'level_d', title: '', place })),
  );
  const kept = () => ['level_a', 'level_b', 'level_c', 'level_d'].map(isHere);
  for (const index of [1, 2, 3]) await openLevelAt(index);
  levelController().selectGameType(mode.difference);
  await run(1);
  expect(kept()).toEqual([true, true, true, true]);

  GameData.cachNum = 1;
  for (const place of ['two', 'three']) {
    levelController().nextLevel();
    await run(1);
    expect([isHere('level_d'), isHere(placeBundle(place)), levelScreen().level]).toEqual([
      true,
      true,
      expect.anything(),
    ]);
  }
  expect(isHere(placeBundle('two'))).toBe(false);
});

test.each([
  [2, 3, [2]],
  [mode.difference, 1, [10000]],
])('of modes %i and %i, chosen by two thumbs, one is played', async (first, second, played) => {
  G.configData.setConfig('levelCfg_2', { level: [2] });
  G.configData.setConfig('levelCfg_3', { level: [3, 4] });
  G.configData.setConfig('level', [{ levelId: 'level_a', title: '' }]);
  for (const type of [first, second]) levelController().selectGameType(type);
  await run(1);
  levelScreen().gameWin();
  await run(2);
  expect([GameData.curLevelType, Object.keys(G_Playinfo.getData(property.obj_level)).map(Number)]).toEqual([
    first,
    played,
  ]);
});

test('a mode goes on with the level farthest down its list, which is there before it is asked for', async () => {
  expect(levelController().getFinallyUnLockLevel(1).finallyIndex).toBe(0);
  levelController().unlockLevel(3);
  expect(levelController().getFinallyUnLockLevel(1)).toMatchObject({ cfg: { levelId: 'level_c' }, finallyIndex: 2 });
  levelController().preloadSoonEnterLevel(1);
  await run(1);
  expect(['level_a', 'level_b', 'level_c'].map(isHere)).toEqual([false, false, true]);
  levelController().randomUnlockLevel();
  expect([toasts, Object.keys(G_Playinfo.getData(property.obj_level))]).toEqual([
    ['解锁关卡:level_b'],
    ['1', '2', '3'],
  ]);
});

test.each([1, 5])('gifts open the levels of a list one after the other, also to who plays mode %i', type => {
  GameData.curLevelType = type;
  G.configData.setConfig('levelCfg_1', { level: [2, 3] });
  G.configData.setConfig('levelCfg_2', { level: [4] });
  for (let gift = 1; gift <= 3; gift++) levelController().randomUnlockLevel();
  expect(toasts).toEqual(['解锁关卡:level_b', '解锁关卡:level_c']);
});

test('closed modes refuse, and the last pair of pictures can be played again', async () => {
  G.configData.get('ConfigLevelType')[4]!.isOpen = 0;
  expect(levelController().selectGameType(5)).toBe(false);
  expect(toasts).toEqual(['敬请期待']);
  const pair = { levelId: 'level_a', title: '' };
  G.configData.setConfig('level', [pair, { ...pair, title: '找到5处' }]);
  G_Playinfo.getData(property.obj_level)[10000] = { curLevelIndex: 3 };
  GameData.curLevelType = 5;
  await levelController().selectDiffType();
  await run(1);
  expect(levelScreen().getConfig().title).toBe('找到5处');
  expect(errors).toEqual([]);
});

test('a scene keeps its pictures, though a level was expected as it opened', async () => {
  const rest = vi.spyOn(Bundle.prototype, 'rest');
  levelController().preloadSoonEnterLevel(1);
  levelCtrl.enterScene = async () => !!(await G_Res.loadBundle('level_b'));
  GameData.curLevelType = mode.hiddenObject;
  await levelController().showLevel({ id: 1001 }, 1);
  await run(1);
  expect(rest).not.toHaveBeenCalled();
});
