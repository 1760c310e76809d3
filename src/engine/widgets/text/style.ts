/** How letters look. */
export const FONT = 'ZCOOL KuaiLe';

/** Some devices choose the names of fonts by themselves. */
const names = [FONT];
export let fontFamily = familyOf(names);

export function writeWith(name: string): void {
  if (!names.includes(name)) names.push(name);
  fontFamily = familyOf(names);
}

function familyOf(names: string[]): string {
  return [...names.map(name => `"${name}"`), 'sans-serif'].join();
}

/** "#rrggbb" or a number. */
export type Color = string | number;

export interface Shadow {
  color: Color;
  x?: number;
  /** Down is negative, as everywhere. */
  y?: number;
  blur?: number;
}

export interface TextStyle {
  size: number;
  color: Color;
  bold?: boolean;
  /** A line of this width around each letter. */
  edgeWidth?: number;
  edgeColor?: Color;
  shadow?: Shadow | null;
}

export const cssColor = (color: Color): string =>
  typeof color === 'number' ? `#${color.toString(16).padStart(6, '0')}` : color;

export const cssFont = ({ bold, size }: TextStyle): string => `${bold ? 'bold ' : ''}${size}px ${fontFamily}`;
