/** Everything that can lie about in a room: `prop()` makes a picture of its own, `<Prop>` puts one into a drawing. */
import type { Element } from '#engine/jsx-runtime';
import type { Picture } from './picture.ts';
import { type DrawnProp, type DrawnPropName, drawnProps } from './props/drawn.tsx';
import { type IconName, iconMarkup, iconNames } from './props/icons.ts';
import { Shadow } from './shadow.tsx';
import { unknownName } from './unknown-name.ts';

export type PropName = IconName | DrawnPropName;
type Size = number | readonly [width: number, height: number];

export interface PropStyle {
  /** A colour laid over the thing: dark for a silhouette, blue for night. */
  tint?: string;
  /** How much of the tint covers it, 0 to 1. */
  tinted?: number;
  /** Mirrored, left to right. */
  flip?: boolean;
}

interface PropProps extends PropStyle {
  art: PropName;
  /** Where its middle is. */
  at: readonly [x: number, y: number];
  /** Side of the square it fits into, or width and height. */
  size: Size;
  /** Degrees, clockwise. */
  turn?: number;
  opacity?: number;
  /** Stands on a floor. */
  shadow?: boolean;
}

/** A thing of the library as a picture of its own, to be shown by a sprite. */
export function prop(name: PropName, size: Size, style: PropStyle = {}): Picture {
  const [width, height] = sides(size);
  return { width, height, drawing: <Prop art={name} at={[width / 2, height / 2]} size={size} {...style} /> };
}

export function Prop({ art, at: [x, y], size, turn = 0, opacity, shadow, flip, tint, tinted = 1 }: PropProps): Element {
  const [width, height] = sides(size);
  const thing = thingNamed(art);
  const scale = Math.min(width / thing.width, height / thing.height);
  return (
    <g transform={`translate(${x} ${y})`} opacity={opacity}>
      {shadow && <Shadow at={[0, (thing.height * scale) / 2 - 3]} radius={(thing.width * scale) / 2} />}
      <g transform={`rotate(${turn}) scale(${flip ? -scale : scale} ${scale})`}>
        {tint && <Tint colour={tint} amount={tinted} />}
        <g filter={tint && 'url(#tint)'}>
          <g transform={`translate(${-thing.width / 2} ${-thing.height / 2})`}>{thing.draw()}</g>
        </g>
      </g>
    </g>
  );
}

const Tint = ({ colour, amount }: { colour: string; amount: number }) => (
  <defs>
    <filter id="tint" x="0" y="0" width="1" height="1" color-interpolation-filters="sRGB">
      <feFlood flood-color={colour} flood-opacity={amount} />
      <feComposite in2="SourceAlpha" operator="in" result="colour" />
      <feMerge>
        <feMergeNode in="SourceGraphic" />
        <feMergeNode in="colour" />
      </feMerge>
    </filter>
  </defs>
);

function thingNamed(name: string): DrawnProp {
  const drawn = (drawnProps as Record<string, DrawnProp>)[name];
  if (drawn) return drawn;
  const markup = iconMarkup(name);
  if (!markup) throw unknownName('prop', name, propNames());
  return { width: 128, height: 128, draw: () => <markup>{markup}</markup> };
}

export const propNames = (): string[] => [...Object.keys(drawnProps), ...iconNames()];

const sides = (size: Size): readonly [number, number] => (typeof size === 'number' ? [size, size] : size);
