import { afterEach, beforeEach, expect, test } from 'vitest';
import { errors, get, run, tap, until } from '#engine/play';
import { isLost, isWon, playLevel } from '#game/testing';
import { playAlong, played } from '../../levelCom/script/rhythm/testing.ts';
import level0 from './level0.json';
import level1 from './level1.json';
import type { Plorq_Level97 } from './prefab/level_fault_wmk.ts';
import prefab from './prefab/level_fault_wmk.tsx';

beforeEach(async () => {
  await playLevel(prefab);
});
afterEach(() => expect(errors).toEqual([]));

const broom = () => 'btnSelect';
const drum = (kind: number) => `btnSelect1/btn${kind}`;
const helpers = () => ['comboSpineNan', 'comboSpineLong'].map(name => get(name).active);
const combo = () => (played() as Plorq_Level97).comboCount;

test('both dances in time win', async () => {
  await tap('btnStar');
  await playAlong(level0, broom);
  await until(() => played().nanDu === 'NAN_DU_2' && played().isStart);
  await playAlong(level1, drum);
  expect(played().guanDianTT).toEqual(level1.map(() => 1));
  await until(isWon);
});

test('eight hits in a row bring dancers, sixteen a dragon, and a miss sends all away', async () => {
  await tap('btnStar');
  await playAlong(level0.slice(0, 7), broom);
  expect(helpers()).toEqual([false, false]);
  await playAlong(level0.slice(7, 15), broom);
  expect(helpers()).toEqual([true, false]);
  await playAlong(level0.slice(15, 16), broom);
  expect(helpers()).toEqual([true, true]);
  await until(() => played().count === 17);
  expect([helpers(), combo()]).toEqual([[false, false], 0]);
});

test('the third miss loses at once', async () => {
  await tap('btnStar');
  await until(() => !played().xinCount);
  await run(0.5);
  expect([isLost(), isWon()]).toEqual([true, false]);
});
