import { Mask, Node, Skeleton, Sprite } from '#engine';
import {
  Answer,
  CloseUp,
  ClueList,
  FoundPopUp,
  inScene,
  Moving,
  NodeDragComNew,
  Picture,
  Prop,
  ScenePicture,
  Shadow,
  Spots,
  TalkBubble,
  TopLayer,
} from '#kit';
import * as clips from '../clips.ts';
import { sayings } from '../lines.ts';
import { Plorq_Level54 as Level } from './level_fault_bgsdc.ts';

/** Places are read off the drawing of the room. */
const at = inScene();

const Screen = () => (
  <Moving name="thing_5" clips={clips.promise} at={at(391, 145)} size={[310, 178]}>
    <Mask />
    <Node name="pingmuNode" size={[310, 178]}>
      <Sprite frame="image/image/pingmu2" />
    </Node>
    <Moving name="arrow" clips={clips.next} plays="call" at={[92, -56]}>
      <Picture name="left" art="arrow" size={[86, 54]} />
    </Moving>
  </Moving>
);

const Dispenser = () => (
  <>
    <Shadow name="shadow" width={130} at={at(404, 578)} />
    <Picture name="dispenser" art="dispenser" at={at(404, 580)} anchor={[0.5, 0]} />
    <Moving name="thing_2" clips={clips.fish} plays="swim" at={at(404, 396)}>
      <Prop name="fish" art="fish" size={60} />
    </Moving>
    <Picture name="shine" art="shine" at={at(404, 398)} />
  </>
);

const HerDesk = () => (
  <>
    <Node name="sk_woman" at={at(112, 640)} size={[90, 220]} anchor={[0.5, 0]}>
      <Skeleton data="girl" animation="shuijiao" />
    </Node>
    <Shadow name="shadow" width={350} at={at(184, 694)} />
    <Picture name="desk" art="desk" at={at(184, 696)} anchor={[0.5, 0]} />
    <Node name="girlRect" at={at(108, 470)} size={[120, 150]} />
    <Node name="girlCompute" at={at(226, 480)} size={[132, 124]}>
      <Picture name="screen" art="computer" />
    </Node>
    <Moving name="thing_8" clips={clips.steamer} plays="steam" at={at(316, 538)} anchor={[0.5, 0]}>
      <Picture name="steam" art="steam" at={[12, 70]} />
      <Picture name="basket" art="steamer" size={[70, 58]} at={[0, 29]} />
      <Picture name="lid" art="lid" size={[78, 34]} at={[0, 46]} />
    </Moving>
    <Moving name="thing_4" clips={clips.dove} at={at(226, 470)}>
      <Moving name="badge" clips={clips.call} plays="pulse" at={[54, 32]}>
        <Picture name="one" art="badge" />
      </Moving>
      <Prop name="dove" art="dove" size={90} active={false} />
    </Moving>
    <Moving name="awake" clips={clips.call} plays="pulse" at={at(112, 372)} active={false}>
      <Prop name="mark" art="red-question-mark" size={60} />
    </Moving>
  </>
);

const Blossoms = () => (
  <>
    <Shadow name="shadow" width={120} at={at(676, 694)} />
    <Picture name="vine" art="vine" at={at(676, 696)} anchor={[0.5, 0]} />
    <Node name="among_blossoms">
      <Node name="labaNode" at={at(680, 488)} size={[86, 86]}>
        <Moving name="loud" clips={clips.restless} plays="shake">
          <Prop name="speaker" art="loudspeaker" size={86} />
        </Moving>
        <NodeDragComNew
          dragParent="drag_layer"
          dragStartEvents="liftSpeaker"
          dragEndEvents="dragPropEnd"
          isNotThrough
        />
      </Node>
    </Node>
    <Picture name="labaHuaNode" art="calyx" at={at(706, 516)} />
  </>
);

const StrongMan = () => (
  <Node name="sk_man" at={at(408, 812)} size={[90, 300]} anchor={[0.5, 0]}>
    <Skeleton data="strongMan" animation="fuwocheng01" />
    <Node name="load" active={false}>
      <Picture name="work" art="file" size={[84, 68]} at={[-34, 50]} angle={90} />
    </Node>
    <Node name="donkeyEars" active={false}>
      <Picture name="pair" art="ears" size={[80, 56]} at={[0, 96]} />
    </Node>
  </Node>
);

export default (
  <Node name="level_fault_bgsdc" size={[750, 1334]}>
    <Level />
    <ScenePicture frame="image/room">
      <Screen />
      <Moving name="thing_1" clips={clips.egg} plays="rock" at={at(132, 264)} anchor={[0.5, 0]}>
        <Prop name="egg" art="egg" size={46} at={[0, 23]} />
        <Prop name="chick" art="hatching-chick" size={54} at={[0, 25]} active={false} />
      </Moving>
      <Dispenser />
      <HerDesk />
      <Node name="sk_boss" at={at(540, 648)} size={[100, 290]} anchor={[0.5, 0]}>
        <Skeleton data="boss" animation="daiji" />
      </Node>
      <Node name="bossRect" at={at(540, 504)} size={[120, 290]} />
      <Blossoms />
      <StrongMan />
      <Node name="memgNanRect" at={at(408, 772)} size={[300, 120]} />
      <Node name="window" at={at(668, 176)} size={[148, 284]} />
      <Node name="drawers" at={at(290, 630)} size={[100, 130]} />
      <Moving name="thing_3" clips={clips.roll} at={at(30, 872)}>
        <Shadow name="shadow" width={110} at={[80, -2]} />
        <Node name="unrolled" anchor={[0, 0.5]} size={[76, 46]}>
          <Mask />
          <Picture name="plan" art="plan" at={[88, 0]} />
        </Node>
        <Picture name="roll" art="roll" size={[76, 78]} at={[80, 40]} />
      </Moving>
      <Node name="on_cabinet">
        <Node name="wenjianNode" at={at(654, 736)} size={[104, 84]}>
          <Moving name="urgent" clips={clips.restless} plays="shake">
            <Picture name="work" art="file" />
          </Moving>
          <NodeDragComNew dragParent="drag_layer" dragEndEvents="dragPropEnd" isNotThrough />
        </Node>
      </Node>
      <Moving name="thing_7" clips={clips.squid} at={at(560, 856)}>
        <Node name="squid" active={false}>
          <Shadow name="shadow" width={110} at={[10, -46]} />
          <Moving name="body" clips={clips.squidWalk} plays="walk">
            <Prop name="itself" art="squid" size={96} />
            <Prop name="bag" art="luggage" size={52} at={[48, -22]} />
          </Moving>
        </Node>
      </Moving>

      <Spots>
        <Node name="1" at={at(132, 240)} size={[96, 76]} />
        <Node name="2" at={at(404, 394)} size={[110, 116]} />
        <Node name="3" at={at(106, 834)} size={[170, 120]} />
        <Node name="5" at={at(391, 145)} size={[320, 190]} />
      </Spots>
      <Answer at={at(132, 240)} size={[96, 76]} />
      <Answer at={at(404, 394)} size={[110, 116]} />
      <Answer at={at(106, 834)} size={[170, 120]} />
      <Answer at={at(226, 480)} size={[150, 130]} />
      <Answer at={at(500, 200)} size={[110, 70]} to={at(290, 150)} />
      <Answer at={at(654, 736)} size={[124, 100]} to={at(470, 770)} />
      <Answer at={at(680, 488)} size={[110, 110]} to={at(570, 420)} />
      <Answer at={at(112, 430)} size={[130, 140]} />
      <Node name="talkNode">
        <TalkBubble name="boss" at={at(516, 350)} tail="right" />
        <TalkBubble name="man" at={at(506, 672)} tail="right" />
        <TalkBubble name="woman" at={at(132, 396)} />
      </Node>
    </ScenePicture>
    <ClueList clues={[sayings]} known large="image/bigIco" />
    <CloseUp name="compultePop" hint="点一下，放走鸽子">
      <Picture name="chat" art="chat" />
    </CloseUp>
    <TopLayer>
      <FoundPopUp />
    </TopLayer>
  </Node>
);
