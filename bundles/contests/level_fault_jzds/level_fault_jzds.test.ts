import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { Efun } from '#core';
import { errors, get, run, tap, until } from '#engine/play';
import { isLost, isWon, playLevel } from '#game/testing';
import { playAlong, played, press } from '../../levelCom/script/rhythm/testing.ts';
import { cfg } from './chart.ts';
import prefab from './prefab/level_fault_jzds.tsx';

beforeEach(async () => {
  await playLevel(prefab);
});
afterEach(() => expect(errors).toEqual([]));

const drum = () => 'btnSelect';
const own = (kind: number) => `btnSelect1/btn${kind}`;
const secondStage = () => until(() => played().nanDu === 'NAN_DU_2' && played().isStart);

test('who taps in time gets through both stages, also past a tap on the wrong sign, and wins', async () => {
  await tap('btnStar');
  await playAlong(cfg, drum);
  expect(played().guanDianTT).toEqual(cfg.map(() => 1));
  await secondStage();
  await until(() => played().time > 4.6);
  await press(own(3));
  expect(played().count).toBe(0);
  await playAlong(cfg, own);
  expect(played().guanDianTT).toEqual(cfg.map(() => 1));
  await until(() => get('over').isActive);
  expect([1, 2, 3].map(left => get(`praise_${left}`).isActive)).toEqual([false, false, true]);
  await tap('again');
  await until(isWon);
});

test.each([
  [-0.21, []],
  [-0.18, [3]],
  [-0.1, [2]],
  [-0.05, [1]],
  [0.05, [1]],
])('a tap %d s beside the beat gives %j', async (late, grades) => {
  await tap('btnStar');
  await playAlong(cfg.slice(0, 1), drum, late);
  expect(played().guanDianTT).toEqual(grades);
});

test('who does not tap loses a fish for each note, and the game with the third', async () => {
  await tap('btnStar');
  await until(() => played().count === 2);
  expect([1, 2, 3].map(fish => get(`fish_${fish}`).isActive)).toEqual([true, false, false]);
  await until(() => get('over').isActive);
  await tap('again');
  await until(isLost);
  expect(isWon()).toBe(false);
});

test('after a video the first stage plays itself; a refused one changes nothing', async () => {
  const video = vi.spyOn(Efun, 'playVideo').mockResolvedValueOnce({ errCode: 1, errTip: '没看完' });
  await tap('ziDongBtn');
  await run(0.5);
  expect(played().isZiDong).toBe(false);
  video.mockResolvedValueOnce({ errCode: 0, errTip: '' });
  await tap('ziDongBtn');
  await tap('btnStar');
  await secondStage();
  expect([played().xinCount, played().isZiDong]).toEqual([3, false]);
  video.mockRestore();
});

test('under a popup the song stands still, and waits a moment for the player afterwards', async () => {
  await tap('btnStar');
  await run(2);
  const { time } = played();
  played().passTimeEnvet();
  await run(3);
  played().recoverTimeEvent();
  await run(0.9);
  expect(played().time).toBe(time);
  await run(0.5);
  expect(played().time).toBeGreaterThan(time);
});
