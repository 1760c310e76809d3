import { Node, Skeleton } from '#engine';
import {
  Answer,
  changed,
  FoundPopUp,
  inScene,
  Moving,
  NodeDragComNew,
  Picture,
  PricedList,
  Prop,
  SceneCover,
  ScenePicture,
  Shadow,
  TalkBubble,
  TopLayer,
} from '#kit';
import * as clips from '../clips.ts';
import { things } from '../lines.ts';
import { jw_level_pjdjlw as Level } from './level_pjdjlw.ts';

/** Places are read off the drawing of the room. */
const at = inScene();

const foot: [number, number] = [0.5, 0];

const Dragged = () => <NodeDragComNew dragParent="drag_layer" dragEndEvents="dragPropEnd" isNotThrough />;

const OnWalls = () => (
  <>
    <Node name="window" at={at(560, 236)} size={[176, 200]} />
    <Moving name="diaoshan" clips={clips.draught} plays="swings" at={at(330, 22)} anchor={[0.5, 1]} size={[270, 104]}>
      <Picture name="blades" art="fan" at={[0, -52]} />
    </Moving>
    <Prop name="jiankong" art="security-camera" size={104} at={at(686, 92)} />
    <Picture name="bbzh" art="painting" at={at(300, 232)} />
    <Prop name="msjp" art="3rd-place-medal" size={96} at={at(418, 232)} />
  </>
);

const Cabinet = () => (
  <>
    <Shadow name="shadow" width={170} at={at(88, 604)} />
    <Picture name="guimen" art="cabinet" at={at(88, 606)} anchor={foot} />
    <Picture name="guimen_kai" art="cabinet-open" at={at(88, 606)} anchor={foot} active={false} />
    <Node name="in_cabinet">
      <Prop name="xiangji" art="camera" size={84} at={at(88, 432)} active={false}>
        <Dragged />
      </Prop>
    </Node>
    <Shadow name="shadow" width={120} at={at(222, 612)} />
    <Picture name="rack" art="rack" at={at(222, 616)} anchor={foot} />
    <Picture name="siwa" art="stockings" at={at(224, 456)} />
  </>
);

const Husband = () => (
  <>
    <Picture name="caoxi" art="mat" at={at(450, 650)} active={false} />
    <Node name="chuang" at={at(450, 650)}>
      <Shadow name="shadow" width={340} />
      <Picture name="frame" art="bed" anchor={foot} />
    </Node>
    <Node name="dl_pos" at={at(450, 656)} />
    <Moving name="diqi" clips={clips.deed} at={at(368, 728)} size={[110, 84]} active={false}>
      <Shadow name="shadow" width={120} at={[0, -30]} />
      <Picture name="paper" art="deed" angle={6} scale={[1.1, 0.76]} />
    </Moving>
    <Node name="lying" at={at(450, 580)}>
      <Picture name="zt" art="pillow" at={[-104, 24]} />
      <Node name="dl_ani" size={[250, 90]} anchor={foot}>
        <Skeleton data="dl" animation="idle" />
      </Node>
      <Picture name="quilt" art="quilt" at={[44, 34]} />
      <Node name="dl_ani_box" at={[-90, 34]} size={[110, 90]} />
    </Node>
    <Shadow name="shadow" width={90} at={at(262, 716)} />
    <Prop name="stool" art="stool" at={at(262, 718)} anchor={foot} size={[80, 96]} />
    <Picture name="yao" art="medicine" at={at(262, 584)} />
  </>
);

const Bicycle = () => (
  <>
    <Node name="danche" at={at(134, 866)}>
      <Shadow name="shadow" width={230} />
      <Prop name="bicycle" art="bicycle" at={[0, -10]} anchor={foot} size={220} />
    </Node>
    <Node name="jl_mt" at={at(170, 840)} size={[110, 250]} anchor={foot} active={false}>
      <Skeleton data="mt" animation="idle" />
    </Node>
  </>
);

export default (
  <Node name="level_pjdjlw" size={[750, 1334]}>
    <Level />
    <ScenePicture frame="image/home">
      <SceneCover name="bg2" frame="image/field" active={false} />
      <OnWalls />
      <Cabinet />
      <Husband />
      <Node name="xmq_ani" at={at(678, 786)} size={[130, 330]} anchor={foot}>
        <Skeleton data="xmq" animation="idle" />
      </Node>
      <Bicycle />
      <Node name="she">
        <Node name="jl_chushi" at={at(560, 806)} size={[100, 310]} anchor={foot}>
          <Skeleton data="jl" animation="idle" skin="robe" />
          <Dragged />
        </Node>
      </Node>
      <Node name="xizaoshui" at={at(322, 880)}>
        <Shadow name="shadow" width={180} />
        <Picture name="tub" art="tub" anchor={foot} />
      </Node>
      <Node name="load">
        <Node name="sbdz" at={at(530, 834)} size={[250, 116]}>
          <Shadow name="front" width={90} at={[-87, -54]} />
          <Shadow name="back" width={90} at={[87, -54]} />
          <Picture name="pole" art="pole" />
          <Dragged />
        </Node>
      </Node>
      <Moving name="flash" clips={clips.flash} opacity={0}>
        <SceneCover name="light" frame="plain:white" />
      </Moving>
      <Node name="toTake">
        <Answer at={at(330, 74)} size={[280, 100]} />
        <Answer at={at(686, 92)} size={[116, 100]} />
        <Answer at={at(300, 232)} size={[140, 140]} />
        <Answer at={at(418, 232)} size={[90, 110]} />
        <Answer at={at(224, 456)} size={[150, 160]} />
        <Answer at={at(262, 584)} size={[100, 100]} />
        <Answer at={at(420, 626)} size={[200, 66]} />
        <Answer at={at(556, 680)} size={[120, 150]} />
        <Answer at={at(322, 836)} size={[180, 110]} />
        <Answer at={at(530, 834)} size={[250, 120]} />
      </Node>
      <Node name="toPose" active={false}>
        <Answer at={at(88, 432)} size={[100, 90]} to={at(520, 600)} />
        <Answer at={at(556, 690)} size={[140, 250]} to={at(190, 790)} />
      </Node>
      <Node name="toSellBicycle" active={false}>
        <Answer at={at(144, 760)} size={[250, 260]} />
      </Node>
      <Node name="talkNode">
        <TalkBubble name="xmq_qp" at={at(630, 440)} tail="right" />
        <TalkBubble name="jl_qp" at={at(566, 520)} />
        <TalkBubble name="mt_qp" at={at(150, 620)} />
        <TalkBubble name="dl_qp" at={at(350, 520)} />
      </Node>
    </ScenePicture>
    <PricedList things={things} caption="还欠药费:" slots={11} />
    <TopLayer>
      <FoundPopUp />
    </TopLayer>
  </Node>
);

/** What is sold as it is; what she has to pose for; and the bicycle on which she has sat. */
export const answers = [
  changed({}),
  changed({ shows: ['toPose', 'guimen_kai', 'xiangji'], hides: ['toTake', 'guimen'] }),
  changed({ shows: ['toSellBicycle', 'jl_mt'], hides: ['toPose', 'jl_chushi'] }),
];
