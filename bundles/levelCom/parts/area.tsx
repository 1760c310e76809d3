import type { PartProps, Size } from '#art/parts/part';
import { Node } from '#engine';
import { PolygonCollider } from '../script/index.ts';

/** For a node of that size: the middle of a prop has to lie in it, where else a corner is enough. */
export const Outlined = ({ size: [width, height] }: { size: Size }) => (
  <PolygonCollider
    points={[
      [-width / 2, -height / 2],
      [width / 2, -height / 2],
      [width / 2, height / 2],
      [-width / 2, height / 2],
    ]}
  />
);

interface AreaProps extends PartProps {
  name: string;
  size: Size;
}

/** A part of the scene that a prop has to be let go in. */
export const Area = ({ size, children, ...node }: AreaProps) => (
  <Node {...node} size={size}>
    <Outlined size={size} />
    {children}
  </Node>
);
