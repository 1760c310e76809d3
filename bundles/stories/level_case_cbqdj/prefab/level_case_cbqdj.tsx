import { BlockInput, Mask, Node, SeeThrough, Skeleton, Sprite } from '#engine';
import {
  Answer,
  BlackLayer,
  Caught,
  CloseUp,
  Draggable,
  Eyelids,
  FlyCoinCom,
  inScene,
  Light,
  Lit,
  Moving,
  Notes,
  NumScrollEffect,
  Picture,
  Progress,
  Prop,
  QuickClickCom,
  Scene,
  ScenePicture,
  Scenes,
  Shade,
  sceneAs,
  TalkBubble,
  Text,
  TimeLeft,
  Title,
  UnderScene,
  VoiceOver,
} from '#kit';
import * as clips from '../clips.ts';
import { orders } from '../lines.ts';
import { Plorq_Level62 as Level } from './level_case_cbqdj.ts';

const at = inScene();

interface GhostProps {
  who: 'boy' | 'mum';
  place: [x: number, y: number];
}

const Ghost = ({ who, place }: GhostProps) => (
  <Node name="pale">
    <SeeThrough alpha={0.7} />
    <Lit>
      <Node name={`sk_${who}`} at={place} size={[130, 300]} anchor={[0.5, 0]}>
        <Skeleton data={who} animation="daiji" />
      </Node>
    </Lit>
  </Node>
);

const Bedroom = () => (
  <Scene name="bedroom" frame="image/bedroom" opens>
    <Picture name="bed" art="bed" at={at(440, 660)} />
    <Shade name="morning" light="morning" />
    <Ghost who="boy" place={at(440, 560)} />
    <Node name="talkNode">
      <TalkBubble name="boy" at={at(470, 290)} />
    </Node>
  </Scene>
);

const Hallway = () => (
  <Scene name="hallway" frame="image/hallway">
    <Node name="clock" at={at(126, 230)} size={[130, 130]} />
    <Prop name="bg1_door" art="security-door" at={at(400, 596)} anchor={[0.5, 0]} size={[250, 460]} />
    <Shade name="hallLight" light="evening" />
    <Lit clues>
      <Picture name="bg1_biantiao" art="note-red" at={at(400, 486)} />
    </Lit>
    <Moving name="magicSk" clips={{ magic: clips.magic }} at={at(400, 380)} active={false}>
      <Picture name="circle" art="magic" />
    </Moving>
    <Ghost who="boy" place={at(190, 840)} />
    <Node name="talkNode">
      <TalkBubble name="boy" at={at(210, 560)} />
    </Node>
    <Answer at={at(400, 420)} size={[260, 460]} />
    <Answer at={at(400, 486)} size={[120, 140]} />
  </Scene>
);

const LivingRoom = () => (
  <Scene name="room" frame="image/room">
    <Picture name="bg2_jingzi" art="mirror" at={at(654, 470)} />
    <Shade
      name="roomLight"
      light="lamp"
      later={['phone']}
      shadows={['bg2_parents/sk_stepdad', 'bg2_parents/sk_stepmum']}
    >
      <Light shape="pool" at={at(600, 400)} size={[520, 720]} colour="#503c40" />
    </Shade>
    <Lit clues>
      <Prop name="bg2_ligth" art="ceiling-lamp" at={at(375, 66)} size={[170, 170]} />
      <Picture name="bg2_jiangzhuang" art="award" at={at(128, 170)} />
      <Picture name="bg2_photoNode" art="photo" at={at(120, 370)} scale={0.9} />
      <Picture name="bg2_panjueshu" art="paper" at={at(90, 800)} />
      <Prop name="bg2_idCard" art="identification-card" at={at(230, 860)} size={90} angle={8} />
      <Picture name="bg2_zhituan" art="ball" at={at(600, 800)} active={false} />
      <Picture name="btn_Leave" art="away" at={at(600, 60)} active={false} />
    </Lit>
    <Node name="bg2_nvGui" active={false}>
      <Ghost who="mum" place={at(526, 690)} />
    </Node>
    <Lit name="bg2_parents">
      <Node name="sk_stepdad" at={at(250, 760)} size={[140, 380]} anchor={[0.5, 0]}>
        <Skeleton data="stepdad" animation="daiji" />
      </Node>
      <Node name="sk_stepmum" at={at(386, 770)} size={[130, 360]} anchor={[0.5, 0]}>
        <Skeleton data="stepmum" animation="daiji" />
      </Node>
    </Lit>
    <Picture name="bg2_phone" art="tripod" at={at(470, 800)} />
    <Node name="talkNode">
      <TalkBubble name="stepdad" at={at(250, 350)} />
      <TalkBubble name="stepmum" at={at(400, 380)} tail="right" />
      <TalkBubble name="mum" at={at(560, 300)} tail="right" />
    </Node>
    <Answer at={at(470, 760)} size={[170, 250]} />
    <Answer at={at(654, 470)} size={[190, 390]} />
  </Scene>
);

const Mirror = () => (
  <Scene name="mirror" frame="image/glass">
    <Picture name="reflection" art="reflection" at={at(375, 470)} />
    <Picture name="bg3_boy_0000_s1" art="torn" at={at(438, 450)} scale={0.56} />
    <Picture name="bg3_boy_0000_s2" art="patched" at={at(438, 450)} scale={0.54} active={false} />
    <Picture name="bg3_boy_0001_linK" art="scarf" at={at(376, 402)} scale={0.8} />
    <Shade name="mirrorLight" light="phone" source={at(375, 440)}>
      <Light shape="pool" at={at(375, 420)} size={[800, 1100]} colour="#64788c" />
    </Shade>
    <Node name="bg3_xcsbRect" at={at(440, 470)} size={[80, 230]} />
    <Node name="bg3_bzRect" at={at(376, 410)} size={[130, 100]} />
    <Node name="bg3_ylsbRect" at={at(230, 430)} size={[190, 150]} />
    <Lit clues>
      <Picture name="bg3_biantiao" art="note-blue" at={at(170, 700)} active={false} />
      <Picture name="toYard" art="on" at={at(570, 796)} active={false} />
    </Lit>
    <Answer at={at(440, 450)} size={[90, 110]} />
    <Answer at={at(376, 410)} size={[120, 100]} />
    <Answer at={at(230, 430)} size={[200, 130]} />
  </Scene>
);

const Yard = () => (
  <Scene name="yard" frame="image/yard">
    <Node name="bg4_door" at={at(375, 360)} size={[250, 290]} />
    <Shade name="yardLight" light="snow" />
    <Lit clues>
      <Moving name="bg4_three" clips={{ rustle: clips.rustle }} at={at(110, 600)} size={[280, 330]} anchor={[0.5, 0]}>
        <Prop name="crown" art="deciduous-tree" anchor={[0.5, 0]} size={330} color="#7d92b8" />
      </Moving>
      <Picture name="bg4_jing" art="well" at={at(630, 640)} />
      <Node name="bg4_fengmu" at={at(190, 780)} size={[240, 220]}>
        <Picture name="grave" art="grave" />
        <Picture name="wetGrave" art="grave-wet" active={false} />
      </Node>
      <Node name="leaves">
        <Prop name="leaf_1" art="maple-leaf" at={at(130, 870)} size={56} active={false} />
        <Prop name="leaf_2" art="maple-leaf" at={at(250, 876)} size={56} active={false} />
      </Node>
      <Node name="besideWell" at={at(610, 640)}>
        <Moving name="bucket" clips={{ pour: clips.pour }} active={false}>
          <Prop name="pail" art="bucket" size={110} />
        </Moving>
      </Node>
    </Lit>
    <Lit>
      <Node name="bg4_dog" at={at(400, 640)} size={[200, 170]} anchor={[0.5, 0]}>
        <Skeleton data="dog" animation="daiji" />
        <Node name="inMouth" active={false}>
          <Prop name="bunch" art="bouquet" at={[54, -24]} size={78} angle={-110} />
        </Node>
      </Node>
    </Lit>
    <Prop name="bg4_flowers" art="bouquet" at={at(190, 840)} size={110} active={false}>
      <Draggable />
    </Prop>
    <Answer at={at(110, 440)} size={[240, 300]} />
    <Answer at={at(630, 640)} size={[230, 290]} />
    <Answer at={at(190, 840)} size={[130, 130]} to={at(400, 590)} />
  </Scene>
);

const Porch = () => (
  <Scene name="porch" frame="image/porch">
    <Shade name="porchLight" light="door" source={at(375, 330)} shadows={['inDoorway/sk_stepdad']} />
    <Lit name="inDoorway">
      <Node name="sk_stepdad" at={at(360, 800)} size={[140, 380]} anchor={[0.5, 0]} scale={1.35}>
        <Skeleton data="stepdad" animation="weixie" />
      </Node>
      <Node name="biter" at={at(860, 830)} size={[200, 170]} anchor={[0.5, 0]} scale={[-1.2, 1.2]} active={false}>
        <Skeleton data="dog" animation="jiao" />
      </Node>
    </Lit>
    <Picture name="stillLive" art="live" at={at(656, 380)} />
    <Node name="talkNode">
      <TalkBubble name="stepdad" at={at(380, 250)} />
    </Node>
  </Scene>
);

const Hospital = () => (
  <Scene name="hospital" frame="image/hospital">
    <Node name="atWindow" at={at(540, 190)} size={[196, 214]}>
      <SeeThrough alpha={0.5} />
      <Mask />
      <Node name="mum" at={[0, -290]} size={[130, 360]} anchor={[0.5, 0]}>
        <Skeleton data="mum" animation="xiao" />
      </Node>
    </Node>
    <Picture name="hospitalBed" art="hospital-bed" at={at(400, 720)} />
    <Node name="sk_boy" at={at(400, 724)} size={[120, 270]} anchor={[0.5, 0]}>
      <Skeleton data="boy" animation="xing" />
    </Node>
    <Picture name="blanket" art="blanket" at={at(486, 692)} size={[260, 86]} />
    <Node name="sk_dad" at={at(610, 880)} size={[140, 380]} anchor={[0.5, 0]}>
      <Skeleton data="dad" animation="daiji" />
    </Node>
    <Node name="dogBeside" at={at(130, 896)} size={[200, 170]} anchor={[0.5, 0]}>
      <Skeleton data="dog" animation="yao" />
    </Node>
    <Node name="talkNode">
      <TalkBubble name="dad" at={at(610, 560)} tail="right" />
    </Node>
  </Scene>
);

/** What the world sees of it. */
const Stream = () => (
  <CloseUp name="bg2_phone_ui" hint="点一下旁边，放下手机">
    <Node name="phone" size={[500, 860]}>
      <Sprite frame="phone:night" />
    </Node>
    <Title name="title" text="直播中 · 寻找小宇" letters={40} at={[0, 320]} />
    <Node name="husband" at={[-86, -30]} size={[140, 380]} anchor={[0.5, 0]} scale={0.8}>
      <Skeleton data="stepdad" animation="daiji" />
    </Node>
    <Node name="bg2_phone_ui_hand" at={[70, -30]} size={[130, 360]} anchor={[0.5, 0]} scale={0.8}>
      <Skeleton data="stepmum" animation="shuohua" />
    </Node>
    <Text name="words" text="求求好心人帮我们找找儿子" letters={32} colour="#ffffff" at={[0, -100]} />
    <Prop name="coinBag" art="money-bag" at={[-130, -180]} size={80} />
    <Title name="bg2_phone_ui_money" text="22" letters={56} at={[30, -180]}>
      <NumScrollEffect />
    </Title>
    <Node name="bg2_phone_ui_gift" at={[-120, -300]} size={[150, 150]}>
      <QuickClickCom
        clickCount={4}
        clickInterval={0.8}
        isNotThrough
        clickCallBackEvents="nudgeGift"
        callBackEvents="QuickClickGiftCB"
      />
      <Prop name="box" art="wrapped-gift" size={130} />
    </Node>
    <Node name="bg2_phone_ui_gift_open" at={[-120, -300]} size={[220, 190]} active={false}>
      {/* Thumbs that still go on do not put the phone away. */}
      <BlockInput />
      <Prop name="popper" art="party-popper" size={130} />
    </Node>
    <Text name="tapIt" text={'连点礼物，\n打赏他们'} letters={28} colour="#ffe27a" at={[80, -300]} size={[220, 80]} />
    <Node name="bg2_phone_ui_flyCoin">
      <FlyCoinCom centerNode="from" targetNode="coinBag" coinNode="coin" />
      <Node name="from" at={[-120, -300]}>
        <Prop name="coin" art="coin" size={50} active={false} />
      </Node>
    </Node>
  </CloseUp>
);

export default (
  <Node name="level_case_cbqdj" size={[750, 1334]}>
    <Level
      stepdad="bg2_parents/sk_stepdad"
      stepmum="bg2_parents/sk_stepmum"
      tree="bg4_three"
      dog="bg4_dog"
      bitten="inDoorway/sk_stepdad"
    />
    <ScenePicture
      glass={
        <>
          <Eyelids />
          <VoiceOver face="boy" />
          <Caught by={['stepdad', 'stepmum']} does="weixie" />
        </>
      }
    >
      <Scenes>
        <Bedroom />
        <Hallway />
        <LivingRoom />
        <Mirror />
        <Yard />
        <Porch />
        <Hospital />
      </Scenes>
    </ScenePicture>
    <UnderScene>
      <Progress name="levelProgress" size={[400, 34]} at={[-40, -50]} />
      <TimeLeft text="快逃！" at={[-40, -150]} />
    </UnderScene>
    <Notes name="orders" title="纸条" lines={orders} art="page-with-curl" at={[290, 0]} isUnderScene />
    <Stream />
    <CloseUp name="bg2_idCardUI" hint="点一下，收起来" page="student-card" />
    <CloseUp name="bg2_panjueshu_UI" hint="点一下，收起来" page="verdict" />
    <CloseUp name="firstNote" hint="点一下，收起来" page="rules-1" />
    <CloseUp name="secondNote" hint="点一下，收起来" page="rules-2" />
    <CloseUp name="thirdNote" hint="点一下，收起来" page="rules-3" />
    <BlackLayer />
  </Node>
);

export const answers = {
  1: sceneAs('hallway'),
  2: sceneAs('room', { shows: ['bg2_nvGui'] }),
  3: sceneAs('mirror'),
  4: sceneAs('yard', { shows: ['bg4_flowers'] }),
};
