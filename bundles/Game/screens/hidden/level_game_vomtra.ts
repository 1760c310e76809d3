/**
 * Where hidden objects are sought: the scene behind its window, the list of what is wanted, three tools and a box. After a
 * level clouds close and open on the next one.
 */
import { Event_key, G, viewType } from '#core';
import { cloneNode, Label, Node, type Point, ref, register, stopTweens, tween, view } from '#engine';
import { LOAD_FAILED, levelController, refundStamina } from '#game';
import { staminaBar } from '../stamina/vit.ts';
import { ZnzCtrl } from './compass.ts';
import { Brel1_LevelBase, guideScreen, type PlayScreen } from './level-logic.ts';
import type { SceneRecord } from './manager.ts';
import { Brel1_LevelMap, covered } from './map-view.ts';
import { OnlineBox } from './online-box.ts';
import { ToolCtrl } from './pick-ups.ts';
import { PlayTools } from './play-tools.ts';
import type { EditFindItem } from './scene-items.ts';
import { type Wanted, WantedList } from './wanted-list.ts';

const PANEL = { up: -17, down: -200 };
const PANEL_SECONDS = 0.3;
const CLOUD_SECONDS = 1;
const KEEP_EVERY = 5;
/** Clouds that frame the screen show no more than their rims. */
const BEYOND = 14;
const TITLE_SECONDS = 3;
/** What was found, and how many of it. */
const LABEL_SECONDS = 1.6;

/** What waits behind the clouds, after the first level and after the second. */
const teasers = ['新来的三样东西能点开，后面有宝贝！', '好眼力！最后一关，它们躲得更好'];

/** Nobody loses time by looking at them. */
const gifts = ['get_tool_view_vomtra', 'box_reword_view_vomtra'];

const toolEvents = [
  Event_key.player_tool_dp_A_vomtra,
  Event_key.player_tool_ct_A_vomtra,
  Event_key.player_tool_znz_A_vomtra,
];

/** Beside the magnet, one after the other. */
const besideMagnet: Point[] = [
  { x: -75, y: -70 },
  { x: 75, y: 0 },
  { x: 0, y: 70 },
];

export class level_game_vomtra extends PlayTools implements PlayScreen {
  override viewType = viewType.mbelow;

  node_levelRoot!: Node;
  node_map!: Node;
  node_downPlane!: Node;
  btn_arrow!: Node;
  node_flyRoot!: Node;
  node_itemMsgRoot!: Node;
  node_msgItem!: Node;
  node_blackInput!: Node;
  node_cloud!: Node;
  /** Where clouds are: about the scene they frame, or before everything when they close. */
  overScene = ref(Node);
  overAll = ref(Node);
  node_surge!: Node;
  node_click_err!: Node;
  node_tool_znz!: Node;
  node_toolRoot!: Node;
  lab_findInfo!: Label;
  lab_levelInfo!: Label;
  lab_time!: Label;
  lab_teaser!: Label;

  /** Play time, box and tools wait while it is off. */
  isDownTime = false;

  private _curFindCout = 0;
  private downPlaneIsAnim = false;
  private ctPosIndex = 0;

  get mapCtrl(): Brel1_LevelMap {
    return this.node_map.getComponent(Brel1_LevelMap)!;
  }

  get toolCtrl(): ToolCtrl {
    return this.node_toolRoot.getComponent(ToolCtrl)!;
  }

  get znzCtrl(): ZnzCtrl {
    return this.node_tool_znz.getComponent(ZnzCtrl)!;
  }

  private get list(): WantedList {
    return this.getComponent(WantedList)!;
  }

  private get box(): OnlineBox {
    return this.getComponent(OnlineBox)!;
  }

  private get record(): SceneRecord {
    return this.manager.sceneRecord(this.manager.levelType);
  }

  // ---- the start

  override initOne(): void {
    G.event.on(Event_key.open_level_vomtra, this.openNext, this);
    this.znzCtrl.init(this);
    this.toolCtrl.initOnce(this);
    this.prepareTools();
    this.box.isOn = () => this.isDownTime;
    for (const hidden of [this.node_cloud, this.node_blackInput, this.node_surge]) hidden.active = false;
  }

  override init(): void {
    staminaBar()?.hide();
    for (const event of toolEvents) G.event.on(event, this.refreshPorpState, this);
    G.event.on(Event_key.get_box_reword_vomtra, this.box.show, this.box);
    this.initLevel();
  }

  private openNext(data: this['data']): void {
    this.data = data;
    this.initLevel();
  }

  private initLevel(): void {
    const { manager } = this;
    this.isDownTime = false;
    this.znzTargetItem = null;
    this._curFindCout = 0;
    this.ctPosIndex = 0;
    this.node_tool_ct.active = false;
    this.node_click_err.active = false;
    this.znzCtrl.reset();
    this.stopPropBtnAnim();
    this.updateToolBtnState(false);
    this.list.fill(manager.currLevelCfg, manager.getCurrLevelResBundleName());
    const scene = this.node_levelRoot.addChild(this.data.prefab.instantiate());
    this.level = scene.addComponent(Brel1_LevelBase);
    this.level.init(this, manager.foundBefore());
    this.setPanel(true);
    this.lab_levelInfo.text = `${manager.currSceneCfg.series}:  第${manager.getScenePassNum(manager.levelType) + 1}关`;
    this.box.open();
    this.refreshPorpState();
    this.node_blackInput.active = true;
    this.scheduleOnce(() => this.begin(), 0);
  }

  private begin(): void {
    if (!this.level) return;
    this.mapCtrl.bindLevel(this.level);
    this.mapCtrl.init();
    this.isDownTime = true;
    G.pf.platform.recorderStart();
    this.showTitle();
    this.unschedule(this.keepClocks);
    this.schedule(this.keepClocks, KEEP_EVERY);
    if (this.manager.isGuideLevel) this.frameWithClouds();
    this.level.showGuide(this.data.lastGuideLevel);
    this.node_blackInput.active = false;
    // The last find may have come just before the game was closed.
    this.checkWin();
  }

  /** It goes soon: things hang behind it. */
  private showTitle(): void {
    const board = this.lab_levelInfo.node.parent!;
    stopTweens(board);
    tween(board).set({ opacity: 255 }).delay(TITLE_SECONDS).to(0.5, { opacity: 0 }).start();
  }

  /** Whoever closes the game loses no more than a moment of his run. */
  private keepClocks(): void {
    if (!this.isDownTime) return;
    this.manager.saveScenes();
    this.box.save();
  }

  // ---- finds

  refreshItemData(counts: Record<string, number>): void {
    for (const [kind, count] of Object.entries(counts)) {
      const wanted = this.list.of(kind);
      if (!wanted) continue;
      wanted.findNum = count;
      this._curFindCout += count;
      this.list.write(wanted);
      if (wanted.isComplete) this.list.moveToEnd(wanted);
    }
    this.showProgress();
  }

  showLate(kinds: ReadonlySet<string>): void {
    this.list.showLate(kinds);
  }

  private showProgress(): void {
    this.lab_findInfo.text = `${this._curFindCout}/${this.list.goal}`;
  }

  addFindItem(item: EditFindItem, byMagnet: boolean): void {
    const wanted = this.list.of(item.typeId);
    if (!wanted) return;
    this.toolCtrl.resetCurrRefreshTime();
    G.audio.playVibrate();
    if (!byMagnet) void G.audio.playEffect('right_tap', 'game');
    this.list.scrollTo(wanted);
    wanted.findNum++;
    this._curFindCout++;
    const flying = this.copyOf(item);
    if (!byMagnet) this.createMsgItem(flying, wanted, wanted.findNum);
    void this.fly(flying, wanted, byMagnet, wanted.findNum);
  }

  private copyOf({ node }: EditFindItem): Node {
    const flying = this.node_flyRoot.addChild(cloneNode(node));
    flying.active = true;
    flying.position = this.node_flyRoot.toLocal(node.worldPosition());
    flying.scale = node.scale * this.node_map.scale;
    return flying;
  }

  private async fly(flying: Node, wanted: Wanted, byMagnet: boolean, count: number): Promise<void> {
    await tween(flying)
      .to(0.21, { y: flying.y + 50 })
      .run();
    const slot = wanted.cell.find('ico')!;
    const scale = 0.695 * Math.min(slot.width / flying.width, slot.height / flying.height);
    if (byMagnet) {
      const beside = besideMagnet[this.ctPosIndex++ % besideMagnet.length]!;
      const magnet = this.node_flyRoot.toLocal(this.node_tool_ct.worldPosition());
      await tween(flying)
        .to(0.5, { x: magnet.x + beside.x, y: magnet.y + beside.y, scale })
        .run();
      if (!flying.isValid) return;
      this.createMsgItem(flying, wanted, count);
      await tween(flying).delay(0.5).run();
    }
    const { x, y } = this.node_flyRoot.toLocal(slot.worldPosition());
    await tween(flying).to(0.5, { x, y, scale }).run();
    if (!flying.isValid) return;
    flying.destroy();
    this.arrive(wanted, byMagnet);
  }

  private arrive(wanted: Wanted, byMagnet: boolean): void {
    if (byMagnet) this.endMagnet();
    this.list.write(wanted);
    this.list.pop(wanted);
    this.showProgress();
    if (wanted.isComplete) {
      this.scheduleOnce(() => {
        if (!wanted.cell.isValid) return;
        this.list.moveToEnd(wanted);
        this.list.scrollBack();
      }, 0.5);
    }
    this.checkWin();
  }

  /** Asked again whenever the clock goes on: nobody is kept in a scene with nothing left to find. */
  private checkWin(): void {
    if (this.isDownTime && this.isEverythingFound) void this.win();
  }

  private get isEverythingFound(): boolean {
    return this._curFindCout >= this.list.goal;
  }

  goOn(): void {
    if (!this.level) return;
    this.isDownTime = true;
    this.checkWin();
  }

  // ---- words and marks

  private createMsgItem(over: Node, wanted: Wanted, count: number): void {
    if (Number(this.config.getGameCfg().show_bubble) === 0) return;
    const bubble = this.node_itemMsgRoot.addChild(cloneNode(this.node_msgItem));
    const { width, height } = bubble;
    const side = (view.visibleWidth - width) / 2;
    const edge = (view.visibleHeight - height) / 2;
    const { x, y } = this.node_itemMsgRoot.toLocal(over.worldPosition());
    bubble.setPosition(Math.max(-side, Math.min(side, x)), Math.max(-edge, Math.min(edge, y + 90)));
    bubble.find('l_name')!.getComponent(Label)!.text = wanted.text_name;
    bubble.find('l_progress')!.getComponent(Label)!.text = `${count}/${wanted.needNum}`;
    bubble.find('check')!.active = count >= wanted.needNum;
    bubble.active = true;
    tween(bubble)
      .set({ opacity: 0 })
      .to(0.15, { opacity: 255 })
      .delay(LABEL_SECONDS)
      .to(0.15, { opacity: 0 })
      .call(() => bubble.destroy())
      .start();
  }

  removeMsgItem(): void {
    for (const bubble of [...this.node_itemMsgRoot.children]) bubble.destroy();
  }

  erroClick(point: Point): void {
    void G.audio.playEffect('error_tap', 'game');
    if (Number(this.config.getGameCfg().error_click) === 0) return;
    const mark = this.node_click_err;
    stopTweens(mark);
    mark.active = true;
    mark.position = mark.parent!.toLocal(point);
    tween(mark)
      .set({ opacity: 0 })
      .to(0.15, { opacity: 255 })
      .delay(0.5)
      .to(0.15, { opacity: 0 })
      .set({ active: false })
      .start();
  }

  // ---- the end of a level

  private async win(): Promise<void> {
    const { manager } = this;
    this.node_blackInput.active = true;
    G.audio.stopMusic();
    G.audio.playVibrate(true);
    G.pf.platform.recorderStop();
    this.isDownTime = false;
    this.box.save();
    this.record.index++;
    if (!manager.getCurrLevelIsEnd()) {
      manager.saveScenes();
      return this.openClouds();
    }
    const run = manager.endRun();
    levelController().reportIntegral(manager.levelType, `${run.seconds}`);
    this.unscheduleAll();
    void G.audio.playEffect('end_lvl', 'game');
    await G.viewMsg.showForSure('win_view_vomtra', run);
  }

  /** They close over the old level, and open on the next one. */
  private async openClouds(): Promise<void> {
    const { manager } = this;
    this.justTrack(`通过Hollowcache_${manager.currSceneCfg.series}`);
    this.node_cloud.setParent(this.overAll);
    this.node_cloud.active = true;
    await this.moveClouds(view.visibleWidth, 0);
    this.clear();
    this.node_blackInput.active = true;
    void G.audio.playEffect('end_lvl', 'game');
    this.lab_teaser.text = teasers[manager.levelsBehind - 1] ?? '';
    this.node_surge.active = true;
    await tween(this.node_surge)
      .set({ scale: 0.5, opacity: 255 })
      .to(0.5, { scale: 1 }, { easing: 'backOut' })
      .delay(0.9)
      .run();
    const isHere = await manager.enterLevel(manager.levelType, true).catch(() => false);
    if (!isHere) return this.giveUp();
    tween(this.node_surge).to(CLOUD_SECONDS, { opacity: 0 }).set({ active: false }).start();
    await this.moveClouds(0, view.visibleWidth);
    this.node_cloud.active = false;
  }

  /** All through the first steps they frame the scene; list and buttons stay free. */
  private frameWithClouds(): void {
    this.node_cloud.setParent(this.overScene);
    this.node_cloud.active = true;
    const { visibleWidth } = view;
    this.node_cloud.child('left')!.x = -visibleWidth / 2 - BEYOND;
    this.node_cloud.child('right')!.x = visibleWidth / 2 + BEYOND;
  }

  private async moveClouds(from: number, to: number): Promise<void> {
    const [left, right] = ['left', 'right'].map(name => this.node_cloud.child(name)!);
    right!.x = from;
    left!.x = -from;
    tween(right!).to(CLOUD_SECONDS, { x: to }).start();
    await tween(left!).to(CLOUD_SECONDS, { x: -to }).run();
  }

  /** The next level does not load: back to the list, where it can be tried again for what was paid already. */
  private giveUp(): void {
    refundStamina();
    for (const cover of [this.node_blackInput, this.node_cloud, this.node_surge]) cover.active = false;
    this.tip(LOAD_FAILED);
    this.hideView();
    this.showView('levelMgr_vomtra');
  }

  // ---- buttons

  async click_btn_arrow(): Promise<void> {
    if (this.downPlaneIsAnim) return;
    this.downPlaneIsAnim = true;
    const isUp = this.btn_arrow.children[0]!.scaleY > 0;
    const moving = tween(this.node_downPlane)
      .to(PANEL_SECONDS, { y: isUp ? PANEL.down : PANEL.up })
      .run();
    void this.mapCtrl.refreshBottom(isUp ? covered.down : covered.up);
    await moving;
    this.setPanel(!isUp);
    this.downPlaneIsAnim = false;
  }

  private setPanel(isUp: boolean): void {
    this.node_downPlane.y = isUp ? PANEL.up : PANEL.down;
    this.btn_arrow.children[0]!.scaleY = isUp ? 1 : -1;
  }

  /** The clock stands from the tap on, or the level could end before the screen has come. */
  async click_btn_puse(): Promise<void> {
    if (this.isEverythingFound) return;
    this.isDownTime = false;
    const progress = { currProgress: this._curFindCout, allProgress: this.list.goal };
    if ((await G.viewMsg.showView('stop_vomtra', progress)) === false) this.goOn();
  }

  click_btn_box(): void {
    if (!this.box.isReady) return this.tip('还未到领取时间');
    this.showView('box_reword_view_vomtra', { cfg: this.box.content });
  }

  // ---- each frame

  override update(seconds: number): void {
    if (!this.isDownTime || gifts.some(id => G.viewMsg.getViewIsShowById(id))) return;
    this.record.time += seconds;
    this.lab_time.text = G.Fun.formatTimer(Math.floor(this.record.time));
    this.toolCtrl.myUpdate(seconds);
    this.passToWobble(seconds);
  }

  // ---- leaving

  private clear(): void {
    this.node_blackInput.active = false;
    this.box.save();
    this.box.close();
    this.stopPropBtnAnim();
    this.removeRings();
    this.removeMsgItem();
    for (const flying of [...this.node_flyRoot.children]) flying.destroy();
    this.level?.destorySelf();
    this.level = null;
  }

  override onHide(): void {
    this.isDownTime = false;
    G.pf.platform.recorderStop();
    // It lies over all screens, and begins anew with the level.
    guideScreen()?.hideGuide();
    this.manager.saveScenes();
    this.clear();
    G.audio.playMusic('bgm', 'game');
    G.viewMsg.setPlayEffect(true);
    this.node_surge.active = false;
    this.node_cloud.active = false;
    for (const event of toolEvents) G.event.off(event, this.refreshPorpState, this);
    G.event.off(Event_key.get_box_reword_vomtra, this.box.show, this.box);
    this.unscheduleAll();
  }
}
register({ level_game_vomtra });
