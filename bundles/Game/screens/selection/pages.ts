/** The levels of the current mode, six on a page. Its first level is open from the start. */
import type { LevelRow } from '#core';
import { isUnlocked, levelIds, levelProgress, levelRow, unlock } from '#game';
import { preloadLogo } from './level-logo.ts';

const PAGE = 6;

export function levelPages(): LevelRow[][] {
  const rows = levelIds().map(levelRow);
  if (rows[0]) unlock(rows[0].id);
  return Array.from({ length: Math.ceil(rows.length / PAGE) }, (_, page) => rows.slice(page * PAGE, (page + 1) * PAGE));
}

/** So that a list of that mode opens with its pictures. */
export function preloadFirstPage(mode: number): void {
  for (const id of levelIds(mode).slice(0, PAGE)) preloadLogo(levelRow(id).levelId);
}

/** The first page with something left to do, or -1. */
export const pageReached = (pages: LevelRow[][]): number =>
  pages.findIndex(rows => rows.some(({ id }) => isUnlocked(id) && !levelProgress(id).finish));

/** The page with that level, or the first. */
export const pageOf = (pages: LevelRow[][], levelId: number): number =>
  Math.max(
    0,
    pages.findIndex(rows => rows.some(row => row.id === levelId)),
  );
