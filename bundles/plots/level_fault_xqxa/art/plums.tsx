/** Sour plums: whatever else is made up, these get fewer from picture to picture. */
import { darker, Letters, type Picture, picture, Shadow } from '#art';

interface PlumsProps {
  at: readonly [x: number, y: number];
  /** How full the jar is. */
  left: number;
}

export const Plums = ({ at: [x, y], left }: PlumsProps) => (
  <g transform={`translate(${x} ${y})`}>
    <Shadow at={[0, 62]} radius={48} />
    <path d="M-38-44h76q8 10 8 22v66q0 18-18 18h-56q-18 0-18-18v-66q0-12 8-22z" fill="#e4f5f5" opacity=".88" />
    <g fill="#8f3f52">
      {Array.from({ length: Math.round(left * 25) }, (_, i) => (
        <circle cx={-33 + (i % 5) * 16.5} cy={50 - Math.floor(i / 5) * 18} r="11" />
      ))}
    </g>
    <rect x="-42" y="-62" width="84" height="20" rx="7" fill={darker('#e8a33c', 0.1)} />
    <rect x="-35" y="-14" width="70" height="42" rx="5" fill="#fff8e6" />
    <Letters at={[0, 7]} size={32} fill="#a8323f">
      酸梅
    </Letters>
  </g>
);

export const Stones = ({ at: [x, y] }: { at: readonly [x: number, y: number] }) => (
  <g transform={`translate(${x} ${y})`}>
    <Shadow at={[0, 8]} radius={44} />
    {Array.from({ length: 15 }, (_, i) => {
      const row = [0, 0, 0, 0, 0, 1, 1, 1, 1, 2, 2, 2, 3, 3, 4][i]!;
      const place = i - [0, 5, 9, 12, 14][row]!;
      return (
        <ellipse
          cx={(place - (4 - row) / 2) * 17}
          cy={-row * 11}
          rx="10"
          ry="8"
          fill={i % 2 ? '#b98a5a' : '#a37446'}
          stroke="#7d5430"
          stroke-width="2"
        />
      );
    })}
  </g>
);

export const plums = (left: number): Picture => picture(110, 150, <Plums at={[55, 72]} left={left} />);
