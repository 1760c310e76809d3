/** What the room holds, and what its papers say. The code of the safe stands in them: see safe.ts. */

import { Letters, type Picture, Prop, picture } from '#art';
import type { Child } from '#engine/jsx-runtime';
import { keypadPictures } from '../../../levelCom/art/keypad.tsx';

const red = '#d8334a';
const gold = '#ffc94d';
const brown = '#5b3a29';

/** Double happiness, for which the game has no letter: it is 喜 twice. */
const Joy = ({ at: [x, y], size }: { at: [number, number]; size: number }) => (
  <g transform={`translate(${x} ${y}) scale(.56 1)`}>
    <Letters at={[-size * 0.46, 0]} size={size} fill={gold}>
      喜
    </Letters>
    <Letters at={[size * 0.46, 0]} size={size} fill={gold}>
      喜
    </Letters>
  </g>
);

export const DoubleJoy = () => (
  <g>
    <path d="M90 4L176 90 90 176 4 90z" fill="#9f1f34" />
    <path d="M90 0L176 86 90 172 4 86z" fill={red} />
    <path d="M90 14L162 86 90 158 18 86z" fill="none" stroke={gold} stroke-width="4" />
    <Joy at={[90, 86]} size={84} />
  </g>
);

export const bough = picture(
  170,
  250,
  <g>
    <path
      d="M85 170Q80 110 34 62M84 130Q96 70 130 44M85 110Q88 60 84 24M60 88Q50 80 24 88M108 70q20 4 34 18"
      fill="none"
      stroke="#8a5a36"
      stroke-width="9"
      stroke-linecap="round"
    />
    <path d="M32 168H138L124 246H46z" fill="#c4633a" />
    <path d="M100 168H138L124 246H96z" fill="#a84f2c" />
    <rect x="24" y="158" width="122" height="24" rx="8" fill="#dc7a4c" />
  </g>,
);

export const leaf = picture(
  56,
  74,
  <g>
    <path d="M28 74Q-8 40 28 0 64 40 28 74z" fill="#4f9e4a" />
    <path d="M28 74Q64 40 28 0z" fill="#3c8340" />
    <path d="M28 70V16" stroke="#7cc46a" stroke-width="3" stroke-linecap="round" />
  </g>,
);

const Magpie = ({ at: [x, y], turned = false }: { at: [number, number]; turned?: boolean }) => (
  <g transform={`translate(${x} ${y}) scale(${turned ? -1 : 1} 1)`}>
    <path d="M-20 2L-74 30-66 38-14 18z" fill="#26304e" />
    <ellipse rx="32" ry="20" fill="#ffffff" />
    <path d="M-30 4Q-20-26 14-20L4 6Q-14 14-30 4z" fill="#35518f" />
    <circle cx="28" cy="-16" r="16" fill="#26304e" />
    <path d="M42-18l18 6-18 5z" fill="#e8a13c" />
    <circle cx="32" cy="-20" r="3.6" fill="#fff" />
    <path d="M-4 18v16M8 18v16" stroke="#5a4630" stroke-width="4" />
  </g>
);

/** Magpies on a plum tree bring luck to a couple. */
const Magpies = () => (
  <g>
    <rect width="560" height="420" rx="10" fill="#8c5a2c" />
    <rect x="10" y="8" width="540" height="400" rx="8" fill="#d9a04a" />
    <rect x="34" y="30" width="492" height="356" fill="#fdf3dc" />
    <path
      d="M34 330Q180 300 250 214T526 130M250 214Q300 240 380 262T500 330M160 290Q150 200 96 150Q112 132 176 131"
      fill="none"
      stroke="#7a4c34"
      stroke-width="14"
      stroke-linecap="round"
    />
    {[
      [96, 150],
      [130, 214],
      [216, 254],
      [330, 172],
      [410, 150],
      [470, 134],
      [420, 282],
      [494, 326],
      [88, 318],
    ].map(([x, y]) => (
      <g>
        <circle cx={x} cy={y} r="13" fill="#f0708c" />
        <circle cx={x} cy={y} r="5" fill="#ffe08a" />
      </g>
    ))}
    <Magpie at={[190, 232]} />
    <Magpie at={[292, 156]} />
    <Magpie at={[440, 106]} turned />
    <Magpie at={[362, 222]} turned />
    <Magpie at={[130, 92]} />
  </g>
);

const Sheet = ({ fill = '#fffaf0', children }: { fill?: string; children: Child }) => (
  <g>
    <rect y="8" width="560" height="640" rx="16" fill="#cdb898" />
    <rect width="560" height="640" rx="16" fill={fill} />
    {children}
  </g>
);

/** Lines under each other, from the left. */
const Written = ({ lines, y, step = 66, size = 38 }: { lines: string[]; y: number; step?: number; size?: number }) => (
  <g>
    {lines.map((line, i) => (
      <Letters at={[52, y + i * step]} size={size} anchor="start" fill={brown}>
        {line}
      </Letters>
    ))}
  </g>
);

const letter = (
  <Sheet>
    <Written
      y={64}
      lines={[
        '新郎新娘：',
        '门锁好啦，钥匙在保险箱里！',
        '密码三位数：',
        '第一位：画上几只喜鹊？',
        '第二位：喜帖上几点开席？',
        '第三位：新郎怕老婆，得几分？',
        '（不是520，别试了）',
      ]}
    />
    <Letters at={[508, 570]} size={38} anchor="end" fill={red}>
      —— 伴郎团
    </Letters>
  </Sheet>
);

const invitation = (
  <Sheet fill={red}>
    <rect x="22" y="22" width="516" height="596" rx="10" fill="none" stroke={gold} stroke-width="5" />
    <Joy at={[280, 110]} size={120} />
    {['新郎 阿哲　新娘 小满', '今晚成亲', '请您来喝喜酒'].map((line, i) => (
      <Letters at={[280, 230 + i * 66]} size={44} fill="#fff3d0">
        {line}
      </Letters>
    ))}
    <Letters at={[280, 470]} size={74} fill={gold}>
      晚上 6 点开席
    </Letters>
    <Letters at={[280, 564]} size={32} fill="#fff3d0">
      新郎请勿迟到
    </Letters>
  </Sheet>
);

const note = (
  <Sheet fill="#fff4a8">
    <Letters at={[280, 90]} size={56} fill={brown}>
      怕老婆水平考试
    </Letters>
    <Written y={190} lines={['考生：新郎', '满分：10分', '扣分：私房钱藏在花盆里']} />
    <Letters at={[280, 480]} size={150} fill={red} turn={-8}>
      9分
    </Letters>
  </Sheet>
);

const Candle = ({ x }: { x: number }) => (
  <g>
    <rect x={x - 15} y="2" width="30" height="96" rx="6" fill={red} />
    <rect x={x + 3} y="2" width="12" height="96" rx="5" fill="#a8223a" />
    <path d={`M${x - 15} 34h30M${x - 15} 68h30`} stroke={gold} stroke-width="5" />
    <path d={`M${x - 26} 98h52l-10 16h-32z`} fill="#e0a234" />
  </g>
);

export const things = {
  ...keypadPictures('请输入三位密码'),
  'image/xi': picture(180, 180, <DoubleJoy />),
  'image/painting': picture(560, 420, <Magpies />),
  'image/letter': picture(560, 650, letter),
  'image/invitation': picture(560, 650, invitation),
  'image/note': picture(560, 650, note),
  'image/candles': picture(
    130,
    116,
    <g>
      <Candle x={32} />
      <Candle x={98} />
    </g>,
  ),
  /** Its cover hangs down once the fan has let go. */
  'image/duct': picture(
    220,
    96,
    <g>
      <rect width="220" height="96" rx="10" fill="#8f8a99" />
      <rect x="8" y="6" width="204" height="82" rx="7" fill="#c9c5d2" />
      {[0, 1, 2, 3].map(i => (
        <rect x="22" y={16 + i * 17} width="176" height="9" rx="4" fill="#6d6878" />
      ))}
    </g>,
  ),
  'image/ductOpen': picture(
    220,
    180,
    <g>
      <rect width="220" height="96" rx="10" fill="#8f8a99" />
      <rect x="10" y="8" width="200" height="80" rx="7" fill="#241f33" />
      <path d="M12 92L34 176H58L30 92z" fill="#c9c5d2" />
    </g>,
  ),
  'image/safeOpen': picture(
    190,
    140,
    <g>
      <rect x="50" width="140" height="140" rx="12" fill="#4a5a70" />
      <rect x="62" y="12" width="116" height="114" rx="8" fill="#222b3a" />
      <path d="M62 112H178V126H62z" fill="#39465a" />
      <path d="M50 4L8 18V136L50 134z" fill="#7d90a8" />
      <circle cx="28" cy="76" r="9" fill="#ffd75e" />
    </g>,
  ),
} satisfies Record<string, Picture>;

export const Lanterns = () => (
  <g>
    <path d="M262 -145V50M700 -145V50" stroke="#8a4a2c" stroke-width="4" />
    <Prop art="red-paper-lantern" at={[262, 84]} size={92} />
    <Prop art="red-paper-lantern" at={[700, 84]} size={92} />
  </g>
);
