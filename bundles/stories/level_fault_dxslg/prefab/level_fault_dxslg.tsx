import { Node, Skeleton } from '#engine';
import {
  Answer,
  BlackLayer,
  Choice,
  CloseUp,
  ClueList,
  type Clues,
  DirectionType,
  Doorway,
  Draggable,
  inScene,
  Lit,
  Noise,
  Paper,
  Picture,
  Prop,
  Scene,
  ScenePicture,
  Scenes,
  Shade,
  Spot,
  Spots,
  sceneWith,
  TalkBubble,
  Tool,
  ToucheDirection,
  VoiceOver,
} from '#kit';
import { inFlat, onLady, onNightGuest, onStudent } from '../lines.ts';
import { Plorq_Level73 as Level } from './level_fault_dxslg.ts';

const at = inScene();

const Flat = () => (
  <Scene name="flat" frame="image/flat" opens>
    <Node name="sofa" at={at(130, 520)} size={[160, 110]} />
    <Picture name="photo" art="photo" at={at(120, 250)} />
    <Shade name="flatLight" light="evening" />
    <Lit clues>
      <Picture name="thing_4" art="advert" at={at(656, 270)} scale={0.86} />
      <Picture name="thing_5" art="food" at={at(636, 600)} />
      <Picture name="cushion" art="cushion" at={at(560, 830)} active={false} />
      <Picture name="flying" art="dusty" at={at(130, 800)} />
      <Picture name="flyingNormal" art="frisbee" at={at(130, 800)} active={false} />
      <Prop name="mabu" art="towel" at={at(270, 480)} size={96}>
        <Draggable />
      </Prop>
    </Lit>
    <Lit name="inFlat">
      <Node name="dogSp" at={at(350, 830)} size={[220, 200]} anchor={[0.5, 0]} scale={1.2}>
        <Skeleton data="dog" animation="idle01" />
      </Node>
    </Lit>
    <Tool name="wipe" art="towel" does="wipe" />
    <Answer at={at(270, 480)} size={[110, 110]} to={at(130, 800)} />
    <Spots>
      <Spot id={1} at={at(400, 730)} size={[330, 220]} />
      <Spot id={2} at={at(560, 830)} size={[170, 130]} />
      <Spot id={3} at={at(130, 800)} size={[150, 100]} />
      <Spot id={4} at={at(656, 270)} size={[140, 170]} />
      <Spot id={5} at={at(636, 600)} size={[190, 230]} />
    </Spots>
  </Scene>
);

const visitor = at(375, 850);

const Student = () => (
  <Node name="sk_youth" at={visitor} size={[200, 600]} anchor={[0.5, 0]} active={false}>
    <Skeleton data="role1" animation="idle" />
    <Node name="handL" at={[-139, 264]}>
      <Prop name="thing_7" art="mobile-phone" size={76} />
    </Node>
    <Node name="torso" at={[0, 221]}>
      <Picture name="thing_8" art="stain" at={[40, 116]} />
    </Node>
    <Node name="handR" at={[139, 264]}>
      <Picture name="thing_9" art="plasters" scale={0.8} />
    </Node>
    <Node name="hips" at={[0, 221]}>
      <Prop name="thing_10" art="rope-coil" size={74} at={[52, -10]} />
      <Picture name="corner" art="card" at={[-34, -24]} scale={0.44} angle={80} />
      <Picture name="xsz" art="card" at={[-34, 24]} active={false} />
    </Node>
    <Node name="studyRect" at={[-34, 200]} size={[90, 90]}>
      <ToucheDirection
        look="corner"
        driction={DirectionType.Up}
        touchDisc={36}
        callBackEvents="pullCard"
        tapEvents="hintAtCard"
      />
      <Answer to={at(341, 520)} />
    </Node>
  </Node>
);

const NightGuest = () => (
  <Node name="sk_boy" at={visitor} size={[200, 580]} anchor={[0.5, 0]} active={false}>
    <Skeleton data="role2" animation="idle01" />
    <Node name="handL" at={[-139, 264]}>
      <Picture name="thing_12" art="umbrella" at={[0, -60]} />
    </Node>
    <Node name="handR" at={[135, 264]}>
      <Prop name="thing_13" art="key" size={66} at={[0, -16]} />
    </Node>
    <Node name="face" at={[0, 397]}>
      <Picture name="thing_11" art="strand" at={[74, -20]} scale={0.8} />
    </Node>
  </Node>
);

const Lady = () => (
  <Node name="sk_aunt" at={visitor} size={[200, 600]} anchor={[0.5, 0]} active={false}>
    <Skeleton data="role3" animation="idle01" />
    <Node name="handL" at={[-139, 264]}>
      <Picture name="thing_16" art="birthmark" at={[-5, -11]} scale={0.5} />
    </Node>
    <Node name="torso" at={[0, 221]}>
      <Picture name="thing_18" art="stall" at={[0, 90]} active={false} />
    </Node>
    <Node name="hips" at={[0, 221]}>
      <Picture name="thing_19" art="paints" at={[-30, -40]} scale={0.9} active={false} />
      <Prop name="thing_20" art="welding-gun" size={84} at={[64, -16]} active={false} />
    </Node>
  </Node>
);

const Door = () => (
  <Scene name="door" frame="image/door">
    <Doorway name="frontDoor" art="security-door" beyond="stairs" at={at(375, 746)} scale={1.5} />
    <Shade name="doorLight" light="evening" later={['moon', 'lamp', 'morning']} sources={{ lamp: at(375, 40) }} />
    <Lit clues>
      <Node name="airConditioner" at={at(632, 96)} size={[210, 76]}>
        <Prop name="box" art="air-conditioner" size={[210, 76]} />
      </Node>
      <Picture name="cold" art="cold" at={at(632, 200)} active={false} />
      <Picture name="hot" art="hot" at={at(632, 200)} active={false}>
        <Picture name="degrees" art="degrees" at={[67, 114]} scale={0.81} />
      </Picture>
    </Lit>
    <Lit name="visitors">
      <Student />
      <NightGuest />
      <Lady />
      <Node name="dog2" at={at(580, 860)} size={[220, 200]} anchor={[0.5, 0]} scale={[-1, 1]} active={false}>
        <Skeleton data="dog" animation="qinre" />
      </Node>
    </Lit>
    <Node name="warmer" active={false}>
      <Answer at={at(632, 96)} size={[230, 110]} />
    </Node>
    <Noise name="qiaomen" text="咚！咚！" at={at(375, 130)} />
    <Noise name="xxss" text="悉悉索索……" at={at(375, 130)} />
    <Spots>
      <Spot id={6} at={at(341, 612)} size={[120, 100]} />
      <Spot id={7} at={at(236, 586)} size={[110, 110]} />
      <Spot id={8} at={at(415, 513)} size={[90, 90]} />
      <Spot id={9} at={at(514, 586)} size={[100, 100]} />
      <Spot id={10} at={at(430, 640)} size={[100, 90]} />
      <Spot id={11} at={at(449, 474)} size={[80, 150]} />
      <Spot id={12} at={at(205, 628)} size={[120, 220]} />
      <Spot id={13} at={at(510, 602)} size={[100, 100]} />
      <Spot id={14} at={at(590, 760)} size={[210, 190]} />
      <Spot id={15} at={at(375, 470)} size={[120, 80]} />
      <Spot id={16} at={at(249, 584)} size={[100, 100]} />
      <Spot id={17} at={at(375, 388)} size={[170, 210]} />
      <Spot id={18} at={at(375, 538)} size={[120, 80]} />
      <Spot id={19} at={at(345, 668)} size={[90, 90]} />
      <Spot id={20} at={at(444, 644)} size={[100, 90]} />
    </Spots>
    <Node name="talkNode">
      <TalkBubble name="youth" at={at(440, 320)} />
      <TalkBubble name="boy" at={at(420, 330)} />
      <TalkBubble name="aunt" at={at(440, 320)} />
    </Node>
  </Scene>
);

const Dog = ({ name, does, x, y = 860 }: { name: string; does: 'paxia' | 'qinre' | 'zou'; x: number; y?: number }) => (
  <Node name={name} at={at(x, y)} size={[220, 200]} anchor={[0.5, 0]}>
    <Skeleton data="dog" animation={does} />
  </Node>
);

const Park = () => (
  <Scene name="park" frame="image/park">
    <Node name="tired" active={false}>
      <Dog name="worn" does="paxia" x={180} y={890} />
      <Node name="sporty" at={at(580, 810)} size={[160, 400]} anchor={[0.5, 0]} scale={0.54}>
        <Skeleton data="role1" animation="fuwocheng" />
      </Node>
    </Node>
    <Node name="happy" active={false}>
      <Dog name="loved" does="qinre" x={270} />
      <Node name="hugging" at={at(460, 860)} size={[140, 350]} anchor={[0.5, 0]}>
        <Skeleton data="xiaomei" animation="baogou" />
      </Node>
    </Node>
    <Node name="gone" active={false}>
      <Picture name="left" art="frisbee" at={at(375, 830)} />
    </Node>
    <Node name="together" active={false}>
      <Node name="sk_xiaomei" at={at(640, 850)} size={[140, 350]} anchor={[0.5, 0]}>
        <Skeleton data="xiaomei" animation="daiji" />
        <Picture name="hers" art="umbrella" at={[70, 110]} scale={0.8} />
      </Node>
      <Node name="sk_man" at={at(-60, 850)} size={[150, 340]} anchor={[0.5, 0]} scale={1.12}>
        <Skeleton data="man" animation="daiji" skin="dressed" />
      </Node>
      <Dog name="sk_dog" does="qinre" x={130} y={880} />
    </Node>
    <Node name="talkNode">
      <TalkBubble name="man" at={at(200, 460)} />
      <TalkBubble name="xiaomei" at={at(640, 490)} tail="right" />
      <TalkBubble name="dog" at={at(420, 650)} />
    </Node>
    <Paper name="des" size={[690, 130]} at={at(375, 120)} />
  </Scene>
);

export default (
  <Node name="level_fault_dxslg" size={[750, 1334]}>
    <Level
      mabuAni="flat/wipe"
      role1="visitors/sk_youth"
      role2="visitors/sk_boy"
      role3="visitors/sk_aunt"
      walker="together/sk_man"
      dogOnWalk="together/sk_dog"
    />
    <ScenePicture glass={<VoiceOver face="man" />}>
      <Scenes>
        <Flat />
        <Door />
        <Park />
      </Scenes>
    </ScenePicture>
    <ClueList clues={[inFlat, onStudent, onNightGuest, onLady]} />
    <Paper name="thought" size={[560, 90]} at={[-40, -404]} />
    <Choice name="selectRoot" question="把宝仔交给他吗？" answers={{ yes: '交给他', no: '不交' }} />
    <CloseUp name="hotpotView" hint="点一下，还给他" page="hotpot" />
    <BlackLayer />
  </Node>
);

/** The door stands open, and nobody but that visitor is there, with all that he has on him. */
const atDoor =
  (clues: Clues, ...there: string[]) =>
  (picture: Node) => {
    sceneWith('door', clues)(picture);
    picture.find('frontDoor/beyond/leaf')!.scaleX = 0.14;
    for (const visitor of picture.find('visitors')!.children) visitor.active = there.includes(visitor.name);
    for (const name of there) picture.find(name)!.active = true;
  };

export const answers = {
  1: (picture: Node) => {
    sceneWith('flat', inFlat)(picture);
    picture.find('cushion')!.active = true;
  },
  3: atDoor(onStudent, 'sk_youth'),
  6: atDoor(onNightGuest, 'sk_boy', 'dog2'),
  9: atDoor(onLady, 'sk_aunt', 'warmer', 'thing_18', 'thing_19', 'thing_20'),
};
