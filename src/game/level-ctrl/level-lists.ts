/** Which levels a mode has, which comes next, and how far the player is. */
import {
  type DifferenceRow,
  G_ConfigData,
  G_Playinfo,
  GameData,
  type LevelProgress,
  type LevelRow,
  property,
  puzzleEntry,
  type WaterRow,
} from '#core';
import { isPuzzleMode, mode, type PuzzleMode } from './modes.ts';

export type PuzzleRow = DifferenceRow | WaterRow;

const progressEntry: Record<PuzzleMode, number> = {
  [mode.difference]: puzzleEntry.difference,
  [mode.waterSort]: puzzleEntry.waterSort,
};

export const levelIds = (type = GameData.curLevelType): number[] =>
  type === mode.newLevels ? GameData.new_level_id : (G_ConfigData.levelList(type).level ?? []);

export const levelRow = (id: number): LevelRow => {
  const row = G_ConfigData.getFightLevelCfgById(id);
  if (!row) throw new Error(`There is no level ${id}`);
  return row;
};

// ---- puzzles

export const puzzleProgress = (type: PuzzleMode): LevelProgress | undefined =>
  G_Playinfo.getData(property.obj_level)[progressEntry[type]];

/** The puzzle with which the mode goes on, from 1. */
export function choosePuzzle(type: PuzzleMode, curLevelIndex: number): void {
  G_Playinfo.getData(property.obj_level)[progressEntry[type]] = { curLevelIndex };
  G_Playinfo.save(property.obj_level);
}

/** Another page of the game may have come further. */
export const setPuzzleProgress = (type: PuzzleMode, index: number): void =>
  choosePuzzle(type, Math.max(index, puzzleProgress(type)?.curLevelIndex ?? 0));

/** With which the player goes on. Whoever has solved the last pair of pictures plays it again. */
export function puzzleToPlay(type: PuzzleMode): number {
  const last = type === mode.difference ? G_ConfigData.get('level').length : Number.POSITIVE_INFINITY;
  return Math.min(puzzleProgress(type)?.curLevelIndex || 1, last);
}

/** Water sort has no end: beyond its table the last row stands for all. */
export function puzzleRow(type: PuzzleMode, index: number): PuzzleRow | undefined {
  if (type === mode.difference) return G_ConfigData.get('level')[index - 1];
  const rows = G_ConfigData.get('waterLevel').level ?? [];
  return rows[index - 1] ?? rows.at(-1);
}

// ---- the player's way through a list

/** Id of the next level, or number of the next puzzle; -1 at the end of the mode. */
export function nextInMode(): number {
  const { curLevelType, curLevelIndex } = GameData;
  if (curLevelType === mode.waterSort) return curLevelIndex + 1;
  if (curLevelType === mode.difference) return puzzleRow(curLevelType, curLevelIndex + 1) ? curLevelIndex + 1 : -1;
  return levelIds()[curLevelIndex] ?? -1;
}

const progress = () => G_Playinfo.getData(property.obj_level);

/** The level's entry in the player's record, which the caller may change and save. It is made when there is none. */
export function levelProgress(id: number): LevelProgress {
  const levels = progress();
  levels[id] ??= {};
  return levels[id];
}

export const isUnlocked = (id: number): boolean => !!progress()[id];

export function unlock(id: number): void {
  if (isUnlocked(id)) return;
  progress()[id] = { id };
  G_Playinfo.save(property.obj_level);
}

/** The one farthest down the mode's list, passed or not. The first level is always open. */
export function farthestLevel(type: number): number | undefined {
  const ids = levelIds(type);
  return ids.filter(isUnlocked).at(-1) ?? ids[0];
}

/** How many levels or puzzles of the mode the player has passed. */
export const passCount = (type = GameData.curLevelType): number =>
  isPuzzleMode(type)
    ? (puzzleProgress(type)?.curLevelIndex ?? 1) - 1
    : levelIds(type).filter(id => progress()[id]?.finish).length;
