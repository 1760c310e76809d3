import { Mask, Node, Skeleton, Sprite } from '#engine';
import {
  Answer,
  BlackLayer,
  Caught,
  CloseUp,
  DirectionType,
  Doorway,
  Draggable,
  IconButton,
  inScene,
  Light,
  Lit,
  Picture,
  Progress,
  Prop,
  Scene,
  ScenePicture,
  Scenes,
  Shade,
  sceneAs,
  TalkBubble,
  Text,
  TextButton,
  Title,
  ToucheDirection,
  ToucheRotate,
  UnderScene,
  VoiceOver,
} from '#kit';
import { messages } from '../lines.ts';
import { Plorq_Level63 as Level } from './level_case_jdgt.ts';

const at = inScene();

/** The small hand at a time when nobody has to be afraid. */
const EIGHT = 120;

/** Of whoever it stands in. Nobody sees it but the light. */
const Shadow = ({ of }: { of: string }) => (
  <Node name="unseen" opacity={0}>
    <Node name={`shadow_${of}`} size={[140, 360]} anchor={[0.5, 0]}>
      <Skeleton data={of} animation={of === 'wolfWife' ? 'zuo' : 'daiji'} />
    </Node>
  </Node>
);

const Bedroom = () => (
  <Scene name="room" frame="image/bedroom" opens>
    <Node name="bg0_windowRect" at={at(380, 220)} size={[240, 260]}>
      <Prop name="pane" art="window-night" size={[230, 250]} />
      <Picture name="brokenWindow" art="broken" size={[200, 216]} active={false} />
    </Node>
    <Prop name="bed" art="double-bed" at={at(190, 600)} size={[400, 230]} />
    <Prop name="tv" art="tv-stand" at={at(614, 560)} size={[264, 216]} />
    <Picture name="bg0_TvOpen" art="show" at={at(614, 514)} active={false} />
    <Shade name="roomLight" light="lamp" source={at(380, 400)} shadows={['sk_wife/unseen/shadow_wolfWife']}>
      <Light shape="pool" at={at(560, 420)} size={[760, 760]} colour="#584038" />
    </Shade>
    <Lit clues>
      <Prop name="bg0_airCtrl" art="air-conditioner" at={at(130, 90)} size={[200, 66]} />
      <Node name="bg0_bed_donw_rect" at={at(180, 720)} size={[250, 50]} />
      <Picture name="drawers" art="drawers" at={at(420, 620)} />
      <Node name="bg0_ChoutiRect1" at={at(420, 592)} size={[130, 62]} />
      <Node name="bg0_ChoutiRect2" at={at(420, 656)} size={[130, 62]} />
      <Picture name="bg0_chouti1" art="drawer" at={at(420, 604)} active={false} />
      <Picture name="bg0_chouti2" art="drawer" at={at(420, 670)} active={false} />
      <Picture name="bg0_line" art="cable" at={at(540, 700)} />
      <Picture name="bg0_bad_line" art="cable-cut" at={at(540, 700)} active={false} />
      <Prop name="bg0_oncePhone" art="mobile-phone" at={at(420, 528)} size={60} angle={70} />
      <Prop name="bg0_yifu" art="dress" at={at(90, 830)} size={110}>
        <Draggable />
      </Prop>
      <Prop name="bg0_tanzi" art="quilt" at={at(320, 850)} size={[190, 84]}>
        <Draggable />
      </Prop>
      <Prop name="bg0_jiandao" art="scissors" at={at(394, 586)} size={56} active={false}>
        <Draggable />
      </Prop>
      <Prop name="bg0_chuizi" art="hammer" at={at(444, 652)} size={58} active={false}>
        <Draggable />
      </Prop>
    </Lit>
    <Lit>
      <Node name="sk_wife" at={at(250, 690)} size={[140, 360]} anchor={[0.5, 0]} active={false}>
        <Skeleton data="wife" animation="daiji" />
        <Shadow of="wolfWife" />
      </Node>
      <Node name="wolves" active={false}>
        <Node name="sk_wolfWife" at={at(400, 770)} size={[140, 360]} anchor={[0.5, 0]}>
          <Skeleton data="wolfWife" animation="shuohua" />
        </Node>
        <Node name="sk_wolfMum" at={at(200, 780)} size={[140, 340]} anchor={[0.5, 0]}>
          <Skeleton data="wolfMum" animation="shuohua" />
        </Node>
      </Node>
    </Lit>
    <Node name="talkNode">
      <TalkBubble name="wife" at={at(260, 400)} />
      <TalkBubble name="wolfWife" at={at(420, 390)} />
    </Node>
    <Node name="toRead">
      <Answer at={at(420, 528)} size={[110, 90]} />
    </Node>
    <Node name="toDo">
      <Answer at={at(320, 850)} size={[210, 100]} to={at(250, 600)} />
      <Answer at={at(130, 90)} size={[220, 90]} />
      <Answer at={at(420, 588)} size={[90, 70]} to={at(540, 700)} />
      <Answer at={at(420, 654)} size={[90, 70]} to={at(380, 220)} />
    </Node>
  </Scene>
);

const Hands = ({ hour, minute, scale }: { hour: string; minute: string; scale: number }) => (
  <Node name="hands" scale={scale}>
    <Picture name={hour} art="hour-hand" anchor={[0.5, 0.08]} angle={60} />
    <Picture name={minute} art="minute-hand" anchor={[0.5, 0.08]} />
  </Node>
);

const Entrance = () => (
  <Scene name="entrance" frame="image/entrance">
    <Doorway name="bg1_door" art="security-door" beyond="light" at={at(380, 600)} scale={1.25}>
      <Node name="bg1_guanjia" active={false}>
        <Node name="sk_butler" size={[140, 390]} anchor={[0.5, 0]} scale={0.9}>
          <Skeleton data="butler" animation="daiji" />
        </Node>
      </Node>
      <Node name="bg1_baoan" active={false}>
        <Node name="sk_guard" size={[140, 390]} anchor={[0.5, 0]} scale={0.9}>
          <Skeleton data="guard" animation="daiji" />
        </Node>
      </Node>
    </Doorway>
    <Shade name="doorLight" light="lamp" source={at(380, 60)}>
      <Light shape="pool" at={at(375, 380)} size={[900, 900]} colour="#584038" />
    </Shade>
    <Node name="bg1_catEye" at={at(380, 206)} size={[110, 110]} />
    <Lit clues>
      <Node name="bg1_clock" at={at(124, 230)} size={[170, 170]}>
        <Picture name="face" art="clock-face" size={[170, 170]} />
        <Hands hour="bg1_house" minute="bg1_mine" scale={0.3} />
      </Node>
      <Node name="served" active={false}>
        <Picture name="trolley" art="trolley" at={at(380, 760)} />
        <Prop name="bg1_beizi" art="glass-of-milk" at={at(330, 612)} size={110} />
        <Picture name="bg1_pingzi" art="antidote" at={at(440, 606)}>
          <Draggable />
        </Picture>
      </Node>
    </Lit>
    <Node name="talkNode">
      <TalkBubble name="butler" at={at(400, 180)} />
      <TalkBubble name="guard" at={at(400, 180)} />
    </Node>
    <Node name="toTurn">
      <Answer at={at(124, 230)} size={[190, 190]} />
      <Answer at={at(380, 206)} size={[90, 90]} />
    </Node>
    <Node name="toOpen">
      <Answer at={at(380, 360)} size={[270, 480]} />
    </Node>
    <Node name="toMix">
      <Answer at={at(440, 606)} size={[100, 140]} to={at(330, 600)} />
    </Node>
  </Scene>
);

const SpyHole = () => (
  <Scene name="spyHole" frame="plain:black">
    <Node name="hole" at={at(375, 400)} size={[700, 700]}>
      <Sprite frame="spy-hole:ring" />
    </Node>
    <Node name="view" at={at(375, 400)} size={[630, 630]}>
      <Mask type="ellipse" />
      <Node name="outside" size={[630, 940]}>
        <Sprite frame="beyond:stairs" />
      </Node>
      <Node name="sk_butler" at={[-60, -250]} size={[140, 390]} anchor={[0.5, 0]} scale={1.2}>
        <Skeleton data="butler" animation="daiji" />
      </Node>
      <Picture name="trolley" art="trolley" at={[50, -230]} scale={1.1} />
      <Picture name="bg3_quan" art="menu" at={[50, -70]} active={false} />
      <Picture name="bg3_guogai" art="cover" at={[50, -62]}>
        <ToucheDirection
          driction={DirectionType.Up}
          touchDisc={40}
          callBackEvents="touchGuoGaiEnd"
          tapEvents="wonderAtCover"
        />
        <Answer size={[240, 170]} to={at(425, 250)} />
      </Picture>
      <Node name="lens" size={[630, 630]}>
        <Sprite frame="spy-hole:lens" />
      </Node>
    </Node>
    <TextButton name="btn_Leave" text="不看了" size={[210, 92]} at={at(140, 850)} />
    <Node name="talkNode">
      <TalkBubble name="butler" at={at(330, 200)} />
    </Node>
  </Scene>
);

const MumsRoom = () => (
  <Scene name="mumsRoom" frame="image/mums-room">
    <Shade name="mumsLight" light="lamp" source={at(560, 400)} shadows={['sk_mum/unseen/shadow_wolfMum']}>
      <Light shape="pool" at={at(300, 420)} size={[800, 800]} colour="#584038" />
    </Shade>
    <Lit clues>
      <Prop name="bg3_pig_phone" art="telephone" at={at(648, 460)} size={110} />
      <Picture name="bg3_zhu_zhengtou" art="cushion" at={at(190, 830)} />
      <Picture name="bg3_pig_food" art="food" at={at(380, 860)}>
        <Draggable />
      </Picture>
      <Prop name="bg3_banane" art="banana" at={at(548, 850)} size={110}>
        <Draggable />
      </Prop>
    </Lit>
    <Lit>
      <Node name="bg3_zhu_rect" at={at(190, 816)} size={[170, 150]} anchor={[0.5, 0]}>
        <Skeleton data="pig" animation="daiji" />
      </Node>
      <Node name="sk_mum" at={at(460, 740)} size={[140, 340]} anchor={[0.5, 0]}>
        <Skeleton data="mum" animation="daiji" />
        <Shadow of="wolfMum" />
      </Node>
    </Lit>
    <Node name="talkNode">
      <TalkBubble name="mum" at={at(480, 380)} />
    </Node>
    <Answer at={at(548, 850)} size={[130, 130]} to={at(460, 600)} />
    <Answer at={at(648, 460)} size={[140, 130]} />
  </Scene>
);

const Clock = () => (
  <CloseUp name="bg1_clockUI" hint="转动分针；点旁边，挂回去">
    <Node name="dial" size={[560, 560]}>
      <ToucheRotate rotateNode="bg1_mine_da" centerNode="dial" isHeld />
      <Picture name="face" art="clock-face" />
      <Hands hour="bg1_house_da" minute="bg1_mine_da" scale={1} />
    </Node>
  </CloseUp>
);

const MESSAGE = 166;

const Messages = () => (
  <CloseUp name="ruleUI" hint="点一下，放下手机">
    <Node name="phone" size={[500, 860]}>
      <Sprite frame="phone:night" />
    </Node>
    <Title name="title" text="信息" letters={44} at={[0, 330]} />
    <Node name="note">
      {messages.map((message, index) => (
        <Node name={`message_${index + 1}`} at={[0, 220 - index * MESSAGE]} size={[430, MESSAGE - 12]}>
          <Sprite frame={`panel:${index === messages.length - 1 ? 'white' : 'cream'}:120`} type="sliced" />
          <Text name="words" text={message} letters={27} size={[390, MESSAGE - 36]} />
        </Node>
      ))}
    </Node>
  </CloseUp>
);

export default (
  <Node name="level_case_jdgt" size={[750, 1334]}>
    <Level bg0_nvSk="sk_wife" bg3_mama_sk="sk_mum" />
    <ScenePicture
      glass={
        <>
          <VoiceOver face="me" />
          <Caught by={['wolfWife', 'wolfMum', 'wolfButler']} />
        </>
      }
    >
      <Scenes>
        <Bedroom />
        <Entrance />
        <SpyHole />
        <MumsRoom />
      </Scenes>
    </ScenePicture>
    <UnderScene>
      <Progress name="levelProgress" size={[440, 38]} at={[-50, -80]} />
      <IconButton name="ruleBtn" art="mobile-phone" click="showPhoneUI" at={[290, -80]} active={false}>
        <Node name="ruleRed" at={[36, 34]} size={[34, 34]}>
          <Sprite frame="badge:red:34" />
        </Node>
      </IconButton>
    </UnderScene>
    <Clock />
    <Messages />
    <BlackLayer />
  </Node>
);

export const answers = {
  1: sceneAs('room', { hides: ['toDo'] }),
  2: (picture: Node) => {
    sceneAs('entrance', { hides: ['toOpen', 'toMix'] })(picture);
    picture.find('bg1_house')!.angle = EIGHT;
  },
  '2_2': sceneAs('spyHole'),
  3: sceneAs('mumsRoom'),
  4: sceneAs('entrance', { shows: ['toOpen'], hides: ['toTurn'] }),
  5: sceneAs('entrance', { shows: ['served', 'toMix'], hides: ['toOpen'] }),
  6: sceneAs('room', {
    shows: ['toDo', 'sk_wife', 'bg0_chouti1', 'bg0_chouti2', 'bg0_jiandao', 'bg0_chuizi'],
    hides: ['toRead'],
  }),
  7: sceneAs('entrance', { shows: ['toOpen'], hides: ['served', 'toMix'] }),
};
