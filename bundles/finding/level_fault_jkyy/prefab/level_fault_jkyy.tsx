import { Animation, Button, Node, Skeleton, Sprite, Widget } from '#engine';
import type { Child } from '#engine/jsx-runtime';
import {
  FindList,
  icons,
  inScene,
  Moving,
  type PartProps,
  Picture,
  Prop,
  SceneCover,
  ScenePicture,
  Shadow,
  type Size,
  Spot,
  Spots,
  TalkBubble,
  Title,
  TopLayer,
} from '#kit';
import { floor, places } from '../art/plan.ts';
import * as clips from '../clips.ts';
import { roomOf } from './haunting.ts';
import { Plorq_Level38 as Level } from './level_fault_jkyy.ts';

/** Places are read off the drawings of the rooms. */
const at = inScene();

interface HauntedProps {
  id: keyof typeof places;
  /** As it should be. */
  calm?: Child;
  /** As it is otherwise, where that is more than its picture. */
  haunted?: Child;
}

const Haunted = ({ id, calm, haunted = <Sprite frame={`image/${id}-1`} /> }: HauntedProps) => (
  <Node name={`thing_${id}`} at={at(...places[id])}>
    <Node name="0">{calm}</Node>
    <Node name="1" active={false}>
      {haunted}
    </Node>
  </Node>
);

const usual = (id: number) => <Sprite frame={`image/${id}-0`} />;

interface RoomProps extends PartProps {
  index: number;
  picture?: number;
}
const Room = ({ index, picture = index, name = `room_${index}`, active = index === 0, children }: RoomProps) => (
  <SceneCover name={name} frame={`image/room-${picture}`} active={active}>
    {children}
  </SceneCover>
);

interface FigureProps extends PartProps {
  data: string;
  size?: Size;
  animation?: string;
}
const Figure = ({ data, size = [100, 290], animation = 'daiji', children, ...node }: FigureProps) => (
  <Node {...node} size={size} anchor={[0.5, 0]}>
    <Skeleton data={data} animation={animation} />
    {children}
  </Node>
);

const LivingRoom = () => (
  <Room index={0}>
    <Haunted id={6} />
    <Haunted id={14} />
    <Haunted id={9} calm={usual(9)} />
    <Figure name="sk_youth" data="man" at={at(...floor.man)} />
    <Haunted id={7} />
    <Haunted id={10} calm={usual(10)} />
    <Haunted id={8} calm={usual(8)} />
    <Node name="guest" active={false}>
      <Figure name="sk_lodger" data="ghost" at={at(446, 716)} />
    </Node>
  </Room>
);

const Bedroom = () => (
  <Room index={1}>
    <Haunted id={1} />
    <Haunted id={2} calm={usual(2)} />
    <Haunted id={3} calm={usual(3)} />
    <Haunted id={4} />
    <Haunted id={5} />
  </Room>
);

const Nursery = () => (
  <Room index={2}>
    <Haunted
      id={11}
      calm={<Picture name="baby" art="11-0" at={[0, places[11][1] - 530]} />}
      haunted={
        <Moving name="floating" clips={clips.floating} plays="float">
          <Picture name="baby" art="11-1" />
        </Moving>
      }
    />
    <Shadow name="cribShadow" width={290} at={at(...floor.crib)} />
    <Prop name="crib" art="crib" size={[280, 222]} at={at(...floor.crib)} anchor={[0.5, 0]} />
    <Haunted id={12} calm={usual(12)} />
    <Haunted id={13} haunted={<Figure name="singer" data="ghost" at={[0, places[13][1] - floor.ghost[1]]} />} />
  </Room>
);

/** Another flat with the same furniture: he buys it by the dozen. */
const Visit = () => (
  <Room index={3} picture={1} name="visit">
    <Picture name="portrait" art="2-0" at={at(...places[2])} />
    <Picture name="lamp" art="3-0" at={at(...places[3])} />
    <Figure name="sk_landlord2" data="landlord" size={[110, 250]} at={at(320, 606)} />
    <Figure name="sk_visitors" data="ghost" animation="taozhang" at={at(600, 830)} />
    <Figure name="friend" data="man" animation="taozhang" at={at(150, 850)} />
  </Room>
);

/** With the name of the room that it leads to; a tap on that counts too. */
const Arrow = ({ name, sign, side, data }: { name: string; sign: 'back' | 'next'; side: -1 | 1; data: string }) => (
  <Node name={name} at={[side * 252, -174]} size={[216, 74]}>
    <Animation clips={clips.stirring} />
    <Button transition="scale" pressedScale={0.94} clicks={[{ call: 'changeSC', data }]} />
    <Node name="arrow" at={[side * 70, 0]} size={[64, 64]}>
      <Sprite frame={`round-button:${sign}:64`} />
    </Node>
    <Title name="room" text="" letters={34} at={[side * -26, 0]} />
  </Node>
);

/** She comes nearer as the time runs out. */
const TimeBar = () => (
  <Node name="night" size={[490, 40]}>
    <Widget top={26} />
    <Node name="track" size={[490, 24]}>
      <Sprite frame="progress-track:brown:490x24" />
    </Node>
    <Node name="preg" size={[482, 16]}>
      <Sprite frame="progress-fill:gold:482x16" type="filledAcross" fillRange={0} />
    </Node>
    <Prop name="dawn" art="sunrise" size={52} at={[262, 0]} />
    <Prop name="preg_Icon" art="ghost" size={52} at={[-222, 0]} />
  </Node>
);

const Eyes = () => (
  <Moving name="eyes" clips={clips.eyes}>
    <Picture name="eyeUp" art="eyelid" anchor={[0.5, 0]} at={[0, 640]} />
    <Picture name="eyeDonw" art="eyelid" anchor={[0.5, 0]} angle={180} at={[0, -640]} />
  </Moving>
);

export default (
  <Node name="level_fault_jkyy" size={[750, 1334]}>
    <Level icoTextures={icons(14)} scNodeArr={['room_0', 'room_1', 'room_2']} />
    <ScenePicture
      frame="image/room-0"
      glass={
        <>
          <TimeBar />
          <Eyes />
        </>
      }
    >
      <LivingRoom />
      <Bedroom />
      <Nursery />
      <Visit />
      <Spots>
        <Spot id={6} at={at(...places[6])} size={[180, 196]} />
        <Spot id={7} at={at(...places[7])} size={[130, 100]} />
        <Spot id={8} at={at(...places[8])} size={[200, 126]} />
        <Spot id={9} at={at(...places[9])} size={[206, 160]} />
        <Spot id={10} at={at(...places[10])} size={[210, 110]} />
        <Spot id={14} at={at(...places[14])} size={[140, 220]} />
        <Spot id={1} at={at(...places[1])} size={[110, 130]} />
        <Spot id={2} at={at(...places[2])} size={[146, 168]} />
        <Spot id={3} at={at(...places[3])} size={[116, 146]} />
        <Spot id={4} at={at(...places[4])} size={[130, 220]} />
        <Spot id={5} at={at(...places[5])} size={[270, 100]} />
        <Spot id={11} at={at(...places[11])} size={[180, 180]} />
        <Spot id={12} at={at(...places[12])} size={[130, 176]} />
        <Spot id={13} at={at(...places[13])} size={[120, 290]} />
      </Spots>
      <Node name="talkNode">
        <TalkBubble name="ghost" />
        <TalkBubble name="lodger" at={at(450, 410)} tail="right" />
        <TalkBubble name="youth" at={at(330, 470)} />
        <TalkBubble name="landlord" at={at(348, 546)} />
        <TalkBubble name="visitors" at={at(590, 520)} tail="right" />
        <TalkBubble name="landlord2" at={at(340, 398)} />
      </Node>
    </ScenePicture>
    <FindList slots={14}>
      <Arrow name="left" sign="back" side={-1} data="-1" />
      <Arrow name="right" sign="next" side={1} data="1" />
    </FindList>
    <TopLayer />
  </Node>
);

/** Each room with all that can change in it. */
export const answers = [0, 1, 2].map(room => (scene: Node) => {
  for (const index of [0, 1, 2]) scene.find(`room_${index}`)!.active = index === room;
  for (const spot of scene.find('clickParentRoot')!.children) {
    const id = Number(spot.name);
    spot.active = roomOf(id) === room;
    scene.find(`thing_${id}/0`)!.active = false;
    scene.find(`thing_${id}/1`)!.active = true;
  }
});
