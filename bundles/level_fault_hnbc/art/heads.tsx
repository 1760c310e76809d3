/** Guests in small, for crowds: each is somebody else. */
import { darker } from '#art';

const skins = ['#f8d3b4', '#f1c3a5', '#e8b48f', '#f4c9a8'];
const hairs = ['#2d2320', '#5a3424', '#8a4a26', '#3a2520', '#c9c3c0', '#6b3a26'];
const hats = ['#ee5f5b', '#ffc23c', '#4fa3e3', '#8d6be0', '#4fae62', '#ff8a3a', '#f0717d'];

const pick = <T,>(list: T[], index: number): T => list[index % list.length]!;

/** Hair as it falls over the forehead, with what it has at the sides. */
const styles = [
  'M-20-2Q-22-24 0-24T20-2Q14-12 0-12T-20-2z',
  'M-21 12Q-26-25 0-25T21 12Q20-10 6-13-12-8-14-6-20 0-21 12z',
  'M-19-4l-4-10 9 1-3-11 11 5 5-10 6 9 11-5-2 11 7 1-2 9Q10-12-19-4z',
  'M-20-3Q-20-23 0-23T20-3Q4-6-2-14-8-6-20-3zM-24-20a8 8 0 1 0 10-8zM24-20a8 8 0 1 1-10-8z',
];

interface HeadProps {
  at: readonly [x: number, y: number];
  /** Its width. */
  size: number;
  /** Tells who it is. */
  who: number;
  hat?: boolean;
}

export const Head = ({ at: [x, y], size, who, hat = false }: HeadProps) => {
  const skin = pick(skins, who * 3 + 1);
  const colour = pick(hats, who * 5 + 2);
  return (
    <g transform={`translate(${x} ${y}) scale(${size / 42}) rotate(${((who * 37) % 13) - 6})`}>
      {hat && (
        <g>
          <path d="M-11-20L0-48 11-20z" fill={colour} />
          <path d="M-7-30l14 7M-4-38l9 5" stroke="#fff" stroke-width="3.5" />
          <circle cy="-48" r="5" fill="#fff6dc" />
        </g>
      )}
      <circle cx="-19" cy="2" r="5" fill={darker(skin, 0.1)} />
      <circle cx="19" cy="2" r="5" fill={darker(skin, 0.1)} />
      <path d="M-19-4Q-19-20 0-20T19-4Q20 21 0 21T-19-4z" fill={skin} />
      <path d={pick(styles, who * 7)} fill={pick(hairs, who * 11 + 3)} />
      <circle cx="-8" cy="2" r="2.8" fill="#2d2320" />
      <circle cx="8" cy="2" r="2.8" fill="#2d2320" />
      <circle cx="-12" cy="9" r="3.6" fill="#f39a8f" opacity=".6" />
      <circle cx="12" cy="9" r="3.6" fill="#f39a8f" opacity=".6" />
      <path d={who % 3 ? 'M-6 8q6 7 12 0' : 'M-6 7h12q-1 9-6 9t-6-9z'} {...(who % 3 ? smile : laugh)} />
    </g>
  );
};

const smile = { fill: 'none', stroke: '#8c3b34', 'stroke-width': 2.6, 'stroke-linecap': 'round' };
const laugh = { fill: '#b8423f' };

interface CrowdProps {
  count: number;
  columns: number;
  /** Of the first head. */
  at: readonly [x: number, y: number];
  size: number;
  /** From one head to the next, to the right and down. */
  step: readonly [x: number, y: number];
  /** How far every second row stands to the right. */
  shift?: number;
  first?: number;
  hat?: boolean;
}

export const Crowd = ({ count, columns, at, size, step, shift = 0, first = 0, hat }: CrowdProps) => (
  <g>
    {Array.from({ length: count }, (_, index) => {
      const row = Math.floor(index / columns);
      const x = at[0] + (index % columns) * step[0] + (row % 2) * shift;
      return <Head at={[x, at[1] + row * step[1]]} size={size} who={first + index} hat={hat} />;
    })}
  </g>
);
