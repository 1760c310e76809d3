import { Mask, Node, Particles, Skeleton } from '#engine';
import {
  Draggable,
  HelpTray,
  inScene,
  MoodGain,
  Moving,
  Picture,
  Prop,
  SceneCover,
  ScenePicture,
  Shadow,
  ShakeCompoent,
  ShowingHand,
  TalkBubble,
  Title,
  TopLayer,
} from '#kit';
import * as clips from '../clips.ts';
import { Plorq_Level24 as Level } from './level_help_bmnxxx.ts';

/** Places are read off the drawing of the room. */
const at = inScene();

const props = [
  { name: 'thermos', frame: 'prop:thermos', title: '热水' },
  { name: 'photo', frame: 'image/photo', title: '照片' },
  { name: 'gum', frame: 'image/gum', title: '口香糖' },
  { name: 'chewedGum', frame: 'image/chewed-gum', title: '嚼过的', comesLater: true },
  { name: 'hammer', frame: 'prop:hammer', title: '锤子' },
  { name: 'suds', frame: 'prop:lotion-bottle', title: '沐浴露' },
  { name: 'clothes', frame: 'prop:down-jacket', title: '衣服' },
];

const Window = () => (
  <Node name="windowKuang" at={at(142, 214)} size={[200, 220]}>
    <Node name="outside" size={[216, 240]}>
      <Mask />
      <Picture name="sky" art="sky" />
      <Node name="flakes" at={[0, 130]} size={[220, 10]}>
        <Particles
          colors={['#ffffff']}
          size={[6, 13]}
          amount={26}
          seconds={4}
          endless
          life={[3, 4.5]}
          speed={[40, 70]}
          direction={[250, 290]}
          gravity={0}
          endScale={1}
        />
      </Node>
      <Node name="sill" at={[0, -108]}>
        <Moving name="watcher" clips={clips.watcher} plays="windowRole">
          <Picture name="shade" art="shade" anchor={[0.5, 0]} />
          <Picture name="dog" art="dog" anchor={[0.5, 0]} active={false} />
          <Picture name="dogInLove" art="dog-in-love" anchor={[0.5, 0]} active={false} />
        </Moving>
      </Node>
      <Moving name="mao" clips={clips.cat} active={false}>
        <Prop name="body" art="cat" size={104} />
      </Moving>
      <Picture name="windowClose" art="pane" />
      <Picture name="windowBreak" art="broken-pane" active={false} />
    </Node>
    <Picture name="frame" art="window-frame" at={[0, -6]} />
    <Picture name="windowOpen" art="open-pane" at={[-112, 0]} active={false} />
    <Picture name="shownPhoto" art="photo" at={[62, -74]} active={false} />
  </Node>
);

const Heater = () => (
  <Node name="heaterPlace" at={at(410, 92)}>
    {/* With its icicles: beside it is the window, which a hammer must not break. */}
    <Node name="heaterRect" size={[250, 180]} />
    <Moving name="batherAnim" clips={clips.heater} plays="yubaBadAnim">
      <Picture name="off" art="heater-off" />
      <Picture name="on" art="heater-on" opacity={0} />
    </Moving>
  </Node>
);

const Shower = () => (
  <Node name="shower" at={at(590, 284)}>
    <Node name="flowerShowerBadNode">
      <Picture name="pipe" art="bad-shower" />
      <Moving name="leak" clips={clips.leak} plays="spray" at={[44, -16]}>
        <Picture name="jet" art="leak" at={[0, 24]} anchor={[0, 1]} scale={[-1, 1]} />
      </Moving>
    </Node>
    <Node name="flowerShowerNode" active={false}>
      <Moving name="water" clips={clips.rain} plays="fall" at={[-57, 50]} anchor={[0.5, 1]}>
        <Picture name="drops" art="rain" anchor={[0.5, 1]} />
      </Moving>
      <Picture name="pipe" art="shower" />
      <Picture name="plug" art="chewed-gum" at={[52, -18]} size={[46, 46]} />
    </Node>
    <Node name="faucetLeakingRect" at={[56, -30]} size={[110, 130]} />
  </Node>
);

const Toilets = () => (
  <>
    <Shadow name="shadow" width={150} at={at(78, 736)} />
    <Node name="leftToilet" at={at(78, 632)} size={[110, 170]}>
      <Picture name="whole" art="toilet" />
      <Picture name="bad" art="broken-toilet" active={false} />
    </Node>
    <Shadow name="shadow" width={150} at={at(674, 736)} />
    <Node name="rightToilet" at={at(674, 632)} size={[110, 170]}>
      <Picture name="rightToiletClose" art="closed-toilet" />
      <Picture name="rightToiletOpen" art="open-toilet" active={false} />
      <Picture name="bad" art="broken-toilet" active={false} />
    </Node>
  </>
);

const Girl = () => (
  <Node name="sk_woman" size={[110, 330]} anchor={[0.5, 0]}>
    <Skeleton data="girl" animation="fadou" />
    <Node name="girlRect" at={[0, 290]} size={[130, 210]} />
    <Node name="mouth" at={[0, 300]} />
  </Node>
);

const Tub = () => (
  <>
    <Shadow name="shadow" width={430} at={at(376, 790)} />
    <Picture name="back" art="tub-back" at={at(376, 690)} />
    <Picture name="iceBack" art="ice-back" at={at(376, 690)} />
    <Node name="hotAir" at={at(376, 600)} size={[330, 30]} opacity={150} active={false}>
      <Particles
        colors={['#ffffff']}
        size={[50, 110]}
        amount={14}
        seconds={2.6}
        endless
        life={[1.6, 2.6]}
        speed={[40, 80]}
        direction={[70, 110]}
        gravity={20}
        endScale={1.6}
      />
    </Node>
    <Node name="aboveGround" at={at(376, 770)} anchor={[0.5, 0]} size={[620, 640]}>
      <Mask />
      <Node name="girlRoot1" at={[0, -46]}>
        <Girl />
      </Node>
    </Node>
    <Node name="jzyPat" at={at(376, 520)} size={[170, 150]} active={false}>
      <Particles
        frame="prop:bubbles"
        size={[30, 64]}
        amount={40}
        seconds={2.4}
        life={[0.7, 1.3]}
        speed={[20, 90]}
        gravity={40}
        endScale={0.8}
      />
    </Node>
    <Picture name="bathtubNode" art="tub-front" at={at(376, 690)} />
    <Picture name="bathtubBreakNode" art="tub-cracked" at={at(376, 690)} active={false} />
    <Picture name="foam" art="foam" at={at(376, 690)} />
    <Picture name="iceFront" art="ice-front" at={at(376, 690)} />
    <Node name="bathtubRect" at={at(376, 740)} size={[330, 70]} />
  </>
);

const Brush = () => (
  <>
    <Node name="brushes" at={at(566, 822)}>
      <Picture name="brush" art="brush">
        <Draggable />
      </Picture>
      <Picture name="foamyBrush" art="foamy-brush" angle={180} active={false}>
        <Draggable />
      </Picture>
    </Node>
    <Picture name="holder" art="brush-holder" at={at(566, 876)} />
    <Node name="soapPlace" at={at(674, 512)}>
      <Prop name="soapNode" art="soap" size={90} active={false}>
        <Draggable />
      </Prop>
    </Node>
  </>
);

const Tools = () => (
  <>
    <Moving name="hammerAnim" clips={clips.hammerAnim} active={false}>
      <Node name="tool">
        <Prop name="blow" art="hammer" size={150} at={[-10, 60]} />
      </Node>
    </Moving>
    <Moving name="hotWater" clips={clips.hotWater} active={false}>
      <Node name="tool">
        <Picture name="stream" art="pouring" at={[50, 90]} />
      </Node>
    </Moving>
    <Moving name="toiletBrushSk" clips={clips.toiletBrushSk} active={false}>
      <Node name="tool" at={[0, 0]}>
        <Picture name="head" art="foamy-brush" at={[0, 70]} />
      </Node>
    </Moving>
    <Moving name="toiletBrushAnim" clips={clips.toiletBrushAnim} active={false}>
      <Node name="tool">
        <Picture name="head" art="foamy-brush" at={[80, -20]} angle={-60} />
      </Node>
    </Moving>
  </>
);

export default (
  <Node name="level_help_bmnxxx" size={[750, 1334]}>
    <Level />
    <ScenePicture frame="image/room">
      <SceneCover name="cold" frame="image/cold" />
      <SceneCover name="warmth" frame="image/warmth" opacity={0} active={false} />
      <Node name="vibrationAnim">
        <ShakeCompoent />
        <Window />
        <Shower />
        <Heater />
        <Toilets />
        <Tub />
        <Brush />
        <Node name="mat" at={at(226, 874)} size={[350, 94]} />
        <Node name="girlRoot2" at={at(226, 884)} />
        <Node name="besideMat" at={at(286, 430)} />
        <Moving name="whirl" clips={clips.whirl} plays="longjuanfeng" at={at(226, 670)} active={false}>
          <Picture name="cloth" art="whirl" />
        </Moving>
      </Node>
      <Node name="snow" at={at(150, 240)} size={[180, 180]} active={false}>
        <Particles
          colors={['#ffffff']}
          size={[8, 22]}
          amount={120}
          seconds={3}
          life={[1, 2]}
          speed={[200, 420]}
          direction={[-50, 10]}
          gravity={-60}
        />
      </Node>
      <Tools />
      <Moving name="talk80" clips={clips.call} at={at(556, 62)} active={false}>
        <Title name="price" text="80!" letters={92} colour="#ffd83d" edge="#b8322c" />
      </Moving>
      <MoodGain at={at(516, 500)} />
      <Node name="talkNode">
        <TalkBubble name="woman" at={at(376, 400)} />
      </Node>
    </ScenePicture>
    <HelpTray props={props} target={50} />
    <TopLayer>
      <ShowingHand />
    </TopLayer>
  </Node>
);
