/*
 * Draws bedroom furniture and bedding as SVG groups, kept in one table where each entry has a box
 * size, a colour and a function that paints it. The caller passes the colour to that function,
 * which derives shadows and highlights from it with `darker` and `lighter`. Cabinets are put
 * together from the shared `Block`, `Front`, `Handle` and `Legs`, while soft things are paths laid
 * over one another. Order matters throughout, since later shapes cover the joins and raw edges of
 * earlier ones.
 */
import { darker, lighter } from '../palette.ts';
import { Block, Front, Handle, Legs } from './shapes.tsx';

/**
 * Shared by the wardrobe and the bedside table as their `colour`, and used directly for the frame
 * of the double bed, so a change here moves all three together.
 */
const wood = '#c98b55';

/**
 * Positions are plain numbers inside the `width` by `height` box of an entry and don't scale with
 * it: changing a size alone leaves the drawing as it was.
 */
export const bedroomThings = {
  /** On the floor, where there is no money for a bed. */
  mattress: {
    width: 360,
    height: 110,
    colour: '#8fb4dc',
    // The seams are drawn before the pillow and blanket, which hide part of them. The turned-back
    // corner opens with the same curve as the blanket, `M100 58q0-40 44-38`, so that their edges
    // meet; alter one and the other has to follow.
    draw: (colour: string) => (
      <g>
        <rect y="58" width="360" height="50" rx="20" fill="#cfc6b4" />
        <rect y="54" width="360" height="46" rx="20" fill="#f4ecdc" />
        <path d="M60 58v38M120 58v42M180 58v42M240 58v42M300 58v40" stroke="#d9cdb6" stroke-width="5" />
        <path d="M16 50q-4-34 42-34t44 32q-44 12-86 2z" fill="#fff" />
        <path d="M100 58q0-40 44-38 110-12 184 4 24 4 22 34-130 22-250 0z" fill={colour} />
        <path d="M100 58q0-40 44-38h26q-18 14-16 46-28-2-54-8z" fill="#fff3dc" />
      </g>
    ),
  },
  'double-bed': {
    width: 400,
    height: 210,
    colour: '#5f9bd8',
    // The argument colours only the blanket, since the frame is painted from `wood`. Shadow,
    // blanket and turned-back sheet share their first curve from (132, 104). The shadow hangs to
    // 170 and the blanket to about 153, so a dark border shows where it falls over the side rail,
    // which starts at 150.
    draw: (blanket: string) => (
      <g>
        <Legs at={[26, 376]} y={180} height={30} colour={wood} width={20} />
        <Block x={0} y={0} width={34} height={196} colour={wood} radius={12} />
        <Block x={372} y={92} width={28} height={104} colour={wood} radius={10} />
        <Block x={16} y={150} width={368} height={40} colour={darker(wood, 0.08)} />
        <rect x="30" y="108" width="346" height="50" rx="14" fill="#e8e2da" />
        <rect x="30" y="104" width="346" height="44" rx="14" fill="#fffdf8" />
        <path d="M40 104c-8-34 10-46 52-44s58 12 50 44z" fill="#e4e9f3" />
        <path d="M42 98c-6-26 10-38 48-36s52 10 46 34c-30 8-66 8-94 2z" fill="#fff" />
        <path d="M132 104q4-22 30-22h190q24 0 26 30l2 58H140q-14-30-8-66z" fill={darker(blanket, 0.16)} />
        <path d="M132 104q4-22 30-22h190q24 0 26 30l1 40c-80 12-160 10-240 2q-12-26-7-50z" fill={blanket} />
        <path d="M132 104q4-22 30-22h22c-14 24-12 54 0 76l-45-4q-12-26-7-50z" fill={lighter(blanket, 0.55)} />
        <path
          d="M230 96c-6 18-6 34 0 48M300 94c8 18 8 34 2 50"
          fill="none"
          stroke={darker(blanket, 0.14)}
          stroke-width="5"
          stroke-linecap="round"
        />
      </g>
    ),
  },
  wardrobe: {
    width: 236,
    height: 370,
    colour: wood,
    // Everything is set out around x 118, half of 236: the doors leave a gap from 116 to 120, and
    // their handles stand 12 to either side. The body runs to 354 and the legs begin at 346, so
    // they overlap by 8 and no gap can open between them.
    draw: (colour: string) => (
      <g>
        <Legs at={[24, 212]} y={346} height={24} colour={colour} width={22} />
        <Block x={6} y={12} width={224} height={342} colour={colour} radius={10} />
        <Block x={0} y={0} width={236} height={24} colour={lighter(colour, 0.1)} radius={8} />
        <Front x={18} y={36} width={98} height={222} colour={colour} />
        <Front x={120} y={36} width={98} height={222} colour={colour} />
        <Front x={18} y={266} width={200} height={70} colour={colour} />
        <Handle x={106} y={150} long />
        <Handle x={130} y={150} long />
        <Handle x={82} y={302} />
        <Handle x={154} y={302} />
      </g>
    ),
  },
  'bedside-table': {
    width: 120,
    height: 126,
    colour: wood,
    // Each handle sits at the middle of its drawer: 22 + 36 / 2 = 40 and 62 + 36 / 2 = 80. Moving
    // a `Front` means moving its `Handle` by as much.
    draw: (colour: string) => (
      <g>
        <Legs at={[18, 102]} y={100} height={26} colour={colour} />
        <Block x={6} y={8} width={108} height={100} colour={colour} />
        <Block x={0} y={0} width={120} height={16} colour={lighter(colour, 0.12)} />
        <Front x={15} y={22} width={90} height={36} colour={colour} />
        <Front x={15} y={62} width={90} height={36} colour={colour} />
        <Handle x={60} y={40} />
        <Handle x={60} y={80} />
      </g>
    ),
  },
  dresser: {
    width: 230,
    height: 300,
    colour: '#f0d9c8',
    // The mirror is painted first because its frame reaches down to 148, behind the table top that
    // starts at 140. The cabinet then covers what stands below.
    draw: (colour: string) => (
      <g>
        <ellipse cx="115" cy="74" rx="74" ry="74" fill={darker(colour, 0.16)} />
        <ellipse cx="115" cy="72" rx="66" ry="66" fill={lighter(colour, 0.3)} />
        <ellipse cx="115" cy="72" rx="58" ry="58" fill="#bfe2ec" />
        <path d="M78 96l54-70 18 10-60 76zM100 118l56-74 6 14-48 66z" fill="#fff" opacity=".45" />
        <Legs at={[22, 208]} y={270} height={30} colour={colour} width={16} />
        <Block x={8} y={150} width={214} height={130} colour={colour} />
        <Block x={0} y={140} width={230} height={18} colour={lighter(colour, 0.2)} />
        <Front x={20} y={168} width={92} height={44} colour={colour} />
        <Front x={118} y={168} width={92} height={44} colour={colour} />
        <Front x={20} y={218} width={190} height={48} colour={colour} />
        <Handle x={66} y={190} />
        <Handle x={164} y={190} />
        <Handle x={115} y={242} />
      </g>
    ),
  },
  crib: {
    width: 240,
    height: 190,
    colour: '#f7ead8',
    // The bars start at 22 and step by 18.6, so the eleventh ends at 22 + 186 + 9 = 217, just
    // short of the post at 222. They come after the bedding, to stand in front of it, and before
    // the two rails, which hide their ends.
    draw: (colour: string) => (
      <g>
        <rect x="14" y="92" width="212" height="56" rx="8" fill="#bfe0f2" />
        <path d="M24 96q4-30 40-28t34 28z" fill="#fff" />
        {Array.from({ length: 11 }, (_, i) => (
          <rect x={22 + i * 18.6} y="30" width="9" height="126" rx="4" fill={i % 2 ? colour : darker(colour, 0.05)} />
        ))}
        <Block x={8} y={20} width={224} height={16} colour={colour} radius={8} />
        <Block x={8} y={146} width={224} height={18} colour={colour} />
        <Block x={0} y={6} width={18} height={180} colour={lighter(colour, 0.1)} radius={8} />
        <Block x={222} y={6} width={18} height={180} colour={lighter(colour, 0.1)} radius={8} />
      </g>
    ),
  },
  pillow: {
    width: 128,
    height: 82,
    colour: '#ffffff',
    // Both outlines share their upper edge, but the front one stops higher at the bottom. The
    // darker one shows there as a thin line in the middle and a broader one at the corners, which
    // is what gives a white pillow an edge on a white ground.
    draw: (colour: string) => (
      <g>
        <path
          d="M14 10c30 7 70 7 100 0 10-2 14 6 10 14-5 14-5 26 0 38 4 10-2 16-12 14-30-6-68-6-98 0C4 78 0 70 4 60c5-12 5-22 0-36C0 14 6 8 14 10z"
          fill={darker(colour, 0.12)}
        />
        <path
          d="M14 10c30 7 70 7 100 0 10-2 14 6 10 14-5 12-5 22-1 34-38 10-80 10-118 1 4-11 4-22-1-35C0 14 6 8 14 10z"
          fill={colour}
        />
        <path
          d="M20 20c6 4 10 8 12 14M108 20c-6 4-10 8-12 14"
          fill="none"
          stroke={darker(colour, 0.12)}
          stroke-width="4"
          stroke-linecap="round"
        />
      </g>
    ),
  },
  quilt: {
    width: 260,
    height: 110,
    colour: '#f08f9c',
    // Three layers begin with the same top curve, `M18 26C70 2 190 4 240 22`: shadow, quilt and
    // light upper band. That curve has to be changed in all three at once, or the layers stop
    // lining up.
    draw: (colour: string) => (
      <g>
        <path
          d="M18 26C70 2 190 4 240 22c18 8 22 60 10 82-70 10-170 8-240 0C-4 84 0 36 18 26z"
          fill={darker(colour, 0.2)}
        />
        <path d="M18 26C70 2 190 4 240 22c14 6 20 42 15 66-80 12-170 10-252 0C0 64 4 34 18 26z" fill={colour} />
        <path
          d="M18 26C70 2 190 4 240 22c5 2 9 8 11 16-76-14-166-12-244 4 3-8 6-13 11-16z"
          fill={lighter(colour, 0.5)}
        />
        <path
          d="M70 44c-6 16-6 34-2 50M134 38c-3 18-3 38 0 58M196 42c6 18 6 36 2 52"
          fill="none"
          stroke={darker(colour, 0.12)}
          stroke-width="4"
          stroke-linecap="round"
        />
      </g>
    ),
  },
};
