/** A tube in two pictures, with the water between them, and the board on which it stands. */
import { type Picture, picture } from '#art';
import { tube } from '../water/tube.ts';

const { width, height } = tube;
const middle = width / 2;
/** Along the outer and the inner side of the glass, open at the top. */
const outside = `M4 9V${height - 54}a50 50 0 0 0 100 0V9`;
const inside = `M8 12V${height - 68}a46 46 0 0 0 92 0V12`;
const edge = 'M3 9a51 7.5 0 0 0 102 0';

export const glassBack = picture(
  width,
  height,
  <g>
    <defs>
      <linearGradient id="pane">
        <stop stop-color="#8fb4c9" stop-opacity=".6" />
        <stop offset=".2" stop-color="#fff" stop-opacity=".4" />
        <stop offset=".7" stop-color="#dff1fa" stop-opacity=".32" />
        <stop offset="1" stop-color="#7fa6bd" stop-opacity=".6" />
      </linearGradient>
    </defs>
    <path d={`${outside}Z`} fill="url(#pane)" />
    <ellipse cx={middle} cy="9" rx="51" ry="7.5" fill="#eaf6fc" fill-opacity=".55" stroke="#9fc0d2" stroke-width="2" />
    <rect x="70" y="26" width="11" height={height - 96} rx="5.5" fill="#fff" fill-opacity=".4" />
  </g>,
);

export const glassFront = picture(
  width,
  height,
  <g>
    <defs>
      <linearGradient id="gleam" x2="0" y2="1">
        <stop stop-color="#fff" stop-opacity=".85" />
        <stop offset=".55" stop-color="#fff" stop-opacity=".42" />
        <stop offset="1" stop-color="#fff" stop-opacity=".1" />
      </linearGradient>
      <linearGradient id="wall">
        <stop stop-color="#7ba5bd" />
        <stop offset=".5" stop-color="#d3e8f2" />
        <stop offset="1" stop-color="#7ba5bd" />
      </linearGradient>
    </defs>
    <path d={`${outside}H100V${height - 68}a46 46 0 0 1-92 0V9Z`} fill="url(#wall)" fill-opacity=".85" />
    <path d={inside} fill="none" stroke="#fff" stroke-width="1.6" stroke-opacity=".75" />
    <path d={`M30 ${height - 17}q24 14 48 0q-24 7-48 0Z`} fill="#fff" fill-opacity=".9" />
    <rect x="16" y="30" width="9" height={height - 116} rx="4.5" fill="url(#gleam)" />
    <path
      d={`M20.5 ${height - 74}q2 15 12 24`}
      fill="none"
      stroke="#fff"
      stroke-opacity=".55"
      stroke-width="6.5"
      stroke-linecap="round"
    />
    <rect x="89" y="34" width="4" height={height - 136} rx="2" fill="#fff" fill-opacity=".4" />
    <path d={edge} fill="none" stroke="#fff" stroke-width="4.5" stroke-linecap="round" />
    <path d={edge} transform="translate(0 3)" fill="none" stroke="#86aec4" stroke-width="1.6" stroke-linecap="round" />
  </g>,
);

/** The middle is stretched to the length of the row. */
export const shelf: Picture = {
  ...picture(
    80,
    30,
    <g>
      <rect x="2" y="8" width="76" height="22" rx="9" fill="#8a4f22" opacity=".16" />
      <rect y="2" width="80" height="20" rx="9" fill="#b9702f" />
      <rect width="80" height="17" rx="8" fill="#e5a15c" />
      <rect x="6" y="3" width="68" height="4" rx="2" fill="#fbd39b" />
    </g>,
  ),
  slice: [20, 10, 20, 10],
};
