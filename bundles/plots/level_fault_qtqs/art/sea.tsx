/** Outside: the deep sea, what swims and lies in it, and the morning above. */
import { darker, Glow, lighter, type Picture, Prop, picture, scene } from '#art';

const rock = '#16344f';

const Weed = ({ x, height, colour }: { x: number; height: number; colour: string }) => (
  <path
    d={`M${x} 960q-30 ${-height / 4} 0 ${-height / 2}t6 ${-height / 2}q26 ${height / 4} 6 ${height / 2}t14 ${height / 2}z`}
    fill={colour}
  />
);

const Depth = () => (
  <g>
    <defs>
      <linearGradient id="depth" x2="0" y2="1">
        <stop stop-color="#2f8fc4" />
        <stop offset=".45" stop-color="#17578f" />
        <stop offset="1" stop-color="#0b2747" />
      </linearGradient>
    </defs>
    <rect y="-145" width="750" height="1210" fill="url(#depth)" />
    {[60, 290, 520].map(x => (
      <path d={`M${x}-145h90l-150 900h-170z`} fill="#bfeaff" opacity=".08" />
    ))}
    <path d="M0 720q120-60 230 0t240-10 280-30v400H0z" fill={lighter(rock, 0.08)} />
    <path d="M0 800q150-50 320 10t430-20v280H0z" fill={rock} />
    <Weed x={70} height={300} colour="#1d6b5f" />
    <Weed x={110} height={210} colour="#2b8a6f" />
    <Weed x={660} height={260} colour="#1d6b5f" />
    <Prop art="coral" at={[600, 850]} size={120} />
    <Prop art="spiral-shell" at={[250, 890]} size={60} />
    <g fill="none" stroke="#d8f4ff" stroke-width="4" opacity=".5">
      <circle cx="160" cy="420" r="12" />
      <circle cx="184" cy="360" r="7" />
      <circle cx="600" cy="250" r="14" />
      <circle cx="580" cy="196" r="8" />
    </g>
  </g>
);

export const sea: Picture = scene(<Depth />);

const yellow = '#ffc23c';

const Boat = ({ lit = true }: { lit?: boolean }) => (
  <g>
    <path d="M218 62V18h44" fill="none" stroke={darker(yellow, 0.35)} stroke-width="14" stroke-linejoin="round" />
    <path d="M150 84l14-40h104l16 40z" fill={darker(yellow, 0.12)} />
    <path d="M30 150L0 100v110z" fill="#d8653b" />
    <rect x="20" y="76" width="400" height="150" rx="75" fill={darker(yellow, 0.25)} />
    <rect x="20" y="76" width="400" height="134" rx="67" fill={yellow} />
    <path d="M70 96q150-22 290 0" fill="none" stroke="#fff" stroke-width="10" stroke-linecap="round" opacity=".6" />
    <rect x="24" y="166" width="392" height="14" fill="#ee5f5b" />
    {[130, 220, 310].map((x, index) => (
      <g>
        <circle cx={x} cy="134" r="32" fill="#8a6a2f" />
        <circle cx={x} cy="134" r="23" fill={lit || index === 1 ? '#fff2b8' : '#20385a'} />
      </g>
    ))}
  </g>
);

export const boat: Picture = picture(430, 236, <Boat />);

/** Only one window is lit, and somebody sits behind it. */
export const alone: Picture = scene(
  <g>
    <Depth />
    <rect y="-145" width="750" height="1210" fill="#081a33" opacity=".6" />
    <Glow at={[385, 610]} radius={150} />
    <g transform="translate(165 476) rotate(-5 215 118)">
      <Boat lit={false} />
      <path d="M204 157q0-14 16-14t16 14z" fill="#3a2520" />
      <circle cx="220" cy="136" r="10" fill="#3a2520" />
    </g>
    <path d="M100 730q150-50 300-14t280-10v70H100z" fill="#0f2740" />
  </g>,
);

export const morning: Picture = scene(
  <g>
    <defs>
      <linearGradient id="dawn" x2="0" y2="1">
        <stop stop-color="#6fb7e8" />
        <stop offset=".6" stop-color="#ffd9a0" />
        <stop offset="1" stop-color="#ffb27a" />
      </linearGradient>
    </defs>
    <rect y="-145" width="750" height="760" fill="url(#dawn)" />
    <Glow at={[560, 500]} radius={330} />
    <circle cx="560" cy="520" r="84" fill="#fff3c8" />
    <rect y="560" width="750" height="505" fill="#2f8fc4" />
    <path d="M440 590h240M480 620h170M510 652h110" stroke="#fff0b8" stroke-width="9" stroke-linecap="round" />
    <Prop art="dove" at={[150, 240]} size={90} />
    <g transform="translate(60 560) scale(1.5)">
      <Boat />
    </g>
  </g>,
);

/** In front of the boat. */
export const waves: Picture = picture(
  750,
  280,
  <g>
    <path d="M0 30q47-40 94 0t94 0 94 0 94 0 94 0 94 0 94 0 94 0v250H0z" fill="#2a7fb4" />
    <path d="M0 90q62-40 125 0t125 0 125 0 125 0 125 0 125 0v190H0z" fill="#216b9c" />
  </g>,
);

/** Light enough for the deep sea. */
export const snore: Picture = picture(
  100,
  100,
  <Prop art="zzz" at={[50, 50]} size={100} tint="#ffffff" tinted={0.9} />,
);
