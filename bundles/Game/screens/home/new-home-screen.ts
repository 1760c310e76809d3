/** The home screens that the constants choose in place of `home`. */
import { constIsOn, GameData, viewName } from '#core';
import type { Node } from '#engine';
import { HomeScreen } from './home-screen.ts';

export const HIDDEN_OBJECTS = 9;

export abstract class NewHomeScreen extends HomeScreen {
  btn_minigame!: Node;

  override init(): void {
    super.init();
    this.btn_minigame.active = !constIsOn('offMiniGame');
  }

  protected enterHiddenObjects(): void {
    GameData.curLevelType = HIDDEN_OBJECTS;
    this.showView('levelMgr_vomtra');
  }

  click_btn_game(): void {
    this.showView(viewName.moreGame);
    this.saveClickInfo(this.btn_game);
  }

  click_btn_minigame(): void {
    this.tip('暂未开放');
  }
}
