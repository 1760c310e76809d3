import { expect, test } from 'vitest';
import { penSize } from './pen-mark.ts';

const pen = { width: 100, height: 100 };

test.each([
  [40, 300, 300, 300],
  [150, 300, 300, 300],
  [100, 600, 450, 450],
  [200, 800, 200, 800],
])('a thing of %i × %i gets a mark of %i × %i', (width, height, markWidth, markHeight) => {
  expect(penSize({ width, height }, pen, 130)).toEqual({ width: markWidth, height: markHeight });
});
