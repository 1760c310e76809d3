/**
 * The way past which the girl runs while something loads, in four depths. Each picture goes on seamlessly in a copy of
 * itself, and the nearer it is, the faster it passes.
 */
import { darker, lighter, type Picture, Prop, picture } from '#art';
import { PIECE } from './road-piece.ts';

/** Hills that end as high as they begin. */
const waves = (height: number, rise: number, turns: readonly [number, number], base: number) => {
  // Height of the ridge at x. The turns must be whole numbers, or the ridge would not meet itself
  // at x = PIECE. Since 0.5 + 0.32 + 0.18 = 1, the line stays between `base - rise` and `base`:
  // with 210 and 190, between 20 and 210.
  const top = (x: number) => {
    const turn = (x / PIECE) * Math.PI * 2;
    return base - rise * (0.5 + 0.32 * Math.sin(turn * turns[0] + 0.6) + 0.18 * Math.sin(turn * turns[1] + 2));
  };
  // Forty steps of 13 need 41 points, as both x = 0 and x = PIECE belong to the line.
  const points = Array.from({ length: 41 }, (_, i) => (i * PIECE) / 40);
  // Starts in the lower left corner, climbs to the ridge, follows it and drops to the bottom at
  // the right edge before closing.
  return `M0 ${height}${points.map(x => `L${x} ${top(x).toFixed(1)}`).join('')}V${height}z`;
};

/**
 * The trees take their width from `i % 2` and their height from `i % 3`, so the five look uneven:
 * the first is 32 wide and 54 high, the second 42 and 66. The last one ends at 436 + 32 = 468, so
 * none is cut by the edge of the piece.
 */
const far = picture(
  PIECE,
  220,
  <g>
    <path d={waves(220, 190, [1, 2], 210)} fill="#bfe3ea" />
    <path d={waves(220, 120, [1, 3], 214)} fill="#a9dbc0" />
    <g fill="#9bcfb4">
      {[40, 128, 226, 330, 436].map((x, i) => (
        <path d={`M${x} 214l${16 + (i % 2) * 5}-${54 + (i % 3) * 12} ${16 + (i % 2) * 5} ${54 + (i % 3) * 12}z`} />
      ))}
    </g>
  </g>,
);

/**
 * `x` and `width` are those of the wall alone; the roof juts out 12 on either side. `height` also
 * leaves out the roof, whose ridge is 56 higher.
 */
interface HouseProps {
  x: number;
  width: number;
  height: number;
  wall: string;
  roof: string;
}

/**
 * The origin is the left end of the wall's foot, at y 250, so everything above it has negative y.
 * A house 118 high has its ridge at 250 - 118 - 56 = 76. The windows are 28 wide, hence the 14
 * taken off to centre each on its share of the width.
 */
const House = ({ x, width, height, wall, roof }: HouseProps) => (
  <g transform={`translate(${x} 250)`}>
    <rect y={-height} width={width} height={height} fill={wall} />
    <rect x={width - 12} y={-height} width="12" height={height} fill={darker(wall, 0.12)} />
    <path d={`M-12 ${-height + 6}L${width / 2} ${-height - 56}L${width + 12} ${-height + 6}z`} fill={roof} />
    <path d={`M-12 ${-height + 6}L${width / 2} ${-height - 56}l8 8L4 ${-height + 6}z`} fill={lighter(roof, 0.25)} />
    {[0.28, 0.72].map(share => (
      <g transform={`translate(${width * share - 14} ${-height + 24})`}>
        <rect x="-4" y="-4" width="36" height="42" rx="4" fill="#fffaf0" />
        <rect width="28" height="34" rx="2" fill="#8fcbe6" />
        <path d="M14 0v34M0 16h28" stroke="#fffaf0" stroke-width="4" />
      </g>
    ))}
    <rect x={width / 2 - 15} y="-52" width="30" height="52" rx="4" fill={darker(roof, 0.2)} />
    <circle cx={width / 2 + 8} cy="-26" r="3.5" fill="#ffd36b" />
  </g>
);

/**
 * The grass comes last because its edges, at 238 and 248, have to cover the feet of the houses at
 * 250. Each edge is eight humps of 65, together 520 = PIECE, and ends at the height where it
 * began; another PIECE needs another number or width of humps.
 */
const middle = picture(
  PIECE,
  260,
  <g>
    <House x={36} width={112} height={118} wall="#fbe3b4" roof="#e2695f" />
    <Prop art="deciduous-tree" at={[206, 188]} size={138} />
    <House x={268} width={128} height={92} wall="#cfe6ee" roof="#5f8fd0" />
    <Prop art="evergreen-tree" at={[452, 184]} size={146} />
    <path d={`M0 260V238q32.5-30 65 0${'q32.5-30 65 0'.repeat(7)}V260z`} fill="#62b356" />
    <path d={`M0 260V248q32.5-18 65 0${'q32.5-18 65 0'.repeat(7)}V260z`} fill="#74c463" />
  </g>,
);

/**
 * Thirteen posts 40 apart fill exactly 520. The last begins at 486 and the first of the next copy
 * at 526, so the gap stays the same across the seam. Change PIECE and these numbers together.
 */
const posts = Array.from({ length: 13 }, (_, i) => i * 40 + 6);
const near = picture(
  PIECE,
  130,
  <g>
    {posts.map(x => (
      <g>
        <path d={`M${x} 100V34l14-16 14 16v66z`} fill="#dcd2c0" />
        <path d={`M${x} 96V34l14-16 10 11v67z`} fill="#fffaf0" />
      </g>
    ))}
    <path d={`M0 52H${PIECE}M0 82H${PIECE}`} stroke="#f0e6d4" stroke-width="9" />
    <Prop art="tulip" at={[78, 94]} size={62} />
    <Prop art="sunflower" at={[260, 84]} size={84} />
    <Prop art="mushroom" at={[356, 104]} size={44} />
    <Prop art="hibiscus" at={[452, 100]} size={46} />
  </g>,
);

/**
 * One for each row of the hedge, the darker for the row behind.
 */
const leaves = ['#4d9a47', '#5cab52'];
/**
 * Eight arcs of 65 again add up to PIECE. The remainder by 34 makes their control points 46 to 79
 * high without chance, so the picture is the same each time: 46, 75 and 70 for the first three of
 * row 0. Row 1 starts 46 lower and is drawn over row 0.
 */
const front = picture(
  PIECE,
  190,
  <g>
    {[0, 1].map(row => (
      <path
        d={`M0 190V${70 + row * 46}${Array.from({ length: 8 }, (_, i) => `q32.5 -${46 + ((i * 29 + row * 17) % 34)} 65 0`).join('')}V190z`}
        fill={leaves[row]}
      />
    ))}
    {[70, 196, 330, 468].map((x, i) => (
      <g transform={`translate(${x} ${104 + (i % 2) * 34})`} fill={['#ffd6e0', '#fff1c4'][i % 2]}>
        {[0, 72, 144, 216, 288].map(turn => (
          <ellipse cy="-11" rx="8" ry="10" transform={`rotate(${turn})`} />
        ))}
        <circle r="6" fill="#ffc23c" />
      </g>
    ))}
  </g>,
);

/** Stretched over the whole screen. */
const sky = picture(
  16,
  400,
  <g>
    <defs>
      <linearGradient id="air" x2="0" y2="1">
        <stop stop-color="#4fb0ef" />
        <stop offset=".6" stop-color="#a9def7" />
        <stop offset="1" stop-color="#fdf3d2" />
      </linearGradient>
    </defs>
    <rect width="16" height="400" fill="url(#air)" />
  </g>,
);

/** Sand and stones underfoot. */
const path = picture(
  PIECE,
  150,
  <g>
    <rect width={PIECE} height="150" fill="#efd9a8" />
    <rect width={PIECE} height="12" fill="#d9bd86" />
    {[
      [60, 50, 26],
      [190, 104, 34],
      [300, 44, 20],
      [410, 92, 28],
      [478, 36, 14],
    ].map(([x, y, r]) => (
      <ellipse cx={x} cy={y} rx={r} ry={r! * 0.32} fill="#e0c48d" />
    ))}
  </g>,
);

/** Repeated downwards as far as the screen goes. */
const lawn = picture(
  PIECE,
  160,
  <g>
    <g fill="none" stroke="#74b64f" stroke-width="6" stroke-linecap="round">
      {[
        [44, 46],
        [150, 118],
        [262, 60],
        [356, 138],
        [470, 84],
      ].map(([x, y]) => (
        <path d={`M${x} ${y}l-8-16m12 16v-22m4 22l10-15`} />
      ))}
    </g>
    {[
      [98, 92],
      [318, 34],
      [424, 30],
    ].map(([x, y]) => (
      <g transform={`translate(${x} ${y})`} fill="#fffaf0">
        {[0, 72, 144, 216, 288].map(turn => (
          <ellipse cy="-7" rx="5" ry="7" transform={`rotate(${turn})`} />
        ))}
        <circle r="4" fill="#ffc23c" />
      </g>
    ))}
    <ellipse cx="204" cy="30" rx="16" ry="7" fill="#a9dc80" />
    <ellipse cx="500" cy="140" rx="15" ry="6" fill="#a9dc80" />
    <rect width="1" height="160" fill="#8ccf62" opacity=".01" />
    <rect x={PIECE - 1} width="1" height="160" fill="#8ccf62" opacity=".01" />
  </g>,
);

/**
 * All but the sky are PIECE wide, so that they can be repeated side by side; the sky changes only
 * from top to bottom, and 16 is enough for stretching.
 */
export const road = {
  'road/sky': sky,
  'road/far': far,
  'road/middle': middle,
  'road/near': near,
  'road/path': path,
  'road/lawn': lawn,
  'road/front': front,
} satisfies Record<string, Picture>;
