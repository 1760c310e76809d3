/** A rosy bathroom, once it is warm. Till then the cold lies over it. */
import { Glow, lighter, Prop, Room, Shadow, scene, sceneSize } from '#art';

export const place = {
  wall: {
    colour: '#fbdcc4',
    motif: 'flowers',
    motifColour: '#f4b8a4',
    dado: { kind: 'tiles', colour: '#ea9f94', height: 0.5 },
  },
  floor: { kind: 'checker', colour: '#fdf0da', other: '#dd8f86' },
  skirting: '#fff3e2',
} as const;

const Shelf = () => (
  <g>
    <Shadow at={[680, 104]} radius={76} height={16} opacity={0.2} />
    <Prop art="potted-plant" at={[644, 46]} size={84} />
    <Prop art="baby-chick" at={[706, 58]} size={56} />
    <rect x="596" y="84" width="160" height="16" rx="6" fill="#b9705e" />
    <rect x="596" y="84" width="160" height="7" rx="3.5" fill="#d6907c" />
  </g>
);

/** So that wet feet have somewhere to go. */
const Mat = () => (
  <g transform="translate(226 872)">
    <ellipse cy="12" rx="176" ry="50" fill="#7c3140" opacity=".25" />
    <ellipse cy="4" rx="174" ry="48" fill="#c25a6d" />
    <ellipse rx="174" ry="46" fill="#ee8494" />
    <ellipse rx="146" ry="35" fill="none" stroke={lighter('#ee8494', 0.5)} stroke-width="7" stroke-dasharray="16 12" />
  </g>
);

const Thermometer = () => (
  <g transform="translate(292 262)">
    <rect x="-17" y="-62" width="38" height="132" rx="19" fill="#7c3140" opacity=".2" />
    <rect x="-19" y="-66" width="38" height="132" rx="19" fill="#fffaf0" />
    <rect x="-4" y="-50" width="8" height="84" rx="4" fill="#d9e3ea" />
    <path d="M8-46h7M8-30h7M8-14h7M8 2h7M8 18h7" stroke="#b9a79a" stroke-width="3" />
    <rect x="-4" y="20" width="8" height="24" fill="#5aa7e8" />
    <circle cy="46" r="11" fill="#5aa7e8" />
  </g>
);

export const room = scene(
  <Room place={place} horizon={0.52}>
    <Shelf />
    <Thermometer />
    <Mat />
  </Room>,
);

const { width, height } = sceneSize;

const Icicles = ({ at: [x, y], lengths }: { at: [number, number]; lengths: number[] }) => (
  <g transform={`translate(${x} ${y})`}>
    {lengths.map((length, i) => (
      <g transform={`translate(${i * 17} 0)`}>
        <path d={`M-10 0h20L0 ${length}z`} fill="#d3ecfd" />
        <path d={`M-4 4L-1 ${length * 0.55}`} stroke="#fff" stroke-width="4" stroke-linecap="round" />
      </g>
    ))}
  </g>
);

const Drift = ({ x, flip = 1 }: { x: number; flip?: 1 | -1 }) => (
  <g transform={`translate(${x} 484) scale(${flip} 1)`}>
    <path d="M-10 4q6-44 40-38 14-24 44-8 30-4 34 20 26 0 30 26z" fill="#b9d3f4" />
    <path d="M-10 0q6-40 40-34 14-24 44-8 28-4 32 18 24 0 28 24z" fill="#f3f9ff" />
  </g>
);

/** Blue air, and ice on whatever has an edge. */
export const cold = {
  ...scene(
    <g transform="translate(0 -145)">
      <defs>
        <radialGradient id="air" cy=".46" r=".72">
          <stop offset=".3" stop-color="#2f62d8" stop-opacity=".4" />
          <stop offset=".8" stop-color="#3f78e6" stop-opacity=".52" />
          <stop offset="1" stop-color="#9cc8ff" stop-opacity=".8" />
        </radialGradient>
      </defs>
      <rect width={width} height={height} fill="url(#air)" />
      <g transform="translate(0 145)">
        <Icicles at={[610, 98]} lengths={[34, 52, 28, 44, 60, 36, 50, 30]} />
        <Icicles at={[506, 256]} lengths={[26, 46, 32, 54, 24]} />
        <Icicles at={[330, 154]} lengths={[24, 44, 58, 30, 40, 22, 50, 34, 26]} />
        <Drift x={2} />
        <Drift x={748} flip={-1} />
      </g>
    </g>,
  ),
};

export const warmth = { ...scene(<Glow at={[390, 100]} radius={620} colour="#ffb347" strength={0.62} />), soft: true };
