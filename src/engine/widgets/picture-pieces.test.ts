import { expect, test } from 'vitest';
import { Page } from '../assets/page.ts';
import { SpriteFrame } from '../assets/sprite-frame.ts';
import { filledAcross, filledAround, filledUp, type Piece, sliced, tiled } from './picture-pieces.ts';

const page = new Page('', 512, 512);
/** 100 by 100, of which the compiler cut off the outer 10 on all sides. */
const trimmed = new SpriteFrame(
  '',
  {
    page: 0,
    x: 0,
    y: 0,
    w: 160,
    h: 160,
    width: 100,
    height: 100,
    left: 10,
    top: 10,
    pixels: 2,
    slice: [30, 30, 30, 30],
  },
  page,
);
const box = { width: 200, height: 100 };

/** Area and middle (y down) of all pieces, and the range of the picture that they show. */
function measure(pieces: Piece[]) {
  let area = 0;
  let x = 0;
  let y = 0;
  for (const { points } of pieces) {
    for (const [index, point] of points.entries()) {
      const next = points[(index + 1) % points.length]!;
      const cross = point.x * next.y - next.x * point.y;
      area += cross / 2;
      x += ((point.x + next.x) * cross) / 6;
      y += ((point.y + next.y) * cross) / 6;
    }
  }
  const seen = pieces.flatMap(piece => piece.uvs).flatMap(uv => [uv.x, uv.y]);
  return {
    area: Math.round(area),
    x: Math.round(x / area),
    y: Math.round(y / area),
    from: Math.min(...seen),
    to: Math.max(...seen),
  };
}

// What can be seen of the stretched picture is 160 by 80 in the middle of the box.
test.each([
  ['across, the left half', filledAcross(trimmed, box, 0, 0.5), 80 * 80, 60, 50],
  ['across, backwards from the right', filledAcross(trimmed, box, 1, -0.5), 80 * 80, 140, 50],
  ['up, the lower half', filledUp(trimmed, box, 0, 0.5), 160 * 40, 100, 70],
  ['around, the quarter above on the right', filledAround(trimmed, box, 0, 0.25), 80 * 40, 140, 30],
  ['around, clockwise from the top, three quarters', filledAround(trimmed, box, 0.25, -0.75), 3 * 80 * 40, 113, 57],
  ['around, all', filledAround(trimmed, box, 0.4, 1), 160 * 80, 100, 50],
])('%s', (_what, pieces, area, x, y) => {
  const { from, to, ...rest } = measure(pieces);
  expect(rest).toEqual({ area, x, y });
  expect([from >= 0.0999, to <= 0.9001]).toEqual([true, true]);
});

test('a sliced picture keeps its corners and a tiled one its size', () => {
  expect(measure(sliced(trimmed, box)).area).toBe(180 * 80);
  expect(sliced(trimmed, box)[0]!.points[2]).toEqual({ x: 30, y: 30 });
  expect(measure(tiled(trimmed, box)).area).toBe(2 * 80 * 80);
});

test('a picture that was drawn with few pixels reaches all edges of its box', () => {
  const info = { page: 0, x: 0, y: 0, w: 30, h: 30, width: 100, height: 100, pixels: 0.304 };
  expect(measure(sliced(new SpriteFrame('', info, page), box)).area).toBe(200 * 100);
});
