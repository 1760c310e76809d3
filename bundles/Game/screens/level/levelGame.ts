/** The level screen: the buttons around a level, its end, and the way to the next one. */
import { G, G_Playinfo, GameData, property, type UIView, viewName, viewType } from '#core';
import { register } from '#engine';
import {
  cardScreen,
  isPuzzleMode,
  type LevelScreen,
  levelController,
  picksFromCards,
  reported,
  selectionScreen,
  setPuzzleProgress,
  toastScreen,
} from '#game';
import { resultSettings } from '../results/result-settings.ts';
import { useHint } from './hints.ts';
import { LevelPlay } from './level-play.ts';
import { noticeNewModes, recordWin } from './record-win.ts';
import { trackedName } from './rewarded-videos.ts';

const LAST = '已经是最后一关啦！';

export class levelGame extends LevelPlay implements LevelScreen {
  override viewType = viewType.mbelow;

  // ---- buttons

  async click_btn_ts(): Promise<void> {
    if (this.isWinKept && !this.hasEpilogue) this.tip('已经过关啦！');
    else if (!this.isOver && this.hintButton.press.isNew()) await useHint(this.hintButton, this);
  }

  async click_btn_back(): Promise<void> {
    if (!this.isOver) await this.waterTools.undo();
  }

  async click_btn_pipe(): Promise<void> {
    if (!this.isOver) await this.waterTools.addTube();
  }

  /** Past the level without playing it. */
  async click_btn_next(): Promise<void> {
    if (this.isDecided) return;
    if (!levelController().canSkip()) return this.tip(LAST);
    if (levelController().lacksStamina()) return;
    const { curLevelType, curLevelIndex } = GameData;
    await this.watch('skip');
    if (this.isFromCards) {
      this.showView('levelJump');
      return;
    }
    if (isPuzzleMode(curLevelType)) setPuzzleProgress(curLevelType, curLevelIndex + 1);
    else levelController().unlockNextLevel();
    this.nextLevel();
  }

  click_btn_scale(): void {
    this.stage.zoom();
  }

  async click_btn_reset(): Promise<void> {
    if (!this.isOver) await this.waterTools.startAnew();
  }

  click_btn_info(): void {
    void this.openOverClock('levelInfo');
  }

  /** For layouts with such a button. */
  click_btn_timeOver(): void {
    this.endTime();
  }

  override click_btn_close(): void {
    if (!this.isOver) void this.openOverClock('levelHint');
    // The result is there, unless it could not be loaded.
    else this.showResult?.();
  }

  // ---- the end

  private showResult: (() => void) | null = null;
  private isFirstWin = false;
  private stepOfWin = 0;

  /** Some stories have one more touch after the win, and a hint for it. */
  private get hasEpilogue(): boolean {
    return !this.isOver && !this.level?.isInputClosed && this.getLevelStep() !== this.stepOfWin;
  }

  gameWin(delay = 1): void {
    if (this.isOver) return;
    this.keepWin();
    this.end();
    this.showWhenFree(() => this.win(), delay);
  }

  gameLose(delay = 0): void {
    if (this.isDecided) return;
    this.end();
    this.showWhenFree(() => this.lose(), delay);
  }

  /** The result waits until the player has closed what lies over the level. Whoever leaves from there never sees it. */
  private showWhenFree(show: () => void, delay: number): void {
    const isBusy = () => G.viewMsg.screensOverGame().some(screen => !screen.isClosing && !isGuide(screen));
    this.scheduleOnce(() => (isBusy() ? this.showWhenFree(show, 0) : show()), delay);
  }

  private end(): void {
    this.isOver = true;
    this.showResult = null;
    this.tellLevel();
    this.offerNoTime();
  }

  /** Whoever leaves before the result is there has won all the same. */
  keepWin(): void {
    if (this.isDecided) return;
    this.isWinKept = true;
    this.stepOfWin = this.getLevelStep();
    this.offerNoTime();
    this.isFirstWin = noticeNewModes(() => recordWin(this.row.id));
    if (!this.isFromCards) return;
    G_Playinfo.changeOneOutThreeSelectId(GameData.curLevelType, 0);
    this.playSet(property.one_out_three_video, 1);
  }

  private win(): void {
    const isfinish = this.isFirstWin;
    const { id } = this.row;
    this.justTrack(`通过${trackedName(this.row)}`);
    if (!isPuzzleMode(GameData.curLevelType)) {
      this.justTrack('通过关卡_新');
      levelController().gameReport(...reported.passed, String(id));
    }
    G.audio.stopAllEffect();
    toastScreen()?.clearWords();
    const winName = picksFromCards() ? 'levelWin3' : resultSettings()?.isOpenRank === 1 ? 'levelWin2' : 'levelWin';
    // The notice of new modes hands over to the result by itself.
    this.showResult = () => {
      if (isfinish) void G.viewMsg.showForSure('unlockTip', { winName, isfinish });
      else void G.viewMsg.showForSure(winName, { isfinish });
    };
    this.showResult();
    levelController().expectNextLevel();
  }

  private lose(): void {
    G.audio.stopAllEffect();
    toastScreen()?.clearWords();
    const lossName = resultSettings()?.isOpenRank === 1 ? 'levelLost2' : 'levelLost';
    this.showResult = () => void G.viewMsg.showForSure(lossName);
    this.showResult();
  }

  /** Back to the selection when there is none. */
  nextLevel(): void {
    if (levelController().nextLevel()) return;
    this.closeLevelGame(selectionScreen());
    this.tip(LAST);
  }

  /** Leaves the level for another screen. */
  closeLevelGame(next: string): void {
    G.viewMsg.dropAwaited();
    this.closeLevelView();
    if (!this.isFromCards || next === viewName.levelTypeSelect) this.hideView(undefined, next);
    else this.hideView(undefined, ...cardScreen());
  }
}
register({ levelGame });

/** It makes room by itself. */
const isGuide = ({ viewType: layer }: UIView): boolean => layer === viewType.guide;
