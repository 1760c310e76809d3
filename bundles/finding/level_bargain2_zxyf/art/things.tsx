/** Each thing of the flat as it is sold, and as it was built. */
import { darker, Glow, Letters, lighter, type Picture, Prop, picture } from '#art';
import type { Child } from '#engine/jsx-runtime';
import { doorway, pane } from './plan.ts';

const brick = '#c9674a';
const mortar = '#e6c3a8';
const steel = '#aeb9c2';

/** Bricks of 44 × 20, as many as fit. */
const Bricks = ({ width, height }: { width: number; height: number }) => (
  <g>
    <rect width={width} height={height} fill={mortar} />
    {Array.from({ length: Math.ceil(height / 22) }, (_, row) =>
      Array.from({ length: Math.ceil(width / 48) + 1 }, (_, column) => {
        const left = Math.max(0, column * 48 - (row % 2) * 24);
        const right = Math.min(width, column * 48 - (row % 2) * 24 + 44);
        return right > left ? (
          <rect
            x={left}
            y={row * 22}
            width={right - left}
            height={Math.min(19, height - row * 22)}
            rx="3"
            fill={(row * 3 + column) % 4 ? brick : darker(brick, 0.14)}
          />
        ) : (
          <g />
        );
      }),
    )}
  </g>
);

// ---- the bed: 320 × 190

const bed = picture(
  320,
  190,
  <g>
    <rect x="6" y="30" width="300" height="96" rx="22" fill="#8d3f6b" />
    <rect x="14" y="38" width="284" height="80" rx="18" fill="#b35a8a" />
    <rect x="2" y="96" width="312" height="66" rx="14" fill="#fffaf2" />
    <path d="M116 92q100-18 200 4v62q0 8-8 8H116z" fill="#7a5bd0" />
    <path d="M116 92q100-18 200 4v14q-100-22-200-4z" fill="#efe6ff" />
    <path d="M0 150h320v26H0z" fill={darker('#f3c255', 0.2)} />
    <path d="M0 150h320v18H0z" fill="#f3c255" />
    <path d="M14 176h18v14H14zM288 176h18v14h-18z" fill="#8a5a3c" />
  </g>,
);

/** Sleep on one end, cook on the other. */
const kang = picture(
  320,
  190,
  <g>
    <g transform="translate(0 76)">
      <Bricks width={320} height={114} />
    </g>
    <path d="M0 70h320v18H0z" fill="#b9b0a2" />
    <path d="M0 66h320v14H0z" fill="#d8cfc0" />
    <path d="M4 46h176q12 0 12 12v12H4z" fill="#d8434f" />
    <path d="M4 58h188v12H4z" fill="#b02f3f" />
    {[30, 78, 126, 170].map(x => (
      <circle cx={x} cy="57" r="7" fill="#ffd36b" />
    ))}
    <path d="M214 60h88q-4 22-44 22t-44-22z" fill="#33384f" />
    <ellipse cx="258" cy="60" rx="48" ry="12" fill="#4a5070" />
    <ellipse cx="258" cy="60" rx="38" ry="8" fill="#f2b23a" />
    <Prop art="steaming-bowl" at={[258, 34]} size={62} />
    <path d="M222 190v-46q0-36 36-36t36 36v46z" fill="#2b1c1c" />
    <Prop art="fire" at={[258, 156]} size={66} />
  </g>,
);

const pillow = picture(100, 62, <Prop art="pillow" at={[50, 31]} size={[100, 62]} colour="#ffe3f0" />);
/** One brick, with the three holes that a good brick has. */
const hardPillow = picture(
  100,
  62,
  <g>
    <path d="M4 24l14-16h78l-10 16z" fill={lighter(brick, 0.25)} />
    <path d="M86 24l10-16v30L86 56z" fill={darker(brick, 0.25)} />
    <rect x="4" y="24" width="82" height="34" rx="4" fill={brick} />
    {[24, 46, 68].map(x => (
      <ellipse cx={x} cy="41" rx="7" ry="9" fill={darker(brick, 0.45)} />
    ))}
  </g>,
);

// ---- light

const wallLamp = picture(
  104,
  96,
  <g>
    <Glow at={[52, 44]} radius={50} />
    <path d="M46 50h12v30H46z" fill="#c8932f" />
    <rect x="34" y="76" width="36" height="14" rx="7" fill="#f3c255" />
    <path d="M30 56l10-36h24l10 36z" fill="#ffb0c0" />
    <path d="M30 56l10-36h10l-6 36z" fill="#ffd7df" />
  </g>,
);
const helmetLamp = picture(
  104,
  96,
  <g>
    <path d="M62 44L104 8v84z" fill="#fff2a8" opacity=".85" />
    <path d="M4 66q2-44 46-44t44 44z" fill={darker('#f08a2c', 0.2)} />
    <path d="M4 62q2-44 46-44t44 44z" fill="#ff9d3c" />
    <path d="M42 18h14v44H42z" fill="#ffc27a" />
    <rect y="58" width="98" height="12" rx="6" fill={darker('#f08a2c', 0.1)} />
    <circle cx="66" cy="42" r="15" fill="#4c5366" />
    <circle cx="68" cy="42" r="11" fill="#fffbe0" />
  </g>,
);

const chandelier = picture(190, 128, <Prop art="chandelier" at={[95, 64]} size={[190, 128]} />);
/** They are changed every night. */
const fireflies = picture(
  190,
  140,
  <g>
    <Glow at={[95, 82]} radius={80} colour="#e6ff7a" strength={0.9} />
    <path d="M95 0v30" stroke="#7a5a3a" stroke-width="5" />
    <rect x="64" y="24" width="62" height="16" rx="5" fill="#a9784a" />
    <path d="M62 40h66q16 12 16 32v48q0 16-16 16H62q-16 0-16-16V72q0-20 16-32z" fill="#dff6ee" opacity=".82" />
    {[
      [72, 74],
      [112, 66],
      [92, 96],
      [126, 100],
      [66, 114],
      [104, 122],
    ].map(([x = 0, y = 0], i) => (
      <g transform={`translate(${x} ${y}) rotate(${i * 50}) scale(1.25)`}>
        <circle cy="6" r="9" fill="#f4ff9a" />
        <ellipse cy="5" rx="4" ry="6" fill="#c7e83a" />
        <ellipse cy="-4" rx="4.5" ry="6" fill="#3a2a2a" />
        <path d="M-2-3l-8-4M2-3l8-4" stroke="#fff" stroke-width="3" stroke-linecap="round" />
      </g>
    ))}
    <path d="M58 62q4-12 14-14" fill="none" stroke="#fff" stroke-width="6" stroke-linecap="round" />
  </g>,
);

// ---- the window

const view = (inside: Child): Picture => picture(pane.width, pane.height, <g>{inside}</g>);

const seaView = view(
  <g>
    <rect {...pane} fill="#8fd6f5" />
    <circle cx="136" cy="42" r="20" fill="#fff3b0" />
    <path d="M0 116h176v98H0z" fill="#2f9fd0" />
    <path d="M20 140h40M90 128h52M64 164h70M8 186h48" stroke="#8fe0f2" stroke-width="5" stroke-linecap="round" />
    <Prop art="sailboat" at={[60, 104]} size={52} />
    <path d="M84 0h8v214h-8zM0 96h176v8H0z" fill="#fff8e6" />
  </g>,
);
/** Whoever wants a view can draw one. */
const wall = view(
  <g>
    <Bricks {...pane} />
    <path
      d="M30 150q30-40 56-6 26-40 60 0M112 60a20 20 0 1 1-.1 0M112 36v12M140 50l-8 8M88 50l8 8M148 80h-12M78 80h10"
      fill="none"
      stroke="#fff"
      stroke-width="6"
      stroke-linecap="round"
    />
    <Letters at={[88, 184]} size={42} fill="#fff" edge="#8a3a2c" turn={-4}>
      海景房
    </Letters>
  </g>,
);

// ---- cold air: 180 × 76, and what is behind its cover

const airConditioner = picture(180, 76, <Prop art="air-conditioner" at={[90, 38]} size={[180, 62]} />);
const outdoorUnit = picture(
  160,
  118,
  <g transform="scale(.87)">
    <path d="M20 128h28M136 128h28" stroke="#5b6470" stroke-width="12" stroke-linecap="round" />
    <rect y="6" width="184" height="122" rx="10" fill={darker(steel, 0.25)} />
    <rect width="184" height="120" rx="10" fill="#e9eef2" />
    <rect x="132" y="16" width="38" height="88" rx="5" fill="#cdd6de" />
    {[30, 44, 58, 72, 86].map(y => (
      <path d={`M138 ${y}h26`} stroke={steel} stroke-width="5" />
    ))}
    <circle cx="70" cy="60" r="54" fill="#5b6470" />
    <circle cx="70" cy="60" r="48" fill="#39424f" />
  </g>,
);
const fan = picture(
  80,
  80,
  <g transform="translate(40 40) scale(.87)">
    {[0, 120, 240].map(turn => (
      <path d="M0 0Q-26-18-12-44 12-46 14-22 12-6 0 0z" fill="#ff9a6b" transform={`rotate(${turn})`} />
    ))}
    <circle r="9" fill="#ffd0b0" />
  </g>,
);
/** What comes out of it. */
const heat = picture(
  150,
  56,
  <path
    d="M20 4q-16 12 0 24t0 24M56 4q-16 12 0 24t0 24M92 4q-16 12 0 24t0 24M128 4q-16 12 0 24t0 24"
    fill="none"
    stroke="#ff7a4a"
    stroke-width="10"
    stroke-linecap="round"
  />,
);

// ---- the bathroom

const plum = '#8d3f6b';
const door = picture(
  doorway.width,
  doorway.height,
  <g>
    <rect {...doorway} fill={darker(plum, 0.2)} />
    <rect x="5" y="4" width="190" height="292" fill={plum} />
    {[24, 166].map(y =>
      [22, 108].map(x => (
        <g>
          <rect x={x} y={y} width="70" height={y === 24 ? 118 : 104} rx="6" fill={darker(plum, 0.28)} />
          <rect x={x + 4} y={y + 5} width="62" height={y === 24 ? 109 : 95} rx="4" fill={lighter(plum, 0.16)} />
        </g>
      )),
    )}
    <circle cx="180" cy="156" r="12" fill="#c8932f" />
    <circle cx="180" cy="153" r="11" fill="#ffd36b" />
  </g>,
);
/** Behind the door: tiles, a lamp, and whatever there was room for. */
const cabin = picture(
  doorway.width,
  doorway.height,
  <g>
    <rect {...doorway} fill="#bfe6ea" />
    {[40, 80, 120, 160].map(x => (
      <path d={`M${x} 0v236`} stroke="#e9fbfc" stroke-width="4" />
    ))}
    {[38, 76, 114, 152, 190].map(y => (
      <path d={`M0 ${y}h${doorway.width}`} stroke="#e9fbfc" stroke-width="4" />
    ))}
    <path d={`M0 232h${doorway.width}v64H0z`} fill="#8fb9c4" />
    <path d={`M0 232h${doorway.width}v7H0z`} fill="#74a2ae" />
  </g>,
);

/** On the wall, at the height of a picture. */
const highToilet = picture(
  130,
  124,
  <g>
    <path d="M6 20h12v84H6z" fill="#7a8791" />
    <g transform="translate(66 62) rotate(90)">
      <Prop art="toilet" at={[0, 0]} size={[86, 124]} />
    </g>
  </g>,
);
/** Where one squats, under the tap. */
const lowToilet = picture(
  150,
  128,
  <g>
    <path d="M75 0v22" stroke="#7a8791" stroke-width="14" />
    <path d="M48 22h46q16 0 16 18v12H94V42H48z" fill={darker(steel, 0.15)} />
    <path d="M48 18h46q16 0 16 18v10H94V34H48z" fill="#dfe7ec" />
    <path d="M62 6h26v10H62z" fill="#ee5f5b" />
    <path d="M102 56q10 16 0 22-10-6 0-22zM102 84q8 12 0 17-8-5 0-17z" fill="#2f9fd0" />
    <ellipse cx="76" cy="112" rx="68" ry="15" fill="#7f99a4" />
    <ellipse cx="76" cy="108" rx="68" ry="15" fill="#fff" />
    <ellipse cx="82" cy="109" rx="48" ry="8" fill="#9fc3cf" />
    <path d="M10 106q0-18 20-18v20z" fill="#fff" />
    <path d="M10 106q0-18 20-18v20z" fill="none" stroke="#cfdde2" stroke-width="3" />
  </g>,
);

const signOf = (words: string, colour: string, art: Child) =>
  picture(
    190,
    74,
    <g>
      <rect y="5" width="190" height="68" rx="12" fill="#12302e" opacity=".3" />
      <rect width="190" height="68" rx="12" fill={darker(colour, 0.3)} />
      <rect width="190" height="62" rx="12" fill={colour} />
      <rect x="6" y="6" width="178" height="50" rx="8" fill="none" stroke="#fff" stroke-width="3" opacity=".7" />
      <Letters at={[78, 31]} size={38} fill="#fff">
        {words}
      </Letters>
      {art}
    </g>,
  );
const sign = signOf('卫生间', '#3f77c8', <Prop art="water-closet" at={[160, 31]} size={38} />);
const canteen = signOf('小食堂', '#e8574f', <Prop art="pot-of-food" at={[160, 29]} size={44} />);
/** Over the sign, until somebody wipes it off. */
const dirt = picture(
  200,
  84,
  <g>
    <path d="M12 14Q44-6 80 8t64-4q40-4 50 20t-2 40q-20 20-52 10-30 14-62 2-40 10-62-6-26-30-4-56z" fill="#7a5a3a" />
    <path d="M26 24q26-14 54-4t60-4q26 0 36 12-30 20-70 8T30 50q-14-12-4-26z" fill="#977149" />
    <path d="M44 70v10M96 74v8M150 72v10" stroke="#7a5a3a" stroke-width="9" stroke-linecap="round" />
    {[40, 100, 156].map((x, i) => (
      <circle cx={x} cy={40 + (i % 2) * 12} r="7" fill="#5f4328" />
    ))}
  </g>,
);

const cloth = picture(
  104,
  88,
  <g>
    <path d="M12 22Q30 4 50 14t44 4q10 26-2 40 4 18-12 24-22-8-36 0-20 8-30-6-12-26-2-54z" fill="#c99a2c" />
    <path d="M12 18Q30 0 50 10t44 4q10 26-2 40 4 18-12 24-22-8-36 0-20 8-30-6-12-26-2-54z" fill="#ffd95a" />
    <path d="M28 14q-10 28 2 56M58 12q10 26-4 60M84 16q-8 24 2 40" fill="none" stroke="#e8b02e" stroke-width="6" />
    <path d="M16 34h78M14 52h78" stroke="#fff" stroke-width="5" opacity=".6" />
  </g>,
);

// ---- on the floor

const floorLamp = picture(120, 280, <Prop art="floor-lamp" at={[60, 140]} size={[120, 280]} colour="#ffd36b" />);
const parasol = picture(
  170,
  290,
  <g>
    <path d="M85 18v256" stroke="#8a5a3c" stroke-width="9" />
    <path d="M85 12L2 74q18-14 42-2 20-14 41 0 21-14 41 0 24-12 42 2z" fill="#d8434f" />
    <path d="M85 12Q46 34 44 72q20-14 41 0 21-14 41 0Q124 34 85 12z" fill="#ffd36b" />
    <path d="M85 12q-12 30-14 54 14 0 14 6 0-6 14-6-2-24-14-54z" fill="#d8434f" />
    <path
      d="M18 92v16M40 122v16M64 96v16M112 104v16M136 92v16M154 124v16M26 160v16M146 166v16"
      stroke="#4fb3e8"
      stroke-width="7"
      stroke-linecap="round"
    />
    <path d="M108 222h54l-8 56h-38z" fill="#4f8fc0" />
    <ellipse cx="135" cy="222" rx="27" ry="8" fill="#a9def7" />
    <path d="M62 280h46" stroke="#5b4a44" stroke-width="13" stroke-linecap="round" />
  </g>,
);

const armchair = picture(180, 176, <Prop art="armchair" at={[90, 88]} size={[180, 176]} colour="#e98fb4" />);
/** Nobody has ever fallen asleep on it. */
const cactusChair = picture(
  180,
  196,
  <g>
    <Prop art="armchair" at={[90, 108]} size={[180, 176]} colour="#e98fb4" />
    <g stroke="#eaffd0" stroke-width="4" stroke-linecap="round">
      <path d="M36 130q-4-32 22-32 10-50 32-50t32 50q26 0 22 32z" fill="#3f9c57" stroke="none" />
      <path d="M58 98q-8 10-6 30M90 50v78M122 98q8 10 6 30" fill="none" stroke="#2c7a42" />
      <path d="M74 62l-10-8M106 62l10-8M72 84l-12-4M108 84l12-4M44 106l-12-6M136 106l12-6M90 46V34M76 112l-8-8M104 112l8-8M76 50l-6-10M104 50l6-10" />
    </g>
    <Prop art="hibiscus" at={[92, 40]} size={42} />
  </g>,
);

const rug = picture(290, 96, <Prop art="rug" at={[145, 48]} size={[290, 96]} colour="#7a5bd0" />);
/** Goes down. It does not come up again. */
const shaft = picture(
  290,
  128,
  <g>
    <ellipse cx="145" cy="78" rx="142" ry="48" fill="#cfa58e" />
    <ellipse cx="145" cy="74" rx="134" ry="43" fill="#5b4038" />
    <ellipse cx="145" cy="82" rx="122" ry="35" fill="#1d1422" />
    <g transform="translate(196 92)">
      <path d="M0 18V-14" stroke="#f4c9a8" stroke-width="20" stroke-linecap="round" />
      <path d="M-9-14v-12M-3-16v-14M4-16v-14M10-13v-11" stroke="#f4c9a8" stroke-width="7" stroke-linecap="round" />
    </g>
    <path d="M88 50V6" stroke="#5b6470" stroke-width="8" />
    <rect x="24" width="128" height="46" rx="8" fill="#33405a" />
    <Letters at={[76, 23]} size={29} fill="#ffd36b">
      电梯
    </Letters>
    <path d="M112 14h26l-13 20z" fill="#ff6b5a" />
  </g>,
);

// ---- the ceiling

const rosette = picture(
  176,
  60,
  <g>
    <ellipse cx="88" cy="32" rx="84" ry="27" fill="#e0c48e" />
    <ellipse cx="88" cy="28" rx="84" ry="27" fill="#fff" />
    <ellipse cx="88" cy="28" rx="60" ry="18" fill="#f6e6c6" />
    <ellipse cx="88" cy="28" rx="28" ry="8" fill="#f3c255" />
  </g>,
);
/** Somebody from upstairs is about to drop in. */
const hatch = picture(
  176,
  150,
  <g>
    <path d="M6 30L28 6l40-4 46 4 38 8 18 22-22 18-50 4-50-4-30-8z" fill="#c9b48a" />
    <path d="M18 30l18-18 36-4 40 4 32 6 12 16-20 12-42 4-44-4-20-6z" fill="#2b2433" />
    <g stroke-linecap="round" fill="none">
      <path d="M66 22v62M110 20v54" stroke="#7f9fd8" stroke-width="30" />
      <path d="M66 84v22M110 74v22" stroke="#f4c9a8" stroke-width="17" />
      <path d="M58 116h28M104 106h28" stroke="#ff7f9c" stroke-width="19" />
    </g>
  </g>,
);

/** Of a wall that was there a moment ago. */
const dust = picture(
  260,
  170,
  <g>
    {[
      [60, 110, 56],
      [130, 78, 70],
      [204, 112, 54],
      [130, 124, 60],
    ].map(([x, y, radius]) => (
      <circle cx={x} cy={y} r={radius} fill="#d8cbb6" />
    ))}
    {[
      [64, 96, 40],
      [134, 62, 52],
      [200, 98, 38],
    ].map(([x, y, radius]) => (
      <circle cx={x} cy={y} r={radius} fill="#f2e9d8" />
    ))}
  </g>,
);

export const things = {
  'image/bed': bed,
  'image/kang': kang,
  'image/pillow': pillow,
  'image/brick': hardPillow,
  'image/wall-lamp': wallLamp,
  'image/helmet-lamp': helmetLamp,
  'image/chandelier': chandelier,
  'image/fireflies': fireflies,
  'image/sea-view': seaView,
  'image/wall': wall,
  'image/air-conditioner': airConditioner,
  'image/outdoor-unit': outdoorUnit,
  'image/fan': fan,
  'image/heat': heat,
  'image/door': door,
  'image/cabin': cabin,
  'image/high-toilet': highToilet,
  'image/low-toilet': lowToilet,
  'image/sign': sign,
  'image/canteen': canteen,
  'image/dirt': dirt,
  'image/cloth': cloth,
  'image/floor-lamp': floorLamp,
  'image/parasol': parasol,
  'image/armchair': armchair,
  'image/cactus-chair': cactusChair,
  'image/rug': rug,
  'image/shaft': shaft,
  'image/rosette': rosette,
  'image/hatch': hatch,
  'image/dust': dust,
} satisfies Record<string, Picture>;
