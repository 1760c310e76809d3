/** The red thread, by which one knows his work everywhere. */
import { darker, type Picture, picture } from '#art';

const red = '#e8324a';

/** From the first place of the path to the last. */
export const Thread = ({ way, width = 7 }: { way: string; width?: number }) => (
  <g fill="none" stroke-linecap="round" stroke-linejoin="round">
    <path d={way} stroke={darker(red, 0.35)} stroke-width={width + 4} />
    <path d={way} stroke={red} stroke-width={width} />
  </g>
);

/** No knot that holds: one pull opens it. */
export const Bow = () => (
  <g>
    <Thread
      width={9}
      way="M0 0C-20-40-56-36-50-8s34 20 50 8c16 12 44 20 50-8S20-40 0 0M0 2c-6 18-16 30-30 40M0 2c8 16 18 26 32 34"
    />
    <circle r="9" fill={red} stroke={darker(red, 0.35)} stroke-width="3" />
  </g>
);

/** Stops a hole as large as itself; the thread is fastened at its end. */
export const Cork = () => (
  <g>
    <path d="M-17-20h34l-4 42h-26z" fill="#a8713c" />
    <path d="M-17-20h24l-4 42h-16z" fill="#d39a5c" />
    <ellipse cy="-20" rx="17" ry="6" fill="#e9bb84" />
    <path d="M-8-4l5 3M2 8l4-3" stroke="#8f5c2d" stroke-width="4" stroke-linecap="round" />
  </g>
);

/** Hangs from his hand. */
export const corkOnThread: Picture = picture(
  70,
  150,
  <g>
    <Thread way="M35 6q-8 44 0 92" />
    <g transform="translate(35 118)">
      <Cork />
    </g>
  </g>,
);
