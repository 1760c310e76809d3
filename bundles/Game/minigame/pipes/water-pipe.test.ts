/*
 * Plays the pipe game with drags from end to end and reads the result from the panels, the label
 * and the number of stroke nodes. The water runs as soon as the nine upper ends are in use, so a
 * game that is to be judged has to use up all of them, while the others stop earlier and look at
 * the page in between.
 */
import { afterEach, beforeEach, expect, test } from 'vitest';
import { drag, errors, get, run, tap } from '#engine/play';
import { textOf } from '#game/testing';
import page from '../prefab/water_pipe_game.tsx';
import { playPage } from '../testing.ts';
import type { endPlaces } from './ends.ts';

beforeEach(async () => void (await playPage(page)));
afterEach(() => expect(errors).toEqual([]));

/**
 * The names of the places are also those of the nodes, so a misspelt end is already a type error.
 */
type End = keyof typeof endPlaces;

async function join(...pairs: [from: End, to: End][]): Promise<void> {
  for (const [from, to] of pairs) await drag(from, to, 0.1);
}

const strokes = () => get('graphicsParent').children.length;
/**
 * The third is the mask over the page, which goes up with either verdict.
 */
const verdict = () => ['win', 'fail', 'touchMask'].map(name => get(name).active);

test('hot water for every bath wins', async () => {
  await join(
    ['top', 'centerCenterTop'],
    ['centerCenterRight', 'centerRightTop'],
    ['centerCenterLeft', 'centerLeftTop'],
  );
  // The second of these is drawn upwards from the bath, as the direction of a stroke must not
  // matter. That makes five of six pipes, and one upper end is still free, so there is no verdict
  // yet.
  await join(['centerLeftLeft', 'bottomLeft'], ['bottomCenter', 'centerLeftRight']);
  expect([verdict(), textOf('left')]).toEqual([[false, false, false], '还差 1 根水管']);
  await join(['centerRightBottom', 'bottomRight']);
  expect(verdict()).toEqual([true, false, true]);
});

test('whoever wants to move a pipe that lies already is told that it stays', async () => {
  await join(['top', 'centerRightTop']);
  // The end is taken, so the touch begins no stroke and only changes the label.
  await tap('centerRightTop');
  expect([strokes(), textOf('left')]).toEqual([1, '焊好的水管拆不下来啦']);
});

test('cold water may take the plain pipe on its way to a boiler', async () => {
  // Cold water enters the plain pipe from below, leaves it at the top and reaches the middle
  // boiler from its right side; from there on it is hot, also on the way to the other boiler.
  await join(
    ['top', 'centerRightBottom'],
    ['centerRightTop', 'centerCenterRight'],
    ['centerCenterLeft', 'centerLeftTop'],
  );
  await join(['centerCenterTop', 'bottomRight'], ['centerLeftLeft', 'bottomLeft'], ['centerLeftRight', 'bottomCenter']);
  expect(verdict()).toEqual([true, false, true]);
});

/**
 * In each of the cold cases the other two baths stay dry, so they also show that cold is named
 * before dry.
 */
const cold = '没烧热，企鹅都滑下来了';
const dry = '没水，仙人掌都长出来了';

// The last case is judged after five strokes: nine upper ends and one bath are in use, and two
// baths have nothing.
test.each<[string, string, [End, End][]]>([
  [
    'cold water runs down the plain pipe',
    cold,
    [
      ['top', 'centerRightTop'],
      ['centerRightBottom', 'bottomRight'],
      ['centerCenterTop', 'centerLeftTop'],
      ['centerCenterLeft', 'bottomLeft'],
      ['centerCenterRight', 'bottomCenter'],
      ['centerLeftLeft', 'centerLeftRight'],
    ],
  ],
  [
    'cold water runs up the plain pipe',
    cold,
    [
      ['bottomRight', 'centerRightTop'],
      ['centerRightBottom', 'top'],
      ['centerCenterTop', 'centerLeftTop'],
      ['centerCenterLeft', 'bottomLeft'],
      ['centerCenterRight', 'bottomCenter'],
      ['centerLeftLeft', 'centerLeftRight'],
    ],
  ],
  [
    'the source leads straight into a bath',
    cold,
    [
      ['top', 'bottomRight'],
      ['centerRightTop', 'centerCenterRight'],
      ['centerRightBottom', 'bottomCenter'],
      ['centerCenterTop', 'centerLeftTop'],
      ['centerCenterLeft', 'centerLeftRight'],
      ['centerLeftLeft', 'bottomLeft'],
    ],
  ],
  [
    'two baths are joined with each other',
    dry,
    [
      ['bottomLeft', 'bottomCenter'],
      ['top', 'centerCenterTop'],
      ['centerCenterLeft', 'centerLeftTop'],
      ['centerCenterRight', 'centerRightTop'],
      ['centerLeftLeft', 'centerLeftRight'],
      ['centerRightBottom', 'bottomRight'],
    ],
  ],
  [
    'no water comes to the boiler that feeds the baths',
    dry,
    [
      ['centerLeftTop', 'bottomLeft'],
      ['centerLeftLeft', 'bottomCenter'],
      ['centerLeftRight', 'bottomRight'],
      ['top', 'centerCenterTop'],
      ['centerCenterLeft', 'centerRightTop'],
      ['centerCenterRight', 'centerRightBottom'],
    ],
  ],
  [
    'two baths have no pipe yet when the upper ends are joined',
    dry,
    [
      ['top', 'centerCenterTop'],
      ['centerLeftTop', 'centerCenterLeft'],
      ['centerLeftLeft', 'centerLeftRight'],
      ['centerCenterRight', 'centerRightTop'],
      ['centerRightBottom', 'bottomRight'],
    ],
  ],
])('lost when %s', async (_, reason, pairs) => {
  await join(...pairs);
  expect([verdict(), textOf('fail/says')]).toEqual([[false, true, true], reason]);
  await run(0.5);
  await tap('btnAgain');
  expect([verdict(), strokes()]).toEqual([[false, false, false], 0]);
  // Each lost game had used both of these ends, so a stroke between them shows that the restart
  // has freed them.
  await join(['top', 'centerRightTop']);
  expect(strokes()).toBe(1);
});

test('only a stroke from one free end to another stays; what it began on is free again', async () => {
  // The start has already taken this end, so it is no longer free when the finger lifts, and the
  // stroke goes.
  await join(['top', 'top']);
  await drag('top', { x: 375, y: 700 }, 0.1);
  // Only the first stays: the second begins on a taken end and never becomes a stroke, and the
  // third ends on one and is thrown away.
  await join(['top', 'centerRightTop'], ['centerRightTop', 'bottomRight'], ['bottomRight', 'top']);
  expect(strokes()).toBe(1);
  // This works only if the stroke thrown away has given its first end back.
  await join(['bottomRight', 'centerRightBottom']);
  expect(strokes()).toBe(2);
});
