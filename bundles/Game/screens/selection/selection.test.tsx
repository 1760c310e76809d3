import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { G, G_Playinfo, GameData, property } from '#core';
import { clock, Node, register, view } from '#engine';
import { errors, find, get, run, tap, tapBoth } from '#engine/play';
import { levelBase } from '#game';
import { isShown, startGame, textOf, toasts } from '#game/testing';
import levelLock from './levelLock.tsx';
import levelMgr from './levelMgr.tsx';
import levelTypeSelect from './levelTypeSelect.tsx';

class Quiet extends levelBase {}
register({ Quiet });
const prefab = (
  <Node name="quiet">
    <Quiet />
  </Node>
);

beforeEach(async () => {
  const levels = Array.from({ length: 13 }, (_, index) => [`level_${index + 1}`, { prefab }]);
  await startGame(Object.fromEntries(levels), { levelLock, levelMgr, levelTypeSelect });
  GameData.constInfo.skipChooseLevel = '0';
  await G.viewMsg.showView('levelTypeSelect');
  await run(0.5);
  errors.length = 0;
});

afterEach(() => {
  vi.restoreAllMocks();
  view.setFrame(750, 1334);
  expect(errors).toEqual([]);
});

const card = (mode: number) => get('node_content').children[mode - 1]!;
const locks = () => [1, 2, 3, 4, 5, 6].map(place => !!find(`node_lock_${place}`)?.isActive);
const watched = () => vi.spyOn(G.pf.platform, 'playVideo').mockResolvedValue({ errCode: 0, errTip: '' });

test('from the modes to a level', async () => {
  G.configData.get('ConfigLevelType')[1]!.isOpen = 0;
  await tap(card(2));
  expect([toasts.at(-1), isShown('levelTypeSelect')]).toEqual(['敬请期待', true]);
  await tap(card(1));
  await run(0.5);
  expect([isShown('levelTypeSelect'), isShown('levelMgr')]).toEqual([false, true]);
  expect(locks()).toEqual([false, true, true, true, true, true]);
  await tap('btn_cell_1');
  await run(0.5);
  expect([isShown('levelGame'), isShown('levelMgr')]).toEqual([true, false]);
});

test('pages of six, opened where the last level was', async () => {
  G_Playinfo.setData(property.curr_level, 8);
  await G.viewMsg.showView('levelMgr');
  await run(0.4);
  expect([textOf('lab_tip'), get('btn_last').active, get('btn_next').active]).toEqual(['2/3', true, true]);
  await tap('btn_next');
  await run(0.5);
  expect([textOf('lab_tip'), get('btn_next').active, textOf('lab_name_1')]).toEqual(['3/3', false, 'level_13']);
  expect(find('btn_cell_2')!.isActive).toBe(false);
});

test('where a host takes the upper edge, the title covers no level', async () => {
  view.setFrame(750, 1334, { top: 125, bottom: 0, left: 0, right: 0 });
  await G.viewMsg.showView('levelMgr');
  await run(0.4);
  expect(get('btn_cell_1').worldBox().top).toBeLessThan(get('levelMgr/title').worldBox().y);
});

test('the arrow beats while the level to play next lies behind it', async () => {
  const beats = async () => {
    await G.viewMsg.showView('levelMgr', { lastView: 'home' });
    await run(0.5);
    const { scale } = get('btn_next');
    void G.viewMsg.hideView('levelMgr');
    return scale > 1;
  };
  const [...ids] = G.configData.levelList(1).level!;
  const progress = G_Playinfo.getData(property.obj_level);
  for (const id of ids.slice(0, 6)) progress[id] = { id, finish: 1 };
  expect(await beats()).toBe(false);
  progress[ids[6]!] = { id: ids[6]! };
  expect(await beats()).toBe(true);
});

test('a level that was paid for is open, also for somebody who has closed the list meanwhile', async () => {
  await G.viewMsg.showView('levelMgr', { lastView: 'levelTypeSelect' });
  await run(0.4);
  watched();
  await tapBoth('btn_cell_3', 'levelMgr/btn_close');
  await run(1);
  expect([isShown('levelLock'), isShown('levelMgr')]).toEqual([true, false]);
  await tap('btn_video_once');
  await run(1);
  expect(Object.keys(G_Playinfo.getData(property.obj_level))).toEqual(['1', '3']);
});

test('a video opens one level, three open all of them for a day', async () => {
  await G.viewMsg.showView('levelMgr', { lastView: 'home' });
  await run(0.4);
  watched();
  await tap('btn_cell_3');
  await run(1);
  await tap('btn_video_once');
  await run(1);
  expect([toasts.at(-1), isShown('levelGame')]).toEqual(['解锁成功', false]);
  expect(locks()).toEqual([false, true, false, true, true, true]);

  await tap('btn_cell_2');
  await run(1);
  for (const count of ['1/3', '2/3', '3/3']) {
    expect(isShown('levelLock')).toBe(true);
    await tap('btn_video_all');
    expect(textOf('lab_video_count')).toBe(count);
  }
  await run(1);
  expect([isShown('levelLock'), locks().includes(true)]).toEqual([false, false]);

  clock.advance(86_400_001);
  G_Playinfo.updateUnlockAllLevelTime();
  expect(G_Playinfo.getUnlockLevelVideoCount(GameData.curLevelType)).toBe(0);
});
