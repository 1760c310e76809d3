import { Node, Skeleton } from '#engine';
import {
  BlackLayer,
  Doubts,
  inScene,
  PeopleTray,
  Picture,
  Place,
  PlotScenes,
  PlotStage,
  Prop,
  plotScene,
  SceneCover,
  Spot,
  TalkBubble,
} from '#kit';
import { Plorq_Level92 as Level } from './level_fault_jcr.ts';

/** Places are read off the drawings. */
const at = inScene();

const RedShoes = () => <Picture name="shoes" art="shoes" at={[0, 12]} />;

const Noon = () => (
  <PlotStage scene={1} frame="image/noon">
    <Place name="dad" shadow="shadow/dad_1" data="dad" does="daiji" speaks="dad1" at={at(316, 776)} />
    <Place name="child" shadow="shadow/child_1" data="child" does="daiji" size={[120, 250]} at={at(400, 870)} />
    <Node name="doorway" at={at(646, 380)} size={[176, 320]} />
    <Doubts>
      <Spot id={0} at={at(586, 730)} size={[240, 360]} mark={[96, 150]} />
      <Spot id={1} at={at(108, 506)} size={[150, 120]} />
      <Spot id={2} at={at(424, 330)} size={[250, 190]} />
    </Doubts>
    <Node name="talkNode">
      <TalkBubble name="dad1" at={at(300, 440)} />
    </Node>
  </PlotStage>
);

const Evening = () => (
  <PlotStage scene={2} frame="image/street">
    <Place name="dad" shadow="shadow/dad_2" data="dad" does="haoke" speaks="dad2" at={at(130, 730)} />
    <Place name="child" shadow="shadow/child_2" data="child" does="huaiyi" size={[120, 250]} at={at(296, 750)} />
    <Picture name="table" art="table" size={[420, 202]} at={at(216, 740)} />
    <Picture name="bear" art="bear" size={[124, 140]} at={at(366, 640)} />
    <Place name="guimi" shadow="shadow/guimi_2" data="guimi" does="daotang" at={at(606, 830)}>
      <Picture name="bottle" art="bottle" size={[72, 120]} at={[-97, 146]} />
      <RedShoes />
    </Place>
    <Node name="cat" at={at(432, 835)} size={[100, 110]} />
    <Doubts>
      <Spot id={0} at={at(606, 816)} size={[150, 90]} />
      <Spot id={1} at={at(376, 636)} size={[124, 150]} />
      <Spot id={2} at={at(508, 684)} size={[110, 140]} />
    </Doubts>
    <Node name="talkNode">
      <TalkBubble name="dad2" at={at(150, 390)} />
    </Node>
  </PlotStage>
);

const Morning = () => (
  <PlotStage scene={3} frame="image/kitchen">
    <Place name="dad" shadow="shadow/dad_3" data="dad" does="changtang" at={at(206, 654)} />
    <Place
      name="child"
      shadow="shadow/child_3"
      data="child"
      does="cangzhi"
      size={[120, 250]}
      at={at(390, 810)}
      behind={<Picture name="recipe" art="recipe" size={[94, 102]} at={[66, 92]} />}
    />
    <Place name="guimi" shadow="shadow/guimi_3" data="guimi1" does="xiwan" at={at(606, 850)}>
      <RedShoes />
    </Place>
    <Node name="soup" at={at(640, 372)} size={[110, 100]} />
    <Doubts>
      <Spot id={0} at={at(606, 836)} size={[150, 90]} />
      <Spot id={1} at={at(150, 758)} size={[230, 110]} />
      <Spot id={2} at={at(446, 720)} size={[110, 120]} />
    </Doubts>
    <Node name="talkNode" />
  </PlotStage>
);

const Midnight = () => (
  <PlotStage scene={4} frame="image/midnight">
    <Picture name="feet" art="feet" size={[120, 72]} at={at(646, 520)} />
    <Picture name="curtain" art="curtain" at={at(646, 360)} />
    <Node name="behindCurtain" at={at(600, 700)} active={false}>
      <Node name="sk_dad4" size={[150, 340]} anchor={[0.5, 0]}>
        <Skeleton data="dad" animation="zhuazhu" />
      </Node>
    </Node>
    <Place name="guimi" shadow="shadow/guimi_4" data="guimi1" does="toukan" speaks="guimi4" at={at(300, 820)}>
      <RedShoes />
      <Node name="torch" at={[105, 236]}>
        <Picture name="beam" art="beam" at={[10, 40]} anchor={[0.5, 0]} />
        <Prop name="flashlight" art="flashlight" size={76} angle={-45} />
      </Node>
    </Place>
    <Place name="child" shadow="shadow/child_4" data="child" does="dengni" size={[120, 250]} at={at(480, 850)} />
    <Picture name="bowls" art="bowls" at={at(180, 720)} active={false} />
    <SceneCover name="night" frame="image/night" />
    <Doubts>
      <Spot id={0} at={at(104, 456)} size={[180, 220]} />
      <Spot id={1} at={at(646, 470)} size={[150, 200]} />
      <Spot id={2} at={at(424, 330)} size={[250, 190]} />
    </Doubts>
    <Node name="talkNode">
      <TalkBubble name="dad4" at={at(590, 350)} tail="right" />
    </Node>
  </PlotStage>
);

export default (
  <Node name="level_fault_jcr" size={[750, 1334]}>
    <Level thief="sk_guimi4" />
    <PlotScenes>
      <Noon />
      <Evening />
      <Morning />
      <Midnight />
    </PlotScenes>
    <PeopleTray
      people={[
        { name: 'dad', title: '老李' },
        { name: 'child', title: '小美' },
        { name: 'guimi', title: '林阿姨' },
        { name: 'guimi1', title: '帮工' },
      ]}
    />
    <BlackLayer />
  </Node>
);

export const answers = { 1: plotScene(1), 2: plotScene(2), 3: plotScene(3), 4: plotScene(4) };
