/** The sea in every weather. */
import { darker, lighter } from '#art';
import type { Element } from '#engine/jsx-runtime';

interface WaterProps {
  from: number;
  to: number;
  colour: string;
  /** Height of the waves near us. */
  waves?: number;
  width?: number;
}

/** Smaller and closer together towards the horizon. */
export function Water({ from, to, colour, waves = 10, width = 750 }: WaterProps): Element {
  const rows = Array.from({ length: 11 }, (_, i) => (i / 10) ** 1.7);
  return (
    <g>
      <defs>
        <linearGradient id="deep" x2="0" y2="1">
          <stop stop-color={lighter(colour, 0.3)} />
          <stop offset=".35" stop-color={colour} />
          <stop offset="1" stop-color={darker(colour, 0.35)} />
        </linearGradient>
      </defs>
      <rect y={from} width={width} height={to - from} fill="url(#deep)" />
      {rows.map((depth, i) => (
        <path
          d={`M${-((i * 67) % 90)} ${from + 10 + depth * (to - from - 40)}${`q${14 + depth * 34} ${-2 - depth * waves} ${28 + depth * 68} 0`.repeat(32)}`}
          fill="none"
          stroke={lighter(colour, 0.55)}
          stroke-width={1.5 + depth * 4}
          stroke-dasharray={`${40 + depth * 130} ${70 + i * 23}`}
          stroke-linecap="round"
          opacity={0.35 + depth * 0.2}
        />
      ))}
    </g>
  );
}

/** One roller from edge to edge, its crest at y 0. */
export const Roller = ({ y, colour, height = 46 }: { y: number; colour: string; height?: number }) => (
  <g transform={`translate(-60 ${y})`}>
    <path d={`M0 0${`q72 ${-height} 145 0t145 0`.repeat(4)}V420H0z`} fill={colour} />
    <path
      d={`M0 0${`q72 ${-height} 145 0t145 0`.repeat(4)}`}
      fill="none"
      stroke={lighter(colour, 0.6)}
      stroke-width="7"
      stroke-dasharray="90 52"
      stroke-linecap="round"
    />
  </g>
);
