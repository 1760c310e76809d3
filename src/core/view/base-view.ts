/** Finds a view's nodes by name, makes them fields of the view, and wires its buttons to it. */
import {
  BlockInput,
  Button,
  Component,
  Handler,
  Label,
  type Node,
  Skeleton,
  SkeletonData,
  Sprite,
  type SpriteFrame,
  Widget,
} from '#engine';
import { log } from '#engine/log';
import { addClickReport } from '../click-report.ts';
import { Efun } from '../fun/expand.ts';
import { spriteGray, spriteGrayRecover } from '../fun/grey.ts';
import { G_Res } from '../res.ts';
import { CoreView } from './core-view.ts';
import { type BindingRules, walkBound } from './node-binding.ts';
import { addShade } from './shade.ts';

const HEADS = ['btn', 'img', 'lab', 'view', 'node', 'red'];
const CLICK_HANDLER = '_btn_click';

/** A node, a component on it, or the name under which it was bound. */
export type NodeLike = Node | Component | string;

/** Those that a sprite waits for, or shows. */
const pictures = new WeakMap<Sprite, Promise<SpriteFrame | null> | null>();

export abstract class BaseView extends CoreView {
  /** How the view leaves the top of its layer: 1 switches the node off, 0 keeps it active but unseen. */
  hideType: 0 | 1 = 1;

  /** Set by a subclass to leave parts of its prefab unbound. */
  skipView?: boolean;
  skipHeadArr?: string[];
  skipNameArr?: string[];

  readonly __tab = ':tab:';

  private isBound = false;
  private nodeMap: Record<string, Node> = {};
  private wired = new Map<string, number>();
  private rules: BindingRules | null = null;

  // ---- hooks

  /** Binding heads of the view's own. */
  setNodeHeadName(): string[] | null {
    return null;
  }
  /** What a node is to be bound as; null leaves it to the default. */
  setNatureType(_head: string, _node: Node): unknown {
    return null;
  }
  __addEvent(): void {}
  __removeEvent(): void {}
  onRemove(): void {}

  // ---- set-up

  /** Runs once, before the node is in the scene; later calls do nothing. */
  __init(): void {
    if (this.isBound) return;
    this.isBound = true;
    if (!this.isEnabled) return;
    this.bindNodes();
    this.__addEvent();
  }

  protected get hasBound(): boolean {
    return this.isBound;
  }

  private bindNodes(): void {
    const fields = this as unknown as Record<string, unknown>;
    walkBound(this.node, this.bindingRules, (node, head) => {
      if (this.nodeMap[node.name]) log('有重名子节点-->', this.getClassName(), node.name);
      this.bindNode(node, head, fields);
      this.nodeMap[node.name] = node;
    });
  }

  private bindNode(node: Node, head: string, fields: Record<string, unknown>, tab?: string | number): void {
    if (head === 'btn') this.addButton(node, tab);
    const view = node.getComponent(BaseView);
    // A value that the prefab or the constructor has set stays.
    if (fields[node.name] == null) {
      const special = this.setNatureType(head, node) ?? Efun.setNatureType(head, node);
      fields[node.name] = special ?? this.defaultNature(head, node) ?? node;
    }
    // Nested views are ready before the view around them is.
    view?.__init();
  }

  private defaultNature(head: string, node: Node): unknown {
    if (head === 'img') return this.addImg(node);
    if (head === 'lab') return this.addLabel(node);
    if (head === 'view') return node.getComponent(BaseView);
    return null;
  }

  private get bindingRules(): BindingRules {
    this.rules ??= {
      heads: new Set([...HEADS, ...(this.setNodeHeadName() ?? []), ...Efun.setNodeHeadName()]),
      skipHeads: new Set(['item', 'red', ...(this.skipView ? ['view'] : []), ...(this.skipHeadArr ?? [])]),
      skipNames: new Set(this.skipNameArr ?? []),
    };
    return this.rules;
  }

  /** Called by whoever takes the view away for good. */
  _remove(): void {
    this.nodeMap = {};
    this.wired.clear();
    this.__removeEvent();
    this.onRemove();
  }

  // ---- nodes

  getNodeByName(name: string, quiet = false): Node | undefined {
    const node = this.nodeMap[name];
    if (!node && !quiet) log('找不到此名称的节点-->', name);
    return node;
  }

  getNode(node: NodeLike): Node | undefined {
    if (typeof node === 'string') return this.getNodeByName(node);
    return node instanceof Component ? node.node : node;
  }

  /** Binds what is below any node into a record of the caller's, as for the cells of a list. */
  getNodes<T extends object>(root: Node, into: T = {} as T, tab?: string | number): T {
    walkBound(root, this.bindingRules, (node, head) => this.bindNode(node, head, into as Record<string, unknown>, tab));
    return into;
  }

  private need(node: NodeLike): Node {
    const found = this.getNode(node);
    if (!found) throw new Error(`${this.getClassName()} has no node ${String(node)}`);
    return found;
  }

  private ensure<C extends Component>(node: NodeLike, type: new () => C, prepare?: (component: C) => void): C {
    const owner = this.need(node);
    return owner.getComponent(type) ?? owner.addComponent(type, prepare);
  }

  // ---- buttons

  /** Taps on the node arrive in `click_<name>`; `tab` tells rows of one list apart. */
  addButton(node: NodeLike, tab?: string | number): Button {
    const owner = this.need(node);
    const button = this.ensure(owner, Button);
    addClickReport(owner);
    const data = tab === undefined ? owner.name : `${owner.name}${this.__tab}${tab}`;
    const entry = this.ownEntry(button);
    if (entry) entry.data = data;
    else button.clicks.unshift(new Handler(this.node, this.getClassName(), CLICK_HANDLER, data));
    this.wired.set(owner.name, (this.wired.get(owner.name) ?? 0) + 1);
    return button;
  }

  private ownEntry(button: Button): Handler | undefined {
    return button.clicks.find(entry => entry.target === this.node && entry.method === CLICK_HANDLER);
  }

  /** Taps the node's button by code, with the value in place of the touch. */
  triggerButton(node: NodeLike, value?: unknown): boolean {
    const entries = this.getNode(node)
      ?.getComponent(Button)
      ?.clicks.filter(entry => entry.method === CLICK_HANDLER);
    for (const entry of entries ?? []) entry.emit(value);
    return !!entries?.length;
  }

  /** Gives all buttons that this view wired below the node a new tab. */
  setCloneBtn(node: NodeLike, tab: string | number): void {
    const everything: BindingRules = { heads: new Set(['btn']), skipHeads: new Set(), skipNames: new Set() };
    walkBound(this.need(node), everything, button => {
      if (this.wired.has(button.name)) this.addButton(button, tab);
    });
  }

  setButtonEnabled(node: NodeLike, on: boolean): void {
    const button = this.getNode(node)?.getComponent(Button);
    if (button) button.interactable = on;
  }

  // ---- looks

  /** Fits the node to its parent, once; the widget may then be left off. */
  addWidget(node: NodeLike, disable = false): Widget {
    const widget = this.ensure(node, Widget, fresh =>
      Object.assign(fresh, { left: 0, right: 0, top: 0, bottom: 0, when: 'manual' }),
    );
    widget.align();
    if (disable) widget.enabled = false;
    return widget;
  }

  addBlockInputEvents(node: NodeLike): BlockInput {
    return this.ensure(node, BlockInput);
  }

  /** A dark sheet of the node's size, unless the node already shows a picture. */
  addShade(node: NodeLike): Sprite {
    return addShade(this.need(node));
  }

  addImg(node: NodeLike): Sprite {
    return this.ensure(node, Sprite);
  }

  addLabel(node: NodeLike, text?: string): Label {
    const label = this.ensure(node, Label);
    if (text) label.text = text;
    return label;
  }

  addSp(node: NodeLike): Skeleton {
    return this.ensure(node, Skeleton);
  }

  setLabel(node: NodeLike, value: unknown): void {
    this.addLabel(node).text = String(value ?? '');
  }

  /** Of a bundle, or from an address; none without a path. What was asked for last stays, however late the others come. */
  async setImg(node: NodeLike, path?: string, bundle?: string): Promise<Sprite> {
    const sprite = this.addImg(node);
    const picture = path ? G_Res.loadImg(path, 'png', bundle) : null;
    pictures.set(sprite, picture);
    const frame = await picture;
    if (sprite.isValid && pictures.get(sprite) === picture) sprite.frame = frame;
    return sprite;
  }

  async setSpData(node: NodeLike, path?: string, bundle?: string): Promise<Skeleton> {
    const skeleton = this.addSp(node);
    const data = path ? await G_Res.load(path, SkeletonData, bundle) : null;
    if (skeleton.isValid) skeleton.data = data;
    return skeleton;
  }

  setImgGray(node: NodeLike, grey: boolean): void {
    this.addImg(node).grey = grey;
  }

  /** `normal` false greys every picture below the node; whether it can be tapped is said apart. */
  setNodeGray(node: NodeLike, normal: boolean, interactable: boolean): void {
    this.setButtonEnabled(node, interactable);
    const owner = this.need(node);
    this.addImg(owner);
    if (normal) spriteGrayRecover(owner);
    else spriteGray(owner);
  }
}
