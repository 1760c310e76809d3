/** The modes of play, as `GameData.curLevelType` names them. 1 to 4 and 11 to 13 are lists of levels. */
import { G_ConfigData, G_Playinfo, GameData, property } from '#core';

export const mode = {
  newLevels: 0,
  difference: 5,
  waterSort: 6,
  hiddenObject: 7,
  tiles: 9,
  dogRunner: 10,
} as const;

/** Sub-games that fill a screen of their own. */
export const hostedGames: Record<number, string> = {
  [mode.tiles]: 'level_tarvu',
  [mode.dogRunner]: 'level_fight_day_dog',
};

/** Modes of endless puzzles in one bundle; their rows have no id, and their progress is one number. */
export type PuzzleMode = typeof mode.difference | typeof mode.waterSort;

export const isPuzzleMode = (type: number): type is PuzzleMode => type === mode.difference || type === mode.waterSort;

/** In these modes the player picks the next level from four cards. */
export const picksFromCards = (type = GameData.curLevelType): boolean =>
  G_ConfigData.getOneOutThreeCfg(type)?.isOpen === '1';

/** Where the cards lie between levels, and what that screen opens with. A player's first cards have one of their own. */
export function cardScreen(): [id: string, data?: object] {
  const isNew = !G_Playinfo.passLevelCount(1) && String(G_Playinfo.getData(property.one_out_three_video)) !== '1';
  return isNew ? ['levelEnter'] : ['levelJump', { isFrist: true }];
}

/** Where the player goes who leaves a level. */
export const selectionScreen = (type = GameData.curLevelType): string =>
  isPuzzleMode(type) ? 'levelTypeSelect' : 'levelMgr';
