import { Mask, Node, Skeleton } from '#engine';
import {
  Answer,
  BlackLayer,
  CloseUp,
  ClueList,
  Doorway,
  Draggable,
  Fire,
  inScene,
  Light,
  Lit,
  Moving,
  Picture,
  Prop,
  Scene,
  ScenePicture,
  Scenes,
  Shade,
  Spot,
  Spots,
  sceneWith,
  TalkBubble,
  VoiceOver,
} from '#kit';
import * as clips from '../clips.ts';
import { atDoor, inCorridor, inToilet } from '../lines.ts';
import { Plorq_Level59 as Level } from './level_fault_tbcdcs.ts';

const at = inScene();

/** In her hand, wherever she goes. */
const inHand = at(556, 826);
/** Light from where she stands, as far as a candle reaches. */
const Glimmer = ({ name, later }: { name: string; later?: ['ceiling'] }) => (
  <Shade name={name} light="candle" source={at(430, 560)} later={later}>
    <Light shape="pool" at={at(380, 400)} size={[1200, 1300]} colour="#5a4638" />
  </Shade>
);
const Candle = () => <Picture name="candlestick" art="candle" at={inHand} />;

const Corridor = () => (
  <Scene name="corridor" frame="image/corridor" opens>
    <Picture name="pitSp" art="pit" at={at(375, 640)} />
    <Node name="arrow" at={at(375, 192)} size={[150, 60]} />
    <Node name="doors" at={at(375, 380)} size={[200, 140]} />
    <Node name="demolitionBill" at={at(642, 290)} size={[104, 124]} />
    <Node name="farCrack" at={at(616, 466)} size={[70, 120]} />
    <Glimmer name="hallLight" />
    <Lit clues>
      <Picture name="bridge" art="bridge" at={at(375, 650)} active={false} />
      <Node name="crowPlace" at={at(640, 208)}>
        <Moving name="thing_2" clips={{ found: clips.flyOff }} size={[90, 90]}>
          <Prop name="crow" art="black-bird" size={92} />
        </Moving>
      </Node>
      <Picture name="dragPlank" art="plank" at={at(690, 640)}>
        <Draggable />
      </Picture>
    </Lit>
    <Candle />
    <Node name="toCross" active={false}>
      <Answer at={at(690, 640)} size={[110, 340]} to={at(375, 640)} />
    </Node>
    <Spots>
      <Spot id={1} at={at(92, 320)} size={[126, 360]} />
      <Spot id={2} at={at(640, 208)} size={[110, 100]} />
      <Spot id={3} at={at(375, 640)} size={[400, 130]} />
    </Spots>
  </Scene>
);

const Door = () => (
  <Scene name="door" frame="image/entrance">
    <Doorway name="toiletDoor" open={0.1} at={at(375, 692)} scale={1.3}>
      <Node name="peeping" at={[62, 0]} size={[130, 360]} anchor={[0.5, 0]} active={false}>
        <Skeleton data="aunt" animation="daiji" />
      </Node>
    </Doorway>
    <Prop name="bucket" art="bucket" at={at(96, 744)} size={130} />
    <Glimmer name="doorLight" />
    <Lit clues>
      <Picture name="thing_4" art="sign" at={at(375, 96)} scale={0.82} />
      <Node name="eyeAnim" at={at(482, 300)} size={[60, 60]}>
        <Moving name="lids" clips={{ blink: clips.blink }} plays="blink">
          <Prop name="eye" art="eye" size={[34, 34]} />
        </Moving>
      </Node>
      <Picture name="lockNode" art="lock" at={at(470, 486)} />
      <Picture name="lockOpenNode" art="lock-open" at={at(470, 486)} active={false} />
      <Picture name="fengtiao" art="seal" at={at(366, 300)}>
        <Fire name="fire" at={[0, -40]} width={170} active={false} />
      </Picture>
      <Moving name="crowbarAnim" clips={{ pry: clips.pry }} at={at(600, 500)} active={false}>
        <Prop name="tool" art="crowbar" at={[-70, 0]} size={210} />
      </Moving>
      <Prop name="crowbar" art="crowbar" at={at(220, 830)} size={200}>
        <Draggable />
      </Prop>
    </Lit>
    <Candle />
    <Node name="toBreakIn" active={false}>
      <Answer at={at(220, 830)} size={[210, 90]} to={at(470, 500)} />
    </Node>
    <Spots>
      <Spot id={4} at={at(375, 96)} size={[150, 150]} />
      <Spot id={5} at={at(366, 300)} size={[300, 190]} />
      <Spot id={6} at={at(470, 500)} size={[150, 130]} />
      <Spot id={7} at={at(482, 300)} size={[64, 64]} />
    </Spots>
  </Scene>
);

const ByCandle = () => (
  <Lit name="byCandle" clues>
    <Picture name="thing_15" art="hair" at={at(318, 286)} />
    <Picture name="notice" art="half-notice" at={at(520, 120)} />
    <Node name="inBox" at={at(120, 740)} size={[180, 170]}>
      <Moving name="babyWa" clips={{ peepOut: clips.peepOut }} active={false}>
        <Picture name="child" art="bundle" at={[0, 30]} />
      </Moving>
      <Picture name="box" art="box" />
    </Node>
  </Lit>
);

/** What it was all the time. */
const ByLight = () => (
  <Lit name="byLight" active={false}>
    <Picture name="mop" art="mop" at={at(318, 214)} />
    <Picture name="wholeNotice" art="whole-notice" at={at(520, 120)} />
    <Picture name="kittens" art="kittens" at={at(120, 740)} />
    <Node name="sk_aunt" at={at(256, 860)} size={[140, 380]} anchor={[0.5, 0]}>
      <Skeleton data="aunt" animation="daiji" />
    </Node>
    <Node name="withMask">
      <Node name="sk_masked" at={at(530, 880)} size={[130, 330]} anchor={[0.5, 0]}>
        <Skeleton data="girl" animation="haipa" />
      </Node>
    </Node>
    <Node name="withoutMask" active={false}>
      <Node name="sk_bare" at={at(530, 880)} size={[130, 330]} anchor={[0.5, 0]}>
        <Skeleton data="bare" animation="daiji" />
      </Node>
    </Node>
  </Lit>
);

const Toilet = () => (
  <Scene name="toilet" frame="image/toilet">
    <Node name="basin" at={at(630, 560)} size={[170, 150]} />
    <Glimmer name="light" later={['ceiling']} />
    <Lit clues>
      <Picture name="thing_10" art="rope" at={at(476, 320)} />
      <Picture name="thing_14" art="graffiti" at={at(112, 360)} />
      <Prop name="thing_11" art="stool" at={at(400, 720)} size={140} angle={-98} />
      <Prop name="thing_12" art="newspaper" at={at(300, 836)} size={120} angle={16} />
    </Lit>
    <ByCandle />
    <ByLight />
    <Node name="suguanNode" at={at(375, 1700)} size={[140, 380]} anchor={[0.5, 0]} scale={2.2} active={false}>
      <Skeleton data="aunt" animation="xia" />
    </Node>
    <Spots>
      <Spot id={8} at={at(120, 740)} size={[190, 160]} />
      <Spot id={9} at={at(516, 120)} size={[200, 150]} />
      <Spot id={10} at={at(476, 320)} size={[120, 190]} />
      <Spot id={11} at={at(400, 720)} size={[160, 130]} />
      <Spot id={12} at={at(300, 836)} size={[140, 110]} />
      <Spot id={13} at={at(630, 330)} size={[150, 180]} />
      <Spot id={14} at={at(112, 360)} size={[150, 180]} />
      <Spot id={15} at={at(318, 286)} size={[150, 190]} />
    </Spots>
    <Node name="talkNode">
      <TalkBubble name="aunt" at={at(256, 470)} />
      <TalkBubble name="masked" at={at(530, 474)} tail="right" />
      <TalkBubble name="bare" at={at(530, 474)} tail="right" />
    </Node>
  </Scene>
);

export default (
  <Node name="level_fault_tbcdcs" size={[750, 1334]}>
    <Level door="toiletDoor" light="toilet/light" />
    <ScenePicture glass={<VoiceOver face="girl" />}>
      <Scenes>
        <Corridor />
        <Door />
        <Toilet />
      </Scenes>
    </ScenePicture>
    <ClueList clues={[inCorridor, atDoor, inToilet]} />
    <CloseUp name="baozhiUI" hint="点一下，放下报纸" page="old-paper" />
    <CloseUp name="jingziUI" hint="点一下，不看了">
      <Picture name="glass" art="glass" />
      <Node name="reflection" at={[0, 8]} size={[428, 556]}>
        <Mask type="ellipse" />
        <Node name="sk_reflected" at={[0, -760]} size={[130, 330]} anchor={[0.5, 0]} scale={3.2} color="#b9cfd8">
          <Skeleton data="girl" animation="jingxia" />
        </Node>
        <Picture name="cracks" art="cracks" />
      </Node>
    </CloseUp>
    <BlackLayer />
  </Node>
);

export const answers = {
  1: sceneWith('corridor', inCorridor),
  2: sceneWith('corridor', [], { shows: ['toCross'], hides: ['crowPlace'] }),
  3: sceneWith('door', atDoor),
  4: sceneWith('door', [], { shows: ['toBreakIn'], hides: ['fengtiao', 'eyeAnim'] }),
  5: sceneWith('toilet', inToilet),
};
