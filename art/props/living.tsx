/*
 * Draws living-room and hall furniture, lamps and mats as SVG. An entry gives the box, a default
 * colour and a `draw`, which gets the colour to paint with and derives lighter and darker tones
 * from it, so that one value recolours the piece. `Books` fills shelves from a seed instead of
 * chance, and the shelf pieces place it by its bottom line. Shapes are painted back to front and
 * often overlap to hide joints, so moving or reordering one can open a gap.
 */
import { darker, lighter } from '../palette.ts';
import { Block, Front, Handle, Legs } from './shapes.tsx';

/**
 * Also a fixed colour for the legs and rim of the mahjong table, which its colour argument doesn't
 * reach.
 */
const wood = '#b9794a';

/** Backs of books on a board, always the same for the same seed. */
const Books = ({ x, y, width, seed }: { x: number; y: number; width: number; seed: number }) => {
  // Book i takes entry (5i + seed) modulo 7. As 5 and 7 share no factor, neighbours differ and
  // seven books in a row show all seven colours; a list of five would paint the whole row alike.
  const colours = ['#e7645f', '#f4b942', '#4f9bd6', '#63b779', '#8d6be0', '#f3e4c6', '#e98a5a'];
  const books = [];
  // `left` is the next free spot, counted from `x`. A book may start up to 17 short of `width` and
  // be 20 thick, so a row can run 3 past it; a `width` of 16 or less gives no books.
  for (let left = 0, i = seed; left < width - 16; i++) {
    // Thickness runs from 12 to 20 and height from 44 to 59: book 5 gets 12 + 35 % 9 = 20 and 44 +
    // 65 % 16 = 45. The seed must be a whole number, zero or more, as a negative one can make the
    // colour index negative.
    const [thick, high] = [12 + ((i * 7) % 9), 44 + ((i * 13) % 16)];
    const colour = colours[(i * 5 + seed) % colours.length]!;
    books.push(
      <g>
        <rect x={x + left} y={y - high} width={thick} height={high} rx="2" fill={colour} />
        <rect x={x + left} y={y - high + 8} width={thick} height="5" fill="#fff" opacity=".55" />
        <rect x={x + left + thick - 3} y={y - high} width="3" height={high} fill="#000" opacity=".12" />
      </g>,
    );
    // Books stand 1 apart, but one whose number is a multiple of 11 is followed by a gap of 14.
    left += thick + ((i * 3) % 11 === 0 ? 14 : 1);
  }
  return <g>{books}</g>;
};

/**
 * Each pair given to `Legs` adds up to the width of its piece, as 44 + 336 = 380 for the sofa,
 * which keeps the legs even on both sides; a new width needs a new pair.
 */
export const livingThings = {
  'mahjong-table': {
    width: 260,
    height: 170,
    colour: '#4f9f78',
    // Tiles of 19 at steps of 24 leave gaps of 5, and `i % 3` deals the three dot colours in turn.
    // The cloth reaches down to 42, over the rim that starts at 36.
    draw: (colour: string) => (
      <g>
        <Legs at={[36, 224]} y={60} height={108} colour={wood} width={18} />
        <Block x={0} y={36} width={260} height={34} colour={wood} radius={9} />
        <path d="M22 4h216l18 38H4z" fill={colour} />
        {[50, 74, 98, 122, 146, 170, 194].map((x, i) => (
          <g>
            <rect x={x} y="8" width="19" height="25" rx="4" fill="#cfc6b4" />
            <rect x={x} y="6" width="19" height="22" rx="4" fill="#fffdf6" />
            <circle cx={x + 9.5} cy="17" r="5" fill={['#ee5f5b', '#4f8fd0', '#5fae7c'][i % 3]} />
          </g>
        ))}
      </g>
    ),
  },
  sofa: {
    width: 380,
    height: 196,
    colour: '#4fa3c9',
    // The arms come last and cover 10 units of each back cushion (54 - 44), and the seats hang 12
    // over the base (92 + 48 - 128).
    draw: (colour: string) => (
      <g>
        <Legs at={[44, 336]} y={170} height={26} colour="#6b4630" width={16} />
        <Block x={30} y={0} width={320} height={150} colour={darker(colour, 0.06)} radius={30} />
        <Block x={44} y={14} width={144} height={100} colour={colour} radius={22} />
        <Block x={192} y={14} width={144} height={100} colour={colour} radius={22} />
        <Block x={34} y={128} width={312} height={48} colour={darker(colour, 0.14)} radius={10} />
        <Block x={46} y={92} width={142} height={48} colour={lighter(colour, 0.14)} radius={16} />
        <Block x={192} y={92} width={142} height={48} colour={lighter(colour, 0.14)} radius={16} />
        <Block x={0} y={64} width={54} height={114} colour={colour} radius={24} />
        <Block x={326} y={64} width={54} height={114} colour={colour} radius={24} />
      </g>
    ),
  },
  armchair: {
    width: 200,
    height: 200,
    colour: '#e58a5c',
    draw: (colour: string) => (
      <g>
        <Legs at={[36, 164]} y={172} height={28} colour="#6b4630" width={15} />
        <Block x={24} y={0} width={152} height={150} colour={darker(colour, 0.06)} radius={34} />
        <Block x={38} y={14} width={124} height={104} colour={colour} radius={24} />
        <Block x={28} y={130} width={144} height={48} colour={darker(colour, 0.14)} radius={10} />
        <Block x={40} y={96} width={120} height={46} colour={lighter(colour, 0.14)} radius={16} />
        <Block x={0} y={70} width={48} height={110} colour={colour} radius={22} />
        <Block x={152} y={70} width={48} height={110} colour={colour} radius={22} />
      </g>
    ),
  },
  bookcase: {
    width: 220,
    height: 350,
    colour: wood,
    // Books rest at y - 4 while the board starts at y - 6, so the board, painted after them, hides
    // their feet. Odd rows stop at 130 to leave room for the plant and the globe, which stand on
    // the second and fourth boards: 172 - 6 = 166 and 332 - 6 = 326. The tallest book, 59, fits
    // the 68 between boards.
    draw: (colour: string) => (
      <g>
        <Block x={0} y={0} width={220} height={350} colour={colour} radius={8} />
        <rect x="12" y="14" width="196" height="322" rx="4" fill={darker(colour, 0.42)} />
        {[92, 172, 252, 332].map((y, i) => (
          <g>
            <Books x={18} y={y - 4} width={i % 2 ? 130 : 184} seed={i * 3 + 2} />
            <Block x={12} y={y - 6} width={196} height={12} colour={lighter(colour, 0.06)} radius={2} />
          </g>
        ))}
        <g transform="translate(176 166)">
          <path d="M-14-18h28l-4 18h-20z" fill="#e9774f" />
          <path d="M0-18c-18-4-22-18-20-28 12 2 20 12 20 28zM0-18c-4-20 4-32 14-36 6 12 2 28-14 36z" fill="#63b35d" />
        </g>
        <circle cx="178" cy="300" r="20" fill="#6db6e4" />
        <path d="M164 292c8-8 14 4 20-4s10 4 6 10-14 0-16 8-12-4-10-14z" fill="#84c66a" />
        <path d="M168 326h20l-6-8h-8z" fill="#7a5236" />
      </g>
    ),
  },
  'wall-shelf': {
    width: 220,
    height: 92,
    colour: wood,
    // Books and pot end at 70 and the board, painted last, starts at 68, so nothing floats.
    draw: (colour: string) => (
      <g>
        <Books x={16} y={70} width={112} seed={5} />
        <path d="M164 70h36l-4-26h-28z" fill="#f3e4c6" />
        <path
          d="M182 46c-16-4-22-16-20-28 12 2 18 12 20 28zM182 46c-2-20 6-28 16-30 4 10 0 24-16 30zM182 46c-8-16-4-28 2-36 8 10 6 24-2 36z"
          fill="#5fae5c"
        />
        <path d="M34 82h14v10zM186 82h-14v10z" fill={darker(colour, 0.35)} />
        <Block x={0} y={68} width={220} height={16} colour={colour} radius={4} />
      </g>
    ),
  },
  'coffee-table': {
    width: 240,
    height: 100,
    colour: wood,
    // Both ellipses touch y 0, but the dark one ends at 36 and the light one at 28, which leaves
    // an edge 8 deep in front. They cover the leg tops.
    draw: (colour: string) => (
      <g>
        <Legs at={[30, 210]} y={18} height={82} colour={colour} width={16} />
        <Block x={20} y={58} width={200} height={12} colour={darker(colour, 0.1)} radius={4} />
        <ellipse cx="120" cy="18" rx="120" ry="18" fill={darker(colour, 0.25)} />
        <ellipse cx="120" cy="14" rx="120" ry="14" fill={lighter(colour, 0.18)} />
        <ellipse cx="104" cy="12" rx="76" ry="6" fill="#fff" opacity=".18" />
      </g>
    ),
  },
  'dining-table': {
    width: 340,
    height: 168,
    colour: wood,
    draw: (colour: string) => (
      <g>
        <Legs at={[34, 306]} y={30} height={138} colour={colour} width={22} />
        <Block x={22} y={22} width={296} height={28} colour={darker(colour, 0.14)} radius={4} />
        <Block x={0} y={4} width={340} height={24} colour={lighter(colour, 0.12)} radius={10} />
      </g>
    ),
  },
  stool: {
    width: 90,
    height: 100,
    colour: wood,
    draw: (colour: string) => (
      <g>
        <Legs at={[22, 68]} y={16} height={84} colour={colour} />
        <rect x="20" y="62" width="50" height="7" rx="3" fill={darker(colour, 0.2)} />
        <Block x={0} y={0} width={90} height={22} colour={lighter(colour, 0.1)} radius={11} />
      </g>
    ),
  },
  'tv-stand': {
    width: 330,
    height: 270,
    colour: '#d8b48c',
    // The open bay, 118 to 212, lies 8 from either front. Handles sit 12 from the fronts' inner
    // edges: 110 - 12 = 98 and 220 + 12 = 232.
    draw: (colour: string) => (
      <g>
        <rect x="40" y="0" width="250" height="152" rx="10" fill="#20242e" />
        <rect x="48" y="8" width="234" height="132" rx="5" fill="#3a4d66" />
        <path d="M48 108L150 8h58L82 140H53q-5 0-5-5zM170 140L282 30v26L198 140z" fill="#fff" opacity=".09" />
        <path d="M140 152h50l10 18H130z" fill="#20242e" />
        <Legs at={[28, 302]} y={246} height={24} colour={colour} width={18} />
        <Block x={4} y={176} width={322} height={78} colour={colour} />
        <Block x={0} y={168} width={330} height={14} colour={lighter(colour, 0.2)} />
        <Front x={16} y={190} width={94} height={52} colour={colour} />
        <Front x={220} y={190} width={94} height={52} colour={colour} />
        <rect x="118" y="190" width="94" height="52" rx="4" fill={darker(colour, 0.45)} />
        <rect x="130" y="224" width="70" height="14" rx="3" fill="#20242e" />
        <circle cx="190" cy="231" r="3" fill="#ee5f5b" />
        <Handle x={98} y={216} />
        <Handle x={232} y={216} />
      </g>
    ),
  },
  'floor-lamp': {
    width: 110,
    height: 330,
    colour: '#ffcf5c',
    // The shade's lower edge is a curve with its control point 16 down, so it sags half of that,
    // to 96; the dark ellipse reaches 100 and shows below it.
    draw: (colour: string) => (
      <g>
        <rect x="51" y="80" width="8" height="236" fill="#7d5a41" />
        <rect x="51" y="80" width="3" height="236" fill="#a57c5c" />
        <ellipse cx="55" cy="320" rx="36" ry="9" fill="#5b4030" />
        <ellipse cx="55" cy="316" rx="36" ry="9" fill="#8a6549" />
        <ellipse cx="55" cy="88" rx="55" ry="12" fill={darker(colour, 0.2)} />
        <path d="M24 4q31-8 62 0l24 84q-55 16-110 0z" fill={colour} />
        <path d="M24 4q10-3 20-4L28 95Q12 93 0 88z" fill={lighter(colour, 0.4)} />
      </g>
    ),
  },
  'table-lamp': {
    width: 90,
    height: 130,
    colour: '#ff9e80',
    draw: (colour: string) => (
      <g>
        <path d="M36 62h18l6 44q-15 6-30 0z" fill="#e6eef2" />
        <path d="M36 62h7l-2 46q-6 0-11-2z" fill="#fff" />
        <ellipse cx="45" cy="118" rx="28" ry="9" fill="#b3c2c9" />
        <ellipse cx="45" cy="114" rx="28" ry="9" fill="#e6eef2" />
        <path d="M22 2q23-5 46 0l22 62q-45 13-90 0z" fill={colour} />
        <path d="M22 2q7-2 14-2L22 69Q10 67 0 64z" fill={lighter(colour, 0.4)} />
      </g>
    ),
  },
  'ceiling-lamp': {
    width: 170,
    height: 190,
    colour: '#f6c65a',
    // The bulb, painted before the shade, reaches 190 while the shade sags to 174 + 7 = 181, so
    // its lowest 9 units show. The cord likewise runs on behind the shade.
    draw: (colour: string) => (
      <g>
        <rect x="82" width="6" height="110" fill="#5b4030" />
        <ellipse cx="85" cy="172" rx="30" ry="18" fill="#fff6cf" />
        <path d="M70 98h30l6 18q56 10 64 58-85 14-170 0 8-48 64-58z" fill={colour} />
        <path d="M64 116l4-10q-2 30-40 72-18-2-28-4 8-48 64-58z" fill={lighter(colour, 0.4)} />
      </g>
    ),
  },
  rug: {
    width: 540,
    height: 140,
    colour: '#c8566b',
    // The dark ellipse lies 6 lower and shows as thickness. The dashed ring needs a `fill` of
    // none, or it would cover the rug's middle with black.
    draw: (colour: string) => (
      <g>
        <ellipse cx="270" cy="74" rx="270" ry="66" fill={darker(colour, 0.3)} />
        <ellipse cx="270" cy="68" rx="270" ry="66" fill={colour} />
        <ellipse
          cx="270"
          cy="68"
          rx="240"
          ry="55"
          fill="none"
          stroke="#fbe3d2"
          stroke-width="6"
          stroke-dasharray="18 11"
        />
        <ellipse cx="270" cy="68" rx="196" ry="42" fill={lighter(colour, 0.16)} />
        <ellipse cx="270" cy="68" rx="120" ry="24" fill={colour} />
      </g>
    ),
  },
  doormat: {
    width: 220,
    height: 60,
    colour: '#7fa06a',
    // Narrower at the top, 168 against 220, so it seems to lie on the floor.
    draw: (colour: string) => (
      <g>
        <path d="M26 0h168l26 56q0 4-4 4H4q-4 0-4-4z" fill={darker(colour, 0.28)} />
        <path d="M26 0h168l26 52H0z" fill={colour} />
        <path d="M40 8h140l16 36H24z" fill="none" stroke={lighter(colour, 0.5)} stroke-width="4" />
      </g>
    ),
  },
  'shoe-cabinet': {
    width: 220,
    height: 180,
    colour: '#e6c9a0',
    // Fronts of 44 at steps of 48 leave 4 between them, and the slots are centred: 86 + 24 = 110,
    // half the width.
    draw: (colour: string) => (
      <g>
        <Block x={4} y={8} width={212} height={172} colour={colour} />
        <Block x={0} y={0} width={220} height={16} colour={lighter(colour, 0.2)} />
        {[26, 74, 122].map(y => (
          <g>
            <Front x={16} y={y} width={188} height={44} colour={colour} />
            <rect x="86" y={y + 12} width="48" height="8" rx="4" fill={darker(colour, 0.4)} />
          </g>
        ))}
      </g>
    ),
  },
};
