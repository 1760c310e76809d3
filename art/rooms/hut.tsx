/** A hut of boards that the wind comes through: dark gaps, and holes that somebody can stop. */
import { darker, lighter } from '../palette.ts';
import { field, spare } from './scene.ts';

const BOARD = 62;
const FLOOR = 570;
const boards = Array.from({ length: Math.ceil(field.width / BOARD) + 1 }, (_, i) => i);

interface HutProps {
  colour?: string;
  /** What is seen through the gaps: snow by day when left out. */
  outside?: string;
}

/** No board is like the next. */
const vary = (i: number, by: number) => (((i * 37) % 11) / 11) * by;

export const Hut = ({ colour = '#a9805a', outside = '#dbeaf5' }: HutProps) => (
  <g>
    <rect y={-spare} width={field.width} height={FLOOR + spare} fill={outside} />
    {boards.map(i => {
      const x = i * BOARD - 20;
      const tone = i % 3 ? darker(colour, vary(i, 0.16)) : lighter(colour, 0.06);
      const gap = i % 4 === 1 ? 9 : 3;
      return (
        <g>
          <path
            d={`M${x} ${-spare}h${BOARD - gap}l${vary(i, 6) - 3} ${FLOOR + spare}H${x + vary(i, 4)}z`}
            fill={tone}
          />
          <path d={`M${x + 3} ${-spare}v${FLOOR + spare}`} stroke={lighter(tone, 0.2)} stroke-width="4" />
          <path
            d={`M${x + 22} ${60 + vary(i, 300)}q9 60 0 130M${x + 38} ${-40 + vary(i, 240)}q-8 70 2 150`}
            fill="none"
            stroke={darker(tone, 0.2)}
            stroke-width="4"
            stroke-linecap="round"
          />
          <ellipse cx={x + 28} cy={180 + vary(i * 3, 280)} rx="7" ry="11" fill={darker(tone, 0.3)} />
        </g>
      );
    })}
    {[-60, 300].map(y => (
      <g>
        <rect y={y} width={field.width} height="34" fill={darker(colour, 0.38)} />
        <rect y={y} width={field.width} height="27" fill={darker(colour, 0.22)} />
        <rect y={y} width={field.width} height="6" fill={colour} />
      </g>
    ))}
    <rect y={FLOOR} width={field.width} height={field.height - FLOOR + spare} fill="#8a6a4c" />
    <rect y={FLOOR} width={field.width} height="16" fill="#5d4432" />
    {Array.from({ length: 60 }, (_, i) => {
      const [x, y] = [(i * 131) % field.width, FLOOR + 34 + ((i * 89) % 420)];
      return (
        <path
          d={`M${x} ${y}l${24 + (i % 5) * 6} ${(i % 7) * 4 - 12}`}
          stroke={i % 3 ? '#e2bd6c' : '#c99c4c'}
          stroke-width="5"
          stroke-linecap="round"
        />
      );
    })}
  </g>
);
