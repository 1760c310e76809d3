import { Node, Skeleton, Sprite } from '#engine';
import {
  BlackLayer,
  ChoicePanel,
  CloseUp,
  ClueList,
  Doorway,
  inScene,
  Lit,
  Moving,
  Panel,
  Paper,
  Picture,
  Prop,
  Scene,
  ScenePicture,
  Scenes,
  Shade,
  Spot,
  Spots,
  sceneWith,
  TalkBubble,
  Text,
  TextButton,
  Tray,
  UnderScene,
  VoiceOver,
} from '#kit';
import * as clips from '../clips.ts';
import { clues, result1 } from '../lines.ts';
import { Plorq_Level77 as Level } from './level_fault_xjdwn.ts';
import { QUESTION } from './persuading.ts';

const at = inScene();

const CELLS = [0, 1, 2, 3];

/** Over the wall, so that her face can be seen. */
const Persuasion = () => (
  <Panel name="uiNode" size={[690, 232]} at={at(375, 150)} active={false}>
    <ChoicePanel answers={['uiOkBtn']} />
    <Node name="question" at={[0, 74]} size={[640, 46]}>
      <Text name="words" text={QUESTION} letters={32} size={[640, 46]} />
    </Node>
    <Node name="uiGridRoot" at={[-104, -26]}>
      {CELLS.map(index => (
        <Node name={`cell_${index + 1}`} at={[(index - 1.5) * 112, 0]} size={[102, 102]}>
          <Sprite frame="slot:empty" type="sliced" />
          <Node name="sp" size={[84, 84]}>
            <Sprite frame={`icon/${result1[index]}`} />
          </Node>
        </Node>
      ))}
    </Node>
    <TextButton name="uiOkBtn" text="就这样劝她" size={[196, 92]} at={[232, -26]} />
  </Panel>
);

const Home = () => (
  <Scene name="home" frame="image/home" opens>
    <Doorway name="kitchenDoor" at={at(111, 572)}>
      <Node name="sk_youth" at={[46, 0]} size={[130, 370]} anchor={[0.5, 0]} active={false}>
        <Skeleton data="husband" animation="yao" />
      </Node>
    </Doorway>
    <Prop name="window" art="window-night" at={at(588, 186)} size={[250, 260]} />
    <Node name="flowers" at={at(588, 264)}>
      <Prop name="fresh" art="bouquet" at={[-74, 4]} size={76} />
      <Prop name="old" art="wilted-flower" size={70} />
      <Prop name="oldest" art="wilted-flower" at={[70, -2]} size={66} />
    </Node>
    <Node name="lamp" at={at(266, 396)} size={[110, 130]} />
    <Picture name="photo" art="wedding-photo" at={at(430, 344)} />
    <Shade light="lamp" source={at(266, 390)} later={['door']} shadows={['beyond/sk_youth']} />
    <Lit clues>
      <Picture name="thing_4" art="starry" at={at(336, 150)} />
      <Moving name="thing_5" clips={{ open: clips.pull }} at={at(318, 470)} anchor={[0.5, 1]} opacity={0}>
        <Picture name="drawer" art="drawer-tickets" anchor={[0.5, 0.8]} />
      </Moving>
      <Moving name="thing_7" clips={{ open: clips.pull }} at={at(318, 540)} anchor={[0.5, 1]} opacity={0}>
        <Picture name="drawer" art="drawer-marriage" anchor={[0.5, 0.8]} />
      </Moving>
      <Picture name="thing_2" art="his-phone" at={at(368, 428)} scale={0.76} />
      <Picture name="thing_3" art="threat" at={at(136, 614)} />
      <Picture name="thing_6" art="her-phone" at={at(462, 640)} scale={0.76} angle={-66} />
      <Prop name="hat" art="womans-hat" at={at(678, 404)} size={110} />
    </Lit>
    <Lit name="onSofa">
      <Node name="sk_girl" at={at(586, 690)} size={[150, 290]} anchor={[0.5, 0]}>
        <Skeleton data="wife" animation="daiji" />
        <Node name="lowerArmL" at={[-38, 94]}>
          <Picture name="thing_8" art="plaster" at={[0, -22]} />
        </Node>
      </Node>
    </Lit>
    <Lit clues>
      <Prop name="thing_10" art="laptop" at={at(132, 704)} size={126} />
      <Picture name="thing_9" art="album" at={at(116, 852)} />
      <Picture name="thing_11" art="novel" at={at(676, 664)} />
      <Picture name="thing_1" art="handbag" at={at(598, 804)} />
    </Lit>
    <Node name="phial" at={at(340, 820)} size={[200, 150]} />
    <Spots>
      <Spot id={1} at={at(598, 798)} size={[130, 150]} />
      <Spot id={2} at={at(366, 424)} size={[90, 100]} />
      <Spot id={3} at={at(136, 614)} size={[150, 90]} />
      <Spot id={4} at={at(336, 150)} size={[200, 150]} />
      <Spot id={5} at={at(318, 514)} size={[160, 68]} />
      <Spot id={6} at={at(462, 640)} size={[100, 80]} />
      <Spot id={7} at={at(318, 584)} size={[160, 68]} />
      <Spot id={8} at={at(548, 618)} size={[80, 100]} />
      <Spot id={9} at={at(116, 848)} size={[160, 120]} />
      <Spot id={10} at={at(140, 704)} size={[140, 110]} />
      <Spot id={11} at={at(676, 664)} size={[120, 100]} />
      <Spot id={12} at={at(111, 380)} size={[190, 380]} />
    </Spots>
    <Persuasion />
    <Node name="talkNode">
      <TalkBubble name="girl" at={at(560, 400)} tail="right" />
      <TalkBubble name="youth" at={at(200, 330)} />
    </Node>
  </Scene>
);

const Morning = () => (
  <Scene name="morning" frame="image/home">
    <Doorway name="exit" at={at(111, 572)} open={1} beyond="street" />
    <Prop name="sunny" art="window-day" at={at(588, 186)} size={[250, 260]} />
    <Shade name="sun" light="morning" />
    <Lit>
      <Node name="friend" at={at(150, 800)} size={[130, 380]} anchor={[0.5, 0]}>
        <Skeleton data="woman" animation="fangxin" />
      </Node>
      <Node name="sk_youth" at={at(590, 860)} size={[130, 390]} anchor={[0.5, 0]}>
        <Skeleton data="husband" animation="qiu" />
      </Node>
      <Node name="sk_girl" at={at(330, 850)} size={[130, 400]} anchor={[0.5, 0]}>
        <Skeleton data="leaver" animation="daiji" />
      </Node>
    </Lit>
    <Prop name="luggage" art="luggage" at={at(236, 796)} size={150} />
    <Node name="talkNode">
      <TalkBubble name="girl" at={at(350, 430)} />
      <TalkBubble name="youth" at={at(590, 480)} tail="right" />
    </Node>
  </Scene>
);

const Dinner = () => (
  <Scene name="dinner" frame="image/dining-room">
    <Shade name="diningLight" light="party" later={['siren']} shadows={['atTable/sk_youth', 'atTable/sk_girl']} />
    <Lit name="atTable">
      <Node name="sk_youth" at={at(176, 810)} size={[130, 390]} anchor={[0.5, 0]}>
        <Skeleton data="husband" animation="dengdai" />
      </Node>
      <Node name="sk_girl" at={at(574, 810)} size={[130, 390]} anchor={[0.5, 0]}>
        <Skeleton data="diner" animation="daiji" />
      </Node>
      <Picture name="table" art="table" at={at(375, 800)} />
      <Picture name="plate" art="turntable" at={at(375, 712)} />
    </Lit>
    <Moving name="turntable" clips={{ turn: clips.turn }} at={at(375, 680)}>
      <Prop name="cake" art="shortcake" at={clips.onTurntable(90)} size={76} />
      <Prop name="pure" art="wine-glass" at={clips.onTurntable(180)} size={96} />
      <Picture name="doctored" art="doctored" at={clips.onTurntable(0)} anchor={[0.5, 0.38]} />
      <Prop name="fish" art="fork-and-knife-with-plate" at={clips.onTurntable(270)} size={96} />
      <Prop name="candle" art="candle" at={[0, 40]} size={96} />
    </Moving>
    <Node name="talkNode">
      <TalkBubble name="youth" at={at(200, 430)} />
      <TalkBubble name="girl" at={at(560, 430)} tail="right" />
    </Node>
  </Scene>
);

const Sea = () => (
  <Scene name="sea" frame="image/sea">
    <Picture name="boat" art="boat" at={at(300, 120)} />
    <Node name="endRoel3" at={at(330, 230)}>
      <Moving name="sinking" clips={{ sway: clips.sway }} plays="sway">
        <Prop name="sunHat" art="womans-hat" size={126} />
        <Prop name="air" art="bubbles" at={[40, 110]} size={70} />
      </Moving>
    </Node>
  </Scene>
);

const near = { 1: 'report', 2: 'debt', 6: 'chat', 9: 'photos', 10: 'browser', 11: 'page' };

export default (
  <Node name="level_fault_xjdwn" size={[750, 1334]}>
    <Level wife="onSofa/sk_girl" husband="beyond/sk_youth" diner="atTable/sk_girl" host="atTable/sk_youth" />
    <ScenePicture glass={<VoiceOver face="woman" />}>
      <Scenes>
        <Home />
        <Morning />
        <Dinner />
        <Sea />
      </Scenes>
    </ScenePicture>
    <ClueList clues={[clues]} />
    <UnderScene>
      <Node name="pieces" active={false}>
        <Tray
          name="clues"
          pieces={Object.entries(clues).map(([id, { name }]) => ({ name: id, frame: `icon/${id}`, title: name }))}
          size={112}
          gap={10}
        />
        <Text name="hint" text="往上拖，或者点一下" letters={32} at={[0, -172]} />
      </Node>
    </UnderScene>
    <UnderScene>
      <Paper name="endResultLab3" size={[700, 150]} at={[0, -100]} />
    </UnderScene>
    {Object.entries(near).map(([id, art]) => (
      <CloseUp name={`ui_show${id}`} hint="点一下，收起来">
        <Picture name="page" art={art} />
      </CloseUp>
    ))}
    <BlackLayer />
  </Node>
);

/** The cells hold the answer until it is the player's turn. */
const persuaded = (picture: Node) => {
  sceneWith('home', [])(picture);
  picture.find('uiNode')!.active = true;
};

export const answers = { 1: sceneWith('home', clues), 2: persuaded };
