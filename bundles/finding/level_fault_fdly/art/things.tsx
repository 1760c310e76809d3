/** What wealth has done with perfectly good things. */
import { darker, Glow, icon, Letters, lighter, Person, type Picture, Prop, picture, prop } from '#art';
import type { Child } from '#engine/jsx-runtime';
import { sitter } from './looks.ts';

const gold = '#f2b632';
const red = '#d8343f';

const sign = picture(
  216,
  66,
  <g>
    <rect y="5" width="216" height="61" rx="12" fill={darker(gold, 0.35)} />
    <rect width="216" height="60" rx="12" fill={gold} />
    <rect x="7" y="7" width="202" height="46" rx="7" fill={red} />
    <Letters at={[108, 29]} size={43} fill="#ffe98a">
      汤臣二品
    </Letters>
  </g>,
);

// ---- the tree

const Tree = ({ children }: { children?: Child }) => (
  <g>
    <path d="M86 300q14-70 4-130l28-10q0 80 20 140z" fill="#8a5630" />
    <path d="M92 300q14-70 6-130l10-4q-2 70 2 134z" fill="#a86f40" />
    <g fill="#3f9a44">
      <circle cx="56" cy="140" r="54" />
      <circle cx="150" cy="144" r="54" />
      <circle cx="104" cy="82" r="72" />
    </g>
    <g fill="#63bd50">
      <circle cx="50" cy="128" r="44" />
      <circle cx="146" cy="130" r="44" />
      <circle cx="100" cy="70" r="60" />
    </g>
    {children}
  </g>
);
const tree = picture(206, 304, <Tree />);
const moneyTree = picture(
  206,
  304,
  <Tree>
    <Glow at={[100, 96]} radius={110} colour="#fff09a" strength={0.8} />
    {[
      [36, 150],
      [62, 104],
      [100, 148],
      [142, 164],
      [164, 116],
      [122, 96],
      [86, 50],
      [134, 46],
    ].map(([x, y]) => (
      <g>
        <path d={`M${x} ${y! - 30}v16`} stroke={red} stroke-width="4" />
        <Prop art="coin" at={[x!, y!]} size={40} />
      </g>
    ))}
  </Tree>,
);

/** What runs out of the bottle. */
const wine = picture(
  60,
  84,
  <g>
    <path d="M46 0q8 40-12 60-12 8-22 16" fill="none" stroke="#a3203f" stroke-width="10" stroke-linecap="round" />
    <path d="M47 2q8 38-13 58" fill="none" stroke="#e0607a" stroke-width="4" stroke-linecap="round" />
    <ellipse cx="18" cy="77" rx="18" ry="6" fill="#a3203f" />
  </g>,
);

// ---- under his feet

const painting = picture(
  190,
  104,
  <g>
    <path d="M26 4h138l26 90H0z" fill={darker(gold, 0.4)} />
    <path d="M26 0h138l26 90H0z" fill={gold} />
    <defs>
      <clipPath id="canvas">
        <path d="M36 10h118l18 70H18z" />
      </clipPath>
    </defs>
    <g clip-path="url(#canvas)">
      <rect width="190" height="104" fill="#7a8f5a" />
      <path d="M0 50q50-24 100-4t90-8v70H0z" fill="#566b3f" />
      <Person look={sitter} does={{ pose: { arms: ['middle'], face: 'calm' } }} height={190} at={[95, 200]} />
    </g>
  </g>,
);

// ---- the robe

const Stand = () => (
  <g stroke="#7a3524" stroke-width="11" stroke-linecap="round">
    <path d="M22 22v186M158 22v186M10 210h24M146 210h24" />
    <path d="M8 22h164" stroke="#9c4a30" />
  </g>
);
const stand = picture(180, 216, <Stand />);
const folded = picture(
  136,
  74,
  <g>
    <rect x="4" y="8" width="128" height="62" rx="26" fill="#d98f1e" />
    <rect x="4" y="4" width="128" height="58" rx="26" fill="#ffcf3a" />
    <path d="M14 22h108M14 40h108" stroke="#e5a626" stroke-width="5" stroke-linecap="round" />
    <rect x="56" width="24" height="72" rx="4" fill={red} />
    <path d="M68 38l-26 30M68 38l26 30" stroke={red} stroke-width="9" stroke-linecap="round" />
  </g>,
);
const wave = (y: number) => `M44 ${y}q11-12 22 0t22 0 22 0 22 0`;
const robe = picture(
  178,
  186,
  <g>
    <path d="M40 4h98l40 22-6 52-38-6v110H44V72L6 78 0 26z" fill="#d98f1e" />
    <path d="M40 0h98l40 22-6 50-38-6v110H44V66L6 72 0 22z" fill="#ffcf3a" />
    <path d="M4 56l3 16 37-6V50zM174 56l-3 16-37-6V50z" fill="#2f77c8" />
    <path d="M74 0h30L89 26z" fill="#fff" />
    <path d="M70 0l19 30L108 0" fill="none" stroke={red} stroke-width="7" />
    <Prop art="dragon" at={[89, 84]} size={86} />
    <path d={`${wave(150)}v26H44z`} fill="#2f77c8" />
    <path d={wave(152)} fill="none" stroke="#fff" stroke-width="5" />
    <path d={wave(166)} fill="none" stroke="#8fd0f2" stroke-width="5" />
  </g>,
);

// ---- bag, belt, poster

/** With leeks in it. */
const bag = picture(
  104,
  140,
  <g>
    {[-14, -4, 7, 17].map((turn, i) => (
      <g transform={`rotate(${turn} 52 120)`}>
        <rect x={46} y={14 + (i % 2) * 10} width="10" height="80" rx="5" fill="#f2f7dc" />
        <path d={`M46 ${50 + (i % 2) * 10}V8l5-8 5 8v${42 + (i % 2) * 10}z`} fill="#58b04a" />
      </g>
    ))}
    <Prop art="handbag" at={[52, 92]} size={100} />
    <circle cx="52" cy="106" r="17" fill={gold} />
    <Letters at={[52, 105]} size={20} fill="#7a3524">
      名牌
    </Letters>
  </g>,
);

/** A string of a thousand, many times over. */
const belt = picture(
  126,
  56,
  <g>
    {[12, 30, 46].map((y, row) => (
      <g>
        <path d={`M2 ${y - 4}q61 16 122 0`} fill="none" stroke={red} stroke-width="5" />
        {Array.from({ length: 8 - (row % 2) }, (_, i) => {
          const x = 10 + (row % 2) * 7 + i * 15;
          const low = y + 6 - ((x - 63) / 24) ** 2;
          return (
            <g>
              <circle cx={x} cy={low} r="9" fill="#b8741c" />
              <circle cx={x} cy={low - 1} r="8" fill="#ffd45a" />
              <rect x={x - 3} y={low - 4} width="6" height="6" fill="#7a4a14" />
            </g>
          );
        })}
      </g>
    ))}
  </g>,
);

const board = (inside: Child, lit: string) =>
  picture(
    108,
    124,
    <g>
      <rect width="108" height="124" rx="8" fill="#2b2f3a" />
      <rect x="7" y="7" width="94" height="110" rx="4" fill={lit} />
      {inside}
    </g>,
  );
const poster = board(
  <g>
    <Letters at={[54, 28]} size={25} fill="#fff">
      爱心捐款
    </Letters>
    <Letters at={[54, 66]} size={44} fill="#fff36a" edge="#a3203f">
      1元
    </Letters>
    <Letters at={[54, 102]} size={19} fill="#ffe0ec">
      感动全城
    </Letters>
  </g>,
  '#e0346f',
);
const darkPoster = board(
  <Letters at={[54, 62]} size={24} fill="#8f98a8">
    夜间播出
  </Letters>,
  '#4a5262',
);

// ---- for the glass

const medallion = picture(
  108,
  108,
  <g>
    <circle cx="54" cy="57" r="50" fill="#b8701a" />
    <circle cx="54" cy="53" r="50" fill="#ffe27a" />
    <circle cx="54" cy="53" r="40" fill="none" stroke="#d98f1e" stroke-width="5" />
    <Letters at={[54, 52]} size={50} fill="#c9781a">
      豪
    </Letters>
  </g>,
);
const condemned = picture(
  108,
  108,
  <g>
    <circle cx="54" cy="54" r="54" fill="#efe3c4" />
    <circle cx="54" cy="54" r="46" fill="none" stroke="#d9261f" stroke-width="9" />
    <Letters at={[54, 52]} size={66} fill="#d9261f">
      拆
    </Letters>
  </g>,
);

const stone = '#a9a79c';
const Rocks = ({ children }: { children?: Child }) => (
  <g>
    <path d="M2 122q-2-40 24-52 2-44 40-46 14-26 44-18 30 6 32 40 34 10 28 76z" fill={darker(stone, 0.2)} />
    <path d="M8 112q0-34 24-42 2-40 36-40 14-24 40-14 24 8 24 38l-24 58z" fill={lighter(stone, 0.16)} />
    {children}
  </g>
);
const rockery = picture(
  172,
  124,
  <Rocks>
    <Prop art="seedling" at={[124, 34]} size={40} />
    <path d="M60 62q14 10 10 28M104 54q-6 16 6 30" fill="none" stroke={darker(stone, 0.3)} stroke-width="6" />
  </Rocks>,
);
const mine = picture(
  172,
  124,
  <Rocks>
    <path d="M36 124V80a50 44 0 0 1 100 0v44z" fill="#2a1c18" />
    <path d="M40 124V66M132 124V66M32 66h108" stroke="#9c6334" stroke-width="12" stroke-linecap="round" />
    <Prop art="gold-bars" at={[86, 98]} size={78} />
    <Glow at={[86, 88]} radius={50} colour="#ffe27a" />
    <rect x="62" y="36" width="48" height="38" rx="5" fill="#fff1c9" />
    <Letters at={[86, 54]} size={30} fill="#7a3524">
      矿
    </Letters>
  </Rocks>,
);

// ---- red packets, and oil

const gun = picture(
  150,
  112,
  <g>
    <path d="M10 104h104l-12-24H22z" fill={darker(gold, 0.3)} />
    <Prop art="water-pistol" at={[72, 62]} size={112} flip />
    <Prop art="red-envelope" at={[132, 28]} size={42} turn={24} />
    <Prop art="red-envelope" at={[112, 14]} size={30} turn={-16} />
  </g>,
);

const oil = '#2b2118';
/** From the mouth of the jet to where it falls, and how thick it is there. */
const spouts = [
  ['M110 170C104 70 72 44 46 84 28 112 24 150 24 200', 26],
  ['M110 170C116 70 148 44 174 84 192 112 196 150 196 188', 26],
  ['M108 180C96 104 80 108 70 136 62 158 62 190 64 230', 20],
  ['M112 180C124 104 140 108 150 136 158 158 158 190 156 246', 20],
  ['M110 190C106 120 108 80 112 52', 30],
] as const;

const jet = picture(
  220,
  760,
  <g stroke-linecap="round" stroke-linejoin="round">
    {[
      ['#ffcf3a', 12],
      [oil, 0],
    ].map(([colour, edge]) => (
      <g stroke={colour as string} fill="none">
        {spouts.map(([way, width]) => (
          <path d={way} stroke-width={width + Number(edge)} />
        ))}
        <path d="M110 150C98 260 120 330 108 430 98 540 118 640 110 760" stroke-width={52 + Number(edge)} />
      </g>
    ))}
    <path
      d="M98 190C88 290 110 350 97 450 90 540 106 640 99 750M38 116q-9 26-9 56M174 96q12 20 14 48M76 150q-5 24-5 50"
      fill="none"
      stroke="#7a5a3a"
      stroke-width="7"
    />
    {[
      [24, 246, 11],
      [196, 236, 13],
      [60, 280, 9],
      [172, 286, 10],
      [80, 32, 9],
      [146, 26, 7],
    ].map(([x, y, r]) => (
      <path
        d={`M${x} ${y! - r! * 2}q${r! * 1.5} ${r! * 1.7} 0 ${r! * 3}q${-r! * 1.5} ${-r! * 1.3} 0 ${-r! * 3}z`}
        fill={oil}
      />
    ))}
  </g>,
);
export const things = {
  'image/sign': sign,
  'image/tree': tree,
  'image/money-tree': moneyTree,
  'image/wine': wine,
  'image/painting': painting,
  'image/stand': stand,
  'image/folded': folded,
  'image/robe': robe,
  'image/bag': bag,
  'image/belt': belt,
  'image/poster': poster,
  'image/dark-poster': darkPoster,
  'image/medallion': medallion,
  'image/condemned': condemned,
  'image/rockery': rockery,
  'image/mine': mine,
  'image/gun': gun,
  'image/jet': jet,
} satisfies Record<string, Picture>;

/** For the list. */
export const icons = [
  sign,
  prop('helicopter'),
  prop('bottle-with-popping-cork'),
  painting,
  robe,
  bag,
  belt,
  moneyTree,
  prop('red-envelope'),
  poster,
  mine,
  condemned,
].map((drawn, index) => [`icon/${index + 1}`, icon(drawn)] as const);
