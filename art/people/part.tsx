/** A piece of a figure as it is drawn: in the figure's own units with y down, its joint at 0, 0. */
import type { Element } from '#engine/jsx-runtime';
import { type Picture, picture } from '../picture.ts';

export interface Part {
  /** Left, top, width and height of all that is drawn. */
  box: readonly [x: number, y: number, width: number, height: number];
  drawing: Element;
  /** Drawn at the size of the avatars: heads have a scale of their own. */
  isOnHead?: boolean;
}

/** A picture of its own, `scale` design units to one of the figure's. */
export const framed = ({ box: [left, top, width, height], drawing }: Part, scale: number): Picture =>
  picture(width * scale, height * scale, <g transform={`scale(${scale}) translate(${-left} ${-top})`}>{drawing}</g>);
