interface CardProps {
  /** Its corner. */
  at?: readonly [x: number, y: number];
  size: readonly [width: number, height: number];
  /** Of its round corners. */
  radius?: number;
  fill?: string;
}

/** Something flat that lies or hangs there, with its shadow: a letter, a photo, a board. */
export const Card = ({ at: [x, y] = [0, 0], size: [width, height], radius, fill = '#fffdf4' }: CardProps) => {
  const drop = 4 + Math.max(width, height) / 100;
  return (
    <g>
      <rect x={x + drop * 0.6} y={y + drop} width={width} height={height} rx={radius} fill="#2a1020" opacity=".2" />
      <rect x={x} y={y} width={width} height={height} rx={radius} fill={fill} />
    </g>
  );
};
