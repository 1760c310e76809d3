import { afterEach, beforeEach, expect, test } from 'vitest';
import { G } from '#core';
import { Label, type Node } from '#engine';
import { drag, errors, find, get, run, tap, until } from '#engine/play';
import { isLost, isShown, isWon, playLevel, type ShippedLevel, secondsLost } from '#game/testing';
import type { LevelScreen } from '#kit';
import prefab from './prefab/level_fault_qgdgm.tsx';

let row: ShippedLevel;
let screen: LevelScreen;

beforeEach(async () => {
  ({ row, screen } = await playLevel(prefab));
});

afterEach(() => expect(errors).toEqual([]));

const spot = (id: number) => get(`clickParentRoot/${id}`);
const isFound = (id: number) => spot(id).opacity === 255;
const found = () => get('foundCount').getComponent(Label)!.text;

test('all twelve are found by touches alone, and win', async () => {
  for (const id of [1, 2, 4, 5, 6, 7, 8, 9, 10, 11]) await tap(spot(id));
  await run(0.5);
  expect(found()).toBe('已找到 10/12');

  // The news need a television that is on.
  await tap(spot(3));
  expect(isFound(3)).toBe(false);
  await drag('yaokongqqi', 'tvRect');
  await tap(spot(3));
  expect(isFound(3)).toBe(true);

  // What is behind the curtain takes its time to fall.
  await tap(spot(12));
  expect(isFound(12)).toBe(false);
  await tap('phoneRect');
  await until(() => isFound(12));
  await run(0.5);
  expect(get('phoneView').active, 'the phone over the last picture').toBe(false);
  const names = get('findGridNode').children.map(slot => slot.child('name')!.getComponent(Label)!.text);
  expect(names.slice(-3)).toEqual(['头发', '电视新闻', '坠落黑影']);
  await run(3);
  expect(isWon()).toBe(true);
});

test('the curtain can be swiped open too; while something falls behind it the search goes on', async () => {
  await drag('chuanglianNode', 'tvRect');
  expect(get('chuanglianNode').active).toBe(false);
  await tap(spot(9));
  expect([isFound(9), isFound(12)]).toEqual([true, false]);
  // Whoever taps what falls is right, only late.
  expect(await secondsLost(() => tap(spot(12)))).toBe(0);
  await until(() => isFound(12));
  expect(screen.getTimeRange()).toBeGreaterThan(1 - row.subTime / row.time);
});

test('to ask after the cat costs nothing', async () => {
  expect(await secondsLost(() => tap('cat'))).toBe(0);
  expect(get('talkNode/girl/msg').getComponent(Label)!.text).toContain('猫');
});

test('wrong taps cost time, and the time runs out', async () => {
  const before = screen.getTimeRange() - 1.1 / row.time;
  await tap(spot(3));
  await tap(spot(1));
  await run(1.1);
  await tap(spot(1));
  expect(Math.round((before - screen.getTimeRange()) * row.time)).toBe(2 * row.subTime);
  await run(row.time);
  expect(isShown('levelTime')).toBe(true);
  screen.gameLose();
  await run(0.2);
  expect(isLost()).toBe(true);
});

test('a hint stops the clock, and then the level goes on', async () => {
  await tap('btn_ts');
  await until(() => isShown('levelTip'));
  const before = screen.getTimeRange();
  await run(5);
  expect(screen.getTimeRange()).toBe(before);
  G.viewMsg.hideView('levelTip');
  await run(1);
  expect(screen.getTimeRange()).toBeLessThan(before);
  await tap(spot(9));
  expect(isFound(9)).toBe(true);
});

test('the scene lives: a doll in three poses, tea that somebody drinks, a phone to read', async () => {
  const pose = () => get('thing_7').children.findIndex((child: Node) => child.active);
  const seen = [];
  // The level has been open for a moment: the next look comes right after the sip.
  await run(0.4);
  for (let turn = 0; turn < 5; turn++) {
    seen.push([pose(), Math.round(get('milkTeaMask').height)]);
    await run(3);
  }
  expect(seen).toEqual([
    [1, 58],
    [2, 33],
    [0, 8],
    [1, 0],
    [2, 33],
  ]);

  await tap('phoneRect');
  expect(find('phoneView')!.isActive).toBe(true);
  await tap({ x: 60, y: 100 });
  expect(find('phoneView')!.isActive).toBe(false);
});
