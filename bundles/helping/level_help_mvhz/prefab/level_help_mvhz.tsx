import { Node, Skeleton } from '#engine';
import {
  Area,
  Draggable,
  Fire,
  Gush,
  HelpTray,
  inScene,
  Lit,
  MoodGain,
  Moving,
  NodeDragComNew,
  Picture,
  Prop,
  ScenePicture,
  Shade,
  Shadow,
  ShowingHand,
  TalkBubble,
  Tool,
  TopLayer,
} from '#kit';
import * as clips from '../clips.ts';
import { PigHut as Level } from './level_help_mvhz.ts';

const at = inScene();

const props = [
  { name: 'food', frame: 'image/bun', title: '肉包子' },
  { name: 'hammer', frame: 'prop:hammer', title: '锤子' },
  { name: 'towel', frame: 'prop:towel', title: '毛巾' },
  { name: 'stone', frame: 'prop:rock', title: '大石头' },
  { name: 'matches', frame: 'prop:matches', title: '火柴' },
  { name: 'board', frame: 'prop:nailed-board', title: '木板' },
  { name: 'tub', frame: 'image/tub', title: '热水澡' },
  { name: 'plate', frame: 'image/plate', title: '铁盘子' },
  { name: 'fullPlate', frame: 'image/full-plate', title: '一盘蚊子', comesLater: true },
  { name: 'broom', frame: 'prop:broom', title: '扫帚' },
  { name: 'quilt', frame: 'prop:quilt', title: '薄被子' },
];

const Toilet = () => (
  <>
    <Shadow name="underToilet" width={150} at={at(118, 792)} />
    <Node name="matongRect" at={at(118, 706)} size={[140, 180]}>
      <Prop name="bowl" art="toilet" size={[140, 180]} />
      <Prop name="matongStone" art="rock" size={100} at={[0, 8]} active={false} />
    </Node>
    <Gush name="penshi" at={at(118, 742)} colors={['#8a6238', '#a97e4e']}>
      <Picture name="mud" art="jet" anchor={[0.5, 0]} />
    </Gush>
  </>
);

const Mosquitoes = () => (
  <Node name="wenziNode" at={at(300, 430)} size={[150, 120]}>
    {(
      [
        [-46, 10, 1],
        [34, 34, 0.8],
        [16, -36, 0.9],
      ] as const
    ).map(([x, y, scale], i) => (
      <Node name={`mosquito_${i}`} at={[x, y]} scale={scale} size={[70, 70]} anchor={[0.5, 0]}>
        <Skeleton data="mosquito" animation="cy_f" />
      </Node>
    ))}
  </Node>
);

const Pig = () => (
  <Node name="pigRoot" at={at(118, 470)} size={[130, 230]} active={false}>
    <NodeDragComNew dragParent="drag_layer" dragStartEvents="liftPig" dragEndEvents="dragPropEnd" isNotThrough />
    <Node name="sk_pig" at={[0, -125]} size={[120, 250]} anchor={[0.5, 0]}>
      <Skeleton data="pig" animation="zhu_fadou" />
    </Node>
    <Picture name="mupen" art="tub" at={[0, -80]} active={false} />
    <Node name="pigRect" size={[130, 230]} />
  </Node>
);

const Girl = () => (
  <>
    <Node name="sk_girl" at={at(580, 782)} size={[140, 370]} anchor={[0.5, 0]}>
      <Skeleton data="girl" animation="Idle_shigao" />
      <Node name="plaster">
        <Picture name="cast" art="plaster" at={[0, -30]} />
      </Node>
      <Node name="girlRect" at={[0, 170]} size={[150, 330]} />
    </Node>
    <Node name="bed" at={at(572, 660)} size={[330, 130]} />
    {/* The bed is shorter than she is tall. */}
    <Node name="inBed" at={at(556, 688)} scale={0.8} />
    <Node name="pigInArms" at={at(562, 705)} scale={0.67} size={[110, 200]} anchor={[0.5, 0]} active={false}>
      <Skeleton data="pig" animation="zhu_shui" />
    </Node>
    <Node name="beiziNode" at={at(630, 656)} size={[180, 160]} active={false}>
      <Picture name="thin" art="thin-quilt" size={[176, 190]} />
      <Picture name="thick" art="thick-quilt" size={[184, 200]} active={false} />
    </Node>
  </>
);

export default (
  <Node name="level_help_mvhz" size={[750, 1334]}>
    <Level />
    <ScenePicture frame="image/hut">
      <Shade light="evening" later={['hearth']} sources={{ hearth: at(394, 816) }} shadows={['sk_girl']} />
      <Lit clues>
        <Node name="windowsRect" at={at(420, 190)} size={[190, 210]}>
          <Picture name="windowPs" art="broken-window" />
          <Node name="boards" active={false}>
            <Prop name="upper" art="nailed-board" size={[230, 77]} at={[0, 52]} angle={6} />
            <Prop name="middle" art="nailed-board" size={[230, 77]} angle={-5} />
            <Prop name="lower" art="nailed-board" size={[230, 77]} at={[0, -56]} angle={3} />
          </Node>
        </Node>
        <Node name="nibaNode" at={at(180, 790)} size={[260, 70]}>
          <Picture name="puddle" art="puddle" />
          <Picture name="splat_0" art="splat" size={[76, 46]} at={[130, 64]} />
          <Picture name="splat_1" art="splat" size={[60, 36]} at={[-104, 330]} angle={80} />
          <Picture name="splat_2" art="splat" size={[50, 30]} at={[50, 270]} angle={-30} />
        </Node>
        <Toilet />
      </Lit>
      <Lit>
        <Girl />
      </Lit>
      <Lit clues>
        <Picture name="fireMainNode" art="pit" at={at(394, 788)} />
        {/* It ends before the bed: whoever lays the pig on the pillow does not mean to roast it. */}
        <Area name="grill" at={at(364, 788)} size={[110, 150]} />
        <Prop name="caoNode" art="straw-heap" at={at(588, 846)} size={[190, 70]}>
          <Draggable />
        </Prop>
        <Node name="moguRect" at={at(60, 838)} size={[90, 90]}>
          <Prop name="mushroom" art="brown-mushroom" size={90} />
          <Picture name="dirt" art="splat" size={[70, 42]} at={[0, 12]} />
          <Draggable />
        </Node>
        <Prop name="mg1" art="brown-mushroom" at={at(118, 862)} size={42}>
          <Draggable />
        </Prop>
        <Prop name="mg2" art="brown-mushroom" at={at(22, 794)} size={36}>
          <Draggable />
        </Prop>
      </Lit>
      <Fire name="fireNode" at={at(394, 864)} width={110} active={false} />
      <Node name="besideToilet" at={at(226, 744)} />
      <Lit>
        <Node name="pigOnToilet" at={at(118, 595)} size={[120, 230]} anchor={[0.5, 0]}>
          <Skeleton data="pig" animation="zhu_matong" />
        </Node>
        <Pig />
        <Node name="tiedPig" at={at(394, 856)} size={[120, 230]} anchor={[0.5, 0]} active={false}>
          <Skeleton data="pig" animation="zhu_beibang" />
          <Picture name="rope" art="rope" at={[0, 84]} />
        </Node>
      </Lit>
      <Picture name="wenziMeet" art="roast" at={at(394, 704)} active={false}>
        <Draggable />
      </Picture>
      <Mosquitoes />
      <Node name="greatGrandma" at={at(600, 330)} size={[130, 260]} anchor={[0.5, 0]} opacity={0} active={false}>
        <Skeleton data="greatGrandma" animation="zhao" />
      </Node>
      <Tool name="chuiziAni" art="hammer" does="strike" />
      <Tool name="maojinAni" art="towel" does="wipe" />
      <Moving name="towelTry" clips={clips.attempt} active={false}>
        <Prop name="thing" art="towel" size={130} />
      </Moving>
      <Moving name="boardTry" clips={clips.attempt} active={false}>
        <Prop name="thing" art="nailed-board" size={[190, 64]} />
      </Moving>
      <Moving name="stoneAni" clips={clips.stone} active={false}>
        <Prop name="thing" art="rock" size={90} />
      </Moving>
      <MoodGain at={at(470, 430)} />
      <Node name="talkNode">
        <TalkBubble name="girl" at={at(560, 380)} />
        <TalkBubble name="pig" at={at(300, 330)} />
        <TalkBubble name="outside" at={at(420, 90)} />
      </Node>
    </ScenePicture>
    <HelpTray props={props} target={10} />
    <TopLayer>
      <ShowingHand />
    </TopLayer>
  </Node>
);
