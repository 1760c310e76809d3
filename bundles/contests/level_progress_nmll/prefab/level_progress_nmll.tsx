import { Node, Skeleton } from '#engine';
import {
  Doorway,
  Draggable,
  inScene,
  Picture,
  Progress,
  Prop,
  ScenePicture,
  TalkBubble,
  Title,
  ToucheDirectionExtension,
  UnderScene,
  VoiceOver,
} from '#kit';
import { mess, type Stray, spots, tidied } from '../mess.ts';
import { level_progress_nmll as Level } from './level_progress_nmll.ts';

const at = inScene();

/** He is drawn for his portrait. */
const KID = 0.56;
const strays: [string, Stray][] = Object.entries(mess);

const Wardrobe = () => (
  <>
    <Picture name="node_yg" art="wardrobe" at={at(118, 262)} />
    <Node name="node_yg2_box" at={at(118, 242)} size={[180, 210]} active={false} />
    {strays.map(
      ([name, { art, home, tidy }]) =>
        home === 'node_yg2_box' &&
        tidy && <Prop name={tidied(name)} art={art} at={at(tidy[0], tidy[1])} size={tidy[2]} active={false} />,
    )}
    <Picture name="node_yg_box" art="wardrobe-door" at={at(118, 233)}>
      <ToucheDirectionExtension
        touchDisc={10}
        leftCallBackEvents="openWardrobe"
        rightCallBackEvents="openWardrobe"
        tapEvents="openWardrobe"
      />
    </Picture>
  </>
);

const Bed = () => (
  <>
    <Picture name="node_bz2" art="folded-blue" at={at(176, 578)} active={false} />
    <Picture name="node_bz4" art="folded-pink" at={at(276, 590)} active={false} />
    <Picture name="node_bz1" art="messy-blue" at={at(150, 590)}>
      <ToucheDirectionExtension touchDisc={10} leftCallBackEvents="foldBlue" rightCallBackEvents="foldBlue" />
    </Picture>
    <Picture name="node_bz3" art="messy-pink" at={at(276, 620)}>
      <ToucheDirectionExtension touchDisc={10} leftCallBackEvents="foldPink" rightCallBackEvents="foldPink" />
    </Picture>
  </>
);

const Desk = () => (
  <>
    <Node name="node_zz_box" at={at(628, 520)} size={[230, 160]} />
    <Node name="node_pb1" at={at(580, 440)}>
      <Prop name="tablet" art="tablet" size={88} />
      <Prop name="game" art="alien-monster" size={42} />
    </Node>
    <Prop name="node_pb2" art="tablet" size={88} at={at(580, 440)} active={false} />
    <Node name="node_pb_box" at={at(580, 440)} size={[110, 90]} />
    <Prop name="node_kb3" art="notebook" size={90} at={at(580, 436)} active={false} />
    <Prop name="node_kb4" art="open-book" size={100} at={at(580, 438)} active={false} />
    <Prop name="node_yz_2" art="school-chair" size={130} at={at(628, 620)} active={false} />
    <Node name="node_role_6" at={at(628, 690)} size={[150, 330]} anchor={[0.5, 0]} scale={KID} active={false}>
      <Skeleton data="wa" animation="xuexi" />
    </Node>
  </>
);

const Bin = () => (
  <Node name="bin" at={at(690, 780)}>
    <Prop name="node_lj" art="rolled-up-newspaper" size={60} at={[0, 50]} active={false} />
    <Prop name="node_ljt" art="wastebasket" size={120} />
    <Picture name="node_ljd2" art="bin-bag" size={[84, 60]} at={[0, 34]} active={false} />
  </Node>
);

const Child = () => (
  <>
    {spots.map(([x, y], index) => (
      <>
        <Node name={`node_role_${index + 1}_box`} at={at(x, y - 40)} size={[90, 80]} />
        <Node
          name={`node_role_${index + 1}`}
          at={at(x, y)}
          size={[150, 330]}
          anchor={[0.5, 0]}
          scale={KID}
          active={false}
        >
          <Draggable />
          <Skeleton data="wa" animation="daiji" />
        </Node>
      </>
    ))}
  </>
);

export default (
  <Node name="level_progress_nmll" size={[750, 1334]}>
    <Level />
    <ScenePicture frame="image/room" glass={<VoiceOver face="wa" />}>
      <Wardrobe />
      <Picture name="node_hb1" art="scroll" at={at(308, 180)}>
        <ToucheDirectionExtension touchDisc={10} upCallBackEvents="pullDown" downCallBackEvents="pullDown" />
      </Picture>
      <Picture name="node_hb2" art="scroll-down" at={at(308, 180)} active={false} />
      <Doorway name="node_men" art="wooden-door" beyond="stairs" at={at(478, 340)} scale={0.64} />
      <Node name="node_book_box" at={at(652, 104)} size={[196, 184]} />
      <Node name="node_xz_box" at={at(616, 386)} size={[140, 60]} />
      <Node name="node_san2_box" at={at(694, 400)} size={[84, 90]} />
      <Bed />
      <Desk />
      <Prop name="node_toy_box" art="basket" size={150} at={at(82, 840)} />
      {strays.map(
        ([name, { art, home, tidy }]) =>
          home !== 'node_yg2_box' &&
          tidy && <Prop name={tidied(name)} art={art} at={at(tidy[0], tidy[1])} size={tidy[2]} active={false} />,
      )}
      <Bin />
      <Prop name="node_sb2" art="backpack" size={104} at={at(340, 500)} active={false} />
      <Prop name="node_sb1" art="backpack" size={104} at={at(340, 500)} />
      <Prop name="node_yz_1" art="school-chair" size={130} angle={-14} at={at(524, 800)}>
        <Draggable />
      </Prop>
      {strays.map(([name, { art, lies }]) => (
        <Prop name={name} art={art} at={at(lies[0], lies[1])} size={lies[2]}>
          <Draggable />
        </Prop>
      ))}
      <Picture name="node_ljd" art="bin-bag" at={at(580, 720)}>
        <Draggable />
      </Picture>
      <Prop name="node_kb" art="notebook" size={80} at={at(390, 510)} active={false}>
        <Draggable />
      </Prop>
      <Child />
      <Node name="sk_role" at={at(488, 337)} size={[120, 290]} anchor={[0.5, 0]} active={false}>
        <Skeleton data="role" animation="move" />
      </Node>
      <Node name="talkNode">
        <TalkBubble name="role" at={at(407, 130)} size={[360, 140]} />
      </Node>
    </ScenePicture>
    <UnderScene>
      <Title name="coming" text="离妈妈到家还有" letters={34} at={[0, -64]} />
      <Progress name="node_jd" size={[449, 40]} colour="red" progress={1} at={[0, -116]} />
    </UnderScene>
  </Node>
);
