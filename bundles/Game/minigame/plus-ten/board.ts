/**
 * Holds the size of the grid, the number in each cell and the state in which each cell begins.
 * Both tables are read row first, as [y][x], and need ROWS rows of COLUMNS entries.
 */
export const COLUMNS = 7;
export const ROWS = 8;

export const CellState = { closed: 0, open: 1, wrong: 2, cleared: 3 } as const;
export type CellState = (typeof CellState)[keyof typeof CellState];

export const numCfg: readonly (readonly number[])[] = [
  [3, 7, 6, 4, 2, 8, 9],
  [2, 8, 5, 3, 4, 3, 7],
  [6, 3, 2, 8, 7, 5, 1],
  [4, 5, 9, 2, 6, 8, 1],
  [7, 2, 5, 7, 8, 5, 8],
  [3, 5, 7, 6, 4, 9, 7],
  [8, 9, 3, 1, 5, 1, 3],
  [2, 6, 4, 8, 5, 2, 2],
];

const { closed, open } = CellState;
/**
 * One array stands for all seven closed rows, so writing to it would change them together; the
 * readonly type forbids that.
 */
const shut = Array<CellState>(COLUMNS).fill(closed);

/** Four cells in the third row are open from the start. */
export const defaultNumState: readonly (readonly CellState[])[] = Array.from({ length: ROWS }, (_, row) =>
  row === 2 ? [closed, open, open, open, open, closed, closed] : shut,
);
