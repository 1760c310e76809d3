/** Six o'clock, at a table for two. All the other guests have come for him. */
import {
  Card,
  darker,
  Glow,
  Letters,
  lighter,
  Person,
  type Picture,
  Portrait,
  Prop,
  picture,
  Room,
  Shadow,
  scene,
} from '#art';
import { father, mother, suitor } from './people.ts';

const room = {
  wall: {
    colour: '#b5495b',
    motif: 'stripes',
    motifColour: '#a63f52',
    dado: { kind: 'panels', colour: '#5d2c3c', height: 0.28 },
  },
  floor: { kind: 'planks', colour: '#8a4f42' },
  skirting: '#43202e',
} as const;

/** Parked at the door since noon. Nobody has bought anything. */
const Van = () => (
  <g>
    <defs>
      <clipPath id="street">
        <rect x="-128" y="-104" width="256" height="208" rx="4" />
      </clipPath>
      <linearGradient id="dusk" x2="0" y2="1">
        <stop stop-color="#3c3f7d" />
        <stop offset="1" stop-color="#f3a27a" />
      </linearGradient>
    </defs>
    <rect x="-144" y="-120" width="288" height="240" rx="8" fill={darker('#f2d9b0', 0.35)} />
    <rect x="-144" y="-122" width="288" height="236" rx="8" fill="#f2d9b0" />
    <g clip-path="url(#street)">
      <rect x="-128" y="-104" width="256" height="208" fill="url(#dusk)" />
      <rect x="-128" y="74" width="256" height="40" fill="#5b5570" />
      <Glow at={[10, -62]} radius={90} colour="#8fc4ff" strength={0.9} />
      <path d="M-16-48v-14q0-14 26-14t26 14v14z" fill="#3f95ff" />
      <path d="M10-76q26 0 26 14v14H10z" fill="#ee4b5c" />
      <rect x="-22" y="-50" width="64" height="10" rx="4" fill="#23263a" />
      <path d="M-96 74v-92q0-24 24-24h130q20 0 28 20l20 44v52z" fill="#ffd1dc" />
      <path d="M-96 40h202v34H-96z" fill="#f79ab4" />
      <path d="M52-28h12q10 0 14 10l12 26H52z" fill="#bfe3f5" />
      <Letters at={[-26, 10]} size={40} fill="#d8434f" edge="#ffffff">
        冰淇淋
      </Letters>
      <circle cx="-54" cy="78" r="22" fill="#23263a" />
      <circle cx="-54" cy="78" r="9" fill="#a9adb8" />
      <circle cx="64" cy="78" r="22" fill="#23263a" />
      <circle cx="64" cy="78" r="9" fill="#a9adb8" />
    </g>
    <rect x="-152" y="108" width="304" height="18" rx="7" fill={lighter('#f2d9b0', 0.3)} />
  </g>
);

const News = () => (
  <g>
    <rect x="-128" y="-92" width="256" height="188" rx="14" fill="#1d2033" />
    <rect x="-114" y="-80" width="228" height="162" rx="5" fill="#4a86c9" />
    <Portrait look={suitor} feels="sly" at={[-2, -18]} size={118} ground="#fff3c4" />
    <rect x="-114" y="38" width="228" height="44" fill="#d8434f" />
    <Letters at={[0, 61]} size={33} fill="#fff">
      通缉骗婚男
    </Letters>
  </g>
);

/** They look over it more than into it. */
const Readers = () => (
  <g>
    <Shadow at={[0, 180]} radius={130} height={34} />
    <Person look={mother} does={['sit', 'serious']} height={290} shadow={false} at={[58, 172]} />
    <Person look={father} does={['sit', 'serious']} height={310} shadow={false} at={[-54, 176]} />
    <path d="M-122-26l120 14 120-14v120L-2 110l-120-16z" fill={darker('#f4efe3', 0.3)} />
    <path d="M-122-32l120 14 120-14v120L-2 104l-120-16z" fill="#f4efe3" />
    <path d="M-2-18v122" stroke="#c3bba8" stroke-width="5" />
    <Letters at={[-62, 4]} size={36}>
      晚报
    </Letters>
    <path
      d="M-108 36l92 10M-108 54l92 10M-108 72l92 10M14 46l92-10M14 64l92-10M14 82l92-10"
      stroke="#a8a08e"
      stroke-width="6"
    />
    <rect x="24" y="-14" width="74" height="40" fill="#a8a08e" transform="skewY(-6)" />
  </g>
);

const Contract = () => (
  <g transform="rotate(-6)">
    <Card at={[-120, -78]} size={[240, 156]} radius={5} fill="#fffdf0" />
    <Letters at={[0, -50]} size={36}>
      结婚合同
    </Letters>
    <Letters at={[0, -8]} size={29} fill="#d8434f">
      存款：归阿凯
    </Letters>
    <Letters at={[0, 28]} size={29} fill="#d8434f">
      房子：归阿凯
    </Letters>
    <path d="M-96 58h120" stroke="#8a8577" stroke-width="4" />
    <Prop art="pen" at={[78, 50]} size={56} />
  </g>
);

export const cafe: Picture = scene(
  <Room place={room} horizon={0.62}>
    <g transform="translate(170 294)">
      <Van />
    </g>
    <g transform="translate(584 258)">
      <News />
    </g>
    <Glow at={[380, 300]} radius={260} colour="#ffd9a0" strength={0.4} />
    <g transform="translate(622 500)">
      <Readers />
    </g>
    <Prop art="rug" at={[280, 790]} size={[540, 140]} colour="#d9a04f" />
    <g transform="translate(540 816) scale(.92)">
      <Contract />
    </g>
    <Prop art="rose" at={[110, 850]} size={92} turn={60} />
  </Room>,
);

/** The stone has come off a can. */
export const proposal: Picture = picture(
  130,
  130,
  <g>
    <path d="M14 70l14-56h74l14 56z" fill="#7d2238" />
    <path d="M26 64l10-42h58l10 42z" fill="#a8324e" />
    <rect x="10" y="70" width="110" height="48" rx="9" fill="#7d2238" />
    <rect x="10" y="68" width="110" height="40" rx="9" fill="#c8445f" />
    <g fill="none">
      <ellipse cx="65" cy="56" rx="22" ry="27" stroke="#6f7888" stroke-width="12" />
      <ellipse cx="65" cy="56" rx="22" ry="27" stroke="#e4eaf2" stroke-width="7" />
      <ellipse cx="65" cy="24" rx="13" ry="10" fill="#c3ccd8" stroke="#6f7888" stroke-width="5" />
    </g>
  </g>,
);

const Cuff = ({ x, turn }: { x: number; turn: number }) => (
  <g fill="none" transform={`translate(${x} 62) rotate(${turn})`}>
    <circle r="40" stroke="#6f7888" stroke-width="20" />
    <circle r="40" stroke="#dfe6ef" stroke-width="12" />
    <path d="M-28-28a40 40 0 0 1 34-11" stroke="#fff" stroke-width="6" stroke-linecap="round" />
    <rect x="-15" y="30" width="30" height="24" rx="5" fill="#aab4c4" stroke="#6f7888" stroke-width="4" />
  </g>
);

/** A pair, too. */
export const cuffs: Picture = picture(
  270,
  130,
  <g>
    <Cuff x={62} turn={-60} />
    <Cuff x={208} turn={60} />
    <g fill="none" stroke-linecap="round">
      <path d="M108 84q27 20 54 0" stroke="#6f7888" stroke-width="13" />
      <path d="M108 84q27 20 54 0" stroke="#dfe6ef" stroke-width="8" stroke-dasharray="9 11" />
    </g>
  </g>,
);
