/** Eleven at night, and the boss said it would not take long. */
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
  somebody,
  thing,
  words,
} from '#art/differences';

const City = () => (
  <g>
    <defs>
      <linearGradient id="air" x2="0" y2="1">
        <stop stop-color="#151a3c" />
        <stop offset="1" stop-color="#5a3f78" />
      </linearGradient>
    </defs>
    <rect width="696" height="250" fill="url(#air)" />
    {[
      [10, 110, 80],
      [96, 60, 70],
      [172, 130, 60],
      [240, 84, 90],
      [340, 40, 64],
      [410, 120, 80],
      [498, 76, 70],
      [576, 104, 110],
    ].map(([x, top, width], i) => (
      <g>
        <rect x={x} y={top} width={width} height={250 - top!} fill={i % 2 ? '#232a58' : '#2c3468'} />
        {Array.from({ length: 12 }, (_, n) =>
          (n * 5 + i) % 3 ? (
            <rect
              x={x! + 8 + (n % 4) * 15}
              y={top! + 12 + Math.floor(n / 4) * 24}
              width="8"
              height="12"
              fill="#ffd873"
            />
          ) : null,
        )}
      </g>
    ))}
    <path d="M0 6h696M174 0v250M348 0v250M522 0v250" stroke="#3a4268" stroke-width="12" />
    <rect y="236" width="696" height="70" fill="#3f4774" />
    <rect y="230" width="696" height="12" fill="#5a6496" />
    <rect y="306" width="696" height="130" fill="#2b3158" />
    <path d="M0 350h696M0 400h696M140 306L90 436M348 306v130M556 306l50 130" stroke="#363e6c" stroke-width="4" />
  </g>
);

const Desk = ({ x }: { x: number }) => (
  <g>
    <path d={`M${x - 74} 300v96M${x + 74} 300v96`} stroke="#7f89b5" stroke-width="8" />
    <rect x={x - 90} y="290" width="180" height="14" rx="5" fill="#dfe4f5" />
    <rect x={x - 70} y="304" width="140" height="44" fill="#a9b3d8" />
  </g>
);

const Screen = ({ x, shows }: { x: number; shows: PropName }) => (
  <g>
    <rect x={x - 5} y="268" width="10" height="20" fill="#aab4d8" />
    <rect x={x - 24} y="284" width="48" height="6" rx="3" fill="#aab4d8" />
    <rect x={x - 46} y="204" width="92" height="68" rx="7" fill="#1b2040" />
    <rect x={x - 40} y="210" width="80" height="56" rx="3" fill="#9df0e0" />
    <Prop art={shows} at={[x, 238]} size={46} />
  </g>
);

export const place: Place = {
  pieces: [
    <City />,
    thing(
      'moon',
      { art: 'crescent-moon', at: [292, 42], size: 46 },
      { art: 'full-moon' },
      ...jokes('croissant', 'flying-saucer'),
    ),
    either(
      'across the street',
      null,
      joke(<Prop art="eyes" at={[372, 66]} size={38} />),
      joke(<Prop art="sleeping-face" at={[372, 66]} size={36} />),
    ),
    thing('outside', { art: 'bat', at: [120, 40], size: 40 }, { art: 'goose' }, ...jokes('superhero', 'pig')),
    thing('window cleaner', { art: 'owl', at: [458, 92], size: 46 }, { art: 'cat' }, ...jokes('gorilla', 't-rex')),
    words(
      'plan',
      text => (
        <Board
          at={[606, 110]}
          size={[144, 96]}
          text={text}
          letters={27}
          colour="#fdfdf8"
          ink="#d0413a"
          edge="#aab4d8"
        />
      ),
      '今日目标\n早点下班',
      '今日目标\n明天下班',
      '今日目标\n活着',
      '今日目标\n假装很忙',
      '今日目标\n换个老板',
      '今日目标\n早点摊',
    ),
    somebody(
      'typist',
      { look: 'intern', does: ['type', 'out'], height: 176, at: [214, 376] },
      { does: ['cry'] },
      joke({ look: 'zombie' }),
      joke({ look: disguised('monkey', looks.intern) }),
      joke({ look: { ...looks.intern, charm: true } }),
      { look: { ...looks.intern, glasses: 'dark' } },
      joke({ look: { ...looks.intern, hat: 'bow' } }),
    ),
    somebody(
      'sleeper',
      { look: 'clerk', does: ['doze'], height: 176, at: [452, 376] },
      { does: ['scream'] },
      joke({ look: { ...looks.clerk, clothes: 'pyjamas', hat: 'bobble' } }),
      joke({ look: disguised('pig', looks.clerk) }),
      joke({ look: { ...looks.clerk, charm: true } }),
      { look: { ...looks.clerk, glasses: undefined } },
    ),
    <Desk x={170} />,
    <Desk x={420} />,
    words(
      'on the desk front',
      text => <Board at={[170, 326]} size={[84, 34]} text={text} letters={26} colour="#ffe27a" ink="#b3402e" />,
      '加油',
      '加班',
      '加盐',
      '漏油',
    ),
    either(
      'left screen',
      <Screen x={128} shows="bar-chart" />,
      joke(<Screen x={128} shows="cat-face" />),
      joke(<Screen x={128} shows="bomb" />),
      joke(<Screen x={128} shows="tropical-fish" />),
      joke(<Screen x={128} shows="sleeping-face" />),
    ),
    either(
      'right screen',
      <Screen x={374} shows="chart-decreasing" />,
      joke(<Screen x={374} shows="video-game" />),
      joke(<Screen x={374} shows="steaming-bowl" />),
      joke(<Screen x={374} shows="palm-tree" />),
      <Screen x={374} shows="chart-increasing" />,
    ),
    thing(
      'on the left desk',
      { art: 'hot-beverage', at: [240, 274], size: 36 },
      { art: 'alarm-clock' },
      ...jokes('cactus', 'wine-glass'),
    ),
    thing(
      'on the right desk',
      { art: 'takeout-box', at: [492, 272], size: 40 },
      { art: 'trophy' },
      ...jokes('frog', 'toilet'),
    ),
    thing('under the left desk', { art: 'wastebasket', stands: [140, 398], size: 50 }, ...jokes('sloth', 'basketball')),
    somebody(
      'boss',
      { look: 'boss', does: ['sitFloor', 'awkward'], height: 118, at: [408, 404] },
      { does: ['sitFloor', 'laugh'] },
      joke({ look: { ...looks.boss, clothes: 'pyjamas', colour: '#8fb8e8' } }),
      joke({ look: disguised('wolf', looks.boss) }),
      joke({ holds: { art: 'baby-bottle', size: 26 } }),
      { look: { ...looks.boss, moustache: undefined } },
      joke({ look: { ...looks.boss, hat: 'bow' } }),
    ),
    words(
      'what the boss begs for',
      text => <Board at={[408, 392]} size={[78, 30]} text={text} letters={23} colour="#d9a96a" />,
      '求加班',
      '求抱抱',
      '求放过',
      '求面条',
    ),
    somebody(
      'cleaner',
      { look: 'cleaner', does: ['mop'], height: 176, at: [612, 410] },
      { does: ['hips', 'furious'] },
      joke({ does: ['dance'] }),
      joke({ look: { ...looks.cleaner, hat: 'crown', glasses: 'dark' } }),
      joke({ does: ['mop', { holds: { art: 'toothbrush', size: 46, at: [0, -10], angle: -10 } }] }),
      joke({ look: { ...looks.cleaner, moustache: 'twirl' } }),
    ),
    thing(
      'plant',
      { art: 'potted-plant', stands: [42, 406], size: 92 },
      { art: 'cactus' },
      ...jokes('palm-tree', 'flamingo'),
    ),
    thing(
      'robot',
      { art: 'robot', stands: [250, 424], size: 54 },
      { art: 'turtle' },
      ...jokes('washing-machine', 'penguin'),
    ),
    goods(
      'paper',
      { art: 'page-facing-up', at: [306, 412], size: 30, step: 26, count: 3 },
      { 1: 'roll-of-paper' },
      { 0: 'bread' },
      { 2: null },
      { 2: 'pizza' },
    ),
    thing('bag', { art: 'briefcase', stands: [500, 424], size: 52 }, ...jokes('accordion', 'pig')),
    thing('delivery', { art: 'bubble-tea', stands: [676, 424], size: 40 }, ...jokes('beer-mug', 'penguin')),
  ],
  light: (
    <g>
      <Glow at={[128, 240]} radius={120} colour="#7df0dc" strength={0.36} />
      <Glow at={[374, 240]} radius={120} colour="#7df0dc" strength={0.36} />
    </g>
  ),
};

export default partsOf(place);
