/** Midnight at the treasurer's: an old trunk, and what a hot day has left in it. */
import { Card, darker, Glow, Letters, lighter, type Picture, Prop, Room, Shadow, scene } from '#art';

const room = {
  wall: { colour: '#6f86b8', motif: 'diamonds', motifColour: '#7d94c6' },
  floor: { kind: 'planks', colour: '#a06a58' },
  skirting: '#e6ecf8',
} as const;

const juice = '#f58aa8';

const Splash = ({ scale = 1 }: { scale?: number }) => (
  <path
    d="M-40-8q-10-26 18-26 8-20 30-8 30-8 32 16 20 14 2 28-6 24-32 16-26 14-36-4-26-4-14-22z"
    fill={juice}
    opacity=".85"
    transform={`scale(${scale})`}
  />
);

const Calendar = () => (
  <g>
    <rect x="-88" y="-104" width="176" height="212" rx="10" fill="#2a1020" opacity=".2" />
    <rect x="-92" y="-110" width="184" height="212" rx="10" fill="#fffdf4" />
    <path d="M-92-66v-34q0-10 10-10H82q10 0 10 10v34z" fill="#e0584f" />
    <Letters at={[0, -87]} size={32} fill="#fff">
      十年前
    </Letters>
    <Letters at={[0, -36]} size={42}>
      6月8日
    </Letters>
    <Prop art="sun" at={[-52, 42]} size={70} />
    <Letters at={[36, 44]} size={40} fill="#d8434f">
      40度
    </Letters>
  </g>
);

const Uniform = () => (
  <g>
    <path d="M-30-104q30-38 60 0" fill="none" stroke="#dfe6ef" stroke-width="7" />
    <path d="M-40-92l40 14 40-14 56 40-24 44-26-14V108H-46V-22l-26 14-24-44z" fill={darker('#ffffff', 0.16)} />
    <path d="M-40-96l40 14 40-14 56 40-24 42-26-14V102H-46V-28l-26 14-24-42z" fill="#fff" />
    <path d="M-46-20h92v34h-92z" fill="#3f95dc" />
    <path d="M-40-96l40 14 40-14-40 40z" fill="#3f95dc" />
    <g transform="translate(-4 56)">
      <Splash />
    </g>
  </g>
);

const Ledger = () => (
  <g transform="rotate(-4)">
    <Card at={[-162, -80]} size={[324, 166]} radius={8} fill="#8a5a3c" />
    <path d="M-152-72Q-76-88 0-70 76-88 152-72V74Q76 58 0 76-76 58-152 74z" fill="#fffaf0" />
    <path d="M0-70V76" stroke="#d9c8a8" stroke-width="6" />
    <Letters at={[-76, -36]} size={34}>
      收入
    </Letters>
    <Letters at={[-76, 18]} size={36} fill="#2f7f5c">
      100元
    </Letters>
    <Letters at={[76, -36]} size={34}>
      支出
    </Letters>
    <Letters at={[76, 4]} size={36} fill="#d8434f">
      100元
    </Letters>
    <Letters at={[30, 46]} size={32}>
      买
    </Letters>
    <g transform="translate(100 48)">
      <Splash scale={0.84} />
    </g>
  </g>
);

const Note = () => (
  <g transform="rotate(6)">
    <Card at={[-116, -70]} size={[232, 146]} radius={4} fill="#fff3a8" />
    <Letters at={[0, -34]} size={34}>
      对不起，
    </Letters>
    <Letters at={[0, 8]} size={34}>
      我先跑了！
    </Letters>
    <Letters at={[52, 50]} size={31} fill="#d8434f">
      小帅
    </Letters>
  </g>
);

const Trunk = () => (
  <g>
    <Shadow at={[0, 96]} radius={150} height={34} />
    <path d="M-128-30l12-96q2-14 16-14h200q14 0 16 14l12 96z" fill={darker('#c98a4e', 0.2)} />
    <path d="M-112-34l10-82h204l10 82z" fill="#7a4b2c" />
    <Prop art="teddy-bear" at={[-52, -44]} size={110} />
    <Prop art="books" at={[58, -40]} size={96} />
    <rect x="-132" y="-14" width="264" height="110" rx="10" fill="#c98a4e" />
    <rect x="-132" y="-14" width="264" height="16" rx="8" fill={lighter('#c98a4e', 0.3)} />
    <path d="M-80-14v110M80-14v110" stroke={darker('#c98a4e', 0.3)} stroke-width="16" />
    <rect x="-20" y="-6" width="40" height="34" rx="6" fill="#ffd36b" />
  </g>
);

export const home: Picture = scene(
  <Room place={room} horizon={0.6}>
    <g transform="translate(146 284)">
      <Calendar />
    </g>
    <Prop art="window-night" at={[370, 250]} size={[160, 180]} />
    <g transform="translate(604 300)">
      <Uniform />
    </g>
    <Prop art="floor-lamp" stands={[56, 640]} size={[110, 270]} />
    <Glow at={[70, 430]} radius={330} colour="#ffe0a0" strength={0.6} />
    <Prop art="rug" at={[390, 740]} size={[640, 150]} colour="#d8788a" />
    <g transform="translate(566 620)">
      <Trunk />
    </g>
    <g transform="translate(190 832)">
      <Ledger />
    </g>
    <g transform="translate(524 830)">
      <Note />
    </g>
  </Room>,
);
