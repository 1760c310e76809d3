/** The base of components that show something in their node's box. */
import { drawSoon, forgetChanges } from '../changes.ts';
import { Component } from '../component.ts';
import type { Size } from '../geometry.ts';
import type { Container } from '../pixi.ts';

/** What lies in it too, and the shapes that the graphics chip holds. */
const WHOLLY = { children: true, context: true };

export abstract class Drawing extends Component {
  protected shown: Container | null = null;
  private given: Size | null = null;

  /** Draws what the component shows now; called before the next picture after `redraw`, and only while it is visible. */
  abstract draw(): void;

  redraw(): void {
    if (this.isRunning) drawSoon(this);
  }

  onChange(_property: string): void {
    this.redraw();
  }

  /** The node got another size. */
  protected onResize(): void {
    this.redraw();
  }

  /** A node without a size of its own takes this one, and follows it from then on. */
  protected offerSize({ width, height }: Size): void {
    const { node, given } = this;
    const follows = node.width === given?.width && node.height === given.height;
    if (!follows && (node.width || node.height)) return;
    this.given = { width, height };
    node.setSize(width, height);
  }

  /** Puts this into the node, in place of what the component showed before. */
  protected show(display: Container | null): void {
    const old = this.shown;
    if (display === old) return;
    this.shown = display;
    const { content } = this.node;
    if (display) content.addChildAt(display, old ? content.getChildIndex(old) : content.children.length);
    old?.destroy(WHOLLY);
  }

  override onEnable(): void {
    this.node.on('size', this.onResize, this);
    this.node.on('anchor', this.redraw, this);
    if (this.shown) this.shown.visible = true;
    this.redraw();
  }

  override onDisable(): void {
    this.node.events.targetOff(this);
    forgetChanges(this);
    // Below a hidden node it needs no hiding of its own.
    if (this.shown) this.shown.visible = this.enabled;
  }

  override onDestroy(): void {
    this.shown?.destroy(WHOLLY);
    this.shown = null;
  }
}
