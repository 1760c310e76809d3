import { Mask, Node, Skeleton, Sprite } from '#engine';
import {
  BlackLayer,
  Doubts,
  inScene,
  Moving,
  type PartProps,
  PeopleTray,
  Picture,
  Place,
  PlotScenes,
  PlotStage,
  plotScene,
  SceneCover,
  ShowingHand,
  Spot,
  TalkBubble,
} from '#kit';
import * as clips from '../clips.ts';
import { Plorq_Level65 as Level } from './level_fault_dqq.ts';

/** Places are read off the drawings. */
const at = inScene();

const Park = () => (
  <PlotStage scene={1} frame="image/park">
    <Moving name="swing" clips={clips.onRopes} plays="sway" at={at(306, 240)}>
      <Picture name="seat" art="seat" anchor={[0.5, 1]} />
    </Moving>
    <Place name="girl" shadow="shadow/girl_1" data="girl" does="qiuqian" at={at(306, 692)} />
    <Place name="boy" shadow="shadow/boy_1" data="boy" does="laxian" speaks="boy_1" at={at(644, 806)} />
    <Doubts>
      <Spot id={0} at={at(380, 234)} size={[170, 130]}>
        <Node name="also" at={[140, -186]} size={[90, 370]} />
      </Spot>
      <Spot id={1} at={at(160, 800)} size={[260, 120]} />
    </Doubts>
    <Node name="talkNode">
      <TalkBubble name="boy_1" at={at(600, 470)} tail="right" />
    </Node>
  </PlotStage>
);

const Evening = () => (
  <PlotStage scene={2} frame="image/evening">
    <Place name="girl" shadow="shadow/girl_2" data="girl" does="kandianshi" at={at(590, 720)} />
    <Place name="boy" shadow="shadow/boy_2" data="boy" does="kandianshi" speaks="boy_2" at={at(440, 722)} />
    <Node name="film" at={at(134, 463)} size={[270, 190]} />
    <Node name="popcorn" at={at(560, 805)} size={[90, 110]} />
    <Doubts>
      <Spot id={0} at={at(190, 816)} size={[230, 170]} />
      <Spot id={1} at={at(300, 636)} size={[110, 220]} />
      <Spot id={2} at={at(586, 280)} size={[210, 220]} />
    </Doubts>
    <Node name="talkNode">
      <TalkBubble name="boy_2" at={at(400, 330)} tail="right" />
    </Node>
  </PlotStage>
);

const Boathouse = () => (
  <PlotStage scene={3} frame="image/boathouse">
    <Place name="boy" shadow="shadow/boy_3" data="boy" does="dadianhua" speaks="boy_3" at={at(430, 744)} />
    <Node name="lifebuoy" at={at(95, 238)} size={[120, 120]} />
    <Doubts>
      <Spot id={0} at={at(150, 750)} size={[170, 150]} />
      <Spot id={1} at={at(594, 674)} size={[150, 180]} />
      <Spot id={2} at={at(604, 280)} size={[220, 240]} />
    </Doubts>
    <Node name="talkNode">
      <TalkBubble name="boy_3" at={at(410, 420)} tail="right" />
    </Node>
  </PlotStage>
);

interface InWaterProps extends PartProps {
  name: string;
  data: string;
  does: string;
}

/** To the waist; the place is where the water begins. */
const InWater = ({ name, data, does, children, ...node }: InWaterProps) => (
  <Node {...node} name={`in_water_${name}`}>
    <Node name="above" size={[300, 280]} anchor={[0.5, 0]}>
      <Mask />
      <Node name={`sk_${name}`} at={[0, -130]} size={[150, 340]} anchor={[0.5, 0]}>
        <Skeleton data={data} animation={does} />
        {children}
      </Node>
    </Node>
    <Picture name="ripples" art="ripples" />
  </Node>
);

const Lake = () => (
  <PlotStage scene={4} frame="image/lake">
    <Moving name="chuan0" clips={clips.onWater} plays="bob" at={at(186, 596)} size={[330, 130]}>
      <Node name="afloat">
        <Node name="passenger" at={[0, -40]} anchor={[0.5, 0]}>
          <Sprite frame="shadow/girl_4" />
        </Node>
        <Picture name="boat" art="chuan0" />
      </Node>
    </Moving>
    <Node name="chuan1" at={at(186, 596)} active={false}>
      <Picture name="boat" art="chuan1" />
      <InWater name="girl_4" data="girl" does="zhanshui" at={[-40, -40]}>
        <Node name="goggles">
          <Picture name="pair" art="goggles" size={[88, 38]} at={[0, 62]} />
        </Node>
      </InWater>
    </Node>
    <Node name="wader" at={at(146, 530)} size={[140, 170]} />
    <Place name="boy" shadow="shadow/boy_4" data="boy" does="yingxiong" speaks="boy_4" at={at(622, 612)}>
      <Picture name="swimRing" art="duck" at={[0, 150]} />
      <Picture name="cork" art="cork" at={[-125, 180]} anchor={[0.5, 1]} />
    </Place>
    <Node name="overboard" active={false}>
      <InWater name="boy_5" data="boy" does="luoshui" at={at(330, 720)} />
    </Node>
    <Doubts>
      <Spot id={0} at={at(497, 500)} size={[100, 160]} />
      <Spot id={1} at={at(146, 444)} size={[130, 130]} />
      <Spot id={2} at={at(622, 466)} size={[150, 100]} />
      <Spot id={3} at={at(346, 460)} size={[140, 130]} />
      <Spot id={4} at={at(612, 800)} size={[160, 170]} />
      <Spot id={5} at={at(118, 824)} size={[210, 190]} />
    </Doubts>
    <Node name="rescue" at={at(375, 500)} active={false}>
      <Picture name="photo" art="photo" />
      <Node name="sk_girl_5" at={[0, -150]} size={[150, 340]} anchor={[0.5, 0]}>
        <Skeleton data="girl" animation="baoren" />
      </Node>
      <Picture name="shallows" art="shallows" at={[0, -130]} />
      <Node name="saved" at={[0, -44]} size={[150, 340]} anchor={[0.5, 0]}>
        <Skeleton data="boy" animation="beibao" />
      </Node>
    </Node>
    <Node name="talkNode">
      <TalkBubble name="boy_4" at={at(590, 330)} tail="right" />
      <TalkBubble name="boy_5" at={at(310, 520)} tail="right" />
      <TalkBubble name="girl_5" at={at(420, 300)} />
    </Node>
    <SceneCover name="flash" frame="plain:white" active={false} />
  </PlotStage>
);

export default (
  <Node name="level_fault_dqq" size={[750, 1334]}>
    <Level hero="sk_boy_4" />
    <PlotScenes>
      <Park />
      <Evening />
      <Boathouse />
      <Lake />
    </PlotScenes>
    <PeopleTray
      people={[
        { name: 'boy', title: '阿哲' },
        { name: 'girl', title: '小满' },
      ]}
    />
    <ShowingHand />
    <BlackLayer />
  </Node>
);

const sunk = (picture: Node) => {
  plotScene(4)(picture);
  picture.find('chuan0')!.active = false;
  picture.find('chuan1')!.active = true;
};
export const answers = { 1: plotScene(1), 2: plotScene(2), 3: plotScene(3), 4: sunk };
