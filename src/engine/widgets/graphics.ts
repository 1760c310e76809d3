/**
 * Draws lines and shapes in the node's own space: origin at its anchor, y up, angles counter-clockwise in degrees.
 *
 * Shapes and lines form a path; `fill` and `stroke` draw it. The next line after that goes on from the path's last
 * point, so that a line can grow without being drawn anew.
 */
import { degreesToRadians, type Point } from '../geometry.ts';
import { Container, Graphics as PixiGraphics } from '../pixi.ts';
import { register } from '../registry.ts';
import { Drawing } from './drawing.ts';
import type { Color } from './text/style.ts';

/** What was drawn longer ago is left as it is; only the latest shapes are worked out again on a change. */
const SHAPES_PER_SHEET = 64;
/** In radians. */
const HAIR = 0.01;

export class Graphics extends Drawing {
  lineWidth = 1;
  strokeColor: Color = 0;
  fillColor: Color = 0xffffff;
  /** Of lines and of the corners between them. */
  lineCap: 'butt' | 'round' | 'square' = 'round';

  private readonly sheets = new Container({ scale: { x: 1, y: -1 } });
  private sheet = this.sheets.addChild(new PixiGraphics());
  private pen: Point = { x: 0, y: 0 };
  /** A line that an arc would go on from. */
  private hasLine = false;

  draw(): void {
    this.show(this.sheets);
  }

  moveTo(x: number, y: number): this {
    this.pen = { x, y };
    this.hasLine = true;
    this.sheet.moveTo(x, y);
    return this;
  }

  lineTo(x: number, y: number): this {
    this.pen = { x, y };
    this.hasLine = true;
    this.sheet.lineTo(x, y);
    return this;
  }

  /** From the lower left corner. */
  rect(x: number, y: number, width: number, height: number): this {
    this.sheet.rect(x, y, width, height);
    return this;
  }

  roundRect(x: number, y: number, width: number, height: number, radius: number): this {
    this.sheet.roundRect(x, y, width, height, radius);
    return this;
  }

  circle(x: number, y: number, radius: number): this {
    this.sheet.circle(x, y, radius);
    return this;
  }

  ellipse(x: number, y: number, radiusX: number, radiusY: number): this {
    this.sheet.ellipse(x, y, radiusX, radiusY);
    return this;
  }

  /** Goes on from a line that leads to it. Nothing when both angles are the same. */
  arc(x: number, y: number, radius: number, from: number, to: number, clockwise = false): this {
    if (from === to) return this;
    let start = degreesToRadians(from);
    if (!this.hasLine) {
      this.moveTo(x + radius * Math.cos(start), y + radius * Math.sin(start));
      // The same point twice would leave the line's end without its cap. A hair longer than the arc would lead all round.
      const way = degreesToRadians(clockwise ? from - to : to - from);
      const hair = way > 0 ? Math.min(HAIR, way / 2) : HAIR;
      start += clockwise ? -hair : hair;
    }
    this.sheet.arc(x, y, radius, start, degreesToRadians(to), clockwise);
    return this;
  }

  /** Back to where the path began. */
  close(): this {
    this.sheet.closePath();
    return this;
  }

  fill(): this {
    this.sheet.fill(this.fillColor);
    this.hasLine = false;
    return this;
  }

  stroke(): this {
    const { lineWidth: width, strokeColor: color, lineCap: cap } = this;
    this.sheet.stroke({ width, color, cap, join: cap === 'round' ? 'round' : 'miter' });
    this.hasLine = false;
    this.turnSheet();
    return this;
  }

  private turnSheet(): void {
    if (this.sheet.context.instructions.length < SHAPES_PER_SHEET) return;
    this.sheet = this.sheets.addChild(new PixiGraphics());
    this.sheet.moveTo(this.pen.x, this.pen.y);
  }

  /** Takes away all that was drawn, and the path. */
  clear(): this {
    for (const sheet of this.sheets.removeChildren()) sheet.destroy();
    this.sheet = this.sheets.addChild(new PixiGraphics());
    return this;
  }
}
register({ Graphics });
