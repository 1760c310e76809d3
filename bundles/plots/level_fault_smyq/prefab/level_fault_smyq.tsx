import { Node, Skeleton } from '#engine';
import {
  BlackLayer,
  Caught,
  CloseUp,
  ClueList,
  inScene,
  Lit,
  News,
  Panel,
  Picture,
  Prop,
  Scene,
  SceneCover,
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
import { clues, truth } from '../lines.ts';
import { Plorq_Level93 as Level } from './level_fault_smyq.ts';
import { firstVotes, lastVotes, names, type Suspect } from './suspects.ts';
import { VoteBoard } from './vote-board.tsx';

const at = inScene();

/** Where everybody stands in the hall. */
const places: Record<Suspect, number> = { ajie: 80, xiaobai: 226, chen: 372, dingding: 524, laoe: 668 };
const FLOOR = 816;

interface GuestProps {
  who: Suspect;
  x?: number;
  y?: number;
  does?: string;
  skin?: string;
}

const Guest = ({ who, x = places[who], y = FLOOR, does = 'daiji', skin = '' }: GuestProps) => (
  <Node name={`sk_${who}`} at={at(x, y)} size={[130, 310]} anchor={[0.5, 0]} scale={1.14}>
    <Skeleton data={who} animation={does} skin={skin} />
  </Node>
);

const everybody = Object.keys(places) as Suspect[];

/** Her teapot is held before the one beside her. */
const Everybody = () => (
  <>
    {[...everybody].reverse().map(who => (
      <Guest who={who} skin={who === 'dingding' ? 'bow' : ''} />
    ))}
  </>
);

/** Close above each head, or somebody else might have said it. */
const tops: Record<Suspect, number> = { ajie: 440, xiaobai: 452, chen: 436, dingding: 466, laoe: 446 };

const Bubbles = ({ of = everybody }: { of?: readonly Suspect[] }) => (
  <Node name="talkNode">
    {of.map(who => (
      <TalkBubble name={who} at={at(places[who], tops[who])} tail={places[who] > 400 ? 'right' : 'left'} />
    ))}
  </Node>
);

/** Over each head, whom he votes for. */
const Opinions = ({ votes }: { votes: Partial<Record<Suspect, Suspect>> }) => (
  <Node name="dh_min" active={false}>
    {(Object.entries(votes) as [Suspect, Suspect][]).map(([who, vote]) => (
      <Panel name={`vote_${who}`} at={at(places[who], 420)} size={[136, 70]}>
        <Text name="words" text={`${names[vote]}！`} letters={27} at={[0, 2]} />
      </Panel>
    ))}
  </Node>
);

const Party = () => (
  <Scene name="0" frame="image/hall" opens>
    <Shade light="party" />
    <Lit name="people">
      <Everybody />
    </Lit>
    <Prop name="table" art="dining-table" at={at(300, 915)} anchor={[0.5, 0]} size={[330, 130]} />
    <Prop name="thing_1" art="envelope" at={at(230, 766)} size={84} angle={8} />
    <Prop name="thing_2" art="newspaper" at={at(370, 760)} size={96} angle={-6} />
    <Spots>
      <Spot id={1} at={at(230, 766)} size={[110, 100]} />
      <Spot id={2} at={at(370, 760)} size={[110, 100]} />
    </Spots>
    <Bubbles />
  </Scene>
);

const Study = () => (
  <Scene name="1" frame="image/study">
    <Prop name="thing_6" art="twelve-oclock" at={at(100, 300)} size={120} angle={-9} />
    <Picture name="thing_7" art="photo" at={at(476, 210)} scale={0.72} />
    <Shade light="lamp" source={at(440, 420)} />
    <Lit clues>
      <Picture name="thing_3" art="cup" at={at(440, 462)} />
      <Prop name="thing_4" art="footprints" at={at(210, 680)} size={84} angle={30} />
      <Picture name="thing_5" art="thread" at={at(696, 462)} />
    </Lit>
    <Lit name="people">
      <Node name="sk_zhou" at={at(330, 850)} size={[150, 320]} anchor={[0.5, 0]}>
        <Skeleton data="zhou" animation="shui" />
      </Node>
      <Guest who="xiaobai" x={650} y={860} />
    </Lit>
    <Spots>
      <Spot id={3} at={at(440, 462)} size={[110, 90]} />
      <Spot id={4} at={at(210, 680)} size={[110, 100]} />
      <Spot id={5} at={at(690, 450)} size={[100, 120]} />
      <Spot id={6} at={at(100, 300)} size={[120, 130]} />
      <Spot id={7} at={at(476, 210)} size={[150, 120]} />
    </Spots>
    <Node name="talkNode">
      <TalkBubble name="xiaobai" at={at(620, 510)} tail="right" />
    </Node>
  </Scene>
);

const FirstVote = () => (
  <Scene name="2" frame="image/hall">
    <Node name="teapot" at={at(620, 614)} size={[90, 80]} />
    <Shade light="hearth" />
    <Lit name="people">
      <Everybody />
    </Lit>
    <Lit clues>
      <Prop name="thing_8" art="closed-umbrella" at={at(136, 760)} size={110} />
      <Prop name="thing_9" art="medicine-bottle" at={at(420, 806)} size={76} />
      <Picture name="thing_10" art="iou" at={at(690, 690)} scale={0.72} />
    </Lit>
    <Spots>
      <Spot id={8} at={at(136, 760)} size={[110, 130]} />
      <Spot id={9} at={at(420, 806)} size={[90, 100]} />
      <Spot id={10} at={at(690, 690)} size={[90, 90]} />
      <Spot id={11} at={at(524, 516)} size={[130, 80]} />
    </Spots>
    <Bubbles />
    <Opinions votes={firstVotes} />
  </Scene>
);

const Bedroom = () => (
  <Scene name="3" frame="image/bedroom">
    <Shade light="moon" />
    <Lit clues>
      <Prop name="thing_12" art="key-board" at={at(580, 270)} size={[150, 100]} />
      <Prop name="thing_13" art="teapot" at={at(300, 452)} size={96} />
      <Prop name="thing_14" art="footprints" at={at(210, 700)} size={84} angle={-20} />
      <Prop name="thing_15" art="ribbon" at={at(130, 830)} size={74} angle={14} />
      <Prop name="thing_16" art="mobile-phone" at={at(570, 850)} size={70} angle={-30} />
    </Lit>
    <Lit name="people">
      <Guest who="xiaobai" x={380} y={840} does="shui" />
      <Guest who="ajie" x={670} y={800} />
    </Lit>
    <Spots>
      <Spot id={12} at={at(580, 270)} size={[170, 120]} />
      <Spot id={13} at={at(300, 452)} size={[110, 100]} />
      <Spot id={14} at={at(210, 700)} size={[110, 100]} />
      <Spot id={15} at={at(130, 830)} size={[100, 90]} />
      <Spot id={16} at={at(570, 850)} size={[100, 100]} />
    </Spots>
    <Node name="talkNode">
      <TalkBubble name="ajie" at={at(640, 450)} tail="right" />
    </Node>
  </Scene>
);

const left: readonly Suspect[] = ['ajie', 'chen', 'dingding'];

const LastVote = () => (
  <Scene name="4" frame="image/hall">
    <Shade light="candle" />
    <Lit name="people">
      <Guest who="ajie" does="shouji" />
      <Guest who="chen" />
      <Guest who="dingding" />
    </Lit>
    <Lit clues>
      <Picture name="thing_18" art="big-shoes" at={at(372, 796)} />
    </Lit>
    <Spots>
      <Spot id={17} at={at(78, 665)} size={[150, 140]} />
      <Spot id={18} at={at(372, 796)} size={[170, 90]} />
      <Spot id={19} at={at(622, 612)} size={[120, 130]} />
      <Spot id={20} at={at(524, 516)} size={[130, 80]} />
    </Spots>
    <Bubbles of={left} />
    <Opinions votes={lastVotes} />
  </Scene>
);

const Alone = () => (
  <Scene name="5" frame="image/hall">
    <Shade light="moon" />
    <SceneCover name="gd" frame="plain:black" active={false} />
    <Lit name="people">
      {left.map(who => (
        <Guest who={who} />
      ))}
    </Lit>
    <Bubbles of={left} />
  </Scene>
);

export default (
  <Node name="level_fault_smyq" size={[750, 1334]}>
    <Level />
    <ScenePicture
      glass={
        <>
          <VoiceOver face="girl" />
          <Caught by={['dingding']} does="duilian" />
        </>
      }
    >
      <Scenes>
        <Party />
        <Study />
        <FirstVote />
        <Bedroom />
        <LastVote />
        <Alone />
      </Scenes>
    </ScenePicture>
    <ClueList clues={clues} />
    <VoteBoard name="toupiao" candidates={everybody} />
    <VoteBoard name="toupiao2" candidates={left} />
    <CloseUp name="xf_view" hint="点一下，放下信" page="letter" />
    <CloseUp name="bz_view" hint="点一下，放下报纸" page="newspaper" />
    <CloseUp name="sj_view" hint="点一下，放下手机" page="album" />
    <BlackLayer />
    <News name="end" photo="image/morning" lines={truth} />
  </Node>
);

export const answers = {
  1: sceneWith('0', clues[0]!),
  2: sceneWith('1', clues[1]!),
  3: sceneWith('2', clues[2]!),
  5: sceneWith('3', clues[3]!),
  6: sceneWith('4', clues[4]!),
};
