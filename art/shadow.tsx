import { shade } from './palette.ts';

interface ShadowProps {
  at: [x: number, y: number];
  /** Half of its width. */
  radius: number;
  height?: number;
  opacity?: number;
}

/** The soft shadow under everything that stands; `at` is where the thing meets the floor. */
export const Shadow = ({ at: [x, y], radius, height = radius / 3, opacity = 0.2 }: ShadowProps) => (
  <g fill={shade}>
    <ellipse cx={x} cy={y} rx={radius} ry={height / 2} opacity={opacity * 0.5} />
    <ellipse cx={x} cy={y} rx={radius * 0.84} ry={height * 0.38} opacity={opacity * 0.6} />
  </g>
);
