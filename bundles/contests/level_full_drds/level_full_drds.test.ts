import { afterEach, beforeEach, expect, test } from 'vitest';
import { touches } from '#engine';
import { errors, get, run, until } from '#engine/play';
import { levelScreen } from '#game';
import { canTouch, isLost, isWon, playLevel } from '#game/testing';
import { findReply, livesOf, reply } from '../../levelCom/script/duel/testing.ts';
import prefab from './prefab/level_full_drds.tsx';

beforeEach(async () => void (await playLevel(prefab)));
afterEach(() => expect(errors).toEqual([]));

test('nine right replies beat all three, and two wrong ones are forgiven', async () => {
  for (const isRight of [false, true, true, true, false, true, true, true, true, true, true]) {
    expect(levelScreen().isWinKept).toBe(false);
    await reply(isRight);
  }
  expect(levelScreen().isWinKept).toBe(true);
  await until(isWon);
  expect(livesOf('node_hp')).toBe(1);
  expect(get('node_role_1/sk_role_1').isActive).toBe(true);
});

test('the third wrong reply loses, whoever was beaten before', async () => {
  for (const isRight of [true, false, true, true, false, true]) await reply(isRight);
  expect([livesOf('node_hp'), livesOf('node_hp2')]).toEqual([1, 3]);
  await reply(false);
  await until(isLost);
  expect(isWon()).toBe(false);
});

test('two fingers give one reply', async () => {
  const places = [await findReply(false), await findReply(true)].map(name => get(`replies/${name}`).worldBox());
  for (const [finger, { centerX, centerY }] of places.entries()) touches.down(finger + 1, centerX, centerY);
  await run(0.1);
  for (const [finger, { centerX, centerY }] of places.entries()) touches.up(finger + 1, centerX, centerY);
  await run(0.1);
  await canTouch();
  expect([livesOf('node_hp'), livesOf('node_hp2')]).toEqual([2, 3]);
});
