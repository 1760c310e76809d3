/*
 * Draws the wall of a room as SVG, and single pieces of its wallpaper as pictures. Wall stacks its
 * layers from back to front: a paint gradient, the repeated motif, the dado and a shade towards
 * the corners. Both Wall and paperPiece take their motif from one table, so a change to a tile
 * shows in both. Heights count down from 0 to the floor, and whatever goes on above lies at
 * negative y.
 */
import type { Element } from '#engine/jsx-runtime';
import { darker, lighter, mix } from '../palette.ts';
import { type Picture, picture } from '../picture.ts';
import type { Dado, Motif, WallStyle } from './surfaces.ts';

/**
 * Extends WallStyle so that Room can spread a place's `wall` straight in beside the measurements.
 */
interface WallProps extends WallStyle {
  width: number;
  /** Down to the floor. */
  height: number;
  /** How much higher it goes on. */
  above?: number;
}

/**
 * In a default room `height` is 570 and `above` 145, so the full-size layers run from -145 to 570.
 * The dado is measured from `height` alone and keeps its size when the wall goes on higher.
 */
export function Wall({ width, height, above = 0, colour, motif = 'plain', ...style }: WallProps) {
  // A motif given without its colour takes a shade derived from the wall's own.
  const { motifColour = darker(colour, 0.1), dado } = style;
  // Shared by paint, motif and corner shade so that they cover the same area. The gradients
  // stretch with this box, but the motif repeats from the user-space origin, so a larger `above`
  // doesn't shift the pattern.
  const whole = { y: -above, width, height: height + above };
  // Undefined for 'plain'. The pattern and the rectangle filled with it both hang on this, so they
  // come and go together.
  const tile = motifs[motif];
  // Rounded to whole units, and moved down by `height - lower` so that it ends on the floor: the
  // shop's 0.16 of 570 gives 91, starting at 479.
  const lower = dado && Math.round(height * (dado.height ?? 0.36));
  return (
    <g>
      <defs>
        <linearGradient id="paint" x2="0" y2="1">
          <stop stop-color={lighter(colour, 0.2)} />
          <stop offset=".7" stop-color={colour} />
          <stop offset="1" stop-color={darker(colour, 0.06)} />
        </linearGradient>
        {tile && (
          <pattern id="motif" width={tile.width} height={tile.height} patternUnits="userSpaceOnUse">
            {tile.draw(motifColour)}
          </pattern>
        )}
        <radialGradient id="corners" cx=".5" cy=".42" r=".75">
          <stop offset=".55" stop-color={darker(colour, 0.6)} stop-opacity="0" />
          <stop offset="1" stop-color={darker(colour, 0.6)} stop-opacity=".13" />
        </radialGradient>
      </defs>
      <rect {...whole} fill="url(#paint)" />
      {tile && <rect {...whole} fill="url(#motif)" />}
      {dado && lower && (
        <g transform={`translate(0 ${height - lower})`}>
          <LowerWall {...dado} width={width} height={lower} />
        </g>
      )}
      <rect {...whole} fill="url(#corners)" />
    </g>
  );
}

/**
 * One repeat of a motif. Width and height are the period of the pattern as well as the size of the
 * piece, and what is drawn outside them is cut off.
 */
interface Tile {
  width: number;
  height: number;
  draw: (colour: string) => Element;
}

/**
 * Five ellipses, each set `size` above the centre and turned about it in steps of 72 degrees. At
 * size 7 a petal reaches 7 + 5.95 = 12.95 from the centre, which is the room to leave to the
 * tile's edge.
 */
const flower = (x: number, y: number, size: number) =>
  [0, 72, 144, 216, 288].map(turn => (
    <ellipse cx={x} cy={y - size} rx={size * 0.62} ry={size * 0.85} transform={`rotate(${turn} ${x} ${y})`} />
  ));

/**
 * Record<Motif, …> makes the compiler demand an entry for each motif, so a new name in Motif has
 * to be drawn here too.
 */
const motifs: Record<Motif, Tile | undefined> = {
  plain: undefined,
  diamonds: {
    width: 64,
    height: 64,
    // Diamonds centre on 16, 16 and 48, 48, dots on the other two corners: marks stand 32 apart,
    // half the period, and so alternate evenly across the seams.
    draw: colour => (
      <g fill={colour} opacity=".55">
        <path d="M16 8l6 8-6 8-6-8zM48 40l6 8-6 8-6-8z" />
        <circle cx="16" cy="48" r="2.2" />
        <circle cx="48" cy="16" r="2.2" />
      </g>
    ),
  },
  stripes: {
    width: 70,
    height: 70,
    // Gaps of 5 lie on both sides of the broad band: 34 to 39, and 65 to the next repeat at 70.
    draw: colour => (
      <g fill={colour}>
        <rect width="34" height="70" opacity=".6" />
        <path d="M39 0h2v70h-2zM63 0h2v70h-2z" opacity=".7" />
      </g>
    ),
  },
  dots: {
    width: 56,
    height: 56,
    // The second dot is moved by 28, half the period, both ways, which staggers the rows.
    draw: colour => (
      <g fill={colour} opacity=".6">
        <circle cx="14" cy="14" r="5" />
        <circle cx="42" cy="42" r="5" />
      </g>
    ),
  },
  flowers: {
    width: 96,
    height: 96,
    // Opacity sits on the groups, not on the petals, so overlapping petals don't darken each
    // other. The white centres come last to lie on top.
    draw: colour => (
      <g>
        <g fill={colour} opacity=".7">
          {flower(26, 28, 7)}
          {flower(74, 74, 7)}
        </g>
        <g fill={colour} opacity=".4">
          {flower(74, 24, 4)}
          {flower(26, 72, 4)}
        </g>
        <g fill="#fff" opacity=".9">
          <circle cx="26" cy="28" r="4" />
          <circle cx="74" cy="74" r="4" />
        </g>
      </g>
    ),
  },
  stars: {
    width: 110,
    height: 100,
    draw: colour => (
      <g fill={colour} opacity=".75">
        <path d="M26 14l4 9 10 1-7 7 2 10-9-5-9 5 2-10-7-7 10-1z" />
        <path d="M80 64l3 7 8 1-6 5 2 8-7-4-7 4 2-8-6-5 8-1z" />
        <circle cx="82" cy="20" r="3.5" />
        <circle cx="30" cy="76" r="3.5" />
      </g>
    ),
  },
  damask: {
    width: 92,
    height: 120,
    // One leaf drawn twice, the second moved by 46 and 60, half the width and half the height, so
    // that columns are staggered.
    draw: colour => {
      const leaf =
        'M0-36C15-20 15-6 0 8-15-6-15-20 0-36zM-5 12c-17 0-25-9-24-23 13 1 22 9 24 23zM5 12c17 0 25-9 24-23-13 1-22 9-24 23zM0 14l6 10-6 12-6-12z';
      return (
        <g fill={colour} opacity=".75">
          <path d={leaf} transform="translate(23 34)" />
          <path d={leaf} transform="translate(69 94)" />
        </g>
      );
    },
  },
  tiles: {
    width: 56,
    height: 56,
    // Lines run along the top and left only, since the neighbours close the other sides. At 1.5 a
    // stroke of 3 fills 0 to 3; centred on 0, half of it would be cut off.
    draw: colour => <path d="M0 1.5H56M1.5 0V56" stroke={colour} stroke-width="3" />,
  },
  bricks: {
    width: 192,
    height: 64,
    // Bricks are 96 wide. Joints at 24 and 120 in the upper row and 72 and 168 in the lower shift
    // the rows by 48, half a brick. Every other brick is tinted, and the joints are drawn last.
    draw: colour => (
      <g>
        <path d="M26 3h92v29H26z" fill="#000" opacity=".06" />
        <path d="M74 35h92v28H74z" fill="#fff" opacity=".09" />
        <path d="M0 1.5H192M0 33.5H192M24 0V33M120 0V33M72 32V64M168 32V64" stroke={colour} stroke-width="3" />
      </g>
    ),
  },
};

/** One piece of a wallpaper, without the wall: laid beside each other they cover any height. */
export function paperPiece(motif: Exclude<Motif, 'plain'>, colour: string): Picture {
  // The `!` holds because the parameter type shuts out 'plain', the one motif without a tile; the
  // table's type alone doesn't tell the compiler so.
  const { width, height, draw } = motifs[motif]!;
  return picture(width, height, draw(colour));
}

/**
 * Draws from its own top at 0, since Wall has already moved it into place. Paint and tiles return
 * early; panels and boards share the rest.
 */
function LowerWall({ width, height, colour, kind }: Dado & { width: number; height: number }): Element {
  // Starts at -7 to overlap the wall above and hide the seam. It has to be drawn after the
  // surface, which would cover its lower part.
  const rail = (
    <g>
      <rect y="-7" width={width} height="12" fill={lighter(colour, 0.35)} />
      <rect y="5" width={width} height="5" fill={darker(colour, 0.22)} opacity=".7" />
    </g>
  );
  const ground = <rect width={width} height={height} fill={colour} />;
  if (kind === 'paint') {
    return (
      <g>
        {ground}
        <rect width={width} height="7" fill={darker(colour, 0.22)} />
        <rect y="12" width={width} height="3" fill={darker(colour, 0.12)} />
      </g>
    );
  }
  if (kind === 'tiles') {
    // Each tile is 44 - 3 = 41 wide, set in by 1.5, so joints are 3 wide and show the paler
    // rectangle behind. The grid starts at the dado's top, so a cut row falls at the bottom.
    const side = 44;
    return (
      <g>
        <defs>
          <pattern id="tile" width={side} height={side} patternUnits="userSpaceOnUse">
            <rect x="1.5" y="1.5" width={side - 3} height={side - 3} rx="4" fill={colour} />
            <path d={`M4 ${side * 0.5}V7q0-3 3-3h${side * 0.5}z`} fill="#fff" opacity=".18" />
          </pattern>
        </defs>
        <rect width={width} height={height} fill={mix(colour, '#ffffff', 0.55)} />
        <rect width={width} height={height} fill="url(#tile)" />
        {rail}
      </g>
    );
  }
  const step = kind === 'boards' ? 34 : 125;
  // Rounded up so that no strip stays bare: 750 takes 23 boards, or exactly 6 panels. At other
  // widths the last one may run past the edge, where Room's clip path cuts it.
  const count = Math.ceil(width / step);
  // A panel field starts at 24 and ends 32 above the floor, clear of the 26 that Room's skirting
  // covers. With a dado of 194 it is 138 high.
  return (
    <g>
      {ground}
      {Array.from({ length: count }, (_, i) =>
        kind === 'boards' ? (
          <rect x={i * step} width="3" height={height} fill={darker(colour, 0.12)} />
        ) : (
          <Inset x={i * step + 12} y={24} width={step - 24} height={height - 56} colour={colour} />
        ),
      )}
      {rail}
    </g>
  );
}

/** A field sunk into wood: dark above, light below. */
const Inset = ({
  x,
  y,
  width,
  height,
  colour,
}: {
  x: number;
  y: number;
  width: number;
  /**
   * The three rectangles shrink unevenly to give the relief: 5 of dark stay visible along the top,
   * and 5 of light along the bottom.
   */
  height: number;
  colour: string;
}) => (
  <g>
    <rect x={x} y={y} width={width} height={height} rx="5" fill={darker(colour, 0.25)} />
    <rect x={x + 2} y={y + 5} width={width - 4} height={height - 5} rx="4" fill={lighter(colour, 0.16)} />
    <rect x={x + 5} y={y + 6} width={width - 10} height={height - 11} rx="3" fill={lighter(colour, 0.05)} />
  </g>
);
