import { Mask, Node, Skeleton } from '#engine';
import {
  Answer,
  Caught,
  Curtains,
  Draggable,
  inScene,
  Light,
  Lit,
  Moving,
  Notes,
  Panel,
  type PartProps,
  Picture,
  Prop,
  ScenePicture,
  Shade,
  TalkBubble,
  Text,
  Title,
  UnderBanner,
  UnderScene,
} from '#kit';
import type { passengers } from '../art/passengers.ts';
import * as clips from '../clips.ts';
import { riding } from '../lines.ts';
import { doorway, pane } from '../places.ts';
import { jw_level_gzgt as Level } from './level_gzgt.ts';

const at = inScene();
const paneAt = at(pane.x + pane.width / 2, pane.y + pane.height / 2);

interface FigureProps extends PartProps {
  name: string;
  who: keyof typeof passengers;
  does?: string;
  /** Tells him from others of the same kind. */
  as?: string;
}

const Figure = ({ name, who, does = 'daiji', as = who, at, active, children }: FigureProps) => (
  <Lit name={name} active={active}>
    <Node name={`sk_${as}`} at={at} size={[120, 290]} anchor={[0.5, 0]}>
      <Skeleton data={who} animation={does} />
    </Node>
    {children}
  </Lit>
);

const Window = () => (
  <>
    <Node name="glass" at={paneAt} size={[pane.width - 14, pane.height - 14]}>
      <Mask />
      <Moving name="tunnel" clips={clips.passing} plays="pass" active={false}>
        <Picture name="lamp" art="tunnel-lamp" at={[240, 84]} />
      </Moving>
      <Moving name="nvgui" clips={clips.peeping} plays="peep" at={[0, -420]}>
        <Node name="sk_chuang" size={[120, 290]} anchor={[0.5, 0]} scale={1.3}>
          <Skeleton data="chuang" animation="daiji" />
        </Node>
      </Moving>
    </Node>
    <Curtains name="cl" open={1} size={[pane.width + 30, pane.height + 30]} at={at(205, 112)} />
  </>
);

const Door = () => (
  <>
    <Node
      name="meng"
      at={at(doorway.x + doorway.width / 2, doorway.y + doorway.height / 2)}
      size={[doorway.width, doorway.height]}
    >
      <Mask />
      <Picture name="platform" art="platform" />
      <Picture name="meng_l" art="leaf" at={[-187, 0]} />
      <Picture name="meng_r" art="leaf" at={[187, 0]} scale={[-1, 1]} />
      <Node name="men_box" size={[doorway.width, doorway.height]} active={false} />
    </Node>
    <Node name="zhanpai" at={at(600, 128)}>
      <Picture name="riding" art="next-stop" />
      <Picture name="arrived" art="arrived" active={false} />
    </Node>
  </>
);

const steps = [
  [590, 700],
  [520, 750],
  [440, 730],
  [370, 780],
  [290, 760],
] as const;

const Passengers = () => (
  <Node name="chengke">
    <Figure name="heiyiren1" who="hei" as="hei1" at={at(522, 690)} />
    <Figure name="heiyiren3" who="hei" as="hei3" at={at(690, 690)} />
    <Figure name="heiyiren2" who="hei" as="hei2" at={at(606, 706)} />
    <Node name="sd_nv">
      <Figure name="floating" who="hong" at={at(420, 520)} />
      <Picture name="rope" art="ribbon" at={at(432, 516)} />
    </Node>
    <Figure name="laotou1" who="lao" at={at(350, 790)} />
    <Figure name="laotou2" who="lao" as="lao2" does="zuo" at={at(130, 706)} active={false} />
    <Figure name="qigai" who="gai" at={at(100, 884)} />
    <Figure name="cwy" who="cwy" at={at(365, 880)} active={false} />
  </Node>
);

export default (
  <Node name="level_gzgt" size={[750, 1334]}>
    <Level cwy="chengke/cwy" ying="follower/ying" hint="kept/hint" />
    <ScenePicture frame="image/carriage" glass={<Caught by={['ying', 'lao', 'gai', 'cwy', 'hei']} does="zhen" />}>
      <Window />
      <Door />
      <Picture name="bench" art="bench" at={at(210, 570)} />
      <Shade
        name="trainLight"
        light="ceiling"
        later={['phone', 'ward']}
        shadows={['sk_hei1', 'sk_hei2', 'sk_hei3', 'sk_lao', 'sk_gai', 'sk_cwy']}
      >
        <Moving name="deng" clips={clips.failing} plays="flicker">
          <Light shape="pool" at={at(375, -20)} size={[700, 500]} colour="#586868" />
        </Moving>
      </Shade>
      <Moving name="nan4" clips={clips.blinking} plays="blink" at={at(220, 656)} active={false}>
        <Picture name="eyes" art="eyes" />
      </Moving>
      <Figure name="nan1" who="nan" does="zuo" at={at(130, 706)}>
        <Node name="nan2_box" at={at(130, 570)} size={[130, 290]} />
      </Figure>
      <Passengers />
      <Figure name="nan2" who="nan" at={at(235, 800)} active={false} />
      <Figure name="nan3" who="nan" does="ditou" at={at(235, 800)} active={false} />
      <Node name="nantou_box" at={at(235, 570)} size={[170, 240]} active={false} />
      <Node name="jiaoyin">
        {steps.map(([x, y], index) => (
          <Picture name={`step_${index + 1}`} art="footprints" at={at(x, y)} scale={[-1, 1]} active={false} />
        ))}
      </Node>
      <Node name="follower">
        <Figure name="ying" who="ying" at={at(390, 800)} active={false} />
      </Node>
      <Node name="nan4_box" at={at(210, 650)} size={[380, 130]} />
      <Lit clues>
        <Prop name="jd" art="scissors" at={at(500, 766)} size={96} angle={-20}>
          <Draggable />
        </Prop>
        <Picture name="qz" art="paper-money" at={at(594, 772)}>
          <Draggable />
        </Picture>
        <Picture name="lostAndFound" art="lost-and-found" at={at(548, 834)} />
      </Lit>
      <Node name="talkNode">
        <TalkBubble name="nan" at={at(250, 420)} />
        <TalkBubble name="lao" at={at(150, 380)} />
        <TalkBubble name="cwy" at={at(385, 578)} />
        <TalkBubble name="ying" at={at(420, 440)} />
      </Node>
      <Node name="onTheWay">
        <Answer at={at(500, 766)} size={[110, 110]} to={at(452, 560)} />
        <Answer at={at(594, 772)} size={[120, 100]} to={at(110, 830)} />
        <Answer at={at(130, 560)} size={[130, 290]} />
        <Answer at={at(205, 250)} size={[320, 280]} />
        <Answer at={at(235, 560)} size={[120, 120]} to={at(235, 740)} />
      </Node>
      <Node name="atStation">
        <Answer at={at(210, 650)} size={[380, 130]} />
      </Node>
    </ScenePicture>
    <UnderBanner>
      <Node name="kept" at={[0, 396]}>
        <Panel name="hint" size={[700, 110]} active={false}>
          <Text name="str" text="" letters={34} size={[640, 90]} />
        </Panel>
      </Node>
    </UnderBanner>
    <UnderScene>
      <Title name="warning" text="此关卡有恐怖内容，胆小慎入！！" letters={30} at={[0, -160]} />
      <Title name="sz_btnStr" text="0 / 7 条" letters={46} at={[126, -66]} />
    </UnderScene>
    <Notes name="sz_view" title="乘车守则" lines={riding} at={[-20, 0]} isUnderScene />
  </Node>
);

const only =
  (shown: readonly string[], hidden: readonly string[]) =>
  (picture: Node): void => {
    for (const name of shown) picture.find(name)!.active = true;
    for (const name of hidden) picture.find(name)!.active = false;
  };

export const answers = {
  1: only(['onTheWay', 'nan2'], ['atStation']),
  2: only(['atStation', 'nan3'], ['onTheWay', 'nan1', 'chengke']),
};
