/** The dog in parts, seen from the side; it looks to the right. */
import { darker, lighter, type Picture, picture } from '#art';

const coat = '#f0a04a';
const cream = '#fff1da';
const dark = '#4a2f21';

const leg = picture(
  24,
  46,
  <g>
    <rect width="24" height="46" rx="11" fill={darker(coat, 0.12)} />
    <rect x="1" y="28" width="23" height="18" rx="9" fill={cream} />
  </g>,
);

export const dogParts = {
  'image/dog/body': picture(
    128,
    76,
    <g>
      <rect width="128" height="74" rx="37" fill={coat} />
      <path d="M18 50c20 26 72 26 96-2-2 18-18 26-40 26H42c-14 0-22-10-24-24z" fill={cream} />
      <ellipse cx="46" cy="16" rx="28" ry="7" fill={lighter(coat, 0.35)} />
    </g>,
  ),
  'image/dog/head': picture(
    96,
    92,
    <g>
      <path d="M18 26L10 2q20 2 30 16zM54 16Q64 2 80 4L74 30z" fill={darker(coat, 0.2)} />
      <ellipse cx="44" cy="50" rx="42" ry="38" fill={coat} />
      <path d="M30 62c0-16 14-22 32-20 20 2 32 10 32 22s-14 22-34 22-30-10-30-24z" fill={cream} />
      <ellipse cx="88" cy="52" rx="8" ry="7" fill={dark} />
      <circle cx="56" cy="38" r="7" fill={dark} />
      <circle cx="58.500" cy="35.500" r="2.500" fill="#fff" />
      <path d="M66 70q12 6 20-4" stroke={dark} stroke-width="4" stroke-linecap="round" fill="none" />
      <ellipse cx="46" cy="56" rx="8" ry="5" fill="#f58f7c" opacity=".5" />
    </g>,
  ),
  'image/dog/ear': picture(
    30,
    46,
    <path d="M6 2c16 2 24 18 22 34-2 10-14 12-18 2C6 28 0 12 6 2z" fill={darker(coat, 0.28)} />,
  ),
  'image/dog/tail': picture(
    54,
    50,
    <g fill="none" stroke-linecap="round">
      <path d="M44 42C20 44 6 30 14 16c6-10 22-8 22 4" stroke={coat} stroke-width="15" />
      <path d="M36 20c0-8-10-10-16-4" stroke={cream} stroke-width="8" />
    </g>,
  ),
  'image/dog/leg': leg,
  'image/dog/collar': picture(
    30,
    54,
    <g>
      <rect x="6" width="13" height="46" rx="6" fill="#e0442f" />
      <circle cx="14" cy="46" r="8" fill="#ffc23c" />
    </g>,
  ),
} satisfies Record<string, Picture>;
