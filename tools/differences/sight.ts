/** What eyes make of two pictures: how much differs, how plainly, and where. */
import { pictureSize } from '#art/differences/size';
import type { Shot } from './scenery.ts';

const { width, height } = pictureSize;

export interface Box {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** Of each pixel, from 0 to about 100: the distance of the two colours, as it looks. */
export type Distances = Float32Array;

/** Nobody sees less. */
const VISIBLE = 4;
/** Nobody needs more. */
const GLARING = 25;

export function compare(one: Shot, other: Shot): Distances {
  const distances = new Float32Array(width * height);
  for (let pixel = 0, i = 0; pixel < distances.length; pixel++, i += 3) {
    if (one[i] === other[i] && one[i + 1] === other[i + 1] && one[i + 2] === other[i + 2]) continue;
    distances[pixel] = distance(one.subarray(i, i + 3), other.subarray(i, i + 3));
  }
  return distances;
}

/** Where pixels differ visibly, within the box. */
export function* differing(
  distances: Distances,
  box: Box = { x: 0, y: 0, width, height },
): Generator<[number, number]> {
  for (let y = box.y; y < box.y + box.height; y++) {
    for (let x = box.x; x < box.x + box.width; x++) if (distances[y * width + x]! >= VISIBLE) yield [x, y];
  }
}

/** About how many pixels differ glaringly, or more of them less so. */
export function amountSeen(distances: Distances, box?: Box): number {
  let sum = 0;
  for (const [x, y] of differing(distances, box)) sum += Math.min(1, distances[y * width + x]! / GLARING);
  return sum;
}

/** The smallest box around all that differs; null when the two look the same. */
export function boxAround(distances: Distances): Box | null {
  let [left, top, right, bottom]: number[] = [width, height, -1, -1];
  for (const [x, y] of differing(distances)) {
    left = Math.min(left, x);
    right = Math.max(right, x);
    top = Math.min(top, y);
    bottom = Math.max(bottom, y);
  }
  return right < 0 ? null : { x: left, y: top, width: right - left + 1, height: bottom - top + 1 };
}

// ---- seen from far

/** Side of the cells into which the eye gathers what it sees. */
const CELL = 12;
const columns = Math.ceil(width / CELL);

/**
 * The largest distance between the mean colours of two cells. A ball that is only turned differs in many pixels, and
 * yet looks the same.
 */
export function contrast(one: Shot, other: Shot, box: Box): number {
  let most = 0;
  for (let y = box.y; y < box.y + box.height; y += CELL) {
    for (let x = box.x; x < box.x + box.width; x += CELL) {
      most = Math.max(most, distance(meanColour(one, x, y), meanColour(other, x, y)));
    }
  }
  return most;
}

/** How much differs for whoever only glances at them. */
export function glance(one: Shot, other: Shot): number {
  let sum = 0;
  for (let y = 0; y < height; y += CELL) {
    for (let x = 0; x < width; x += CELL) {
      const seen = distance(meanColour(one, x, y), meanColour(other, x, y));
      if (seen >= VISIBLE) sum += Math.min(1, seen / GLARING) * CELL ** 2;
    }
  }
  return sum;
}

function meanColour(shot: Shot, left: number, top: number): number[] {
  const sum = [0, 0, 0];
  let count = 0;
  for (let y = top; y < Math.min(height, top + CELL); y++) {
    for (let x = left; x < Math.min(width, left + CELL); x++, count++) {
      for (let channel = 0; channel < 3; channel++) sum[channel]! += shot[(y * width + x) * 3 + channel]!;
    }
  }
  return sum.map(value => Math.round(value / count));
}

/** In how many separate places the two differ. */
export function countSpots(distances: Distances): number {
  const cells = new Set<number>();
  for (const [x, y] of differing(distances)) cells.add(Math.floor(y / CELL) * columns + Math.floor(x / CELL));
  let spots = 0;
  for (const first of cells) {
    spots += 1;
    const joined = [first];
    for (const cell of joined) {
      cells.delete(cell);
      for (const beside of neighbours(cell)) if (cells.delete(beside)) joined.push(beside);
    }
  }
  return spots;
}

const neighbours = (cell: number) =>
  [-columns, 0, columns].flatMap(row => [-1, 0, 1].map(column => cell + row + column));

// ---- colours

const linear = Float32Array.from({ length: 256 }, (_, value) => {
  const share = value / 255;
  return share <= 0.04045 ? share / 12.92 : ((share + 0.055) / 1.055) ** 2.4;
});

function distance(one: ArrayLike<number>, other: ArrayLike<number>): number {
  const [lightness, a, b] = perceived(one);
  const [otherLightness, otherA, otherB] = perceived(other);
  return Math.hypot(lightness - otherLightness, a - otherA, b - otherB) * 100;
}

/** In the colour space OKLab, in which equal distances look equal. */
function perceived(colour: ArrayLike<number>): [number, number, number] {
  const [red, green, blue] = [linear[colour[0]!]!, linear[colour[1]!]!, linear[colour[2]!]!];
  const long = Math.cbrt(0.4122214708 * red + 0.5363325363 * green + 0.0514459929 * blue);
  const middle = Math.cbrt(0.2119034982 * red + 0.6806995451 * green + 0.1073969566 * blue);
  const short = Math.cbrt(0.0883024619 * red + 0.2817188376 * green + 0.6299787005 * blue);
  return [
    0.2104542553 * long + 0.793617785 * middle - 0.0040720468 * short,
    1.9779984951 * long - 2.428592205 * middle + 0.4505937099 * short,
    0.0259040371 * long + 0.7827717662 * middle - 0.808675766 * short,
  ];
}
