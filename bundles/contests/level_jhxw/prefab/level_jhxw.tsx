import { Mask, Node, Particles, Skeleton } from '#engine';
import {
  Area,
  Boards,
  HelpTray,
  inScene,
  Light,
  Lit,
  MoodGain,
  Moving,
  Picture,
  Prop,
  ScenePicture,
  Shade,
  Smoke,
  TalkBubble,
  Text,
  Tool,
} from '#kit';
import * as clips from '../clips.ts';
import { jw_level_jhxw as Level } from './level_jhxw.ts';

const at = inScene();

const props = [
  { name: '桃木', frame: 'prop:wood' },
  { name: '狗血', frame: 'prop:notebook-with-decorative-cover' },
  { name: '墨斗', frame: 'image/ink-marker' },
  { name: '锤子', frame: 'prop:hammer' },
  { name: '糯米', frame: 'prop:cooked-rice' },
  { name: '银剑', frame: 'prop:dagger' },
  { name: '符纸', frame: 'prop:talisman' },
  { name: '磁带', frame: 'image/tape' },
].map(prop => ({ ...prop, title: prop.name }));

const stench = ['#b7d36a', '#d8e39a'];

const Window = () => (
  <>
    <Prop name="window" art="window-night" at={at(110, 250)} size={[180, 220]} />
    <Moving name="bianfu" clips={clips.fluttering} plays="flutter" at={at(110, 230)}>
      <Node name="thing">
        <Prop name="bat" art="bat" size={84} at={[-20, 16]} />
        <Prop name="other" art="bat" size={54} at={[40, -30]} />
      </Node>
    </Moving>
    <Boards name="chbu_ani" width={196} at={at(110, 250)} />
    <Node name="ch_dong" at={at(120, 250)} active={false}>
      <Prop name="night" art="breach-dark" size={270} />
      <Prop name="rim" art="breach" size={270} />
      <Picture name="eyes" art="eyes" />
    </Node>
  </>
);

const Television = () => (
  <>
    <Prop name="stand" art="bedside-table" at={at(300, 690)} anchor={[0.5, 0]} size={[140, 120]} />
    <Prop name="dsj_ani" art="television" at={at(300, 520)} size={160} />
    <Picture name="dsj_sui" art="cracks" at={at(290, 530)} active={false} />
    <Node name="dsj_guang" at={at(294, 530)} size={[104, 76]} active={false}>
      <Mask type="ellipse" />
      <Particles
        colors={['#ffffff', '#b9d9e8', '#6f8fa8']}
        size={[8, 18]}
        amount={60}
        seconds={0.5}
        endless
        life={[0.1, 0.3]}
        speed={[10, 60]}
      />
    </Node>
  </>
);

const Mirror = () => (
  <>
    <Prop name="jz_idle" art="mirror" at={at(300, 230)} size={190} />
    <Node name="jz_show" at={at(300, 230)} size={[106, 148]} active={false}>
      <Mask type="ellipse" />
      <Node name="sk_jing" at={[0, -250]} size={[120, 290]} anchor={[0.5, 0]}>
        <Skeleton data="jing" animation="idle" />
      </Node>
    </Node>
    <Prop name="fuzhi" art="talisman" at={at(300, 240)} size={110} active={false} />
  </>
);

const Coffin = () => (
  <>
    <Moving name="gc_ani" clips={clips.rattling} plays="rattle" at={at(560, 790)}>
      <Picture name="coffin" art="coffin" />
      <Picture name="fengyin" art="seal" active={false} />
    </Moving>
    <Picture name="gc_kai" art="coffin-open" at={at(560, 755)} active={false} />
  </>
);

export default (
  <Node name="level_jhxw" size={[750, 1334]}>
    <Level />
    <ScenePicture frame="image/room">
      <Window />
      <Prop name="door" art="wooden-door" at={at(660, 600)} anchor={[0.5, 0]} size={[166, 330]} />
      <Picture name="shu" art="pages" at={at(660, 440)} active={false} />
      <Television />
      <Prop name="radio" art="radio" at={at(82, 535)} size={110} />
      <Prop name="sofa" art="sofa" at={at(180, 786)} size={330} />
      <Shade
        light="lamp"
        later={['storm', 'party']}
        source={at(130, 560)}
        shadows={['sk_girl', 'sk_xxg', 'sk_zhenzi', 'sk_xjs']}
      >
        <Light shape="pool" at={at(600, 700)} size={[700, 700]} colour="#504050" />
      </Shade>
      <Lit clues>
        <Mirror />
        <Node name="dong" at={at(480, 440)} active={false}>
          <Prop name="night" art="breach-dark" size={[196, 300]} />
          <Prop name="rim" art="breach" size={[196, 300]} />
        </Node>
        <Moving name="jss_ani" clips={clips.groping} plays="grope" at={at(480, 440)} active={false}>
          <Node name="thing">
            <Picture name="hand" art="hand" at={[78, 0]} />
          </Node>
        </Moving>
        <Coffin />
      </Lit>
      <Lit>
        <Node name="sk_xxg" at={at(480, 610)} size={[130, 320]} anchor={[0.5, 0]} active={false}>
          <Skeleton data="xxg" animation="idle" />
        </Node>
        <Node name="sk_zhenzi" at={at(360, 720)} size={[120, 290]} anchor={[0.5, 0]} active={false}>
          <Skeleton data="zhenzi" animation="DS_zz" />
        </Node>
        <Node name="sk_xjs" at={at(560, 780)} scale={[-1, 1]} size={[100, 210]} anchor={[0.5, 0]} active={false}>
          <Skeleton data="xjs" animation="idle" />
        </Node>
        <Node name="sk_girl" at={at(180, 882)} size={[130, 310]} anchor={[0.5, 0]}>
          <Skeleton data="girl" animation="haipa" />
        </Node>
      </Lit>
      <Node name="nuomi" at={at(480, 500)} size={[160, 10]} active={false}>
        <Particles colors={['#ffffff', '#fff6e0']} size={[8, 14]} amount={40} seconds={0.5} direction={[30, 150]} />
      </Node>
      <Smoke name="xxg_ef" width={180} amount={30} at={at(480, 560)} active={false} />
      <Smoke name="jiaoqi" width={110} colors={stench} at={at(200, 866)} active={false} />
      <Moving name="dj_ani" clips={clips.fighting} plays="fight" at={at(360, 620)} active={false}>
        <Prop name="bang" art="collision" size={260} />
      </Moving>
      <Area name="ch_box" at={at(110, 250)} size={[200, 240]} />
      <Area name="m_box" at={at(660, 440)} size={[180, 330]} />
      <Area name="gc_box" at={at(560, 785)} size={[300, 200]} />
      <Area name="jss_box" at={at(510, 440)} size={[290, 240]} />
      <Area name="xxg_box" at={at(480, 450)} size={[230, 340]} />
      <Area name="dsj_box" at={at(310, 570)} size={[200, 260]} />
      <Area name="jz_box" at={at(300, 230)} size={[180, 220]} />
      <Area name="syj_box" at={at(82, 540)} size={[170, 170]} />
      <Area name="nvzhu" at={at(180, 760)} size={[180, 300]} />
      <Node name="xz_box" at={at(180, 840)} size={[190, 160]} active={false}>
        <Smoke name="whiff" width={50} amount={6} colors={stench} at={[10, -20]} />
      </Node>
      <Tool name="cz" art="hammer" does="strike" />
      <Text name="notice" text="游戏效果，请勿封建迷信!" letters={26} colour="#fff1d6" at={at(375, 60)} />
      <MoodGain at={at(180, 560)} />
      <Node name="talkNode">
        <TalkBubble name="girl" at={at(200, 580)} />
        <TalkBubble name="xxg" at={at(500, 270)} />
        <TalkBubble name="jing" at={at(320, 150)} />
        <TalkBubble name="xjs" at={at(550, 550)} tail="right" />
        <TalkBubble name="syj" at={at(110, 480)} />
      </Node>
    </ScenePicture>
    <HelpTray props={props} target={1} feeling="冷静" />
  </Node>
);
