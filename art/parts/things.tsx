import { Node, Sprite } from '#engine';
import type { PropName } from '../props.tsx';
import type { PartProps, Size } from './part.ts';

interface PropProps extends PartProps {
  art: PropName;
  /** Side of its square, or width and height; the thing's own size when left out. */
  size?: number | Size;
}

/** A thing of the library that can be touched, moved and found by its name. */
export const Prop = ({ art, size, children, ...node }: PropProps) => (
  <Node {...node} size={typeof size === 'number' ? [size, size] : size}>
    <Sprite frame={`prop:${art}`} />
    {children}
  </Node>
);

interface ShadowProps extends PartProps {
  width: number;
}

/** Lies under a thing that stands: put it before the thing, where its foot is. */
export const Shadow = ({ width, children, ...node }: ShadowProps) => (
  <Node {...node} size={[width, Math.round(width * 0.24)]}>
    <Sprite frame="shadow:soft:160x38" />
    {children}
  </Node>
);
