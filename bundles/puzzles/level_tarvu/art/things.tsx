/** The night of the Mid-Autumn Festival, with all that one plays with. */
import { Cropped, far, type Picture, picture } from '#art';
import { TILE } from '../places.ts';
import { Brushed } from './brush.tsx';

/** Wide enough for every window, also where it is smaller over a banner; phones show the middle. The clouds go on below it. */
const WIDTH = 1180;
const BESIDE_PHONE = (WIDTH - 750) / 2;
const HEIGHT = 1960;

export const Cloud = ({ x, y, size, opacity }: { x: number; y: number; size: number; opacity: number }) => (
  <g transform={`translate(${x} ${y}) scale(${size})`} fill="#cfe0f5" opacity={opacity}>
    <path d="M-150 0h300q24 0 24-20t-26-20h-40q8-34-30-40-20-38-62-26-44-20-66 18-42-4-44 34h-46q-28 2-28 27t18 27z" />
  </g>
);

export const Pavilion = ({ x, y, size }: { x: number; y: number; size: number }) => (
  <g transform={`translate(${x} ${y}) scale(${size})`} fill="#16244d">
    <path d="M-120 0q70-12 92-60h56q22 48 92 60l-10 12h-220z" />
    <path d="M-84-62q50-10 62-44h44q12 34 62 44l-8 10H-76z" />
    <path d="M-8-106h16v-30H-8zM-78 10H78v240H-78z" />
    <g fill="#ffcf7a" opacity=".85">
      <path d="M-56 32h26v50h-26zM-13 32h26v50h-26zM30 32h26v50H30z" />
    </g>
  </g>
);

const night = picture(
  WIDTH,
  HEIGHT,
  <g>
    <defs>
      <linearGradient id="sky" x2="0" y2="1">
        <stop stop-color="#101b43" />
        <stop offset=".5" stop-color="#27407f" />
        <stop offset="1" stop-color="#5a79ae" />
      </linearGradient>
    </defs>
    <rect width={WIDTH} height={HEIGHT} fill="url(#sky)" />
    <g transform={`translate(${BESIDE_PHONE} 0)`}>
      {[
        [60, 130],
        [210, 60],
        [340, 210],
        [530, 90],
        [690, 180],
        [40, 420],
        [700, 480],
        [120, 560],
        [640, 600],
      ].map(([x, y]) => (
        <circle cx={x} cy={y} r="3" fill="#fff" opacity=".7" />
      ))}
      <Pavilion x={70} y={1330} size={1} />
      <Pavilion x={690} y={1390} size={0.8} />
      <Cloud x={140} y={1470} size={1.4} opacity={0.8} />
      <Cloud x={600} y={1500} size={1.6} opacity={0.7} />
      <Cloud x={360} y={1580} size={2} opacity={0.9} />
      <Cloud x={-60} y={1540} size={1.5} opacity={0.8} />
      <Cloud x={830} y={1560} size={1.4} opacity={0.8} />
      <rect x={-BESIDE_PHONE} y="1560" width={WIDTH} height="400" fill="#cfe0f5" opacity=".5" />
    </g>
  </g>,
);

const RADIUS = 330;

/** Behind the heap of tiles: the more of them are gone, the more of it shines. */
export const moon = picture(
  RADIUS * 3,
  RADIUS * 3,
  <g>
    <defs>
      <radialGradient id="halo">
        <stop offset=".6" stop-color="#ffeeb8" stop-opacity=".5" />
        <stop offset="1" stop-color="#ffeeb8" stop-opacity="0" />
      </radialGradient>
      <radialGradient id="moon" cx=".4" cy=".35">
        <stop stop-color="#fffbe6" />
        <stop offset="1" stop-color="#f6dc94" />
      </radialGradient>
    </defs>
    <circle cx={RADIUS * 1.5} cy={RADIUS * 1.5} r={RADIUS * 1.5} fill="url(#halo)" />
    <circle cx={RADIUS * 1.5} cy={RADIUS * 1.5} r={RADIUS} fill="url(#moon)" />
    <g fill="#e7c778" opacity=".55">
      <ellipse cx="370" cy="365" rx="70" ry="46" />
      <ellipse cx="620" cy="435" rx="96" ry="64" />
      <ellipse cx="450" cy="585" rx="84" ry="58" />
      <ellipse cx="640" cy="645" rx="46" ry="30" />
    </g>
  </g>,
);

const { width, height } = TILE;
const DEPTH = 9;

export const tile = picture(
  width,
  height,
  <g>
    <rect width={width} height={height} rx="15" fill="#8f6a3f" />
    <rect x="1.5" y="1.5" width={width - 3} height={height - 3} rx="14" fill="#d9b478" />
    <rect x="1.5" y="1.5" width={width - 3} height={height - DEPTH} rx="14" fill="#fffdf2" />
    <rect x="5" y="5" width={width - 10} height={height - DEPTH - 7} rx="11" fill="#fff4d8" />
  </g>,
);

const cover = picture(
  width,
  height,
  <rect x="1" y="1" width={width - 2} height={height - 2} rx="15" fill="#1c2750" opacity=".58" />,
);

const frame = picture(
  width + 12,
  height + 12,
  <g fill="none" stroke-linejoin="round">
    <rect x="6" y="6" width={width} height={height} rx="17" stroke="#0f7a3c" stroke-width="11" />
    <rect x="6" y="6" width={width} height={height} rx="17" stroke="#5cf08a" stroke-width="6" />
  </g>,
);

const scroll = picture(
  636,
  326,
  <g>
    <rect x="10" y="8" width="616" height="310" rx="6" fill="#b98d52" />
    <rect x="14" y="12" width="608" height="302" rx="4" fill="#f8eccd" />
    <rect x="18" y="16" width="600" height="294" fill="none" stroke="#e2c890" stroke-width="2" />
    {[0, 622].map(x => (
      <g transform={`translate(${x} 0)`}>
        <rect width="14" height="326" rx="7" fill="#7b3f28" />
        <rect x="3" y="6" width="4" height="314" rx="2" fill="#b4674a" />
      </g>
    ))}
  </g>,
);

const SLOT = 90;

const tray = picture(
  748,
  112,
  <g>
    <rect width="748" height="112" rx="24" fill="#4e2b1d" />
    <rect x="3" y="3" width="742" height="100" rx="22" fill="#9a5f3c" />
    <rect x="11" y="9" width="726" height="92" rx="16" fill="#6d3f28" />
    {Array.from({ length: 8 }, (_, slot) => (
      <rect x={59 + slot * SLOT - 41} y="14" width="82" height="82" rx="13" fill="#57301e" />
    ))}
  </g>,
);

const full = picture(
  748,
  112,
  <rect x="5" y="5" width="738" height="102" rx="22" fill="none" stroke="#ff5d4d" stroke-width="9" />,
);

const burst = picture(
  260,
  260,
  <g transform="translate(130 130)">
    {Array.from({ length: 12 }, (_, ray) => (
      <path d="M-7-66L0-128 7-66z" fill="#ffe28a" transform={`rotate(${ray * 30})`} />
    ))}
    <circle r="76" fill="#fff3c4" opacity=".9" />
  </g>,
);

/** Behind a sign that has just been made. */
export const seal = picture(
  112,
  112,
  <g>
    <rect width="112" height="112" rx="24" fill="#ffe9a8" />
    <rect x="6" y="6" width="100" height="100" rx="19" fill="#c52f1d" />
    <rect x="11" y="11" width="90" height="90" rx="15" fill="none" stroke="#e8705a" stroke-width="2.5" />
  </g>,
);

const VERSE = [...'千里共婵娟'];

/** What the player has at the end. */
const finished = picture(
  500,
  300,
  <Cropped size={[500, 300]} radius={24}>
    <g transform={`scale(.667) translate(${-BESIDE_PHONE} -1100)`}>{night.drawing}</g>
    <g transform="translate(85 -15) scale(.333)">{moon.drawing}</g>
    {VERSE.map((sign, index) => (
      <g transform={`translate(${14 + index * 94} 104)`} opacity=".96">
        <rect x="3" y="3" width="90" height="90" rx="12" fill="#b32a1c" />
        <Brushed sign={sign} />
      </g>
    ))}
  </Cropped>,
);

export const things: Record<string, Picture> = {
  'image/night': far(night),
  'image/moon': far(moon),
  'image/tile': tile,
  'image/cover': cover,
  'image/frame': frame,
  'image/scroll': scroll,
  'image/tray': tray,
  'image/full': full,
  'image/burst': burst,
  'image/seal': seal,
  'image/new/02': finished,
};
