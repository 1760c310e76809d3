/** What a household of two is worth. */
import { Card, Cropped, darker, Letters, lighter, Person, type Picture, Prop, picture, prop } from '#art';
import type { Child } from '#engine/jsx-runtime';
import { wife } from './people.ts';

const wood = '#b87b4b';

// ---- on the wall

const blade = (turn: number) => (
  <path
    d="M0-9L104-24q16 4 14 24t-16 24L0 9z"
    fill="#7fb7b0"
    stroke={darker('#7fb7b0', 0.3)}
    stroke-width="4"
    transform={`rotate(${turn})`}
  />
);
/** Of its three blades one has become a ladle. */
const fan = picture(
  270,
  104,
  <g>
    <g transform="translate(135 50) scale(1 .42)">
      {blade(12)}
      {blade(168)}
      <path d="M0-6L6-44" stroke="#6b6f78" stroke-width="8" />
    </g>
    <path d="M128 0h14v34h-14z" fill="#6b6f78" />
    <path d="M107 32h56l-8 34h-40z" fill="#d8b04c" />
    <path d="M107 32h56l-2 9h-52z" fill="#f0d27c" />
    <path d="M135 66v26" stroke="#8a6a2a" stroke-width="3" />
    <circle cx="135" cy="96" r="6" fill="#d8453f" />
  </g>,
);

const Cake = ({ at, size }: { at: [number, number]; size: number }) => (
  <g>
    <Prop art="flatbread" at={at} size={size} />
    {[-0.2, 0, 0.2].map((x, i) => (
      <ellipse
        cx={at[0] + x * size}
        cy={at[1] - (i % 2 ? 0.16 : 0.02) * size}
        rx={size / 32}
        ry={size / 22}
        fill="#fff6dc"
      />
    ))}
  </g>
);

/** By the master himself. */
const painting = picture(
  132,
  132,
  <g>
    <Card size={[128, 126]} radius={6} fill="#8a5a34" />
    <rect x="9" y="9" width="110" height="108" fill="#fbf1da" />
    <Cake at={[64, 56]} size={78} />
    <path d="M42 14q-6 10 0 18M64 10q-6 10 0 16M86 14q-6 10 0 18" stroke="#b9a98c" stroke-width="4" fill="none" />
    <rect x="92" y="92" width="20" height="20" rx="3" fill="#c8363f" />
    <Letters at={[102, 102]} size={15} fill="#fff">
      大
    </Letters>
  </g>,
);

// ---- where he lies

const bed = picture(
  330,
  150,
  <g>
    <path d="M14 60h16v90H14zM300 60h16v90h-16z" fill={darker(wood, 0.36)} />
    <path d="M2 6q0-6 6-6h16q6 0 6 6v106H2z" fill={wood} />
    <path d="M2 6q0-6 6-6h16q6 0 6 6v6H2z" fill={lighter(wood, 0.25)} />
    <path d="M300 44h28v68h-28z" fill={wood} />
    <path d="M300 44h28v7h-28z" fill={lighter(wood, 0.25)} />
    <rect x="24" y="70" width="282" height="34" rx="10" fill="#f4ead2" />
    <path d="M24 92h282v4q0 8-8 8H32q-8 0-8-8z" fill="#d9c9a4" />
    <rect x="16" y="100" width="298" height="22" rx="4" fill={darker(wood, 0.14)} />
    <path d="M112 74l26 4-4 22-26-2z" fill="#8fb8d8" />
    <path d="M110 76l26 2" stroke="#fff" stroke-width="3" stroke-dasharray="5 4" />
    {/* A brick is its fourth leg. */}
    <rect x="294" y="132" width="34" height="18" rx="2" fill="#b9563f" />
  </g>,
);
const pillow = picture(
  84,
  54,
  <g>
    <path d="M8 8q34-12 68 0 12 20 0 40-34 8-68 0-12-20 0-40z" fill="#e9dcc0" />
    <path d="M10 8q32-10 64 0 9 14 2 28-34 8-68 0-7-14 2-28z" fill="#fffaf0" />
  </g>,
);
const patches: [number, number, string][] = [
  [18, 16, '#ffc96b'],
  [74, 34, '#8fd0c0'],
  [118, 12, '#f7a8b8'],
];
const quilt = picture(
  176,
  78,
  <g>
    <path d="M12 14Q60-8 150 8q24 6 22 62-84 16-166 0-8-30 6-56z" fill={darker('#c8525c', 0.24)} />
    <path d="M14 10Q60-8 148 6q22 6 20 54-82 14-158 0-8-26 4-50z" fill="#d8636c" />
    {patches.map(([x, y, colour]) => (
      <g transform={`translate(${x} ${y}) rotate(6)`}>
        <rect width="32" height="26" rx="3" fill={colour} />
        <rect x="3" y="3" width="26" height="20" fill="none" stroke="#fff" stroke-width="2.5" stroke-dasharray="5 4" />
      </g>
    ))}
  </g>,
);
const mat = picture(
  320,
  70,
  <g>
    <path d="M26 4h268l26 58H0z" fill={darker('#dcb764', 0.3)} />
    <path d="M26 2h268l24 54H2z" fill="#dcb764" />
    {[14, 26, 38, 50].map(y => (
      <path d={`M${26 - y * 0.44} ${y}h${268 + y * 0.88}`} stroke="#b98f3f" stroke-width="3" />
    ))}
    <path d="M90 2l-12 54M230 2l12 54" stroke="#c8525c" stroke-width="6" />
  </g>,
);

const medicine = picture(
  96,
  96,
  <g>
    <path
      d="M34 22q-10-10 0-20M56 20q-10-10 0-18"
      stroke="#fff"
      stroke-width="6"
      fill="none"
      stroke-linecap="round"
      opacity=".75"
    />
    <path d="M70 52l24-14 2 8-22 18z" fill="#7a4a30" />
    <path d="M12 46q34-10 68 0 10 34-14 48H26Q2 80 12 46z" fill="#8f5a3a" />
    <path d="M14 46q32-8 64 0l1 10q-33 8-66 0z" fill="#b27a52" />
    <ellipse cx="46" cy="42" rx="30" ry="8" fill="#5d3a26" />
    <path d="M20 40q26-16 52 0z" fill="#c48e62" />
    <circle cx="46" cy="30" r="6" fill="#5d3a26" />
    <rect x="30" y="58" width="32" height="30" rx="3" fill="#f6e6c0" />
    <Letters at={[46, 73]} size={26} fill="#a32a35">
      药
    </Letters>
  </g>,
);

// ---- what stands about

const CABINET = { width: 156, height: 256 };
const Cabinet = ({ children }: { children: Child }) => (
  <g>
    <path d={`M14 230h18v26H14zM124 230h18v26h-18z`} fill={darker(wood, 0.4)} />
    <rect y="4" width="156" height="234" rx="8" fill={darker(wood, 0.3)} />
    <rect width="156" height="232" rx="8" fill={wood} />
    <rect width="156" height="12" rx="6" fill={lighter(wood, 0.25)} />
    {children}
  </g>
);
const door = (x: number, ring: number) => (
  <g>
    <rect x={x} y="20" width="66" height="202" rx="4" fill={lighter(wood, 0.1)} />
    <rect x={x + 9} y="30" width="48" height="80" rx="4" fill={darker(wood, 0.08)} />
    <rect x={x + 9} y="124" width="48" height="88" rx="4" fill={darker(wood, 0.08)} />
    <circle cx={ring} cy="120" r="7" fill="none" stroke="#f0c14a" stroke-width="5" />
  </g>
);
const cabinet = picture(CABINET.width, CABINET.height, <Cabinet>{[door(10, 68), door(80, 88)]}</Cabinet>);
const cabinetOpen = picture(
  CABINET.width + 72,
  CABINET.height,
  <g transform="translate(36 0)">
    <Cabinet>
      <g>
        <rect x="10" y="20" width="136" height="202" rx="4" fill={darker(wood, 0.58)} />
        <rect x="10" y="116" width="136" height="11" fill={wood} />
        <path d="M20 222v-34h34v34zM58 222v-22h30v22z" fill="#8f6f52" />
        <path d="M96 222q4-40 22-40t22 40z" fill="#6f8f9a" />
      </g>
    </Cabinet>
    <path d="M0 6l-34-8v244l34-12z" fill={lighter(wood, 0.14)} />
    <path d="M156 6l34-8v244l-34-12z" fill={darker(wood, 0.12)} />
  </g>,
);

const sheer = '#e3ac8c';
/** Filled with what hangs in every kitchen. */
const Stocking = ({ x }: { x: number }) => (
  <g transform={`translate(${x} 0)`}>
    <Prop art="garlic" at={[28, 20]} size={38} />
    <path
      d="M10 26h36q6 16 2 28 8 14 0 28 8 14 2 30 10 8 22 12 14 10-2 20-28 6-50-4-16-10-12-30-6-14 0-28-6-14 0-28-4-14 2-28z"
      fill={sheer}
      stroke={darker(sheer, 0.3)}
      stroke-width="4"
    />
    <g fill="none" stroke={darker(sheer, 0.16)} stroke-width="4">
      <path d="M14 56q14 8 30 0M14 84q14 8 30 0M14 112q14 8 30 0" />
      <path d="M28 62v14M28 90v14" />
    </g>
    <path d="M8 22h40v12H8z" fill={darker(sheer, 0.4)} />
  </g>
);
const stockings = picture(
  146,
  152,
  <g>
    <Stocking x={0} />
    <Stocking x={68} />
  </g>,
);
const rack = picture(
  150,
  270,
  <g stroke-linecap="round" fill="none">
    <path d="M40 264L74 30M110 264L76 30" stroke="#8a9a4a" stroke-width="9" />
    <path d="M8 46h134" stroke="#a8b85f" stroke-width="10" />
    <path d="M44 46h2M104 46h2" stroke="#6f7d38" stroke-width="10" />
  </g>,
);

const tub = picture(
  170,
  104,
  <g>
    <path d="M6 34h158l-16 66q-64 8-126 0z" fill={darker(wood, 0.18)} />
    <path d="M6 34h158l-2 10H8z" fill={lighter(wood, 0.1)} />
    {[38, 70, 102, 134].map(x => (
      <path d={`M${x} 40l${(85 - x) * 0.14} 60`} stroke={darker(wood, 0.36)} stroke-width="3" />
    ))}
    <path d="M12 62q73 16 146 0l-2 10q-71 14-142 0z" fill="#d8b04c" />
    <ellipse cx="85" cy="34" rx="80" ry="18" fill={darker(wood, 0.34)} />
    <ellipse cx="85" cy="35" rx="71" ry="14" fill="#8fd6ea" />
    <path d="M30 34q18-8 36 0M92 40q18-6 36 0" stroke="#fff" stroke-width="4" fill="none" stroke-linecap="round" />
    <g fill="#f58bb0">
      <ellipse cx="58" cy="40" rx="9" ry="4" />
      <ellipse cx="112" cy="30" rx="9" ry="4" />
      <ellipse cx="80" cy="28" rx="7" ry="3" />
    </g>
    <path
      d="M60 18q-8-8 0-16M86 14q-8-6 0-14M112 18q-8-8 0-16"
      stroke="#fff"
      stroke-width="5"
      fill="none"
      stroke-linecap="round"
      opacity=".7"
    />
  </g>,
);

const Basket = ({ x }: { x: number }) => (
  <g transform={`translate(${x} 0)`}>
    <path d="M38 16L8 74M38 16l30 58" stroke="#8a6a3a" stroke-width="4" />
    <Cake at={[24, 66]} size={36} />
    <Cake at={[52, 66]} size={36} />
    <Cake at={[38, 58]} size={36} />
    <path d="M0 72h76l-8 38q-30 6-60 0z" fill="#d2a258" />
    <path d="M3 84h70M5 97h66" stroke="#a87a38" stroke-width="4" />
    <path d="M0 70h76v8H0z" fill="#e8c07a" />
  </g>
);
const pole = picture(
  250,
  116,
  <g>
    <path d="M10 18q115-20 230 0" fill="none" stroke={darker(wood, 0.2)} stroke-width="10" stroke-linecap="round" />
    <Basket x={0} />
    <Basket x={174} />
  </g>,
);

const deed = picture(
  110,
  84,
  <g>
    <path d="M4 8q50-8 104 0v70q-52 8-104 0z" fill={darker('#f4dca0', 0.24)} />
    <path d="M2 5q50-8 104 0v70q-52 8-104 0z" fill="#f4dca0" />
    <Letters at={[54, 26]} size={30} fill="#8a2f26">
      地契
    </Letters>
    <path d="M16 50h46M16 62h36" stroke="#b08a50" stroke-width="5" />
    <rect x="72" y="44" width="26" height="26" rx="3" fill="#d8453f" />
  </g>,
);

/** As beautiful as she is said to be. */
const photo = picture(
  150,
  176,
  <g>
    <Card size={[146, 170]} radius={6} fill="#fff" />
    <rect x="11" y="11" width="124" height="124" rx="3" fill="#ffd7a8" />
    <Cropped at={[11, 11]} size={[124, 124]} radius={3}>
      <Person look={wife} does={['winkAtYou']} height={250} shadow={false} at={[73, 262]} />
    </Cropped>
    <Letters at={[73, 152]} size={22} fill="#c8363f">
      烧饼西施
    </Letters>
  </g>,
);

const robe = picture(
  120,
  150,
  <g>
    <path d="M40 8L6 40l-4 60 22 4 6-40v78h60V64l6 40 22-4-4-60L80 8z" fill={darker('#f3ead6', 0.1)} />
    <path d="M40 6L10 38 6 94l16 4 8-42v80h60V56l8 42 16-4-4-56L80 6z" fill="#f3ead6" />
    <path d="M40 6l20 60L80 6l10 4-26 76h-8L30 10z" fill="#7fa8c9" />
    <path d="M30 82h60v12H30zM56 92l-8 34 10 2 4-30z" fill="#6a93b4" />
  </g>,
);

export const things = {
  'image/fan': fan,
  'image/painting': painting,
  'image/bed': bed,
  'image/pillow': pillow,
  'image/quilt': quilt,
  'image/mat': mat,
  'image/medicine': medicine,
  'image/cabinet': cabinet,
  'image/cabinet-open': cabinetOpen,
  'image/rack': rack,
  'image/stockings': stockings,
  'image/tub': tub,
  'image/pole': pole,
  'image/deed': deed,
} satisfies Record<string, Picture>;

/** What lies in the list, in the order of the ids. */
export const finds: Picture[] = [
  robe,
  pole,
  prop('3rd-place-medal'),
  medicine,
  bed,
  fan,
  prop('bicycle'),
  stockings,
  tub,
  photo,
  prop('security-camera'),
  painting,
  deed,
];
