import { afterEach, beforeEach, expect, test } from 'vitest';
import { act, does } from '#bundles/levelCom/script/help/testing';
import { drag, errors, get, until } from '#engine/play';
import { canTouch, isLost, isWon, playLevel } from '#game/testing';
import prefab from './prefab/level_fault_kddw.tsx';

beforeEach(async () => {
  await playLevel(prefab);
  await canTouch();
});

afterEach(() => expect(errors).toEqual([]));

const isThere = (prop: string) => get(`tray/${prop}`).active;

const toFever = ['drink > dadRect', 'bottle > babyRect'];
const toGate = [...toFever, 'pills > cup', 'mixture > fever/babyRect'];

test('the father has his own drink, the medicine a taste, and the lion a word', async () => {
  await does('bottle > dadRect', 'bag > bottle');
  expect(isThere('bottle')).toBe(true);
  await does(...toFever);
  await does('pills > fever/babyRect');
  expect(isThere('pills')).toBe(true);
  await does('lollipop > fever/babyRect', 'cup > pills', 'mixture > fever/babyRect');
  // It stands so close to the baby that the phone touches both.
  await does('phone > yinxiang', 'yinxiang > lion', 'you > lion');
  await act('yinxiang > teacherRect');
  await until(isWon);
});

test('milk that is let go beside the father is not his', async () => {
  const { x, y } = get('milk/dadRect').worldPosition();
  await drag('tray/bag/bag', { x: x + 90, y });
  await canTouch();
  expect(isThere('bag')).toBe(true);
});

test.each([
  ['bottle > babyRect', []],
  ['bag > dadRect', []],
  ['drink > babyRect', []],
  ['pills > fever/babyRect', [...toFever, 'cup > fever/babyRect']],
  ['pills > fever/babyRect', [...toFever, 'lollipop > fever/babyRect']],
  ['iceCream > gate/babyRect', toGate],
  ['phone > gate/babyRect', toGate],
  ['balloon > gate/babyRect', toGate],
])('%s makes the baby cry, after %j', async (step, before) => {
  await does(...before);
  await act(step);
  await until(isLost);
});
