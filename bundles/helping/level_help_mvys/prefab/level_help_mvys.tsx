import { Node, Skeleton, Sprite } from '#engine';
import {
  Area,
  Doorway,
  Draggable,
  Fire,
  HelpTray,
  inScene,
  MoodGain,
  Moving,
  Picture,
  Progress,
  Prop,
  SceneCover,
  ScenePicture,
  Shadow,
  ShowingHand,
  Smoke,
  Snow,
  TalkBubble,
  Text,
  TextButton,
  TopLayer,
} from '#kit';
import * as clips from '../clips.ts';
import { LockedOut as Level } from './level_help_mvys.ts';

const at = inScene();

const props = [
  { name: 'herb', frame: 'prop:herb', title: '草药' },
  { name: 'poultice', frame: 'image/poultice', title: '嚼碎的', comesLater: true },
  { name: 'mouth', frame: 'prop:mouth', title: '嘴巴' },
  { name: 'can', frame: 'image/can', title: '鱼罐头' },
  { name: 'opener', frame: 'image/can-opener', title: '开罐器' },
  { name: 'matches', frame: 'prop:matches', title: '火柴' },
  { name: 'fan', frame: 'prop:folding-hand-fan', title: '扇子' },
  { name: 'pepper', frame: 'prop:hot-pepper', title: '辣椒' },
];

const relatives: [x: number, y: number][] = [
  [-190, 40],
  [-120, -90],
  [30, -120],
  [170, -70],
  [190, 50],
  [-60, 110],
];

const House = () => (
  <>
    <Area name="roof" at={at(484, 184)} size={[530, 238]} />
    <Area name="roomRect" at={at(530, 450)} size={[440, 370]} />
    <Picture name="darkWindow" art="dark-window" at={at(666, 424)} size={[124, 140]} />
    <Picture name="litWindow" art="lit-window" at={at(666, 424)} size={[124, 140]} />
    <Doorway name="doorNode" at={at(496, 634)} beyond="light" scale={0.66}>
      <Node name="sk_father" at={[-24, 6]} size={[120, 170]} anchor={[0.5, 0]}>
        <Skeleton data="mouse" animation="zhan" />
      </Node>
      <Node name="sk_child" at={[40, 0]} size={[80, 110]} anchor={[0.5, 0]} scale={0.7}>
        <Skeleton data="mouse" animation="zhan" />
      </Node>
    </Doorway>
    <Moving name="roofSnow" clips={clips.roofSnow} at={at(480, 172)}>
      <Picture name="slab" art="roof-snow" />
    </Moving>
  </>
);

const Pile = () => (
  <Node name="wood" at={at(626, 756)} size={[220, 150]}>
    <Picture name="logs" art="wood-pile" />
    <Fire name="woodFire" at={[0, -20]} width={140} active={false} />
    <Node name="woodSmoke" at={[0, 70]} active={false}>
      <Smoke name="thick" width={150} amount={26} colors={['#c9756a', '#9a8f9c', '#d9b0a0']} />
    </Node>
  </Node>
);

const Girl = () => (
  <Node name="sk_girl" at={at(226, 850)} size={[150, 390]} anchor={[0.5, 0]}>
    <Skeleton data="girl" animation="kuqi" />
    <Node name="dressing" active={false}>
      <Picture name="herbs" art="poultice" size={[54, 50]} at={[0, 14]} />
    </Node>
    <Area name="girlRect" at={[0, 140]} size={[200, 280]} />
  </Node>
);

const TapBar = () => (
  <Node name="clickGame" at={at(196, 196)} size={[330, 190]} active={false}>
    <Sprite frame="slot:full" type="sliced" />
    <Text name="question" text="吸出来的毒，咽哪儿去？" letters={28} at={[0, 66]} size={[300, 40]} />
    <Progress name="clickGamePro" size={[280, 34]} colour="green" at={[0, 24]} />
    <TextButton name="clickGameBtn" text="吸！" size={[190, 76]} at={[0, -44]} click="suck" />
  </Node>
);

export default (
  <Node name="level_help_mvys" size={[750, 1334]}>
    <Level />
    <ScenePicture frame="image/yard">
      <House />
      <Node name="mouseHole" at={at(352, 660)} size={[60, 70]} />
      <Node name="besideCan" at={at(430, 850)} />
      <Pile />
      <Node name="snake" at={at(84, 846)} size={[130, 150]} anchor={[0.5, 0]}>
        <Shadow name="shadow" width={130} at={[0, 4]} />
        <Node name="sk_snake" size={[130, 150]} anchor={[0.5, 0]} scale={[-1, 1]}>
          <Skeleton data="snake" animation="daiji" />
        </Node>
      </Node>
      <Node name="snakeGoal" at={at(-220, 900)} />
      <Girl />
      <Picture name="guantou" art="can" at={at(364, 850)} size={[84, 84]} active={false}>
        <Picture name="openCan" art="open-can" size={[84, 84]} active={false} />
      </Picture>
      <Prop name="keyNode" art="key" at={at(470, 868)} size={84} active={false}>
        <Draggable />
      </Prop>
      <Node name="sk_mouse" size={[110, 104]} anchor={[0.5, 0]} active={false}>
        <Skeleton data="mouse" animation="zhan" />
      </Node>
      <Moving name="snakeRoot" clips={clips.crawlIn} at={at(226, 780)} active={false}>
        {relatives.map((place, i) => (
          <Node name={`snake_${i}`} at={place} size={[130, 150]} scale={[place[0] < 0 ? -0.8 : 0.8, 0.8]}>
            <Skeleton data="snake" animation="yidong01" />
          </Node>
        ))}
      </Moving>
      <Node name="fireEffect">
        {[at(440, 640), at(620, 600), at(400, 300), at(600, 260)].map((place, i) => (
          <Fire name={`fire_${i}`} at={place} width={210} active={false} />
        ))}
      </Node>
      <Moving name="shanziAnim" clips={clips.fan} active={false}>
        <Node name="tool">
          <Prop name="art" art="folding-hand-fan" size={150} />
        </Node>
      </Moving>
      <Snow name="snowfall" />
      <TapBar />
      <SceneCover name="poison" frame="plain:white" color="#5fae4a" opacity={0} active={false} />
      <MoodGain at={at(370, 740)} />
      <Node name="talkNode">
        <TalkBubble name="girl" at={at(290, 540)} />
        <TalkBubble name="door" at={at(496, 370)} />
        <TalkBubble name="mouse" at={at(430, 560)} />
      </Node>
    </ScenePicture>
    <HelpTray props={props} target={15} />
    <TopLayer>
      <ShowingHand />
    </TopLayer>
  </Node>
);
