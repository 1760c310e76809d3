/** Hands the saved records to the framework's models. A damaged one costs the player that record alone. */
import { AdModel } from '../ad/ad-model.ts';
import { AudioModel } from '../audio/audio-model.ts';
import { callSafely } from '../core/settle.ts';
import { LoginModel } from '../model/login-model.ts';
import type { GameData, GameRecord } from '../net/local-game-data.ts';
import { ReportManager } from '../report/report-manager.ts';
import { isObject } from '../utils/type-util.ts';

/** Not through the setters: nothing has changed, so nobody has to hear of it. */
function restoreMiniGame(saved: GameRecord): void {
  const { shortcutTime = 0, followTime = 0, regLaunchFrom = null, loginLaunchFrom = '' } = saved;
  const model = LoginModel.instance;
  Object.assign(model, { _shortcutTime: shortcutTime, _followTime: followTime });
  model.regLaunchFrom = regLaunchFrom as string | null;
  const sources = String(loginLaunchFrom).split(',').filter(Boolean);
  model.launchFrom.splice(0, model.launchFrom.length, ...sources);
}

export function applyUserData(userData: GameData): void {
  // What the client could not read comes as it was sent, in text.
  const readable = Object.entries(userData).filter(([, record]) => isObject(record));
  const { ad, audio, miniGame, clientReport }: Partial<GameData> = Object.fromEntries(readable);
  if (ad) callSafely(() => AdModel.instance.initData(ad));
  if (audio) callSafely(() => AudioModel.instance.initData(audio));
  if (miniGame) callSafely(() => restoreMiniGame(miniGame));
  ReportManager.instance.initData(clientReport ?? {});
}
