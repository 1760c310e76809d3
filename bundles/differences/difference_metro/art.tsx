/** The last metro, and who takes it. */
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

const Carriage = () => (
  <g>
    <defs>
      <linearGradient id="wall" x2="0" y2="1">
        <stop stop-color="#eef4f6" />
        <stop offset="1" stop-color="#c9d8de" />
      </linearGradient>
    </defs>
    <rect width="696" height="436" fill="url(#wall)" />
    <rect width="696" height="34" fill="#8fa7b3" />
    <rect y="34" width="696" height="8" fill="#f7fbfc" />
    {[70, 540].map(x => (
      <rect x={x} y="10" width="110" height="12" rx="6" fill="#fffbe2" />
    ))}
    {[24, 258, 492].map(x => (
      <g transform={`translate(${x} 90)`}>
        <rect width="180" height="122" rx="18" fill="#7f97a3" />
        <rect x="8" y="8" width="164" height="106" rx="12" fill="#1d2740" />
        <path d="M8 44h164M8 88h164" stroke="#2c3960" stroke-width="5" />
        <path d="M20 14h40L28 108H12V28z" fill="#fff" opacity=".09" />
      </g>
    ))}
    <rect y="336" width="696" height="100" fill="#7c8791" />
    <path d="M0 372h696" stroke="#ffd04d" stroke-width="8" stroke-dasharray="34 16" />
    <path d="M0 336h696" stroke="#5f6a74" stroke-width="6" />
  </g>
);

const Seats = () => (
  <g>
    {[0, 1, 2, 3, 4, 5, 6, 7, 8].map(i => (
      <g transform={`translate(${10 + i * 76} 0)`}>
        <rect y="226" width="70" height="66" rx="16" fill={i % 4 === 3 ? '#f0a23a' : '#2f9fb0'} />
        <rect y="280" width="70" height="26" rx="10" fill={i % 4 === 3 ? '#d98a26' : '#23808f'} />
      </g>
    ))}
    <rect y="306" width="696" height="30" fill="#a9bac2" />
  </g>
);

const Rail = () => (
  <g>
    <path d="M0 58h696" stroke="#f4c13c" stroke-width="8" />
    <path d="M236 58v320M474 58v320" stroke="#f4c13c" stroke-width="8" />
    {[60, 130, 300, 370, 540, 630].map(x => (
      <g>
        <path d={`M${x} 58v26`} stroke="#5f6a74" stroke-width="5" />
        <circle cx={x} cy="96" r="11" fill="none" stroke="#f7fbfc" stroke-width="6" />
      </g>
    ))}
  </g>
);

const Outside = ({ art }: { art: PropName }) => <Prop art={art} at={[584, 150]} size={72} />;

export const place: Place = {
  pieces: [
    <Carriage />,
    either(
      'in the tunnel',
      null,
      joke(<Outside art="ghost" />),
      joke(<Outside art="whale" />),
      joke(<Outside art="eyes" />),
    ),
    words(
      'next stop',
      text => (
        <Board at={[348, 22]} size={[196, 34]} text={text} letters={21} colour="#20283a" ink="#ff9d4a" corner={4} />
      ),
      '下一站：回家',
      '下一站：火星',
      '下一站：加班',
      '下一站：忘了',
      '下一站：被窝',
      '下一站：下班',
    ),
    words(
      'advertisement',
      text => <Board at={[114, 150]} size={[112, 76]} text={text} letters={27} colour="#ffe27a" ink="#c8423a" />,
      '瘦身\n三天见效',
      '增肥\n三天见效',
      '瘦身\n三天失效',
      '瘦身\n少吃点',
      '瘦身\n三天放弃',
    ),

    words(
      'request',
      text => <Board at={[348, 146]} size={[112, 38]} text={text} letters={25} ink="#23808f" />,
      '请勿打鼾',
      '请勿倒立',
      '请勿下蛋',
      '请让座位',
    ),
    <Seats />,
    words(
      'seat',
      text => <Board at={[653, 252]} size={[58, 34]} text={text} letters={25} ink="#23808f" />,
      '有人',
      '有鬼',
      '有熊',
      '有屁',
    ),
    <Rail />,
    somebody(
      'sleeper',
      { look: 'boss', does: ['sit', 'doze'], height: 186, at: [352, 356] },
      { does: ['sit', 'laugh'] },
      joke({ look: 'landlord' }),
      joke({ look: disguised('pig', looks.boss) }),
      joke({ look: { ...looks.boss, charm: true } }),
      { look: { ...looks.boss, moustache: undefined } },
      joke({ look: { ...looks.boss, hat: 'bobble' } }),
    ),
    somebody(
      'reader',
      { look: 'student', does: ['sit', 'read'], height: 172, at: [424, 354] },
      { does: ['sit', 'cry'] },
      joke({ look: 'ghost' }),
      joke({ look: disguised('mouse', looks.student) }),
      joke({ does: ['sit', 'read', { holds: { art: 'pizza', size: 19, at: [-2, 2] } }] }),
      joke({ look: { ...looks.student, moustache: 'twirl' } }),
      { look: { ...looks.student, glasses: 'round' } },
    ),
    either(
      'strap',
      null,
      joke(<Prop art="doughnut" at={[540, 98]} size={34} />),
      joke(<Prop art="pretzel" at={[540, 98]} size={36} />),
      joke(<Prop art="briefs" at={[540, 100]} size={36} />),
    ),
    thing(
      'seat mate',
      { art: 'backpack', at: [288, 268], size: 54 },
      { art: 'teddy-bear' },
      ...jokes('cactus', 'toilet'),
    ),
    thing('on the left seat', { art: 'poodle', at: [46, 262], size: 64 }, { art: 'dog' }, ...jokes('llama', 'sloth')),
    goods(
      'bags',
      { art: 'shopping-bags', at: [96, 272], size: 42, step: 38, count: 3 },
      { 1: 'roll-of-paper' },
      { 0: 'bomb' },
      { 1: null },
    ),
    somebody(
      'strap hanger',
      { look: 'clerk', does: ['playPhone'], height: 214, at: [182, 420] },
      { does: ['yawn'] },
      joke({ look: disguised('monkey', looks.clerk) }),
      joke({ look: { ...looks.clerk, clothes: 'towel', colour: '#fff', trousers: undefined, hat: 'headphones' } }),
      joke({ does: ['playPhone', { holds: { art: 'banana', size: 13, at: [-1, 3] } }] }),
      { look: { ...looks.clerk, glasses: 'dark' } },
      joke({ look: { ...looks.clerk, trousers: undefined } }),
    ),
    thing(
      'commuter',
      { art: 'guide-dog', stands: [270, 416], size: 92 },
      ...jokes('penguin', 'motor-scooter', 'locomotive'),
    ),
    somebody(
      'granny',
      { look: 'oldWoman', does: ['hips', 'cross'], height: 178, at: [540, 410] },
      { does: ['hips', 'loving'] },
      joke({ does: ['dance'] }),
      joke({ look: { ...looks.oldWoman, glasses: 'dark', hairColour: '#b06be0' } }),
      joke({ holds: { art: 'boxing-glove', size: 20 } }),
      joke({ look: { ...looks.oldWoman, moustache: 'twirl' } }),
      { look: { ...looks.oldWoman, glasses: 'round' } },
    ),
    thing(
      'shopping',
      { art: 'leafy-green', stands: [604, 414], size: 54 },
      { art: 'bouquet' },
      ...jokes('rooster', 'shark'),
    ),
    thing('lost', { art: 'mobile-phone', at: [390, 412], size: 34 }, { art: 'key' }, ...jokes('fish', 'tooth')),
    thing('case', { art: 'luggage', stands: [660, 410], size: 70 }, ...jokes('turtle', 'coffin', 'snail')),
    thing(
      'at the pole',
      { art: 'umbrella', stands: [476, 404], size: 56 },
      ...jokes('fishing-pole', 'flamingo', 'parrot'),
    ),
  ],
};

export default partsOf(place);
