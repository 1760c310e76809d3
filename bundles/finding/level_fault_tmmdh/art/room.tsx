/** A flat in which nothing was ever given away, the son included. What can be carried off lies over it. */
import { Darkness, darker, lighter, type Picture, Prop, Room, scene } from '#art';

export const place = {
  wall: {
    colour: '#b28ac4',
    motif: 'damask',
    motifColour: '#c29dd2',
    dado: { kind: 'panels', colour: '#7d5796', height: 0.3 },
  },
  floor: { kind: 'planks', colour: '#d39a62' },
  skirting: '#f7e8d6',
} as const;

/** Where the suspended ceiling was. */
const Beams = () => (
  <g transform="translate(164 12)">
    <rect width="422" height="98" rx="6" fill={darker(place.wall.colour, 0.6)} />
    {[24, 136, 250, 362].map(x => (
      <rect x={x} width="34" height="98" fill="#8a5f45" />
    ))}
    <path d="M0 62q110 30 210-10t212 16" fill="none" stroke="#2b2233" stroke-width="5" />
  </g>
);

/** The wallpaper has kept its colour where something hung. */
const Trace = ({ at: [x, y], size: [width, height] }: { at: [number, number]; size: [number, number] }) => (
  <g>
    <rect
      x={x - width / 2}
      y={y - height / 2}
      width={width}
      height={height}
      rx="6"
      fill={lighter(place.wall.colour, 0.28)}
      opacity=".7"
    />
    <circle cx={x} cy={y - height / 2 + 16} r="5" fill="#5f4a6b" />
  </g>
);

export const room = scene(
  <Room place={place} horizon={0.54}>
    <Beams />
    <Trace at={[300, 214]} size={[216, 130]} />
    <Trace at={[496, 200]} size={[104, 122]} />
    <Prop art="window-night" at={[80, 118]} size={[132, 160]} />
    <rect x="222" y="372" width="156" height="14" rx="5" fill="#f7e8d6" />
    <rect x="222" y="383" width="156" height="6" rx="3" fill="#5f4a6b" opacity=".5" />
  </Room>,
);

/** The moon, the television and the small lamp of the switch are all the light there is. */
export const dark: Picture = {
  ...scene(
    <Darkness
      colour="#171340"
      strength={0.5}
      spots={[
        { at: [80, 118], radius: 150 },
        { at: [300, 216], radius: 250 },
        { at: [425, 330], radius: 90 },
      ]}
    />,
  ),
  soft: true,
};
