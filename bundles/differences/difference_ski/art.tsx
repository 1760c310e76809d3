/** First snow, and everybody wants down. */
import { looks, Prop, type PropName } from '#art';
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

const Mountain = () => (
  <g>
    <defs>
      <linearGradient id="air" x2="0" y2="1">
        <stop stop-color="#5aa7e6" />
        <stop offset="1" stop-color="#e8f6ff" />
      </linearGradient>
      <linearGradient id="snow" x2="0" y2="1">
        <stop stop-color="#ffffff" />
        <stop offset="1" stop-color="#d5e9f8" />
      </linearGradient>
    </defs>
    <rect width="696" height="436" fill="url(#air)" />
    <path d="M-20 260L110 70l60 80 70-110 130 190 60-70 110 130z" fill="#a9c6e2" />
    <path d="M110 70l60 80-26-6-20 20-30-20zM240 40l56 84-32-10-22 24-30-26-22 10z" fill="#fff" />
    <path d="M0 190Q170 200 340 300T696 380V436H0z" fill="url(#snow)" />
    <path d="M60 206Q250 232 400 330T696 402" fill="none" stroke="#bcd8ee" stroke-width="5" />
    <path d="M40 212Q220 240 370 340T650 410" fill="none" stroke="#bcd8ee" stroke-width="5" />
  </g>
);

const Firs = () => (
  <g>
    {[
      [40, 190, 60],
      [86, 196, 76],
      [452, 320, 62],
      [540, 346, 84],
      [668, 372, 70],
    ].map(([x, y, size]) => (
      <Prop art="evergreen-tree" stands={[x!, y!]} size={size} />
    ))}
  </g>
);

const Lift = ({ rider }: { rider?: PropName }) => (
  <g>
    <path d="M546 86v58M520 146h54" stroke="#39506b" stroke-width="6" />
    <path d="M520 176h54v-30" stroke="#39506b" stroke-width="6" fill="none" />
    {rider && <Prop art={rider} at={[546, 144]} size={60} />}
    <path d="M516 176h62" stroke="#e0524a" stroke-width="9" stroke-linecap="round" />
  </g>
);

const Rope = () => (
  <g>
    <path d="M300 30L700 118" stroke="#39506b" stroke-width="4" />
    <path d="M652 100v270" stroke="#5a6f88" stroke-width="12" />
    <path d="M630 104h44" stroke="#5a6f88" stroke-width="9" />
  </g>
);

const Flag = ({ x, y, colour }: { x: number; y: number; colour: string }) => (
  <g transform={`translate(${x} ${y})`}>
    <path d="M0 0v-54" stroke="#5b4a58" stroke-width="5" />
    <path d="M2-54l34 11-34 12z" fill={colour} />
  </g>
);

export const place: Place = {
  pieces: [
    <Mountain />,
    thing(
      'sun',
      { art: 'sun-with-face', at: [420, 56], size: 64 },
      { art: 'snowflake' },
      ...jokes('fried-shrimp', 'cooking'),
    ),
    thing(
      'on the peak',
      { art: 'triangular-flag', at: [118, 52], size: 44 },
      { art: 'goat' },
      ...jokes('toilet', 'cherries'),
    ),
    thing(
      'in the air',
      { art: 'eagle', at: [340, 130], size: 54 },
      { art: 'bat' },
      ...jokes('penguin', 'flying-saucer'),
    ),
    <Rope />,
    either(
      'on the lift',
      <Lift rider="tiger" />,
      joke(<Lift rider="pig" />),
      joke(<Lift rider="couch-and-lamp" />),
      joke(<Lift rider="rooster" />),
      <Lift />,
    ),
    words(
      'fare',
      text => <Board at={[640, 150]} size={[100, 36]} text={text} letters={23} edge="#39506b" />,
      '上山十元',
      '上山免费',
      '下山靠滚',
      '上山靠爬',
    ),
    <Firs />,
    either(
      'on the fir',
      null,
      joke(<Prop art="briefs" at={[452, 294]} size={32} />),
      joke(<Prop art="light-bulb" at={[452, 294]} size={32} />),
      joke(<Prop art="fish" at={[452, 294]} size={32} />),
    ),
    words(
      'sign',
      text => (
        <g>
          <path d="M160 220v54" stroke="#7a4b31" stroke-width="8" />
          <Board at={[160, 202]} size={[96, 44]} text={text} letters={24} colour="#3f78c8" ink="#fff" turn={-3} />
        </g>
      ),
      '小心摔跤',
      '小心教练',
      '欢迎摔跤',
      '刹车坏了',
      '雪是借的',
      '小心雪人',
      '小心感冒',
    ),
    either('left gate', <Flag x={254} y={298} colour="#e0524a" />, <Flag x={254} y={298} colour="#8d5fd0" />),
    somebody(
      'skier',
      { look: 'tenant', does: ['squat', 'happy'], height: 150, at: [330, 356], holds: 'skis' },
      { does: ['scream'] },
      joke({ look: disguised('dog', looks.tenant) }),
      joke({ look: { ...looks.tenant, clothes: 'towel', colour: '#fff', trousers: undefined } }),
      joke({ holds: { art: 'baguette-bread', size: 28 } }),
      joke({ holds: { art: 'spoon', size: 30 } }),
      { look: { ...looks.tenant, glasses: 'dark' } },
    ),
    thing('snowman', { art: 'snowman', stands: [420, 400], size: 86 }, ...jokes('moai', 'ice-cream')),
    thing('racer', { art: 'skier', at: [240, 212], size: 60 }, { art: 'snowboarder' }, ...jokes('bathtub', 'snail')),
    somebody(
      'teacher',
      { look: 'teacher', does: ['point', 'serious'], height: 164, at: [74, 380] },
      { does: ['shiver'] },
      joke({ look: { ...looks.teacher, hat: 'bobble', glasses: 'dark' } }),
      joke({ look: disguised('goat', looks.teacher) }),
      joke({ look: { ...looks.teacher, moustache: 'twirl' } }),
      { look: { ...looks.teacher, glasses: 'dark' } },
      joke({ holds: { art: 'fishing-pole', size: 34, at: [4, 10] } }),
    ),
    goods(
      'school',
      { art: 'penguin', at: [150, 372], size: 44, step: 38, count: 4 },
      { 2: 'rooster' },
      { 3: 'baby' },
      { 1: null },
      { 0: 'nesting-dolls' },
      { 2: 'duck' },
    ),
    somebody(
      'child',
      { look: 'child', does: 'cheer', height: 112, at: [510, 416] },
      { does: 'cry' },
      joke({ look: { ...looks.child, clothes: 'towel', colour: '#fff', trousers: undefined } }),
      joke({ look: disguised('monkey', looks.child) }),
      joke({ look: { ...looks.child, hat: 'crown' } }),
      { look: { ...looks.child, glasses: 'round' } },
      joke({ look: { ...looks.child, beard: 'full' } }),
    ),
    thing('hot', { art: 'hot-beverage', at: [352, 412], size: 38 }, ...jokes('shaved-ice', 'fire')),
    thing('in the snow', { art: 'deer', stands: [602, 424], size: 72 }, ...jokes('camel', 'flamingo', 'palm-tree')),
    thing('hole', { art: 'seal', stands: [40, 426], size: 46 }, ...jokes('shark', 'lobster')),
  ],
};

export default partsOf(place);
