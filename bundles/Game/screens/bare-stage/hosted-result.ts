/** How a game on the bare stage ended. From here the player goes back to the list of scenes. */
import { G, UIView } from '#core';
import { GameLogic } from '#services';
import { levelGameEmpty } from './levelGameEmpty.ts';

/** Seconds for a thumb that still plays: it is not meant for what comes up under it. */
const UNREAD = 0.5;
/** Positions of the interstitials. */
const OPENED = 6;
const LEFT = 8;

export abstract class HostedResult<Data extends object = Record<string, unknown>> extends UIView<Data> {
  /** The sound of the result. */
  protected abstract readonly outcome: 'win' | 'lost';

  override init(): void {
    void G.audio.playEffect(this.outcome, 'game');
    GameLogic.showInsert(OPENED);
    GameLogic.stopInsert();
  }

  override viewAniEnd(opened: boolean): void {
    super.viewAniEnd(opened);
    if (opened) this.settle(UNREAD);
  }

  click_btn_back(): void {
    GameLogic.showInsert(LEFT);
    this.getViewById(levelGameEmpty)!.backToScenes(this);
  }
}
