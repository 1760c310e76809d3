/** The brass ring of a spy hole, and the glass in it, which darkens and bends the edges. */
import { control } from './control.ts';

/**
 * Drawn in a square of 200. The brass circle is smaller and sits higher, so both touch at the top
 * and 4 units of the darker one show below.
 */
const ring = (
  <g>
    <circle cx="100" cy="100" r="100" fill="#8a6226" />
    <circle cx="100" cy="98" r="98" fill="#e5b455" />
    <path d="M18 66a88 88 0 0 1 92-56" fill="none" stroke="#fff0bd" stroke-width="5" stroke-linecap="round" />
    <circle cx="100" cy="100" r="91" fill="#1a1426" />
  </g>
);

/**
 * The gradient reaches to the circle's edge, so the glass is fully clear up to about 67 of its 101
 * units.
 */
const lens = (
  <g>
    <defs>
      <radialGradient id="lens">
        <stop offset=".66" stop-color="#1a1426" stop-opacity="0" />
        <stop offset=".88" stop-color="#1a1426" stop-opacity=".4" />
        <stop offset="1" stop-color="#1a1426" stop-opacity=".92" />
      </radialGradient>
    </defs>
    <circle cx="100" cy="100" r="101" fill="url(#lens)" />
    <path d="M30 70a76 76 0 0 1 46-44" fill="none" stroke="#fff" stroke-width="7" stroke-linecap="round" opacity=".4" />
  </g>
);

export const spyHole = control({
  styles: ['ring', 'lens'],
  size: { width: 560, height: 560 },
  // Style names must equal the keys here; 560 pixels give a scale of 2.8.
  draw: (style, { width, height }) => (
    <g transform={`scale(${width / 200} ${height / 200})`}>{{ ring, lens }[style]}</g>
  ),
});
