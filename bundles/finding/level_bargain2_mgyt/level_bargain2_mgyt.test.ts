import { afterEach, beforeEach, expect, test } from 'vitest';
import { Label, type Node, type Point } from '#engine';
import { errors, get, run, tap, until } from '#engine/play';
import { touches } from '#engine/touch';
import { canTouch, isLost, isWon, playLevel } from '#game/testing';
import { findUnderGlass, lookAt, underGlass } from '../../levelCom/script/glass/testing.ts';
import prefab from './prefab/level_bargain2_mgyt.tsx';

beforeEach(async () => {
  await playLevel(prefab);
  await canTouch();
});

afterEach(() => expect(errors).toEqual([]));

const price = async () => {
  await run(1.6);
  return get('moneyLbl').getComponent(Label)!.text;
};

/** Wherever the fingers come down: on the sky, or on the glass. */
async function pinch(place: Node | Point = { x: 190, y: 1050 }): Promise<void> {
  const { x, y } = 'worldPosition' in place ? place.worldPosition() : place;
  touches.down(1, x - 60, y);
  touches.down(2, x + 10, y);
  touches.move(2, x + 50, y);
  touches.move(1, x - 90, y);
  touches.move(2, x + 90, y);
  await run(0.1);
  touches.up(2, x + 90, y);
  touches.up(1, x - 90, y);
  await canTouch();
}

test('eleven flaws show under the glass, the worst from afar', async () => {
  await findUnderGlass(1, 2, 3, 4, 5, 6, 8, 9, 10, 11);
  await pinch();
  expect(get('bg2').active).toBe(false);
  get('node_fault_bg').scale = 1;
  await findUnderGlass(12);
  expect(await price()).toBe('5000000');
  const glass = get('magnifyingGlassMask');
  await pinch(glass);
  expect([get('bg2').active, get('bg1').active]).toEqual([true, false]);
  await pinch();
  expect(await price()).toBe('0');
  // There is nothing more to hint at: the hand points at the deal.
  await until(() => get('node_shou').isActive);
  expect(get('sbulimeBtn').worldBox().contains(get('node_shou').worldPosition())).toBe(true);
  await tap('sbulimeBtn');
  await until(isWon);
});

test('half of the price is too much', async () => {
  await findUnderGlass(1, 2, 3, 4, 5, 6, 8, 9, 10, 11, 12);
  await tap('sbulimeBtn');
  // Until the rule was heard.
  await run(5);
  await tap('sbulimeBtn');
  await until(isLost);
});

test('who has bought it before comes up before the seller explains the scrawl', async () => {
  await lookAt(underGlass(12));
  await tap(underGlass(12));
  expect(get('creeper').isActive).toBe(true);
  await canTouch();
  expect([get('creeper').active, get('talkNode/man/msg').getComponent(Label)!.text]).toEqual([
    false,
    '这是小孩子的涂鸦艺术',
  ]);
});
