/** What a player wins, and what is still shut. */
import { colours, cream, darker, ink, lighter, mix } from '../palette.ts';
import { Shadow } from '../shadow.tsx';
import { control } from './control.ts';

/**
 * Drawn about the origin, reaching roughly 46 units to each side, so the copies below can be
 * shifted or shrunk without leaving their common centre. The lowest copy is moved down by 5 and
 * still ends inside the 100-unit square that draw scales from.
 */
const starPath =
  'M0-46c4 0 6 3 8 7l9 19 21 3c9 1 11 9 5 15L28 13l4 21c1 9-6 13-13 9L0 33l-19 10c-7 4-14 0-13-9l4-21-15-15c-6-6-4-14 5-15l21-3 9-19c2-4 4-7 8-7z';

export const star = control({
  styles: ['on', 'off'],
  size: { width: 100, height: 100 },
  // The origin moves to the middle of the box and one factor, taken from the shorter side, scales
  // both axes, so the star keeps its proportions. A box of 200 by 100 gives a shift of 100 and 50
  // and a scale of 1, with empty space left and right.
  draw: (style, { width, height }) => {
    // Chooses between warm and dull colours, and adds the white gleam for the lit star alone. The
    // paths overlap, so their order counts: lower edge first, then the gradient face, then the
    // small pale copy.
    const on = style === 'on';
    return (
      <g transform={`translate(${width / 2} ${height / 2}) scale(${Math.min(width, height) / 100})`}>
        <defs>
          <linearGradient id="star" x2="0" y2="1">
            <stop stop-color={on ? '#ffe680' : '#d9cdbd'} />
            <stop offset="1" stop-color={on ? '#ffb420' : '#bfb1a0'} />
          </linearGradient>
        </defs>
        <path d={starPath} transform="translate(0 5)" fill={on ? '#c9761a' : '#9c8d7d'} />
        <path d={starPath} fill="url(#star)" />
        <path d={starPath} transform="translate(0 -1) scale(.72)" fill={on ? '#fff1a8' : '#e4dacd'} opacity=".7" />
        {on && <ellipse cx="-13" cy="-19" rx="5" ry="9" transform="rotate(24 -13 -19)" fill="#fff" opacity=".9" />}
      </g>
    );
  },
});

export const lock = control({
  styles: ['gold', 'grey'],
  size: { width: 72, height: 84 },
  // Unlike the star, the lock is stretched on each axis by itself and fills its box: 144 by 84
  // gives a scale of 2 and 1, and so a lock twice as wide.
  draw: (style, { width, height }) => {
    // The lower edge, shine and keyhole are derived from this one colour, while the shackle keeps
    // its own greys in both styles. The shackle is painted first, so that the body, beginning at
    // 34, hides its feet, which reach down to 40.
    const body = style === 'gold' ? colours.gold : '#b7aca1';
    return (
      <g transform={`scale(${width / 72} ${height / 84})`}>
        <path d="M18 40V26a18 18 0 0 1 36 0v14" fill="none" stroke="#8b929c" stroke-width="10" />
        <path
          d="M18 34V26a18 18 0 0 1 36 0"
          fill="none"
          stroke="#c9d0d8"
          stroke-width="5"
          transform="translate(-1 -1)"
        />
        <rect x="5" y="38" width="62" height="46" rx="12" fill={darker(body, 0.3)} />
        <rect x="5" y="34" width="62" height="44" rx="12" fill={body} />
        <rect x="10" y="38" width="52" height="15" rx="8" fill={lighter(body, 0.45)} />
        <path d="M36 50a7 7 0 0 1 4 13l2 9H30l2-9a7 7 0 0 1 4-13z" fill={darker(body, 0.6)} />
      </g>
    );
  },
});

/** A ground for a level in a list: picture above, number on the strip below. */
export const levelCard = control({
  styles: ['open', 'current', 'done', 'locked'],
  size: { width: 200, height: 236 },
  draw: (style, { width, height }) => {
    // Looked up by style name, so a new style needs an entry here too. The thick lower edge and
    // the number strip are mixed from the same colour.
    const edge = { open: '#7cc0ee', current: colours.gold, done: colours.green, locked: '#b9ada0' }[style];
    // Height of the number strip. At 236 it is 56.64, so the strip begins at 236 - 15 - 56.64 =
    // 164.36 and ends 15 above the bottom, exactly where the inner sheet ends.
    const strip = height * 0.24;
    return (
      <g>
        <rect y="7" width={width} height={height - 7} rx="28" fill={darker(edge, 0.32)} />
        <rect width={width} height={height - 8} rx="28" fill={edge} />
        <rect
          x="7"
          y="7"
          width={width - 14}
          height={height - 22}
          rx="22"
          fill={style === 'locked' ? '#d9cfc3' : cream}
        />
        <path
          d={`M7 ${height - 15 - strip}H${width - 7}V${height - 37}q0 22-22 22H29q-22 0-22-22z`}
          fill={mix(edge, '#ffffff', 0.12)}
        />
        <rect x="14" y="13" width={width - 28} height="10" rx="5" fill="#fff" opacity=".5" />
      </g>
    );
  },
  // Thirty units hold the outer corner radius of 28, so the corners keep their shape when
  // stretched. The lower border is larger because the thick edge and the rounded foot of the strip
  // lie there.
  slice: () => [30, 30, 30, 70],
});

/** Light that turns slowly behind a prize. */
export const rays = control({
  soft: true,
  styles: ['gold', 'white', 'blue'],
  size: { width: 700, height: 700 },
  draw: (style, { width, height }) => {
    const colour = { gold: '#fff0a8', white: '#ffffff', blue: '#c9ecff' }[style];
    // Half of the shorter side, so the circle fits into a box of any proportion. The gradient is
    // measured in the same units from the origin; that lets the disc and the turned beams fade
    // from one common centre instead of each from the middle of its own bounds.
    const radius = Math.min(width, height) / 2;
    // Half widths of a beam at its outer end: 45.5 and 24.5 for a radius of 350. Neighbours stand
    // about 25.7 degrees apart, while these two halves take about 11.4 together, so dark gaps
    // remain between them.
    const [wide, narrow] = [radius * 0.13, radius * 0.07];
    return (
      <g transform={`translate(${width / 2} ${height / 2})`}>
        <defs>
          <radialGradient id="ray" gradientUnits="userSpaceOnUse" cx="0" cy="0" r={radius}>
            <stop stop-color={colour} stop-opacity=".95" />
            <stop offset=".45" stop-color={colour} stop-opacity=".5" />
            <stop offset="1" stop-color={colour} stop-opacity="0" />
          </radialGradient>
        </defs>
        <circle r={radius} fill="url(#ray)" opacity=".4" />
        {Array.from({ length: 14 }, (_, i) => {
          // Even beams are wide, odd ones narrow. The count of 14 is even, so the last beam is
          // narrow and meets the wide first one; an odd count would put two wide beams side by
          // side.
          const half = i % 2 ? narrow : wide;
          return (
            <path d={`M0 0L${-half} ${-radius}H${half}z`} fill="url(#ray)" transform={`rotate(${(i * 360) / 14})`} />
          );
        })}
      </g>
    );
  },
});

/** One shred of paper: a particle system throws many of them. */
export const confetti = control({
  styles: ['red', 'gold', 'green', 'blue', 'purple', 'pink'],
  size: { width: 20, height: 28 },
  // The second, paler shape repeats the upper edge and stops on a slanting line, like a fold: at a
  // height of 28 it runs from 16.24 on the left to 11.76 on the right.
  draw: (style, { width, height }) => (
    <g>
      <path d={`M2 4L${width - 4} 0L${width} ${height - 5}L4 ${height}z`} fill={colours[style]} />
      <path
        d={`M2 4L${width - 4} 0L${width - 3} ${height * 0.42}L3 ${height * 0.58}z`}
        fill={lighter(colours[style], 0.35)}
      />
    </g>
  ),
});

/** A hand that shows where to tap; its finger tip is at the upper left. */
export const pointer = control({
  styles: ['hand'],
  size: { width: 110, height: 120 },
  // The hand is painted twice from one path. The ink copy with its 13-unit stroke comes first and
  // sticks out 6.5 units around the white copy that follows; in the other order the ink would
  // cover the white.
  draw: (_, { width, height }) => (
    <g transform={`scale(${width / 110} ${height / 120})`}>
      {(
        [
          [ink, 13],
          ['#fff', 0],
        ] as const
      ).map(([colour, line]) => (
        <g fill={colour} stroke={colour} stroke-width={line} stroke-linejoin="round">
          <path d="M15 22c-7-11 8-20 15-9l19 30c4-8 14-6 16 0 5-6 14-4 16 3 6-4 13 0 16 8 7 18 5 32-2 44l-26 14c-17 2-33-5-42-17L9 74c-8-9 3-19 12-13l14 10z" />
        </g>
      ))}
      <path
        d="M50 44l9 15M66 44l7 13M81 48l6 11"
        fill="none"
        stroke="#e3cdb6"
        stroke-width="4"
        stroke-linecap="round"
      />
      <path d="M95 98l-26 14c-17 2-33-5-42-17l-4-4c24 12 52 8 77-9-1 6-3 12-5 16z" fill="#f0dfcb" />
    </g>
  ),
});

/** A soft round light, to lie behind a prize or about a lamp. */
export const glow = control({
  soft: true,
  styles: ['gold', 'white', 'blue', 'red'],
  size: { width: 300, height: 300 },
  // The gradient has no units of its own, so it follows the bounds of the ellipse and reaches zero
  // opacity just at its rim. A box of 300 by 150 therefore gives a flat light with radii 150 and
  // 75, without a hard edge.
  draw: (style, { width, height }) => {
    const colour = { gold: '#ffe083', white: '#ffffff', blue: '#9fdcff', red: '#ff7a6b' }[style];
    return (
      <g>
        <defs>
          <radialGradient id="light">
            <stop stop-color={colour} stop-opacity=".95" />
            <stop offset=".4" stop-color={colour} stop-opacity=".45" />
            <stop offset="1" stop-color={colour} stop-opacity="0" />
          </radialGradient>
        </defs>
        <ellipse cx={width / 2} cy={height / 2} rx={width / 2} ry={height / 2} fill="url(#light)" />
      </g>
    );
  },
});

/** What lies under a figure or thing that stands. */
export const shadow = control({
  styles: ['soft'],
  size: { width: 160, height: 36 },
  // Centred in the box and as wide as it: 160 by 36 puts the middle at 80 and 18 with a radius of
  // 80.
  draw: (_, { width, height }) => <Shadow at={[width / 2, height / 2]} radius={width / 2} height={height} />,
});
