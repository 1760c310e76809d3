import type { PropName } from '#art';
import { Animation, type AnimationClip, Node, Skeleton, Sprite } from '#engine';
import {
  ClueList,
  FoundPopUp,
  inScene,
  Moving,
  NodeDragComNew,
  type PartProps,
  Picture,
  Prop,
  ScenePicture,
  Shadow,
  type Size,
  TalkBubble,
  TopLayer,
  ToucheRotate,
  UnderBanner,
  VoiceOver,
} from '#kit';
import * as clips from '../clips.ts';
import { bigShots } from '../lines.ts';
import { Plorq_Level47 as Level } from './level_brain_ycdl.ts';

/** Places are read off the drawing of the office. */
const at = inScene();

interface GiftProps extends PartProps {
  frame: `image/${string}` | `prop:${PropName}`;
  size: Size;
  clips?: Record<string, AnimationClip>;
  /** What is told when somebody picks it up. */
  tells?: string[];
}

/** Belongs to somebody here. */
const Gift = ({ frame, clips, tells = [], ...node }: GiftProps) => (
  <Node {...node}>
    <Sprite frame={frame} />
    {clips && <Animation clips={clips} />}
    <NodeDragComNew dragParent="drag_layer" dragStartEvents={tells} dragEndEvents="dragPropEnd" isNotThrough />
  </Node>
);

const Wall = () => (
  <>
    <Node name="window" at={at(226, 130)} size={[396, 234]} />
    <Node name="loupan" at={at(220, 92)} size={[104, 60]}>
      <Picture name="forSale" art="for-sale" />
      <Picture name="parking" art="parking" active={false} />
    </Node>
    <Node name="clock" at={at(536, 108)} size={[150, 150]}>
      <Picture name="face" art="clock" at={[0, -21]} />
      <Picture name="hourHand" art="hand" anchor={[0.5, 0]} angle={-112} />
      <Picture name="hub" art="hub" />
      <ToucheRotate
        rotateNode="hourHand"
        centerNode="clock"
        minAngle={190}
        maxAngle={230}
        isHeld
        callBackEvents="hourHandRotateEnd"
      />
    </Node>
    <Node name="closingTime" at={at(536, 206)} size={[124, 44]} />
  </>
);

interface ClerkProps {
  name: string;
  /** The name of the area that is touched. */
  rect: string;
  x: number;
}

const Clerk = ({ name, rect, x }: ClerkProps) => (
  <Node name={`${name}Root`} at={at(x, 526)}>
    <Node name={`sk_${name}`} size={[110, 250]} anchor={[0.5, 0]}>
      <Skeleton data={name} animation="daiji" />
    </Node>
    <Node name={rect} at={[0, 170]} size={[130, 150]} />
  </Node>
);

const Desk = ({ x, colour }: { x: number; colour: string }) => (
  <Node name={`desk_${colour}`} at={at(x, 534)}>
    <Shadow name="shadow" width={240} />
    <Picture name="table" art={`desk-${colour}`} anchor={[0.5, 0]} />
    <Picture name="laptop" art="laptop" at={[-52, 134]} />
  </Node>
);

const BackRow = () => (
  <Node name="backRow">
    <Picture name="budeng" art="ring-light" at={at(252, 528)} anchor={[0.5, 0]} />
    <Prop name="chairNode3" art="office-chair" size={[100, 156]} at={at(660, 448)} />
    <Clerk name="boy1" rect="boyRect1" x={124} />
    <Clerk name="girl" rect="grilRect" x={376} />
    <Clerk name="boy2" rect="boyRect2" x={630} />
    <Desk x={120} colour="green" />
    <Desk x={376} colour="pink" />
    <Desk x={630} colour="blue" />
    <Node name="boy2Place" at={at(640, 620)} />
    <Node name="plant" at={at(502, 386)} size={[64, 76]} />
  </Node>
);

const BOSS_FLOOR = 768;
const [left] = at(306, BOSS_FLOOR);
const [right] = at(490, BOSS_FLOOR);

const Boss = () => (
  <Moving name="bossAnim" clips={clips.patrol(left, right)} plays="laoBanAnim" at={at(306, BOSS_FLOOR)}>
    <Node name="sk_boss" size={[120, 230]} anchor={[0.5, 0]}>
      <Skeleton data="boss" animation="daiji" />
    </Node>
    <Node name="bossRect" at={[0, 150]} size={[130, 190]} />
  </Moving>
);

const Intern = () => (
  <Node name="frontRow">
    <Moving name="bianShenAnim" clips={clips.transformation(at(0, 798)[1], at(0, 694)[1])} at={at(110, 798)}>
      <Node name="sk_shixisheng" size={[110, 236]} anchor={[0.5, 0]}>
        <Skeleton data="shixisheng" animation="daiji" />
      </Node>
      <Node name="shixishengRect" at={[0, 160]} size={[120, 150]} />
      <Node name="ptcRoot" at={[0, 130]} active={false}>
        <Animation clips={clips.flashes} plays="flash" />
        {clips.changes.map((_, index) => (
          <Prop name={`flash_${index}`} art={index % 2 ? 'glowing-star' : 'sparkles'} size={190} />
        ))}
      </Node>
    </Moving>
    <Node name="desk" at={at(112, 806)}>
      <Shadow name="shadow" width={240} />
      <Picture name="table" art="desk-wood" anchor={[0.5, 0]} />
      <Picture name="paperwork" art="paperwork" at={[0, 108]} anchor={[0.5, 0]} />
    </Node>
  </Node>
);

const Fly = () => (
  <>
    <Node name="cangyinClickRoot">
      <Node name="papers" at={at(50, 600)} />
      <Node name="air" at={at(226, 566)} />
      <Node name="desk" at={at(64, 500)} />
      <Node name="head" at={at(112, 556)} />
    </Node>
    <Node name="cangyin" at={at(50, 600)} size={[100, 106]} anchor={[0.5, 0.1]}>
      <Skeleton data="fly" animation="daiji" />
    </Node>
  </>
);

const Floor = () => (
  <>
    <Node name="ayiRoot" at={[775, at(0, 800)[1]]}>
      <Node name="sk_ayi" size={[120, 236]} anchor={[0.5, 0]}>
        <Skeleton data="ayi" animation="saodi" />
      </Node>
      <Node name="ayiRect" at={[0, 130]} size={[120, 190]} />
    </Node>
    <Node name="ayiPlace" at={at(598, 800)} />
    <Picture name="trashCan2" art="fallen-bin" at={at(648, 806)} active={false} />
    <Node name="trashCan1" at={at(680, 806)} size={[110, 130]} anchor={[0.5, 0]}>
      <Shadow name="shadow" width={110} at={[0, 4]} />
      <Moving name="standing" clips={clips.tottering} plays="totter" anchor={[0.5, 0]}>
        <Picture name="bin" art="bin" anchor={[0.5, 0]} />
      </Moving>
    </Node>
    <Node name="shiwu" at={at(375, 914)} size={[290, 90]} anchor={[0.5, 0]}>
      <Shadow name="shadow" width={320} />
      <Picture name="table" art="lost-and-found" anchor={[0.5, 0]} />
    </Node>
    <Node name="crate" at={at(92, 914)}>
      <Shadow name="shadow" width={140} />
      <Picture name="box" art="crate" anchor={[0.5, 0]} />
    </Node>
  </>
);

const Gifts = () => (
  <Node name="gifts">
    <Gift name="flySwatter" frame="image/swatter" size={[70, 150]} clips={clips.swat} at={at(684, 130)} />
    <Gift name="stopwatch" frame="prop:stopwatch" size={[78, 78]} at={at(694, 388)} />
    <Gift name="emgDoc" frame="image/urgent" size={[100, 88]} at={at(182, 626)} tells={['dargEmgDocStart']} />
    <Gift name="phone" frame="prop:mobile-phone" size={[62, 104]} at={at(282, 786)} />
    <Gift name="contract" frame="image/contract" size={[76, 94]} at={at(370, 790)} />
    <Gift name="carKey" frame="image/car-key" size={[92, 80]} at={at(466, 800)} />
    <Gift name="watermelon" frame="image/melon" size={[112, 110]} at={at(92, 816)} />
  </Node>
);

export default (
  <Node name="level_brain_ycdl" size={[750, 1334]}>
    <Level />
    <ScenePicture frame="image/room" glass={<VoiceOver />}>
      <Wall />
      <BackRow />
      <Boss />
      <Intern />
      <Floor />
      <Gifts />
      <Fly />
      <Node name="talkNode">
        <TalkBubble name="boss" size={[400, 120]} />
        <TalkBubble name="ayi" size={[400, 130]} tail="right" />
        <TalkBubble name="shixisheng" size={[400, 130]} />
        <TalkBubble name="boy1" size={[400, 130]} />
        <TalkBubble name="boy2" size={[400, 130]} tail="right" />
        <TalkBubble name="girl" size={[400, 130]} />
      </Node>
    </ScenePicture>
    <ClueList clues={[bigShots]} large="image/big" />
    <UnderBanner>
      <Moving name="phoneUi" clips={clips.onAir} plays="open" at={[0, 70]} active={false}>
        <Picture name="screen" art="live" />
      </Moving>
    </UnderBanner>
    <TopLayer>
      <FoundPopUp />
    </TopLayer>
  </Node>
);
