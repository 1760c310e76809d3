/*
 * Draws a curtain rod and hanging cloth as SVG groups.
 */
import { darker, lighter } from '../palette.ts';

/**
 * Knobs of radius 10 centred 10 in from each end make it span exactly `width`.
 */
export const Rod = ({ width }: { width: number }) => (
  <g>
    <rect x="8" y="6" width={width - 16} height="11" rx="5" fill="#7a4a2a" />
    <rect x="8" y="6" width={width - 16} height="4" rx="2" fill="#b07b50" />
    <circle cx="10" cy="11" r="10" fill="#93602f" />
    <circle cx={width - 10} cy="11" r="10" fill="#93602f" />
  </g>
);

/**
 * Half a unit less than a fold's drawn 34.5, so neighbours overlap without a seam.
 */
export const FOLD = 34;

/** One that hangs straight down, so many folds wide. */
export const Folds = ({ colour, count, height }: { colour: string; count: number; height: number }) => (
  <g>
    {Array.from({ length: count }, (_, i) => (
      <g transform={`translate(${i * FOLD} 0)`}>
        <path d={`M0 0h34.5v${height}q-17 12-34.5 0z`} fill={i % 2 ? colour : lighter(colour, 0.1)} />
        <path d={`M25 0h9.5v${height}q-5 4-9.5 5z`} fill={darker(colour, 0.17)} />
      </g>
    ))}
  </g>
);
