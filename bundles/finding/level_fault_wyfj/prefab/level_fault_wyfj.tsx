import { Animation, Node, Skeleton } from '#engine';
import {
  Answer,
  CloseUp,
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
  TalkBubble,
  TopLayer,
  UnderBanner,
} from '#kit';
import * as clips from '../clips.ts';
import { things } from '../lines.ts';
import { Plorq_Level48 as Level } from './level_fault_wyfj.ts';

/** Places are read off the drawing of the room. */
const at = inScene();

/** What can be carried to somebody. */
const Carried = () => <NodeDragComNew dragParent="drag_layer" dragEndEvents="dragPropEnd" isNotThrough />;

const Wall = () => (
  <>
    <Picture name="zhanpan" art="wheel" at={at(112, 196)} angle={-45} />
    <Picture name="pointer" art="pointer" size={[36, 40]} at={at(112, 106)} />
    <Picture name="clipOnWheel" art="clip" size={[84, 90]} at={at(180, 134)} angle={-40} active={false} />
    <Picture name="haibao2" art="champion" at={at(284, 190)} />
    <Node name="haibao" at={at(221, 106)} size={[126, 170]} anchor={[0, 1]}>
      <Moving name="loose" clips={clips.poster} plays="flap" anchor={[0, 1]} size={[126, 170]}>
        <Picture name="paper" art="poster" anchor={[0, 1]} />
      </Moving>
    </Node>
    <Node name="board">
      <Picture name="zhengduanbaogao" art="report" at={at(414, 188)}>
        <Carried />
      </Picture>
      <Picture name="gongpai" art="badge" at={at(510, 186)}>
        <Carried />
      </Picture>
    </Node>
    <Node name="cooler" at={at(322, 490)} size={[96, 118]} />
    <Picture name="kaiguan" art="switch-box" at={at(654, 186)}>
      <Picture name="ks1" art="lever" at={[-25, 24]} />
      <Picture name="ks2" art="lever" at={[21, 24]} />
    </Picture>
    <Shadow name="shadow" width={160} at={at(668, 518)} />
    <Picture name="openGuizi" art="cabinet-open" at={at(668, 520)} anchor={[0.5, 0]} active={false} />
    <Picture name="guizi" art="cabinet" at={at(668, 520)} anchor={[0.5, 0]} />
  </>
);

const People = () => (
  <>
    <Node name="sk_boss" at={at(150, 650)} size={[110, 326]} anchor={[0.5, 0]}>
      <Skeleton data="boss" animation="daiji" />
    </Node>
    <Shadow name="shadow" width={260} at={at(130, 718)} />
    <Picture name="bossDesk" art="boss-desk" at={at(130, 720)} anchor={[0.5, 0]} />
    <Moving name="phone" clips={clips.phone} plays="ring" at={at(48, 534)} size={[90, 100]}>
      <Prop name="itself" art="mobile-phone" size={84} />
    </Moving>
    <Node name="onDesk">
      <Prop name="dangao" art="birthday-cake" size={100} at={at(214, 526)}>
        <Carried />
      </Prop>
    </Node>
    <Node name="sk_women" at={at(426, 734)} size={[90, 300]} anchor={[0.5, 0]}>
      <Skeleton data="women" animation="daiji" />
      <Node name="belly" active={false}>
        <Picture name="round" art="belly" size={[92, 86]} at={[0, 34]} />
      </Node>
      <Node name="sunglasses" active={false}>
        <Prop name="cool" art="sunglasses" size={96} at={[0, 4]} />
      </Node>
    </Node>
    <Shadow name="shadow" width={240} at={at(628, 788)} />
    <Picture name="desk" art="desk" at={at(628, 790)} anchor={[0.5, 0]} />
    <Picture name="monitor" art="monitor" at={at(676, 614)} />
  </>
);

const Tools = () => (
  <>
    <Picture name="xian" art="wired" at={at(600, 724)} />
    <Picture name="duanxian" art="cut" at={at(600, 724)} active={false} />
    <Node name="packed" at={at(470, 868)}>
      <Shadow name="shadow" width={130} at={[0, -46]} />
      <Prop name="bag" art="luggage" size={106} at={[34, 8]} />
      <Prop name="ring" art="ring-buoy" size={82} at={[-32, -8]} />
    </Node>
    <Node name="savings">
      <Node name="qiandaiOpen" at={at(84, 836)} size={[126, 126]} active={false}>
        <Shadow name="shadow" width={130} at={[0, -58]} />
        <Picture name="bag" art="bag-open" />
        <Carried />
      </Node>
      <Node name="qiandai" at={at(84, 836)} size={[126, 126]}>
        <Shadow name="shadow" width={130} at={[0, -58]} />
        <Prop name="bag" art="money-bag" size={126} />
        <Carried />
      </Node>
    </Node>
    <Node name="places">
      <Picture name="st" art="bottle" at={at(322, 374)}>
        <Carried />
      </Picture>
      <Prop name="jianDao" art="scissors" size={92} at={at(556, 596)}>
        <Animation clips={clips.scissors} />
        <Carried />
      </Prop>
      <Picture name="langyabang" art="club" at={at(270, 838)} angle={-70}>
        <Animation clips={clips.club} />
        <Carried />
      </Picture>
      <Picture name="jiazi" art="clip" size={[84, 90]} at={at(668, 346)} active={false}>
        <Carried />
      </Picture>
    </Node>
  </>
);

const Petals = () => (
  <Moving name="sahua" clips={clips.petals} plays="throw" at={at(150, 420)} active={false}>
    {[1, 2, 3, 4, 5, 6].map(index => (
      <Prop name={`petal_${index}`} art={index % 2 ? 'cherry-blossom' : 'rose'} size={52} />
    ))}
  </Moving>
);

const BigWheel = () => (
  <Moving name="bigzhuanpan" clips={clips.wheel} at={[0, 60]} active={false}>
    <Picture name="disc" art="big-wheel" />
    <Picture name="hand" art="pointer" size={[90, 99]} at={[0, 286]} />
    <Picture name="clipInUse" art="clip" size={[130, 139]} at={[128, 268]} angle={-26} active={false} />
  </Moving>
);

export default (
  <Node name="level_fault_wyfj" size={[750, 1334]}>
    <Level />
    <ScenePicture frame="image/room">
      <Wall />
      <People />
      <Tools />
      <Node name="bossTouch" at={at(144, 450)} size={[130, 230]} />
      <Node name="womenTouch" at={at(426, 584)} size={[120, 300]} />
      <Node name="mouth" at={at(474, 432)} />
      <Petals />
      <SceneCover name="dark" frame="image/dark" active={false} />
      <Answer at={at(48, 534)} size={[100, 110]} />
      <Answer at={at(300, 200)} size={[140, 180]} to={at(240, 320)} />
      <Answer at={at(414, 188)} size={[100, 130]} />
      <Answer at={at(510, 186)} size={[90, 130]} />
      <Answer at={at(654, 186)} size={[140, 160]} />
      <Answer at={at(214, 526)} size={[110, 110]} />
      <Answer at={at(426, 660)} size={[110, 150]} />
      <Answer at={at(84, 836)} size={[140, 140]} />
      <Answer at={at(556, 596)} size={[100, 100]} to={at(580, 750)} />
      <Answer at={at(270, 838)} size={[170, 100]} to={at(170, 460)} />
      <Answer at={at(322, 374)} size={[100, 140]} to={at(416, 540)} />
      <Answer at={at(668, 346)} size={[120, 120]} to={at(170, 200)} />
      <Node name="talkNode">
        <TalkBubble name="boss" at={at(176, 330)} />
        <TalkBubble name="women" at={at(430, 430)} />
      </Node>
    </ScenePicture>
    <PricedList things={things} caption="天数：" unit="天" behind="/999" scrollsFrom={4} />
    <UnderBanner>
      <Picture name="bigZdbg" art="report-large" at={[0, 60]} active={false} />
      <Picture name="biggongpai" art="badge-large" at={[0, 60]} active={false} />
      <BigWheel />
    </UnderBanner>
    <CloseUp name="midPhone" hint="点语音听一听，点旁边放下">
      <Picture name="large" art="phone" at={[0, 40]} />
      <Picture name="phoneBtn" art="voice-mail" at={[44, 214]} />
      <Picture name="phoneText" art="good-news" at={[0, -20]} active={false} />
    </CloseUp>
    <TopLayer>
      <FoundPopUp />
    </TopLayer>
  </Node>
);
