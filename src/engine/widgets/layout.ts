/**
 * Places the node's active children one after another: from the left, from the top, or in rows as wide as the node.
 * It does so at the end of each frame in which something changed; `arrange` does it at once, even when switched off.
 */
import { arrangeSoon, forgetChanges } from '../changes.ts';
import { Component } from '../component.ts';
import type { Node } from '../node.ts';
import { register } from '../registry.ts';
import { properties } from './properties.ts';

export interface Padding {
  left?: number;
  right?: number;
  top?: number;
  bottom?: number;
}

export class Layout extends Component {
  declare type: 'horizontal' | 'vertical' | 'grid';
  /** Between neighbours. */
  declare spacingX: number;
  declare spacingY: number;
  /** The same on all sides, or each by itself. */
  declare padding: number | Padding;
  /** The node grows and shrinks with its children; a grid in height only. */
  declare resize: boolean;

  private watched: Node[] = [];

  override onEnable(): void {
    for (const notice of ['children', 'size', 'anchor']) this.node.on(notice, this.changed, this);
    this.changed();
  }

  override onDisable(): void {
    forgetChanges(this);
    this.node.events.targetOff(this);
    this.watch([]);
  }

  onChange(): void {
    if (this.isRunning) this.changed();
  }

  private changed(): void {
    this.watch([...this.node.children]);
    arrangeSoon(this);
  }

  private watch(children: Node[]): void {
    for (const child of this.watched) if (!children.includes(child)) child.events.targetOff(this);
    for (const child of children) {
      for (const notice of ['size', 'anchor', 'active']) child.on(notice, this.childChanged, this);
    }
    this.watched = children;
  }

  private childChanged(): void {
    arrangeSoon(this);
  }

  arrange(): void {
    const children = this.node.children.filter(child => this.takesPlace(child));
    if (this.type === 'horizontal') this.row(children);
    else if (this.type === 'vertical') this.column(children);
    else this.grid(children);
  }

  protected takesPlace(child: Node): boolean {
    return child.active;
  }

  private get edges(): Required<Padding> {
    const all = typeof this.padding === 'number' ? this.padding : 0;
    return { left: all, right: all, top: all, bottom: all, ...(typeof this.padding === 'number' ? {} : this.padding) };
  }

  private row(children: Node[]): void {
    const { left, right } = this.edges;
    const length =
      left +
      right +
      lengthOf(
        children.map(child => child.width),
        this.spacingX,
      );
    if (this.resize) this.node.width = length;
    let x = this.node.localBox().x + left;
    for (const child of children) {
      child.x = x + child.anchorX * child.width;
      x += child.width + this.spacingX;
    }
  }

  private column(children: Node[]): void {
    const { top, bottom } = this.edges;
    const length =
      top +
      bottom +
      lengthOf(
        children.map(child => child.height),
        this.spacingY,
      );
    if (this.resize) this.node.height = length;
    let y = this.node.localBox().top - top;
    for (const child of children) {
      child.y = y - (1 - child.anchorY) * child.height;
      y -= child.height + this.spacingY;
    }
  }

  private grid(children: Node[]): void {
    const { left, top, bottom } = this.edges;
    const rows = this.rows(children);
    const heights = rows.map(row => Math.max(...row.map(child => child.height)));
    if (this.resize) this.node.height = top + bottom + lengthOf(heights, this.spacingY);
    const box = this.node.localBox();
    let y = box.top - top;
    for (const [index, row] of rows.entries()) {
      let x = box.x + left;
      for (const child of row) {
        child.setPosition(x + child.anchorX * child.width, y - (1 - child.anchorY) * child.height);
        x += child.width + this.spacingX;
      }
      y -= heights[index]! + this.spacingY;
    }
  }

  private rows(children: Node[]): Node[][] {
    const { left, right } = this.edges;
    const space = this.node.width - left - right;
    const rows: Node[][] = [];
    let used = Number.POSITIVE_INFINITY;
    for (const child of children) {
      used += this.spacingX + child.width;
      if (used > space + 0.01) {
        rows.push([]);
        used = child.width;
      }
      rows.at(-1)!.push(child);
    }
    return rows;
  }
}
properties(Layout, { type: 'horizontal', spacingX: 0, spacingY: 0, padding: 0, resize: false });
register({ Layout });

const lengthOf = (lengths: number[], spacing: number): number =>
  lengths.reduce((sum, length) => sum + length, 0) + Math.max(0, lengths.length - 1) * spacing;
