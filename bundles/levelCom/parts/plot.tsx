/** For a `PlotLevel`. */
import { Text } from '#art/parts';
import type { PartProps } from '#art/parts/part';
import { Layout, Node, Sprite } from '#engine';
import { UnderScene } from '#game/parts';
import { NodeDragComNew } from '#levelCom';

interface PlotStageProps extends PartProps {
  /** Its number in the story. */
  scene: number;
  frame: string;
}

/** One scene: its picture, its people and what is doubtful about it. */
export const PlotStage = ({ scene, frame, children }: PlotStageProps) => (
  <Node name={`${scene}`} active={scene === 1}>
    <Sprite frame={frame} />
    {children}
  </Node>
);

interface PlaceProps extends PartProps {
  /** Of the person. */
  name: string;
  /** Pictures of the person as a shadow and as what he or she does here. */
  shadow: string;
  figure: string;
}

/** Where somebody belongs. */
export const Place = ({ shadow, figure, children, ...node }: PlaceProps) => (
  <Node {...node}>
    <Node name="shadow">
      <Sprite frame={shadow} />
    </Node>
    <Node name="figure" active={false}>
      <Sprite frame={figure} />
    </Node>
    {children}
  </Node>
);

/** Holds a `<Spot>` for each doubtful point; their ids begin with 0. */
export const Doubts = ({ children }: PartProps) => (
  <Node name="clickRoot" active={false}>
    {children}
  </Node>
);

interface PeopleTrayProps {
  people: { name: string; title: string; frame: string }[];
}

/** Under the scene: who is to be placed, and afterwards the count. */
export const PeopleTray = ({ people }: PeopleTrayProps) => (
  <UnderScene>
    <Node name="tray" at={[0, -96]}>
      <Node name="dragHandEndRoot" size={[750, 170]}>
        <Layout spacingX={26} padding={{ left: 40, right: 40 }} />
        {people.map(({ name, title, frame }) => (
          <Node name={name} size={[140, 170]}>
            <Node name="ground" at={[0, 16]} size={[136, 136]}>
              <Sprite frame="slot:full" type="sliced" />
            </Node>
            <Text name="title" text={title} letters={29} at={[0, -70]} />
            <Node name={name} at={[0, 18]} size={[116, 116]}>
              <Sprite frame={frame} />
              <NodeDragComNew dragParent="drag_layer" dragEndEvents="dragHandEnd" />
            </Node>
          </Node>
        ))}
      </Node>
    </Node>
    <Text name="doubtfulPointLabel" text="" letters={44} at={[0, -96]} active={false} />
  </UnderScene>
);
