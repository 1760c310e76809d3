/** A drawing with its size in design units, y down as in SVG. */
import type { Element } from '#engine/jsx-runtime';

export interface Picture {
  width: number;
  height: number;
  drawing: Element;
  /** Nine-slice borders (left, top, right, bottom): the middle may be stretched. */
  slice?: [number, number, number, number];
}

export const picture = (width: number, height: number, drawing: Element): Picture => ({ width, height, drawing });
