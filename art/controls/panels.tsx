/** What words and things stand on. */
import { colours, cream, darker, ink, lighter, shade } from '../palette.ts';
import { control, type Size } from './control.ts';

/**
 * The keys are the styles of the panel below and the first, cream, is its default. The rim, its
 * lower edge and the inner line are derived from these two colours, so a new sheet needs nothing
 * more.
 */
const sheets = {
  cream: { fill: cream, edge: '#e0a766' },
  white: { fill: '#ffffff', edge: '#efd9b8' },
  gold: { fill: '#ffe9ae', edge: '#ffc23c' },
  blue: { fill: '#eaf5ff', edge: '#4fa3e3' },
  green: { fill: '#eefbe9', edge: '#5cc46a' },
  red: { fill: '#fff0ec', edge: '#ee5f5b' },
  purple: { fill: '#f4efff', edge: '#8d6be0' },
  dark: { fill: '#4a3328', edge: '#33221a' },
  blueprint: { fill: '#3a6db5', edge: '#dfeaf7' },
} as const;

/**
 * At most 34, and less on small panels so that opposite corners cannot meet: 610 by 720 gives 34,
 * a height of 60 gives 18. Drawing and slicing share it.
 */
const cornerOf = ({ width, height }: Size) => Math.min(34, width * 0.3, height * 0.3);

export const panel = control({
  styles: Object.keys(sheets) as (keyof typeof sheets)[],
  size: { width: 610, height: 720 },
  draw: (style, size) => {
    const { width, height } = size;
    const { fill, edge } = sheets[style];
    const corner = cornerOf(size);
    // Width of the coloured rim, about a quarter of the corner but at least 3: a corner of 34
    // gives 8.84, one of 10 gives 3. The inner sheets use the corner less the rim as their radius,
    // which keeps both curves parallel.
    const rim = Math.max(3, corner * 0.26);
    // How far the dark lower edge shows under the rim, 7.956 on a large panel. The face is
    // shortened by it, so the whole stays within the given height.
    const depth = rim * 0.9;
    // The two inner sheets end at the same height, but the upper one begins half a rim lower. What
    // is left of the darker one looks like a shadow cast by the rim.
    return (
      <g>
        <defs>
          <linearGradient id="edge" x2="0" y2="1">
            <stop stop-color={lighter(edge, 0.25)} />
            <stop offset="1" stop-color={edge} />
          </linearGradient>
        </defs>
        <rect y={depth} width={width} height={height - depth} rx={corner} fill={darker(edge, 0.3)} />
        <rect width={width} height={height - depth} rx={corner} fill="url(#edge)" />
        <rect
          x={rim}
          y={rim}
          width={width - rim * 2}
          height={height - depth - rim * 2}
          rx={corner - rim}
          fill={darker(fill, 0.1)}
        />
        <rect
          x={rim}
          y={rim * 1.5}
          width={width - rim * 2}
          height={height - depth - rim * 2.5}
          rx={corner - rim}
          fill={fill}
        />
      </g>
    );
  },
  slice: size => {
    const corner = Math.ceil(cornerOf(size)) + 1;
    // The lower border takes 8 more for the thick edge, but no more than half the height: 610 by
    // 720 gives 35 and 43, while a height of 40 gives 13 and 20.
    return [corner, corner, corner, Math.min(corner + 8, Math.floor(size.height / 2))];
  },
});

/** Plain colour with nothing on it: veils, masks, lines. */
export const plain = control({
  soft: true,
  styles: ['white', 'black', 'cream', 'shade'],
  size: { width: 8, height: 8 },
  // White and black are fixed here, while cream and shade come from the palette and change with
  // it.
  draw: (style, { width, height }) => (
    <rect width={width} height={height} fill={{ white: '#fff', black: '#000', cream, shade }[style]} />
  ),
  // Leaves 4 of the 8 units in the middle to stretch.
  slice: () => [2, 2, 2, 2],
});

/** A rounded square to be coloured, such as a cell with a character. */
export const tile = control({
  styles: ['white'],
  size: { width: 80, height: 80 },
  draw: (_style, { width, height }) => <rect width={width} height={height} rx="16" fill="#fff" />,
  // Two more than the fixed corner radius of 16, so the curve stays out of the stretched part.
  slice: () => [18, 18, 18, 18],
});

/** A row of a list: flat, with a thin edge. */
export const row = control({
  styles: ['white', 'gold', 'cream', 'grey'],
  size: { width: 530, height: 82 },
  draw: (style, { width, height }) => {
    // Fill first, then edge; the order matters because the pair is taken apart by position.
    const [fill, edge] = {
      white: ['#ffffff', '#efd9b8'],
      gold: ['#ffe39a', '#ffc23c'],
      cream: ['#fff1d6', '#f0d5a8'],
      grey: ['#ebe4dc', '#d3c8bc'],
    }[style];
    // The inner sheet starts 4 from the top and ends 5 from the bottom, which makes the lower edge
    // a little heavier.
    return (
      <g>
        <rect width={width} height={height} rx="22" fill={edge} />
        <rect x="4" y="4" width={width - 8} height={height - 9} rx="18" fill={fill} />
      </g>
    );
  },
  // Covers the outer radius of 22 with 2 to spare.
  slice: () => [24, 24, 24, 24],
});

/** A place for a thing that is found or still to be found. */
export const slot = control({
  styles: ['full', 'empty', 'right', 'wrong'],
  size: { width: 92, height: 92 },
  draw: (style, { width, height }) => {
    // Right and wrong borrow the palette's green and red. The empty slot differs in more than this
    // colour: its lower edge is fainter, its ground darker, and a shaded strip at the top makes it
    // look hollow.
    const edge = { full: '#e0a766', empty: '#eac795', right: colours.green, wrong: colours.red }[style];
    return (
      <g>
        <rect width={width} height={height} rx="20" fill={darker(edge, style === 'empty' ? 0.06 : 0.2)} />
        <rect width={width} height={height - 4} rx="20" fill={edge} />
        <rect
          x="4"
          y="4"
          width={width - 8}
          height={height - 12}
          rx="16"
          fill={style === 'empty' ? '#f6dfb8' : '#fffdf8'}
        />
        {style === 'empty' && <rect x="4" y="4" width={width - 8} height="12" rx="6" fill="#e6c592" opacity=".5" />}
      </g>
    );
  },
  // Covers the outer radius of 20 with 2 to spare.
  slice: () => [22, 22, 22, 22],
});

/** The dark strip behind coins, energy and hints. */
export const counter = control({
  styles: ['dark', 'light'],
  size: { width: 168, height: 48 },
  // The dark form is two translucent layers, so the ground shines through and the middle, where
  // they overlap, is darker than the rim. The light form is opaque.
  draw: (style, { width, height }) =>
    style === 'dark' ? (
      <g>
        <rect width={width} height={height} rx={height / 2} fill={shade} opacity=".38" />
        <rect x="3" y="3" width={width - 6} height={height - 6} rx={height / 2 - 3} fill={shade} opacity=".55" />
      </g>
    ) : (
      <g>
        <rect width={width} height={height} rx={height / 2} fill={ink} />
        <rect x="4" y="4" width={width - 8} height={height - 8} rx={height / 2 - 4} fill={cream} />
      </g>
    ),
  // Both ends are half circles, so each border is half the height rounded up: 48 gives 24 and 24.
  // The strip must be wider than the two together to have a middle that stretches.
  slice: ({ height }) => [Math.ceil(height / 2), 0, Math.ceil(height / 2), 0],
});

export const tab = control({
  styles: ['on', 'off'],
  size: { width: 180, height: 72 },
  draw: (style, { width, height }) => {
    const on = style === 'on';
    // A tab that is off begins 8 units lower but stands on the same base line, so the chosen one
    // rises above its neighbours.
    const top = on ? 0 : 8;
    // Outline with round upper corners and a straight foot. The inset shrinks the radius as well,
    // 24 to 18 for an inset of 6, so rim and face curve about the same centres. It is not applied
    // at the bottom, where the face runs to the edge without a rim.
    const shape = (inset: number) =>
      `M${inset} ${height}V${top + 24}q0-${24 - inset} ${24 - inset}-${24 - inset}H${width - 24}q${24 - inset} 0 ${24 - inset} ${24 - inset}V${height}z`;
    return (
      <g>
        <path d={shape(0)} fill={on ? '#e0a766' : '#c98f52'} />
        <path d={shape(6)} fill={on ? cream : '#eec48b'} />
      </g>
    );
  },
  // The upper border must hold the lower, switched-off form too: 8 of shift and 24 of corner make
  // 32, and 2 are added. The foot has no curve and needs little.
  slice: () => [28, 34, 28, 4],
});

/** Where a player types. */
export const input = control({
  styles: ['white'],
  size: { width: 420, height: 76 },
  // Both inner sheets end 4 above the bottom, but the bright one starts 6 lower, which leaves a
  // darker band at the top as if the field were sunk.
  draw: (_, { width, height }) => (
    <g>
      <rect width={width} height={height} rx="20" fill="#cf9f6b" />
      <rect x="4" y="4" width={width - 8} height={height - 8} rx="16" fill="#f1e3ce" />
      <rect x="4" y="10" width={width - 8} height={height - 14} rx="16" fill="#fffdf9" />
    </g>
  ),
  // Covers the outer radius of 20 with 4 to spare.
  slice: () => [24, 24, 24, 24],
});

/** A speech bubble; its tail hangs below, near the named side. */
export const bubble = control({
  styles: ['left', 'right', 'thought'],
  size: { width: 300, height: 130 },
  draw: (style, { width, height }) => {
    // The last 26 units belong to the tail or the thought dots, so the box itself is shorter than
    // the control: 130 leaves 104.
    const body = height - 26;
    // Low bubbles get half the body as their radius: a body of 60 gives 30.
    const corner = Math.min(34, body / 2);
    // With 0 the stroke colour is left out, and the same shapes come out as bare white fill.
    const outline = (grow: number) => ({
      stroke: grow ? ink : undefined,
      'stroke-width': grow,
      'stroke-linejoin': 'round',
    });
    const box = <rect x="4" y="4" width={width - 8} height={body - 8} rx={corner} fill="#fff" />;
    const tail = <path d={`M44 ${body - 10}c2 14-2 24-14 30 18 2 36-8 44-30z`} fill="#fff" />;
    const dots = (
      <g fill="#fff">
        <circle cx="52" cy={body + 4} r="9" />
        <circle cx="36" cy={body + 17} r="5" />
      </g>
    );
    // Box and tail are one group so that they can be painted twice: first with a 7-unit ink
    // stroke, then plain. The second pass covers the ink where the tail joins the box, and the
    // outline runs around both as one.
    const shape = (grow: number) => (
      <g {...outline(grow)}>
        {box}
        {style === 'thought' ? dots : tail}
      </g>
    );
    // The right form is the left one mirrored: the shift by the width brings it back into view
    // after the flip. At a width of 300 the tail's edge at 44 lands at 256. A thought is not
    // mirrored and keeps its dots on the left.
    return (
      <g transform={style === 'right' ? `translate(${width} 0) scale(-1 1)` : undefined}>
        {shape(7)}
        {shape(0)}
      </g>
    );
  },
  slice: ({ height }) => {
    const corner = Math.min(36, Math.floor((height - 26) / 2));
    // Eighty on either side holds the tail, which reaches 74 plus half its stroke, in both
    // directions. The lower border adds 24 for it. For a height of 80 this gives 27 above and 51
    // below, with 2 units left to stretch.
    return [80, corner, 80, corner + 24];
  },
});

/** A banner for a title, with its ends folded back. */
export const ribbon = control({
  styles: ['red', 'gold', 'green', 'blue', 'purple', 'grey'],
  size: { width: 670, height: 124 },
  draw: (style, { width, height }) => {
    const colour = colours[style];
    // Where the front begins, at most 64 units in: a width of 670 gives 64, one of 300 gives 42.
    const end = Math.min(64, width * 0.14);
    const front = height * 0.84;
    // The tails hang this much lower than the front: at a height of 124 the front is 104.16 high
    // and the tails are shifted by 19.84, which makes both equally high.
    const drop = height - front;
    // Runs 34 units behind the front so that no gap shows, with a notch cut into the outer end at
    // half height. The other tail is this path mirrored.
    const tail = `M0 ${drop}H${end + 34}V${height}H0L${end * 0.5} ${drop + front / 2}z`;
    // Painted from back to front: tails, dark folds, then the banner. The folds start 14 above the
    // front's lower edge, the same as its corner radius, so they fill the space behind the rounded
    // corners.
    return (
      <g>
        <defs>
          <linearGradient id="cloth" x2="0" y2="1">
            <stop stop-color={lighter(colour, 0.22)} />
            <stop offset=".5" stop-color={colour} />
            <stop offset="1" stop-color={darker(colour, 0.06)} />
          </linearGradient>
        </defs>
        <path d={tail} fill={darker(colour, 0.2)} />
        <path d={tail} fill={darker(colour, 0.2)} transform={`translate(${width} 0) scale(-1 1)`} />
        <path d={`M${end} ${front - 14}v14l34 ${drop}v-${drop + 14}z`} fill={darker(colour, 0.45)} />
        <path d={`M${width - end} ${front - 14}v14l-34 ${drop}v-${drop + 14}z`} fill={darker(colour, 0.45)} />
        <rect x={end} width={width - end * 2} height={front} rx="14" fill={darker(colour, 0.25)} />
        <rect x={end} width={width - end * 2} height={front - 6} rx="14" fill="url(#cloth)" />
        <path
          d={`M${end + 16} 12H${width - end - 16}M${end + 16} ${front - 18}H${width - end - 16}`}
          stroke="#fff"
          stroke-opacity=".45"
          stroke-width="3"
          stroke-dasharray="12 8"
          stroke-linecap="round"
        />
      </g>
    );
  },
  slice: ({ width }) => {
    // The end of the front, the 34 units of fold and 2 to spare: 670 gives 100. It repeats the
    // formula used in draw, and the two must change together or the folds would be stretched.
    const end = Math.ceil(Math.min(64, width * 0.14)) + 36;
    return [end, 0, end, 0];
  },
});
