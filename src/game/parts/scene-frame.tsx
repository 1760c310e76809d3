import type { PartProps } from '#art/parts/part';
import { field } from '#art/rooms/scene';
import { Node, Sprite } from '#engine';

/** Lies over the edge of a level's picture and rounds its corners. */
export const SceneFrame = ({ name = 'frame', children, ...node }: PartProps) => (
  <Node {...node} name={name} size={[field.width, field.height]}>
    <Sprite frame="scene-frame:cream:120" type="sliced" />
    {children}
  </Node>
);
