/**
 * Doors that open. Each comes whole, as `wooden-door`, and in two pieces for a `<Doorway>`: `wooden-door-frame` with the
 * hole in it, and `wooden-door-leaf`.
 */
import type { Element } from '#engine/jsx-runtime';
import { darker, lighter } from '../palette.ts';
import { Letters } from '../text.tsx';
import { hole } from './door-hole.ts';
import { Front } from './shapes.tsx';

interface Door {
  colour: string;
  /**
   * Derives the frame's colour from the leaf's, so repainting a door repaints both, unless the
   * function ignores its argument.
   */
  frame: (colour: string) => string;
  /** Drawn in the hole's own box. */
  leaf: (colour: string) => Element;
}

/**
 * Outer size, tied to `hole`: 16 + 180 + 16 = 212 across and 16 + 384 = 400 down, with no sill. A
 * change to one must be made in the other and in the path of `Frame`.
 */
const frame = { width: 212, height: 400 };

/**
 * `satisfies` checks the entries against `Door` yet keeps their literal keys, which `DoorName` is
 * made of.
 */
const kinds = {
  'wooden-door': {
    colour: '#b8743f',
    frame: colour => lighter(colour, 0.35),
    leaf: colour => (
      <g>
        <rect width="180" height="384" rx="3" fill={colour} />
        <rect width="7" height="384" fill={lighter(colour, 0.2)} />
        <Front x={22} y={26} width={62} height={130} colour={colour} />
        <Front x={96} y={26} width={62} height={130} colour={colour} />
        <Front x={22} y={174} width={136} height={186} colour={colour} />
        <rect x="154" y="180" width="16" height="42" rx="8" fill="#b88a35" />
        <circle cx="162" cy="194" r="9" fill="#f4cf6b" />
        <circle cx="159" cy="191" r="3" fill="#fff3c8" />
      </g>
    ),
  },
  'security-door': {
    colour: '#8a4038',
    frame: colour => darker(colour, 0.3),
    // Panels lie 16 apart. The diamond is centred at 81, 182, the middle of the second panel, and
    // the letter is placed at the same point.
    leaf: colour => (
      <g>
        <rect width="180" height="384" rx="3" fill={colour} />
        <rect width="7" height="384" fill={lighter(colour, 0.25)} />
        <Front x={18} y={22} width={126} height={96} colour={colour} />
        <Front x={18} y={134} width={126} height={96} colour={colour} />
        <Front x={18} y={246} width={126} height={116} colour={colour} />
        <circle cx="81" cy="70" r="8" fill="#2c2428" />
        <circle cx="79" cy="68" r="3" fill="#9fd0e8" />
        <rect x="153" y="160" width="20" height="70" rx="6" fill="#b88a35" />
        <rect x="155" y="162" width="14" height="64" rx="5" fill="#f4cf6b" />
        <rect x="129" y="180" width="36" height="10" rx="5" fill="#d9a93e" />
        <circle cx="162" cy="212" r="4" fill="#5b4030" />
        <path d="M81 152l30 30-30 30-30-30z" fill="#e5483f" />
        <Letters at={[81, 182]} size={30} fill="#ffd166">
          福
        </Letters>
      </g>
    ),
  },
  'ward-door': {
    colour: '#bfe0d4',
    // Stays near white whatever colour the door is given.
    frame: () => '#f4f8f7',
    leaf: colour => (
      <g>
        <rect width="180" height="384" rx="3" fill={colour} />
        <rect x="50" y="38" width="80" height="116" rx="8" fill="#f4f8f7" />
        <rect x="57" y="45" width="66" height="102" rx="5" fill="#8fc0d6" />
        <path d="M57 124l66-74v26l-62 71z" fill="#fff" opacity=".4" />
        <rect y="314" width="180" height="70" fill="#c3cdd2" />
        <rect x="155" y="180" width="9" height="56" rx="4" fill="#7d8f99" />
      </g>
    ),
  },
  /** Of a public toilet: feet are seen below it. */
  'cabin-door': {
    colour: '#7fb7c9',
    frame: colour => lighter(colour, 0.45),
    // The leaf ends at 14 + 304 = 318 of 384, so the lowest 66 units stay open, and in the whole
    // door the dark of the hole shows there.
    leaf: colour => (
      <g>
        <rect y="14" width="180" height="304" rx="5" fill={darker(colour, 0.22)} />
        <rect y="14" width="180" height="297" rx="5" fill={colour} />
        <rect x="10" y="24" width="160" height="277" rx="4" fill={lighter(colour, 0.14)} />
        <rect x="136" y="156" width="28" height="34" rx="7" fill="#e8eff2" />
        <path d="M150 162a11 11 0 0 1 0 22z" fill="#ee5f5b" />
        <path d="M150 162a11 11 0 0 0 0 22z" fill="#f6b0a6" />
        <path d="M0 50h12M0 280h12" stroke="#dfe8ec" stroke-width="13" stroke-linecap="round" />
      </g>
    ),
  },
} satisfies Record<string, Door>;

export type DoorName = keyof typeof kinds;

/**
 * The path runs round the opening instead of filling it, so a leaf painted earlier stays visible.
 * Its inner corners, 16 and 196 across and 16 down, repeat `hole` as plain numbers.
 */
const Frame = ({ colour }: { colour: string }) => (
  <g>
    <path d="M6 0H206q6 0 6 6V400H196V16H16V400H0V6Q0 0 6 0z" fill={colour} />
    <path d="M6 0H206q6 0 6 6H0Q0 0 6 0z" fill={lighter(colour, 0.3)} />
    <path d="M205 8h7V400h-7zM16 16H196v5H16z" fill={darker(colour, 0.24)} />
  </g>
);

/**
 * The empty piece yields the plain name, so crossing this with `DoorName` gives `ward-door`,
 * `ward-door-frame` and `ward-door-leaf`.
 */
type Piece = '' | '-frame' | '-leaf';
type Pieces = { [Name in `${DoorName}${Piece}`]: typeof frame & { colour: string; draw: (colour: string) => Element } };

/**
 * `Object.fromEntries` loses the key names and the cast restores them unchecked, so the suffixes
 * here and in `Piece` must be kept equal by hand.
 */
export const doors = Object.fromEntries(
  Object.entries<Door>(kinds).flatMap(([name, { colour, frame: frameColour, leaf }]) => [
    [
      name,
      {
        ...frame,
        colour,
        // Back to front: dark hole, leaf moved by 16, 16 into place, then the frame, whose shadow
        // falls on the top 5 units of the hole. The leaf piece needs no such move, as its box is
        // the hole.
        draw: (colour: string) => (
          <g>
            <rect {...hole} fill={darker(colour, 0.5)} />
            <g transform={`translate(${hole.x} ${hole.y})`}>{leaf(colour)}</g>
            <Frame colour={frameColour(colour)} />
          </g>
        ),
      },
    ],
    [`${name}-frame`, { ...frame, colour, draw: (colour: string) => <Frame colour={frameColour(colour)} /> }],
    [`${name}-leaf`, { width: hole.width, height: hole.height, colour, draw: leaf }],
  ]),
) as Pieces;
