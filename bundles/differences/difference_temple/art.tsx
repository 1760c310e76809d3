/** Temple fair on the first day of the year. */
import { Glow, type Look, looks, Prop, type PropName, Shadow } from '#art';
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

const Temple = () => (
  <g>
    <defs>
      <linearGradient id="air" x2="0" y2="1">
        <stop stop-color="#bfe3ea" />
        <stop offset="1" stop-color="#fdf2d8" />
      </linearGradient>
    </defs>
    <rect width="696" height="436" fill="url(#air)" />
    <path d="M0 190q60-70 130-40t140-30 150 20 130-20 146 50v60H0z" fill="#b9d3c2" />
    <path d="M120 132q228-40 456 0l52-34q-16 46-70 58H138q-54-12-70-58z" fill="#2f6f68" />
    <path d="M190 76q158-26 316 0l36-26q-10 36-52 46H206q-42-10-52-46z" fill="#3b857c" />
    <path d="M206 94h284v26H206z" fill="#b3322c" />
    <path d="M138 154h420v20H138z" fill="#f0b93c" />
    <path d="M150 174h396v122H150z" fill="#c93b33" />
    <path d="M284 196h128v100H284z" fill="#6d1f1c" />
    {[164, 270, 412, 518].map(x => (
      <rect x={x} y="174" width="16" height="124" fill="#8f2723" />
    ))}
    <path d="M100 296h496v16H100zM70 312h556v16H70zM40 328h616v16H40z" fill="#e6ddcb" />
    <path d="M100 310h496M70 326h556M40 342h616" stroke="#c2b69d" stroke-width="4" />
    <rect y="344" width="696" height="92" fill="#d6c6a6" />
    <path d="M0 390h696" stroke="#bca984" stroke-width="4" />
  </g>
);

const LionDance = ({ art, shoes, odd = shoes }: { art: PropName; shoes: PropName; odd?: PropName }) => (
  <g transform="translate(196 0)">
    <Shadow at={[0, 404]} radius={86} />
    <path d="M-76 340q80-44 160 0v40H-76z" fill="#ee4b46" />
    <path d="M-76 356h160M-76 372h160" stroke="#ffc23c" stroke-width="7" stroke-dasharray="14 9" />
    {[-56, -26, 36, 64].map(x => (
      <Prop art={x === 36 ? odd : shoes} at={[x, 392]} size={34} />
    ))}
    <Prop art={art} at={[74, 326]} size={100} />
  </g>
);

const Couplet = ({ x, text }: { x: number; text: string }) => (
  <g>
    <rect x={x - 15} y="184" width="30" height="108" fill="#ffd04d" />
    {[...text].map((letter, i) => (
      <text x={x} y={207 + i * 25} font-size="23" text-anchor="middle" fill="#a3261f">
        {letter}
      </text>
    ))}
  </g>
);

const monk: Look = { ...looks.oldMan, glasses: undefined, clothes: 'robe', colour: '#e8a53c', trim: '#b3402e' };
const frightened: Look = { ...looks.child, clothes: 'downJacket', colour: '#ee5f5b' };

export const place: Place = {
  pieces: [
    <Temple />,
    thing(
      'kite',
      { art: 'dragon', at: [86, 56], size: 70 },
      { art: 'carp-streamer' },
      ...jokes('money-with-wings', 'briefs'),
    ),
    thing(
      'on the roof',
      { art: 'dove', at: [348, 44], size: 42 },
      { art: 'cat' },
      ...jokes('satellite-antenna', 'cow'),
    ),
    thing(
      'far off',
      { art: 'balloon', at: [628, 60], size: 66 },
      { art: 'parachute' },
      ...jokes('tangerine', 'hamburger'),
    ),
    words(
      'name',
      text => (
        <Board at={[348, 108]} size={[110, 34]} text={text} letters={26} colour="#2b2a4a" ink="#ffd04d" corner={3} />
      ),
      '发财寺',
      '发呆寺',
      '发福寺',
      '发愁寺',
      '发烧寺',
    ),
    words('left couplet', text => <Couplet x={226} text={text} />, '恭喜发财', '恭喜发胖', '恭喜发芽', '恭喜发烧'),
    words('right couplet', text => <Couplet x={470} text={text} />, '红包拿来', '红包没来', '面包拿来', '外卖拿来'),
    thing('in the hall', { art: 'bell', at: [348, 244], size: 66 }, ...jokes('panda', 'television', 'washing-machine')),
    words(
      'box',
      text => (
        <Board at={[352, 362]} size={[84, 34]} text={text} letters={25} colour="#a3261f" ink="#ffd04d" edge="#7a1c17" />
      ),
      '功德箱',
      '工资箱',
      '零食箱',
      '后备箱',
    ),
    somebody(
      'monk',
      {
        look: monk,
        does: ['idle', 'content'],
        height: 158,
        at: [402, 344],
      },
      { look: { ...monk, glasses: 'dark' } },
      joke({ does: ['playPhone'] }),
      joke({
        look: disguised('monkey', {
          ...looks.oldMan,
          glasses: undefined,
          clothes: 'robe',
          colour: '#e8a53c',
          trim: '#b3402e',
        }),
      }),
      joke({ holds: { art: 'poultry-leg', size: 20 } }),
      joke({ look: { ...monk, hair: 'curlers' } }),
      joke({ holds: { art: 'beer-mug', size: 20 } }),
    ),
    either(
      'lion dance',
      <LionDance art="lion" shoes="running-shoe" />,
      joke(<LionDance art="lion" shoes="roller-skate" />),
      joke(<LionDance art="cow-face" shoes="running-shoe" />),
      joke(<LionDance art="frog-face" shoes="running-shoe" />),
      joke(<LionDance art="lion" shoes="running-shoe" odd="high-heeled-shoe" />),
      joke(<LionDance art="lion" shoes="running-shoe" odd="duck" />),
      joke(<LionDance art="lion" shoes="running-shoe" odd="socks" />),
    ),
    thing('drum', { art: 'long-drum', stands: [60, 410], size: 84 }, ...jokes('birthday-cake', 'cupcake')),
    thing(
      'crackers',
      { art: 'firecracker', at: [606, 224], size: 62 },
      ...jokes('hot-pepper', 'carrot', 'baguette-bread'),
    ),
    somebody(
      'frightened',
      {
        look: frightened,
        does: ['coverEars'],
        height: 122,
        at: [648, 396],
      },
      { does: ['laugh'] },
      joke({ look: disguised('mouse', frightened) }),
      { look: { ...frightened, glasses: 'dark' } },
      joke({ look: { ...frightened, beard: 'full' } }),
      joke({ look: { ...frightened, hat: 'headphones' } }),
    ),
    somebody(
      'sugar seller',
      { look: 'grandma', does: ['wave', 'happy'], height: 160, at: [538, 406] },
      { does: ['wave', 'sad'] },
      joke({ look: 'ghost' }),
      joke({ look: disguised('pig', looks.grandma) }),
      joke({ look: { ...looks.grandma, moustache: 'twirl' } }),
      { look: { ...looks.grandma, glasses: 'dark' } },
      joke({ holds: { art: 'plunger', size: 20 } }),
    ),
    <g>
      <rect x="470" y="372" width="136" height="52" rx="5" fill="#d0564a" />
      <rect x="462" y="364" width="152" height="12" rx="4" fill="#f0b96c" />
    </g>,
    goods(
      'sweets',
      { art: 'haws', at: [488, 338], size: 54, step: 33, count: 4 },
      { 2: 'snail' },
      { 3: 'plunger' },
      { 1: null },
      { 0: 'hot-dog' },
    ),
    words(
      'offer',
      text => <Board at={[538, 400]} size={[112, 34]} text={text} letters={24} />,
      '糖葫芦',
      '糖糊涂',
      '糖没了',
      '糖化了',
      '糖胡子',
    ),
    thing(
      'envelope',
      { art: 'red-envelope', at: [344, 406], size: 42 },
      { art: 'love-letter' },
      ...jokes('receipt', 'brick'),
    ),
    thing('beggar', { art: 'dog', stands: [420, 424], size: 54 }, { art: 'rabbit' }, ...jokes('lion', 'penguin')),
    thing('snack', { art: 'moon-cake', at: [128, 418], size: 30 }, { art: 'banana' }, ...jokes('mouse', 'tooth')),
  ],
  light: <Glow at={[348, 230]} radius={240} colour="#ffd98a" strength={0.36} />,
};

export default partsOf(place);
