/** A bath house in winter: hot water, cold noses. */
import { Glow, type Look, looks, Prop, type PropName } from '#art';
import {
  Board,
  disguised,
  either,
  goods,
  joke,
  jokes,
  type Place,
  partsOf,
  somebody,
  thing,
  words,
} from '#art/differences';

const Hall = () => (
  <g>
    <rect width="696" height="260" fill="#9c5f3a" />
    {Array.from({ length: 12 }, (_, i) => (
      <rect x={i * 60} width="57" height="260" fill={i % 2 ? '#b06f45' : '#a86840'} />
    ))}
    <rect y="232" width="696" height="34" fill="#7a4527" />
    <rect y="260" width="696" height="176" fill="#57b5b9" />
    <path d="M0 282h696" stroke="#8adbd9" stroke-width="8" />
  </g>
);

const Mural = ({ mountain, inTheSea }: { mountain: PropName; inTheSea?: PropName }) => (
  <g>
    <rect x="214" y="22" width="268" height="146" rx="8" fill="#6d3f22" />
    <rect x="224" y="32" width="248" height="126" fill="#bfe6f5" />
    <path d="M224 130q60-20 124 0t124 0v28H224z" fill="#4f9fc4" />
    <Prop art={mountain} at={[348, 94]} size={112} />
    {inTheSea && <Prop art={inTheSea} at={[438, 130]} size={40} />}
  </g>
);

/** In front of whoever sits in it. */
const Water = () => (
  <g>
    <path d="M0 318q58-10 116 0t116 0 116 0 116 0 116 0 116 0v70H0z" fill="#6fc9cb" opacity=".93" />
    <path
      d="M40 344q20-6 40 0t40 0M280 352q20-6 40 0t40 0M520 342q20-6 40 0t40 0"
      fill="none"
      stroke="#c9f2ee"
      stroke-width="5"
    />
  </g>
);

const Edge = () => (
  <g>
    <rect y="380" width="696" height="56" fill="#e9e2d2" />
    <rect y="376" width="696" height="12" fill="#fbf7ec" />
    {Array.from({ length: 9 }, (_, i) => (
      <path d={`M${i * 88 + 20} 390v46`} stroke="#cfc6b2" stroke-width="4" />
    ))}
  </g>
);

const Steam = () => (
  <g>
    {[40, 170, 290, 410, 540, 660].map((x, i) => (
      <Glow at={[x, 236 + (i % 3) * 26]} radius={110} colour="#ffffff" strength={0.4} />
    ))}
  </g>
);

const grandpa: Look = { ...looks.oldMan, clothes: 'towel', colour: '#fff' };
const reader: Look = { ...looks.boss, clothes: 'towel', colour: '#f7d774' };

export const place: Place = {
  pieces: [
    <Hall />,
    either(
      'mural',
      <Mural mountain="mount-fuji" />,
      joke(<Mural mountain="rice-ball" />),
      joke(<Mural mountain="ice-cream" />),
      <Mural mountain="volcano" />,
      joke(<Mural mountain="mount-fuji" inTheSea="bathtub" />),
      joke(<Mural mountain="mount-fuji" inTheSea="duck" />),
      <Mural mountain="mount-fuji" inTheSea="sailboat" />,
    ),
    words(
      'rule',
      text => <Board at={[110, 76]} size={[150, 92]} text={text} letters={28} edge="#6d3f22" ink="#b3402e" />,
      '禁止游泳\n禁止唱歌',
      '禁止游泳\n欢迎唱歌',
      '禁止洗澡\n禁止唱歌',
      '禁止游泳\n禁止煮面',
      '禁止游泳\n禁止放屁',
      '禁止放盐\n禁止唱歌',
    ),
    words(
      'temperature',
      text => <Board at={[110, 150]} size={[116, 34]} text={text} letters={24} edge="#6d3f22" />,
      '水温四十',
      '水温四百',
      '水温煮蛋',
      '水温随缘',
    ),
    thing(
      'lamp',
      { art: 'red-paper-lantern', at: [528, 62], size: 62 },
      { art: 'jack-o-lantern' },
      ...jokes('tomato', 'tangerine'),
    ),
    goods(
      'towels',
      { art: 'rolled-up-newspaper', at: [566, 138], size: 34, step: 32, count: 4 },
      { 1: 'baguette-bread' },
      { 3: 'fish' },
      { 2: null },
      { 0: 'roll-of-paper' },
      { 2: 'zebra' },
    ),
    <path d="M540 158h140" stroke="#6d3f22" stroke-width="10" />,
    thing('masseur', { art: 'twelve-oclock', at: [646, 58], size: 50 }, ...jokes('fish-cake-with-swirl', 'cookie')),
    somebody(
      'singer',
      { look: 'bather', does: ['hips', 'laugh'], height: 200, at: [110, 396] },
      { does: ['hips', 'cry'] },
      joke({ look: { ...looks.bather, hat: 'headphones' } }),
      joke({ look: disguised('cat', looks.bather) }),
      joke({ look: { ...looks.bather, moustache: 'twirl' } }),
      joke({ holds: { art: 'plunger', size: 20 } }),
      { look: { ...looks.bather, glasses: 'dark' } },
    ),
    thing(
      'neighbour',
      { art: 'hippopotamus', at: [226, 296], size: 96 },
      { art: 'elephant' },
      ...jokes('cow', 'dumpling'),
    ),
    somebody(
      'grandpa',
      {
        look: grandpa,
        does: ['folded', 'content'],
        height: 196,
        at: [352, 402],
      },
      { does: ['folded', 'shocked'] },
      joke({ look: { ...grandpa, hat: 'chef' } }),
      joke({ look: disguised('pig', grandpa) }),
      joke({ holds: { art: 'steaming-bowl', size: 18 } }),
      joke({ look: { ...grandpa, hat: 'crown' } }),
    ),
    thing(
      'diver',
      { art: 'monkey', at: [456, 290], size: 76 },
      { art: 'diving-mask' },
      ...jokes('snowman', 'fried-shrimp'),
    ),
    somebody(
      'reader',
      { look: reader, does: ['read'], height: 200, at: [582, 400] },
      { does: ['phone'] },
      joke({ look: disguised('wolf', reader) }),
      joke({ look: 'policeman' }),
      joke({ does: ['read', { holds: { art: 'pizza', size: 19, at: [-2, 2] } }] }),
      joke({ does: ['read', { holds: { art: 'laptop', size: 21, at: [-2, 2] } }] }),
    ),
    <Water />,
    thing('duck', { art: 'duck', at: [286, 342], size: 44 }, { art: 'swan' }, ...jokes('shark', 'sailboat')),
    thing('floating', { art: 'tangerine', at: [512, 350], size: 34 }, { art: 'lotus' }, ...jokes('egg', 'rice-ball')),
    thing(
      'tray',
      { art: 'sake', at: [172, 346], size: 40 },
      { art: 'hot-beverage' },
      ...jokes('telephone', 'roll-of-paper'),
    ),
    <Edge />,
    thing('bucket', { art: 'bucket', stands: [60, 420], size: 54 }, ...jokes('fondue', 'drum')),
    thing('soap', { art: 'soap', at: [220, 406], size: 40 }, ...jokes('cheese-wedge', 'snail')),
    thing('visitor', { art: 'cat', stands: [400, 420], size: 58 }, { art: 'raccoon' }, ...jokes('lobster', 'penguin')),
    thing('slippers', { art: 'slippers', stands: [548, 422], size: 56 }, ...jokes('hamburger', 'ice-skate')),
    thing('brush', { art: 'toothbrush', at: [646, 408], size: 42 }, { art: 'sponge' }, ...jokes('broccoli', 'fish')),
  ],
  light: (
    <g>
      <Steam />
      <Glow at={[528, 62]} radius={200} colour="#ffb457" strength={0.42} />
    </g>
  ),
};

export default partsOf(place);
