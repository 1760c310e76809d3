/** What the thief has made of the treasures, and what he has hidden them behind. */
import { darker, Letters, lighter, type Picture, Prop, picture } from '#art';
import type { Child } from '#engine/jsx-runtime';
import { WarriorLegs, WarriorTop } from './treasures.tsx';

// ---- household goods

const Tag = ({ children, at: [x, y], turn = 0 }: { children: string; at: [number, number]; turn?: number }) => (
  <g transform={`translate(${x} ${y}) rotate(${turn})`}>
    <rect x={-13 * children.length - 6} y="-17" width={26 * children.length + 12} height="36" rx="4" fill="#c9a24a" />
    <rect x={-13 * children.length - 6} y="-19" width={26 * children.length + 12} height="35" rx="4" fill="#fff3c4" />
    <Letters at={[0, -2]} size={24}>
      {children}
    </Letters>
  </g>
);
const tag = (text: string): Picture =>
  picture(
    26 * text.length + 16,
    46,
    <Tag at={[13 * text.length + 8, 24]} turn={-3}>
      {text}
    </Tag>,
  );

const teaBag = picture(
  44,
  56,
  <g>
    <path d="M4 4q26 0 18 22" fill="none" stroke="#fff" stroke-width="3" />
    <rect x="8" y="24" width="30" height="30" rx="4" fill="#ffd45e" />
    <Letters at={[23, 38]} size={22}>
      茶
    </Letters>
  </g>,
);

const tap = picture(
  74,
  72,
  <g>
    <rect x="4" y="14" width="40" height="13" rx="5" fill="#b9c6d6" />
    <path d="M36 14h16q8 0 8 8v14H46V27H36z" fill="#8fa0b6" />
    <rect x="18" width="22" height="9" rx="4" fill="#ee5f5b" />
    <rect x="25" y="6" width="8" height="10" fill="#8fa0b6" />
    <path d="M53 42q8 12 0 16-8-4 0-16z" fill="#5cc0f5" />
  </g>,
);

const basket = '#b9793f';
const logs = picture(
  132,
  84,
  <g>
    <path d="M10 26h112l-12 56H22z" fill={darker(basket, 0.3)} />
    <path d="M8 22h116l-12 56H20z" fill={basket} />
    {[0, 1, 2, 3, 4, 5, 6].map(i => (
      <path
        d={`M${20 + i * 15} 30v42`}
        stroke={i % 2 ? darker(basket, 0.22) : lighter(basket, 0.25)}
        stroke-width="8"
      />
    ))}
    <rect x="2" y="16" width="128" height="14" rx="7" fill={lighter(basket, 0.22)} />
  </g>,
);
const wood = picture(
  120,
  70,
  <g>
    {[
      [20, 40, -20],
      [100, 38, 18],
      [84, 50, 6],
    ].map(([x, y, turn]) => (
      <g transform={`translate(${x} ${y}) rotate(${turn})`}>
        <rect x="-14" y="-32" width="28" height="66" rx="6" fill="#8a5a34" />
        <ellipse cy="-30" rx="14" ry="7" fill="#e8c48e" />
        <ellipse cy="-30" rx="7" ry="3" fill="#c99a5e" />
      </g>
    ))}
  </g>,
);
const sheet = picture(
  44,
  54,
  <g>
    <rect width="44" height="54" rx="2" fill="#fbf1d8" />
    <path d="M10 8v38M20 8v30M30 8v38" stroke="#5b3a29" stroke-width="4" stroke-dasharray="7 4" />
  </g>,
);

const bracket = picture(
  150,
  90,
  <g>
    <rect x="2" y="6" width="146" height="16" rx="6" fill="#9c2f2a" />
    <rect x="2" y="4" width="146" height="11" rx="5" fill="#d8483c" />
    <circle cx="8" cy="12" r="9" fill="#f5c23f" />
    <circle cx="142" cy="12" r="9" fill="#f5c23f" />
    <path d="M48 20v14M76 20v14" stroke="#f5c23f" stroke-width="5" />
  </g>,
);

const mallet = picture(
  98,
  98,
  <g transform="rotate(45 49 49)">
    <rect x="43" y="26" width="13" height="84" rx="6" fill="#c98a4e" />
    <rect x="50" y="26" width="6" height="84" rx="3" fill="#a86c36" />
    <rect x="16" y="-8" width="66" height="40" rx="9" fill="#8f3d34" />
    <rect x="16" y="-8" width="66" height="28" rx="9" fill="#c2574a" />
    <rect x="22" y="-8" width="8" height="40" fill="#f5c23f" />
    <rect x="68" y="-8" width="8" height="40" fill="#f5c23f" />
  </g>,
);

// ---- the statue: two parcels

const Tape = ({ y }: { y: number }) => (
  <g>
    <path d={`M8 ${y}h100v15H8z`} fill="#e8d3a0" opacity=".9" />
    <path d={`M8 ${y}h100v4H8z`} fill="#fff" opacity=".4" />
  </g>
);
const upperHalf = picture(
  116,
  160,
  <g>
    <WarriorTop />
    <Tape y={126} />
    <g transform="translate(58 114) rotate(-6)">
      <rect x="-34" y="-14" width="68" height="28" rx="3" fill="#ee5f5b" />
      <Letters at={[0, 0]} size={20} fill="#fff">
        已打包
      </Letters>
    </g>
  </g>,
);
const lowerHalf = picture(
  116,
  104,
  <g>
    <ellipse cx="58" cy="6" rx="36" ry="6" fill="#8a5f3c" />
    <g transform="translate(0 2)">
      <WarriorLegs />
    </g>
    <Tape y={56} />
  </g>,
);

// ---- wallpaper

/** Cheap, crooked, and coming off at a corner. */
const wallpaper = picture(
  212,
  362,
  <g>
    <defs>
      <clipPath id="strip">
        <path d="M4 4h140l64 62v292H4z" />
      </clipPath>
    </defs>
    <g clip-path="url(#strip)">
      <rect width="212" height="362" fill="#f3c9a0" />
      {[0, 1, 2, 3, 4, 5].map(i => (
        <rect x={4 + i * 38} width="16" height="362" fill="#eab47f" />
      ))}
      {[0, 1, 2, 3, 4, 5, 6, 7].map(row =>
        [0, 1, 2, 3].map(column => (
          <Letters at={[30 + column * 50 + (row % 2) * 22, 28 + row * 46]} size={30} fill="#d8863f">
            $
          </Letters>
        )),
      )}
    </g>
    <path d="M144 4q-14 40 2 58 24 14 62 4z" fill="#fff6e4" />
    <path d="M144 4q-14 40 2 58 10 6 24 8-10-30-26-66z" fill="#d9c6a8" />
    {[
      [10, 10, -40],
      [12, 350, 40],
      [200, 350, -40],
    ].map(([x, y, turn]) => (
      <rect
        x="-22"
        y="-8"
        width="44"
        height="16"
        fill="#fff9d8"
        opacity=".8"
        transform={`translate(${x} ${y}) rotate(${turn})`}
      />
    ))}
  </g>,
);

/** All that is left of the wall. */
const bricks = picture(
  200,
  350,
  <g>
    <path d="M6 10l50-8 60 8 78-6 4 120-8 90 8 130-90 4-104-4 6-140-8-80z" fill="#6b3a42" />
    {Array.from({ length: 9 }, (_, row) =>
      [0, 1, 2].map(column => (
        <rect
          x={14 + column * 60 - (row % 2) * 6}
          y={16 + row * 36}
          width={row % 2 ? 54 : 52}
          height="29"
          rx="4"
          fill={(row + column) % 3 ? '#c47a5c' : '#b3664c'}
        />
      )),
    )}
  </g>,
);

// ---- furniture that opens

const walnut = '#a5643c';
const Case = ({ width, height, children }: { width: number; height: number; children?: Child }) => (
  <g>
    <rect y="5" width={width} height={height - 5} rx="8" fill={darker(walnut, 0.3)} />
    <rect width={width} height={height - 6} rx="8" fill={walnut} />
    <rect x="-5" y="-4" width={width + 10} height="15" rx="6" fill={lighter(walnut, 0.2)} />
    {children}
  </g>
);
const Door = ({ at: [x, y], size: [width, height] }: { at: [number, number]; size: [number, number] }) => (
  <g transform={`translate(${x} ${y})`}>
    <rect width={width} height={height} rx="5" fill={lighter(walnut, 0.12)} />
    <rect x="9" y="10" width={width - 18} height={height - 20} rx="4" fill={darker(walnut, 0.12)} />
    <rect x="13" y="14" width={width - 26} height={height - 28} rx="3" fill={walnut} />
  </g>
);
const wardrobe = picture(
  176,
  312,
  <g transform="translate(6 6)">
    <Case width={164} height={304}>
      <rect x="10" y="18" width="144" height="270" rx="4" fill="#4a2738" />
      <rect x="10" y="30" width="144" height="7" fill="#f5c23f" />
      <Prop art="bucket" stands={[46, 284]} size={58} />
      <Prop art="mop" at={[128, 206]} size={[60, 150]} />
    </Case>
  </g>,
);
const wardrobeLeaf = picture(
  75,
  276,
  <g>
    <Door at={[0, 0]} size={[75, 276]} />
    <rect x="59" y="118" width="8" height="44" rx="4" fill="#f5c23f" />
  </g>,
);
const shoeCabinet = picture(
  172,
  126,
  <g transform="translate(6 6)">
    <Case width={160} height={118}>
      <rect x="10" y="18" width="140" height="84" rx="4" fill="#4a2738" />
    </Case>
  </g>,
);
const shoeLeaf = picture(
  73,
  88,
  <g>
    <Door at={[0, 0]} size={[73, 88]} />
    <circle cx="37" cy="44" r="24" fill="#fff3dc" />
    <Prop art="running-shoe" at={[37, 46]} size={38} />
  </g>,
);

const bump = picture(
  40,
  50,
  <g>
    <path d="M2 50Q4 4 20 4t18 46z" fill="#f08c86" />
    <path d="M12 24q2-10 8-11" fill="none" stroke="#fff" stroke-width="5" stroke-linecap="round" opacity=".8" />
  </g>,
);

// ---- the floor

/** Light comes through the cracks. */
const slab = picture(
  216,
  104,
  <g>
    <path d="M26 4h164l22 88H4z" fill="#b98f93" />
    <path d="M26 0h164l22 86H4z" fill="#f9ecdc" />
    <g fill="none" stroke="#ffd23e" stroke-width="17" stroke-linejoin="round" opacity=".6">
      <path d="M108 40l-34-18-30 8M108 40l40-16 26 8M108 40l-18 26-46 4M108 40l32 20 10 24" />
    </g>
    <g fill="none" stroke="#8a5a34" stroke-width="5" stroke-linejoin="round" stroke-linecap="round">
      <path d="M108 40l-34-18-30 8M108 40l40-16 26 8M108 40l-18 26-46 4M108 40l32 20 10 24" />
    </g>
  </g>,
);
const hole = picture(
  216,
  104,
  <g>
    <path d="M26 0h164l22 86q-104 18-208 0z" fill="#7a4a2c" />
    <path d="M38 12h140l16 66q-86 12-172 0z" fill="#4a2a1a" />
    <g fill="#9a6640">
      <ellipse cx="30" cy="84" rx="26" ry="12" />
      <ellipse cx="186" cy="84" rx="24" ry="11" />
      <ellipse cx="108" cy="92" rx="30" ry="9" />
    </g>
  </g>,
);
const weight = picture(
  360,
  330,
  <g>
    <rect x="160" y="170" width="42" height="160" rx="16" fill="#a86c36" />
    <rect x="160" y="170" width="24" height="160" rx="12" fill="#c98a4e" />
    <rect x="10" y="20" width="340" height="176" rx="34" fill="#8f3d34" />
    <rect x="10" y="10" width="340" height="160" rx="34" fill="#c2574a" />
    <rect x="34" y="10" width="26" height="186" fill="#f5c23f" />
    <rect x="300" y="10" width="26" height="186" fill="#f5c23f" />
    <Letters at={[180, 94]} size={78} fill="#fff" edge="#7c2a24" edgeWidth={16}>
      1000吨
    </Letters>
  </g>,
);

/** Stamped where a thing has gone home. */
const seal = picture(
  72,
  72,
  <g transform="rotate(-8 36 36)">
    <rect x="6" y="6" width="60" height="60" rx="9" fill="#d8352f" />
    <rect x="12" y="12" width="48" height="48" rx="5" fill="none" stroke="#fff3e0" stroke-width="3.5" />
    <Letters at={[36, 35]} size={38} fill="#fff3e0">
      还
    </Letters>
  </g>,
);

export const things = {
  'image/tag-rag': tag('抹布'),
  'image/tea-bag': teaBag,
  'image/tap': tap,
  'image/logs': logs,
  'image/wood': wood,
  'image/sheet': sheet,
  'image/bracket': bracket,
  'image/mallet': mallet,
  'image/upper-half': upperHalf,
  'image/lower-half': lowerHalf,
  'image/wallpaper': wallpaper,
  'image/bricks': bricks,
  'image/wardrobe': wardrobe,
  'image/wardrobe-leaf': wardrobeLeaf,
  'image/shoe-cabinet': shoeCabinet,
  'image/shoe-leaf': shoeLeaf,
  'image/bump': bump,
  'image/slab': slab,
  'image/hole': hole,
  'image/weight': weight,
  'image/seal': seal,
} satisfies Record<string, Picture>;
