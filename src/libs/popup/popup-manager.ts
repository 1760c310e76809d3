import { reportError } from '#engine/events';
import type { Point } from '#engine/geometry';
import type { Node } from '#engine/node';
import { Prefab } from '#engine/prefab';
import { BlockInput } from '#engine/widgets/block-input';
import { loadAsset } from '../assets/engine-util.ts';
import { addLayer, rootNode } from '../core/app-base.ts';
import { AppEvent, EventManager } from '../core/event-manager.ts';
import * as Logger from '../log/logger.ts';
import type { PopupBase } from './popup-base.ts';
import { Toast } from './toast.ts';

/** What stays of a popup that was closed. */
export const PopupCacheMode = {
  ONCE: 0,
  /** Its prefab. */
  CACHE: 1,
  /** The popup itself, as it was. */
  AWAY: 2,
} as const;
export type PopupCacheMode = (typeof PopupCacheMode)[keyof typeof PopupCacheMode];

/** One of `name`, `prefab` and `path` must be there. */
export interface PopupShowOptions {
  /** Two popups of one name are the same popup. */
  name?: string;
  prefab?: Prefab;
  path?: string;
  bundleName?: string;
  /** A popup with a lower one than the top waits below it. */
  priority?: number;
  params?: unknown;
  /** Leaves the popups below on the screen. */
  keep?: boolean;
  /** Where the popup moves to as it leaves. */
  closePosition?: Point;
}

type Request = PopupShowOptions & { name: string };

const componentOf = (node: Node): PopupBase | null => node.getComponent<PopupBase>('PopupBase');

/** Keeps the popups in a stack, of which the top shows, and deals with one request after another. */
export class PopupManager {
  private static made: PopupManager | undefined;
  static get instance(): PopupManager {
    PopupManager.made ??= new PopupManager();
    return PopupManager.made;
  }

  /** Names, the lowest first. */
  private readonly _popups: string[] = [];
  private readonly _nodeMap = new Map<string, Node>();
  private readonly _prefabMap = new Map<string, Prefab>();
  private readonly _showOptions: Request[] = [];
  /** The request in hand. Each ends its own turn, and none that of another. */
  private _dealing: Request | null = null;
  private popupNode: Node | null = null;
  /** Keeps touches from the game while a popup is on its way. */
  private _blockInputNode!: Node;

  /** Once, after the root node was made. */
  init(): void {
    if (this.popupNode) throw new Error('PopupManager已经初始化了');
    this.popupNode = addLayer('PopupNode', rootNode, 1);
    this._blockInputNode = addLayer('blockInputNode', this.popupNode, -1);
    this._blockInputNode.addComponent(BlockInput);
    this._blockInputNode.active = false;
  }

  get popups(): readonly string[] {
    return this._popups;
  }
  has(name: string): boolean {
    return this._popups.includes(name);
  }
  getCurrentName(): string | null {
    return this._popups.at(-1) ?? null;
  }
  getCurrentPopup(): Node | null {
    return this.getPopup(this.getCurrentName() ?? '');
  }
  getPopup(name: string): Node | null {
    return this._nodeMap.get(name) ?? null;
  }

  // ---- showing

  show(options: PopupShowOptions): void {
    if (!this.popupNode) throw new Error('请先初始化PopupManager');
    const name = options.name || (options.prefab?.name ?? options.path ?? '').split('/').at(-1);
    if (!name) throw new Error('name、prefab、path不同同时为空');
    options.name = name;
    const request = { ...options, name };
    if (this._dealing) this._showOptions.push(request);
    else void this.deal(request);
  }

  private async deal(request: Request): Promise<void> {
    this._dealing = request;
    this._blockInputNode.active = true;
    try {
      const showing = this.present(request);
      if (showing) await showing;
    } catch (error) {
      reportError(error);
    }
    if (this._dealing === request) this.dealNext();
  }

  private dealNext(): void {
    this._dealing = null;
    const next = this._showOptions.shift();
    if (next) void this.deal(next);
    else this._blockInputNode.active = false;
  }

  /** A promise only where something has to be waited for: a popup that is at hand is there at once. */
  private present(request: Request): Promise<void> | undefined {
    const { name, path, prefab = this._prefabMap.get(name) } = request;
    if (name === this.getCurrentName()) return void Logger.w(`${name}弹框已经显示`);
    const node = this._nodeMap.get(name) ?? prefab?.instantiate();
    if (node) return this.place(node, request);
    if (!path) throw new Error('首次创建必须传入prefab或者path');
    return this.load(path, request);
  }

  private async load(path: string, request: Request): Promise<void> {
    const { name, bundleName } = request;
    const prefab = await loadAsset({ paths: path, type: Prefab, bundleName }).catch(() => null);
    if (!prefab) {
      Toast.makeText(null, '网络不给力，请稍后再试', Toast.LENGTH_LONG).show();
      return Logger.e(`${path}加载失败`);
    }
    this._prefabMap.set(name, prefab);
    if (this._dealing !== request) return Logger.w(`${name}已取消显示`);
    return this.place(prefab.instantiate(), request);
  }

  private place(node: Node, request: Request): Promise<void> | undefined {
    const { name, priority = 0, keep, closePosition = null, params } = request;
    const popup = componentOf(node);
    if (!popup) {
      node.destroy();
      throw new Error('请将Popup继承PopupBase');
    }
    this._nodeMap.set(name, node);
    this.forget(name);
    const top = this.getCurrentPopup()?.zIndex ?? 0;
    const waits = priority < top;
    if (waits) node.active = false;
    else if (!keep) for (const covered of this._popups) this._nodeMap.get(covered)!.active = false;
    this._popups.splice(waits ? -1 : this._popups.length, 0, name);

    popup._init(name, closePosition, params);
    node.setParent(this.popupNode);
    node.zIndex = priority;
    return waits ? undefined : this.showPopup(popup);
  }

  /** Whoever already waits has their turn at once; whoever comes now, when the popup stands still. */
  private showPopup(popup: PopupBase): Promise<void> | undefined {
    const isLast = !this._showOptions.length;
    const shown = popup._show();
    EventManager.instance.emit(AppEvent.POPUP_CHANGED);
    return isLast ? shown : undefined;
  }

  // ---- removing

  remove(name: string, mode: PopupCacheMode = PopupCacheMode.ONCE, animate = true): void {
    const wasTop = this._popups.indexOf(name) === this._popups.length - 1;
    this.forget(name);
    this.hidePopup(name, mode, animate);
    if (!wasTop) return;
    this.showLast();
    EventManager.instance.emit(AppEvent.POPUP_CHANGED);
  }

  removeAll(mode: PopupCacheMode = PopupCacheMode.ONCE, animate = false): void {
    const top = this.getCurrentName();
    for (const name of [...this._nodeMap.keys()]) {
      if (name === top) continue;
      this.forget(name);
      this.hidePopup(name, mode, false);
    }
    if (top) this.remove(top, mode, animate);
    else EventManager.instance.emit(AppEvent.POPUP_CHANGED);
    this._showOptions.length = 0;
    this.dealNext();
  }

  private forget(name: string): void {
    const index = this._popups.indexOf(name);
    if (index >= 0) this._popups.splice(index, 1);
  }

  private hidePopup(name: string, mode: PopupCacheMode, animate: boolean): void {
    const node = this._nodeMap.get(name);
    if (!node) return Logger.w(`${name}已被销毁`);
    if (mode !== PopupCacheMode.AWAY) this._nodeMap.delete(name);
    if (mode === PopupCacheMode.ONCE) this._prefabMap.delete(name);
    const remove = () => {
      if (mode !== PopupCacheMode.AWAY) node.destroy();
      // Shown again while it was leaving, it stays.
      else if (!this.has(name)) node.removeFromParent();
    };
    if (!node.active) return remove();
    const hidden = componentOf(node)!._hide(animate);
    if (animate) void hidden.then(remove);
    else remove();
  }

  /** The popup that is on top now comes back as it was, or, if it had to wait until now, makes its entry. */
  private showLast(): void {
    const node = this.getCurrentPopup();
    if (!node || node.active) return;
    const popup = componentOf(node)!;
    if (popup._isShow) node.active = true;
    else void popup._show();
  }
}
