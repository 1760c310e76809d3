/** Visiting hours in a hospital. */
import { looks, Prop, type PropName, Room, WindowLight } from '#art';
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

const Drip = ({ art }: { art: PropName }) => (
  <g>
    <path d="M244 130v206M222 338h44M226 132h36" stroke="#9fb2bd" stroke-width="6" stroke-linecap="round" />
    <path d="M230 168q4 60 60 84" fill="none" stroke="#8fd0e0" stroke-width="3" />
    <Prop art={art} at={[230, 152]} size={40} />
  </g>
);

const XRay = ({ swallowed }: { swallowed?: PropName }) => (
  <g>
    <Prop art="x-ray" at={[560, 84]} size={84} />
    {swallowed && <Prop art={swallowed} at={[560, 100]} size={34} />}
  </g>
);

const Pillow = () => (
  <g>
    <path d="M288 160v180" stroke="#8fa6b2" stroke-width="10" stroke-linecap="round" />
    <rect x="294" y="166" width="96" height="92" rx="22" fill="#fff" />
  </g>
);

const Bed = () => (
  <g>
    <path d="M520 226v114" stroke="#8fa6b2" stroke-width="10" stroke-linecap="round" />
    <rect x="284" y="252" width="242" height="74" rx="8" fill="#dfe9ee" />
    <rect x="284" y="296" width="242" height="30" rx="8" fill="#b9cbd4" />
  </g>
);

const Bench = () => (
  <g fill="#c98d58">
    <path d="M358 406v20h10v-20zM470 406v20h10v-20z" />
    <rect x="346" y="400" width="146" height="10" rx="4" fill="#e0ab72" />
  </g>
);

const Blanket = ({ feet }: { feet?: PropName }) => (
  <g>
    {feet && <Prop art={feet} at={[506, 236]} size={44} />}
    <path d="M330 266q20-34 80-30t106 8q14 8 12 44H328z" fill="#7cc4b0" />
    <path d="M330 266q20-34 80-30l-8 52h-74z" fill="#9ad7c5" />
    <path d="M372 240v48M420 236v52M468 240v48" stroke="#6ab39f" stroke-width="4" />
  </g>
);

export const place: Place = {
  pieces: [
    <Room place="ward" width={696} height={436} horizon={0.7} />,
    <Prop art="window-day" at={[120, 108]} size={[130, 156]} />,
    <WindowLight at={[120, 316]} width={130} height={100} />,
    thing(
      'at the window',
      { art: 'bird', at: [92, 160], size: 36 },
      { art: 'owl' },
      joke({ art: 'giraffe', size: 54 }),
      joke({ art: 'ghost', size: 48 }),
    ),
    words(
      'advice',
      text => <Board at={[414, 70]} size={[150, 66]} text={text} letters={28} edge="#7fb7a4" />,
      '多喝热水',
      '多喝奶茶',
      '多喝可乐',
      '病好再来',
      '医生也病',
      '少喝热水',
      '多喝热汤',
    ),
    either(
      'x-ray',
      <XRay />,
      joke(<XRay swallowed="mobile-phone" />),
      joke(<XRay swallowed="fish" />),
      joke(<XRay swallowed="key" />),
      joke(<XRay swallowed="duck" />),
    ),
    thing('clock', { art: 'twelve-oclock', at: [284, 66], size: 52 }, ...jokes('cookie', 'cyclone')),
    <Pillow />,
    somebody(
      'patient',
      { look: 'patient', does: ['hips', 'sad'], height: 162, at: [350, 322] },
      { does: ['hips', 'laugh'] },
      joke({ look: 'zombie' }),
      joke({ look: { ...looks.patient, hat: 'crown', moustache: 'twirl' } }),
      joke({ look: disguised('pig', looks.patient) }),
      joke({ look: { ...looks.patient, charm: true } }),
      { look: { ...looks.patient, glasses: 'round' } },
    ),
    <Bed />,
    either(
      'feet',
      <Blanket feet="socks" />,
      joke(<Blanket feet="ice-skate" />),
      joke(<Blanket feet="cat-face" />),
      joke(<Blanket feet="fish" />),
      <Blanket />,
    ),
    either(
      'drip',
      <Drip art="droplet" />,
      joke(<Drip art="steaming-bowl" />),
      joke(<Drip art="bubble-tea" />),
      joke(<Drip art="tropical-fish" />),
      joke(<Drip art="beer-mug" />),
    ),
    somebody(
      'nurse',
      { look: 'nurse', does: ['hips', 'glad'], height: 190, at: [180, 392] },
      { does: ['coverMouth'] },
      joke({ look: { ...looks.nurse, hat: 'chef' } }),
      joke({ look: disguised('cow', looks.nurse) }),
      joke({ holds: { art: 'plunger', size: 20 } }),
      joke({ look: { ...looks.nurse, moustache: 'twirl' } }),
    ),
    somebody(
      'doctor',
      { look: 'doctor', does: ['think'], height: 200, at: [586, 386], facing: 'left' },
      { does: ['dizzy'] },
      joke({ look: disguised('wolf', looks.doctor) }),
      joke({ look: { ...looks.doctor, clothes: 'pyjamas', colour: '#8fb8e8' } }),
      joke({ holds: { art: 'carpentry-saw', hand: 'left', size: 22 } }),
      joke({ look: { ...looks.doctor, glasses: 'dark' } }),
    ),
    <Bench />,
    goods(
      'fruit',
      { art: 'red-apple', at: [374, 386], size: 34, step: 30, count: 4 },
      { 2: 'bomb' },
      { 0: 'tomato' },
      { 1: null },
      { 3: 'cherries' },
      { 1: 'basketball' },
    ),
    thing('cat', { art: 'cat', stands: [308, 390], size: 46 }, { art: 'hedgehog' }, ...jokes('penguin', 'octopus')),
    thing('wheels', { art: 'motorized-wheelchair', stands: [64, 410], size: 84 }, ...jokes('racing-car', 'sled')),
    thing(
      'flowers',
      { art: 'bouquet', stands: [524, 412], size: 56 },
      { art: 'wilted-flower' },
      ...jokes('broccoli', 'poultry-leg'),
    ),
    thing(
      'on the floor',
      { art: 'syringe', at: [262, 412], size: 38 },
      { art: 'thermometer' },
      ...jokes('hot-dog', 'carpentry-saw'),
    ),
    thing(
      'bag',
      { art: 'handbag', stands: [660, 412], size: 50 },
      { art: 'shopping-bags' },
      ...jokes('watermelon', 'rooster'),
    ),
  ],
};

export default partsOf(place);
