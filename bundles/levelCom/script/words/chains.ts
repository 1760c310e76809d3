/** All ways in which a finger can spell the answer from cell to neighbouring cell, corners included. */
export function chainsOf(answer: string, cells: string[], columns: number): number[][] {
  const touch = (one: number, other: number) =>
    Math.abs((one % columns) - (other % columns)) <= 1 &&
    Math.abs(Math.floor(one / columns) - Math.floor(other / columns)) <= 1;
  const starts: number[][] = [[]];
  return [...answer].reduce(
    (chains, letter) =>
      chains.flatMap(chain =>
        cells.flatMap((text, cell) =>
          text === letter && !chain.includes(cell) && (!chain.length || touch(chain.at(-1)!, cell))
            ? [[...chain, cell]]
            : [],
        ),
      ),
    starts,
  );
}
