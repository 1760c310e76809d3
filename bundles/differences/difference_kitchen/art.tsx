/** A kitchen at midnight, and somebody who is not asleep. */
import { Glow, looks, Prop, type PropName, Room, WindowLight } from '#art';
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

/** Something lives behind its doors. */
const Cupboard = ({ lodger }: { lodger?: PropName }) => (
  <g>
    <Prop art="wall-cabinet" at={[128, 92]} size={[190, 110]} />
    {lodger && <rect x="102" y="58" width="54" height="64" rx="5" fill="#3b2a24" />}
    {lodger && <Prop art={lodger} at={[129, 96]} size={42} />}
  </g>
);

const Note = (text: string) => (
  <g transform="translate(580 208) rotate(-4)">
    <rect x="-26" y="-22" width="52" height="48" rx="3" fill="#ffe98a" />
    <circle cy="-17" r="5" fill="#ee5f5b" />
    <text y="12" text-anchor="middle" font-size="21" fill="#5b3a29">
      {text}
    </text>
  </g>
);

const Window = ({ guest }: { guest?: PropName }) => (
  <g>
    <Prop art="window-night" at={[348, 110]} size={[150, 140]} />
    {guest && <Prop art={guest} at={[348, 140]} size={54} />}
  </g>
);

export const place: Place = {
  pieces: [
    <Room place="kitchen" night width={696} height={436} horizon={0.66} />,
    <WindowLight at={[348, 300]} width={150} height={110} colour="#cfe0ff" />,
    either(
      'window',
      <Window />,
      joke(<Window guest="owl" />),
      joke(<Window guest="alien" />),
      joke(<Window guest="pig-face" />),
    ),
    words(
      'weight',
      text => <Board at={[470, 112]} size={[80, 42]} text={text} letters={24} edge="#8fb8c8" />,
      '八十斤',
      '八百斤',
      '八十吨',
      '不敢称',
    ),
    either(
      'cupboard',
      <Cupboard />,
      joke(<Cupboard lodger="eyes" />),
      joke(<Cupboard lodger="hamster" />),
      joke(<Cupboard lodger="ghost" />),
    ),
    thing(
      'on the cupboard',
      { art: 'alarm-clock', at: [78, 32], size: 40 },
      { art: 'teapot' },
      ...jokes('bomb', 'hamster'),
    ),
    <Prop art="kitchen-counter" stands={[170, 330]} size={[300, 140]} />,
    thing('pot', { art: 'pot-of-food', at: [64, 178], size: 56 }, ...jokes('top-hat', 'octopus')),
    thing('fruit', { art: 'pineapple', at: [126, 172], size: 62 }, ...jokes('parrot', 'cactus')),
    goods(
      'eggs',
      { art: 'egg', at: [182, 190], size: 30, step: 26, count: 4 },
      { 1: 'hatching-chick' },
      { 3: 'pool-8-ball' },
      { 2: null },
      { 0: 'potato' },
      { 2: 'bomb' },
    ),
    <Prop art="fridge" stands={[590, 338]} size={[150, 250]} />,
    thing(
      'on the fridge',
      { art: 'black-cat', at: [590, 66], size: 52 },
      { art: 'cat' },
      ...jokes('penguin', 'snowman'),
    ),
    thing(
      'magnet',
      { art: 'red-heart', at: [566, 140], size: 32 },
      { art: 'strawberry' },
      joke({ art: 'broken-heart' }),
    ),
    words('note', Note, '减肥', '加餐', '别吃', '空的', '吃我', '增肥'),
    somebody(
      'thief',
      { look: 'sleeper', does: ['sneak'], height: 210, at: [430, 392], holds: 'chocolate-bar' },
      { does: ['startled'] },
      joke({ holds: 'broccoli' }),
      joke({ look: disguised('cat', looks.sleeper), holds: 'fish' }),
      joke({ holds: 'toothbrush' }),
      joke({ look: { ...looks.sleeper, belly: 'round' } }),
      { look: { ...looks.sleeper, glasses: 'dark' } },
    ),
    somebody(
      'witness',
      { look: 'littleGirl', does: ['hips', 'suspicious'], height: 140, at: [296, 412] },
      { does: ['coverEyes'] },
      joke({ look: { ...looks.littleGirl, hat: 'police', glasses: 'dark' } }),
      joke({ look: disguised('mouse', looks.littleGirl) }),
      joke({ look: { ...looks.littleGirl, moustache: 'twirl' } }),
      joke({ holds: { art: 'fork-and-knife', size: 22 } }),
      { holds: { art: 'magnifying-glass-tilted-left', size: 22 } },
    ),
    thing(
      'at the hole',
      { art: 'mouse', stands: [60, 404], size: 50 },
      { art: 'cheese-wedge' },
      ...jokes('racing-car', 'elephant'),
    ),
    thing('on the rug', { art: 'dog', stands: [180, 414], size: 64 }, { art: 'poodle' }, ...jokes('pig', 'tiger')),
    thing('slipper', { art: 'slippers', stands: [520, 416], size: 60 }, ...jokes('turtle', 'ice-skate')),
    thing(
      'bin',
      { art: 'wastebasket', stands: [646, 410], size: 58 },
      { art: 'fire-extinguisher' },
      ...jokes('snowman', 'goal-net'),
    ),
  ],
  light: <Glow at={[348, 250]} radius={260} colour="#9db8ff" strength={0.26} />,
};

export default partsOf(place);
