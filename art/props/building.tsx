/** Flats that are being done up, and what stands about at a petrol station. */
import { darker, lighter } from '../palette.ts';
import { Block } from './shapes.tsx';

/** Somebody came through a wall, or would like to. */
const BREACH = 'M24 96l22-40-8-26 42-6 28-20 38 16 40-10 22 30 20 30-14 30 10 34-36 12-24 24-40-12-40 10-26-28-30-12z';

/**
 * `breach` and `breach-dark` have the same box and use the same outline, so laid at one place and
 * size the dark fills precisely the hole in the rim. Keep their sizes equal.
 */
export const buildingThings = {
  /** Only its rim: who looks through it stands between this and the darkness. */
  breach: {
    width: 230,
    height: 190,
    colour: '#d9c7b4',
    // Outline and hole are one path, and `evenodd` leaves empty what lies inside both, whichever
    // way round they are drawn. The template writes its own `M` before the hole, so `slice(1)`
    // takes off the one `BREACH` starts with. With `MM24` the path data would be invalid, and a
    // renderer would stop after the outer shape and fill the wall without a hole.
    draw: (colour: string) => (
      <g>
        <path
          d={`M4 96l24-48-10-34 54-4 30-8 44 8 46-6 24 36 11 34-10 34 9 40-36 14-24 24-42-12-44 12-32-28-36-14zM${BREACH.slice(1)}`}
          fill={colour}
          fill-rule="evenodd"
        />
        <path d={BREACH} fill="none" stroke="#8f7b74" stroke-width="7" stroke-linejoin="round" />
        <path d="M206 60l20-18M30 150l-20 22M178 22l8-18" stroke="#8f9fb4" stroke-width="4" stroke-linecap="round" />
      </g>
    ),
  },
  'breach-dark': {
    width: 230,
    height: 190,
    colour: '#2a2350',
    // Here `BREACH` is used whole, because it needs its leading `M` when it stands alone.
    draw: (colour: string) => <path d={BREACH} fill={colour} />,
  },
  ladder: {
    width: 170,
    height: 370,
    colour: '#e0a35a',
    // The rungs all end at x 106 and start 11 further left with each step of 60 down: the first
    // runs from 66, the last from 22. That keeps pace with the front leg, which moves 64 over a
    // drop of 356, or about 10.8 per rung. The far legs go behind the rungs, the near ones over
    // them, and the cap hides the tops.
    draw: (colour: string) => (
      <g>
        <path d="M96 8l62 358" stroke={darker(colour, 0.3)} stroke-width="12" stroke-linecap="round" />
        <path d="M58 8l66 358" stroke={darker(colour, 0.3)} stroke-width="12" stroke-linecap="round" />
        {[70, 130, 190, 250, 310].map((y, i) => (
          <path
            d={`M${66 - i * 11} ${y}h${40 + i * 11}`}
            stroke={darker(colour, 0.12)}
            stroke-width="12"
            stroke-linecap="round"
          />
        ))}
        <path d="M72 8L8 364M96 8l-2 356" stroke={colour} stroke-width="13" stroke-linecap="round" />
        <Block x={48} y={0} width={66} height={20} colour={lighter(colour, 0.1)} radius={7} />
      </g>
    ),
  },
  'paint-bucket': {
    width: 110,
    height: 120,
    colour: '#5fbf9f',
    // The control point of the handle lies at y -30, outside the box, but the curve goes only half
    // as far: its middle is at (34 - 60 + 34) / 4 = 2. The colour goes to the label band, the
    // paint inside and the drip, which is last so that it runs over the rim.
    draw: (colour: string) => (
      <g>
        <path d="M10 34Q55-30 100 34" fill="none" stroke="#8b97a6" stroke-width="6" />
        <path d="M6 32h98l-9 78q-40 16-80 0z" fill="#aeb9c6" />
        <path d="M6 32h40l2 84q-20 0-33-6z" fill="#d9e0e8" />
        <path d="M9 56h92l-3 34q-43 14-86 0z" fill={colour} />
        <ellipse cx="55" cy="32" rx="49" ry="13" fill="#8b97a6" />
        <ellipse cx="55" cy="33" rx="42" ry="9" fill={colour} />
        <path d="M70 38q2 18 0 30 7 12 12 0-3-16 2-32z" fill={colour} />
      </g>
    ),
  },
  'paint-roller': {
    width: 110,
    height: 130,
    colour: '#ffb84d',
    // The wire is drawn first and both its ends are hidden: it starts at (86, 22) inside the
    // roller and stops at (52, 86) inside the grip. Only the roller takes the colour.
    draw: (colour: string) => (
      <g>
        <path d="M86 22h14v34H52v30" fill="none" stroke="#8b97a6" stroke-width="7" stroke-linejoin="round" />
        <Block x={42} y={80} width={20} height={50} colour="#ee5f5b" radius={9} />
        <Block x={4} y={4} width={86} height={36} colour={colour} radius={14} />
      </g>
    ),
  },
  'cement-bags': {
    width: 190,
    height: 130,
    colour: '#d3c8b4',
    // The pairs are where each bag is put, and their order is the order of painting. The upper
    // bag, `[38, 40]`, has to stay last so that it rests on the two below.
    draw: (colour: string) => (
      <g>
        {[
          [0, 82],
          [84, 84],
          [38, 40],
        ].map(([x, y]) => (
          <g transform={`translate(${x} ${y})`}>
            <path d="M8 6Q54-8 100 6q10 18 0 36-46 10-92 0-10-18 0-36z" fill={darker(colour, 0.22)} />
            <path d="M8 4Q54-10 100 4q10 16 0 32-46 10-92 0-10-16 0-32z" fill={colour} />
            <rect x="30" y="6" width="48" height="22" rx="4" fill="#6f9fc4" />
            <path d="M38 17h32" stroke="#fff" stroke-width="6" stroke-linecap="round" />
          </g>
        ))}
      </g>
    ),
  },
  'brick-pile': {
    width: 200,
    height: 120,
    colour: '#d9785a',
    // Row 0 is the bottom with four bricks, and each row above has one fewer and starts 25 further
    // in, half of the 50 from brick to brick. Rows are 29 apart for bricks 28 high, which leaves a
    // joint of 1. The shade is picked by `(i + row) % 3`, so row 0 goes 0, 1, 2, 0 and row 1 goes
    // 1, 2, 0; the index can't leave the list, which is why the `!` holds.
    draw: (colour: string) => (
      <g>
        {[0, 1, 2, 3].flatMap(row =>
          Array.from({ length: 4 - row }, (_, i) => (
            <Block
              x={row * 25 + i * 50}
              y={92 - row * 29}
              width={48}
              height={28}
              colour={[colour, lighter(colour, 0.12), darker(colour, 0.08)][(i + row) % 3]!}
              radius={4}
            />
          )),
        )}
      </g>
    ),
  },
  'tile-stack': {
    width: 120,
    height: 90,
    colour: '#a9d3dd',
    // Tiles are 15 high but only 14 apart, so each covers a sliver of the one below and no gap
    // shows. The sideways shift repeats as 0, 3, 6, and the furthest tile ends at 6 + 112 = 118,
    // inside the 120 width.
    draw: (colour: string) => (
      <g>
        {[0, 1, 2, 3, 4, 5].map(i => (
          <Block
            x={(i % 3) * 3}
            y={74 - i * 14}
            width={112}
            height={15}
            colour={i % 2 ? colour : lighter(colour, 0.4)}
            radius={3}
          />
        ))}
      </g>
    ),
  },
  wheelbarrow: {
    width: 220,
    height: 150,
    colour: '#5cb070',
    // The load is painted before the tray, which hides its flat underside. The wheel comes last,
    // over the end of the shaft at (60, 120), close to its hub at (56, 120).
    draw: (colour: string) => (
      <g>
        <path
          d="M214 40L96 84 60 120M150 70l14 70"
          fill="none"
          stroke="#7d8b99"
          stroke-width="9"
          stroke-linecap="round"
          stroke-linejoin="round"
        />
        <path d="M52 36q40-40 96 0z" fill="#c9b28a" />
        <path d="M14 34h150l-24 60H56z" fill={darker(colour, 0.25)} />
        <path d="M14 32h150l-22 54H54z" fill={colour} />
        <path d="M14 32h150l-4 10H20z" fill={lighter(colour, 0.3)} />
        <circle cx="56" cy="122" r="27" fill="#4a5160" />
        <circle cx="56" cy="120" r="12" fill="#d5dbe2" />
      </g>
    ),
  },
  /** Something stands under it. */
  'dust-sheet': {
    width: 260,
    height: 190,
    colour: '#eef0ea',
    // Shadow and sheet have five scallops each, and the hem of the sheet sits at 172 against 180,
    // which leaves a dark border below. The outer two folds run down to about x 48 and 200, near
    // points where scallops meet at 52 and 202, so that the cloth seems to gather there.
    draw: (colour: string) => (
      <g>
        <path
          d="M30 60Q40 10 92 18q40-24 84 2 54-8 56 44l26 116q-30 14-52 0-26 16-54 0-24 16-52 0-26 14-48 0-28 12-68 0z"
          fill={darker(colour, 0.14)}
        />
        <path
          d="M34 58Q44 10 92 18q40-24 84 2 48-8 52 42l24 110q-30 12-50 0-26 14-52 0-24 14-50 0-26 12-48 0-26 10-46 0z"
          fill={colour}
        />
        <path
          d="M70 60q-8 60-22 104M122 36q4 70-6 132M180 50q16 60 20 112"
          fill="none"
          stroke={darker(colour, 0.12)}
          stroke-width="7"
          stroke-linecap="round"
        />
      </g>
    ),
  },
  'bare-bulb': {
    width: 60,
    height: 190,
    colour: '#ffe9a0',
    // The flex starts at y 0, so it reaches the upper edge of the box and leaves no gap to what it
    // hangs from. The socket covers its lower end, and the glass, from 133 down, covers the foot
    // of the socket.
    draw: (colour: string) => (
      <g>
        <path d="M30 0v124" stroke="#5d6673" stroke-width="5" />
        <rect x="19" y="116" width="22" height="22" rx="5" fill="#5d6673" />
        <circle cx="30" cy="160" r="27" fill={colour} />
        <path d="M20 154l6 10 4-10 4 10 6-10" fill="none" stroke="#e08a3c" stroke-width="4" />
        <circle cx="20" cy="150" r="7" fill="#fff" />
      </g>
    ),
  },
  'fuel-dispenser': {
    width: 170,
    height: 300,
    colour: '#ee5f5b',
    // Both ends of the hose, at x 132 and 134, lie under the cabinet, which reaches 138, so the
    // hose must be drawn first. The coloured top is a path of its own and repeats the corner
    // radius of 16 and the sides at 10 and 138; change the cabinet and this has to be changed to
    // match.
    draw: (colour: string) => (
      <g>
        <path d="M132 90q34 0 30 46v84q-4 34-28 10v-50" fill="none" stroke="#3f4658" stroke-width="9" />
        <Block x={0} y={280} width={150} height={20} colour="#aeb7c2" radius={5} />
        <Block x={10} y={0} width={128} height={284} colour="#f4f2ec" radius={16} />
        <path d="M10 16Q10 0 26 0h96q16 0 16 16v36H10z" fill={colour} />
        <rect x="26" y="70" width="96" height="66" rx="8" fill="#3a4a66" />
        <path d="M38 90h50M38 112h70" stroke="#8df0b5" stroke-width="9" stroke-dasharray="12 5" />
        <path d="M74 154c22 28 30 42 30 56a30 30 0 0 1-60 0c0-14 8-28 30-56z" fill={colour} />
        <path d="M58 210q0 14 13 17" fill="none" stroke="#fff" stroke-width="7" stroke-linecap="round" />
        <path d="M124 96h20v56h-20z" fill={darker(colour, 0.2)} />
      </g>
    ),
  },
  'oil-drum': {
    width: 110,
    height: 150,
    colour: '#4f8fc0',
    // Light comes from the left, by overlapping bands: the dark body lies underneath, the light
    // strip covers 4 to 42, and the plain colour covers 34 to 84. What stays dark is the right
    // side from 84 to 106. The lid is as wide as the body and hides its straight upper edge.
    draw: (colour: string) => (
      <g>
        <path d="M4 16v118q51 24 102 0V16z" fill={darker(colour, 0.2)} />
        <path d="M4 16v116q20 10 38 12V16z" fill={lighter(colour, 0.16)} />
        <path d="M34 16h50v128q-26 2-50-1z" fill={colour} />
        <path d="M4 56q51 22 102 0M4 98q51 22 102 0" fill="none" stroke={darker(colour, 0.35)} stroke-width="6" />
        <ellipse cx="55" cy="16" rx="51" ry="14" fill={lighter(colour, 0.35)} />
        <circle cx="78" cy="15" r="6" fill={darker(colour, 0.3)} />
      </g>
    ),
  },
  tyres: {
    width: 130,
    height: 140,
    colour: '#565d70',
    // Built from the bottom up at y 92, 52 and 12. Each tyre is 46 high with its shadow, so it
    // overlaps the one below by 6. The dark opening is centred on the top tyre, 6 + 120 / 2 = 66,
    // and must move if that last offset does.
    draw: (colour: string) => (
      <g>
        {[0, 1, 2].map(i => (
          <g transform={`translate(${[4, 0, 6][i]} ${92 - i * 40})`}>
            <rect y="2" width="120" height="44" rx="21" fill={darker(colour, 0.35)} />
            <rect width="120" height="40" rx="20" fill={colour} />
            <path d="M16 12h88M16 26h88" stroke={darker(colour, 0.3)} stroke-width="5" stroke-dasharray="10 7" />
          </g>
        ))}
        <ellipse cx="66" cy="16" rx="36" ry="9" fill={darker(colour, 0.5)} />
      </g>
    ),
  },
};
