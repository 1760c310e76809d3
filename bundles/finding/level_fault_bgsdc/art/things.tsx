/** The sayings of the office, taken at their word, and what hides them. */
import { Cropped, darker, Letters, lighter, type Picture, Prop, picture } from '#art';
import type { Child } from '#engine/jsx-runtime';

// ---- the screen

const slide = (colour: string, scene: Child): Picture =>
  picture(
    310,
    178,
    <Cropped size={[310, 178]} radius={6}>
      <rect width="310" height="178" fill={colour} />
      {scene}
    </Cropped>,
  );

/** The next page looks out from behind it. */
const vision = slide(
  '#fffdf6',
  <g>
    <Letters at={[128, 26]} size={30} fill="#3f55a8">
      公司的未来
    </Letters>
    <path d="M34 146h190" stroke="#c9d3ef" stroke-width="5" stroke-linecap="round" />
    {[24, 42, 62, 84].map((height, index) => (
      <rect x={44 + index * 46} y={144 - height} width="30" height={height} rx="4" fill="#8fb4f0" />
    ))}
    <path
      d="M50 116l46-18 46-16 54-22"
      fill="none"
      stroke="#ee5f5b"
      stroke-width="7"
      stroke-linecap="round"
      stroke-linejoin="round"
    />
    <path d="M212 50l-27 0 14 25z" fill="#ee5f5b" />
    <path d="M270 0h34q6 0 6 6v166q0 6-6 6h-58q26-84 24-178z" fill="#ffb52e" />
    <path d="M270 0q-2 96-46 178h22q26-84 24-178z" fill="#dfe5f5" />
    <path d="M284 60q-16 30 0 58" fill="none" stroke="#fff3c4" stroke-width="7" stroke-linecap="round" />
  </g>,
);

/** Fried in much oil, with two cuts. */
const OilCake = ({ at: [x, y], size }: { at: [number, number]; size: number }) => (
  <g transform={`translate(${x} ${y}) scale(${size / 100})`}>
    <ellipse cy="5" rx="50" ry="40" fill="#b8701f" />
    <ellipse rx="50" ry="39" fill="#eba43a" />
    <ellipse cx="-2" cy="-3" rx="41" ry="30" fill="#f9c860" />
    <path d="M-17-19q5 16 0 32M15-19q5 16 0 32" fill="none" stroke="#b8701f" stroke-width="7" stroke-linecap="round" />
    {[
      [-33, -4, 4],
      [0, -24, 4],
      [32, 2, 5],
      [-1, 17, 4],
      [-29, 13, 3],
    ].map(([cx, cy, r]) => (
      <circle cx={cx} cy={cy} r={r} fill="#fde6a0" />
    ))}
  </g>
);

/** As large as a promise: sesame, steam and nothing inside. */
const Pie = () => (
  <g>
    <ellipse cy="8" rx="64" ry="58" fill="#b8722a" />
    <circle r="60" fill="#efb04e" />
    <circle r="50" fill="#fbd27c" />
    {[0, 1, 2, 3, 4, 5, 6, 7].map(i => (
      <ellipse cx="0" cy="-38" rx="3" ry="6" fill="#fff6dc" transform={`rotate(${i * 45 + 12})`} />
    ))}
    <Letters at={[0, 0]} size={54} fill="#c9432e" edge="#fff3cf" edgeWidth={8}>
      饼
    </Letters>
  </g>
);

const promised = slide(
  '#ffb52e',
  <g>
    {Array.from({ length: 12 }, (_, i) => (
      <path d="M0 0l-16-150h32z" fill="#ffd672" opacity=".6" transform={`translate(155 102) rotate(${i * 30})`} />
    ))}
    <g transform="translate(155 106)">
      <Pie />
    </g>
    <Letters at={[58, 34]} size={31} fill="#fff" edge="#c9432e" edgeWidth={9}>
      人人
    </Letters>
    <Letters at={[250, 34]} size={31} fill="#fff" edge="#c9432e" edgeWidth={9}>
      有份
    </Letters>
  </g>,
);

/** When all is found. */
const goHome = slide(
  '#4cb883',
  <g>
    <Letters at={[155, 70]} size={64} fill="#fff" edge="#24764f" edgeWidth={14}>
      下班啦!
    </Letters>
    <Prop art="party-popper" at={[40, 142]} size={54} />
    <Prop art="party-popper" at={[270, 142]} size={54} flip />
  </g>,
);

/** Shows which way the page goes. */
const arrow = picture(
  96,
  60,
  <g>
    <path d="M30 6L4 30l26 24V40h60V20H30z" fill="#ee5f5b" stroke="#fff" stroke-width="7" stroke-linejoin="round" />
  </g>,
);

// ---- the water dispenser

const dispenser = picture(
  110,
  246,
  <g>
    <rect x="10" y="106" width="90" height="138" rx="10" fill="#b9c6de" />
    <rect x="10" y="106" width="90" height="132" rx="10" fill="#f6f9ff" />
    <rect x="22" y="122" width="66" height="52" rx="6" fill="#43507c" />
    <path d="M36 122h12v15H36z" fill="#4fa3e3" />
    <path d="M62 122h12v15H62z" fill="#ee5f5b" />
    <rect x="28" y="164" width="54" height="6" rx="3" fill="#8896bd" />
    <rect x="34" y="92" width="42" height="18" fill="#5fa9dc" />
    <path d="M12 18Q12 2 28 2h54q16 0 16 16v60q0 18-18 18H30q-18 0-18-18z" fill="#8fd3f5" />
    <path d="M18 26h74v50q0 14-14 14H32q-14 0-14-14z" fill="#c8ecfc" />
  </g>,
);
const shine = picture(
  80,
  90,
  <g fill="#fff" opacity=".55">
    <rect x="8" y="10" width="9" height="62" rx="4" />
    <rect x="22" y="10" width="5" height="40" rx="2" />
  </g>,
);

// ---- her desk

const wood = '#f0c283';
const desk = picture(
  336,
  170,
  <g>
    <rect x="14" y="20" width="22" height="148" rx="4" fill={darker(wood, 0.3)} />
    <rect x="30" y="20" width="200" height="92" fill={darker(wood, 0.2)} />
    <rect x="226" y="20" width="96" height="148" rx="5" fill={darker(wood, 0.24)} />
    <rect x="226" y="20" width="96" height="142" rx="5" fill={wood} />
    {[34, 78, 122].map(y => (
      <g>
        <rect x="235" y={y} width="78" height="36" rx="5" fill={lighter(wood, 0.3)} />
        <rect x="260" y={y + 14} width="28" height="7" rx="3" fill="#7a5030" />
      </g>
    ))}
    <rect y="6" width="336" height="22" rx="7" fill={darker(wood, 0.16)} />
    <rect width="336" height="19" rx="7" fill={lighter(wood, 0.35)} />
  </g>,
);

/** A customer writes. */
const computer = picture(
  124,
  116,
  <g>
    <path d="M50 84h24l7 26H43z" fill="#4b5680" />
    <rect x="30" y="106" width="64" height="9" rx="4" fill="#5d699a" />
    <rect width="124" height="90" rx="9" fill="#2d3558" />
    <rect x="7" y="7" width="110" height="74" rx="4" fill="#5cc48d" />
    <rect x="12" y="13" width="72" height="31" rx="9" fill="#fff" />
    <Letters at={[48, 28]} size={25}>
      客户
    </Letters>
    <path d="M22 50h68M22 62h46" stroke="#fff" stroke-width="6" stroke-linecap="round" opacity=".6" />
  </g>,
);
const badge = picture(
  40,
  40,
  <g>
    <circle cx="20" cy="20" r="19" fill="#fff" />
    <circle cx="20" cy="20" r="16" fill="#ee4b47" />
    <Letters at={[20, 20]} size={24} fill="#fff">
      1
    </Letters>
  </g>,
);

const bamboo = '#e3b567';
const Basket = () => (
  <g>
    <path d="M2 30q44 22 88 0v30q-44 22-88 0z" fill={darker(bamboo, 0.18)} />
    <path d="M2 30q44 22 88 0v10q-44 22-88 0z" fill={lighter(bamboo, 0.25)} />
    {[16, 32, 46, 60, 76].map(x => (
      <path d={`M${x} 44v20`} stroke={darker(bamboo, 0.34)} stroke-width="3" />
    ))}
    <ellipse cx="46" cy="30" rx="44" ry="14" fill={lighter(bamboo, 0.3)} />
    <ellipse cx="46" cy="30" rx="37" ry="10" fill="#8a5a2c" />
  </g>
);
const steamer = picture(
  92,
  76,
  <g>
    <Basket />
    <OilCake at={[46, 24]} size={62} />
  </g>,
);
const lid = picture(
  96,
  42,
  <g>
    <path d="M2 26Q12 6 48 6t46 20q-46 26-92 0z" fill={bamboo} />
    <path d="M2 26q46 26 92 0v6q-46 26-92 0z" fill={darker(bamboo, 0.25)} />
    <path d="M20 18q28-12 56 0M14 26q34 12 68 0" fill="none" stroke={darker(bamboo, 0.22)} stroke-width="3" />
    <rect x="38" width="20" height="11" rx="5" fill={darker(bamboo, 0.3)} />
  </g>,
);
const steam = picture(
  60,
  60,
  <g>
    <path
      d="M14 56q-12-14 0-26t0-24M32 56q-12-14 0-26t0-24M50 56q-12-14 0-26t0-24"
      fill="none"
      stroke="#fff"
      stroke-width="7"
      stroke-linecap="round"
      opacity=".8"
    />
  </g>,
);

// ---- the plant

const petal = '#a46be8';
const Bloom = ({ at: [x, y], size = 1 }: { at: [number, number]; size?: number }) => (
  <g transform={`translate(${x} ${y}) scale(${size})`}>
    {[0, 72, 144, 216, 288].map(turn => (
      <ellipse cy="-12" rx="12" ry="14" fill={petal} transform={`rotate(${turn})`} />
    ))}
    <circle r="11" fill="#e7cdfb" />
    <circle r="5" fill="#fff3a8" />
  </g>
);
const Leaf = ({ at: [x, y], turn }: { at: [number, number]; turn: number }) => (
  <path
    d="M0 0q-24-8-20-30Q-10-34 0-24q10-10 20-6Q24-8 0 0z"
    fill="#4fae62"
    transform={`translate(${x} ${y}) rotate(${turn})`}
  />
);
/** Morning glories; in Chinese they are called loudspeakers. */
const vine = picture(
  150,
  290,
  <g>
    <path d="M42 214L34 22M108 214l8-192M40 164h70M37 104h76M34 46h82" stroke="#c58f55" stroke-width="8" />
    <path
      d="M75 220q-56-40-22-76 60-40 18-80Q40 40 62 14"
      fill="none"
      stroke="#3c9152"
      stroke-width="7"
      stroke-linecap="round"
    />
    <Leaf at={[44, 174]} turn={-60} />
    <Leaf at={[92, 190]} turn={60} />
    <Leaf at={[100, 124]} turn={70} />
    <Leaf at={[44, 118]} turn={-80} />
    <Leaf at={[38, 60]} turn={-50} />
    <Leaf at={[100, 66]} turn={50} />
    <Leaf at={[76, 30]} turn={20} />
    <Bloom at={[36, 146]} />
    <Bloom at={[108, 160]} size={0.9} />
    <Bloom at={[48, 26]} size={0.9} />
    <path d="M28 214h94l-12 72H40z" fill="#d0573f" />
    <path d="M28 214h94l-3 18H31z" fill="#f07f5f" />
    <rect x="22" y="204" width="106" height="18" rx="6" fill="#f59473" />
  </g>,
);
/** Holds the loudest blossom by its handle. */
const calyx = picture(
  70,
  60,
  <g>
    <path d="M36 34q26 6 30 24" fill="none" stroke="#3c9152" stroke-width="7" stroke-linecap="round" />
    <Leaf at={[38, 38]} turn={-30} />
    <Leaf at={[40, 36]} turn={80} />
    <Bloom at={[46, 40]} size={0.55} />
  </g>,
);

// ---- on the floor

const Tube = () => (
  <g>
    <circle cx="45" cy="48" r="42" fill="#c7b48c" />
    <circle cx="45" cy="45" r="42" fill="#e6d5ae" />
    <circle cx="45" cy="45" r="37" fill="#fffaf0" />
    <path
      d="M45 45m-30 0a30 30 0 1 1 30 30 22 22 0 1 1 22-22"
      fill="none"
      stroke="#d9cdb4"
      stroke-width="4"
      stroke-linecap="round"
    />
    <circle cx="45" cy="45" r="12" fill="#b98a58" />
    <circle cx="45" cy="45" r="7" fill="#7a5030" />
  </g>
);
const roll = picture(90, 92, <Tube />);
/** Comes out from under the roll: all that he plans to do today. */
const plan = picture(
  176,
  46,
  <g>
    <path d="M0 6h176v40H0z" fill="#d5c9b0" />
    <path d="M0 2h176v40H0z" fill="#fffaf0" />
    <Letters at={[78, 22]} size={24} fill="#d8434f">
      俯卧撑一万个
    </Letters>
  </g>,
);

const file = picture(
  104,
  84,
  <g>
    <path d="M2 10q0-8 8-8h30l10 12h46q8 0 8 8v54q0 8-8 8H10q-8 0-8-8z" fill="#3f7fd0" />
    <rect x="12" y="14" width="82" height="40" rx="3" fill="#fff" />
    <path d="M2 30h102v46q0 8-8 8H10q-8 0-8-8z" fill="#5b9ff0" />
    <path d="M2 30h102v7H2z" fill="#8fc0fa" />
    <Letters at={[53, 59]} size={29} fill="#fff" edge="#2f62ad" edgeWidth={7}>
      新任务
    </Letters>
  </g>,
);

const donkey = '#8f8a94';
const Ear = ({ x, turn }: { x: number; turn: number }) => (
  <g transform={`translate(${x} 66) rotate(${turn})`}>
    <path d="M-13 0q-10-44 13-64 23 20 13 64z" fill={donkey} />
    <path d="M-6-4q-6-32 6-46 12 14 6 46z" fill="#f0b9b6" />
  </g>
);
const ears = picture(
  100,
  70,
  <g>
    <Ear x={28} turn={-14} />
    <Ear x={72} turn={14} />
  </g>,
);

// ---- the customer's message

/** On the whole screen. */
const chat = picture(
  600,
  590,
  <g>
    <rect y="10" width="600" height="580" rx="34" fill="#1d2545" />
    <rect width="600" height="576" rx="34" fill="#39456f" />
    <rect x="20" y="20" width="560" height="536" rx="20" fill="#eef3ff" />
    <path d="M20 92V40q0-20 20-20h520q20 0 20 20v52z" fill="#4cb883" />
    <Letters at={[300, 58]} size={40} fill="#fff">
      客户 王总
    </Letters>
    <rect x="250" y="120" width="300" height="72" rx="22" fill="#a9e88f" />
    <Letters at={[400, 156]} size={34}>
      今天签合同吗？
    </Letters>
    <path d="M56 500l-8 42 50-20z" fill="#fff" />
    <rect x="46" y="222" width="410" height="310" rx="26" fill="#fff" />
    <Letters at={[250, 262]} size={38}>
      咕咕咕…下次一定！
    </Letters>
    <Prop art="dove" at={[250, 400]} size={220} />
  </g>,
);

export const things = {
  'image/image/pingmu2': vision,
  'image/image/pingmu': promised,
  'image/image/xiaban': goHome,
  'image/arrow': arrow,
  'image/dispenser': dispenser,
  'image/shine': shine,
  'image/desk': desk,
  'image/computer': computer,
  'image/badge': badge,
  'image/steamer': steamer,
  'image/lid': lid,
  'image/steam': steam,
  'image/vine': vine,
  'image/calyx': calyx,
  'image/roll': roll,
  'image/plan': plan,
  'image/file': file,
  'image/ears': ears,
  'image/chat': chat,
} satisfies Record<string, Picture>;

// ---- as they fly into the list

const big = (drawing: Child): Picture => picture(260, 260, <g>{drawing}</g>);

/** In the order of their ids. */
export const finds = [
  big(
    <g>
      <Prop art="egg" at={[130, 130]} size={230} />
      <ellipse cx="130" cy="146" rx="34" ry="46" fill="none" stroke="#fff" stroke-width="32" />
      <ellipse cx="130" cy="146" rx="34" ry="46" fill="none" stroke="#d8434f" stroke-width="18" />
    </g>,
  ),
  big(
    <g>
      <Prop art="fish" at={[130, 150]} size={220} />
      <Prop art="raised-hand" at={[138, 66]} size={112} turn={180} />
    </g>,
  ),
  big(
    <g transform="translate(16 30)">
      <path d="M90 176h140v16H90z" fill="#fffaf0" />
      <g transform="scale(2.1)">
        <Tube />
      </g>
      <Letters at={[95, 95]} size={112} fill="#d8434f" edge="#fff" edgeWidth={20}>
        卷
      </Letters>
    </g>,
  ),
  big(
    <g>
      <Prop art="dove" at={[130, 116]} size={220} />
      <Prop art="briefcase" at={[150, 206]} size={92} />
    </g>,
  ),
  big(
    <g transform="translate(130 130) scale(1.95)">
      <Pie />
    </g>,
  ),
  big(
    <g>
      <Prop art="donkey" at={[130, 112]} size={220} />
      <Prop art="steaming-bowl" at={[130, 206]} size={104} />
    </g>,
  ),
  big(
    <g>
      <path d="M176 176l74 26" stroke="#7a4a2f" stroke-width="24" stroke-linecap="round" />
      <ellipse cx="112" cy="186" rx="104" ry="46" fill="#272b3c" />
      <ellipse cx="112" cy="176" rx="104" ry="42" fill="#4a5070" />
      <ellipse cx="112" cy="176" rx="86" ry="31" fill="#33384f" />
      <Prop art="squid" at={[112, 104]} size={180} />
      <Prop art="fire" at={[112, 234]} size={56} />
    </g>,
  ),
  big(
    <g transform="translate(12 44) scale(2.55)">
      <Basket />
      <OilCake at={[46, 20]} size={78} />
    </g>,
  ),
];
