/** How easily a puzzle goes wrong: the share of thoughtless players who get stuck, from 0 to 1. */
import { isWon, pour, type Units } from '#bundles/puzzles/level_watersort/rules/pouring';
import { usefulMoves } from '#bundles/puzzles/level_watersort/rules/solve';
import { type Random, seededRandom } from '#engine/random';

/** Whoever pours to and fro for so long has given up. */
const PATIENCE = 150;

function getsStuck(tubes: readonly Units[], chance: Random): boolean {
  for (let pours = 0; pours < PATIENCE; pours++) {
    if (isWon(tubes)) return false;
    const moves = usefulMoves(tubes);
    if (!moves.length) return true;
    tubes = pour(tubes, ...moves[Math.floor(chance() * moves.length)]!);
  }
  return true;
}

export function riskOf(tubes: readonly Units[], players = 60): number {
  const chance = seededRandom(tubes.flat().length);
  let stuck = 0;
  for (let player = 0; player < players; player++) if (getsStuck(tubes, chance)) stuck += 1;
  return stuck / players;
}
