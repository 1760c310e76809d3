import type { PropName } from '#art';
import { Label, Node, Skeleton } from '#engine';
import type { Child } from '#engine/jsx-runtime';
import {
  BlackLayer,
  Choice,
  ClueList,
  type Clues,
  inScene,
  Lit,
  Moving,
  News,
  Notes,
  Panel,
  Paper,
  Picture,
  Prop,
  Ribbon,
  Scene,
  ScenePicture,
  Scenes,
  Shade,
  Spot,
  Spots,
  sceneWith,
  TalkBubble,
  Text,
  VoiceOver,
} from '#kit';
import * as clips from '../clips.ts';
import { news, onLady, onRider, onTraveller, wantedFor } from '../lines.ts';
import { Plorq_Level71 as Level } from './level_fault_zzdt.ts';

const at = inScene();

const Telephone = () => <Prop name="dianhuaNode" art="telephone" size={112} />;

interface GateProps {
  name: string;
  opens?: boolean;
  light: 'evening' | 'ceiling' | 'questioning';
  sky: PropName;
  clock: PropName;
  speaker: string;
  /** In front of the passenger, on the counter. */
  shown: Child;
  /** On him. */
  children: Child;
  /** Beside him. */
  others?: Child;
  phone?: Child;
  spots: Child;
}

/** The same gate at another hour, and who stands there. */
const Gate = ({
  name,
  opens,
  light,
  sky,
  clock,
  speaker,
  shown,
  children,
  others,
  phone = <Telephone />,
  spots,
}: GateProps) => (
  <Scene name={name} frame="image/gate" opens={opens}>
    <Prop name="window" art={sky} at={at(118, 256)} size={[190, 230]} />
    <Prop name="clock" art={clock} at={at(620, 176)} size={100} />
    <Picture name="poster" art="poster" at={at(650, 336)} />
    <Shade name={`${name}Light`} light={light} />
    <Picture name="board" art="board" at={at(375, 74)} />
    <Node name="atGate" at={at(375, 960)} />
    <Lit name={`${name}Passenger`}>
      <Node name={`sk_${speaker}`} at={at(-220, 960)} size={[190, 620]} anchor={[0.5, 0]} active={false}>
        <Skeleton data={speaker} animation="daiji" />
        {children}
      </Node>
      {others}
      <Picture name="counter" art="counter" at={at(375, 895)} />
    </Lit>
    <Node name="phonePlace" at={at(650, 730)}>
      {phone}
    </Node>
    <Node name="onCounter" at={at(0, 0)}>
      <Node name="shown" at={[0, -300]} active={false}>
        {shown}
      </Node>
    </Node>
    <Spots>{spots}</Spots>
    <Node name="talkNode">
      <TalkBubble name={speaker} at={at(430, 350)} />
      <TalkBubble name="phone" at={at(650, 660)} tail="right" />
    </Node>
  </Scene>
);

/** Counted from the upper left corner of the field. */
const on = (x: number, y: number): [number, number] => [x, -y];

const Evening = () => (
  <Gate
    name="evening"
    opens
    light="evening"
    sky="window-evening"
    clock="five-oclock"
    speaker="man"
    shown={
      <>
        <Picture name="ticket" art="card-rider" at={on(140, 752)} />
        <Moving name="thing_5" clips={{ open: clips.lift }} at={on(390, 740)}>
          <Picture name="back" art="box-back" />
          <Picture name="inside" art="ashtray" at={[0, 34]} />
          <Picture name="front" art="box-front" at={[0, -26]} />
          <Picture name="lid" art="box-lid" at={[0, 44]} />
        </Moving>
      </>
    }
    spots={
      <>
        <Spot id={1} at={at(375, 366)} size={[190, 100]} />
        <Spot id={2} at={at(375, 526)} size={[90, 60]} />
        <Spot id={3} at={at(375, 600)} size={[130, 80]} />
        <Spot id={4} at={at(140, 752)} size={[220, 130]} />
        <Spot id={5} at={at(390, 736)} size={[190, 140]} />
      </>
    }
  >
    <Node name="face" at={[0, 438]}>
      <Picture name="thing_2" art="band-aid" at={[10, 2]} />
    </Node>
    <Node name="torso" at={[0, 239]}>
      <Picture name="thing_3" art="gold-chain" at={[0, 142]} />
    </Node>
  </Gate>
);

const Night = () => (
  <Gate
    name="night"
    light="ceiling"
    sky="window-night"
    clock="nine-oclock"
    speaker="boss"
    shown={<Picture name="ticket" art="card-traveller" at={on(140, 752)} />}
    spots={
      <>
        <Spot id={6} at={at(425, 660)} size={[130, 110]} />
        <Spot id={7} at={at(140, 752)} size={[220, 130]} />
        <Spot id={8} at={at(375, 370)} size={[170, 70]} />
        <Spot id={9} at={at(420, 450)} size={[70, 80]} />
        <Spot id={10} at={at(375, 530)} size={[130, 60]} />
      </>
    }
  >
    <Node name="face" at={[0, 438]}>
      <Picture name="thing_9" art="scar" at={[67, 78]} scale={0.8} />
    </Node>
    <Node name="hips" at={[0, 239]}>
      <Moving name="penwu" clips={{ pullOut: clips.pullOut }} at={[60, 50]}>
        <Prop name="can" art="spray-paint" at={[0, -20]} size={90} />
      </Moving>
    </Node>
  </Gate>
);

const Midnight = () => (
  <Gate
    name="midnight"
    light="questioning"
    sky="window-night"
    clock="twelve-oclock"
    speaker="aunt"
    shown={
      <>
        <Picture name="ticket" art="card-lady" at={on(140, 752)} />
        <Prop name="thing_11" art="razor" at={on(350, 730)} size={120} />
      </>
    }
    others={
      <>
        <Node name="sk_wanted" at={at(375, 960)} size={[190, 620]} anchor={[0.5, 0]} active={false}>
          <Skeleton data="wanted" animation="fanu" />
        </Node>
        <Picture name="wig" art="wig" at={at(375, 390)} active={false} />
      </>
    }
    phone={
      <>
        <Moving name="telephone" clips={{ call: clips.call }}>
          <Telephone />
        </Moving>
        <Picture name="phoneUp" art="phone-up" active={false} />
      </>
    }
    spots={
      <>
        <Spot id={11} at={at(350, 730)} size={[140, 110]} />
        <Spot id={12} at={at(380, 456)} size={[180, 64]} />
        <Spot id={13} at={at(304, 520)} size={[70, 110]} />
        <Spot id={14} at={at(511, 560)} size={[100, 100]} />
        <Spot id={15} at={at(374, 570)} size={[130, 70]} />
      </>
    }
  >
    <Node name="torso" at={[0, 239]}>
      <Picture name="thing_15" art="pale-mark" at={[0, 170]} />
      <Picture name="thing_13" art="white-hairs" at={[-71, 184]} scale={[-0.8, 0.8]} />
    </Node>
    <Node name="handR" at={[136, 400]}>
      <Picture name="thing_14" art="gauze" />
    </Node>
  </Gate>
);

/** What the police have sent. */
const Warning = () => (
  <Panel name="CGNode" size={[660, 420]} at={[0, 40]} active={false}>
    <Node name="words" at={[0, 50]} size={[560, 170]}>
      <Label text="" size={44} color="#5b3a29" overflow="shrink" />
    </Node>
    <Text
      name="order"
      text="发现可疑的人：别惊动，先放行，再打110"
      letters={31}
      colour="#c8343c"
      at={[0, -120]}
      size={[580, 80]}
    />
    <Ribbon name="heading" text="协查通报" at={[0, 206]} />
  </Panel>
);

const texts = (...said: { text: string }[]) => said.map(({ text }) => text);

export default (
  <Node name="level_fault_zzdt" size={[750, 1334]}>
    <Level wanted="sk_wanted" />
    <ScenePicture glass={<VoiceOver face="youth" />}>
      <Scenes>
        <Evening />
        <Night />
        <Midnight />
      </Scenes>
    </ScenePicture>
    <ClueList clues={[onRider, onTraveller, onLady]} />
    <Choice name="btnNode" question="要放行吗？" answers={{ pass: '放行', notPass: '拦下' }} />
    <Paper name="thought" size={[560, 90]} at={[-40, -404]} />
    <Warning />
    <Notes name="orders" title="协查通报" lines={wantedFor} at={[-300, 390]} />
    <BlackLayer />
    <News name="chaos" photo="image/news-chaos" lines={texts(news.v1)} />
    <News name="escape" photo="image/news-escape" lines={texts(news.v3)} />
    <News name="away" photo="image/news-away" lines={texts(news.v2, news.v2b)} />
    <News name="caught" photo="image/news-caught" lines={texts(news.v4, news.v4b)} />
  </Node>
);

/** He has come to the gate, and shows what he has. */
const checked = (scene: string, figure: string, clues: Clues) => (picture: Node) => {
  sceneWith(scene, clues)(picture);
  const [passenger, shown] = [picture.find(figure)!, picture.find(`${scene}/onCounter/shown`)!];
  passenger.position = picture.find(`${scene}/atGate`)!.position;
  shown.y = 0;
  for (const node of [passenger, shown]) node.active = true;
};

export const answers = {
  1: checked('evening', 'sk_man', onRider),
  3: checked('night', 'sk_boss', onTraveller),
  5: checked('midnight', 'sk_aunt', onLady),
};
