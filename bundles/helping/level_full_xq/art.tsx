import { type Picture, picture } from '#art';
import { heap, layers, pieces, sand } from './art/bridge.tsx';
import { site } from './art/site.tsx';

export { skeletons } from './art/figures.tsx';

export default {
  'image/site': site,
  ...layers,
  ...pieces,
  /** An empty place on the plan. */
  'image/missing': picture(
    216,
    80,
    <rect
      x="4"
      y="4"
      width="208"
      height="72"
      rx="14"
      fill="none"
      stroke="#cfe0ff"
      stroke-width="5"
      stroke-dasharray="14 10"
    />,
  ),
  'image/sandHeap': heap(sand),
  /** Before whoever swims. */
  'image/waves': picture(
    760,
    44,
    <g>
      <path
        d="M0 20Q30 0 64 18T190 18T320 18T450 18T580 18T700 18T760 16V36Q700 46 640 38T500 40T350 38T200 40T60 38T0 40z"
        fill="#5fb6d9"
      />
      <path
        d="M0 22Q30 2 64 20T190 20T320 20T450 20T580 20T700 20T760 18"
        fill="none"
        stroke="#cdeaf5"
        stroke-width="5"
      />
    </g>,
  ),
  /** The red and the yellow light of the signal, when they are out. */
  'image/lightsOut': picture(
    24,
    52,
    <g fill="#2b2b2b" stroke="#1c1c1c" stroke-width="2">
      <circle cx="12" cy="12" r="10.5" />
      <circle cx="12" cy="39" r="10.5" />
    </g>,
  ),
  'image/splash': picture(
    300,
    160,
    <g fill="#cdeaf5">
      <path d="M20 150Q60 40 96 130Q120-20 150 120Q184-10 206 130Q244 40 280 150Q150 176 20 150z" />
      <circle cx="60" cy="40" r="10" />
      <circle cx="150" cy="16" r="12" />
      <circle cx="236" cy="38" r="10" />
    </g>,
  ),
} satisfies Record<string, Picture>;
