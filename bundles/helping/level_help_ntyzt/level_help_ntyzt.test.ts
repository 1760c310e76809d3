import { afterEach, beforeEach, expect, test } from 'vitest';
import { act, does, mood } from '#bundles/levelCom/script/help/testing';
import { Label, Skeleton } from '#engine';
import { errors, get, run, tap, until } from '#engine/play';
import { canTouch, isLost, isWon, playLevel, textOf } from '#game/testing';
import prefab from './prefab/level_help_ntyzt.tsx';

beforeEach(async () => {
  await playLevel(prefab);
  await canTouch();
});

afterEach(() => expect(errors).toEqual([]));

const closesHoles = ['board > roof', 'board > win'];
const opensJar = 'hammer > van_1';
const dresses = ['thermos', 'towel', 'socks', 'clothes'].map(prop => `${prop} > girlRect`);

test.each([
  ['before the fire is lit', ['hongShu > pot', 'matches > fireplace']],
  ['over the fire', ['matches > fireplace', 'hongShu > pot']],
])('with every hole closed, dressed and fed she is warm; the potato goes into the pot %s', async (_, roasts) => {
  await does(...closesHoles, opensJar, ...roasts);
  await run(1.1);
  await does('fireHongShu > girlRect', ...dresses);
  await until(() => mood() === 9);
  expect(isWon()).toBe(false);
  await act('plunger > toilet');
  await until(isWon);
  expect(mood()).toBe(10);
});

test('no fire burns in the snow, also while paper holds it back, and no raw potato is eaten', async () => {
  await does('board > roof');
  await act('paper > win');
  await does('matches > fireplace', opensJar, 'hongShu > girlRect');
  expect(get('fireNode2').active).toBe(false);
  expect(get('hongShu').active).toBe(true);
  expect(mood()).toBe(2);
});

test('a board that is knocked off takes its points along, and can be nailed on for good', async () => {
  await does('board > roof', 'hammer > roof');
  expect(mood()).toBe(0);
  await does('board > roof', 'hammer > roof');
  expect(mood()).toBe(2);
});

test('paper holds nothing back, and wine only seems to help', async () => {
  await does('paper > toilet', 'paper > win', 'wine > girlRect');
  expect(get('spray').active && get('snow_win').active).toBe(true);
  expect(mood()).toBe(0);
});

test('who is spoken to after the wine gets sober all the same', async () => {
  await does('wine > girlRect');
  await tap('girlRect');
  await run(2);
  expect(textOf('talkNode/girl/msg')).toBe('借酒消愁愁更愁');
});

test('nobody moans about the wine while there is hot water', async () => {
  await does('wine > girlRect');
  await act('thermos > girlRect');
  await run(1.9);
  expect(textOf('talkNode/girl/msg')).not.toContain('借酒消愁');
});

test('whoever aims at the mosquito hits it, wherever it flies', async () => {
  const mosquito = get('sk_mosquito').getComponent(Skeleton)!;
  const words = () => get('talkNode').isActive && get('talkNode/girl/msg').getComponent(Label)!.text;
  for (const later of [0.3, 0.9]) {
    await run(5 + later);
    expect(words()).toBe(false);
    await tap(mosquito.node.toWorld(mosquito.placeOf('body')!));
    expect(words()).toContain('蚊子');
  }
});

test('cold water ends it', async () => {
  await act('bucket > girlRect');
  await until(isLost);
});

test('a toilet that is boarded up is missed soon, also when it is opened again', async () => {
  await does('board > roof', 'board > toilet', 'hammer > toilet');
  await run(6);
  expect(isLost()).toBe(false);
  await until(isLost);
});

test.each([
  ['soon after', 0],
  ['while the loss begins', 5.5],
])('who gets warm %s has won', async (_, seconds) => {
  await does(...closesHoles, opensJar, 'hongShu > pot', 'matches > fireplace');
  await run(1.1);
  await does('fireHongShu > girlRect', ...dresses, 'board > toilet', 'hammer > toilet');
  await run(seconds);
  await act('plunger > toilet');
  await until(isWon);
  await run(10);
  expect(isLost()).toBe(false);
});
