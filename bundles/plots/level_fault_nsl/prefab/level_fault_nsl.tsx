import { type AnimationClip, Node, Skeleton, Sprite } from '#engine';
import {
  Answer,
  BlackLayer,
  Car,
  Choice,
  DirectionType,
  Doubts,
  Draggable,
  Fill,
  inScene,
  keys,
  Moving,
  Paper,
  PeopleTray,
  Picture,
  PlotScenes,
  PlotStage,
  Prop,
  plotScene,
  Shade,
  Spot,
  Storm,
  sceneAs,
  swing,
  TalkBubble,
  TimeLeft,
  ToucheDirection,
  UnderBanner,
  WindowCover,
} from '#kit';
import { level_fault_nsl as Level } from './level_fault_nsl.ts';

const at = inScene();

const trembles = { call: swing('angle', -3, 4, 0.24) };
const gushes = { gush: swing('scaleX', 0.9, 1.12, 0.3) };
const grows = { grow: swing('scaleY', 0.94, 1.05, 1.6) };

/** Nose first, and never beyond the pane. */
const passesBy: AnimationClip = {
  seconds: 7,
  loop: true,
  tracks: {
    '': { x: keys([0, 265], [7, -65, 'linear']), opacity: keys([0, 0], [0.5, 255], [6.5, 255], [7, 0]) },
  },
};

interface SeatedProps {
  name: string;
  data: 'wife' | 'husband';
  at: [number, number];
  scale?: number;
  does?: string;
}

const Seated = ({ name, data, does = 'zuozhe', ...node }: SeatedProps) => (
  <Node {...node} name={`sk_${name}`} size={[150, 350]} anchor={[0.5, 0]}>
    <Skeleton data={data} animation={does} />
  </Node>
);

const Road = () => (
  <PlotStage scene={1} frame="image/road">
    <Moving name="mudflow" clips={grows} plays="grow" at={at(236, 460)} anchor={[0.5, 0]}>
      <Picture name="mud" art="mudflow" anchor={[0.5, 0]} />
    </Moving>
    <Picture name="trees" art="trees" at={at(520, 520)} />
    <Node name="pig" at={at(90, 650)} size={[120, 90]} anchor={[0.5, 0]}>
      <Skeleton data="pig" animation="pao" />
    </Node>
    <Picture name="sign" art="sign" at={at(652, 600)} />
    <Picture name="crack" art="crack" at={at(590, 792)} />
    <Car name="car" at={at(300, 850)} scale={0.8} drives>
      <Seated name="woman" data="wife" at={[-60, 66]} scale={0.5} />
      <Seated name="zhangfu" data="husband" at={[60, 66]} scale={0.46} />
    </Car>
    <Storm name="storm" />
    <Doubts>
      <Spot id={1} at={at(236, 310)} size={[230, 290]} />
      <Spot id={2} at={at(520, 510)} size={[230, 190]} />
      <Spot id={3} at={at(90, 606)} size={[150, 120]} />
      <Spot id={4} at={at(652, 560)} size={[160, 140]} />
      <Spot id={5} at={at(590, 792)} size={[170, 130]} />
    </Doubts>
    <Node name="talkNode">
      <TalkBubble name="woman" at={at(205, 680)} />
      <TalkBubble name="zhangfu" at={at(395, 680)} tail="right" />
    </Node>
  </PlotStage>
);

const Front = () => (
  <PlotStage scene={2} frame="image/front">
    <Picture name="behind" art="behind" at={at(375, 180)} />
    <Shade light="storm" />
    <Picture name="hole" art="hole" at={at(375, 190)}>
      <Picture name="wazi02" art="sock" active={false} scale={0.9} />
    </Picture>
    <Moving name="NiShiLiu" clips={gushes} plays="gush" at={at(375, 200)}>
      <Picture name="jet" art="jet" at={[0, -126]} />
    </Moving>
    <Node name="people">
      <Seated name="woman" data="wife" at={at(204, 990)} scale={1.9} />
      <Seated name="zhangfu" data="husband" at={at(546, 990)} scale={1.9} does="yun" />
    </Node>
    <Picture name="handle" art="handle" at={at(712, 560)} />
    <Picture name="shui" art="water" at={at(375, 1300)} />
    <Prop name="dashboard" art="dashboard" at={at(375, 936)} size={[750, 290]} />
    <Prop name="wheel" art="steering-wheel" at={at(560, 840)} size={240} />
    <Picture name="gauge" art="gauge" at={at(375, 866)} />
    <Node name="navigation" at={at(375, 940)} size={[150, 68]} />
    <Picture name="phone" art="phone" at={at(375, 750)} />
    <Node name="drawer" at={at(176, 858)}>
      <Picture name="chouti" art="drawer" active={false}>
        <Picture name="waziClickSize" art="sock" at={[0, 16]}>
          <Draggable />
        </Picture>
      </Picture>
      <Node name="ctClickSize" size={[260, 140]}>
        <Picture name="lid" art="lid" />
        <ToucheDirection
          look="lid"
          driction={DirectionType.Down}
          touchDisc={30}
          callBackEvents="moveChouti"
          tapEvents="moveChouti"
        />
      </Node>
    </Node>
    <Picture name="jt" art="to-back" at={at(375, 340)} active={false}>
      <Answer at={[0, 0]} size={[210, 100]} />
    </Picture>
    <Doubts>
      <Spot id={6} at={at(375, 750)} size={[110, 150]} />
      <Spot id={7} at={at(375, 866)} size={[140, 84]} />
      <Spot id={8} at={at(160, 190)} size={[200, 200]} />
      <Spot id={9} at={at(712, 560)} size={[90, 170]} />
    </Doubts>
    <Node name="how" active={false}>
      <Answer at={at(176, 858)} size={[260, 130]} to={at(375, 190)} />
    </Node>
    <Node name="talkNode">
      <TalkBubble name="woman" at={at(210, 390)} />
      <TalkBubble name="zhangfu" at={at(540, 390)} tail="right" />
    </Node>
  </PlotStage>
);

const Back = () => (
  <PlotStage scene={3} frame="image/back">
    <Picture name="dirt" art="dirt" at={at(600, 326)} />
    <Node name="window" at={at(475, 260)} size={[440, 290]} />
    <Picture name="flagOut" art="flag-out" at={at(420, 230)} active={false} />
    <Shade light="storm" />
    <Moving name="helicopter" clips={{ fly: passesBy }} plays="fly" at={at(480, 184)}>
      <Prop name="art" art="helicopter" size={84} />
    </Moving>
    <Node name="people">
      <Seated name="woman" data="wife" at={at(106, 940)} scale={1.45} />
      <Seated name="zhangfu" data="husband" at={at(290, 940)} scale={1.45} />
    </Node>
    <Picture name="water" art="water" at={at(375, 1170)} />
    <Moving name="pipePlace" clips={trembles} plays="call" at={at(556, 492)}>
      <Picture name="pipe01" art="pipe" size={[330, 34]}>
        <Draggable />
      </Picture>
      <Picture name="pipe02" art="flag" size={[350, 150]} active={false}>
        <Draggable />
      </Picture>
    </Moving>
    <Prop name="jiaobu" art="scarf" at={at(580, 776)} size={120}>
      <Draggable />
    </Prop>
    <Doubts>
      <Spot id={10} at={at(480, 186)} size={[420, 120]} />
      <Spot id={11} at={at(600, 330)} size={[190, 150]} />
    </Doubts>
    <Node name="how" active={false}>
      <Answer at={at(580, 776)} size={[130, 130]} to={at(556, 492)} />
      <Answer at={at(556, 492)} size={[340, 90]} to={at(475, 260)} />
    </Node>
    <Node name="talkNode">
      <TalkBubble name="woman" at={at(76, 446)} />
      <TalkBubble name="zhangfu" at={at(316, 430)} />
      <TalkBubble name="jiuyuan" at={at(520, 140)} tail="right" />
    </Node>
  </PlotStage>
);

const Hill = () => (
  <PlotStage scene={4} frame="image/hill">
    <Prop name="helicopter" art="helicopter" at={at(560, 250)} size={210} />
    <Node name="sk_woman" at={at(270, 820)} size={[150, 340]} anchor={[0.5, 0]}>
      <Skeleton data="wife" animation="daiji" skin="warm" />
    </Node>
    <Node name="sk_zhangfu" at={at(430, 826)} size={[150, 355]} anchor={[0.5, 0]}>
      <Skeleton data="husband" animation="daiji" skin="warm" />
    </Node>
    <Node name="sk_jiuyuan" at={at(630, 800)} size={[150, 350]} anchor={[0.5, 0]}>
      <Skeleton data="rescuer" animation="daiji" />
    </Node>
    <Node name="talkNode">
      <TalkBubble name="woman" at={at(270, 440)} />
    </Node>
  </PlotStage>
);

const Card = () => (
  <Node name="CGNode" size={[750, 1334]} active={false}>
    <WindowCover />
    <Sprite frame="plain:black" type="sliced" />
    <Fill />
    <UnderBanner>
      <Picture name="photo" art="card" at={[0, 190]} />
      <Picture name="stuck" art="stuck" at={[0, 190]} active={false} />
      <Paper name="startDesc" at={[0, -170]} size={[660, 230]} />
    </UnderBanner>
  </Node>
);

export default (
  <Node name="level_fault_nsl" size={[750, 1334]}>
    <Level driver="2/people/sk_zhangfu" />
    <PlotScenes>
      <Road />
      <Front />
      <Back />
      <Hill />
    </PlotScenes>
    <UnderBanner>
      <TimeLeft text="泥水涨上来了！" at={[0, 374]} />
    </UnderBanner>
    <PeopleTray people={[]} />
    <Choice name="selectUI" question="水越涨越高，怎么办？" answers={{ btn_1: '开门游出去', btn_2: '留在车里等' }} />
    <Card />
    <BlackLayer />
  </Node>
);

const points = (scene: number) => (picture: Node) => {
  plotScene(scene)(picture);
  const how = picture.find(`${scene}/how`);
  if (how) how.active = false;
};

export const answers = {
  1: points(1),
  2: sceneAs('2', { shows: ['how'] }),
  3: points(2),
  4: sceneAs('2', { shows: ['jt'], hides: ['clickRoot'] }),
  5: points(3),
  6: sceneAs('3', { shows: ['how'], hides: ['clickRoot'] }),
};
