/** Each thing of the yacht as it is praised, and as it is. */
import { Cropped, darker, Letters, Person, type Picture, Prop, picture } from '#art';
import type { Child } from '#engine/jsx-runtime';
import { Boat, gold } from './boat.tsx';
import { lastBuyer, rower } from './people.ts';

// ---- at the horizon

const island = picture(
  180,
  140,
  <g>
    <Prop art="desert-island" at={[90, 66]} size={150} />
    <path d="M6 122q84-16 168 0" fill="none" stroke="#e9fdff" stroke-width="6" stroke-linecap="round" />
  </g>,
);
/** A bed sheet on a line, and what is thrown on it. */
const projection = picture(
  190,
  170,
  <g>
    <path d="M14 8v150M176 8v150" stroke="#8a5a3c" stroke-width="9" stroke-linecap="round" />
    <path d="M14 14q81 12 162 0v112q-14 10-27 0-14 12-27 0-14 10-27 0-14 12-27 0-14 10-27 0-14 10-27 0z" fill="#fff" />
    <path d="M28 30q67 10 134 0v78H28z" fill="#7fd3f2" />
    <path d="M28 84h134v24H28z" fill="#2f9fd0" />
    <Prop art="desert-island" at={[95, 66]} size={74} />
    {[40, 96, 150].map(x => (
      <rect x={x - 5} y="4" width="10" height="24" rx="4" fill="#ee5f5b" />
    ))}
    <path d="M95 168L30 108h130z" fill="#fff6c4" opacity=".5" />
    <rect x="70" y="146" width="50" height="22" rx="6" fill="#3a3d4c" />
    <circle cx="95" cy="152" r="7" fill="#fff6c4" />
  </g>,
);

// ---- aloft

const canvas = (inside: Child): Picture =>
  picture(
    200,
    340,
    <g>
      <defs>
        <clipPath id="sail">
          <path d="M188 6q-16 190-10 326H4Q40 140 188 6z" />
        </clipPath>
      </defs>
      <g clip-path="url(#sail)">{inside}</g>
    </g>,
  );
const sail = canvas(
  <g>
    <rect width="200" height="340" fill="#fff" />
    <path d="M0 250h200v26H0zM0 296h200v12H0z" fill="#4fa3e3" />
    <path d="M188 6q-16 190-10 326h-40q30-160 50-326z" fill="#dfe9f2" />
  </g>,
);
const Peony = ({ x, y, size }: { x: number; y: number; size: number }) => (
  <g transform={`translate(${x} ${y}) scale(${size})`}>
    {[0, 72, 144, 216, 288].map(turn => (
      <circle cx="0" cy="-20" r="18" fill="#ff8fb4" transform={`rotate(${turn})`} />
    ))}
    <circle r="17" fill="#ffd3e2" />
    <circle r="8" fill="#ffd36b" />
    <path d="M26 22q26-4 30 18-22 8-30-18zM-28 20q-22 2-26 22 22 4 26-22z" fill="#3fae62" />
  </g>
);
/** Grandmother's quilt. */
const quilt = canvas(
  <g>
    <rect width="200" height="340" fill="#d92f42" />
    <Peony x={150} y={128} size={1} />
    <Peony x={104} y={226} size={1.15} />
    <Peony x={168} y={290} size={1} />
    <Peony x={58} y={310} size={0.9} />
    <Peony x={170} y={50} size={0.6} />
  </g>,
);

const flag = picture(
  130,
  96,
  <g>
    <path d="M128 8Q96-4 66 8T6 8v72q30 12 60 0t62 0z" fill="#27407c" />
    <Prop art="crown" at={[66, 44]} size={58} />
  </g>,
);
const pants = picture(
  130,
  110,
  <g>
    <path d="M128 10Q70 22 4 8" fill="none" stroke="#8a98ac" stroke-width="5" />
    <Prop art="briefs" at={[66, 58]} size={104} />
    <rect x="22" y="4" width="10" height="24" rx="4" fill="#ffd36b" />
    <rect x="98" y="6" width="10" height="24" rx="4" fill="#ffd36b" />
  </g>,
);

// ---- on the cabin's wall

const name = picture(
  168,
  90,
  <g>
    <rect y="4" width="168" height="84" rx="12" fill={darker(gold, 0.25)} />
    <rect width="168" height="82" rx="12" fill={gold} />
    <Letters at={[84, 41]} size={44} fill="#fff" edge="#27407c" edgeWidth={9}>
      至尊号
    </Letters>
  </g>,
);
const Hand = ({ x, y, turn }: { x: number; y: number; turn: number }) => (
  <g transform={`translate(${x} ${y}) rotate(${turn}) scale(.62)`} stroke="#c9303f" stroke-linecap="round">
    <circle r="17" fill="#c9303f" stroke="none" />
    <path d="M-13-12l-8-26M-4-16l-2-32M6-16l4-30M14-10l12-22M16 6l20-4" stroke-width="10" fill="none" />
    <path d="M-6 14v26M6 14v14" stroke-width="7" fill="none" />
  </g>
);
const scrawl = picture(
  168,
  110,
  <g>
    <Letters at={[84, 50]} size={64} fill="#c9303f" turn={-8}>
      快跑!
    </Letters>
    <path d="M52 78v24M92 72v16M124 70v26" stroke="#c9303f" stroke-width="6" stroke-linecap="round" />
    <Hand x={22} y={84} turn={-24} />
    <Hand x={148} y={88} turn={20} />
  </g>,
);

// ---- on deck

const Lounger = () => (
  <g>
    <path d="M22 86v20M128 86v20" stroke="#8a5a3c" stroke-width="9" stroke-linecap="round" />
    <path d="M4 34l46 44h104v14H44L-2 44z" fill="#e6b06e" />
    <path d="M10 28l46 42h94v12H50L4 36z" fill="#4fc9c0" />
  </g>
);
const lounger = picture(
  170,
  110,
  <g>
    <Lounger />
    <Prop art="tropical-drink" at={[126, 52]} size={46} />
  </g>,
);
/** Blown here. */
const shark = picture(
  190,
  150,
  <g>
    <g transform="translate(10 40)">
      <Lounger />
    </g>
    <g transform="rotate(-12 96 70)">
      <Prop art="shark" at={[96, 70]} size={150} />
      <g transform="translate(58 60)">
        <path d="M-24-9h54v6q-2 17-15 17T2-2q-2 16-13 16T-24-3z" fill="#23252f" />
        <path d="M-18-5h12M8-5h12" stroke="#fff" stroke-width="3" opacity=".6" />
      </g>
    </g>
  </g>,
);

const chair = picture(96, 138, <Prop art="throne" at={[48, 69]} size={[96, 138]} colour="#27407c" />);
const stool = picture(80, 92, <Prop art="stool" at={[40, 46]} size={[80, 92]} colour="#ff5f8a" />);

const Post = () => (
  <g>
    <path d="M46 60h12l8 76H38z" fill="#8a5a3c" />
    <rect x="30" y="128" width="44" height="12" rx="4" fill="#6d432b" />
  </g>
);
const wheel = picture(
  104,
  140,
  <g>
    <Post />
    <g transform="translate(52 50)" stroke="#a9683f" stroke-linecap="round">
      {[0, 45, 90, 135].map(turn => (
        <path d="M0-46V46" stroke-width="10" transform={`rotate(${turn})`} />
      ))}
      <circle r="32" fill="none" stroke="#d99a5b" stroke-width="12" />
      <circle r="9" fill={gold} stroke="none" />
    </g>
  </g>,
);
const seat = picture(
  104,
  140,
  <g>
    <Post />
    <path d="M52 2q42 0 42 48 0 46-42 46T10 50Q10 2 52 2z" fill="#c3d2da" />
    <path d="M52-2q42 0 42 48 0 46-42 46T10 46Q10-2 52-2z" fill="#fff" />
    <path d="M52 18q22 0 22 30 0 26-22 26T30 48q0-30 22-30z" fill="#7fdde0" />
    <path d="M22 30q6-18 22-20" fill="none" stroke="#dfe9f2" stroke-width="5" stroke-linecap="round" />
  </g>,
);

// ---- on the hull

const plate = picture(
  180,
  56,
  <g>
    <path d="M4 28Q90-14 176 28 90 70 4 28z" fill={gold} />
    <Letters at={[90, 28]} size={30} fill="#27407c">
      整体精铸
    </Letters>
  </g>,
);
/** What holds it together. */
const patches = picture(
  190,
  124,
  <g>
    <path d="M6 54l34 16 22-30 30 40 26-32 26 30 38-22" fill="none" stroke="#27303f" stroke-width="12" />
    {[
      [40, 58, 62],
      [94, 62, -34],
      [146, 62, 40],
    ].map(([x, y, turn]) => (
      <g transform={`translate(${x} ${y}) rotate(${turn})`}>
        <rect x="-48" y="-17" width="96" height="36" rx="17" fill="#c98b5e" />
        <rect x="-48" y="-19" width="96" height="34" rx="17" fill="#f4bf94" />
        <rect x="-16" y="-16" width="32" height="28" rx="4" fill="#fbe0c8" />
      </g>
    ))}
  </g>,
);

const ring = picture(96, 96, <Prop art="ring-buoy" at={[48, 48]} size={96} />);
const doughnut = picture(104, 104, <Prop art="doughnut" at={[52, 52]} size={104} />);

const Porthole = ({ x, children }: { x: number; children: Child }) => (
  <g transform={`translate(${x} 44)`}>
    <circle r="42" fill={darker(gold, 0.25)} />
    <circle cy="-2" r="42" fill={gold} />
    <defs>
      <clipPath id={`pane${x}`}>
        <circle r="31" />
      </clipPath>
    </defs>
    <g clip-path={`url(#pane${x})`}>{children}</g>
  </g>
);
const portholes = picture(
  200,
  90,
  <g>
    {[46, 154].map(x => (
      <Porthole x={x}>
        <circle r="31" fill="#ffe9ae" />
        <path d="M-31 6h62v30h-62z" fill="#c9674a" />
        <path d="M-40 20L10-40h14l-50 60z" fill="#fff" opacity=".5" />
      </Porthole>
    ))}
  </g>,
);
const flooded = picture(
  200,
  90,
  <g>
    {[46, 154].map((x, i) => (
      <Porthole x={x}>
        <circle r="31" fill="#c9f1fa" />
        <path d="M-34-16q17-8 34 0t34 0v60h-68z" fill="#2f9fd0" />
        <Prop art={i ? 'blowfish' : 'tropical-fish'} at={[0, 8]} size={46} />
      </Porthole>
    ))}
  </g>,
);

// ---- at the stern

const engine = picture(
  100,
  150,
  <g>
    <path d="M40 66h26l-6 84H44z" fill="#5b6470" />
    <path d="M10 16Q14 0 32 0h38q20 0 22 22l4 44q-46 16-92 0z" fill="#8f2230" />
    <path d="M10 12Q14-4 32-4h38q20 0 22 22l2 32q-46 14-90 0z" fill="#e04a50" />
    <Letters at={[50, 24]} size={27} fill="#fff">
      V12
    </Letters>
  </g>,
);
/** He runs on rice. */
const swimmer = picture(
  140,
  190,
  <g>
    <Cropped size={[140, 168]}>
      <Person
        look={rower}
        does={{ pose: { left: [-92, 10, 'open'], right: [86, 60, 'open'], face: 'hurt', lean: 4 } }}
        height={330}
        at={[86, 352]}
        shadow={false}
      />
    </Cropped>
    <path d="M8 164q16-14 32 0t32 0 32 0 32 0" fill="none" stroke="#e9fdff" stroke-width="9" stroke-linecap="round" />
  </g>,
);

// ---- what is not for sale

/** He has bought it before. */
const scare = picture(
  700,
  810,
  <g transform="translate(40 0)">
    <Person
      look={lastBuyer}
      does={{ pose: { arms: [122, 30, 'open'], face: 'shocked' } }}
      height={1080}
      at={[310, 1150]}
      shadow={false}
    />
    <path d="M196 94q30-60 110-66t118 60q-30-22-60-4-20-34-54-8-30-24-54 6-30-14-60 12z" fill="#3f7a52" />
    <path
      d="M214 92q-12 60 6 110M404 88q20 54 2 120"
      fill="none"
      stroke="#3f7a52"
      stroke-width="17"
      stroke-linecap="round"
    />
    <g transform="rotate(-5 310 560)">
      <rect x="130" y="470" width="360" height="190" rx="12" fill="#8a5a3c" />
      <rect x="130" y="462" width="360" height="188" rx="12" fill="#d9a56c" />
      <Letters at={[310, 528]} size={84} fill="#c9303f">
        千万别买
      </Letters>
      <Letters at={[310, 606]} size={38}>
        ——上一个买家
      </Letters>
    </g>
    <ellipse cx="310" cy="758" rx="300" ry="58" fill="#eafcff" />
    <ellipse cx="310" cy="762" rx="280" ry="48" fill="#3fa9d2" />
    <path
      d="M232 756q78 22 156 0M120 766q30 14 64 10M436 776q34 4 64-10"
      fill="none"
      stroke="#bfeaf6"
      stroke-width="8"
      stroke-linecap="round"
    />
    <path
      d="M70 690q-18 26 0 34 18-8 0-34zM120 650q-12 20 0 26 12-6 0-26zM548 684q-18 26 0 34 18-8 0-34z"
      fill="#8fd8ee"
    />
  </g>,
);

/** The whole of it, four tenths as large as in the advertisement. */
const model = picture(
  330,
  320,
  <g transform="scale(.4)">
    <Boat />
    <g transform="translate(224 62)">{quilt.drawing}</g>
    <g transform="translate(516 262)">{pants.drawing}</g>
    <g transform="translate(83 504)">{patches.drawing}</g>
    <g transform="translate(284 514)">{doughnut.drawing}</g>
    <g transform="translate(464 353)">{scrawl.drawing}</g>
  </g>,
);

export const things = {
  'image/island': island,
  'image/projection': projection,
  'image/sail': sail,
  'image/quilt': quilt,
  'image/flag': flag,
  'image/pants': pants,
  'image/name': name,
  'image/scrawl': scrawl,
  'image/lounger': lounger,
  'image/shark': shark,
  'image/chair': chair,
  'image/stool': stool,
  'image/wheel': wheel,
  'image/seat': seat,
  'image/plate': plate,
  'image/patches': patches,
  'image/ring': ring,
  'image/doughnut': doughnut,
  'image/portholes': portholes,
  'image/flooded': flooded,
  'image/engine': engine,
  'image/swimmer': swimmer,
  'image/scare': scare,
  'image/model': model,
} satisfies Record<string, Picture>;
