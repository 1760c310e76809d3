import type { PropName } from '#art';
import { Node, Particles, Skeleton, Sprite } from '#engine';
import {
  FindSlot,
  FindStrip,
  inScene,
  Moving,
  NodeDragComNew,
  type PartProps,
  Picture,
  Prop,
  SceneCover,
  ScenePicture,
  type Size,
  TalkBubble,
  Text,
  TextButton,
  UnderScene,
} from '#kit';
import * as clips from '../clips.ts';
import { visitors } from '../pairs.ts';
import { Plorq_Level37 as Level } from './level_brain_cjnxl.ts';

/** Places are read off the drawing of the inn. */
const at = inScene();
const DOOR = 470;

interface ThingProps extends PartProps {
  frame: `image/${string}` | `prop:${PropName}`;
  size: Size;
}

const Thing = ({ frame, ...node }: ThingProps) => (
  <Node {...node}>
    <Sprite frame={frame} />
    <NodeDragComNew dragParent="drag_layer" dragEndEvents="dragEndCall" isNotThrough />
  </Node>
);

const Door = () => (
  <>
    <Picture name="doorCloseNode" art="door-closed" at={at(DOOR, 606)} anchor={[0.5, 0]} />
    <Picture name="doorOpenNode" art="door-open" at={at(DOOR, 606)} anchor={[0.5, 0]} active={false} />
    <Picture name="sign" art="sign" at={at(686, 372)} />
    <Node name="doorRoleRect" at={at(DOOR, 446)} size={[250, 340]} />
  </>
);

const Guests = () => (
  <Moving name="doorAnimRoot" clips={clips.door} at={at(DOOR, 622)}>
    <Node name="doorRoleRoot">
      {visitors.map(({ name, pose }) => (
        <Node name={`sk_${name}`} size={[110, 240]} anchor={[0.5, 0]}>
          <Skeleton data={name} animation={pose} />
        </Node>
      ))}
    </Node>
  </Moving>
);

const Things = () => (
  <Node name="rack">
    <Thing name="Headscarf" frame="image/veil" size={[92, 78]} at={at(78, 396)} />
    <Thing name="hua" frame="prop:hibiscus" size={[84, 84]} at={at(178, 392)} />
    <Thing name="strap" frame="image/silk" size={[96, 74]} at={at(80, 524)} />
    <Thing name="gun" frame="prop:trident-emblem" size={[92, 92]} at={at(180, 514)} />
  </Node>
);

/** Places along the carpet are counted from the door. */
const Carpet = () => (
  <Node name="carpet" at={at(DOOR, 848)}>
    <Moving name="downRoleAnim" clips={clips.change} at={[-345, 0]}>
      <Node name="sk_lady" size={[110, 236]} anchor={[0.5, 0]}>
        <Skeleton data="lady" animation="daiji02" />
      </Node>
      <Node name="sk_gent" size={[110, 246]} anchor={[0.5, 0]} active={false}>
        <Skeleton data="gent" animation="daiji06" />
      </Node>
      <Node name="downRoleRect" at={[0, 120]} size={[150, 240]} />
    </Moving>
    <Node name="plate" at={[-345, -28]} size={[216, 46]}>
      <Sprite frame="panel:cream:120" type="sliced" />
      <Prop name="turn" art="counterclockwise-arrows-button" size={30} at={[-82, 2]} />
      <Text name="lookName" text="" letters={28} at={[16, 2]} />
    </Node>
  </Node>
);

const Love = () => (
  <>
    <Moving name="lineSk" clips={clips.thread} at={at(DOOR, 690)} active={false}>
      <Picture name="thread" art="thread" />
    </Moving>
    <Node name="flowEffect" size={[760, 60]} at={at(375, -100)} active={false}>
      <Particles
        frame="prop:cherry-blossom"
        size={[26, 44]}
        amount={70}
        seconds={3}
        speed={[160, 300]}
        direction={[255, 285]}
        gravity={-80}
        life={[3, 4]}
        endScale={1}
      />
    </Node>
  </>
);

export default (
  <Node name="level_brain_cjnxl" size={[750, 1334]}>
    <Level headscarfNode="Headscarf" floorNode="hua" spearNode="gun" whipNode="strap" />
    <ScenePicture frame="image/room">
      <Door />
      <Things />
      <SceneCover name="pinkNode" frame="image/pink" opacity={0} />
      <Guests />
      <TextButton name="startMoveBtn" text="出发" colour="green" size={[170, 88]} at={at(650, 730)} />
      <Carpet />
      <Node name="party">
        {visitors.map(({ name }, index) => (
          <Node name={name} at={at(72 + index * 121, index % 2 ? 790 : 846)} />
        ))}
      </Node>
      <Love />
      <Node name="talkNode">
        {visitors.map(({ name }) => (
          <TalkBubble name={name} size={[420, 130]} at={at(DOOR, 386)} />
        ))}
        <TalkBubble name="luren" size={[420, 130]} at={at(186, 690)} />
        <TalkBubble name="dajia" size={[420, 130]} at={at(374, 540)} />
      </Node>
    </ScenePicture>
    <UnderScene>
      <FindStrip name="heads" content="layOut" at={[0, -76]}>
        {visitors.map(({ name }) => (
          <FindSlot name={name} picture="tou" known={`icon/${name}`} />
        ))}
      </FindStrip>
      <Text name="foundCount" text="" letters={34} at={[0, -170]} />
    </UnderScene>
  </Node>
);
