/** Corners included. */
const areNeighbours = (one: number, other: number, columns: number): boolean =>
  Math.abs((one % columns) - (other % columns)) <= 1 &&
  Math.abs(Math.floor(one / columns) - Math.floor(other / columns)) <= 1;

/** What stands in one cell: a character, or a run of Latin letters. */
export const cellTextsOf = (answer: string): string[] => answer.match(/[A-Za-z]+|./gu) ?? [];

/** All ways in which a finger can spell the answer from cell to neighbouring cell. */
export function chainsOf(
  answer: string,
  cells: readonly (string | null)[],
  columns: number,
  touch: typeof areNeighbours = areNeighbours,
): number[][] {
  const starts: number[][] = [[]];
  return cellTextsOf(answer).reduce(
    (chains, letter) =>
      chains.flatMap(chain =>
        cells.flatMap((text, cell) =>
          text === letter && !chain.includes(cell) && (!chain.length || touch(chain.at(-1)!, cell, columns))
            ? [[...chain, cell]]
            : [],
        ),
      ),
    starts,
  );
}
