/** She wants to be seen as one who never eats between meals. */
import { Card, darker, Glow, Letters, lighter, type Picture, Prop, picture, Room, Shadow, scene } from '#art';

const room = {
  wall: {
    colour: '#c7e6c9',
    motif: 'stripes',
    motifColour: '#b8dcbb',
    dado: { kind: 'panels', colour: '#fff6ee', height: 0.26 },
  },
  floor: { kind: 'carpet', colour: '#e79aa8', other: '#f0b1bc' },
  skirting: '#ffffff',
} as const;

const Certificate = () => (
  <g>
    <rect x="-138" y="-92" width="276" height="196" rx="8" fill={darker('#e0a93f', 0.35)} />
    <rect x="-138" y="-98" width="276" height="196" rx="8" fill="#e0a93f" />
    <rect x="-122" y="-82" width="244" height="164" fill="#fffaf0" />
    <Letters at={[0, -52]} size={36}>
      吃冰棍大赛
    </Letters>
    <Letters at={[0, -2]} size={50} fill="#d8434f">
      冠军
    </Letters>
    <Letters at={[0, 50]} size={37}>
      小茶
    </Letters>
    <Prop art="rosette" at={[92, 38]} size={58} />
  </g>
);

/** What is behind the poster should not be there. */
const Diet = () => (
  <g>
    <Prop art="ice-lolly" at={[116, -34]} size={[66, 130]} turn={34} />
    <Prop art="ice-lolly" at={[120, 46]} size={[66, 130]} turn={66} colour="#ffc23c" />
    <Card at={[-110, -118]} size={[212, 232]} radius={6} fill="#fff" />
    <rect x="-110" y="-118" width="212" height="70" rx="6" fill="#58a878" />
    <Letters at={[-4, -82]} size={46} fill="#fff">
      减肥！
    </Letters>
    <Letters at={[-4, -14]} size={36}>
      第3650天
    </Letters>
    <Letters at={[-4, 38]} size={35} fill="#d8434f">
      不吃甜的
    </Letters>
    <Prop art="leafy-green" at={[-4, 84]} size={58} />
  </g>
);

const signs = Array.from({ length: 9 }, (_, i) => i);

/** One for everybody in the class. */
const Sticks = () => (
  <g>
    <Shadow at={[0, 84]} radius={100} height={26} />
    {signs.map(i => (
      <rect
        x="-8"
        y="-118"
        width="16"
        height="130"
        rx="8"
        fill={i % 2 ? '#f0cf9a' : '#dcb277'}
        transform={`translate(${(i - 4) * 15} 0) rotate(${(i - 4) * 5})`}
      />
    ))}
    <path d="M-82-50H82l-8 124q-2 12-14 12H-60q-12 0-14-12z" fill="#8fd0e8" opacity=".75" />
    <rect x="-88" y="-60" width="176" height="18" rx="8" fill="#bfe8f5" />
    <rect x="-72" y="-24" width="144" height="86" rx="6" fill="#fffdf4" />
    <Letters at={[0, 0]} size={31} fill="#d8434f">
      全班50根
    </Letters>
    <Letters at={[0, 40]} size={31}>
      6月8日
    </Letters>
  </g>
);

export const dressingRoom: Picture = scene(
  <Room place={room} horizon={0.6}>
    <g transform="translate(172 270)">
      <Certificate />
    </g>
    <g transform="translate(582 288)">
      <Diet />
    </g>
    <Prop art="dresser" stands={[384, 580]} size={[170, 220]} colour="#fff1e6" />
    <Glow at={[390, 380]} radius={200} colour="#fff3c4" strength={0.6} />
    <Prop art="rug" at={[370, 776]} size={[660, 170]} colour="#f7d6a0" />
    <g transform="translate(390 812)">
      <Sticks />
    </g>
  </Room>,
);

const Frock = ({ colour, turn, at: [x, y] }: { colour: string; turn: number; at: [number, number] }) => (
  <g transform={`translate(${x} ${y}) rotate(${turn})`}>
    <path d="M-26-70q26 20 52 0l16 10-12 46 52 92q-82 34-164 0l52-92-12-46z" fill={darker(colour, 0.14)} />
    <path d="M-26-74q26 20 52 0l16 10-12 44 50 88q-80 32-160 0l50-88-12-44z" fill={colour} />
    <path d="M-30-20h60" stroke={lighter(colour, 0.5)} stroke-width="10" />
    <path d="M-20 0l-24 62M0 2v70M20 0l24 62" stroke={darker(colour, 0.12)} stroke-width="5" />
  </g>
);

/** A heap that is higher than clothes alone would be. */
export const heap: Picture = picture(
  420,
  360,
  <g transform="scale(1.24)">
    <Frock colour="#7a9be0" turn={-64} at={[104, 156]} />
    <Frock colour="#ffc23c" turn={70} at={[236, 160]} />
    <Frock colour="#e0584f" turn={-12} at={[166, 128]} />
    <Frock colour="#a77fd0" turn={28} at={[196, 148]} />
  </g>,
);

export const aside: Picture = picture(
  230,
  180,
  <g transform="translate(0 -6) scale(.66)">
    <Frock colour="#7a9be0" turn={-70} at={[120, 140]} />
    <Frock colour="#ffc23c" turn={66} at={[220, 146]} />
    <Frock colour="#e0584f" turn={-84} at={[170, 120]} />
  </g>,
);
