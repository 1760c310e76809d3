/**
 * The level controller: turns the player's choice of a mode or a level into an open level. It sits on the canvas of
 * the Main scene beside the screen manager; everyone reaches it as `G.viewMsg.levelCtrl`.
 */
import {
  Event_key,
  G,
  G_Playinfo,
  G_Res,
  GameData,
  type LevelCtrl,
  type LevelRow,
  log,
  property,
  viewType,
} from '#core';
import { Component, Prefab, register, type TouchWatcher, touches, turn, waitFor } from '#engine';
import { GameLogic } from '#services';
import { BundleCache } from './bundle-cache.ts';
import { sendGameReport } from './game-report.ts';
import { expectLevel, expectRow, stopExpecting } from './level-ahead.ts';
import { bundlesOf, fetchLevel, isOpenAtOnce, loadRowFiles } from './level-files.ts';
import {
  farthestLevel,
  isUnlocked,
  levelIds,
  levelRow,
  nextInMode,
  type PuzzleRow,
  puzzleProgress,
  puzzleRow,
  puzzleToPlay,
  setPuzzleProgress,
  unlock,
} from './level-lists.ts';
import { cardScreen, hostedGames, isPuzzleMode, mode, type PuzzleMode, picksFromCards } from './modes.ts';
import { requestOwnRank, requestRanks, type ServerRank } from './ranks.ts';
import { hasStamina, payStamina, refillScreen, returnStamina } from './stamina.ts';

export const LOAD_FAILED = '喔唷~加载失败，请重试';

/** Position of the interstitials that come while a level is played. */
const inLevels = { other: 4, levelScreen: 3 } as const;

/** A player who sees nothing on any of these is lost. */
const mainLayers = [viewType.below, viewType.mbelow, viewType.middle, viewType.mabove];

/** What a level opens from. */
export type OpenableRow = LevelRow | PuzzleRow | { id: number };

/** Enters a scene of the hidden-object mode; false when it does not load. */
type EnterScene = (id: number) => Promise<boolean>;

export class levelCtrl extends Component implements LevelCtrl, TouchWatcher {
  /** Set by the hidden-object mode when it is there. */
  static enterScene: EnterScene = async () => false;

  private readonly bundles = new BundleCache();
  private isOpening = false;

  // ---- one thing at a time

  override onLoad(): void {
    touches.watch(this);
  }

  override onDestroy(): void {
    touches.unwatch(this);
  }

  /** From the tap that opens a level until it is there, no other finger chooses anything. */
  get swallows(): boolean {
    return this.isOpening;
  }
  onTouch(): void {}

  // ---- choosing a mode

  /** False when the mode is closed, or a level opens already. `lastView` is the screen to which its level list leads back. */
  selectGameType(type: number, lastView: string | null = null): boolean {
    if (this.isOpening) return false;
    if (type === mode.newLevels) {
      GameData.curLevelType = type;
      G.viewMsg.showView('levelMgr', { lastView });
      return true;
    }
    const row = G.configData.get('ConfigLevelType')[type - 1];
    if (!row?.isOpen) return this.refuseMode('敬请期待');
    if (!G_Playinfo.getLevelTypeUnlock(row.id)) return this.refuseMode(`累计完成${row.unlockNum}关后解锁新玩法`);
    GameData.curLevelType = row.id;
    void this.enterMode(row.id, lastView);
    return true;
  }

  private refuseMode(reason: string): false {
    void G.audio.playEffect('lockLevel', 'game');
    G.viewMsg.toast(reason);
    return false;
  }

  private async enterMode(type: number, lastView: string | null): Promise<void> {
    if (type === mode.difference) return this.selectDiffType();
    if (type === mode.waterSort) return this.selectWaterSortType();
    if (picksFromCards(type)) return this.enterCards();
    if (GameData.constInfo.skipChooseLevel === '1') return this.enterFinallyUnLockLevel(type);
    G.viewMsg.showView('levelMgr', { lastView });
  }

  private async enterCards(): Promise<void> {
    // A later version of the game, or one on another device, may lack it.
    const picked = G_Playinfo.getOneOutThreeSelectId(GameData.curLevelType);
    if (levelIds().includes(picked)) return this.showLevelById(picked);
    await G.viewMsg.showForSure(...cardScreen());
  }

  /** While the player looks at a list of the mode, or at the home screen that leads there. */
  preloadSoonEnterLevel(type: number): void {
    void expectLevel(type);
  }

  // ---- puzzles: entering them is free

  selectDiffType(): Promise<void> {
    return this.enterPuzzles(mode.difference, () => {
      const hints = Number(GameData.constInfo.initTipDifference);
      G_Playinfo.setData(property.curDiff_tip, hints);
      G_Playinfo.save(property.curDiff_tip);
    });
  }

  selectWaterSortType(): Promise<void> {
    return this.enterPuzzles(mode.waterSort, () => {
      const { initBack = 0, initPipe = 0 } = G.configData.get('waterLevel').info ?? {};
      G_Playinfo.setData(property.cur_back, initBack);
      G_Playinfo.setData(property.cur_pipe, initPipe);
      G_Playinfo.save(property.cur_back, property.cur_pipe);
    });
  }

  private enterPuzzles(type: PuzzleMode, giveFirstTools: () => void): Promise<void> {
    return this.openOnce(async () => {
      const index = puzzleToPlay(type);
      const row = puzzleRow(type, index)!;
      if (!(await this.openLevelScreen(row))) return;
      if (!puzzleProgress(type)?.curLevelIndex) {
        giveFirstTools();
        setPuzzleProgress(type, index);
      }
      GameData.curLevelIndex = index;
      this.announce(row);
    });
  }

  // ---- opening a level

  /** One at a time: a second call while a level still opens does nothing, and costs nothing. */
  private async openOnce(open: () => Promise<void>): Promise<void> {
    if (this.isOpening) return;
    this.isOpening = true;
    touches.cancelAll();
    try {
      await open();
    } finally {
      this.isOpening = false;
    }
    if (!mainLayers.some(layer => G.viewMsg.shownOn(layer).length)) await G.viewMsg.showForSure('home');
  }

  /** `index` is the level's place in its list, from 1. */
  showLevel(row: OpenableRow, index: number): Promise<void> {
    return this.openOnce(async () => {
      if (this.lacksStamina()) return;
      payStamina();
      const type = GameData.curLevelType;
      if (type === mode.hiddenObject) await this.openScene((row as LevelRow).id);
      else if (hostedGames[type]) await this.openHostedGame(hostedGames[type]);
      else {
        await this.openInLevelScreen(row as LevelRow, index);
        this.restartInterstitials(GameLogic.ndcp, inLevels.levelScreen);
      }
    });
  }

  /** Then more is offered. Whoever is about to watch a video for another level has to know before. */
  lacksStamina(): boolean {
    if (hasStamina()) return false;
    G.viewMsg.toast('体力用完啦');
    G.viewMsg.showView(refillScreen(), undefined, undefined, true);
    return true;
  }

  private async openInLevelScreen(row: LevelRow | PuzzleRow, index: number): Promise<void> {
    if (!(await this.openLevelScreen(row))) return returnStamina();
    if ('id' in row) GameData.curSelectLevelId = row.id;
    GameData.curLevelIndex = index;
    this.announce(row);
    this.addCacheBundleName(...bundlesOf(row));
  }

  /** Another level was chosen: nothing else that is on its way is to come over it. */
  private dropOthers(): void {
    stopExpecting();
    G.viewMsg.dropAwaited();
  }

  private async openLevelScreen(row: { levelId: string }): Promise<boolean> {
    this.dropOthers();
    const isReady = isOpenAtOnce(row);
    // On its way while cover and screen open; the screen waits for it.
    void loadRowFiles(row);
    void G_Res.load('Prefabs_panel/levelGame', Prefab);
    // The cover comes before the screen itself loads.
    if (!isReady) await G.viewMsg.showView('loading');
    const isHere = await waitFor(() => this.showLevelScreen(row)).finally(() => this.hide('loading'));
    if (!isHere) G.viewMsg.toast(LOAD_FAILED);
    return isHere;
  }

  /** The screen's check loads the level. One that is shown already is not asked by the screen manager. */
  private async showLevelScreen(row: { levelId: string }): Promise<boolean> {
    const wasShown = G.viewMsg.getViewIsShowById('levelGame');
    const opened = await G.viewMsg.showView('levelGame', row);
    if (!wasShown) return !!opened;
    return (await G.viewMsg.getViewById('levelGame')?.checkView()) ?? false;
  }

  private announce(config: LevelRow | PuzzleRow): void {
    G.event.emit(Event_key.openLevel, { config, num: GameData.curLevelIndex });
  }

  private async openScene(id: number): Promise<void> {
    this.dropOthers();
    await G.viewMsg.showView('loading');
    void levelCtrl.enterScene(id).then(
      entered => {
        if (!entered) return this.failLoading();
        this.hide('loading', 'levelMgr');
      },
      () => this.failLoading(),
    );
    this.restartInterstitials(GameLogic.tzcp, inLevels.other);
  }

  private async openHostedGame(name: string): Promise<void> {
    this.dropOthers();
    await G.viewMsg.showView('loading');
    const prefab = (await G_Res.loadBundle(name)) && (await G_Res.load(`prefab/${name}`, Prefab, name));
    if (!prefab) log('关卡资源包加载失败');
    if (!prefab || !(await G.viewMsg.showView('levelGameEmpty', { prefab }))) return this.failLoading();
    this.hide('loading');
    this.restartInterstitials(GameLogic.tzcp, inLevels.other);
  }

  private failLoading(): void {
    returnStamina();
    this.hide('loading');
    G.viewMsg.toast(LOAD_FAILED);
  }

  private hide(...ids: string[]): void {
    for (const id of ids) void G.viewMsg.hideView(id);
  }

  /** They come again and again until a list or a result stops them. */
  private restartInterstitials(seconds: number, position: number): void {
    GameLogic.stopInsert();
    GameLogic.startInsert(seconds, position);
  }

  addCacheBundleName(...bundles: string[]): void {
    this.bundles.add(bundles);
  }

  // ---- finding the level to open

  async showLevelById(id: number): Promise<void> {
    await this.showLevel(levelRow(id), levelIds().indexOf(id) + 1);
  }

  /** Where the mode goes on. */
  getFinallyUnLockLevel(type: number): { cfg: LevelRow; finallyIndex: number } {
    const ids = levelIds(type);
    unlock(ids[0]!);
    const id = farthestLevel(type)!;
    return { cfg: levelRow(id), finallyIndex: ids.lastIndexOf(id) };
  }

  async enterFinallyUnLockLevel(type: number): Promise<void> {
    const { cfg, finallyIndex } = this.getFinallyUnLockLevel(type);
    await this.showLevel(cfg, finallyIndex + 1);
  }

  /** Id of the next level, or number of the next puzzle; -1 when there is none. */
  getNextLevelId(): number {
    return nextInMode();
  }

  /** Nobody pays for a skip that leads nowhere. */
  canSkip(): boolean {
    return picksFromCards() || nextInMode() !== -1;
  }

  /** False when the player is through with the mode. The level opens after the answer. */
  nextLevel(): boolean {
    const next = nextInMode();
    if (next === -1) return false;
    void this.showLevel(this.rowOf(next), GameData.curLevelIndex + 1);
    return true;
  }

  retryLevel(): void {
    const { curLevelType, curLevelIndex, curSelectLevelId } = GameData;
    void this.showLevel(this.rowOf(isPuzzleMode(curLevelType) ? curLevelIndex : curSelectLevelId), curLevelIndex);
  }

  private rowOf(next: number): LevelRow | PuzzleRow {
    const { curLevelType } = GameData;
    return isPuzzleMode(curLevelType) ? puzzleRow(curLevelType, next)! : levelRow(next);
  }

  /** So that the next level is there when this one is won. */
  async fetchNextLevel(isWanted: () => boolean): Promise<void> {
    const next = nextInMode();
    if (next !== -1) await fetchLevel(bundlesOf(this.rowOf(next)), { turn: turn.later, isWanted });
  }

  /** The player has won, and looks at the result. */
  expectNextLevel(): void {
    const next = nextInMode();
    if (next !== -1) void expectRow(this.rowOf(next));
  }

  // ---- unlocking

  unlockLevel(id: number): void {
    unlock(id);
  }

  unlockNextLevel(): void {
    const next = nextInMode();
    if (next !== -1) unlock(next);
  }

  /** The first locked level of the mode; where that has only puzzles, of the first mode. */
  randomUnlockLevel(): void {
    const ids = levelIds().length ? levelIds() : levelIds(1);
    const id = ids.find(id => !isUnlocked(id));
    if (id === undefined) return;
    log('解锁关卡');
    G.viewMsg.toast(`解锁关卡:${levelRow(id).name}`);
    unlock(id);
  }

  // ---- reports and ranks

  getRank(level: number | string): Promise<ServerRank[] | null> {
    return requestRanks(level);
  }

  getCurrRank(level: number | string): Promise<{ ranking: number } | null> {
    return requestOwnRank(level);
  }

  /** Scores of the sub-games: no service takes them in this build. */
  reportIntegral(_id: string, _value: string): void {}

  gameReport(event: number, name: string, value: string): void {
    sendGameReport(event, name, value);
  }
}
register({ levelCtrl });

export const levelController = (): levelCtrl => G.viewMsg.levelCtrl as levelCtrl;
