/** Inside a car, from the windscreen: two front seats, and the road through the rear window. */
import { darker, lighter } from '../palette.ts';
import { field, sceneSize, spare } from './scene.ts';

/**
 * CarSeats fills in both when they are left out: a tan colour and daylight.
 */
interface CarProps {
  /**
   * Tints the seats and the dark panel behind them; the rest of the cabin has fixed colours.
   */
  colour?: string;
  /**
   * Changes only the view through the rear window, not the light inside.
   */
  night?: boolean;
}

/**
 * View picks from these with i % 5, so that 5 must follow the length of the list.
 */
const lamps = ['#ffd27a', '#ff8f6b', '#9fd3ff', '#ffe9b8', '#7fe0c4'];

/**
 * The lights are scattered by the fractional part of a multiple of i, so they fall in the same
 * places on every render. For i = 2, 1.236 leaves 0.236, giving x of about 214, with radius 18.
 * CarSeats clips the result to the window.
 */
const View = ({ night }: { night: boolean }) =>
  night ? (
    <g>
      <rect x="60" width="630" height="330" fill="#1b2654" />
      {Array.from({ length: 26 }, (_, i) => (
        <circle
          cx={70 + ((i * 0.618) % 1) * 610}
          cy={120 + 170 * ((i * 0.414) % 1)}
          r={8 + (i % 5) * 5}
          fill={lamps[i % 5]}
          opacity={0.26 + (i % 3) * 0.14}
        />
      ))}
      <path d="M60 330L330 210h90l270 120z" fill="#2b3566" />
    </g>
  ) : (
    <g>
      <rect x="60" width="630" height="330" fill="#a8dcf2" />
      <path d="M60 210q90-60 180-20 90-70 190-10 110-50 260 14v136H60z" fill="#8fce7c" />
      <path d="M60 240q140-40 300-10 160-40 330 6v94H60z" fill="#6fb862" />
      <path d="M120 330L345 216h60l225 114z" fill="#8d95a3" />
      <path d="M375 222v18M375 256v26M375 300v30" stroke="#fff" stroke-width="7" stroke-linecap="round" />
    </g>
  );

/**
 * Drawn around x 0 and 256 wide, so centres at 205 and 545 leave 84 between the seats. The posts
 * come first and bridge the gap from headrest to backrest, which cover their ends.
 */
const Seat = ({ x, colour }: { x: number; colour: string }) => (
  <g transform={`translate(${x} 0)`}>
    <path d="M-36 400v-40h16v40zM20 400v-40h16v40z" fill="#8d99a8" />
    <rect x="-70" y="270" width="140" height="100" rx="34" fill={darker(colour, 0.2)} />
    <rect x="-70" y="268" width="140" height="92" rx="34" fill={lighter(colour, 0.08)} />
    <path d="M-128 860V470q0-80 80-80h96q80 0 80 80v390z" fill={darker(colour, 0.2)} />
    <path d="M-120 860V474q0-74 74-74h92q74 0 74 74v386z" fill={colour} />
    <path d="M-74 860V500q0-50 46-50h56q46 0 46 50v360z" fill={lighter(colour, 0.12)} />
  </g>
);

/** People sit on it with their feet at y 1000 or so; `dashboard` and `steering-wheel` go before them. */
export const CarSeats = ({ colour = '#b9855c', night = false }: CarProps) => (
  <g>
    <rect y={-spare} {...sceneSize} fill="#cfc4b4" />
    <rect y={-spare} width={field.width} height={spare + 40} fill="#e6dccb" />
    <defs>
      <clipPath id="rear">
        <path d="M110 66Q120 40 150 40H600Q630 40 640 66L690 300Q692 320 670 320H80Q58 320 60 300z" />
      </clipPath>
    </defs>
    <path d="M96 60Q106 24 146 24H604Q644 24 654 60L708 304Q710 338 674 338H76Q40 338 42 304z" fill="#8f8578" />
    <g clip-path="url(#rear)">
      <View night={night} />
      <path d="M210 330L330 30h60L270 330z" fill="#fff" opacity=".16" />
    </g>
    <path d="M30 410q345-60 690 0v655H30z" fill={darker(colour, 0.4)} />
    <path d="M0 -145h26l30 500-30 710H0zM750 -145h-26l-30 500 30 710h26z" fill="#a89c8c" />
    <Seat x={205} colour={colour} />
    <Seat x={545} colour={colour} />
  </g>
);
