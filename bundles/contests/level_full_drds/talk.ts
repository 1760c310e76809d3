/** Who asks what: proverbs that break off, riddles of signs, and names of dishes. */
import type { TalkTable } from '#kit';

export const talk: TalkTable = {
  player: 'girl',
  opponents: {
    1: {
      speaker: 'oldMan',
      rows: [
        [1, 2, 31, 46],
        [3, 4, 32, 47],
        [5, 6, 33, 48],
        [7, 8, 34, 49],
        [9, 10, 35, 50],
      ],
    },
    2: {
      speaker: 'boss',
      rows: [
        [21, 22, 41, 56],
        [23, 24, 42, 57],
        [25, 26, 43, 58],
        [27, 28, 44, 59],
        [29, 30, 45, 60],
      ],
    },
    3: {
      speaker: 'youth',
      rows: [
        [11, 12, 36, 51],
        [13, 14, 37, 52],
        [15, 16, 38, 53],
        [17, 18, 39, 54],
        [19, 20, 40, 55],
      ],
    },
  },
};
