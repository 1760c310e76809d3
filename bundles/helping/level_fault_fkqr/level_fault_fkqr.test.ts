import { afterEach, beforeEach, expect, test } from 'vitest';
import { act, does } from '#bundles/levelCom/script/help/testing';
import { errors, get, run, tap, until } from '#engine/play';
import { canTouch, isWon, playLevel } from '#game/testing';
import prefab from './prefab/level_fault_fkqr.tsx';
import { code } from './safe.ts';

beforeEach(async () => {
  await playLevel(prefab);
  await canTouch();
});

afterEach(() => expect(errors).toEqual([]));

const isThere = (name: string) => get(name).active;

async function enter(digits: string) {
  for (const key of [...digits, 'ok']) await tap(`keyRoot/${key}`);
  await run(0.1);
}

test('a match, a candle and a code open the door', async () => {
  await does('lightSwitch', 'xinNode');
  expect([isThere('sk_groom'), isThere('xinUI')]).toEqual([false, false]);
  await does('matchbox', 'matches > candles', 'xiNode > sk_bride');
  await run(1.5);
  await does('safeBoxNode');
  await enter('520');
  expect(isThere('safeBoxNode')).toBe(true);
  await enter(code);
  await does('keyNode', 'key > huaNode');
  // It glides back first.
  await run(0.5);
  await act('key > door');
  await until(isWon);
});

test('every digit of the code is written somewhere', async () => {
  await does('matchbox', 'matches > candles');
  for (const [thing, page] of [
    ['xinNode', 'xinUI'],
    ['huaNode', 'huaNodeUI'],
  ] as const) {
    await does(thing);
    expect(isThere(page)).toBe(true);
    await tap(page);
    expect(isThere(page)).toBe(false);
  }
  await does('lightSwitch', 'xinLangRect', 'xiTieAnim');
  expect(isThere('xitieNode')).toBe(true);
  await tap('xitieNode');
  await does('huaPengRect', 'zhitiaoRect');
  expect(isThere('zhitiaoUI')).toBe(true);
});

test('the sign leaves the safe, but not for a push', async () => {
  await does('matchbox', 'matches > candles', 'xiNode > safeBoxNode');
  await run(1.5);
  expect(isThere('xiNode')).toBe(true);
});
