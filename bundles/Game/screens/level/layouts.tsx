/** What differs from level to level around the scene. "frame" and "below" follow the picture's size: see Stage. */
import { Fill, SignButton, Text, TextButton, Title } from '#art/parts';
import type { PartProps } from '#art/parts/part';
import { Node, Particles, Layout as Row, Sprite, Widget } from '#engine';
import { Sway } from '#game';
import { FindSlot, FindStrip, SceneFrame } from '#game/parts';

const Layout = ({ children, ...node }: PartProps) => (
  <Node {...node} size={[750, 1334]}>
    <Fill />
    {children}
  </Node>
);

const Below = ({ children }: PartProps) => (
  <Node name="below" at={[0, -460]}>
    {children}
  </Node>
);

export const FaultLayout = () => (
  <Layout name="node_fault_level">
    <SceneFrame />
    <Below>
      <FindStrip name="scroll_view" content="node_group" at={[0, -76]} />
      <Text name="lab_found" text="" letters={34} at={[0, -170]} />
      <FindSlot name="node_cell" picture="img_icon" words="lab_name" />
    </Below>
  </Layout>
);

/** The level fills the screen itself. */
export const FullLayout = () => <Layout name="node_full_level" />;

export const ProgressLayout = () => (
  <Layout name="node_progress_level">
    <SceneFrame />
  </Layout>
);

/** A shelf under the scene, on which the level lays what the player helps with: it belongs behind the level. */
export const HelpLayout = () => (
  <Layout name="node_help_level">
    <Below>
      <Node name="shelf" at={[0, -103]} size={[746, 206]}>
        <Sprite frame="panel:cream:120" type="sliced" />
      </Node>
    </Below>
  </Layout>
);

const Skip = () => (
  <TextButton name="btn_next" text="跳过" colour="gold" icon="clapper-board" size={[180, 82]} at={[0, -590]} />
);

export const DifferenceLayout = () => (
  <Layout name="node_difference_level">
    <Node name="node_progress" at={[0, -500]} size={[750, 70]} anchor={[0.5, 0.5]}>
      <Row spacingX={14} resize />
    </Node>
    <Node name="node_item" size={[56, 56]}>
      <Node name="open" size={[56, 56]}>
        <Sprite frame="star:off" />
      </Node>
      <Node name="found" size={[56, 56]}>
        <Sprite frame="star:on" />
      </Node>
      <Node name="flash" size={[110, 110]}>
        <Sprite frame="glow:gold" />
      </Node>
    </Node>
    <Skip />
    <Node name="node_starParticle" size={[20, 20]}>
      <Particles colors={['#ffe083', '#ffc23c', '#ffffff']} amount={30} seconds={0.8} speed={[20, 80]} gravity={-60} />
      <Node name="star" size={[52, 52]}>
        <Sprite frame="star:on" />
      </Node>
    </Node>
  </Layout>
);

interface ToolProps {
  name: string;
  text: string;
  sign: 'back' | 'plus';
  count: string;
  video: string;
  x: number;
}

const Badge = ({ children }: PartProps) => (
  <Node name="badge" at={[40, 38]} size={[46, 46]}>
    <Sprite frame="badge:red:46" />
    {children}
  </Node>
);

const VideoSign = ({ name }: PartProps) => (
  <Node name={name} at={[2, 2]} size={[28, 28]}>
    <Sprite frame="sign:play:28" />
  </Node>
);

const Tool = ({ name, text, sign, count, video, x }: ToolProps) => (
  <SignButton name={name} sign={sign} size={104} at={[x, 12]}>
    <Title name="caption" text={text} letters={28} at={[0, -60]} />
    <Badge>
      <Title name={count} text="0" letters={30} at={[0, 2]} />
      <VideoSign name={video} />
    </Badge>
  </SignButton>
);

export const WaterLayout = () => (
  <Layout name="node_watersort_level">
    <Node name="tools" size={[750, 150]}>
      <Widget bottom={24} safeArea />
      <SignButton name="btn_reset" sign="again" size={104} at={[-240, 12]}>
        <Title name="caption" text="重置" letters={28} at={[0, -60]} />
      </SignButton>
      <Tool name="btn_back" text="后退" sign="back" count="lab_back_num" video="btn_back_video_icon" x={-80} />
      <Tool name="btn_pipe" text="加管" sign="plus" count="lab_pipe_num" video="btn_pipe_video_icon" x={80} />
      <SignButton name="btn_next" sign="next" size={104} at={[240, 12]}>
        <Title name="caption" text="跳过" letters={28} at={[0, -60]} />
        <Badge>
          <VideoSign name="video" />
        </Badge>
      </SignButton>
      <Node name="node_stuck" at={[-106, 98]} angle={170} size={[92, 100]} active={false}>
        <Sprite frame="pointer:hand" />
        <Sway y={10} seconds={0.8} />
      </Node>
    </Node>
  </Layout>
);
