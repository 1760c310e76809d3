/** Head and shoulders in a round frame: for messages, posters, phones and badges. */
import type { Child } from '#engine/jsx-runtime';
import { lighter } from '../palette.ts';
import type { Look, LookName } from './looks.ts';
import type { MotionName } from './motions.ts';
import { Person } from './still.tsx';

interface PortraitProps {
  look: LookName | Look;
  /** A feeling: 'happy', 'furious' … */
  feels?: MotionName;
  /** Its middle. */
  at: readonly [x: number, y: number];
  /**
   * Width of the whole round with its edge: the drawing is 100 across and is scaled by `size /
   * 100`.
   */
  size: number;
  ground?: string;
  /**
   * Fills the ring between the radii 46 and 50.
   */
  edge?: string;
  /**
   * Drawn last and outside the clip, so it may reach over the edge; its units are those of the
   * 100-wide round.
   */
  children?: Child;
}

/**
 * The person is 230 high and placed at 194, which puts the crown near 194 - 230 = -36, just inside
 * the round; the clip hides the body below the frame.
 */
export const Portrait = ({ look, feels = 'stand', at, size, ...style }: PortraitProps) => {
  const { ground = '#ffd27a', edge = '#ffffff', children } = style;
  return (
    <g transform={`translate(${at[0]} ${at[1]}) scale(${size / 100})`}>
      <defs>
        <clipPath id="round">
          <circle r="46" />
        </clipPath>
        <linearGradient id="ground" x2="0" y2="1">
          <stop stop-color={lighter(ground, 0.45)} />
          <stop offset="1" stop-color={ground} />
        </linearGradient>
      </defs>
      <circle r="50" fill={edge} />
      <circle r="46" fill="url(#ground)" />
      <g clip-path="url(#round)">
        <Person look={look} does={[feels]} height={230} shadow={false} at={[0, 194]} />
      </g>
      {children}
    </g>
  );
};
