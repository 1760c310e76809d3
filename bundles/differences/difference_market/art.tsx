/** A night market: three stalls under lanterns. */
import { darker, Glow, lighter, looks, Prop, type PropName, Shadow, Sky } from '#art';
import { disguised, either, goods, joke, jokes, type Place, partsOf, somebody, thing, words } from '#art/differences';

const Night = () => (
  <g>
    <Sky width={1150} height={300} weather="night" />
    <path d="M0 300V120h70v-24h60v40h54V90h80v50h50v-34h84v26h40V84h70v46h54v-30h70v40h64v160z" fill="#232c5c" />
    {Array.from({ length: 34 }, (_, i) => (
      <rect
        x={(i * 83) % 690}
        y={150 + ((i * 47) % 90)}
        width="9"
        height="12"
        fill={i % 3 ? '#ffd873' : '#6f78b8'}
        opacity=".8"
      />
    ))}
    <rect y="290" width="696" height="146" fill="#6b5578" />
    <path
      d="M0 330h696M0 376h696M60 290L10 436M200 290l-30 146M340 290v146M480 290l30 146M620 290l50 146"
      stroke="#594564"
      stroke-width="3"
    />
  </g>
);

interface StallProps {
  x: number;
  width: number;
  colour: string;
}

const StallBack = ({ x, width, colour }: StallProps) => (
  <g transform={`translate(${x} 0)`}>
    <Shadow at={[width / 2, 366]} radius={width / 2 + 8} opacity={0.5} />
    <rect x="6" y="150" width={width - 12} height="150" fill={darker(colour, 0.62)} />
    <rect x="2" y="130" width="8" height="236" fill="#8a5d3b" />
    <rect x={width - 10} y="130" width="8" height="236" fill="#8a5d3b" />
  </g>
);

const Counter = ({ x, width, colour }: StallProps) => (
  <g transform={`translate(${x} 0)`}>
    <rect x="-4" y="278" width={width + 8} height="12" rx="4" fill="#e0ab72" />
    <rect y="289" width={width} height="74" fill={darker(colour, 0.12)} />
    <rect x="8" y="297" width={width - 16} height="58" rx="6" fill={colour} />
  </g>
);

const sells =
  ({ x, width }: StallProps) =>
  (text: string) => (
    <text x={x + width / 2} y="340" text-anchor="middle" font-size="36" fill="#fff4dc">
      {text}
    </text>
  );

const Awning = ({ x, width, colour }: StallProps) => {
  const count = Math.round(width / 26);
  const stripe = (width + 20) / count;
  return (
    <g transform={`translate(${x - 10} 0)`}>
      {Array.from({ length: count }, (_, i) => (
        <path d={`M${i * stripe} 134h${stripe}v34q${-stripe / 2} 18 ${-stripe} 0z`} fill={i % 2 ? '#fff4dc' : colour} />
      ))}
      <rect y="126" width={width + 20} height="10" rx="4" fill={lighter(colour, 0.2)} />
    </g>
  );
};

const noodles = { x: 20, width: 190, colour: '#d9534f' };
const tea = { x: 252, width: 170, colour: '#3f9a8a' };
const toys = { x: 500, width: 180, colour: '#e08b2f' };

const lanternPlaces = [
  [52, 92],
  [126, 108],
  [204, 114],
  [282, 106],
  [360, 90],
  [440, 80],
  [520, 78],
  [600, 80],
] as const;

const Lanterns = ({ odd = {} }: { odd?: Record<number, PropName | null> }) => (
  <g>
    <path d="M0 58Q174 116 348 72T696 62" fill="none" stroke="#2a1a30" stroke-width="3" />
    {lanternPlaces.map((at, i) => {
      const art = i in odd ? odd[i] : 'red-paper-lantern';
      return art && <Prop art={art} at={at} size={44} />;
    })}
  </g>
);

const Menu = (lines: string[]) => (
  <g transform="translate(461 196)">
    <path d="M-20 -24L-34 -38M20 -24L34 -38" stroke="#e0ab72" stroke-width="3" />
    <rect x="-27" y="-26" width="54" height="58" rx="4" fill="#fff1c9" />
    <rect x="-27" y="-26" width="54" height="8" fill="#e8604f" />
    {lines.map((line, i) => (
      <text y={3 + i * 23} text-anchor="middle" font-size="22" fill="#5b3a29">
        {line}
      </text>
    ))}
  </g>
);

/** Where the child carries what is no balloon. */
const onHisHead = [456, 281] as const;

export const place: Place = {
  pieces: [
    <Night />,
    thing(
      'moon',
      { art: 'full-moon-face', at: [480, 34], size: 50 },
      { art: 'crescent-moon' },
      ...jokes('cookie', 'cooking'),
    ),
    either(
      'lanterns',
      <Lanterns />,
      joke(<Lanterns odd={{ 2: 'briefs' }} />),
      joke(<Lanterns odd={{ 5: 'tomato' }} />),
      joke(<Lanterns odd={{ 7: 'blowfish' }} />),
      <Lanterns odd={{ 3: null }} />,
    ),
    thing('flyer', { art: 'bat', at: [380, 30], size: 46 }, ...jokes('pig', 'money-with-wings', 'flying-saucer')),
    <StallBack {...noodles} />,
    <StallBack {...tea} />,
    <StallBack {...toys} />,
    somebody(
      'cook',
      { look: 'cook', does: ['serve', 'happy'], height: 190, at: [76, 360] },
      { does: ['serve', 'furious'] },
      joke({ look: disguised('cow', looks.cook) }),
      joke({ look: 'zombie' }),
      joke({ does: ['serve', 'happy', { holds: { art: 'running-shoe', size: 20, at: [0, 6] } }] }),
      { look: { ...looks.cook, moustache: undefined } },
    ),
    somebody(
      'tea girl',
      { look: 'waitress', does: ['wave', 'happy'], height: 176, at: [306, 360] },
      { does: ['coverEyes'] },
      joke({ look: 'ghost' }),
      joke({ look: disguised('monkey', looks.waitress) }),
      joke({ does: ['wave', 'greedy'] }),
      joke({ look: { ...looks.waitress, moustache: 'twirl' } }),
    ),
    somebody(
      'toy seller',
      { look: 'grandma', does: 'idle', height: 172, at: [584, 360] },
      { does: ['doze'] },
      joke({ look: { ...looks.grandma, glasses: 'dark', hat: 'crown' } }),
      joke({ look: 'thief' }),
      joke({ look: { ...looks.grandma, beard: 'long' } }),
      { look: { ...looks.grandma, hair: 'curlers' } },
    ),
    <Counter {...noodles} />,
    <Counter {...tea} />,
    <Counter {...toys} />,
    words('noodle sign', sells(noodles), '牛肉面', '牛哭面', '没肉面', '牛肉呢'),
    words('tea sign', sells(tea), '奶茶', '奶奶', '白水'),
    words('toy sign', sells(toys), '玩具', '玩我', '玩完'),
    goods(
      'noodles',
      { art: 'steaming-bowl', at: [112, 262], size: 38, step: 28, count: 4 },
      { 2: 'goose' },
      { 1: 'running-shoe' },
      { 2: null },
      { 3: 'cow-face' },
      { 0: 'spaghetti' },
    ),
    goods(
      'teas',
      { art: 'bubble-tea', at: [344, 260], size: 38, step: 22, count: 4 },
      { 1: 'cactus' },
      { 3: 'penguin' },
      { 2: 'oil-drum' },
      { 0: 'baby-bottle' },
    ),
    thing('left toy', { art: 'teddy-bear', at: [530, 256], size: 50 }, ...jokes('toilet', 'pig', 'broccoli')),
    thing('right toy', { art: 'robot', at: [650, 258], size: 46 }, ...jokes('moai', 'brick', 't-rex')),
    <Awning {...noodles} />,
    <Awning {...tea} />,

    <Awning {...toys} />,
    thing('on the awning', { art: 'black-cat', at: [150, 106], size: 48 }, { art: 'cat' }, ...jokes('cow', 'shark')),
    words('menu', Menu, ['烤鱼', '十元'], ['烤我', '十元'], ['烤鱼', '千元'], ['鱼烤', '鱼哭'], ['没鱼', '十元']),
    thing(
      'balloon',
      { art: 'balloon', at: [460, 268], size: 50 },
      joke({ art: 'blowfish', at: onHisHead }),
      joke({ art: 'pig', at: onHisHead }),
      joke({ art: 'octopus', at: onHisHead }),
    ),
    somebody(
      'child',
      { look: 'child', does: ['reach', 'greedy'], height: 118, at: [452, 414] },
      { does: ['reach', 'sad'] },
      joke({ look: disguised('pig', looks.child) }),
      joke({ look: { ...looks.child, hat: 'chef', beard: 'full' } }),
    ),
    somebody(
      'guest',
      { look: 'boy', does: ['eat'], height: 176, at: [236, 420] },
      { does: ['phone'] },
      joke({ look: 'undead' }),
      joke({ look: disguised('cat', looks.boy) }),
      joke({ holds: 'plunger' }),
      joke({ look: { ...looks.boy, trousers: undefined } }),
    ),
    thing('beggar', { art: 'dog', stands: [130, 416], size: 62 }, { art: 'poodle' }, ...jokes('crocodile', 'tiger')),
    thing(
      'parked',
      { art: 'motor-scooter', stands: [606, 432], size: 76 },
      { art: 'kick-scooter' },
      ...jokes('horse', 'broom', 'shopping-cart'),
    ),
    thing('dropped', { art: 'dango', at: [350, 408], size: 38 }, { art: 'banana' }, ...jokes('rat', 'tooth')),
  ],
  light: (
    <g>
      <Glow at={[115, 240]} radius={150} colour="#ffbe5a" strength={0.4} />
      <Glow at={[337, 240]} radius={140} colour="#ffe0a0" strength={0.34} />
      <Glow at={[590, 240]} radius={150} colour="#ffbe5a" strength={0.4} />
    </g>
  ),
};

export default partsOf(place);
