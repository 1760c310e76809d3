/** Lunch on the space station: nothing stays where it was put. */
import { Glow, looks, Prop, type PropName } from '#art';
import {
  Board,
  disguised,
  either,
  goods,
  joke,
  jokes,
  type Place,
  partsOf,
  type Switch,
  somebody,
  thing,
  words,
} from '#art/differences';

const Station = () => (
  <g>
    <defs>
      <linearGradient id="wall" x2="0" y2="1">
        <stop stop-color="#46527a" />
        <stop offset=".5" stop-color="#6c7aa6" />
        <stop offset="1" stop-color="#39446a" />
      </linearGradient>
    </defs>
    <rect width="696" height="436" fill="url(#wall)" />
    {[0, 1, 2, 3, 4].map(i => (
      <g>
        <rect x={i * 174 - 96} y="-10" width="164" height="66" rx="14" fill="#8a97bf" />
        <rect x={i * 174 - 96} y="384" width="164" height="70" rx="14" fill="#8a97bf" />
        <circle cx={i * 174 - 14} cy="24" r="6" fill="#39446a" />
        <circle cx={i * 174 - 14} cy="410" r="6" fill="#39446a" />
      </g>
    ))}
    <path d="M0 70h696M0 370h696" stroke="#28304f" stroke-width="10" />
    <path d="M0 70h696M0 370h696" stroke="#ff9d4a" stroke-width="3" stroke-dasharray="40 30" />
  </g>
);

const Window = () => (
  <g>
    <circle cx="348" cy="206" r="132" fill="#28304f" />
    <circle cx="348" cy="206" r="118" fill="#c2ccea" />
    <circle cx="348" cy="206" r="106" fill="#0c1026" />
    {Array.from({ length: 30 }, (_, i) => {
      const [angle, far] = [i * 2.4, Math.sqrt((i + 0.5) / 30) * 100];
      return (
        <circle cx={348 + Math.cos(angle) * far} cy={206 + Math.sin(angle) * far} r={1 + (i % 3) * 0.7} fill="#fff" />
      );
    })}
  </g>
);

const View = ({ art, wears }: { art: PropName; wears?: PropName }) => (
  <g>
    <Prop art={art} at={[330, 232]} size={116} />
    {wears && <Prop art={wears} at={[346, 200]} size={42} />}
  </g>
);

const Lamps = ({ odd, button }: { odd?: boolean; button?: PropName }) => (
  <g transform="translate(40 128)">
    <rect width="130" height="90" rx="12" fill="#28304f" />
    {Array.from({ length: 12 }, (_, i) => (
      <circle
        cx={20 + (i % 4) * 30}
        cy={20 + Math.floor(i / 4) * 25}
        r="9"
        fill={odd && i > 3 ? '#ee4b46' : ['#5cd68a', '#ffd04d', '#5ac8f2'][(i * 7) % 3]}
      />
    ))}
    {button && <Prop art={button} at={[80, 45]} size={30} />}
  </g>
);

/** Weightless, each in its own direction. */
const afloat = (turn: number, [x, y]: [number, number], { looks, ...piece }: Switch): Switch => ({
  ...piece,
  looks: looks.map(look => <g transform={`rotate(${turn} ${x} ${y})`}>{look}</g>),
});

export const place: Place = {
  pieces: [
    <Station />,
    <Window />,
    either(
      'view',
      <View art="globe-showing-asia-australia" />,
      <View art="ringed-planet" />,
      joke(<View art="doughnut" />),
      joke(<View art="full-moon-face" />),
      joke(<View art="pool-8-ball" />),
      joke(<View art="globe-showing-asia-australia" wears="adhesive-bandage" />),
      joke(<View art="globe-showing-asia-australia" wears="ribbon" />),
      joke(<View art="globe-showing-asia-australia" wears="sunglasses" />),
    ),
    thing(
      'outside',
      { art: 'satellite', at: [410, 152], size: 54 },
      ...jokes('delivery-truck', 'alien-monster', 'taxi'),
    ),
    either(
      'lamps',
      <Lamps />,
      <Lamps odd />,
      joke(<Lamps button="cookie" />),
      joke(<Lamps button="cooking" />),
      joke(<Lamps button="sleeping-face" />),
    ),
    words(
      'message',
      text => (
        <Board
          at={[586, 150]}
          size={[156, 84]}
          text={text}
          letters={26}
          colour="#0f2a2c"
          ink="#6df2b0"
          edge="#28304f"
        />
      ),
      '妈妈来电\n3个未接',
      '妈妈来电\n99个未接',
      '外卖已到\n请下楼取',
      '妈妈留言\n多穿秋裤',
      '下雨了\n快收衣服',
      '妈妈来电\n回家吃饭',
    ),
    words(
      'rule',
      text => <Board at={[370, 38]} size={[124, 38]} text={text} letters={26} colour="#ffd04d" ink="#28304f" />,
      '请勿开窗',
      '请多开窗',
      '请勿开枪',
      '请勿下楼',
      '请随手关灯',
    ),
    words(
      'door',
      text => <Board at={[250, 408]} size={[66, 34]} text={text} letters={25} colour="#39446a" ink="#fff" />,
      '厨房',
      '厕所',
      '车库',
      '阳台',
    ),
    goods(
      'tins',
      { art: 'canned-food', at: [452, 406], size: 36, step: 40, count: 5 },
      { 1: 'hamster' },
      { 3: 'pineapple' },
      { 2: 'drum' },
      { 4: 'alarm-clock' },
      { 0: null },
    ),
    thing('plant', { art: 'potted-plant', at: [74, 90], size: 54, turn: 160 }, { art: 'cactus' }, ...jokes('chicken')),
    afloat(
      -24,
      [196, 260],
      somebody(
        'captain',
        { look: 'boy', does: ['handsUp', 'happy'], height: 164, at: [196, 340], shadow: false },
        { does: 'laugh' },
        joke({ look: disguised('monkey', looks.boy) }),
        joke({ look: 'sleeper' }),
        joke({ look: { ...looks.boy, moustache: 'twirl' } }),
        { look: { ...looks.boy, glasses: 'dark' } },
        joke({ holds: 'plunger' }),
        joke({ look: { ...looks.boy, hat: 'chef' } }),
      ),
    ),
    afloat(
      18,
      [496, 270],
      somebody(
        'engineer',
        { look: 'worker', does: ['reach', 'shocked'], height: 160, at: [490, 344], shadow: false },
        { does: ['reach', 'loving'] },
        joke({ look: 'cook' }),
        joke({ look: disguised('cow', looks.worker) }),
        joke({ holds: { art: 'toothbrush', hand: 'left', size: 24 } }),
        { look: { ...looks.worker, glasses: 'dark' } },
        joke({ look: { ...looks.worker, hat: 'bow' } }),
        joke({ holds: { art: 'poultry-leg', hand: 'left', size: 20 } }),
      ),
    ),
    thing(
      'goldfish',
      { art: 'tropical-fish', at: [268, 120], size: 52 },
      { art: 'blowfish' },
      ...jokes('sushi', 'shark'),
    ),
    thing(
      'noodles',
      { art: 'steaming-bowl', at: [304, 318], size: 58, turn: 24 },
      { art: 'spaghetti' },
      ...jokes('octopus'),
    ),
    thing(
      'chopsticks',
      { art: 'chopsticks', at: [390, 330], size: 50, turn: 40 },
      ...jokes('magic-wand', 'hot-pepper'),
    ),
    goods(
      'dumplings',
      { art: 'dumpling', at: [560, 262], size: 34, step: 36, count: 3 },
      { 1: 'bat' },
      { 2: 'pig' },
      { 1: null },
      { 0: 'soap' },
    ),
    thing('cat', { art: 'cat', at: [622, 326], size: 66, turn: 200 }, { art: 'rabbit' }, ...jokes('cow', 'elephant')),
    thing('sock', { art: 'socks', at: [452, 104], size: 44, turn: -30 }, ...jokes('briefs', 'banana')),
    thing(
      'sleeping',
      { art: 'teddy-bear', at: [62, 296], size: 76, turn: 20 },
      { art: 'nesting-dolls' },
      ...jokes('moai', 'baby'),
    ),
    thing('tea', { art: 'bubble-tea', at: [252, 50], size: 46, turn: -140 }, { art: 'wine-glass' }, ...jokes('toilet')),
    thing(
      'below',
      { art: 'wrench', at: [330, 404], size: 46, turn: 60 },
      { art: 'screwdriver' },
      ...jokes('plunger', 'carrot'),
    ),
    thing(
      'robot',
      { art: 'robot', at: [166, 398], size: 56 },
      { art: 'radio' },
      ...jokes('washing-machine', 'jack-o-lantern'),
    ),
  ],
  light: (
    <g>
      <Glow at={[348, 206]} radius={220} colour="#8fc4ff" strength={0.34} />
      <Glow at={[586, 150]} radius={120} colour="#6df2b0" strength={0.22} />
    </g>
  ),
};

export default partsOf(place);
