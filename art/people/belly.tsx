/*
 * Draws a belly that bulges under the cloth, as a part on the middle line of the body. Its height
 * comes from the build's torso alone; over a dark shape lies a smaller, lighter one, and on that
 * the extras of the chosen kind. Without a name the drawing is empty, but its box stays the same.
 */
import { darker, lighter } from '../palette.ts';
import type { Build } from './build.ts';
import type { Part } from './part.tsx';

/**
 * All lie around 0, 0 and stay within 170 to the sides and 145 up and down, the fixed box of
 * bellyPart; a larger one needs a larger box.
 */
const shapes = {
  round: 'M0-124C92-124 140-68 140 0S88 114 0 114-140 68-140 0-92-124 0-124z',
  /** Somebody has put a cushion there. */
  cushion: 'M-158-122Q0-92 146-140 118-4 166 116 2 92-146 134-122 6-158-122z',
  /** A coat that hides more than the man in it. */
  stuffed: 'M-112-128Q0-140 112-128 156-70 160 18 160 104 118 122 0 138-118 122-160 104-160 18-156-70-112-128z',
};

/** Tins under the cloth, and what it costs the buttons. */
const Tins = ({ colour }: { colour: string }) => (
  <g fill="none" stroke={darker(colour, 0.3)} stroke-width="8" stroke-linecap="round">
    <path d="M-126-34q34-22 70 0M-126-34q-8 46 4 88M-56-34q8 30 4 58M62 2q34-20 66 2M62 2q-6 40 2 78M-20-96q20 12 40 0M-30-20q30 14 60 0M-30 66q30 14 60 0" />
    {[-92, -10, 76].map(y => (
      <circle cy={y} r="11" fill="#ffd56a" stroke-width="4" />
    ))}
  </g>
);

const folds = 'M-126-96q34 8 56 38M116-110q-30 14-42 42M132 92q-40-6-58-34M-116 106q16-32 44-42';

export type BellyName = keyof typeof shapes;

/** In the cloth that covers it. */
export function bellyPart({ torso }: Build, name: BellyName | undefined, colour: string): Part {
  // Up is negative: a torso of 304 gives -91.2, and a box from -236.2 to 53.8.
  const middle = -torso * 0.3;
  return {
    box: [-170, middle - 145, 340, 290],
    drawing: name ? (
      <g transform={`translate(0 ${middle})`}>
        <path d={shapes[name]} fill={darker(colour, 0.34)} />
        <path d={shapes[name]} transform="translate(-3 -8) scale(.93)" fill={lighter(colour, 0.14)} />
        {name === 'stuffed' ? (
          <Tins colour={colour} />
        ) : (
          <ellipse cx="-44" cy="-54" rx="38" ry="24" transform="rotate(-30 -44 -54)" fill="#fff" opacity=".28" />
        )}
        {name === 'cushion' && (
          <path d={folds} fill="none" stroke={darker(colour, 0.34)} stroke-width="9" stroke-linecap="round" />
        )}
      </g>
    ) : (
      <g />
    ),
  };
}
