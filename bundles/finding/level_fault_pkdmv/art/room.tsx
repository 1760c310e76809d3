/** A rented room in the depth of winter. Its furniture can be carried off, so hardly anything is painted on. */
import { darker, Room, scene } from '#art';

export const place = {
  wall: {
    colour: '#79bdb2',
    motif: 'damask',
    motifColour: '#8fcdc1',
    dado: { kind: 'panels', colour: '#3f7f7c', height: 0.26 },
  },
  floor: { kind: 'tiles', colour: '#e2bf94' },
  skirting: '#f6e7c8',
} as const;

/** Where the plaster came off: bricks. */
const Bare = ({ at: [x, y] }: { at: [number, number] }) => (
  <g transform={`translate(${x} ${y})`}>
    <path d="M0 10L22 0l44 6 28-4 14 20-8 26-30 10-36-4-24 4L-6 36z" fill={darker('#79bdb2', 0.3)} />
    <path d="M4 12L24 4l40 6 28-4 10 18-8 20-26 8-36-4-22 4L0 34z" fill="#c9765a" />
    <path
      d="M4 22h94M2 38h92M34 6v16M70 8v14M52 22v16M20 22v16M84 22v16M36 38v12M68 38v12"
      stroke="#e3a98e"
      stroke-width="4"
    />
  </g>
);

export const room = scene(
  <Room place={place} horizon={0.54}>
    <Bare at={[440, 318]} />
    <path d="M524 76Q640 104 752 70" fill="none" stroke="#fff6e2" stroke-width="5" />
    <circle cx="524" cy="76" r="8" fill="#b9781f" />
  </Room>,
);
