/**
 * Puts one level after another on the stage, as the level controller announces them, and runs what is around it: clock,
 * hints and found things.
 */
import { Event_key, G, G_Playinfo, GameData, property } from '#core';
import { cloneNode, type Node, type Point, Prefab, touches } from '#engine';
import {
  bundlesOf,
  fetchRest,
  isPuzzleMode,
  type levelBase,
  levelController,
  levelProgress,
  loadRowFiles,
  mode,
  type OpenRow,
  picksFromCards,
  reported,
  type SlotResult,
  toastScreen,
} from '#game';
import { PopupManager, ReportManager } from '#libs';
import { GameLogic } from '#services';
import { staminaBar } from '../stamina/vit.ts';
import { ClockDisplay } from './clock-display.ts';
import { Combo } from './combo.ts';
import { Countdown } from './countdown.ts';
import { DifferencePips } from './difference-pips.ts';
import { DoubleTaps } from './double-taps.ts';
import { FoundStrip } from './found-strip.ts';
import { HintButton } from './hint-button.ts';
import { showHintButton } from './hints.ts';
import { LevelNodes } from './level-nodes.ts';
import { trackedName, trackWatched, type VideoName, videos } from './rewarded-videos.ts';
import { Stage } from './stage.ts';
import { TitleBanner } from './title-banner.ts';
import { TouchMarks } from './touch-marks.ts';
import { WaterTools } from './water-tools.ts';

const OPENED = 1;
const PASSED = 2;

export abstract class LevelPlay extends LevelNodes {
  protected row: OpenRow = { levelId: '', title: '' };
  private step = 1;
  private hintLevel = 1;
  protected isFromCards = false;

  /** Won or lost: the first of the two counts. */
  protected isOver = false;
  /** Before that, when an ending goes on for a while. */
  isWinKept = false;
  get isDecided(): boolean {
    return this.isOver || this.isWinKept;
  }
  private isWatching = false;
  /** Popups that were asked for and are not here yet. */
  private awaitedPopups = 0;
  /** What the level was told last. */
  private isLevelPaused = false;

  /** Counts the levels that were opened, so that a late step knows whether its own is still the open one. */
  private openings = 0;

  private readonly countdown = new Countdown();
  protected stage!: Stage;
  private clock!: ClockDisplay;
  private banner!: TitleBanner;
  protected hintButton!: HintButton;
  private strip!: FoundStrip;
  private combo!: Combo;
  private pips!: DifferencePips;
  private marks!: TouchMarks;
  protected waterTools!: WaterTools;
  private readonly doubleTaps = new DoubleTaps(() => this.level);

  get level(): levelBase | null {
    return this.stage.level;
  }

  abstract gameLose(delay?: number): void;

  // ---- the screen itself

  override initOne(): void {
    this.stage = new Stage(this);
    this.clock = new ClockDisplay(this, this.countdown);
    this.banner = new TitleBanner(this.node_tip, this.lab_tip);
    this.hintButton = new HintButton(this, this);
    this.strip = new FoundStrip(this);
    this.combo = new Combo(this.ani_twice, this.lab_twice);
    this.pips = new DifferencePips(this);
    this.marks = new TouchMarks(this);
    this.waterTools = new WaterTools(this, this);
    const templates = [this.node_err_time, this.node_hit, this.node_miss, this.node_pen, this.node_tip_effect];
    for (const template of templates) template.active = false;
  }

  override init(): void {
    G.event.on(Event_key.openLevel, this.openLevel, this);
    G.event.on(Event_key.update_tip, this.updateTipShow, this);
    G.event.on(Event_key.user_operation, this.onOperation, this);
    touches.watch(this.doubleTaps);
    ReportManager.instance.reportEvent('lastScene', 'game');
  }

  override onHide(): void {
    G.event.off(Event_key.openLevel, this.openLevel, this);
    G.event.off(Event_key.update_tip, this.updateTipShow, this);
    G.event.off(Event_key.user_operation, this.onOperation, this);
    touches.unwatch(this.doubleTaps);
    G.audio.playMusic('bgm', 'game');
    G.audio.stopAllEffect();
    G.viewMsg.setPlayEffect(true);
  }

  // ---- opening a level

  /** The screen shows only with a level that could be loaded. */
  override async checkView(): Promise<boolean> {
    this.log('加载关卡');
    // A warning that came later could be covered by what the player has opened meanwhile.
    const warning = (this.data as OpenRow).terror ? G.viewMsg.loadView('levelHorrorHint') : null;
    const [isHere] = await Promise.all([loadRowFiles(this.data), warning]);
    if (isHere) this.closeLevelView();
    return isHere;
  }

  private async openLevel({ config, num }: { config: OpenRow; num: number }): Promise<void> {
    staminaBar()?.hide();
    this.closeLevelView();
    const opening = this.openings;
    GameData.curLevelIndex = num;
    this.row = config;
    this.resetAround(num);
    const prefab = await this.findPrefab();
    if (!prefab || opening !== this.openings) return;

    G.viewMsg.setPlayEffect(false);
    G.audio.stopAllEffect();
    // Each level plays its own.
    G.audio.stopMusic();
    void G.audio.playEffect('levelClick', 'game');
    this.reportEntered();
    const start = () => opening === this.openings && this.startLevel(prefab);
    if (config.terror) void G.viewMsg.showForSure('levelHorrorHint', { callback: start });
    else start();
  }

  private findPrefab(): Promise<Prefab | null> {
    const { levelId } = this.row;
    return G.res.load(`prefab/${levelId}`, Prefab, levelId);
  }

  private resetAround(num: number): void {
    const { time = 0, viewType, videoTip, info, id } = this.row;
    this.isOver = false;
    this.isWinKept = false;
    this.isLevelPaused = false;
    this.countdown.reset(Number(time));
    this.stage.chooseLayout(viewType);
    this.banner.hide();
    this.strip.clear();
    this.combo.reset();
    if (GameData.curLevelType === mode.difference) this.pips.reset(this.differences);
    if (GameData.curLevelType === mode.waterSort) this.waterTools.reset();
    this.showLevelNumber(num);
    this.setLevelStep(1);
    this.hintButton.open(videoTip !== '' && GameData.curLevelType !== mode.waterSort);
    this.btn_info.active = !!info;
    this.clock.open();
    if (id !== undefined) this.playSet(property.curr_level, id);
  }

  private get differences(): number {
    return (this.row as { levelWinPoint?: number }).levelWinPoint ?? 0;
  }

  private showLevelNumber(num: number): void {
    const { curLevelType } = GameData;
    this.isFromCards = picksFromCards();
    if (this.isFromCards) G_Playinfo.changeOneOutThreeSelectId(curLevelType, this.row.id!);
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
    const isPassed = id !== undefined && levelProgress(id).finish;
    G_Playinfo.changge12LevelState(curLevelIndex, curLevelType, isPassed ? PASSED : OPENED, true);
  }

  private startLevel(prefab: Prefab): void {
    ReportManager.instance.reportEvent('lastUI', 'levelGame', true);
    this.banner.unroll(this.row.title);
    const level = this.stage.open(prefab, bundlesOf(this.row));
    this.settle(level.settlingSeconds);
    this.startTime();
    G.event.emit(Event_key.levelGuide, level);
    void this.fetchWhatFollows();
  }

  private async fetchWhatFollows(): Promise<void> {
    const opening = this.openings;
    const isOpen = () => opening === this.openings;
    await fetchRest(bundlesOf(this.row), isOpen);
    if (isOpen() && GameData.curLevelType !== mode.waterSort) await levelController().fetchNextLevel(isOpen);
  }

  getConfig(): OpenRow {
    return this.row;
  }

  // ---- the clock

  /** It runs only while there is something that the player can do. */
  override update(seconds: number): void {
    if (!this.level) return;
    this.stage.offerZoom();
    this.tellLevel();
    const isHeld = this.isTimePaused() || this.isTimeDone || GameLogic.isInterrupted;
    if (isHeld || !this.isPlayable || this.countdown.left <= 0) return this.hintButton.hideHand();
    if (!this.level.isShowingHow && !this.isWinKept) this.hintButton.pass(seconds, this.level.lastStep());
    const isNewSecond = this.countdown.pass(seconds);
    this.clock.showShare();
    this.level.timeUpDate(this.countdown.left);
    if (isNewSecond) this.updateClock();
  }

  private updateClock(): void {
    this.clock.showSeconds();
    if (this.countdown.seconds <= 0) void this.timeOut();
  }

  private async timeOut(): Promise<void> {
    if (this.isTimeDone || !this.level?.timeOver()) return;
    const opening = this.openings;
    const isOffered = await this.opens('levelTime');
    if (opening !== this.openings) return;
    // The level may have ended while the popup was on its way.
    if (this.isDecided) this.offerNoTime();
    else if (!isOffered) this.gameLose();
  }

  /** More of it is of no more use. */
  protected offerNoTime(): void {
    this.hideView('levelTime');
  }

  startTime(): void {
    if (this.countdown.start() && this.countdown.exists) this.tip('开始计时咯！');
  }

  /** These two are the level's own: what it has stopped, no popup starts again. */
  pauseTime(): void {
    this.countdown.hold();
    this.tellLevel();
  }

  recoverTime(): void {
    this.countdown.release();
    this.tellLevel();
  }

  isTimePaused(): boolean {
    return this.countdown.isPaused || this.isOver || this.isWatching || this.isCovered;
  }

  private get isCovered(): boolean {
    return this.awaitedPopups > 0 || !!PopupManager.instance.getCurrentName() || G.viewMsg.screensOverGame().length > 0;
  }

  /** Nothing depends on it any more. */
  private get isTimeDone(): boolean {
    return this.isOver || (this.isWinKept && !this.level?.endsWithTime);
  }

  /** Not while the level plays a scene, and not once everything is found. */
  private get isPlayable(): boolean {
    const isAllFound = this.strip.size > 0 && this.strip.isFull;
    return !this.node.swallowsTouches && this.level?.isInputClosed === false && !isAllFound;
  }

  protected tellLevel(): void {
    const isPaused = this.isTimePaused();
    if (isPaused === this.isLevelPaused) return;
    this.isLevelPaused = isPaused;
    if (isPaused) this.level?.passTimeEnvet();
    else this.level?.recoverTimeEvent();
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
    if (!this.isPlayable) return;
    this.marks.miss(place);
    if (this.isTimeDone || this.isTimePaused() || !this.countdown.exists) return;
    const taken = this.countdown.take(this.row.subTime ?? 0);
    if (!taken) return;
    this.marks.cost(place, taken);
    G.audio.playVibrate();
    this.updateClock();
  }

  /** At once, whatever is left of it. */
  protected endTime(): void {
    if (!this.isDecided && this.countdown.take(this.countdown.left)) this.updateClock();
  }

  /** The clock stands still from now on, also while the popup is still on its way. */
  async openOverClock(id: string): Promise<void> {
    this.awaitedPopups += 1;
    try {
      await this.opens(id);
    } finally {
      this.awaitedPopups -= 1;
    }
  }

  /** Whether the popup is there or on its way. */
  private async opens(id: string): Promise<boolean> {
    const opening = this.showView(id);
    return !opening || (await opening) || !!G.viewMsg.getViewIsShowById(id);
  }

  // ---- hints

  zoomOut(): void {
    this.stage.zoomOut();
  }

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
    this.step = step;
    this.hintLevel = this.storedHintLevel();
    this.updateTipShow();
  }

  private storedHintLevel(): number {
    const { id } = this.row;
    return (id !== undefined && levelProgress(id)[this.step]) || 1;
  }

  getTipLv(): number {
    return this.hintLevel;
  }
  setTipLv(level: number): void {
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
    if (this.isOver || this.checkOver()) return;
    this.twiceAni();
    void this.strip.take(fault, picture, this.row).then(then);
  }

  setBottomFaultNode(id: number, slot: SlotResult, picture?: string): void {
    void this.strip.fill(id, slot, this.row, picture);
  }

  checkOver(): boolean {
    return this.strip.isFull;
  }

  showHit(place: Point): void {
    this.marks.hit(place);
  }

  showMiss(place: Point): void {
    this.marks.miss(place);
  }

  addProgress(place: Point, count: number): void {
    this.twiceAni();
    void this.pips.light(place, count);
  }

  twiceAni(): void {
    this.combo.hit();
  }

  showStuck(isStuck: boolean): void {
    this.waterTools.showStuck(isStuck);
  }

  // ---- videos

  override btn_click(): void {
    void G.audio.playEffect('defaultClick', 'game');
  }

  /** What follows runs only when the video was watched. The clock stands still meanwhile. */
  async watch(video: VideoName): Promise<void> {
    const { placement, name, reportName } = videos[video];
    const { levelId, id = GameData.curLevelIndex } = this.row;
    this.isWatching = true;
    const goOn = () => {
      this.isWatching = false;
    };
    await this.playVideo(placement, { levelId, id, name, reportName }, goOn);
    goOn();
    G_Playinfo.add12LevelVideoCount(GameData.curLevelIndex, GameData.curLevelType);
    trackWatched(video, this.row, (event, data) => this.justTrack(event, data));
  }

  // ---- closing

  /** Takes the level off the stage; nothing that it began goes on. */
  closeLevelView(): void {
    this.openings += 1;
    this.unscheduleAll();
    this.stage.clear();
    G.viewMsg.closeOverGame();
    toastScreen()?.clearWords();
  }
}
