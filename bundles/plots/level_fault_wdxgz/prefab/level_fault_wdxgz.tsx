import { Node, Skeleton } from '#engine';
import {
  BlackLayer,
  CloseUp,
  DirectionType,
  Doubts,
  inScene,
  Light,
  Lit,
  PeopleTray,
  Picture,
  Place,
  PlotScenes,
  PlotStage,
  Shade,
  Spot,
  TalkBubble,
  ToucheDirection,
} from '#kit';
import { Plorq_Level88 as Level } from './level_fault_wdxgz.ts';

/** Places are read off the drawings. */
const at = inScene();

const Graduation = () => (
  <PlotStage scene={1} frame="image/campus">
    <Picture name="coolBox" art="cool-box" at={at(592, 782)} />
    <Picture name="lunchBox" art="lunch-box" at={at(628, 666)} />
    <Place name="jiejie" shadow="shadow/jiejie_1" data="elder" does="kandaxiao" at={at(104, 790)} />
    <Place name="meimei" shadow="shadow/meimei_1" data="younger" does="biye" skin="graduate" at={at(272, 820)} />
    <Place name="nanzhu" shadow="shadow/nanzhu_1" data="captain" does="guizhe" size={[160, 290]} at={at(440, 836)} />
    <Picture name="booklet" art="booklet" at={at(160, 850)} />
    <Node name="sign" at={at(652, 440)} size={[170, 130]} />
    <Doubts>
      <Spot id={1} at={at(440, 740)} size={[130, 150]} />
      <Spot id={2} at={at(592, 816)} size={[290, 120]} />
      <Spot id={3} at={at(628, 670)} size={[130, 100]} />
      <Spot id={4} at={at(160, 850)} size={[140, 100]} />
    </Doubts>
    <Node name="talkNode">
      <TalkBubble name="jiejie" at={at(120, 420)} />
      <TalkBubble name="meimei" at={at(250, 420)} />
      <TalkBubble name="nanzhu" at={at(450, 500)} tail="right" />
    </Node>
  </PlotStage>
);

const Packing = () => (
  <PlotStage scene={2} frame="image/home">
    <Shade light="ceiling">
      <Light shape="pool" at={at(660, 430)} size={[420, 620]} colour="#405868" />
    </Shade>
    <Node name="night" at={at(521, 229)} size={[146, 176]} />
    <Picture name="offer" art="offer" at={at(320, 300)} />
    <Place name="jiejie" shadow="shadow/jiejie_2" data="elder" does="baoshou" at={at(246, 780)} />
    <Place name="meimei" shadow="shadow/meimei_2" data="younger" does="shoushi" at={at(384, 810)} />
    <Place name="mom" shadow="shadow/mom_2" data="mother" does="kangdong" at={at(520, 790)} />
    <Picture name="suitcase" art="suitcase" at={at(180, 830)} />
    <Picture name="phone" art="phone" at={at(640, 810)} />
    <Doubts>
      <Spot id={5} at={at(100, 460)} size={[190, 200]} />
      <Spot id={6} at={at(320, 300)} size={[140, 160]} />
      <Spot id={7} at={at(180, 820)} size={[270, 190]} />
      <Spot id={8} at={at(610, 560)} size={[150, 190]}>
        <Node name="also" at={[30, 130]} size={[230, 360]} />
        <Node name="also" at={[-90, -60]} size={[130, 340]} />
      </Spot>
      <Spot id={9} at={at(640, 790)} size={[150, 140]} />
    </Doubts>
    <Node name="talkNode">
      <TalkBubble name="mom" at={at(500, 400)} tail="right" />
    </Node>
  </PlotStage>
);

const Company = () => (
  <PlotStage scene={3} frame="image/office">
    <Shade light="ward">
      <Light shape="pool" at={at(375, 360)} size={[1500, 1000]} colour="#505048" />
    </Shade>
    <Lit clues>
      <Picture name="screen" art="screen" at={at(140, 454)} />
      <Node name="slot" at={at(392, 302)}>
        <Picture name="zhiTiao_01" art="letter" at={[0, -22]} />
      </Node>
    </Lit>
    <Node name="door" at={at(624, 404)} size={[190, 320]} />
    <Place name="jiejie" shadow="shadow/jiejie_3" data="elder" does="kandaxiao" at={at(222, 820)} />
    <Place name="meimei" shadow="shadow/meimei_3" data="younger" does="zhangwang" at={at(350, 840)} />
    <Place name="nanzhu" shadow="shadow/nanzhu_3" data="captain" does="chuihan" at={at(484, 820)} />
    <Lit clues>
      <Picture name="desk" art="desk" at={at(640, 810)} />
    </Lit>
    <Node name="noodles" at={at(587, 770)} size={[80, 80]} />
    <Doubts>
      <Spot id={10} at={at(624, 152)} size={[220, 60]} />
      <Spot id={11} at={at(624, 214)} size={[220, 60]} />
      <Spot id={12} at={at(392, 410)} size={[120, 100]} />
      <Spot id={13} at={at(680, 768)} size={[120, 110]} />
      <Spot id={14} at={at(140, 430)} size={[210, 140]} />
    </Doubts>
    <Node name="clickBaogao" at={at(392, 350)} size={[150, 220]}>
      <ToucheDirection
        look="zhiTiao_01"
        driction={DirectionType.Down}
        touchDisc={40}
        callBackEvents="baogaoMoveDir"
        tapEvents="tapLetter"
      />
    </Node>
    <Node name="talkNode">
      <TalkBubble name="nanzhu" at={at(510, 430)} />
    </Node>
  </PlotStage>
);

const Departure = () => (
  <PlotStage scene={4} frame="image/harbour">
    <Node name="hull" at={at(470, 430)} size={[420, 110]} />
    <Picture name="steam" art="steam" at={at(402, 270)} />
    <Picture name="apron" art="apron" at={at(660, 372)} />
    <Place name="jiejie" shadow="shadow/jiejie_4" data="elder" does="dadianhua" at={at(226, 800)} />
    <Place name="meimei" shadow="shadow/meimei_4" data="younger" does="huishou" skin="polar" at={at(390, 820)} />
    <Place name="nanzhu" shadow="shadow/nanzhu_4" data="captain" does="jingli" at={at(552, 820)} />
    <Picture name="barrel" art="barrel" at={at(84, 790)} />
    <Picture name="crewList" art="crew-list" at={at(668, 800)} />
    <Doubts>
      <Spot id={15} at={at(270, 560)} size={[80, 100]} />
      <Spot id={16} at={at(84, 780)} size={[160, 210]} />
      <Spot id={17} at={at(402, 290)} size={[150, 170]} />
      <Spot id={18} at={at(660, 370)} size={[130, 150]} />
      <Spot id={19} at={at(668, 780)} size={[150, 170]} />
    </Doubts>
    <Node name="talkNode">
      <TalkBubble name="jiejie" at={at(220, 410)} />
      <TalkBubble name="meimei" at={at(390, 430)} />
      <TalkBubble name="nanzhu" at={at(550, 400)} tail="right" />
    </Node>
  </PlotStage>
);

const Arrival = () => (
  <PlotStage scene={5} frame="image/station">
    <Node name="sk_meimei" at={at(150, 770)} size={[150, 335]} anchor={[0.5, 0]}>
      <Skeleton data="younger" animation="chijing" skin="polar" />
    </Node>
    <Node name="sk_nanzhu" at={at(624, 770)} size={[150, 365]} anchor={[0.5, 0]}>
      <Skeleton data="captain" animation="jieshao" />
    </Node>
    <Node name="sk_mom" at={at(370, 750)} size={[150, 345]} anchor={[0.5, 0]}>
      <Skeleton data="mother" animation="shangcai" />
    </Node>
    {[140, 270, 400, 530].map((x, index) => (
      <Node name={`penguin_${index + 1}`} at={at(x, 880 - (index % 2) * 14)} size={[90, 110]} anchor={[0.5, 0]}>
        <Skeleton data="penguin" animation={index === 3 ? 'cuicai' : 'paidui'} />
      </Node>
    ))}
    <Node name="talkNode">
      <TalkBubble name="meimei" at={at(170, 370)} />
      <TalkBubble name="nanzhu" at={at(590, 350)} tail="right" />
      <TalkBubble name="mom" at={at(390, 350)} />
    </Node>
  </PlotStage>
);

const Papers = () => (
  <>
    <CloseUp name="ui_show_biyezheng" hint="点一下，合上毕业证" page="certificate" />
    <CloseUp name="ui_show_offer" hint="点一下，放下通知" page="contract" />
    <CloseUp name="ui_show_phone" hint="点一下，放下手机" page="chat" />
    <CloseUp name="ui_show_zhitiao" hint="点一下，折好这封信" page="application" />
    <CloseUp name="ui_show_phone2" hint="点一下，放下手机" page="calls" />
    <CloseUp name="ui_show_Tv" hint="点一下，看完了" page="news" />
  </>
);

export default (
  <Node name="level_fault_wdxgz" size={[750, 1334]}>
    <Level graduate="1/meimei/figure/sk_meimei" />
    <PlotScenes>
      <Graduation />
      <Packing />
      <Company />
      <Departure />
      <Arrival />
    </PlotScenes>
    <PeopleTray
      people={[
        { name: 'jiejie', title: '姐姐' },
        { name: 'meimei', title: '妹妹' },
        { name: 'mom', title: '妈妈' },
        { name: 'nanzhu', title: '陌生人' },
        { name: 'nanzhu1', title: '顾队长', frame: 'icon/nanzhu' },
        { name: 'nanzhu2', title: '顾队长', frame: 'icon/nanzhu' },
        { name: 'xianhua', title: '鲜花', frame: 'prop:bouquet' },
      ]}
    />
    <Papers />
    <BlackLayer />
  </Node>
);

/** None can be bought: each step has a hint of its own. */
export const answers = {};
