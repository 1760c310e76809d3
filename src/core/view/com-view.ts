/** Taps by name, and the shortcuts that every screen and level uses: screens, toast, waits, animations, the record. */
import type { Skeleton, TouchEvent } from '#engine';
import { log } from '#engine/log';
import { playWithin } from '../fun/sk-play-anim.ts';
import { sleep } from '../fun/sleep.ts';
import { G_Playinfo } from '../player/playinfo.ts';
import { type PropertyId, type PropertyName, type PropertyValue, property } from '../player/properties.ts';
import type { ViewLayer } from '../port.ts';
import { BaseView } from './base-view.ts';
import { screens } from './screens.ts';
import type { UIView } from './ui-view.ts';

type Click = (event: TouchEvent, tab?: string) => void;

export abstract class ComView extends BaseView {
  readonly playType = property;

  /** From each show until the hide. */
  isVisible = false;

  // ---- hooks

  /** Once, when all nodes are bound. */
  initOne(): void {}
  /** On every show of a screen; once for a level. */
  init(): void {}
  /** Before `click_<name>`; false cancels it. */
  btn_click(_event: TouchEvent, _name: string, _tab?: string): boolean | void {}
  /** On press and release; false leaves the button's looks alone. */
  btn_vary(_released: boolean, _name: string, _tab?: string): boolean | void {
    return true;
  }
  /** On every release. */
  btn_effect(_name: string, _tab?: string): void {}

  override __init(): void {
    if (this.hasBound) return;
    super.__init();
    this.initOne();
  }

  _init(): void {
    this.isVisible = true;
    this.init();
  }

  // ---- taps

  /** Where every button of the view arrives, with its node's name and, in lists, the row's tab. */
  _btn_click(event: TouchEvent, data: string): void {
    const [name, tab] = this.splitData(data);
    if (this.btn_click(event, name, tab) === false) return;
    const handler = (this as unknown as Record<string, Click | undefined>)[`click_${name}`];
    handler?.call(this, event, tab);
  }

  /** Whether the button may show that it is pressed or released. */
  _btn_vary(released: boolean, data: string): boolean {
    const [name, tab] = this.splitData(data);
    if (released) this.btn_effect(name, tab);
    return this.btn_vary(released, name, tab) !== false;
  }

  private splitData(data: string): [name: string, tab?: string] {
    return data.split(this.__tab, 2) as [string, string?];
  }

  // ---- screens

  showView(id: string, data?: unknown, bundle?: string, withLoading?: boolean): Promise<boolean> | null {
    return screens.showView(id, data, bundle, withLoading);
  }
  loadView(id: string, bundle?: string): Promise<UIView | null> {
    return screens.loadView(id, bundle);
  }
  hideView(id?: string, next?: string | true, nextData?: unknown, nextBundle?: string, withLoading?: boolean): void {
    if (id) screens.hideView(id, next, nextData, nextBundle, withLoading);
  }
  removeView(id?: string, next?: string | true, data?: unknown, _bundle?: string): void {
    if (id) screens.removeView(id, next, data);
  }
  getViewById<V extends UIView = UIView>(id: string | (abstract new () => V)): V | undefined {
    return screens.getViewById(id);
  }
  getViewByType(layer: ViewLayer): UIView | null {
    return screens.getViewByType(layer);
  }

  /** The toast. */
  tip(message: string, delay?: number): void {
    screens.toast(message, delay);
  }

  log(...values: unknown[]): void {
    log(...values);
  }

  // ---- time and animation

  /** A promise on the view's own timers: it stands still while the view is hidden and never settles once they are cancelled. */
  sleep(seconds = 0): Promise<void> {
    return sleep(this, seconds);
  }

  /** Plays once; with a duration, in that many seconds. */
  playSpOneAni(skeleton: Skeleton, name = 'animation', duration = 0): Promise<void> {
    return this.playSpOneEventAni(skeleton, name, duration);
  }

  playSpOneEventAni(
    skeleton: Skeleton,
    name = 'animation',
    duration = 0,
    onEvent?: (event: string) => void,
  ): Promise<void> {
    return new Promise(resolve => {
      const entry = playWithin(skeleton, name, false, duration);
      const end = () => {
        skeleton.timeScale = 1;
        resolve();
      };
      // What cannot play keeps nobody waiting.
      if (!entry) return end();
      if (onEvent) entry.on('event', onEvent);
      entry.on('complete', end);
    });
  }

  playSpAni(skeleton: Skeleton, name = 'animation', loop = true, duration = 0): void {
    playWithin(skeleton, name, loop, duration);
  }

  // ---- the player record

  playGet<Name extends PropertyName>(id: PropertyId<Name>): PropertyValue<Name> {
    return G_Playinfo.getData(id);
  }
  playSet<Name extends PropertyName>(id: PropertyId<Name>, value: PropertyValue<Name>, save = true): void {
    G_Playinfo.setData(id, value);
    if (save) G_Playinfo.save(id);
  }
  playSetObj(values: Record<number, unknown>, save = true): void {
    for (const [id, value] of Object.entries(values)) this.playSet(Number(id), value as never, save);
  }
  /** Adds an amount. */
  playChange<Name extends PropertyName>(id: PropertyId<Name>, amount: PropertyValue<Name>, save = true): void {
    G_Playinfo.setValue(id, amount);
    if (save) G_Playinfo.save(id);
  }
  playSave(...ids: PropertyId[]): void {
    G_Playinfo.save(...ids);
  }
}
