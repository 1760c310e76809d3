import { Mask, Node, Skeleton } from '#engine';
import {
  Area,
  Curtains,
  Draggable,
  Gush,
  HelpTray,
  inScene,
  MoodGain,
  Moving,
  NodeDragComNew,
  Picture,
  Prop,
  ScenePicture,
  Shade,
  Shadow,
  ShowingHand,
  Smoke,
  TalkBubble,
  TimeLeft,
  Tool,
  TopLayer,
} from '#kit';
import * as clips from '../clips.ts';
import { OccupiedToilet as Level } from './level_help_mvscs.ts';

const at = inScene();

const props = [
  { name: 'slap', frame: 'prop:raised-hand', title: '巴掌' },
  { name: 'tape', frame: 'prop:adhesive-tape', title: '胶带' },
  { name: 'cork', frame: 'image/cork', title: '木塞' },
  { name: 'plunger', frame: 'prop:plunger', title: '皮搋子' },
  { name: 'toothbrush', frame: 'prop:toothbrush', title: '旧牙刷' },
  { name: 'dirtyBrush', frame: 'image/dirty-brush', title: '脏牙刷', comesLater: true },
  { name: 'tissue', frame: 'prop:roll-of-paper', title: '草纸' },
  { name: 'tea', frame: 'prop:teacup-without-handle', title: '通便茶' },
  { name: 'swatter', frame: 'prop:fly-swatter', title: '苍蝇拍' },
  { name: 'hammer', frame: 'prop:hammer', title: '锤子' },
  { name: 'curtain', frame: 'prop:shower-curtain', title: '浴帘' },
];

const Window = () => (
  <Node name="windowRect" at={at(375, 194)} size={[208, 168]}>
    <Node name="view" size={[208, 168]}>
      <Mask />
      <Node name="btNode" at={[-96, -230]} size={[200, 330]} anchor={[0.5, 0]}>
        <Skeleton data="cow" animation="daiji" />
      </Node>
    </Node>
    <Moving name="paperSk" clips={clips.window} active={false}>
      <Picture name="loose" art="news" />
      <Picture name="taped" art="taped" active={false} />
    </Moving>
  </Node>
);

const Toilets = () => (
  <>
    <Shadow name="underToilet0" width={130} at={at(128, 742)} />
    <Prop name="toilet_0" art="toilet" at={at(128, 650)} size={[140, 184]} />
    <Node name="toilet1Rect" at={at(398, 650)} size={[140, 184]}>
      <Shadow name="under" width={130} at={[0, -92]} />
      <Prop name="bowl" art="toilet" size={[140, 184]} />
    </Node>
    <Node name="toilet2Rect" at={at(650, 650)} size={[140, 184]}>
      <Shadow name="under" width={130} at={[0, -92]} />
      <Prop name="bowl" art="toilet" size={[140, 184]} />
      <Picture name="closed" art="closed" at={[0, 30]} angle={-6} />
    </Node>
    <Gush name="pengFenSk" at={at(398, 676)} active={false} />
  </>
);

const Pig = () => (
  <Moving name="pigFlight" clips={clips.balloon} at={at(398, 748)}>
    <Node name="sk_pig" size={[130, 250]} anchor={[0.5, 0]}>
      <Skeleton data="pig" animation="zuo" />
      <Node name="mouth">
        <Smoke
          name="pigFangPiEffect"
          at={[0, 22]}
          width={56}
          colors={['#a9c04a', '#c9d978', '#dfe8a0']}
          active={false}
        />
        <Picture name="corkInPig" art="cork" at={[0, 20]} size={[34, 40]} active={false} />
      </Node>
    </Node>
  </Moving>
);

const Girl = () => (
  <Node name="girlRoot" at={at(258, 712)} size={[130, 330]}>
    <NodeDragComNew dragParent="drag_layer" dragStartEvents="lift" dragEndEvents="dragPropEnd" isNotThrough />
    <Node name="sk_girl" at={[0, -168]} size={[130, 350]} anchor={[0.5, 0]}>
      <Skeleton data="girl" animation="zhanli01" />
    </Node>
  </Node>
);

const SeatedGirl = () => (
  <Node name="layer1" active={false}>
    <Node name="sk_girl" at={at(398, 760)} size={[130, 350]} anchor={[0.5, 0]}>
      <Skeleton data="girl" animation="zuo01" />
    </Node>
    <Node name="girlRect1" at={at(398, 600)} size={[150, 320]} />
  </Node>
);

export default (
  <Node name="level_help_mvscs" size={[750, 1334]}>
    <Level />
    <ScenePicture frame="image/lavatory">
      <Shade light="morning" source={at(375, 196)} shadows={['sk_repairer']} />
      <Window />
      <Node name="outside" at={at(375, 194)} size={[208, 168]} />
      <Area name="floor" at={at(375, 830)} size={[750, 180]} />
      <Node name="stains" at={at(470, 830)} size={[360, 90]}>
        <Picture name="stain_0" art="stain" at={[-110, 20]} />
        <Picture name="stain_1" art="stain" at={[40, -24]} angle={14} />
        <Picture name="stain_2" art="stain" at={[150, 26]} size={[100, 46]} />
      </Node>
      <Toilets />
      <Node name="toilet0" at={at(84, 690)} size={[150, 240]} />
      <Node name="sk_repairer" at={at(66, 776)} size={[130, 330]} anchor={[0.5, 0]}>
        <Skeleton data="repairer" animation="banshou01" />
      </Node>
      <Pig />
      <Node name="pigInAir" at={at(610, 470)} />
      <SeatedGirl />
      <Curtains name="yulianNode" at={at(398, 344)} size={[256, 410]} colour="blue" open={1} active={false} />
      <Node name="sk_cockroach" at={at(450, 856)} size={[92, 80]} anchor={[0.5, 0]}>
        <Skeleton data="cockroach" animation="yidong" />
        <Node name="prey" />
        <Node name="cockroachRun" at={[110, 40]} size={[330, 110]} />
      </Node>
      <Moving name="paperDownAnim" at={at(398, 800)} clips={clips.falling} active={false}>
        <Picture name="page" art="news" size={[120, 100]} />
      </Moving>
      <Picture name="newspaper" art="news" at={at(398, 800)} size={[120, 100]} angle={-8} active={false}>
        <Draggable />
      </Picture>
      <Girl />
      <Gush name="flood" active={false} />
      <Moving name="slapAnim" clips={clips.hand} active={false}>
        <Prop name="thing" art="raised-hand" size={130} at={[0, 190]} />
      </Moving>
      <Tool name="hammerAnim" art="hammer" does="strike" />
      <Tool name="batAnim" art="fly-swatter" does="swat" />
      <Tool name="yashuaAnim" art="toothbrush" does="wipe" />
      <TimeLeft text="报纸快被吹跑了" at={at(375, 88)} />
      <MoodGain at={at(590, 620)} />
      <Node name="talkNode">
        <TalkBubble name="girl" at={at(286, 506)} />
        <TalkBubble name="repairer" at={at(150, 440)} />
      </Node>
    </ScenePicture>
    <HelpTray props={props} target={10} />
    <TopLayer>
      <ShowingHand />
    </TopLayer>
  </Node>
);
