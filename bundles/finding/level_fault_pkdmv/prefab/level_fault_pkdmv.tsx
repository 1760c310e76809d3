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
  ShakeCompoent,
  TalkBubble,
  TopLayer,
} from '#kit';
import * as clips from '../clips.ts';
import { things } from '../lines.ts';
import { Plorq_Level34 as Level } from './level_fault_pkdmv.ts';

/** Places are read off the drawing of the room. */
const at = inScene();

const WindowWall = () => (
  <>
    <Node name="badWall" at={at(122, 190)} active={false}>
      <Picture name="gap" art="hole" />
      <Moving name="draught" clips={clips.draught} plays="blow">
        {[1, 2, 3, 4, 5].map(number => (
          <Node name={`flake_${number}`}>
            <Prop name="flake" art="snowflake" size={30} at={[number * 14 - 40, 20]} />
          </Node>
        ))}
      </Moving>
    </Node>
    <Picture name="window" art="window" at={at(122, 184)} />
  </>
);

const BedCorner = () => (
  <>
    <Shadow name="shadow" width={290} at={at(148, 622)} />
    <Node name="haystackNode" at={at(148, 626)} active={false}>
      <Picture name="under" art="straw-bed" anchor={[0.5, 0]} />
      <Picture name="straw" art="straw" anchor={[0.5, 0]} />
    </Node>
    <Picture name="bed" art="bed" at={at(148, 624)} anchor={[0.5, 0]} />
  </>
);

const Throne = () => (
  <>
    <Shadow name="shadow" width={150} at={at(660, 620)} />
    <Moving name="pengFengSk" clips={clips.burst} plays="spray" at={at(660, 622)} anchor={[0.5, 0]} active={false}>
      <Picture name="fountain" art="fountain" anchor={[0.5, 0]} />
    </Moving>
    <Picture name="toilet" art="toilet" at={at(660, 622)} anchor={[0.5, 0]} />
    <Moving name="pigRect" clips={clips.pig} plays="breathe" at={at(660, 540)} anchor={[0.5, 0]}>
      <Prop name="pig" art="pig" size={122} at={[0, 54]} />
    </Moving>
  </>
);

const Box = () => (
  <>
    <Shadow name="shadow" width={190} at={at(104, 896)} />
    <Node name="openBox" at={at(104, 898)} active={false}>
      <Picture name="velvet" art="open-chest" anchor={[0.5, 0]} />
      <Picture name="coin" art="coin" at={[0, 96]} />
    </Node>
    <Node name="closedBox" at={at(104, 898)}>
      <Picture name="chest" art="chest" anchor={[0.5, 0]} />
      <Node name="lockPlace" at={[0, 60]}>
        <Moving name="lockSk" clips={clips.lock} plays="daiji">
          <Picture name="lock" art="lock" />
        </Moving>
      </Node>
    </Node>
  </>
);

const People = () => (
  <>
    <Node name="girlSk" at={at(352, 664)} size={[90, 282]} anchor={[0.5, 0]}>
      <Skeleton data="girl" animation="daiji01" />
    </Node>
    <Node name="upBodyRect" at={at(352, 524)} size={[120, 130]} />
    <Picture name="ice" art="ice" at={at(352, 510)} active={false} />
    <Node name="boySk" at={at(506, 672)} size={[110, 300]} anchor={[0.5, 0]}>
      <Skeleton data="boy" animation="daiji" />
    </Node>
    <Node name="boyRect" at={at(506, 522)} size={[130, 290]} />
  </>
);

export default (
  <Node name="level_fault_pkdmv" size={[750, 1334]}>
    <Level />
    <ScenePicture frame="image/room">
      <Node name="vibrationAnim">
        <ShakeCompoent />
        <WindowWall />
        <Node name="bricks" at={at(488, 344)} size={[120, 64]} />
        <Picture name="poster" art="poster" at={at(448, 196)} />
        <Moving name="chandelier" clips={clips.light} plays="swing" at={at(316, -145)} anchor={[0.5, 1]}>
          <Picture name="lamp" art="chandelier" anchor={[0.5, 1]} />
          <Node name="ligthRect" at={[0, -220]} size={[240, 140]} />
        </Moving>
        <BedCorner />
        <Throne />
        <People />
        <Node name="badFloor" at={at(350, 830)} active={false}>
          <Picture name="pit" art="pit" />
        </Node>
        <Picture name="normalFloor" art="tiles" at={at(350, 830)} />
        <Node name="heater" at={at(74, 768)} size={[108, 140]} anchor={[0.5, 0]}>
          <Shadow name="shadow" width={100} at={[0, 4]} />
          <Moving name="warmth" clips={clips.warmth} plays="glow" at={[0, 88]}>
            <Picture name="glow" art="glow" size={[300, 300]} />
          </Moving>
          <Picture name="sun" art="heater" size={[108, 140]} anchor={[0.5, 0]} />
        </Node>
        <Node name="cleaner" at={at(228, 732)}>
          <Moving name="robot" clips={clips.robot} plays="sweep">
            <Shadow name="shadow" width={140} at={[0, -30]} />
            <Picture name="body" art="robot" />
          </Moving>
        </Node>
        <Node name="bowl" at={at(676, 720)}>
          <Shadow name="shadow" width={120} at={[0, -36]} />
          <Picture name="trough" art="bowl" />
        </Node>
        <Box />
        <Shadow name="shadow" width={100} at={at(566, 884)} />
        <Prop name="stool" art="stool" at={at(566, 886)} anchor={[0.5, 0]} size={[84, 90]} />
        <Moving name="hammerAnim" clips={clips.hammer} at={at(420, 800)} active={false}>
          <Prop name="blow" art="hammer" size={130} at={[-20, 50]} />
        </Moving>
        <Node name="on_wall">
          <Prop name="hammerNode" art="hammer" at={at(300, 270)} size={96}>
            <NodeDragComNew dragParent="drag_layer" dragEndEvents="dragPropEnd" isNotThrough />
          </Prop>
        </Node>
        <Node name="on_straw">
          <Prop name="keyNode" art="old-key" at={at(150, 580)} size={90} active={false}>
            <NodeDragComNew dragParent="drag_layer" dragEndEvents="dragPropEnd" isNotThrough />
          </Prop>
        </Node>
        <Picture name="siwa" art="stockings" at={at(640, 178)}>
          <NodeDragComNew dragParent="drag_layer" dragEndEvents="dragPropEnd" />
        </Picture>
        <Prop name="tea" art="bubble-tea" at={at(566, 746)} size={116}>
          <NodeDragComNew dragParent="drag_layer" dragEndEvents="dragPropEnd" />
        </Prop>
      </Node>
      <SceneCover name="frost" frame="image/frost" opacity={0} />
      <Node name="at_first">
        <Answer at={at(660, 490)} size={[150, 150]} />
        <Answer at={at(352, 524)} size={[110, 130]} />
        <Answer at={at(122, 184)} size={[210, 240]} />
        <Answer at={at(148, 560)} size={[280, 140]} />
        <Answer at={at(74, 700)} size={[120, 140]} />
        <Answer at={at(676, 720)} size={[130, 90]} />
        <Answer at={at(316, 50)} size={[240, 150]} />
        <Answer at={at(228, 732)} size={[150, 90]} />
        <Answer at={at(566, 746)} size={[110, 120]} to={at(640, 250)} />
        <Answer at={at(300, 270)} size={[110, 110]} to={at(350, 800)} />
      </Node>
      <Node name="afterwards">
        <Answer at={at(660, 500)} size={[170, 250]} />
        <Answer at={at(150, 580)} size={[110, 110]} to={at(104, 800)} />
      </Node>
      <Node name="talkNode">
        <TalkBubble name="girlTalk" at={at(372, 376)} />
        <TalkBubble name="boyTalk" at={at(486, 360)} tail="right" />
      </Node>
    </ScenePicture>
    <PricedList things={things} caption="房租：" />
    <TopLayer>
      <FoundPopUp />
    </TopLayer>
  </Node>
);

/** What can be taken at once, and then what lies behind it. */
export const answers = [
  changed({ hides: ['afterwards'] }),
  changed({
    shows: ['afterwards', 'haystackNode', 'keyNode'],
    hides: ['at_first', 'pigRect', 'bed', 'straw'],
  }),
];
