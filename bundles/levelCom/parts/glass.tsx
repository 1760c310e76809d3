/** The tools of a `ToolLevel`, under the names that it looks for. */
import { BackButton, Prop, Text } from '#art/parts';
import type { PartProps } from '#art/parts/part';
import { sceneSize } from '#art/rooms/scene';
import { Mask, Node, Skeleton, Sprite, Widget } from '#engine';
import type { Child } from '#engine/jsx-runtime';
import { TalkBubble } from '#game/parts';
import { HiddenPicture, NodeDragCom_44 } from '../script/index.ts';
import { CameraTwin } from './tool-things.tsx';

/** Its rim may leave the picture sideways, or nobody could look at what stands at the edge. */
const BEYOND_EDGE = 100;

interface GlassProps extends PartProps {
  /** The visible picture. */
  over: string;
  /** False when the player has to take it in hand first. */
  active?: boolean;
}

/**
 * A magnifying glass; `children` are the hidden picture that shows in its window. Given to a `ScenePicture` as its
 * `glass`, it stays on the picture and never lies over a button.
 */
export const Glass = ({ over, active = false, children, ...node }: GlassProps) => (
  <>
    <Node name="glassReach">
      <Widget target="scene" left={-BEYOND_EDGE} right={-BEYOND_EDGE} top={0} bottom={0} />
    </Node>
    <Node {...node} name="magnifyingGlassView" size={[300, 370]} active={active}>
      <NodeDragCom_44 clickEvents="magnifyingGlassMaskClick" rectNode="glassReach" />
      <Node name="magnifyingGlassMask" at={[-14, 49]} size={[236, 236]}>
        <Mask type="ellipse" />
        <Node name="magnifyingGlassBg" size={[sceneSize.width, sceneSize.height]}>
          <HiddenPicture over={over} />
          {children}
        </Node>
      </Node>
      <Prop name="lens" art="lens" />
    </Node>
  </>
);

interface TruthProps {
  /** The scene's picture. */
  frame: string;
  /** The visible picture. */
  over?: string;
  /** Twins of those that lie on the visible picture, in `normalBgClickRoot`. */
  spots: Child;
  /** The things as they truly are. */
  children: Child;
}

/** Under the glass: the whole scene once more. */
export const Truth = ({ frame, over = 'node_fault_bg', spots, children }: TruthProps) => (
  <Glass over={over} at={[0, 60]}>
    <Sprite frame={frame} />
    {children}
    <Node name="magnifyingGlassBgClickRoot">{spots}</Node>
  </Glass>
);

interface HiddenRoomProps extends Pick<TruthProps, 'spots' | 'children'> {
  /** Where the camera lies. */
  camera: [x: number, y: number];
}

export const HiddenRoom = ({ camera, spots, children }: HiddenRoomProps) => (
  <Truth frame="image/room" spots={spots}>
    {children}
    <CameraTwin at={camera} />
  </Truth>
);

const tools = ['camera', 'magnifying-glass-tilted-left'] as const;

interface ToolBarProps extends PartProps {
  /** Who plays the level: a figure 330 high. */
  hero: string;
}

const Hero = ({ figure }: { figure: string }) => (
  <Node name="portrait" at={[-270, 4]} size={[156, 156]}>
    <Sprite frame="badge:red:156" />
    <Node name="round" at={[0, 4]} size={[132, 132]}>
      <Mask type="ellipse" />
      <Node name="sk_hero" at={[0, -262]} size={[90, 330]} anchor={[0.5, 0]}>
        <Skeleton data={figure} animation="daiji" />
      </Node>
    </Node>
  </Node>
);

/** Under the scene: the hero, a slot for each tool, the way back, and the count. */
export const ToolBar = ({ hero, children }: ToolBarProps) => (
  <Node name="toolBar" at={[0, -102]}>
    <Node name="findGridNode">
      {tools.map((art, id) => (
        <Node name={`${id}`} at={[id * 118 - 112, 0]} size={[106, 106]}>
          <Sprite frame="slot:empty" type="sliced" />
          <Prop name="wanted" art={art} size={72} opacity={50} />
          <Node name="selectBg" size={[112, 112]} active={false}>
            <Sprite frame="slot:full" type="sliced" />
          </Node>
          <Prop name="sp" art={art} size={76} active={false} />
        </Node>
      ))}
    </Node>
    <BackButton name="backBtn" at={[122, 0]} />
    <Text name="found" text="已找到" letters={30} at={[270, 32]} />
    <Text name="findCoutLbl" text="" letters={52} at={[270, -16]} />
    <Hero figure={hero} />
    <Node name="talkNode">
      <TalkBubble name="hero" at={[-258, 76]} size={[440, 120]} />
    </Node>
    {children}
  </Node>
);
