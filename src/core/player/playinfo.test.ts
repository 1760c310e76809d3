import { beforeEach, expect, test, vi } from 'vitest';
import { clock, MemoryStore, seedRandom, storage } from '#engine';
import { ReportManager } from '#libs';
import { loadTables } from '../testing/load-tables.ts';
import { Playinfo } from './playinfo.ts';
import { property } from './properties.ts';

const DAY = 86_400_000;
const ids = [1, 2, 3, 4, 5, 6];
let player: Playinfo;

beforeEach(async () => {
  seedRandom(1);
  clock.freeze(1_800_000_000_000);
  storage.use(new MemoryStore());
  await loadTables({
    ConfigFightLevel: ids.map(id => ({ id, levelId: `level_${id}`, name: '', title: '' })),
    levelCfg_1: { level: ids },
  });
  player = new Playinfo();
  player.initData();
  Object.assign(player.getData(property.obj_level), { 1: { finish: 1 }, 2: {} });
});

test.each([
  ['the last video', 0],
  ['the clock was set back', 900 * DAY],
])('a mode locks its levels again a day after %s', (_since, ahead) => {
  player.setUnlockLevelVideoCount(1, 3);
  player.setUnlockLevelVideoTime(1, clock.now() + ahead);
  player.updateUnlockAllLevelTime();
  clock.advance(DAY);
  player.updateUnlockAllLevelTime();
  expect(player.getUnlockLevelVideoCount(1)).toBe(3);
  clock.advance(1);
  player.updateUnlockAllLevelTime();
  expect([player.getUnlockLevelVideoCount(1), player.getUnlockLevelVideoTime(1)]).toEqual([0, 0]);
});

test('the first twelve levels of modes 1 to 7 are watched', () => {
  const report = vi.spyOn(ReportManager.instance, 'reportEvent');
  for (const [index, mode] of [
    [12, 7],
    [13, 1],
    [1, 0],
    [1, 11],
  ] as const)
    player.add12LevelVideoCount(index, mode);
  expect(report).toHaveBeenCalledTimes(1);
  expect(player.getData(property.obj_video_12Level_counts)[7]![11]).toBe(1);

  player.changge12LevelState(1, 1, 2, true);
  player.changge12LevelState(1, 1, 2, true);
  expect(report).toHaveBeenCalledTimes(2);
  expect(report).toHaveBeenLastCalledWith('rvLevelState12_1', expect.stringContaining('{"0":2,'), true);
});

test('four cards: new levels in their order, filled up with offered ones, which come first', () => {
  player.addOneOutThreeOldLevel(2, 1);
  player.addOneOutThreeOldLevel(77, 1);
  expect(player.getOneOutThreeLevel(1, 1)).toEqual([3, 4, 5, 6]);
  expect(player.getData(property.arr_one_out_three_old_level1)).toEqual([2]);
  expect(player.getOneOutThreeLevel(1, 1, true)).toEqual([2, 3, 4, 5]);
  expect(player.getOneOutThreeLevel(0, 1, false, true)).toEqual([2, 3, 4, 5]);

  for (const id of [3, 4]) player.addOneOutThreeOldLevel(id, 1);
  const deal = player.getOneOutThreeLevel(3, 1);
  expect(deal.slice(2)).toEqual([5, 6]);
  expect(new Set([2, 3, 4, ...deal]).size).toBe(5);
});

test('passes count over all modes, puzzles by their progress', () => {
  Object.assign(player.getData(property.obj_level), { 10000: { curLevelIndex: 5 }, 10001: { curLevelIndex: 1 } });
  expect([player.getPassLevelNum(), player.passLevelCount(1), player.passLevelCount(2)]).toEqual([5, 1, 0]);
});
