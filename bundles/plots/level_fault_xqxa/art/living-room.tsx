/** At the elder's: where the family eats, and where the truth comes out. */
import { Letters, type Picture, Prop, picture, Room, scene, WindowLight } from '#art';
import type { Child } from '#engine/jsx-runtime';
import { Cushion } from './cushions.tsx';
import { Feather } from './feathers.tsx';
import { Plums, Stones } from './plums.tsx';

const room = {
  wall: {
    colour: '#fbe3bd',
    motif: 'stripes',
    motifColour: '#f7d9a9',
    dado: { kind: 'panels', colour: '#f3b98b', height: 0.3 },
  },
  floor: { kind: 'planks', colour: '#c98a5c' },
  skirting: '#fff4e2',
} as const;

/** Where the fourth cushion has lain, the cloth is darker. */
const Gap = () => <path d="M-42-44Q0-36 43-46 36 0 43 40 0 32-42 40-34 0-42-44z" fill="#2c5f80" opacity=".45" />;

const Sofa = ({ children }: { children?: Child }) => (
  <g transform="translate(222 0)">
    <Prop art="sofa" stands={[0, 668]} size={[430, 222]} />
    {['相', '亲', '相'].map((letter, i) => (
      <g transform={`translate(${-132 + i * 88} 530) rotate(${[-4, 3, -3][i]})`}>
        <Cushion letter={letter} />
      </g>
    ))}
    <g transform="translate(132 528)">
      <Gap />
      {children}
    </g>
  </g>
);

export const dinner: Picture = scene(
  <Room place={room} horizon={0.6}>
    <Prop art="framed-picture" at={[222, 300]} size={130} />
    <Prop art="window-day" at={[600, 270]} size={[190, 210]} />
    <WindowLight at={[560, 600]} width={230} height={220} />
    <Prop art="rug" at={[400, 800]} size={[680, 170]} colour="#e8a05c" />
    <Sofa />
    <Prop art="armchair" stands={[628, 770]} size={230} colour="#f0a860" />
    <Plums at={[590, 846]} left={1} />
    <Feather at={[300, 866]} turn={8} />
    <Feather at={[226, 900]} turn={-30} size={0.8} />
  </Room>,
);

/** She has counted her cushions. */
const Note = () => (
  <g transform="rotate(4)">
    <rect x="-36" y="-40" width="74" height="78" rx="3" fill="#2a1020" opacity=".3" />
    <rect x="-38" y="-44" width="74" height="78" rx="3" fill="#fff7b8" />
    <Letters at={[-1, -22]} size={28} fill="#a8323f">
      “爱”
    </Letters>
    <Letters at={[-1, 12]} size={26}>
      回家吧
    </Letters>
  </g>
);

/** The same room from nearer, in the evening. */
export const evening: Picture = scene(
  <Room place={room} horizon={0.608}>
    <g transform="translate(-36 -60) scale(1.12)">
      <Prop art="framed-picture" at={[222, 300]} size={130} />
      <Prop art="window-night" at={[588, 270]} size={[190, 210]} />
      <Prop art="rug" at={[400, 800]} size={[680, 170]} colour="#e8a05c" />
      <Sofa>
        <Note />
      </Sofa>
    </g>
    <Plums at={[74, 838]} left={0} />
    <Stones at={[158, 880]} />
  </Room>,
);

/** All that a family has eaten from. */
export const bowls: Picture = picture(
  130,
  130,
  <g>
    {Array.from({ length: 4 }, (_, i) => (
      <g transform={`translate(${65 + [0, 4, -4, 2][i]!} ${104 - i * 24})`}>
        <path d="M-52-18h104q-8 34-36 40h-32q-28-6-36-40z" fill={i % 2 ? '#dfe9f2' : '#f9fcff'} />
        <ellipse cy="-18" rx="52" ry="9" fill="#c6d6e4" />
        <path d="M-48-8h96" stroke="#4a86c8" stroke-width="5" />
      </g>
    ))}
  </g>,
);

/** It hangs out of her dress, and has an end in a small hand. */
export const thread: Picture = picture(
  130,
  70,
  <path
    d="M8 22q22-18 34 4t-14 18-4-22 44-8 56 22"
    fill="none"
    stroke="#e5384a"
    stroke-width="6"
    stroke-linecap="round"
  />,
);
