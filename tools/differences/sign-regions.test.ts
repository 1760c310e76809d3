/*
 * Stretches the region of a word over its sign and expects it to stop at the neighbours, which
 * stay as they were. The sign would reach to 340 across and 240 down, but the cat begins at 250
 * and the dog at 200, which leaves 250 - 40 = 210 by 200 - 90 = 110.
 */
import { expect, test } from 'vitest';
import { coverSigns } from './sign-regions.ts';

test('a sign can be tapped everywhere, up to the next difference', () => {
  const word = { name: 'sign', x: 100, y: 100, width: 80, height: 80 };
  const cat = { name: 'cat', x: 250, y: 150, width: 80, height: 80 };
  const dog = { name: 'dog', x: 100, y: 200, width: 80, height: 80 };
  const sign = { x: 40, y: 90, width: 300, height: 150 };
  expect(coverSigns([word, cat, dog], name => (name === 'sign' ? [sign] : []))).toEqual([
    { name: 'sign', x: 40, y: 90, width: 210, height: 110 },
    cat,
    dog,
  ]);
});
