/** The ground cut open: grass, roots, layers of soil, and who lives in them. */
import { darker, Glow, Letters, lighter, Prop, picture, Shadow } from '#art';
import { deepSoil, pieces } from '../course.ts';

/** A piece of the way is two of them long, so that no seam shows. */
const WIDTH = pieces.length / 2;

/** Up and down, as often as told: it ends as high as it began. */
const waves = (count: number, rise: number) => {
  const half = WIDTH / count / 2;
  return `q${half / 2} ${-rise} ${half} 0t${half} 0`.repeat(count);
};

/** A layer of soil from `y` down. */
const Layer = ({ y, colour }: { y: number; colour: string }) => (
  <g>
    <path d={`M0 420V${y}${waves(3, 18)}V420z`} fill={colour} />
    <path d={`M0 ${y}${waves(3, 18)}`} fill="none" stroke={lighter(colour, 0.1)} stroke-width="5" />
  </g>
);

/** Its lower edge hangs over the soil in tongues. */
const Grass = ({ y, colour }: { y: number; colour: string }) => (
  <path d={`M0 ${y}${`q${WIDTH / 52} 30 ${WIDTH / 26} 0`.repeat(26)}V0H0z`} fill={colour} />
);

const Stone = ({ x, y, size }: { x: number; y: number; size: number }) => (
  <g transform={`translate(${x} ${y}) scale(${size})`}>
    <path d="M-26 8q-4-22 18-24 26-4 34 14 2 16-22 18-26 2-30-8z" fill="#8f6a4c" />
    <path d="M-20 0q0-14 16-14 18-2 24 8-8 8-20 4-12 8-20 2z" fill="#b89372" />
  </g>
);

const roots = [
  [64, 30],
  [232, 44],
  [250, 26],
  [418, 36],
  [548, 46],
] as const;

export const earth = picture(
  WIDTH,
  420,
  <g>
    <rect width={WIDTH} height="420" fill="#c98d55" />
    <Layer y={104} colour="#b87b45" />
    <Layer y={226} colour="#a16a3a" />
    <Layer y={350} colour={deepSoil} />
    {roots.map(([x, length], index) => (
      <path
        d={`M${x} 36q${index % 2 ? 14 : -12} ${length / 2} 0 ${length}m0 ${-length / 2}q12 6 18 18`}
        fill="none"
        stroke="#9a6636"
        stroke-width="5"
        stroke-linecap="round"
      />
    ))}
    <Stone x={150} y={84} size={0.6} />
    <Stone x={340} y={160} size={0.9} />
    <Stone x={92} y={196} size={0.7} />
    <Stone x={500} y={212} size={0.6} />
    <Stone x={214} y={300} size={1} />
    <Stone x={452} y={322} size={0.8} />
    <Grass y={34} colour={darker('#c98d55', 0.22)} />
    <Grass y={26} colour="#6dbb4b" />
    <rect width={WIDTH} height="22" fill="#7cc957" />
    <rect width={WIDTH} height="9" fill="#a4e078" />
  </g>,
);

/** Somebody sleeps through all of it. */
export const burrow = picture(
  300,
  160,
  <g>
    <path d="M4 110Q0 22 92 10q120-20 180 40 40 52 10 88-30 18-140 18T4 110z" fill="#6b3f22" />
    <path d="M16 110Q14 34 98 22q108-16 164 36 32 44 8 72-26 14-128 14T16 110z" fill="#a8683a" />
    <Glow at={[224, 78]} radius={76} colour="#ffe08a" strength={0.85} />
    <path d="M20 122q120 14 252 2-8 18-130 18T20 122z" fill="#7d4a28" />
    <Shadow at={[112, 130]} radius={70} />
    <ellipse cx="112" cy="126" rx="72" ry="13" fill="#e2574f" />
    <ellipse cx="112" cy="121" rx="66" ry="10" fill="#ff8f7a" />
    <Prop art="hedgehog" at={[112, 86]} size={84} />
    <Letters at={[172, 50]} size={30} fill="#fff1da" turn={12}>
      Zzz
    </Letters>
    <Prop art="candle" stands={[224, 130]} size={58} />
  </g>,
);
