/**
 * The screen manager: a component on the canvas of the Main scene. It opens, covers, hides and removes every screen
 * by its id, on ten layers with a shade each, and turns every touch into a click sound and a sparkle.
 */
import {
  type AssetKind,
  cloneNode,
  connection,
  LostFile,
  Node,
  nameOfClass,
  optionalRef,
  Prefab,
  ref,
  register,
  Skeleton,
  type TouchEvent,
  turn,
  view,
} from '#engine';
import { log } from '#engine/log';
import { AppEvent, EventManager, keepVersion, ReportManager, TDSDK } from '#libs';
import { G_Audio } from '../audio.ts';
import { G_ConfigData } from '../config/config-data.ts';
import { G_Event } from '../event.ts';
import { G_Fun } from '../fun/index.ts';
import { GameData } from '../game-data.ts';
import { G_Playinfo } from '../player/playinfo.ts';
import { property } from '../player/properties.ts';
import { Event_key, View_key, type ViewLayer, viewType } from '../port.ts';
import { G_Res } from '../res.ts';
import { BaseView } from './base-view.ts';
import { firstScreen } from './first-screen.ts';
import { blocksInput, Layer, overGame } from './layer.ts';
import type { LevelCtrl } from './level-ctrl.ts';
import { publishScreens } from './screens.ts';
import { UIView } from './ui-view.ts';

/** Where the compiler puts the screens of `bundles/Game/screens`, whatever their folder there. */
const BASE_PATH = 'Prefabs_panel/';
const LEVEL_PATH = 'prefab/';
const LOADING = 'loading';
const reportedModes = [1, 2, 3, 4, 5, 6];

type ViewClass<V extends UIView> = abstract new () => V;

const isId = (next?: string | true): next is string => typeof next === 'string' && next !== '';

export class ViewMsg extends BaseView {
  /** Copied once for each layer: a dark picture that starts unseen. */
  shade = ref(Node);
  /** Under the finger: a ring with sparks, "dianji", and the ring alone, "anxia". */
  ani = optionalRef(Skeleton);
  bgNode = optionalRef(Node);

  levelCtrl!: LevelCtrl;

  private readonly layers = new Map<ViewLayer, Layer>();
  private readonly cache = new Map<string, UIView>();
  /** True while a screen is shown on top of its layer, false while it is covered or hidden. */
  private readonly shown = new Map<string, boolean>();
  private readonly loading = new Set<string>();
  /** Calls for screens so far, and how many of them are no longer wanted. */
  private calls = 0;
  private outdated = 0;
  /** The last call for a screen that loaded already. */
  private readonly repeated = new Map<string, number>();
  /** Steps that the loading cover is up for. */
  private awaited = 0;
  private playsClicks = true;

  // ---- start-up

  override onLoad(): void {
    TDSDK.onEvent('加载完成', {});
    this.levelCtrl = this.getComponent('levelCtrl') as unknown as LevelCtrl;
    publishScreens(this);
    G_Res.initBundle();
    this.makeLayers();
    this.fitLayers();
    // The sparkle would freeze on a popup that pauses the game.
    if (this.ani) this.ani.node.ignoresPause = true;
    this.listen();
    G_Audio.playMusic('bgm', 'game');
    void this.enterGame();
    this.reportFirstLevels();
  }

  private makeLayers(): void {
    for (const layer of Object.values(viewType)) {
      const node = this.node.child(`group_${layer}`)!;
      const shade = cloneNode(this.shade);
      shade.name = 'btn_shade';
      shade.ignoresPause = true;
      this.addShade(shade);
      this.addBlockInputEvents(shade);
      shade.opacity = 0;
      shade.active = false;
      node.addChild(shade, -1);
      this.layers.set(layer, new Layer(node, shade));
    }
    this.shade.active = false;
  }

  /** Lower windows show the whole design smaller; layers fill the window at any height. */
  private fitLayers(): void {
    this.node.scale = G_Fun.getWindowScaling();
    const unit = this.node.scale;
    for (const { node, shade } of this.layers.values()) {
      node.setSize(view.visibleWidth / unit, view.visibleHeight / unit);
      shade.setSize(node.width, node.height);
    }
  }

  private listen(): void {
    G_Event.on(Event_key.open_view, this.showView, this);
    G_Event.on(Event_key.hide_view, this.hideView, this);
    this.node.captureEvents.on('touchstart', this.onTouch, this);
    view.events.on('resize', this.fitLayers, this);
    EventManager.instance.on(AppEvent.QUIT_GAME, this.quitGame, this);
  }

  override onDestroy(): void {
    G_Event.off(Event_key.open_view, this.showView, this);
    G_Event.off(Event_key.hide_view, this.hideView, this);
    view.events.off('resize', this.fitLayers, this);
    EventManager.instance.off(AppEvent.QUIT_GAME, this.quitGame, this);
  }

  private reportFirstLevels(): void {
    const states = G_Playinfo.getData(property.obj_12Level_state);
    const videos = G_Playinfo.getData(property.obj_video_12Level_counts);
    const reports = reportedModes.flatMap(mode => [
      [`rvLevelState12_${mode}`, JSON.stringify(states[mode])],
      [`rvVideoLevelCounts12_${mode}`, JSON.stringify(videos[mode])],
    ]);
    ReportManager.instance.reportEvents(Object.fromEntries(reports));
  }

  async enterGame(): Promise<void> {
    await G_ConfigData.init();
    await this.showForSure('tip');
    await this.showForSure('guide');
    const { offVit, offTip } = GameData.constInfo;
    if (offVit === '0' || offTip === '0') await this.showForSure('vit');
    await firstScreen(this);
    keepVersion();
    // While the player looks at it, what a tap opens next is fetched, and then all that can follow.
    await Promise.all([LOADING, 'levelGame'].map(id => G_Res.preloadDir(BASE_PATH + id, Prefab, 'game')));
    void G_Res.fetchDir(BASE_PATH, Prefab, 'game', { turn: turn.later });
  }

  quitGame(): void {
    void this.showView('quitGame');
  }

  // ---- touches

  private onTouch({ touch }: TouchEvent): void {
    G_Event.emit(Event_key.user_operation);
    if (this.playsClicks) void G_Audio.playEffect('defaultClick', 'game');
    if (!this.ani?.node.parent) return;
    this.ani.node.position = this.ani.node.parent.toLocal(touch);
    // A level answers for itself whether the touch was right.
    this.ani.play(this.playsClicks ? 'dianji' : 'anxia', false);
  }

  setPlayEffect(on: boolean): void {
    this.playsClicks = on;
  }

  _btn_vary(): boolean {
    return true;
  }

  // ---- finding screens

  getViewById<V extends UIView = UIView>(id: string | ViewClass<V>): V | undefined {
    return this.cache.get(typeof id === 'string' ? id : nameOfClass(id)) as V | undefined;
  }

  getViewByType(layer: ViewLayer): UIView | null {
    return this.cache.get(this.layers.get(layer)?.top ?? '') ?? null;
  }

  /** Ids of the screens that can be seen on a layer, the topmost first. */
  shownOn(layer: ViewLayer): string[] {
    return [...(this.layers.get(layer)?.stack ?? [])].reverse().filter(id => this.shown.get(id));
  }

  getViewIsShowById(id: string): boolean | undefined {
    return this.shown.get(id);
  }

  /** Screens that keep the player from the game beneath, those included that are just leaving. */
  screensOverGame(): UIView[] {
    return [...this.cache.values()].filter(screen => screen.isVisible && screen.coversGame);
  }

  /** The node fills the window. */
  setFullSize(node: Node): void {
    const { width, height } = this.layers.get(viewType.loading)!.node;
    node.setSize(width, height);
    node.setPosition(0, 0);
  }

  toast(message: string, delay?: number): void {
    if (!message) return;
    const tip = this.getViewById('tip') as (UIView & { showTip(message: string, delay?: number): void }) | undefined;
    tip?.showTip(message, delay);
  }

  // ---- loading

  /** The screen, ready but on no layer yet; null when there is none. */
  async loadView(id: string, bundle?: string, withLoading = false): Promise<UIView | null> {
    const cached = this.cache.get(id);
    if (cached) return cached;
    this.loading.add(id);
    void this.showLoad(id, withLoading);
    try {
      return await this.createView(id, bundle);
    } finally {
      this.loading.delete(id);
      this.hideLoad(id, withLoading);
    }
  }

  private async createView(id: string, bundle?: string): Promise<UIView | null> {
    const path = (bundle?.startsWith('level') ? LEVEL_PATH : BASE_PATH) + id;
    const prefab = await G_Res.load(path, Prefab as AssetKind<Prefab>, bundle);
    if (!prefab) {
      log('此ID的UI界面加载失败', id);
      return null;
    }
    const node = prefab.instantiate();
    const screen = node.getComponent(UIView as unknown as ViewClass<UIView>);
    if (!screen) {
      log('此ID的UI界面没有挂载uiView脚本', id);
      node.destroy();
      return null;
    }
    const earlier = this.cache.get(id);
    if (earlier) {
      log('此界面已经缓存过了', id);
      node.destroy();
      return earlier;
    }
    this.cache.set(id, screen);
    if (blocksInput(screen.viewType)) screen.addBlockInputEvents(node);
    screen.__init();
    return screen;
  }

  async showLoad(id: string, withLoading: boolean): Promise<void> {
    if (!withLoading || id === LOADING) return;
    this.awaited += 1;
    await this.showView(LOADING);
    // What it covers may have come sooner than the cover itself.
    if (!this.awaited) void this.hideView(LOADING);
  }

  hideLoad(id: string, withLoading: boolean): void {
    if (!withLoading || id === LOADING) return;
    this.awaited -= 1;
    if (!this.awaited) void this.hideView(LOADING);
  }

  // ---- showing

  /** Null while the same screen still loads; else whether it is shown. */
  showView(id: string, data?: unknown, bundle?: string, withLoading = false): Promise<boolean> | null {
    log(`打开UI：${id}`);
    if (!this.loading.has(id)) return this.show(id, data, bundle, withLoading);
    this.repeated.set(id, ++this.calls);
    return null;
  }

  /** The player goes on to something else: what was asked for until now, and is not here yet, comes no more. */
  dropAwaited(): void {
    this.outdated = this.calls;
  }

  /** For what the game is nothing without: it comes as soon as the connection lets it. */
  async showForSure(id: string, data?: unknown): Promise<void> {
    const call = ++this.calls;
    await connection.insist(async () => {
      const isLost = !(await this.loadView(id)) && G_Res.checkExist(BASE_PATH + id, Prefab);
      if (isLost) throw new LostFile(`The screen ${id}`);
    });
    await this.show(id, data, undefined, false, call);
  }

  private async show(
    id: string,
    data: unknown,
    bundle: string | undefined,
    withLoading: boolean,
    call = ++this.calls,
  ): Promise<boolean> {
    const screen = await this.loadView(id, bundle, withLoading);
    if (!screen) return false;
    screen.data = data as Record<string, unknown>;
    if (this.shown.get(id)) {
      log('此ID的UI界面已显示', id);
      return false;
    }
    if (!(await this.isAllowed(screen, id, withLoading, call))) return false;
    this.place(id, screen);
    if (id !== 'levelGame') ReportManager.instance.reportEvent('lastUI', screen.node.name);
    screen._init();
    screen._open();
    this.notifySoon(View_key.show, id);
    return true;
  }

  private async isAllowed(screen: UIView, id: string, withLoading: boolean, call: number): Promise<boolean> {
    void this.showLoad(id, withLoading);
    try {
      const allowed = await screen.checkView();
      const isWanted = Math.max(call, this.repeated.get(id) ?? 0) > this.outdated;
      // While it was asked, another call may have shown or removed the screen.
      if (allowed !== false && screen.isValid && !this.shown.get(id) && isWanted) return true;
      log('此UI界面不满足显示条件', id);
      // A call that nobody waits for any more leaves a later one its data.
      if (isWanted && !this.shown.get(id)) screen.data = null;
      return false;
    } finally {
      this.hideLoad(id, withLoading);
    }
  }

  /** Puts the screen on top of its layer; the one that was there is covered at once. */
  private place(id: string, screen: UIView): void {
    const layer = this.layers.get(screen.viewType)!;
    layer.take(id);
    screen.layer = layer;
    if (!screen.node.parent) layer.node.addChild(screen.node);
    const covered = layer.top;
    this.uncover(id, screen, layer.stack.length);
    if (covered) this.cover(covered);
    layer.stack.push(id);
    this.dropUnusedShade(layer);
    log('打开界面--', screen.node.name);
  }

  private uncover(id: string, screen: UIView, order: number): void {
    screen.endMoving();
    screen.node.opacity = 255;
    screen.node.scale = 1;
    screen.node.zIndex = order;
    screen.node.active = true;
    this.shown.set(id, true);
  }

  private cover(id: string): void {
    const screen = this.cache.get(id)!;
    // One that is closing is on its way out and ends by itself.
    const isLeaving = screen.isClosing;
    screen.endMoving();
    if (isLeaving || !this.shown.get(id)) return;
    screen.willHide();
    this.shown.set(id, false);
    this.switchOff(screen);
    screen._hide();
  }

  private switchOff({ node, hideType }: UIView): void {
    if (hideType === 1) node.active = false;
    else {
      node.opacity = 0;
      node.zIndex = -1;
    }
  }

  // ---- hiding

  /** `next` names a screen to open first, or is true to bring back the one beneath. */
  async hideView(
    id: string,
    next?: string | true,
    nextData?: unknown,
    nextBundle?: string,
    withLoading?: boolean,
  ): Promise<boolean> {
    const screen = this.leaving(id, '此ID的UI界面已关闭');
    if (!screen) return false;
    if (isId(next) && !(await this.comesNext(next, nextData, nextBundle, withLoading))) return false;
    if (!(await this.leave(id, screen))) return false;
    screen.willHide();
    this.takeOff(id, screen, next === true);
    this.shown.set(id, false);
    this.switchOff(screen);
    log('关掉界面--', screen.node.name);
    screen._hide();
    screen.data = null;
    this.notifySoon(View_key.hide, id);
    return true;
  }

  /** The same, and the screen is destroyed: it opens anew the next time. */
  async removeView(id: string, next?: string | true, data?: unknown): Promise<boolean> {
    const screen = this.leaving(id, '此ID的UI界面已销毁');
    if (!screen) return false;
    if (isId(next) && !(await this.comesNext(next, data))) return false;
    if (!(await this.leave(id, screen))) return false;
    this.takeOff(id, screen, next === true);
    this.shown.delete(id);
    this.cache.delete(id);
    log('销毁界面--', screen.node.name);
    screen._hide();
    screen._remove();
    screen.node.destroy();
    this.notifySoon(View_key.hide, id);
    return true;
  }

  /** What lies over a game that ends, seen or covered by something else, has nothing more to say. */
  closeOverGame(): void {
    for (const type of overGame) {
      const layer = this.layers.get(type)!;
      for (const id of [...layer.stack]) {
        if (this.shown.get(id)) void this.hideView(id);
        else layer.take(id);
      }
    }
  }

  private leaving(id: string, refusal: string): UIView | null {
    const screen = this.cache.get(id);
    if (screen && !screen.isClosing && this.shown.get(id)) return screen;
    if (screen) log(refusal, id);
    return null;
  }

  /**
   * False while the next screen's files are missing, or when it comes no more: the player would be left with an empty
   * window.
   */
  private async comesNext(id: string, data?: unknown, bundle?: string, withLoading?: boolean): Promise<boolean> {
    const { calls } = this;
    await this.showView(id, data, bundle, withLoading);
    if (this.outdated > calls && !this.shown.get(id)) return false;
    return this.cache.has(id) || !G_Res.checkExist(BASE_PATH + id, Prefab, bundle);
  }

  /** False when another call has taken the screen away meanwhile. */
  private async leave(id: string, screen: UIView): Promise<boolean> {
    this.notifySoon(View_key.hide_pf, id);
    if (screen.isClosing || !screen.isValid) return false;
    await screen._close(() => screen.layer?.top === id);
    return screen.isValid;
  }

  private takeOff(id: string, screen: UIView, bringsBack: boolean): void {
    const layer = screen.layer!;
    layer.take(id);
    if (bringsBack) this.bringBack(layer);
    this.dropUnusedShade(layer);
  }

  /** It would keep the player from all that lies beneath. */
  private dropUnusedShade(layer: Layer): void {
    const isInUse = layer.stack.some(other => {
      const screen = this.cache.get(other)!;
      return this.shown.get(other) && !screen.isClosing && screen.isShowShade();
    });
    if (!isInUse) layer.switchOffShade();
  }

  private bringBack(layer: Layer): void {
    const id = layer.top;
    if (!id) return log('此组上面没有可显示的节点存在了');
    if (this.shown.get(id)) return;
    const screen = this.cache.get(id)!;
    this.uncover(id, screen, layer.stack.length - 1);
    screen._init();
    screen._open();
  }

  /** In the next frame, after the call that caused it has answered. */
  private notifySoon(notice: number, id: string): void {
    this.scheduleOnce(() => G_Event.emit(notice, id));
  }
}
register({ ViewMsg });
