/** Mountains in the evening mist, a river, and a poet in his boat. */
import { Disc, type Look, looks, motions, type Picture, person, picture, type SkeletonSource, scene } from '#art';

const peak = (x: number, foot: number, width: number, height: number) =>
  `M${x - width / 2} ${foot}C${x - width * 0.2} ${foot - height * 0.3} ${x - width * 0.12} ${foot - height} ${x} ${foot - height}S${x + width * 0.16} ${foot - height * 0.4} ${x + width / 2} ${foot}z`;

const peaks: [x: number, foot: number, width: number, height: number, colour: string][] = [
  [140, 760, 620, 640, '#c3d9d2'],
  [590, 760, 640, 520, '#b0cdc8'],
  [350, 775, 560, 360, '#8fb7b5'],
  [20, 790, 460, 330, '#74a2a3'],
  [740, 790, 420, 290, '#74a2a3'],
];

const ripples = [800, 862, 930, 1000].map((y, index) => (
  <path
    d={`M${30 + index * 70} ${y}h${170 - index * 16}M${500 - index * 50} ${y + 24}h130`}
    stroke="#e6f4f0"
    stroke-width="5"
    stroke-linecap="round"
  />
));

const Mountains = () => (
  <g>
    <defs>
      <linearGradient id="dusk" x2="0" y2="1">
        <stop stop-color="#f4b98d" />
        <stop offset=".4" stop-color="#fbe3c4" />
        <stop offset=".7" stop-color="#dbe8dd" />
      </linearGradient>
    </defs>
    <rect y="-145" width="750" height="1210" fill="url(#dusk)" />
    <Disc x={640} y={60} radius={56} colour="#ee7f55" />
    {peaks.map(([x, foot, width, height, colour]) => (
      <path d={peak(x, foot, width, height)} fill={colour} />
    ))}
    <rect y="756" width="750" height="320" fill="#8fc0c4" />
    {ripples}
  </g>
);

export const poet: Look = {
  ...looks.man,
  hair: 'bun',
  moustache: 'goatee',
  clothes: 'robe',
  colour: '#f3f1e6',
  trim: '#5f8f9c',
};

export default {
  'image/river': scene(<Mountains />),
  'image/boat': picture(
    230,
    76,
    <g>
      <path d="M4 22c60 22 160 22 222-8-10 36-44 58-108 58S14 60 4 22z" fill="#8a5433" />
      <path d="M4 22c60 22 160 22 222-8l-3 12c-62 28-156 28-215 8z" fill="#b57a4a" />
    </g>,
  ),
} satisfies Record<string, Picture>;

export const skeletons = {
  poet: person({
    look: poet,
    height: 206,
    animations: {
      daiji: ['behindBack', 'content', 'idle'],
      gaoxing: ['clap', 'content'],
      huanhu: 'cheer',
      shuohua: { ...motions.talkHappy, pose: { left: ['hip'], right: [100, 20, 'open'], face: 'content', tilt: 6 } },
    },
  }),
} satisfies Record<string, SkeletonSource>;
