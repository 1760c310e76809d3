/** A home with little in it, and the place that is left of it. */
import { Country, Prop, Room, scene } from '#art';
import type { PlaceStyle } from '#art/rooms/surfaces';

export const place: PlaceStyle = {
  wall: {
    colour: '#ecd7ae',
    dado: { kind: 'boards', colour: '#c99a66', height: 0.26 },
  },
  floor: { kind: 'planks', colour: '#b0784a' },
  skirting: '#a8764a',
};

/** Where the plaster has come off. */
const bricks = (x: number, y: number) => (
  <g transform={`translate(${x} ${y})`}>
    <path d="M0 20q16-26 50-16 30-8 44 14 12 24-10 40-40 14-70 0Q-8 46 0 20z" fill="#d9bd8c" />
    <path d="M10 22h34v14H10zM50 22h32v14H50zM22 42h34v14H22zM62 42h18v12H62z" fill="#c9755a" />
  </g>
);

export const home = scene(
  <Room place={place} horizon={0.58}>
    {/* The fan hangs here. */}
    <path d="M330-111v140" stroke="#6b6f78" stroke-width="10" />
    {bricks(40, 130)}
    {bricks(632, 250)}
    <Prop art="window-day" at={[560, 236]} size={[176, 200]} />
    <path d="M470 560h190l70 190H440z" fill="#fff3c0" opacity=".28" />
  </Room>,
);

export const field = scene(<Country weather="evening" horizon={0.5} />);
