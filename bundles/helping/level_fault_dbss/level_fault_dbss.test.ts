import { afterEach, beforeEach, expect, test } from 'vitest';
import { act, does, mood } from '#bundles/levelCom/script/help/testing';
import { choose } from '#bundles/levelCom/script/told/testing';
import { errors, get, run, until } from '#engine/play';
import { canTouch, isLost, isWon, playLevel } from '#game/testing';
import prefab from './prefab/level_fault_dbss.tsx';

beforeEach(async () => {
  await playLevel(prefab);
  await canTouch();
});

afterEach(() => expect(errors).toEqual([]));

async function reachBathroom(): Promise<void> {
  await does('chicken > atDoor');
  await choose('door');
  await choose('whatNow/run');
  await until(() => get('bathroom').active);
  await canTouch();
}

test('chased out, shut out, and made safe', async () => {
  await does('garlic > atDoor', 'peas > atDoor', 'meat > atDoor', 'socks > atDoor');
  await reachBathroom();
  await does('paint > window', 'hammer > window', 'paint > window', 'plate > wall', 'paper > guestRect');
  expect(mood()).toBe(5);
  await does('crown > toilet');
  expect(mood()).toBe(8);
  await act('paper > guestRect');
  await until(isWon);
  expect(mood()).toBe(10);
});

test.each([['garlic > girlRect'], ['chicken > girlRect']])('%s gives her away', async step => {
  await act(step);
  await until(isLost);
});

test.each([
  ['open', ['whatNow/run']],
  ['open', ['whatNow/hide']],
  ['shut', ['door', 'whatNow/hide']],
])('with the door %s she is found after %j', async (_, taps) => {
  await does('chicken > atDoor');
  for (const tapped of taps) await choose(tapped);
  await until(isLost);
});

test('what lies under the question cannot be thrown at her', async () => {
  await does('chicken > atDoor');
  await run(1);
  await act('garlic > girlRect');
  await run(8);
  expect(isLost()).toBe(false);
});

test.each([['hammer > toilet'], ['hammer > wall']])('%s wakes the wrong one', async step => {
  await reachBathroom();
  await act(step);
  await until(isLost);
});

test('socks that are let go elsewhere are put on again', async () => {
  await does('socks > girlRect');
  expect(get('smell').active).toBe(true);
  await does('socks > atDoor');
  expect(get('smell').active).toBe(false);
});
