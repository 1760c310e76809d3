/** Popups over a level. Taps sound while one is open, as they do everywhere but in the level itself. */
import { G, G_Playinfo, GameData, UIView, viewType } from '#core';
import { levelScreen } from '#game';

export abstract class LevelPopup<Data extends object = object> extends UIView<Data> {
  override viewType = viewType.mabove;

  override init(): void {
    G.viewMsg.setPlayEffect(true);
  }

  /** Back to the level, before whatever else the button does. */
  protected leave(): void {
    G.viewMsg.setPlayEffect(false);
    this.hideView();
  }

  override click_btn_close(): void {
    this.leave();
  }
}

/** What a video's report says about the level that it is watched for. */
export function videoFor(name: string, reportName: string): Record<string, unknown> {
  const { levelId, id = GameData.curLevelIndex } = levelScreen().getConfig();
  return { levelId, id, name, reportName };
}

export const countLevelVideo = (): void =>
  G_Playinfo.add12LevelVideoCount(GameData.curLevelIndex, GameData.curLevelType);
