/** What there is to help with. */
import { darker, type Picture, Prop, picture } from '#art';

const Gum = () => (
  <g transform="rotate(-18 55 58)">
    <rect x="20" y="18" width="36" height="84" rx="6" fill="#2f9c8f" />
    <rect x="20" y="18" width="36" height="26" rx="5" fill="#eafaf6" />
    <path d="M20 44l6-7 6 7 6-7 6 7 6-7 6 7v6H20z" fill="#2f9c8f" />
    <path d="M30 62h16M30 72h16M30 82h16" stroke="#9fe0d6" stroke-width="5" stroke-linecap="round" />
    <rect x="62" y="26" width="24" height="74" rx="5" fill="#f58aa6" />
    <path d="M68 34v56" stroke="#ffc4d2" stroke-width="5" stroke-linecap="round" />
  </g>
);

const ChewedGum = () => (
  <g>
    <path
      d="M22 66C10 44 30 24 50 30 60 12 92 20 88 44c20 6 18 38-6 40-8 18-36 18-44 4-8 4-14-8-16-22z"
      fill={darker('#f58aa6', 0.2)}
      transform="translate(0 5)"
    />
    <path
      d="M22 66C10 44 30 24 50 30 60 12 92 20 88 44c20 6 18 38-6 40-8 18-36 18-44 4-8 4-14-8-16-22z"
      fill="#f58aa6"
    />
    <path
      d="M34 50q8-12 18-8M64 36q10-4 14 6M46 74q12 6 22-2"
      fill="none"
      stroke="#ffd0db"
      stroke-width="6"
      stroke-linecap="round"
    />
  </g>
);

const stream = picture(
  190,
  190,
  <g>
    <g transform="translate(70 0) rotate(-62 55 60)">
      <Prop art="thermos" at={[55, 58]} />
    </g>
    <path d="M62 84Q30 96 26 186h34Q56 120 74 96z" fill="#8fd3f2" />
    <path d="M58 92Q42 110 40 180" fill="none" stroke="#fff" stroke-width="6" stroke-linecap="round" />
  </g>,
);

/** She gets dressed faster than anybody can look. */
const whirl = picture(
  330,
  430,
  <g fill="none" stroke-linecap="round">
    {[
      [46, 52, 18, '#ffd36b'],
      [104, 78, 24, '#fff6e2'],
      [166, 104, 28, '#e8543f'],
      [230, 124, 30, '#ffe3c4'],
      [294, 106, 26, '#f7a5a5'],
      [350, 78, 20, '#fff6e2'],
      [396, 48, 13, '#ffd36b'],
    ].map(([y, rx, ry, colour]) => (
      <g>
        <ellipse cx="165" cy={y} rx={rx} ry={ry} stroke={`${colour}`} stroke-width="26" opacity=".92" />
        <path
          d={`M${165 - Number(rx) * 0.6} ${Number(y) + Number(ry) * 0.8}q${Number(rx) * 0.5} 10 ${rx} 2`}
          stroke="#fff"
          stroke-width="6"
        />
      </g>
    ))}
  </g>,
);

export const tools: Record<string, Picture> = {
  'image/pouring': stream,
  'image/gum': picture(110, 116, <Gum />),
  'image/chewed-gum': picture(110, 110, <ChewedGum />),
  'image/whirl': whirl,
};
