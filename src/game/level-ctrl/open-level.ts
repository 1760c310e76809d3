import { G, G_ConfigData, GameData } from '#core';
import { levelController } from './level-ctrl.ts';
import { levelIds } from './level-lists.ts';
import { hostedGames } from './modes.ts';

const listModes = [1, 2, 3, 4, 11, 12, 13];

/** Opens a level by its bundle's name, as a tap in its list would. */
export async function openLevel(levelId: string): Promise<void> {
  const hosted = Object.entries(hostedGames).find(([, name]) => name === levelId);
  if (hosted) {
    GameData.curLevelType = Number(hosted[0]);
    return levelController().showLevel({ id: 0 }, 0);
  }
  const row = G_ConfigData.get('ConfigFightLevel').find(row => row.levelId === levelId);
  const type = row && listModes.find(type => levelIds(type).includes(row.id));
  if (!row || !type) throw new Error(`No mode lists the level ${levelId}`);
  GameData.curLevelType = type;
  await G.viewMsg.levelCtrl.showLevelById(row.id);
}
