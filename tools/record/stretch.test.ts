import { expect, test } from 'vitest';
import { RATE } from '../sound/samples.ts';
import { stretch } from './stretch.ts';

test('a stretched tone is longer, and keeps its pitch and loudness', () => {
  const tone = Float32Array.from({ length: RATE }, (_, i) => Math.sin((2 * Math.PI * 200 * i) / RATE));
  const longer = stretch(tone, 1.2);
  expect(longer.length).toBe(1.2 * RATE);
  const middle = longer.subarray(0.1 * RATE, 1.1 * RATE);
  const waves = middle.filter((sample, i) => sample >= 0 && middle[i - 1]! < 0).length;
  expect(Math.abs(waves - 200)).toBeLessThan(3);
  for (let at = 0; at < RATE; at += 320) {
    expect(Math.max(...middle.subarray(at, at + 320))).toBeGreaterThan(0.9);
  }
});
