import { afterEach, beforeEach, expect, test } from 'vitest';
import { act, does, mood } from '#bundles/levelCom/script/help/testing';
import { Label } from '#engine';
import { errors, get, run, tap, until } from '#engine/play';
import { canTouch, isLost, isWon, playLevel } from '#game/testing';
import { levelScreen } from '#kit';
import prefab from './prefab/level_help_bmnxxx.tsx';

beforeEach(async () => {
  await playLevel(prefab);
  await canTouch();
});

afterEach(() => expect(errors).toEqual([]));

const luresDog = ['windowKuang', 'photo > windowKuang'];
const repairsShower = ['gum > girlRect', 'chewedGum > faucetLeakingRect'];
const melts = 'thermos > iceFront';

test('what she needs, in any order that works, fills the meter, and the clothes win', async () => {
  await does(...repairsShower, melts, ...luresDog, 'rightToilet', 'brush > rightToilet', 'foamyBrush > girlRect');
  await does('suds > girlRect', 'clothes > girlRect');
  expect(isWon()).toBe(false);
  await does('hammer > heaterRect');
  await until(() => mood() === 35);
  await act('clothes > girlRect');
  await until(isWon);
  expect(mood()).toBe(50);
});

test.each([
  ['hammer > bathtubRect'],
  ['hammer > windowKuang'],
  ['hammer > leftToilet'],
  ['rightToilet', ...luresDog, 'soapNode > girlRect'],
])('a broken fitting or a slippery soap ends it: %s', async (...steps) => {
  await does(...steps.slice(0, -1));
  await act(steps.at(-1)!);
  await until(isLost);
});

test('one hand at a time shows what to do', async () => {
  const hands = () => ['showingHand', 'levelGame/node_shou'].map(name => get(name).isActive);
  await run(9);
  expect(hands()).toEqual([true, false]);
  await tap('girlRect');
  await run(12);
  expect(hands()).toEqual([false, true]);
});

test('the end is seen whole, however near the player was', async () => {
  const { scale } = get('node_fault_bg');
  levelScreen().level!.playMapScaleAnim(true);
  await run(0.5);
  await tap('girlRect');
  await run(0.5);
  expect(get('talkNode/woman/shape').worldBox().width).toBeLessThan(get('scene').worldBox().width);
  await act('hammer > bathtubRect');
  await run(0.5);
  expect(get('node_fault_bg').scale).toBeCloseTo(scale);
});

test('while somebody looks in she does not wash, and the soap is no danger', async () => {
  await does('rightToilet', 'soapNode > girlRect', 'suds > girlRect', 'girlRect');
  expect(get('sk_woman').parent!.name).toBe('girlRoot1');
  expect(mood()).toBe(0);
});

test('she says where the dry brush has to go, and takes the clothes while she still asks for them', async () => {
  const said = () => get('talkNode/woman/msg').getComponent(Label)!.text;
  await does('brush > foam');
  expect(said()).toContain('马桶');
  await does(...repairsShower, 'hammer > heaterRect', melts);
  expect(get('warmth').active, 'the heater is still being mended').toBe(false);
  await does(...luresDog, 'suds > girlRect', 'suds > brush');
  expect(said(), 'gel is not the foam that she means').toContain('马桶');
  await does('rightToilet', 'brush > rightToilet', 'foamyBrush > girlRect');
  expect(said()).toContain('衣服');
  const { x, y } = get('mat').worldPosition();
  await tap({ x: x - 120, y });
  expect(said(), 'she stands on the mat already').toContain('衣服');
  // At her feet is on her as well.
  await act('clothes > girlRoot2');
  await until(isWon);
});

test('a prop that is tapped, dropped too early or on nothing is back in the tray and has done nothing', async () => {
  const home = get('gum/gum').position;
  await does('gum', 'gum > faucetLeakingRect', 'gum > heaterRect');
  await run(0.5);
  expect(get('gum/gum').position).toEqual(home);
  await does('photo > windowKuang');
  expect(mood()).toBe(0);
});
