import { Node, Skeleton } from '#engine';
import {
  Area,
  Boards,
  Draggable,
  Fire,
  Goals,
  HelpTray,
  inScene,
  Lit,
  Moving,
  Picture,
  Prop,
  ScenePicture,
  Shade,
  Smoke,
  Snow,
  TalkBubble,
  Tool,
} from '#kit';
import { blownAway } from '../clips.ts';
import { jw_level_pwqn as Level } from './level_pwqn.ts';

const at = inScene();

const props = [
  { name: '胶带', frame: 'prop:adhesive-tape' },
  { name: '木板', frame: 'image/boards' },
  { name: '锤子', frame: 'prop:hammer' },
  { name: '火柴', frame: 'prop:matches' },
  { name: '洗脚盆', frame: 'image/basin' },
  { name: '熨斗', frame: 'prop:iron' },
  { name: '毯子', frame: 'prop:quilt' },
  { name: '试卷', frame: 'image/exam' },
].map(prop => ({ ...prop, title: prop.name }));

const Openings = () => (
  <>
    <Picture name="window" art="window" at={at(360, 190)} />
    <Boards name="ch_ban" width={250} at={at(360, 190)} />
    <Prop name="ch_po" art="breach-dark" size={290} at={at(360, 190)} active={false} />
    <Prop name="door" art="wooden-door" at={at(106, 590)} anchor={[0.5, 0]} size={[196, 372]} />
    <Picture name="m_jiao" art="tape" at={at(106, 404)} active={false} />
    <Prop name="m_po" art="breach-dark" size={[260, 400]} at={at(106, 410)} active={false} />
  </>
);

const Wind = () => (
  <>
    <Snow name="ch_feng" at={at(380, 420)} size={[260, 460]} dense={4} />
    <Snow name="m_feng" at={at(120, 480)} size={[230, 460]} dense={4} />
  </>
);

const Thermometer = () => (
  <>
    <Node name="wenduji" at={at(560, 200)}>
      <Picture name="tube" art="tube" />
      <Picture name="wenduji_pro" art="mercury" at={[-8, -82]} anchor={[0.5, 0]} />
    </Node>
    <Prop name="wenduji_ani" art="collision" size={460} at={at(375, 260)} scale={0.2} active={false} />
  </>
);

export default (
  <Node name="level_pwqn" size={[750, 1334]}>
    <Level />
    <ScenePicture frame="image/hut">
      <Openings />
      <Picture name="bed" art="bed" at={at(370, 680)} />
      <Picture name="drain" art="drain" at={at(110, 850)} />
      <Picture name="stove" art="stove" at={at(640, 630)} />
      <Shade light="snow" later={['hearth']} shadows={['sk_woman', 'sk_child']} />
      <Lit clues>
        <Picture name="cd_shi" art="wet-sheet" at={at(370, 690)} />
        <Picture name="dimian_shi" art="puddle" at={at(300, 880)} />
        <Prop name="shitou" art="rock" size={120} at={at(110, 820)} />
        <Picture name="mucai" art="logs" at={at(640, 650)} active={false} />
      </Lit>
      <Fire name="huoguang" at={at(640, 672)} width={84} active={false} />
      <Lit>
        <Node name="sk_woman" at={at(300, 830)} size={[130, 320]} anchor={[0.5, 0]}>
          <Skeleton data="ma" animation="daiji" />
        </Node>
        <Node name="sk_child" at={at(450, 800)} size={[100, 230]} anchor={[0.5, 0]}>
          <Skeleton data="nv" animation="daiji" />
        </Node>
      </Lit>
      <Node name="bing">
        <Picture name="bing_woman" art="ice" at={at(300, 670)} active={false} />
        <Picture name="bing_child" art="ice" at={at(450, 690)} scale={0.74} active={false} />
      </Node>
      <Node name="jiaopen" at={at(300, 820)} active={false}>
        <Picture name="tub" art="hot-basin" />
        <Smoke name="reqi" width={34} amount={5} colors={['#ffffff']} at={[0, 30]} />
      </Node>
      <Picture name="pen" art="hot-basin" at={at(640, 492)} active={false}>
        <Draggable />
        <Smoke name="steam" width={34} amount={5} colors={['#ffffff']} at={[0, 30]} />
      </Picture>
      <Smoke name="nuqi" width={90} amount={16} colors={['#ffffff', '#ffd9c8']} at={at(300, 500)} active={false} />
      <Wind />
      <Area name="ch_box" at={at(360, 190)} size={[230, 220]} />
      <Area name="m_box" at={at(106, 410)} size={[200, 370]} />
      <Area name="psk_box" at={at(110, 830)} size={[180, 160]} />
      <Area name="zl_box" at={at(640, 650)} size={[200, 200]} />
      <Area name="zt_box" at={at(640, 480)} size={[220, 150]} />
      <Area name="cd_box" at={at(370, 690)} size={[380, 220]} />
      <Area name="nvzhu_box" at={at(300, 680)} size={[150, 340]} />
      <Area name="nvhai_box" at={at(450, 690)} size={[130, 250]} />
      <Tool name="cz" art="hammer" does="strike" />
      <Tool name="yundou_ani" art="iron" does="wipe" spray={['#ffffff', '#dff4fb']} />
      <Moving name="chtz_ani" clips={blownAway} at={at(360, 190)} active={false}>
        <Prop name="thing" art="quilt" size={[210, 130]} />
      </Moving>
      <Moving name="chsj_ani" clips={blownAway} at={at(360, 190)} active={false}>
        <Picture name="thing" art="exam" />
      </Moving>
      <Thermometer />
      <Node name="talkNode">
        <TalkBubble name="woman" at={at(320, 480)} />
        <TalkBubble name="child" at={at(460, 560)} />
      </Node>
    </ScenePicture>
    <HelpTray props={props}>
      <Goals goals={{ feng: '挡住风', shui: '排掉水', huo: '生炉火', tanzi: '盖毯子', jiao: '泡热脚' }} />
    </HelpTray>
  </Node>
);
