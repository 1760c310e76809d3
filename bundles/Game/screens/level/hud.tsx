/** What stands above every level: pause, number, clock, hint, and the banner with the task. */
import { Fill, SignButton, Text, TextButton, Title } from '#art/parts';
import type { PartProps } from '#art/parts/part';
import { Node, Sprite, Widget } from '#engine';

const page = '#ffdf9e';
const band = '#f7b955';

/** The page under the level, and the band above it down to `bandAt`, however high the window is. */
export const Backdrop = ({ bandAt = 460 }) => (
  <Node name="backdrop" size={[750, 1334]}>
    <Fill />
    <Node name="page" color={page} size={[750, 1334]}>
      <Sprite frame="plain:white" type="sliced" />
      <Fill />
    </Node>
    <Node name="node_band" at={[0, bandAt]} size={[750, 0]}>
      <Widget left={0} right={0} />
      <Node name="band" color={band} at={[0, 32]} anchor={[0.5, 0]} size={[750, 700]}>
        <Sprite frame="plain:white" type="sliced" />
        <Widget left={0} right={0} />
      </Node>
      <Node name="edge" at={[0, 34]} anchor={[0.5, 1]} size={[750, 44]}>
        <Sprite frame="band-edge" />
        <Widget left={0} right={0} />
      </Node>
    </Node>
    <Node name="tracks" size={[750, 1334]}>
      <Sprite frame="tracks:white:200" type="tiled" />
      <Fill />
    </Node>
  </Node>
);

interface ClockProps extends PartProps {
  label: string;
  fill: string;
  colour: 'gold' | 'red';
}

const Clock = ({ label, fill, colour, children, ...node }: ClockProps) => (
  <Node {...node} size={[222, 68]}>
    <Sprite frame="counter:light:136x68" type="sliced" />
    <Node name={fill} size={[206, 52]} opacity={120}>
      <Sprite frame={`progress-fill:${colour}:206x52`} type="filledAcross" />
    </Node>
    <Node name="alarm" at={[-76, 0]} size={[64, 64]}>
      <Sprite frame="prop:alarm-clock" />
    </Node>
    <Text name={label} text="0" letters={44} colour={colour === 'red' ? '#d8382f' : undefined} at={[24, 0]} />
    {children}
  </Node>
);

/** As high as the level leaves it, from the upper edge or a notch down: its rows share what is to spare. */
export const AboveLevel = ({ children }: PartProps) => (
  <Node name="node_above" anchor={[0.5, 1]} at={[0, 667]} size={[750, 207]}>
    <Widget left={0} right={0} top={0} safeArea />
    <TopRow />
    <Banner />
    {children}
  </Node>
);

const TopRow = () => (
  <Node name="top" size={[750, 100]}>
    <Widget centerX={0} centerY="18%" />
    <SignButton name="btn_close" sign="pause" size={92} at={[-313, 0]} />
    <Title name="lab_level_num" text="第1关" letters={40} at={[-184, 0]} size={[128, 60]} />
    <Clock name="node_time" label="lab_time" fill="img_time_a_1" colour="gold" />
    <Clock name="node_time_red" label="lab_time_red" fill="img_time_b_1" colour="red" />
    <TextButton name="btn_ts" text="提示" icon="light-bulb" size={[170, 82]} at={[265, 0]}>
      <Node name="node_ts_small" at={[74, 34]} size={[46, 46]}>
        <Sprite frame="badge:red:46" />
        <Title name="lab_ts_num" text="0" letters={30} at={[0, 2]} />
        <Node name="node_tip_ico_video" at={[2, 2]} size={[28, 28]}>
          <Sprite frame="sign:play:28" />
        </Node>
      </Node>
    </TextButton>
  </Node>
);

/** The paper is a little larger than the banner, whose width the screen moves. */
const Banner = () => (
  <Node name="node_tip" size={[470, 72]}>
    <Widget centerY="-27%" />
    <Node name="paper" size={[510, 76]}>
      <Sprite frame="panel:cream:120x76" type="sliced" />
      <Widget left={-22} right={-22} />
    </Node>
    <Text name="lab_tip" text="" letters={34} at={[0, 3]} />
  </Node>
);
