/** The scene behind its window: one finger moves it, two fingers or the wheel zoom it, and a tap is the level's. */
import { G } from '#core';
import {
  Component,
  hasStrayed,
  type Node,
  type Point,
  register,
  stopTweens,
  type Touch,
  type TouchEvent,
  tween,
  view,
} from '#engine';
import { Config_Vomtra } from './config.ts';

/** So far a finger may stray and still tap. */
const TAP = 5;
const SPEED = { hosts: 0.69, others: 0.897 };
const PINCH = 0.3;
const STILL = 2;
const WHEEL_STEP = 0.01;
/** Zoom at which a tool shows a thing. */
const TIP_SCALE = 1;
/** By tools and list, unfolded and folded: what lies there can be brought above them. */
export const covered = { up: 420, down: 236 };
const GLIDE = 0.3;

/** What the map tells of. */
export interface MapLevel {
  clickMap(point: Point): void;
  mapTochStartEvent(): void;
  mapTouchEndEvent(): void;
}

const limit = (value: number, one: number, other: number) =>
  Math.min(Math.max(value, Math.min(one, other)), Math.max(one, other));

export class Brel1_LevelMap extends Component {
  /** Fingers neither move nor zoom; taps go on. */
  lock = false;

  private _clampScale = 1;
  private _clampScaleMax = 1.5;
  private moveSpeed = 1;
  /** What is covered by the panel can be brought above it. */
  private bottom = 0;

  private readonly touches = new Map<number, Touch>();
  private isMoving = false;
  private _isScale = false;
  private _click = false;
  private _isInit = false;
  private _level: MapLevel | null = null;

  private get maskNode(): Node {
    return this.node.parent!;
  }

  bindLevel(level: MapLevel): void {
    this._level = level;
  }

  // ---- the start

  init(): void {
    if (!this._isInit) this.listen();
    // It may have been on its way to a thing of the old level.
    stopTweens(this.node);
    // A finger that lay on the old level when it went says no more of itself.
    this.touches.clear();
    this.isMoving = false;
    this._isScale = false;
    const { node, maskNode } = this;
    const picture = node.children[0]!.children[0]!.children[0]!;
    node.setSize(picture.width, picture.height);
    maskNode.width = view.visibleWidth / G.Fun.getWindowScaling();

    this.limitZoom();
    this.moveSpeed = 'wx' in globalThis || 'tt' in globalThis ? SPEED.hosts : SPEED.others;
    node.scale = Math.max(this._clampScale, Number(Config_Vomtra.getInstance().getGameCfg().canvas_inti));
    node.setPosition(0, 0);
    this.lock = false;
    void this.refreshBottom(covered.up, false);
  }

  private limitZoom(): void {
    const { node, maskNode } = this;
    const canvas_max = Number(Config_Vomtra.getInstance().getGameCfg().canvas_max);
    this._clampScale = Math.max(maskNode.width / node.width, maskNode.height / node.height);
    this._clampScaleMax = canvas_max < this._clampScale ? this._clampScale + 1 : canvas_max;
  }

  /** The phone was turned: no edge of the picture comes inside. */
  private refit(): void {
    this.limitZoom();
    this.smoothOperate({ x: 0, y: 0 }, this.node.scale);
  }

  private listen(): void {
    this._isInit = true;
    this.maskNode.on('size', this.refit, this);
    this.node.on('touchstart', this.touchStart, this);
    this.node.on('touchmove', this.touchMove, this);
    this.node.on('touchend', this.touchEnd, this);
    this.node.on('touchcancel', this.touchCancel, this);
    this.node.on('wheel', this.mouseWheel, this);
  }

  // ---- where the map may be

  /** Its edge never comes inside the window. */
  private clamp({ x, y }: Point): Point {
    const { node, maskNode } = this;
    const sideways = (node.width * node.scale - maskNode.width) / 2;
    const upright = (node.height * node.scale - maskNode.height) / 2;
    return { x: limit(x, -sideways, sideways), y: limit(y, -upright, upright + this.bottom) };
  }

  async refreshBottom(bottom: number, animate = true): Promise<void> {
    this.bottom = bottom;
    const { x, y } = { x: this.node.x, y: this.clamp(this.node.position).y };
    if (animate) await tween(this.node).to(GLIDE, { x, y }).run();
    else this.node.setPosition(x, y);
  }

  /** The place under the fingers stays there. */
  smoothOperate(point: Point, scale: number): void {
    const { node } = this;
    const next = limit(scale, this._clampScale, this._clampScaleMax);
    const change = next - node.scale;
    node.scale = next;
    node.position = this.clamp({ x: node.x - point.x * change, y: node.y - point.y * change });
  }

  // ---- to a thing

  private placeFor(target: Node, offset: number, scale = this.node.scale): Point {
    const { node } = this;
    const { x, y } = node.toLocal(target.worldPosition());
    const side = (at: number, now: number) => (at > now ? -offset : offset);
    return this.clamp({ x: -x * scale + side(x, node.x), y: -y * scale + side(y, node.y) });
  }

  quickMoveToNode(target: Node): void {
    this._level?.mapTochStartEvent();
    this.node.position = this.placeFor(target, 0);
  }

  async moveToNode(target: Node, offset = 0, zoom = true): Promise<void> {
    const { node } = this;
    this._level?.mapTochStartEvent();
    stopTweens(node);
    if (zoom) {
      const scale = Math.max(TIP_SCALE, this._clampScale);
      const follow = () => {
        const goal = this.placeFor(target, offset, scale);
        node.setPosition(node.x + (goal.x - node.x) / 10, node.y + (goal.y - node.y) / 10);
      };
      const hasArrived = await tween(node).to(1, { scale }, { onUpdate: follow }).run();
      if (!hasArrived) return;
      // Slow phones draw too few steps to arrive.
      node.position = this.placeFor(target, offset);
    } else await tween(node).to(GLIDE, this.placeFor(target, offset)).run();
    this._level?.mapTochStartEvent();
  }

  // ---- fingers

  private touchStart({ touch }: TouchEvent): void {
    this.touches.set(touch.id, touch);
    this._click = this.touches.size % 2 === 1;
    if (this.touches.size === 1) this._isScale = false;
    this._level?.mapTochStartEvent();
  }

  private touchMove(event: TouchEvent): void {
    if (this.lock) return;
    // A tool may be on its way to a thing: the finger decides.
    stopTweens(this.node);
    const { touch, delta } = event;
    if (this.touches.size > 1) {
      if (!this.pinch(event)) return;
    } else if (!this._isScale && (this.isMoving || hasStrayed(touch, TAP))) {
      const { x, y } = this.node;
      this.isMoving = true;
      this.node.position = this.clamp({ x: x + delta.x * this.moveSpeed, y: y + delta.y * this.moveSpeed });
    }
    this._level?.mapTouchEndEvent();
  }

  /** The moving finger against the other. */
  private pinch({ touch, delta }: TouchEvent): boolean {
    const other = [...this.touches.values()].find(({ id }) => id !== touch.id)!;
    this._isScale = true;
    if (Math.abs(delta.x + delta.y) <= STILL) return false;
    const { node } = this;
    const [one, two] = [node.toLocal(touch), node.toLocal(other)];
    const span = { x: one.x - two.x, y: one.y - two.y };
    const factor =
      Math.abs(span.x) > Math.abs(span.y) ? delta.x / node.scale / span.x : delta.y / node.scale / (span.y || 1);
    this.smoothOperate({ x: (one.x + two.x) / 2, y: (one.y + two.y) / 2 }, node.scale + PINCH * factor);
    return true;
  }

  private touchEnd(event: TouchEvent): void {
    this.touches.delete(event.touch.id);
    const wasTap = this._click && !this.isMoving && !this._isScale;
    if (!this.touches.size) this._isScale = false;
    this.isMoving = false;
    if (!wasTap) return void this._level?.mapTouchEndEvent();
    if (event.target === this.node) this._level?.clickMap(event.location);
  }

  private touchCancel({ touch }: TouchEvent): void {
    this.touches.delete(touch.id);
    if (!this.touches.size) this._isScale = false;
    this.isMoving = false;
  }

  private mouseWheel(event: TouchEvent): void {
    if (this.lock) return;
    const step = event.wheel > 0 ? WHEEL_STEP : -WHEEL_STEP;
    this.smoothOperate(this.node.toLocal(event.location), this.node.scale + step);
    this._level?.mapTouchEndEvent();
  }
}
register({ Brel1_LevelMap });
