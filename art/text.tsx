/** Drawn letters, for what never changes: signs, logos, titles. Words that change are labels. */
import { ink } from './palette.ts';

export const letterFont = 'ZCOOL KuaiLe';

interface LettersProps {
  children: string;
  /** Middle of the line, or its start or end as `anchor` says. */
  at: readonly [x: number, y: number];
  size: number;
  fill?: string;
  /** Colour of the edge around the letters. */
  edge?: string;
  edgeWidth?: number;
  anchor?: 'start' | 'middle' | 'end';
  /** Degrees, clockwise. */
  turn?: number;
  opacity?: number;
}

export function Letters({ children, at, size, fill = ink, edge, edgeWidth = size / 5, ...more }: LettersProps) {
  const { anchor = 'middle', turn = 0, opacity } = more;
  const line = { 'font-family': letterFont, 'font-size': size, 'text-anchor': anchor, y: size * 0.36 };
  return (
    <g transform={`translate(${at[0]} ${at[1]}) rotate(${turn})`} opacity={opacity}>
      {edge && (
        <text {...line} fill={edge} stroke={edge} stroke-width={edgeWidth} stroke-linejoin="round">
          {children}
        </text>
      )}
      <text {...line} fill={fill}>
        {children}
      </text>
    </g>
  );
}

interface LogoProps {
  children: string;
  at: readonly [x: number, y: number];
  size: number;
  /** Lower and upper colour of the letters. */
  colours?: readonly [string, string];
  edge?: string;
}

/** Big letters that hop up and down, with a thick edge, depth and a shine. */
export function Logo({ children, at, size, colours = ['#ff9d1e', '#ffdf5a'], edge = ink }: LogoProps) {
  const hop = [...children].map((_, i) => [0, -0.07, 0.08, -0.05, 0.06, -0.06, 0.05][i % 7]! * size);
  const line = {
    'font-family': letterFont,
    'font-size': size,
    'text-anchor': 'middle',
    'stroke-linejoin': 'round',
    dy: hop.join(' '),
    rotate: [...children].map((_, i) => [-5, 4, -3, 5, -4, 3, -2][i % 7]).join(' '),
  };
  return (
    <g transform={`translate(${at[0]} ${at[1] + size * 0.34})`}>
      <defs>
        <linearGradient id="letters" x2="0" y2="1">
          <stop offset=".2" stop-color={colours[1]} />
          <stop offset=".9" stop-color={colours[0]} />
        </linearGradient>
        <clipPath id="upper">
          <path
            d={`M${-size * 6} ${-size}H${size * 6}V${-size * 0.42}Q0 ${-size * 0.3} ${-size * 6} ${-size * 0.42}z`}
          />
        </clipPath>
      </defs>
      <text {...line} y={size * 0.1} fill="#3a2010" stroke="#3a2010" stroke-width={size * 0.28} opacity=".2">
        {children}
      </text>
      <text {...line} fill="#fff" stroke="#fff" stroke-width={size * 0.3}>
        {children}
      </text>
      <text {...line} y={size * 0.045} fill={edge} stroke={edge} stroke-width={size * 0.15}>
        {children}
      </text>
      <text {...line} fill={edge} stroke={edge} stroke-width={size * 0.15}>
        {children}
      </text>
      <text {...line} fill="url(#letters)" stroke="url(#letters)" stroke-width={size * 0.015}>
        {children}
      </text>
      <g clip-path="url(#upper)">
        <text {...line} fill="#fff" opacity=".38">
          {children}
        </text>
      </g>
    </g>
  );
}
