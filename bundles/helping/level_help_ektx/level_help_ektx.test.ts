import { afterEach, beforeEach, expect, test } from 'vitest';
import { act, does, mood } from '#bundles/levelCom/script/help/testing';
import { errors, get, run, until } from '#engine/play';
import { canTouch, isLost, isWon, playLevel } from '#game/testing';
import prefab from './prefab/level_help_ektx.tsx';

beforeEach(async () => {
  await playLevel(prefab);
  await canTouch();
});

afterEach(() => expect(errors).toEqual([]));

const frees = 'scissors > roleRect';
const feeds = 'chicken > branchNode';

test('she swims once wasps and crocodile are gone and the raft is whole; the meter is full then, whatever it was', async () => {
  await does('ring > roleRect', frees, 'ring > roleRect', feeds, feeds, 'spray > mfwRect', 'ring > roleRect');
  expect(isWon()).toBe(false);
  await does('board > badShip');
  expect(mood()).toBe(6);
  await act('ring > roleRect');
  await until(isWon);
  expect(mood()).toBe(7);
});

test('a raft that was mended can be broken and mended again', async () => {
  await does('board > badShip', 'axe > shipRect');
  expect(mood()).toBe(0);
  await does('board > badShip');
  expect(mood()).toBe(1);
});

test('iron heads feel nothing, and tied legs go nowhere', async () => {
  await does('hammer > eyuRect', 'balloon > roleRect', feeds, 'scissors > plantRect', 'axe > plantRect');
  await does('dragPlant > roleRect', 'eyuRect');
  expect(get('dragPlant').active).toBe(true);
  expect(mood()).toBe(0);
});

test('the nest warns once', async () => {
  await does('mfwRect');
  await run(4);
  expect(isLost()).toBe(false);
  await act('mfwRect');
  await until(isLost);
});

test.each([
  ['the tree falls', ['axe > threeRect']],
  ['the broken raft is hit', ['hammer > shipRect']],
  ['the nest burns', ['matches > mfwRect']],
  ['the dry tree burns', ['matches > leftThree']],
  ['the monkey is hit', ['hammer > monkeyNode']],
  ['she eats too much', ['chicken > roleRect']],
  ['she is lighter than a balloon', [frees, 'balloon > roleRect']],
  ['the crocodile is fed from the hand', [frees, 'chicken > eyuRect']],
  ['she swings on a vine', [frees, 'axe > plantRect', 'dragPlant > roleRect']],
])('all is lost when %s', async (_, steps) => {
  await does(...steps.slice(0, -1));
  await act(steps.at(-1)!);
  await until(isLost);
});
