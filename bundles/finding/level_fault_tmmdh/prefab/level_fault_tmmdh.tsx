import { Node, Skeleton } from '#engine';
import {
  Answer,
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
import { Plorq_Level43 as Level } from './level_fault_tmmdh.ts';

/** Places are read off the drawing of the room. */
const at = inScene();

const Wall = () => (
  <>
    <Picture name="tianhuaban" art="ceiling" at={at(375, 62)}>
      <Moving name="lightOpen" clips={clips.warmth} plays="glow" active={false}>
        <Picture name="lit" art="ceiling-lit" />
      </Moving>
    </Picture>
    <Picture name="tv" art="tv" at={at(300, 216)} />
    <Picture name="photo" art="photo" at={at(496, 200)} />
    <Picture name="ps5" art="console" at={at(300, 336)} />
    <Node name="lightSwitch" at={at(425, 332)} size={[100, 116]}>
      <Picture name="switchOff" art="switch-off" />
      <Picture name="switchOn" art="switch-on" active={false} />
    </Node>
    <Shadow name="shadow" width={170} at={at(90, 528)} />
    <Picture name="wardrobeClose" art="closet" at={at(90, 530)} anchor={[0.5, 0]} />
    <Picture name="wardrobeOpen" art="closet-open" at={at(90, 530)} anchor={[0.5, 0]} active={false} />
    <Picture name="fangChanZheng" art="deed" at={at(90, 318)} active={false} />
    <Node name="xieGui" at={at(664, 530)} size={[150, 316]} anchor={[0.5, 0]}>
      <Shadow name="shadow" width={160} at={[0, 2]} />
      <Picture name="shoes" art="shoe-wall" anchor={[0.5, 0]} />
    </Node>
  </>
);

const People = () => (
  <>
    <Shadow name="shadow" width={360} at={at(352, 598)} />
    <Picture name="sofaOld" art="sofa-old" at={at(352, 600)} anchor={[0.5, 0]} active={false} />
    <Picture name="sofaNew" art="sofa" at={at(352, 600)} anchor={[0.5, 0]} />
    <Node name="sk_erzi" at={at(280, 640)} size={[90, 240]} anchor={[0.5, 0]}>
      <Skeleton data="erzi" animation="daiji02" />
    </Node>
    <Picture name="carpet" art="carpet" at={at(384, 800)} />
    <Node name="sk_mama" at={at(500, 696)} size={[100, 340]} anchor={[0.5, 0]}>
      <Skeleton data="mama" animation="daiji01" />
      <Node name="necklace" at={[0, 98]}>
        <Picture name="chain" art="necklace" size={[100, 71]} at={[0, 70]} />
        <Moving name="glint" clips={clips.glint} plays="shine" at={[26, 76]}>
          <Picture name="star" art="sparkle" />
        </Moving>
      </Node>
      <Node name="goldTeeth" at={[0, 232]}>
        <Picture name="grin" art="teeth" size={[56, 33]} />
        <Moving name="glint" clips={clips.glint} plays="shine" at={[-18, 8]}>
          <Picture name="star" art="sparkle" />
        </Moving>
      </Node>
      <Node name="gap" active={false}>
        <Picture name="mouth" art="gap" size={[50, 29]} />
      </Node>
    </Node>
    <Node name="sk_nv" at={at(104, 734)} size={[90, 290]} anchor={[0.5, 0]}>
      <Skeleton data="nv" animation="daiji" />
    </Node>
    <Node name="suitcase" at={at(196, 748)} anchor={[0.5, 0]} size={[90, 110]} scale={0.75}>
      <Shadow name="shadow" width={90} at={[0, 2]} />
      <Picture name="case" art="suitcase" anchor={[0.5, 0]} />
    </Node>
  </>
);

const Things = () => (
  <>
    <Shadow name="shadow" width={280} at={at(384, 848)} />
    <Picture name="table" art="table" at={at(384, 850)} anchor={[0.5, 0]} />
    <Prop name="computer" art="laptop" size={112} at={at(326, 712)} />
    <Prop name="moneyBag" art="wallet" size={90} at={at(452, 722)} />
    <Shadow name="shadow" width={150} at={at(84, 898)} />
    <Picture name="low" art="side-table" at={at(84, 900)} anchor={[0.5, 0]} />
    <Picture name="lighterNode" art="lighter" at={at(40, 737)} />
    <Shadow name="shadow" width={150} at={at(664, 838)} />
    <Picture name="high" art="side-table" at={at(664, 840)} anchor={[0.5, 0]} />
    <Picture name="walnut" art="walnut" at={at(664, 690)} />
    <Picture name="antique" art="antique" at={at(664, 690)} active={false} />
    <Picture name="bankCard" art="card" at={at(214, 872)} />
    <Node name="on_table">
      <Picture name="waterNode" art="cup" at={at(112, 748)}>
        <NodeDragComNew dragParent="drag_layer" dragEndEvents="dragPropEnd" isNotThrough />
      </Picture>
    </Node>
    <Node name="on_wall">
      <Prop name="scissors" art="scissors" size={100} at={at(666, 150)}>
        <NodeDragComNew dragParent="drag_layer" dragEndEvents="dragPropEnd" isNotThrough />
      </Prop>
    </Node>
    <Node name="wireBall" at={at(556, 862)} size={[96, 88]}>
      <Shadow name="shadow" width={100} at={[0, -40]} />
      <Picture name="wool" art="wire-ball" />
      <NodeDragComNew dragParent="drag_layer" dragEndEvents="dragPropEnd" />
    </Node>
  </>
);

export default (
  <Node name="level_fault_tmmdh" size={[750, 1334]}>
    <Level />
    <ScenePicture frame="image/room">
      <Wall />
      <People />
      <Node name="nvRect" at={at(104, 580)} size={[120, 290]} />
      <Things />
      <Node name="erziRect" at={at(280, 520)} size={[110, 220]} />
      <Node name="mamaRect" at={at(500, 530)} size={[120, 320]} />
      <Node name="teethRect" at={at(500, 424)} size={[120, 120]} />
      <Node name="necklaceRect" at={at(500, 530)} size={[120, 92]} />
      <SceneCover name="lightClose" frame="image/dark" />
      <Node name="splashes">
        <Moving name="poshui" clips={clips.splash} active={false}>
          <Picture name="water" art="splash" />
        </Moving>
      </Node>
      <Answer at={at(425, 332)} size={[110, 120]} />
      <Answer at={at(375, 62)} size={[450, 120]} />
      <Answer at={at(300, 216)} size={[250, 160]} />
      <Answer at={at(300, 336)} size={[140, 90]} />
      <Answer at={at(496, 200)} size={[130, 150]} />
      <Answer at={at(664, 372)} size={[150, 320]} />
      <Answer at={at(500, 430)} size={[90, 80]} />
      <Answer at={at(500, 530)} size={[120, 90]} />
      <Answer at={at(326, 712)} size={[120, 100]} />
      <Answer at={at(452, 722)} size={[100, 90]} />
      <Answer at={at(400, 878)} size={[130, 56]} />
      <Answer at={at(666, 150)} size={[110, 110]} to={at(404, 448)} />
      <Answer at={at(556, 862)} size={[110, 100]} to={at(664, 690)} />
      <Node name="talkNode">
        <TalkBubble name="mama" at={at(470, 372)} tail="right" />
        <TalkBubble name="erzi" at={at(300, 400)} />
        <TalkBubble name="nv" at={at(124, 440)} />
      </Node>
    </ScenePicture>
    <PricedList things={things} caption="财产:" behind="" />
    <Picture name="tvUI" art="news" at={[0, 120]} active={false} />
    <TopLayer>
      <FoundPopUp />
    </TopLayer>
  </Node>
);

/** With the light on, as it has to be. */
export const answers = [
  (scene: Node) => {
    scene.find('lightClose')!.active = false;
    scene.find('lightOpen')!.active = true;
  },
];
