/** Saturday at the barber's: everybody wants to look different. */
import { Cropped, darker, looks, Prop, type PropName, Shadow } from '#art';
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

const Salon = () => (
  <g>
    <rect width="696" height="300" fill="#f7b9a8" />
    {Array.from({ length: 24 }, (_, i) => (
      <rect x={i * 30} width="15" height="236" fill="#f9c8b8" />
    ))}
    <rect y="236" width="696" height="64" fill="#2f8f8a" />
    <rect y="232" width="696" height="8" fill="#fff4e6" />
    <rect y="300" width="696" height="136" fill="#fff6ea" />
    {Array.from({ length: 30 }, (_, i) => {
      const [column, row] = [i % 10, Math.floor(i / 10)];
      const top = 300 + [0, 34, 78][row]!;
      const height = [34, 44, 58][row]!;
      const spread = [1, 1.16, 1.4];
      const x = (place: number, line: number) => 348 + (place * 70 - 348) * (spread[line] ?? 1.7);
      if ((column + row) % 2) return null;
      return (
        <path
          d={`M${x(column, row)} ${top}H${x(column + 1, row)}L${x(column + 1, row + 1)} ${top + height}H${x(column, row + 1)}z`}
          fill="#35343c"
        />
      );
    })}
  </g>
);

const Mirror = ({ x, face }: { x: number; face?: PropName }) => (
  <g>
    <ellipse cx={x} cy="118" rx="62" ry="80" fill="#d99a3a" />
    <ellipse cx={x} cy="118" rx="53" ry="71" fill="#cfeaf2" />
    <path d={`M${x - 34} 150L${x + 10} 62h18L${x - 22} 166z`} fill="#fff" opacity=".6" />
    {face && <Prop art={face} at={[x, 122]} size={60} />}
    <rect x={x - 76} y="202" width="152" height="12" rx="4" fill={darker('#d99a3a', 0.2)} />
  </g>
);

const Chair = ({ x }: { x: number }) => (
  <g>
    <Shadow at={[x, 388]} radius={54} />
    <rect x={x - 8} y="340" width="16" height="44" fill="#9aa7b0" />
    <rect x={x - 36} y="380" width="72" height="10" rx="5" fill="#7c8992" />
    <rect x={x - 46} y="236" width="92" height="90" rx="18" fill="#c8423a" />
    <rect x={x - 54} y="318" width="108" height="28" rx="10" fill="#a53029" />
  </g>
);

/** With a white cape around the neck. */
const Customer = ({ art, x, wears }: { art: PropName; x: number; wears?: PropName }) => (
  <g>
    <path d={`M${x - 22} 262q22-16 44 0l34 74q-56 18-112 0z`} fill="#fffdf6" />
    <path d={`M${x - 22} 262q22 14 44 0`} fill="none" stroke="#e0d8c8" stroke-width="4" />
    <Prop art={art} at={[x, 232]} size={76} />
    {wears && <Prop art={wears} at={[x - 10, 202]} size={32} />}
  </g>
);

const Pole = ({ colours }: { colours: [string, string] }) => (
  <g transform="translate(660 60)">
    <rect x="-14" y="14" width="28" height="112" fill="#fff" />
    <Cropped at={[-14, 14]} size={[28, 112]}>
      {Array.from({ length: 9 }, (_, i) => (
        <path d={`M-14 ${i * 20 - 10}l28-22v10l-28 22z`} fill={colours[i % 2]} />
      ))}
    </Cropped>
    <rect x="-20" y="2" width="40" height="14" rx="5" fill="#8fa0ab" />
    <rect x="-20" y="124" width="40" height="14" rx="5" fill="#8fa0ab" />
  </g>
);

export const place: Place = {
  pieces: [
    <Salon />,
    either(
      'left mirror',
      <Mirror x={232} />,
      joke(<Mirror x={232} face="cat-face" />),
      joke(<Mirror x={232} face="clown-face" />),
      joke(<Mirror x={232} face="ghost" />),
    ),
    either(
      'right mirror',
      <Mirror x={452} />,
      joke(<Mirror x={452} face="baby" />),
      joke(<Mirror x={452} face="skull" />),
      joke(<Mirror x={452} face="star-struck" />),
    ),
    either('pole', <Pole colours={['#e0524a', '#3f78c8']} />, <Pole colours={['#5cb85c', '#8d5fd0']} />),
    words(
      'prices',
      text => <Board at={[78, 92]} size={[112, 122]} text={text} letters={26} colour="#35343c" ink="#ffe9c0" />,
      '剪发 二十\n刮脸 十元\n聊天 免费',
      '剪发 二十\n刮脸 十元\n闭嘴 五十',
      '剪发 二十\n丢脸 十元\n聊天 免费',
      '剪发 二十\n剪坏 免费\n聊天 免费',
      '剪发 二十\n粘回 两百\n聊天 免费',
      '剪发 二十\n刮锅 十元\n聊天 免费',
      '剪发 二十\n刮脸 十元\n吵架 免费',
    ),
    words(
      'offer',
      text => <Board at={[580, 104]} size={[76, 76]} text={text} letters={29} edge="#d99a3a" ink="#b3402e" turn={2} />,
      '办卡\n八折',
      '办卡\n骨折',
      '办卡\n跑路',
      '办卡\n送头',
    ),
    goods(
      'bottles',
      { art: 'lotion-bottle', at: [302, 184], size: 38, step: 28, count: 4 },
      { 2: 'hot-pepper' },
      { 1: 'honey-pot' },
      { 3: null },
      { 0: 'baby-bottle' },
      { 2: 'beer-mug' },
    ),
    thing('left shelf', { art: 'scissors', at: [184, 184], size: 36 }, ...jokes('carpentry-saw', 'crab', 'axe')),
    thing('right shelf', { art: 'hair-pick', at: [508, 182], size: 38 }, ...jokes('fork-and-knife', 'cactus', 'fish')),
    <Chair x={232} />,
    <Chair x={452} />,
    either(
      'left customer',
      <Customer art="lion" x={232} />,
      <Customer art="poodle" x={232} />,
      joke(<Customer art="sheaf-of-rice" x={232} />),
      joke(<Customer art="broccoli" x={232} />),
      joke(<Customer art="lion" x={232} wears="ribbon" />),
      joke(<Customer art="lion" x={232} wears="crown" />),
    ),
    either(
      'right customer',
      <Customer art="gorilla" x={452} />,
      joke(<Customer art="hedgehog" x={452} />),
      joke(<Customer art="coconut" x={452} />),
      joke(<Customer art="pineapple" x={452} />),
      joke(<Customer art="gorilla" x={452} wears="ribbon" />),
      joke(<Customer art="gorilla" x={452} wears="cherry-blossom" />),
    ),
    either(
      'left bib',
      null,
      joke(<Prop art="lobster" at={[232, 308]} size={34} />),
      joke(<Prop art="fork-and-knife" at={[232, 308]} size={34} />),
      joke(<Prop art="label" at={[232, 308]} size={34} />),
    ),
    either(
      'right bib',
      null,
      joke(<Prop art="banana" at={[452, 308]} size={36} />),
      joke(<Prop art="red-heart" at={[452, 308]} size={32} />),
      joke(<Prop art="poultry-leg" at={[452, 308]} size={36} />),
    ),
    somebody(
      'barber',
      { look: 'man', does: ['wave', 'proud'], height: 196, at: [336, 404], holds: 'scissors' },
      { does: ['wave', 'furious'] },
      joke({ holds: 'axe' }),
      joke({ look: disguised('wolf', looks.man) }),
      joke({ holds: 'crab' }),
      joke({ holds: 'fork-and-knife' }),
    ),
    somebody(
      'waiting',
      { look: 'oldMan', does: ['ease', 'wondering'], height: 176, at: [584, 410] },
      { does: ['cry'] },
      joke({ look: { ...looks.oldMan, hair: 'spiky', hairColour: '#5cb85c' } }),
      joke({ look: disguised('goat', looks.oldMan) }),
      joke({ look: { ...looks.oldMan, hair: 'curlers', hairColour: '#eebd9a' } }),
      { look: { ...looks.oldMan, glasses: 'dark' } },
    ),
    somebody(
      'apprentice',
      { look: 'intern', does: 'sweep', height: 168, at: [112, 412] },
      { does: 'faint' },
      joke({ look: { ...looks.intern, hat: 'crown' } }),
      joke({ look: disguised('mouse', looks.intern) }),
      joke({ does: ['sweep', { holds: { art: 'toothbrush', size: 40, at: [0, -10], angle: -10 } }] }),
      joke({ look: { ...looks.intern, beard: 'long' } }),
    ),
    thing(
      'cuttings',
      { art: 'black-cat', stands: [238, 420], size: 46 },
      { art: 'cat' },
      ...jokes('hairy-creature', 'lobster'),
    ),
    thing(
      'magazine',
      { art: 'newspaper', at: [654, 408], size: 44 },
      { art: 'open-book' },
      ...jokes('pizza', 'roll-of-paper'),
    ),
    thing(
      'dryer',
      { art: 'electric-fan', stands: [36, 408], size: [60, 92] },
      ...jokes('cyclone', 'trumpet', 'sunflower'),
    ),
    thing('wig', { art: 'top-hat', at: [454, 412], size: 44 }, { art: 'cat' }, ...jokes('octopus', 'hedgehog')),
  ],
};

export default partsOf(place);
