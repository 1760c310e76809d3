/** What is seen through a door that opens. */
import type { Element } from '#engine/jsx-runtime';
import { control } from './control.ts';

/**
 * Like the other views, this is built once when the module loads, for a space of 180 by 384, and
 * the same element is handed out at each draw. Shapes are listed from back to front. The steps
 * climb 34 units for every 22 across, and the dark treads at 284, 250, 216 and 182 must follow
 * them if they are moved.
 */
const stairs = (
  <g>
    <rect width="180" height="384" fill="#d9d2bd" />
    <rect y="190" width="180" height="130" fill="#9fb89a" />
    <path d="M0 318h180v66H0z" fill="#a89c8a" />
    <path d="M0 318h180v5H0z" fill="#8d8272" />
    <path d="M96 318v-34h22v-34h22v-34h22v-34h18v136z" fill="#c2b8a2" />
    <path d="M96 284h22v5H96zM118 250h22v5h-22zM140 216h22v5h-22zM162 182h18v5h-18z" fill="#8d8272" />
    <path d="M92 236L180 96" stroke="#7a4a2a" stroke-width="9" stroke-linecap="round" />
    <path d="M100 226v60M122 190v60M144 156v60M166 122v60" stroke="#6b7078" stroke-width="5" />
    <circle cx="52" cy="40" r="52" fill="#fff6cf" opacity=".4" />
    <path d="M36 20h32l-6 24H42z" fill="#fff3c4" />
    <rect x="22" y="110" width="42" height="52" rx="4" fill="#f4ecd8" />
    <path d="M31 124h24M31 136h24M31 148h14" stroke="#c0a98a" stroke-width="5" stroke-linecap="round" />
  </g>
);

/**
 * The moon is a crescent because a second circle of equal radius, moved 8 left and 6 up, covers
 * part of it in the colour of the sky. Both colours must change together, or the covering disc
 * shows.
 */
const night = (
  <g>
    <rect width="180" height="384" fill="#1d2a58" />
    <path d="M0 250q50-40 90-24 50-24 90 8v150H0z" fill="#16204a" />
    <path d="M70 384l14-130h16l34 130z" fill="#4d5a8a" />
    <circle cx="130" cy="64" r="24" fill="#fff3bf" />
    <circle cx="122" cy="58" r="24" fill="#1d2a58" />
    <g fill="#fff">
      <circle cx="30" cy="50" r="2.6" />
      <circle cx="66" cy="96" r="2" />
      <circle cx="150" cy="140" r="2.4" />
      <circle cx="24" cy="150" r="1.8" />
    </g>
    <path
      d="M34 250v-70M34 210l-22-22M34 196l20-24M34 180l-8-26"
      stroke="#101836"
      stroke-width="7"
      stroke-linecap="round"
    />
  </g>
);

/**
 * The order hides the joins: the green covers the feet of the houses, which end at 260, and the
 * pavement from 284 covers the lower end of the green.
 */
const street = (
  <g>
    <rect width="180" height="384" fill="#a8dcf2" />
    <path d="M0 110h56v150H0zM70 70h54v190H70zM136 128h44v132h-44z" fill="#f2cfa6" />
    <path d="M70 70h54v14H70zM0 110h56v12H0zM136 128h44v12h-44z" fill="#d9805f" />
    <path
      d="M12 138h12v18H12zM34 138h12v18H34zM80 100h12v18H80zM102 100h12v18h-12zM80 136h12v18H80zM102 136h12v18h-12zM146 156h12v18h-12z"
      fill="#7fb6d6"
    />
    <path d="M0 236q40-24 84-6 50-20 96 4v60H0z" fill="#7cc06a" />
    <path d="M0 284h180v100H0z" fill="#d8cdbb" />
    <path d="M0 284h180v7H0z" fill="#b9ac97" />
  </g>
);

/**
 * The rim is a pale ellipse laid 6 units above a darker one, which leaves a thin shaded edge below
 * it; the water goes on top of both.
 */
const cabin = (
  <g>
    <rect width="180" height="384" fill="#cfe6ec" />
    <path d="M0 0h180v320H0z" fill="#dff0f4" />
    <path d="M0 80h180M0 160h180M0 240h180M60 0v320M120 0v320" stroke="#bcd9e1" stroke-width="4" />
    <path d="M0 320h180v64H0z" fill="#8fb4bf" />
    <rect x="52" y="150" width="76" height="74" rx="12" fill="#fdfefe" />
    <ellipse cx="90" cy="262" rx="52" ry="22" fill="#e4edf0" />
    <ellipse cx="90" cy="256" rx="52" ry="20" fill="#fdfefe" />
    <ellipse cx="90" cy="257" rx="34" ry="11" fill="#9fcfe2" />
    <path d="M46 268q4 36 26 44l-4 40h44l-4-40q22-8 26-44-44 18-88 0z" fill="#e4edf0" />
  </g>
);

/**
 * The keys become the style names of the control below, and the first one, dark, is its default.
 * With satisfies the values are checked while the literal keys survive; a plain Record annotation
 * would widen them to string.
 */
const views = {
  dark: <rect width="180" height="384" fill="#1a1426" />,
  light: <rect width="180" height="384" fill="#fff0c2" />,
  stairs,
  night,
  street,
  cabin,
} satisfies Record<string, Element>;

/**
 * Taken from the keys, so a view added above is a style at once. The cast is needed because
 * Object.keys returns plain strings.
 */
export const beyond = control({
  styles: Object.keys(views) as (keyof typeof views)[],
  size: { width: 180, height: 384 },
  // Each axis is scaled by itself, so the view fills its opening: 90 by 384 halves the width and
  // keeps the height.
  draw: (view, { width, height }) => <g transform={`scale(${width / 180} ${height / 384})`}>{views[view]}</g>,
});
