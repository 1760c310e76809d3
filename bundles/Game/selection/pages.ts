/** The levels of the current mode, six on a page. Its first level is open from the start. */
import type { LevelRow } from '#core';
import { isUnlocked, levelIds, levelProgress, levelRow, unlock } from '#game';

const PAGE = 6;

export function levelPages(): LevelRow[][] {
  const rows = levelIds().map(levelRow);
  if (rows[0]) unlock(rows[0].id);
  return Array.from({ length: Math.ceil(rows.length / PAGE) }, (_, page) => rows.slice(page * PAGE, (page + 1) * PAGE));
}

/** The page of the level that the player has reached, or -1 when all are done. */
export const pageReached = (pages: LevelRow[][]): number =>
  pages.findIndex(rows => rows.some(({ id }) => isUnlocked(id) && !levelProgress(id).finish));

/** The page with that level, or the first. */
export const pageOf = (pages: LevelRow[][], levelId: number): number =>
  Math.max(
    0,
    pages.findIndex(rows => rows.some(row => row.id === levelId)),
  );
