/**
 * The nought of the game's letters looks like the sign 口, in a game that counts and that plays with signs. Here it is
 * drawn anew, round, in the bytes that the old one had, so that all else in the font file stays as it is.
 */
import { glyphsOf, outlineOf } from './font-file.ts';

/** Everything in the font's units, of which a letter is 1000 high. */
const CENTRE = { x: 333, y: 360 };
/** The curves run between seven points each. Begun at these angles they take the fewest bytes: short ways take one. */
const POINTS = 7;
const OUTER = { width: 268, height: 368, from: 125 };
const INNER = { width: 186, height: 284, from: 205 };

type Point = [x: number, y: number];

export function withRoundZero(original: Uint8Array): Buffer {
  const font = Buffer.from(original);
  const old = outlineOf(font, glyphsOf(font).get('0'.charCodeAt(0))!);
  const outline = encode([ellipse(OUTER, 1), ellipse(INNER, -1)]);
  if (outline.length > old.length) throw new Error(`The new nought takes ${outline.length} bytes of ${old.length}`);
  outline.copy(old);
  return font;
}

// ---- drawing it

/** Points beside a curve lie further out than the curve itself. */
function ellipse({ width, height, from }: typeof OUTER, turn: 1 | -1): Point[] {
  const out = 1 / Math.cos(Math.PI / POINTS);
  return Array.from({ length: POINTS }, (_, index) => {
    const angle = (from / 180 - (turn * 2 * index) / POINTS) * Math.PI;
    const [x, y] = [Math.cos(angle) * width * out, Math.sin(angle) * height * out];
    return [Math.round(CENTRE.x + x), Math.round(CENTRE.y + y)];
  });
}

const SHORT = { x: 2, y: 4 };
const POSITIVE = { x: 16, y: 32 };

/** An outline as font files have it: its box, the last point of each edge, then how each point lies to the one before. */
function encode(edges: Point[][]): Buffer {
  const points = edges.flat();
  const head = Buffer.alloc(10 + 2 * edges.length + 2);
  const xs = points.map(([x]) => x);
  const ys = points.map(([, y]) => y);
  const box = [Math.min(...xs), Math.min(...ys), Math.max(...xs), Math.max(...ys)];
  for (const [index, value] of [edges.length, ...box].entries()) head.writeInt16BE(value, 2 * index);
  for (const index of edges.keys()) head.writeUInt16BE(edges.slice(0, index + 1).flat().length - 1, 10 + 2 * index);

  const flags = points.map(() => 0);
  const steps = [xs, ys].flatMap((values, axis) => {
    const name = axis ? 'y' : 'x';
    return values.flatMap((value, index) => {
      const step = value - (values[index - 1] ?? 0);
      if (Math.abs(step) > 255) return [(step >> 8) & 0xff, step & 0xff];
      flags[index]! |= SHORT[name] | (step >= 0 ? POSITIVE[name] : 0);
      return [Math.abs(step)];
    });
  });
  return Buffer.concat([head, Buffer.from(flags), Buffer.from(steps)]);
}
