import { G_ConfigData } from '#core';
import { levelCtrl } from '#game';
import { Config_Vomtra } from './config.ts';
import { GameMgr_Vomtra } from './manager.ts';

let isStarted = false;

/** Called by whichever home screen comes first: from then on the mode can be entered, and newcomers have their tools. */
export function startHiddenObjects(): void {
  if (isStarted) return;
  isStarted = true;
  levelCtrl.enterScene = id => GameMgr_Vomtra.getInstance().enterLevel(id);
  G_ConfigData.whenLoaded(() => Config_Vomtra.getInstance().loadLoaclCfg());
}
