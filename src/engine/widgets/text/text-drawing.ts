/** What plain and rich labels share: letters, lines, and how text and node fit each other. */
import { view } from '../../view.ts';
import { Drawing } from '../drawing.ts';
import { properties } from '../properties.ts';
import { fontEvents } from './measure.ts';
import type { Color, Shadow, TextStyle } from './style.ts';
import { TextPicture } from './text-picture.ts';
import { type Line, type Run, typeset } from './typeset.ts';

/**
 * none: all is shown, and a node without a size of its own becomes as large as the text;
 * shrink: letters shrink until they fit into the node; clamp: what does not fit is cut off;
 * resizeHeight: lines break at the node's width, and its height follows.
 */
export type Overflow = 'none' | 'shrink' | 'clamp' | 'resizeHeight';

interface Block {
  scale: number;
  lines: Line[];
  lineHeight: number;
  width: number;
  height: number;
}

/** Lines are this much higher than their letters unless told otherwise. */
const LINE_HEIGHT = 1.25;

export abstract class TextDrawing extends Drawing {
  declare text: string;
  declare size: number;
  declare color: Color;
  declare bold: boolean;
  declare edgeWidth: number;
  declare edgeColor: Color;
  declare shadow: Shadow | null;
  /** 0 follows the size of the letters. */
  declare lineHeight: number;
  declare align: 'left' | 'center' | 'right';
  declare verticalAlign: 'top' | 'center' | 'bottom';
  declare overflow: Overflow;
  /** Whether text that shrinks or is cut off breaks into lines at the node's width. */
  declare wrap: boolean;

  private block!: Block;

  /** The text in stretches of one style, all sizes multiplied by `scale`. */
  protected abstract runs(style: TextStyle, scale: number): Run[];

  override onFilled(): void {
    this.fit();
  }

  override onChange(): void {
    this.fit();
    this.redraw();
  }

  override onEnable(): void {
    super.onEnable();
    fontEvents.on('change', this.onChange, this);
    view.events.on('resize', this.redraw, this);
  }

  override onDisable(): void {
    super.onDisable();
    fontEvents.targetOff(this);
    view.events.targetOff(this);
  }

  protected override onResize(): void {
    this.onChange();
  }

  /** Sets the text anew and gives the node its size, so that it can be measured at once. */
  private fit(): void {
    const { node } = this;
    this.block = this.overflow === 'shrink' ? this.shrunk() : this.setAt(1);
    if (this.overflow === 'none') this.offerSize(this.block);
    if (this.overflow === 'resizeHeight') node.height = this.block.height;
  }

  /** Of its letters, after they have shrunk. */
  get shownSize(): number {
    return this.size * this.block.scale;
  }

  private setAt(scale: number): Block {
    const { size, color, bold, edgeWidth, edgeColor, shadow } = this;
    const style = { size: size * scale, color, bold, edgeWidth: edgeWidth * scale, edgeColor, shadow };
    const wraps = this.overflow === 'resizeHeight' || (this.wrap && this.overflow !== 'none');
    const lines = typeset(this.runs(style, scale), wraps ? this.node.width : undefined);
    const lineHeight = (this.lineHeight || this.size * LINE_HEIGHT) * scale;
    return {
      scale,
      lines,
      lineHeight,
      width: Math.max(...lines.map(line => line.width)),
      height: lines.length * lineHeight,
    };
  }

  private shrunk(): Block {
    const { width, height } = this.node;
    const fits = (block: Block) => block.width <= width + 0.01 && block.height <= height + 0.01;
    let best = this.setAt(1);
    if (fits(best)) return best;
    // Halving the doubt six times finds the largest scale to within two hundredths.
    let [fitting, tooLarge] = [0.02, 1];
    best = this.setAt(fitting);
    for (let round = 0; round < 6; round++) {
      const scale = (fitting + tooLarge) / 2;
      const block = this.setAt(scale);
      if (fits(block)) [fitting, best] = [scale, block];
      else tooLarge = scale;
    }
    return best;
  }

  draw(): void {
    const { lines, lineHeight, height } = this.block;
    if (lines.every(line => !line.width)) return this.show(null);
    const { width: boxWidth, height: boxHeight, anchorX, anchorY } = this.node;
    const top = SHARE[this.verticalAlign] * (boxHeight - height);
    const placed = lines.map((line, index) => ({
      ...line,
      left: SHARE[this.align] * (boxWidth - line.width),
      top: top + index * lineHeight,
      height: lineHeight,
    }));
    const picture = this.shown instanceof TextPicture ? this.shown : new TextPicture();
    picture.paint(placed, this.overflow === 'clamp' ? this.node.size : null);
    picture.position.set(picture.offset.x - anchorX * boxWidth, picture.offset.y - (1 - anchorY) * boxHeight);
    this.show(picture);
  }
}

/** How much of the free space lies before the text. */
const SHARE = { left: 0, top: 0, center: 0.5, right: 1, bottom: 1 };

properties(TextDrawing, {
  text: '',
  size: 40,
  color: 0xffffff,
  bold: false,
  edgeWidth: 0,
  edgeColor: 0,
  shadow: null,
  lineHeight: 0,
  align: 'center',
  verticalAlign: 'center',
  overflow: 'none',
  wrap: true,
});
