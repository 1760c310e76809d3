import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { G, G_Playinfo, GameData, property } from '#core';
import { Node, register } from '#engine';
import { errors, run, tap } from '#engine/play';
import { levelBase, levelScreen } from '#game';
import { isShown, startGame, textOf } from '#game/testing';
import levelWin3 from '../results/levelWin3.tsx';
import levelEnter from './levelEnter.tsx';
import levelJump from './levelJump.tsx';
import unlockTip from './unlockTip.tsx';

class Plain extends levelBase {}
register({ Plain });
const prefab = (
  <Node name="plain">
    <Plain />
  </Node>
);

beforeEach(async () => {
  const levels = Array.from({ length: 6 }, (_, index) => [`level_${index + 1}`, { prefab }]);
  await startGame(Object.fromEntries(levels), { levelEnter, levelJump, levelWin3, unlockTip });
  const chooseCardSwitches = { oneIsOpen: '1', oneOldNum: 3 };
  G.configData.setConfig('chooseCardSwitches', { chooseCardSwitches });
  vi.spyOn(G.pf.platform, 'playVideo').mockResolvedValue({ errCode: 0, errTip: '' });
  errors.length = 0;
  G.viewMsg.levelCtrl.selectGameType(1, null);
  await run(1);
});
afterEach(() => {
  vi.restoreAllMocks();
  expect(errors).toEqual([]);
});

/** Numbers of the levels on the cards of the screen. */
const cards = (screen: string) => [1, 2, 3, 4].map(card => Number(textOf(`${screen}/lab_name_${card}`).slice(-1)));

test('a newcomer picks from two sets in turn; only the first change costs a video', async () => {
  expect(cards('levelEnter')).toEqual([1, 2, 3, 4]);
  await tap('btn_video_change');
  await tap('levelEnter/btn_cell_2');
  await run(3);
  expect([isShown('levelGame'), cards('levelEnter')]).toEqual([false, [5, 6, 1, 2]]);
  await tap('levelEnter/btn_change');
  await run(3);
  expect([cards('levelEnter'), vi.mocked(G.pf.platform.playVideo).mock.calls.length]).toEqual([[1, 2, 3, 4], 1]);

  await tap('levelEnter/btn_cell_3');
  await run(1);
  expect([isShown('levelEnter'), isShown('levelGame'), GameData.curSelectLevelId]).toEqual([false, true, 3]);
});

test('whoever leaves while the cards still fly has the new ones later', async () => {
  await tap('btn_video_change');
  await run(0.2);
  await G.viewMsg.hideView('levelEnter');
  await G.viewMsg.showView('levelEnter');
  await run(0.5);
  expect(cards('levelEnter')).toEqual([5, 6, 1, 2]);
});

test('a win brings four cards, of which one is the next level; whoever leaves finds the same ones again', async () => {
  await tap('levelEnter/btn_cell_1');
  await run(1);
  levelScreen().gameWin(0);
  await run(4);
  const offered = cards('levelWin3');
  expect([offered.includes(1), new Set(offered).size]).toEqual([false, 4]);
  await tap('levelWin3/btn_cell_4');
  await run(1);
  expect([isShown('levelWin3'), GameData.curSelectLevelId]).toEqual([false, offered[3]]);

  levelScreen().closeLevelGame('levelMgr');
  await run(1);
  const seen = cards('levelJump');
  await G.viewMsg.hideView('levelJump');
  await G.viewMsg.showView('levelJump', { isFrist: true });
  await run(0.5);
  expect([cards('levelJump'), G_Playinfo.getOneOutThreeSelectId(1)]).toEqual([seen, 0]);
  expect(G_Playinfo.getData(property.arr_one_out_three_old_level1)).toEqual(expect.arrayContaining(seen));
});

test('a pick opens again with its mode, unless this version of the game lacks the level', async () => {
  const choose = async (picked: number) => {
    G_Playinfo.changeOneOutThreeSelectId(1, picked);
    await G.viewMsg.hideView('levelEnter');
    G.viewMsg.levelCtrl.selectGameType(1, null);
    await run(2);
    return [isShown('levelEnter'), isShown('levelGame')];
  };
  expect([await choose(99_999), await choose(3)]).toEqual([
    [true, false],
    [false, true],
  ]);
});
