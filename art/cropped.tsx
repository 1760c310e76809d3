import type { Child } from '#engine/jsx-runtime';

interface CroppedProps {
  /** Its corner. */
  at?: readonly [x: number, y: number];
  size: readonly [width: number, height: number];
  /** Of its round corners. */
  radius?: number;
  children: Child;
}

/** Shows only what lies within that box, like a photo or a window. */
export const Cropped = ({ at, size: [width, height], radius, children }: CroppedProps) => (
  <g>
    <defs>
      <clipPath id="box">
        <rect x={at?.[0]} y={at?.[1]} width={width} height={height} rx={radius} />
      </clipPath>
    </defs>
    <g clip-path="url(#box)">{children}</g>
  </g>
);

/** The same with a world of its own: places in it are counted from its corner. */
export const Inset = ({ at: [x, y] = [0, 0], ...box }: CroppedProps) => (
  <g transform={`translate(${x} ${y})`}>
    <Cropped {...box} />
  </g>
);
