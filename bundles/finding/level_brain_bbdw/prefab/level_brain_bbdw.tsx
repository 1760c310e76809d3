import type { PropName } from '#art';
import { type AnimationClip, Node, Skeleton, Sprite } from '#engine';
import {
  Answer,
  ClueList,
  Doors,
  FoundPopUp,
  inScene,
  KeypadLock,
  Moving,
  NodeDragComNew,
  type PartProps,
  Picture,
  Prop,
  ScenePicture,
  Shadow,
  type Size,
  Spot,
  Spots,
  TalkBubble,
  TopLayer,
} from '#kit';
import * as clips from '../clips.ts';
import { messes } from '../lines.ts';
import { Plorq_Level49 as Level } from './level_brain_bbdw.ts';

/** Places are read off the drawing of the flat. */
const at = inScene();

interface ToolProps extends PartProps {
  name: string;
  frame: `image/${string}` | `prop:${PropName}`;
  size?: Size;
  clips: Record<string, AnimationClip>;
}

const Tool = ({ frame, size = [84, 84], children, ...node }: ToolProps) => (
  <Moving {...node} size={size}>
    <Node name="look" size={size}>
      <Sprite frame={frame} />
    </Node>
    <NodeDragComNew dragParent="drag_layer" dragEndEvents="dragPropEnd" isNotThrough />
  </Moving>
);

const Wall = () => (
  <>
    <Picture name="tuya" art="scribble" at={at(238, 150)} />
    <Moving name="hua" clips={clips.crooked} plays="sway" at={at(232, 142)} size={[150, 150]}>
      <Sprite frame="prop:framed-picture" />
    </Moving>
    <Node name="zhaopian" at={at(409, 105)} size={[122, 130]} />
    <Picture name="wardrobe" art="wardrobe" at={at(92, 270)} />
    <Doors name="yiguei" art="leaf" size={[134, 252]} at={at(92, 273)} />
    <Moving name="suo" clips={clips.bulge} plays="press" at={at(92, 272)} size={[66, 66]}>
      <Moving name="sleeve" clips={clips.sleeve} plays="wave" at={[2, -70]} anchor={[0, 0.5]}>
        <Picture name="cloth" art="sleeve" anchor={[0, 0.7]} />
      </Moving>
      <Prop name="lock" art="locked" size={66} />
    </Moving>
    <Node name="diannao" at={at(512, 252)} size={[146, 116]}>
      <Moving name="heat" clips={clips.heat} plays="rise" at={[0, 58]} anchor={[0.5, 0]}>
        <Picture name="waves" art="heat" anchor={[0.5, 0]} />
      </Moving>
      <Picture name="screen" art="computer" />
      <Picture name="friedEgg" active={false} art="fried-egg" at={[0, 40]} />
    </Node>
  </>
);

const Fridge = () => (
  <>
    <Node name="kitchen" at={at(664, 269)}>
      <Picture name="inside" art="fridge-inside" />
      <Picture name="laoshu" art="holiday" at={[0, -6]} />
    </Node>
    <Moving name="bingxiang" clips={clips.fridge} at={at(664, 269)} size={[142, 290]}>
      <Picture name="door" art="fridge-door" anchor={[0, 0.5]} at={[-71, 0]} />
    </Moving>
    <Picture name="xianhua2" active={false} art="broken-vase" at={at(656, 92)} />
    <Picture name="xianhua1" art="vase" at={at(656, 62)} />
  </>
);

const Sofa = () => (
  <Node name="safa" at={at(246, 594)} size={[264, 136]} anchor={[0.5, 0]}>
    <Shadow name="shadow" width={280} />
    <Prop name="sofa" art="sofa" size={[264, 136]} at={[0, 68]} />
    <Node name="sofaSeat" at={[-20, 40]} />
    <Picture name="safaMoney" active={false} art="money" at={[56, 76]} scale={0.9} />
    <Moving name="safaPatch" clips={clips.bulge} plays="press" at={[58, 74]}>
      <Picture name="seam" art="patch" />
    </Moving>
  </Node>
);

const Floor = () => (
  <>
    <Moving name="jiuxiang" clips={clips.bottles} plays="clink" at={at(590, 562)} size={[136, 92]}>
      <Picture name="crate" art="crate" />
    </Moving>
    <Moving name="pulledOut" clips={clips.bottles} plays="clink" at={at(630, 666)} size={[136, 92]} active={false}>
      <Picture name="crate" art="crate" />
    </Moving>
    <Node name="pitPlace" at={at(488, 878)}>
      <Picture name="pit" art="pit" />
      <Prop name="baoxian" active={false} art="safe" size={[96, 90]} at={[0, 6]} />
      <Picture name="youhueijuan" active={false} art="coupon" scale={0.92} />
      <Node name="dibanTouch" size={[196, 92]}>
        <Picture name="boards" art="boards" />
        <Picture name="sign" art="sign" at={[0, 52]} />
      </Node>
    </Node>
    <Picture name="huazhaungping" art="make-up" at={at(316, 880)} />
    <Moving name="hezi" clips={clips.bulge} plays="press" at={at(316, 866)} size={[136, 108]}>
      <Picture name="drawn" art="box" />
    </Moving>
  </>
);

const People = () => (
  <>
    <Shadow name="shadow" width={70} at={at(136, 744)} />
    <Prop name="luggage" art="luggage" size={92} at={at(136, 700)} />
    <Node name="sk_women" at={at(66, 764)} size={[100, 250]} anchor={[0.5, 0]}>
      <Skeleton data="mum" animation="daiji" />
    </Node>
    <Node name="washboards" active={false}>
      <Picture name="his" art="washboard" at={at(404, 776)} />
      <Picture name="sons" art="washboard" at={at(506, 782)} scale={0.8} />
    </Node>
    <Node name="sk_men" at={at(404, 774)} size={[110, 260]} anchor={[0.5, 0]}>
      <Skeleton data="dad" animation="daiji" />
    </Node>
    <Node name="sk_xiaohai" at={at(506, 780)} size={[90, 180]} anchor={[0.5, 0]}>
      <Skeleton data="son" animation="daiji" />
    </Node>
  </>
);

/** What is only drawn, and nobody's fault but dad's. */
const Strewn = () => (
  <>
    <Node name="teddy" at={at(40, 486)} size={[84, 76]} />
    <Node name="ball" at={at(704, 665)} size={[76, 76]} />
    <Node name="redScrawl" at={at(214, 358)} size={[110, 60]} />
    <Node name="blueScrawl" at={at(304, 328)} size={[110, 60]} />
    <Node name="paper" at={at(306, 766)} size={[150, 90]} />
    <Node name="table" at={at(590, 550)} size={[240, 124]} />
    <Node name="desk" at={at(498, 368)} size={[200, 100]} />
  </>
);

/** Before everybody else, since he has a way of getting larger. */
const Dog = () => (
  <Node name="gou" at={at(140, 912)} size={[180, 170]} anchor={[0.5, 0]}>
    <Shadow name="shadow" width={180} />
    <Skeleton data="dog" animation="chaijia" />
    <Node name="gouTouch" at={[0, 76]} size={[180, 150]} />
  </Node>
);

const Tools = () => (
  <>
    <Tool name="yaoshi" frame="prop:old-key" clips={clips.key} at={at(348, 296)} />
    <Tool name="mabu" frame="image/cloth" size={[96, 76]} clips={clips.cloth} at={at(532, 456)} />
    <Tool name="jiandao" frame="prop:scissors" clips={clips.scissors} at={at(648, 450)} />
    <Tool name="cuiziTouch" frame="prop:hammer" clips={clips.hammer} at={at(640, 774)} />
    <Tool name="moveJidanTouch" active={false} frame="prop:egg" size={[66, 66]} clips={clips.egg} at={at(700, 182)} />
  </>
);

export default (
  <Node name="level_brain_bbdw" size={[750, 1334]}>
    <Level />
    <ScenePicture frame="image/room">
      <Node name="furniture">
        <Wall />
        <Fridge />
        <Sofa />
        <Floor />
        <People />
        <Tools />
        <Dog />
        <Strewn />
      </Node>
      <Spots>
        <Spot id={1} at={at(238, 150)} size={[200, 170]} />
        <Spot id={2} at={at(168, 828)} size={[236, 190]} />
        <Spot id={3} at={at(488, 870)} size={[200, 110]} />
        <Spot id={4} at={at(304, 520)} size={[150, 110]} />
        <Spot id={5} at={at(316, 874)} size={[140, 116]} />
        <Spot id={6} at={at(590, 562)} size={[150, 110]} />
        <Spot id={7} at={at(92, 270)} size={[160, 290]} />
        <Spot id={8} at={at(664, 274)} size={[150, 140]} />
        <Spot id={9} at={at(512, 250)} size={[160, 130]} />
      </Spots>
      <Answer at={at(238, 150)} to={at(290, 250)} />
      <Answer at={at(316, 860)} to={at(316, 770)} />
      <Answer at={at(590, 562)} to={at(640, 660)} />
      <Answer at={at(409, 146)} size={[140, 56]} />
      <Answer at={at(640, 774)} size={[100, 100]} to={at(510, 850)} />
      <Answer at={at(532, 456)} size={[110, 90]} to={at(200, 800)} />
      <Answer at={at(648, 450)} size={[100, 100]} to={at(330, 520)} />
      <Answer at={at(348, 296)} size={[100, 100]} to={at(110, 280)} />
      <Answer at={at(700, 182)} size={[70, 80]} to={at(540, 220)} />
      <Node name="talkNode">
        <TalkBubble name="women" at={at(90, 506)} size={[460, 130]} />
        <TalkBubble name="men" at={at(420, 506)} size={[460, 130]} tail="right" />
        <TalkBubble name="xiaohai" at={at(530, 596)} size={[460, 130]} />
      </Node>
    </ScenePicture>
    <ClueList clues={[messes]} large="image/big" />
    <KeypadLock digits={4} isTill />
    <TopLayer>
      <FoundPopUp />
    </TopLayer>
  </Node>
);
