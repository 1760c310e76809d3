/** The museum is about to close. */
import { darker, Glow, looks, Prop, type PropName, Shadow } from '#art';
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

const Hall = () => (
  <g>
    <rect width="696" height="300" fill="#7c2f45" />
    {Array.from({ length: 9 }, (_, i) => (
      <path d={`M${i * 88 + 30} 40l14 20-14 20-14-20z`} fill="#8d3a52" />
    ))}
    {Array.from({ length: 9 }, (_, i) => (
      <path d={`M${i * 88 - 14} 130l14 20-14 20-14-20z`} fill="#8d3a52" />
    ))}
    <rect y="248" width="696" height="52" fill="#55202f" />
    <rect y="244" width="696" height="8" fill="#d9a84a" />
    <path d="M0 300h696v136H0z" fill="#e9d9bd" />
    <path
      d="M0 344h696M0 394h696M120 300L60 436M300 300l-24 136M430 300l28 136M590 300l60 136"
      stroke="#cdb892"
      stroke-width="4"
    />
  </g>
);

interface PaintingProps {
  x: number;
  size: [number, number];
  sky: string;
  art: PropName;
  /** In a corner, and not by the old master. */
  added?: PropName;
}

const Painting = ({ x, size: [width, height], sky, art, added }: PaintingProps) => (
  <g transform={`translate(${x} 128)`}>
    <rect x={-width / 2 - 14} y={-height / 2 - 14} width={width + 28} height={height + 28} rx="5" fill="#d9a84a" />
    <rect
      x={-width / 2 - 6}
      y={-height / 2 - 6}
      width={width + 12}
      height={height + 12}
      fill={darker('#d9a84a', 0.3)}
    />
    <rect x={-width / 2} y={-height / 2} width={width} height={height} fill={sky} />
    <Prop art={art} size={Math.min(width, height) * 0.86} />
    {added && <Prop art={added} at={[width / 2 - 20, height / 2 - 20]} size={36} />}
  </g>
);

const Pedestal = ({ x, width = 84, y = 300 }: { x: number; width?: number; y?: number }) => (
  <g>
    <Shadow at={[x, y + 74]} radius={width * 0.7} />
    <path d={`M${x - width / 2} ${y}h${width}l-6 74H${x - width / 2 + 6}z`} fill="#fbf5e6" />
    <rect x={x - width / 2 - 8} y={y - 6} width={width + 16} height="12" rx="3" fill="#fff" />
    <rect x={x - width / 2 - 4} y={y + 66} width={width + 8} height="10" fill="#ded2b8" />
  </g>
);

const Bones = ({ art, wears }: { art: PropName; wears?: PropName }) => (
  <g>
    <Prop art={art} at={[348, 226]} size={150} tint="#fff4dc" tinted={0.55} />
    {wears && <Prop art={wears} at={[312, 158]} size={36} />}
  </g>
);

const Rope = () => (
  <g>
    {[236, 348, 460].map(x => (
      <g>
        <path d={`M${x} 380v44`} stroke="#d9a84a" stroke-width="8" />
        <circle cx={x} cy="376" r="8" fill="#f4cf6b" />
        <ellipse cx={x} cy="424" rx="17" ry="5" fill="#b98a2e" />
      </g>
    ))}
    <path d="M236 384q56 30 112 0 56 30 112 0" fill="none" stroke="#b52f3d" stroke-width="9" />
  </g>
);

export const place: Place = {
  pieces: [
    <Hall />,
    either(
      'left painting',
      <Painting x={92} size={[100, 120]} sky="#9fc9c4" art="mage" />,
      <Painting x={92} size={[100, 120]} sky="#9fc9c4" art="sunflower" />,
      joke(<Painting x={92} size={[100, 120]} sky="#9fc9c4" art="poodle" />),
      joke(<Painting x={92} size={[100, 120]} sky="#9fc9c4" art="toilet" />),
      joke(<Painting x={92} size={[100, 120]} sky="#9fc9c4" art="mage" added="hamburger" />),
      joke(<Painting x={92} size={[100, 120]} sky="#9fc9c4" art="mage" added="mobile-phone" />),
    ),
    either(
      'right painting',
      <Painting x={594} size={[130, 100]} sky="#f2b77a" art="sailboat" />,
      <Painting x={594} size={[130, 100]} sky="#f2b77a" art="duck" />,
      joke(<Painting x={594} size={[130, 100]} sky="#f2b77a" art="pizza" />),
      joke(<Painting x={594} size={[130, 100]} sky="#f2b77a" art="bathtub" />),
      joke(<Painting x={594} size={[130, 100]} sky="#f2b77a" art="sailboat" added="duck" />),
      joke(<Painting x={594} size={[130, 100]} sky="#f2b77a" art="sailboat" added="toilet" />),
    ),
    thing(
      'on the frame',
      { art: 'spider', at: [594, 54], size: 34 },
      { art: 'lady-beetle' },
      ...jokes('mouse', 'socks'),
    ),
    <Pedestal x={348} width={190} />,
    either(
      'skeleton',
      <Bones art="t-rex" />,
      <Bones art="sauropod" />,
      joke(<Bones art="rooster" />),
      joke(<Bones art="fish" />),
      joke(<Bones art="cat" />),
      joke(<Bones art="t-rex" wears="ribbon" />),
      joke(<Bones art="t-rex" wears="top-hat" />),
      joke(<Bones art="t-rex" wears="crown" />),
    ),
    words(
      'label',
      text => (
        <Board at={[348, 328]} size={[158, 34]} text={text} letters={23} colour="#d9a84a" ink="#3a2010" corner={3} />
      ),
      '恐龙，一亿岁',
      '恐龙，十八岁',
      '晚饭，三天前',
      '恐龙，还没醒',
      '恐龙，塑料的',
      '恐龙，一亿元',
    ),
    <Pedestal x={186} />,
    words(
      'under the vase',
      text => (
        <Board at={[176, 340]} size={[62, 30]} text={text} letters={24} colour="#d9a84a" ink="#3a2010" corner={3} />
      ),
      '古董',
      '古怪',
      '尿壶',
      '快递',
    ),
    thing(
      'vase',
      { art: 'amphora', at: [186, 262], size: 72 },
      { art: 'trophy' },
      ...jokes('takeout-box', 'goose', 'baby'),
    ),
    <Pedestal x={512} />,
    words(
      'under the statue',
      text => (
        <Board at={[512, 340]} size={[62, 30]} text={text} letters={24} colour="#d9a84a" ink="#3a2010" corner={3} />
      ),
      '石像',
      '岳父',
      '别瞪',
      '老板',
    ),
    thing(
      'statue',
      { art: 'moai', at: [512, 258], size: 76 },
      { art: 'nesting-dolls' },
      ...jokes('snowman', 'gorilla', 'washing-machine'),
    ),
    <Rope />,
    somebody(
      'guard',
      { look: 'policeman', does: ['doze'], height: 186, at: [64, 404] },
      { does: ['wave', 'happy'] },
      joke({ does: ['dance'] }),
      joke({ look: disguised('dog', looks.policeman) }),
      joke({ look: { ...looks.policeman, charm: true } }),
      { look: { ...looks.policeman, glasses: 'dark' } },
      joke({ look: { ...looks.policeman, hat: 'bobble' } }),
    ),
    somebody(
      'thief',
      { look: 'thief', does: ['sneak'], height: 168, at: [610, 408], facing: 'left' },
      { does: ['startled'] },
      joke({ look: disguised('mouse', looks.thief) }),
      joke({ look: { ...looks.thief, clothes: 'gown', colour: '#f2a7c0' } }),
      { holds: { art: 'framed-picture', size: 24 } },
      joke({ holds: { art: 'roll-of-paper', size: 20 } }),
      joke({ holds: { art: 'poultry-leg', size: 20 } }),
    ),
    somebody(
      'visitor',
      { look: 'richLady', does: ['think'], height: 172, at: [238, 420] },
      { does: ['yawn'] },
      joke({ look: disguised('goat', looks.richLady) }),
      joke({ look: 'zombie' }),
      joke({ look: { ...looks.richLady, moustache: 'twirl' } }),
      { look: { ...looks.richLady, glasses: 'dark' } },
    ),
    thing('art student', { art: 'artist-palette', at: [408, 412], size: 40 }, ...jokes('pizza', 'banana')),
    goods(
      'coins',
      { art: 'coin', at: [122, 416], size: 28, step: 28, count: 4 },
      { 2: 'cookie' },
      { 3: 'doughnut' },
      { 1: null },
      { 0: 'pizza' },
    ),
    thing('bag', { art: 'money-bag', stands: [532, 426], size: 50 }, ...jokes('potato', 'baby')),
    thing(
      'mummy',
      { art: 'cat', stands: [668, 424], size: 48 },
      { art: 'scorpion' },
      ...jokes('hairy-creature', 'roll-of-paper'),
    ),
  ],
  light: (
    <g>
      <Glow at={[348, 200]} radius={200} colour="#ffe2a0" strength={0.42} />
      <Glow at={[92, 120]} radius={110} colour="#ffd98a" strength={0.3} />
      <Glow at={[594, 120]} radius={120} colour="#ffd98a" strength={0.3} />
    </g>
  ),
};

export default partsOf(place);
