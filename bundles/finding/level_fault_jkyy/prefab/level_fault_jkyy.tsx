import { Animation, Button, Node, Skeleton, Sprite, Widget } from '#engine';
import type { Child } from '#engine/jsx-runtime';
import {
  ClueList,
  inScene,
  Moving,
  type PartProps,
  Picture,
  Prop,
  Scene,
  ScenePicture,
  Scenes,
  Shadow,
  type Size,
  Spot,
  Spots,
  sceneAs,
  TalkBubble,
  Title,
  UnderScene,
} from '#kit';
import { floor, places } from '../art/plan.ts';
import * as clips from '../clips.ts';
import { things } from '../lines.ts';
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

/** In front of all else in the room. */
const Changing = ({ sizes }: { sizes: Record<number, Size> }) => (
  <Spots>
    {Object.entries(sizes).map(([id, size]) => (
      <Spot id={Number(id)} at={at(...places[Number(id) as keyof typeof places])} size={size} />
    ))}
  </Spots>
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
  <Scene name="room_0" frame="image/room-0" opens>
    <Haunted id={6} />
    <Haunted id={14} />
    <Haunted id={9} calm={usual(9)} />
    <Figure name="sk_youth" data="man" at={at(...floor.man)} />
    <Haunted id={7} />
    <Haunted id={10} calm={usual(10)} />
    <Haunted id={8} calm={usual(8)} />
    <Changing sizes={{ 6: [180, 196], 7: [130, 100], 8: [200, 126], 9: [206, 160], 10: [210, 110], 14: [140, 220] }} />
  </Scene>
);

const Bedroom = () => (
  <Scene name="room_1" frame="image/room-1">
    <Haunted id={1} />
    <Haunted id={2} calm={usual(2)} />
    <Haunted id={3} calm={usual(3)} />
    <Haunted id={4} />
    <Haunted id={5} />
    <Changing sizes={{ 1: [110, 130], 2: [146, 168], 3: [116, 146], 4: [130, 220], 5: [270, 100] }} />
  </Scene>
);

const Nursery = () => (
  <Scene name="room_2" frame="image/room-2">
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
    <Changing sizes={{ 11: [180, 180], 12: [130, 176], 13: [120, 290] }} />
  </Scene>
);

/** Another flat with the same furniture: he buys it by the dozen. */
const Visit = () => (
  <Scene name="visit" frame="image/room-1">
    <Picture name="portrait" art="2-0" at={at(...places[2])} />
    <Picture name="lamp" art="3-0" at={at(...places[3])} />
    <Figure name="sk_landlord2" data="landlord" size={[110, 250]} at={at(320, 606)} />
    <Figure name="sk_visitors" data="ghost" animation="taozhang" at={at(600, 830)} />
    <Figure name="friend" data="man" animation="taozhang" at={at(150, 850)} />
  </Scene>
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
    <Level rooms={['room_0', 'room_1', 'room_2']} />
    <ScenePicture
      glass={
        <>
          <TimeBar />
          <Eyes />
        </>
      }
    >
      <Scenes>
        <LivingRoom />
        <Bedroom />
        <Nursery />
        <Visit />
      </Scenes>
      <Node name="talkNode">
        <TalkBubble name="ghost" />
        <TalkBubble name="youth" at={at(330, 470)} />
        <TalkBubble name="landlord" at={at(348, 546)} />
        <TalkBubble name="visitors" at={at(590, 520)} tail="right" />
        <TalkBubble name="landlord2" at={at(340, 398)} />
      </Node>
    </ScenePicture>
    <ClueList clues={[things]} />
    <UnderScene>
      <Arrow name="left" sign="back" side={-1} data="-1" />
      <Arrow name="right" sign="next" side={1} data="1" />
    </UnderScene>
  </Node>
);

/** Each room with all that can change in it. */
export const answers = [0, 1, 2].map(room => (picture: Node) => {
  const ids = Object.keys(things).filter(id => roomOf(Number(id)) === room);
  sceneAs(`room_${room}`, { shows: ids.map(id => `thing_${id}/1`), hides: ids.map(id => `thing_${id}/0`) })(picture);
});
