import { afterEach, beforeEach, expect, test } from 'vitest';
import { drag, errors, get, run, tap } from '#engine/play';
import { textOf } from '#game/testing';
import page from '../prefab/water_pipe_game.tsx';
import { playPage } from '../testing.ts';
import type { endPlaces } from './ends.ts';

beforeEach(async () => void (await playPage(page)));
afterEach(() => expect(errors).toEqual([]));

type End = keyof typeof endPlaces;

async function join(...pairs: [from: End, to: End][]): Promise<void> {
  for (const [from, to] of pairs) await drag(from, to, 0.1);
}

const strokes = () => get('graphicsParent').children.length;
const verdict = () => ['win', 'fail', 'touchMask'].map(name => get(name).active);

test('hot water for every bath wins', async () => {
  await join(
    ['top', 'centerCenterTop'],
    ['centerCenterRight', 'centerRightTop'],
    ['centerCenterLeft', 'centerLeftTop'],
  );
  await join(['centerLeftLeft', 'bottomLeft'], ['bottomCenter', 'centerLeftRight']);
  expect(verdict()).toEqual([false, false, false]);
  await join(['centerRightBottom', 'bottomRight']);
  expect(verdict()).toEqual([true, false, true]);
});

const boilers: [End, End][] = [
  ['centerCenterTop', 'centerLeftTop'],
  ['centerCenterLeft', 'bottomLeft'],
  ['centerCenterRight', 'bottomCenter'],
  ['centerLeftLeft', 'centerLeftRight'],
];

test.each<[string, [End, End][]]>([
  ['冷水直接冲下来了！', [...boilers, ['top', 'centerRightTop'], ['centerRightBottom', 'bottomRight']]],
  ['冷水直接冲下来了！', [...boilers, ['bottomRight', 'centerRightTop'], ['centerRightBottom', 'top']]],
  [
    '有的澡盆没水！',
    [
      ['top', 'centerCenterTop'],
      ['centerLeftTop', 'centerCenterLeft'],
      ['centerLeftLeft', 'centerLeftRight'],
      ['centerCenterRight', 'centerRightTop'],
      ['centerRightBottom', 'bottomRight'],
    ],
  ],
])('%s', async (reason, pairs) => {
  await join(...pairs);
  expect([verdict(), textOf('fail/says')]).toEqual([[false, true, true], reason]);
  await run(0.5);
  await tap('btnAgain');
  expect([verdict(), strokes()]).toEqual([[false, false, false], 0]);
  await join(['top', 'centerRightTop']);
  expect(strokes()).toBe(1);
});

test('only a stroke from one free end to another stays; what it began on is free again', async () => {
  await join(['top', 'top']);
  await drag('top', { x: 375, y: 700 }, 0.1);
  await join(['top', 'centerRightTop'], ['centerRightTop', 'bottomRight'], ['bottomRight', 'top']);
  expect(strokes()).toBe(1);
  await join(['bottomRight', 'centerRightBottom']);
  expect(strokes()).toBe(2);
});
