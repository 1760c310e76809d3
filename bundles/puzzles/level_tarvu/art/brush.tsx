/** Signs and their parts as a brush writes them: white, so that they can take any colour. */
import { type Picture, picture } from '#art';
import type { Element } from '#engine/jsx-runtime';
import { pieces } from './pieces.ts';
import { strokes } from './strokes.ts';

/** Sides of the square that holds a sign, and of the one that the strokes are given on. */
export const SIGN = 96;
const GRID = 512;

const written = (paths: readonly string[], thicker: number, colour = '#fff'): Element => (
  <g fill={colour} stroke={colour} stroke-width={thicker} stroke-linejoin="round">
    {paths.map(path => (
      <path d={path} />
    ))}
  </g>
);

export const Brushed = ({ sign }: { sign: string }) => (
  <g transform={`scale(${SIGN / GRID}) translate(0 6)`}>{written(strokes[sign]!, 13)}</g>
);

export const signPicture = (sign: string): Picture => picture(SIGN, SIGN, <Brushed sign={sign} />);

/** "乘 0-2 8 9" are five strokes of that sign. */
function strokesOf(part: string): string[] {
  const [sign = '', ...ranges] = pieces[part]!.split(' ');
  return ranges.flatMap(range => {
    const [first = 0, last = first] = range.split('-').map(Number);
    return strokes[sign]!.slice(first, last + 1);
  });
}

const POINTS: Record<string, number> = { M: 1, l: 1, q: 2, c: 3, z: 0 };

/** Every corner and handle of an outline; all but the first are told from where the pen is. */
function* pointsOf(path: string): Generator<[x: number, y: number]> {
  let [x, y] = [0, 0];
  for (const [, command = '', numbers = ''] of path.matchAll(/([Mlqcz])([^Mlqcz]*)/g)) {
    const values = (numbers.match(/-?\d+/g) ?? []).map(Number);
    const count = POINTS[command]! * 2;
    for (let start = 0; start < values.length; start += count) {
      const [fromX, fromY] = command === 'M' ? [0, 0] : [x, y];
      for (let at = start; at < start + count; at += 2) {
        [x, y] = [fromX + values[at]!, fromY + values[at + 1]!];
        yield [x, y];
      }
    }
  }
}

const FACE = { width: 76, height: 78 };
/** As large as the tile allows; but a dot stays a dot. */
const LARGEST = 0.28;
/** How thick a stroke looks on every tile. */
const INK = 6.5;
const STROKE = 13;

export function partPicture(part: string, colour?: string): Picture {
  const paths = strokesOf(part);
  const points = paths.flatMap(path => [...pointsOf(path)]);
  const [xs, ys] = [points.map(([x]) => x), points.map(([, y]) => y)];
  const [left, top] = [Math.min(...xs), Math.min(...ys)];
  const [width, height] = [Math.max(...xs) - left, Math.max(...ys) - top];
  const scale = Math.min((FACE.width - 14) / width, (FACE.height - 14) / height, LARGEST);
  const x = FACE.width / 2 - (left + width / 2) * scale;
  const y = FACE.height / 2 - (top + height / 2) * scale;
  return picture(
    FACE.width,
    FACE.height,
    <g transform={`translate(${x} ${y}) scale(${scale})`}>
      {written(paths, Math.max(0, INK / scale - STROKE), colour)}
    </g>,
  );
}

const marks: Record<string, Element> = {
  '，': <path d="M40 30q14 0 14 15 0 16-20 26 9-12 5-18-12-2-12-12t13-11z" />,
  '。': <path d="M48 30a17 17 0 1 1-.1 0zm0 9a8 8 0 1 0 .1 0z" fill-rule="evenodd" />,
  '？': (
    <path d="M27 34q2-21 22-21 21 0 21 19 0 12-12 18-6 4-6 12h-10q0-14 9-20 8-5 8-10 0-10-10-10-11 0-12 12zM47 69a7 7 0 1 1-.1 0z" />
  ),
};

/** A mark of punctuation, for the text or for a tile. */
export const markPicture = (mark: string): Picture => picture(SIGN, SIGN, <g fill="#fff">{marks[mark]!}</g>);
