import { expect, test } from 'vitest';
import { bend } from './ceiling.ts';

test('what is loud bends under the ceiling, in order, and all else stays as it is', () => {
  expect([-0.8, 0, 0.3].map(bend)).toEqual([-0.8, 0, 0.3]);
  const loud = [0.8, 0.9, 1.18, 1.5].map(bend);
  expect(loud).toEqual([...loud].sort());
  expect(loud.at(-1)).toBeLessThan(1);
  expect(bend(-1.18)).toBe(-bend(1.18));
});
