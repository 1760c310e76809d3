/** An afternoon in an old courtyard: four play, and everybody else knows better. */
import { Glow, looks, Prop, type PropName, Shadow } from '#art';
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

const Yard = () => (
  <g>
    <rect width="696" height="436" fill="#cfe3ea" />
    <path d="M-10 92L60 44h576l70 48z" fill="#5c666d" />
    {Array.from({ length: 24 }, (_, i) => (
      <path d={`M${66 + i * 24} 46L${4 + i * 29.5} 92`} stroke="#49525a" stroke-width="5" />
    ))}
    <rect y="90" width="696" height="10" fill="#3d454c" />
    <rect y="100" width="696" height="186" fill="#b9b3a6" />
    {Array.from({ length: 9 }, (_, row) => (
      <path d={`M0 ${120 + row * 20}h696`} stroke="#a49d8e" stroke-width="3" />
    ))}
    {Array.from({ length: 70 }, (_, i) => (
      <path
        d={`M${(i % 14) * 52 + (Math.floor(i / 14) % 2) * 26} ${100 + Math.floor(i / 14) * 40}v20`}
        stroke="#a49d8e"
        stroke-width="3"
      />
    ))}
    <rect y="286" width="696" height="150" fill="#a8a294" />
    <path
      d="M0 330h696M0 384h696M120 286L60 436M270 286l-30 150M430 286l30 150M580 286l60 150"
      stroke="#938c7c"
      stroke-width="4"
    />
  </g>
);

const Door = ({ guest }: { guest?: PropName }) => (
  <g>
    <rect x="86" y="132" width="116" height="158" fill="#6d2f24" />
    <rect x="94" y="140" width="100" height="150" fill={guest ? '#2b2430' : '#a8402f'} />
    {!guest && <path d="M144 140v150" stroke="#6d2f24" stroke-width="5" />}
    {!guest && <path d="M130 214a6 6 0 1 0 .1 0M158 214a6 6 0 1 0 .1 0" fill="#f0c24a" />}
    {guest && <Prop art={guest} at={[144, 236]} size={84} />}
  </g>
);

const Tree = ({ fruit }: { fruit: PropName }) => (
  <g>
    <path
      d="M626 300q-8-90 4-170M628 180q-30-30-50-36M630 170q30-30 54-30"
      fill="none"
      stroke="#6f5138"
      stroke-width="18"
      stroke-linecap="round"
    />
    <path d="M530 110q-20-50 30-62 10-44 66-34 50-24 74 14v114q-40 20-80-2-60 16-90-30z" fill="#5f9a4a" />
    <path d="M548 96q0-34 40-34 20-30 60-16 30-8 48 10v60q-40 10-70-6-50 12-78-14z" fill="#79b35c" />
    {[
      [566, 74],
      [612, 52],
      [656, 84],
      [604, 108],
      [676, 44],
    ].map(([x, y], i) => (
      <Prop art={i === 1 ? fruit : 'tangerine'} at={[x!, y!]} size={i === 1 ? 38 : 32} />
    ))}
  </g>
);

const Mahjong = ({ odd }: { odd?: PropName }) => (
  <g>
    <Shadow at={[352, 404]} radius={120} />
    <path d="M262 332v72M442 332v72" stroke="#7a4b31" stroke-width="11" />
    <path d="M232 304h240l22 34H210z" fill="#3f9a6a" />
    <path d="M210 338h284v12H210z" fill="#7a4b31" />
    {Array.from({ length: 8 }, (_, i) =>
      odd && i === 4 ? (
        <Prop art={odd} at={[258 + i * 27, 312]} size={34} />
      ) : (
        <g transform={`translate(${248 + i * 27} 304)`}>
          <rect width="21" height="25" rx="4" fill="#fffaf0" />
          <rect y="20" width="21" height="8" rx="3" fill="#2f7f56" />
          <circle cx="10" cy="11" r="5" fill={i % 2 ? '#d0413a' : '#2f6fb0'} />
        </g>
      ),
    )}
  </g>
);

export const place: Place = {
  pieces: [
    <Yard />,
    thing(
      'on the roof',
      { art: 'cat', at: [230, 28], size: 50 },
      { art: 'rooster' },
      ...jokes('cow', 'satellite-antenna'),
    ),
    thing('pigeons', { art: 'dove', at: [420, 26], size: 44 }, ...jokes('pig', 'rocket')),
    either('door', <Door />, joke(<Door guest="panda" />), joke(<Door guest="ghost" />), joke(<Door guest="t-rex" />)),
    words(
      'over the door',
      text => (
        <Board at={[144, 118]} size={[124, 30]} text={text} letters={22} colour="#d0413a" ink="#ffe27a" corner={3} />
      ),
      '吉祥如意',
      '吉祥如鸡',
      '吉他如意',
      '今日三缺一',
      '吉祥如厕',
    ),
    words(
      'rule of the game',
      text => <Board at={[478, 156]} size={[78, 72]} text={text} letters={28} edge="#7a4b31" turn={2} />,
      '输了\n洗碗',
      '输了\n洗脚',
      '赢了\n洗碗',
      '输了\n装死',
      '输了\n掀桌',
    ),
    <path d="M230 162h56M306 112h124" stroke="#7a4b31" stroke-width="6" stroke-linecap="round" />,
    thing(
      'on the shelf',
      { art: 'parrot', at: [258, 138], size: 46 },
      { art: 'owl' },
      ...jokes('television', 'cactus'),
    ),
    goods(
      'chillies',
      { art: 'hot-pepper', at: [322, 130], size: 36, step: 30, count: 4 },
      { 2: 'socks' },
      { 3: 'banana' },
      { 1: null },
      { 0: 'carrot' },
      { 2: 'lobster' },
    ),
    thing(
      'bicycle',
      { art: 'bicycle', at: [492, 250], size: 96 },
      { art: 'motor-scooter' },
      ...jokes('camel', 'snail'),
    ),
    either(
      'fruit',
      <Tree fruit="tangerine" />,
      joke(<Tree fruit="alarm-clock" />),
      joke(<Tree fruit="basketball" />),
      joke(<Tree fruit="blowfish" />),
    ),
    somebody(
      'winner',
      { look: 'grandma', does: ['cheer', 'happy'], height: 158, at: [350, 364] },
      { does: ['sob'] },
      joke({ look: { ...looks.grandma, hat: 'crown', glasses: 'dark' } }),
      joke({ look: disguised('cat', looks.grandma) }),
      joke({ look: { ...looks.grandma, beard: 'long' } }),
      { look: { ...looks.grandma, glasses: undefined } },
    ),
    either(
      'mahjong',
      <Mahjong />,
      joke(<Mahjong odd="rice-ball" />),
      joke(<Mahjong odd="tooth" />),
      joke(<Mahjong odd="dumpling" />),
      joke(<Mahjong odd="game-die" />),
      joke(<Mahjong odd="soap" />),
    ),
    somebody(
      'loser',
      { look: 'landlord', does: ['hips', 'sad'], height: 166, at: [196, 396] },
      { does: ['boast'] },
      joke({ look: { ...looks.landlord, clothes: 'towel', colour: '#fff', trousers: undefined } }),
      joke({ look: disguised('pig', looks.landlord) }),
      joke({ look: { ...looks.landlord, trousers: undefined } }),
      { look: { ...looks.landlord, moustache: undefined } },
      joke({ holds: { art: 'plunger', size: 20 } }),
    ),
    somebody(
      'adviser',
      { look: 'oldMan', does: ['point', 'sly'], height: 172, at: [524, 400], facing: 'left' },
      { does: ['doze'] },
      joke({ look: 'zombie' }),
      joke({ look: disguised('monkey', looks.oldMan) }),
      joke({ holds: { art: 'fishing-pole', size: 34, at: [4, 10] } }),
      joke({ look: { ...looks.oldMan, hair: 'curlers' } }),
      { look: { ...looks.oldMan, glasses: 'dark' } },
    ),
    thing(
      'cheat',
      { art: 'black-cat', stands: [352, 420], size: 58 },
      { art: 'dog' },
      ...jokes('octopus', 'crocodile'),
    ),
    thing('melon', { art: 'watermelon', stands: [76, 340], size: 56 }, ...jokes('bomb', 'turtle')),
    thing('fan', { art: 'folding-hand-fan', at: [266, 412], size: 42 }, ...jokes('peacock', 'pizza')),
    thing('thermos', { art: 'teapot', stands: [440, 424], size: 48 }, ...jokes('elephant', 'trumpet')),
    thing('stool', { art: 'stool', stands: [66, 424], size: 62 }, { art: 'drum' }, ...jokes('toilet', 'cupcake')),
    somebody(
      'grandchild',
      { look: 'child', does: ['run'], height: 110, at: [632, 414] },
      { does: ['cry'] },
      joke({ look: 'monkeyKid' }),
      joke({ look: { ...looks.child, beard: 'long', glasses: 'round' } }),
      joke({ holds: { art: 'money-bag', size: 30 } }),
      { look: { ...looks.child, glasses: 'round' } },
    ),
  ],
  light: <Glow at={[250, 130]} radius={340} colour="#fff0b8" strength={0.4} />,
};

export default partsOf(place);
