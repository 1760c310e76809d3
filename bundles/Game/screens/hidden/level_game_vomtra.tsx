import { Fill, Panel, Prop, SignButton, Text, Title } from '#art/parts';
import { BlockInput, Button, Layout, Mask, Node, ScrollView, Skeleton, Sprite, Widget } from '#engine';
import { Sway } from '#game';
import { Popper } from '../results/result-sheet.tsx';
import { bankPitch, bankSize } from './cloud-size.ts';
import { ZnzCtrl } from './compass.ts';
import { level_game_vomtra as LevelGame } from './level_game_vomtra.ts';
import type { ToolId } from './manager.ts';
import { Brel1_LevelMap } from './map-view.ts';
import { OnlineBox } from './online-box.ts';
import { ToolCtrl } from './pick-ups.ts';
import { toolArt, toolIds } from './tool-art.ts';
import { WantedList } from './wanted-list.ts';

const ToolButton = ({ id }: { id: ToolId }) => (
  <Node name={id} size={[108, 108]}>
    <Sprite frame="badge:blue:108" />
    <Button transition="scale" pressedScale={0.94} />
    <Prop name="icon" art={toolArt[id]} size={68} at={[0, 4]} />
    <Node name="bg_number" at={[36, -36]} size={[44, 44]}>
      <Sprite frame="badge:red:44" />
      <Title name="num" text="0" letters={27} size={[40, 40]} />
    </Node>
    <Node name="add" at={[36, -36]} size={[52, 52]}>
      <Sprite frame="badge:green:52" />
      <Prop name="video" art="clapper-board" size={32} />
      <Prop name="share" art="link" size={32} />
    </Node>
  </Node>
);

/** What is wanted of one kind; its copies fill the strip. */
const Cell = () => (
  <Node name="node_item" size={[132, 168]} active={false}>
    <Sprite frame="slot:full" type="sliced" />
    <Node name="ico" at={[0, 26]} size={[100, 92]}>
      <Sprite />
    </Node>
    <Title name="late" text="还没出现" letters={28} at={[0, 26]} size={[120, 40]} active={false} />
    <Text name="lab_name" text="" letters={25} at={[0, -36]} size={[126, 32]} />
    <Text name="lab_progress" text="" letters={26} at={[0, -63]} size={[120, 32]} colour="#b4472f" />
    <Prop name="icon_complete" art="check-mark-button" at={[0, -64]} size={34} />
  </Node>
);

const Face = ({ art, at }: { art: 'cloud-smile' | 'cloud-asleep'; at: [number, number] }) => (
  <Node name={art} at={at} size={[140, 80]}>
    <Sprite frame={art} />
    <Sway y={5} angle={3} seconds={1.6} />
  </Node>
);

/** It ends at the middle of this node, with its rim a little beyond, and is seen from the other side on the right. */
const Clouds = ({ name, rise = 0 }: { name: 'left' | 'right'; rise?: number }) => (
  <Node name={name} scale={[name === 'left' ? 1 : -1, 1]}>
    <Node name="beyond" at={[-900, 0]} size={[1000, 2400]}>
      <Sprite frame="plain:white" />
    </Node>
    <Node name="bank" at={[-170, rise]}>
      {[-3, -2, -1, 0, 1, 2].map(row => (
        <Node name="piece" at={[0, (row + 0.5) * bankPitch]} size={[bankSize.width, bankSize.height]}>
          <Sprite frame="cloud-bank" />
        </Node>
      ))}
      <Face art="cloud-smile" at={[-24, 1.5 * bankPitch - 56]} />
      <Face art="cloud-asleep" at={[-4, -1.5 * bankPitch + 52]} />
    </Node>
  </Node>
);

const Bubble = () => (
  <Node name="node_msgItem" size={[230, 76]} active={false}>
    <Sprite frame="counter:dark:152x76" type="sliced" />
    <Title name="l_name" text="" letters={30} at={[-32, 0]} size={[136, 60]} />
    <Title name="l_progress" text="" letters={28} at={[70, 0]} size={[64, 60]} colour="#ffe27a" />
    <Prop name="check" art="check-mark-button" at={[98, 26]} size={36} />
  </Node>
);

const Ring = () => (
  <Node name="node_tipEffect" size={[150, 150]} active={false}>
    <Sprite frame="prop:hollow-red-circle" />
    <Sway scale={0.12} seconds={0.8} />
  </Node>
);

/** The scene behind its window. What lies on it moves with it. */
const Scene = () => (
  <Node name="window" size={[750, 1334]}>
    <Fill />
    <Mask />
    <Node name="node_map" size={[750, 1334]}>
      <Brel1_LevelMap />
      <Node name="node_levelRoot" />
      {toolIds.map(id => (
        <Prop name={`lying_${id}`} art={toolArt[id]} size={64} active={false} />
      ))}
      <Node name="node_toolRoot">
        <ToolCtrl />
      </Node>
      <Node name="node_tipRoot">
        <Ring />
      </Node>
    </Node>
  </Node>
);

const Compass = () => (
  <Node name="node_tool_znz" at={[0, 330]} size={[150, 150]} active={false}>
    <ZnzCtrl rotateNode="turning" snkeNode="needle" />
    <Sprite frame="badge:cream:150" />
    <Node name="turning">
      <Node name="needle" size={[34, 112]}>
        <Sprite frame="needle" />
      </Node>
    </Node>
  </Node>
);

const Box = () => (
  <Node name="btn_box" at={[280, 362]} size={[120, 120]}>
    <Button transition="scale" pressedScale={0.94} />
    <Node name="box" at={[0, -40]}>
      <Skeleton data="treasure-box" animation="sp_baoxiang_daiji" />
    </Node>
    <Title name="lab_boxDownTime" text="" letters={28} at={[0, -44]} size={[120, 40]} />
  </Node>
);

/** Tools and list lie lower when the list is folded. */
const Foot = () => (
  <Node name="foot" size={[750, 0]}>
    <Widget left={0} right={0} bottom={0} />
    <Node name="node_downPlane" at={[0, -17]} size={[750, 290]} anchor={[0.5, 0]}>
      <BlockInput />
      <Node name="node_propRoot" at={[-110, 362]} size={[420, 110]}>
        <Layout spacingX={36} />
        <ToolButton id="tool_dp_A" />
        <ToolButton id="tool_ct_A" />
        <ToolButton id="tool_znz_A" />
      </Node>
      <Box />
      <Panel name="sheet" size={[766, 290]} at={[0, 145]} />
      <Text name="found" text="已找到物品：" letters={30} at={[-345, 244]} align="left" />
      <Text name="lab_findInfo" text="" letters={32} at={[-160, 244]} align="left" colour="#b4472f" />
      <Text name="used" text="已用时：" letters={30} at={[130, 244]} align="left" />
      <Text name="lab_time" text="00:00" letters={32} at={[250, 244]} align="left" colour="#b4472f" />
      <Node name="btn_arrow" at={[30, 244]} size={[110, 80]}>
        <Node name="arrow" size={[58, 58]}>
          <Sprite frame="round-button:down:58" />
        </Node>
      </Node>
      <Node name="strip" at={[0, 116]} size={[716, 184]}>
        <ScrollView content="kinds" horizontal vertical={false} />
        <Mask />
        <Node name="kinds" size={[716, 168]} anchor={[0, 0.5]} at={[-358, 0]}>
          <Layout spacingX={14} resize />
        </Node>
      </Node>
      <Cell />
    </Node>
  </Node>
);

const Head = () => (
  <Node name="head" size={[750, 110]}>
    <Widget left={0} right={0} top={16} safeArea />
    <SignButton name="btn_puse" sign="pause" size={92}>
      <Widget left={16} top={4} />
    </SignButton>
    <Node name="title" size={[400, 76]} at={[0, 2]}>
      <Sprite frame="panel:cream:120x76" type="sliced" />
      <Text name="lab_levelInfo" text="" size={[360, 56]} at={[0, 3]} />
    </Node>
  </Node>
);

export default (
  <Node name="level_game_vomtra" size={[750, 1334]}>
    <Fill />
    <LevelGame />
    <WantedList scrollView="strip" content="kinds" node_item="node_item" />
    <OnlineBox lab_boxDownTime="lab_boxDownTime" boxSp="box" btn_box="btn_box" />
    <Node name="ground" size={[750, 1334]}>
      <Fill />
      <Sprite frame="plain:cream" />
    </Node>
    <Scene />
    <Node name="overScene" />
    <Prop name="node_click_err" art="cross-mark" size={80} active={false} />
    <Compass />
    <Prop name="node_tool_ct" art="magnet" size={190} at={[0, 40]} active={false}>
      <Sway angle={8} seconds={0.6} />
    </Prop>
    <Head />
    <Foot />
    <Node name="node_itemMsgRoot">
      <Bubble />
    </Node>
    <Node name="node_flyRoot" />
    <Node name="overAll">
      <Node name="node_cloud">
        <Clouds name="left" />
        <Clouds name="right" rise={-90} />
      </Node>
    </Node>
    <Node name="node_surge" size={[600, 130]} at={[0, 60]}>
      <Title name="well_done" text="全部找到啦！" letters={76} colour="#ffe27a" />
      <Title name="lab_teaser" text="" letters={36} at={[0, -92]} size={[700, 52]} />
      <Popper side={-1} />
      <Popper side={1} />
    </Node>
    <Node name="node_blackInput" size={[750, 1334]}>
      <Fill />
      <BlockInput />
    </Node>
  </Node>
);
