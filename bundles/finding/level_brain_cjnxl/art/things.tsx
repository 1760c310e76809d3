import { darker, icon, Letters, lighter, type Picture, Portrait, Prop, picture } from '#art';
import { guests } from './people.ts';

const red = '#b8342c';
const gold = '#ffd34d';

// ---- the door

const Leaf = ({ x }: { x: number }) => (
  <g transform={`translate(${x} 0)`}>
    <rect width="112" height="330" fill={red} />
    <rect x="5" y="6" width="102" height="318" fill={lighter(red, 0.1)} />
    {Array.from({ length: 15 }, (_, i) => (
      <circle cx={24 + (i % 3) * 32} cy={38 + Math.floor(i / 3) * 62} r="8" fill={gold} />
    ))}
  </g>
);
const doorClosed = picture(
  244,
  340,
  <g>
    <rect width="244" height="340" fill={darker(red, 0.45)} />
    <g transform="translate(10 10)">
      <Leaf x={0} />
      <Leaf x={112} />
      <path d="M112 0v330" stroke={darker(red, 0.4)} stroke-width="4" />
      <circle cx="92" cy="62" r="13" fill="none" stroke={gold} stroke-width="6" />
      <circle cx="132" cy="62" r="13" fill="none" stroke={gold} stroke-width="6" />
    </g>
  </g>,
);
const doorOpen = picture(
  244,
  340,
  <g>
    <defs>
      <linearGradient id="inside" x2="0" y2="1">
        <stop stop-color="#8a3f2a" />
        <stop offset="1" stop-color="#ffce7a" />
      </linearGradient>
    </defs>
    <rect width="244" height="340" fill={darker(red, 0.45)} />
    <rect x="10" y="10" width="224" height="330" fill="url(#inside)" />
    <path d="M10 10l34 22v286l-34 22z" fill={darker(red, 0.12)} />
    <path d="M234 10l-34 22v286l34 22z" fill={darker(red, 0.12)} />
    <Prop art="red-paper-lantern" at={[122, 66]} size={62} />
  </g>,
);
const sign = picture(
  90,
  96,
  <g>
    <path d="M45 2L14 30M45 2l31 28" stroke="#dfe9e4" stroke-width="4" />
    <rect y="28" width="90" height="66" rx="9" fill="#7a4a2a" />
    <rect x="5" y="33" width="80" height="56" rx="6" fill="#f2cf8e" />
    <Letters at={[45, 49]} size={23} fill="#7a241c">
      敲敲门
    </Letters>
    <Letters at={[45, 74]} size={23} fill="#7a241c">
      换一位
    </Letters>
  </g>,
);

// ---- what changes people

const veil = picture(
  92,
  78,
  <g>
    <path d="M8 20Q46-10 84 20l6 50q-44 16-88 0z" fill="#d8283c" />
    <path d="M3 62q43 15 86 0" fill="none" stroke={gold} stroke-width="6" stroke-dasharray="7 5" />
    <Letters at={[46, 36]} size={34} fill={gold}>
      喜
    </Letters>
  </g>,
);
const silk = picture(
  96,
  74,
  <g>
    <path d="M22 50q40 30 70 8v14q-40 10-76-8z" fill="#d9822c" />
    <rect x="6" y="12" width="78" height="46" rx="22" fill="#f7a23c" />
    <circle cx="28" cy="35" r="21" fill="#ffbe62" />
    <path d="M28 22a13 13 0 1 0 13 13 8 8 0 1 0-9 8" fill="none" stroke="#c9701c" stroke-width="5" />
  </g>,
);

/** By the old man in the moon. */
const thread = picture(
  250,
  210,
  <g fill="none" stroke-linecap="round">
    <path
      d="M6 196C60 210 110 190 125 178 40 120 24 76 48 42c24-30 64-18 77 16 13-34 53-46 77-16 24 34 8 78-77 136 15 12 65 32 119 18"
      stroke="#fff"
      stroke-width="20"
    />
    <path
      d="M6 196C60 210 110 190 125 178 40 120 24 76 48 42c24-30 64-18 77 16 13-34 53-46 77-16 24 34 8 78-77 136 15 12 65 32 119 18"
      stroke="#e8283c"
      stroke-width="10"
    />
  </g>,
);

const grounds = {
  libai: '#9fd4f0',
  diaochan: '#ffc2d6',
  dasheng: '#ffb27a',
  xiaoqiao: '#d6c2f4',
  gaoqiqiang: '#b7e0c8',
  caiwenji: '#ffe39a',
};
const heads = Object.entries(guests).map(([name, look]) => [
  `icon/${name}`,
  icon(
    picture(
      100,
      100,
      <Portrait look={look} feels="happy" at={[50, 50]} size={98} ground={grounds[name as keyof typeof grounds]} />,
    ),
  ),
]);

export const things: Record<string, Picture> = {
  'image/door-closed': doorClosed,
  'image/door-open': doorOpen,
  'image/sign': sign,
  'image/veil': veil,
  'image/silk': silk,
  'image/thread': thread,
  ...Object.fromEntries(heads),
};
