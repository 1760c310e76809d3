/**
 * Touches: which node takes one, and what the node and its ancestors hear of it.
 *
 * A touch belongs to the topmost node under it that listens to touches. That node keeps it to the end, wherever the
 * finger or the node itself goes; a release outside the node is a cancel. A node that is hidden meanwhile has lost its
 * touch, and so has one that a blocker has come to cover: that is told by a last cancel. Events then climb to the
 * ancestors until one stops them. All places are world places in design units.
 */
import { reportError } from './events.ts';
import type { Point } from './geometry.ts';
import type { Node } from './node.ts';

export type TouchEventName = 'touchstart' | 'touchmove' | 'touchend' | 'touchcancel';

export interface Touch {
  readonly id: number;
  x: number;
  y: number;
  readonly startX: number;
  readonly startY: number;
  previousX: number;
  previousY: number;
}

export class TouchEvent {
  /** The deepest node that listens. */
  target!: Node;
  /** The node whose listener is being called. */
  currentTarget!: Node;
  stopped = false;
  /** Set by a listener of the start to leave this touch to the nodes drawn beneath as well. */
  letThrough = false;
  /**
   * Set on a cancel that takes the touch away from the node: a blocker has come to cover it, or the list in which it lies
   * scrolls. What the finger held goes back to where it was, and nothing may come of it.
   */
  isShutOut = false;

  constructor(
    readonly type: TouchEventName | 'wheel',
    readonly touch: Touch,
    /** All fingers now on the screen. */
    readonly touches: readonly Touch[],
    /** Turns of a mouse wheel, up is positive. */
    readonly wheel = 0,
  ) {}

  get location(): Point {
    return { x: this.touch.x, y: this.touch.y };
  }
  get startLocation(): Point {
    return { x: this.touch.startX, y: this.touch.startY };
  }
  /** The way since the previous event of this touch. */
  get delta(): Point {
    return { x: this.touch.x - this.touch.previousX, y: this.touch.y - this.touch.previousY };
  }

  /** Keeps the event from the ancestors; other listeners of the same node still hear it. */
  stop(): void {
    this.stopped = true;
  }
}

/** Hears every touch before any node does. While it swallows, no node hears of new touches. */
export interface TouchWatcher {
  onTouch(event: TouchEvent): void;
  swallows?: boolean;
}

const touchEvents = ['touchstart', 'touchmove', 'touchend', 'touchcancel', 'wheel'];
const listens = ({ events, captureEvents }: Node): boolean =>
  touchEvents.some(name => events.has(name) || captureEvents.has(name));

interface Owner {
  node: Node;
  /** The node's, when the touch came to it. */
  appearance: number;
}

interface Held {
  touch: Touch;
  owners: Owner[];
  /** Where the finger has gone since its last movement was told. */
  ahead: Point | null;
}

/** A thumb rolls a little as it taps. So near to where it came down it has not moved yet. */
export const THUMB_ROLLS = 16;
const isNearStart = ({ startX, startY }: Touch, x: number, y: number): boolean =>
  Math.hypot(x - startX, y - startY) < THUMB_ROLLS;
const hasMoved = ({ x, y, startX, startY }: Touch): boolean => x !== startX || y !== startY;

const own = (node: Node): Owner => ({ node, appearance: node.appearance });

class TouchInput {
  private readonly held = new Map<number, Held>();
  private readonly watchers = new Set<TouchWatcher>();

  /** The running scene's root and the persistent roots, in drawing order. */
  roots: () => readonly Node[] = () => [];

  watch(watcher: TouchWatcher): void {
    this.watchers.add(watcher);
  }
  unwatch(watcher: TouchWatcher): void {
    this.watchers.delete(watcher);
  }

  down(id: number, x: number, y: number): void {
    if (this.held.has(id)) this.cancel(id);
    const touch: Touch = { id, x, y, startX: x, startY: y, previousX: x, previousY: y };
    const held: Held = { touch, owners: [], ahead: null };
    this.held.set(id, held);
    const event = this.event('touchstart', touch);
    if (this.tellWatchers(event)) return;
    this.offer(event, held);
  }

  /** Gives the start to the topmost listening node, and on to those beneath as long as it is let through. */
  private offer(event: TouchEvent, held: Held): void {
    for (const node of this.nodesAt(event.location)) {
      // What an owner's event already climbed through does not hear it a second time.
      if (held.owners.some(owner => owner.node.isBelow(node))) continue;
      event.letThrough = node.letsTouchesThrough && !node.swallowsTouches;
      event.stopped = false;
      if (!node.swallowsTouches) held.owners.push(own(node));
      dispatch(event, node);
      if (!event.letThrough) return;
    }
  }

  /** Notes where the finger is. Displays differ in how often they say so: it is told once in each frame of the game. */
  follow(id: number, x: number, y: number): void {
    const held = this.held.get(id);
    if (!held) return;
    const isFine = held.owners.some(({ node }) => node.followsFineMoves);
    const isMovement = isFine || held.ahead || hasMoved(held.touch) || !isNearStart(held.touch, x, y);
    if (isMovement) held.ahead = { x, y };
  }

  /** Tells the movements that were noted. */
  catchUp(): void {
    for (const [id, { ahead }] of [...this.held]) if (ahead) this.move(id, ahead.x, ahead.y);
  }

  move(id: number, x: number, y: number): void {
    const held = this.held.get(id);
    if (held) held.ahead = null;
    if (!held || (held.touch.x === x && held.touch.y === y)) return;
    this.place(held.touch, x, y);
    this.tellOwners('touchmove', held);
  }

  up(id: number, x: number, y: number): void {
    const held = this.held.get(id);
    if (!held) return;
    // A flick may be over within one frame.
    if (held.ahead) this.move(id, held.ahead.x, held.ahead.y);
    if (hasMoved(held.touch) || !isNearStart(held.touch, x, y)) this.place(held.touch, x, y);
    this.tellOwners('touchend', held);
    this.held.delete(id);
  }

  cancel(id: number): void {
    const held = this.held.get(id);
    if (!held) return;
    this.tellOwners('touchcancel', held);
    this.held.delete(id);
  }

  cancelAll(): void {
    for (const id of [...this.held.keys()]) this.cancel(id);
  }

  wheel(x: number, y: number, turns: number): void {
    const touch: Touch = { id: -1, x, y, startX: x, startY: y, previousX: x, previousY: y };
    const event = new TouchEvent('wheel', touch, [touch], turns);
    const [node] = this.nodesAt(event.location);
    if (node) dispatch(event, node);
  }

  /** Ends the touch for a node that holds it, as a list does when it begins to scroll under a button. */
  release(id: number, node: Node): void {
    const held = this.held.get(id);
    if (!held?.owners.some(owner => owner.node === node)) return;
    this.shutOut(held, node);
  }

  /** Nobody holds it any more. */
  withdraw(id: number): void {
    const held = this.held.get(id);
    for (const { node } of held?.owners ?? []) this.shutOut(held!, node);
  }

  /** Its finger is still on the screen: not so for what is told again later. */
  isHeld(touch: Touch): boolean {
    return this.held.get(touch.id)?.touch === touch;
  }

  /** The touch from now on belongs to this node too. */
  claim(id: number, node: Node): void {
    const owners = this.held.get(id)?.owners;
    if (owners && !owners.some(owner => owner.node === node)) owners.push(own(node));
  }

  private place(touch: Touch, x: number, y: number): void {
    touch.previousX = touch.x;
    touch.previousY = touch.y;
    touch.x = x;
    touch.y = y;
  }

  private event(type: TouchEventName, touch: Touch): TouchEvent {
    return new TouchEvent(
      type,
      touch,
      [...this.held.values()].map(held => held.touch),
    );
  }

  private tellOwners(type: TouchEventName, held: Held): void {
    this.tellWatchers(this.event(type, held.touch));
    for (const { node, appearance } of [...held.owners]) {
      // A node that was hidden or destroyed hears no more of its touch, even if it is there again.
      if (!node.isActive || node.appearance !== appearance) continue;
      if (this.isCovered(node, held.touch)) {
        this.shutOut(held, node);
        continue;
      }
      const left = type === 'touchend' && !contains(node, held.touch);
      dispatch(this.event(left ? 'touchcancel' : type, held.touch), node);
    }
  }

  private shutOut(held: Held, node: Node): void {
    held.owners = held.owners.filter(owner => owner.node !== node);
    const event = this.event('touchcancel', held.touch);
    event.isShutOut = true;
    dispatch(event, node);
  }

  /** Looked at where the finger came down: there nothing covered the node then. */
  private isCovered(node: Node, { startX: x, startY: y }: Touch): boolean {
    for (const root of [...this.roots()].reverse()) {
      const first = firstBlocking(root, { x, y }, node);
      if (first) return first !== node;
    }
    return false;
  }

  private tellWatchers(event: TouchEvent): boolean {
    let swallowed = false;
    for (const watcher of [...this.watchers]) {
      try {
        watcher.onTouch(event);
      } catch (error) {
        reportError(error);
      }
      swallowed ||= !!watcher.swallows;
    }
    return swallowed;
  }

  /** Active nodes under the point that listen or block, topmost first. Opacity plays no part. */
  nodesAt(point: Point): Node[] {
    const found: Node[] = [];
    for (const root of [...this.roots()].reverse()) collect(root, point, found);
    return found;
  }
}

function collect(node: Node, point: Point, found: Node[]): void {
  if (!node.isActive) return;
  if (node.swallowsTouches) return void found.push(node);
  if (node.clips && !node.clips(node.toLocal(point))) return;
  for (let index = node.children.length - 1; index >= 0; index--) collect(node.children[index]!, point, found);
  if ((node.blocksTouches || listens(node)) && contains(node, point)) found.push(node);
}

/** From the top down, the first that blocks touches there, or the node itself, whichever comes first. */
function firstBlocking(from: Node, point: Point, node: Node): Node | null {
  if (from === node) return node;
  if (!from.isActive) return null;
  for (let index = from.children.length - 1; index >= 0; index--) {
    const found = firstBlocking(from.children[index]!, point, node);
    if (found) return found;
  }
  return from.blocksTouches && contains(from, point) ? from : null;
}

export function contains(node: Node, point: Point): boolean {
  const transform = node.worldTransform();
  if (transform.isFlat) return false;
  const local = transform.applyInverse(point);
  return node.touchArea ? node.touchArea(local) : node.localBox().contains(local);
}

/** Those that capture hear it first, from the top down to the node; then the node and its ancestors, until one stops it. */
export function dispatch(event: TouchEvent, target: Node): void {
  event.target = target;
  const path = [target];
  for (let node = target.parent; node; node = node.parent) path.push(node);
  for (const node of [...path].reverse()) {
    event.currentTarget = node;
    node.captureEvents.emit(event.type, event);
    if (event.stopped) return;
  }
  // What a blocker keeps from those beneath it keeps from its ancestors too.
  if (target.swallowsTouches || (target.blocksTouches && !listens(target))) return;
  for (const node of path) {
    event.currentTarget = node;
    node.events.emit(event.type, event);
    if (event.stopped) return;
  }
}

export const touches = new TouchInput();

/** Further from where it came down than that, sideways or up and down. */
export const hasStrayed = ({ x, y, startX, startY }: Touch, limit: number): boolean =>
  Math.abs(x - startX) > limit || Math.abs(y - startY) > limit;

/** Less than two units both ways is a tap, not a movement. */
export const isTap = ({ touch }: TouchEvent): boolean =>
  Math.abs(touch.x - touch.startX) < 2 && Math.abs(touch.y - touch.startY) < 2;
