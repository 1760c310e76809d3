import { Node, Skeleton } from '#engine';
import {
  Boards,
  Breath,
  Draggable,
  Fire,
  Gush,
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
  Shadow,
  ShowingHand,
  Smoke,
  Snow,
  TalkBubble,
  Tool,
  TopLayer,
} from '#kit';
import * as clips from '../clips.ts';
import { ColdCabin as Level } from './level_help_ntyzt.ts';

const at = inScene();

const props = [
  { name: 'thermos', frame: 'prop:thermos', title: '热水' },
  { name: 'bucket', frame: 'prop:bucket', title: '冰水' },
  { name: 'board', frame: 'image/boards', title: '木板' },
  { name: 'hammer', frame: 'prop:hammer', title: '锤子' },
  { name: 'towel', frame: 'prop:towel', title: '毛巾' },
  { name: 'matches', frame: 'prop:matches', title: '火柴' },
  { name: 'paper', frame: 'prop:roll-of-paper', title: '草纸' },
  { name: 'plunger', frame: 'prop:plunger', title: '马桶塞' },
  { name: 'socks', frame: 'prop:socks', title: '袜子' },
  { name: 'wine', frame: 'prop:sake', title: '老酒' },
  { name: 'clothes', frame: 'prop:down-jacket', title: '羽绒服' },
];

const Toilet = () => (
  <>
    <Picture name="puddle" art="puddle" at={at(134, 812)} />
    <Gush name="spray" at={at(112, 716)} />
    <Node name="toilet" at={at(112, 710)} size={[140, 190]}>
      <Picture name="bowl" art="toilet" />
      <Moving name="plug" clips={clips.plug} at={[0, 40]} active={false}>
        <Node name="tool">
          <Prop name="art" art="plunger" size={130} angle={45} />
        </Node>
      </Moving>
      <Node name="overBowl" at={[0, -10]}>
        <Boards name="board" width={170} />
      </Node>
    </Node>
  </>
);

export default (
  <Node name="level_help_ntyzt" size={[750, 1334]}>
    <Level />
    <ScenePicture frame="image/room">
      <Shade light="snow" later={['storm', 'hearth']} shadows={['sk_girl']}>
        <Node name="throughRoof">
          <Light shape="cone" at={at(375, 480)} size={[520, 980]} colour="#2c3440" />
        </Node>
      </Shade>
      <Lit clues>
        <Node name="roof" at={at(375, 62)} size={[220, 90]}>
          <Boards name="board" width={290} />
        </Node>
        <Node name="win" at={at(128, 306)} size={[180, 200]}>
          <Boards name="board" width={230} />
        </Node>
        <Node name="atHearth" at={at(520, 640)} />
        <Node name="fireplace" at={at(618, 520)} size={[170, 200]} />
        <Picture name="drift" art="drift" at={at(372, 852)} anchor={[0.5, 0.2]} />
        <Node name="accident" at={at(372, 856)} active={false}>
          <Picture name="pool" art="accident" size={[190, 47]} />
          <Smoke name="steam" width={110} colors={['#ffffff']} />
        </Node>
        <Toilet />
        <Shadow name="shadow" width={140} at={at(578, 892)} />
        <Picture name="van_1" art="jar" at={at(578, 816)} size={[130, 156]} />
        <Picture name="van_2" art="broken-jar" at={at(578, 858)} active={false} />
        <Picture name="hongShu" art="raw-potato" at={at(578, 832)} size={[104, 78]} active={false}>
          <Draggable />
        </Picture>
      </Lit>
      <Fire name="fireNode2" at={at(618, 606)} width={120} active={false} />
      <Lit clues>
        <Picture name="hongShu2" art="raw-potato" at={at(618, 478)} size={[80, 60]} active={false} />
        <Picture name="pot" art="pot" at={at(618, 482)} />
        <Prop name="fireHongShu" art="roasted-sweet-potato" at={at(618, 452)} size={96} active={false}>
          <Draggable />
        </Prop>
      </Lit>
      <Snow name="snow_win" at={at(190, 420)} size={[300, 420]} dense={3} />
      <Snow name="snow_roof" at={at(375, 470)} size={[210, 760]} dense={3} />
      <Lit>
        <Node name="sk_girl" at={at(372, 842)} size={[140, 390]} anchor={[0.5, 0]}>
          <Skeleton data="girl" animation="doudong03" />
          <Node name="snowCap">
            <Picture name="snow" art="snow-cap" at={[0, 108]} size={[116, 50]} />
          </Node>
          <Node name="breath">
            <Breath name="cloud" at={[22, 40]} />
          </Node>
          <Node name="girlRect" at={[0, 200]} size={[150, 380]} />
        </Node>
        <Node name="sk_mosquito" at={at(510, 470)} size={[80, 80]} anchor={[0.5, 0]}>
          <Skeleton data="mosquito" animation="fei" />
          <Node name="mosquitoRect" size={[120, 130]} anchor={[0.5, 0.2]} />
        </Node>
      </Lit>
      <Smoke name="fetPat" at={at(372, 850)} width={110} colors={['#b7d36a', '#d8e39a']} active={false} />
      <Picture name="ice" art="ice" at={at(372, 640)} opacity={0} active={false} />
      <Tool name="chuiziAnim" art="hammer" does="strike" />
      <Tool name="maojinAnim" art="towel" does="wipe" />
      <Tool name="waterAnim" art="bucket" does="pour" />
      <Moving name="sheetAnim" clips={clips.sheet} active={false}>
        <Picture name="paper" art="sheet" size={[280, 158]} />
      </Moving>
      <MoodGain at={at(226, 470)} />
      <Node name="talkNode">
        <TalkBubble name="girl" at={at(430, 380)} />
      </Node>
    </ScenePicture>
    <HelpTray props={props} target={10} />
    <TopLayer>
      <ShowingHand />
    </TopLayer>
  </Node>
);
