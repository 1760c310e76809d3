/** A bare stage for games that are complete in themselves. They come from the list of scenes and go back to it. */
import { G, UIView, viewType } from '#core';
import { type Node, type Prefab, register } from '#engine';
import { fetchRest, levelBase, restOtherLevels } from '#game';
import { GameLogic } from '#services';
import { staminaBar } from '../stamina/vit.ts';

/** Position of the interstitial that comes when a game is left early. */
const LEFT_EARLY = 13;

export class levelGameEmpty extends UIView<{ prefab: Prefab }> {
  override viewType = viewType.mbelow;

  node_gameRoot!: Node;
  btn_close!: Node;

  private _levelView: levelBase | null = null;

  override init(): void {
    GameLogic.showBanner();
    staminaBar()?.hide();
    restOtherLevels(this.data.prefab);
    const node = this.data.prefab.instantiate();
    const level = node.getComponent(levelBase)!;
    this._levelView = level;
    this.node_gameRoot.addChild(node);
    void fetchRest([level.getLevelId()], () => this._levelView === level);
  }

  closeLevelView(): void {
    this._levelView?.unscheduleAll();
    this._levelView?.node.destroy();
    this._levelView = null;
  }

  restart(): void {
    this._levelView?.init();
  }

  override click_btn_close(): void {
    GameLogic.showInsert(LEFT_EARLY);
    this.backToScenes();
  }

  /** Back to the list of scenes; a result that lies over the game closes first. */
  backToScenes(result?: UIView<object>): void {
    this.closeLevelView();
    result?.hideView();
    this.hideView();
    this.showView('levelMgr_vomtra');
  }

  override onHide(): void {
    GameLogic.hideBanner();
    G.audio.playMusic('bgm', 'game');
    G.audio.stopAllEffect();
  }
}
register({ levelGameEmpty });
