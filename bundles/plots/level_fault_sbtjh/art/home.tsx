/** Their parents' living room, where everything is a little black and a little white. */

import { Cropped, darker, Letters, lighter, Person, type Picture, Prop, picture, Room, Shadow, scene } from '#art';
import type { Child } from '#engine/jsx-runtime';
import { inBlack, inWhite } from './people.ts';

const room = {
  wall: {
    colour: '#a9cfae',
    motif: 'diamonds',
    motifColour: '#97c19d',
    dado: { kind: 'panels', colour: '#f7f3e6', height: 0.26 },
  },
  floor: { kind: 'checker', colour: '#f4efe3', other: '#a7adbd' },
  skirting: '#fffdf4',
} as const;

const Home = ({ children }: { children?: Child }) => (
  <Room place={room} horizon={0.62}>
    {children}
  </Room>
);

// ---- a birthday

/** Both have finished school; what the second one learnt is behind a balloon. */
const Graduates = () => (
  <g>
    <rect x="-128" y="-104" width="256" height="228" rx="8" fill={darker('#b9824a', 0.3)} />
    <rect x="-128" y="-108" width="256" height="226" rx="8" fill="#b9824a" />
    <rect x="-112" y="-92" width="224" height="194" fill="#fffaf0" />
    <Cropped at={[-112, -88]} size={[224, 150]}>
      <rect x="-112" y="-88" width="224" height="150" fill="#bfe3f5" />
      <Person
        look={{ ...inWhite, clothes: 'robe', colour: '#4b5069', trim: '#f3a9b8' }}
        does={['happy']}
        height={250}
        shadow={false}
        at={[-54, 200]}
      />
      <Person
        look={{ ...inBlack, clothes: 'uniform', colour: '#5f8fd6', trim: '#24355f' }}
        does={['proud']}
        height={250}
        shadow={false}
        at={[56, 206]}
      />
    </Cropped>
    <Letters at={[-56, 82]} size={27}>
      音乐学院
    </Letters>
    <Letters at={[54, 82]} size={27}>
      警官学院
    </Letters>
    <Prop art="balloon" at={[40, 92]} size={124} turn={8} />
  </g>
);

const letters = ['生', '日', '快', '乐'];
const colours = ['#33364a', '#fffaf0', '#33364a', '#fffaf0'];

const Bunting = () => (
  <g>
    <path d="M0 166q190 70 400 0" fill="none" stroke="#fffdf4" stroke-width="6" />
    {letters.map((letter, i) => (
      <g transform={`translate(${62 + i * 90} ${192 + (i % 3 ? 10 : 0)}) rotate(${6 - i * 4})`}>
        <path d="M-38-8h76v66l-38 24-38-24z" fill={darker(colours[i]!, 0.25)} />
        <path d="M-38-10h76v62l-38 24-38-24z" fill={colours[i]!} />
        <Letters at={[0, 26]} size={46} fill={colours[3 - i]!}>
          {letter}
        </Letters>
      </g>
    ))}
  </g>
);

export const birthday: Picture = scene(
  <Home>
    <Bunting />
    <g transform="translate(598 282)">
      <Graduates />
    </g>
    <Prop art="potted-plant" stands={[52, 596]} size={130} />
    <Prop art="rug" at={[375, 770]} size={[720, 170]} colour="#d9785f" />
    <Prop art="wrapped-gift" stands={[604, 892]} size={110} />
    <Prop art="wrapped-gift" stands={[510, 902]} size={84} />
    <Prop art="coffee-table" stands={[270, 906]} size={[300, 110]} />
    <Prop art="shortcake" at={[200, 790]} size={66} />
    <Prop art="dumpling" at={[280, 796]} size={70} />
    <Prop art="tangerine" at={[354, 796]} size={60} />
  </Home>,
);

// ---- a visit

/** What has a corner torn off should not be what it is said to be. */
const Present = () => (
  <g>
    <Shadow at={[0, 84]} radius={110} height={28} />
    <rect x="-92" y="-50" width="184" height="134" rx="8" fill="#d8434f" />
    <rect x="-102" y="-70" width="204" height="38" rx="8" fill="#ee6a6f" />
    <rect x="-18" y="-70" width="34" height="154" fill="#ffd36b" />
    <path d="M0-70q-60-50-64-14t64 14q60-50 64-14T0-70z" fill="#ffc23c" />
    <path d="M92-26v110H22l10-26-14-16 24-18-10-24 28-6z" fill="#5d2a24" />
    <defs>
      <clipPath id="torn">
        <path d="M92-22V84H28l10-26-14-16 24-18-10-22 28-4z" />
      </clipPath>
    </defs>
    <g clip-path="url(#torn)">
      <rect x="10" y="-30" width="90" height="120" fill="#f0d9c4" />
      {[0, 1, 2, 3].map(row =>
        [0, 1, 2].map(i => (
          <rect x={2 + i * 42 - (row % 2) * 20} y={-26 + row * 28} width="38" height="24" rx="3" fill="#d4643f" />
        )),
      )}
    </g>
  </g>
);

const names = ['小丽', '小芳', '小雪', '小美', '小红'];

/** One for each great love. */
const Phones = () => (
  <g>
    <Shadow at={[0, 62]} radius={150} height={30} />
    {names.map((name, i) => (
      <g transform={`translate(${(i - 2) * 58} ${i % 2 ? -8 : 0}) rotate(${(i - 2) * 7})`}>
        <rect x="-29" y="-66" width="58" height="110" rx="9" fill="#23263a" />
        <rect x="-24" y="-58" width="48" height="92" rx="5" fill={['#f9a8bd', '#a9d8ea', '#fff3c4'][i % 3]!} />
        <Letters at={[0, -36]} size={25}>
          {name[0]!}
        </Letters>
        <Letters at={[0, -10]} size={25}>
          {name[1]!}
        </Letters>
      </g>
    ))}
    <path d="M-152 4h304l-18 58q-2 10-14 10h-240q-12 0-14-10z" fill={darker('#8a5a3c', 0.25)} />
    <path d="M-152 0h304l-18 54q-2 10-14 10h-240q-12 0-14-10z" fill="#9c6a48" />
    <path d="M-146 8h292" stroke={lighter('#9c6a48', 0.35)} stroke-width="5" stroke-dasharray="12 8" />
  </g>
);

export const visit: Picture = scene(
  <Home>
    <Prop art="window-day" at={[190, 270]} size={[190, 200]} />
    <Prop art="wall-clock" at={[430, 220]} size={84} />
    <Prop art="lucky-sign" at={[550, 250]} size={110} />
    <Prop art="rug" at={[330, 776]} size={[640, 160]} colour="#d9785f" />
    <Prop art="sofa" stands={[186, 704]} size={[360, 220]} colour="#e0a83f" />
    <Prop art="safe" stands={[676, 806]} size={176} />
    <g transform="translate(112 810)">
      <Present />
    </g>
    <g transform="translate(394 846)">
      <Phones />
    </g>
  </Home>,
);

/** Hangs from his sleeve. */
export const tag: Picture = picture(
  92,
  120,
  <g>
    <path d="M46 0v26" stroke="#fffdf4" stroke-width="4" />
    <path d="M12 40l20-18h28l20 18v74H12z" fill="#2a1020" opacity=".25" />
    <path d="M8 36l20-18h36l20 18v76H8z" fill="#fff3c4" />
    <circle cx="46" cy="32" r="6" fill="#b9824a" />
    <Letters at={[46, 60]} size={34} fill="#d8434f">
      租
    </Letters>
    <Letters at={[46, 94]} size={26}>
      30元
    </Letters>
  </g>,
);
