import { Node, Skeleton } from '#engine';
import {
  BlackLayer,
  Doubts,
  inScene,
  Light,
  Lit,
  PeopleTray,
  Picture,
  Place,
  PlotScenes,
  PlotStage,
  plotScene,
  Shade,
  Spot,
  TalkBubble,
} from '#kit';
import { Plorq_Level95 as Level } from './level_fault_xqxa.ts';

/** Places are read off the drawings. */
const at = inScene();

const Dinner = () => (
  <PlotStage scene={1} frame="image/dinner">
    <Shade light="morning" />
    <Lit>
      <Node name="cat" at={at(180, 880)} size={[120, 120]} anchor={[0.5, 0]}>
        <Skeleton data="cat" animation="pu" />
      </Node>
    </Lit>
    <Place name="弟媳" shadow="shadow/younger_1" data="younger" does="zuozhe" skin="round" at={at(628, 780)} />
    <Place name="大嫂" shadow="shadow/elder_1" data="elder" does="duanwan" at={at(462, 830)}>
      <Picture name="bowls" art="bowls" at={[0, 164]} />
    </Place>
    <Node name="plums" at={at(590, 846)} size={[90, 130]} />
    <Doubts>
      <Spot id={0} at={at(354, 528)} size={[110, 110]} />
      <Spot id={1} at={at(236, 846)} size={[230, 142]} />
    </Doubts>
    <Node name="talkNode">
      <TalkBubble name="大嫂" at={at(440, 420)} />
    </Node>
  </PlotStage>
);

const Flat = () => (
  <PlotStage scene={2} frame="image/flat">
    <Shade light="lamp" source={at(226, 390)} />
    <Lit clues>
      <Picture name="belly" art="belly" at={at(102, 326)} />
      <Picture name="plums" art="plums" at={at(76, 840)} />
    </Lit>
    <Place name="弟媳" shadow="shadow/younger_2" data="younger" does="shenlanyao" at={at(240, 830)} />
    <Place name="弟弟" shadow="shadow/husband_2" data="husband" does="hetang" at={at(520, 810)} />
    <Lit clues>
      <Picture name="soup" art="soup" at={at(600, 840)} />
    </Lit>
    <Doubts>
      <Spot id={0} at={at(102, 330)} size={[190, 280]} />
      <Spot id={1} at={at(384, 280)} size={[280, 200]} />
      <Spot id={2} at={at(600, 810)} size={[280, 150]} />
    </Doubts>
    <Node name="talkNode">
      <TalkBubble name="弟弟" at={at(520, 420)} tail="right" />
    </Node>
  </PlotStage>
);

const Clinic = () => (
  <PlotStage scene={3} frame="image/clinic">
    <Shade light="ceiling" />
    <Place name="大嫂" shadow="shadow/elder_3" data="elder" does="kandan" at={at(290, 830)}>
      <Picture name="scan" art="scan" at={[0, 156]} />
    </Place>
    <Place name="弟媳" shadow="shadow/younger_3" data="younger" does="xinxu" skin="cushion" at={at(560, 830)} />
    <Doubts>
      <Spot id={0} at={at(626, 310)} size={[190, 380]} />
      <Spot id={1} at={at(290, 674)} size={[150, 140]} />
      <Spot id={2} at={at(505, 874)} size={[440, 84]} />
      <Spot id={3} at={at(100, 790)} size={[180, 200]} />
    </Doubts>
    <Node name="talkNode">
      <TalkBubble name="弟媳" at={at(540, 430)} tail="right" />
    </Node>
  </PlotStage>
);

const Evening = () => (
  <PlotStage scene={4} frame="image/evening">
    <Shade name="eveningLight" light="lamp" source={at(350, 480)} later={['ceiling']}>
      <Light shape="pool" at={at(120, 850)} size={[460, 340]} colour="#806838" />
    </Shade>
    <Node name="gap" at={at(360, 530)} />
    <Place name="大嫂" shadow="shadow/elder_4" data="elder" does="dengzhe" at={at(664, 830)} />
    <Place name="弟媳" shadow="shadow/younger_4" data="younger" does="huangle" skin="cushion" at={at(500, 860)} />
    <Place name="小孩" shadow="shadow/nephew_4" data="nephew" does="lachu" size={[120, 235]} at={at(310, 880)}>
      <Picture name="thread" art="thread" at={[120, 140]} />
    </Place>
    <Picture name="love" art="love" at={at(500, 700)} active={false} />
    <Picture name="feathers" art="burst" at={at(500, 640)} active={false} />
    <Doubts>
      <Spot id={0} at={at(420, 740)} size={[130, 100]} />
      <Spot id={1} at={at(360, 530)} size={[110, 110]} />
      <Spot id={2} at={at(110, 850)} size={[190, 150]} />
    </Doubts>
    <Node name="talkNode">
      <TalkBubble name="小孩" at={at(310, 590)} />
      <TalkBubble name="弟媳" at={at(480, 450)} tail="right" />
      <TalkBubble name="大嫂" at={at(660, 430)} tail="right" />
    </Node>
  </PlotStage>
);

export default (
  <Node name="level_fault_xqxa" size={[750, 1334]}>
    <Level faker="4/弟媳/figure/sk_弟媳" child="sk_小孩" light="eveningLight" />
    <PlotScenes>
      <Dinner />
      <Flat />
      <Clinic />
      <Evening />
    </PlotScenes>
    <PeopleTray
      people={[
        { name: '大嫂', title: '大嫂', frame: 'icon/elder' },
        { name: '弟媳', title: '弟媳', frame: 'icon/younger' },
        { name: '弟弟', title: '弟弟', frame: 'icon/husband' },
        { name: '小孩', title: '小孩', frame: 'icon/nephew' },
      ]}
    />
    <BlackLayer />
  </Node>
);

export const answers = { 1: plotScene(1), 2: plotScene(2), 3: plotScene(3), 4: plotScene(4) };
