import { expect, test } from 'vitest';
import { Node, seedRandom } from '#engine';
import { isSameDay } from '#libs/utils/time-util';
import { arrayDeepCopy, inArray, Range, randomSelectArr, shuffle } from './lists.ts';
import { getNodeBoundingBox, getWorldBoundingBox, nodeToNodePos } from './places.ts';
import { formatTime, formatTimer, formatTimerCN, formatTimerHaveHour } from './times.ts';

const date = new Date(2027, 0, 9, 7, 5, 3).getTime();

test.each([
  [formatTimer(59), '00:59'],
  [formatTimer(3725.9), '02:05'],
  [formatTimerHaveHour(3725), '1:02:05'],
  [formatTimerCN(6000), '100分00秒'],
  [formatTime(3725, 'hh:mm:ss'), '01:02:05'],
  [formatTime(60, 'm:ss'), '1:00'],
  [formatTime(date, 'YYYY-MM-D hh:m:ss', true), '2027-01-9 07:5:03'],
  [formatTime(Number.NaN, 'hh'), 'NaN'],
])('the text %s', (text, expected) => {
  expect(text).toBe(expected);
});

test('a day ends at midnight', () => {
  const [evening, night] = [new Date(2027, 0, 1, 23, 59), new Date(2027, 0, 2, 0, 1)].map(Number) as [number, number];
  expect(isSameDay(evening, night)).toBe(false);
  expect(isSameDay(night, date - 7 * 86_400_000)).toBe(true);
});

test('lists by chance', () => {
  seedRandom(1);
  const list = [1, 2, 3, 4];
  expect(randomSelectArr(list, 4)).toBe(list);
  expect(randomSelectArr(list, -1)).toEqual([]);
  expect(new Set(randomSelectArr(list, 3)).size).toBe(3);
  expect(list).toEqual([1, 2, 3, 4]);
  expect(shuffle(list).sort()).toEqual([1, 2, 3, 4]);
  expect(list).toEqual([]);
  const drawn = Array.from({ length: 200 }, () => Range(1, 3));
  expect(new Set(drawn)).toEqual(new Set([1, 2, 3]));
  expect(drawn.filter(number => number === 2).length).toBeGreaterThan(80);
  seedRandom();
});

test('copies and text comparison', () => {
  const row = { id: 1 };
  const [copy] = arrayDeepCopy([row]);
  expect(copy).toEqual(row);
  expect(copy).not.toBe(row);
  expect([inArray([1, 2], '2'), inArray([12], 2), inArray([], '')]).toEqual([true, false, false]);
});

test('boxes and places across the tree', () => {
  const root = new Node();
  const shelf = new Node('shelf');
  shelf.setPosition(100, 50);
  const bear = new Node('bear');
  bear.setSize(20, 10);
  root.addChild(shelf);
  shelf.addChild(bear);
  expect(getWorldBoundingBox(bear)).toMatchObject({ x: 90, y: 45, width: 20, height: 10 });
  expect(getNodeBoundingBox(bear, shelf)).toMatchObject({ x: -10, y: -5, width: 20, height: 10 });
  const hand = new Node('hand');
  root.addChild(hand);
  nodeToNodePos(hand, bear);
  expect(hand.position).toEqual({ x: 100, y: 50 });
  bear.active = false;
  expect(getWorldBoundingBox(bear)).toMatchObject({ width: 0, height: 0 });
});
