import { afterEach, beforeEach, expect, test } from 'vitest';
import { Label } from '#engine';
import { errors, get, run, tap, until } from '#engine/play';
import { canTouch, isLost, isWon, playLevel, secondsLost } from '#game/testing';
import { findUnderGlass, lookAt, underGlass } from '../../levelCom/script/glass/testing.ts';
import prefab from './prefab/level_zydzk.tsx';

beforeEach(async () => {
  await playLevel(prefab);
  await canTouch();
});

afterEach(() => expect(errors).toEqual([]));

const price = () => get('moneyLbl').getComponent(Label)!.text;

test('thirteen flaws are worth the whole wedding, and her mother likes the price', async () => {
  await findUnderGlass(12);
  await run(2);
  expect(price()).toBe('29999');
  await findUnderGlass(1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 13);
  await run(2);
  expect(price()).toBe('0');
  await tap('sbulimeBtn');
  await until(isWon);
});

test('her mother calls it off for the price of the firecrackers', async () => {
  await findUnderGlass(1, 2, 3, 4, 5, 6, 7, 8, 10, 11, 12, 13);
  await run(2);
  expect(price()).toBe('99');
  await tap('sbulimeBtn');
  // Until the rule was heard.
  await run(5);
  await tap('sbulimeBtn');
  await until(isLost);
});

test('the two who marry are no flaw, nor is what stands before the sea the sea', async () => {
  await lookAt(get('node_fault_bg/couple'));
  expect(await secondsLost(() => tap(get('node_fault_bg/couple')))).toBe(0);
  await findUnderGlass(11);
  await run(2);
  expect(price()).toBe('69599');
  expect(underGlass(12).opacity).toBe(0);
});

test('a double tap on the doves leaves the sea behind them alone', async () => {
  const doves = underGlass(11);
  await lookAt(doves);
  const { x, y } = doves.worldPosition();
  const above = { x, y: y + 10 };
  await tap(above);
  await tap(above);
  await run(2);
  expect(price()).toBe('69599');
  await tap(above);
  await run(2);
  expect(price()).toBe('29599');
});
