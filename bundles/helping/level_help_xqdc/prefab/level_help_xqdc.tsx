import { Mask, Node, Skeleton } from '#engine';
import {
  Curtains,
  Draggable,
  inScene,
  NodeDragComNew,
  Opening,
  Picture,
  Prop,
  ScenePicture,
  Shadow,
  TalkBubble,
  TextButton,
  TimeLeft,
  Tool,
  UnderScene,
} from '#kit';
import { litter } from '../litter.ts';
import { SecretGuest as Level } from './level_help_xqdc.ts';

const at = inScene();

const littered: Record<(typeof litter)[number], [x: number, y: number]> = {
  'takeout-box': [128, 786],
  banana: [152, 866],
  'beverage-box': [366, 780],
  'canned-food': [402, 872],
  popcorn: [616, 836],
  'roll-of-paper': [318, 870],
};

const Window = () => (
  <Node name="outside" at={at(168, 262)} size={[188, 208]}>
    <Mask />
    <Node name="neighbour" at={[0, -430]} active={false}>
      <Node name="sk_window" size={[130, 330]} anchor={[0.5, 0]}>
        <Skeleton data="neighbour" animation="daiji" />
      </Node>
    </Node>
  </Node>
);

const Bed = () => (
  <>
    <Picture name="bed" art="bed" at={at(234, 600)} />
    <Prop name="pillow" art="pillow" at={at(106, 540)} size={118} />
    <Picture name="badQuilt" art="badQuilt" at={at(316, 540)} size={[196, 94]} />
    <Picture name="madeQuilt" art="madeQuilt" at={at(278, 574)} active={false} />
    <Picture name="eyeRoot" art="eyeMask" at={at(150, 566)} size={[82, 45]} active={false} />
    <Picture name="badWet" art="wet" at={at(344, 620)} />
    <Node name="badDownRect" at={at(234, 694)} size={[360, 70]} />
    <Node name="badDownHead" at={at(190, 694)} size={[150, 76]} active={false}>
      <Mask />
      <Node name="sk_peeper" at={[0, -172]} scale={0.7}>
        <Skeleton data="lvbu" animation="duo" />
      </Node>
    </Node>
  </>
);

export default (
  <Node name="level_help_xqdc" size={[750, 1334]}>
    <Level />
    <ScenePicture frame="image/room">
      <Window />
      <Node name="windowRect" at={at(168, 262)} size={[220, 240]} />
      <Curtains name="curtains" at={at(168, 118)} size={[270, 290]} />
      <Node name="wallHead" at={at(420, 240)} size={[130, 150]}>
        <Picture name="frame" art="frame" />
        <Prop name="wallLuHead" art="deer" at={[0, 15]} size={84} />
        <Prop name="wallMaHead" art="horse-face" at={[0, 15]} size={84} active={false} />
      </Node>
      <Node name="toiletSk" at={at(664, 566)} size={[120, 180]} anchor={[0.5, 0]}>
        <Skeleton data="toilet" animation="daiji01" />
      </Node>
      <Prop name="maojin" art="towel" at={at(598, 310)} size={78}>
        <Draggable />
      </Prop>
      <Bed />
      <Picture name="yifu" art="robe" at={at(446, 590)} size={[92, 100]}>
        <Draggable />
      </Picture>
      <Picture name="footprints" art="footprints" at={at(262, 808)} />
      <Node name="guest" at={at(214, 748)} size={[110, 240]} anchor={[0.5, 0]}>
        <NodeDragComNew dragParent="drag_layer" dragStartEvents="lift" dragEndEvents="dragPropEnd" isNotThrough />
        <Node name="sk_lvbu" size={[110, 240]} anchor={[0.5, 0]}>
          <Skeleton data="lvbu" animation="daiji" />
        </Node>
      </Node>
      <Picture name="yifu_2" art="dress" at={at(664, 700)} active={false}>
        <Draggable />
      </Picture>
      <Node name="pinfeng" at={at(574, 812)} size={[160, 230]} anchor={[0, 0]}>
        <Opening leaves={['pinfeng/leaf']} whenOpen={0.34} />
        <Node name="leaf">
          <Prop name="art" art="folding-screen" at={[80, 0]} anchor={[0.5, 0]} size={[160, 230]} />
        </Node>
      </Node>
      <Node name="sk_dc" at={at(500, 800)} size={[110, 300]} anchor={[0.5, 0]}>
        <Skeleton data="dc" animation="daiji" />
      </Node>
      <Shadow name="shadow" width={110} at={at(58, 896)} />
      <Prop name="trashNode" art="wastebasket" at={at(58, 896)} anchor={[0.5, 0]} size={112} />
      {litter.map(art => (
        <Prop name={art} art={art} at={at(...littered[art])} size={64}>
          <Draggable />
        </Prop>
      ))}
      <Prop name="poke" art="playing-cards" at={at(446, 822)} size={84}>
        <Draggable />
      </Prop>
      <Prop name="sock" art="socks" at={at(238, 862)} size={72}>
        <Draggable />
      </Prop>
      <Picture name="eye" art="eyeMask" at={at(488, 874)} size={[92, 50]}>
        <Draggable />
      </Picture>
      <Prop name="xie" art="hiking-boot" at={at(572, 872)} size={76}>
        <Draggable />
      </Prop>
      <Prop name="ma" art="horse-face" at={at(54, 420)} size={80}>
        <Draggable />
      </Prop>
      <Tool name="maojinAnim" art="towel" does="wipe" />
      <Node name="sk_dz" at={at(1175, 880)} size={[150, 360]} anchor={[0.5, 0]} active={false}>
        <Skeleton data="dz" animation="daiji" />
      </Node>
      <Node name="talkNode">
        <TalkBubble name="dc" at={at(420, 420)} tail="right" />
        <TalkBubble name="lvbu" at={at(300, 430)} />
        <TalkBubble name="peeper" at={at(220, 650)} />
        <TalkBubble name="window" at={at(300, 176)} />
        <TalkBubble name="dz" at={at(520, 440)} tail="right" />
      </Node>
    </ScenePicture>
    <UnderScene>
      <TimeLeft text="离太师到家还有一分钟" at={[0, -74]} fills neverWaits />
      <TextButton name="tijiao" text="收拾好了，开门！" size={[360, 84]} at={[0, -156]} click="dzShow" />
    </UnderScene>
  </Node>
);
