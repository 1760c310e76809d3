/** Where the game begins, as the constants say: a home screen, the choice of modes, or straight into one mode. */
import { G_ConfigData } from '../config/config-data.ts';
import { GameData } from '../game-data.ts';
import type { ViewMsg } from './view-msg.ts';

const homeScreens: Record<string, string> = { '0': 'home', '3': 'home_new_v1', '4': 'home_new_v2' };
const entryScreens: Record<string, string> = { ...homeScreens, '1': 'levelTypeSelect' };

/** Where a list of levels leads back to. */
export function homeScreen(): string {
  const { enterType } = GameData.constInfo;
  return homeScreens[enterType] ?? 'home';
}

export async function firstScreen(screens: ViewMsg): Promise<void> {
  const { enterType, enterTypeId } = GameData.constInfo;
  const screen = entryScreens[enterType];
  if (screen) {
    await screens.showForSure(screen);
    return;
  }
  const mode = Number(enterTypeId);
  GameData.curLevelType = mode;
  const isList = mode !== 5 && mode !== 6 && G_ConfigData.getOneOutThreeCfg(mode)?.isOpen !== '1';
  if (isList) await screens.showForSure('levelMgr', { lastView: 'home' });
  else screens.levelCtrl.selectGameType(mode, null);
}
