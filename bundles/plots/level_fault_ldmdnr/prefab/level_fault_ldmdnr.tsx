import { Node, Skeleton } from '#engine';
import type { Child } from '#engine/jsx-runtime';
import {
  Answer,
  BlackLayer,
  Choice,
  CloseUp,
  Doubts,
  hop,
  inScene,
  Lit,
  Moving,
  News,
  Paper,
  PeopleTray,
  Picture,
  PlotScenes,
  PlotStage,
  Prop,
  plotScene,
  SceneCover,
  Shade,
  Spot,
  sceneAs,
  TalkBubble,
} from '#kit';
import { lost, saved } from '../lines.ts';
import { Plorq_Level96 as Level } from './level_fault_ldmdnr.ts';

const at = inScene();

/** He stands in his window, small. */
const FarAway = () => (
  <Node name="farAway" at={at(375, 304)} size={[100, 560]} anchor={[0.5, 0]} scale={0.14}>
    <Skeleton data="neighbour" animation="shoushi" />
  </Node>
);

const Binoculars = ({ name, children }: { name: string; children?: Child }) => (
  <SceneCover name={name} frame="image/across" active={false}>
    <Node name="neighbour" at={at(375, 880)} size={[200, 560]} anchor={[0.5, 0]}>
      <Skeleton data="neighbour" animation="shoushi" />
    </Node>
    <Picture name="sill" art="sill" at={at(375, 900)} />
    {children}
    <SceneCover name="lens" frame="image/lens" />
  </SceneCover>
);

const Bed = () => (
  <Node name="bedPlace" at={at(550, 660)}>
    <Picture name="bed" art="bed" />
    <Node name="chuangxia" at={[0, -82]} size={[300, 80]}>
      <Picture name="eyes" art="eyes" at={[70, 6]} opacity={110} />
    </Node>
  </Node>
);

const Home = () => (
  <PlotStage scene={1} frame="image/home">
    <FarAway />
    <Bed />
    <Shade light="evening" />
    <Lit clues>
      <Prop name="noodles" art="steaming-bowl" at={at(292, 470)} size={96} />
      <Picture name="slippers" art="big-slippers" at={at(420, 812)} />
      <Picture name="plant" art="plant" at={at(64, 590)} scale={0.86} />
    </Lit>
    <Moving name="WYJBtn" clips={{ hop }} plays="hop" at={at(470, 384)} size={[100, 100]}>
      <Prop name="binoculars" art="binoculars" size={84} />
    </Moving>
    <Lit name="people">
      <Node name="sk_girl" at={at(186, 820)} size={[150, 350]} anchor={[0.5, 0]}>
        <Skeleton data="girl" animation="daiji" />
      </Node>
    </Lit>
    <Binoculars name="wangyuanjingNode">
      <Picture name="phone" art="phone" at={at(530, 650)} />
    </Binoculars>
    <Node name="how" active={false}>
      <Answer at={at(470, 384)} size={[110, 110]} />
    </Node>
    <Doubts>
      <Spot id={0} at={at(292, 466)} size={[120, 110]} />
      <Spot id={1} at={at(420, 812)} size={[160, 100]} />
      <Spot id={2} at={at(64, 590)} size={[126, 190]} />
      <Spot id={3} at={at(375, 262)} size={[110, 120]} />
      <Spot id={4} at={at(375, 470)} size={[230, 300]} />
      <Spot id={5} at={at(530, 650)} size={[110, 130]} />
    </Doubts>
    <Node name="talkNode">
      <TalkBubble name="girl" at={at(150, 420)} />
    </Node>
  </PlotStage>
);

const Lobby = () => (
  <PlotStage scene={2} frame="image/lobby">
    <Node name="lift" at={at(150, 395)} size={[230, 350]} />
    <Picture name="keys" art="keys" at={at(580, 280)} />
    <Lit>
      <Node name="sk_wuye" at={at(470, 790)} size={[150, 360]} anchor={[0.5, 0]}>
        <Skeleton data="caretaker" animation="daiji" />
      </Node>
    </Lit>
    <Prop name="counter" art="counter" at={at(520, 850)} anchor={[0.5, 0]} size={[420, 210]} />
    <Prop name="noodles" art="steaming-bowl" at={at(620, 610)} size={100} />
    <Picture name="phone" art="his-phone" at={at(370, 640)} scale={0.7} angle={70} />
    <Picture name="can" art="watering-can" at={at(262, 838)} />
    <Node name="sk_girl" at={at(130, 820)} size={[150, 350]} anchor={[0.5, 0]}>
      <Skeleton data="girl" animation="daiji" />
    </Node>
    <Doubts>
      <Spot id={0} at={at(620, 606)} size={[120, 110]} />
      <Spot id={1} at={at(470, 490)} size={[130, 150]} />
      <Spot id={2} at={at(262, 838)} size={[150, 130]} />
      <Spot id={3} at={at(370, 640)} size={[110, 80]} />
      <Spot id={4} at={at(580, 280)} size={[220, 140]} mark={[0, 34]} />
    </Doubts>
    <Node name="talkNode">
      <TalkBubble name="girl" at={at(150, 430)} />
      <TalkBubble name="wuye" at={at(470, 400)} tail="right" />
    </Node>
  </PlotStage>
);

const Night = () => (
  <PlotStage scene={3} frame="image/home">
    <Node name="neighbourFarAway" at={at(375, 304)} size={[520, 560]} anchor={[0.5, 0]} scale={0.14}>
      <Skeleton data="neighbour" animation="shoushi" />
    </Node>
    <Bed />
    <Shade name="nightLight" light="moon" later={['ceiling']} />
    <Moving name="wangyuanjingBtn_3" clips={{ hop }} plays="hop" at={at(470, 384)} size={[100, 100]}>
      <Prop name="binoculars" art="binoculars" size={84} />
    </Moving>
    <Lit name="people">
      <Node name="sk_wuye" at={at(620, 800)} size={[150, 360]} anchor={[0.5, 0]} active={false}>
        <Skeleton data="caretaker" animation="daiji" />
      </Node>
      <Node name="sk_girl" at={at(130, 800)} size={[150, 350]} anchor={[0.5, 0]}>
        <Skeleton data="girl" animation="daiji" />
      </Node>
      <Node name="sk_police" at={at(20, 860)} size={[150, 375]} anchor={[0.5, 0]} active={false}>
        <Skeleton data="police" animation="daiji" />
      </Node>
    </Lit>
    <Binoculars name="wangyuanjingNode_3">
      <Picture name="warning" art="warning" at={at(375, 590)} active={false} />
      <Picture name="offended" art="offended" at={at(375, 470)} active={false} />
    </Binoculars>
    <Doubts>
      <Spot id={0} at={at(375, 540)} size={[350, 300]} />
    </Doubts>
    <Node name="how" active={false}>
      <Answer at={at(470, 384)} size={[110, 110]} />
    </Node>
    <Paper name="desc" at={at(375, 800)} size={[240, 110]} />
    <Node name="talkNode">
      <TalkBubble name="girl" at={at(170, 430)} />
      <TalkBubble name="wuye" at={at(500, 420)} tail="right" />
      <TalkBubble name="police" at={at(320, 440)} />
    </Node>
  </PlotStage>
);

export default (
  <Node name="level_fault_ldmdnr" size={[750, 1334]}>
    <Level
      girlAtHome="1/people/sk_girl"
      girlAtNight="3/people/sk_girl"
      caretaker="3/people/sk_wuye"
      police="3/people/sk_police"
      neighbour="wangyuanjingNode_3/neighbour"
    />
    <PlotScenes>
      <Home />
      <Lobby />
      <Night />
    </PlotScenes>
    <PeopleTray people={[]} />
    <Choice
      name="btnNode"
      question="对面的人还在比划，怎么回他？"
      answers={{ btn_dazhaohu: '打招呼', btn_mahuiqu: '骂回去', btn_bulita: '不理他' }}
    />
    <CloseUp name="ui_show_phone" hint="点一下，放下手机" page="photo" />
    <BlackLayer />
    <News name="luowang" photo="image/caught" lines={saved} />
    <News name="shizong" photo="image/missing" lines={lost} />
  </Node>
);

/** One picture for what is near, and one through the binoculars. */
const atHome = (isFar: boolean) => (picture: Node) => {
  plotScene(1)(picture);
  picture.find('wangyuanjingNode')!.active = isFar;
  picture.find('1/how')!.active = !isFar;
  for (const point of picture.find('1/clickRoot')!.children) point.active = isFar === Number(point.name) >= 4;
};

const sign = (picture: Node) => {
  plotScene(3)(picture);
  for (const [name, isShown] of Object.entries({ how: false, wangyuanjingNode_3: true, warning: true })) {
    picture.find(`bgRoot/3`)!.find(name)!.active = isShown;
  }
};

export const answers = {
  1: atHome(false),
  '1_2': atHome(true),
  3: plotScene(2),
  4: sceneAs('3', { shows: ['how'] }),
  5: sign,
};
