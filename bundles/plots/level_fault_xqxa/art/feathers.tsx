/** Out of a cushion. */
import { type Picture, picture } from '#art';

interface FeatherProps {
  at: readonly [x: number, y: number];
  turn?: number;
  size?: number;
}

export const Feather = ({ at: [x, y], turn = 0, size = 1 }: FeatherProps) => (
  <g transform={`translate(${x} ${y}) rotate(${turn}) scale(${size})`}>
    <path d="M-30 10q10-28 60-26-8 30-46 32z" fill="#9fb0c8" />
    <path d="M-30 4q10-28 60-26-8 30-46 32z" fill="#ffffff" />
    <path d="M-42 16q24-22 60-34" fill="none" stroke="#aab8cc" stroke-width="4" stroke-linecap="round" />
  </g>
);

/** All at once. */
export const burst: Picture = picture(
  560,
  460,
  <g>
    {Array.from({ length: 22 }, (_, i) => {
      const [turn, way] = [i * 137.5, 0.3 + (0.7 * i) / 21];
      const angle = (turn * Math.PI) / 180;
      const at = [280 + Math.cos(angle) * way * 235, 230 + Math.sin(angle) * way * 185] as const;
      return <Feather at={at} turn={turn} size={0.75 + (i % 3) * 0.2} />;
    })}
  </g>,
);
