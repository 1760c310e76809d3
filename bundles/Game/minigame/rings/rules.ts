/** When a ring can be turned, and when it comes free. All angles are in degrees. */
export interface RingRule {
  /** Those that have to be gone before this one can be turned. */
  rotate: readonly number[];
  /** It comes free at this angle. */
  angle?: number;
  /** At this angle, once these are gone. */
  id_angle?: readonly { id: readonly number[]; angle: number }[];
  /** At any angle, once these are gone. */
  id_id?: readonly number[];
  /** Once each of these is gone or stands at its own angle. */
  id_other_angle?: { id: readonly number[]; angle: readonly number[] };
}

export const gameCfg: readonly RingRule[] = [
  { rotate: [], angle: 116 },
  { rotate: [], angle: 112 },
  { rotate: [], angle: 300 },
  {
    rotate: [],
    id_angle: [
      { id: [7], angle: 170 },
      { id: [10], angle: 53 },
    ],
    id_id: [10, 7],
  },
  { rotate: [], angle: 287 },
  {
    rotate: [],
    id_angle: [
      { id: [8, 9, 10], angle: 353 },
      { id: [7, 9, 10], angle: 48 },
      { id: [7, 8, 10], angle: 178 },
      { id: [7, 8, 9], angle: 237 },
    ],
    id_id: [7, 8, 9, 10],
  },
  {
    rotate: [],
    id_angle: [
      { id: [8], angle: 239 },
      { id: [9], angle: 353 },
    ],
    id_id: [8, 9],
  },
  { rotate: [0, 3, 5], id_other_angle: { id: [0, 5, 3], angle: [116, 352, 53] } },
  { rotate: [4, 6, 5], id_other_angle: { id: [4, 6, 5], angle: [287, 353, 47] } },
  { rotate: [2, 6, 5], id_other_angle: { id: [2, 6, 5], angle: [300, 239, 177] } },
  { rotate: [1, 3, 5], id_other_angle: { id: [1, 3, 5], angle: [112, 170, 237] } },
];
