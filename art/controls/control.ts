import type { Element } from '#engine/jsx-runtime';

export interface Size {
  width: number;
  height: number;
}

/** A part of the screens' furniture that is drawn for any size, in one of several styles. */
export interface Control<Style extends string = string> {
  /** The first is taken when a name tells none. */
  styles: readonly Style[];
  draw: (style: Style, size: Size) => Element;
  /** Nine-slice borders, for what a sprite may stretch: left, top, right, bottom. */
  slice?: (size: Size) => [number, number, number, number];
  /** As in `Picture`. */
  soft?: boolean;
  far?: boolean;
  /** Size when neither the name nor the sprite tells one. */
  size: Size;
}

/** Keeps the literal names of the styles. */
export const control = <const Style extends string>(made: Control<Style>) => made;

export const colourStyles = [
  'green',
  'red',
  'blue',
  'gold',
  'purple',
  'orange',
  'pink',
  'cream',
  'white',
  'grey',
] as const;
