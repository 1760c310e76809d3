import { describe, expect, test, vi } from 'vitest';
import * as MathUtil from './math-util.ts';

const { SortAlgorithm, SortOrder } = MathUtil;
const chance = vi.hoisted(() => ({ random: (): number => 0 }));
vi.mock('#engine/random', () => ({ random: () => chance.random() }));

describe.each(Object.entries(SortAlgorithm))('sort by %s', (_name, algorithm) => {
  const rows = () => [
    { n: 5, id: 'a' },
    { n: 7, id: 'b' },
    null,
    { n: 5, id: 'c' },
    { n: 9, id: 'd' },
    { n: 5, id: 'e' },
  ];
  const ids = (list: ReturnType<typeof rows>) => list.map(row => row?.id ?? '-').join('');

  test('orders both ways, keeps equal rows in place, counts a missing row as 0', () => {
    expect(ids(MathUtil.sort(rows(), 'n', SortOrder.ASC, algorithm))).toBe('-acebd');
    expect(ids(MathUtil.sort(rows(), 'n', SortOrder.DESC, algorithm))).toBe('dbace-');
  });

  test('works in place unless it promises a new list', () => {
    const list = [3, 1, 2];
    const sorted = MathUtil.sort(list, undefined, SortOrder.ASC, algorithm);
    expect(sorted).toEqual([1, 2, 3]);
    expect(list).toEqual(algorithm === SortAlgorithm.DICHOTOMY ? [3, 1, 2] : [1, 2, 3]);
  });
});

test('the three ways to draw a whole number differ at the ends', () => {
  const drawn = (generator: number) => {
    chance.random = () => generator;
    return [MathUtil.getIntAreaRandom(3, 5), MathUtil.getRandomInt([3, 5]), MathUtil.getRandomInt(3, 5)];
  };
  expect(drawn(0.2)).toEqual([3, 3, 3]);
  expect(drawn(0.3)).toEqual([4, 3, 3]);
  expect(drawn(0.7)).toEqual([4, 5, 5]);
  expect(drawn(0.99)).toEqual([5, 5, 5]);
});

test('weights, angles and rounding', () => {
  expect([MathUtil.getArrIndex([0, 0, 5]), MathUtil.getArrIndex([0, 0]), MathUtil.getArrIndex([])]).toEqual([2, 0, 0]);
  expect([-30, 720, 360.5].map(MathUtil.getMinRotate)).toEqual([330, 0, 0.5]);
  expect([MathUtil.toFixed(1.005, 2), MathUtil.toFixed(2.5, 0)]).toEqual([1, 3]);
  expect(MathUtil.getRandomFormArr([])).toBeUndefined();
});
