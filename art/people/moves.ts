/** What animals, machines and other things do; lengths are shares of the thing's height, angles turn clockwise. */
import type { Step } from './timeline.ts';

export interface PartState {
  /** Away from its place, to the right and up. */
  at?: readonly [x: number, y: number];
  angle?: number;
  scale?: number | readonly [x: number, y: number];
  /** Which of its pictures. */
  shows?: string;
}

export interface Move {
  steps: readonly Step<PartState>[];
  /** Stays as it ends instead of going round. */
  once?: boolean;
  /** Named moments, in seconds. */
  events?: Readonly<Record<string, number>>;
}

const swing = (angle: number, seconds: number): Move => ({
  steps: [
    [seconds, { angle: -angle }],
    [seconds, { angle }],
  ],
});

export const moves = {
  still: { steps: [[1, {}]] },
  breathe: {
    steps: [
      [1.2, {}],
      [1.2, { scale: [1.015, 1.035] }],
    ],
  },
  sway: swing(3, 1.4),
  swing: swing(14, 0.8),
  wag: swing(16, 0.14),
  nod: {
    steps: [
      [0.5, {}],
      [0.2, { angle: 12 }, 'sineOut'],
      [0.3, {}, 'backOut'],
    ],
  },
  tremble: {
    steps: [
      [0.05, { at: [-0.012, 0], angle: -1 }, 'linear'],
      [0.05, { at: [0.012, 0], angle: 1 }, 'linear'],
    ],
  },
  /** Shakes, rests, shakes again. */
  ring: {
    steps: [
      [0.7, {}],
      ...Array.from({ length: 8 }, (_, i): Step<PartState> => [0.06, { angle: i % 2 ? 9 : -9, at: [0, 0.03] }]),
      [0.08, {}],
    ],
  },
  spin: {
    steps: [
      [0, {}],
      [1.2, { angle: 360 }, 'linear'],
    ],
  },
  pulse: {
    steps: [
      [0.4, {}],
      [0.4, { scale: 1.1 }],
    ],
  },
  float: {
    steps: [
      [1.1, { at: [0, -0.04], angle: -2 }],
      [1.1, { at: [0, 0.06], angle: 2 }],
    ],
  },
  /** A mosquito, round and round, and never the same way twice. */
  buzz: {
    steps: [
      [0.3, { at: [-0.9, 0.3], angle: -12 }],
      [0.24, { at: [-0.2, 0.9], angle: 8 }],
      [0.3, { at: [0.9, 0.5], angle: 14 }],
      [0.2, { at: [0.5, -0.1], angle: -4 }],
      [0.34, { at: [-0.5, -0.3], angle: -14 }],
      [0.16, { at: [-0.4, 0.1], angle: 10 }],
    ],
  },
  /** A cockroach: runs, stops dead, thinks, runs back. */
  scuttle: {
    steps: [
      [0.5, { at: [0, 0] }],
      [0.22, { at: [1.6, 0.05], angle: 4 }, 'quadOut'],
      [0.5, { at: [1.6, 0.05], angle: -4 }],
      [0.14, { at: [2.4, 0], angle: 5 }, 'quadOut'],
      [0.6, { at: [2.4, 0], angle: -6 }],
      [0.4, { at: [0, 0], angle: 3 }, 'quadOut'],
    ],
  },
  jump: {
    once: true,
    steps: [
      [0, {}],
      [0.16, { scale: [1.12, 0.82] }],
      [0.24, { at: [0, 0.7], scale: [0.92, 1.1] }, 'quadOut'],
      [0.22, { scale: [0.96, 1.06] }, 'quadIn'],
      [0.08, { scale: [1.14, 0.84] }],
      [0.2, {}, 'backOut'],
    ],
    events: { land: 0.62 },
  },
  hop: {
    steps: [
      [0.1, { scale: [1.06, 0.92] }],
      [0.18, { at: [0, 0.2], scale: [0.97, 1.04] }, 'quadOut'],
      [0.18, {}, 'quadIn'],
    ],
  },
  hit: {
    once: true,
    steps: [
      [0, { angle: 0 }],
      [0.28, { angle: -38 }, 'sineOut'],
      [0.1, { angle: 42 }, 'quadIn'],
      [0.3, { angle: 0 }, 'backOut'],
    ],
    events: { hit: 0.38 },
  },
  appear: {
    once: true,
    steps: [
      [0, { scale: 0 }],
      [0.35, {}, 'backOut'],
    ],
  },
  vanish: {
    once: true,
    steps: [
      [0, {}],
      [0.3, { scale: 0 }, 'backIn'],
    ],
  },
  drop: {
    once: true,
    steps: [
      [0, { at: [0, 3] }],
      [0.7, {}, 'bounceOut'],
    ],
    events: { land: 0.26 },
  },
  topple: {
    once: true,
    steps: [
      [0, {}],
      [0.15, { angle: -5 }],
      [0.5, { angle: 90 }, 'bounceOut'],
    ],
    events: { land: 0.33 },
  },
  /** A door turns on its hinges, which are its joint. */
  open: {
    once: true,
    steps: [
      [0, {}],
      [0.5, { scale: [0.22, 1] }, 'sineOut'],
    ],
  },
  shut: {
    once: true,
    steps: [
      [0, { scale: [0.22, 1] }],
      [0.35, {}, 'quadIn'],
    ],
    events: { hit: 0.35 },
  },
} satisfies Record<string, Move>;

export type MoveName = keyof typeof moves;
