/** The large things of the flat. */
import { Cropped, darker, Letters, lighter, Person, type Picture, picture } from '#art';
import type { Child } from '#engine/jsx-runtime';
import { mother, son } from './people.ts';

interface BoardProps {
  x?: number;
  y?: number;
  width: number;
  height: number;
  colour: string;
  radius?: number;
}

/** Lit from above. */
const Board = ({ x = 0, y = 0, width, height, colour, radius = 6 }: BoardProps) => (
  <g>
    <rect x={x} y={y} width={width} height={height} rx={radius} fill={darker(colour, 0.28)} />
    <rect x={x} y={y} width={width} height={height - 5} rx={radius} fill={lighter(colour, 0.28)} />
    <rect x={x} y={y + 4} width={width} height={height - 9} rx={radius} fill={colour} />
  </g>
);

// ---- over their heads

const pane = (x: number, colour: string) => (
  <g>
    <rect x={x} y="16" width="126" height="76" rx="5" fill={colour} />
    <path d={`M${x + 14} 88L${x + 52} 20h26L${x + 40} 88z`} fill="#fff" opacity=".22" />
  </g>
);
const Ceiling = ({ glass, children }: { glass: string; children?: Child }) => (
  <g>
    <rect x="6" y="10" width="430" height="106" rx="10" fill="#2a1020" opacity=".2" />
    <Board width={430} height={108} colour="#f1d9b8" radius={10} />
    {[12, 152, 292].map(x => pane(x, glass))}
    {children}
  </g>
);
/** Three bundles with a band around each, as shadows on the glass. */
const Bundles = () => (
  <g fill="#a8641e" opacity=".72">
    {[
      [170, 62, 0],
      [218, 62, 0],
      [194, 40, -4],
    ].map(([x, y, turn]) => (
      <g transform={`translate(${x} ${y}) rotate(${turn})`}>
        <rect width="44" height="20" rx="3" />
        <rect x="17" y="-2" width="10" height="24" fill="#7d4310" />
      </g>
    ))}
    <Letters at={[216, 30]} size={24} fill="#7d4310">
      ¥
    </Letters>
  </g>
);
const ceiling = picture(436, 118, <Ceiling glass="#bcb3c6" />);
const ceilingLit = picture(
  436,
  118,
  <Ceiling glass="#ffe58f">
    <Bundles />
  </Ceiling>,
);

// ---- along the wall

const wood = '#c9794a';
const closetClosed = picture(
  156,
  300,
  <g>
    <path d="M10 282h18v18H12zM128 282h18l-2 18h-16z" fill={darker(wood, 0.4)} />
    <Board y={4} width={156} height={284} colour={wood} radius={8} />
    {[10, 80].map(x => (
      <g>
        <Board x={x} y={20} width={66} height={252} colour={lighter(wood, 0.1)} />
        <rect x={x + 10} y="34" width="46" height="98" rx="6" fill={darker(wood, 0.08)} />
        <rect x={x + 10} y="146" width="46" height="110" rx="6" fill={darker(wood, 0.08)} />
      </g>
    ))}
    <circle cx="68" cy="148" r="7" fill="#f6c445" />
    <circle cx="88" cy="148" r="7" fill="#f6c445" />
  </g>,
);
const closetOpen = picture(
  216,
  300,
  <g transform="translate(30 0)">
    <path d="M10 282h18v18H12zM128 282h18l-2 18h-16z" fill={darker(wood, 0.4)} />
    <Board y={4} width={156} height={284} colour={wood} radius={8} />
    <rect x="10" y="20" width="136" height="252" rx="4" fill={darker(wood, 0.55)} />
    <rect x="10" y="140" width="136" height="10" fill={wood} />
    <path d="M12 164h132" stroke="#e8d7c2" stroke-width="5" />
    {['#ffe08a', '#4fa3e3', '#f58bb0'].map((colour, i) => (
      <path
        d={`M${24 + i * 40} 168q12-6 28 0l6 92H${18 + i * 40}z`}
        fill={colour}
        stroke={darker(colour, 0.2)}
        stroke-width="3"
      />
    ))}
    <path d="M0 8L-28 0v296l28-12z" fill={lighter(wood, 0.12)} />
    <path d="M156 8l28-8v296l-28-12z" fill={darker(wood, 0.12)} />
  </g>,
);

const shoe = (colour: string) => (
  <g>
    <path d="M0 26V6Q2 0 12 2q4 10 16 12 16 2 18 12z" fill={colour} />
    <path d="M0 24h46v5q0 3-4 3H4q-4 0-4-4z" fill="#fff" />
    <path d="M16 6l8 8M22 3l7 8" stroke="#fff" stroke-width="3" stroke-linecap="round" />
  </g>
);
const soles = ['#ee5f5b', '#4fa3e3', '#ffc23c', '#5cc46a', '#f58bb0', '#39405f', '#ff9a3d', '#8d6be0'];
/** Each pair with a light of its own. */
const shoeWall = picture(
  150,
  316,
  <g>
    <Board width={150} height={312} colour="#f4ecdf" radius={8} />
    {[0, 1, 2, 3].map(row => (
      <g transform={`translate(10 ${12 + row * 73})`}>
        <rect width="130" height="66" rx="4" fill="#4b3a63" />
        <path d="M0 0h130v40q-65 26-130 0z" fill="#ffe9a8" opacity=".3" />
        <g transform="translate(10 30)">{shoe(soles[row * 2]!)}</g>
        <g transform="translate(72 30)">{shoe(soles[row * 2 + 1]!)}</g>
      </g>
    ))}
  </g>,
);

const tv = picture(
  236,
  150,
  <g>
    <rect y="4" width="236" height="146" rx="10" fill="#15131f" />
    <rect width="236" height="145" rx="10" fill="#34314a" />
    <rect x="8" y="8" width="220" height="126" rx="5" fill="#5fc3ee" />
    <path d="M8 100q54-40 110-8t110-14v51q0 5-5 5H13q-5 0-5-5z" fill="#5cc46a" />
    <circle cx="186" cy="38" r="17" fill="#ffe37a" />
    <path d="M34 44q4-14 18-8 8-12 22 0 14-2 12 12H36z" fill="#fff" />
    <rect x="92" y="18" width="52" height="30" rx="8" fill="#d8382f" />
    <Letters at={[118, 33]} size={22} fill="#fff">
      直播
    </Letters>
  </g>,
);

const photo = picture(
  124,
  146,
  <g>
    <rect x="4" y="6" width="120" height="140" rx="8" fill="#2a1020" opacity=".25" />
    <Board width={120} height={140} colour="#f6c445" radius={8} />
    <rect x="13" y="13" width="94" height="110" rx="4" fill="#ffd9e0" />
    <Cropped at={[13, 13]} size={[94, 110]} radius={4}>
      <Person look={mother} does={['happy']} height={196} shadow={false} at={[42, 226]} />
      <Person look={son} does={['happy']} height={176} shadow={false} at={[82, 214]} />
    </Cropped>
    <path d="M60 30q-9-13-15-3 0 9 15 17 15-8 15-17-6-10-15 3z" fill="#ee5f5b" />
  </g>,
);

// ---- where they sit

const Sofa = ({ colour }: { colour: string }) => (
  <g>
    <path d="M36 160h18v20H40zM306 160h18l-4 20h-14z" fill="#5f3424" />
    <Board x={24} width={312} height={130} colour={darker(colour, 0.06)} radius={28} />
    <Board x={38} y={12} width={140} height={96} colour={colour} radius={20} />
    <Board x={182} y={12} width={140} height={96} colour={colour} radius={20} />
    <Board x={30} y={118} width={300} height={48} colour={darker(colour, 0.14)} radius={10} />
    <Board x={40} y={86} width={138} height={46} colour={lighter(colour, 0.14)} radius={14} />
    <Board x={182} y={86} width={138} height={46} colour={lighter(colour, 0.14)} radius={14} />
    <Board y={58} width={50} height={110} colour={colour} radius={22} />
    <Board x={310} y={58} width={50} height={110} colour={colour} radius={22} />
  </g>
);
const sofaNew = picture(
  360,
  182,
  <g>
    <Sofa colour="#a83f34" />
    {[80, 108, 136, 224, 252, 280].map(x => (
      <circle cx={x} cy="48" r="5" fill="#7d2a26" />
    ))}
    <path
      d="M62 26q40-12 80 0M206 26q40-12 80 0"
      stroke="#fff"
      stroke-width="6"
      opacity=".3"
      fill="none"
      stroke-linecap="round"
    />
  </g>,
);
const spring = (x: number, y: number) => (
  <path
    d={`M${x} ${y}q18-6 18 2t-18 4q18-4 18 4t-18 4q18-4 18 4t-18 4`}
    fill="none"
    stroke="#6f7686"
    stroke-width="5"
    stroke-linecap="round"
  />
);
/** Its leather is gone. */
const sofaOld = picture(
  360,
  182,
  <g>
    <Sofa colour="#efdfae" />
    {spring(84, 20)}
    {spring(250, 14)}
    {spring(304, 78)}
    <path d="M60 60l30 12-8 18zM214 40l34 4-14 18zM120 140l40-6-12 20z" fill="#cbb67a" />
  </g>,
);

const carpet = picture(
  480,
  206,
  <g>
    <path d="M64 12h352l64 190H0z" fill={darker('#2c8f93', 0.35)} />
    <path d="M64 8h352l62 186H2z" fill="#2c8f93" />
    <path d="M80 22h320l50 158H30z" fill="none" stroke="#f6c445" stroke-width="8" />
    <path d="M110 40h260l34 122H76z" fill="#37a8a6" />
    <path d="M240 52l80 48-80 50-80-50z" fill="#d8453f" stroke="#f6c445" stroke-width="6" />
    <path d="M240 76l38 24-38 25-38-25z" fill="#f6c445" />
    {Array.from({ length: 20 }, (_, i) => (
      <path d={`M${8 + i * 24.4} 194v12`} stroke="#f7e8d6" stroke-width="5" stroke-linecap="round" />
    ))}
  </g>,
);

const glassTable = picture(
  270,
  104,
  <g>
    <path d="M30 16h12l6 86H36zM228 16h12l-6 86h-12z" fill="#8a4f33" />
    <rect x="46" y="62" width="178" height="9" fill="#9f6040" />
    <Board width={270} height={24} colour="#d98f5c" radius={10} />
  </g>,
);
const sideTable = picture(
  148,
  110,
  <g>
    <path d="M20 20h12l6 88H26zM116 20h12l-6 88h-12z" fill="#6f4a8a" />
    <Board width={148} height={24} colour="#9a75b8" radius={10} />
  </g>,
);

export const furniture = {
  'image/ceiling': ceiling,
  'image/ceiling-lit': ceilingLit,
  'image/closet': closetClosed,
  'image/closet-open': closetOpen,
  'image/shoe-wall': shoeWall,
  'image/tv': tv,
  'image/photo': photo,
  'image/sofa': sofaNew,
  'image/sofa-old': sofaOld,
  'image/carpet': carpet,
  'image/table': glassTable,
  'image/side-table': sideTable,
} satisfies Record<string, Picture>;
