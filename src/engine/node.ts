/**
 * A place in the scene: a transform, a size, children, and the components that give it looks and behaviour.
 *
 * y points up, angles turn counter-clockwise, opacity runs from 0 to 255, and a child's position is measured
 * from its parent's anchor. Each node owns a PixiJS container, which alone knows that y points down there.
 */
import type { Component } from './component.ts';
import { Events, type Listener, reportError } from './events.ts';
import { degreesToRadians, type Point, Rect, type Size, Transform } from './geometry.ts';
import { Container } from './pixi.ts';
import { completeFields } from './references.ts';
import { type ComponentClass, nameOfClass, resolveClass } from './registry.ts';
import { takeOut, takePart } from './taking-part.ts';

export interface NodeProps {
  name?: string;
  at?: [x: number, y: number];
  size?: [width: number, height: number];
  anchor?: [x: number, y: number];
  angle?: number;
  scale?: number | [x: number, y: number];
  opacity?: number;
  color?: number | string;
  active?: boolean;
  /** Order of drawing among siblings. */
  z?: number;
  children?: unknown;
}

/** Notices on `node.events` about the node itself: "position", "scale", "angle", "size", "anchor", "active", "children". */
export type NodeNotice = 'position' | 'scale' | 'angle' | 'size' | 'anchor' | 'active' | 'children';

const Z_LIMIT = 32767;
let births = 0;

export class Node {
  static readonly isBuildingBlock = true;

  readonly view = new Container();
  private drawn: Container | null = null;
  readonly events = new Events();

  /** Listeners that hear touches of the node and of all below it, before the node that is touched. */
  readonly captureEvents = new Events();

  /** In drawing order. Change it only through the methods. */
  readonly children: Node[] = [];
  readonly components: Component[] = [];
  parent: Node | null = null;
  isValid = true;

  /** Active itself, with all its ancestors, and part of the running scene. */
  isActive = false;
  /** Counts them for all nodes. */
  static appearances = 0;
  /** The number of the last time that it has become active: a touch does not outlive its node's going. */
  appearance = 0;

  /** The node and all below it go on updating while the game is paused. */
  ignoresPause = false;

  /** Takes touches within its box, without a listener, from all that is drawn beneath. */
  blocksTouches = false;

  /** Listens, but leaves each touch to the nodes drawn beneath as well. */
  letsTouchesThrough = false;

  /**
   * Touches that begin now, wherever they are, reach neither the node nor what is drawn beneath it. For what comes onto
   * the screen or leaves it: nobody can have meant it yet.
   */
  swallowsTouches = false;

  /** Goes with a finger from the first bit on. For others, a thumb that rolls as it taps has not moved yet. */
  followsFineMoves = false;

  /** A touch area of another shape than the box; the point is in the node's own space. */
  touchArea: ((point: Point) => boolean) | null = null;

  /** A mask cuts off touches outside it for all below; it answers in the node's own space. */
  clips: ((point: Point) => boolean) | null = null;

  private px = 0;
  private py = 0;
  private turn = 0;
  private sx = 1;
  private sy = 1;
  private w = 0;
  private h = 0;
  private ax = 0.5;
  private ay = 0.5;
  private alpha = 255;
  private tint = 0xffffff;
  private activeFlag = true;
  private z = 0;
  private birth = births++;

  constructor(public name = '') {}

  /** Where components put what they draw, beneath the node's children. Most nodes draw nothing, and never have it. */
  get content(): Container {
    if (!this.drawn) {
      this.drawn = new Container({ tint: this.tint });
      this.view.addChildAt(this.drawn, 0);
    }
    return this.drawn;
  }

  // ---- place and looks

  get x(): number {
    return this.px;
  }
  set x(value: number) {
    this.setPosition(value, this.py);
  }
  get y(): number {
    return this.py;
  }
  set y(value: number) {
    this.setPosition(this.px, value);
  }
  get position(): Point {
    return { x: this.px, y: this.py };
  }
  set position({ x, y }: Point) {
    this.setPosition(x, y);
  }
  setPosition(x: number, y: number): void {
    if (x === this.px && y === this.py) return;
    this.px = x;
    this.py = y;
    // A step that was waiting may still move a node that is gone.
    if (this.isValid) this.view.position.set(x, -y);
    this.notify('position');
  }

  get angle(): number {
    return this.turn;
  }
  set angle(degrees: number) {
    if (degrees === this.turn) return;
    this.turn = degrees;
    this.view.rotation = -degreesToRadians(degrees);
    this.notify('angle');
  }

  get scaleX(): number {
    return this.sx;
  }
  set scaleX(value: number) {
    this.setScale(value, this.sy);
  }
  get scaleY(): number {
    return this.sy;
  }
  set scaleY(value: number) {
    this.setScale(this.sx, value);
  }
  /** Both directions at once; reads the horizontal one. */
  get scale(): number {
    return this.sx;
  }
  set scale(value: number) {
    this.setScale(value, value);
  }
  setScale(x: number, y = x): void {
    if (x === this.sx && y === this.sy) return;
    this.sx = x;
    this.sy = y;
    if (this.isValid) this.view.scale.set(x, y);
    this.notify('scale');
  }

  get width(): number {
    return this.w;
  }
  set width(value: number) {
    this.setSize(value, this.h);
  }
  get height(): number {
    return this.h;
  }
  set height(value: number) {
    this.setSize(this.w, value);
  }
  /** Without scale. */
  get size(): Size {
    return { width: this.w, height: this.h };
  }
  setSize(width: number, height: number): void {
    if (width === this.w && height === this.h) return;
    this.w = width;
    this.h = height;
    this.notify('size');
  }

  get anchorX(): number {
    return this.ax;
  }
  set anchorX(value: number) {
    this.setAnchor(value, this.ay);
  }
  get anchorY(): number {
    return this.ay;
  }
  set anchorY(value: number) {
    this.setAnchor(this.ax, value);
  }
  setAnchor(x: number, y: number): void {
    if (x === this.ax && y === this.ay) return;
    this.ax = x;
    this.ay = y;
    this.notify('anchor');
  }

  get opacity(): number {
    return this.alpha;
  }
  set opacity(value: number) {
    this.alpha = Math.min(255, Math.max(0, value));
    this.view.alpha = this.alpha / 255;
  }

  /** Colours what the node itself shows, not its children. */
  get color(): number {
    return this.tint;
  }
  set color(value: number | string) {
    this.tint = typeof value === 'string' ? Number.parseInt(value.replace('#', '').slice(0, 6), 16) : value;
    if (this.drawn) this.drawn.tint = this.tint;
  }

  // ---- tree

  /** Order of drawing among siblings: the greater is nearer, equals keep the order in which they came. */
  get zIndex(): number {
    return this.z;
  }
  set zIndex(value: number) {
    this.z = Math.max(-Z_LIMIT, Math.min(Z_LIMIT, Math.trunc(value)));
    this.parent?.sortChildren();
  }

  addChild(child: Node, z = child.z, name = child.name): Node {
    child.name = name;
    child.z = z;
    child.setParent(this);
    return child;
  }

  /** Keeps the local place, angle and scale, so that the node may jump on the screen: see `moveTo`. */
  setParent(parent: Node | null): void {
    if (parent === this.parent || !this.isValid) return;
    if (parent && (parent === this || parent.isBelow(this))) throw new Error(`"${this.name}" cannot go below itself`);
    if (parent && !parent.isValid) throw new Error(`"${parent.name}" is destroyed and takes no child`);
    this.detach(parent);
    if (!parent) return;
    this.parent = parent;
    this.birth = births++;
    parent.children.push(this);
    parent.view.addChild(this.view);
    parent.sortChildren();
    parent.notify('children');
    this.refreshActive();
  }

  /** Moving within the running scene is no leave-taking: hide hooks run only when the node really goes out. */
  private detach(next: Node | null): void {
    const parent = this.parent;
    if (!parent) return;
    parent.children.splice(parent.children.indexOf(this), 1);
    parent.view.removeChild(this.view);
    this.parent = null;
    parent.notify('children');
    if (!next?.isActive) this.refreshActive();
  }

  removeFromParent(): void {
    this.setParent(null);
  }

  /** Another parent, the same place on the screen; angle and scale stay as they are. */
  moveTo(parent: Node): void {
    const place = this.worldPosition();
    this.setParent(parent);
    this.position = parent.toLocal(place);
  }

  destroyAllChildren(): void {
    for (const child of [...this.children]) child.destroy();
  }

  get siblingIndex(): number {
    return this.parent ? this.parent.children.indexOf(this) : 0;
  }
  set siblingIndex(index: number) {
    const siblings = this.parent?.children;
    if (!siblings) return;
    siblings.splice(siblings.indexOf(this), 1);
    siblings.splice(index < 0 ? siblings.length + 1 + index : index, 0, this);
    // The order now given is the order that equal z-indexes keep from here on.
    for (const sibling of siblings) sibling.birth = births++;
    this.parent!.sortChildren();
    this.parent!.notify('children');
  }

  private sortChildren(): void {
    const sorted = this.children.every((child, index) => index === 0 || !child.isBehind(this.children[index - 1]!));
    if (!sorted) this.children.sort((one, other) => one.z - other.z || one.birth - other.birth);
    const first = this.drawn ? 1 : 0;
    for (const [index, child] of this.children.entries()) {
      if (this.view.children[first + index] !== child.view) this.view.setChildIndex(child.view, first + index);
    }
  }

  private isBehind(other: Node): boolean {
    return this.z < other.z || (this.z === other.z && this.birth < other.birth);
  }

  isBelow(ancestor: Node): boolean {
    for (let node = this.parent; node; node = node.parent) if (node === ancestor) return true;
    return false;
  }

  /** A child by name, or a descendant by names joined with "/". */
  child(path: string): Node | null {
    let node: Node | null = this;
    for (const name of path.split('/')) node = node?.children.find(child => child.name === name) ?? null;
    return node;
  }

  /** The first descendant of that name or path, nearest to this node. */
  find(path: string): Node | null {
    let level: Node[] = [this];
    while (level.length) {
      for (const node of level) {
        const found = node.child(path);
        if (found) return found;
      }
      level = level.flatMap(node => node.children);
    }
    return null;
  }

  /** Visits the node and all below it, parents first. */
  walk(visit: (node: Node) => void): void {
    visit(this);
    for (const child of [...this.children]) child.walk(visit);
  }

  // ---- components

  getComponent<C extends Component>(type: string | (abstract new () => C)): C | null {
    const wanted = resolveClass(type);
    return wanted ? ((this.components.find(component => component instanceof wanted) as C) ?? null) : null;
  }

  getComponents<C extends Component>(type: string | (abstract new () => C)): C[] {
    const wanted = resolveClass(type);
    return wanted ? (this.components.filter(component => component instanceof wanted) as C[]) : [];
  }

  /** The first on this node or below it, nearest first. */
  getComponentInChildren<C extends Component>(type: string | (abstract new () => C)): C | null {
    return this.getComponentsInChildren(type)[0] ?? null;
  }

  getComponentsInChildren<C extends Component>(type: string | (abstract new () => C)): C[] {
    const found: C[] = [];
    this.walk(node => found.push(...node.getComponents(type)));
    return found;
  }

  /** On an active node the load hook runs before this returns. `prepare` may fill the component before that. */
  addComponent<C extends Component>(type: string | ComponentClass<C>, prepare?: (component: C) => void): C {
    const Type = resolveClass(type) as ComponentClass<C> | null;
    if (!Type) throw new Error(`No component class is registered as ${type}`);
    const component = new Type();
    component.node = this;
    this.components.push(component);
    prepare?.(component);
    completeFields(component);
    this.refreshComponent(component);
    return component;
  }

  removeComponent(component: Component): void {
    const index = this.components.indexOf(component);
    if (index < 0) return;
    this.components.splice(index, 1);
    this.endComponent(component);
  }

  private endComponent(component: Component): void {
    this.stopComponent(component);
    component.timers.clear();
    component.isValid = false;
    if (component.isLoaded) run(component, 'onDestroy');
  }

  // ---- life

  /** The node's own switch; whether it shows depends on its ancestors too: see `isActive`. */
  get active(): boolean {
    return this.activeFlag;
  }
  set active(value: boolean) {
    if (value === this.activeFlag) return;
    this.activeFlag = value;
    this.view.visible = value;
    this.refreshActive();
    this.notify('active');
  }

  /** The scene's root is active by itself; every other node follows its parent. */
  refreshActive(isSceneRoot = false): void {
    const active = this.isValid && this.activeFlag && (isSceneRoot || !!this.parent?.isActive);
    if (active === this.isActive) return;
    this.setActiveBelow(active);
    const changed: Component[] = [];
    this.walk(node => changed.push(...node.components));
    // All load hooks of a subtree run before the first enable hook, parents first.
    if (active) for (const component of changed) loadComponent(component);
    for (const component of changed) component.node.refreshComponent(component);
  }

  private setActiveBelow(active: boolean): void {
    this.isActive = active;
    if (active) this.appearance = ++Node.appearances;
    for (const child of this.children) if (child.activeFlag) child.setActiveBelow(active);
  }

  /** It shows something else from now on: touches that were meant for what was there before do not reach it. */
  appearAnew(): void {
    this.appearance = ++Node.appearances;
  }

  /** Brings a component in step with whether its node is active and itself enabled. */
  refreshComponent(component: Component): void {
    if (!this.isActive || !component.isValid) return this.stopComponent(component);
    loadComponent(component);
    if (!component.enabled) return this.stopComponent(component);
    if (component.isRunning || !component.isValid) return;
    component.isRunning = true;
    takePart(component);
    run(component, 'onEnable');
  }

  private stopComponent(component: Component): void {
    if (!component.isRunning) return;
    component.isRunning = false;
    takeOut(component);
    run(component, 'onDisable');
  }

  /** Takes the node out of the tree for good, with all below it: hide hooks first, then destroy hooks. */
  destroy(): void {
    if (!this.isValid) return;
    this.removeFromParent();
    this.refreshActive();
    this.walk(node => {
      node.isValid = false;
      for (const component of node.components) node.endComponent(component);
      node.components.length = 0;
    });
    this.view.destroy({ children: true });
  }

  // ---- events

  on(event: string, listener: Listener, target?: unknown): void {
    this.events.on(event, listener, target);
  }
  once(event: string, listener: Listener, target?: unknown): void {
    this.events.once(event, listener, target);
  }
  off(event: string, listener?: Listener, target?: unknown): void {
    this.events.off(event, listener, target);
  }
  emit(event: string, ...args: unknown[]): void {
    this.events.emit(event, ...args);
  }

  private notify(notice: NodeNotice): void {
    if (this.events.has(notice)) this.events.emit(notice);
  }

  // ---- spaces

  /** From the node's own space (origin at its anchor) to its parent's. */
  localTransform(): Transform {
    const turn = degreesToRadians(this.turn);
    const cos = Math.cos(turn);
    const sin = Math.sin(turn);
    return new Transform(cos * this.sx, sin * this.sx, -sin * this.sy, cos * this.sy, this.px, this.py);
  }

  /** From the node's own space to the world's; right for hidden and detached nodes too. */
  worldTransform(): Transform {
    let transform = this.localTransform();
    for (let node = this.parent; node; node = node.parent) transform = node.localTransform().times(transform);
    return transform;
  }

  toWorld(point: Point): Point {
    return this.worldTransform().apply(point);
  }

  toLocal(worldPoint: Point): Point {
    return this.worldTransform().applyInverse(worldPoint);
  }

  /** Where the node's anchor is in the world. */
  worldPosition(): Point {
    return this.toWorld({ x: 0, y: 0 });
  }

  /** The node's box in its own space. */
  localBox(): Rect {
    return new Rect(-this.ax * this.w, -this.ay * this.h, this.w, this.h);
  }

  /** The upright box around the node itself in the world, hidden or not. */
  worldBox(): Rect {
    return this.worldTransform().applyToRect(this.localBox());
  }

  /** The same with all active children and what is below them, as far as no mask cuts it off. */
  worldBoxWithChildren(): Rect {
    return this.boxBelow(this.worldTransform());
  }

  private boxBelow(transform: Transform): Rect {
    let box = transform.applyToRect(this.localBox());
    if (this.clips) return box;
    for (const child of this.children) {
      if (!child.active) continue;
      const childBox = child.boxBelow(transform.times(child.localTransform()));
      if (!childBox.width && !childBox.height) continue;
      box = box.width || box.height ? box.union(childBox) : childBox;
    }
    return box;
  }

  /** Names from the scene down, for messages. */
  get path(): string {
    return this.parent ? `${this.parent.path}/${this.name}` : this.name;
  }
}

function loadComponent(component: Component): void {
  if (component.isLoaded || !component.isValid || !component.node.isActive) return;
  component.isLoaded = true;
  run(component, 'onLoad');
}

function run(component: Component, hook: 'onLoad' | 'onEnable' | 'onDisable' | 'onDestroy'): void {
  try {
    component[hook]();
  } catch (error) {
    reportError(new Error(`${nameOfClass(component)}.${hook} on "${component.node.path}"`, { cause: error }));
  }
}
