/** A zoo on Sunday. Who is looking at whom? */
import { darker, type Look, looks, Prop, type PropName } from '#art';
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

const Park = () => (
  <g>
    <rect width="696" height="436" fill="#a8e2d0" />
    {Array.from({ length: 12 }, (_, i) => (
      <circle cx={i * 64} cy={40 + ((i * 37) % 30)} r={52 + ((i * 13) % 18)} fill={i % 2 ? '#5fb877' : '#74c686'} />
    ))}
    <rect y="268" width="696" height="168" fill="#e8d0a0" />
    <path d="M0 268h696" stroke="#c7a66b" stroke-width="8" />
    {Array.from({ length: 26 }, (_, i) => (
      <ellipse cx={(i * 0.618 * 696) % 696} cy={290 + ((i * 0.414) % 1) * 140} rx="7" ry="3" fill="#d3b57e" />
    ))}
  </g>
);

const Den = ({ x, width, colour }: { x: number; width: number; colour: string }) => (
  <g>
    <rect x={x} y="92" width={width} height="186" rx="10" fill={darker(colour, 0.3)} />
    <path d={`M${x} 238h${width}v40H${x}z`} fill={colour} />
  </g>
);

const Bars = ({ x, width }: { x: number; width: number }) => (
  <g>
    {Array.from({ length: Math.floor(width / 26) }, (_, i) => (
      <path d={`M${x + 14 + i * 26} 92v188`} stroke="#4c5a63" stroke-width="5" />
    ))}
    <rect x={x - 8} y="82" width={width + 16} height="16" rx="6" fill="#6d7d87" />
    <rect x={x - 8} y="272" width={width + 16} height="14" rx="6" fill="#6d7d87" />
  </g>
);

const Booth = ({ seller }: { seller: PropName }) => (
  <g transform="translate(610 0)">
    <path d="M-84 110L0 52l84 58z" fill="#e0524a" />
    <rect x="-70" y="108" width="140" height="202" fill="#fff4dc" />
    <rect x="-50" y="142" width="100" height="82" fill="#3b4a5a" />
    <Prop art={seller} at={[0, 188]} size={76} />
    <rect x="-60" y="222" width="120" height="14" rx="4" fill="#c98d58" />
  </g>
);

const left = { x: 30, width: 210, colour: '#d9b06a' };
const middle = { x: 274, width: 216, colour: '#7fb7c9' };

/** In long sleeves: bare arms would not be seen before the sand. */
const child: Look = { ...looks.child, clothes: 'jumper' };

export const place: Place = {
  pieces: [
    <Park />,
    thing('giraffe', { art: 'giraffe', stands: [510, 280], size: 200 }, ...jokes('ladder', 'lighthouse')),
    <Den {...left} />,
    <Den {...middle} />,
    thing('big one', { art: 'tiger', at: [96, 222], size: 100 }, ...jokes('cat', 'teddy-bear', 'carousel-horse')),
    somebody(
      'in the left cage',
      { look: 'guard', does: ['ease', 'gloomy'], height: 158, at: [188, 272] },
      { does: ['scream'] },
      joke({ look: 'sleeper' }),
      joke({ look: disguised('monkey', looks.guard) }),
      joke({ holds: { art: 'banana', size: 20 } }),
      joke({ look: { ...looks.guard, hat: 'bow' } }),
      { look: { ...looks.guard, glasses: 'dark' } },
    ),
    thing('in the right cage', { art: 'gorilla', at: [330, 214], size: 96 }, ...jokes('television', 'cactus', 'robot')),
    thing(
      'its friend',
      { art: 'penguin', at: [430, 236], size: 64 },
      { art: 'flamingo' },
      ...jokes('rooster', 'ice-cream'),
    ),
    thing('swing', { art: 'parrot', at: [440, 136], size: 48 }, { art: 'sloth' }, ...jokes('socks', 'light-bulb')),
    <Bars {...left} />,
    <Bars {...middle} />,
    words(
      'left sign',
      text => <Board at={[134, 70]} size={[156, 40]} text={text} letters={25} colour="#3f7f5a" ink="#fff" />,
      '老虎，别摸',
      '老虎，随便摸',
      '老板，别摸',
      '老虎，请假',
      '老虎，假的',
    ),
    words(
      'right sign',
      text => <Board at={[382, 70]} size={[156, 40]} text={text} letters={25} colour="#3f7f5a" ink="#fff" />,
      '请勿投喂',
      '请多投喂',
      '请勿发呆',
      '正在减肥',
      '游客真怪',
      '请勿投降',
    ),
    either(
      'ticket seller',
      <Booth seller="panda" />,
      joke(<Booth seller="monkey-face" />),
      joke(<Booth seller="frog-face" />),
      joke(<Booth seller="sleeping-face" />),
    ),
    words(
      'over the window',
      (text: string) => (
        <text x="610" y="134" font-size="25" text-anchor="middle" fill="#b3402e">
          {text}
        </text>
      ),
      '售票处',
      '睡觉处',
      '售猫处',
      '发呆处',
    ),
    words(
      'reduction',
      (text: string) => (
        <text x="610" y="304" font-size="25" text-anchor="middle" fill="#b3402e">
          {text}
        </text>
      ),
      '儿童半价',
      '猴子半价',
      '香蕉半价',
      '老婆免费',
    ),
    goods(
      'tickets',
      { art: 'ticket', at: [574, 262], size: 32, step: 36, count: 3 },
      { 1: 'banana' },
      { 0: 'fish' },
      { 2: null },
      { 2: 'playing-cards' },
    ),
    thing('in the trees', { art: 'owl', at: [262, 34], size: 46 }, { art: 'koala' }, ...jokes('gorilla', 'shark')),
    somebody(
      'father',
      { look: 'father', does: ['point', 'surprised'], height: 176, at: [234, 408] },
      { does: ['playPhone'] },
      joke({ look: disguised('monkey', looks.father) }),
      joke({ look: disguised('horse', looks.father) }),
      joke({ look: { ...looks.father, hat: 'bow' } }),
      { look: { ...looks.father, glasses: 'dark' } },
      joke({ holds: { art: 'fishing-pole', size: 34, at: [4, 10] } }),
    ),
    somebody(
      'child',
      { look: child, does: ['cheer'], height: 116, at: [318, 416] },
      { does: ['cry'] },
      joke({ look: 'monkeyKid' }),
      { look: { ...child, clothes: 'stripes' } },
      joke({ look: { ...child, beard: 'full' } }),
      { look: { ...child, glasses: 'round' } },
    ),
    somebody(
      'granny',
      { look: 'grandma', does: ['give', 'glad'], height: 158, at: [454, 414] },
      { does: ['give', 'sly'] },
      joke({ look: { ...looks.grandma, hat: 'detective', glasses: 'dark' } }),
      joke({ look: disguised('goat', looks.grandma) }),
      { holds: { art: 'banana', size: 18 } },
      joke({ holds: { art: 'bomb', size: 18 } }),
      joke({ look: { ...looks.grandma, moustache: 'twirl' } }),
    ),
    thing('treat', { art: 'popcorn', at: [380, 404], size: 42 }, { art: 'french-fries' }, ...jokes('rat', 'cactus')),
    thing('pram', { art: 'baby', stands: [136, 424], size: 58 }, ...jokes('kangaroo', 'pineapple')),
    thing('runaway', { art: 'turtle', stands: [58, 420], size: 56 }, { art: 'snake' }, ...jokes('racing-car', 'lion')),
    thing('ice', { art: 'soft-ice-cream', stands: [544, 424], size: 46 }, ...jokes('fire', 'flamingo')),
    thing(
      'bin',
      { art: 'wastebasket', stands: [640, 422], size: 58 },
      { art: 'raccoon' },
      ...jokes('elephant', 'crocodile'),
    ),
  ],
};

export default partsOf(place);
