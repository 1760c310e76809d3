/** A shadow theatre on the village square: a lit cloth, the puppets behind it, and the programme before it. */
import { animal, Letters, looks, Person, type Picture, Prop, person, picture, type SkeletonSource, scene } from '#art';
import type { Child } from '#engine/jsx-runtime';

const Curtain = () => (
  <g>
    <defs>
      <linearGradient id="night" x2="0" y2="1">
        <stop stop-color="#2a1d3f" />
        <stop offset="1" stop-color="#5a2f45" />
      </linearGradient>
    </defs>
    <rect y="-145" width="750" height="1210" fill="url(#night)" />
    {Array.from({ length: 11 }, (_, index) => (
      <path d={`M${index * 75} -145v${360}`} stroke="#1f1531" stroke-width="10" opacity=".35" />
    ))}
    <Prop art="red-paper-lantern" at={[60, -80]} size={100} />
    <Prop art="red-paper-lantern" at={[690, -80]} size={100} />
    <Letters at={[375, -82]} size={64} fill="#ffd98a" edge="#7a2c2c" edgeWidth={14}>
      皮影戏
    </Letters>
  </g>
);

/** The programme hangs on the front of the stage. */
const Board = () => (
  <g>
    <rect width="750" height="860" fill="#6d4128" />
    {[0, 1, 2, 3].map(index => (
      <path d={`M0 ${190 + index * 190}h750`} stroke="#5c3520" stroke-width="6" />
    ))}
    <rect width="750" height="13" fill="#a06a41" />
    <rect x="480" y="818" width="240" height="20" rx="5" fill="#4d2a18" />
    <rect x="480" y="814" width="240" height="14" rx="5" fill="#a06a41" />
  </g>
);

/** Lit from behind, in a frame of wood. */
const Cloth = () => (
  <g>
    <defs>
      <radialGradient id="glow">
        <stop stop-color="#fffbe0" />
        <stop offset=".6" stop-color="#ffe6a3" />
        <stop offset="1" stop-color="#f2b864" />
      </radialGradient>
    </defs>
    <rect width="440" height="214" rx="14" fill="#4d2a18" />
    <rect x="6" y="4" width="428" height="200" rx="10" fill="#8d5630" />
    <rect x="18" y="16" width="404" height="180" rx="4" fill="url(#glow)" />
  </g>
);

/** On the cloth: the ground is at 170. */
const play = (children: Child): Picture => picture(400, 176, <g>{children}</g>);

const plays: Record<string, Picture> = {
  白娘子水漫金山寺: play([
    <Prop art="hindu-temple" stands={[300, 170]} size={130} />,
    <Prop art="snake" stands={[110, 130]} size={100} />,
    <Prop art="water-wave" stands={[70, 172]} size={90} />,
    <Prop art="water-wave" stands={[170, 172]} size={80} />,
  ]),
  马头琴: play([
    <Prop art="horse" stands={[140, 170]} size={150} />,
    <Prop art="violin" stands={[280, 160]} size={110} />,
  ]),
  哪吒闹海: play([
    <Person look={{ ...looks.child, hat: 'knots', hatColour: '#2d2320' }} does="punch" height={120} at={[110, 168]} />,
    <Prop art="dragon" stands={[270, 156]} size={140} />,
    <Prop art="water-wave" stands={[200, 174]} size={60} />,
  ]),
  牛郎织女: play([
    <Prop art="ox" stands={[84, 170]} size={110} />,
    <Person look="boy" does="wave" height={140} at={[180, 170]} />,
    <Person look="ghost" does="wave" height={140} at={[320, 170]} />,
    <Prop art="bird" at={[250, 40]} size={50} />,
  ]),
  嫦娥奔月: play([
    <Prop art="full-moon" at={[290, 66]} size={110} />,
    <Person look="ghost" does="float" height={130} at={[160, 140]} />,
    <Prop art="rabbit" stands={[344, 172]} size={56} />,
  ]),
  狼来了: play([
    <Prop art="ewe" stands={[90, 170]} size={90} />,
    <Person look="child" does="scream" height={120} at={[200, 170]} />,
    <Prop art="wolf" stands={[320, 170]} size={110} />,
  ]),
  花木兰: play([
    <Prop art="horse" stands={[130, 170]} size={150} />,
    <Person look="student" does="stand" height={150} at={[260, 170]} />,
    <Prop art="crossed-swords" at={[342, 80]} size={80} />,
  ]),
  老鼠嫁女: play([
    <Prop art="mouse" stands={[90, 170]} size={90} />,
    <Prop art="red-paper-lantern" at={[200, 60]} size={80} />,
    <Prop art="mouse" stands={[210, 170]} size={70} />,
    <Prop art="mouse" stands={[310, 170]} size={90} />,
  ]),
  司马光砸缸: play([
    <Person look="child" does="throw" height={130} at={[110, 170]} />,
    <Prop art="rock" at={[200, 60]} size={50} />,
    <Prop art="amphora" stands={[300, 172]} size={130} />,
  ]),
  孟姜女: play([
    <Person look="woman" does="cry" height={140} at={[130, 170]} />,
    <Prop art="brick" stands={[290, 172]} size={130} />,
  ]),
  愚公移山: play([
    <Person look="oldMan" does="push" height={130} at={[110, 170]} />,
    <Prop art="mountain" stands={[270, 176]} size={170} />,
  ]),
  聚宝盆: play([
    <Prop art="bowl-with-spoon" stands={[200, 176]} size={130} />,
    <Prop art="coin" at={[150, 60]} size={54} />,
    <Prop art="coin" at={[210, 34]} size={54} />,
    <Prop art="coin" at={[262, 66]} size={54} />,
  ]),
};

const tile = (fill: string, edge: string): Picture => ({
  ...picture(
    72,
    72,
    <g>
      <rect width="72" height="72" rx="12" fill={edge} />
      <rect x="4" y="4" width="64" height="62" rx="9" fill={fill} />
    </g>,
  ),
});

export default {
  'image/theatre': scene(<Curtain />),
  'image/board': picture(750, 860, <Board />),
  'image/cloth': picture(440, 214, <Cloth />),
  'image/cell': tile('#4c2c1c', '#8d5b39'),
  'image/chosen': picture(
    72,
    72,
    <rect x="3" y="3" width="66" height="66" rx="11" fill="#fff" fill-opacity=".22" stroke="#fff" stroke-width="5" />,
  ),
  'image/letter': tile('#c8483a', '#8c2a25'),
  ...Object.fromEntries(Object.entries(plays).map(([title, picture]) => [`image/play/${title}`, picture])),
} satisfies Record<string, Picture>;

export const skeletons = {
  master: person({
    look: { ...looks.oldMan, clothes: 'robe', colour: '#3f5f7a', trim: '#e9d7a8', beard: 'long', moustache: undefined },
    height: 300,
    animations: {
      daiji: ['idle', 'content'],
      shuohua: 'talkHappy',
      chang: 'sing',
      wulian: 'facepalm',
    },
  }),
  cat: animal({ kind: 'cat', height: 92, animations: { shui: 'sleep', zhan: 'stand' } }),
  child: person({
    look: 'littleGirl',
    height: 220,
    animations: { daiji: 'idle', shuohua: 'talkHappy', guzhang: 'clap', jingxia: 'scream' },
  }),
} satisfies Record<string, SkeletonSource>;
