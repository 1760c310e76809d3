/** Lets the player drag one node. The level says how it may move and what becomes of it at the end. */
import { G, View } from '#core';
import { isTap, type Node, type Point, Rect, register, type TouchEvent, tween } from '#engine';
import type { LevelFaults } from '../level/level-faults.ts';
import { giveWay, settle } from './give-way.ts';
import { follow, MoveCode, wayOf, within } from './move-codes.ts';
import { OneFinger } from './one-finger.ts';

/** Above its siblings while it is held. */
const RAISED = 3;

export class levelDrag extends View {
  protected _level!: LevelFaults;

  /** What moves; the component's own node, unless it was set before. */
  protected _moveNode: Node | null = null;

  /** Touched, and the finger has not moved away yet. */
  protected _press = false;

  /** Where the finger came down; at the end the way back there. */
  protected _movePos: Point = { x: 0, y: 0 };

  private _basePos: Point = { x: 0, y: 0 };
  /** Where the present touch found it. */
  private heldAt: Point = { x: 0, y: 0 };
  private _brotherIdx = 0;
  private _moveType: number = MoveCode.free;

  private _isOffset = false;
  private _offset: Point = { x: 0, y: 0 };
  private _clampfX = 0;
  private _clampfY = 0;

  protected _itemId = 0;

  private readonly holder = new OneFinger();

  override initOne(): void {
    this._moveNode ??= this.node;
    this._basePos = this._moveNode.position;
    this._brotherIdx = this._moveNode.siblingIndex;
    for (const type of ['touchstart', 'touchmove', 'touchend', 'touchcancel']) this.node.on(type, this.hear, this);
  }

  override onDestroy(): void {
    super.onDestroy();
    this.node.events.targetOff(this);
  }

  bindLevel(level: LevelFaults): void {
    this._level = level;
  }

  // ---- settings

  /** Where it goes back to. */
  setBasePos(place: Point): void {
    this._basePos = place;
  }
  getBasePos(): Point {
    return this._basePos;
  }

  /** It stays under the finger where it was grabbed, in place of jumping to its middle. */
  setIsOffset(on: boolean): void {
    this._isOffset = on;
  }

  /** How far from its resting place it may go; 0 is no limit. */
  setMoveDisClampf(x: number, y: number): void {
    this._clampfX = x;
    this._clampfY = y;
  }

  // ---- what levels ask in `dragResetPos`

  /** In the world, for comparing it with a target; empty while it is hidden. */
  getBox(): Rect {
    return (this._moveNode && G.Fun.getWorldBoundingBox(this._moveNode)) ?? new Rect();
  }

  /** How far the finger went: 1 in all, 2 sideways, 3 up or down. */
  getMoveDir(kind: number): number {
    const { x, y } = this._movePos;
    if (kind === 2) return Math.abs(x);
    return kind === 3 ? Math.abs(y) : Math.hypot(x, y);
  }

  getItemId(): number | string {
    return this._itemId;
  }

  getPress(): boolean {
    return this._press;
  }

  // ---- the touch

  private hear(event: TouchEvent): void {
    if (!this.isMeant(event)) return;
    if (event.type === 'touchstart') this.touchStart(event);
    else if (event.type === 'touchmove') this.touchMove(event);
    else if (event.isShutOut) this.shutOut(event);
    else this.touchEnd(event);
  }

  /** What can be dragged belongs to one finger at a time. */
  protected isMeant(event: TouchEvent): boolean {
    return this.holder.isFrom(event);
  }

  protected touchStart(event: TouchEvent): void {
    this._movePos = event.location;
    this._press = true;
    settle(this._moveNode!);
    this.heldAt = this._moveNode!.position;
    if (this._isOffset) this._offset = this.grabOffset(event.location);
    this._level.dragStart(this.node);
    this._moveNode!.zIndex = RAISED;
  }

  /** In world units. */
  private grabOffset(finger: Point): Point {
    const node = this._moveNode!;
    const touched = node.parent!.toLocal(finger);
    const scale = this._level.mapNode?.scale ?? 1;
    return { x: (node.x - touched.x) * scale, y: (node.y - touched.y) * scale };
  }

  protected touchMove(event: TouchEvent): void {
    if (this.isStill(event)) return;
    let { x, y } = event.location;
    if (this._isOffset) {
      x += this._offset.x;
      y += this._offset.y;
    }
    this._moveType = this._level.dragMove(this.node.name, { x, y });
    if (this._moveType === MoveCode.none) return;
    event.stop();
    this.setPos({ x, y }, this._moveType);
  }

  /** Until the finger first leaves the place where it came down. */
  protected isStill(event: TouchEvent): boolean {
    if (this._press && isTap(event)) return true;
    this._press = false;
    return false;
  }

  protected touchEnd(event: TouchEvent): void {
    const { x, y } = event.location;
    this._movePos = { x: this._movePos.x - x, y: this._movePos.y - y };
    const wasPan = !this._press && this._moveType === MoveCode.none;
    if (!wasPan && this._level.dragResetPos(this)) this.goBack();
    this.lower();
    this._press = false;
  }

  /** To where it is among its siblings. */
  protected lower(): void {
    const node = this._moveNode!;
    node.zIndex = 0;
    node.siblingIndex = this._brotherIdx;
  }

  /** A mere tap shows which way it can be moved. */
  private goBack(): void {
    const node = this._moveNode!;
    const isHome = node.x === this._basePos.x && node.y === this._basePos.y;
    if (this._press && isHome) void giveWay(node, wayOf(this._moveType));
    else this.resetPos();
  }

  /** The level takes no touches any more: this is no tap, and what was held is let go where it was picked up. */
  protected shutOut(event: TouchEvent): void {
    if (!this._press) this._moveNode!.position = this.heldAt;
    this._press = false;
    this.touchEnd(event);
  }

  /** Back to its resting place; with 0 at once. */
  resetPos(seconds = 0.1): void {
    const node = this._moveNode!;
    if (seconds > 0)
      tween(node)
        .to(seconds, { ...this._basePos, angle: 0 })
        .start();
    else node.position = this._basePos;
  }

  /** To a place in the world, as far as the move code lets it. */
  setPos(place: Point, code: number = MoveCode.free): void {
    const node = this._moveNode!;
    const { x, y } = follow(code, node.parent!.toLocal(place), node.position, this._basePos);
    node.setPosition(within(x, this._basePos.x, this._clampfX), within(y, this._basePos.y, this._clampfY));
  }
}
register({ levelDrag });
