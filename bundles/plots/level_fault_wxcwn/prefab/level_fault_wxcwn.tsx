import { type AnimationClip, Node, Skeleton } from '#engine';
import {
  BlackLayer,
  Choice,
  CloseUp,
  DirectionType,
  Doubts,
  inScene,
  keys,
  Lit,
  Moving,
  Paper,
  PeopleTray,
  Picture,
  Place,
  PlotScenes,
  PlotStage,
  Prop,
  Shade,
  Spot,
  TalkBubble,
  ToucheDirection,
} from '#kit';
import { Plorq_Level80 as Level } from './level_fault_wxcwn.ts';

/** Places are read off the drawings. */
const at = inScene();

/** The camera goes up to the mirror. */
const toMirror: AnimationClip = {
  seconds: 1.6,
  tracks: {
    '': { scale: keys([0, 1], [0.5, 1], [1.6, 1.3, 'sineInOut']), y: keys([0, 0], [0.5, 0], [1.6, -150, 'sineInOut']) },
  },
};

const Market = () => (
  <PlotStage scene={1} frame="image/market">
    <Place name="wushi" shadow="shadow/wushi_1" data="witch" does="zhaoshou" at={at(560, 770)} />
    <Picture name="table" art="table" size={[360, 270]} at={at(560, 756)} />
    <Place name="guimi" shadow="shadow/guimi_1" data="friend" does="xianmu" at={at(84, 780)}>
      <Picture name="heels" art="heels" at={[0, 10]} size={[120, 60]} />
    </Place>
    <Place name="nuzhu" shadow="shadow/nuzhu_1" data="star" does="haiqi" at={at(250, 790)}>
      <Node name="openBag" at={[84, 60]}>
        <Picture name="openedBag" art="bag-open" active={false} />
        <Picture name="bag" art="bag-shut" />
        <Node name="clickBag" size={[130, 140]}>
          <ToucheDirection
            look="bag"
            driction={DirectionType.Up}
            touchDisc={40}
            callBackEvents="baoMoveDir"
            tapEvents="tapBag"
          />
        </Node>
      </Node>
    </Place>
    <Picture name="cats" art="cats" size={[222, 162]} at={at(262, 834)} />
    <Picture name="notAgree" art="changed" at={at(196, 650)} active={false} />
    <Doubts>
      <Spot id={1} at={at(490, 690)} size={[120, 130]} />
      <Spot id={2} at={at(84, 768)} size={[140, 70]} />
      <Spot id={3} at={at(334, 730)} size={[120, 130]} />
      <Spot id={4} at={at(661, 710)} size={[130, 140]} />
      <Spot id={5} at={at(274, 310)} size={[250, 170]} />
      <Spot id={6} at={at(262, 840)} size={[220, 140]} />
    </Doubts>
    <Node name="talkNode">
      <TalkBubble name="nuzhu" at={at(274, 430)} />
      <TalkBubble name="guimi" at={at(110, 430)} />
      <TalkBubble name="wushi" at={at(560, 380)} tail="right" />
      <TalkBubble name="cat" at={at(170, 560)} />
    </Node>
  </PlotStage>
);

const Company = () => (
  <PlotStage scene={2} frame="image/company">
    <Shade light="morning" />
    <Lit clues>
      <Picture name="report" art="report" at={at(470, 210)} />
      <Picture name="plant" art="plant" at={at(214, 700)} />
    </Lit>
    <Place name="guimi" shadow="shadow/guimi_2" data="friend" does="qianming" at={at(96, 790)} />
    <Place name="nuzhu" shadow="shadow/nuzhu_2" data="star" does="tuiyanjing" at={at(370, 820)} />
    <Place name="laoban" shadow="shadow/laoban_2" data="boss" does="dihetong" at={at(588, 820)} />
    <Lit clues>
      <Picture name="shou_yao" art="contract" at={at(480, 690)} active={false} />
      <Picture name="meals" art="meals" size={[128, 146]} at={at(478, 836)} />
      <Picture name="briefcase" art="briefcase" at={at(680, 780)} />
    </Lit>
    <Doubts>
      <Spot id={7} at={at(470, 210)} size={[140, 160]} />
      <Spot id={8} at={at(376, 560)} size={[130, 120]} />
      <Spot id={9} at={at(214, 690)} size={[130, 150]} />
      <Spot id={10} at={at(478, 838)} size={[130, 140]} />
      <Spot id={11} at={at(680, 770)} size={[140, 140]} />
      <Spot id={12} at={at(480, 690)} size={[140, 120]} />
    </Doubts>
    <Node name="talkNode">
      <TalkBubble name="nuzhu" at={at(380, 420)} />
    </Node>
  </PlotStage>
);

const Parking = () => (
  <PlotStage scene={3} frame="image/parking">
    <Picture name="clock" art="clock" at={at(240, 240)} />
    <Node name="van" at={at(530, 500)} size={[440, 360]} />
    <Picture name="seat" art="seat" at={at(601, 430)} />
    <Picture name="glass" art="pane" at={at(601, 430)} />
    <Place name="nuzhu" shadow="shadow/nuzhu_3" data="star" does="hengge" at={at(240, 830)} />
    <Place name="guimi" shadow="shadow/guimi_3" data="friend" does="tuiyanjing" at={at(440, 840)}>
      <Prop name="drumstick" art="poultry-leg" at={[34, 116]} size={62} angle={30} />
      <Picture name="lyrics" art="lyrics" at={[-92, 196]} />
    </Place>
    <Node name="cat" at={at(90, 880)} size={[120, 120]} anchor={[0.5, 0]}>
      <Skeleton data="cat" animation="ting" />
    </Node>
    <Doubts>
      <Spot id={13} at={at(243, 258)} size={[130, 130]} />
      <Spot id={14} at={at(601, 430)} size={[150, 120]} />
      <Spot id={15} at={at(100, 800)} size={[190, 190]} />
      <Spot id={16} at={at(444, 580)} size={[110, 90]} />
      <Spot id={17} at={at(348, 644)} size={[80, 80]} />
      <Spot id={18} at={at(476, 724)} size={[80, 90]} />
    </Doubts>
    <Node name="talkNode">
      <TalkBubble name="nuzhu" at={at(240, 440)} />
      <TalkBubble name="guimi" at={at(440, 460)} />
    </Node>
  </PlotStage>
);

const Ride = () => (
  <PlotStage scene={4} frame="plain:black">
    <Moving name="jingtou" clips={{ jingtou: toMirror }}>
      <Picture name="seats" art="ride" />
      <Node name="star" at={at(204, 980)} size={[150, 300]} anchor={[0.5, 0]} scale={1.9}>
        <Skeleton data="star" animation="zuozhe" />
        <Picture name="skirt" art="skirt" at={[0, 50]} size={[80, 84]} />
      </Node>
      <Node name="friend" at={at(204, 980)} size={[150, 300]} anchor={[0.5, 0]} scale={1.9}>
        <Skeleton data="friend" animation="zuozhe" />
      </Node>
      <Node name="sk_wushi" at={at(546, 980)} size={[150, 300]} anchor={[0.5, 0]} scale={1.9}>
        <Skeleton data="witch" animation="kaiche" skin="driver" />
      </Node>
      <Prop name="dashboard" art="dashboard" at={at(375, 946)} size={[750, 290]} />
      <Prop name="wheel" art="steering-wheel" at={at(546, 812)} size={260} />
      <Picture name="mirror" art="mirror" at={at(375, 120)} />
      <Picture name="houShiJing_01" art="mirror-with-eyes" at={at(375, 120)} active={false} />
    </Moving>
    <Node name="talkNode">
      <TalkBubble name="wushi" at={at(500, 430)} tail="right" />
    </Node>
  </PlotStage>
);

/** The friend stands where she sings, or beside the star. */
const Voices = ({ friend }: { friend: number }) => (
  <Node name="talkNode">
    <TalkBubble name="host" at={at(130, 240)} />
    <TalkBubble name="nuzhu" at={at(380, 360)} />
    <TalkBubble name="guimi" at={at(friend, 440)} tail="right" />
  </Node>
);

const Stage = () => (
  <PlotStage scene={5} frame="image/stage">
    <Node name="star">
      <Node name="sk_nuzhu" at={at(375, 800)} size={[150, 350]} anchor={[0.5, 0]} scale={1.15}>
        <Skeleton data="star" animation="changge" />
      </Node>
      <Node name="sk_guimi" at={at(640, 810)} size={[150, 335]} anchor={[0.5, 0]}>
        <Skeleton data="friend" animation="guzhang" />
      </Node>
      <Picture name="audience" art="cheering" at={at(375, 920)} />
      <Voices friend={650} />
    </Node>
    <Node name="friend">
      <Node name="sk_guimi" at={at(375, 800)} size={[150, 335]} anchor={[0.5, 0]} scale={1.15}>
        <Skeleton data="friend" animation="paodiao" />
      </Node>
      <Picture name="audience" art="suffering" at={at(375, 920)} />
      <Voices friend={385} />
    </Node>
    <Paper name="endDesc" at={at(375, 110)} />
  </PlotStage>
);

const Papers = () => (
  <>
    <CloseUp name="ui_show_phone" hint="点一下，放下手机" page="diary" />
    <CloseUp name="ui_show_baogao" hint="点一下，放下报告" page="results" />
    <CloseUp name="ui_show_phone2" hint="点一下，放下手机" page="scheme" />
  </>
);

export default (
  <Node name="level_fault_wxcwn" size={[750, 1334]}>
    <Level driver="4/jingtou/sk_wushi" />
    <PlotScenes>
      <Market />
      <Company />
      <Parking />
      <Ride />
      <Stage />
    </PlotScenes>
    <PeopleTray
      people={[
        { name: 'guimi', title: '闺蜜' },
        { name: 'nuzhu', title: '大明星' },
        { name: 'wushi', title: '巫师' },
        { name: 'laoban', title: '老板' },
      ]}
    />
    <Choice name="btnNode" question="和对方换一天人生？" answers={{ btn_tongyi: '换一天！', btn_bu: '不换' }} />
    <Choice
      name="btnNode1"
      question="车上只剩一个座位，让谁上台？"
      answers={{ btn_nuzhu: '大明星', btn_guimi: '闺蜜' }}
    />
    <Papers />
    <BlackLayer />
  </Node>
);

/** None can be bought: each step has a hint of its own. */
export const answers = {};
