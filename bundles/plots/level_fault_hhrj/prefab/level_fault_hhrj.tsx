import { Node, Skeleton, Sprite, Widget } from '#engine';
import type { Child } from '#engine/jsx-runtime';
import {
  Answer,
  DirectionType,
  Doorway,
  FillTray,
  inScene,
  Leaf,
  Paper,
  Picture,
  Place,
  Prop,
  Scene,
  SceneCover,
  ScenePicture,
  Scenes,
  Sway,
  sceneAs,
  showFilled,
  TalkBubble,
  ToucheDirection,
  VoiceOver,
} from '#kit';
import { frame } from '../art/frame.ts';
import { Plorq_Level72 as Level } from './level_fault_hhrj.ts';

const field = inScene();
/** Places are read off the drawing on the page. */
const at = (x: number, y: number) => field(frame.x + x, frame.y + y);

const heights = { dad: 322, mom: 302, boy: 214, chushi: 330 };
type Who = keyof typeof heights;

const Somebody = ({ who, x, y, ...more }: { who: Who; x: number; y: number; name?: string; does?: string }) => (
  <Place
    name={more.name ?? who}
    shadow={`shadow/${who}`}
    data={who}
    does={more.does ?? 'daiji'}
    speaks={who}
    size={[130, heights[who]]}
    at={at(x, y)}
  />
);

/** Is there from the start. */
const Figure = ({ who, x, y, does }: { who: Who; x: number; y: number; does: string }) => (
  <Node name={`sk_${who}`} at={at(x, y)} size={[130, heights[who]]} anchor={[0.5, 0]}>
    <Skeleton data={who} animation={does} />
  </Node>
);

interface HandedProps {
  x: number;
  y?: number;
  to: [x: number, y: number];
  width?: number;
  children: Child;
}

/** For the answer alone: what the tray has for somebody. */
const Handed = ({ x, y = 630, to, width = 130, children }: HandedProps) => (
  <Node name="handed" active={false}>
    {children}
    <Answer at={at(x, y)} size={[width, 120]} to={to} />
  </Node>
);

const Monday = () => (
  <Scene name="mon" frame="image/mon">
    <Somebody who="dad" x={170} y={610} />
    <Somebody who="mom" x={520} y={610} />
    <Somebody who="boy" x={345} y={630} />
    <Node name="chuanyan" at={at(430, 800)} size={[120, 130]} anchor={[0.5, 0]} active={false}>
      <Skeleton data="dog" animation="daiji" />
    </Node>
    <Node name="talkNode">
      <TalkBubble name="man" at={at(240, 230)} />
    </Node>
    <SceneCover name="flash" frame="plain:white" active={false} />
  </Scene>
);

const Tuesday = () => (
  <Scene name="tue" frame="image/tue">
    <Somebody who="dad" x={110} y={600} />
    <Somebody who="boy" x={265} y={590} />
    <Somebody who="mom" x={420} y={600} />
    <Picture name="table" art="table" at={at(265, 620)} />
    <Picture name="shells" art="shells" at={at(265, 560)} scale={0.2} active={false} />
    <Somebody who="chushi" x={600} y={650} />
    <Handed x={514} y={500} to={at(300, 480)}>
      <Prop name="lobster" art="lobster" at={at(514, 500)} size={100} />
    </Handed>
    <Node name="talkNode">
      <TalkBubble name="dad" at={at(130, 230)} />
      <TalkBubble name="chushi" at={at(560, 270)} tail="right" />
      <TalkBubble name="child" at={at(300, 330)} />
    </Node>
  </Scene>
);

const Wednesday = () => (
  <Scene name="wed" frame="image/wed">
    <Node name="hai" at={at(420, 330)} size={[520, 130]} />
    <Figure who="dad" x={590} y={540} does="daiji" />
    <Figure who="mom" x={480} y={560} does="daiji" />
    <Node name="s3_boy_01" at={at(270, 640)} size={[130, 214]} anchor={[0.5, 0]}>
      <Node name="sk_boy" size={[130, 214]} anchor={[0.5, 0]}>
        <Skeleton data="boy" animation="daiji" />
      </Node>
      <Picture name="smear" art="smear" at={[0, 146]} active={false} />
    </Node>
    <Picture name="youqitong" art="chocolate" at={at(420, 620)} />
    <Answer at={at(420, 620)} size={[160, 170]} to={at(270, 530)} />
    <Answer at={at(380, 340)} size={[150, 110]} to={at(250, 520)} />
    <Node name="talkNode">
      <TalkBubble name="mom" at={at(470, 220)} tail="right" />
      <TalkBubble name="child" at={at(250, 390)} />
    </Node>
  </Scene>
);

const Thursday = () => (
  <Scene name="thu" frame="image/thu">
    <Prop name="chuang" art="double-bed" at={at(460, 620)} anchor={[0.5, 0]} size={[440, 232]} />
    <Node name="s4_place" at={at(170, 640)} size={[130, 214]} anchor={[0.5, 0]}>
      <Node name="sk_boy" size={[130, 214]} anchor={[0.5, 0]}>
        <Skeleton data="boy" animation="daiji" />
        <ToucheDirection
          driction={DirectionType.Right}
          touchDisc={40}
          callBackEvents="answerToBed"
          tapEvents="answerToBed"
        />
      </Node>
    </Node>
    <Answer at={at(170, 540)} size={[150, 240]} to={at(470, 520)} />
    <Node name="inBed" at={at(510, 500)} active={false}>
      <Picture name="blanket" art="blanket" />
    </Node>
    <Node name="dark" size={[690, 700]} at={at(345, 350)} opacity={0} active={false}>
      <Node name="night" color="#0b1030" opacity={170} size={[682, 692]}>
        <Sprite frame="plain:white" type="sliced" />
      </Node>
      <Node name="torch" at={[155, -150]} size={[300, 240]}>
        <Sprite frame="glow:gold" />
        <Sway scale={0.05} seconds={0.7} />
      </Node>
    </Node>
    <Node name="talkNode">
      <TalkBubble name="child" at={at(330, 330)} />
    </Node>
  </Scene>
);

const Within = ({ who, x }: { who: Who; x: number }) => (
  <Node name={`${who}Within`} at={[x, 8]} size={[130, heights[who]]} anchor={[0.5, 0]}>
    <Skeleton data={who} animation="daiji" />
  </Node>
);

const Friday = () => (
  <Scene name="fri" frame="image/fri">
    <Doorway name="secen5Door" at={at(300, 470)} open={1} beyond="light">
      <Within who="dad" x={-24} />
      <Within who="boy" x={48} />
    </Doorway>
    <Answer at={at(300, 290)} size={[230, 380]} />
    <Prop name="lock" art="locked" at={at(360, 300)} size={60} active={false} />
    <Node name="flicker" at={at(300, 470)} size={[240, 60]} active={false}>
      <Sprite frame="glow:blue" />
      <Sway scale={0.4} seconds={0.35} />
    </Node>
    <Figure who="mom" x={530} y={620} does="ting" />
    <Handed x={110} to={at(290, 330)}>
      <Prop name="padlock" art="locked" at={at(110, 630)} size={90} />
    </Handed>
    <Node name="talkNode">
      <TalkBubble name="mom" at={at(500, 250)} tail="right" />
    </Node>
  </Scene>
);

const Gaming = () => (
  <Scene name="youxi" frame="image/youxi">
    <Figure who="dad" x={280} y={610} does="youxi" />
    <Figure who="boy" x={480} y={620} does="youxi" />
    <Answer at={at(280, 520)} size={[220, 230]} />
    <Node name="talkNode">
      <TalkBubble name="dad" at={at(330, 260)} />
    </Node>
  </Scene>
);

const Saturday = () => (
  <Scene name="sat" frame="image/sat">
    <Somebody who="dad" x={190} y={610} does="duan" />
    <Somebody who="boy" x={420} y={640} />
    <Handed x={300} to={at(420, 500)} width={500}>
      {[1, 2, 3, 4].map(dish => (
        <Picture name={`dish${dish}`} art={`cai${dish}`} at={at(dish * 120, 630)} scale={0.8} />
      ))}
    </Handed>
    <Node name="talkNode">
      <TalkBubble name="child" at={at(430, 340)} />
    </Node>
  </Scene>
);

const BeforeSunday = () => (
  <Scene name="luan" frame="image/luan">
    <Prop name="s7_laba" art="oncoming-taxi" at={at(345, 226)} size={92} />
    <Answer at={at(345, 226)} size={[140, 130]} />
    <Figure who="dad" x={220} y={560} does="youxi" />
    <Figure who="boy" x={420} y={580} does="youxi" />
    <Node name="talkNode">
      <TalkBubble name="child" at={at(430, 330)} />
    </Node>
  </Scene>
);

const Sunday = () => (
  <Scene name="sun" frame="image/sun">
    <Prop name="cupboard" art="wardrobe" at={at(590, 480)} anchor={[0.5, 0]} size={[190, 300]} />
    <Picture name="open" art="cupboard" at={at(590, 482)} anchor={[0.5, 0]} active={false} />
    <Node name="full" at={at(590, 400)}>
      {(
        [
          ['pizza', -330, -120],
          ['socks', -160, -190],
          ['jeans', -420, 10],
          ['banana', -240, 60],
          ['t-shirt', -90, -60],
          ['joystick', -20, -210],
          ['bento-box', -500, -170],
        ] as const
      ).map(([art, x, y]) => (
        <Prop name={art} art={art} at={[x, y]} size={100} active={false} />
      ))}
    </Node>
    <Somebody who="dad" name="role_dad_shadow" does="ding" x={585} y={560} />
    <Somebody who="boy" name="role_son_shadow" does="dang" x={360} y={640} />
    <Node name="mom7" at={at(110, 630)} active={false}>
      <Node name="sk_mom7" size={[130, 302]} anchor={[0.5, 0]}>
        <Skeleton data="mom" animation="xiao" />
      </Node>
    </Node>
    <Node name="talkNode">
      <TalkBubble name="mom" at={at(140, 250)} />
      <TalkBubble name="dad" at={at(500, 190)} tail="right" />
      <TalkBubble name="child" at={at(360, 360)} />
    </Node>
  </Scene>
);

export default (
  <Node name="level_fault_hhrj" size={[750, 1334]}>
    <Level
      burst={[
        'full/pizza',
        'full/socks',
        'full/jeans',
        'full/banana',
        'full/t-shirt',
        'full/joystick',
        'full/bento-box',
      ]}
    />
    <ScenePicture
      glass={
        <>
          <Prop name="cloud" art="fight-cloud" size={760} at={[0, -100]} active={false} />
          <VoiceOver />
          <Paper name="toastLabel" at={[-48, 0]} size={[620, 108]}>
            <Widget bottom={14} />
          </Paper>
          <Leaf name="turningPage" back="image/back" />
        </>
      }
    >
      <Scenes>
        <Scene name="cover" frame="image/cover" opens />
        <Monday />
        <Tuesday />
        <Wednesday />
        <Thursday />
        <Friday />
        <Gaming />
        <Saturday />
        <BeforeSunday />
        <Sunday />
      </Scenes>
    </ScenePicture>
    <FillTray
      pieces={[
        { name: 'dad', frame: 'icon/dad', title: '爸爸' },
        { name: 'mom', frame: 'icon/mom', title: '妈妈' },
        { name: 'boy', frame: 'icon/boy', title: '欢欢' },
        { name: 'chushi', frame: 'icon/chushi', title: '大厨' },
        { name: 'xia', frame: 'prop:lobster', title: '龙虾' },
        { name: 'shit', frame: 'image/ice', title: '冰淇淋' },
        { name: 'shit1', frame: 'image/ice-dipped', title: '冰淇淋？' },
        { name: 'maojin', frame: 'image/towel', title: '毛巾' },
        { name: 'maojin1', frame: 'image/towel-wet', title: '湿毛巾' },
        { name: 'pijiu', frame: 'prop:glass-of-milk', title: '牛奶' },
        { name: 's4_boy', frame: 'icon/asleep', title: '欢欢' },
        { name: 'p5_suo', frame: 'prop:locked', title: '锁' },
        { name: 'cai1', frame: 'image/cai1', title: '红烧肉' },
        { name: 'cai2', frame: 'image/cai2', title: '清蒸鱼' },
        { name: 'cai3', frame: 'image/cai3', title: '炸丸子' },
        { name: 'cai4', frame: 'image/cai4', title: '神秘菜' },
        { name: 'laba', frame: 'prop:postal-horn', title: '喇叭' },
      ]}
    />
  </Node>
);

/** That page with everybody in it, and with what they are given. */
const drawn = (name: string) => (picture: Node) => {
  sceneAs(name)(picture);
  for (const place of picture.find(name)!.children) {
    if (place.child('figure')) showFilled(place);
    if (place.name === 'handed') place.active = true;
  }
};

export const answers = {
  1: drawn('mon'),
  2: drawn('tue'),
  3: drawn('wed'),
  4: drawn('thu'),
  5: sceneAs('fri'),
  6: (picture: Node) => {
    drawn('fri')(picture);
    picture.find('secen5Door/beyond/leaf')!.scaleX = 1;
  },
  7: drawn('youxi'),
  8: drawn('sat'),
  9: drawn('luan'),
  10: drawn('sun'),
};
