import { expect, test } from 'vitest';
import { fittingScale } from './map-frame.ts';

test('a high frame shows spare ceiling and floor, a low one the whole middle', () => {
  const scaleIn = (frame: number) => fittingScale(frame, 1210, 920);
  expect([460, 920, 1100, 1210, 2420].map(scaleIn)).toEqual([0.5, 1, 1, 1, 2]);
  expect(fittingScale(460, 920, 920)).toBe(0.5);
});
