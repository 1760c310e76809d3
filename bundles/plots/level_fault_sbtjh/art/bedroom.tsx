/** The sisters' room: one half is day, the other night. */

import { Card, Cropped, darker, Glow, Letters, lighter, Person, type Picture, Prop, Room, Shadow, scene } from '#art';
import type { Child } from '#engine/jsx-runtime';
import { suitor } from './people.ts';

const white = {
  wall: { colour: '#fbf3ea', motif: 'flowers', motifColour: '#f6dcd8' },
  floor: { kind: 'planks', colour: '#e3cdb4' },
  skirting: '#ffffff',
} as const;

const black = {
  wall: { colour: '#4a4f70', motif: 'stars', motifColour: '#6a7096' },
  floor: { kind: 'planks', colour: '#6d6377' },
  skirting: '#33364a',
} as const;

const Bedroom = ({ night, children }: { night?: boolean; children?: Child }) => (
  <Room place={white} horizon={0.6} night={night}>
    <defs>
      <clipPath id="her-half">
        <path d="M375-145h375v1210H375z" />
      </clipPath>
    </defs>
    <g clip-path="url(#her-half)">
      <Room place={black} horizon={0.6} />
    </g>
    {children}
  </Room>
);

// ---- he is on the screen

const Pilot = () => (
  <g>
    <path d="M-26 94h52l14 40h-80z" fill="#a9adb8" />
    <rect x="-134" y="-98" width="268" height="196" rx="14" fill="#33364a" />
    <Cropped at={[-122, -86]} size={[244, 172]} radius={6}>
      <rect x="-122" y="-86" width="244" height="172" fill="#8fd0f5" />
      <Prop art="airplane" at={[-66, -30]} size={100} />
      <Person
        look={{
          ...suitor,
          clothes: 'uniform',
          colour: '#ffffff',
          trim: '#24355f',
          hat: 'police',
          hatColour: '#24355f',
        }}
        does={['proud']}
        height={290}
        shadow={false}
        at={[46, 232]}
      />
      <g transform="rotate(-18)" opacity=".9">
        <Letters at={[-30, 52]} size={50} fill="#d8434f" edge="#ffffff">
          样图
        </Letters>
      </g>
    </Cropped>
  </g>
);

/** He has known her for three days. */
const Chat = () => (
  <g transform="rotate(-4)">
    <rect x="-172" y="-62" width="344" height="140" rx="22" fill="#2a1020" opacity=".25" />
    <rect x="-172" y="-70" width="344" height="140" rx="22" fill="#23263a" />
    <rect x="-146" y="-58" width="292" height="116" rx="8" fill="#eaf3f7" />
    <rect x="-136" y="-48" width="168" height="42" rx="12" fill="#fff" />
    <Letters at={[-52, -26]} size={28}>
      宝贝早安
    </Letters>
    <rect x="-136" y="4" width="262" height="44" rx="12" fill="#fff" />
    <Letters at={[-6, 27]} size={30} fill="#d8434f">
      你家存款多少？
    </Letters>
  </g>
);

const Flowers = () => (
  <g>
    <Shadow at={[0, 76]} radius={80} height={24} />
    <Prop art="bouquet" at={[0, 0]} size={170} turn={12} />
    <g transform="translate(28 52) rotate(-8)">
      <Card at={[-64, -38]} size={[128, 74]} radius={5} fill="#fffdf0" />
      <Letters at={[0, -18]} size={27}>
        送给
      </Letters>
      <Letters at={[0, 14]} size={32} fill="#d8434f">
        小丽
      </Letters>
    </g>
  </g>
);

const Desk = () => (
  <g>
    <Shadow at={[150, 662]} radius={150} height={30} />
    <path d="M34 548v112M266 548v112" stroke={darker('#f3c9c0', 0.2)} stroke-width="20" stroke-linecap="round" />
    <rect x="10" y="524" width="280" height="34" rx="10" fill={darker('#f3c9c0', 0.16)} />
    <rect x="10" y="522" width="280" height="22" rx="10" fill={lighter('#f3c9c0', 0.3)} />
  </g>
);

export const screen: Picture = scene(
  <Bedroom>
    <Prop art="framed-picture" at={[210, 210]} size={90} />
    <Prop art="boxing-glove" at={[650, 230]} size={110} />
    <Prop art="sports-medal" at={[520, 220]} size={90} />
    <Desk />
    <g transform="translate(150 394)">
      <Pilot />
    </g>
    <g transform="translate(102 800)">
      <Flowers />
    </g>
    <g transform="translate(420 828)">
      <Chat />
    </g>
  </Bedroom>,
);

// ---- the same room, at midnight

const Dress = ({ colour, trim }: { colour: string; trim: string }) => (
  <g>
    <path
      d="M-14-34q14 12 28 0l8 4-6 24 26 48q-42 18-84 0l26-48-6-24z"
      fill={colour}
      stroke="#33364a"
      stroke-width="4"
    />
    <path d="M-16-6h32" stroke={trim} stroke-width="6" />
  </g>
);

const Plan = () => (
  <g transform="rotate(-5)">
    <Card at={[-138, -90]} size={[276, 180]} radius={6} fill="#fffdf0" />
    <Letters at={[0, -60]} size={42} fill="#d8434f">
      双胞胎计划
    </Letters>
    <g transform="translate(-82 4) scale(.86)">
      <Dress colour="#33364a" trim="#f4f1ea" />
    </g>
    <g transform="translate(82 4) scale(.86)">
      <Dress colour="#ffffff" trim="#f3a9b8" />
    </g>
    <g fill="none" stroke="#3f95dc" stroke-width="9" stroke-linecap="round" stroke-linejoin="round">
      <path d="M-28 -8h52m-14-14l14 14-14 14" />
      <path d="M28 24h-52m14-14l-14 14 14 14" />
    </g>
    <Letters at={[0, 68]} size={28}>
      明晚六点
    </Letters>
  </g>
);

const Ring = ({ at: [x, y] }: { at: [number, number] }) => (
  <g fill="none" transform={`translate(${x} ${y})`}>
    <circle r="21" stroke="#7d8799" stroke-width="11" />
    <circle r="21" stroke="#e4eaf2" stroke-width="6" />
  </g>
);

/** Its upper drawer does not close: something is in the way. */
const Chest = () => (
  <g>
    <Shadow at={[0, 152]} radius={116} height={30} />
    <rect x="-100" y="-60" width="200" height="208" rx="10" fill={darker('#7f7796', 0.25)} />
    <rect x="-108" y="-72" width="216" height="26" rx="9" fill="#9d94b8" />
    <rect x="-86" y="-36" width="172" height="50" fill="#23263a" />
    <Glow at={[8, -30]} radius={70} colour="#dff0ff" strength={0.9} />
    <Ring at={[-14, -18]} />
    <Ring at={[32, -12]} />
    <path d="M2-18l10 4" stroke="#e4eaf2" stroke-width="7" />
    <rect x="-96" y="-2" width="192" height="62" rx="7" fill="#8f86ab" />
    <circle cy="29" r="9" fill="#ffd36b" />
    <rect x="-88" y="72" width="176" height="62" rx="7" fill="#8f86ab" />
    <circle cy="103" r="9" fill="#ffd36b" />
    <Prop art="sparkles" at={[62, -44]} size={54} />
  </g>
);

export const midnight: Picture = scene(
  <Bedroom night>
    <Prop art="wooden-door" stands={[110, 560]} size={[190, 360]} colour="#d9a37c" />
    <Prop art="window-night" at={[560, 240]} size={[170, 190]} />
    <Glow at={[400, 520]} radius={300} colour="#ffd9a0" strength={0.45} />
    <Prop art="rug" at={[400, 770]} size={[560, 140]} colour="#8d82c4" />
    <g transform="translate(640 560)">
      <Chest />
    </g>
    <g transform="translate(330 828) scale(.88)">
      <Plan />
    </g>
  </Bedroom>,
);
