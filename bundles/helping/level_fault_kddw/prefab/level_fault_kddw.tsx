import { Node, Skeleton } from '#engine';
import {
  Area,
  BlackLayer,
  Draggable,
  HelpTray,
  inScene,
  Moving,
  Outlined,
  Picture,
  Prop,
  Ribbon,
  Scene,
  ScenePicture,
  Scenes,
  Shadow,
  swing,
  TalkBubble,
  TopLayer,
} from '#kit';
import * as clips from '../clips.ts';
import { BringingUp as Level } from './level_fault_kddw.ts';

const at = inScene();

const props = [
  { name: 'bag', frame: 'image/bag', title: '袋装奶' },
  { name: 'bottle', frame: 'prop:baby-bottle', title: '奶瓶' },
  { name: 'drink', frame: 'image/drink', title: '甜饮料' },
  { name: 'cup', frame: 'prop:glass-of-milk', title: '牛奶', comesLater: true },
  { name: 'lollipop', frame: 'prop:lollipop', title: '棒棒糖', comesLater: true },
  { name: 'pills', frame: 'prop:medicine-bottle', title: '退烧药', comesLater: true },
  { name: 'mixture', frame: 'image/mixture', title: '加药奶', comesLater: true },
  { name: 'iceCream', frame: 'prop:soft-ice-cream', title: '冰淇淋', comesLater: true },
  { name: 'phone', frame: 'prop:mobile-phone', title: '手机', comesLater: true },
  { name: 'balloon', frame: 'prop:balloon', title: '气球', comesLater: true },
];

const Dad = ({ x, y, does }: { x: number; y: number; does: string }) => (
  <Node name="sk_man" at={at(x, y)} size={[140, 390]} anchor={[0.5, 0]}>
    <Skeleton data="dad" animation={does} />
    <Area name="dadRect" at={[0, 200]} size={[130, 380]} />
  </Node>
);

interface BabyProps {
  x: number;
  y: number;
  does: string;
  scale?: number;
  /** What is given to it has to be let go in its middle; else a corner is enough. */
  isAwake?: boolean;
}

const Baby = ({ x, y, does, scale = 1.05, isAwake = true }: BabyProps) => {
  const Reach = isAwake ? Area : Node;
  return (
    <Node name="sk_baby" at={at(x, y)} scale={scale} size={[140, 230]} anchor={[0.5, 0]}>
      <Skeleton data="baby" animation={does} />
      <Reach name="babyRect" at={[0, 105]} size={[140, 210]} />
    </Node>
  );
};

const Talk = ({ teacher = false }) => (
  <Node name="talkNode">
    <TalkBubble name="man" at={at(250, 430)} />
    {/* At the gate it lies on the ground. */}
    <TalkBubble name="baby" at={teacher ? at(345, 770) : at(450, 600)} />
    {teacher && <TalkBubble name="teacher" at={at(600, 380)} tail="right" />}
  </Node>
);

const Milk = () => (
  <Scene name="milk" frame="image/living-room" opens>
    <Dad x={210} y={840} does="daiji01" />
    <Baby x={450} y={880} does="daiji" />
    <Picture name="splash" art="splash" at={at(230, 540)} active={false} />
    <Talk />
  </Scene>
);

const Fever = () => (
  <Scene name="fever" frame="image/bedroom">
    <Baby x={440} y={780} does="liuhan" scale={1.15} isAwake={false} />
    <Dad x={120} y={860} does="kan" />
    <Talk />
  </Scene>
);

const Gate = () => (
  <Scene name="gate" frame="image/gate">
    <Picture name="you" art="word" at={at(258, 252)} angle={-14}>
      <Draggable />
    </Picture>
    <Node name="teacherRect" at={at(620, 660)} size={[190, 300]} />
    <Shadow name="lionShadow" width={190} at={at(620, 800)} />
    <Picture name="lion" art="lion" at={at(620, 690)} />
    <Node name="sk_teacher" at={at(620, 800)} size={[130, 370]} anchor={[0.5, 0]} active={false}>
      <Skeleton data="teacher" animation="daiji" />
    </Node>
    <Dad x={130} y={790} does="kan" />
    <Prop name="yinxiang" art="loudspeaker-box" at={at(290, 690)} size={140}>
      <Shadow name="shadow" width={110} at={[0, -68]} />
      <Outlined size={[140, 140]} />
      <Draggable />
    </Prop>
    <Moving name="playing" clips={{ beat: swing('scale', 1, 1.07, 0.4) }} plays="beat" at={at(520, 760)} active={false}>
      <Prop name="art" art="loudspeaker-box" size={120} />
      <Prop name="notes" art="musical-notes" at={[-50, 78]} size={56} />
    </Moving>
    <Baby x={400} y={880} does="daiji02" />
    <Moving name="balloonAnim" clips={clips.balloon} at={at(400, 640)} active={false}>
      <Prop name="art" art="balloon" size={130} />
    </Moving>
    <Talk teacher />
  </Scene>
);

export default (
  <Node name="level_fault_kddw" size={[750, 1334]}>
    <Level />
    <ScenePicture>
      <Scenes>
        <Milk />
        <Fever />
        <Gate />
      </Scenes>
    </ScenePicture>
    <HelpTray props={props} />
    <BlackLayer />
    <TopLayer>
      <Node name="banners" at={[0, 160]}>
        <Ribbon name="milk" text="让宝贝喝到奶" active={false} />
        <Ribbon name="fever" text="帮宝贝降温" active={false} />
        <Ribbon name="gate" text="哄宝贝起来" active={false} />
      </Node>
    </TopLayer>
  </Node>
);
