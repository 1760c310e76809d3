/** Shows new players how to look closer: it covers all but the level's picture until that was zoomed once. */
import { Event_key, G, UIView, View_key, viewType } from '#core';
import { type Node, register, Skeleton, type TouchEvent, tween } from '#engine';
import { type levelBase, levelMap, levelScreen } from '#game';
import { LoginModel } from '#libs';

const SPOTLIGHT = 1000;
const SECONDS = 0.3;

export class guide extends UIView {
  override viewType = viewType.guide;

  node_zz!: Node;
  node_mask!: Node;
  node_map!: Node;
  node_jt!: Node;

  private map: levelMap | null = null;
  private hasZoomed = false;

  override get coversGame(): boolean {
    return this.node_zz.active;
  }

  override checkView(): boolean {
    return LoginModel.instance.isNew && G.configData.getIsOpenNewGuide();
  }

  override init(): void {
    this.showParts(false);
    G.event.on(Event_key.levelGuide, this.lockBtn, this);
    G.event.on(View_key.show, this.makeRoom, this);
    G.event.on(View_key.hide, this.makeRoom, this);
    this.node_map.on('touchstart', this.touchStart, this);
    this.node_map.on('touchmove', this.touchMove, this);
    this.node_map.on('touchend', this.touchEnd, this);
    this.node_map.on('touchcancel', this.touchEnd, this);
    this.node_map.on('wheel', this.mouseWheel, this);
  }

  override onHide(): void {
    G.event.off(Event_key.levelGuide, this.lockBtn, this);
    G.event.off(View_key.show, this.makeRoom, this);
    G.event.off(View_key.hide, this.makeRoom, this);
    this.node_map.events.targetOff(this);
  }

  private showParts(on: boolean): void {
    for (const part of [this.node_zz, this.node_mask, this.node_map, this.node_jt]) part.active = on;
  }

  /** Puts the spotlight on the picture of a level that has just opened. */
  lockBtn(level?: levelBase): void {
    const picture = level?.getMapNode();
    if (!picture) return;
    this.map = picture.getComponent(levelMap);
    this.showParts(true);
    this.playFinger('shouzhi01');
    const area = picture.parent!;
    const { width, height } = area;
    const place = this.node.toLocal(area.worldPosition());
    for (const part of [this.node_mask, this.node_map, this.node_jt]) part.position = place;
    this.node_map.setSize(width, height);
    this.node_mask.setSize(SPOTLIGHT, SPOTLIGHT);
    tween(this.node_mask).to(SECONDS, { width, height }).start();
  }

  /** Popups and results lie beneath it, and could not be reached. */
  private makeRoom(): void {
    const isOverLevel = !!this.map?.isValid && levelScreen().isVisible;
    this.showParts(isOverLevel && G.viewMsg.screensOverGame().every(screen => screen === this));
  }

  private playFinger(animation: string): void {
    this.node_jt.getComponent(Skeleton)!.play(animation);
  }

  // ---- the picture moves as if the guide were not there

  touchStart(event: TouchEvent): void {
    this.map?.touchStart(event);
  }

  touchMove(event: TouchEvent): void {
    this.map?.touchMove(event);
    if (event.touches.length > 1) this.noteZoom();
  }

  mouseWheel(event: TouchEvent): void {
    this.map?.mouseWheel(event);
    this.noteZoom();
  }

  private noteZoom(): void {
    if (this.hasZoomed) return;
    this.hasZoomed = true;
    this.playFinger('shouzhi02');
  }

  touchEnd(event: TouchEvent): void {
    this.map?.touchEnd(event);
    if (this.hasZoomed) this.hideView();
  }
}
register({ guide });
