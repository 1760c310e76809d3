/** Her room, and what stands in it since she went away. */
import {
  Card,
  darker,
  Glow,
  Inset,
  Letters,
  Person,
  type Picture,
  Portrait,
  Prop,
  picture,
  Room,
  Shadow,
  scene,
} from '#art';
import type { Child } from '#engine/jsx-runtime';
import { caretaker, tenant } from './people.ts';

/** The house across the street, small, with one window that is lit. */
const View = () => (
  <g>
    <rect x="226" y="70" width="298" height="330" rx="8" fill="#fff4e0" />
    <rect x="240" y="84" width="270" height="300" fill="#e8907c" />
    <circle cx="300" cy="112" r="20" fill="#ffe0a0" />
    <rect x="262" y="136" width="226" height="248" fill="#5a5f96" />
    {[0, 1, 2].flatMap(row =>
      [0, 1, 2].map(column =>
        row === 1 && column === 1 ? null : (
          <rect x={276 + column * 74} y={152 + row * 80} width="48" height="56" fill="#3a3f70" />
        ),
      ),
    )}
    <Glow at={[375, 262]} radius={84} />
    <rect x="338" y="218" width="74" height="88" fill="#ffdf8e" />
  </g>
);

export const home: Picture = scene(
  <Room place="bedroom" horizon={0.64}>
    <View />
    <Prop art="open-curtains" at={[375, 226]} size={[400, 390]} />
    <rect x="212" y="398" width="326" height="22" rx="6" fill="#fff4e0" />
    <Prop art="framed-picture" at={[650, 200]} size={110} />
    <Prop art="bedside-table" stands={[292, 640]} size={130} />
    <Prop art="rug" at={[250, 830]} size={[420, 120]} />
  </Room>,
);

/** High enough for somebody to lie below. */
export const bed: Picture = picture(
  400,
  300,
  <g>
    <Shadow at={[200, 284]} radius={190} />
    <rect x="30" y="180" width="346" height="98" fill="#171330" />
    <rect x="362" y="20" width="30" height="262" rx="10" fill="#8a5434" />
    <rect x="8" y="130" width="26" height="152" rx="10" fill="#8a5434" />
    <rect x="20" y="130" width="350" height="64" rx="18" fill="#fff6ec" />
    <rect x="262" y="92" width="96" height="58" rx="24" fill="#ffffff" />
    <path d="M14 132q0-24 30-24h210q20 40 4 102l-26-12-28 14-30-14-30 14-30-14-30 14-30-14-40 14z" fill="#7fb2e8" />
    <path d="M236 108h20q20 40 4 102l-20-10q14-50-4-92z" fill={darker('#7fb2e8', 0.14)} />
  </g>,
);

/** Whoever starts again sees them. */
export const eyes: Picture = picture(
  70,
  24,
  <g>
    {[16, 54].map(x => (
      <g>
        <ellipse cx={x} cy="12" rx="13" ry="9" fill="#ffe9a0" />
        <circle cx={x - 3} cy="12" r="5" fill="#171330" />
      </g>
    ))}
  </g>,
);

export const bigSlippers: Picture = picture(
  170,
  100,
  <g>
    {[46, 124].map((x, i) => (
      <g transform={`translate(${x} 52) rotate(${i ? 8 : -6})`}>
        <ellipse cy="5" rx="35" ry="45" fill="#2a1f3a" opacity=".3" />
        <ellipse rx="34" ry="45" fill="#c9a06a" />
        <ellipse rx="26" ry="37" fill="#e9cf9c" />
        <path d="M-36 8Q-40-44 0-46T36 8Q0-10-36 8z" fill="#3f6fa8" />
        <path d="M-34-6Q0-24 34-6" fill="none" stroke="#ffffff" stroke-width="6" />
      </g>
    ))}
  </g>,
);

export const plant: Picture = picture(
  130,
  210,
  <g>
    <Shadow at={[65, 192]} radius={60} />
    <ellipse cx="70" cy="192" rx="58" ry="13" fill="#9fdcf5" />
    <path d="M65 120Q20 90 14 34q44 14 51 70Q66 40 100 8q18 60-28 112z" fill="#4fae62" />
    <path d="M65 120Q84 70 122 62q-6 50-54 62z" fill="#3d9452" />
    <path d="M22 116h86l-11 74H33z" fill="#e0764a" />
    <rect x="16" y="106" width="98" height="22" rx="7" fill={darker('#e0764a', 0.12)} />
    {[
      [40, 146],
      [62, 162],
      [88, 144],
    ].map(([x, y]) => (
      <path d={`M${x} ${y}q11 15 0 19-11-4 0-19z`} fill="#c9f0ff" />
    ))}
  </g>,
);

const SCREEN = { width: 516, height: 322 };

/** The same bed again, as television shows it. */
const onScreen = (text: string, night: boolean, shown: Child): Picture =>
  picture(
    560,
    460,
    <g>
      <rect width="560" height="460" rx="28" fill="#23263a" />
      <Inset at={[22, 22]} size={[SCREEN.width, SCREEN.height]}>
        <Room place="bedroom" {...SCREEN} night={night} horizon={0.62}>
          <g transform="translate(10 84) scale(.74)">{bed.drawing}</g>
          {shown}
        </Room>
      </Inset>
      <rect x="22" y="340" width="516" height="82" fill="#d8434f" />
      <Letters at={[280, 382]} size={48} fill="#ffffff">
        {text}
      </Letters>
    </g>,
  );

export const caught = onScreen(
  '床下的物业落网',
  false,
  <g>
    <Person look={caretaker} does={['handsUp', 'sad']} height={270} at={[360, 312]} />
    <Prop art="police-car-light" at={[466, 60]} size={64} />
  </g>,
);

/** He still lies there. */
export const missing = onScreen(
  '寻人启事',
  true,
  <g>
    <g transform="translate(118 266)">{eyes.drawing}</g>
    <Card at={[322, 34]} size={[168, 210]} radius={6} fill="#fffdf0" />
    <Portrait look={tenant} feels="happy" at={[406, 126]} size={140} ground="#ffd9c8" />
    <Letters at={[406, 222]} size={26}>
      她在哪里？
    </Letters>
  </g>,
);
