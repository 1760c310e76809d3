import type { PartProps, Size } from '#art/parts/part';
import { Node, Sprite } from '#engine';
import { keys, Moving, Picture } from '#game/parts';

interface DoorsProps extends PartProps {
  /** The bundle's picture of the left leaf; the right one is its mirror image. */
  art: string;
  size: Size;
}

const leaf = { scaleX: keys([0, 1], [0.4, 0.14, 'sineOut']) };
const open = { seconds: 0.4, tracks: { left: leaf, right: leaf } };

/** Of a cupboard, hinged at its sides: they play "open". */
export const Doors = ({ art, size, children, ...node }: DoorsProps) => (
  <Moving {...node} size={size} clips={{ open }}>
    <Picture name="left" art={art} anchor={[0, 0.5]} at={[-size[0] / 2, 0]} />
    <Node name="right" anchor={[1, 0.5]} at={[size[0] / 2, 0]}>
      <Sprite frame={`image/${art}`} flipX />
    </Node>
    {children}
  </Moving>
);
