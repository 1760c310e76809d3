/** What a poor tenant owns. */
import { Card, darker, Letters, lighter, Person, type Picture, Prop, picture, prop, sceneSize } from '#art';

const gold = '#f5bf3f';
const Shine = ({ d }: { d: string }) => (
  <path d={d} fill="none" stroke="#fff" stroke-width="6" stroke-linecap="round" opacity=".75" />
);

/** A throne, with running water. */
const toilet = picture(
  160,
  240,
  <g>
    <path d="M10 140V44q0-14 14-16l34-4 22-22 22 22 34 4q14 2 14 16v96z" fill={darker(gold, 0.3)} />
    <path d="M10 134V44q0-14 14-16l34-4 22-22 22 22 34 4q14 2 14 16v90z" fill={gold} />
    <path d="M26 128V56q0-10 10-10h88q10 0 10 10v72z" fill={lighter(gold, 0.35)} />
    <circle cx="80" cy="27" r="11" fill="#d8434f" stroke="#fff3c4" stroke-width="4" />
    <path d="M52 180h56l9 52q0 8-8 8H51q-8 0-8-8z" fill={darker(gold, 0.22)} />
    <path d="M14 148q0 62 66 62t66-62z" fill={gold} />
    <ellipse cx="80" cy="148" rx="68" ry="25" fill={lighter(gold, 0.45)} />
    <ellipse cx="80" cy="149" rx="51" ry="15" fill={darker(gold, 0.45)} />
    <ellipse cx="80" cy="153" rx="42" ry="10" fill="#8fd3f5" />
    <Shine d="M18 50v40M32 170q6 20 20 26" />
  </g>,
);

const Pane = () => (
  <g>
    <rect width="180" height="220" fill="#34518c" />
    <path d="M0 150q50-40 90-14t90-18v102H0z" fill="#dfeefb" />
    <path d="M0 176q60-30 110-6t70-8v58H0z" fill="#fff" />
    {[
      [30, 40, 6],
      [66, 90, 5],
      [120, 34, 6],
      [150, 84, 5],
      [98, 124, 6],
      [34, 120, 4],
      [144, 136, 5],
    ].map(([cx, cy, r]) => (
      <circle cx={cx} cy={cy} r={r} fill="#fff" />
    ))}
  </g>
);

const goldWindow = picture(
  200,
  240,
  <g>
    <defs>
      <clipPath id="pane">
        <rect x="16" y="16" width="168" height="198" rx="4" />
      </clipPath>
    </defs>
    <rect y="6" width="200" height="234" rx="10" fill="#2a1020" opacity=".18" />
    <rect width="200" height="232" rx="10" fill={darker(gold, 0.25)} />
    <rect width="200" height="226" rx="10" fill={gold} />
    <g clip-path="url(#pane)" transform="translate(0 0)">
      <g transform="translate(10 4)">
        <Pane />
      </g>
    </g>
    <path d="M100 16v198M16 112h168" stroke={gold} stroke-width="14" />
    <path d="M97 16v198M16 109h168" stroke={lighter(gold, 0.5)} stroke-width="4" />
    <circle cx="100" cy="112" r="17" fill={lighter(gold, 0.35)} stroke={darker(gold, 0.25)} stroke-width="4" />
    <path d="M100 101l10 11-10 11-10-11z" fill="#e0476a" />
    <rect x="5" y="5" width="190" height="216" rx="8" fill="none" stroke={lighter(gold, 0.55)} stroke-width="4" />
    <Shine d="M36 38l20-14M36 60l44-34" />
  </g>,
);

/** Winter comes in. */
const hole = picture(
  224,
  264,
  <g>
    <defs>
      <clipPath id="gap">
        <path d="M24 30l40-16 30 8 50-12 46 16 12 60-8 50 10 60-16 42-48 8-40-6-48 10-30-20 6-50-14-56z" />
      </clipPath>
    </defs>
    <path d="M12 22L60 2l36 8L146 0l56 20 14 68-8 50 10 66-20 50-58 8-38-6-54 12-38-26 6-56L0 128z" fill="#b8634a" />
    <path
      d="M18 60h22M14 100h18M22 150h14M20 196h18M60 8v14M120 4v14M176 10v16M204 66h-16M208 120h-14M206 176h-16M64 246v-10M150 250v-12"
      stroke="#e3a98e"
      stroke-width="5"
    />
    <g clip-path="url(#gap)">
      <g transform="translate(14 4) scale(1.1)">
        <Pane />
      </g>
    </g>
    <path d="M30 230q40-26 84-14t80-6q10 30-14 40-70 16-140 4-18-8-10-24z" fill="#fff" />
  </g>,
);

const snow = picture(
  150,
  44,
  <g>
    <path d="M2 40q10-26 40-22 20-24 50-8 34-6 56 30z" fill="#dfeefb" />
    <path d="M12 36q14-18 36-14 18-18 42-4 26-4 44 18z" fill="#fff" />
  </g>,
);

const Crystals = () => (
  <g>
    <path d="M22 186q0 50 93 50t93-50M62 180q0 34 53 34t53-34" fill="none" stroke={gold} stroke-width="10" />
    <path d="M95 168h40l10 34q0 26-30 26t-30-26z" fill={lighter(gold, 0.2)} />
    {[22, 62, 168, 208].map(x => (
      <g transform={`translate(${x} 186)`}>
        <circle cy="-30" r="26" fill="#fff3b0" opacity=".45" />
        <rect x="-7" y="-24" width="14" height="26" rx="3" fill="#fffdf2" />
        <path d="M0-48q12 14 0 24-12-10 0-24z" fill="#ff9a3d" />
        <rect x="-13" width="26" height="9" rx="4" fill={lighter(gold, 0.4)} />
      </g>
    ))}
    {[
      [22, 212],
      [50, 232],
      [82, 244],
      [115, 252],
      [148, 244],
      [180, 232],
      [208, 212],
    ].map(([x, y]) => (
      <g transform={`translate(${x} ${y})`}>
        <path d="M0-12l11 16L0 30-11 4z" fill="#a9dcf7" />
        <path d="M0-12l11 16H-11z" fill="#fff" />
        <path d="M0 30L-4 4h8z" fill="#fff" opacity=".7" />
      </g>
    ))}
  </g>
);
const chandelier = picture(
  230,
  290,
  <g>
    <path d="M115 0v180" stroke={darker(gold, 0.2)} stroke-width="8" stroke-dasharray="14 6" />
    <Crystals />
  </g>,
);
const crystals = picture(
  230,
  170,
  <g transform="translate(0 -124)">
    <Crystals />
  </g>,
);

/** Nobody knows how often it has been mended. */
const bed = picture(
  280,
  156,
  <g>
    <rect x="10" y="120" width="18" height="34" rx="4" fill="#6b4128" />
    <rect x="250" y="120" width="18" height="34" rx="4" fill="#6b4128" />
    <path
      d="M40 134l10-18M64 142l4-20M214 136l-8-16M190 144l2-18M120 146l4-14"
      stroke="#e8b84a"
      stroke-width="7"
      stroke-linecap="round"
    />
    <rect x="4" width="26" height="140" rx="10" fill="#9a6340" />
    <rect x="252" y="56" width="22" height="84" rx="9" fill="#9a6340" />
    <path d="M18 100q120 40 244 0v22q-124 30-244 0z" fill="#80502f" />
    <path d="M24 72q112 50 234 0v34q-120 34-234 0z" fill="#f6efe2" />
    <path d="M28 78q-6-34 34-30 44 0 40 38-36 12-74-8z" fill="#ffffff" stroke="#d9d3e2" stroke-width="4" />
    <path d="M96 92q0-42 36-32 64 6 112-8 20-2 20 24l-2 34q-80 22-150 6-16-8-16-24z" fill="#e07a52" />
    <path d="M96 92q0-42 36-32l14 1q-20 20-12 58l-22-3q-16-8-16-24z" fill="#ffd9a4" />
    <rect x="176" y="68" width="34" height="30" rx="4" fill="#5fa9a0" transform="rotate(8 190 80)" />
    <path d="M180 66l6 34M174 84h40" stroke="#fff3dc" stroke-width="3" stroke-dasharray="5 4" />
  </g>,
);

const straws = (count: number, spread: number) =>
  Array.from({ length: count }, (_, i) => {
    const x = ((i * 73) % 100) / 100;
    return `M${20 + x * spread} ${96 - ((i * 37) % 50)}l${((i * 29) % 44) - 22}-${14 + ((i * 17) % 20)}`;
  }).join('');
const hay = '#e8b84a';
const strawBed = picture(
  270,
  120,
  <g>
    <path d="M6 104q20-34 70-30t120 0q50-4 68 30-60 18-258 0z" fill={darker(hay, 0.2)} />
    <path d={straws(26, 230)} stroke={lighter(hay, 0.3)} stroke-width="5" stroke-linecap="round" />
  </g>,
);
const straw = picture(
  270,
  120,
  <g>
    <path d="M4 106q10-60 70-76 60-40 120 0 62 20 70 76-130 20-260 0z" fill={hay} />
    <path d="M20 104q20-46 66-58 50-34 100 4-60-10-90 24t-76 30z" fill={lighter(hay, 0.3)} />
    <path d={straws(40, 230)} stroke={darker(hay, 0.24)} stroke-width="5" stroke-linecap="round" />
    <path
      d={straws(30, 226)}
      transform="translate(6 -6)"
      stroke={lighter(hay, 0.5)}
      stroke-width="4"
      stroke-linecap="round"
    />
  </g>,
);

const heater = picture(
  124,
  160,
  <g>
    <path d="M40 150l22-34 22 34" fill="none" stroke="#4c5668" stroke-width="9" stroke-linecap="round" />
    <ellipse cx="62" cy="152" rx="46" ry="8" fill="#5d6a80" />
    <circle cx="62" cy="62" r="61" fill="#8c3a24" />
    <circle cx="62" cy="59" r="59" fill="#ff8a3a" />
    <circle cx="62" cy="59" r="49" fill="#ffd07a" />
    <circle cx="62" cy="59" r="30" fill="#fff6d0" />
    <circle cx="62" cy="59" r="14" fill="#ff7a2c" />
    {[0, 30, 60, 90, 120, 150].map(turn => (
      <path d="M4 59h116" stroke="#a9482c" stroke-width="3" opacity=".7" transform={`rotate(${turn} 62 59)`} />
    ))}
  </g>,
);
const glow = picture(
  420,
  420,
  <g>
    <defs>
      <radialGradient id="warm">
        <stop stop-color="#ff9a3d" stop-opacity=".5" />
        <stop offset="1" stop-color="#ff9a3d" stop-opacity="0" />
      </radialGradient>
    </defs>
    <circle cx="210" cy="210" r="210" fill="url(#warm)" />
  </g>,
);

/** The pig eats out of it. */
const bowl = picture(
  120,
  78,
  <g>
    <path d="M4 24q2 50 56 50t56-50z" fill="#f4f8ff" />
    <path d="M20 54q40 22 80 0-12 20-40 20T20 54z" fill="#c9d8ee" />
    <path
      d="M14 40q10 10 18 0t18 0 18 0 18 0 20-2M34 58q8-10 16 0M54 62q8-10 16 0M74 58q8-10 14-2"
      fill="none"
      stroke="#2f5fb8"
      stroke-width="5"
      stroke-linecap="round"
    />
    <rect x="40" y="68" width="40" height="9" rx="4" fill="#dbe6f6" />
    <ellipse cx="60" cy="23" rx="57" ry="17" fill="#2f5fb8" />
    <ellipse cx="60" cy="22" rx="53" ry="14" fill="#f4f8ff" />
    <ellipse cx="60" cy="24" rx="46" ry="10" fill="#a9b45c" />
    <path d="M30 22q8-16 20-4 12-14 24 0 8-10 16 2-30 12-60 2z" fill="#c9d27a" />
    <path d="M66 4l10 14-16 2z" fill="#ff8a3a" />
    <path d="M66 4l-6-4M68 4l4-5" stroke="#5fae5a" stroke-width="4" stroke-linecap="round" />
  </g>,
);

const robot = picture(
  130,
  66,
  <g>
    <path d="M2 28v12q6 24 63 24t63-24V28z" fill="#2c3346" />
    <ellipse cx="65" cy="28" rx="63" ry="26" fill="#4b5570" />
    <ellipse cx="65" cy="25" rx="55" ry="21" fill="#f3f6fb" />
    <ellipse cx="65" cy="20" rx="20" ry="8" fill="#c3cddf" />
    <circle cx="46" cy="46" r="6" fill="#6fe3c1" />
    <circle cx="84" cy="46" r="6" fill="#6fe3c1" />
    <path d="M56 54q9 6 18 0" fill="none" stroke="#6fe3c1" stroke-width="4" stroke-linecap="round" />
  </g>,
);

const stockings = picture(
  110,
  180,
  <g>
    {[0, 46].map((x, index) => (
      <g transform={`translate(${x} 0) rotate(${index ? 3 : -2} 30 0)`}>
        <path
          d="M14 12h34q2 54-2 84 0 26 12 44 6 16-10 18-22 2-30-16-10-30-6-66z"
          fill="#3b2f3f"
          stroke="#fff6e2"
          stroke-opacity=".8"
          stroke-width="3"
        />
        <path d="M13 12h36v14H13z" fill="#1f1824" />
        <path d="M24 40q-2 40 2 70" fill="none" stroke="#8d7a94" stroke-width="6" stroke-linecap="round" />
        <rect x="26" width="11" height="26" rx="4" fill="#ffc23c" />
      </g>
    ))}
  </g>,
);

/** Tells what goes together. */
const poster = picture(
  126,
  168,
  <g>
    <Card size={[122, 162]} radius={6} fill="#fff3d6" />
    <rect width="122" height="42" rx="6" fill="#d8434f" />
    <Letters at={[61, 22]} size={26} fill="#fff">
      丝袜奶茶
    </Letters>
    <Prop art="bubble-tea" at={[66, 84]} size={74} />
    <path d="M18 56h16q2 22 0 34 0 10 8 18 0 8-10 8-12-2-14-14-2-24 0-46z" fill="#3b2f3f" />
    <Letters at={[61, 141]} size={29} fill="#d8434f">
      1500元
    </Letters>
    <path d="M44-4h34v14H44z" fill="#a9dcd2" opacity=".85" />
  </g>,
);

const tiles = picture(
  270,
  96,
  <g>
    <path d="M40 4h190l36 84H4z" fill={darker('#3f7f7c', 0.25)} />
    <path d="M42 2h186l34 78H8z" fill="#fff6e2" />
    <path
      d="M42 2h46.500l-8 39H25zM135 2h46.500l10 39H135zM80.500 41H135v39H71.500zM191.500 41h53l17 39H198z"
      fill="#5fa9a0"
    />
    <path d="M25 41h220M88 2L71 80M135 2v78M182 2l17 78" stroke="#d9a441" stroke-width="4" />
    <path d="M42 2h186l34 78H8z" fill="none" stroke="#d9a441" stroke-width="6" stroke-linejoin="round" />
    <path d="M50 12l16 0M100 50l18 0" stroke="#fff" stroke-width="6" stroke-linecap="round" opacity=".9" />
  </g>,
);

/** Somebody lives down there. */
const pit = picture(
  280,
  120,
  <g>
    <defs>
      <clipPath id="below">
        <path d="M-10-90H290V50l-20 46-70 16-60-8-66 8-50-16L10 50z" />
      </clipPath>
    </defs>
    <path d="M34 24l60-14 50 6 60-8 42 18 24 36-20 40-66 12-50-6-66 8-50-14L6 62z" fill="#a98a62" />
    <path d="M44 32l52-12 48 6 58-8 34 14 20 30-16 32-60 10-46-6-62 8-42-12L20 62z" fill="#2b2233" />
    <g clip-path="url(#below)">
      <Person look="oldMan" does={['furious', 'handsUp']} height={300} shadow={false} at={[138, 296]} />
    </g>
  </g>,
);

const wood = '#8d5a3a';
const chest = picture(
  170,
  124,
  <g>
    <rect y="44" width="170" height="80" rx="8" fill={darker(wood, 0.3)} />
    <rect y="44" width="170" height="74" rx="8" fill={wood} />
    <path d="M0 54V34Q0 4 34 4h102q34 0 34 30v20z" fill={lighter(wood, 0.16)} />
    <path d="M0 50h170v9H0z" fill={darker(wood, 0.35)} />
    <path d="M30 5v113M140 5v113" stroke={gold} stroke-width="14" />
    <path d="M27 5v113M137 5v113" stroke={lighter(gold, 0.5)} stroke-width="3" />
  </g>,
);
/** So much velvet. */
const openChest = picture(
  170,
  170,
  <g>
    <path d="M6 78V30Q6 2 36 2h98q30 0 30 28v48z" fill={darker(wood, 0.35)} />
    <path d="M16 78V34q0-20 22-20h94q22 0 22 20v44z" fill="#a82a4a" />
    <path d="M8 74h154v28H8z" fill="#7d1d38" />
    <path d="M14 90q0-20 36-14 20-12 36 0 18-12 36 0 34-6 34 14z" fill="#d8436a" />
    <rect y="92" width="170" height="78" rx="8" fill={darker(wood, 0.3)} />
    <rect y="92" width="170" height="72" rx="8" fill={wood} />
    <path d="M30 92v72M140 92v72" stroke={gold} stroke-width="14" />
  </g>,
);
const lock = picture(
  56,
  70,
  <g>
    <path d="M14 34V20q0-14 14-14t14 14v14" fill="none" stroke="#aab4c6" stroke-width="9" />
    <rect y="28" width="56" height="42" rx="9" fill={darker(gold, 0.25)} />
    <rect y="28" width="56" height="37" rx="9" fill={gold} />
    <circle cx="28" cy="43" r="7" fill="#5b3a29" />
    <path d="M25 44h6l3 13H22z" fill="#5b3a29" />
  </g>,
);
const coin = picture(
  64,
  64,
  <g>
    <circle cx="32" cy="34" r="30" fill="#7e8a9e" />
    <circle cx="32" cy="31" r="30" fill="#c9d2e0" />
    <circle cx="32" cy="31" r="24" fill="#e9eef6" stroke="#a5b0c4" stroke-width="3" />
    <Letters at={[32, 31]} size={36} fill="#6c7890">
      1
    </Letters>
  </g>,
);

const fountain = picture(
  130,
  190,
  <g fill="none" stroke-linecap="round">
    <path
      d="M65 180V50M58 60Q50 10 18 60v60M72 60q8-50 40 0v60M60 70Q54 30 34 74v50M70 70q6-40 26 4v50"
      stroke="#7fc9f2"
      stroke-width="15"
    />
    <path d="M65 176V56M58 60Q50 18 20 66M72 60q8-42 38 6" stroke="#e3f6ff" stroke-width="6" />
    <ellipse cx="65" cy="180" rx="62" ry="10" fill="#7fc9f2" />
    <ellipse cx="65" cy="178" rx="44" ry="5" fill="#e3f6ff" />
  </g>,
);

/** Creeps in from the edges. */
const frost = picture(
  sceneSize.width,
  sceneSize.height,
  <g>
    <defs>
      <radialGradient id="cold" cx=".5" cy=".5" r=".72">
        <stop offset=".35" stop-color="#bfe6ff" stop-opacity=".1" />
        <stop offset=".75" stop-color="#a9d8fb" stop-opacity=".5" />
        <stop offset="1" stop-color="#f2fbff" stop-opacity=".95" />
      </radialGradient>
    </defs>
    <rect width={sceneSize.width} height={sceneSize.height} fill="url(#cold)" />
  </g>,
);

/** As it leaves her shoulders. */
const coat = picture(
  150,
  170,
  <g>
    <path d="M40 20L8 110l26 12 14-36-8 76q36 14 70 0l-8-76 14 36 26-12-32-90q-34-16-70 0z" fill="#e8456b" />
    <path d="M64 20l4 142h14l4-142z" fill="#a32a4c" />
    <path
      d="M46 112q8 12 14 0M46 136q8 12 14 0M90 112q8 12 14 0M90 136q8 12 14 0M52 88q6 10 10 0M88 88q6 10 10 0"
      fill="none"
      stroke="#f58ba6"
      stroke-width="5"
      stroke-linecap="round"
    />
    <g fill="#ffe3c4">
      {[-1, 1].map(side =>
        [0, 1, 2, 3].map(tuft => <circle cx={75 + side * (32 - tuft * 6)} cy={18 + tuft * 16} r={15 - tuft} />),
      )}
    </g>
  </g>,
);

/** A drink that is named after what it is strained through. */
const silkTea = picture(
  150,
  170,
  <g>
    <Prop art="bubble-tea" at={[86, 92]} size={150} />
    <g transform="translate(4 14) scale(.62)">
      <path d="M14 12h34q2 54-2 84 0 26 12 44 6 16-10 18-22 2-30-16-10-30-6-66z" fill="#3b2f3f" />
      <path d="M13 12h36v14H13z" fill="#1f1824" />
    </g>
  </g>,
);

const iceBlock = picture(
  190,
  320,
  <g>
    <path d="M16 26L150 8l30 22-6 276-24 12H14L4 300z" fill="#9fd8f7" opacity=".34" />
    <path d="M16 26L150 8l30 22-128 20z" fill="#fff" opacity=".75" />
    <path d="M52 50l128-20-6 276-24 12H46z" fill="#d6f1ff" opacity=".25" />
    <path d="M16 26l36 24-6 268H14L4 300z" fill="#7fc4ee" opacity=".26" />
    <Shine d="M70 80v60M70 162v20M150 220v50" />
    <path d="M14 318q40-14 136 0" fill="none" stroke="#fff" stroke-width="9" stroke-linecap="round" />
  </g>,
);

export const things = {
  'image/toilet': toilet,
  'image/window': goldWindow,
  'image/hole': hole,
  'image/snow': snow,
  'image/chandelier': chandelier,
  'image/bed': bed,
  'image/straw-bed': strawBed,
  'image/straw': straw,
  'image/heater': heater,
  'image/glow': { ...glow, soft: true },
  'image/bowl': bowl,
  'image/robot': robot,
  'image/stockings': stockings,
  'image/poster': poster,
  'image/tiles': tiles,
  'image/pit': pit,
  'image/chest': chest,
  'image/open-chest': openChest,
  'image/lock': lock,
  'image/coin': coin,
  'image/ice': iceBlock,
  'image/fountain': fountain,
  'image/frost': { ...frost, soft: true },
} satisfies Record<string, Picture>;

/** In the order of their ids, as they go into the list. */
export const finds: Picture[] = [
  toilet,
  prop('pig'),
  coat,
  silkTea,
  stockings,
  goldWindow,
  bed,
  heater,
  bowl,
  tiles,
  crystals,
  robot,
  coin,
];
