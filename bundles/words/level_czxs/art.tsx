/** A fortune-teller's stall in the evening: a banner, a lantern, and a sheet of paper with one large sign. */
import { Letters, looks, type Picture, Prop, person, picture, type SkeletonSource, Street, scene } from '#art';
import { pictureOf } from '#bundles/levelCom/script/words/stroke-sign';
import { strokes } from './art/strokes.ts';
import { hidden, sign } from './sign.ts';

const RED = '#c8333a';

const Banner = () => (
  <g transform="translate(-166 18)">
    <rect x="253" y="-40" width="12" height="410" rx="6" fill="#8d5630" />
    <path d="M204-24h110v200l-55-30-55 30z" fill="#f6e7c1" />
    <path d="M212-16h94v178l-47-25-47 25z" fill="none" stroke={RED} stroke-width="5" />
    <Letters at={[259, 24]} size={62} fill={RED}>
      测
    </Letters>
    <Letters at={[259, 86]} size={62} fill={RED}>
      字
    </Letters>
  </g>
);

const Table = () => (
  <g>
    <rect width="770" height="740" fill="#7a4a2e" />
    {[150, 300, 450, 600].map(y => (
      <path d={`M0 ${y}h770`} stroke="#6a3f26" stroke-width="5" />
    ))}
    <rect width="770" height="14" fill="#a06a41" />
  </g>
);

const Paper = () => (
  <g>
    <rect x="6" y="8" width="500" height="490" rx="6" fill="#4d2a18" opacity=".4" />
    <rect width="500" height="490" rx="6" fill="#fffaf0" />
    <path
      d="M14 14h472v462H14zM14 245h472M250 14v462M14 14l472 462M486 14L14 476"
      fill="none"
      stroke="#e9a9a0"
      stroke-width="2.5"
      stroke-dasharray="10 9"
    />
  </g>
);

/** White, since it takes its colour in the game; the edge keeps neighbours apart. */
const stroke = (path: string): Picture =>
  picture(
    480,
    480,
    <path
      d={path}
      transform="translate(-26 -10)"
      fill="#fff"
      stroke="#c4c4c4"
      stroke-width="9"
      stroke-linejoin="round"
      paint-order="stroke"
    />,
  );

const found = (word: string): Picture =>
  picture(
    68,
    68,
    <Letters at={[34, 34]} size={56} fill={RED}>
      {word}
    </Letters>,
  );

const mark = (path: string): Picture =>
  picture(
    120,
    120,
    <g fill="none" stroke-linecap="round" stroke-linejoin="round">
      <path d={path} stroke="#fffaf0" stroke-width="30" />
      <path d={path} stroke={RED} stroke-width="18" />
    </g>,
  );

export default {
  'image/street': scene(
    <Street weather="evening" horizon={0.34}>
      <Banner />
      <Prop art="red-paper-lantern" at={[232, -74]} size={90} />
      <Prop art="red-paper-lantern" at={[676, -64]} size={110} />
    </Street>,
  ),
  'image/table': picture(770, 740, <Table />),
  'image/paper': picture(506, 498, <Paper />),
  'image/gou': mark('M24 64l26 28 48-62'),
  'image/x': mark('M28 28l64 64M92 28L28 92'),
  'image/geted': picture(
    260,
    120,
    <g>
      <rect x="4" y="4" width="252" height="112" rx="16" fill="#fffaf0" stroke={RED} stroke-width="8" />
      <Letters at={[130, 60]} size={60} fill={RED}>
        算过啦
      </Letters>
    </g>,
  ),
  ...Object.fromEntries(strokes.map((path, index) => [pictureOf(sign, `${sign.name}_${index + 1}`), stroke(path)])),
  ...Object.fromEntries(Object.keys(hidden).map(word => [pictureOf(sign, word), found(word)])),
} satisfies Record<string, Picture>;

export const skeletons = {
  master: person({
    look: {
      ...looks.oldMan,
      clothes: 'robe',
      colour: '#4a4f7c',
      trim: '#e9d7a8',
      beard: 'long',
      moustache: undefined,
      glasses: 'dark',
    },
    height: 330,
    animations: {
      daiji: ['idle', 'content'],
      shuohua: 'talkHappy',
      suanming: 'explain',
      yaotou: 'shakeHead',
      yaoqian: ['give', 'sly'],
    },
  }),
  guest: person({
    look: 'tenant',
    height: 320,
    animations: { daiji: ['idle', 'nervous'], shuohua: 'talk', ku: 'sob' },
  }),
} satisfies Record<string, SkeletonSource>;
