/** Harvest: the animals have taken over. */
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

const Fields = () => (
  <g>
    <defs>
      <linearGradient id="air" x2="0" y2="1">
        <stop stop-color="#f7a35c" />
        <stop offset="1" stop-color="#ffe6a3" />
      </linearGradient>
    </defs>
    <rect width="696" height="436" fill="url(#air)" />
    <path d="M0 178q110-70 230-30t210-20 256 20v120H0z" fill="#c9a23f" />
    <path d="M0 216q160-44 340-14t356-16v140H0z" fill="#e3bd4c" />
    <path d="M0 262q190-34 380-8t316-14v196H0z" fill="#8fae4a" />
    {Array.from({ length: 8 }, (_, i) => (
      <path d={`M${i * 104 - 40} 436q40-90 ${90 - i * 6}-176`} fill="none" stroke="#7a9a3c" stroke-width="5" />
    ))}
  </g>
);

const Barn = ({ guest }: { guest?: PropName }) => (
  <g transform="translate(560 0)">
    <Shadow at={[0, 292]} radius={130} opacity={0.4} />
    <path d="M-104 290V150l40-60L0 56l64 34 40 60v140z" fill="#b9382f" />
    <path d="M-116 156l46-72L0 46l70 38 46 72" fill="none" stroke="#fff4dc" stroke-width="13" stroke-linejoin="round" />
    <rect x="-44" y="184" width="88" height="106" fill="#4a2018" />
    <path d="M-44 184h88v106h-88z" fill="none" stroke="#fff4dc" stroke-width="8" />
    <circle cy="122" r="24" fill="#4a2018" />
    <circle cy="122" r="24" fill="none" stroke="#fff4dc" stroke-width="7" />
    {guest && <Prop art={guest} at={[0, 122]} size={44} />}
  </g>
);

const Tractor = ({ driver }: { driver: PropName }) => (
  <g>
    <Prop art={driver} at={[182, 200]} size={64} />
    <Prop art="tractor" stands={[170, 330]} size={150} flip />
  </g>
);

const Scarecrow = ({ head, holds }: { head: PropName; holds?: PropName }) => (
  <g transform="translate(352 0)">
    <path d="M0 150v136M-58 186H58" stroke="#7a4b31" stroke-width="9" stroke-linecap="round" />
    <path d="M-46 174h92l-10 30h-14l6 56h-56l6-56h-14z" fill="#4f8fd0" />
    <path d="M-46 186l-16 8M46 186l16 8" stroke="#f2c24a" stroke-width="8" />
    <Prop art={head} at={[0, 142]} size={64} />
    {holds && <Prop art={holds} at={[64, 172]} size={38} />}
  </g>
);

const neighbour: Look = { ...looks.grandma, hat: 'headscarf' };
const farmer: Look = { ...looks.father, hat: 'straw', clothes: 'overalls', colour: '#3f78b8' };

export const place: Place = {
  pieces: [
    <Fields />,
    thing('sun', { art: 'sun-with-face', at: [98, 70], size: 76 }, ...jokes('tangerine', 'cheese-wedge', 'cooking')),
    thing('flying', { art: 'black-bird', at: [262, 54], size: 44 }, { art: 'helicopter' }, ...jokes('cow', 'pig')),
    thing('hot air', { art: 'parachute', at: [412, 62], size: 60 }, ...jokes('carrot', 'broom', 'umbrella')),
    either(
      'barn',
      <Barn />,
      <Barn guest="owl" />,
      joke(<Barn guest="cow-face" />),
      joke(<Barn guest="ghost" />),
      joke(<Barn guest="eyes" />),
      joke(<Barn guest="alarm-clock" />),
    ),
    words(
      'over the barn door',
      (text: string) => (
        <text x="560" y="174" font-size="28" text-anchor="middle" fill="#fff4dc">
          {text}
        </text>
      ),
      '粮仓',
      '网吧',
      '食堂',
      '狼仓',
    ),
    thing(
      'weathercock',
      { art: 'rooster', at: [560, 22], size: 46 },
      ...jokes('penguin', 'satellite-antenna', 'snail'),
    ),
    thing(
      'in the barn',
      { art: 'horse', at: [560, 248], size: 72 },
      { art: 'donkey' },
      ...jokes('dragon', 'racing-car', 'toilet'),
    ),
    either(
      'driver',
      <Tractor driver="dog" />,
      joke(<Tractor driver="rooster" />),
      joke(<Tractor driver="alien" />),
      joke(<Tractor driver="baby" />),
    ),
    either(
      'scarecrow',
      <Scarecrow head="jack-o-lantern" />,
      joke(<Scarecrow head="jack-o-lantern" holds="mobile-phone" />),
      joke(<Scarecrow head="robot" />),
      joke(<Scarecrow head="sunflower" />),
      joke(<Scarecrow head="jack-o-lantern" holds="beer-mug" />),
      joke(<Scarecrow head="jack-o-lantern" holds="poultry-leg" />),
      <Scarecrow head="jack-o-lantern" holds="black-bird" />,
    ),
    either(
      'on his shirt',
      null,
      joke(<Prop art="sleeping-face" at={[352, 212]} size={32} />),
      joke(<Prop art="name-badge" at={[352, 212]} size={34} />),
      joke(<Prop art="hatching-chick" at={[352, 212]} size={34} />),
    ),
    words(
      'sign',
      text => (
        <g>
          <path d="M462 262v50" stroke="#7a4b31" stroke-width="8" />
          <Board at={[462, 246]} size={[104, 40]} text={text} letters={24} colour="#e8c07a" turn={3} />
        </g>
      ),
      '自家鸡蛋',
      '别家鸡蛋',
      '自家恐龙',
      '鸡不在家',
      '鸡说没蛋',
      '自家笨蛋',
    ),
    goods(
      'melons',
      { art: 'watermelon', at: [288, 318], size: 38, step: 36, count: 4 },
      { 2: 'bowling' },
      { 0: 'blowfish' },
      { 1: null },
      { 1: 'turtle' },
      { 3: 'basketball' },
    ),
    somebody(
      'farmer',
      {
        look: farmer,
        does: ['sweatWipe'],
        height: 170,
        at: [78, 400],
      },
      { does: ['hips', 'happy'] },
      joke({ does: ['dance'] }),
      joke({ look: disguised('pig', farmer) }),
      joke({ look: { ...farmer, hat: 'crown' } }),
      { look: { ...farmer, glasses: 'dark' } },
      joke({ look: { ...farmer, hat: 'chef' } }),
    ),
    somebody(
      'neighbour',
      { look: neighbour, does: ['hips', 'furious'], height: 156, at: [632, 400] },
      { does: ['hips', 'loving'] },
      joke({ look: 'zombie' }),
      joke({ look: disguised('goat', looks.grandma) }),
      joke({ holds: { art: 'poultry-leg', size: 20 } }),
      joke({ look: { ...neighbour, moustache: 'twirl' } }),
      { look: { ...neighbour, glasses: 'dark' } },
    ),
    thing('hen', { art: 'turkey', stands: [200, 418], size: 62 }, { art: 'peacock' }, ...jokes('t-rex', 'penguin')),
    goods(
      'eggs',
      { art: 'egg', at: [262, 408], size: 28, step: 26, count: 4 },
      { 2: 'hatching-chick' },
      { 1: 'pool-8-ball' },
      { 3: null },
      { 0: 'potato' },
    ),
    thing('cow', { art: 'cow', stands: [432, 422], size: 88 }, { art: 'ox' }, ...jokes('zebra', 'bathtub')),
    thing('sheep', { art: 'ewe', stands: [532, 424], size: 64 }, { art: 'goat' }, ...jokes('cloud', 'poodle')),
    thing('milk', { art: 'glass-of-milk', at: [490, 412], size: 36 }, ...jokes('bubble-tea', 'oil-drum')),
  ],
  light: <Glow at={[98, 70]} radius={300} colour="#ffdf80" strength={0.5} />,
};

export default partsOf(place);
