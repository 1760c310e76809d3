/** A home screen with a button for each list of levels, and one for the hidden-object scenes. */
import { GameData, viewName, viewType } from '#core';
import { register } from '#engine';
import { startHiddenObjects } from '../hidden/start.ts';
import { NewHomeScreen } from './new-home-screen.ts';

export class home_new_v2 extends NewHomeScreen {
  override viewType = viewType.mbelow;

  override initOne(): void {
    super.initOne();
    startHiddenObjects();
  }

  click_btn_game1(): void {
    this.openList(11);
  }
  click_btn_game2(): void {
    this.openList(12);
  }
  click_btn_game3(): void {
    this.openList(13);
  }
  click_btn_game4(): void {
    this.enterHiddenObjects();
  }

  private openList(type: number): void {
    GameData.curLevelType = type;
    this.showView(viewName.levelMgr, { lastView: 'home_new_v2' });
  }
}
register({ home_new_v2 });
