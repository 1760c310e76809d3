import { Mask, Node, Particles, Skeleton } from '#engine';
import {
  Area,
  DirectionType,
  Draggable,
  Fire,
  HelpTray,
  inScene,
  Lit,
  MoodGain,
  Moving,
  Picture,
  Prop,
  ScenePicture,
  Shade,
  ShakeCompoent,
  ShowingHand,
  Smoke,
  TalkBubble,
  Text,
  Tool,
  TopLayer,
  ToucheDirection,
} from '#kit';
import * as clips from '../clips.ts';
import { neighbours } from '../lines.ts';
import { SleeplessNight as Level } from './level_help_btsj.ts';

const at = inScene();

const props = [
  { name: 'phone', frame: 'prop:mobile-phone', title: '手机' },
  { name: 'matches', frame: 'prop:matches', title: '火柴' },
  { name: 'hammer', frame: 'prop:hammer', title: '锤子' },
  { name: 'water', frame: 'prop:floral-water', title: '花露水' },
  { name: 'speaker', frame: 'prop:loudspeaker-box', title: '大音响' },
  { name: 'sponge', frame: 'prop:sponge', title: '海绵' },
  { name: 'book', frame: 'prop:closed-book', title: '故事书' },
  { name: 'racket', frame: 'prop:tennis', title: '球拍' },
  { name: 'dress', frame: 'prop:dress', title: '裙子' },
];

const Wall = () => (
  <>
    <Area name="forwordWall" at={at(400, 256)} size={[380, 250]} />
    <Picture name="spongeWall" art="foam" at={at(400, 256)} active={false} />
    <Picture name="forwordHold" art="wall-hole" at={at(392, 276)} size={[380, 272]} active={false} />
    <Moving name="wallTalk" clips={clips.shout} at={at(506, 170)} active={false}>
      <Picture name="shape" art="shout" />
      <Node name="dia_1">
        {neighbours.map((text, i) => (
          <Text name={`${i}`} text={text} letters={34} size={[170, 84]} active={false} />
        ))}
      </Node>
    </Moving>
  </>
);

const Boy = () => (
  <>
    <Prop name="armchair" art="armchair" at={at(648, 700)} size={200} />
    <Picture name="spring" art="spring" at={at(648, 690)} active={false} />
    <Node name="underCeiling" at={at(648, 920)} anchor={[0.5, 0]} size={[204, 866]}>
      <Mask />
      <Moving name="seat" clips={clips.seat} at={[0, 120]}>
        <Node name="boyPlace">
          <Node name="sk_boy" size={[130, 280]} anchor={[0.5, 0]}>
            <Skeleton data="boy" animation="daiji" />
          </Node>
        </Node>
      </Moving>
    </Node>
    <Node name="boyRect" at={at(648, 650)} size={[150, 320]} />
    <Node name="smell" at={at(648, 810)} size={[130, 80]}>
      <ToucheDirection
        driction={DirectionType.Down}
        touchDisc={40}
        callBackEvents="pullSocks"
        tapEvents="smellSocks"
        look="jiaoQi"
      />
    </Node>
    <Smoke name="jiaoQi" at={at(648, 820)} width={64} amount={7} colors={['#a9c04a', '#c9d978', '#8fa03a']} />
  </>
);

const Bed = () => (
  <>
    <Prop name="pillow" art="pillow" at={at(226, 520)} size={[190, 122]} />
    <Prop name="controlNode" art="remote-control" at={at(424, 530)} size={[44, 110]} angle={60} active={false}>
      <Draggable />
    </Prop>
    <Prop name="pillowNode" art="pillow" at={at(424, 520)} size={[190, 122]} />
    <Node name="sk_girl" at={at(226, 830)} size={[140, 400]} anchor={[0.5, 0]}>
      <Skeleton data="girl" animation="daiji01" />
    </Node>
    <Picture name="quilt" art="quilt" at={at(330, 730)} size={[476, 230]} />
    <Picture name="bittenFeet" art="bitten-feet" at={at(226, 790)} active={false} />
    <Picture name="feet" art="feet" at={at(226, 790)} active={false} />
    <Picture name="bedFoot" art="bed-foot" at={at(330, 842)} />
    <Moving name="legs" clips={clips.legs} plays="dangle" at={at(226, 768)}>
      <Picture name="calves" art="legs" size={[134, 134]} anchor={[0.5, 1]} />
    </Moving>
    <Area name="girlUpRect" at={at(226, 530)} size={[190, 220]} />
    <Area name="girlDownRect" at={at(226, 750)} size={[220, 230]} />
    <Node name="girlRect" at={at(226, 620)} size={[170, 360]} />
    <Node name="girlLegRect" at={at(226, 860)} size={[180, 160]}>
      <ToucheDirection
        driction={DirectionType.Up}
        touchDisc={60}
        callBackEvents="touchUpLegCB"
        tapEvents="tapLegs"
        look="legs"
      />
    </Node>
  </>
);

export default (
  <Node name="level_help_btsj" size={[750, 1334]}>
    <Level />
    <ScenePicture frame="image/room">
      <Area name="room" at={at(375, 460)} size={[750, 1210]} />
      <Shade light="ceiling" later={['moon']} />
      <Node name="sky" at={at(112, 256)} size={[150, 200]}>
        <Mask />
        <Moving name="parachute" clips={clips.parachute} active={false}>
          <Prop name="art" art="parachute" size={92} />
        </Moving>
      </Node>
      <Node name="vibrationAnim">
        <ShakeCompoent />
        <Lit clues>
          <Picture name="upHold" art="ceiling-hole" at={at(622, 54)} active={false} />
          <Wall />
          <Node name="lamp" at={at(330, 78)} size={[184, 52]} />
          <Prop name="lightSwitch" art="light-switch" at={at(64, 450)} size={64} />
        </Lit>
        <Lit>
          <Boy />
          <Bed />
        </Lit>
        <Node name="wenxiang" at={at(58, 812)} size={[110, 110]}>
          <Picture name="coil" art="coil" size={[110, 90]} />
          <Smoke name="burning" at={[0, 30]} width={26} active={false} />
        </Node>
        <Node name="mosquito" at={at(330, 440)} size={[90, 90]} anchor={[0.5, 0]}>
          <Skeleton data="mosquito" animation="animation" />
        </Node>
        <Node name="phoneNode" at={at(110, 600)} active={false}>
          <Prop name="art" art="mobile-phone" size={[50, 92]} angle={20} />
          <Node name="notes" at={[0, 40]} size={[40, 10]}>
            <Particles
              frame="prop:musical-note"
              size={[26, 44]}
              amount={8}
              seconds={3}
              endless
              life={[1.5, 2.4]}
              speed={[50, 90]}
              direction={[60, 120]}
              gravity={0}
              endScale={1}
              spin={[-20, 20]}
            />
          </Node>
        </Node>
        <Prop name="labaNode" art="radio" at={at(440, 372)} size={104} active={false} />
        <Node name="yinxiang" at={at(420, 916)} size={[200, 210]} anchor={[0.5, 0]} active={false}>
          <Skeleton data="speaker" animation="zhendong" />
        </Node>
        <Fire name="fireEffect" at={at(648, 850)} width={260} active={false} />
      </Node>
      <Tool name="hammerAnim" art="hammer" does="strike" />
      <Tool name="batAnim" art="tennis" does="swat" />
      <Tool name="waterAnim" art="floral-water" does="pour" spray={['#a9e8c4', '#ffffff']} />
      <MoodGain at={at(330, 420)} />
      <Node name="talkNode">
        <TalkBubble name="girl" at={at(330, 400)} />
        <TalkBubble name="laba" at={at(440, 310)} tail="right" />
      </Node>
    </ScenePicture>
    <HelpTray props={props} target={7} />
    <TopLayer>
      <ShowingHand />
    </TopLayer>
  </Node>
);
