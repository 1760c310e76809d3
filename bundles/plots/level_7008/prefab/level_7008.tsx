import { type AnimationClip, Mask, Node, Skeleton, Sprite } from '#engine';
import {
  Answer,
  BlackLayer,
  Caught,
  Choice,
  Curtains,
  Doorway,
  Fault,
  inScene,
  keys,
  Light,
  Lit,
  Moving,
  Picture,
  Prop,
  Scene,
  ScenePicture,
  Scenes,
  Shade,
  sceneAs,
  swing,
  TalkBubble,
  TimeLeft,
  VoiceOver,
} from '#kit';
import { level_7008 as Level } from './level_7008.ts';

const at = inScene();

/** Twice, and then a rest. */
const blinking: AnimationClip = {
  seconds: 5.1,
  loop: true,
  tracks: { '': { opacity: keys([0, 0], [0.5, 255], [1, 0], [1.1, 0], [1.6, 255], [2.1, 0], [5.1, 0]) } },
};

/** Something here can be moved. */
const Cue = () => (
  <Moving name="cue" clips={{ blinking }} plays="blinking" size={[260, 260]} opacity={0}>
    <Sprite frame="glow:gold" />
  </Moving>
);

/** Asks from where nobody is seen. */
const Her = ({ x, y }: { x: number; y: number }) => (
  <Node name="talkNode">
    <TalkBubble name="child" at={at(x, y)} />
  </Node>
);

const screens = [1, 2, 3, 4].map(number => ({
  number,
  place: at(199 + ((number - 1) % 2) * 352, 172 + Math.floor((number - 1) / 2) * 250),
}));

const draught: AnimationClip = {
  seconds: 3,
  loop: true,
  tracks: { '': { scaleX: keys([0, 1], [0.7, 0.74], [1.3, 0.88], [1.8, 0.8], [3, 1]) } },
};

/** On the second monitor, before the window on the third floor. */
const CurtainsInDraught = () => (
  <Node name="inDraught" at={[0, 78]}>
    <Node name="still" at={[70, 0]} scale={[-1, 1]}>
      <Node name="leaf" size={[70, 162]} anchor={[0, 1]}>
        <Sprite frame="curtain:red" />
      </Node>
    </Node>
    <Moving name="stirred" clips={{ draught }} plays="draught" at={[-70, 0]} size={[70, 162]} anchor={[0, 1]}>
      <Sprite frame="curtain:red" />
    </Moving>
  </Node>
);

const Hub = () => (
  <Scene name="hub" frame="image/watch-room" opens>
    <Shade light="phone" source={at(375, 330)}>
      <Light shape="pool" at={at(375, 300)} size={[1100, 800]} colour="#3c4a58" />
      <Light shape="pool" at={at(375, 800)} size={[1000, 520]} colour="#4a5664" />
    </Shade>
    {screens.map(({ number, place }) => (
      <Node name={`monitor_${number}`} at={place}>
        <Picture name={`node_jk_${number}`} art={`screen-${number}`} active={false}>
          {number === 2 && <CurtainsInDraught />}
          <Picture name="dark" art="night-vision" />
          <Cue />
        </Picture>
        <Picture name={`node_sb_${number}`} art="noise" active={false} />
      </Node>
    ))}
    <Node name="onAllScreens" active={false}>
      {screens.map(({ number, place }) => (
        <Picture name={`her_${number}`} art="her" at={place} />
      ))}
    </Node>
    <Picture name="node_ww3" art="her" at={screens[0]!.place} active={false} />
    <Picture name="node_ww5" art="see-you" at={screens[0]!.place} active={false} />
    <Lit clues>
      <Picture name="note" art="note" at={at(470, 594)} />
      <Picture name="plug" art="plug-in" at={at(650, 650)} />
      <Picture name="node_ct" art="plug-out" at={at(620, 870)} active={false} />
    </Lit>
    <Node name="node_ct_box" at={at(650, 700)} size={[180, 200]} active={false}>
      <Answer size={[180, 200]} />
      <Moving name="shine" clips={{ pulse: swing('scale', 0.9, 1.2, 0.5) }} plays="pulse" size={[320, 320]}>
        <Sprite frame="glow:gold" />
      </Moving>
      <Picture name="bright" art="plug-in" at={[0, 50]} />
    </Node>
    <Lit>
      <Node name="sk_man" at={at(200, 890)} size={[150, 330]} anchor={[0.5, 0]}>
        <Skeleton data="man" animation="daiji" />
      </Node>
    </Lit>
    <TimeLeft text="她要出来了！" at={at(375, 320)} />
    <Node name="talkNode">
      <TalkBubble name="man" at={at(230, 560)} />
      <TalkBubble name="child" at={at(420, 300)} />
    </Node>
  </Scene>
);

const Storage = () => (
  <Scene name="storage" frame="image/storage">
    <Shade light="lamp" source={at(375, 160)} />
    <Lit clues>
      <Picture name="drawing" art="childs-drawing" at={at(380, 330)} />
      <Prop name="paper" art="rolled-up-newspaper" at={at(80, 800)} size={120} />
      <Picture name="node_ww2" art="crate-open" at={at(250, 700)} active={false} />
      <Picture name="node_ww_box" art="crate-shut" at={at(250, 700)}>
        <Answer size={[220, 200]} to={at(430, 700)} />
        <Cue />
      </Picture>
      <Prop name="chair" art="school-chair" at={at(560, 760)} size={[110, 180]} />
      <Node name="node_wws" active={false}>
        <Picture name="steps" art="steps" at={at(420, 820)} />
        <Prop name="ribbon" art="ribbon" at={at(674, 462)} size={80} />
      </Node>
    </Lit>
    <Node name="node_fault" active={false}>
      <Fault id={1} at={at(250, 700)} size={[210, 190]} active={false} />
      <Fault id={2} at={at(560, 760)} size={[130, 190]} />
      <Fault id={3} at={at(380, 330)} size={[160, 140]} />
      <Fault id={4} at={at(80, 800)} size={[130, 120]} />
      <Fault id={5} at={at(420, 820)} size={[180, 110]} active={false} />
      <Fault id={6} at={at(674, 462)} size={[100, 100]} active={false} />
    </Node>
  </Scene>
);

const Corridor = () => (
  <Scene name="corridor" frame="image/corridor">
    <Node name="pane" at={at(375, 284)} size={[236, 252]}>
      <Mask />
      <Picture name="node_wm2" art="outside" at={[0, -8]} active={false} />
    </Node>
    <Curtains name="curtains" at={at(375, 90)} size={[360, 420]} />
    <Shade light="moon" />
    <Node name="node_ch_box" at={at(375, 300)} size={[340, 400]}>
      <Answer size={[160, 300]} to={at(560, 300)} />
      <Cue />
    </Node>
    <Lit clues>
      <Prop name="clock" art="twelve-oclock" at={at(110, 210)} size={120} />
      <Prop name="portrait" art="portrait" at={at(650, 330)} size={[130, 160]} />
      <Picture name="lids" art="lids" at={at(650, 325)} />
      <Picture name="pot" art="shoe-in-pot" at={at(640, 460)} />
      <Picture name="extinguisher" art="with-ribbon" at={at(90, 600)} />
      <Picture name="puddles" art="puddles" at={at(370, 760)} />
    </Lit>
    <Node name="node_fault" active={false}>
      <Fault id={7} at={at(110, 210)} size={[130, 130]} />
      <Fault id={8} at={at(640, 460)} size={[120, 140]} />
      <Fault id={9} at={at(370, 760)} size={[210, 100]} />
      <Fault id={10} at={at(650, 300)} size={[140, 150]} />
      <Fault id={11} at={at(90, 600)} size={[120, 160]} />
      <Fault id={12} at={at(375, 300)} size={[210, 240]} active={false} />
    </Node>
    <Her x={400} y={170} />
  </Scene>
);

const Lift = () => (
  <Scene name="lift" frame="image/lift-hall">
    <Shade light="ward" />
    <Lit clues>
      <Picture name="mirror" art="mirror" at={at(375, 330)} />
      <Prop name="balloon" art="balloon" at={at(290, 470)} size={110} />
      <Prop name="chair" art="school-chair" at={at(450, 540)} size={[100, 160]} />
      <Node name="node_dt" at={at(375, 405)} size={[320, 470]}>
        <Mask />
        <Picture name="liftLeft" art="lift-leaf" at={[-80, 0]} />
        <Picture name="liftRight" art="lift-leaf" at={[80, 0]} />
      </Node>
      <Picture name="number" art="floor-number" at={at(375, 100)} />
      <Picture name="buttons" art="buttons" at={at(640, 400)} />
      <Picture name="out-of-use" art="out-of-use" at={at(100, 330)} />
    </Lit>
    <Node name="node_dt_box" at={at(375, 405)} size={[320, 470]}>
      <Answer size={[160, 300]} to={at(560, 405)} />
      <Cue />
    </Node>
    <Node name="node_fault" active={false}>
      <Fault id={13} at={at(375, 100)} size={[200, 80]} />
      <Fault id={14} at={at(640, 400)} size={[110, 200]} />
      <Fault id={15} at={at(100, 330)} size={[160, 140]} />
      <Fault id={16} at={at(375, 320)} size={[150, 190]} active={false} />
      <Fault id={17} at={at(290, 480)} size={[100, 120]} active={false} />
      <Fault id={18} at={at(450, 550)} size={[110, 150]} active={false} />
    </Node>
    <Her x={400} y={250} />
  </Scene>
);

const Door = () => (
  <Scene name="threshold" frame="image/doorway">
    <Shade light="questioning" />
    <Lit clues>
      <Doorway name="door" at={at(375, 640)} art="security-door">
        <Prop name="chair" art="school-chair" anchor={[0.5, 0]} size={[100, 160]} />
      </Doorway>
      <Picture name="plate" art="plate" at={at(375, 190)} />
      <Picture name="steps" art="steps" at={at(590, 520)} angle={40} />
      <Prop name="food" art="takeout-box" at={at(210, 730)} size={110} />
      <Picture name="taped" art="taped" at={at(640, 170)} />
      <Picture name="node_nhs" art="writing" at={at(130, 330)} active={false} />
    </Lit>
    <Node name="node_men_box" at={at(375, 440)} size={[210, 390]}>
      <Answer size={[200, 300]} />
      <Cue />
    </Node>
    <Node name="node_fault" active={false}>
      <Fault id={19} at={at(375, 190)} size={[200, 90]} />
      <Fault id={20} at={at(590, 520)} size={[170, 150]} />
      <Fault id={21} at={at(210, 730)} size={[120, 120]} />
      <Fault id={22} at={at(640, 170)} size={[160, 140]} />
      <Fault id={23} at={at(375, 560)} size={[130, 170]} active={false} />
      <Fault id={24} at={at(130, 330)} size={[180, 160]} active={false} />
    </Node>
    <Her x={400} y={330} />
  </Scene>
);

export default (
  <Node name="level_7008" size={[750, 1334]}>
    <Level time="timeLeft" />
    <ScenePicture
      glass={
        <>
          <Caught by={['near']} />
          <VoiceOver face="man" />
        </>
      }
    >
      <Scenes>
        <Hub />
        <Storage />
        <Corridor />
        <Lift />
        <Door />
      </Scenes>
    </ScenePicture>
    <Choice name="node_btn" question="怎么回答她？" answers={{ btn_bx: '不 行', btn_ky: '可 以' }} />
    <BlackLayer />
  </Node>
);

const faults = (...ids: number[]) => ids.map(id => `fault_${id}`);

/** First what has to be moved, and then what has come to light. */
export const answers = {
  1: sceneAs('storage', { shows: ['node_fault'] }),
  '1_2': sceneAs('storage', {
    shows: ['node_ww2', 'node_wws', ...faults(1, 5, 6)],
    hides: ['node_ww_box', ...faults(2, 3, 4)],
  }),
  2: sceneAs('corridor', { shows: ['node_fault'] }),
  '2_2': sceneAs('corridor', {
    shows: ['node_wm2', ...faults(12)],
    hides: ['curtains', 'node_ch_box', ...faults(7, 8, 9, 10, 11)],
  }),
  3: sceneAs('lift', { shows: ['node_fault'] }),
  '3_2': sceneAs('lift', { shows: faults(16, 17, 18), hides: ['node_dt', 'node_dt_box', ...faults(13, 14, 15)] }),
  4: sceneAs('threshold', { shows: ['node_fault'] }),
  '4_2': sceneAs('threshold', {
    shows: ['node_nhs', ...faults(23, 24)],
    hides: ['door/beyond/leaf', 'node_men_box', ...faults(19, 20, 21, 22)],
  }),
  5: sceneAs('hub', { shows: ['node_ct_box'] }),
};
