/** The bus is late, and it rains cats and dogs. */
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

const Street = () => (
  <g>
    <defs>
      <linearGradient id="air" x2="0" y2="1">
        <stop stop-color="#5a6b82" />
        <stop offset="1" stop-color="#a9b9c4" />
      </linearGradient>
    </defs>
    <rect width="696" height="436" fill="url(#air)" />
    {[
      [0, 90, 90],
      [96, 50, 110],
      [212, 110, 80],
      [300, 70, 120],
      [428, 30, 90],
      [524, 96, 100],
      [630, 60, 80],
    ].map(([x, y, width], i) => (
      <g>
        <rect x={x} y={y} width={width} height={260 - y!} fill={i % 2 ? '#7488a0' : '#67798f'} />
        {Array.from({ length: 6 }, (_, n) => (
          <rect
            x={x! + 14 + (n % 3) * 26}
            y={y! + 20 + Math.floor(n / 3) * 40}
            width="12"
            height="18"
            fill={(n + i) % 3 ? '#8fa2b5' : '#ffdf8a'}
          />
        ))}
      </g>
    ))}
    <rect y="256" width="696" height="70" fill="#8d97a3" />
    <rect y="322" width="696" height="10" fill="#c2cad2" />
    <rect y="332" width="696" height="104" fill="#4d5866" />
    <path d="M0 388h696" stroke="#dfe6ea" stroke-width="7" stroke-dasharray="60 44" />
    {[
      [110, 362, 60],
      [402, 414, 76],
      [610, 356, 50],
    ].map(([x, y, radius]) => (
      <g>
        <ellipse cx={x} cy={y} rx={radius} ry="10" fill="#7d93a8" />
        <ellipse cx={x! - 8} cy={y! - 2} rx={radius! * 0.5} ry="4" fill="#b9cbd8" />
      </g>
    ))}
  </g>
);

const Shelter = () => (
  <g>
    <Shadow at={[210, 316]} radius={170} opacity={0.4} />
    <path d="M54 130v184M366 130v184" stroke="#2f6f7a" stroke-width="12" />
    <rect x="60" y="146" width="300" height="140" fill="#d5ecf0" opacity=".5" />
    <path d="M110 146L70 286M330 146l-40 140" stroke="#fff" stroke-width="8" opacity=".4" />
    <path d="M30 130q180-44 360 0v14H30z" fill="#3b93a0" />
    <rect x="96" y="262" width="232" height="12" rx="5" fill="#c98d58" />
    <path d="M116 274v38M308 274v38" stroke="#2f6f7a" stroke-width="8" />
  </g>
);

const Bus = ({ colour = '#e0524a', nose }: { colour?: string; nose?: PropName }) => (
  <g transform="translate(560 0)">
    <Shadow at={[10, 352]} radius={140} opacity={0.5} />
    <path d="M-124 166q0-30 30-30H160v208H-124z" fill={colour} />
    <rect x="-108" y="170" width="76" height="70" rx="10" fill="#cfeaf2" />
    <rect x="-18" y="170" width="70" height="70" rx="8" fill="#cfeaf2" />
    <rect x="66" y="170" width="80" height="70" rx="8" fill="#cfeaf2" />
    <path d="M-124 270H160" stroke="#fff4dc" stroke-width="10" />
    <circle cx="-60" cy="340" r="28" fill="#2a3038" />
    <circle cx="-60" cy="340" r="12" fill="#aab6c0" />
    <circle cx="96" cy="340" r="28" fill="#2a3038" />
    <circle cx="96" cy="340" r="12" fill="#aab6c0" />
    <circle cx="-112" cy="300" r="12" fill="#fff3a8" />
    {nose && <Prop art={nose} at={[-70, 206]} size={58} />}
  </g>
);

const Rain = () => (
  <path
    d={Array.from({ length: 70 }, (_, i) => `M${(i * 0.618 * 720) % 720} ${(i * 0.414 * 436) % 436}l-7 24`).join('')}
    stroke="#e6f3fa"
    stroke-width="3"
    stroke-linecap="round"
    opacity=".55"
  />
);

export const place: Place = {
  pieces: [
    <Street />,
    thing(
      'cloud',
      { art: 'cloud-with-lightning', at: [244, 46], size: 72 },
      ...jokes('shower', 'ewe', 'flying-saucer'),
    ),
    thing('on the roof', { art: 'black-bird', at: [366, 52], size: 38 }, { art: 'bat' }, ...jokes('goat', 'gorilla')),
    <Shelter />,
    thing('shelterer', { art: 'dove', at: [92, 98], size: 42 }, { art: 'frog', size: 46 }, ...jokes('fish', 'penguin')),
    words(
      'timetable',
      text => <Board at={[210, 180]} size={[130, 62]} text={text} letters={25} edge="#2f6f7a" />,
      '下一班\n五分钟',
      '下一班\n五年后',
      '下一班\n不来了',
      '下一班\n刚走',
      '下一班\n靠划船',
      '下一班\n五分熟',
    ),
    either('bus', <Bus />, joke(<Bus nose="cow" />), joke(<Bus nose="octopus" />), joke(<Bus nose="sleeping-face" />)),
    words(
      'on the bus',
      (text: string) => (
        <text x="588" y="304" font-size="27" text-anchor="middle" fill="#fff4dc">
          {text}
        </text>
      ),
      '城市公交',
      '城市公鸡',
      '城市划船',
      '城市睡觉',
    ),
    either(
      'passenger',
      null,
      joke(<Prop art="fish" at={[577, 208]} size={44} />),
      joke(<Prop art="skull" at={[577, 208]} size={42} />),
      joke(<Prop art="cactus" at={[577, 208]} size={44} />),
    ),
    words(
      'line',
      text => (
        <Board at={[620, 152]} size={[110, 26]} text={text} letters={20} colour="#20283a" ink="#ffb65a" corner={4} />
      ),
      '1路 学校',
      '1路 月球',
      '1路 迷路',
      '1路 龙宫',
      '1路 走路',
    ),
    somebody(
      'sitting lady',
      { look: 'auntie', does: ['sit', 'cross'], height: 160, at: [134, 318] },
      { does: ['sit', 'sneeze'] },
      joke({ look: disguised('goat', looks.auntie) }),
      joke({ look: 'bather' }),
      joke({ look: { ...looks.auntie, moustache: 'twirl' } }),
      { look: { ...looks.auntie, glasses: 'dark' } },
      joke({ look: { ...looks.auntie, hat: 'headphones' } }),
    ),
    thing('fishing', { art: 'shopping-bags', stands: [190, 264], size: 44 }, ...jokes('chicken', 'fishing-pole')),
    somebody(
      'umbrella man',
      {
        look: 'clerk',
        does: ['idle', 'gloomy'],
        height: 182,
        at: [276, 336],
        holds: { art: 'closed-umbrella', size: 40, at: [2, 4] },
      },
      joke({ holds: { art: 'leafy-green', size: 34, at: [2, 18] } }),
      joke({ holds: { art: 'baguette-bread', size: 40, at: [2, 10] } }),
      joke({ look: disguised('crocodile', looks.clerk) }),
      joke({ holds: { art: 'toothbrush', size: 40, at: [2, 6] } }),
      { look: { ...looks.clerk, glasses: 'dark' } },
      joke({ look: { ...looks.clerk, trousers: undefined } }),
    ),
    somebody(
      'schoolboy',
      { look: 'child', does: ['jump', 'happy'], height: 120, at: [400, 424] },
      { does: ['cry'] },
      joke({ look: disguised('dog', looks.child) }),
      joke({ look: { ...looks.child, clothes: 'towel', colour: '#fff', trousers: undefined } }),
      joke({ look: { ...looks.child, beard: 'full' } }),
      { look: { ...looks.child, glasses: 'round' } },
    ),
    goods(
      'ducklings',
      { art: 'baby-chick', at: [100, 346], size: 30, step: 32, count: 4 },
      { 2: 'pool-8-ball' },
      { 3: 'crocodile' },
      { 1: null },
      { 0: 'lemon' },
      { 1: 'pineapple' },
    ),
    thing('mother', { art: 'duck', stands: [56, 366], size: 54 }, ...jokes('hippopotamus', 'bathtub', 'rooster')),
    thing('wet dog', { art: 'dog', stands: [244, 422], size: 58 }, { art: 'poodle' }, ...jokes('shark', 'pig')),
    thing(
      'lost',
      { art: 'closed-umbrella', stands: [320, 420], size: 50 },
      ...jokes('baguette-bread', 'canoe', 'flamingo'),
    ),
    thing(
      'in the puddle',
      { art: 'fish', at: [606, 400], size: 46 },
      { art: 'running-shoe' },
      ...jokes('sailboat', 'spouting-whale'),
    ),
    thing(
      'hydrant',
      { art: 'traffic-cone', stands: [492, 420], size: 50 },
      ...jokes('penguin', 'shaved-ice', 'christmas-tree'),
    ),
    <Rain />,
  ],
  light: <Glow at={[210, 230]} radius={170} colour="#ffe2a0" strength={0.3} />,
};

export default partsOf(place);
