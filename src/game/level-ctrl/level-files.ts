/** What a level shows and plays comes into memory before it starts, so that nothing loads while it is played. */
import { type DifferenceRow, G_Res, GameData } from '#core';
import { AudioClip, DataAsset, Prefab, SpriteFrame } from '#engine';
import { puzzleRow } from './level-lists.ts';
import { mode } from './modes.ts';

/** All that can open over a level, its result included: with it a level is played to its end without a connection. */
export function loadScreens(): Promise<unknown[] | null> {
  void G_Res.loadDir('Audio', AudioClip, 'game');
  return G_Res.loadDir('Prefabs_panel', Prefab, 'game');
}

/** False when the level cannot be loaded. */
export async function loadLevelFiles(levelId: string): Promise<boolean> {
  if (!(await G_Res.loadBundle(levelId))) return false;
  const [screens, prefab] = await Promise.all([
    loadScreens(),
    G_Res.load(`prefab/${levelId}`, Prefab, levelId),
    G_Res.loadDir('', Prefab, levelId),
    // Its bundle holds the pictures of every pair.
    ...(GameData.curLevelType === mode.difference
      ? [preloadDifference(GameData.curLevelIndex)]
      : [G_Res.loadDir('', SpriteFrame, levelId), G_Res.loadDir('', AudioClip, levelId)]),
  ]);
  return !!screens && !!prefab;
}

/** The pictures and the map of one pair; the level itself waits for them. */
export function preloadDifference(index: number): void {
  const row = puzzleRow(mode.difference, index) as DifferenceRow | undefined;
  if (!row) return;
  G_Res.preload(row.texture1, SpriteFrame, row.levelId);
  G_Res.preload(row.texture2, SpriteFrame, row.levelId);
  G_Res.preload(`map/${row.levelJson}`, DataAsset, row.levelId);
}
