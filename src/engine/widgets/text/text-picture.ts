/** Lines of text as one texture, drawn anew only when they change and into the same one as long as they fit. */
import { device } from '#device';
import type { Canvas } from '../../device/device.ts';
import type { Point, Size } from '../../geometry.ts';
import { CanvasSource, PixiSprite, Texture } from '../../pixi.ts';
import { view } from '../../view.ts';
import { cssColor, cssFont, type TextStyle } from './style.ts';
import type { Line, LinePart } from './typeset.ts';

/** A line and its place in the text's box: origin top left, y down. */
export interface PlacedLine extends Line {
  left: number;
  top: number;
  height: number;
}

/** Letters stand around the middle of their line: from there down to the foot of a letter, as a share of its size. */
const FOOT = 0.37;
/** Textures grow in steps, so that a counting number keeps its own. */
const STEP = 16;
const inSteps = (length: number): number => Math.ceil((length + 1) / STEP) * STEP;

export class TextPicture extends PixiSprite {
  /** From the box's corner to the picture's. */
  offset: Point = { x: 0, y: 0 };

  private canvas: Canvas | null = null;

  /** The origin is the upper left corner of the text's box. With `clip`, nothing is drawn outside of the box. */
  paint(lines: PlacedLine[], clip: Size | null): void {
    const area = clip ? { x: 0, y: 0, ...clip } : areaOf(lines);
    const ratio = view.pixelRatio;
    const context = this.clear(Math.ceil(area.width * ratio), Math.ceil(area.height * ratio));
    context.setTransform(ratio, 0, 0, ratio, -area.x * ratio, -area.y * ratio);
    const parts = lines.flatMap(line => line.parts.map(part => placed(part, line)));
    // All edges lie beneath all letters.
    for (const { part, foot } of parts) if (part.style.edgeWidth) drawEdge(context, part, foot, ratio);
    for (const { part, foot } of parts) drawLetters(context, part, foot, ratio);
    this.texture.source.update();
    this.offset = area;
    this.scale.set(1 / ratio);
  }

  private clear(width: number, height: number): CanvasRenderingContext2D {
    const old = this.canvas;
    const fits =
      old && width <= old.width && height <= old.height && old.width * old.height < 4 * width * height + 4096;
    if (fits) {
      const context = open(old);
      context.setTransform(1, 0, 0, 1, 0, 0);
      context.clearRect(0, 0, old.width, old.height);
      return context;
    }
    const canvas = device.makeCanvas(inSteps(width), inSteps(height));
    this.dropTexture();
    this.canvas = canvas;
    this.texture = new Texture({ source: new CanvasSource({ resource: canvas }) });
    return open(canvas);
  }

  private dropTexture(): void {
    if (!this.canvas) return;
    const { texture } = this;
    this.texture = Texture.EMPTY;
    this.canvas = null;
    texture.destroy(true);
  }

  override destroy(): void {
    if (this.destroyed) return;
    this.dropTexture();
    super.destroy();
  }
}

/** In plain memory: so small a picture is drawn and handed over faster there than on the graphics chip. */
const open = (canvas: Canvas): CanvasRenderingContext2D => canvas.getContext('2d', { willReadFrequently: true })!;

interface PlacedPart {
  part: LinePart;
  foot: Point;
}

function placed(part: LinePart, line: PlacedLine): PlacedPart {
  const largest = Math.max(...line.parts.map(({ style }) => style.size));
  return { part, foot: { x: line.left + part.x, y: line.top + line.height / 2 + largest * FOOT } };
}

function drawEdge(context: CanvasRenderingContext2D, { text, style }: LinePart, foot: Point, ratio: number): void {
  context.font = cssFont(style);
  castShadow(context, style, ratio);
  context.lineJoin = 'round';
  context.lineWidth = style.edgeWidth! * 2;
  context.strokeStyle = cssColor(style.edgeColor ?? 0);
  context.strokeText(text, foot.x, foot.y);
  context.shadowColor = 'transparent';
}

function drawLetters(context: CanvasRenderingContext2D, { text, style }: LinePart, foot: Point, ratio: number): void {
  context.font = cssFont(style);
  if (!style.edgeWidth) castShadow(context, style, ratio);
  context.fillStyle = cssColor(style.color);
  context.fillText(text, foot.x, foot.y);
  context.shadowColor = 'transparent';
}

/** The canvas measures shadows in pixels, whatever its scale. */
function castShadow(context: CanvasRenderingContext2D, { shadow }: TextStyle, ratio: number): void {
  if (!shadow) return;
  context.shadowColor = cssColor(shadow.color);
  context.shadowOffsetX = (shadow.x ?? 0) * ratio;
  context.shadowOffsetY = -(shadow.y ?? 0) * ratio;
  context.shadowBlur = (shadow.blur ?? 0) * ratio;
}

/** All that the letters, their edges and shadows may touch. */
function areaOf(lines: PlacedLine[]): Point & Size {
  const styles = lines.flatMap(line => line.parts.map(part => part.style));
  const reach = Math.max(0, ...styles.map(reachOf));
  const left = Math.min(...lines.map(line => line.left)) - reach;
  const right = Math.max(...lines.map(line => line.left + line.width)) + reach;
  const top = lines[0]!.top - reach;
  const last = lines.at(-1)!;
  return { x: left, y: top, width: right - left, height: last.top + last.height + reach - top };
}

function reachOf({ size, edgeWidth = 0, shadow }: TextStyle): number {
  const { x = 0, y = 0, blur = 0 } = shadow ?? {};
  // Letters may stand out of a narrow line a little.
  return size * 0.2 + edgeWidth + (shadow ? Math.max(Math.abs(x), Math.abs(y)) + blur : 0);
}
