/** Each thing of the concert as it is praised, and as it is. */
import { darker, Glow, Letters, lighter, Person, type Picture, Prop, picture, Shadow } from '#art';
import type { Child } from '#engine/jsx-runtime';
import { singer } from './people.ts';

const gold = '#ffc23c';

// ---- over the stage

const banner = picture(
  440,
  84,
  <g>
    <path d="M0 6l26 38L0 82h60V6zM440 6l-26 38 26 38h-60V6z" fill="#8f1f4f" />
    <rect x="30" width="380" height="76" rx="10" fill="#e0357c" />
    <rect x="38" y="8" width="364" height="60" rx="6" fill="none" stroke={gold} stroke-width="4" />
    <Letters at={[220, 38]} size={46} fill="#fff" edge="#8f1f4f" edgeWidth={8}>
      十周年演唱会
    </Letters>
  </g>,
);
/** Ten years of what. */
const demolition = picture(
  440,
  96,
  <g>
    <path d="M22 8q198 22 396 0v72q-198 18-396 0z" fill="#c9303f" />
    <path d="M22 8q198 22 396 0" fill="none" stroke="#8a5a3c" stroke-width="6" />
    <Letters at={[256, 52]} size={46} fill="#ffe27a">
      迁十周年
    </Letters>
    <circle cx="102" cy="50" r="36" fill="none" stroke="#fff" stroke-width="8" />
    <Letters at={[102, 50]} size={50} fill="#fff">
      拆
    </Letters>
  </g>,
);

const screen = picture(
  310,
  130,
  <g>
    <Glow at={[155, 65]} radius={150} colour="#7fe3ff" strength={0.5} />
    <rect x="6" y="4" width="298" height="122" rx="12" fill="#1c1038" />
    <rect x="14" y="12" width="282" height="106" rx="8" fill="#3a1f78" />
    <Letters at={[155, 46]} size={46} fill="#7fe3ff">
      LIVE
    </Letters>
    <Letters at={[155, 92]} size={34} fill="#ff8fd0">
      CONCERT
    </Letters>
  </g>,
);
/** Every child can read it. */
const pinyin = picture(
  310,
  130,
  <g>
    <path d="M8 12l292-8 6 112-296 10z" fill={darker('#d9a56c', 0.22)} />
    <path d="M8 8l290-8 6 112-292 8z" fill="#d9a56c" />
    <Letters at={[155, 36]} size={38} fill="#27407c" turn={-2}>
      YAN CHANG
    </Letters>
    <Letters at={[152, 84]} size={40} fill="#c9303f" turn={-2}>
      HUI !!!
    </Letters>
    <path d="M0 4l40 16M270-2l40 18" stroke="#fbf3e2" stroke-width="18" opacity=".85" />
  </g>,
);

const spotlight = picture(110, 130, <Prop art="spotlight" at={[55, 65]} size={[110, 130]} />);
const torch = picture(
  120,
  130,
  <g>
    <path d="M60 0v34" stroke="#ee5f5b" stroke-width="7" />
    <path d="M34 34q26 14 52 0" fill="none" stroke="#ee5f5b" stroke-width="9" stroke-linecap="round" />
    <Prop art="flashlight" at={[60, 72]} size={112} />
  </g>,
);

// ---- on the stage

const loudspeaker = picture(120, 200, <Prop art="loudspeaker-box" at={[60, 100]} size={[120, 200]} colour="#4b3a8e" />);
/** An old phone in a wash basin: louder than one would think. */
const basin = picture(
  140,
  190,
  <g>
    <Prop art="stool" at={[70, 140]} size={[104, 100]} colour="#c8935c" />
    <path d="M4 52h132q-8 46-36 50H40Q12 98 4 52z" fill="#e3ebee" />
    <path d="M10 66h120q-2 10-6 16H16q-4-6-6-16z" fill="#d8434f" />
    <ellipse cx="70" cy="52" rx="67" ry="17" fill="#3f77a8" />
    <ellipse cx="70" cy="54" rx="56" ry="12" fill="#f8fcfd" />
    <g transform="rotate(8 70 30)">
      <Prop art="mobile-phone" at={[70, 28]} size={[44, 66]} />
    </g>
    <path
      d="M104 20q12 6 12 20M116 8q20 10 20 32"
      fill="none"
      stroke="#ffe27a"
      stroke-width="6"
      stroke-linecap="round"
    />
  </g>,
);

const drums = picture(190, 140, <Prop art="drum-kit" at={[95, 70]} size={[190, 140]} />);
const Pot = ({ at: [x, y], width, colour }: { at: [number, number]; width: number; colour: string }) => (
  <g transform={`translate(${x} ${y})`}>
    <path d={`M${-width / 2} 0h${width}l-6 44H${-width / 2 + 6}z`} fill={darker(colour, 0.2)} />
    <path d={`M${-width / 2} 0h${width * 0.6}l-4 44H${-width / 2 + 6}z`} fill={colour} />
    <ellipse rx={width / 2} ry="11" fill={lighter(colour, 0.4)} />
    <path d={`M${-width / 2} 12h-12M${width / 2} 12h12`} stroke="#5b4a44" stroke-width="8" stroke-linecap="round" />
  </g>
);
const pots = picture(
  200,
  150,
  <g>
    <path d="M60 148L74 74M130 148l-14-74" stroke="#8a5a3c" stroke-width="9" />
    <Pot at={[46, 96]} width={70} colour="#ee5f5b" />
    <Pot at={[154, 96]} width={70} colour="#4fa3e3" />
    <Pot at={[100, 58]} width={86} colour="#aeb9c2" />
    <path d="M16 34q26-24 52 0zM132 34q26-24 52 0z" fill="#cfd8de" />
    <path d="M42 34v28M158 34v28" stroke="#8a98a8" stroke-width="5" />
    <path d="M62 6l34 44M140 4l-32 46" stroke="#e6b06e" stroke-width="9" stroke-linecap="round" />
  </g>,
);

const star = picture(
  200,
  270,
  <g>
    <Glow at={[100, 140]} radius={100} colour="#ffe27a" strength={0.6} />
    <Person
      look={singer}
      does={{
        pose: { right: ['mouth', 'fist'], left: [120, 20, 'open'], face: 'singing' },
        holds: { art: 'microphone', size: 14 },
      }}
      height={240}
      at={[100, 264]}
    />
  </g>,
);
const goose = picture(
  200,
  250,
  <g>
    <Shadow at={[100, 238]} radius={74} />
    <Prop art="goose" at={[96, 136]} size={200} />
    <path d="M66 120q26 22 52 0" fill="none" stroke={gold} stroke-width="10" stroke-linecap="round" />
    <circle cx="92" cy="136" r="12" fill={gold} />
    <g transform="translate(20 92) rotate(-18)">
      <Prop art="microphone" at={[0, 0]} size={58} />
    </g>
  </g>,
);

const cooler = picture(
  110,
  220,
  <g>
    <Shadow at={[55, 212]} radius={54} />
    <rect x="8" y="4" width="94" height="206" rx="14" fill={darker('#f4f7ff', 0.2)} />
    <rect x="8" y="2" width="88" height="204" rx="14" fill="#f4f7ff" />
    <rect x="20" y="18" width="66" height="44" rx="8" fill="#b9c6e0" />
    {[28, 38, 48].map(y => (
      <path d={`M26 ${y}h54`} stroke="#fff" stroke-width="5" />
    ))}
    <Letters at={[53, 92]} size={26} fill="#4fa3e3">
      18°
    </Letters>
    <path d="M34 130h38M34 148h38" stroke="#cfd8ea" stroke-width="7" stroke-linecap="round" />
  </g>,
);
const fanner = picture(
  200,
  240,
  <g>
    <Person
      look="oldMan"
      does={{
        pose: { left: ['hip', 'fist'], right: [100, 30, 'fist'], face: 'worn' },
        holds: { art: 'folding-hand-fan', size: 38, at: [2, 6] },
      }}
      height={214}
      at={[78, 232]}
    />
    <path
      d="M8 70q-10 14 0 28M24 58q-14 22 0 44"
      fill="none"
      stroke="#bfe6ea"
      stroke-width="7"
      stroke-linecap="round"
    />
  </g>,
);

// ---- before it

const hairs = ['#3a2520', '#6b3a26', '#23202c', '#8a4b2d', '#4b3a31', '#2d2320', '#6b3a26'];
const shirts = ['#4fa3e3', '#ff8f6b', '#5cc46a', '#ffc23c', '#8d6be0', '#ee5f5b', '#3fa7a0'];
const sticks = ['#7fe3ff', '#ff8fd0', '#ffe27a'];
const places = [52, 156, 262, 366, 470, 576, 680];

const Stick = ({ x, colour, turn }: { x: number; colour: string; turn: number }) => (
  <g transform={`translate(${x} 62) rotate(${turn})`}>
    <rect x="-7" y="-56" width="14" height="44" rx="7" fill={colour} />
    <rect x="-6" y="-14" width="12" height="22" rx="4" fill="#fff" />
  </g>
);

const Seats = ({ colour }: { colour: string }) => (
  <g>
    {places.map(x => (
      <g>
        <path d={`M${x - 32} 170v26M${x + 32} 170v26`} stroke="#1c1038" stroke-width="9" />
        <rect x={x - 46} y="128" width="92" height="52" rx="12" fill={darker(colour, 0.24)} />
        <rect x={x - 46} y="126" width="92" height="46" rx="12" fill={colour} />
      </g>
    ))}
  </g>
);

/** Seen from behind. */
const crowd = picture(
  736,
  200,
  <g>
    {places.map((x, i) => (
      <g>
        <Stick x={x + 44} colour={sticks[i % 3]!} turn={i % 2 ? 14 : -10} />
        <path d={`M${x - 46} 150q0-50 46-50t46 50z`} fill={shirts[i]} />
        <path d={`M${x + 30} 112l14-44`} stroke="#f4c9a8" stroke-width="13" stroke-linecap="round" />
        <rect x={x - 11} y="84" width="22" height="24" fill="#e8b48f" />
        <ellipse cx={x} cy="66" rx="33" ry="34" fill={hairs[i]} />
        <path
          d={`M${x - 20} 52q12-14 32-10`}
          fill="none"
          stroke={lighter(hairs[i]!, 0.2)}
          stroke-width="6"
          stroke-linecap="round"
        />
      </g>
    ))}
    <Seats colour="#c8347c" />
  </g>,
);
const vegetables = ['leafy-green', 'broccoli', 'eggplant', 'carrot', 'ear-of-corn', 'bell-pepper', 'potato'] as const;
/** Every seat is taken. */
const harvest = picture(
  736,
  200,
  <g>
    {places.map((x, i) => (
      <g>
        <Stick x={x + 48} colour={sticks[i % 3]!} turn={i % 2 ? 14 : -10} />
        <path d={`M${x - 32} 130l-6 66M${x + 32} 130l6 66`} stroke="#8a5a3c" stroke-width="10" />
        <path d={`M${x - 44} 120h88v16h-88z`} fill="#c98a58" />
        <Prop art={vegetables[i]!} at={[x, 78]} size={92} />
      </g>
    ))}
  </g>,
);

const Cloth = ({ colour }: { colour: string }) => (
  <g>
    <Shadow at={[115, 160]} radius={104} />
    <path d="M14 66h202l8 84q-26 16-54 0-26 16-54 0-26 16-54 0-28 16-56 0z" fill={darker(colour, 0.16)} />
    <ellipse cx="115" cy="66" rx="102" ry="32" fill={colour} />
  </g>
);
const champagne = picture(
  230,
  176,
  <g>
    <Cloth colour="#fff6ec" />
    <Prop art="bottle-with-popping-cork" at={[94, 34]} size={70} />
    <Prop art="clinking-glasses" at={[150, 46]} size={54} />
  </g>,
);
/** Come, eat, and somebody will sing. */
const feast = picture(
  240,
  186,
  <g transform="translate(5 10)">
    <Cloth colour="#ff5f6b" />
    <Prop art="pot-of-food" at={[115, 30]} size={78} />
    <Prop art="poultry-leg" at={[48, 50]} size={56} />
    <Prop art="shrimp" at={[180, 46]} size={54} />
    <Prop art="steaming-bowl" at={[86, 66]} size={50} />
    <Prop art="dumpling" at={[146, 70]} size={48} />
  </g>,
);

const seat = picture(
  150,
  196,
  <g>
    <Shadow at={[75, 188]} radius={74} />
    <Prop art="throne" at={[75, 98]} size={[140, 190]} colour="#c8344e" />
    <rect x="40" y="36" width="70" height="36" rx="8" fill={gold} />
    <Letters at={[75, 54]} size={30} fill="#8f1f4f">
      VIP
    </Letters>
  </g>,
);
/** Runs on grass. Everybody turns to look. */
const donkey = picture(
  210,
  216,
  <g>
    <Shadow at={[105, 206]} radius={92} />
    <Prop art="donkey" at={[105, 108]} size={204} />
    <path d="M92 84q34-14 64 2l4 44q-36 12-68 0z" fill="#c8344e" />
    <path d="M92 84q34-14 64 2l1 10q-34-14-66-1z" fill={gold} />
    <Letters at={[125, 112]} size={27} fill="#fff">
      VIP
    </Letters>
  </g>,
);

/** Held up by a boy who films. */
const held = (inside: Child): Picture =>
  picture(
    130,
    280,
    <g>
      <Shadow at={[65, 270]} radius={54} />
      <path d="M48 222v44M84 222v44" stroke="#33405a" stroke-width="22" stroke-linecap="round" />
      <path d="M26 168q40-20 80 0l6 66H20z" fill="#5cc46a" />
      <path d="M30 176L20 96M102 176l10-80" stroke="#5cc46a" stroke-width="21" stroke-linecap="round" />
      <g transform="translate(12 0)">
        <rect x="14" y="2" width="78" height="122" rx="14" fill="#1c1038" />
        <rect x="20" y="10" width="66" height="102" rx="7" fill="#fff" />
        {inside}
      </g>
      <path d="M18 92h18M96 92h18" stroke="#f4c9a8" stroke-width="16" stroke-linecap="round" />
      <ellipse cx="65" cy="146" rx="32" ry="32" fill="#3a2520" />
    </g>,
  );
const filming = held(
  <g>
    <rect x="20" y="10" width="66" height="102" rx="7" fill="#7a2f9c" />
    <circle cx="53" cy="52" r="17" fill="#ff8fd0" />
    <path d="M34 112q2-40 19-40t19 40z" fill="#ff4f9a" />
    <circle cx="32" cy="22" r="5" fill="#ff4b4b" />
  </g>,
);
const message = held(
  <g>
    <rect x="20" y="10" width="66" height="102" rx="7" fill="#e9f8e6" />
    <rect x="25" y="30" width="56" height="46" rx="8" fill="#5cc46a" />
    <Letters at={[53, 53]} size={27} fill="#fff">
      村委
    </Letters>
    <circle cx="80" cy="20" r="15" fill="#ee5f5b" />
    <Letters at={[80, 20]} size={21} fill="#fff">
      1
    </Letters>
  </g>,
);

/** What it says, on the whole screen. */
const chat = picture(
  560,
  640,
  <g>
    <rect y="10" width="560" height="630" rx="46" fill="#120a26" />
    <rect width="560" height="628" rx="46" fill="#2a1a50" />
    <rect x="20" y="24" width="520" height="578" rx="26" fill="#eef6ea" />
    <path d="M20 108V50q0-26 26-26h468q26 0 26 26v58z" fill="#4cb883" />
    <Letters at={[280, 66]} size={42} fill="#fff">
      村委会通知
    </Letters>
    <rect x="48" y="138" width="464" height="330" rx="26" fill="#fff" />
    <Letters at={[280, 190]} size={44}>
      今晚打谷场演唱会
    </Letters>
    <Letters at={[280, 290]} size={92} fill="#d8382f">
      免费入场
    </Letters>
    <Letters at={[280, 378]} size={40}>
      板凳自带，不收钱！
    </Letters>
    <Letters at={[280, 432]} size={30} fill="#9a8a7c">
      前排先到先坐
    </Letters>
    <Prop art="goose" at={[440, 536]} size={110} />
    <rect x="48" y="500" width="300" height="70" rx="24" fill="#a9e88f" />
    <Letters at={[198, 535]} size={36}>
      收到！
    </Letters>
  </g>,
);

export const things = {
  'image/banner': banner,
  'image/demolition': demolition,
  'image/screen': screen,
  'image/pinyin': pinyin,
  'image/spotlight': spotlight,
  'image/torch': torch,
  'image/loudspeaker': loudspeaker,
  'image/basin': basin,
  'image/drums': drums,
  'image/pots': pots,
  'image/star': star,
  'image/goose': goose,
  'image/cooler': cooler,
  'image/fanner': fanner,
  'image/crowd': crowd,
  'image/harvest': harvest,
  'image/champagne': champagne,
  'image/feast': feast,
  'image/seat': seat,
  'image/donkey': donkey,
  'image/filming': filming,
  'image/message': message,
  'image/chat': chat,
} satisfies Record<string, Picture>;
