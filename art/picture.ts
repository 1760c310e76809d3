/** A drawing with its size in design units, y down as in SVG. */
import type { Element } from '#engine/jsx-runtime';

export interface Picture {
  width: number;
  height: number;
  drawing: Element;
  /** Nine-slice borders (left, top, right, bottom): the middle may be stretched. */
  slice?: [number, number, number, number];
  /** Light, dark or mist without an edge in it: it is drawn coarsely and takes hardly any memory. */
  soft?: boolean;
  /** A view that lies behind everything, and that nobody looks at from near: it is drawn as fine as most phones show it. */
  far?: boolean;
}

export const picture = (width: number, height: number, drawing: Element): Picture => ({ width, height, drawing });

/** As a backdrop. */
export const far = (picture: Picture): Picture => ({ ...picture, far: true });

/** The whole of a picture in the middle of a square, as lists of found things show it. */
export function icon({ width, height, drawing }: Picture, side = 80): Picture {
  const scale = side / Math.max(width, height);
  const place = `translate(${(side - width * scale) / 2} ${(side - height * scale) / 2}) scale(${scale})`;
  return picture(side, side, { type: 'g', props: { transform: place }, children: [drawing] });
}
