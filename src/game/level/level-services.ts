/** What a level can ask for: its row and tables, its pictures and sounds, the clock, and its end. */
import { G, type Tables, View } from '#core';
import {
  AudioClip,
  BlockInput,
  Node,
  type Point,
  type Skeleton,
  type Sprite,
  SpriteFrame,
  type Touch,
  type TouchEvent,
  tween,
  Widget,
} from '#engine';
import { toastScreen } from '../screens/toast-screen.ts';
import { levelScreen, type OpenRow } from './level-screen.ts';

const SHARED_BUNDLE = 'levelcom';

/** Layouts of the level screen by number. */
export const Type_level = {
  node_fault_level: 1,
  node_full_level: 2,
  node_progress_level: 3,
  node_help_level: 4,
} as const;

/** A closing picture that tells something stays so long before the result covers it. */
export const closingSeconds = 2.5;

export abstract class LevelServices extends View {
  private lock: Node | null = null;
  private readonly closers = new Set<object>();

  /** What a level waited for never comes once it is closed: no late step can disturb the next level. */
  protected whileOpen<T>(wanted: Promise<T>): Promise<T> {
    return new Promise((resolve, reject) => {
      wanted.then(
        value => this.isValid && resolve(value),
        error => this.isValid && reject(error),
      );
    });
  }

  // ---- what it is

  /** The name of the level's bundle. */
  getLevelId(): string {
    return this.getLevelGameConfig().levelId;
  }

  getLevelBundleName(): string {
    return this.getLevelGameConfig().levelId;
  }

  getLevelGameConfig(): OpenRow {
    return levelScreen().getConfig();
  }

  getViewType(): number | undefined {
    return Type_level[this.getLevelGameConfig().viewType as keyof typeof Type_level];
  }

  /** The table that levels of its kind share: "ConfigLevelFault" for "level_fault_…". */
  getLevelConfig(): unknown {
    const kind = this.getLevelId().split('_')[1] ?? '';
    return G.configData.get(`ConfigLevel${kind.charAt(0).toUpperCase()}${kind.slice(1)}` as keyof Tables);
  }

  /** A line of the level's texts; the id itself when there is none. */
  getLevelLang(id: string): string {
    return G.configData.getLangConfig(this.getLevelId(), id);
  }

  /** What a fault is worth. */
  getFaultMone(faultId: number): number {
    return Number(this.getLevelGameConfig().pngMoney?.[faultId - 1] ?? faultId);
  }

  // ---- pictures of its bundle

  getLevelSprite(path: string): Promise<SpriteFrame> {
    return this.whileOpen(this.findPicture(path));
  }

  getLevelTexture(path: string): Promise<SpriteFrame> {
    return this.getLevelSprite(path);
  }

  private async findPicture(path: string): Promise<SpriteFrame> {
    const picture = await G.res.load(path, SpriteFrame, this.getLevelId());
    if (picture) return picture;
    const problem = `加载关卡图片失败,关卡id:${this.getLevelId()} path:${path}`;
    this.log(problem);
    throw new Error(problem);
  }

  override setImg(...args: Parameters<View['setImg']>): Promise<Sprite> {
    return this.whileOpen(super.setImg(...args));
  }

  override setSpData(...args: Parameters<View['setSpData']>): Promise<Skeleton> {
    return this.whileOpen(super.setSpData(...args));
  }

  // ---- sounds of its bundle, named without their folder "audio/"

  private get bringsMusic(): boolean {
    return G.res.checkExist('audio/bgm', AudioClip, this.getLevelId());
  }

  /** Music was chosen for it: its bundle brings some, or its row names a shared tune. */
  protected get isSetToMusic(): boolean {
    return this.bringsMusic || !!this.getLevelGameConfig().bgm;
  }

  /** The level's own music, or else a tune of the shared ones. */
  playBGM(): void {
    if (this.bringsMusic) G.audio.playMusic('audio/bgm', this.getLevelId());
    else G.audio.playMusic(`audio/${this.getLevelGameConfig().bgm || 'bgm'}`, SHARED_BUNDLE);
  }

  /**
   * Gives the clip's length in seconds, for bubbles and pauses that last as long: 0 when there is no such clip,
   * no value while effects are switched off.
   */
  async playEffect(name: string, key?: string, loop = false): Promise<number | undefined> {
    if (!name) return 0;
    const flag = this.getLevelId();
    return this.whileOpen(G.audio.playEffect(`audio/${name}`, flag, { key, isLoop: loop, flag }));
  }

  /** By its name, or by the key that it was played under. */
  stopEffect(name: string, key?: string): void {
    if (key || name) G.audio.stopEffect(key || `audio/${name}`);
  }

  /** What plays now; a sound that was asked for just before is still heard. */
  stopAllEffect(): void {
    G.audio.stopEffectByFlag(this.getLevelId());
  }

  /** The same for a level that is left: what still loads is not heard either. */
  protected silenceForGood(): void {
    G.audio.banEffectByFlag(this.getLevelId());
    G.audio.unBanEffectByFlag(this.getLevelId());
  }

  // ---- the clock

  /** It runs from the start of the level: only one that was held back needs this. */
  startTime(): void {
    levelScreen().startTime();
  }

  pauseTime(): void {
    levelScreen().pauseTime();
  }

  recoverTime(): void {
    levelScreen().recoverTime();
  }

  getLevelGameIsPause(): boolean {
    return levelScreen().isTimePaused();
  }

  /** Levels of several steps have a hint for each. */
  setLevelStep(step: number): void {
    levelScreen().setLevelStep(step);
  }

  // ---- the end: the first call of either counts

  /** Nothing is left to do but to see how it ends. Whoever leaves meanwhile has won all the same. */
  keepWin(): void {
    if (this.isValid) levelScreen().keepWin();
  }

  /** The clock stops at once; the result comes after the delay, or `closingSeconds` where the last picture has a joke. */
  gameWin(delay = 1): void {
    if (this.isValid) levelScreen().gameWin(delay);
  }

  /** A win that is kept already stays one. */
  gameLose(delay = 0): void {
    if (!this.isValid) return;
    if (levelScreen().isWinKept) this.gameWin(delay);
    else levelScreen().gameLose(delay);
  }

  // ---- answers to touches; the bases of levels give them for their finds and misses

  /** Gold, and a note that rises with quick finds. */
  showHit(place: Point): void {
    levelScreen().showHit(place);
  }

  /** A little dust, for a touch that was for nothing and costs nothing. */
  showMiss(place: Point): void {
    levelScreen().showMiss(place);
  }

  protected soundWrong(): void {
    void G.audio.playEffect('errorClick', 'game');
  }

  // ---- looks

  /** Keeps all touches from the level, as long as it is on. */
  setLockOS(on: boolean): void {
    if (on) this.closeInput(this);
    else this.openInput(this);
  }

  /** No touch reaches the level until everybody who closed it has opened it again. */
  closeInput(who: object): void {
    this.closers.add(who);
    this.lock ??= this.makeLock();
    this.lock.siblingIndex = -1;
    this.lock.active = true;
  }

  /** True when they had closed it. */
  openInput(who: object): boolean {
    const hadClosed = this.closers.delete(who);
    if (this.lock) this.lock.active = this.closers.size > 0;
    return hadClosed;
  }

  /** The clock stands still meanwhile. */
  get isInputClosed(): boolean {
    return this.closers.size > 0;
  }

  protected isClosedBy(who: object): boolean {
    return this.closers.has(who);
  }

  /** The player taps while input is closed, or wants to drag something: once in each touch. */
  protected touchInVain(_event: TouchEvent): void {}

  private makeLock(): Node {
    const lock = new Node('touchMask');
    lock.setSize(this.node.width, this.node.height);
    lock.addComponent(BlockInput);
    const hasty = new WeakSet<Touch>();
    const hear = (event: TouchEvent) => {
      if (hasty.has(event.touch)) return;
      hasty.add(event.touch);
      this.touchInVain(event);
    };
    for (const type of ['touchmove', 'touchend']) lock.on(type, hear);
    lock.addComponent(Widget, widget => Object.assign(widget, { left: 0, right: 0, top: 0, bottom: 0 }));
    return this.node.addChild(lock);
  }

  /** Words that rise from the node, such as a price. */
  moneyTip(text: string, node: Node): void {
    toastScreen()?.showMoneyTip(text, node.worldPosition());
  }

  /** One picture fades away, then the other appears. */
  replaceAni(oldNode: Node, newNode: Node, seconds: number): void {
    newNode.opacity = 0;
    newNode.active = true;
    tween(oldNode)
      .to(seconds, { opacity: 0 })
      .set({ active: false })
      .call(() => tween(newNode).to(seconds, { opacity: 255 }).start())
      .start();
  }
}
