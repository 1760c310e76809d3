/** Looks at all puzzles of one place. Runs in a thread. */
import { faultsOf } from './puzzle.ts';
import type { Numbered } from './puzzle-files.ts';
import { type DrawnPart, Scenery } from './scenery.ts';

/** `read` names the switches that are faces or words. */
export async function faultsIn(parts: DrawnPart[], puzzles: Numbered[], read: string[]): Promise<string[]> {
  const scenery = await Scenery.load(parts);
  return puzzles.flatMap(puzzle =>
    faultsOf(puzzle, scenery, new Set(read)).map(fault => `Puzzle ${puzzle.number}: ${fault}`),
  );
}
