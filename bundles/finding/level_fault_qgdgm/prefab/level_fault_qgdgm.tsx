import { Animation, Mask, Node, Skeleton, Sprite } from '#engine';
import type { Size } from '#kit';
import {
  Answer,
  ClueList,
  inScene,
  Moving,
  NodeDragComNew,
  Picture,
  Prop,
  ScenePicture,
  Shadow,
  Spot,
  Spots,
  TalkBubble,
} from '#kit';
import * as clips from '../clips.ts';
import { oddThings } from '../lines.ts';
import { Phone } from '../phone.tsx';
import { Plorq_Level27 as Level } from './level_fault_qgdgm.ts';

/** Places are read off the drawing of the room. */
const at = inScene();

const pane: Size = [172, 198];
const curtains: Size = [330, 294];

const Window = () => (
  <>
    <Node name="zhuiLouAnim" at={at(375, 186)} size={pane} active={false}>
      <Mask />
      <Animation clips={clips.falling} />
      <Picture name="figure" art="coat" size={[96, 120]} />
    </Node>
    <Picture name="bars" art="bars" at={at(375, 186)} />
    <Prop name="curtains" art="open-curtains" at={at(375, 188)} size={curtains} />
    <Prop name="chuanglianNode" art="closed-curtains" at={at(375, 196)} size={[354, 316]}>
      <Moving name="behind" clips={clips.behindCurtain} plays="pass" size={[320, 280]} opacity={60}>
        <Mask />
        <Picture name="figure" art="coat" size={[110, 138]} />
      </Moving>
    </Prop>
  </>
);

const Television = () => (
  <>
    <Node name="tvRect" at={at(144, 474)} size={[190, 116]} />
    <Node name="tv1" at={at(144, 474)} active={false}>
      <Node name="shine" size={[380, 320]} opacity={150}>
        <Sprite frame="glow:blue" />
      </Node>
      <Picture name="news" art="news" />
    </Node>
    <Moving name="thing_11" clips={clips.hair} plays="hang" at={at(224, 564)} anchor={[0.5, 1]} size={[68, 84]}>
      <Sprite frame="image/hair" />
    </Moving>
  </>
);

const FishBowl = () => (
  <Moving name="thing_1" clips={clips.fish} plays="sos" at={at(92, 794)} anchor={[0.5, 0]} size={[108, 94]}>
    <Sprite frame="image/fish-bowl" />
    {(['s1', 'o', 's2'] as const).map(name => (
      <Picture name={name} art={`bubble-${name[0]}`} at={[0, 100]} />
    ))}
  </Moving>
);

const MilkTea = () => (
  <Moving name="thing_8" clips={clips.tea} at={at(188, 794)} anchor={[0.5, 0]}>
    <Picture name="cup" art="cup" at={[0, 56]} />
    <Node name="milkTeaMask" at={[0, 6]} anchor={[0.5, 0]} size={[60, 58]}>
      <Mask />
      <Picture name="tea" art="tea" at={[0, 29]} />
    </Node>
    <Picture name="lid" art="lid" at={[0, 56]} />
  </Moving>
);

const Sofa = () => (
  <>
    <Moving name="thing_9" clips={clips.bear} plays="snore" at={at(648, 602)} anchor={[0.5, 0]} size={[106, 106]}>
      <Sprite frame="prop:teddy-bear" />
      <Picture name="lids" art="lids" at={[0, 53]} size={[106, 106]} />
      <Picture name="drop" art="drop" at={[4, 66]} anchor={[0, 0.5]} />
    </Moving>
    <Node name="hand" at={at(520, 684)} size={[110, 116]}>
      <Mask />
      <Moving name="thing_6" clips={clips.hand} plays="feel" at={[0, 68]}>
        <Picture name="arm" art="hand" anchor={[0.5, 1]} />
      </Moving>
    </Node>
    <Node name="remote">
      <Prop name="yaokongqqi" art="remote-control" at={at(512, 570)} size={[40, 92]} angle={68}>
        <NodeDragComNew dragParent="drag_layer" dragEndEvents="dragPropEnd" isNotThrough />
      </Prop>
    </Node>
  </>
);

const Girl = () => (
  <>
    <Node name="shadow" at={at(376, 870)}>
      <Moving name="thing_4" clips={clips.shadow} opacity={0}>
        <Sprite frame="image/shadow" />
      </Moving>
    </Node>
    <Node name="sk_girl" at={at(372, 872)} size={[90, 250]} anchor={[0.5, 0]}>
      <Skeleton data="girl" animation="daiji" />
    </Node>
  </>
);

export default (
  <Node name="level_fault_qgdgm" size={[750, 1334]}>
    <Level wawaRoot="thing_7" />
    <ScenePicture frame="image/room">
      <Node name="painting" at={at(112, 108)} size={[116, 116]} />
      <Node name="clock" at={at(68, 286)} size={[72, 72]} />
      <Node name="cat" at={at(282, 838)} size={[92, 92]} />
      <Window />
      <Moving name="thing_2" clips={clips.chime} plays="fengLingAnim" at={at(604, 8)} anchor={[0.5, 1]}>
        <Sprite frame="image/chime" />
      </Moving>
      <Moving name="thing_7" clips={clips.doll} at={at(150, 324)}>
        <Picture name="1" art="doll-1" size={[84, 108]} at={[0, 54]} />
        <Picture name="2" art="doll-2" size={[84, 108]} at={[12, 54]} />
        <Picture name="3" art="doll-3" size={[84, 108]} at={[-8, 54]} />
      </Moving>
      <Moving name="thing_10" clips={clips.thermometer} at={at(664, 322)} size={[100, 175]}>
        <Sprite frame="image/thermometer" />
      </Moving>
      <Television />
      <Moving name="thing_5" clips={clips.lamp} plays="glow" at={at(318, 462)} size={[330, 300]}>
        <Sprite frame="glow:gold" />
      </Moving>
      <Sofa />
      <FishBowl />
      <MilkTea />
      <Moving name="phoneRect" clips={clips.phone} plays="buzz" at={at(560, 810)} size={[110, 76]}>
        <Shadow name="shadow" width={100} at={[0, -22]} />
        <Prop name="mobile" art="mobile-phone" size={92} angle={-62} />
      </Moving>
      <Girl />
      <Picture name="node_night" art="night" />

      <Spots>
        <Spot id={1} at={at(92, 716)} size={[136, 170]} />
        <Spot id={2} at={at(604, 112)} size={[136, 176]} />
        <Spot id={3} at={at(144, 474)} size={[200, 126]} />
        <Spot id={4} at={at(372, 752)} size={[128, 256]} />
        <Spot id={5} at={at(352, 530)} size={[164, 220]} />
        <Spot id={6} at={at(522, 686)} size={[116, 124]} />
        <Spot id={7} at={at(152, 270)} size={[112, 126]} />
        <Spot id={8} at={at(194, 738)} size={[104, 130]} />
        <Spot id={9} at={at(648, 550)} size={[126, 126]} />
        <Spot id={10} at={at(664, 322)} size={[116, 186]} />
        <Spot id={11} at={at(224, 606)} size={[100, 104]} />
        <Spot id={12} at={at(375, 188)} size={[320, 290]} circle={[200, 200]} />
      </Spots>
      <Answer at={at(512, 570)} size={[110, 90]} to={at(200, 474)} />
      <Node name="talkNode">
        <TalkBubble name="girl" at={at(416, 640)} />
      </Node>
    </ScenePicture>
    <ClueList clues={[oddThings]} />
    <Phone />
  </Node>
);
