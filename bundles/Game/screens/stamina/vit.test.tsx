import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { Event_key, G, G_Playinfo, GameData, property } from '#core';
import { clock } from '#engine';
import { errors, get, run, tap } from '#engine/play';
import { isShown, startGame, textOf, toasts } from '#game/testing';
import gain from '../rewards/gain.tsx';
import { staminaBar } from './vit.ts';
import vit from './vit.tsx';
import vitGet from './vitGet.tsx';
import vitGetEndless from './vitGetEndless.tsx';

beforeEach(async () => {
  await startGame({}, { vit, vitGet, vitGetEndless, gain });
  Object.assign(GameData.constInfo, { maxVit: '10', vitRecoveryTime: '300' });
  errors.length = 0;
});
afterEach(() => {
  vi.restoreAllMocks();
  expect(errors).toEqual([]);
});

const bar = () => [textOf('lab_vit'), textOf('lab_vit_downT')];
const watched = () => vi.spyOn(G.pf.platform, 'playVideo').mockResolvedValue({ errCode: 0, errTip: '' });

function setStamina(points: number, secondsAgo: number): void {
  G_Playinfo.setData(property.cur_vit, points);
  G_Playinfo.setData(property.time_vit, clock.now() - secondsAgo * 1000);
}

test.each([
  ['spent just now', 9, 0, ['9', '04:59']],
  ['a point later, on the way to the next', 7, 400, ['8', '03:19']],
  ['long enough for all that is missing', 7, 901, ['10', '已满']],
  ['more than comes by itself', 13, 0, ['13', '已满']],
  ['spent before the clock was set back', 7, -86_400, ['7', '04:59']],
])('stamina %s', (_, points, secondsAgo, shown) => {
  setStamina(points, secondsAgo);
  staminaBar()!.show();
  expect(bar()).toEqual(shown);
});

test('a point comes when its time is over, and the next one needs its full time', async () => {
  setStamina(2, 297);
  staminaBar()!.show();
  await run(4);
  expect(bar()).toEqual(['3', expect.stringMatching(/^04:5/)]);
});

test('a tap that was meant for what stood there before asks for nothing', async () => {
  staminaBar()!.show();
  await tap('btn_add_vit');
  await run(1);
  expect(isShown('vitGetEndless')).toBe(false);
  await tap('btn_add_vit');
  await run(1);
  expect(isShown('vitGetEndless')).toBe(true);
});

test('two videos give a point each, the third makes stamina endless', async () => {
  setStamina(1, 0);
  staminaBar()!.show();
  await run(0.5);
  watched();
  await tap('btn_add_vit');
  await run(1);
  for (const count of ['1/3', '2/3']) {
    await tap('btn_video');
    await run(1);
    expect([textOf('lab_video_count'), isShown('gain')]).toEqual([count, true]);
    await tap(get('gain').find('btn_close')!);
    await run(1);
  }
  await tap('btn_video');
  await run(1);
  expect([toasts.at(-1), isShown('vitGetEndless'), textOf('lab_vit')]).toEqual(['无限体力已激活', false, '3']);
  expect([get('node_endless').isActive, get('lab_vit').isActive]).toEqual([true, false]);

  await tap('btn_add_vit');
  await run(1);
  expect(isShown('vitGet')).toBe(true);
  await tap(get('vitGet').find('btn_video')!);
  await run(1);
  expect([isShown('vitGet'), textOf('lab_vit')]).toEqual([false, '8']);
});

test('at midnight the videos count anew, also where they are just offered', async () => {
  G_Playinfo.setData(property.cur_endlessvit_video_count, 2);
  await G.viewMsg.showView('vitGetEndless', 2);
  await run(1);
  expect(textOf('lab_video_count')).toBe('2/3');
  clock.advance(86_400_000);
  await run(2);
  expect(textOf('lab_video_count')).toBe('0/3');
});

test('switched off, endless stamina gives way to a few points', async () => {
  GameData.constInfo.offEndlessVit = '0';
  await G.viewMsg.showView('vitGetEndless');
  await run(1);
  expect([isShown('vitGetEndless'), isShown('vitGet')]).toEqual([false, true]);
});

test('hints show as they change, also behind a level', () => {
  G_Playinfo.setData(property.cur_tip, 7);
  G.event.emit(Event_key.update_tip);
  expect(textOf('lab_hint')).toBe('7');
  staminaBar()!.hide();
  G_Playinfo.setData(property.cur_tip, 6);
  staminaBar()!.show();
  expect(textOf('lab_hint')).toBe('6');
});
