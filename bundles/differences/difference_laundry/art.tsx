/** The laundry around the corner, open all night. */
import { darker, looks, Prop, type PropName, Shadow } from '#art';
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

const Shop = () => (
  <g>
    <rect width="696" height="436" fill="#ffe3ec" />
    {Array.from({ length: 12 }, (_, i) => (
      <circle cx={30 + i * 60} cy={i % 2 ? 22 : 40} r="9" fill="#ffc4d6" />
    ))}
    <rect y="330" width="696" height="106" fill="#8fd8cf" />
    <path d="M0 330h696" stroke="#fff" stroke-width="9" />
    {Array.from({ length: 9 }, (_, i) => (
      <path d={`M${i * 88 - 10} 334L${(i * 88 - 348) * 1.3 + 338} 436`} stroke="#76c6bc" stroke-width="4" />
    ))}
    <path d="M0 378h696" stroke="#76c6bc" stroke-width="4" />
  </g>
);

const columns = [88, 204, 320, 436];
const rows = [126, 258];

interface DrumProps {
  column: number;
  row: number;
  art?: PropName;
}

const Washer = ({ column, row }: DrumProps) => (
  <g transform={`translate(${columns[column]} ${rows[row]})`}>
    <rect x="-55" y="-64" width="110" height="128" rx="8" fill="#fdfeff" />
    <rect x="-55" y="-64" width="110" height="24" rx="8" fill="#5fa8d8" />
    <circle cx="-40" cy="-52" r="6" fill="#ffd04d" />
    <rect x="0" y="-57" width="44" height="10" rx="4" fill="#cdeafc" />
    <circle cy="12" r="46" fill="#b9c9d6" />
    <circle cy="12" r="37" fill="#2f5f86" />
  </g>
);

const Drum = ({ column, row, art }: DrumProps) => (
  <g transform={`translate(${columns[column]} ${rows[row]})`}>
    <path d="M-36 18q18-10 36 0t36 0a37 37 0 0 1-72 0z" fill="#9fdcf5" />
    {art && <Prop art={art} at={[0, 12]} size={46} />}
    <path d="M-24-6q6-16 20-19" fill="none" stroke="#fff" stroke-width="6" stroke-linecap="round" opacity=".7" />
  </g>
);

/** The last thing in it is the one that nobody washes. */
const drum = (name: string, column: number, row: number, usual: PropName, ...absurd: PropName[]) =>
  either(
    name,
    <Drum column={column} row={row} art={usual} />,
    ...absurd.map(art => joke(<Drum column={column} row={row} art={art} />)),
  );

const Counter = () => (
  <g>
    <Shadow at={[606, 384]} radius={90} />
    <rect x="524" y="270" width="164" height="112" rx="6" fill="#ff8fae" />
    <rect x="516" y="260" width="180" height="14" rx="5" fill="#fff8ea" />
    <path d="M540 288h132v76H540z" fill={darker('#ff8fae', 0.1)} />
  </g>
);

export const place: Place = {
  pieces: [
    <Shop />,
    ...rows.flatMap((_, row) => columns.map((_, column) => <Washer column={column} row={row} />)),
    drum('first drum', 0, 0, 't-shirt', 'shrimp', 'poodle'),
    drum('second drum', 1, 0, 'jeans', 'money-with-wings', 'octopus'),
    drum('third drum', 2, 0, 'dress', 'tropical-fish', 'alien'),
    drum('fourth drum', 3, 0, 'scarf', 'spaghetti', 'cat-face'),
    drum('fifth drum', 0, 1, 'socks', 'teddy-bear', 'eyes'),
    drum('sixth drum', 1, 1, 'shorts', 'soccer-ball', 'ghost'),
    drum('seventh drum', 2, 1, 'kimono', 'pizza', 'penguin'),
    drum('eighth drum', 3, 1, 'briefs', 'doughnut', 'crab'),
    words(
      'name',
      text => (
        <Board at={[262, 32]} size={[210, 46]} text={text} letters={31} colour="#5fa8d8" ink="#fff" edge="#fff" />
      ),
      '一洗就白',
      '一洗就小',
      '一洗就没',
      '一洗就破',
      '一洗就哭',
    ),
    thing(
      'on the machines',
      { art: 'squeeze-bottle', at: [60, 40], size: 44 },
      { art: 'black-cat' },
      ...jokes('honey-pot', 'wine-glass'),
    ),
    thing(
      'beside the name',
      { art: 'soap', at: [430, 44], size: 38 },
      { art: 'sponge' },
      ...jokes('cheese-wedge', 'hedgehog'),
    ),
    <path d="M520 60Q608 84 696 58" fill="none" stroke="#c98d58" stroke-width="4" />,
    goods(
      'line',
      { art: 'socks', at: [544, 88], size: 40, step: 42, count: 4 },
      { 1: 'fish' },
      { 2: 'bat' },
      { 3: null },
      { 0: 'briefs' },
      { 2: 'banana' },
    ),
    words(
      'rule',
      text => <Board at={[660, 150]} size={[60, 66]} text={text} letters={25} edge="#ff8fae" />,
      '禁止\n洗猫',
      '禁止\n洗碗',
      '禁止\n洗牌',
      '禁止\n泡面',
    ),
    somebody(
      'owner',
      { look: 'landlady', does: ['hips', 'happy'], height: 188, at: [608, 376] },
      { does: ['sneeze'] },
      joke({ look: 'ghost' }),
      joke({ look: disguised('cat', looks.landlady) }),
      joke({ look: { ...looks.landlady, moustache: 'twirl' } }),
      { look: { ...looks.landlady, glasses: 'dark' } },
      joke({ look: { ...looks.landlady, beard: 'long' } }),
    ),
    <Counter />,
    words(
      'notice',
      text => <Board at={[606, 326]} size={[124, 66]} text={text} letters={23} />,
      '概不退换\n袜子除外',
      '概不退换\n老公除外',
      '只洗袜子\n不洗脚',
      '袜子丢了\n别来问我',
      '概不退换\n内裤除外',
    ),
    thing('on the counter', { art: 'bellhop-bell', at: [552, 246], size: 34 }, ...jokes('cupcake', 'turtle')),
    somebody(
      'shrunken',
      { look: 'tenant', does: ['gasp'], height: 172, at: [152, 420] },
      { does: ['coverNose'] },
      joke({ look: { ...looks.tenant, clothes: 'towel', colour: '#fff', trousers: undefined } }),
      joke({ look: disguised('mouse', looks.tenant) }),
      joke({ look: { ...looks.tenant, trousers: undefined } }),
      { look: { ...looks.tenant, glasses: 'round' } },
      joke({ look: { ...looks.tenant, hat: 'bow' } }),
      { holds: { art: 't-shirt', size: 14 } },
      joke({ holds: { art: 'money-with-wings', size: 16 } }),
    ),
    somebody(
      'waiting',
      { look: 'woman', does: ['playPhone'], height: 172, at: [386, 422] },
      { does: ['yawn'] },
      joke({ look: disguised('pig', looks.woman) }),
      joke({ look: { ...looks.woman, moustache: 'twirl', hat: 'bow' } }),
      joke({ does: ['playPhone', { holds: { art: 'soap', size: 12, at: [-1, 3] } }] }),
      joke({ does: ['playPhone', { holds: { art: 'briefs', size: 17, at: [-1, 3] } }] }),
      { look: { ...looks.woman, glasses: 'dark' } },
    ),
    thing('basket', { art: 'laundry-basket', stands: [264, 424], size: 78 }, ...jokes('treasure-chest', 'bathtub')),
    thing('duck', { art: 'duck', stands: [52, 422], size: 56 }, { art: 'cat' }, ...jokes('hippopotamus', 'racing-car')),
    thing('puddle', { art: 'sponge', at: [468, 414], size: 42 }, { art: 'soap' }, ...jokes('waffle', 'frog')),
    words(
      'mat',
      text => <Board at={[562, 414]} size={[112, 32]} text={text} letters={24} colour="#c98d58" ink="#fff8ea" />,
      '欢迎光临',
      '欢迎光脚',
      '欢迎光头',
      '欢迎泡脚',
    ),
    thing('wool', { art: 'yarn', at: [654, 416], size: 40 }, ...jokes('brain', 'watermelon')),
  ],
};

export default partsOf(place);
