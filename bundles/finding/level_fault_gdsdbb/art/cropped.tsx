import type { Child } from '#engine/jsx-runtime';

interface CroppedProps {
  x: number;
  y: number;
  width: number;
  height: number;
  children: Child;
}

/** Shows only what lies within its box; places in it are counted from its corner. */
export const Cropped = ({ x, y, width, height, children }: CroppedProps) => (
  <g transform={`translate(${x} ${y})`}>
    <defs>
      <clipPath id="box">
        <rect width={width} height={height} />
      </clipPath>
    </defs>
    <g clip-path="url(#box)">{children}</g>
  </g>
);
