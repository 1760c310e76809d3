import type { PartProps, Size } from '#art/parts/part';
import { Node, Sprite } from '#engine';

interface SceneFrameProps extends PartProps {
  size?: Size;
}

/** Lies over the edge of a level's picture and rounds its corners. */
export const SceneFrame = ({ name = 'frame', size = [750, 920], children, ...node }: SceneFrameProps) => (
  <Node {...node} name={name} size={size}>
    <Sprite frame="scene-frame:cream:120" type="sliced" />
    {children}
  </Node>
);
