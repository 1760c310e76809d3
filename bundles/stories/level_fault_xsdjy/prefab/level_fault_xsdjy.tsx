import { Node, Skeleton, Sprite } from '#engine';
import {
  BlackLayer,
  Caught,
  Choice,
  CloseUp,
  ClueList,
  inScene,
  Light,
  Lit,
  Moving,
  Paper,
  Picture,
  Prop,
  Scene,
  ScenePicture,
  Scenes,
  Shade,
  Smoke,
  Spot,
  Spots,
  sceneWith,
  TalkBubble,
  VoiceOver,
} from '#kit';
import * as clips from '../clips.ts';
import { inCorridor, inRoom } from '../lines.ts';
import { Plorq_Level78 as Level } from './level_fault_xsdjy.ts';

const at = inScene();

const Pan = () => <Picture name="pan" art="photo-pan" at={[-74, -24]} />;
const Zhang = ({ opacity }: { opacity?: number }) => (
  <Picture name="zhang" art="photo-zhang" at={[78, -24]} opacity={opacity} />
);

/** On a desk, years later. There is room for another one in it. */
const Memory = () => (
  <Scene name="memory" frame="image/desk" opens>
    <Shade light="lamp" source={at(375, 360)} />
    <Lit>
      <Picture name="photo" art="photo" at={at(375, 380)} angle={4} scale={0.9}>
        <Zhang />
      </Picture>
    </Lit>
  </Scene>
);

const Campus = () => (
  <Scene name="campus" frame="image/campus">
    <Node name="sk_youth" at={at(236, 720)} size={[130, 370]} anchor={[0.5, 0]}>
      <Skeleton data="youth" animation="daiji" />
    </Node>
    <Node name="inFront" opacity={0} active={false}>
      <Node name="sk_boy" at={at(514, 720)} size={[130, 360]} anchor={[0.5, 0]}>
        <Skeleton data="boy" animation="daiji" />
      </Node>
    </Node>
    <Node name="camera" at={[0, -1000]}>
      <Node name="inHand" at={at(375, 700)} scale={0.54}>
        <Picture name="shot" art="photo">
          <Pan />
          <Zhang opacity={0} />
          <Node name="paizhao" at={[0, -310]} size={[260, 150]} />
        </Picture>
      </Node>
    </Node>
    <Node name="white" size={[750, 1210]} active={false}>
      <Sprite frame="plain:white" type="sliced" />
    </Node>
    <Node name="talkNode">
      <TalkBubble name="youth" at={at(300, 330)} />
    </Node>
  </Scene>
);

const Court = () => (
  <Scene name="court" frame="image/court">
    <Shade light="sunset" />
    <Lit>
      <Node name="sk_boy" at={at(180, 800)} size={[130, 360]} anchor={[0.5, 0]}>
        <Skeleton data="boy" animation="daiji" />
      </Node>
      <Node name="sk_youth" at={at(590, 700)} size={[130, 370]} anchor={[0.5, 0]} scale={[-1, 1]}>
        <Skeleton data="youth" animation="daiji" />
      </Node>
      <Node name="inAir" at={at(375, 430)}>
        <Moving name="yumaoqiu" clips={{ yumaoqiu: clips.yumaoqiu }} active={false}>
          <Picture name="ball" art="shuttlecock" at={[0, 0]} scale={0.7} />
        </Moving>
      </Node>
    </Lit>
    <Node name="talkNode">
      <TalkBubble name="boy" at={at(230, 400)} />
      <TalkBubble name="youth" at={at(560, 290)} tail="right" />
    </Node>
  </Scene>
);

const Corridor = () => (
  <Scene name="corridor" frame="image/corridor">
    <Node name="farEnd" at={at(375, 370)} size={[90, 120]} />
    <Shade light="ward" later={['phone']} />
    <Picture name="men_open" art="light-behind" at={at(375, 390)} active={false} />
    <Lit clues>
      <Moving name="bulb" clips={{ flicker: clips.flicker }} plays="flicker" at={at(375, 66)}>
        <Prop name="glass" art="bare-bulb" size={170} />
      </Moving>
      <Picture name="thing_2" art="rules-small" at={at(112, 300)} />
      <Picture name="thing_4" art="roster-small" at={at(636, 310)} />
      <Picture name="thing_5" art="chart-small" at={at(572, 752)} angle={-12} />
      <Picture name="ball1" art="shuttlecock" at={at(262, 640)} scale={0.8} angle={50} />
      <Picture name="ball2" art="shuttlecock" at={at(318, 676)} scale={0.9} angle={-100} />
      <Picture name="ball3" art="shuttlecock" at={at(250, 700)} angle={130} />
      <Smoke name="gas" at={at(128, 800)} width={90} colors={['#8fa84a', '#b4c86a', '#d6e29a']} />
    </Lit>
    <Node name="atFeet" at={at(450, 760)}>
      <Moving name="scene_yumaoqiu_2" clips={{ yumaoqiu01: clips.yumaoqiu01 }} active={false}>
        <Picture name="ball" art="shuttlecock" scale={1.3} angle={100} />
      </Moving>
    </Node>
    <Node name="ahead" at={at(375, 540)}>
      <Moving name="ui_show_jt" clips={{ beckon: clips.beckon }} plays="beckon" active={false}>
        <Prop name="arrow" art="up-arrow" size={110} />
      </Moving>
    </Node>
    <Spots>
      <Spot id={1} at={at(128, 780)} size={[160, 150]} />
      <Spot id={2} at={at(112, 300)} size={[150, 170]} />
      <Spot id={3} at={at(280, 668)} size={[150, 130]} />
      <Spot id={4} at={at(636, 310)} size={[140, 160]} />
      <Spot id={5} at={at(572, 752)} size={[150, 180]} />
      <Spot id={6} at={at(375, 90)} size={[110, 140]} />
    </Spots>
    <Node name="talkNode">
      <TalkBubble name="youth" at={at(520, 880)} tail="right" />
    </Node>
  </Scene>
);

const Room = () => (
  <Scene name="room" frame="image/room">
    <Node name="bed" at={at(384, 590)} size={[280, 130]} />
    <Shade light="phone" shadows={['scene_yingzi_3']}>
      <Light shape="pool" at={at(400, 330)} size={[640, 700]} colour="#4a6268" />
    </Shade>
    <Node name="unseen" opacity={0}>
      <Node name="scene_yingzi_3" at={at(420, 690)} size={[130, 370]} anchor={[0.5, 0]} active={false}>
        <Skeleton data="youth" animation="daqiu" />
      </Node>
    </Node>
    <Moving name="thing_11" clips={{ flicker: clips.flicker }} plays="flicker" at={at(128, 430)}>
      <Picture name="beam" art="beam" />
    </Moving>
    <Lit clues>
      <Picture name="thing_10" art="exit-sign" at={at(622, 226)} />
      <Picture name="thing_8" art="writing" at={at(372, 120)} />
      <Prop name="thing_7" art="glasses" at={at(250, 800)} size={110} angle={-12} />
    </Lit>
    <Spots>
      <Spot id={7} at={at(250, 800)} size={[140, 110]} />
      <Spot id={8} at={at(372, 120)} size={[270, 160]} />
      <Spot id={9} at={at(420, 350)} size={[180, 230]} />
      <Spot id={10} at={at(622, 226)} size={[200, 100]} />
      <Spot id={11} at={at(128, 430)} size={[190, 260]} />
    </Spots>
    <Node name="talkNode">
      <TalkBubble name="louxia" at={at(650, 545)} tail="right" />
    </Node>
  </Scene>
);

const Classroom = () => (
  <Scene name="classroom" frame="image/classroom">
    <Node name="blackboard" at={at(330, 190)} size={[560, 290]} />
    <Shade light="morning" />
    <Lit name="atSchool">
      <Node name="sk_woman" at={at(210, 740)} size={[140, 390]} anchor={[0.5, 0]}>
        <Skeleton data="woman" animation="daiji" />
      </Node>
      <Node name="sk_boy" at={at(480, 790)} size={[130, 360]} anchor={[0.5, 0]} active={false}>
        <Skeleton data="boy" animation="daiji" />
      </Node>
      <Node name="sk_youth" at={at(480, 790)} size={[130, 370]} anchor={[0.5, 0]} active={false}>
        <Skeleton data="youth" animation="daiji" />
      </Node>
      <Node name="sceneEndPhone" at={at(650, 505)} size={[110, 110]}>
        <Moving name="ringing" clips={{ beckon: clips.beckon }}>
          <Prop name="small" art="mobile-phone" size={84} angle={-70} />
        </Moving>
      </Node>
    </Lit>
    <Node name="talkNode">
      <TalkBubble name="woman" at={at(260, 320)} />
      <TalkBubble name="boy" at={at(480, 400)} tail="right" />
      <TalkBubble name="youth" at={at(480, 390)} tail="right" />
    </Node>
  </Scene>
);

export default (
  <Node name="level_fault_xsdjy" size={[750, 1334]}>
    <Level onScreen="shot/zhang" light="corridor/light" zhang="atSchool/sk_boy" pan="atSchool/sk_youth" />
    <ScenePicture
      glass={
        <>
          <VoiceOver face="boy" />
          <Caught by={['youth']} />
        </>
      }
    >
      <Scenes>
        <Memory />
        <Campus />
        <Court />
        <Corridor />
        <Room />
        <Classroom />
      </Scenes>
    </ScenePicture>
    <ClueList clues={[inCorridor, inRoom]} />
    <Choice name="btnNode" question="出口在楼下，光在楼上……" answers={{ btn_xiaLou: '下楼', btn_shangLou: '上楼' }} />
    <CloseUp name="ui_show_2" hint="点一下，看完了" page="house-rules" />
    <CloseUp name="ui_show_4" page="roster" hint="有个名字很眼熟，点点看">
      <Node name="bowen" at={[0, -86]} size={[420, 100]} />
    </CloseUp>
    <CloseUp name="ui_show_5" hint="点一下，看完了" page="star-chart" />
    <CloseUp name="sceneEndRole" hint="">
      <Picture name="photo" art="photo" at={[0, 60]}>
        <Pan />
        <Zhang />
      </Picture>
    </CloseUp>
    <Paper name="CGNode" size={[640, 170]} at={[0, -270]} />
    <BlackLayer />
  </Node>
);

const corridor = sceneWith('corridor', inCorridor);

export const answers = {
  2: corridor,
  4: (picture: Node) => {
    sceneWith('room', inRoom, { shows: ['scene_yingzi_3'] })(picture);
    picture.find('room/unseen')!.opacity = 120;
    picture.find('room/unseen/scene_yingzi_3')!.scale = 1.2;
  },
};
