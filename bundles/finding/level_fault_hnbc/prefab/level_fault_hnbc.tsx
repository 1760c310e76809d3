import { type AnimationClip, Node, Skeleton } from '#engine';
import type { PartProps, Size } from '#kit';
import {
  Answer,
  CloseUp,
  FindSlot,
  FindStrip,
  inScene,
  Moving,
  NodeDragComNew,
  Picture,
  Prop,
  ScenePicture,
  Shadow,
  TalkBubble,
  Text,
  Title,
  UnderScene,
} from '#kit';
import * as clips from '../clips.ts';
import { nestedImage, nestedSize, nestedWomen } from '../nested.ts';
import { Plorq_Level98 as Level } from './level_fault_hnbc.ts';

/** Places are read off the drawing of the house. */
const at = inScene();

const numbers = (count: number) => Array.from({ length: count }, (_, index) => index + 1);
const places = 12;

/** Where the list and the flights find their pictures. */
const images = [
  ...numbers(places).map(id => `ico/ico_${id}`),
  ...numbers(nestedWomen).map(nestedImage),
  ...['role_02', 'role_03', 'role_05', 'role-chuanghu', 'diban-role', 'role-guizi', 'role-cesuo', 'txl', 'wj', 'q'],
].map(path => `image/image/${path}`);

interface CoverProps extends PartProps {
  art: string;
  size: Size;
  /** Width of its shadow, if it stands on the floor. */
  shadow?: number;
  clips?: Record<string, AnimationClip>;
  plays?: string;
}

/** Something that hides somebody, and moves a little; `children` are its touches. */
const Cover = ({ art, clips: moves = {}, plays, shadow, children, ...node }: CoverProps) => (
  <Node {...node}>
    {shadow && <Shadow name="shadow" width={shadow} at={[0, 4 - node.size[1] / 2]} />}
    <Moving name="look" clips={moves} plays={plays}>
      <Picture name="drawn" art={art} />
    </Moving>
    {children}
  </Node>
);

const Upstairs = () => (
  <>
    <Picture name="role_6" art="image/role-cesuo" at={at(74, 175)} />
    <Cover
      name="role6_men"
      art="toilet-door"
      size={[104, 194]}
      at={at(76, 171)}
      clips={clips.toiletDoor}
      plays="giggle"
    />

    <Picture name="role_3" art="image/role-chuanghu" at={at(241, 130)} />
    <Cover
      name="role3_chuanglian"
      art="curtain"
      size={[158, 160]}
      at={at(241, 128)}
      clips={clips.curtain}
      plays="sway"
    />

    <Picture name="role_5" art="image/role-guizi" at={at(426, 180)} />
    <Cover
      name="role5_men"
      art="wardrobe-doors"
      size={[140, 200]}
      at={at(426, 180)}
      clips={clips.wardrobe}
      plays="giggle"
    />

    <Moving name="phoneNode" clips={clips.phone} plays="giggle" at={at(262, 246)}>
      <Prop name="phone" art="mobile-phone" size={62} />
    </Moving>

    <Picture name="yifuCard" art="image/ico/ico_9" at={at(634, 270)} active={false} />
    <Cover name="yifuTouchRect" art="clothes" size={[164, 98]} at={at(632, 274)} clips={clips.clothes} plays="giggle" />
  </>
);

const NestedWoman = ({ tap }: { tap: number }) => (
  <Picture name={`${tap}`} art={`image/${nestedImage(tap)}`} at={[0, nestedSize(tap)[1] / 2]} active={tap === 1} />
);

const BackRow = () => (
  <>
    <Picture name="role_12" art="image/role_05" at={at(80, 598)} active={false} />
    <Cover
      name="role12_touch"
      art="wall-cloth"
      shadow={130}
      size={[122, 200]}
      at={at(80, 598)}
      clips={clips.wallCloth}
      plays="giggle"
    />

    <Moving name="compulteNode" clips={clips.screen} plays="call" at={at(233, 516)}>
      <Picture name="screen" art="screen" />
    </Moving>
    <Picture name="role_2" art="image/role_02" at={at(233, 644)} />
    <Cover
      name="role2_zhuozi"
      art="desk"
      shadow={220}
      size={[192, 126]}
      at={at(233, 641)}
      clips={clips.desk}
      plays="giggle"
    />

    <Node name="role_10" at={at(400, 718)} size={nestedSize(1)} anchor={[0.5, 0]}>
      {numbers(nestedWomen)
        .reverse()
        .map(tap => (
          <NestedWoman tap={tap} />
        ))}
    </Node>

    <Shadow name="shadow" width={190} at={at(545, 712)} />
    <Moving name="role_1" clips={clips.trees} plays="sway" at={at(545, 582)}>
      <Picture name="trees" art="image/role_03" />
    </Moving>
    <Picture name="planter" art="planter" at={at(545, 690)} />
  </>
);

const Front = () => (
  <>
    <Picture name="role_4" art="image/diban-role" at={at(285, 852)} />
    <Cover name="role4_diban" art="tiles" size={[224, 118]} at={at(285, 850)} clips={clips.tiles} plays="knock" />

    <Node name="role_11" at={at(490, 762)} size={[130, 220]}>
      <Skeleton data="airMan" animation="daiji01" />
    </Node>
    <Node name="role11_Rect" at={at(490, 846)} size={[140, 60]} />
    <Node name="role11_Rect2" at={at(490, 758)} size={[130, 226]} active={false} />

    <Node name="tools">
      <Node name="dqtRect" at={at(604, 828)} size={[84, 112]}>
        <Shadow name="shadow" width={80} at={[-4, -54]} />
        <Picture name="pump" art="pump" />
        <NodeDragComNew dragParent="drag_layer" dragEndEvents="dragPropEnd" isNotThrough />
      </Node>
      <Node name="hummerNode" at={at(128, 344)} size={[76, 76]}>
        <Shadow name="shadow" width={80} at={[0, -34]} />
        <Prop name="hammer" art="hammer" size={76} />
        <NodeDragComNew dragParent="drag_layer" dragEndEvents="dragPropEnd" isNotThrough />
      </Node>
    </Node>

    <Shadow name="shadow" width={110} at={at(96, 896)} />
    <Node name="sk_oldWoman" at={at(96, 898)} size={[90, 176]} anchor={[0.5, 0]}>
      <Skeleton data="oldWoman" animation="daiji" />
    </Node>
  </>
);

/** Its place is where it strikes. */
const Blow = () => (
  <Moving name="chuiziAnim" clips={clips.hammer} active={false}>
    <Prop name="burst" art="collision" size={120} />
    <Node name="hammer" at={[70, 10]}>
      <Prop name="drawn" art="hammer" size={130} at={[-50, 50]} />
    </Node>
  </Moving>
);

const GuestList = () => (
  <UnderScene>
    <FindStrip name="ScrollView" content="findGridNode" at={[0, -76]}>
      {numbers(places).map(place => (
        <FindSlot name={`slot_${place}`}>
          <Title name="num" text="" letters={28} at={[18, 54]} size={[60, 34]} />
        </FindSlot>
      ))}
    </FindStrip>
    <Prop name="people" art="busts-in-silhouette" size={52} at={[-126, -170]} />
    <Text name="lab_findNum" text="" letters={44} at={[22, -170]} />
  </UnderScene>
);

/** Nobody hides there. */
const Harmless = () => (
  <>
    <Node name="chimney" at={at(576, -88)} size={[80, 100]} />
    <Node name="painting" at={at(634, 100)} size={[110, 110]} />
    <Node name="rug" at={at(404, 352)} size={[190, 50]} />
    <Node name="lamp" at={at(400, 462)} size={[84, 90]} />
    <Node name="cake" at={at(690, 620)} size={[120, 170]} />
    <Node name="bone" at={at(330, 1004)} size={[80, 70]} />
  </>
);

/** Where somebody is found. */
const hidden = [
  [76, 171, 124, 214],
  [241, 130, 170, 170],
  [426, 180, 160, 220],
  [262, 246, 76, 84],
  [632, 270, 180, 110],
  [80, 598, 136, 214],
  [233, 516, 134, 100],
  [233, 644, 200, 124],
  [400, 640, 120, 180],
  [545, 590, 220, 180],
  [285, 850, 230, 120],
  [490, 846, 150, 76],
] as const;

export default (
  <Node name="level_fault_hnbc" size={[750, 1334]}>
    <Level images={images} />
    <ScenePicture frame="image/house">
      <Upstairs />
      <BackRow />
      <Front />
      <Harmless />
      {hidden.map(([x, y, width, height]) => (
        <Answer at={at(x, y)} size={[width, height]} />
      ))}
      <Answer at={at(290, 130)} to={at(170, 130)} />
      <Answer at={at(632, 270)} to={at(632, 180)} />
      <Answer at={at(80, 560)} to={at(80, 670)} />
      <Answer at={at(128, 344)} size={[96, 96]} to={at(186, 650)} />
      <Answer at={at(128, 344)} size={[96, 96]} to={at(262, 822)} />
      <Answer at={at(604, 828)} size={[104, 132]} to={at(520, 846)} />
      <Blow />
      <Moving name="party" clips={clips.party} plays="begin" active={false}>
        <Picture name="guests" art="party" at={at(375, 920)} anchor={[0.5, 0]} />
        <Picture name="banner" art="banner" at={at(375, 426)} anchor={[0.5, 1]} />
      </Moving>
      <Node name="talkNode">
        <TalkBubble name="oldWoman" at={at(124, 730)} size={[270, 116]} />
      </Node>
    </ScenePicture>
    <GuestList />
    <CloseUp name="itemUI" backdrop="bgMask" hint="点一下，叫大家出来">
      <Picture name="7" art="image/txl" />
      <Picture name="8" art="image/wj" />
    </CloseUp>
    <Node name="flyRoot" />
  </Node>
);
