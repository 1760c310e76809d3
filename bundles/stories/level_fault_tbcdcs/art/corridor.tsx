/** The way to the toilet, as it has never looked before. */
import { Corridor, darker, Letters, type Picture, Prop, picture, scene } from '#art';

const Crack = ({ at: [x, y], size = 1 }: { at: readonly [number, number]; size?: number }) => (
  <g transform={`translate(${x} ${y}) scale(${size})`} fill="none" stroke="#6d6250" stroke-linejoin="round">
    <path d="M0 0l10 26-12 20 16 24-8 26 14 22" stroke-width="6" />
    <path d="M8 26l22 8 4 20M6 70l-20 12" stroke-width="4" />
  </g>
);

/** Painted on houses whose time is over; a strip of wallpaper has kept half of it. */
const Demolition = () => (
  <g transform="translate(104 262) scale(.62 1)">
    <circle r="60" fill="none" stroke="#c23a32" stroke-width="11" />
    <Letters at={[0, 0]} size={84} fill="#c23a32">
      拆
    </Letters>
    <path d="M-66-70h70l-14 40 12 44-16 50 10 22h-62z" fill="#cfc7a8" />
    <path d="M4-70l-14 40 12 44-16 50 10 22" fill="none" stroke="#a79e80" stroke-width="5" />
  </g>
);

const stain = (x: number, y: number, rx: number, ry: number) => (
  <ellipse cx={x} cy={y} rx={rx} ry={ry} fill="#6f7a52" opacity=".28" />
);

export const corridor = scene(
  <g>
    <Corridor wall="#d8d0b2" dado="#8f9f7c" floor="#b3aa94" doors="#7d6450" lamp={3} />
    {stain(30, 470, 60, 120)}
    {stain(690, 150, 90, 60)}
    {stain(560, 820, 130, 30)}
    <Demolition />
    <Crack at={[62, 380]} size={0.9} />
    <Crack at={[612, 420]} size={0.8} />
    <Prop art="spider-web" at={[690, 20]} size={170} />
    <g transform="translate(642 286) scale(.66 1)">
      <rect x="-74" y="-56" width="148" height="120" rx="6" fill={darker('#a9754a', 0.2)} />
      <rect x="-64" y="-46" width="128" height="100" fill="#f2e8cf" />
      <Letters at={[0, -22]} size={25}>
        通知
      </Letters>
      <Letters at={[0, 8]} size={23}>
        本楼明天
      </Letters>
      <Letters at={[0, 36]} size={23} fill="#c23a32">
        拆除
      </Letters>
    </g>
    <g transform="translate(375 196)">
      <path d="M-50-26v-24M50-26v-24" stroke="#6d6250" stroke-width="4" />
      <rect x="-70" y="-26" width="140" height="46" rx="6" fill="#3f7f5c" />
      <Letters at={[-18, -3]} size={30} fill="#ffffff">
        厕所
      </Letters>
      <path d="M40 10V-14M28-4L40-16 52-4" fill="none" stroke="#ffffff" stroke-width="6" />
    </g>
  </g>,
);

/** Through the floor one sees the next one. */
const pit = picture(
  420,
  150,
  <g transform="translate(210 74)">
    <path d="M-200 6l34-44 74-16 96 4 92-8 74 30 26 34-40 38-84 18-100-4-98 8-56-30z" fill="#8d8470" />
    <path d="M-180 4l34-36 70-12 86 4 84-6 64 24 20 26-34 30-74 14-92-4-90 6-46-22z" fill="#1d1716" />
    <path d="M-180 4l34-36 70-12 86 4 84-6 64 24 20 26-26-12-70-18-90 4-86-2-60 12z" fill="#5b4c3e" />
    <path d="M-60 30l40-10M60 24l50 6" stroke="#3a302a" stroke-width="7" stroke-linecap="round" />
  </g>,
);

const board = '#b98550';

const plank = picture(
  96,
  330,
  <g transform="rotate(8 48 165)">
    <rect x="22" y="6" width="54" height="316" rx="6" fill={darker(board, 0.26)} />
    <rect x="22" y="6" width="46" height="316" rx="6" fill={board} />
    <path d="M36 20v290M52 14v300" stroke={darker(board, 0.14)} stroke-width="4" />
    <circle cx="45" cy="30" r="5" fill="#5b4c3e" />
    <circle cx="45" cy="298" r="5" fill="#5b4c3e" />
  </g>,
);

const bridge = picture(
  200,
  210,
  <g>
    <path d="M66 8h68l52 186H14z" fill="#1a0e16" opacity=".3" />
    <path d="M66 0h68l50 186H16z" fill={board} />
    <path d="M16 186h168v12H16z" fill={darker(board, 0.3)} />
    <path d="M86 0L58 186M114 0l28 186" stroke={darker(board, 0.16)} stroke-width="5" />
  </g>,
);

export const onTheWay = {
  'image/corridor': corridor,
  'image/pit': pit,
  'image/plank': plank,
  'image/bridge': bridge,
} satisfies Record<string, Picture>;
