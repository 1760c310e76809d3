import { afterEach, beforeEach, expect, test } from 'vitest';
import { G } from '#core';
import { Label, ScrollView } from '#engine';
import { drag, errors, get, run, tap, until } from '#engine/play';
import { canTouch, isLost, isShown, isWon, playLevel, type ShippedLevel, secondsLost } from '#game/testing';
import type { LevelScreen } from '#kit';
import { lines, replies } from './lines.ts';
import prefab from './prefab/level_fault_gdsdbb.tsx';

let row: ShippedLevel;
let screen: LevelScreen;

beforeEach(async () => {
  ({ row, screen } = await playLevel(prefab));
  await run(lines.zhangda.seconds! + 0.1);
});

afterEach(() => expect(errors).toEqual([]));

const spot = (id: number) => get(`clickParentRoot/${id}`);
const isFound = (id: number) => spot(id).opacity === 255;
const found = () => get('foundCount').getComponent(Label)!.text;
const isLocked = () => screen.level!.isInputClosed;
const left = () => Math.round(screen.getTimeRange() * row.time);

const openGift = async () => {
  await drag('giftNode', 'thing_11');
  await run(0.4);
};

test('all twelve are found by touches alone; then the father is left behind, and that wins', async () => {
  await tap('legRect');
  await tap('openGuiZi');
  await openGift();
  for (const id of [1, 2, 3, 5, 6, 9, 11, 12]) await tap(spot(id));
  await tap('diaryNode');
  await tap('diaryNodeUI');
  await canTouch();
  for (const id of [4, 10]) {
    await tap(spot(id));
    expect(isFound(id)).toBe(false);
    await run(2.2);
    expect(isFound(id)).toBe(true);
    await canTouch();
  }
  expect(found()).toBe('已找到 11/12');
  await tap(spot(8));
  await run(0.1);
  expect(found()).toBe('已找到 12/12');

  const time = left();
  await run(replies[8]!.seconds! + 0.3);
  expect(get('blackAnimNode').isActive).toBe(false);
  expect(isLocked()).toBe(true);
  await run(1.6 + lines.dushu.seconds!);
  expect(isLocked()).toBe(false);
  const station = get('station');
  expect(station.isActive).toBe(true);
  expect(left()).toBe(time);

  await tap('renwuRect');
  await run(6.8);
  expect(station.isActive).toBe(false);
  expect(isWon()).toBe(false);
  await run(1.5);
  expect(isWon()).toBe(true);
});

test.each([
  [1, 'the trouser leg', () => tap('legRect')],
  [8, 'the wrapping', openGift],
  [12, 'the door of the locker', () => tap('openGuiZi')],
])('thing %i cannot be found behind %s', async (id, _cover, open) => {
  if (id !== 8) {
    // The tap that opens finds nothing.
    await open();
    expect(isFound(id)).toBe(false);
  } else {
    await tap(spot(id));
    expect(isFound(id)).toBe(false);
    await open();
  }
  await tap(spot(id));
  expect(isFound(id)).toBe(true);
});

test('the list scrolls from the fourth find on', async () => {
  const offset = () => get('scrollView').getComponent(ScrollView)!.offset.x;
  for (const id of [2, 3, 5]) await tap(spot(id));
  await run(0.2);
  expect(offset()).toBe(0);
  await tap(spot(6));
  await run(0.2);
  expect(offset()).toBeCloseTo(80);
});

test('the account book is read once, and found when it is closed', async () => {
  await tap(spot(7));
  expect(get('diaryNodeUI').isActive).toBe(true);
  expect(isFound(7)).toBe(false);
  await tap('diaryNodeUI');
  expect(isFound(7)).toBe(true);
  await canTouch();
  await tap(spot(7));
  expect(get('diaryNodeUI').isActive).toBe(false);
});

test('the tap that cuts his words short does nothing else', async () => {
  await tap(spot(10));
  await run(2.8);
  expect(get('room/talkNode').active).toBe(true);
  await tap(get('scene').toWorld({ x: 60, y: -450 }));
  await run(0.1);
  expect(get('room/talkNode').active).toBe(false);

  await tap(spot(4));
  await run(2.8);
  expect([isFound(4), isLocked()]).toEqual([true, true]);
  await tap(spot(9));
  await run(0.1);
  expect([isFound(9), isLocked()]).toEqual([false, false]);
  await tap(spot(9));

  await canTouch();
  await tap('diaryNode');
  await tap('diaryNodeUI');
  await run(0.7);
  await tap('legRect');
  await run(0.2);
  expect(get('legRect').active).toBe(true);
  await tap('legRect');
  await run(0.2);
  expect([get('legRect').active, isFound(1)]).toEqual([false, false]);
});

test('a tap that finds nothing costs nothing; a hint stops the clock, and then the time runs out', async () => {
  expect(await secondsLost(() => tap('fan'))).toBe(0);
  expect(get('talkNode/role_1/msg').getComponent(Label)!.text).toContain('风扇');
  await tap('btn_ts');
  await until(() => isShown('levelTip'));
  const before = left();
  await run(5);
  expect(left()).toBe(before);
  G.viewMsg.hideView('levelTip');
  await run(row.time + 1);
  expect(isShown('levelTime')).toBe(true);
  screen.gameLose();
  await run(0.2);
  expect(isLost()).toBe(true);
});
