/** Small houses of the town, each standing on 0, 0. */
import type { Child } from '#engine/jsx-runtime';
import { darker, lighter } from '../palette.ts';

/**
 * Cottage, Shop and School take their colours out and hand the rest on to Placed, so a new placing
 * option has to be handled there.
 */
interface HouseProps {
  /**
   * The point on the ground under the middle of the house. Bodies are drawn upwards from it, at
   * negative y.
   */
  at: readonly [x: number, y: number];
  /**
   * The shaded side and other tints of the wall are derived from this one colour, so a house is
   * repainted by changing it alone.
   */
  wall: string;
  /**
   * Used beyond the roof too: for the cottage's chimney, the shop's awning and the rim of the
   * school clock.
   */
  roof: string;
  /**
   * Left out, it is 1. School multiplies it by 1.04 before passing it on, so 0.5 becomes 0.52
   * there.
   */
  scale?: number;
}

/**
 * Moves first and scales second, so a house grows from its foot and stays on its spot. At 200, 500
 * with scale 0.5, a chimney top drawn at -256 lands at 500 - 128 = 372. The shadow comes before
 * the children so that the house stands over it, and it scales along with them.
 */
const Placed = ({ at: [x, y], scale = 1, children }: Pick<HouseProps, 'at' | 'scale'> & { children?: Child }) => (
  <g transform={`translate(${x} ${y}) scale(${scale})`}>
    <ellipse cy="2" rx="150" ry="14" fill="#2f6a35" opacity=".28" />
    {children}
  </g>
);

/**
 * Layers from back to front: frame, glass, gleam, bars, then the flower box. Nearly everything is
 * reckoned from width and height, so a pane of another shape, such as the school's 54 by 34, keeps
 * its proportions; the frame stays 5 wide and the bars 4.5.
 */
const Pane = ({
  x,
  y,
  width = 40,
  height = 46,
  box,
}: {
  /**
   * The middle of the pane, not its left edge, so windows on both sides of a door take mirrored
   * values such as -70 and 70.
   */
  x: number;
  /**
   * The top of the glass. The frame begins 5 higher, and a box reaches 61 below this at the
   * default height: from -92 in the cottage down to -31, clear of the strip along its foot at -16.
   */
  y: number;
  /**
   * Width of the glass alone; the frame adds 10 and a flower box 16, so the default 40 takes up 56
   * with flowers. Leave that much between neighbours.
   */
  width?: number;
  /**
   * The crossbar sits at 0.46 of this, a little above the middle: about 21 down a pane of 46.
   */
  height?: number;
  /**
   * Both the switch and the colour of the flowers: without it no box is drawn. The second and
   * fourth blossoms take it, while the first and third are a fixed yellow.
   */
  box?: string;
}) => (
  <g transform={`translate(${x} ${y})`}>
    <rect x={-width / 2 - 5} y={-5} width={width + 10} height={height + 10} rx="5" fill="#fffaf0" />
    <rect x={-width / 2} width={width} height={height} rx="2" fill="#7cc0e2" />
    <path
      d={`M${-width / 2} ${height * 0.7}L${width * 0.2} 0h${width * 0.3}L${-width / 2} ${height}z`}
      fill="#fff"
      opacity=".45"
    />
    <path d={`M0 0v${height}M${-width / 2} ${height * 0.46}h${width}`} stroke="#fffaf0" stroke-width="4.5" />
    {box && (
      <g>
        <rect x={-width / 2 - 8} y={height + 4} width={width + 16} height="11" rx="4" fill="#b5693f" />
        {[-0.42, -0.14, 0.14, 0.42].map((share, i) => (
          <circle cx={share * width} cy={height + 1} r="6.5" fill={i % 2 ? box : '#ffd75e'} />
        ))}
      </g>
    )}
  </g>
);

/** Rows of tiles on a roof, as darker arcs. */
const Tiles = ({ width, rows, colour }: { width: number; rows: number; colour: string }) => (
  <g fill="none" stroke={darker(colour, 0.16)} stroke-width="3.5" stroke-linecap="round">
    {Array.from({ length: rows }, (_, row) =>
      Array.from({ length: Math.floor((width - row * 26) / 30) }, (_, i) => (
        <path d={`M${-(width - row * 26) / 2 + 8 + i * 30 + (row % 2) * 6} ${-row * 19}q9 8 18 0`} />
      )),
    )}
  </g>
);

/** A cottage with a pitched roof, a round door and flowers. */
export const Cottage = ({ wall, roof, ...place }: HouseProps) => (
  <Placed {...place}>
    <path d="M62-196h26v-52H62z" fill={darker(roof, 0.3)} />
    <rect x="57" y="-256" width="36" height="13" rx="4" fill={lighter(roof, 0.2)} />
    <rect x="-112" y="-136" width="224" height="136" fill={wall} />
    <rect x="-112" y="-136" width="224" height="16" fill={darker(wall, 0.2)} opacity=".7" />
    <rect x="82" y="-136" width="30" height="136" fill={darker(wall, 0.09)} />
    <rect x="-112" y="-16" width="224" height="16" fill="#c9b199" />
    <path d="M-92-226h184l48 92q4 10-8 10h-264q-12 0-8-10z" fill={darker(roof, 0.22)} />
    <path d="M-92-230h184l46 88q4 8-6 8h-264q-10 0-6-8z" fill={roof} />
    <path d="M-92-230h184l5 10H-97z" fill={lighter(roof, 0.35)} />
    <g transform="translate(0 -148)">
      <Tiles width={250} rows={4} colour={roof} />
    </g>
    <path d="M-32 0v-62a32 32 0 0 1 64 0V0z" fill="#fffaf0" />
    <path d="M-24 0v-60a24 24 0 0 1 48 0V0z" fill="#b8643c" />
    <path d="M-24 0v-60a24 24 0 0 1 24-24V0z" fill="#cb7849" />
    <circle cx="13" cy="-36" r="4.5" fill="#ffd75e" />
    <circle cy="-62" r="9" fill="#9fd5ec" />
    <Pane x={-70} y={-92} box="#f2708c" />
    <Pane x={70} y={-92} box="#f2708c" />
  </Placed>
);

/** Two floors under a gable, with a shop below. */
export const Shop = ({ wall, roof, ...place }: HouseProps) => (
  <Placed {...place}>
    <rect x="-96" y="-224" width="192" height="224" fill={wall} />
    <rect x="68" y="-224" width="28" height="224" fill={darker(wall, 0.09)} />
    <path d="M-96-224L0-306 96-224z" fill={wall} />
    <path
      d="M0-324q6-4 12 1l104 90q8 8 0 16t-16 1L0-296l-100 80q-8 7-16-1t0-16l104-90q6-5 12-1z"
      fill={darker(roof, 0.22)}
    />
    <path d="M0-328q6-4 12 1l104 90q8 8 2 13t-14-1L0-306l-104 81q-8 6-14 1t2-13l104-90q6-5 12-1z" fill={roof} />
    <circle cy="-256" r="17" fill="#fffaf0" />
    <circle cy="-256" r="12" fill="#7cc0e2" />
    <Pane x={-48} y={-206} />
    <Pane x={48} y={-206} />
    <rect x="-84" y="-96" width="104" height="80" rx="4" fill="#fffaf0" />
    <rect x="-78" y="-90" width="92" height="68" fill="#9fd5ec" />
    <path d="M-78-44l50-46h24l-74 68z" fill="#fff" opacity=".4" />
    <rect x="32" y="-98" width="48" height="98" rx="4" fill="#fffaf0" />
    <rect x="37" y="-93" width="38" height="93" fill="#4f9f8c" />
    <rect x="43" y="-86" width="26" height="36" rx="2" fill="#c9ecf5" />
    <rect x="-106" y="-142" width="212" height="12" rx="4" fill={darker(roof, 0.1)} />
    {Array.from({ length: 8 }, (_, i) => (
      <path d={`M${-104 + i * 26}-130h26v22q-13 12-26 0z`} fill={i % 2 ? '#fffaf0' : roof} />
    ))}
  </Placed>
);

/** The school with its clock. */
export const School = ({ wall, roof, ...place }: HouseProps) => (
  <Placed {...place} scale={(place.scale ?? 1) * 1.04}>
    <rect x="-170" y="-150" width="340" height="150" fill={wall} />
    <rect x="-170" y="-150" width="340" height="14" fill={darker(wall, 0.2)} opacity=".7" />
    <path d="M-158-204h316l28 56q3 8-6 8h-360q-9 0-6-8z" fill={darker(roof, 0.22)} />
    <path d="M-158-208h316l28 54q3 7-6 7h-360q-9 0-6-7z" fill={roof} />
    <path d="M-158-208h316l5 9h-326z" fill={lighter(roof, 0.35)} />
    <rect x="-58" y="-258" width="116" height="258" fill={lighter(wall, 0.28)} />
    <rect x="36" y="-258" width="22" height="258" fill={darker(wall, 0.03)} />
    <path d="M0-338q5-4 10 0l66 72q6 12-6 12H-70q-12 0-6-12l66-72q5-4 10 0z" fill={darker(roof, 0.22)} />
    <path d="M0-342q5-4 10 0l66 72q6 10-6 10H-70q-12 0-6-10l66-72q5-4 10 0z" fill={roof} />
    <path d="M0-342v-52" stroke="#8a6549" stroke-width="5" />
    <path d="M2-394l44 12-44 14z" fill="#ffc23c" />
    <circle cy="-206" r="34" fill={darker(roof, 0.1)} />
    <circle cy="-206" r="28" fill="#fffdf6" />
    <path
      d="M0-224v18l12 8"
      fill="none"
      stroke="#5b3a29"
      stroke-width="5"
      stroke-linecap="round"
      stroke-linejoin="round"
    />
    <Pane x={0} y={-156} width={54} height={34} />
    <path d="M-34 0v-76a34 34 0 0 1 68 0V0z" fill="#fffaf0" />
    <path d="M-27 0v-74a27 27 0 0 1 54 0V0z" fill="#4f86b5" />
    <path d="M0-101V0" stroke="#fffaf0" stroke-width="4" />
    <Pane x={-138} y={-112} />
    <Pane x={-85} y={-112} />
    <Pane x={85} y={-112} />
    <Pane x={138} y={-112} />
    <rect x="-170" y="-14" width="110" height="14" fill="#c9b199" />
    <rect x="60" y="-14" width="110" height="14" fill="#c9b199" />
  </Placed>
);

interface TreeProps {
  /**
   * The foot of the trunk, on the ground, as with the houses.
   */
  at: readonly [x: number, y: number];
  /**
   * Applied about the foot, so the tree stays on its spot: a pointed one, 236 high, is 118 high at
   * 0.5.
   */
  scale?: number;
  /**
   * Colour of the crown. Its darker rim and lighter strokes are derived from it; trunk and shadow
   * keep fixed colours.
   */
  colour?: string;
  /**
   * Picks the crown: a tall cone when set, a round cloud of leaves when left out.
   */
  pointed?: boolean;
}

/**
 * Draws its own shadow instead of using Placed, whose shadow is 150 to each side against 62 here.
 * The trunk comes before the crown, which hides its upper end. Each crown is two shapes, a dark
 * one and a smaller one in the full colour on top, so the dark shows as shade along the lower
 * edge: at the sides of the pointed crown's base they end at about -58 and -74, leaving 16 in
 * shadow.
 */
export const Tree = ({ at: [x, y], scale = 1, colour = '#6bb84f', pointed }: TreeProps) => (
  <g transform={`translate(${x} ${y}) scale(${scale})`}>
    <ellipse cy="2" rx="62" ry="10" fill="#2f6a35" opacity=".28" />
    <path d="M-10 0l4-76h12l4 76q-10 5-20 0z" fill="#93633c" />
    <path d="M2 2q5 0 8-2l-4-76H1z" fill="#7a4f2e" />
    {pointed ? (
      <g>
        <path
          d="M0-236q8 0 12 10l54 146q6 20-16 22-50 8-100 0-22-2-16-22l54-146q4-10 12-10z"
          fill={darker(colour, 0.18)}
        />
        <path d="M-4-232q8-2 12 8l40 132q4 14-10 18-44 12-84 0-16-4-12-18l42-130q4-10 12-10z" fill={colour} />
        <path
          d="M-10-196q-4 30-22 66M-30-110q-4 12-10 22"
          fill="none"
          stroke={lighter(colour, 0.35)}
          stroke-width="9"
          stroke-linecap="round"
        />
      </g>
    ) : (
      <g>
        <path
          d="M-30-60c-40 4-62-34-40-62-20-40 20-76 52-62 26-34 84-18 84 20 36 12 34 66-4 76-14 34-66 46-92 28z"
          fill={darker(colour, 0.18)}
        />
        <path
          d="M-34-76c-32 0-50-30-32-54-14-34 20-62 48-50 22-28 70-16 72 16 26 12 22 50-8 58-16 28-52 42-80 30z"
          fill={colour}
        />
        <path
          d="M-48-136c-2-18 10-30 26-28M-2-178c12-8 26-4 32 6"
          fill="none"
          stroke={lighter(colour, 0.4)}
          stroke-width="9"
          stroke-linecap="round"
        />
      </g>
    )}
  </g>
);
