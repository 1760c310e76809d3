import { unknownName } from '#art/unknown-name';
import { G, G_ConfigData, GameData } from '#core';
import { levelController } from './level-ctrl.ts';
import { choosePuzzle, levelIds } from './level-lists.ts';
import { hostedGames, mode } from './modes.ts';

const listModes = [1, 2, 3, 4, 11, 12, 13];

interface HiddenScene {
  id: string | number;
  bundle: string;
  guide_bundle: string;
}

const hiddenScenes = (): HiddenScene[] => (G_ConfigData.get('vomtraCfg').sceneCfg ?? []) as HiddenScene[];

/**
 * Opens a level by its bundle's name, as a tap in its list would; a scene of hidden objects where the player is in it, and
 * endless puzzles too, unless a number is given.
 */
export async function openLevel(levelId: string, puzzle?: number): Promise<void> {
  const scene = hiddenScenes().find(({ bundle, guide_bundle }) => [bundle, guide_bundle].includes(levelId));
  if (scene) {
    GameData.curLevelType = mode.hiddenObject;
    return levelController().showLevel({ id: Number(scene.id) }, 0);
  }
  const hosted = Object.entries(hostedGames).find(([, name]) => name === levelId);
  if (hosted) {
    GameData.curLevelType = Number(hosted[0]);
    return levelController().showLevel({ id: 0 }, 0);
  }
  if (levelId === 'level_difference') {
    GameData.curLevelType = mode.difference;
    if (puzzle) choosePuzzle(mode.difference, puzzle);
    return levelController().selectDiffType();
  }
  if (levelId === 'level_watersort') {
    GameData.curLevelType = mode.waterSort;
    if (puzzle) choosePuzzle(mode.waterSort, puzzle);
    return levelController().selectWaterSortType();
  }
  const rows = G_ConfigData.get('ConfigFightLevel');
  const row = rows.find(row => row.levelId === levelId);
  if (!row)
    throw unknownName(
      'row of ConfigFightLevel',
      levelId,
      rows.map(row => row.levelId),
    );
  const type = listModes.find(type => levelIds(type).includes(row.id));
  if (!type) throw new Error(`No mode lists the level ${levelId}`);
  GameData.curLevelType = type;
  await G.viewMsg.levelCtrl.showLevelById(row.id);
}
