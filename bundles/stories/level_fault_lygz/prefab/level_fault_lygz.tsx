import { Mask, Node, Skeleton, Sprite } from '#engine';
import {
  Answer,
  BlackLayer,
  Caught,
  Doorway,
  Draggable,
  Eyelids,
  inScene,
  LidToilet,
  Light,
  Lit,
  Moving,
  Notes,
  Picture,
  Prop,
  Scene,
  ScenePicture,
  Scenes,
  ScratchTool_Level66,
  Shade,
  Stages,
  sceneAs,
  TalkBubble,
  TimeLeft,
  UnderScene,
  VoiceOver,
} from '#kit';
import * as clips from '../clips.ts';
import { orders } from '../lines.ts';
import { Plorq_Level66 as Level } from './level_fault_lygz.ts';

const at = inScene();
const Ward = () => (
  <Scene name="ward" frame="image/ward" opens>
    <Node name="window" at={at(470, 110)} size={[170, 160]} />
    <Node name="doorSign" at={at(250, 372)} size={[60, 70]} />
    <Doorway name="doctorDoor" at={at(124, 612)} art="ward-door" beyond="dark">
      <Node name="atDoor" size={[140, 390]} anchor={[0.5, 0]} scale={0.92} active={false}>
        <Skeleton data="staff" animation="daiji" />
      </Node>
    </Doorway>
    <Prop name="bg0_guizi_close" art="wardrobe" at={at(406, 632)} anchor={[0.5, 0]} size={[204, 320]} />
    <Node name="bg0_guizi_open" at={at(406, 632)} size={[260, 320]} anchor={[0.5, 0]} active={false}>
      <Sprite frame="image/wardrobe-open" />
      <Picture name="bg0_guizi_yifu" art="hoodie-hung" at={[0, 165]} size={[140, 180]} active={false} />
    </Node>
    <Picture name="bed" art="bunk" at={at(618, 460)}>
      <Node name="bg0_blood" at={[88, 128]} size={[90, 60]} />
    </Picture>
    <Shade name="wardLight" light="ward" later={['door']} sources={{ door: at(197, 412) }}>
      <Light shape="pool" at={at(640, 420)} size={[560, 700]} colour="#58685c" />
      <Light shape="pool" at={at(120, 420)} size={[460, 700]} colour="#38504c" />
    </Shade>
    <Lit clues>
      <Picture name="bg0_shouze" art="sheet" at={at(290, 226)} scale={0.94} />
      <LidToilet name="bg0_matong" open={1} at={at(110, 880)} />
      <Prop name="phone" art="mobile-phone" at={at(592, 572)} size={44} angle={70} />
      <Picture name="bg0_drag_yifu" art="hoodie" at={at(390, 790)}>
        <Draggable />
      </Picture>
    </Lit>
    <Lit>
      <Node name="bg0_doctorNode1" active={false}>
        <Node name="sk_staff" at={at(300, 860)} size={[150, 390]} anchor={[0.5, 0]} scale={1.2}>
          <Skeleton data="staff" animation="daiji" />
        </Node>
      </Node>
    </Lit>
    <Node name="talkNode">
      <TalkBubble name="staff" at={at(330, 400)} />
    </Node>
    <Node name="toRead">
      <Answer at={at(290, 226)} size={[150, 190]} />
    </Node>
    <Node name="toTidy">
      <Node name="toHang">
        <Answer at={at(390, 790)} size={[220, 120]} to={at(406, 480)} />
      </Node>
      <Answer at={at(110, 790)} size={[140, 190]} />
    </Node>
  </Scene>
);

const Desk = () => (
  <Scene name="desk" frame="image/desk">
    <Shade name="deskLight" light="ward">
      <Light shape="pool" at={at(375, 240)} size={[1100, 760]} colour="#586860" />
    </Shade>
    <Lit clues>
      <Picture name="cabinetOpen" art="cabinet-open" at={at(180, 600)} />
      <Picture name="bg1_drag_dao" art="knife" at={at(180, 640)} active={false}>
        <Draggable />
      </Picture>
      <Picture name="bg1_guizi_close" art="cabinet" at={at(180, 600)} />
      <Picture name="bg1_shouce_rect" art="handbook" at={at(540, 620)} />
      <Picture name="bg1_shouce_open" art="handbook-open" at={at(530, 640)} active={false} />
      <Picture name="btn_Leave" art="back" at={at(130, 850)} />
    </Lit>
    <Answer at={at(180, 600)} size={[240, 220]} to={at(540, 620)} />
  </Scene>
);

const Knocker = () => (
  <>
    <Picture name="clear" art="clear" />
    <Node name="round" size={[340, 302]}>
      <Mask />
      <Node name="sk_roommate" at={[-20, -270]} size={[140, 340]} anchor={[0.5, 0]} scale={1.2}>
        <Skeleton data="roommate" animation="daiji" />
      </Node>
    </Node>
  </>
);

/** Staggered, so that it does not matter in which rows somebody wipes. */
const checks = [-64, -32, 0, 32, 64].flatMap((x, column) =>
  [-56, -28, 0, 28].map(y => <Node at={[x, y + column * 6]} size={[10, 10]} />),
);

/** The finger wipes it, twice as large as it is. */
const FoggyPane = () => (
  <Node name="bg2_scratchNode" at={at(216, 275)} size={[170, 151]} scale={2}>
    <ScratchTool_Level66 completeRatio={0.4} checkPoint="checks" />
    <Picture name="fog" art="fog" size={[170, 151]} />
    <Node name="mask" size={[170, 151]}>
      <Mask type="drawn" />
      <Node name="half" scale={0.5}>
        <Knocker />
      </Node>
    </Node>
    <Node name="checks">{checks}</Node>
  </Node>
);

const Hall = () => (
  <Scene name="hall" frame="image/hall">
    <Shade name="hallLight" light="ward">
      <Light shape="pool" at={at(610, 260)} size={[520, 640]} colour="#587068" />
    </Shade>
    <Lit clues>
      <Node name="pane" at={at(216, 275)}>
        <Knocker />
      </Node>
      <FoggyPane />
      <Prop name="bg2_zoulangRect" art="ward-door" at={at(604, 616)} anchor={[0.5, 0]} size={[230, 430]} />
      <Picture name="hammerBox" art="hammer-box" at={at(340, 536)} scale={0.8}>
        <Prop name="bg2_chuizi" art="hammer" at={[0, -14]} size={88} />
      </Picture>
      <Picture name="bg2_lajiotong" art="bin" at={at(130, 720)} />
    </Lit>
    <Node name="talkNode">
      <TalkBubble name="roommate" at={at(260, 150)} />
    </Node>
    <Answer at={at(216, 275)} size={[350, 310]} />
    <Answer at={at(340, 536)} size={[140, 180]} />
    <Answer at={at(604, 400)} size={[230, 430]} />
  </Scene>
);

const Canteen = () => (
  <Scene name="canteen" frame="image/canteen">
    <Node name="quietSign" at={at(258, 88)} size={[380, 100]} />
    <Shade name="canteenLight" light="ward">
      <Light shape="pool" at={at(180, 330)} size={[700, 700]} colour="#587060" />
    </Shade>
    <Lit name="bg3_chushi">
      <Node name="sk_cook" at={at(150, 620)} size={[150, 370]} anchor={[0.5, 0]}>
        <Skeleton data="cook" animation="daiji" />
      </Node>
    </Lit>
    <Lit clues>
      <Picture name="counter" art="counter" at={at(190, 530)} />
      <Picture name="bg3_chufengkou" art="vent" at={at(620, 150)} />
      <Picture name="ventOpen" art="vent-open" at={at(620, 170)} active={false}>
        <Answer size={[190, 170]} />
      </Picture>
      <Picture name="bg3_canche" art="cart" at={at(150, 720)}>
        <Prop name="bg3_canche_zhanglang" art="cockroach" at={[50, 90]} size={60} active={false} />
      </Picture>
      <Picture name="table" art="table" at={at(470, 850)} />
      <Picture name="bg3_hefan" art="boxed" at={at(470, 740)} />
      <Prop name="bg3_fanhe" art="bento-box" at={at(470, 740)} size={130} active={false} />
      <Prop name="bg3_zhanglang" art="cockroach" at={at(596, 770)} size={84} active={false}>
        <Draggable />
      </Prop>
    </Lit>
    <Lit>
      <Node name="bg3_doctorNode" active={false}>
        <Node name="sk_staff" at={at(620, 680)} size={[150, 390]} anchor={[0.5, 0]} scale={[-1, 1]}>
          <Skeleton data="staff" animation="daiji" />
        </Node>
      </Node>
      <Node name="bg3_role" active={false}>
        <Node name="sk_roommate" at={at(620, 680)} size={[150, 340]} anchor={[0.5, 0]}>
          <Skeleton data="roommate" animation="dun" />
        </Node>
      </Node>
    </Lit>
    <Node name="talkNode">
      <TalkBubble name="cook" at={at(180, 240)} />
      <TalkBubble name="staff" at={at(620, 280)} tail="right" />
      <TalkBubble name="roommate" at={at(620, 400)} tail="right" />
    </Node>
    <Node name="toFrighten">
      <Answer at={at(470, 740)} size={[170, 120]} />
      <Answer at={at(596, 770)} size={[110, 110]} to={at(150, 720)} />
    </Node>
  </Scene>
);

const Duct = () => (
  <Scene name="duct" frame="image/duct">
    <Shade name="ductLight" light="phone" later={['ceiling']} source={at(440, 520)} sources={{ ceiling: at(700, 480) }}>
      <Light shape="pool" at={at(700, 480)} size={[620, 620]} colour="#7c9898" />
      <Light shape="pool" at={at(300, 480)} size={[900, 700]} colour="#48586c" />
    </Shade>
    <Node name="chaser" at={at(-220, 640)} color="#27304a">
      <Node name="figure" size={[150, 390]} anchor={[0.5, 0]} color="#27304a">
        <Skeleton data="staff" animation="pa" />
      </Node>
    </Node>
    <Picture name="grille" art="grille" at={at(650, 480)} />
    <Picture name="bentGrille" art="grille-bent" at={at(650, 480)} active={false} />
    <Lit name="crawler">
      <Node name="sk_me" at={at(360, 660)} size={[150, 330]} anchor={[0.5, 0]} scale={1.25}>
        <Skeleton data="me" animation="tingxia" />
      </Node>
    </Lit>
    <Moving name="bg4_qiaogun_anim" clips={{ pry: clips.pry }} at={at(620, 540)} active={false}>
      <Prop name="tool" art="crowbar" at={[-70, 0]} size={190} />
    </Moving>
    <Moving name="bg4_chuizi_anim" clips={{ strike: clips.strike }} at={at(560, 560)} active={false}>
      <Prop name="tool" art="hammer" at={[20, 60]} size={150} />
    </Moving>
    <Node name="selectPorpUI" at={at(375, 830)} active={false}>
      <Tool name="cuodaoBtn" art="crowbar" x={-100} />
      <Tool name="chuiziBtn" art="hammer" x={100} active={false} />
    </Node>
    <Node name="talkNode">
      <TalkBubble name="me" at={at(440, 300)} />
    </Node>
  </Scene>
);

const Tool = ({ name, art, x, active }: { name: string; art: 'crowbar' | 'hammer'; x: number; active?: boolean }) => (
  <Node name={name} at={[x, 0]} size={[160, 160]} active={active}>
    <Sprite frame="badge:blue:160" />
    <Prop name="tool" art={art} at={[0, 4]} size={104} />
    <Answer size={[180, 180]} />
  </Node>
);

const Outside = () => (
  <Scene name="outside" frame="image/outside">
    <Node name="sk_me" at={at(180, 800)} size={[150, 330]} anchor={[0.5, 0]}>
      <Skeleton data="me" animation="daiji" />
    </Node>
    <Node name="sk_unmasked" at={at(400, 780)} size={[150, 390]} anchor={[0.5, 0]}>
      <Skeleton data="unmasked" animation="daiji" />
    </Node>
    <Node name="sk_roommate" at={at(610, 800)} size={[150, 340]} anchor={[0.5, 0]}>
      <Skeleton data="roommate" animation="daiji" skin="own" />
    </Node>
    <Node name="talkNode">
      <TalkBubble name="me" at={at(200, 440)} />
      <TalkBubble name="unmasked" at={at(420, 380)} />
    </Node>
  </Scene>
);

export default (
  <Node name="level_fault_lygz" size={[750, 1334]}>
    <Level bg4_head_sk="crawler/sk_me" />
    <ScenePicture
      glass={
        <>
          <Eyelids />
          <VoiceOver face="me" />
          <Caught by={['staff', 'roommate']} />
        </>
      }
    >
      <Scenes>
        <Ward />
        <Desk />
        <Hall />
        <Canteen />
        <Duct />
        <Outside />
      </Scenes>
    </ScenePicture>
    <UnderScene>
      <Stages name="stages" count={5} at={[0, -46]} />
      <TimeLeft text="有人来查房" at={[-40, -150]} />
    </UnderScene>
    <Notes name="orders" title="病人守则" lines={orders} at={[290, 0]} isUnderScene />
    <BlackLayer />
  </Node>
);

export const answers = {
  1: sceneAs('ward', { hides: ['toTidy'] }),
  2: sceneAs('ward', { shows: ['toTidy', 'bg0_guizi_open'], hides: ['toRead', 'bg0_guizi_close'] }),
  '2_2': sceneAs('desk'),
  3: sceneAs('ward', { shows: ['bg0_guizi_close'], hides: ['toHang', 'bg0_drag_yifu', 'bg0_guizi_open'] }),
  4: sceneAs('hall'),
  5: sceneAs('canteen', { shows: ['bg3_zhanglang'] }),
  6: sceneAs('canteen', { shows: ['ventOpen'], hides: ['bg3_zhanglang', 'toFrighten', 'bg3_chufengkou'] }),
  7: sceneAs('duct', { shows: ['selectPorpUI'] }),
  8: sceneAs('duct', { shows: ['chuiziBtn'], hides: ['cuodaoBtn'] }),
};
