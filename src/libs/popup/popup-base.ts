import type { Point } from '#engine/geometry';
import { Node } from '#engine/node';
import { register } from '#engine/registry';
import { stopTweens, tween } from '#engine/tween';
import { BlockInput } from '#engine/widgets/block-input';
import { Button } from '#engine/widgets/button';
import { ColorBox } from '#engine/widgets/color-box';
import { Widget } from '#engine/widgets/widget';
import { AdManager } from '../ad/ad-manager.ts';
import { AppEvent, EventManager } from '../core/event-manager.ts';
import { callSafely } from '../core/settle.ts';
import * as RLog from '../log/r-log.ts';
import { ReportManager } from '../report/report-manager.ts';
import { PageBase } from '../scene/page-base.ts';
import { PopupCacheMode, PopupManager } from './popup-manager.ts';

export const AnimType = { SCALE: 0, FADE: 1 } as const;
export type AnimType = (typeof AnimType)[keyof typeof AnimType];

/**
 * Sits on the root of a popup's prefab. The dark shade behind the popup is as large as that root: one that is to darken
 * the whole screen carries a `Widget` that stretches it.
 */
export abstract class PopupBase extends PageBase {
  /** The shade keeps touches from what lies below. */
  blockInput = true;
  bgColor = 0x000000;
  bgOpacity = 200;
  anim = true;
  /** Whether the popup also leaves in motion. */
  hideAnim = true;
  animType: AnimType = AnimType.SCALE;
  /** How many seconds it takes to leave. */
  closeTime = 0.1;
  fullScreen = false;

  /** It is on the screen, or was and is only covered. */
  _isShow = false;

  private _name = '';
  private _closePosition: Point | null = null;

  /** Under which the manager knows it. */
  get popupName(): string {
    return this._name;
  }

  // ---- what a popup fills in

  /** Before it shows, also while it has to wait below another. Only the fields of the prefab are there yet. */
  init(_params?: unknown): void {}
  /** It stands still. */
  onShow(): void {}
  /** It begins to leave. */
  onHide(): void {}

  /** How popups close themselves. */
  removeUI(mode: PopupCacheMode = PopupCacheMode.ONCE): void {
    PopupManager.instance.remove(this.popupName, mode);
  }

  // ---- the shade

  override onLoad(): void {
    ReportManager.instance.reportEvent('lastUI', this.node.name);
    const shade = new Node('BgNode');
    shade.color = this.bgColor;
    shade.opacity = this.bgOpacity;
    shade.addComponent(ColorBox);
    shade.addComponent(Widget, widget => Object.assign(widget, { left: 0, right: 0, top: 0, bottom: 0 }));
    if (this.blockInput) this.blockBelow(shade);
    this.node.addChild(shade, -1);
  }

  /** A popup that is a button itself answers to taps on the shade as well. */
  private blockBelow(shade: Node): void {
    shade.addComponent(BlockInput);
    const button = this.getComponent(Button);
    if (button) shade.addComponent(Button).clicks = button.clicks;
  }

  /** The window may have changed while the popup was not in its full size. */
  updateAlignment(): void {
    this.getComponent(Widget)?.align();
  }

  // ---- what the manager calls

  _init(name: string, closePosition: Point | null, params: unknown): void {
    this._name = name;
    this._closePosition = closePosition;
    callSafely(() => this.init(params));
  }

  /** Settles when the popup stands still, or is gone before that. */
  async _show(): Promise<void> {
    this._isShow = true;
    this.pageShown(this.popupName);
    RLog.info('弹出页面', this.popupName);
    AdManager.instance.checkInterstitial(this.popupName);
    EventManager.instance.emit(AppEvent.POPUP_SHOW, this.popupName);
    if (this.anim) this.prepareEntry();
    this.node.active = true;
    if (!this.anim || (await this.enter())) {
      this.node.swallowsTouches = false;
      this.updateAlignment();
      callSafely(() => this.onShow());
    }
  }

  /** Invisible and in full size, so that what it holds can be laid out before it moves. */
  private prepareEntry(): void {
    stopTweens(this.node);
    this.node.swallowsTouches = true;
    this.node.setPosition(0, 0);
    this.node.scale = 1;
    this.node.opacity = 0;
  }

  private enter(): Promise<boolean> {
    const { node } = this;
    if (this.animType === AnimType.FADE) return tween(node).to(0.25, { opacity: 255 }).run();
    return tween(node).set({ scale: 0, opacity: 255 }).to(0.2, { scale: 1.1 }).to(0.05, { scale: 1 }).run();
  }

  /** Settles when the popup can't be seen any more, or was called back. */
  async _hide(animate = true): Promise<void> {
    this._isShow = false;
    this.pageHidden(this.popupName);
    EventManager.instance.emit(AppEvent.POPUP_HIDE, this.popupName);
    callSafely(() => this.onHide());
    stopTweens(this.node);
    this.node.swallowsTouches = true;
    if (!this.anim || !this.hideAnim || !animate || (await this.leave())) this.node.active = false;
  }

  private leave(): Promise<boolean> {
    const end = this.animType === AnimType.SCALE ? { scale: 0 } : { opacity: 0 };
    return tween(this.node)
      .to(this.closeTime, { ...end, ...this._closePosition })
      .run();
  }
}
register({ PopupBase });
