/** For a `PlotLevel`. */
import { Text, Title } from '#art/parts';
import type { PartProps, Size } from '#art/parts/part';
import { Layout, Node, Skeleton, Sprite, Widget } from '#engine';
import type { Child } from '#engine/jsx-runtime';
import { Lit, SceneCover, ScenePicture, UnderScene } from '#game/parts';
import { NodeDragComNew } from '../script/index.ts';
import { showFilled } from './fill.tsx';
import { Paper } from './story.tsx';
import { TrayLayer } from './tray.tsx';

/** All scenes, with the paper on which the plot and the remarks are written. */
export const PlotScenes = ({ children }: PartProps) => (
  <ScenePicture
    glass={
      <Node name="papers" at={[0, 460]}>
        <Widget top={0} />
        <Paper name="targetLabel" at={[0, -76]} size={[690, 104]} />
        <Paper name="toastLabel" at={[0, -76]} size={[690, 104]} />
      </Node>
    }
  >
    <Node name="bgRoot">{children}</Node>
  </ScenePicture>
);

interface PlotStageProps extends PartProps {
  /** Its number in the story. */
  scene: number;
  frame: string;
}

/** One scene: its picture, its people, a `talkNode` for those who speak, and what is doubtful about it. */
export const PlotStage = ({ scene, ...cover }: PlotStageProps) => (
  <SceneCover {...cover} name={`${scene}`} active={scene === 1} />
);

interface PlaceProps extends PartProps {
  /** Of the person. */
  name: string;
  /** The person's `silhouette`. */
  shadow: string;
  /** The skeleton, and what it does here. */
  data: string;
  does: string;
  skin?: string;
  /** What is written on the shadow. */
  sign?: string;
  /** Whose lines the figure speaks, where that is not the person's name. */
  speaks?: string;
  size?: Size;
  /** Comes with the figure, as the children do, but lies behind it. */
  behind?: Child;
}

/** Where somebody belongs: the place is where the feet are. Children come with the figure; both take the scene's light. */
export const Place = ({
  shadow,
  data,
  does,
  skin = '',
  sign,
  speaks,
  size = [150, 340],
  behind,
  children,
  ...node
}: PlaceProps) => (
  <Node {...node} size={size} anchor={[0.5, 0]}>
    <Node name="shadow" at={[0, -SOLE]} anchor={[0.5, 0]}>
      <Sprite frame={shadow} />
      {sign && <Title name="sign" text={sign} letters={27} at={[0, size[1] * 0.42]} />}
    </Node>
    <Lit name="figure" active={false}>
      {behind}
      <Node name={`sk_${speaks ?? node.name}`} size={size} anchor={[0.5, 0]}>
        <Skeleton data={data} animation={does} skin={skin} />
      </Node>
      {children}
    </Lit>
  </Node>
);

/** The silhouettes have so much room below their feet. */
const SOLE = 12;

/** Holds a `<Spot>` for each doubtful point; their ids begin with 0. */
export const Doubts = ({ children }: PartProps) => (
  <Node name="clickRoot" active={false}>
    {children}
  </Node>
);

interface PeopleTrayProps {
  /** The picture is the bundle's "icon/NAME" where none is given. */
  people: { name: string; title: string; frame?: string }[];
}

/** Under the scene: who is to be placed, and afterwards the count. */
export const PeopleTray = ({ people }: PeopleTrayProps) => (
  <UnderScene>
    <Node name="pieces" at={[0, -100]} active={false}>
      <Node name="dragHandEndRoot" size={[750, 170]}>
        <Layout spacingX={26} resize />
        {people.map(({ name, title, frame = `icon/${name}` }) => (
          <Node name={name} size={[150, 170]}>
            <Node name="ground" at={[0, 16]} size={[140, 140]}>
              <Sprite frame="slot:full" type="sliced" />
            </Node>
            <Text name="title" text={title} letters={29} at={[0, -72]} />
            <Node name={name} at={[0, 18]} size={[120, 120]}>
              <Sprite frame={frame} />
              <NodeDragComNew dragParent="tray_layer" dragEndEvents="dragPropEnd" isInTray />
            </Node>
          </Node>
        ))}
      </Node>
    </Node>
    <Text name="doubtfulPointLabel" text="" letters={44} at={[0, -96]} active={false} />
    <TrayLayer />
  </UnderScene>
);

/** For the `answers` of the prefab: that scene with its people and what is doubtful. */
export const plotScene = (number: number) => (picture: Node) => {
  const stage = picture.find(`bgRoot/${number}`)!;
  for (const other of stage.parent!.children) other.active = other === stage;
  stage.child('clickRoot')!.active = true;
  for (const place of stage.children) if (place.child('figure')) showFilled(place);
};
