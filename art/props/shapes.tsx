/** The few shapes that all drawn things are made of, each in three tones. */
import { darker, lighter } from '../palette.ts';

interface BlockProps {
  x: number;
  y: number;
  width: number;
  height: number;
  colour: string;
  radius?: number;
}

/** A body lit from above: a light upper edge and a dark lower one. */
export function Block({ x, y, width, height, colour, radius = 6 }: BlockProps) {
  const rim = Math.min(6, height * 0.18);
  return (
    <g>
      <rect x={x} y={y} width={width} height={height} rx={radius} fill={darker(colour, 0.24)} />
      <rect x={x} y={y} width={width} height={height - rim} rx={radius} fill={lighter(colour, 0.24)} />
      <rect x={x} y={y + rim * 0.8} width={width} height={height - rim * 1.8} rx={radius * 0.8} fill={colour} />
    </g>
  );
}

/** A drawer or a cupboard door, sunk into the body around it. */
export const Front = ({ x, y, width, height, colour, radius = 5 }: BlockProps) => (
  <g>
    <rect x={x} y={y} width={width} height={height} rx={radius} fill={darker(colour, 0.26)} />
    <rect x={x + 2} y={y + 2} width={width - 4} height={height - 4} rx={radius - 1} fill={lighter(colour, 0.14)} />
    <rect x={x + 7} y={y + 8} width={width - 14} height={height - 15} rx={radius - 2} fill={colour} />
  </g>
);

export const Handle = ({ x, y, long }: { x: number; y: number; long?: boolean }) =>
  long ? (
    <g>
      <rect x={x - 3} y={y - 15} width="6" height="30" rx="3" fill="#8a6a2f" />
      <rect x={x - 3} y={y - 16} width="5" height="28" rx="2.5" fill="#f4cf6b" />
    </g>
  ) : (
    <g>
      <circle cx={x} cy={y + 1.5} r="6" fill="#8a6a2f" />
      <circle cx={x} cy={y} r="5.5" fill="#f4cf6b" />
      <circle cx={x - 1.5} cy={y - 1.5} r="2" fill="#fff3c8" />
    </g>
  );

/** Legs down to the floor. */
export const Legs = ({
  at,
  y,
  height,
  colour,
  width = 12,
}: {
  at: number[];
  y: number;
  height: number;
  colour: string;
  width?: number;
}) => (
  <g>
    {at.map(x => (
      <path
        d={`M${x - width / 2} ${y}h${width}l-${width * 0.2} ${height}h-${width * 0.6}z`}
        fill={darker(colour, 0.3)}
      />
    ))}
  </g>
);
