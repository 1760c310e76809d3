/** The dog has its bone: how long it took. */
import { G, G_Playinfo, property, UIView, viewType } from '#core';
import { type Label, register } from '#engine';
import { GameLogic } from '#services';
import { levelGameEmpty } from './levelGameEmpty.ts';

/** Positions of the interstitials. */
const OPENED = 6;
const LEFT = 8;

export class levelWin_dog extends UIView<{ passTime: number }> {
  override viewType = viewType.mabove;

  lab_passTime!: Label;

  override init(): void {
    GameLogic.showInsert(OPENED);
    GameLogic.stopInsert();
    const { passTime } = this.data;
    this.lab_passTime.text = `通关时间：${G.Fun.formatTimerCN(passTime)}`;
    G_Playinfo.setData(property.pass_time_1008, passTime);
    G_Playinfo.save(property.pass_time_1008);
  }

  click_btn_back(): void {
    GameLogic.showInsert(LEFT);
    this.getViewById(levelGameEmpty)!.backToScenes(this);
  }
}
register({ levelWin_dog });
