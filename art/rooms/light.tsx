/** Light and dark laid over a room. */
import { sceneSize, spare } from './scene.ts';

interface LightProps {
  at: readonly [x: number, y: number];
  colour?: string;
  /** 0 to 1. */
  strength?: number;
}

/** Light falling from a lamp at `at` down to the floor. */
export const LightCone = ({
  at: [x, y],
  width,
  height,
  colour = '#fff2b8',
  strength = 0.6,
}: LightProps & { width: number; height: number }) => (
  <g transform={`translate(${x} ${y})`} opacity={strength}>
    <defs>
      <linearGradient id="cone" x2="0" y2="1">
        <stop stop-color={colour} stop-opacity=".85" />
        <stop offset="1" stop-color={colour} stop-opacity=".12" />
      </linearGradient>
    </defs>
    <path d={`M${-width * 0.11} 0h${width * 0.22}L${width / 2} ${height}H${-width / 2}z`} fill="url(#cone)" />
    <ellipse cy={height} rx={width / 2} ry={width * 0.1} fill={colour} opacity=".35" />
  </g>
);

/** A soft round shine about a lamp, a candle, a screen. */
export const Glow = ({ at: [x, y], radius, colour = '#ffe9a0', strength = 0.7 }: LightProps & { radius: number }) => (
  <g>
    <defs>
      <radialGradient id="glow">
        <stop stop-color={colour} stop-opacity={strength} />
        <stop offset=".4" stop-color={colour} stop-opacity={strength * 0.42} />
        <stop offset="1" stop-color={colour} stop-opacity="0" />
      </radialGradient>
    </defs>
    <circle cx={x} cy={y} r={radius} fill="url(#glow)" />
  </g>
);

/** Sun or moonlight through a window, as a bright patch on the floor; `at` is its far edge's middle. */
export const WindowLight = ({
  at: [x, y],
  width,
  height,
  lean = 60,
  colour = '#fff6cf',
  strength = 0.32,
}: LightProps & { width: number; height: number; lean?: number }) => {
  const pane = (left: number, near: number, far: number) => {
    const corner = (across: number, down: number) =>
      `${x + (across - 0.5) * width * (1 + down * 0.35) + lean * down} ${y + height * down}`;
    return `M${corner(left, near)}L${corner(left + 0.46, near)}L${corner(left + 0.46, far)}L${corner(left, far)}z`;
  };
  return (
    <path
      d={[pane(0, 0, 0.46), pane(0.54, 0, 0.46), pane(0, 0.54, 1), pane(0.54, 0.54, 1)].join('')}
      fill={colour}
      opacity={strength}
    />
  );
};

interface DarknessProps {
  colour?: string;
  strength?: number;
  /** Where a torch or a lamp keeps it away. */
  spots?: readonly { at: readonly [x: number, y: number]; radius: number }[];
}

/** Night over a whole `scene`, with round holes of light. */
export const Darkness = ({ colour = '#10143a', strength = 0.62, spots = [] }: DarknessProps) => (
  <g>
    <defs>
      <radialGradient id="hole">
        <stop offset=".45" stop-color="#000" />
        <stop offset="1" stop-color="#000" stop-opacity="0" />
      </radialGradient>
      <mask id="dark" maskUnits="userSpaceOnUse" x="0" y={-spare} {...sceneSize}>
        <rect y={-spare} {...sceneSize} fill="#fff" />
        {spots.map(({ at, radius }) => (
          <circle cx={at[0]} cy={at[1]} r={radius} fill="url(#hole)" />
        ))}
      </mask>
    </defs>
    <rect y={-spare} {...sceneSize} fill={colour} opacity={strength} mask="url(#dark)" />
  </g>
);
