/**
 * Shows a part of a larger node, which the player moves with a finger or the wheel.
 *
 * Offsets are how far the content has been moved on from its start, to the left and upwards: never below 0.
 * The node emits "scroll" whenever the offset changes, and "scrollEnd" when the content has come to rest.
 */
import { clock } from '../clock.ts';
import { Component } from '../component.ts';
import type { Point } from '../geometry.ts';
import { Node } from '../node.ts';
import { ref } from '../references.ts';
import { register } from '../registry.ts';
import { type Touch, type TouchEvent, type TouchWatcher, touches } from '../touch.ts';
import { stopTweens, tween } from '../tween.ts';

/** Props go to places far to the side as well. */
const LIFTED = 2;
/** A finger that moved less may still mean what lies beneath it. */
const DRAG_START = 8;
/** Pulled so far out of a list that scrolls the other way, a thing is no longer the list's. */
const PULLED_OUT = 40;
/** How much of a pull beyond the edge the content follows. */
const STRETCH = 0.4;
/** A thrown content runs on for as far as it would have moved in this time. */
const THROW_SECONDS = 0.35;
/** Milliseconds over which the speed of a finger is measured. */
const RECENT = 100;
const SETTLE_SECONDS = 0.5;
const WHEEL_STEP = 100;

interface Grip {
  touch: Touch;
  /** What lies under the finger. */
  target: Node;
  drags: boolean;
  /** Where the content was when it began. */
  start: Point;
  /** It stopped a moving content, which then may stand between two resting places. */
  caught: boolean;
  /** Where the content was lately. */
  trail: (Point & { time: number })[];
}

export class ScrollView extends Component implements TouchWatcher {
  content = ref(Node);
  horizontal = false;
  vertical = true;
  /** A row that is shorter than the view lies in its middle. */
  centred = false;
  /** Runs on when it is thrown. */
  inertia = true;
  /** Can be pulled beyond its edges, and swings back. */
  elastic = true;
  /** Takes the touch away from a button or prop on the content as soon as the player scrolls. */
  takesTouches = true;

  private grip: Grip | null = null;

  private at: Point = { x: 0, y: 0 };

  // ---- where it is

  get offset(): Point {
    return this.at;
  }
  set offset({ x, y }: Point) {
    const { home, content } = this;
    content.setPosition(this.horizontal ? home.x - x : content.x, this.vertical ? home.y + y : content.y);
  }

  /** For tweens. */
  get offsetX(): number {
    return this.at.x;
  }
  set offsetX(x: number) {
    this.offset = { x, y: this.at.y };
  }
  get offsetY(): number {
    return this.at.y;
  }
  set offsetY(y: number) {
    this.offset = { x: this.at.x, y };
  }

  /** Where the content lies at offset 0: its upper left corner on the view's. It stays put where it does not scroll. */
  private get home(): Point {
    const box = this.node.localBox();
    const { width, height, anchorX, anchorY } = this.content;
    const margin = this.centred ? Math.max(0, box.width - width) / 2 : 0;
    return { x: box.x + margin + anchorX * width, y: box.top - (1 - anchorY) * height };
  }

  get maxOffset(): Point {
    const { width, height } = this.node;
    return { x: Math.max(0, this.content.width - width), y: Math.max(0, this.content.height - height) };
  }

  /** There is more of it than can be seen. */
  private get isLong(): boolean {
    const { x, y } = this.maxOffset;
    return (this.horizontal && x > 0) || (this.vertical && y > 0);
  }

  protected clamp({ x, y }: Point): Point {
    const most = this.maxOffset;
    return { x: Math.min(most.x, Math.max(0, x)), y: Math.min(most.y, Math.max(0, y)) };
  }

  override onFilled(): void {
    const { node, content } = this;
    this.offset = { x: 0, y: 0 };
    content.on('position', this.moved, this);
    for (const notice of ['size', 'anchor']) {
      node.on(notice, this.resized, this);
      content.on(notice, this.resized, this);
    }
  }

  private moved(): void {
    const { home, content } = this;
    this.at = {
      x: this.horizontal ? home.x - content.x : 0,
      y: this.vertical ? content.y - home.y : 0,
    };
    this.node.emit('scroll', this);
  }

  protected resized(): void {
    this.offset = this.clamp(this.at);
  }

  // ---- moving it from code

  /** As far as the content goes; a direction that is left out stays. At once without a time. */
  scrollToOffset({ x = this.offset.x, y = this.offset.y }: Partial<Point>, seconds = 0): void {
    this.stop();
    const goal = this.clamp({ x, y });
    if (seconds > 0) this.glide(goal, seconds);
    else this.offset = goal;
  }

  /** From 0 at the start (left, top) to 1 at the end. */
  scrollToPercent({ x, y }: Partial<Point>, seconds = 0): void {
    const most = this.maxOffset;
    this.scrollToOffset({ x: x && x * most.x, y: y && y * most.y }, seconds);
  }

  private glide({ x, y }: Point, seconds: number): void {
    tween(this as ScrollView)
      .to(seconds, { offsetX: x, offsetY: y }, { easing: 'cubicOut' })
      .call(() => this.rest())
      .start();
  }

  /** Where it is now. Tells whether it was moving. */
  stop(): boolean {
    return stopTweens(this) > 0;
  }

  protected rest(): void {
    this.node.emit('scrollEnd', this);
  }

  // ---- the player's finger

  override onEnable(): void {
    const { node } = this;
    node.captureEvents.on('touchstart', this.grasp, this);
    node.captureEvents.on('touchmove', this.drag, this);
    for (const event of ['touchstart', 'touchmove']) node.on(event, this.keep, this);
    node.on('wheel', this.turn, this);
  }

  override onDisable(): void {
    this.node.captureEvents.targetOff(this);
    for (const event of ['touchstart', 'touchmove', 'wheel']) this.node.off(event, undefined, this);
    this.letGo();
  }

  /** Touches of the empty parts concern nobody else. */
  private keep(event: TouchEvent): void {
    if (event.target === this.node) event.stop();
  }

  private grasp({ touch, target }: TouchEvent): void {
    if (this.grip || !touches.isHeld(touch)) return;
    this.grip = { touch, target, drags: false, caught: this.stop(), start: this.offset, trail: [] };
    // A prop may leave the content during its touch: then only a watcher hears of the end.
    touches.watch(this);
  }

  private drag(event: TouchEvent): void {
    const { grip } = this;
    if (event.touch !== grip?.touch) return;
    if (!grip.drags && !this.startsDrag(grip)) return;
    this.pull(event.delta);
    this.mark(grip);
  }

  /** `straightness`: how much further the finger has to go along the list than beside it. */
  private startsDrag(grip: Grip, straightness = 1): boolean {
    const { touch, target } = grip;
    const across = Math.abs(touch.x - touch.startX);
    const along = Math.abs(touch.y - touch.startY);
    const starts =
      (this.horizontal && across > DRAG_START && (this.vertical || across > along * straightness)) ||
      (this.vertical && along > DRAG_START && (this.horizontal || along > across * straightness));
    if (!starts) {
      const isPulledOut = (!this.vertical && along > PULLED_OUT) || (!this.horizontal && across > PULLED_OUT);
      if (isPulledOut && !grip.caught) this.letGo();
      return false;
    }
    grip.drags = true;
    if (this.takesTouches && target !== this.node) {
      touches.release(touch.id, target);
      touches.claim(touch.id, this.node);
    }
    return true;
  }

  private pull(delta: Point): void {
    const { offset } = this;
    const wanted = {
      x: this.horizontal ? offset.x - delta.x : offset.x,
      y: this.vertical ? offset.y + delta.y : offset.y,
    };
    const inside = this.clamp(wanted);
    const beyond = (from: number, to: number, edge: number) => (to === edge ? to : from + (to - from) * STRETCH);
    this.offset = this.elastic
      ? { x: beyond(offset.x, wanted.x, inside.x), y: beyond(offset.y, wanted.y, inside.y) }
      : inside;
  }

  /** Keeps a tenth of a second, or one mark more where drawing is slow. */
  private mark(grip: Grip): void {
    const time = clock.uptime();
    const recent = grip.trail.filter(mark => time - mark.time < RECENT);
    grip.trail = [...(recent.length ? recent : grip.trail.slice(-1)), { ...this.offset, time }];
  }

  /** Every touch passes here, whoever owns it. */
  onTouch({ type, touch }: TouchEvent): void {
    const { grip } = this;
    if (touch !== grip?.touch) return;
    if (type === 'touchmove') {
      // A prop that follows the finger at once has left the content: a swipe along a long list is still the list's.
      const isLifted = !grip.target.isBelow(this.node) && grip.target !== this.node;
      if (isLifted && !grip.drags && this.takesTouches && this.isLong) this.startsDrag(grip, LIFTED);
      // It was pulled out on a flat way, and the list was not meant.
      if (isLifted && grip.drags && !this.takesTouches) {
        this.letGo();
        this.glide(this.clamp(grip.start), SETTLE_SECONDS);
      }
      return;
    }
    this.letGo();
    if (grip.drags || grip.caught) this.settle(this.inertia ? this.speed(grip) : { x: 0, y: 0 });
  }

  private letGo(): void {
    this.grip = null;
    touches.unwatch(this);
  }

  /** Units per second; none when the finger had stopped before it was lifted. */
  private speed({ trail }: Grip): Point {
    const first = trail[0];
    const last = trail.at(-1);
    if (!first || !last || last.time === first.time || clock.uptime() - last.time > RECENT) return { x: 0, y: 0 };
    const seconds = (last.time - first.time) / 1000;
    return { x: (last.x - first.x) / seconds, y: (last.y - first.y) / seconds };
  }

  /** Runs out, or back inside the edges. */
  protected settle(speed: Point): void {
    const { x, y } = this.offset;
    const goal = this.restingPlace({ x: x + speed.x * THROW_SECONDS, y: y + speed.y * THROW_SECONDS });
    if (goal.x === x && goal.y === y) this.rest();
    else this.glide(goal, SETTLE_SECONDS);
  }

  protected restingPlace(offset: Point): Point {
    return this.clamp(offset);
  }

  protected turn(event: TouchEvent): void {
    event.stop();
    const step = -event.wheel * WHEEL_STEP;
    const { x, y } = this.offset;
    this.scrollToOffset(this.vertical ? { y: y + step } : { x: x + step });
  }
}
register({ ScrollView });
