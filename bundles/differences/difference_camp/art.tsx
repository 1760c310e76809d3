/** A night in the forest. It is not as lonely as the brochure said. */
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

const Forest = () => (
  <g>
    <defs>
      <linearGradient id="air" x2="0" y2="1">
        <stop stop-color="#0d2033" />
        <stop offset="1" stop-color="#1f5560" />
      </linearGradient>
    </defs>
    <rect width="696" height="436" fill="url(#air)" />
    {Array.from({ length: 34 }, (_, i) => (
      <circle
        cx={(i * 0.618 * 696) % 696}
        cy={((i * 0.414) % 1) * 150}
        r={1 + (i % 3) * 0.7}
        fill="#fff"
        opacity=".8"
      />
    ))}
    {Array.from({ length: 15 }, (_, i) => {
      const [x, high] = [i * 50 - 6, 110 + ((i * 37) % 60)];
      return (
        <path
          d={`M${x} 270V${250 - high}M${x - 40} 270L${x} ${240 - high}l40 ${30 + high}z`}
          fill={i % 2 ? '#14404a' : '#11363f'}
        />
      );
    })}
    <path d="M0 262q170-26 350-6t346-8v188H0z" fill="#3a5a3c" />
    <path d="M0 300q180-20 350 0t346-10v146H0z" fill="#4a6b42" />
  </g>
);

type Point = readonly [x: number, y: number];

const smile: Point[] = [
  [454, 42],
  [494, 42],
  [444, 66],
  [456, 80],
  [474, 86],
  [492, 80],
  [504, 66],
];

const fish: Point[] = [
  [440, 64],
  [456, 48],
  [478, 46],
  [494, 62],
  [512, 46],
  [512, 80],
  [478, 80],
  [456, 78],
];

/** For whoever knows the constellations. */
const Stars = ({ shape }: { shape: Point[] }) => (
  <g fill="#fff6c9">
    {shape.map(([x, y]) => (
      <path d={`M${x} ${y - 7}l2 5 5 2-5 2-2 5-2-5-5-2 5-2z`} />
    ))}
  </g>
);

interface TentProps {
  x: number;
  colour: string;
  feet?: PropName;
}

const Tent = ({ x, colour, feet }: TentProps) => (
  <g transform={`translate(${x} 0)`}>
    <Shadow at={[0, 330]} radius={106} opacity={0.5} />
    <path d="M0 186L-104 330H104z" fill={colour} />
    <path d="M0 186l104 144H50z" fill="#000" opacity=".16" />
    <path d="M0 206L-34 330h68z" fill="#1d1a26" />
    <path d="M0 206L-34 330h14z" fill="#fff4dc" opacity=".7" />
    {feet && <Prop art={feet} at={[6, 318]} size={42} />}
  </g>
);

const Fire = ({ over }: { over?: PropName }) => (
  <g transform="translate(348 0)">
    <Shadow at={[0, 398]} radius={60} opacity={0.5} />
    <path d="M-46 396l92-18M46 396l-92-18" stroke="#6b4630" stroke-width="14" stroke-linecap="round" />
    <path
      d="M-62 398L4 232M62 398L-4 232M0 236v30"
      fill="none"
      stroke="#3a2a22"
      stroke-width="6"
      stroke-linecap="round"
    />
    <Prop art="fire" at={[0, 350]} size={88} />
    {over && <Prop art={over} at={[0, 282]} size={54} />}
  </g>
);

export const place: Place = {
  pieces: [
    <Forest />,
    thing(
      'moon',
      { art: 'full-moon', at: [580, 56], size: 66 },
      { art: 'crescent-moon' },
      ...jokes('cookie', 'fish-cake-with-swirl'),
    ),
    either('stars', null, joke(<Stars shape={smile} />), joke(<Stars shape={fish} />)),
    thing('in the sky', { art: 'comet', at: [352, 44], size: 54 }, ...jokes('flying-saucer', 'superhero', 'squid')),
    <path d="M0 0h14l8 150 84 22-86-6 6 110H0z" fill="#2c4a44" />,
    thing('on the branch', { art: 'owl', at: [62, 148], size: 52 }, { art: 'parrot' }, ...jokes('bear', 'socks')),
    words(
      'on the tree',
      text => <Board at={[46, 222]} size={[78, 36]} text={text} letters={26} colour="#d9a96a" turn={-3} />,
      '厕所',
      '地铁',
      '网吧',
      '食堂',
    ),
    either(
      'in the bushes',
      null,
      joke(<Prop art="eyes" at={[250, 222]} size={42} />),
      joke(<Prop art="bear" at={[250, 222]} size={56} />),
      joke(<Prop art="ghost" at={[250, 222]} size={52} />),
    ),
    either(
      'left tent',
      <Tent x={140} colour="#ee8a3c" feet="socks" />,
      joke(<Tent x={140} colour="#ee8a3c" feet="polar-bear" />),
      joke(<Tent x={140} colour="#ee8a3c" feet="alien" />),
      <Tent x={140} colour="#ee8a3c" />,
    ),
    either(
      'patch',
      null,
      joke(<Prop art="adhesive-bandage" at={[94, 296]} size={34} />),
      joke(<Prop art="fish" at={[94, 296]} size={34} />),
      joke(<Prop art="fried-shrimp" at={[94, 296]} size={34} />),
    ),
    either(
      'right tent',
      <Tent x={566} colour="#3f9ab0" />,
      <Tent x={566} colour="#3f9ab0" feet="hiking-boot" />,
      joke(<Tent x={566} colour="#3f9ab0" feet="skunk" />),
      joke(<Tent x={566} colour="#3f9ab0" feet="toilet" />),
      joke(<Tent x={566} colour="#3f9ab0" feet="cat-face" />),
    ),
    words(
      'sign',
      text => (
        <g>
          <path d="M430 240v70" stroke="#6b4630" stroke-width="8" />
          <Board at={[430, 222]} size={[112, 44]} text={text} letters={25} colour="#d9a96a" turn={2} />
        </g>
      ),
      '此处有熊',
      '此处有鬼',
      '此处无网',
      '熊已吃饱',
      '熊在后面',
      '此处有饭',
      '此处有我',
    ),
    somebody(
      'story teller',
      { look: 'father', does: ['sitFloor', 'scream'], height: 158, at: [234, 404] },
      { does: ['sitFloor', 'laugh'] },
      joke({ look: disguised('wolf', looks.father) }),
      joke({ look: { ...looks.father, charm: true } }),
      { look: { ...looks.father, glasses: 'round' } },
      joke({ look: { ...looks.father, hat: 'bow' } }),
      joke({ look: { ...looks.father, hat: 'headphones' } }),
    ),
    either(
      'fire',
      <Fire over="steaming-bowl" />,
      joke(<Fire over="running-shoe" />),
      joke(<Fire over="alarm-clock" />),
      <Fire over="meat-on-bone" />,
      <Fire />,
    ),
    somebody(
      'afraid',
      { look: 'girl', does: ['sitFloor', 'coverEyes'], height: 154, at: [462, 406] },
      { does: ['sitFloor', 'happy'] },
      joke({ look: 'zombie' }),
      joke({ look: disguised('monkey', looks.girl) }),
      joke({ look: { ...looks.girl, moustache: 'twirl' } }),
      joke({ look: { ...looks.girl, hat: 'chef' } }),
      joke({ look: { ...looks.girl, hat: 'crown' } }),
    ),
    somebody(
      'night walker',
      { look: 'sleeper', does: ['sneak'], height: 168, at: [644, 410], facing: 'left' },
      { does: ['startled'] },
      joke({ look: disguised('dog', looks.sleeper) }),
      joke({ holds: 'roll-of-paper' }),
      joke({ holds: 'plunger' }),
      { holds: 'flashlight' },
      joke({ look: { ...looks.sleeper, trousers: undefined } }),
      { look: { ...looks.sleeper, glasses: 'dark' } },
    ),
    thing('guest', { art: 'deer', stands: [66, 412], size: 92 }, ...jokes('teddy-bear', 'snowman', 'gorilla')),
    goods(
      'marshmallows',
      { art: 'dango', at: [290, 418], size: 30, step: 28, count: 4 },
      { 2: 'toothbrush' },
      { 0: 'hot-pepper' },
      { 1: null },
      { 3: 'vertical-traffic-light' },
      { 1: 'mouse' },
    ),
    thing(
      'lamp',
      { art: 'diya-lamp', stands: [548, 420], size: 46 },
      { art: 'flashlight' },
      ...jokes('mirror-ball', 'pineapple'),
    ),
    thing('guitar', { art: 'guitar', at: [162, 404], size: 58 }, { art: 'banjo' }, ...jokes('crocodile', 'axe')),
    thing(
      'thief',
      { art: 'raccoon', stands: [500, 300], size: 46 },
      { art: 'hedgehog' },
      ...jokes('baby', 'rocking-horse'),
    ),
    thing('map', { art: 'world-map', at: [412, 420], size: 34 }, ...jokes('pizza', 'roll-of-paper')),
  ],
  light: (
    <g>
      <Glow at={[348, 340]} radius={260} colour="#ffa64d" strength={0.5} />
      <Glow at={[580, 56]} radius={120} colour="#cfe6ff" strength={0.3} />
    </g>
  ),
};

export default partsOf(place);
