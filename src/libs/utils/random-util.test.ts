import { expect, test, vi } from 'vitest';
import { random, randomArray, randomInt, randomWord } from './random-util.ts';

const chance = vi.hoisted(() => ({ random: (): number => 0 }));
vi.mock('#engine/random', () => ({ random: () => chance.random() }));

test.each([
  [0, { one: 0, two: 2, whole: 2, weight: 1 }],
  [0.999999, { one: 4.999995, two: 3.999998, whole: 3, weight: 3 }],
])('bounds and weights when the generator gives %d', (drawn, expected) => {
  chance.random = () => drawn;
  expect(random()).toBe(drawn);
  expect(random(5)).toBeCloseTo(expected.one, 9);
  expect(random(2, 4)).toBeCloseTo(expected.two, 9);
  expect(randomInt(2, 4)).toBe(expected.whole);
  expect(randomArray([0, 3, 0, 1])).toBe(expected.weight);
  expect(randomArray([0, 0])).toBe(-1);
});

test('words keep to the alphabet, with a letter first when asked', () => {
  const words = Array.from({ length: 300 }, () => randomWord(16, true));
  expect(words.every(word => /^[a-zA-Z][0-9a-zA-Z]{15}$/.test(word))).toBe(true);
  expect(new Set(words.join(''))).toHaveProperty('size', 62);
  expect(randomWord(0, true)).toBe('');
});
