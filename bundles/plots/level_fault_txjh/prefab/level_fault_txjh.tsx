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
  SceneCover,
  Spot,
  TalkBubble,
} from '#kit';
import { Plorq_Level68 as Level } from './level_fault_txjh.ts';

/** Places are read off the drawings. */
const at = inScene();

const Reunion = () => (
  <PlotStage scene={1} frame="image/reunion">
    <Place name="nansheng" shadow="shadow/nansheng_1" data="nansheng" does="huanying" at={at(96, 716)} />
    <Place
      name="xiaocha"
      shadow="shadow/xiaocha_1"
      data="xiaocha"
      does="shuaibao"
      speaks="bg1_xiaocha"
      at={at(300, 716)}
    />
    <Place name="xiaomei" shadow="shadow/xiaomei_1" data="xiaomei" does="sikao" at={at(468, 716)} />
    <Place name="pangmei" shadow="shadow/pangmei_1" data="pangmei" does="wuzui" at={at(636, 716)} />
    <Node name="board" at={at(208, 264)} size={[370, 236]} />
    <Node name="sunshine" at={at(584, 268)} size={[282, 260]} />
    <Doubts>
      <Spot id={0} at={at(132, 808)} size={[230, 150]} />
      <Spot id={1} at={at(464, 812)} size={[390, 170]} />
    </Doubts>
    <Node name="talkNode">
      <TalkBubble name="bg1_xiaocha" at={at(320, 330)} />
    </Node>
  </PlotStage>
);

const Home = () => (
  <PlotStage scene={2} frame="image/home">
    <Place name="xiaomei" shadow="shadow/xiaomei_2" data="xiaomei" does="fanxiangzi" at={at(326, 718)} />
    <Node name="trunk" at={at(566, 600)} size={[270, 240]} />
    <Doubts>
      <Spot id={0} at={at(190, 832)} size={[320, 160]} mark={[132, 74]} />
      <Spot id={1} at={at(146, 284)} size={[180, 210]} />
      <Spot id={2} at={at(604, 300)} size={[190, 220]} />
      <Spot id={3} at={at(524, 830)} size={[230, 150]} />
    </Doubts>
  </PlotStage>
);

const Noon = () => (
  <PlotStage scene={3} frame="image/street">
    <Place name="xiaomei" shadow="shadow/xiaomei_3" data="xiaomei" does="zhiwen" at={at(92, 716)} />
    <Place
      name="xiaoshuai"
      shadow="shadow/xiaoshuai_3"
      data="xiaoshuai"
      does="maibing"
      speaks="bg3_xiaoshuai"
      at={at(282, 726)}
    />
    <Node name="ices" at={at(462, 618)} size={[120, 110]} />
    <Doubts>
      <Spot id={0} at={at(548, 448)} size={[300, 100]} />
      <Spot id={1} at={at(624, 636)} size={[150, 150]} />
      <Spot id={2} at={at(220, 826)} size={[250, 160]} />
    </Doubts>
    <Node name="talkNode">
      <TalkBubble name="bg3_xiaoshuai" at={at(300, 320)} />
    </Node>
  </PlotStage>
);

const DressingRoom = () => (
  <PlotStage scene={4} frame="image/dressing-room">
    <Place
      name="xiaomei"
      shadow="shadow/xiaomei_3"
      data="xiaomei"
      does="zhiwen"
      speaks="bg4_xiaomei"
      at={at(150, 730)}
    />
    <Place name="xiaocha" shadow="shadow/xiaocha_4" data="xiaocha" does="dangzhu" at={at(580, 740)} />
    <Node name="mirror" at={at(383, 460)} size={[170, 220]} />
    <Doubts>
      <Spot id={0} at={at(172, 270)} size={[270, 190]} />
      <Spot id={1} at={at(610, 290)} size={[260, 230]} mark={[56, 112]} />
      <Spot id={2} at={at(390, 800)} size={[180, 190]} />
    </Doubts>
    <Picture name="bg4_yifu1" art="heap" at={at(388, 806)} />
    <Picture name="bg4_yifu2" art="aside" at={at(150, 861)} active={false} />
    <Node name="talkNode">
      <TalkBubble name="bg4_xiaomei" at={at(220, 330)} />
    </Node>
  </PlotStage>
);

const Reckoning = () => (
  <PlotStage scene={5} frame="image/reckoning">
    <Place name="nansheng" shadow="shadow/nansheng_5" data="nansheng" does="xinxu" at={at(110, 716)} />
    <Place name="xiaomei" shadow="shadow/xiaomei_1" data="xiaomei" does="sikao" at={at(320, 716)} />
    <Place name="pangmei" shadow="shadow/pangmei_5" data="pangmei" does="jugun" speaks="bg5_pangmei" at={at(540, 716)}>
      <Picture name="stick" art="stick" size={[52, 162]} at={[112, 236]} angle={-12} />
    </Place>
    <Doubts>
      <Spot id={0} at={at(208, 276)} size={[350, 220]} mark={[152, 98]} />
      <Spot id={1} at={at(152, 812)} size={[270, 160]} mark={[122, 80]} />
      <Spot id={2} at={at(652, 480)} size={[100, 170]} />
      <Spot id={3} at={at(474, 812)} size={[360, 160]} />
      <Spot id={4} at={at(584, 280)} size={[270, 230]} />
    </Doubts>
    <Picture name="album" art="album" at={at(375, 470)} active={false} />
    <Node name="talkNode">
      <TalkBubble name="bg5_pangmei" at={at(480, 340)} tail="right" />
      <TalkBubble name="nansheng" at={at(180, 330)} />
    </Node>
    <SceneCover name="flash" frame="plain:white" active={false} />
  </PlotStage>
);

export default (
  <Node name="level_fault_txjh" size={[750, 1334]}>
    <Level />
    <PlotScenes>
      <Reunion />
      <Home />
      <Noon />
      <DressingRoom />
      <Reckoning />
    </PlotScenes>
    <PeopleTray
      people={[
        { name: 'nansheng', title: '大雷' },
        { name: 'xiaoshuai', title: '小帅' },
        { name: 'xiaocha', title: '小茶' },
        { name: 'xiaomei', title: '小美' },
        { name: 'pangmei', title: '阿圆' },
      ]}
    />
    <BlackLayer />
  </Node>
);

const clothesMoved = (picture: Node) => {
  plotScene(4)(picture);
  picture.find('bg4_yifu1')!.active = false;
  picture.find('bg4_yifu2')!.active = true;
};
export const answers = { 1: plotScene(1), 2: plotScene(2), 3: plotScene(3), 4: clothesMoved, 5: plotScene(5) };
