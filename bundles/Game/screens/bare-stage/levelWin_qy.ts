/** The whole text of the tile game stands: how long it took, and where that puts the player. */
import { G, property } from '#core';
import { type Label, type Node, register, type Sprite } from '#engine';
import { levelController } from '#game';
import { storeRank } from '../hidden/rank-line.ts';
import { HostedResult } from './hosted-result.ts';

/** Between them lies the number of players said to have got here. */
const [FEWEST, MOST] = [50000, 200000];

interface Result {
  /** Where the picture of the finished game is. */
  bundleName: string;
  path: string;
  /** In seconds. */
  passTime: number;
  /** The game, as records name it. */
  levelType: number;
}

export class levelWin_qy extends HostedResult<Result> {
  protected override readonly outcome = 'win';

  lab_passNum!: Label;
  img_win_sp!: Sprite;
  lab_passTime!: Label;
  lab_rank!: Label;
  node_rank!: Node;

  override init(): void {
    super.init();
    const { bundleName, path, passTime, levelType } = this.data;
    this.lab_passNum.text = `${G.Fun.Range(FEWEST, MOST)}`;
    void this.setImg(this.img_win_sp, path, bundleName);
    this.lab_passTime.text = `通关时间：${G.Fun.formatTimerCN(passTime)}`;
    this.node_rank.active = false;
    void this.showRank(levelType);
    this.playSet(property.pass_time_1007, passTime);
  }

  /** It may come when the player has left. */
  private async showRank(levelType: number): Promise<void> {
    const { ranking = -1 } = (await levelController().getCurrRank(levelType)) ?? {};
    if (ranking === -1) return;
    storeRank(levelType, ranking);
    if (!this.isValid) return;
    this.lab_rank.text = `第${ranking}名`;
    this.node_rank.active = true;
  }

  override click_btn_back(): void {
    this.log('返回选关页');
    super.click_btn_back();
  }
}
register({ levelWin_qy });
