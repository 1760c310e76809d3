/** For a `DragFillLevel`. */
import { Text, Title } from '#art/parts';
import type { PartProps } from '#art/parts/part';

import { Layout, Mask, Node, ScrollView, Sprite } from '#engine';
import { UnderScene } from '#game/parts';
import { NodeDragComNew } from '#levelCom';

export interface Piece {
  name: string;
  frame: string;
  /** Stands on it in the tray. */
  title?: string;
}

interface OutlineProps extends PartProps {
  name: string;
  frame: string;
  size: number;
}

/** Faint until its piece lies on it. */
export const Outline = ({ frame, size, children, ...node }: OutlineProps) => (
  <Node {...node} size={[size, size]} opacity={90}>
    <Sprite frame={frame} />
    <Node name="size" size={[size * 0.6, size * 0.6]} />
    {children}
  </Node>
);

interface FillTrayProps {
  pieces: readonly Piece[];
  /** Of a piece while it lies in the tray, and while it is held. */
  size?: number;
}

/** Under the scene. */
export const FillTray = ({ pieces, size = 110 }: FillTrayProps) => (
  <UnderScene>
    <Node name="dragHandRoot" at={[0, -74]} size={[750, 136]}>
      <Mask />
      <ScrollView horizontal vertical={false} content="dragHandEndRoot" />
      <Node name="dragHandEndRoot" anchor={[0, 0.5]} size={[750, 136]}>
        <Layout spacingX={18} padding={{ left: 28, right: 28 }} resize />
        {pieces.map(({ name, frame, title }) => (
          <Node name={name} size={[size + 14, size + 14]}>
            <Sprite frame="slot:full" type="sliced" />
            <Node name={name} size={[size - 12, size - 12]} at={[0, 2]}>
              <Sprite frame={frame} />
              <NodeDragComNew dragParent="drag_layer" dragEndEvents="dragHandEnd" />
              {title && <Title name="name" text={title} letters={27} at={[0, 14 - size / 2]} size={[size + 6, 36]} />}
            </Node>
          </Node>
        ))}
      </Node>
    </Node>
    <Text name="foundCount" text="" letters={34} at={[0, -174]} />
  </UnderScene>
);
