/** The level stands still, talk and all: go on, leave it, or skip it for a video. */
import { G, G_Playinfo, GameData, property, UIView, viewType } from '#core';
import { type Label, loop, type Node, register } from '#engine';
import { isPuzzleMode, levelController, levelScreen, picksFromCards, selectionScreen, setPuzzleProgress } from '#game';
import { ReportManager } from '#libs';
import { GameLogic } from '#services';
import { countLevelVideo, videoFor } from './level-popup.ts';

/** Number of an interstitial. */
const LEFT = 12;
const PASSED = 2;

const notes = { open: '回首页本关进度将不会保存', won: '这一关已经通过啦，退出也算过关' };

export class levelHint extends UIView {
  override viewType = viewType.mabove;

  btn_fx!: Node;
  btn_jump!: Node;
  node_helpers!: Node;
  lab_note!: Label;

  override initOne(): void {
    this.node.ignoresPause = true;
    this.btn_fx.active = G.pf.pf.canShare;
  }

  override init(): void {
    const isWon = levelScreen().isWinKept;
    this.btn_jump.active = !isWon && levelController().canSkip();
    this.node_helpers.active = this.btn_jump.active || this.btn_fx.active;
    this.lab_note.text = isWon ? notes.won : notes.open;
    GameLogic.showCustom(this);
  }

  override viewAniEnd(opening: boolean): void {
    if (opening) loop.pause();
  }

  /** Whatever took it away. */
  override onHide(): void {
    loop.resume();
    GameLogic.closeCustom();
  }

  /** The level goes on while the popup closes; its clock does once that has closed. */
  private leave(): void {
    loop.resume();
    this.hideView();
  }

  click_btn_tz(): void {
    this.leave();
  }

  override click_btn_close(): void {
    this.leave();
  }

  click_btn_qr(): void {
    GameLogic.showInsert(LEFT);
    this.leave();
    levelScreen().closeLevelGame(selectionScreen());
  }

  /** Whoever sees the share may help. */
  async click_btn_fx(): Promise<void> {
    await this.playShare();
  }

  async click_btn_jump(): Promise<void> {
    if (levelController().lacksStamina()) return this.leave();
    const video = videoFor('跳过关卡', 'rvJumpLevel');
    await this.playVideo('888-看视频跳过关卡', video);
    this.justTrack('看视频跳过关卡', { id: video.id });
    countLevelVideo();
    loop.resume();
    this.skip();
    this.hideView();
  }

  private skip(): void {
    const { curLevelIndex, curLevelType } = GameData;
    if (picksFromCards()) {
      this.playSet(property.one_out_three_video, 1);
      this.showView('levelJump', { isVideo: true });
      return;
    }
    if (isPuzzleMode(curLevelType)) {
      setPuzzleProgress(curLevelType, curLevelIndex + 1);
      ReportManager.instance.reportEvent(`passLevel_${curLevelType}`, curLevelIndex);
      G_Playinfo.changge12LevelState(curLevelIndex, curLevelType, PASSED, true);
    } else levelController().unlockNextLevel();
    levelScreen().nextLevel();
  }
}
register({ levelHint });
