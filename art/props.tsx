/** Everything that can lie about in a room: `prop()` makes a picture of its own, `<Prop>` puts one into a drawing. */
import type { Element } from '#engine/jsx-runtime';
import type { Picture } from './picture.ts';
import { type DrawnProp, type DrawnPropName, drawnProps } from './props/drawn.ts';
import { type IconName, iconMarkup, iconNames } from './props/icons.ts';
import { Shadow } from './shadow.tsx';
import { unknownName } from './unknown-name.ts';

export type PropName = IconName | DrawnPropName;
type Size = number | readonly [width: number, height: number];
type Point = readonly [x: number, y: number];

export interface PropStyle {
  /** Another colour for its main part; only things drawn by ourselves have one. */
  colour?: string;
  /** A colour laid over the whole thing: dark for a silhouette, blue for night. */
  tint?: string;
  /** How much of the tint covers it, 0 to 1. */
  tinted?: number;
  /** Mirrored, left to right. */
  flip?: boolean;
}

interface PropProps extends PropStyle {
  art: PropName;
  /** Where its middle is. */
  at?: Point;
  /** Where it stands on the floor: the middle of its foot. It gets a shadow there. */
  stands?: Point;
  /** Side of the square it fits into, or width and height; its own size when left out. */
  size?: Size;
  /** Degrees, clockwise. */
  turn?: number;
  opacity?: number;
}

/** A thing of the library as a picture of its own, to be shown by a sprite. */
export function prop(name: PropName, size?: Size, style: PropStyle = {}): Picture {
  const [width, height] = sides(size, thingNamed(name));
  const drawing = <Prop art={name} at={[width / 2, height / 2]} size={[width, height]} {...style} />;
  return { width, height, drawing };
}

export function Prop({ art, at, stands, size, turn = 0, opacity, ...style }: PropProps): Element {
  const thing = thingNamed(art);
  const [width, height] = sides(size, thing);
  const scale = Math.min(width / thing.width, height / thing.height);
  const half = (thing.height * scale) / 2;
  const [x, y] = at ?? (stands ? [stands[0], stands[1] - half] : [0, 0]);
  const { colour, tint, tinted = 1, flip } = style;
  return (
    <g transform={`translate(${x} ${y})`} opacity={opacity}>
      {stands && <Shadow at={[0, half - 3]} radius={(thing.width * scale) / 2} />}
      <g transform={`rotate(${turn}) scale(${flip ? -scale : scale} ${scale})`}>
        {tint && <Tint colour={tint} amount={tinted} />}
        <g filter={tint && 'url(#tint)'}>
          <g transform={`translate(${-thing.width / 2} ${-thing.height / 2})`}>{thing.draw(colour ?? thing.colour)}</g>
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
  return { width: 128, height: 128, colour: '', draw: () => <markup>{markup}</markup> };
}

export const propNames = (): string[] => [...Object.keys(drawnProps), ...iconNames()];

const sides = (size: Size | undefined, { width, height }: DrawnProp): Point =>
  size === undefined ? [width, height] : typeof size === 'number' ? [size, size] : size;
