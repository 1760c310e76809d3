/** What words and things stand on. */
import { cream, darker, lighter, shade } from '../palette.ts';
import { control, type Size } from './control.ts';

const sheets = {
  cream: { fill: cream, edge: '#e0a766' },
  white: { fill: '#ffffff', edge: '#efd9b8' },
  gold: { fill: '#ffe9ae', edge: '#ffc23c' },
  blue: { fill: '#eaf5ff', edge: '#4fa3e3' },
  green: { fill: '#eefbe9', edge: '#5cc46a' },
  red: { fill: '#fff0ec', edge: '#ee5f5b' },
  purple: { fill: '#f4efff', edge: '#8d6be0' },
  dark: { fill: '#4a3328', edge: '#33221a' },
} as const;

const cornerOf = ({ width, height }: Size) => Math.min(34, width * 0.3, height * 0.3);

export const panel = control({
  styles: Object.keys(sheets) as (keyof typeof sheets)[],
  size: { width: 610, height: 720 },
  draw: (style, size) => {
    const { width, height } = size;
    const { fill, edge } = sheets[style];
    const corner = cornerOf(size);
    const rim = Math.max(3, corner * 0.26);
    const depth = rim * 0.9;
    return (
      <g>
        <defs>
          <linearGradient id="edge" x2="0" y2="1">
            <stop stop-color={lighter(edge, 0.25)} />
            <stop offset="1" stop-color={edge} />
          </linearGradient>
        </defs>
        <rect y={depth} width={width} height={height - depth} rx={corner} fill={darker(edge, 0.3)} />
        <rect width={width} height={height - depth} rx={corner} fill="url(#edge)" />
        <rect
          x={rim}
          y={rim}
          width={width - rim * 2}
          height={height - depth - rim * 2}
          rx={corner - rim}
          fill={darker(fill, 0.1)}
        />
        <rect
          x={rim}
          y={rim * 1.5}
          width={width - rim * 2}
          height={height - depth - rim * 2.5}
          rx={corner - rim}
          fill={fill}
        />
      </g>
    );
  },
  slice: size => {
    const corner = Math.ceil(cornerOf(size)) + 1;
    return [corner, corner, corner, Math.min(corner + 8, Math.floor(size.height / 2))];
  },
});

/** Plain colour with nothing on it: veils, masks, lines. */
export const plain = control({
  styles: ['white', 'black', 'cream', 'shade'],
  size: { width: 8, height: 8 },
  draw: (style, { width, height }) => (
    <rect width={width} height={height} fill={{ white: '#fff', black: '#000', cream, shade }[style]} />
  ),
  slice: () => [2, 2, 2, 2],
});
