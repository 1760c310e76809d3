/**
 * Lays answers into a grid so that each runs through neighbouring cells and all of them together fill it: one way
 * leads through every cell, and is cut into the answers.
 */
import { cellTextsOf, chainsOf } from '#bundles/levelCom/script/words/chains';
import { type Random, shuffled } from '#engine/random';

const neighbours = (cell: number, rows: number, columns: number): number[] => {
  const [row, column] = [Math.floor(cell / columns), cell % columns];
  return [
    ...(row > 0 ? [cell - columns] : []),
    ...(row < rows - 1 ? [cell + columns] : []),
    ...(column > 0 ? [cell - 1] : []),
    ...(column < columns - 1 ? [cell + 1] : []),
  ];
};

/** Goes to and fro, row by row; then its ends bite into it again and again, until nobody sees the rows. */
function wayThrough(rows: number, columns: number, chance: Random): number[] {
  let way = Array.from({ length: rows * columns }, (_, index) => {
    const row = Math.floor(index / columns);
    return row % 2 ? (row + 1) * columns - 1 - (index % columns) : index;
  });
  for (let bite = 0; bite < rows * columns * 20; bite++) {
    if (chance() < 0.5) way.reverse();
    const near = neighbours(way[0]!, rows, columns).filter(cell => cell !== way[1]);
    const bitten = way.indexOf(near[Math.floor(chance() * near.length)]!);
    way = [...way.slice(0, bitten).reverse(), ...way.slice(bitten)];
  }
  return way;
}

/** The texts of the cells, row by row. Tries until no answer can be spelled in a second place. */
export function layGrid(answers: string[], rows: number, columns: number, chance: Random): string[] {
  const { length } = answers.flatMap(cellTextsOf);
  if (length !== rows * columns) throw new Error(`${length} characters do not fill ${rows * columns} cells`);
  for (let attempt = 0; attempt < 2000; attempt++) {
    const way = wayThrough(rows, columns, chance);
    const cells: string[] = [];
    for (const [index, letter] of shuffled(answers, chance).flatMap(cellTextsOf).entries()) cells[way[index]!] = letter;
    if (answers.every(answer => chainsOf(answer, cells, columns).length === 1)) return cells;
  }
  throw new Error('These answers are too much alike');
}
