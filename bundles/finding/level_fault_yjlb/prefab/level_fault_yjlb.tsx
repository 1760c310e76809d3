import { Mask, Node, Skeleton, Sprite } from '#engine';
import {
  Answer,
  CloseUp,
  changed,
  FoundPopUp,
  inScene,
  Moving,
  NodeDragComNew,
  Picture,
  PricedList,
  Prop,
  ScenePicture,
  ScratchTool_Level41,
  Shadow,
  TalkBubble,
  TopLayer,
} from '#kit';
import * as clips from '../clips.ts';
import { things } from '../lines.ts';
import { Plorq_Level41 as Level } from './level_fault_yjlb.ts';

/** Places are read off the drawing of the station. */
const at = inScene();

const Sign = () => (
  <Node name="title" at={at(375, 74)}>
    <Picture name="titleRect" art="sign" />
    <Picture name="bg2" art="wiped" active={false} />
    <Node name="smear" at={[66, 0]}>
      <Moving name="mabuAnim" clips={clips.rag} active={false}>
        <Picture name="wiping" art="rag" />
      </Moving>
    </Node>
  </Node>
);

const Sister = () => (
  <>
    <Node name="beiTai" at={at(60, 520)} size={[120, 130]} active={false}>
      <Moving name="rolling" clips={clips.spare} plays="wait">
        <Picture name="tyre" art="spare" size={[114, 114]} />
      </Moving>
    </Node>
    <Node name="daSaoSk" at={at(124, 584)} size={[90, 276]} anchor={[0.5, 0]}>
      <Skeleton data="daSao" animation="daiji01" />
      <Node name="daSaoRect" at={[0, 138]} size={[110, 276]} />
      <Node name="daSaoClothes" at={[0, 134]} size={[136, 124]} />
      <Node name="jadeBrocade" at={[-68, 176]} size={[80, 100]}>
        <Picture name="bottle" art="oil" size={[46, 75]} at={[0, -34]} />
      </Node>
    </Node>
  </>
);

const Customer = () => (
  <>
    <Node name="qiqiangSk" at={at(262, 588)} size={[90, 286]} anchor={[0.5, 0]}>
      <Skeleton data="qiqiang" animation="jingya" />
      <Node name="bankCard" at={[52, 176]} size={[96, 90]}>
        <Picture name="card" art="card" size={[78, 54]} at={[0, 18]} />
      </Node>
      <Node name="watch" at={[-44, 140]} size={[80, 80]} active={false}>
        <Prop name="dial" art="watch" size={50} />
      </Node>
    </Node>
    <Node name="clothes" at={at(262, 450)} size={[90, 120]} />
  </>
);

const Boss = () => (
  <>
    <Node name="xujiangSk" at={at(430, 592)} size={[110, 292]} anchor={[0.5, 0]}>
      <Skeleton data="xujiang" animation="animation" />
    </Node>
    <Node name="xujiangRect" at={at(430, 446)} size={[120, 280]} />
  </>
);

const Rider = () => (
  <>
    <Node name="waiMaiSk" at={at(556, 592)} size={[90, 262]} anchor={[0.5, 0]} active={false}>
      <Skeleton data="waimai" animation="kuqi" />
    </Node>
    <Node name="waimaiRect" at={at(564, 596)}>
      <Shadow name="shadow" width={180} />
      <Picture name="scooter" art="scooter" size={[190, 162]} anchor={[0.5, 0]} />
    </Node>
  </>
);

const Car = () => (
  <>
    <Node name="shadow" at={at(240, 826)} size={[470, 62]}>
      <Sprite frame="shadow:soft:160x38" />
    </Node>
    <Node name="carDiNode" at={at(240, 834)} active={false}>
      <Picture name="tub" art="tub" anchor={[0.5, 0]} />
      <Picture name="yiZi_ZD" art="seat" at={[20, 140]} />
      <Picture name="cheDing" art="roof" at={[-10, 222]} angle={5} />
      <Picture name="cheMen" art="door" at={[-36, 38]} angle={-12} />
      <Node name="cheLun">
        <Picture name="rear" art="wheel" at={[-160, 30]} />
        <Picture name="front" art="wheel" at={[150, 26]} />
      </Node>
    </Node>
    <Picture name="carAllNode" art="car" at={at(240, 834)} anchor={[0.5, 0]} />
  </>
);

const Toolbox = () => (
  <>
    <Shadow name="shadow" width={150} at={at(548, 864)} />
    <Prop name="boxClose" art="toolbox" at={at(548, 810)} size={132} />
    <Picture name="boxOpen" art="toolbox" at={at(548, 866)} anchor={[0.5, 0]} active={false} />
    <Node name="in_toolbox">
      <Prop name="wrenchNode" art="wrench" at={at(548, 776)} size={104} active={false}>
        <NodeDragComNew dragParent="drag_layer" dragEndEvents="dragPropEnd" isNotThrough />
      </Prop>
    </Node>
  </>
);

const Ticket = () => (
  <CloseUp name="guaGuaLe" hint="点旁边，收起来">
    <Picture name="paper" art="big-ticket" />
    <Node name="scratchNode" size={[300, 131]} scale={1.6}>
      <ScratchTool_Level41 completeRatio={0.5} checkPoint="checks" />
      <Picture name="foil" art="foil" size={[300, 131]} />
      <Node name="mask" size={[300, 131]}>
        <Mask type="drawn" />
        <Picture name="prize" art="prize" size={[300, 131]} />
      </Node>
      <Node name="checks">
        {[-105, -35, 35, 105].flatMap(x => [-32, 32].map(y => <Node at={[x, y]} size={[40, 40]} />))}
      </Node>
    </Node>
  </CloseUp>
);

export default (
  <Node name="level_fault_yjlb" size={[750, 1334]}>
    <Level />
    <ScenePicture frame="image/station">
      <Sign />
      <Node name="on_pillar">
        <Picture name="mabuDrag" art="rag" at={at(120, 216)} size={[92, 92]}>
          <NodeDragComNew dragParent="drag_layer" dragEndEvents="dragPropEnd" isNotThrough />
        </Picture>
      </Node>
      <Picture name="guaGuaLeRect" art="ticket" at={at(630, 256)} />
      <Node name="jiayoujiRect" at={at(692, 582)}>
        <Shadow name="shadow" width={120} />
        <Prop name="dispenser" art="fuel-dispenser" anchor={[0.5, 0]} size={[104, 200]} />
      </Node>
      <Sister />
      <Customer />
      <Boss />
      <Rider />
      <Car />
      <Node name="ADRect" at={at(562, 726)}>
        <Shadow name="shadow" width={150} />
        <Picture name="crate" art="milk" anchor={[0.5, 0]} size={[134, 105]} />
      </Node>
      <Node name="trashNode" at={at(684, 750)}>
        <Shadow name="shadow" width={110} />
        <Picture name="bin" art="bin" anchor={[0.5, 0]} size={[96, 121]} />
      </Node>
      <Toolbox />
      <Node name="at_first">
        <Answer at={at(130, 450)} size={[100, 130]} />
        <Answer at={at(262, 450)} size={[90, 120]} />
        <Answer at={at(322, 404)} size={[90, 74]} />
        <Answer at={at(564, 520)} size={[200, 160]} />
        <Answer at={at(562, 676)} size={[140, 110]} />
        <Answer at={at(548, 810)} size={[140, 120]} to={at(400, 760)} />
        <Answer at={at(120, 216)} size={[100, 100]} to={at(420, 90)} />
      </Node>
      <Node name="afterwards">
        <Answer at={at(60, 520)} size={[120, 120]} to={at(190, 640)} />
        <Answer at={at(218, 450)} size={[76, 76]} />
        <Answer at={at(441, 74)} size={[110, 100]} />
        <Answer at={at(230, 612)} size={[230, 80]} />
        <Answer at={at(260, 694)} size={[110, 100]} />
        <Answer at={at(204, 796)} size={[120, 90]} />
        <Answer at={at(80, 804)} size={[96, 96]} />
      </Node>
      <Node name="talkNode">
        <TalkBubble name="qiqiang" at={at(280, 300)} />
        <TalkBubble name="xujiang" at={at(410, 292)} tail="right" />
        <TalkBubble name="waimai" at={at(540, 326)} tail="right" />
      </Node>
    </ScenePicture>
    <PricedList things={things} caption="油费:" />
    <Ticket />
    <TopLayer>
      <FoundPopUp />
    </TopLayer>
  </Node>
);

/** What is there, and what comes to light. */
export const answers = [
  changed({ hides: ['afterwards'] }),
  changed({
    shows: ['afterwards', 'carDiNode', 'bg2', 'beiTai', 'boxOpen', 'wrenchNode', 'watch'],
    hides: ['at_first', 'carAllNode', 'mabuDrag', 'boxClose', 'bankCard'],
  }),
];
