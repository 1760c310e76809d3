import { Animation, Mask, Node, Skeleton, Sprite } from '#engine';
import {
  Answer,
  CloseUp,
  ClueList,
  inScene,
  Moving,
  Picture,
  Prop,
  ScenePicture,
  Shadow,
  Spot,
  Spots,
  TalkBubble,
  Title,
} from '#kit';
import * as clips from '../clips.ts';
import { oddThings } from '../lines.ts';
import { Plorq_Level28 as Level } from './level_fault_qgdds.ts';

/** Places are read off the drawing of the room. */
const at = inScene();

const Door = () => (
  <>
    <Picture name="leftDoor" art="door-left" at={at(295, 372)} />
    <Moving name="rightDoor" clips={clips.wing} at={at(455, 372)} size={[160, 400]}>
      <Sprite frame="image/door-right" />
    </Moving>
    <Picture name="openDoor" art="beyond" at={at(375, 372)} active={false} />
    <Node name="yanwang" active={false}>
      <Node name="sk_boss" at={at(384, 566)} size={[120, 300]} anchor={[0.5, 0]}>
        <Skeleton data="boss" animation="daiji" />
      </Node>
    </Node>
    <Node name="coffin" active={false}>
      <Shadow name="shadow" width={110} at={at(276, 570)} />
      <Moving name="thing_6" clips={clips.box} plays="breathe" at={at(276, 570)} anchor={[0.5, 0]}>
        <Picture name="box" art="box" at={[0, 108]} />
        <Picture name="lid" art="lid" anchor={[0.5, 0]} />
      </Moving>
    </Node>
    <Node name="face" active={false}>
      <Node name="sk_oldWoman" at={at(482, 574)} size={[80, 206]} anchor={[0.5, 0]}>
        <Skeleton data="oldWoman" animation="daiji" />
      </Node>
    </Node>
    <Picture name="knockDoorEffect" art="knock" at={at(470, 268)} active={false} />
  </>
);

const Paintings = () => (
  <>
    <Node name="cowRoot" at={at(106, 208)}>
      <Picture name="resting" art="cow" />
      <Moving name="thing_8" clips={clips.painting} plays="nod" size={[150, 160]} active={false}>
        <Sprite frame="image/cow-on-duty" />
      </Moving>
    </Node>
    <Node name="horseRoot" at={at(646, 208)}>
      <Picture name="resting" art="horse" />
      <Moving name="thing_9" clips={clips.painting} plays="nod" size={[150, 160]} active={false}>
        <Sprite frame="image/horse-on-duty" />
      </Moving>
    </Node>
  </>
);

const LuckySign = () => (
  <>
    <Picture name="paper" art="paper" at={at(646, 356)} />
    <Picture name="writing" art="writing" at={at(646, 356)} active={false} />
    <Picture name="fuNode" art="lucky-sign" at={at(646, 356)} size={[124, 124]}>
      <Animation clips={clips.charm} plays="flap" />
    </Picture>
  </>
);

const Well = () => (
  <>
    <Shadow name="shadow" width={210} at={at(622, 846)} />
    <Moving name="thing_10" clips={clips.well} at={at(622, 854)} anchor={[0.5, 0]} scale={0.92}>
      <Picture name="back" art="well-back" at={[0, 115]} />
      <Node name="hole" at={[0, 120]} size={[150, 100]}>
        <Mask />
        <Prop name="frog" art="frog" at={[0, -96]} size={78} />
      </Node>
      <Picture name="front" art="well-front" at={[0, 45]} />
    </Moving>
  </>
);

const Sister = () => (
  <>
    <Node name="sk_child" at={at(140, 876)} size={[80, 176]} anchor={[0.5, 0]}>
      <Skeleton data="child" animation="daiji" />
    </Node>
    <Moving name="thing_7" clips={clips.umbrella} at={at(112, 716)}>
      {[-44, -14, 18, 48].map((x, index) => (
        <Prop name={`${index + 1}`} art="droplet" at={[x, 0]} size={30} opacity={0} />
      ))}
    </Moving>
  </>
);

const Peephole = () => (
  <CloseUp name="catEye" hint="点一下，离开猫眼">
    <Node name="lens" size={[560, 560]}>
      <Mask type="ellipse" />
      <Picture name="outside" art="outside" />
      <Moving name="catAnim" clips={clips.catOutside} active={false}>
        <Prop name="walking" art="black-cat" size={170} />
        <Picture name="looking" art="cat-face" at={[0, -30]} />
      </Moving>
      <Picture name="catEyeBaby" art="baby" at={[0, -1200]} active={false}>
        <Node name="circle" size={[380, 420]} active={false}>
          <Sprite frame="pen:red:160" />
        </Node>
      </Picture>
    </Node>
    <Picture name="rim" art="rim" />
    <Title name="eyeWords" text="" letters={46} at={[0, -372]} />
  </CloseUp>
);

export default (
  <Node name="level_fault_qgdds" size={[750, 1334]}>
    <Level />
    <ScenePicture frame="image/room">
      <Door />
      <Picture name="maskLight" art="light" active={false} />
      <Paintings />
      <LuckySign />
      <Node name="lease" at={at(106, 342)} size={[112, 92]} />
      <Node name="plaque" at={at(375, 78)} size={[238, 88]} />
      <Node name="package" at={at(456, 818)} size={[116, 92]} />
      <Node name="doormat" at={at(375, 622)} size={[210, 58]} />
      <Node name="shoeCabinet" at={at(106, 566)} size={[160, 110]} />
      <Moving name="thing_4" clips={clips.doll} plays="watch" at={at(104, 506)} anchor={[0.5, 0]} scale={0.86}>
        <Picture name="body" art="doll-body" at={[0, 42]} />
        <Picture name="head" art="doll-head" at={[0, 90]} />
      </Moving>
      <Shadow name="wreathShadow" width={150} at={at(650, 636)} />
      <Moving name="thing_5" clips={clips.wreath} at={at(650, 642)} anchor={[0.5, 0]} size={[164, 216]}>
        <Sprite frame="image/wreath" />
      </Moving>
      <Sister />
      <Moving name="thing_11" clips={clips.cat} plays="tremble" at={at(456, 780)} anchor={[0.5, 0]}>
        <Picture name="afraid" art="cat-afraid" at={[0, 66]} />
        <Picture name="calm" art="cat-calm" at={[0, 66]} active={false} />
      </Moving>
      <Well />
      <Node name="sk_youth" at={at(300, 888)} size={[90, 244]} anchor={[0.5, 0]}>
        <Skeleton data="youth" animation="daiji" />
      </Node>

      <Spots>
        <Spot id={2} at={at(384, 410)} size={[120, 280]} />
        <Spot id={3} at={at(646, 356)} size={[126, 126]} />
        <Spot id={4} at={at(104, 446)} size={[116, 136]} />
        <Spot id={5} at={at(650, 530)} size={[170, 210]} />
        <Spot id={6} at={at(276, 466)} size={[104, 220]} />
        <Spot id={7} at={at(122, 744)} size={[190, 270]} />
        <Spot id={8} at={at(106, 208)} size={[160, 166]} />
        <Spot id={9} at={at(646, 208)} size={[160, 166]} />
        <Spot id={10} at={at(622, 750)} size={[204, 216]} />
        <Spot id={11} at={at(456, 718)} size={[150, 140]} />
        <Spot id={12} at={at(486, 474)} size={[92, 210]} />
      </Spots>
      <Node name="toOpen">
        <Answer at={at(475, 392)} size={[84, 84]} />
        <Answer at={at(646, 356)} size={[126, 126]} to={at(646, 230)} />
      </Node>
      <Node name="talkNode">
        <TalkBubble name="youth" at={at(330, 664)} />
        <TalkBubble name="child" at={at(140, 606)} size={[300, 110]} />
        <TalkBubble name="girl" at={at(130, 412)} />
        <TalkBubble name="ghost" at={at(290, 372)} />
        <TalkBubble name="boss" at={at(430, 302)} size={[250, 130]} tail="right" />
        <TalkBubble name="oldWoman" at={at(470, 392)} tail="right" />
        <TalkBubble name="man" at={at(150, 190)} />
        <TalkBubble name="boy" at={at(604, 190)} tail="right" />
      </Node>
    </ScenePicture>
    <ClueList clues={[oddThings]} />
    <Peephole />
  </Node>
);

/** What is there once the door is open, and the spots of that. */
const beyondDoor = ['openDoor', 'yanwang', 'coffin', 'face', 'maskLight', 'writing'];
const foundBeyond = ['2', '3', '6', '8', '9', '12'];

const openDoor = (scene: Node, isOpen: boolean) => {
  for (const name of beyondDoor) scene.find(name)!.active = isOpen;
  for (const name of ['cowRoot', 'horseRoot']) scene.find(name)!.children[1]!.active = isOpen;
  for (const spot of scene.find('clickParentRoot')!.children) spot.active = foundBeyond.includes(spot.name) === isOpen;
};

export const answers = [
  (scene: Node) => openDoor(scene, false),
  (scene: Node) => {
    openDoor(scene, true);
    for (const name of ['toOpen', 'fuNode']) scene.find(name)!.active = false;
  },
];
