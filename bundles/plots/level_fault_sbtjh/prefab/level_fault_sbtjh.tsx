import { Node } from '#engine';
import {
  BlackLayer,
  Doubts,
  inScene,
  PeopleTray,
  Picture,
  Place,
  PlotScenes,
  PlotStage,
  plotScene,
  Spot,
  TalkBubble,
} from '#kit';
import { Plorq_Level74 as Level } from './level_fault_sbtjh.ts';

/** Places are read off the drawings. */
const at = inScene();

const Birthday = () => (
  <PlotStage scene={1} frame="image/birthday">
    <Place name="dad" shadow="shadow/dad_1" data="dad" does="paishou" speaks="boy_1" at={at(92, 740)} />
    <Place name="mom" shadow="shadow/mom_1" data="mom" does="duandangao" at={at(262, 744)} />
    <Place name="white" shadow="shadow/white_1" data="white" does="ganbei" at={at(454, 752)} />
    <Place name="black" shadow="shadow/black_1" data="black" does="zuoshou" at={at(626, 756)} />
    <Node name="gifts" at={at(562, 838)} size={[190, 120]} />
    <Doubts>
      <Spot id={0} at={at(704, 556)} size={[90, 124]} />
      <Spot id={1} at={at(600, 296)} size={[256, 230]} />
    </Doubts>
    <Node name="talkNode">
      <TalkBubble name="boy_1" at={at(150, 340)} />
    </Node>
  </PlotStage>
);

const Screen = () => (
  <PlotStage scene={2} frame="image/screen">
    <Place name="dad" shadow="shadow/dad_2" data="dad" does="kanpingmu" at={at(558, 700)} />
    <Place name="mom" shadow="shadow/mom_2" data="mom" does="kanpingmu" at={at(440, 712)} />
    <Place name="white" shadow="shadow/white_2" data="white" does="huachi" speaks="boy_2" at={at(310, 736)} />
    <Place name="black" shadow="shadow/black_2" data="black" does="jibiji" at={at(676, 740)} />
    <Node name="prizes" at={at(590, 220)} size={[220, 120]} />
    <Doubts>
      <Spot id={0} at={at(124, 424)} size={[230, 150]} />
      <Spot id={1} at={at(420, 850)} size={[330, 130]} mark={[86, 78]} />
      <Spot id={2} at={at(114, 820)} size={[190, 170]} />
      <Spot id={3} at={at(676, 562)} size={[116, 120]} />
    </Doubts>
    <Node name="talkNode">
      <TalkBubble name="boy_2" at={at(330, 330)} />
    </Node>
  </PlotStage>
);

const Visit = () => (
  <PlotStage scene={3} frame="image/visit">
    <Place name="dad" shadow="shadow/dad_3" data="dad" does="zuozhe" at={at(116, 706)} />
    <Place name="mom" shadow="shadow/mom_3" data="mom" does="zuozhe" at={at(250, 706)} />
    <Place name="black" shadow="shadow/black_3" data="black" does="huaiyi" at={at(680, 602)} />
    <Place name="white" shadow="shadow/white_3" data="white" does="jieshao" at={at(384, 752)} />
    <Place name="bf" shadow="shadow/bf_3" data="bf" does="mogui" speaks="boy_3" at={at(534, 776)}>
      <Picture name="tag" art="tag" at={[-40, 104]} size={[76, 100]} />
    </Place>
    <Doubts>
      <Spot id={0} at={at(120, 816)} size={[220, 170]} />
      <Spot id={1} at={at(492, 674)} size={[100, 120]} />
      <Spot id={2} at={at(394, 836)} size={[300, 140]} mark={[120, -36]} />
      <Spot id={3} at={at(666, 692)} size={[148, 230]} />
    </Doubts>
    <Node name="talkNode">
      <TalkBubble name="boy_3" at={at(500, 330)} tail="right" />
    </Node>
  </PlotStage>
);

const Midnight = () => (
  <PlotStage scene={4} frame="image/midnight">
    <Place name="dad" shadow="shadow/dad_4" data="dad" does="fangshao" at={at(116, 690)} />
    <Place name="black" shadow="shadow/black_4" data="black" does="zhuyi" speaks="boy_4" at={at(310, 740)} />
    <Place name="white" shadow="shadow/white_4" data="white" does="tingzhe" at={at(460, 740)} />
    <Doubts>
      <Spot id={0} at={at(330, 824)} size={[280, 170]} mark={[104, 80]} />
      <Spot id={1} at={at(650, 536)} size={[180, 110]} />
    </Doubts>
    <Node name="talkNode">
      <TalkBubble name="boy_4" at={at(320, 330)} />
    </Node>
  </PlotStage>
);

const Cafe = () => (
  <PlotStage scene={5} frame="image/cafe">
    <Place name="white" shadow="shadow/white_5" data="white" does="zuoshou" at={at(140, 760)} />
    <Place name="bf" shadow="shadow/bf_5" data="bf" does="qiuhun" at={at(420, 790)}>
      <Picture name="proposal" art="proposal" at={[-146, 182]} size={[92, 92]} />
    </Place>
    <Picture name="cuffs" art="cuffs" at={at(300, 440)} active={false} />
    <Node name="rose" at={at(115, 836)} size={[100, 90]} />
    <Doubts>
      <Spot id={0} at={at(206, 532)} size={[100, 120]} />
      <Spot id={1} at={at(276, 610)} size={[110, 100]} />
      <Spot id={2} at={at(540, 816)} size={[250, 160]} />
      <Spot id={3} at={at(622, 500)} size={[240, 190]} />
      <Spot id={4} at={at(584, 258)} size={[250, 180]} />
      <Spot id={5} at={at(170, 290)} size={[260, 200]} />
    </Doubts>
    <Node name="talkNode">
      <TalkBubble name="boy_5" at={at(446, 420)} tail="right" />
      <TalkBubble name="bf" at={at(420, 380)} tail="right" />
      <TalkBubble name="white" at={at(200, 360)} />
    </Node>
  </PlotStage>
);

export default (
  <Node name="level_fault_sbtjh" size={[750, 1334]}>
    <Level suitor="sk_bf" />
    <PlotScenes>
      <Birthday />
      <Screen />
      <Visit />
      <Midnight />
      <Cafe />
    </PlotScenes>
    <PeopleTray
      people={[
        { name: 'dad', title: '爸妈' },
        { name: 'black', title: '小墨' },
        { name: 'bf', title: '阿凯' },
        { name: 'white', title: '小雪' },
      ]}
    />
    <BlackLayer />
  </Node>
);

export const answers = { 1: plotScene(1), 2: plotScene(2), 3: plotScene(3), 4: plotScene(4), 5: plotScene(5) };
