import type { PropName } from '#art';
import { Mask, Node, Particles, Skeleton } from '#engine';
import {
  Area,
  Draggable,
  Goals,
  HelpTray,
  inScene,
  MoneyLeft,
  Moving,
  type PartProps,
  Picture,
  Prop,
  SceneCover,
  ScenePicture,
  type Size,
  Smoke,
  SpriteEx,
  TalkBubble,
  Title,
  Tool,
  TouchFriction,
} from '#kit';
import * as clips from '../clips.ts';
import { PowerBill as Level } from './level_help_qpss.ts';

const at = inScene();

const props = [
  { name: 'noodles', frame: 'image/dry-noodles', title: '泡面' },
  { name: 'remote', frame: 'prop:remote-control', title: '遥控器' },
  { name: 'cable', frame: 'image/cable', title: '充电线' },
  { name: 'drill', frame: 'prop:drill', title: '电钻' },
  { name: 'rawPan', frame: 'image/raw-pan', title: '生菜锅' },
  { name: 'scissors', frame: 'prop:scissors', title: '剪刀' },
  { name: 'rose', frame: 'prop:rose', title: '玫瑰' },
  { name: 'hose', frame: 'image/hose', title: '软管' },
  { name: 'hammer', frame: 'prop:hammer', title: '锤子' },
];

const goals = { eat: '喂饱儿子', charge: '平板充电', cool: '妈妈降温', blanket: '关电冰毯' };

/** What it costs to use that. */
const Price = ({ yuan, ...node }: PartProps & { yuan: number }) => (
  <Title {...node} name="price" text={`${yuan}元`} letters={30} colour="#ffe14d" />
);

const ColdAir = ({ towards, ...node }: PartProps & { name: string; towards: [number, number] }) => (
  <Node {...node} size={[60, 10]} active={false}>
    <Particles
      colors={['#ffffff', '#cfeeff']}
      size={[12, 30]}
      amount={26}
      seconds={1}
      endless
      life={[0.8, 1.5]}
      speed={[90, 190]}
      direction={towards}
      gravity={0}
    />
  </Node>
);

interface RelativeProps {
  name: string;
  does: string;
  place: [number, number];
  /** Where a prop or a finger reaches them. */
  box: Size;
}

const Relative = ({ name, does, place, box }: RelativeProps) => (
  <Node name={`sk_${name}`} at={at(...place)} size={[130, 300]} anchor={[0.5, 0]}>
    <Skeleton data={name} animation={does} />
    <Node name={`${name}Rect`} at={[0, box[1] / 2]} size={box} />
  </Node>
);

const Changing = ({
  name,
  frames,
  size,
  ...node
}: PartProps & { name: string; frames: [string, string]; size: Size }) => (
  <Node {...node} name={name} size={size}>
    <SpriteEx spriteFrames={frames.map(frame => `image/${frame}`)} />
    {node.children}
  </Node>
);

const Wall = () => (
  <>
    <Area name="wall" at={at(622, 240)} size={[240, 250]} />
    <Picture name="hole" art="hole" at={at(640, 210)} active={false} />
    <ColdAir name="fromHole" at={at(640, 216)} towards={[230, 310]} />
    <Picture name="duct" art="duct" at={at(530, 320)} active={false} />
    <Node name="breach" at={at(622, 240)} active={false}>
      <Prop name="dark" art="breach-dark" size={[230, 190]} />
      <Node name="gap" size={[186, 152]}>
        <Mask type="ellipse" />
        <Node name="sk_neighbour" at={[0, -262]} size={[130, 330]} anchor={[0.5, 0]}>
          <Skeleton data="neighbour" animation="daiji" />
        </Node>
      </Node>
      <Prop name="rim" art="breach" size={[230, 190]} />
    </Node>
  </>
);

const Desk = () => (
  <>
    <Moving name="computer" clips={clips.overload} at={at(598, 592)} size={[120, 130]}>
      <Prop name="art" art="desktop-computer" size={130} />
    </Moving>
    <Picture name="tower" art="tower" at={at(694, 598)} />
    <Changing name="pan" frames={['raw-pan', 'done-pan']} size={[136, 76]} at={at(694, 512)} active={false}>
      <Draggable />
      <Smoke name="panSteam" at={[-10, 20]} width={60} amount={10} active={false} />
    </Changing>
  </>
);

const Table = () => (
  <>
    <Prop name="table" art="coffee-table" at={at(652, 842)} size={[190, 90]} />
    <Changing name="bowl" frames={['dry-noodles', 'soft-noodles']} size={[84, 80]} at={at(606, 770)} active={false}>
      <Draggable />
      <Smoke name="bowlSteam" at={[0, 24]} width={44} amount={8} active={false} />
    </Changing>
    <Prop name="kettle" art="kettle" at={at(696, 762)} size={[110, 100]}>
      <Draggable />
      <Price yuan={20} at={[4, -18]} />
      <Smoke name="kettleSteam" at={[-44, 30]} width={30} amount={10} active={false} />
    </Prop>
  </>
);

const tools: [name: string, art: PropName, does: 'strike' | 'saw' | 'snip' | 'pour'][] = [
  ['hammerAnim', 'hammer', 'strike'],
  ['drillAnim', 'drill', 'saw'],
  ['scissorsAnim', 'scissors', 'snip'],
  ['kettleAnim', 'kettle', 'pour'],
];

export default (
  <Node name="level_help_qpss" size={[750, 1334]}>
    <Level />
    <ScenePicture frame="image/room">
      <MoneyLeft text="剩余电费：" at={at(180, 55)} />
      <Wall />
      <Node name="airConditioner" at={at(440, 150)} size={[210, 90]}>
        <Prop name="art" art="air-conditioner" size={[210, 80]} />
        <Price yuan={50} at={[0, -46]} />
      </Node>
      <ColdAir name="fromConditioner" at={at(440, 190)} towards={[250, 290]} />
      <Changing name="wire" frames={['wire', 'cut-wire']} size={[130, 190]} at={at(236, 590)} />
      <Node name="socket" at={at(512, 486)} size={[70, 70]} />
      <Price yuan={40} at={at(512, 530)} />
      <Desk />
      <Relative name="mum" does="daiji02" place={[400, 740]} box={[130, 320]} />
      <Relative name="dad" does="daiji01" place={[128, 808]} box={[170, 270]} />
      <Picture name="cordOnDad" art="cable" at={at(176, 520)} size={[70, 70]} active={false}>
        <Node name="roleHead1" at={[-48, -60]} size={[220, 210]}>
          <TouchFriction frictionCount={3} frictionDisc={50} callBackEvents="rubHead" isNotThrough />
        </Node>
      </Picture>
      <Changing
        name="tablet"
        frames={['flat-tablet', 'full-tablet']}
        size={[120, 88]}
        at={at(240, 660)}
        active={false}
      />
      <Prop name="stool" art="stool" at={at(516, 790)} size={[100, 122]} />
      <Relative name="youth" does="daiji" place={[516, 850]} box={[120, 250]} />
      <Table />
      <Picture name="cord" art="cable" at={at(360, 814)} size={[80, 80]} active={false} />
      <Relative name="kid" does="daiji02" place={[290, 876]} box={[120, 200]} />
      <Moving name="lightAnim" clips={clips.lightning} at={at(516, 300)} active={false}>
        <Picture name="bolt" art="bolt" />
      </Moving>
      {tools.map(([name, art, does]) => (
        <Tool name={name} art={art} does={does} />
      ))}
      <SceneCover name="blackout" frame="image/blackout" active={false} />
      <Node name="talkNode">
        <TalkBubble name="dad" at={at(170, 470)} />
        <TalkBubble name="kid" at={at(320, 654)} />
        <TalkBubble name="youth" at={at(540, 600)} tail="right" />
        <TalkBubble name="mum" at={at(430, 390)} />
        <TalkBubble name="neighbour" at={at(600, 140)} tail="right" />
      </Node>
    </ScenePicture>
    <HelpTray props={props}>
      <Goals goals={goals} />
    </HelpTray>
  </Node>
);
