/** What a level shows and plays comes into memory before it starts, so that nothing loads while it is played. */
import { type DifferenceRow, G_Res, GameData } from '#core';
import { AudioClip, DataAsset, Prefab, SpriteFrame } from '#engine';
import { puzzleRow } from './level-lists.ts';
import { mode } from './modes.ts';

/** False when the level cannot be loaded. */
export async function loadLevelFiles(levelId: string): Promise<boolean> {
  if (!(await G_Res.loadBundle(levelId))) return false;
  const [prefab] = await Promise.all([
    G_Res.load(`prefab/${levelId}`, Prefab, levelId),
    G_Res.loadDir('prefab', Prefab, levelId),
    // Its bundle holds the pictures of every pair.
    ...(GameData.curLevelType === mode.difference
      ? [preloadDifference(GameData.curLevelIndex)]
      : [G_Res.loadDir('image', SpriteFrame, levelId), G_Res.loadDir('audio', AudioClip, levelId)]),
  ]);
  return !!prefab;
}

/** The pictures and the map of one pair; the level itself waits for them. */
export function preloadDifference(index: number): void {
  const row = puzzleRow(mode.difference, index) as DifferenceRow | undefined;
  if (!row) return;
  G_Res.preload(row.texture1, SpriteFrame, row.levelId);
  G_Res.preload(row.texture2, SpriteFrame, row.levelId);
  G_Res.preload(`map/${row.levelJson}`, DataAsset, row.levelId);
}
