/** Falling streaks, to be laid side by side and moved: each edge goes on at the other. */
import { control } from './control.ts';

const streaks = [
  [12, 10, 54],
  [38, 96, 40],
  [66, 40, 62],
  [90, 128, 34],
  [112, 4, 46],
  [134, 70, 58],
] as const;

export const rain = control({
  styles: ['white'],
  size: { width: 150, height: 180 },
  draw: (_, { width, height }) => (
    <g transform={`scale(${width / 150} ${height / 180})`} stroke="#dcebff" stroke-width="3.5" stroke-linecap="round">
      {streaks.map(([x, y, length], i) =>
        [0, -180].map(again => <path d={`M${x} ${y + again}v${length}`} opacity={0.4 + (i % 3) * 0.2} />),
      )}
    </g>
  ),
});
