/** Hands the saved records to the framework's models. A damaged one costs the player that record alone. */
import { AdModel } from '../ad/ad-model.ts';
import { AudioModel } from '../audio/audio-model.ts';
import { callSafely } from '../core/settle.ts';
import { LoginModel } from '../model/login-model.ts';
import type { GameData, GameRecord } from '../net/local-game-data.ts';
import { ReportManager } from '../report/report-manager.ts';

/** Not through the setters: nothing has changed, so nobody has to hear of it. */
function restoreMiniGame({ shortcutTime, followTime, regLaunchFrom, loginLaunchFrom }: GameRecord): void {
  const model = LoginModel.instance;
  Object.assign(model, { _shortcutTime: shortcutTime, _followTime: followTime });
  model.regLaunchFrom = regLaunchFrom as string | null;
  model.launchFrom.push(
    ...String(loginLaunchFrom ?? '')
      .split(',')
      .filter(Boolean),
  );
}

export function applyUserData({ ad, audio, miniGame, clientReport }: GameData): void {
  if (ad) callSafely(() => AdModel.instance.initData(ad));
  if (audio) callSafely(() => AudioModel.instance.initData(audio));
  if (miniGame) callSafely(() => restoreMiniGame(miniGame));
  ReportManager.instance.initData(clientReport ?? {});
}
