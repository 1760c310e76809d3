/** Finds a way to win, for whoever makes levels: nobody is to play one that cannot be won. */
import { flow, isSorted, isWon, pour, topRun, type Units } from './pouring.ts';

export type Move = readonly [from: number, to: number];

/** So many positions are looked at; a layout that takes more counts as one that cannot be won. */
const MOST_POSITIONS = 30_000;

/** Pours that lead anywhere: none that only moves a colour to another empty tube. */
export function usefulMoves(tubes: readonly Units[]): Move[] {
  const empty = tubes.findIndex(tube => !tube.length);
  const moves: Move[] = [];
  for (const [from, source] of tubes.entries()) {
    if (!source.length || isSorted(source)) continue;
    const isPure = topRun(source) === source.length;
    for (const [to, target] of tubes.entries()) {
      if (to === from || (!target.length && (isPure || to !== empty))) continue;
      if (flow(source, target)) moves.push([from, to]);
    }
  }
  return moves;
}

/** Where a pour leaves a tube of one colour, or an empty one, the rest gets easier: those come first. */
function promise(tubes: readonly Units[], [from, to]: Move): number {
  const source = tubes[from]!;
  const target = tubes[to]!;
  const moved = flow(source, target);
  const isWhole = moved === topRun(source);
  return (target.length ? 4 : 0) + (isWhole ? 2 : 0) + (isWhole && source.length === moved ? 3 : 0);
}

/** The order of the tubes does not matter. */
const keyOf = (tubes: readonly Units[]): string =>
  tubes
    .map(tube => String.fromCharCode(...tube.map(colour => 48 + colour)))
    .sort()
    .join();

/** The pours one after the other, or null. */
export function solve(start: readonly Units[], mostPositions = MOST_POSITIONS): Move[] | null {
  const seen = new Set<string>();
  const way: Move[] = [];

  function goOn(tubes: readonly Units[]): boolean {
    if (isWon(tubes)) return true;
    const key = keyOf(tubes);
    if (seen.has(key) || seen.size >= mostPositions) return false;
    seen.add(key);
    const moves = usefulMoves(tubes).sort((one, other) => promise(tubes, other) - promise(tubes, one));
    for (const move of moves) {
      way.push(move);
      if (goOn(pour(tubes, ...move))) return true;
      way.pop();
    }
    return false;
  }

  return goOn(start) ? way : null;
}
