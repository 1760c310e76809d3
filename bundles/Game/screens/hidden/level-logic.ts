/**
 * The things of one level. The table tells how many are shown at first; whenever few are left to find, others appear where
 * the player does not look, light ones first. A tap finds, reveals or moves something, picks up a tool, or was in vain.
 */
import { G, G_Playinfo, log, property } from '#core';
import { Animation, Component, type Node, type Point, Rect, register, Skeleton } from '#engine';
import { Config_Vomtra, numbers } from './config.ts';
import { GameMgr_Vomtra } from './manager.ts';
import { AnimType, EditFindItem, ShowType } from './scene-items.ts';

/** Taps a little beside a thing count, to the right and above. */
const REACH = 1.2;
const GUIDE_HOLE = 350;

/** What the logic needs of the screen that the level is played on. */
export interface PlayScreen {
  /** Bottom panel with the list. */
  node_downPlane: Node;
  /** What the compass points at. */
  znzTargetItem: EditFindItem | null;
  toolCtrl: { init(points: Node[]): void; checkClickTool(point: Point): boolean; mapMoveEvent(): void };
  znzCtrl: { stopRotate(): void };
  mapCtrl: { lock: boolean; quickMoveToNode(node: Node): void };
  addFindItem(item: EditFindItem, byMagnet: boolean): void;
  erroClick(point: Point): void;
  refreshItemData(counts: Record<string, number>): void;
  showLate(kinds: ReadonlySet<string>): void;
  removeMsgItem(): void;
  removeTipEffect(cuid: string): void;
  toolZnzPointToNextItem(): Promise<boolean>;
  stopPropBtnAnim(): void;
}

/** The screen that shows the first steps. */
export interface GuideScreen {
  node_black: Node;
  lockNode(node: Node, size: number, text: string, delay?: number): void;
  lockNodeRect(node: Node, text: string): void;
  hideGuide(): void;
}

export const guideScreen = () => G.viewMsg.getViewById('guide_view_vomtra') as unknown as GuideScreen | undefined;

export class Brel1_LevelBase extends Component {
  levelGame!: PlayScreen;
  /** Through which the scene is seen. */
  maskNode!: Node;

  /** In the order in which taps reach them. */
  readonly itemMap = new Map<string, EditFindItem>();
  /** Shown by now, in that order. */
  readonly onceClickItemMap = new Map<string, EditFindItem>();
  readonly findMap = new Set<string>();
  /** Pointed out already. */
  readonly tipCuidMap = new Set<string>();
  private readonly needRefreshGroup = new Map<number, Map<string, EditFindItem>>();
  private readonly toolsPointArray: Node[] = [];

  allowFindCout = 0;
  refreshCout = 0;
  private usePropRefreshCout = 0;
  private cfg_refreshCout = 0;
  private cfg_usePropRefreshCout = 0;
  private cfg_minRefreshCout = 0;
  private _isNeedRefresh = false;
  private _guideItem: EditFindItem | null = null;

  private get manager(): GameMgr_Vomtra {
    return GameMgr_Vomtra.getInstance();
  }

  // ---- the start

  init(levelGame: PlayScreen, restoredFinds: ReadonlySet<string>): void {
    this.levelGame = levelGame;
    this.maskNode = this.node.parent!.parent!.parent!;
    const counts: Record<string, number> = {};
    for (const child of this.node.child('物品区')!.children) {
      const item = child.getComponent(EditFindItem);
      if (item && this.register(item, restoredFinds.has(item.cuid)))
        counts[item.typeId] = (counts[item.typeId] ?? 0) + 1;
    }
    this.moveEmptyCovers();
    const { refresh_num, refresh_logic1, refresh_logic2 } = this.manager.currLevelCfg;
    this.cfg_refreshCout = numbers(refresh_logic1)[0]!;
    [this.cfg_usePropRefreshCout = 0, this.cfg_minRefreshCout = 0] = numbers(refresh_logic2);
    this.refreshCout = this.cfg_refreshCout;
    this.refreshNewOb(Number(refresh_num));
    levelGame.toolCtrl.init(this.toolsPointArray);
    levelGame.refreshItemData(counts);
    levelGame.showLate(this.lateKinds);
  }

  /** True when it was found before. */
  private register(item: EditFindItem, isFound: boolean): boolean {
    const { node, cuid, itemType, showCondition } = item;
    if (this.checkGuide(item)) {
      node.active = true;
      this._guideItem = item;
      this.playShowAnim(item);
      this.itemMap.set(cuid, item);
      return false;
    }
    if (itemType === 'ob') {
      node.active = false;
      this.itemMap.set(cuid, item);
      if (isFound) this.findMap.add(cuid);
      else if (showCondition === ShowType.ONCE) this.groupOf(item.weight).set(cuid, item);
      return isFound;
    }
    if (itemType === 'tool') {
      node.active = false;
      this.toolsPointArray.push(node);
      return false;
    }
    node.active = showCondition === ShowType.ONCE;
    if (node.active) this.playShowAnim(item);
    if (item.clickNextShow.length || item.clickAnim.length) this.itemMap.set(cuid, item);
    return false;
  }

  /** What lay behind them was found on an earlier visit. */
  private moveEmptyCovers(): void {
    for (const item of this.itemMap.values()) {
      const { cuid, clickNextShow } = item;
      if (!clickNextShow.length || !clickNextShow.every(hidden => this.findMap.has(hidden))) continue;
      this.findMap.add(cuid);
      void this.waitPlayClickAnim(item);
    }
  }

  private groupOf(weight: number): Map<string, EditFindItem> {
    const group = this.needRefreshGroup.get(weight) ?? new Map<string, EditFindItem>();
    this.needRefreshGroup.set(weight, group);
    return group;
  }

  private get groups(): Map<string, EditFindItem>[] {
    return [...this.needRefreshGroup].sort(([one], [other]) => one - other).map(([, group]) => group);
  }

  // ---- more things

  /** At the start: light ones first, heavier ones where these do not suffice. */
  refreshNewOb(count: number): void {
    let missing = count;
    for (const group of this.groups) {
      const chosen = G.Fun.randomSelectArr([...group.values()], missing);
      for (const item of chosen) this.show(item, group);
      missing -= chosen.length;
      if (missing <= 0) return;
    }
  }

  private show(item: EditFindItem, group: Map<string, EditFindItem>): void {
    item.node.active = true;
    group.delete(item.cuid);
    this.onceClickItemMap.set(item.cuid, item);
    this.allowFindCout++;
  }

  /** Where nobody looks, and only of the lightest that still wait. False when there are none such. */
  refreshOutVisibleRect(count: number): boolean {
    const group = this.groups.find(({ size }) => size);
    const waiting = [...(group?.values() ?? [])];
    const unseen = waiting.filter(({ node }) => !this.checkNodeIsInVisible(node));
    // A wide window shows some places all the time, and nobody may be left with nothing to find.
    const candidates = unseen.length || this.isAnythingLeftToTap ? unseen : waiting;
    if (!group || !candidates.length) {
      log(' 刷新失败');
      return false;
    }
    const chosen = G.Fun.randomSelectArr(candidates, count);
    for (const item of chosen) {
      this.show(item, group);
      this.playShowAnim(item);
    }
    log(`刷新成功:${chosen.length}`);
    return true;
  }

  private get isAnythingLeftToTap(): boolean {
    return [...this.itemMap.values()].some(
      ({ cuid, itemType, clickNextShow, node }) =>
        node.isActive && !this.findMap.has(cuid) && (itemType === 'ob' || clickNextShow.length > 0),
    );
  }

  private refresh(): void {
    this._isNeedRefresh = !this.refreshOutVisibleRect(this.refreshCout);
    if (!this._isNeedRefresh) this.levelGame.showLate(this.lateKinds);
  }

  /** Of which nothing is to be found until more things appear. */
  private get lateKinds(): Set<string> {
    const waiting = new Set(this.groups.flatMap(group => [...group.values()]));
    const kinds = new Set([...waiting].map(({ typeId }) => typeId));
    for (const item of this.itemMap.values())
      if (!waiting.has(item) && !this.findMap.has(item.cuid)) kinds.delete(item.typeId);
    return kinds;
  }

  /** Asked of hidden things as well. */
  checkNodeIsInVisible(node: Node): boolean {
    return this.maskNode.isActive && node.worldBoxWithChildren().intersects(this.maskNode.worldBox());
  }

  /** After a tool. */
  updateRefeeshCout(): void {
    this.refreshCout = this.cfg_refreshCout;
    this.usePropRefreshCout = 0;
  }

  // ---- taps

  clickMap(point: Point): void {
    const item = [...this.itemMap.values()].find(item => this.isUnder(item, point));
    if (item) return void this.clickItem(item);
    if (this.levelGame.toolCtrl.checkClickTool(point)) return;
    this.levelGame.erroClick(point);
  }

  private isUnder({ node, cuid, isShowFind }: EditFindItem, point: Point): boolean {
    if (isShowFind || this.findMap.has(cuid) || !node.isActive) return false;
    const area = node.getComponent(Skeleton) ? (node.children[0] ?? node) : node;
    const { x, y, width, height } = area.worldBoxWithChildren();
    return new Rect(x, y, width * REACH, height * REACH).contains(point);
  }

  async clickItem(item: EditFindItem, byMagnet = false): Promise<void> {
    const { levelGame } = this;
    if (item === this._guideItem) this.endGuide(item);
    this.findMap.add(item.cuid);
    // At once, since finds bring others out of the same group.
    this.needRefreshGroup.get(item.weight)?.delete(item.cuid);
    levelGame.removeTipEffect(item.cuid);
    this.saveMapData();
    const isTarget = levelGame.znzTargetItem === item;
    if (isTarget && item.itemType !== 'other') void levelGame.toolZnzPointToNextItem();
    if (item.itemType === 'ob') this.addFindItem(item, byMagnet);

    const isHandled = await this.waitPlayClickAnim(item);
    if (!this.isValid) return;
    for (const cuid of item.clickNextShow) this.reveal(cuid);
    // What lay behind it may be the next.
    if (isTarget && item.itemType === 'other') void levelGame.toolZnzPointToNextItem();
    if (!isHandled) this.removeItem(item);
  }

  private reveal(cuid: string): void {
    const item = this.itemMap.get(cuid) ?? this.sceneryOf(cuid);
    if (!item || this.findMap.has(cuid)) return;
    item.node.active = true;
    this.playLevelSoundEffect(item.showAudioName);
    this.playShowAnim(item);
    if (!item.isShowFind || item.itemType !== 'ob') return;
    this.removeItem(item);
    this.addFindItem(item);
    this.saveMapData();
  }

  private sceneryOf(cuid: string): EditFindItem | undefined {
    return this.node
      .child('物品区')!
      .children.map(child => child.getComponent(EditFindItem))
      .find(item => item?.cuid === cuid) as EditFindItem | undefined;
  }

  addFindItem(item: EditFindItem, byMagnet = false): void {
    this.levelGame.addFindItem(item, byMagnet);
    this.allowFindCout--;
    this.usePropRefreshCout++;
    if (this.allowFindCout <= this.cfg_refreshCout) this.refresh();
    this.levelGame.showLate(this.lateKinds);
    if (this.usePropRefreshCout === this.cfg_usePropRefreshCout) this.refreshCout = this.cfg_minRefreshCout;
  }

  removeItem(item: EditFindItem): void {
    this.onceClickItemMap.delete(item.cuid);
    if (item.itemType !== 'ob' && !item.clickNextShow.length) return;
    item.node.active = false;
    this.findMap.add(item.cuid);
  }

  // ---- movements

  playShowAnim({ node, showAnimType, showAnimName }: EditFindItem): void {
    if (showAnimType === AnimType.CLIP) node.getComponent(Animation)?.play(showAnimName);
    if (showAnimType === AnimType.SPINE) node.getComponent(Skeleton)?.play(showAnimName);
  }

  /** What a tap plays. True when it stays in the scene, or has been taken off it here. */
  async waitPlayClickAnim(item: EditFindItem): Promise<boolean> {
    const [first, second] = item.clickAnim;
    if (!first) return false;
    this.playLevelSoundEffect(first.audioName);
    if (first.animType === AnimType.NONE && !second) return false;
    const isOnce = !!second || item.clickAnimShow;
    const playing = this.playOnce(item, first, isOnce).then(() => {
      if (!second) return isOnce ? this.removeItem(item) : undefined;
      this.playLevelSoundEffect(second.audioName);
      void this.playOnce(item, second, second.animType === AnimType.CLIP);
    });
    if (item.clickAnimShow) await playing;
    return true;
  }

  private async playOnce(
    { node }: EditFindItem,
    { animType, animName, loop }: EditFindItem['clickAnim'][number],
    isOnce: boolean,
  ): Promise<void> {
    if (animType === AnimType.CLIP) {
      const animation = node.getComponent(Animation);
      animation?.play(animName);
      if (isOnce) await this.pass(animation?.durationOf(animName) ?? 0);
      return;
    }
    const figure = node.getComponent(Skeleton);
    figure?.play(animName, !isOnce && loop !== false);
    if (isOnce) await this.pass(figure?.durationOf(animName) ?? 0);
  }

  private pass(seconds: number): Promise<void> {
    return new Promise(resolve => this.scheduleOnce(() => resolve(), seconds));
  }

  /** Of the scene's own bundle, also in a guide level. */
  playLevelSoundEffect(name = ''): void {
    if (name) void G.audio.playEffect(`audios/${name}`, this.manager.currSceneCfg.bundle);
  }

  // ---- what tools ask for

  private findToPoint(isFree: (item: EditFindItem) => boolean): EditFindItem | null {
    const shown = [...this.itemMap.values()].filter(
      item => !this.findMap.has(item.cuid) && item.node.isActive && isFree(item),
    );
    const thing = shown.find(({ itemType }) => itemType === 'ob');
    if (thing) this.tipCuidMap.add(thing.cuid);
    return thing ?? shown.filter(({ itemType }) => itemType === 'other').at(-1) ?? null;
  }

  /** False while anything is left, seen or not. */
  get isEverythingFound(): boolean {
    return [...this.itemMap.values()].every(({ itemType, cuid }) => itemType !== 'ob' || this.findMap.has(cuid));
  }

  findUseDPItem(): EditFindItem | null {
    return this.findToPoint(({ cuid }) => !this.tipCuidMap.has(cuid));
  }

  findUseZNZItem(): EditFindItem | null {
    return this.findToPoint(() => true);
  }

  /** Newest first, then whatever else there is, seen or not. False when nothing came. */
  useCTtool(): boolean {
    void G.audio.playEffect('right_tap', 'game');
    const wanted = Config_Vomtra.getInstance().getCtAdsorbNum();
    const isLeft = ({ cuid }: EditFindItem) => !this.findMap.has(cuid);
    const seen = [...this.onceClickItemMap.values()].reverse();
    const all = [...this.itemMap.values()].filter(
      ({ itemType, lastItem, node }) => itemType === 'ob' && (!lastItem || node.isActive),
    );
    let pulled = 0;
    for (const item of [...seen, ...all]) {
      if (pulled === wanted) break;
      if (!isLeft(item)) continue;
      void this.clickItem(item, true);
      pulled++;
    }
    if (pulled) this.refresh();
    return pulled > 0;
  }

  // ---- the first steps

  private checkGuide({ cuid }: EditFindItem): boolean {
    const { currSceneCfg, levelId } = this.manager;
    if (Number(currSceneCfg.sort) !== 1) return false;
    const guide = Config_Vomtra.getInstance().getGuideCfgById(levelId);
    return guide?.guide_node === cuid && !G_Playinfo.getData(property.arr_guideInfo_vomtra).includes(cuid);
  }

  showGuide(lastGuideLevel: boolean): void {
    const guide = guideScreen();
    if (!this._guideItem || !guide) return;
    const { mapCtrl } = this.levelGame;
    mapCtrl.lock = true;
    guide.node_black.active = true;
    this.manager.isGuide = true;
    mapCtrl.quickMoveToNode(this._guideItem.node);
    const text = Config_Vomtra.getInstance().getGuideCfgById(this.manager.levelId)!.guide_text;
    guide.lockNode(this._guideItem.node, GUIDE_HOLE, text, lastGuideLevel ? 1 : 0);
  }

  private endGuide({ cuid }: EditFindItem): void {
    const isFirstLevel = !this.manager.getScenePassNum(this.manager.levelType);
    if (isFirstLevel) guideScreen()?.lockNodeRect(this.levelGame.node_downPlane, '找齐物品后解锁更多的关卡和场景');
    else guideScreen()?.hideGuide();
    this.passGuide(cuid);
  }

  /** Whoever uses a tool needs no first steps, and they would hold the map fast wherever the tool moves it. */
  leaveGuide(): void {
    if (!this._guideItem) return;
    guideScreen()?.hideGuide();
    this.passGuide(this._guideItem.cuid);
  }

  /** It comes once. */
  private passGuide(cuid: string): void {
    this.levelGame.mapCtrl.lock = false;
    this._guideItem = null;
    G_Playinfo.getData(property.arr_guideInfo_vomtra).push(cuid);
    G_Playinfo.save(property.arr_guideInfo_vomtra);
  }

  // ---- keeping

  saveMapData(): void {
    const { levelType, levelId } = this.manager;
    const found = [...this.findMap].filter(cuid => this.itemMap.get(cuid)?.itemType === 'ob');
    this.manager.savePlayLevelData(found, levelType, levelId, this.manager.getScenePassNum(levelType));
  }

  // ---- the map moves

  mapTochStartEvent(): void {
    this.levelGame.removeMsgItem();
    this.levelGame.stopPropBtnAnim();
  }

  mapTouchEndEvent(): void {
    if (this._isNeedRefresh) this.refresh();
    this.mapTochStartEvent();
    this.levelGame.toolCtrl.mapMoveEvent();
    this.levelGame.znzCtrl.stopRotate();
  }

  destorySelf(): void {
    this.node.destroy();
  }
}
register({ Brel1_LevelBase });
