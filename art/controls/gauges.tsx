/** What shows an amount or a choice: progress bars, sliders, switches, check boxes. */
import { colours, cream, darker, ink, lighter, shade } from '../palette.ts';
import { control, type Size } from './control.ts';

/**
 * Borders for bars with round ends: half the height and one more, so 480 by 40 gives 21 on either
 * side. On a bar too short for that, the second term leaves 2 units in the middle: 30 by 40 gives
 * 14 and 14. Nothing is reserved above and below, since these bars stretch lengthwise.
 */
const ends = ({ width, height }: Size): [number, number, number, number] => {
  const end = Math.min(Math.ceil(height / 2) + 1, Math.floor(width / 2) - 1);
  return [end, 0, end, 0];
};

/** A groove: darker at its upper edge, as if pressed into the ground. */
const Groove = ({ width, height, colour = '#7a4f38' }: Size & { colour?: string }) => (
  <g>
    <rect width={width} height={height} rx={height / 2} fill={cream} />
    <rect x="4" y="4" width={width - 8} height={height - 8} rx={height / 2 - 4} fill={darker(colour, 0.3)} />
    <rect x="4" y={4 + height * 0.1} width={width - 8} height={height * 0.9 - 8} rx={height / 2 - 4} fill={colour} />
  </g>
);

export const progressTrack = control({
  styles: ['brown', 'grey'],
  size: { width: 480, height: 40 },
  draw: (style, size) => <Groove {...size} colour={style === 'brown' ? '#8a5d43' : '#a39a92'} />,
  slice: ends,
});

/** Lies in the track with 6 units to spare on every side. */
export const progressFill = control({
  styles: ['green', 'gold', 'red', 'blue', 'orange', 'purple'],
  size: { width: 468, height: 28 },
  draw: (style, { width, height }) => {
    // The darker shape fills the whole height and this colour the upper 84%, so at 28 a lower edge
    // of 4.48 shows. The highlight is inset by 0.36 of the height at both ends and therefore needs
    // a bar wider than 0.72 of its height, 20.16 here.
    const colour = colours[style];
    return (
      <g>
        <rect width={width} height={height} rx={height / 2} fill={darker(colour, 0.2)} />
        <rect width={width} height={height * 0.84} rx={height * 0.42} fill={colour} />
        <rect
          x={height * 0.36}
          y={height * 0.14}
          width={width - height * 0.72}
          height={height * 0.24}
          rx={height * 0.12}
          fill={lighter(colour, 0.55)}
        />
      </g>
    );
  },
  slice: ends,
});

export const knob = control({
  styles: ['gold', 'white', 'green', 'blue', 'red'],
  size: { width: 56, height: 56 },
  draw: (style, { width }) => {
    // Measured from the width alone; the height plays no part. At 56 the radius is 26, and the
    // disc, centred at 26, touches the top, while its shadow, 4 lower, ends exactly at 56.
    const radius = width / 2 - 2;
    // White gets its own rim and middle colours below, because a lighter middle could not be told
    // from a white disc.
    const colour = colours[style];
    return (
      <g transform={`translate(${width / 2} ${radius})`}>
        <circle cy="4" r={radius} fill={shade} opacity=".35" />
        <circle r={radius} fill={style === 'white' ? '#e8d9c4' : darker(colour, 0.12)} />
        <circle cy={-radius * 0.06} r={radius * 0.86} fill={colour} />
        <circle cy={-radius * 0.06} r={radius * 0.46} fill={style === 'white' ? '#f3e8d8' : lighter(colour, 0.45)} />
      </g>
    );
  },
});

/** The switch with its knob; a toggle shows one for each state. */
export const toggle = control({
  styles: ['on', 'off'],
  size: { width: 112, height: 60 },
  draw: (style, { width, height }) => {
    const on = style === 'on';
    const colour = on ? colours.green : '#bdb0a3';
    // The knob's centre lies half a height from the end it rests at: for 112 by 60 that is 82 when
    // on and 30 when off. With a radius of 24 it keeps 6 units from that end.
    const x = on ? width - height / 2 : height / 2;
    return (
      <g>
        <rect width={width} height={height} rx={height / 2} fill={darker(colour, 0.28)} />
        <rect y={height * 0.08} width={width} height={height * 0.92} rx={height * 0.46} fill={colour} />
        <circle cx={x} cy={height * 0.56} r={height * 0.4} fill={shade} opacity=".3" />
        <circle cx={x} cy={height * 0.5} r={height * 0.4} fill="#fff" />
        <circle cx={x} cy={height * 0.5} r={height * 0.24} fill={on ? '#e5f7e7' : '#efe8df'} />
      </g>
    );
  },
});

export const checkBox = control({
  styles: ['on', 'off'],
  size: { width: 48, height: 48 },
  // The width serves as the side of a square and the height is not read. The tick is made of
  // fractions of it, so it grows with the box: at 48 it runs from 11.04, 24.96 through 20.16,
  // 34.56 to 37.44, 14.4.
  draw: (style, { width: side }) => (
    <g>
      <rect width={side} height={side} rx={side * 0.24} fill={style === 'on' ? darker(colours.green, 0.25) : ink} />
      <rect x={side * 0.08} y={side * 0.08} width={side * 0.84} height={side * 0.84} rx={side * 0.17} fill="#fff" />
      {style === 'on' && (
        <path
          d={`M${side * 0.23} ${side * 0.52}l${side * 0.19} ${side * 0.2}l${side * 0.36}-${side * 0.42}`}
          fill="none"
          stroke={colours.green}
          stroke-width={side * 0.16}
          stroke-linecap="round"
          stroke-linejoin="round"
        />
      )}
    </g>
  ),
});

/** A round mark for one of several choices. */
export const dot = control({
  styles: ['on', 'off'] satisfies string[],
  size: { width: 22, height: 22 },
  // Also measured by the width alone; one unit is kept free around the circle, so 22 gives a
  // radius of 10.
  draw: (style, { width }) => (
    <circle cx={width / 2} cy={width / 2} r={width / 2 - 1} fill={style === 'on' ? colours.gold : '#d8c2a4'} />
  ),
});
