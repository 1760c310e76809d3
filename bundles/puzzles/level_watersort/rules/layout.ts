/**
 * Where the tubes stand, as the table of puzzles has it: rows divided by "|", each a list of tubes, each a list of
 * colours from the top down, such as [[2,1,1,3],[3,3,2,1],[]]|[[1,2,3,2]].
 */
import { type Random, random, shuffled } from '#engine/random';
import { FULL, type Units } from './pouring.ts';
import { solve } from './solve.ts';

export type Rows = Units[][];

const MOST_ROWS = 3;

export const readLayout = (text: string): Rows =>
  text
    .split('|')
    .slice(0, MOST_ROWS)
    .map(row => (JSON.parse(row) as number[][]).map(tube => tube.reverse()));

export const writeLayout = (tubes: readonly Units[]): string =>
  inRows(tubes)
    .map(row => JSON.stringify(row.map(tube => [...tube].reverse())))
    .join('|');

/** The upper rows are the shorter ones: the first has room for one more tube. */
function inRows(tubes: readonly Units[]): Rows {
  const rows = tubes.length <= 4 ? 1 : tubes.length <= 9 ? 2 : 3;
  const ends = Array.from({ length: rows + 1 }, (_, row) => {
    const long = Math.max(0, row - rows + (tubes.length % rows));
    return row * Math.floor(tubes.length / rows) + long;
  });
  return ends.slice(1).map((end, row) => tubes.slice(ends[row], end));
}

const COLOURS = 9;
/** Of the palette's first colours, with two empty tubes. */
const dealt = [7, 9];

/** For whoever has played all puzzles of the table. What cannot be won is dealt again. */
export function dealLayout(chance: Random = random): Rows {
  const palette = Array.from({ length: COLOURS }, (_, index) => index + 1);
  const colours = shuffled(palette, chance).slice(0, dealt[Math.floor(chance() * dealt.length)]);
  const units = shuffled(
    colours.flatMap(colour => Array<number>(FULL).fill(colour)),
    chance,
  );
  const tubes = [...colours.map((_, tube) => units.slice(FULL * tube, FULL * (tube + 1))), [], []];
  return solve(tubes) ? inRows(tubes) : dealLayout(chance);
}
