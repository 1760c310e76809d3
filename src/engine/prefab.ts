/** Turns the tree that a TSX module describes into nodes and components. No hook runs before they enter the scene. */
import type { AudioClip } from './assets/audio-clip.ts';
import type { SpriteFrame } from './assets/sprite-frame.ts';
import { Component } from './component.ts';
import { reportError } from './events.ts';
import { Handler, type HandlerText } from './handler.ts';
import type { Element } from './jsx/jsx-runtime.ts';
import { Node, type NodeProps } from './node.ts';
import { completeFields, Reference } from './references.ts';
import { type ComponentClass, nameOfClass } from './registry.ts';
import type { SkeletonData } from './skeleton/data.ts';

/** Where a prefab finds what it names: its bundle. */
export interface AssetSource {
  frame(name: string): SpriteFrame | null;
  skeleton(name: string): SkeletonData | null;
  data(name: string): unknown;
  clip(name: string): AudioClip | null;
  /** The prefab's pictures are about to be seen. */
  show?(prefab: Prefab): void;
  /** The same ahead of time, little by little. */
  showSoon?(prefab: Prefab, isWanted: () => boolean): Promise<void>;
}

type Report = (problem: string) => void;

/** Where the game is finished, the tree is built when it is first needed. */
export type Tree = Element | (() => Element);

export class Prefab {
  constructor(
    readonly name: string,
    private tree: Tree,
    readonly source: AssetSource,
  ) {}

  /** Problems are reported and leave the field empty; the bundle compiler collects them instead. */
  instantiate(report: Report = problem => reportError(new Error(problem))): Node {
    this.source.show?.(this);
    if (typeof this.tree === 'function') this.tree = this.tree();
    return new Builder(this.source, problem => report(`${this.name}: ${problem}`)).build(this.tree);
  }
}

/** How each node was described, for copies. */
const origins = new WeakMap<Node, { element: Element; source: AssetSource; root: Node }>();

/**
 * A fresh copy of a node as its prefab describes it, whatever has happened to it since; not yet in the tree.
 * References to what is below the node point into the copy, others to where they pointed.
 */
export function cloneNode(node: Node): Node {
  const origin = origins.get(node);
  if (!origin) throw new Error(`"${node.path}" was not made by a prefab and cannot be copied`);
  return new Builder(origin.source, problem => reportError(new Error(problem)), origin.root).build(origin.element);
}

class Builder {
  private readonly filled: { component: Component; props: Record<string, unknown> }[] = [];
  private root!: Node;

  constructor(
    private readonly source: AssetSource,
    private readonly report: Report,
    private readonly outerRoot: Node | null = null,
  ) {}

  build(tree: Element): Node {
    if (tree.type !== Node) throw new Error(`A prefab's outermost tag is <Node>, not <${describe(tree)}>`);
    this.root = this.node(tree);
    for (const { component, props } of this.filled) this.fill(component, props);
    completeFields(...this.filled.map(({ component }) => component));
    return this.root;
  }

  private node(element: Element): Node {
    const node = new Node();
    origins.set(node, { element, source: this.source, root: this.root ?? node });
    this.root ??= node;
    place(node, element.props as NodeProps);
    for (const child of element.children) {
      if (typeof child === 'string') this.report(`text "${child}" stands outside of a label in "${node.name}"`);
      else if (child.type === Node) this.node(child).setParent(node);
      else if (isComponentClass(child.type)) this.component(node, child.type, child.props);
      else this.report(`<${describe(child)}> is no node or component`);
    }
    return node;
  }

  private component(node: Node, Type: ComponentClass, props: Record<string, unknown>): void {
    const component = new Type();
    component.node = node;
    node.components.push(component);
    this.filled.push({ component, props });
  }

  private fill(component: Component, props: Record<string, unknown>): void {
    const fields = component as unknown as Record<string, unknown>;
    for (const [name, written] of Object.entries(props)) {
      const current = fields[name];
      fields[name] = current instanceof Reference ? this.resolve(component, name, current, written) : written;
    }
    for (const [name, value] of Object.entries(fields)) {
      if (value instanceof Reference && !value.optional) fields[name] = this.namesake(component, name, value);
    }
  }

  /** A field that is not given takes the node that bears its name. */
  private namesake(component: Component, field: string, { kind, type }: Reference): Node | Component | null {
    const isThere = kind === 'node' && findAll(this.root, field).length > 0;
    return isThere ? this.target(component, field, type!, field) : this.missing(component, field, 'is not given');
  }

  private missing(component: Component, field: string, why: string): null {
    this.report(`${nameOfClass(component) || component.constructor.name}.${field} on "${component.node.name}" ${why}`);
    return null;
  }

  private resolve(component: Component, field: string, reference: Reference, written: unknown): unknown {
    const one = (item: unknown) => this.resolveOne(component, field, reference, item);
    if (!reference.many) return one(written);
    return (Array.isArray(written) ? written : [written]).map(one).filter(item => item !== null);
  }

  private resolveOne(component: Component, field: string, reference: Reference, written: unknown): unknown {
    // Made by code and handed over ready: a frame, a node.
    if (reference.kind !== 'handler' && typeof written !== 'string') return written;
    const name = written as string;
    switch (reference.kind) {
      case 'node':
        return this.target(component, field, reference.type!, name);
      case 'frame':
        return this.source.frame(name) ?? this.missing(component, field, `names the unknown picture "${name}"`);
      case 'skeleton':
        return this.source.skeleton(name) ?? this.missing(component, field, `names the unknown skeleton "${name}"`);
      case 'data':
        return this.source.data(name) ?? this.missing(component, field, `names the unknown data "${name}"`);
      case 'clip':
        return this.source.clip(name) ?? this.missing(component, field, `names the unknown sound "${name}"`);
      case 'handler':
        return this.handler(component, field, written as HandlerText);
    }
  }

  private target(component: Component, field: string, type: Function, path: string): Node | Component | null {
    const node = this.named(path);
    if (!node) return this.missing(component, field, `names "${path}", which is not there`);
    if (type === Node) return node;
    const found = node.getComponent(type as ComponentClass);
    return found ?? this.missing(component, field, `wants a ${nameOfClass(type)} on "${path}"`);
  }

  /** "." is the root; a name that stands twice needs a path to be clear. */
  private named(path: string): Node | null {
    if (path === '.') return this.root;
    const all = findAll(this.root, path);
    if (all.length > 1) this.report(`"${path}" stands ${all.length} times: name it by a path`);
    return all[0] ?? (this.outerRoot ? (findAll(this.outerRoot, path)[0] ?? null) : null);
  }

  private handler(component: Component, field: string, written: HandlerText): Handler | null {
    const { call, on = '.', component: className, data } = typeof written === 'string' ? { call: written } : written;
    const home = on === '.' ? (this.outerRoot ?? this.root) : this.named(on);
    const receivers = (home?.components ?? []).filter(
      candidate =>
        candidate !== component &&
        (!className || nameOfClass(candidate) === className) &&
        typeof (candidate as unknown as Record<string, unknown>)[call] === 'function',
    );
    const [receiver] = receivers;
    if (!home || !receiver) return this.missing(component, field, `calls "${call}", which "${on}" does not have`);
    if (receivers.length > 1) {
      const names = receivers.map(nameOfClass).join(' and ');
      return this.missing(component, field, `calls "${call}", which ${names} of "${on}" have: name the component`);
    }
    return new Handler(home, nameOfClass(receiver), call, data);
  }
}

function place(node: Node, props: NodeProps): void {
  const { name, at, size, anchor, angle, scale, opacity, color, active, z } = props;
  if (name !== undefined) node.name = name;
  if (at) node.setPosition(...at);
  if (size) node.setSize(...size);
  if (anchor) node.setAnchor(...anchor);
  if (angle !== undefined) node.angle = angle;
  if (scale !== undefined) node.setScale(...((typeof scale === 'number' ? [scale] : scale) as [number, number?]));
  if (opacity !== undefined) node.opacity = opacity;
  if (color !== undefined) node.color = color;
  if (active !== undefined) node.active = active;
  if (z !== undefined) node.zIndex = z;
}

function findAll(root: Node, path: string): Node[] {
  const [first, ...rest] = path.split('/');
  const found: Node[] = [];
  root.walk(node => {
    if (node.name !== first) return;
    const end = rest.length ? node.child(rest.join('/')) : node;
    if (end) found.push(end);
  });
  return found;
}

const isComponentClass = (type: string | Function): type is ComponentClass =>
  typeof type === 'function' && type.prototype instanceof Component;

const describe = (element: Element): string =>
  typeof element.type === 'string' ? element.type : nameOfClass(element.type) || element.type.name;
