/** A screen: opened, covered, hidden and removed by the screen manager, under its class name. */
import { clock, loop, stopTweens, type TouchEvent, tween } from '#engine';
import { log } from '#engine/log';
import { Ani_tag, type ViewLayer, viewType } from '../port.ts';
import { ExtView } from './ext-view.ts';
import { blocksInput, isShaded, type Layer, overGame } from './layer.ts';

/** The second tap of a hasty finger comes within so many seconds. */
const HASTE = 0.3;

/** `Data` is what the screen is opened with. */
export abstract class UIView<Data extends object = Record<string, unknown>> extends ExtView {
  /** The layer it opens on. */
  viewType: ViewLayer = viewType.mabove;

  /** A tap on `btn_shade` closes it. */
  shadeClose = false;

  /** Set by the screen manager. */
  layer: Layer | null = null;

  private given: Data | null = null;
  private closing = false;
  private moving = false;
  private settling = 0;
  /** Whether the screen lives on in a paused game, while a movement makes it do so anyway. */
  private outlivedPause: boolean | null = null;

  /** An empty record when the screen was opened without any. */
  get data(): Data {
    return this.given ?? ({} as Data);
  }
  set data(data: Data | null | undefined) {
    this.given = data ?? null;
  }

  // ---- hooks

  /** Before each show; false refuses it. */
  checkView(): boolean | Promise<boolean> {
    return true;
  }
  /** When the opening or closing animation has ended. */
  viewAniEnd(_opening: boolean): void {}
  /** After the closing animation, before the screen leaves its layer. */
  willHide(): void {}
  /** `data` can still be read. */
  onHide(): void {}

  isShowShade(): boolean {
    return isShaded(this.viewType);
  }

  /** While it is shown, the player reaches nothing of the game beneath. */
  get coversGame(): boolean {
    return overGame.includes(this.viewType) || this.viewType === viewType.desc || this.viewType === viewType.loading;
  }

  get isClosing(): boolean {
    return this.closing;
  }

  /** An opening or closing animation runs. */
  get isMoving(): boolean {
    return this.moving;
  }

  /** In the middle of its layer, wherever the prefab was drawn. */
  override __init(): void {
    this.node.setPosition(0, 0);
    super.__init();
  }

  /** Its data stays: it may only be covered, and then comes back. */
  _hide(): void {
    this.isVisible = false;
    this.closing = false;
    this.onHide();
  }

  /** It may go with its scene, and then still has to say goodbye. */
  override onDestroy(): void {
    if (this.isVisible) this._hide();
  }

  override _remove(): void {
    this.isVisible = false;
    this.layer = null;
    super._remove();
  }

  // ---- closing itself

  click_btn_close(): void {
    this.hideView();
  }

  click_btn_shade(): void {
    if (this.shadeClose) this.hideView();
  }

  /** A second thumb may still have rested on another button as the first one closed the screen. */
  override _btn_click(event: TouchEvent, data: string): void {
    if (!this.closing) super._btn_click(event, data);
  }

  /** The shade answers no press. */
  override _btn_vary(released: boolean, data: string): boolean {
    return !data.startsWith('btn_shade') && super._btn_vary(released, data);
  }

  override hideView(id?: string, ...rest: [(string | true)?, unknown?, string?, boolean?]): void {
    log('关闭:', id);
    super.hideView(id ?? this.getClassName(), ...rest);
  }

  override removeView(id?: string, ...rest: [(string | true)?, unknown?, string?]): void {
    super.removeView(id ?? this.getClassName(), ...rest);
  }

  // ---- coming and going

  /** Starts the opening animation and goes on at once. */
  _open(): void {
    if (this.closing) return;
    if (!this.isShowShade()) {
      if (blocksInput(this.viewType)) this.settle();
      return this.viewAniEnd(true);
    }
    this.startMoving();
    this.addWidget(this.node, true);
    if (this.layer?.darken(() => this.appear())) this.node.scale = 0;
    else this.appear();
  }

  /** A second tap on the button that led here is not meant for what now lies in its place. */
  protected settle(seconds = HASTE): void {
    const { node } = this;
    clock.clear(this.settling);
    node.swallowsTouches = true;
    // By the clock: a popup that pauses the game must not keep the player out.
    this.settling = clock.setTimeout(() => {
      node.swallowsTouches = false;
    }, seconds * 1000);
  }

  private appear(): void {
    // It may have been closed or covered while the shade came up.
    if (!this.moving || this.closing || !this.isVisible) return;
    this.node.scale = 1;
    if (this.viewType === viewType.desc || !this.canMove) return this.endOpening();
    this.node.opacity = 0;
    tween(this.node)
      .tag(Ani_tag.UIView)
      .delay(0.1)
      .set({ scale: 0.8, opacity: 100 })
      .to(0.3, { scale: 1, opacity: 255 }, { easing: 'expoOut' })
      .call(() => this.endOpening())
      .start();
  }

  private endOpening(): void {
    this.node.opacity = 255;
    this.rest();
    this.viewAniEnd(true);
  }

  /** Settles when the screen has gone from sight; at once when nothing can move. */
  async _close(isTop: () => boolean): Promise<void> {
    if (this.closing) return;
    this.closing = true;
    if (!this.isShowShade()) return this.viewAniEnd(false);
    this.endMoving();
    if (this.viewType === viewType.desc) return;
    this.startMoving();
    if (this.canMove) {
      await tween(this.node).tag(Ani_tag.UIView).to(0.3, { scale: 1.2, opacity: 0 }, { easing: 'backIn' }).run();
      if (isTop() && this.canMove) await this.layer?.lighten();
    }
    this.rest();
    this.viewAniEnd(false);
  }

  /** A hidden node and a paused game keep tweens waiting, and whoever waits for them. */
  private get canMove(): boolean {
    return this.node.isActive && !loop.paused;
  }

  /** Breaks off what moves; whoever waits for it goes on. */
  endMoving(): void {
    stopTweens(this.node, Ani_tag.UIView);
    this.rest();
  }

  /** The game may be paused on the way; a popup that then stood still would keep the player from whatever paused it. */
  private startMoving(): void {
    this.endMoving();
    this.moving = true;
    this.node.swallowsTouches = true;
    this.outlivedPause = this.node.ignoresPause;
    this.node.ignoresPause = true;
  }

  private rest(): void {
    this.moving = false;
    this.node.swallowsTouches = false;
    this.node.ignoresPause = this.outlivedPause ?? this.node.ignoresPause;
    this.outlivedPause = null;
  }
}
