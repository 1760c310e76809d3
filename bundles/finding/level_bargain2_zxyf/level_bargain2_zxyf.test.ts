import { afterEach, beforeEach, expect, test } from 'vitest';
import { Label } from '#engine';
import { drag, errors, get, run, tap, until } from '#engine/play';
import { canTouch, isLost, isWon, listen, playLevel, secondsLost } from '#game/testing';
import { findUnderGlass, lookAt, underGlass } from '../../levelCom/script/glass/testing.ts';
import prefab from './prefab/level_bargain2_zxyf.tsx';

beforeEach(async () => {
  await playLevel(prefab);
  await canTouch();
});

afterEach(() => expect(errors).toEqual([]));

const textOf = (name: string) => get(name).getComponent(Label)!.text;

async function wipeSign(): Promise<void> {
  await lookAt(underGlass(5));
  await drag('dragMabuNode', underGlass(5));
  await canTouch();
}

test('without a single flaw left the flat is free', async () => {
  await wipeSign();
  await findUnderGlass(1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 13);
  await run(2);
  expect([textOf('moneyLbl'), textOf('foundCount')]).toEqual(['0', '13/13']);
  await tap('sbulimeBtn');
  await until(isWon);
});

test('one flaw left is one too many', async () => {
  await findUnderGlass(1, 2, 3, 4, 6, 7, 8, 9, 10, 11, 12, 13);
  await run(2);
  expect(textOf('moneyLbl')).toBe('3000');
  await tap('sbulimeBtn');
  await listen();
  await tap('sbulimeBtn');
  await until(isLost);
});

test('the sign is found only once the cloth has wiped it, under the glass', async () => {
  await findUnderGlass(5);
  await lookAt(underGlass(1));
  const place = get('dragMabuNode').worldPosition();
  await drag('dragMabuNode', underGlass(5));
  expect(get('dragMabuNode').worldPosition()).toEqual(place);
  await findUnderGlass(5);
  expect(textOf('foundCount')).toBe('0/13');
  await wipeSign();
  await findUnderGlass(5);
  expect(textOf('foundCount')).toBe('1/13');
});

test('behind the door, too, only the glass finds something', async () => {
  await lookAt(underGlass(1));
  expect(await secondsLost(() => tap(get('normalBgClickRoot/4')))).toBe(0);
  expect(get('Q1_toilet').isActive).toBe(true);
  await findUnderGlass(4);
  await run(1);
  expect(get('Q1_toilet').isActive).toBe(false);
  await lookAt(underGlass(1));
  await tap(get('normalBgClickRoot/6'));
  expect(textOf('foundCount')).toBe('1/13');
  await findUnderGlass(6);
  expect(textOf('foundCount')).toBe('2/13');
});
