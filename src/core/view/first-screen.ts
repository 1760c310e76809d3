/** Where the game begins, as the constants say: a home screen, the choice of modes, or straight into one mode. */
import { G_ConfigData } from '../config/config-data.ts';
import { GameData } from '../game-data.ts';
import { G_Playinfo } from '../player/playinfo.ts';
import { property } from '../player/properties.ts';
import type { ViewMsg } from './view-msg.ts';

const homeScreens: Record<string, string> = { '0': 'home', '3': 'home_new_v1', '4': 'home_new_v2' };
const entryScreens: Record<string, string> = { ...homeScreens, '1': 'levelTypeSelect' };

/** Where a list of levels leads back to. */
export function homeScreen(): string {
  const { enterType } = GameData.constInfo;
  return homeScreens[enterType] ?? 'home';
}

/** The player's last pick from the cards is kept under this key, whatever the mode. */
const PICK = 1;

export async function firstScreen(screens: ViewMsg): Promise<void> {
  const { enterType, enterTypeId } = GameData.constInfo;
  const screen = entryScreens[enterType];
  if (screen) {
    await screens.showForSure(screen);
    return;
  }
  GameData.curLevelType = Number(enterTypeId);
  await enterMode(screens, GameData.curLevelType);
}

async function enterMode(screens: ViewMsg, mode: number): Promise<void> {
  if (G_ConfigData.getOneOutThreeCfg(mode)?.isOpen === '1') return enterCards(screens);
  if (mode === 5 || mode === 6) {
    screens.levelCtrl.selectGameType(mode, null);
    return;
  }
  await screens.showForSure('levelMgr', { lastView: 'home' });
}

async function enterCards(screens: ViewMsg): Promise<void> {
  const picked = G_Playinfo.getOneOutThreeSelectId(PICK);
  if (picked) return screens.levelCtrl.showLevelById(picked);
  const isNew = !G_Playinfo.passLevelCount(1) && String(G_Playinfo.getData(property.one_out_three_video)) !== '1';
  if (isNew) await screens.showForSure('levelEnter');
  else await screens.showForSure('levelJump', { isFrist: true });
}
