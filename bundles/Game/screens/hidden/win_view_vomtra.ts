/** All levels of a scene are through: the time of the run against the best one. */
import { G, UIView, viewType } from '#core';
import { type Label, type Node, register, type Sprite, system } from '#engine';
import { levelController } from '#game';
import { GameLogic } from '#services';
import { staminaBar } from '../stamina/vit.ts';
import { type FinishedRun, GameMgr_Vomtra } from './manager.ts';
import { storeRank } from './rank-line.ts';

/** Positions of the interstitials. */
const OPENED = 6;
const LEFT = 8;

export class win_view_vomtra extends UIView<FinishedRun> {
  override viewType = viewType.mbelow;

  img_win!: Sprite;
  lab_time!: Label;
  node_very_good!: Node;
  node_break_record!: Node;
  lab_rank!: Label;
  node_shares!: Node;

  private get manager(): GameMgr_Vomtra {
    return GameMgr_Vomtra.getInstance();
  }

  /** Only hosts have friends to share with, and record the screen. */
  override initOne(): void {
    this.node_shares.active = system.isHost;
  }

  override init(): void {
    staminaBar()?.hide();
    GameLogic.showInsert(OPENED);
    GameLogic.stopInsert();
    const { levelType, currSceneCfg } = this.manager;
    const { seconds, best } = this.data;
    this.node_very_good.active = seconds > best;
    this.node_break_record.active = seconds < best;
    this.lab_time.text = G.Fun.formatTimerCN(seconds);
    void this.setImg(this.img_win, `Images/levelQd/win_100${currSceneCfg.level_ico}`, 'game');
    void this.askRank(levelType);
  }

  private async askRank(scene: string): Promise<void> {
    this.lab_rank.node.active = false;
    const { ranking } = (await levelController().getCurrRank(scene)) ?? {};
    if (!ranking) return;
    storeRank(scene, ranking);
    if (this.manager.levelType !== scene) return;
    this.lab_rank.node.active = ranking > 0;
    this.lab_rank.text = `当前排名 第${ranking}名`;
  }

  private toHub(): void {
    this.showView('levelMgr_vomtra');
    this.hideView();
  }

  async click_btn_share(): Promise<void> {
    await this.manager.share(this.manager.levelType);
    this.toHub();
  }

  async click_btn_share_video(): Promise<void> {
    const { errTip } = await G.pf.platform.shareRecorderVideo();
    if (errTip) this.tip(errTip);
  }

  click_btn_again(): void {
    GameLogic.showInsert(LEFT);
    this.toHub();
  }
}
register({ win_view_vomtra });
