import { Mask, Node, Skeleton } from '#engine';
import {
  Area,
  Draggable,
  Fire,
  HelpTray,
  inScene,
  MoodGain,
  Moving,
  Picture,
  Prop,
  ScenePicture,
  ShowingHand,
  TalkBubble,
  Tool,
  TopLayer,
} from '#kit';
import * as clips from '../clips.ts';
import { CrocodileRiver as Level } from './level_help_ektx.ts';

const at = inScene();

const props = [
  { name: 'scissors', frame: 'prop:scissors', title: '剪刀' },
  { name: 'axe', frame: 'prop:axe', title: '斧头' },
  { name: 'chicken', frame: 'prop:poultry-leg', title: '烤鸡腿' },
  { name: 'balloon', frame: 'prop:balloon', title: '气球' },
  { name: 'board', frame: 'prop:nailed-board', title: '木板' },
  { name: 'spray', frame: 'prop:spray-can', title: '杀虫喷雾' },
  { name: 'matches', frame: 'prop:matches', title: '火柴' },
  { name: 'hammer', frame: 'prop:hammer', title: '锤子' },
  { name: 'ring', frame: 'prop:ring-buoy', title: '救生圈' },
];

const Tree = () => (
  <>
    <Node name="threeSk" at={at(690, 484)}>
      <Picture name="tree" art="tree" at={[-105, 302]} />
      <Picture name="mfwRect" art="nest" at={[-196, 252]} size={[120, 148]} />
    </Node>
    <Node name="threeRect" at={at(700, 380)} size={[90, 200]} />
    <Fire name="mfwFirePat" at={at(494, 290)} width={110} active={false} />
  </>
);

const Wasps = () => (
  <Node name="mfPat" at={at(494, 250)}>
    {(
      [
        [-70, 20, 1],
        [60, 50, 0.8],
        [76, -40, 1],
        [-50, -66, 0.8],
        [6, -90, 0.9],
      ] as const
    ).map(([x, y, scale], i) => (
      <Node name={`wasp_${i}`} at={[x, y]} scale={scale} size={[40, 40]} anchor={[0.5, 0]}>
        <Skeleton data="wasp" animation="fei" />
      </Node>
    ))}
  </Node>
);

const Raft = () => (
  <Moving name="shipRoot" clips={clips.raft} plays="shipAnim00" at={at(318, 676)}>
    <Picture name="ship" art="whole-raft" active={false} />
    <Picture name="badShip" art="broken-raft" />
    <Area name="shipRect" at={[0, 0]} size={[350, 100]} />
    <Node name="sk_girl" at={[0, 0]} size={[130, 300]} anchor={[0.5, 0]}>
      <Skeleton data="girl" animation="eyu01" />
      <Node name="ringOn" active={false}>
        <Prop name="art" art="ring-buoy" size={[130, 92]} at={[0, 26]} />
      </Node>
      <Node name="balloonInHand" active={false}>
        <Prop name="art" art="balloon" size={130} at={[0, -66]} angle={180} />
      </Node>
    </Node>
    <Picture name="weeds" art="weeds" at={[0, 36]} size={[232, 117]} />
    <Node name="roleRect" at={[0, 130]} size={[90, 250]} />
    <Node name="roleFaceRect" at={[0, 210]} />
  </Moving>
);

const Crocodile = () => (
  <Node name="eyuRoot" at={at(704, 728)} size={[500, 300]} anchor={[0.5, 0]}>
    <Mask />
    <Node name="sk_eyu" size={[450, 160]} anchor={[0.5, 0]}>
      <Skeleton data="eyu" animation="daiji" />
    </Node>
    <Node name="eyuRect" at={[-90, 66]} size={[240, 130]} />
  </Node>
);

export default (
  <Node name="level_help_ektx" size={[750, 1334]}>
    <Level />
    <ScenePicture frame="image/river">
      <Node name="leftThree" at={at(76, 200)} size={[150, 380]} />
      <Fire name="leftFire" at={at(90, 190)} width={260} active={false} />
      <Picture name="plantSk" art="vine" at={at(214, 300)}>
        <Node name="plantRect" at={[0, -10]} size={[70, 230]} />
      </Picture>
      <Moving name="liana" clips={clips.liana} at={at(214, 180)} active={false}>
        <Picture name="vine" art="vine" at={[0, -124]} />
        <Node name="sk_swinger" at={[0, -470]} size={[120, 300]} anchor={[0.5, 0]}>
          <Skeleton data="girl" animation="tengman" />
        </Node>
      </Moving>
      <Tree />
      <Picture name="logs" art="drifting-logs" at={at(318, 676)} active={false} />
      <Raft />
      <Crocodile />
      <Node name="atBranch" at={at(680, 812)} />
      <Picture name="branchNode" art="branch" at={at(424, 806)} size={[132, 150]}>
        <Prop name="hungChicken" art="poultry-leg" size={84} at={[46, 20]} active={false} />
      </Picture>
      <Node name="monkeyNode" at={at(104, 886)} size={[120, 160]} anchor={[0.5, 0]}>
        <Node name="sk_monkey" size={[110, 170]} anchor={[0.5, 0]}>
          <Skeleton data="monkey" animation="liekai02" />
        </Node>
      </Node>
      <Prop name="coconut" art="coconut" at={at(150, 760)} size={60} active={false} />
      <Node name="dragPlant" at={at(150, 512)} size={[210, 100]} active={false}>
        <Picture name="cutVine" art="vine" size={[60, 215]} angle={74} />
        <Draggable />
      </Node>
      <Wasps />
      <Node name="shore" at={at(264, 888)} />
      <Tool name="axeAnim" art="axe" does="strike" />
      <Tool name="hammerAnim" art="hammer" does="strike" />
      <Tool name="jiandaoAnim" art="scissors" does="snip" spray={['#5fae52', '#a9dc8c']} />
      <Tool name="scjSk" art="spray-can" does="wipe" spray={['#ffffff', '#d9f2c4']} />
      <MoodGain at={at(500, 500)} />
      <Node name="talkNode">
        <TalkBubble name="girl" at={at(340, 420)} />
        <TalkBubble name="swinger" at={at(270, 300)} />
        <TalkBubble name="eyu" at={at(560, 590)} tail="right" />
      </Node>
    </ScenePicture>
    <HelpTray props={props} target={7} />
    <TopLayer>
      <ShowingHand />
    </TopLayer>
  </Node>
);
