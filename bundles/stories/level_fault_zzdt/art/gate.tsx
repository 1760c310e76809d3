/** A ticket gate, seen by whoever sits at it. */
import { Card, darker, Letters, lighter, type Picture, Portrait, Prop, picture, Room, scene } from '#art';
import { wanted } from './looks.ts';

const steel = '#9fb0be';
const desk = '#4f7fa8';

const Flap = ({ x, side }: { x: number; side: 1 | -1 }) => (
  <g transform={`translate(${x} 470) scale(${side} 1)`}>
    <path d="M46 40h70q14 0 14 16v90q0 14-14 14H46z" fill="#ee5f5b" opacity=".8" />
    <rect x="-50" y="0" width="100" height="300" rx="16" fill={darker(steel, 0.22)} />
    <rect x="-50" y="0" width="86" height="300" rx="16" fill={steel} />
    <rect x="-36" y="18" width="56" height="44" rx="8" fill="#22344a" />
    <path d="M-20 40h24M-4 30l10 10-10 10" fill="none" stroke="#7fe08a" stroke-width="6" stroke-linecap="round" />
  </g>
);

export const gate = scene(
  <Room place="station" horizon={0.7}>
    <path d="M205 20v-165M545 20v-165" stroke="#5b6a78" stroke-width="8" />
    <Flap x={76} side={1} />
    <Flap x={674} side={-1} />
  </Room>,
);

/** It shines by itself. */
const board = picture(
  452,
  118,
  <g transform="translate(226 62)">
    <rect x="-226" y="-62" width="452" height="118" rx="12" fill="#1d2836" />
    <Letters at={[-96, -4]} size={50} fill="#7fe08a">
      检票口3
    </Letters>
    <Letters at={[112, -24]} size={31} fill="#ffc23c">
      K404次
    </Letters>
    <Letters at={[112, 20]} size={31} fill="#ffc23c">
      正在检票
    </Letters>
  </g>,
);

/** Whoever wants to pass stands behind it. */
const counter = picture(
  760,
  390,
  <g>
    <path d="M0 26L60 0H700L760 26V100H0z" fill={lighter(desk, 0.42)} />
    <path d="M0 26L60 0H700L760 26V34L700 8H60L0 34z" fill={lighter(desk, 0.66)} />
    <rect y="92" width="760" height="298" fill={desk} />
    <rect y="92" width="760" height="18" fill={darker(desk, 0.25)} />
    {[40, 276, 512].map(x => (
      <rect x={x} y="140" width="208" height="190" rx="12" fill={darker(desk, 0.13)} />
    ))}
    <rect y="222" width="760" height="22" fill="#ffc23c" />
  </g>,
);

const poster = picture(
  150,
  190,
  <g>
    <Card size={[146, 184]} fill="#fdf6e4" />
    <rect width="146" height="40" fill="#d83a42" />
    <Letters at={[73, 21]} size={28} fill="#ffffff">
      协查通报
    </Letters>
    <Portrait look={wanted} at={[73, 98]} size={104} ground="#9db4d6" edge="#fdf6e4">
      <path d="M18-20q5 12 2 26" stroke="#a8705a" stroke-width="4" fill="none" />
    </Portrait>
    <Letters at={[73, 168]} size={25}>
      徐某 在逃
    </Letters>
  </g>,
);

export const atGate = {
  'image/gate': gate,
  'image/board': board,
  'image/counter': counter,
  'image/poster': poster,
  'image/phone-up': picture(
    130,
    120,
    <g>
      <Prop art="telephone" at={[60, 66]} size={112} />
      <Prop art="telephone-receiver" at={[96, 26]} size={70} />
    </g>,
  ),
} satisfies Record<string, Picture>;
