/** Shows what the node and its children draw only within a shape, or only outside of it, and cuts off touches there. */
import { device } from '#device';
import { BoxShape } from '../box-shape.ts';
import { reportError } from '../events.ts';
import type { Point } from '../geometry.ts';
import { CanvasSource, type Container, Graphics as PixiGraphics, PixiSprite, Texture } from '../pixi.ts';
import { optionalFrame } from '../references.ts';
import { register } from '../registry.ts';
import { Drawing } from './drawing.ts';
import { properties } from './properties.ts';

/** Pixels per unit of a stencil drawn at run time: half is enough for soft edges. */
const STENCIL_PIXELS = 0.5;

export class Mask extends Drawing {
  /** The node's box, the ellipse in it, the opaque parts of `frame`, or what `disc` has drawn so far. */
  declare type: 'rect' | 'ellipse' | 'picture' | 'drawn';
  declare inverted: boolean;
  frame = optionalFrame();

  private stencil: CanvasRenderingContext2D | null = null;

  private isOutdated = true;

  override onChange(property: string): void {
    this.isOutdated = true;
    super.onChange(property);
  }

  /** A shape is drawn once and then stretched with the node, since masks that open and close do so in every frame. */
  draw(): void {
    if (this.isOutdated) this.cutOut(this.makeShape());
    const { width, height, anchorX, anchorY } = this.node;
    this.shown!.position.set(-anchorX * width, (anchorY - 1) * height);
    this.shown!.setSize(width, height);
  }

  private cutOut(shape: Container): void {
    this.isOutdated = false;
    const { view } = this.node;
    view.mask = null;
    this.show(shape);
    view.setMask({ mask: shape, inverse: this.inverted, channel: 'alpha' });
  }

  private makeShape(): Container {
    if (this.type === 'rect') return new BoxShape();
    // Large enough to be round when it is stretched.
    if (this.type === 'ellipse') return new PixiGraphics().circle(500, 500, 500).fill(0);
    if (this.type === 'picture') this.frame!.load().catch(reportError);
    return new PixiSprite(this.type === 'picture' ? this.frame!.texture : this.stencilTexture());
  }

  // ---- a stencil that is drawn while the game runs

  /** Adds a disc in the node's own space. */
  disc(x: number, y: number, radius: number): void {
    const { width, height, anchorX, anchorY } = this.node;
    const stencil = this.openStencil();
    if (!stencil) return;
    stencil.beginPath();
    stencil.arc(x + anchorX * width, (1 - anchorY) * height - y, radius, 0, 2 * Math.PI);
    stencil.fill();
    this.updateStencil();
  }

  /** Takes away all discs. */
  clear(): void {
    this.stencil?.clearRect(0, 0, this.node.width, this.node.height);
    this.updateStencil();
  }

  /** There is none where there is no screen. */
  private openStencil(): CanvasRenderingContext2D | null {
    if (this.stencil || !device.screen) return this.stencil;
    const { width, height } = this.node;
    const canvas = device.makeCanvas(Math.ceil(width * STENCIL_PIXELS), Math.ceil(height * STENCIL_PIXELS));
    this.stencil = canvas.getContext('2d')!;
    this.stencil.scale(STENCIL_PIXELS, STENCIL_PIXELS);
    return this.stencil;
  }

  private texture: Texture | null = null;

  private stencilTexture(): Texture {
    this.texture ??= new Texture({ source: new CanvasSource({ resource: this.openStencil()!.canvas }) });
    return this.texture;
  }

  private updateStencil(): void {
    this.texture?.source.update();
  }

  // ---- life

  override onEnable(): void {
    super.onEnable();
    this.node.clips = point => this.lets(point);
  }

  private lets(point: Point): boolean {
    const box = this.node.localBox();
    if (this.type === 'picture' || this.type === 'drawn') return this.inverted || box.contains(point);
    const x = (point.x - box.centerX) / (box.width / 2);
    const y = (point.y - box.centerY) / (box.height / 2);
    const inside = this.type === 'rect' ? box.contains(point) : x * x + y * y <= 1;
    return inside !== this.inverted;
  }

  override onDisable(): void {
    super.onDisable();
    this.node.clips = null;
    if (this.enabled) return;
    this.node.view.mask = null;
    this.isOutdated = true;
  }

  override onDestroy(): void {
    this.node.view.mask = null;
    super.onDestroy();
    this.texture?.destroy(true);
  }
}
properties(Mask, { type: 'rect', inverted: false });
register({ Mask });
