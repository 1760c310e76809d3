import { Node, Particles, Skeleton, Sprite } from '#engine';
import {
  BlackLayer,
  Blueprint,
  DirectionType,
  FillTray,
  Fire,
  inScene,
  keys,
  Moving,
  type PartProps,
  Picture,
  Prop,
  Scene,
  ScenePicture,
  Scenes,
  TalkBubble,
  Tool,
  ToucheDirection,
  VoiceOver,
} from '#kit';
import { places } from '../art/plan.ts';
import { inCockpit, steps } from '../steps.ts';
import { HomemadePlane as Level } from './level_xfj.ts';

const at = inScene();

const tray = [
  { name: 'jiyi', frame: 'piece/jiyi', title: '机翼' },
  { name: 'gujia', frame: 'piece/gujia', title: '钛合金' },
  { name: 'hjq', frame: 'prop:welding-gun', title: '焊接枪' },
  { name: 'aqm', frame: 'prop:safety-helmet', title: '安全帽' },
  { name: 'lunzi', frame: 'prop:wheel', title: '轮胎' },
  { name: 'youxiang', frame: 'piece/youxiang', title: '油箱' },
  { name: 'jiding', frame: 'piece/jiding', title: '飞机机顶' },
  { name: 'dizuo', frame: 'piece/dizuo', title: '飞机底座' },
  { name: 'fdj', frame: 'piece/fdj', title: '发动机' },
  { name: 'hxz', frame: 'piece/hxz', title: '黑匣子' },
  { name: 'penqi', frame: 'prop:spray-paint', title: '喷漆' },
  { name: 'jiyou', frame: 'prop:oil-can', title: '机油' },
  { name: 'cangmen', frame: 'piece/cangmen', title: '舱门' },
  { name: 'youmen', frame: 'piece/youmen', title: '油门' },
  { name: 'boli', frame: 'piece/boli', title: '玻璃' },
  { name: 'kjt', frame: 'piece/kjt', title: '控制台' },
  { name: 'czg', frame: 'piece/czg', title: '操纵杆' },
  { name: 'taban', frame: 'piece/taban', title: '踏板' },
];

const Stewardess = ({ name, at: place }: { name: string; at: [number, number] }) => (
  <Node name={name} at={place} size={[130, 270]} anchor={[0.5, 0]}>
    <Node name="sk_woman" size={[130, 270]} anchor={[0.5, 0]}>
      <Skeleton data="woman" animation="daiji" />
    </Node>
  </Node>
);

/** A piece of the cockpit in its place. */
const Fitted = ({ frame, size, children, ...node }: PartProps & { frame: string; size: number }) => (
  <Node {...node} size={[size, size]} opacity={0}>
    <Sprite frame={frame} />
    {children}
  </Node>
);

const hovering = {
  call: {
    seconds: 0.8,
    loop: true,
    tracks: { arrow: { y: keys([0, 0], [0.4, 22, 'sineInOut'], [0.8, 0, 'sineInOut']) } },
  },
};

const sweep = {
  Ani_penqi: {
    seconds: 1.7,
    tracks: {
      can: {
        x: keys([0, -250], [0.8, 260, 'sineInOut'], [1.7, -240, 'sineInOut']),
        y: keys([0, 50], [0.8, 60], [1.7, -20]),
      },
    },
  },
};

export default (
  <Node name="level_xfj" size={[750, 1334]}>
    <Level />
    <ScenePicture glass={<VoiceOver face="woman" tall={270} />}>
      <Scenes>
        <Scene name="bgNode1" frame="image/hangar" opens>
          <Blueprint name="plan1" steps={steps} sheet={[0, inCockpit]} at={at(375, 166)} />
          <Node name="plane" at={at(372, 712)}>
            {Object.entries(places).map(([name, place]) => (
              <Picture name={name} art={name} at={place} opacity={0} />
            ))}
          </Node>
          <Node name="feijiSize" at={at(372, 566)} size={[600, 260]} />
          <Node name="HuoXing" at={at(372, 560)} size={[460, 60]} active={false}>
            <Particles
              colors={['#ffffff', '#ffe27a', '#6fd3ff']}
              size={[10, 24]}
              amount={140}
              seconds={1}
              life={[0.2, 0.5]}
              speed={[120, 360]}
              direction={[20, 160]}
              gravity={-700}
            />
          </Node>
          <Tool name="jiyouAnim" art="oil-can" does="pour" spray={['#c98a2b', '#f4b53a']} />
          <Moving name="penqiAnim" clips={sweep} at={at(372, 560)} active={false}>
            <Node name="can">
              <Node name="mist" at={[-50, 30]} size={[20, 20]}>
                <Particles
                  colors={['#ee5f5b', '#fff8ea', '#4fa3e3']}
                  size={[24, 60]}
                  amount={80}
                  seconds={1.6}
                  life={[0.3, 0.6]}
                  speed={[80, 240]}
                  direction={[130, 230]}
                  gravity={0}
                />
              </Node>
              <Prop name="art" art="spray-paint" size={130} />
            </Node>
          </Moving>
          <Moving name="jiantou" clips={hovering} plays="call" at={at(372, 400)} active={false}>
            <Prop name="arrow" art="backhand-index-pointing-down" size={110} />
          </Moving>
          <Node name="toolbox" at={at(520, 830)} size={[110, 110]} />
          <Stewardess name="kongjie" at={at(96, 908)} />
          <Node name="talkNode">
            <TalkBubble name="woman" at={at(300, 730)} />
          </Node>
        </Scene>
        <Scene name="bgNode2" frame="image/cockpit">
          <Blueprint name="plan2" steps={steps} sheet={[inCockpit, steps.length]} columns={3} at={at(375, 122)} />
          <Prop name="bird" art="bird" at={at(170, 468)} size={84} />
          <Picture name="glass" art="glass" at={at(375, 386)} opacity={0} />
          <Node name="zuocangSize" at={at(375, 612)} size={[430, 146]} />
          <Node name="zuocang" at={at(375, 613)} opacity={0}>
            <Skeleton data="zuocang" animation="daiji" />
          </Node>
          <Fitted name="pedals" frame="piece/taban" at={at(161, 832)} size={150} />
          <Fitted name="stick" frame="piece/czg" at={at(375, 812)} size={170} />
          <Fitted name="throttle" frame="piece/youmen" at={at(598, 838)} size={126}>
            <ToucheDirection driction={DirectionType.Up} touchDisc={50} callBackEvents="checkGame" />
          </Fitted>
        </Scene>
        <Scene name="bgNode3" frame="image/runway">
          <Node name="feijiSke" at={at(310, 790)} scale={0.66}>
            <Skeleton data="feiji" animation="daiji" />
            <Node name="QiHuo" active={false}>
              <Fire name="fire" width={150} />
            </Node>
          </Node>
          <Blueprint name="plan3" steps={steps} at={at(375, 214)} opacity={0} />
          <Stewardess name="ground" at={at(76, 908)} />
          <Node name="talkNode">
            <TalkBubble name="woman" at={at(300, 660)} />
          </Node>
        </Scene>
      </Scenes>
    </ScenePicture>
    <FillTray pieces={tray} size={98} />
    <BlackLayer />
  </Node>
);
