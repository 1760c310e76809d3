/** A market stall, seen over its crates: what lies in them has nine names more than it needs. */
import { looks, type Picture, person, picture, type SkeletonSource, scene } from '#art';
import { matchCards } from '../../levelCom/art/match-cards.tsx';

const stripes = ['#e9635e', '#fff6e6'];

const Awning = () => (
  <g>
    <rect y="-145" width="750" height="44" fill="#b8433f" />
    {Array.from({ length: 10 }, (_, index) => (
      <path d={`M${index * 75} -101h75v62q-37 34 -75 0z`} fill={stripes[index % 2]!} />
    ))}
    <path d="M0-101h750" stroke="#8c302d" stroke-width="6" opacity=".35" />
  </g>
);

/** Canvas with the sun on it, and the poles that hold it. */
const Stall = () => (
  <g>
    <defs>
      <linearGradient id="canvas" x2="0" y2="1">
        <stop stop-color="#f0cf94" />
        <stop offset="1" stop-color="#fbe8c2" />
      </linearGradient>
    </defs>
    <rect y="-145" width="750" height="1210" fill="url(#canvas)" />
    {[0, 1, 2, 3, 4].map(index => (
      <path d={`M${75 + index * 150} -145V1065`} stroke="#e8c383" stroke-width="5" opacity=".6" />
    ))}
    <Awning />
  </g>
);

const Crate = ({ x }: { x: number }) => (
  <g transform={`translate(${x} 0)`}>
    <rect x="2" y="26" width="80" height="228" rx="6" fill="#7a4c2b" />
    {[26, 64, 102, 140, 178, 216].map((y, index) => (
      <rect x="2" y={y} width="80" height="32" rx="5" fill={index % 2 ? '#c08a54' : '#cd9a63'} />
    ))}
    <path d="M10 40h2M72 40h2M10 78h2M72 78h2" stroke="#7a4c2b" stroke-width="6" stroke-linecap="round" />
  </g>
);

const Pumpkin = () => (
  <g>
    <path d="M44 22q-6-14 6-18" stroke="#5c8a3c" stroke-width="9" stroke-linecap="round" />
    <ellipse cx="24" cy="52" rx="22" ry="28" fill="#e07b1f" />
    <ellipse cx="66" cy="52" rx="22" ry="28" fill="#e07b1f" />
    <ellipse cx="34" cy="52" rx="20" ry="31" fill="#f08d2c" />
    <ellipse cx="56" cy="52" rx="20" ry="31" fill="#f08d2c" />
    <ellipse cx="45" cy="52" rx="14" ry="32" fill="#fba13f" />
    <path d="M38 30q-5 10-4 22" stroke="#ffd08a" stroke-width="5" stroke-linecap="round" />
  </g>
);

/** Flat and dark, with a tuft. */
const WaterChestnuts = () => (
  <g>
    {[
      [28, 58],
      [62, 58],
      [45, 34],
    ].map(([x, y]) => (
      <g transform={`translate(${x} ${y})`}>
        <path d="M-4-16l4-12 4 12z" fill="#d8b27a" />
        <ellipse rx="24" ry="19" fill="#5d2a2c" />
        <path d="M-22-4q22 9 44 0M-20 7q20 7 40 0" stroke="#3f1a1e" stroke-width="3" />
        <path d="M-12-11q8-5 16-3" stroke="#a05a58" stroke-width="4" stroke-linecap="round" />
      </g>
    ))}
  </g>
);

export default {
  ...matchCards({ paper: '#fff3d8', edge: '#c08a54', voice: '#c0562f' }),
  'image/stall': scene(<Stall />),
  'image/crates': picture(
    756,
    254,
    <g>
      <rect y="30" width="756" height="224" fill="#5f3a20" />
      {Array.from({ length: 9 }, (_, index) => (
        <Crate x={index * 84} />
      ))}
    </g>,
  ),
  'image/pumpkin': picture(90, 84, <Pumpkin />),
  'image/water-chestnuts': picture(90, 84, <WaterChestnuts />),
} satisfies Record<string, Picture>;

const animations = {
  daiji: 'idle',
  shuohua: 'talkHappy',
  gaoxing: ['clap', 'happy'],
  yaotou: ['shakeHead', 'talk'],
} as const;

export const skeletons = {
  man: person({
    look: { ...looks.man, beard: undefined },
    height: 350,
    animations: { ...animations },
    skins: {
      northeast: { clothes: 'downJacket', colour: '#c94f4a', trim: '#8f3431', hat: 'bobble', hatColour: '#7a4b33' },
      beijing: { ...looks.oldMan, clothes: 'undershirt', colour: '#ffffff', trim: '#dfe5ea' },
      northwest: { hat: 'turban', hatColour: '#f7f4ec', clothes: 'vest', colour: '#f4efe2', trim: '#3a3d4c' },
      guangdong: { clothes: 'flowers', colour: '#39a5a0', trim: '#ffd36b', hair: 'parted', glasses: 'dark' },
    },
  }),
  woman: person({
    look: looks.woman,
    height: 350,
    animations: { ...animations },
    skins: {
      shanghai: { ...looks.oldWoman, clothes: 'qipao', colour: '#5f7fae', trim: '#f4c35a' },
      fujian: { hat: 'straw', hatColour: '#f0cf85', colour: '#f7a8b8', trim: '#ffffff' },
      shandong: { ...looks.student, colour: '#4aa36c' },
    },
  }),
  auntie: person({
    look: looks.auntie,
    height: 350,
    animations: { ...animations },
    skins: {
      sichuan: { colour: '#d8434f', trim: '#ffe39a' },
      wuhan: { hair: 'fringe', hairColour: '#2d2320', clothes: 'flowerApron', colour: '#6fae8b', trim: '#fff1d6' },
    },
  }),
  seller: person({
    look: { ...looks.boy, clothes: 'apron', colour: '#7fc4e8', trim: '#3f77a8' },
    height: 350,
    animations: {
      daiji: ['idle', 'puzzled'],
      shuohua: 'talk',
      naotou: 'scratchHead',
      gaoxing: 'cheer',
      yun: 'facepalm',
    },
  }),
  kid: person({
    look: 'littleGirl',
    height: 250,
    animations: { daiji: 'idle', shuohua: 'talkHappy', zhi: ['point', 'talkHappy'] },
  }),
} satisfies Record<string, SkeletonSource>;
