import { afterEach, beforeEach, expect, test } from 'vitest';
import { act, does, mood } from '#bundles/levelCom/script/help/testing';
import { errors, get, run, until } from '#engine/play';
import { canTouch, isLost, isWon, playLevel, textOf } from '#game/testing';
import prefab from './prefab/level_help_mvscs.tsx';

beforeEach(async () => {
  await playLevel(prefab);
  await canTouch();
});

afterEach(() => expect(errors).toEqual([]));

const slaps = 'slap > sk_pig';
const coversWindow = ['newspaper > windowRect', 'tape > windowRect'];
const cleans = ['swatter > cockroachRun', 'toothbrush > floor'];
const seats = [slaps, ...coversWindow, 'cork > sk_pig', 'plunger > toilet0', ...cleans, 'girlRoot > toilet1Rect'];

test('she sits once all is well, and wants paper and a curtain', async () => {
  await does(...seats, 'curtain > girlRect1', 'tissue > toilet2Rect');
  expect(textOf('talkNode/girl/msg')).toContain('没有纸');
  expect(mood()).toBe(7);
  await run(0.5);
  await does('tissue > girlRect1');
  expect(mood()).toBe(8);
  await act('curtain > girlRect1');
  await until(isWon);
  expect(mood()).toBe(10);
});

test('a lot of paper will do as well', async () => {
  await does(...seats, 'tissue > girlRect1', 'tissue > girlRect1');
  await act('tissue > girlRect1');
  await until(isWon);
});

test('while anything is amiss she stands', async () => {
  await does('girlRoot > toilet1Rect', slaps, ...coversWindow, 'girlRoot > toilet1Rect', ...cleans);
  await does('girlRoot > toilet1Rect', 'tissue > girlRoot');
  expect(get('layer1').active).toBe(false);
  expect(mood()).toBe(5);
});

test('nobody is told what cork and plunger are for once they have done their work', async () => {
  await does(slaps);
  for (const [prop, place] of [
    ['cork', 'sk_pig'],
    ['plunger', 'toilet0'],
  ]) {
    await does(`${prop} > ${place}`);
    await run(5);
    await act(`${prop} > windowRect`);
    expect(get('talkNode').isActive, prop).toBe(false);
  }
});

test('a newspaper without tape does not stay', async () => {
  await does(slaps, 'newspaper > windowRect');
  await run(4);
  expect(isLost()).toBe(false);
  await until(isLost);
});

test.each([
  ['tape on a leaking pig', [slaps, 'tape > sk_pig']],
  ['a cork on a burst pipe', [slaps, 'cork > toilet1Rect']],
  ['a plunger in unskilled hands', [slaps, 'plunger > toilet1Rect']],
  ['a hammer', ['hammer > toilet2Rect']],
  ['tea', ['tea > girlRoot']],
])('%s ends it', async (_, steps) => {
  await does(...steps.slice(0, -1));
  await act(steps.at(-1)!);
  await until(isLost);
});
