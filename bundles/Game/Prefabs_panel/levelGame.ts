/**
 * The level screen. It stays open from level to level: the level controller announces each one, the screen puts it on
 * its stage and runs what is around it: clock, hints, found things, buttons, and the end.
 */
import { Event_key, G, G_Playinfo, GameData, type LevelSetting, property, UIView, View_key, viewType } from '#core';
import {
  Animation,
  cloneNode,
  type Label,
  type Node,
  type Point,
  Prefab,
  register,
  ScrollView,
  type Sprite,
} from '#engine';
import {
  isNewToCards,
  isPuzzleMode,
  type LevelScreen,
  LOAD_FAILED,
  type levelBase,
  levelController,
  levelProgress,
  loadLevelFiles,
  mode,
  type OpenRow,
  picksFromCards,
  preloadDifference,
  reported,
  resultSettings,
  type SlotResult,
  selectionScreen,
  setPuzzleProgress,
  staminaBar,
} from '#game';
import { ReportManager } from '#libs';
import { ClockDisplay } from '../level-screen/clock-display.ts';
import { Combo } from '../level-screen/combo.ts';
import { Countdown } from '../level-screen/countdown.ts';
import { DifferencePips } from '../level-screen/difference-pips.ts';
import { FoundStrip } from '../level-screen/found-strip.ts';
import { HintButton } from '../level-screen/hint-button.ts';
import { showHintButton, useHint } from '../level-screen/hints.ts';
import { showPenalty } from '../level-screen/penalty-mark.ts';
import { noticeNewModes, recordWin } from '../level-screen/record-win.ts';
import { trackedName, trackWatched, type VideoName, videos } from '../level-screen/rewarded-videos.ts';
import { Stage } from '../level-screen/stage.ts';
import { TitleBanner } from '../level-screen/title-banner.ts';
import { WaterTools } from '../level-screen/water-tools.ts';

/** Popups during which the clock stands still. */
const clockPopups = ['levelHint', 'levelInfo', 'levelTip'];

/**
 * States handed to the play record when a level is entered: 2 if its progress says finished,
 * otherwise 1.
 */
const OPENED = 1;
const PASSED = 2;

/**
 * A level passes through here in a fixed order: checkView() loads the files before the screen
 * shows, the openLevel event resets everything and loads the prefab, startLevel() puts it on the
 * stage and starts the clock, and gameWin() or gameLose() ends it. The parts made in initOne()
 * live as long as the screen and are reset for each level.
 */
export class levelGame extends UIView<Pick<LevelSetting, 'levelId'>> implements LevelScreen {
  override viewType = viewType.mbelow;

  // The stage
  node_level!: Node;
  node_fault_level!: Node;
  node_full_level!: Node;
  node_progress_level!: Node;
  node_help_level!: Node;
  node_difference_level!: Node;
  node_watersort_level!: Node;
  btn_scale!: Node;

  // Above every level
  lab_level_num!: Label;
  node_tip!: Node;
  lab_tip!: Label;
  node_time!: Node;
  lab_time!: Label;
  img_time_a_1!: Sprite;
  node_time_red!: Node;
  lab_time_red!: Label;
  img_time_b_1!: Sprite;
  btn_ts!: Node;
  node_ts_small!: Node;
  lab_ts_num!: Label;
  node_tip_ico_video!: Node;
  node_shou!: Node;
  btn_time!: Node;
  btn_info!: Node;

  // Found faults
  scroll_view!: ScrollView;
  node_group!: Node;
  node_cell!: Node;
  img_icon!: Sprite;
  node_ani!: Node;
  lab_found!: Label;
  ani_twice!: Animation;
  lab_twice!: Label;

  // Puzzles
  node_progress!: Node;
  node_item!: Node;
  node_starParticle!: Node;
  btn_back!: Node;
  lab_back_num!: Label;
  btn_back_video_icon!: Node;
  btn_pipe!: Node;
  lab_pipe_num!: Label;
  btn_pipe_video_icon!: Node;

  // Templates
  node_err_time!: Node;
  node_pen!: Node;
  node_tip_effect!: Node;

  /**
   * Holds blanks until the first openLevel event, then the row of the level being opened or
   * played.
   */
  private row: OpenRow = { levelId: '', title: '' };
  private step = 1;
  private hintLevel = 1;
  /**
   * Fixed when the level is opened, so that winning, skipping and leaving all treat it the way it
   * was entered.
   */
  private isFromCards = false;

  /** Won or lost: the first of the two counts. */
  private isOver = false;
  private isWatching = false;

  /** Counts the levels that were opened, so that a late step knows whether its own is still the open one. */
  private openings = 0;

  private readonly countdown = new Countdown();
  private stage!: Stage;
  private clock!: ClockDisplay;
  private banner!: TitleBanner;
  private hintButton!: HintButton;
  private strip!: FoundStrip;
  private combo!: Combo;
  private pips!: DifferencePips;
  private waterTools!: WaterTools;

  get level(): levelBase | null {
    return this.stage.level;
  }

  // ---- the screen itself

  override setNodeHeadName(): string[] {
    // These two name heads go with setNatureType(): scroll_view is given its ScrollView and
    // ani_twice its Animation instead of the plain node.
    return ['scroll', 'ani'];
  }

  override setNatureType(head: string, node: Node): unknown {
    if (head === 'scroll') return node.getComponent(ScrollView);
    return head === 'ani' ? node.getComponent(Animation) : null;
  }

  override initOne(): void {
    this.stage = new Stage(this);
    this.clock = new ClockDisplay(this, this.countdown);
    this.banner = new TitleBanner(this.node_tip, this.lab_tip);
    this.hintButton = new HintButton(this, this);
    this.strip = new FoundStrip(this);
    this.combo = new Combo(this.ani_twice, this.lab_twice);
    this.pips = new DifferencePips(this);
    this.waterTools = new WaterTools(this, this);
    // The templates themselves stay hidden; getTipEffect() and getPen() hand out clones.
    for (const template of [this.node_err_time, this.node_pen, this.node_tip_effect]) template.active = false;
  }

  override init(): void {
    // Each level plays its own.
    G.audio.stopMusic();
    G.event.on(Event_key.openLevel, this.openLevel, this);
    G.event.on(Event_key.update_tip, this.updateTipShow, this);
    G.event.on(Event_key.user_operation, this.onOperation, this);
    G.event.on(View_key.hide, this.onPopupHidden, this);
    ReportManager.instance.reportEvent('lastScene', 'game');
  }

  override onHide(): void {
    G.event.off(Event_key.openLevel, this.openLevel, this);
    G.event.off(Event_key.update_tip, this.updateTipShow, this);
    G.event.off(Event_key.user_operation, this.onOperation, this);
    G.event.off(View_key.hide, this.onPopupHidden, this);
    void G.audio.playMusic('bgm', 'game');
    G.audio.stopAllEffect();
    // openLevel() switches this off for the time of play, so it has to be switched on again when
    // the screen goes.
    G.viewMsg.setPlayEffect(true);
  }

  /** No button answers while a video is on its way. */
  override btn_click(): boolean {
    if (this.isWatching) return false;
    void G.audio.playEffect('defaultClick', 'game');
    return true;
  }

  // ---- opening a level

  /** The screen shows only with a level that could be loaded. */
  override async checkView(): Promise<boolean> {
    this.log('加载关卡');
    // The old level is cleared only once the new files are here. If loading fails, the stage is
    // left alone, the player gets a message, and false keeps the screen from showing.
    const isHere = await loadLevelFiles(this.data.levelId);
    if (isHere) this.closeLevelView();
    else this.tip(LOAD_FAILED);
    return isHere;
  }

  private async openLevel({ config, num }: { config: OpenRow; num: number }): Promise<void> {
    // Remembers which opening this is. If opening 3 is still loading when opening 4 is announced,
    // openings is 4, and the checks below make the third stop without touching the newer level.
    const opening = ++this.openings;
    staminaBar()?.hide();
    this.closeLevelView();
    GameData.curLevelIndex = num;
    // Set before resetAround() and findPrefab(), since both read the level from row.
    this.row = config;
    this.resetAround(num);
    // A puzzle's pictures are known only now; everything else is here.
    const prefab = (await loadLevelFiles(config.levelId)) && (await this.findPrefab());
    if (!prefab || opening !== this.openings) return;

    G.viewMsg.setPlayEffect(false);
    G.audio.stopAllEffect();
    void G.audio.playEffect('levelClick', 'game');
    this.reportEntered();
    // May run much later, from the warning popup, so it checks the opening once more before it
    // starts anything.
    const start = () => opening === this.openings && this.startLevel(prefab);
    // A level marked terror is started by the warning's callback. If the warning does not show, or
    // the level needs none, the level starts straight away.
    const isWarned = config.terror && (await this.showView('levelHorrorHint', { callback: start }));
    if (!isWarned) start();
  }

  private findPrefab(): Promise<Prefab | null> {
    const { levelId } = this.row;
    return G.res.load(`prefab/${levelId}`, Prefab, levelId);
  }

  private resetAround(num: number): void {
    const { time = 0, viewType, videoTip, info, id } = this.row;
    this.isOver = false;
    this.countdown.reset(Number(time));
    this.stage.chooseLayout(viewType);
    this.banner.hide();
    this.strip.clear();
    this.combo.reset();
    if (GameData.curLevelType === mode.difference) this.pips.reset(this.differences);
    if (GameData.curLevelType === mode.waterSort) this.waterTools.reset();
    this.showLevelNumber(num);
    // Also brings back the hint level stored for step 1 of this row.
    this.setLevelStep(1);
    this.hintButton.open(videoTip !== '' && GameData.curLevelType !== mode.waterSort);
    this.btn_time.active = false;
    this.btn_info.active = !!info;
    this.clock.open();
    if (id !== undefined) this.playSet(property.curr_level, id);
  }

  private get differences(): number {
    // The row type does not declare this field, hence the cast; a row without it counts 0
    // differences.
    return (this.row as { levelWinPoint?: number }).levelWinPoint ?? 0;
  }

  private showLevelNumber(num: number): void {
    const { curLevelType } = GameData;
    this.isFromCards = picksFromCards();
    if (this.isFromCards) G_Playinfo.changeOneOutThreeSelectId(curLevelType, this.row.id!);
    // A level picked from cards is numbered by how many were passed in this mode: after 7 passed
    // it is the 8th, whatever num says.
    this.lab_level_num.text = `第${this.isFromCards ? G_Playinfo.passLevelCount(curLevelType) + 1 : num}关`;
  }

  private reportEntered(): void {
    const { id } = this.row;
    const { curLevelIndex, curLevelType } = GameData;
    this.justTrack(`进入${trackedName(this.row)}`);
    if (!isPuzzleMode(curLevelType)) {
      this.justTrack('进入关卡_新');
      levelController().gameReport(...reported.entered, String(id));
    }
    // A row without an id has no progress to look up and is recorded as opened.
    const isPassed = id !== undefined && levelProgress(id).finish;
    G_Playinfo.changge12LevelState(curLevelIndex, curLevelType, isPassed ? PASSED : OPENED, true);
  }

  private startLevel(prefab: Prefab): void {
    ReportManager.instance.reportEvent('lastUI', 'levelGame', true);
    this.banner.unroll(this.row.title);
    const level = this.stage.open(prefab);
    // Comes after the stage has its level, because update() does nothing while there is none.
    this.startTime();
    G.event.emit(Event_key.levelGuide, level);
    if (GameData.curLevelType === mode.difference) preloadDifference(GameData.curLevelIndex + 1);
    else if (GameData.curLevelType !== mode.waterSort) levelController().loadNextBundle();
  }

  getConfig(): OpenRow {
    return this.row;
  }

  // ---- the clock

  override update(seconds: number): void {
    // While the clock is not running, the hint button's own timing stands still as well.
    if (!this.level || !this.countdown.isRunning) return;
    this.hintButton.pass(seconds);
    const isNewSecond = this.countdown.pass(seconds);
    // The share and the level are brought up to date on every frame; the seconds, and with them
    // the check for time out, only when a new second begins.
    this.clock.showShare();
    this.level.timeUpDate(this.countdown.left);
    if (isNewSecond) this.updateClock();
  }

  private updateClock(): void {
    this.clock.showSeconds();
    if (this.countdown.seconds <= 0) void this.timeOut();
  }

  private async timeOut(): Promise<void> {
    // The level has a say: if its timeOver() returns false, neither the popup nor the loss
    // follows.
    if (this.isOver || !this.level?.timeOver()) return;
    // With the popup open, the loss is not decided here; the level is lost at once only when the
    // popup cannot be opened.
    if (!(await this.opens('levelTime'))) this.gameLose();
  }

  startTime(): void {
    if (this.countdown.start() && this.countdown.exists) this.tip('开始计时咯！');
  }

  pauseTime(): void {
    // The level is told only when hold() reports a change, and likewise with release() in
    // recoverTime().
    if (this.countdown.hold()) this.level?.passTimeEnvet();
  }

  recoverTime(): void {
    // Once the level is over the clock stays still, even if a popup closes or a video ends
    // afterwards.
    if (!this.isOver && this.countdown.release()) this.level?.recoverTimeEvent();
  }

  isTimePaused(): boolean {
    return this.countdown.isPaused;
  }

  getTimeRange(): number {
    return this.countdown.share;
  }

  getAddTime(): number {
    return this.row.addTime ?? 0;
  }

  addTime(): void {
    this.tip(`加时成功，+${this.getAddTime()}s`);
    this.countdown.add(this.getAddTime());
  }

  subTime(place: Point): void {
    if (this.isOver || !this.countdown.exists) return;
    // What take() returns, and not the row's subTime, is shown as the penalty. If nothing was
    // taken there is no mark and no vibration.
    const taken = this.countdown.take(this.row.subTime ?? 0);
    if (!taken) return;
    showPenalty(this.node_err_time, place, taken);
    G.audio.playVibrate();
    // Redraws at once instead of waiting for the next second, so a penalty that uses up the time
    // leads to timeOut() immediately.
    this.updateClock();
  }

  /** The clock stands still until the popup has closed, whatever the player did there. */
  async openOverClock(id: string): Promise<void> {
    this.pauseTime();
    // A popup that never opened sends no hide event, so the clock is released here; otherwise
    // onPopupHidden() does it.
    if (!(await this.opens(id))) this.recoverTime();
  }

  /** Whether the popup is there or on its way. */
  private async opens(id: string): Promise<boolean> {
    const opening = this.showView(id);
    // No promise from showView() counts as on its way. If the promise gives false, the popup may
    // still be showing already, so that is asked last.
    return !opening || (await opening) || !!G.viewMsg.getViewIsShowById(id);
  }

  private onPopupHidden(id: string): void {
    // Only popups in clockPopups restart the clock from here; levelTime is not among them.
    if (clockPopups.includes(id)) this.recoverTime();
  }

  // ---- hints

  private onOperation(): void {
    this.hintButton.touched();
  }

  private updateTipShow(): void {
    showHintButton(this.hintButton, this);
  }

  getLevelStep(): number {
    return this.step;
  }

  setLevelStep(step: number): void {
    // The step goes first because the stored hint level is looked up by it, and the button is
    // refreshed last because it can then read both.
    this.step = step;
    this.hintLevel = this.storedHintLevel();
    this.updateTipShow();
  }

  private storedHintLevel(): number {
    const { id } = this.row;
    // No id, no entry or a stored 0 all give level 1; a stored 2 gives 2.
    return (id !== undefined && levelProgress(id)[this.step]) || 1;
  }

  getTipLv(): number {
    return this.hintLevel;
  }
  setTipLv(level: number): void {
    // Changes the value for this screen only; it neither saves it nor refreshes the button.
    this.hintLevel = level;
  }

  /** Another text on the banner. */
  froceRefreshTip(text: string): void {
    this.banner.replace(text);
  }

  getTipEffect(): Node {
    return cloneNode(this.node_tip_effect);
  }
  getPen(): Node {
    return cloneNode(this.node_pen);
  }

  // ---- found things

  initFault(slots: number): void {
    this.strip.reset(slots);
    this.updateTipShow();
  }

  addFault(slots: number): void {
    this.strip.add(slots);
  }

  slotCounts(): { taken: number; all: number } {
    return { taken: this.strip.count, all: this.strip.size };
  }

  faultClick(fault: Node, picture: string, then: (slot: SlotResult) => void): void {
    // A find is dropped when the level is over or the strip has no room left, and then the
    // callback is not called either.
    if (this.isOver || this.checkOver()) return;
    this.twiceAni();
    // The strip chooses the slot, and the caller learns which one through the callback once take()
    // has resolved.
    void this.strip.take(fault, picture, this.row).then(then);
  }

  setBottomFaultNode(id: number, slot: SlotResult, picture?: string): void {
    void this.strip.fill(id, slot, this.row, picture);
  }

  checkOver(): boolean {
    return this.strip.isFull;
  }

  addProgress(place: Point, count: number): void {
    this.twiceAni();
    void this.pips.light(place, count);
  }

  twiceAni(): void {
    this.combo.hit();
  }

  // ---- buttons

  /** What follows runs only when the video was watched. The clock stands still meanwhile. */
  async watch(video: VideoName): Promise<void> {
    const { placement, name, reportName } = videos[video];
    const { levelId, id = GameData.curLevelIndex } = this.row;
    this.isWatching = true;
    this.pauseTime();
    // Given to playVideo() and also called after the await, so that freeing the buttons and the
    // clock does not hang on the await alone. It may run twice; the second run sets the same flag
    // and asks again for the clock's release.
    const goOn = () => {
      this.isWatching = false;
      this.recoverTime();
    };
    await this.playVideo(placement, { levelId, id, name, reportName }, goOn);
    goOn();
    G_Playinfo.add12LevelVideoCount(GameData.curLevelIndex, GameData.curLevelType);
    trackWatched(video, this.row, (event, data) => this.justTrack(event, data));
  }

  async click_btn_ts(): Promise<void> {
    if (!this.isOver) await useHint(this.hintButton, this);
  }

  async click_btn_back(): Promise<void> {
    if (!this.isOver) await this.waterTools.undo();
  }

  async click_btn_pipe(): Promise<void> {
    if (!this.isOver) await this.waterTools.addTube();
  }

  async click_btn_time(): Promise<void> {
    await this.watch('time');
    this.addTime();
  }

  /** Past the level without playing it. */
  async click_btn_next(): Promise<void> {
    // Read before the wait, so that the progress below belongs to the level that was skipped.
    const { curLevelType, curLevelIndex } = GameData;
    await this.watch('skip');
    // A level from the cards has no next one in order, so the player is sent to the levelJump
    // popup and no progress is set here.
    if (this.isFromCards) {
      this.showView('levelJump');
      return;
    }
    // Skipping puzzle level 4 sets the progress to 5.
    if (isPuzzleMode(curLevelType)) setPuzzleProgress(curLevelType, curLevelIndex + 1);
    else levelController().unlockNextLevel();
    this.nextLevel();
  }

  click_btn_scale(): void {
    this.stage.zoom();
  }
  zoomOut(): void {
    this.stage.zoomOut();
  }

  click_btn_reset(): void {
    if (!this.isOver) this.level?.clickReset();
  }

  click_btn_info(): void {
    void this.openOverClock('levelInfo');
  }

  override click_btn_close(): void {
    if (!this.isOver) void this.openOverClock('levelHint');
  }

  click_btn_timeOver(): void {
    void this.timeOut();
  }

  // ---- the end

  gameWin(delay = 1): void {
    // Only the first ending counts: if a loss arrives while a win is waiting out its delay, end()
    // returns false and no second result is scheduled.
    if (this.end()) this.scheduleOnce(() => this.win(), delay);
  }

  gameLose(delay = 0): void {
    if (this.end()) this.scheduleOnce(() => this.lose(), delay);
  }

  /** False when the level has ended already. */
  private end(): boolean {
    // Stops the clock before isOver is set; from then on recoverTime() refuses to start it again.
    this.pauseTime();
    if (this.isOver) return false;
    this.isOver = true;
    return true;
  }

  private win(): void {
    const { id } = this.row;
    this.justTrack(`通过${trackedName(this.row)}`);
    if (!isPuzzleMode(GameData.curLevelType)) {
      this.justTrack('通过关卡_新');
      levelController().gameReport(...reported.passed, String(id));
    }
    // Recording the win is passed in as a callback, so noticeNewModes() controls when it runs. Its
    // result decides below whether unlockTip comes before the result screen.
    const isfinish = noticeNewModes(() => recordWin(id));
    if (this.isFromCards) {
      G_Playinfo.changeOneOutThreeSelectId(GameData.curLevelType, 0);
      this.playSet(property.one_out_three_video, 1);
    }
    G.audio.stopAllEffect();
    // Asks about the cards afresh, after the win was recorded, whereas isFromCards tells how this
    // level was opened. Cards come before the ranking: levelWin3, then levelWin2 if isOpenRank is
    // 1, otherwise levelWin.
    const winName = picksFromCards() ? 'levelWin3' : resultSettings()?.isOpenRank === 1 ? 'levelWin2' : 'levelWin';
    // The notice of new modes hands over to the result by itself.
    if (isfinish) this.showView('unlockTip', { winName, isfinish });
    else this.showView(winName, { isfinish });
  }

  private lose(): void {
    G.audio.stopAllEffect();
    this.showView(resultSettings()?.isOpenRank === 1 ? 'levelLost2' : 'levelLost');
  }

  /** Back to the selection when there is none. */
  nextLevel(): void {
    // When the controller has a next level, this screen stays open and is refilled through
    // openLevel().
    if (levelController().nextLevel()) return;
    for (const popup of ['levelWin', 'levelWin2', 'levelHint', 'levelHorrorHint']) this.hideView(popup);
    this.closeLevelGame(selectionScreen());
  }

  /** Leaves the level for another screen. */
  closeLevelGame(next: string): void {
    this.closeLevelView();
    // Only a level that did not come from the cards goes to the given screen; the others go to
    // levelEnter for a player new to the cards, or back to levelJump.
    if (!this.isFromCards) this.hideView(undefined, next);
    else if (isNewToCards()) this.hideView(undefined, 'levelEnter');
    else this.hideView(undefined, 'levelJump', { isFrist: true });
  }

  closeLevelView(): void {
    // Drops a win or loss that is still waiting out its delay, so that it cannot strike the level
    // opened next.
    this.unscheduleAll();
    this.stage.clear();
  }
}
register({ levelGame });
