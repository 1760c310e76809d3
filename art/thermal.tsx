/** What a camera sees that looks for warmth: through cloth, wood and paper. */
import type { Child } from '#engine/jsx-runtime';
import { type Picture, picture } from './picture.ts';
import { Letters } from './text.tsx';

/** From dark to light, as shares of red, green and blue. */
const scales = {
  cold: ['.07 .16 .34 .5', '.04 .1 .2 .34', '.2 .4 .6 .72'],
  warm: ['.75 .96 1 1', '.12 .36 .72 .96', '.2 .12 .16 .62'],
} as const;

interface ThermalProps {
  scale: keyof typeof scales;
  children: Child;
}

export const Thermal = ({ scale, children }: ThermalProps) => {
  const [red, green, blue] = scales[scale];
  return (
    <g>
      <defs>
        <filter id="thermal" x="0" y="0" width="1" height="1" color-interpolation-filters="sRGB">
          <feColorMatrix type="matrix" values=".3 .5 .2 0 0 .3 .5 .2 0 0 .3 .5 .2 0 0 0 0 0 1 0" />
          <feComponentTransfer>
            <feFuncR type="table" tableValues={red} />
            <feFuncG type="table" tableValues={green} />
            <feFuncB type="table" tableValues={blue} />
          </feComponentTransfer>
        </filter>
      </defs>
      <g filter="url(#thermal)">{children}</g>
    </g>
  );
};

export const warm = ({ width, height, drawing }: Picture): Picture =>
  picture(width, height, <Thermal scale="warm">{drawing}</Thermal>);

const Corner = ({ x, y, turn }: { x: number; y: number; turn: number }) => (
  <path d="M0 54V0h54" transform={`translate(${x} ${y}) rotate(${turn})`} />
);

/** Lies over a `scene`. */
export const Viewfinder = () => (
  <g>
    <g fill="none" stroke="#fff" stroke-width="7" stroke-linecap="round" stroke-linejoin="round" opacity=".9">
      <Corner x={36} y={36} turn={0} />
      <Corner x={714} y={36} turn={90} />
      <Corner x={714} y={884} turn={180} />
      <Corner x={36} y={884} turn={270} />
      <path d="M355 460h40M375 440v40" stroke-width="4" />
    </g>
    <circle cx="66" cy="68" r="11" fill="#ff4b4b" />
    <Letters at={[138, 68]} size={30} fill="#fff">
      热成像
    </Letters>
  </g>
);
