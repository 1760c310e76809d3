/** A corridor that runs away from us, with doors on both sides: for hospitals, schools, hotels and bad dreams. */
import { darker, lighter } from '../palette.ts';
import { sceneSize, spare } from './scene.ts';

interface CorridorProps {
  wall?: string;
  /** The lower part of the walls. */
  dado?: string;
  floor?: string;
  doors?: string;
  /** Which of the four lamps is lit, from the nearest on; left out, all are. */
  lamp?: 0 | 1 | 2 | 3;
}

/** Where all lines meet. */
const eye = { x: 375, y: 330 };
const NEAR = 8.4;
/** Half the width of the corridor, its ceiling and floor, and how far away it ends. */
const [SIDE, TOP, LOW, END] = [72, -64, 88, 8.4];
/** Behind the edge of the picture. */
const BEHIND = 0.7;

type Corner = readonly [x: number, y: number, away: number];

const seen = ([x, y, away]: Corner) =>
  `${(eye.x + (x * NEAR) / away).toFixed(1)} ${(eye.y + (y * NEAR) / away).toFixed(1)}`;
const shape = (...corners: Corner[]) => `M${corners.map(seen).join('L')}z`;
const across = (y: number, from: number, to: number, left = -SIDE, right = SIDE) =>
  shape([left, y, from], [right, y, from], [right, y, to], [left, y, to]);
const along = (side: number, from: number, to: number, top: number, low = LOW) =>
  shape([side * SIDE, top, from], [side * SIDE, top, to], [side * SIDE, low, to], [side * SIDE, low, from]);

const tileRows = Array.from({ length: 14 }, (_, i) => 0.9 * 1.2 ** i).filter(away => away < END);
const doorways = [1.45, 2.7, 4.6];
const lamps = [1.15, 1.9, 3.1, 5.1];

export const Corridor = ({
  wall = '#eef3e6',
  dado = '#86c4b0',
  floor = '#c8d8d0',
  doors = '#6aa79b',
  lamp,
}: CorridorProps) => (
  <g>
    <rect y={-spare} {...sceneSize} fill={wall} />
    <path d={across(TOP, BEHIND, END)} fill={darker(wall, 0.12)} />
    <path d={across(LOW, BEHIND, END)} fill={floor} />
    {tileRows.map(away => (
      <path
        d={`M${seen([-SIDE, LOW, away])}L${seen([SIDE, LOW, away])}`}
        stroke={darker(floor, 0.16)}
        stroke-width={6 / away}
      />
    ))}
    {[-48, -24, 0, 24, 48].map(x => (
      <path d={`M${seen([x, LOW, BEHIND])}L${seen([x, LOW, END])}`} stroke={darker(floor, 0.12)} stroke-width="2" />
    ))}
    {[-1, 1].map(side => (
      <g>
        <path d={along(side, BEHIND, END, 34)} fill={side < 0 ? dado : darker(dado, 0.08)} />
        <path d={along(side, BEHIND, END, 31, 34)} fill={darker(dado, 0.3)} />
        <path d={along(side, BEHIND, END, 83)} fill={darker(dado, 0.35)} />
        {doorways.map(away => (
          <g>
            <path d={along(side, away * 0.97, away * 1.36, -27)} fill={lighter(wall, 0.6)} />
            <path d={along(side, away, away * 1.32, -22)} fill={side < 0 ? doors : darker(doors, 0.1)} />
            <path d={along(side, away * 1.09, away * 1.22, -8, 18)} fill="#35566b" />
            <path d={along(side, away * 1.04, away * 1.06, 26, 40)} fill="#f4cf6b" />
          </g>
        ))}
      </g>
    ))}
    <path
      d={shape([-SIDE, TOP, END], [SIDE, TOP, END], [SIDE, LOW, END], [-SIDE, LOW, END])}
      fill={darker(wall, 0.05)}
    />
    <path d={shape([-34, -26, END], [34, -26, END], [34, LOW, END], [-34, LOW, END])} fill={darker(doors, 0.14)} />
    <path d={`M${seen([0, -26, END])}L${seen([0, LOW, END])}`} stroke={darker(doors, 0.4)} stroke-width="3" />
    {lamps.map((away, i) => (
      <path
        d={across(TOP, away, away * 1.25, -16, 16)}
        fill={lamp === undefined || lamp === i ? '#ffffff' : darker(wall, 0.36)}
      />
    ))}
  </g>
);
