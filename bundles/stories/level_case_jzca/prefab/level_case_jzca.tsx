import { type AnimationClip, Node, Skeleton, Sprite } from '#engine';
import {
  Answer,
  BlackLayer,
  Caught,
  Choice,
  CloseUp,
  Curtains,
  Doorway,
  Draggable,
  inScene,
  keys,
  LidToilet,
  Lit,
  Moving,
  Phone,
  Picture,
  Prop,
  Scene,
  ScenePicture,
  Scenes,
  Shade,
  sceneAs,
  TalkBubble,
  Title,
  UnderBanner,
  VoiceOver,
} from '#kit';
import { Plorq_Level61 as Level } from './level_case_jzca.ts';

const at = inScene();

const Back = ({ word = '返回' }: { word?: string }) => (
  <Node name="backBtn" at={at(66, 58)} size={[96, 96]}>
    <Sprite frame="badge:cream:96" />
    <Title name="word" text={word} letters={32} size={[86, 50]} at={[0, 3]} />
  </Node>
);

/** About to fall. */
const totter: AnimationClip = {
  seconds: 2.4,
  loop: true,
  tracks: { '': { angle: keys([0, 0], [0.2, 9], [0.4, -7], [0.6, 5], [0.8, 0], [2.4, 0]) } },
};
const blink: AnimationClip = {
  seconds: 3.4,
  loop: true,
  tracks: { '': { scaleY: keys([0, 1], [2, 1], [2.08, 0.08], [2.16, 1], [3.4, 1]) } },
};
/** Whoever plays dead should not do that. */
const wiggle: AnimationClip = {
  seconds: 4,
  loop: true,
  tracks: { '': { angle: keys([0, 0], [2.6, 0], [2.72, 7], [2.84, -5], [2.96, 6], [3.1, 0], [4, 0]) } },
};

const Outside = () => (
  <Scene name="outside" frame="image/outside" opens>
    <Node name="shoes" at={at(120, 790)} size={[180, 110]} />
    <Node name="steps" at={at(385, 820)} size={[170, 170]} />
    <Doorway name="doorNode" art="security-door" open={0.22} at={at(375, 704)} scale={1.36} />
    <Shade name="stairLight" light="lamp" source={at(375, 60)} />
  </Scene>
);

const Living = () => (
  <Scene name="living" frame="image/living">
    <Doorway name="zoulangRect" open={1} at={at(118, 640)} />
    <Prop name="tvNode" art="tv-stand" at={at(372, 690)} anchor={[0.5, 0]} size={[286, 234]}>
      <Picture name="screen" art="news" active={false} at={[0, 170]} scale={0.867} />
    </Prop>
    <Shade name="livingLight" light="moon" later={['phone']} sources={{ phone: at(372, 520) }} />
    <Lit clues>
      <Curtains name="curtain" at={at(630, 110)} size={[226, 560]} />
      <Prop name="remoteControl" art="remote-control" at={at(330, 782)} size={92} angle={70}>
        <Draggable />
      </Prop>
    </Lit>
    <Lit name="inLiving">
      <Node name="intruder" at={at(110, 800)} size={[150, 400]} anchor={[0.5, 0]} scale={1.2} active={false}>
        <Skeleton data="thief" animation="zou" />
      </Node>
    </Lit>
    <Lit clues>
      <Curtains name="hiding" open={1} at={at(375, -130)} size={[860, 1240]} active={false} />
    </Lit>
    <Node name="wayOut" active={false}>
      <Back word="快溜" />
    </Node>
    <Node name="toLure">
      <Answer at={at(330, 782)} size={[120, 90]} to={at(372, 520)} />
    </Node>
    <Node name="toHide" active={false}>
      <Answer at={at(640, 390)} size={[210, 580]} />
    </Node>
  </Scene>
);

const Hall = () => (
  <Scene name="hall" frame="image/hall">
    <Doorway name="woshiRect" at={at(135, 626)} />
    <Doorway name="cesuoRect" open={0.22} beyond="light" at={at(375, 626)} />
    <Doorway name="chufangRect" open={0.6} at={at(615, 626)} />
    <Shade name="hallLight" light="door" source={at(448, 430)} />
    <Lit clues>
      <Prop name="phoneNodeRect" art="telephone" at={at(620, 650)} size={112} />
    </Lit>
    <Back />
    <Answer at={at(375, 430)} size={[230, 420]} />
  </Scene>
);

const LockedDoor = () => (
  <Scene name="lockedDoor" frame="image/locked-door">
    <Doorway name="bg3_doorNode" beyond="stairs" at={at(375, 690)} scale={1.54}>
      <Picture name="anteroom" art="anteroom" at={[0, 192]} />
      <Doorway name="bg3_droo1Rect" at={[-44, 70]} scale={0.4} />
      <Doorway name="bg3_droo2Rect" open={0.22} beyond="light" at={[44, 70]} scale={0.4} />
    </Doorway>
    <Picture name="note" art="note" at={at(640, 300)} />
    <Answer at={at(443, 460)} size={[150, 260]} />
    <Node name="lightSwitch" at={at(606, 472)} size={[80, 80]} />
    <Shade name="doorLight" light="lamp" later={['door']} source={at(375, 40)} sources={{ door: at(487, 540) }} />
    <Back />
  </Scene>
);

const Kitchen = () => (
  <Scene name="kitchen" frame="image/kitchen">
    <Node name="bg4_guizi" at={at(258, 200)} size={[330, 210]}>
      <Picture name="cupboard" art="cupboard" />
      <Moving name="looseBowl" clips={{ totter }} plays="totter" at={[96, -94]}>
        <Picture name="one" art="bowl" />
      </Moving>
    </Node>
    <Node name="fridgeNote" at={at(629, 523)} size={[100, 110]} />
    <Shade name="kitchenLight" light="moon" />
    <Lit clues>
      <Prop name="bg4_newspaper" art="rolled-up-newspaper" at={at(400, 704)} size={120} />
    </Lit>
    <Back />
  </Scene>
);

const Bathroom = () => (
  <Scene name="bathroom" frame="image/bathroom">
    <Doorway name="bathDoor" open={0.22} beyond="light" at={at(130, 640)} />
    <LidToilet name="toiletNode" at={at(610, 720)} scale={1.24} />
    <Node name="bg5_sltRect" at={at(372, 500)} size={[210, 150]} />
    <Shade name="bathLight" light="door" source={at(203, 440)} shadows={['passing']} />
    <Node name="listener" at={at(165, 805)} size={[230, 210]} />
    <Node name="outsideDoor" opacity={0}>
      <Node name="passing" at={at(120, 690)} size={[150, 400]} anchor={[0.5, 0]}>
        <Skeleton data="thief" animation="zou" />
      </Node>
    </Node>
    <Lit name="inBath">
      <Node name="sk_girl" at={at(480, 840)} size={[150, 360]} anchor={[0.5, 0]} active={false}>
        <Skeleton data="girl" animation="kaobei" />
      </Node>
    </Lit>
    <Back />
    <Answer at={at(610, 620)} size={[190, 260]} />
  </Scene>
);

const ToiletView = () => (
  <Scene name="toiletView" frame="image/toilet">
    <Node name="around" at={at(375, 460)} size={[750, 1210]} />
    <Prop name="keyNode" art="key" at={at(375, 486)} size={110} />
    <Picture name="hairNode" art="hair" at={at(375, 470)}>
      <Draggable />
    </Picture>
    <Back />
    <Answer at={at(375, 470)} size={[300, 260]} to={at(620, 700)} />
  </Scene>
);

const FirstRoom = () => (
  <Scene name="firstRoom" frame="image/first-room">
    <Shade name="bedLight" light="moon" />
    <Moving name="badRole" clips={{ blink }} plays="blink" at={at(330, 704)} size={[110, 70]}>
      <Prop name="eyes" art="eyes" size={74} />
    </Moving>
    <Back />
  </Scene>
);

const SecondRoom = () => (
  <Scene name="secondRoom" frame="image/second-room">
    <Prop name="wardrobe" art="wardrobe" at={at(120, 650)} anchor={[0.5, 0]} />
    <Shade name="lastLight" light="moon" later={['ceiling']} />
    <Node name="before">
      <Lit>
        <Node name="shitiRect" at={at(400, 760)} size={[520, 180]}>
          <Moving name="toes" clips={{ wiggle }} plays="wiggle" at={[236, 14]}>
            <Picture name="one" art="foot" scale={0.6} angle={-14} />
          </Moving>
          <Picture name="cover" art="sheet" />
        </Node>
      </Lit>
      <Back />
    </Node>
    <Node name="afterwards" active={false}>
      <Lit>
        <Node name="sk_mum" at={at(116, 730)} size={[140, 360]} anchor={[0.5, 0]}>
          <Skeleton data="mum" animation="daiji" />
        </Node>
        <Node name="sk_caught" at={at(636, 730)} size={[140, 400]} anchor={[0.5, 0]}>
          <Skeleton data="caught" animation="daiji" />
        </Node>
        <Picture name="pinned" art="cap" at={at(640, 270)} />
        <Prop name="inWall" art="kitchen-knife" at={at(606, 236)} size={110} />
        <Node name="sk_dad" at={at(280, 860)} size={[150, 380]} anchor={[0.5, 0]}>
          <Skeleton data="dad" animation="daiji" />
        </Node>
        <Node name="sk_girl" at={at(470, 870)} size={[140, 360]} anchor={[0.5, 0]}>
          <Skeleton data="girl" animation="daiji" />
        </Node>
      </Lit>
      <Node name="talkNode">
        <TalkBubble name="caught" at={at(630, 326)} tail="right" />
        <TalkBubble name="dad" at={at(270, 600)} />
      </Node>
    </Node>
    <Answer at={at(400, 760)} size={[540, 200]} />
  </Scene>
);

const ShitiView = () => (
  <Scene name="shitiView" frame="image/under-sheet">
    <Shade name="nearLight" light="moon" />
    <Lit name="near">
      <Moving name="foot" clips={{ wiggle }} plays="wiggle" at={at(628, 470)}>
        <Picture name="one" art="foot" scale={1.3} angle={-14} />
      </Moving>
      <Picture name="cover" art="sheet" at={at(270, 520)} scale={1.5} />
    </Lit>
    <Lit clues>
      <Prop name="daoNode" art="kitchen-knife" at={at(430, 780)} size={170} />
    </Lit>
    <Answer at={at(430, 780)} size={[200, 190]} />
    <Node name="behindHer" active={false}>
      <Node name="sk_thief" at={at(560, 1000)} size={[150, 400]} anchor={[0.5, 0]} scale={2} color="#2a2550">
        <Skeleton data="thief" animation="daiji" />
      </Node>
    </Node>
    <Node name="talkNode">
      <TalkBubble name="thief" at={at(540, 200)} tail="right" />
    </Node>
  </Scene>
);

export default (
  <Node name="level_case_jzca" size={[750, 1334]}>
    <Level kaobeiSk="inBath/sk_girl" />
    <ScenePicture
      glass={
        <>
          <Caught by={['thief']} />
          <VoiceOver face="girl" />
        </>
      }
    >
      <Scenes>
        <Outside />
        <Living />
        <Hall />
        <LockedDoor />
        <Kitchen />
        <Bathroom />
        <ToiletView />
        <FirstRoom />
        <SecondRoom />
        <ShitiView />
      </Scenes>
    </ScenePicture>
    <Choice
      name="huxiView"
      question="心快跳出来了！深呼吸，冷静一下？"
      answers={{ huxiYesBtn: '深呼吸', huxiNoBtn: '憋不住了' }}
    />
    <UnderBanner>
      <Phone name="phoneView" title="打给邻居求助？" answers={{ phoneYesBtn: '打', phoneNoBtn: '不打' }} />
    </UnderBanner>
    <CloseUp name="newspaperView" hint="点一下，放下报纸" page="paper" />
    <BlackLayer />
  </Node>
);

export const answers = {
  2: sceneAs('hall'),
  '2_2': sceneAs('bathroom'),
  '2_2_3': sceneAs('toiletView'),
  3: sceneAs('living'),
  4: sceneAs('living', { shows: ['toHide'], hides: ['toLure'] }),
  6: sceneAs('lockedDoor', { hides: ['bg3_doorNode/beyond/leaf'] }),
  '6_2': sceneAs('secondRoom'),
  '6_2_3': sceneAs('shitiView'),
};
