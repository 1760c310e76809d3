import { type AnimationClip, Node, Skeleton, Sprite } from '#engine';
import {
  BlackLayer,
  Choice,
  ClueList,
  type Clues,
  inScene,
  keys,
  Lit,
  Moving,
  Picture,
  Prop,
  Scene,
  ScenePicture,
  Scenes,
  Shade,
  Spot,
  Spots,
  Storm,
  sceneWith,
  TalkBubble,
  VoiceOver,
} from '#kit';
import { first, second, wanted } from '../lines.ts';
import { Plorq_Level64 as Level } from './level_case_mjzr.ts';

const at = inScene();

/** Somebody should look at it. */
const call: AnimationClip = {
  seconds: 2,
  loop: true,
  tracks: { '': { scale: keys([0, 1], [0.25, 1.12, 'quadOut'], [0.6, 1, 'sineInOut'], [2, 1]) } },
};

const Office = () => (
  <Scene name="office" frame="image/office" opens>
    <Storm name="storm" at={at(166, 178)} size={[220, 244]} />
    <Picture name="bars" art="window-bars" at={at(166, 178)} />
    <Node name="window" at={at(166, 178)} size={[240, 260]} />
    <Node name="tea" at={at(306, 630)} size={[80, 80]} />
    <Node name="keys" at={at(404, 272)} size={[130, 110]} />
    <Prop name="coat" art="coat" at={at(622, 150)} size={190} />
    <Node name="cell" at={at(640, 430)} size={[220, 380]} />
    <Shade
      name="officeLight"
      light="lamp"
      source={at(440, 560)}
      later={['storm', 'ceiling']}
      shadows={['inOffice/sk_man']}
    />
    <Node name="computer" at={at(436, 568)} size={[200, 180]}>
      <Prop name="monitor" art="desktop-computer" size={200} />
      <Moving name="news" clips={{ call }} plays="call" at={[0, 32]}>
        <Picture name="bulletin" art="bulletin" />
      </Moving>
    </Node>
    <Lit name="inOffice">
      <Node name="inCell" active={false}>
        <Node name="sk_youth" at={at(596, 622)} size={[110, 330]} anchor={[0.5, 0]} scale={0.56}>
          <Skeleton data="youth" animation="ku" />
        </Node>
        <Node name="sk_boss" at={at(686, 622)} size={[110, 330]} anchor={[0.5, 0]} scale={0.56}>
          <Skeleton data="boss" animation="ku" />
        </Node>
        <Picture name="grating" art="grating" at={at(639, 404)} />
      </Node>
      <Node name="atEase" at={at(236, 892)} />
      <Node name="sk_man" at={at(164, 846)} size={[150, 400]} anchor={[0.5, 0]}>
        <Skeleton data="man" animation="daiji" />
      </Node>
    </Lit>
    <Node name="talkNode">
      <TalkBubble name="man" at={at(250, 480)} />
      <TalkBubble name="youth" at={at(600, 320)} tail="right" />
    </Node>
  </Scene>
);

const Screen = () => (
  <Scene name="screen" frame="image/screen">
    <Node name="van" at={at(470, 600)} size={[240, 130]} />
    <Picture name="thing_4" art="plate" at={at(362, 618)} scale={0.82} />
    <Node name="onVideo" at={at(210, 820)} size={[190, 520]} anchor={[0.5, 0]}>
      <Skeleton data="wanted" animation="daiji" />
      <Node name="handL" at={[-58, 200]}>
        <Picture name="thing_1" art="bandage" />
      </Node>
      <Node name="handR" at={[58, 200]}>
        <Picture name="thing_2" art="coil" at={[0, -40]} />
      </Node>
      <Node name="face" at={[0, 357]}>
        <Picture name="scar" art="scar" active={false} at={[32, 34]} scale={0.66} />
      </Node>
    </Node>
    <Node name="flash" at={at(375, 516)} size={[640, 640]} opacity={0}>
      <Sprite frame="plain:white" type="sliced" />
    </Node>
    <Spots>
      <Spot id={1} at={at(150, 620)} size={[100, 90]} />
      <Spot id={2} at={at(270, 664)} size={[110, 120]} />
      <Spot id={3} at={at(210, 590)} size={[150, 240]} circle={[110, 230]} />
      <Spot id={4} at={at(362, 618)} size={[110, 80]} />
      <Spot id={5} at={at(612, 420)} size={[130, 200]} />
      <Spot id={6} at={at(211, 405)} size={[130, 100]} />
    </Spots>
  </Scene>
);

const Hall = () => (
  <Scene name="hall" frame="image/hall">
    <Storm name="storm" at={at(375, 438)} size={[338, 644]} />
    <Node name="outside" at={at(375, 438)} size={[338, 644]} />
    <Shade name="hallLight" light="lamp" source={at(375, 60)} />
    <Lit name="inHall">
      <Node name="partner" at={at(474, 760)} size={[130, 480]} anchor={[0.5, 0]} scale={0.8} active={false}>
        <Skeleton data="youth" animation="daiji" />
      </Node>
      <Node name="sk_youth" at={at(375, 790)} size={[200, 560]} anchor={[0.5, 0]} active={false}>
        <Skeleton data="youth" animation="daiji" />
        <Node name="handL" at={[-62, 216]}>
          <Prop name="thing_7" art="spray-can" size={78} at={[-4, 16]} />
        </Node>
        <Node name="torso" at={[0, 206]}>
          <Picture name="thing_8" art="strand" at={[44, 120]} scale={0.7} />
        </Node>
        <Node name="handR" at={[62, 216]}>
          <Picture name="thing_11" art="coil" at={[0, -50]} scale={0.8} />
        </Node>
      </Node>
      <Node name="sk_boss" at={at(350, 790)} size={[220, 560]} anchor={[0.5, 0]} active={false}>
        <Skeleton data="boss" animation="daiji" />
        <Node name="torso" at={[0, 200]}>
          <Picture name="thing_14" art="gap" at={[0, 60]} />
          <Picture name="thing_12" art="powder" at={[-46, 138]} scale={0.7} />
        </Node>
        <Node name="hips" at={[0, 200]}>
          <Picture name="thing_15" art="belt" scale={0.86} />
        </Node>
        <Node name="face" at={[0, 382]}>
          <Picture name="thing_13" art="gauze" at={[28, 60]} />
        </Node>
      </Node>
      <Picture name="door" art="door" at={at(206, 438)} anchor={[0, 0.5]} />
    </Lit>
    <Spots>
      <Spot id={7} at={at(303, 562)} size={[90, 110]} />
      <Spot id={8} at={at(417, 462)} size={[90, 100]} />
      <Spot id={9} at={at(375, 550)} size={[152, 250]} circle={[88, 230]} mark={[-38, 84]} />
      <Spot id={10} at={at(379, 350)} size={[150, 80]} />
      <Spot id={11} at={at(440, 622)} size={[90, 110]} />
      <Spot id={12} at={at(302, 452)} size={[100, 80]} />
      <Spot id={13} at={at(386, 352)} size={[110, 90]} />
      <Spot id={14} at={at(364, 510)} size={[118, 112]} />
      <Spot id={15} at={at(350, 592)} size={[190, 64]} />
      <Spot id={16} at={at(483, 480)} size={[110, 260]} />
    </Spots>
    <Node name="talkNode">
      <TalkBubble name="youth" at={at(462, 330)} />
      <TalkBubble name="boss" at={at(452, 320)} />
    </Node>
  </Scene>
);

export default (
  <Node name="level_case_mjzr" size={[750, 1334]}>
    <Level man="inOffice/sk_man" visitorA="inHall/sk_youth" visitorB="inHall/sk_boss" scar="face/scar" />
    <ScenePicture glass={<VoiceOver face="man" />}>
      <Scenes>
        <Office />
        <Screen />
        <Hall />
      </Scenes>
    </ScenePicture>
    <ClueList clues={[wanted, first, second]} />
    <Choice name="letIn" question="让他进来吗？" answers={{ yes: '开门', no: '不开' }} />
    <BlackLayer />
  </Node>
);

/** The door stands open, and they are there. */
const atDoor =
  (clues: Clues, ...visitors: string[]) =>
  (picture: Node) => {
    sceneWith('hall', clues)(picture);
    picture.find('door')!.scaleX = 0.12;
    for (const name of visitors) picture.find(`inHall/${name}`)!.active = true;
  };

export const answers = {
  2: sceneWith('screen', wanted),
  3: atDoor(first, 'sk_youth'),
  5: atDoor(second, 'partner', 'sk_boss'),
};
