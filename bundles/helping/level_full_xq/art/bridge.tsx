/** The bridge in its layers, seen from the side, and the things in the tray that they are made of. */
import { darker, Letters, lighter, type Picture, picture } from '#art';

const LENGTH = 536;
const steel = '#8593a3';
const stone = '#b9b4ab';
const wood = '#a8713f';

const every = (step: number, draw: (x: number, index: number) => ReturnType<typeof Bolt>) =>
  Array.from({ length: Math.floor(LENGTH / step) }, (_, index) => draw(step * (index + 0.5), index));

const Bolt = ({ x, y, size = 7 }: { x: number; y: number; size?: number }) => (
  <g>
    <circle cx={x} cy={y} r={size} fill="#ff9d2e" />
    <circle cx={x - 1} cy={y - 1} r={size * 0.55} fill="#ffe9a6" />
  </g>
);

const Pier = ({ x }: { x: number }) => (
  <g>
    <path d={`M${x - 26} 44h52l10 166h-72z`} fill={stone} />
    <path d={`M${x + 4} 44h22l10 166h-26z`} fill={darker(stone, 0.16)} />
    <rect x={x - 36} y="40" width="72" height="16" rx="5" fill={lighter(stone, 0.2)} />
  </g>
);

/** Piers, and the boards between which the bridge is to be cast. */
const frame = (
  <g>
    <Pier x={134} />
    <Pier x={402} />
    <rect y="28" width={LENGTH} height="16" rx="4" fill={darker(wood, 0.25)} />
    <rect y="24" width={LENGTH} height="14" rx="4" fill={wood} />
    {every(67, x => (
      <path d={`M${x} 0v40`} stroke={darker(wood, 0.1)} stroke-width="9" stroke-linecap="round" />
    ))}
  </g>
);

const gravelTop = every(15, (x, i) => (
  <ellipse cx={x} cy={10 + ((i * 7) % 8)} rx="11" ry="8" fill={i % 3 ? '#8f8a86' : '#a8a29c'} />
));

export const layers = {
  'image/frame': picture(LENGTH, 212, frame),
  'image/steel': picture(
    LENGTH,
    36,
    <g stroke={steel} stroke-width="5" stroke-linecap="round">
      {[6, 18, 30].map(y => (
        <path d={`M4 ${y}H${LENGTH - 4}`} />
      ))}
      {every(27, x => (
        <path d={`M${x} 3v30`} stroke={darker(steel, 0.25)} />
      ))}
    </g>,
  ),
  'image/welds': picture(
    LENGTH,
    36,
    <g>
      {every(54, x => (
        <Bolt x={x - 13} y={18} />
      ))}
    </g>,
  ),
  'image/deck': picture(
    LENGTH,
    62,
    <g>
      <rect width={LENGTH} height="62" rx="7" fill={darker(stone, 0.24)} />
      <rect width={LENGTH} height="52" rx="7" fill={stone} />
      <rect width={LENGTH} height="10" rx="5" fill={lighter(stone, 0.4)} />
      {every(134, x => (
        <path d={`M${x + 66} 12v38`} stroke={darker(stone, 0.2)} stroke-width="4" />
      ))}
    </g>,
  ),
  'image/gravel': picture(LENGTH, 24, <g>{gravelTop}</g>),
  'image/sand': picture(
    LENGTH,
    24,
    <path d={`M4 24Q20 6 60 8T180 5T320 8T460 4T${LENGTH - 4} 24z`} fill="#eccb85" stroke="#cfa75c" stroke-width="3" />,
  ),
  'image/sleepers': picture(
    LENGTH,
    14,
    <g>
      {every(31, x => (
        <g>
          <rect x={x - 10} width="20" height="14" rx="3" fill={darker(wood, 0.3)} />
          <rect x={x - 10} width="20" height="9" rx="3" fill={wood} />
        </g>
      ))}
    </g>,
  ),
  /** In three pieces, which have to be joined. */
  'image/rails': picture(
    LENGTH,
    12,
    <g>
      {[0, 182, 364].map(x => (
        <g>
          <rect x={x} width="172" height="12" rx="3" fill={darker(steel, 0.3)} />
          <rect x={x} width="172" height="6" rx="3" fill={lighter(steel, 0.4)} />
        </g>
      ))}
    </g>,
  ),
  'image/joints': picture(
    LENGTH,
    16,
    <g>
      {[177, 359].map(x => (
        <g>
          <rect x={x - 14} y="3" width="28" height="12" rx="3" fill={darker(steel, 0.2)} />
          <Bolt x={x} y={8} size={6} />
        </g>
      ))}
    </g>,
  ),
} satisfies Record<string, Picture>;

const Sack = ({ colour, children }: { colour: string; children: string }) => (
  <g>
    <path d="M22 20Q60 8 98 20q12 46 2 88-40 10-80 0-10-42 2-88z" fill={darker(colour, 0.2)} />
    <path d="M22 16Q60 4 98 16q12 46 2 84-40 10-80 0-10-42 2-84z" fill={colour} />
    <path d="M26 22q34 10 68 0" fill="none" stroke={darker(colour, 0.3)} stroke-width="5" />
    <Letters at={[60, 62]} size={36}>
      {children}
    </Letters>
  </g>
);

const Heap = ({ colour }: { colour: string }) => (
  <g>
    <path d="M4 70Q30 8 66 8t62 62z" fill={darker(colour, 0.14)} />
    <path d="M10 68Q34 16 62 12q30 0 40 56z" fill={colour} />
  </g>
);

export const lime = '#f4f2ee';
export const sand = '#e9c47a';

export const heap = (colour: string): Picture => picture(132, 72, <Heap colour={colour} />);

const rail = (y: number) => (
  <g>
    <path d={`M8 ${y + 20}L96 ${y - 26}l14 8L22 ${y + 28}z`} fill={darker(steel, 0.35)} />
    <path d={`M8 ${y + 14}L96 ${y - 32}l14 8L22 ${y + 22}z`} fill={lighter(steel, 0.3)} />
  </g>
);

export const pieces = {
  'piece/gangjin': picture(
    120,
    120,
    <g stroke-linecap="round">
      {[0, 1, 2, 3, 4].map(i => (
        <g>
          <path
            d={`M${14 + i * 9} ${84 + i * 5}L${70 + i * 9} ${20 + i * 5}`}
            stroke={darker(steel, 0.35)}
            stroke-width="10"
          />
          <path
            d={`M${13 + i * 9} ${82 + i * 5}L${69 + i * 9} ${18 + i * 5}`}
            stroke={lighter(steel, 0.15)}
            stroke-width="5"
          />
        </g>
      ))}
      <path d="M36 50l38 22" stroke="#ee5f5b" stroke-width="9" />
    </g>,
  ),
  'piece/tiegui': picture(
    120,
    120,
    <g>
      {rail(52)}
      {rail(84)}
    </g>,
  ),
  'piece/zhenmu': picture(
    120,
    120,
    <g>
      {[22, 50, 78].map((y, i) => (
        <g>
          <rect x={10 + i * 4} y={y} width="92" height="24" rx="5" fill={darker(wood, 0.28)} />
          <rect x={10 + i * 4} y={y - 3} width="92" height="21" rx="5" fill={wood} />
          <path d={`M${20 + i * 4} ${y + 6}h40m14 0h16`} stroke={darker(wood, 0.16)} stroke-width="4" />
        </g>
      ))}
    </g>,
  ),
  'piece/suishi': picture(
    120,
    120,
    <g>
      {[
        [26, 90, 22],
        [62, 92, 24],
        [96, 90, 20],
        [44, 62, 22],
        [80, 62, 21],
        [62, 36, 20],
      ].map(([x = 0, y = 0, r = 0], i) => (
        <g transform={`translate(${x} ${y}) rotate(${i * 50})`}>
          <path
            d={`M${-r} 0L${-r * 0.4} ${-r}L${r * 0.7} ${-r * 0.8}L${r} ${r * 0.2}L${r * 0.2} ${r}L${-r * 0.8} ${r * 0.7}z`}
            fill={i % 2 ? '#8f8a86' : '#a8a29c'}
          />
        </g>
      ))}
    </g>,
  ),
  'piece/shihui': picture(120, 120, <Sack colour={lime}>石灰</Sack>),
  'piece/shazi': picture(120, 120, <Sack colour={sand}>沙子</Sack>),
  'piece/shuini': picture(
    120,
    120,
    <g>
      <path d="M16 40h88l-10 68q-34 10-68 0z" fill="#3f77a8" />
      <path d="M76 40h28l-10 68q-10 4-22 5z" fill="#2f5f8a" />
      <ellipse cx="60" cy="40" rx="46" ry="16" fill="#2f5f8a" />
      <ellipse cx="60" cy="40" rx="38" ry="12" fill="#9b9a96" />
      <path d="M30 38q14-12 30-4t30-2" fill="none" stroke="#c9c7c2" stroke-width="6" stroke-linecap="round" />
    </g>,
  ),
} satisfies Record<string, Picture>;
