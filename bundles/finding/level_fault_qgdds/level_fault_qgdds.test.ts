import { afterEach, beforeEach, expect, test } from 'vitest';
import { G } from '#core';
import { Label } from '#engine';
import { drag, errors, get, run, tap, until } from '#engine/play';
import { canTouch, isLost, isShown, isWon, playLevel, type ShippedLevel, secondsLost } from '#game/testing';
import type { LevelScreen } from '#kit';
import prefab from './prefab/level_fault_qgdds.tsx';

let row: ShippedLevel;
let screen: LevelScreen;

beforeEach(async () => {
  ({ row, screen } = await playLevel(prefab));
});

afterEach(() => expect(errors).toEqual([]));

const spot = (id: number) => get(`clickParentRoot/${id}`);
const isFound = (id: number) => spot(id).opacity === 255;
const found = () => get('foundCount').getComponent(Label)!.text;
/** One look through the peephole, as long as there is something to see. */
async function look(): Promise<void> {
  await tap('rightDoor');
  expect(get('catEye').isActive).toBe(true);
  await canTouch();
  await tap('catEye');
}

async function openDoor(): Promise<void> {
  for (let looks = 0; looks < 3; looks++) await look();
  await run(1.2);
  await tap('leftDoor');
  await run(1.2);
}

test('all twelve are found by touches alone, and win', async () => {
  for (const id of [4, 5, 7, 10, 11]) await tap(spot(id));
  await drag('fuNode', 'leftDoor');
  await run(0.6);
  await openDoor();
  expect(found()).toBe('已找到 6/12');
  for (const id of [2, 3, 6, 8, 9, 12]) await tap(spot(id));
  await run(0.2);
  expect(found()).toBe('已找到 12/12');
  expect(isWon()).toBe(false);
  await run(3);
  expect(isWon()).toBe(true);
});

test('the door opens at the fourth tap; until then its left wing stays shut, and nothing behind it can be found', async () => {
  expect(await secondsLost(() => tap('leftDoor'))).toBe(0);
  await look();
  await look();
  expect(found()).toBe('已找到 0/12');
  await look();
  await run(0.2);
  expect(found()).toBe('已找到 1/12');
  await until(() => !get('catEye').active);

  expect(await secondsLost(() => tap(spot(8)))).toBe(row.subTime);
  await tap('leftDoor');
  await run(1.2);
  await tap(spot(8));
  expect(isFound(8)).toBe(true);
});

test.each([
  ['lease', '房东'],
  ['doormat', '钥匙'],
  ['shoeCabinet', '娃娃'],
])('the %s is no odd thing, and to ask about it costs nothing', async (thing, answer) => {
  expect(await secondsLost(() => tap(thing))).toBe(0);
  await run(0.1);
  expect(get('talkNode/youth/msg').getComponent(Label)!.text).toContain(answer);
});

test('somebody knocks every five seconds, but not while he is looked at', async () => {
  const isHeard = async (seconds: number) => {
    await run(seconds);
    return get('knockDoorEffect').isActive;
  };
  expect(await isHeard(4.5)).toBe(true);
  expect(await isHeard(1.5)).toBe(false);
  await tap('rightDoor');
  expect(await isHeard(5.2)).toBe(false);
  await tap('catEye');
  expect(await isHeard(5.1)).toBe(true);
});

test('what is written under the lucky sign can be read in the light from the door', async () => {
  await tap('fuNode');
  await run(0.1);
  expect(get('talkNode/youth/msg').getComponent(Label)!.text).toContain('划一下');
  await drag('fuNode', 'leftDoor');
  await run(0.6);
  await tap(spot(3));
  expect(isFound(3)).toBe(false);
  await openDoor();
  await tap(spot(3));
  expect(isFound(3)).toBe(true);
});

test('a hint stops the clock, and then the time runs out', async () => {
  await tap('btn_ts');
  await until(() => isShown('levelTip'));
  expect(await secondsLost(() => run(5))).toBe(0);
  G.viewMsg.hideView('levelTip');
  await run(row.time + 1);
  expect(isShown('levelTime')).toBe(true);
  screen.gameLose();
  await run(0.2);
  expect(isLost()).toBe(true);
});
