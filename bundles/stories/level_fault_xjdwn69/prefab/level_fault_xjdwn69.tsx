import { Node, Skeleton } from '#engine';
import type { Child } from '#engine/jsx-runtime';
import {
  Answer,
  BlackLayer,
  CloseUp,
  ClueList,
  Doorway,
  inScene,
  Lit,
  Moving,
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
  VoiceOver,
} from '#kit';
import * as clips from '../clips.ts';
import { afterDark, inFlat, inHiding, inMockery, oneMore, onVisit } from '../lines.ts';
import { Plorq_Level69 as Level } from './level_fault_xjdwn69.ts';

const at = inScene();

interface WhoProps {
  who: string;
  does: string;
  at: [x: number, y: number];
  size?: [width: number, height: number];
  scale?: number;
}

const Who = ({ who, does, at, size = [130, 330], scale }: WhoProps) => (
  <Node name={`sk_${who}`} at={at} size={size} anchor={[0.5, 0]} scale={scale}>
    <Skeleton data={who} animation={does} />
  </Node>
);

/** Whoever laughed at a blind woman sees nothing now, wherever the player taps. */
const Darkness = () => <Node name="darkness" at={at(375, 450)} size={[750, 900]} />;

const Talk = ({ children }: { children: Child }) => <Node name="talkNode">{children}</Node>;

const LivingRoom = () => (
  <Node name="ketingNode">
    <Node name="window" at={at(372, 170)} size={[200, 240]} />
    <Node name="menBtn" at={at(650, 392)} size={[180, 340]} />
    <Answer at={at(650, 392)} size={[180, 340]} />
    <Shade name="sirens" light="siren" />
    <Lit clues>
      <Moving name="thing_5" clips={{ open: clips.openFridge }} at={at(130, 422)}>
        <Picture name="inside" art="fridge-inside" opacity={0} />
      </Moving>
      <Picture name="book" art="book" at={at(440, 560)} />
      <Prop name="thing_6" art="identification-card" at={at(300, 566)} size={84} angle={10} />
      <Picture name="thing_1" art="chalk-dog" at={at(130, 830)} />
      <Picture name="tag1" art="number-1" at={at(226, 848)} />
      <Picture name="thing_3" art="chalk-girl" at={at(250, 706)} />
      <Picture name="tag2" art="number-2" at={at(110, 690)} />
      <Picture name="thing_4" art="chalk-boy" at={at(540, 706)} />
      <Picture name="tag3" art="number-3" at={at(400, 740)} />
      <Prop name="thing_2" art="white-cane" at={at(520, 840)} size={150} angle={-30} />
    </Lit>
  </Node>
);

const Bathroom = () => (
  <Node name="wcNode" active={false}>
    <SceneCover frame="image/bathroom">
      <Node name="foam" at={at(552, 535)} size={[360, 230]} />
      <Shade name="tubes" light="ward" />
      <Lit clues>
        <Picture name="thing_7" art="chalk-strange" at={at(520, 262)} />
        <Picture name="tag4" art="number-4" at={at(390, 690)} />
        <Prop name="chumenBtn" art="wooden-door" at={at(94, 408)} size={[156, 314]} />
      </Lit>
    </SceneCover>
  </Node>
);

const Flat = () => (
  <Scene name="flat" frame="image/home" opens>
    <LivingRoom />
    <Bathroom />
    <Spots>
      <Spot id={1} at={at(130, 830)} size={[180, 120]} />
      <Spot id={2} at={at(520, 840)} size={[180, 110]} />
      <Spot id={3} at={at(250, 706)} size={[240, 130]} />
      <Spot id={4} at={at(540, 706)} size={[260, 130]} />
      <Spot id={5} at={at(92, 420)} size={[150, 310]} />
      <Spot id={6} at={at(300, 566)} size={[110, 90]} />
      <Spot id={7} at={at(520, 262)} size={[230, 280]} />
    </Spots>
  </Scene>
);

const Police = () => (
  <Scene name="police" frame="image/police">
    <Shade name="lamp" light="questioning" />
    <Lit name="asked">
      <Who who="woman" does="daiji" at={at(375, 790)} size={[140, 380]} scale={1.25} />
      <Picture name="table" art="table" at={at(375, 830)} />
    </Lit>
    <Talk>
      <TalkBubble name="woman" at={at(480, 290)} />
    </Talk>
  </Scene>
);

const FloorLamp = () => (
  <Prop name="floorLamp" art="floor-lamp" at={at(560, 630)} anchor={[0.5, 0]} size={[120, 330]} />
);

const Visit = () => (
  <Scene name="visit" frame="image/home">
    <Shade name="evening" light="lamp" source={at(560, 350)} />
    <Lit>
      <Who who="woman" does="daiji" at={at(376, 644)} size={[130, 380]} scale={0.86} />
      <FloorLamp />
      <Who who="friend" does="daiji" at={at(670, 770)} />
      <Node name="filming" at={at(670, 615)} size={[110, 310]} />
      <Who who="boy" does="daiji" at={at(520, 850)} />
      <Who who="girl" does="daiji" at={at(150, 800)} />
      <Prop name="thing_10" art="shopping-bags" at={at(70, 820)} size={120} />
      <Who who="dog" does="jiao" at={at(320, 860)} size={[150, 150]} />
    </Lit>
    <Spots>
      <Spot id={9} at={at(520, 680)} size={[130, 320]} />
      <Spot id={10} at={at(70, 820)} size={[120, 130]} />
      <Spot id={11} at={at(320, 790)} size={[170, 150]} />
      <Spot id={12} at={at(560, 360)} size={[120, 130]} />
    </Spots>
    <Talk>
      <TalkBubble name="woman" at={at(390, 350)} />
      <TalkBubble name="boy" at={at(560, 330)} />
      <TalkBubble name="girl" at={at(190, 430)} />
    </Talk>
  </Scene>
);

const Mockery = () => (
  <Scene name="mockery" frame="image/home">
    <Shade name="evening" light="lamp" source={at(560, 350)} />
    <Lit>
      <Who who="woman" does="nanguo" at={at(376, 644)} size={[130, 380]} scale={0.86} />
      <FloorLamp />
      <Who who="girl" does="shutou" at={at(250, 700)} />
      <Who who="friend" does="sa" at={at(492, 680)} />
      <Who who="boy" does="nazhe" at={at(620, 860)} />
      <Node name="spilt" at={at(408, 440)}>
        <Moving name="drops" clips={{ drip: clips.drip }} plays="drip">
          <Picture name="drop" art="drop" />
        </Moving>
      </Node>
      <Who who="dog" does="shui" at={at(160, 870)} size={[150, 150]} />
    </Lit>
    <Spots>
      <Spot id={13} at={at(320, 440)} size={[90, 120]} />
      <Spot id={14} at={at(620, 580)} size={[130, 120]} />
      <Spot id={15} at={at(440, 400)} size={[100, 100]} />
      <Spot id={16} at={at(630, 690)} size={[170, 110]} />
      <Spot id={17} at={at(160, 820)} size={[180, 130]} />
    </Spots>
    <Talk>
      <TalkBubble name="woman" at={at(390, 350)} />
      <TalkBubble name="boy" at={at(562, 606)} tail="right" />
      <TalkBubble name="girl" at={at(235, 350)} />
    </Talk>
  </Scene>
);

/** She stands where nobody looks. */
const Unseen = ({ name, at: place }: { name: string; at: [x: number, y: number] }) => (
  <Node name="unseen" opacity={0}>
    <Node name={name} at={place} size={[130, 380]} anchor={[0.5, 0]}>
      <Skeleton data="woman" animation="zhan" />
    </Node>
  </Node>
);

const Dark = () => (
  <Scene name="dark" frame="image/home">
    <Darkness />
    <Shade name="night" light="moon" shadows={['stands1']} />
    <Unseen name="stands1" at={at(330, 650)} />
    <Lit>
      <Who who="girl" does="haipa" at={at(200, 780)} />
      <Who who="boy" does="haipa" at={at(440, 800)} />
      <Who who="friend" does="dao" at={at(490, 872)} />
    </Lit>
    <Spots>
      <Spot id={18} at={at(500, 812)} size={[260, 110]} />
      <Spot id={19} at={at(325, 650)} size={[110, 330]} />
      <Spot id={20} at={at(450, 630)} size={[120, 310]} />
    </Spots>
    <Talk>
      <TalkBubble name="boy" at={at(460, 400)} tail="right" />
      <TalkBubble name="girl" at={at(200, 400)} />
    </Talk>
  </Scene>
);

const Darker = () => (
  <Scene name="darker" frame="image/home">
    <Darkness />
    <Shade name="night" light="moon" shadows={['stands2']} />
    <Unseen name="stands2" at={at(290, 700)} />
    <Node name="shadow" at={at(262, 820)} size={[130, 160]} />
    <Lit>
      <Who who="girl" does="haipa" at={at(160, 790)} />
      <Who who="friend" does="dao" at={at(490, 872)} />
      <Who who="boy" does="dao" at={at(400, 766)} />
    </Lit>
    <Spots>
      <Spot id={21} at={at(400, 706)} size={[300, 110]} />
    </Spots>
    <Talk>
      <TalkBubble name="girl" at={at(200, 400)} />
    </Talk>
  </Scene>
);

const Hiding = () => (
  <Scene name="hiding" frame="image/bathroom">
    <Node name="silence" at={at(375, 450)} size={[750, 900]} />
    <Doorway name="door" beyond="light" open={0.25} at={at(94, 566)} />
    <Shade name="gap" light="door" source={at(167, 388)} shadows={['stands3']} />
    <Unseen name="stands3" at={at(190, 600)} />
    <Lit>
      <Who who="girl" does="duo" at={at(552, 606)} />
      <Prop name="tub" art="bathtub" at={at(552, 535)} size={[360, 230]} />
    </Lit>
    <Spots>
      <Spot id={22} at={at(552, 450)} size={[170, 190]} />
    </Spots>
    <Talk>
      <TalkBubble name="girl" at={at(500, 280)} tail="right" />
    </Talk>
  </Scene>
);

export default (
  <Node name="level_fault_xjdwn69" size={[750, 1334]}>
    <Level playerSpine="asked/sk_woman" inFlat="flat/clickParentRoot" />
    <ScenePicture glass={<VoiceOver face="man" />}>
      <Scenes>
        <Flat />
        <Police />
        <Visit />
        <Mockery />
        <Dark />
        <Darker />
        <Hiding />
      </Scenes>
    </ScenePicture>
    <ClueList clues={[inFlat, onVisit, inMockery, afterDark, oneMore, inHiding]} />
    <CloseUp name="mangrenzheng" hint="点一下，放下证件">
      <Picture name="card" art="certificate" />
    </CloseUp>
    <BlackLayer />
  </Node>
);

export const answers = {
  1: sceneWith('flat', [1, 2, 3, 4, 5, 6]),
  '1_2': sceneWith('flat', [7], { shows: ['wcNode'], hides: ['ketingNode'] }),
  2: sceneWith('visit', onVisit),
  3: sceneWith('mockery', inMockery),
  // Only a shadow is left of her.
  4: (picture: Node) => {
    sceneWith('dark', afterDark)(picture);
    picture.find('dark/unseen')!.opacity = 120;
    picture.find('dark/unseen/stands1')!.scaleY = -0.5;
  },
  5: sceneWith('darker', oneMore),
  6: sceneWith('hiding', inHiding),
};
