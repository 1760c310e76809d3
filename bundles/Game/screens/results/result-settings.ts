import { G_ConfigData, GameData, type ResultRow } from '#core';
import { mode } from '#game';

/** What the result screens of a mode do. The two puzzle modes have rows of their own. */
export function resultSettings(type = GameData.curLevelType): ResultRow | undefined {
  const place = type === mode.difference ? 1 : type === mode.waterSort ? 2 : 0;
  return G_ConfigData.get('ConfigLevelSwitch')[place];
}
