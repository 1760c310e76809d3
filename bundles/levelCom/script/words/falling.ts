/** How a board of 8 × 8 places settles after some have been cleared. A place is 8 × row + column, the top row is 0. */

export const SIDE = 8;

/** What lies at each place; nothing where it was cleared. */
export type Board<T> = readonly (T | null)[];

const upAndDown = (column: number): number[] =>
  Array.from({ length: SIDE }, (_, index) => (SIDE - 1 - index) * SIDE + column);

/** Everything falls down in its column, and keeps its order. */
export function fallen<T>(board: Board<T>): Board<T> {
  const next: (T | null)[] = board.map(() => null);
  for (let column = 0; column < SIDE; column++) {
    const places = upAndDown(column);
    const stack = places.map(place => board[place]!).filter(Boolean);
    for (const [height, one] of stack.entries()) next[places[height]!] = one;
  }
  return next;
}

const halves = [
  [3, 2, 1, 0],
  [4, 5, 6, 7],
];

/** Columns that are left move over empty ones, towards the middle of the board; the halves never cross it. */
export function closedUp<T>(board: Board<T>): Board<T> {
  const next: (T | null)[] = board.map(() => null);
  for (const half of halves) {
    const full = half.filter(column => upAndDown(column).some(place => board[place]));
    for (const [index, column] of full.entries())
      for (const place of upAndDown(column)) next[place - column + half[index]!] = board[place]!;
  }
  return next;
}

/** Above, below or beside each other. */
export const areBeside = (one: number, other: number): boolean =>
  Math.abs((one % SIDE) - (other % SIDE)) + Math.abs(Math.floor(one / SIDE) - Math.floor(other / SIDE)) === 1;

/** Neighbours by number: the last place of a row and the first of the next are neighbours, too. */
export const areNextTo = (one: number, other: number): boolean => [1, SIDE].includes(Math.abs(one - other));
