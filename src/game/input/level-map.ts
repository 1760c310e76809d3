/**
 * The picture of a level, behind the frame that its parent is: one finger moves it, two fingers or the wheel zoom it,
 * and a tap on the bare picture is the level's to judge.
 */
import { G, View } from '#core';
import { type Node, type Point, register, stopTweens, type TouchEvent, tween, view, Widget } from '#engine';
import type { levelBase } from '../level/level-base.ts';
import { levelScreen } from '../level/level-screen.ts';
import { fittingScale, keepCovered, largestScale, reach } from './map-frame.ts';
import { MiddlePart } from './middle-part.ts';
import { PictureTouches } from './picture-touches.ts';

const FRAME_HEIGHT = 920;
const SECONDS = 0.3;

export class levelMap extends View {
  private _level: levelBase | null = null;
  private _banMove = false;
  private _banScale = false;

  private fittedScale = 1;
  /** Its scale, or the one that it is growing to. */
  private aimedScale = 1;
  private readonly touches = new PictureTouches(this);

  override initOne(): void {
    this.node.on('touchstart', this.touchStart, this);
    this.node.on('touchmove', this.touchMove, this);
    this.node.on('touchend', this.touchEnd, this);
    this.node.on('touchcancel', this.touchEnd, this);
    this.node.on('wheel', this.mouseWheel, this);
    this.frame.parent!.on('size', this.init, this);
  }

  override onDestroy(): void {
    super.onDestroy();
    this.node.events.targetOff(this);
    this.node.parent?.parent?.events.targetOff(this);
  }

  bindLevel(level: levelBase): void {
    this._level = level;
  }

  // ---- the frame

  private get frame(): Node {
    return this.node.parent!;
  }

  /** What has to be seen of the picture's height. */
  private get middle(): number {
    return this.node.getComponent(MiddlePart)?.height ?? this.node.height;
  }

  /** Makes the frame as high as the level's row lets it, and the picture as high as the frame. */
  override init(): void {
    const { node, frame } = this;
    const alignment = frame.getComponent(Widget);
    if (alignment) alignment.enabled = false;
    const height = Math.min(frame.parent!.height, levelScreen().getConfig().maxHeight || FRAME_HEIGHT);
    this.fittedScale = fittingScale(height, node.height, this.middle);
    node.scale = this.aimedScale = this.fittedScale;
    const width = Math.min(node.width * node.scale, view.visibleWidth / G.Fun.getWindowScaling());
    frame.setPosition(0, 0);
    frame.setSize(width, height);
    this.setTargetPos(0, 0);
  }

  /** After the level has changed the picture's size. */
  refreshView(): void {
    this.init();
  }

  checkSize(): void {
    const alignment = this.frame.getComponent(Widget);
    if (!alignment) return;
    alignment.enabled = true;
    alignment.align();
  }

  // ---- moving and zooming

  banMove(on: boolean): void {
    this._banMove = on;
  }
  banScale(on: boolean): void {
    this._banScale = on;
  }

  /** The player sees only a part of it, or soon will. */
  get isZoomed(): boolean {
    return this.aimedScale > this.fittedScale;
  }

  get canZoom(): boolean {
    return !this._banScale;
  }

  /** False when it stays where it is. */
  private setTargetPos(dx: number, dy: number): boolean {
    const { x, y } = this.node;
    this.node.position = this.covering({ x: x + dx, y: y + dy });
    return this.node.x !== x || this.node.y !== y;
  }

  private covering(place: Point): Point {
    const { width, scale } = this.node;
    return keepCovered(place, { width: width * scale, height: this.middle * scale }, this.frame);
  }

  /** How far to the side it can go. */
  checkMoveRightMax(): number {
    return reach(this.node.width * this.node.scale, this.frame.width);
  }

  private addScale(change: number): void {
    const scale = this.node.scale + change;
    this.aimedScale = Math.min(largestScale(this.fittedScale), Math.max(this.fittedScale, scale));
    this.node.scale = this.aimedScale;
    this.setTargetPos(0, 0);
  }

  resetScale(): void {
    stopTweens(this.node);
    this.node.scale = this.aimedScale = this.fittedScale;
    this.node.setPosition(0, 0);
  }

  private scaleTo(scale: number, delay = 0): Promise<boolean> {
    this.aimedScale = scale;
    return tween(this.node)
      .delay(delay)
      .to(SECONDS, { scale }, { onUpdate: () => this.setTargetPos(0, 0) })
      .run();
  }

  playScaleAnim(big: boolean): void {
    stopTweens(this.node);
    void this.scaleTo(big ? largestScale(this.fittedScale) : this.fittedScale);
  }

  /** Zooms in and brings the node into view. Gives the place where it was before the picture moved. */
  async moveToNode(node: Node): Promise<Point> {
    stopTweens(this.node);
    await this.scaleTo(G.configData.getNewTipScale());
    const place = node.worldPosition();
    const { x, y } = this.node.toLocal(place);
    const { x: toX, y: toY } = this.covering({ x: -x, y: -y });
    await tween(this.node).to(SECONDS, { x: toX, y: toY }).run();
    return place;
  }

  /** The whole picture again, after a second to look. */
  resetOriginPos(): void {
    stopTweens(this.node);
    void this.scaleTo(this.fittedScale, 1);
  }

  // ---- fingers and wheel; the guide passes on touches of its own

  touchStart(event: TouchEvent): void {
    this.touches.start(event);
  }

  touchMove(event: TouchEvent): void {
    this.touches.move(event);
  }

  mouseWheel(event: TouchEvent): void {
    this.touches.turnWheel(event);
  }

  touchEnd(event: TouchEvent): void {
    this.touches.end(event);
  }

  /** By so much, as far as the frame stays covered. */
  moveMap(dx: number, dy: number): boolean {
    return !this._banMove && this.setTargetPos(dx, dy);
  }

  zoomBy(change: number): void {
    if (this._banScale) return;
    this.addScale(change);
    const { cell, scaleTouchCb } = this._level ?? {};
    if (cell && scaleTouchCb) scaleTouchCb.call(cell, change);
  }

  tapMap(event: TouchEvent): void {
    if (event.target === this.node) this._level?.tapPicture(event);
  }

  pullMap(event: TouchEvent): void {
    if (event.target === this.node) this._level?.dragInVain(event.startLocation);
  }
}
register({ levelMap });
