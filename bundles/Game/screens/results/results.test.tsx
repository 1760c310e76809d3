import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { G, G_Playinfo, GameData, property } from '#core';
import { Node, register } from '#engine';
import { errors, get, run, tap, tapBoth } from '#engine/play';
import { levelBase } from '#game';
import { isShown, openLevelAt, startGame, textOf, toasts } from '#game/testing';
import levelMgr from '../selection/levelMgr.tsx';
import unlockTip from '../selection/unlockTip.tsx';
import levelLost2 from './levelLost2.tsx';
import levelWin2 from './levelWin2.tsx';
import { RankRow } from './rank-row.ts';

class Plain extends levelBase {}
register({ Plain });
const prefab = (
  <Node name="plain">
    <Plain />
  </Node>
);

beforeEach(async () => {
  await startGame({ level_one: { prefab }, level_two: { prefab } }, { levelMgr, levelWin2, levelLost2, unlockTip });
  errors.length = 0;
});

afterEach(() => {
  vi.restoreAllMocks();
  expect(errors).toEqual([]);
});

const video = (errCode: number) =>
  vi.spyOn(G.pf.platform, 'playVideo').mockResolvedValue({ errCode, errTip: '没有看完' });

test('a win shows the ranking and leads to the next level', async () => {
  const screen = await openLevelAt(1);
  screen.gameWin(0);
  await run(1);
  expect([isShown('unlockTip'), isShown('levelWin2')]).toEqual([false, true]);
  expect([textOf('lab_lv'), get('btn_gou').active]).toEqual(['第  1  关', false]);
  await run(4);
  const rows = get('node_layout')
    .getComponentsInChildren(RankRow)
    .filter(row => row.node.active);
  const ranks = rows.sort((one, other) => other.node.y - one.node.y).map(row => Number(row.rank.text));
  expect(ranks).toEqual([ranks[0], ranks[0]! + 1, ranks[0]! + 2]);
  expect(ranks).toContain(G_Playinfo.getData(property.level_rank));

  await tap('btn_next');
  await run(0.5);
  expect([isShown('levelWin2'), GameData.curLevelIndex]).toEqual([false, 2]);
});

test.each([
  ['btn_close', 'btn_next', 0, 'levelMgr'],
  ['btn_next', 'btn_close', 1, 'levelGame'],
])('of two thumbs on %s and %s only the first one leads on', async (first, second, points, leadsTo) => {
  const screen = await openLevelAt(1);
  screen.gameWin(0);
  await run(5);
  const before = G_Playinfo.getData(property.cur_vit);
  await tapBoth(`levelWin2/${first}`, `levelWin2/${second}`);
  await run(2);
  expect([before - G_Playinfo.getData(property.cur_vit), isShown('levelWin2'), isShown(leadsTo)]).toEqual([
    points,
    false,
    true,
  ]);
});

test('without stamina the result stays behind the refill popup', async () => {
  const screen = await openLevelAt(1);
  G_Playinfo.setData(property.cur_vit, 0);
  screen.gameLose();
  await run(1);
  await tap('btn_tz');
  await run(0.5);
  expect([isShown('vitGetEndless'), isShown('levelLost2')]).toEqual([true, true]);
  G_Playinfo.setData(property.cur_vit, 1);
  G.viewMsg.hideView('vitGetEndless');
  await run(1);
  await tap('btn_tz');
  await run(0.5);
  expect([isShown('levelLost2'), screen.isTimePaused()]).toEqual([false, false]);
});

test('in spot the difference a video on the way brings hints, until the player has refused it three times', async () => {
  await openLevelAt(1);
  GameData.curLevelType = 5;
  G.configData.setConfig('level', []);
  G_Playinfo.getData(property.obj_level)[10000] = { curLevelIndex: 2 };
  const open = async () => {
    await G.viewMsg.showView('levelWin2', { isfinish: true });
    await run(1);
    return get('node_gou').active;
  };
  expect([await open(), textOf('lab_gift')]).toEqual([true, '看视频领提示道具']);
  video(1);
  await tap('btn_next');
  expect([toasts.at(-1), G_Playinfo.getData(property.curDiff_tip)]).toEqual(['没有看完', 0]);
  video(0);
  await tap('btn_next');
  expect([...toasts.slice(-2), G_Playinfo.getData(property.curDiff_tip)]).toEqual([
    '获得[提示]道具 x2',
    '已经是最后一关啦！',
    2,
  ]);

  for (let refusals = 0; refusals < 3; refusals++) {
    await G.viewMsg.hideView('levelWin2');
    expect(await open()).toBe(true);
    // Tick and untick: one showing counts once.
    for (let taps = 0; taps < 3; taps++) await tap('btn_gou');
  }
  await G.viewMsg.hideView('levelWin2');
  expect(await open()).toBe(false);
});

test('in water sort the video brings undos, as it says', async () => {
  const screen = await openLevelAt(1);
  vi.spyOn(screen, 'nextLevel').mockReturnValue();
  GameData.curLevelType = 6;
  G.configData.setConfig('waterLevel', { info: { initBack: 1, initPipe: 1, videoBack: 5 }, colors: [], level: [] });
  G_Playinfo.getData(property.obj_level)[10001] = { curLevelIndex: 2 };
  await G.viewMsg.showView('levelWin2', { isfinish: true });
  await run(1);
  expect(textOf('lab_gift')).toBe('看视频领后退次数');
  video(0);
  await tap('btn_next');
  expect([toasts[0], G_Playinfo.getData(property.cur_back)]).toEqual(['获得[后退]次数 x5', 5]);
});

test('a mode that the win has opened says so before the result', async () => {
  GameData.curLevelType = 1;
  const screen = await openLevelAt(1);
  GameData.soonToUnlock = [2];
  screen.gameWin(0);
  await run(1);
  expect([textOf('unlockTip/lab_tip'), isShown('levelWin2')]).toEqual(['累计完成10关时自动解锁!', false]);
  await tap('btn_jx');
  await run(1);
  expect(isShown('levelWin2')).toBe(true);
});
