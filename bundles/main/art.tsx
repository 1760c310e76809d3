/** What the scenes alone need. */
import { Cloud, figure, type Move, type Picture, picture, type SkeletonSource } from '#art';

const RING = 120;
const STAR = 34;
const SECONDS = 0.35;

const ring = picture(
  RING,
  RING,
  <circle cx={RING / 2} cy={RING / 2} r={RING / 2 - 6} fill="none" stroke="#fff" stroke-width="9" />,
);
const star = picture(STAR, STAR, <path d="M17 0l5 12 12 5-12 5-5 12-5-12-12-5 12-5z" fill="#ffe27a" />);

const grow: Move = {
  once: true,
  steps: [
    [0, { scale: 0.2 }],
    [SECONDS * 0.6, { scale: 0.85 }, 'quadOut'],
    [SECONDS * 0.4, { scale: 0 }, 'quadIn'],
  ],
};

/** Out in its direction, and gone. */
const fly = (turn: number): Move => {
  const angle = (turn * Math.PI) / 180;
  return {
    once: true,
    steps: [
      [0, { scale: 0.4 }],
      [SECONDS * 0.7, { at: [Math.cos(angle) * 2, Math.sin(angle) * 2], scale: 1 }, 'quadOut'],
      [SECONDS * 0.3, { at: [Math.cos(angle) * 2.3, Math.sin(angle) * 2.3], scale: 0 }],
    ],
  };
};

const unseen: Move = {
  once: true,
  steps: [
    [0, { scale: 0 }],
    [SECONDS, { scale: 0 }],
  ],
};

const part = { art: star, joint: [0.5, 0.5] } as const;

export const skeletons = {
  /** Under the finger. */
  touch: figure({
    parts: { ring: { art: ring, joint: [0.5, 0.5] }, a: part, b: part, c: part, d: part, e: part },
    animations: {
      dianji: { ring: grow, a: fly(90), b: fly(162), c: fly(234), d: fly(306), e: fly(18) },
      anxia: { ring: grow, a: unseen, b: unseen, c: unseen, d: unseen, e: unseen },
    },
  }),
} satisfies Record<string, SkeletonSource>;

export default {
  cloud: picture(250, 120, <Cloud x={122} y={78} scale={1} colour="#ffffff" />),
} satisfies Record<string, Picture>;
