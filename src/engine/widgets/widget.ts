/** Keeps a node at distances from the edges or the middle of its parent, or of another node. */
import { Component } from '../component.ts';
import { Rect } from '../geometry.ts';
import { Node } from '../node.ts';
import { optionalRef } from '../references.ts';
import { register } from '../registry.ts';
import { view } from '../view.ts';
import { properties } from './properties.ts';

/** In units, or as a share of the box: "10%". */
export type Distance = number | `${number}%` | null;

export class Widget extends Component {
  /** Left and right together set the node's width, top and bottom its height. */
  declare left: Distance;
  declare right: Distance;
  declare top: Distance;
  declare bottom: Distance;
  /** How far right of and above the middle. */
  declare centerX: Distance;
  declare centerY: Distance;

  /** Measures from the parent's box when left out. */
  target = optionalRef(Node);

  /** Also keeps clear of what a phone's notch and rounded corners take of the screen's edges. */
  safeArea = false;

  /**
   * always: whenever one of the boxes changes its size; once: at the first showing, then it switches itself off;
   * manual: only when `align` is called.
   */
  when: 'always' | 'once' | 'manual' = 'always';

  /** Whose size it follows: the parent at the time of the showing, even if the node has moved on since. */
  private followed: Node | null = null;

  override onEnable(): void {
    if (this.when === 'manual') return;
    this.align();
    if (this.when === 'once') this.enabled = false;
    else this.listen();
  }

  override onDisable(): void {
    this.node.events.targetOff(this);
    this.followed?.events.targetOff(this);
    view.events.targetOff(this);
  }

  private listen(): void {
    this.followed = this.frame;
    for (const notice of ['size', 'anchor']) {
      this.node.on(notice, this.align, this);
      this.followed?.on(notice, this.align, this);
    }
    if (this.safeArea) view.events.on('resize', this.align, this);
  }

  onChange(): void {
    if (this.isRunning && this.when === 'always') this.align();
  }

  private get frame(): Node | null {
    return this.target ?? this.node.parent;
  }

  /** At once, switched on or not. */
  align(): void {
    const { node, frame } = this;
    if (!frame || !node.parent) return;
    const box = this.boxIn(node.parent, frame);
    const { left, right, top, bottom, centerX, centerY } = this;
    const x = place([box.x, box.width], left, right, centerX, node.width * Math.abs(node.scaleX), node.anchorX);
    const y = place([box.y, box.height], bottom, top, centerY, node.height * Math.abs(node.scaleY), node.anchorY);
    if (x) node.x = x.at;
    if (y) node.y = y.at;
    node.setSize(
      x?.length ? x.length / Math.abs(node.scaleX) : node.width,
      y?.length ? y.length / Math.abs(node.scaleY) : node.height,
    );
  }

  private boxIn(parent: Node, frame: Node): Rect {
    const box = frame === parent ? parent.localBox() : boxBetween(frame.worldBox(), parent);
    if (!this.safeArea) return box;
    const { left, right, top, bottom } = view.safeArea;
    return new Rect(box.x + left, box.y + bottom, box.width - left - right, box.height - top - bottom);
  }
}
properties(Widget, { left: null, right: null, top: null, bottom: null, centerX: null, centerY: null });
register({ Widget });

function boxBetween(world: Rect, parent: Node): Rect {
  const low = parent.toLocal({ x: world.x, y: world.y });
  const high = parent.toLocal({ x: world.right, y: world.top });
  return new Rect(low.x, low.y, high.x - low.x, high.y - low.y);
}

/** Along one axis: where the anchor goes, and the length when both ends are held. */
function place(
  [start, span]: [start: number, span: number],
  near: Distance,
  far: Distance,
  center: Distance,
  length: number,
  anchor: number,
): { at: number; length?: number } | null {
  const units = (distance: NonNullable<Distance>) =>
    typeof distance === 'number' ? distance : (Number.parseFloat(distance) / 100) * span;
  if (near !== null && far !== null) {
    const held = Math.max(0, span - units(near) - units(far));
    return { at: start + units(near) + anchor * held, length: held };
  }
  if (near !== null) return { at: start + units(near) + anchor * length };
  if (far !== null) return { at: start + span - units(far) - (1 - anchor) * length };
  if (center !== null) return { at: start + span / 2 + units(center) + (anchor - 0.5) * length };
  return null;
}
