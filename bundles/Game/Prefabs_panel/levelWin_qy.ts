/** The whole text of the tile game stands: how long it took, and where that puts the player. */
import { G, G_Playinfo, property, UIView, viewType } from '#core';
import { type Label, type Node, register, type Sprite } from '#engine';
import { levelController } from '#game';
import { GameLogic } from '#services';
import { levelGameEmpty } from './levelGameEmpty.ts';

/** Positions of the interstitials. */
const OPENED = 6;
const LEFT = 8;
/** Between them lies the number of players said to have got here. */
const [FEWEST, MOST] = [50000, 200000];

type Result = {
  /** Where the picture of the finished game is. */
  bundleName: string;
  path: string;
  /** In seconds. */
  passTime: number;
  /** The game, as records name it. */
  levelType: number;
};

export class levelWin_qy extends UIView<Result> {
  override viewType = viewType.mabove;

  lab_passNum!: Label;
  img_win_sp!: Sprite;
  lab_passTime!: Label;
  lab_rank!: Label;
  node_rank!: Node;

  override init(): void {
    GameLogic.showInsert(OPENED);
    GameLogic.stopInsert();
    const { bundleName, path, passTime, levelType } = this.data;
    this.lab_passNum.text = `${G.Fun.Range(FEWEST, MOST)}`;
    void this.setImg(this.img_win_sp, path, bundleName);
    this.lab_passTime.text = `通关时间：${G.Fun.formatTimerCN(passTime)}`;
    this.node_rank.active = false;
    void this.showRank(levelType);
    G_Playinfo.setData(property.pass_time_1007, passTime);
    G_Playinfo.save(property.pass_time_1007);
  }

  /** It may come when the player has left. */
  private async showRank(levelType: number): Promise<void> {
    const { ranking } = await levelController().getCurrRank(levelType);
    if (ranking === -1) return;
    const ranks = { ...G_Playinfo.getData(property.obj_rank_vomtra), [levelType]: ranking };
    G_Playinfo.setData(property.obj_rank_vomtra, ranks, false);
    G_Playinfo.save(property.obj_rank_vomtra);
    if (!this.isValid) return;
    this.lab_rank.text = `第${ranking}名`;
    this.node_rank.active = true;
  }

  click_btn_back(): void {
    GameLogic.showInsert(LEFT);
    this.log('返回选关页');
    this.getViewById(levelGameEmpty)!.backToScenes(this);
  }
}
register({ levelWin_qy });
