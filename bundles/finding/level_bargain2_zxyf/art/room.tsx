/** A show flat: green silk, gold and marble. What is not what it seems lies over it: see things.tsx. */
import { darker, far, Glow, lighter, Prop, Room, Shadow, Street, scene, WindowLight } from '#art';
import { doorway, pane, places } from './plan.ts';

const gold = '#f3c255';

export const showFlat = {
  wall: {
    colour: '#2f8f85',
    motif: 'damask',
    motifColour: '#3a9f93',
    dado: { kind: 'panels', colour: '#f7ead0', height: 0.22 },
  },
  floor: { kind: 'checker', colour: '#fbf1e6', other: '#f2cdb8' },
  skirting: gold,
} as const;

/** Seen from below, with a golden edge. */
const Ceiling = () => (
  <g>
    <rect y="-145" width="750" height="203" fill="#fff6e4" />
    <path d="M0-145h750v30H0z" fill="#f4e2c2" />
    <path d="M0 58L110-60h530L750 58" fill="none" stroke="#f0dcb6" stroke-width="6" />
    <rect y="58" width="750" height="18" fill="#1f3a38" opacity=".2" />
    <rect y="50" width="750" height="16" fill={darker(gold, 0.2)} />
    <rect y="48" width="750" height="12" fill={gold} />
    <rect y="48" width="750" height="4" fill={lighter(gold, 0.5)} />
  </g>
);

/** What lies in it is a thing of its own: the view, or what is behind it. */
const Frame = ({ at: [x, y], width, height }: { at: [number, number]; width: number; height: number }) => (
  <g transform={`translate(${x - width / 2} ${y - height / 2})`}>
    <rect x="-12" y="-8" width={width + 28} height={height + 26} rx="6" fill="#12302e" opacity=".25" />
    <rect x="-14" y="-14" width={width + 28} height={height + 28} rx="6" fill={darker(gold, 0.22)} />
    <rect x="-14" y="-14" width={width + 28} height={height + 22} rx="6" fill={gold} />
    <rect width={width} height={height} fill="#2a3f4f" />
  </g>
);

/** What stands by the wall shines back from the polished marble. */
const Polish = () => (
  <g>
    <defs>
      <linearGradient id="polish" x2="0" y2="1">
        <stop stop-color="#2f8f85" stop-opacity=".34" />
        <stop offset="1" stop-color="#2f8f85" stop-opacity="0" />
      </linearGradient>
      <linearGradient id="near" x2="0" y2="1">
        <stop stop-color="#a5526a" stop-opacity="0" />
        <stop offset="1" stop-color="#a5526a" stop-opacity=".3" />
      </linearGradient>
    </defs>
    <rect y="490" width="750" height="120" fill="url(#polish)" />
    <path d="M506 490h200l14 170H492z" fill="#8a3a68" opacity=".13" />
    <rect y="700" width="750" height="365" fill="url(#near)" />
  </g>
);

const Post = ({ x, y }: { x: number; y: number }) => (
  <g transform={`translate(${x} ${y})`}>
    <Shadow at={[0, 2]} radius={46} opacity={0.34} />
    <ellipse cy="-4" rx="32" ry="10" fill={darker(gold, 0.3)} />
    <ellipse cy="-9" rx="32" ry="10" fill={gold} />
    <rect x="-7" y="-132" width="14" height="124" fill={gold} />
    <rect x="2" y="-132" width="5" height="124" fill={darker(gold, 0.25)} />
    <circle cy="-138" r="15" fill={darker(gold, 0.12)} />
    <circle cx="-4" cy="-142" r="8" fill={lighter(gold, 0.5)} />
  </g>
);

/** Keeps visitors from looking too closely. */
const Rope = () => (
  <g fill="none" stroke-linecap="round">
    <path d="M-40 770Q120 890 290 770Q480 900 672 770Q710 820 790 840" stroke="#7d1f3c" stroke-width="18" />
    <path d="M-40 766Q120 886 290 766Q480 896 672 766Q710 816 790 836" stroke="#c23a5c" stroke-width="11" />
  </g>
);

/** The same floor without walls. */
export const outside = far(
  scene(
    <Room place={showFlat} horizon={0.52}>
      <g transform="translate(0 -145)">
        <Street width={750} height={640} horizon={0.9} />
      </g>
      <path d="M0 478h750v20H0z" fill="#b9a58e" />
    </Room>,
  ),
);

export const room = scene(
  <Room place={showFlat} horizon={0.52}>
    <Ceiling />
    <Glow at={[416, 190]} radius={330} colour="#ffe9a8" strength={0.5} />
    <Polish />
    <WindowLight at={[250, 520]} width={210} height={330} lean={150} strength={0.5} />
    <Frame at={places.window} {...pane} />
    <Frame at={places.door} {...doorway} />
    <rect x="492" y="476" width="228" height="14" fill={darker(gold, 0.2)} />
    <Prop art="bedside-table" stands={[46, 590]} size={[92, 110]} colour="#b35a8a" />
    <Shadow at={places.bed} radius={176} height={54} opacity={0.34} />
    <Shadow at={places.parasol} radius={58} height={24} opacity={0.34} />
    <Shadow at={places.armchair} radius={92} height={34} opacity={0.34} />
    <Prop art="potted-plant" stands={[724, 560]} size={70} />
    <Rope />
    <Post x={290} y={900} />
    <Post x={672} y={900} />
  </Room>,
);
