import { Mask, Node, Skeleton } from '#engine';
import {
  BlackLayer,
  Choice,
  Curtains,
  Doorway,
  HelpTray,
  inScene,
  Light,
  Lit,
  MoodGain,
  Moving,
  NodeDragComNew,
  Picture,
  Prop,
  Scene,
  ScenePicture,
  Scenes,
  Shade,
  Smoke,
  TalkBubble,
  Tool,
} from '#kit';
import * as clips from '../clips.ts';
import { HideAndSeek as Level } from './level_fault_dbss.ts';

const at = inScene();

const props = [
  { name: 'garlic', frame: 'prop:garlic', title: '大蒜' },
  { name: 'meat', frame: 'prop:meat-on-bone', title: '大肉' },
  { name: 'peas', frame: 'prop:pea-pod', title: '豌豆' },
  { name: 'chicken', frame: 'image/chicken', title: '尖叫鸡' },
  { name: 'paper', frame: 'prop:roll-of-paper', title: '草纸' },
  { name: 'paint', frame: 'image/paint', title: '黑漆' },
  { name: 'hammer', frame: 'prop:hammer', title: '锤子' },
  { name: 'crown', frame: 'prop:crown', title: '小皇冠' },
  { name: 'plate', frame: 'image/plate', title: '钢板' },
];

const Zombie = ({ name, data, x, y }: { name: string; data: string; x: number; y: number }) => (
  <Node name={name} at={at(x, y)} size={[130, 340]} anchor={[0.5, 0]}>
    <Skeleton data={data} animation="man" />
  </Node>
);

const Bedroom = () => (
  <Scene name="bedroom" frame="image/bedroom" opens>
    <Shade name="moonlight" light="moon">
      <Node name="fromStairs">
        <Light shape="pool" at={at(560, 740)} size={[620, 420]} colour="#6b5a34" />
      </Node>
    </Shade>
    <Lit clues>
      <Doorway name="door" art="security-door" beyond="stairs" open={1} at={at(634, 574)} />
      <Node name="beyondDoor" at={at(634, 560)} />
      <Prop name="hungGarlic" art="garlic" at={at(634, 214)} size={96} active={false} />
      <Prop name="plantedPeas" art="potted-plant" at={at(530, 640)} size={110} active={false} />
    </Lit>
    <Lit>
      <Node name="upThere">
        <Node name="sk_girl" at={at(132, 404)} size={[130, 300]} anchor={[0.5, 0]}>
          <Skeleton data="girl" animation="daiji" />
          <Node name="girlRect" at={[0, 120]} size={[150, 230]} />
        </Node>
      </Node>
      <Zombie name="jiangshi1" data="undead" x={350} y={800} />
      <Zombie name="jiangshi3" data="undead" x={650} y={810} />
      <Zombie name="sk_jiangshi" data="western" x={500} y={860} />
    </Lit>
    <Smoke name="smell" at={at(132, 410)} width={90} amount={6} colors={['#a9c04a', '#c9d978', '#8fa03a']} />
    <Node name="atDoor" at={at(510, 560)} size={[400, 620]} />
    <Prop name="socks" art="socks" at={at(132, 392)} size={96} opacity={0}>
      <NodeDragComNew
        dragParent="drag_layer"
        dragStartEvents="takeOffSocks"
        dragEndEvents="dropSocks"
        isOpacity
        isNotThrough
      />
    </Prop>
    <Node name="landing" at={at(190, 850)} />
    <Node name="wardrobe" at={at(125, 590)} size={[240, 370]} />
    <Node name="bedroomWindow" at={at(400, 140)} size={[170, 180]} />
    <Moving name="jianjiaojiAnim" clips={clips.chicken} active={false}>
      <Picture name="art" art="chicken" size={[110, 120]} />
    </Moving>
    <Moving name="rouAnim" clips={clips.meat} active={false}>
      <Prop name="art" art="meat-on-bone" size={110} />
    </Moving>
    <Node name="talkNode">
      <TalkBubble name="girl" at={at(200, 200)} />
      <TalkBubble name="jiangshi" at={at(500, 500)} tail="right" />
    </Node>
  </Scene>
);

const Wall = () => (
  <Node name="wall" at={at(140, 214)} size={[220, 180]}>
    <Node name="breach">
      <Prop name="dark" art="breach-dark" size={[230, 190]} />
      <Node name="gap" size={[184, 150]}>
        <Mask type="ellipse" />
        <Node name="sk_neighbour" at={[0, -262]} size={[130, 330]} anchor={[0.5, 0]}>
          <Skeleton data="neighbour" animation="daiji01" />
        </Node>
      </Node>
      <Prop name="rim" art="breach" size={[230, 190]} />
    </Node>
    <Moving name="steelPlate" clips={clips.nailed} active={false}>
      <Picture name="art" art="plate" />
    </Moving>
  </Node>
);

const Window = () => (
  <Node name="window" at={at(595, 253)} size={[220, 246]}>
    <Node name="panes" size={[206, 222]}>
      <Mask />
      <Node name="sk_peeper" at={[0, -306]} size={[130, 330]} anchor={[0.5, 0]}>
        <Skeleton data="peeper" animation="daiji01" />
      </Node>
      <Picture name="blackPanes" art="black-panes" size={[212, 236]} opacity={0} active={false} />
    </Node>
    <Picture name="frame" art="window-frame" at={[0, -6]} />
  </Node>
);

const Toilet = () => (
  <Curtains name="curtains" colour="blue" size={[330, 410]} open={1} at={at(190, 388)}>
    <Node name="toilet" at={[0, -424]} size={[150, 330]} anchor={[0.5, 0]}>
      <Prop name="bowl" art="toilet" anchor={[0.5, 0]} size={[130, 190]} />
      <Node name="outOfBowl" at={[0, 86]} size={[260, 320]} anchor={[0.5, 0]}>
        <Mask />
        <Node name="sk_lady" at={[0, -110]} size={[130, 330]} anchor={[0.5, 0]}>
          <Skeleton data="lady" animation="daiji01" />
        </Node>
      </Node>
    </Node>
    <Node name="behindCurtains" at={[0, -440]} />
  </Curtains>
);

const Bathroom = () => (
  <Scene name="bathroom" frame="image/bathroom">
    <Shade name="lamplight" light="ceiling" />
    <Lit clues>
      <Wall />
      <Window />
    </Lit>
    <Lit>
      <Toilet />
      <Node name="beforeToilet">
        <Node name="sk_girl" at={at(530, 850)} size={[130, 350]} anchor={[0.5, 0]}>
          <Skeleton data="guest" animation="daiji02" />
          <Node name="guestRect" at={[0, 170]} size={[150, 330]} />
        </Node>
      </Node>
    </Lit>
    <Moving name="zhi" clips={clips.sheet} active={false}>
      <Picture name="art" art="sheet" />
    </Moving>
    <Tool name="hammerAnim" art="hammer" does="strike" />
    <MoodGain at={at(655, 640)} />
    <Node name="talkNode">
      <TalkBubble name="girl" at={at(480, 480)} tail="right" />
      <TalkBubble name="lady" at={at(230, 480)} />
      <TalkBubble name="behindCurtain" at={at(230, 480)} />
      <TalkBubble name="peeper" at={at(560, 160)} tail="right" />
      <TalkBubble name="neighbour" at={at(190, 170)} />
    </Node>
  </Scene>
);

export default (
  <Node name="level_fault_dbss" size={[750, 1334]}>
    <Level
      zombies={['jiangshi1', 'sk_jiangshi', 'jiangshi3']}
      onWardrobe="upThere/sk_girl"
      guest="beforeToilet/sk_girl"
    />
    <ScenePicture>
      <Scenes>
        <Bedroom />
        <Bathroom />
      </Scenes>
    </ScenePicture>
    <HelpTray props={props} target={10} feeling="安全感" />
    <Choice name="whatNow" question="它们走了，怎么办？" answers={{ run: '逃跑', hide: '继续隐藏' }} />
    <BlackLayer />
  </Node>
);
