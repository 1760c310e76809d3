import type { Element } from '#engine/jsx-runtime';
import { darker, lighter, mix } from '../palette.ts';
import type { FloorStyle } from './surfaces.ts';

interface FloorProps extends FloorStyle {
  width: number;
  height: number;
}

/** A floor seen from above its far edge: its lines run towards a point behind the wall. */
export function Floor({ width, height, ...style }: FloorProps): Element {
  return (
    <g>
      <defs>
        <clipPath id="floor">
          <rect width={width} height={height} />
        </clipPath>
        <linearGradient id="light" x2="0" y2="1">
          <stop stop-color="#2a1020" stop-opacity=".3" />
          <stop offset=".12" stop-color="#2a1020" stop-opacity=".12" />
          <stop offset=".5" stop-color="#fff" stop-opacity="0" />
          <stop offset="1" stop-color="#fff" stop-opacity=".13" />
        </linearGradient>
      </defs>
      <g clip-path="url(#floor)">
        <rect width={width} height={height} fill={style.colour} />
        {covers[style.kind]({ width, height, ...style })}
      </g>
      <rect width={width} height={height} fill="url(#light)" />
    </g>
  );
}

/** Always the same, yet it looks thrown. */
const chance = (a: number, b: number) => Math.abs(Math.sin(a * 127.1 + b * 311.7) * 43758.5453) % 1;

/** A grid laid on the floor: cells counted from the middle to the sides and from the front to the back. */
function grid({ width, height }: FloorProps, cell: number, depth: number) {
  const eye = -height * 0.9;
  const row = (z: number) => eye + (height - eye) / (1 + z * depth);
  const column = (i: number, y: number) => width / 2 + (i * cell * (y - eye)) / (height - eye);
  const rows = Math.ceil(((height - eye) / -eye - 1) / depth);
  const columns = Math.ceil((width / 2 / cell) * ((height - eye) / -eye)) + 1;
  /** Nothing for a cell beside the floor. */
  const shape = (corners: [i: number, z: number][]) => {
    const points = corners.map(([i, z]): [x: number, y: number] => [column(i, row(z)), row(z)]);
    if (points.every(([x]) => x < 0) || points.every(([x]) => x > width)) return '';
    return `M${points.map(([x, y]) => `${x.toFixed(1)} ${y.toFixed(1)}`).join('L')}z`;
  };
  const quad = (i: number, near: number, far: number) =>
    shape([
      [i, near],
      [i + 1, near],
      [i + 1, far],
      [i, far],
    ]);
  return { rows, columns, quad, shape };
}

const covers: Record<FloorStyle['kind'], (floor: FloorProps) => Element> = {
  planks(floor) {
    const { columns, rows, quad } = grid(floor, 88, 0.34);
    const tones = [lighter(floor.colour, 0.08), floor.colour, darker(floor.colour, 0.06), lighter(floor.colour, 0.03)];
    const boards: Element[] = [];
    for (let i = -columns; i < columns; i++) {
      for (let start = -chance(i, 1); start < rows; start += 1) {
        const tone = tones[Math.floor(chance(i, start) * tones.length)]!;
        const board = quad(i, start, start + 1);
        if (board) boards.push(<path d={board} fill={tone} />);
      }
    }
    return (
      <g stroke={darker(floor.colour, 0.3)} stroke-width="2" stroke-opacity=".55">
        {boards}
      </g>
    );
  },
  tiles(floor) {
    const { columns, rows, quad } = grid(floor, 120, 0.17);
    const tiles: Element[] = [];
    for (let i = -columns; i < columns; i++) {
      for (let z = 0; z < rows; z++) {
        const tile = quad(i, z, z + 1);
        if (tile) tiles.push(<path d={tile} fill={mix(floor.colour, '#ffffff', 0.04 + chance(i, z) * 0.16)} />);
      }
    }
    return (
      <g stroke={darker(floor.colour, 0.14)} stroke-width="3">
        {tiles}
      </g>
    );
  },
  checker(floor) {
    const { columns, rows, quad } = grid(floor, 110, 0.16);
    const dark: string[] = [];
    for (let i = -columns; i < columns; i++) {
      for (let z = 0; z < rows; z++) if ((i + z) % 2) dark.push(quad(i, z, z + 1));
    }
    return <path d={dark.join('')} fill={floor.other ?? darker(floor.colour, 0.2)} />;
  },
  carpet(floor) {
    const { columns, rows, shape } = grid(floor, 84, 0.14);
    const diamond = (i: number, z: number, half: number) =>
      shape([
        [i - half, z],
        [i, z - half],
        [i + half, z],
        [i, z + half],
      ]);
    const [large, small]: string[][] = [[], []];
    for (let i = -columns; i < columns; i++) {
      for (let z = 0; z < rows; z++)
        ((i + z) % 2 ? large! : small!).push(diamond(i, z + 0.5, (i + z) % 2 ? 0.46 : 0.14));
    }
    const pattern = floor.other ?? lighter(floor.colour, 0.12);
    return (
      <g fill={pattern}>
        <path d={large!.join('')} opacity=".3" />
        <path d={small!.join('')} opacity=".8" />
      </g>
    );
  },
  smooth: ({ width, height, colour }) => (
    <g fill={lighter(colour, 0.6)} opacity=".4">
      <path d={`M${width * 0.12} 0h${width * 0.16}L${width * 0.2} ${height}H${-width * 0.06}z`} />
      <path d={`M${width * 0.34} 0h${width * 0.05}L${width * 0.35} ${height}h${-width * 0.08}z`} />
      <path d={`M${width * 0.66} 0h${width * 0.14}L${width} ${height}H${width * 0.74}z`} />
    </g>
  ),
  concrete: ({ width, height, colour }) => (
    <g fill={darker(colour, 0.16)}>
      {Array.from({ length: 70 }, (_, i) => (
        <ellipse
          cx={chance(i, 2) * width}
          cy={chance(i, 3) * height}
          rx={2 + chance(i, 4) * 5}
          ry={1 + chance(i, 5) * 1.6}
          opacity={0.25 + chance(i, 6) * 0.3}
        />
      ))}
    </g>
  ),
};
