import { Node } from '#engine';
import {
  Answer,
  BargainDesk,
  CloseUp,
  Disguised,
  DisguisedPicture,
  inScene,
  Picture,
  SceneCover,
  ScenePicture,
  Spot,
  Title,
  Truth,
  unmaskAll,
} from '#kit';
import { places } from '../art/plan.ts';
import { Level_bargain2_ychjgGame as Level } from './level_bargain2_ychkj.ts';

/** Places are read off the drawing of the hall. */
const at = inScene();

interface SeenProps {
  /** As things are, not as they look. */
  truly?: boolean;
}

interface PairProps extends SeenProps {
  id: number;
  /** Of the left one. */
  place: [x: number, y: number];
  plain: string;
  odd: string;
  anchor?: [number, number];
}

/** One on each side of the stage, found together. */
const Pair = ({ id, place: [x, y], plain, odd, truly, anchor }: PairProps) => {
  const both = (art: string) => [
    <Picture name="left" art={art} at={[x - 375, 0]} anchor={anchor} />,
    <Node name="right" at={[375 - x, 0]} scale={[-1, 1]}>
      <Picture name="mirrored" art={art} anchor={anchor} />
    </Node>,
  ];
  return <Disguised id={id} truly={truly} at={at(375, y)} plain={both(plain)} odd={both(odd)} />;
};

const standing: [number, number] = [0.5, 0];

/** What is in the hall, for the eye and for the glass. */
const Things = ({ truly }: SeenProps) => (
  <>
    <DisguisedPicture id={6} at={at(...places.screen)} plain="screen" odd="pinyin" size={[254, 106]} truly={truly} />
    <DisguisedPicture id={12} at={at(...places.banner)} plain="banner" odd="demolition" truly={truly} />
    <Pair id={2} place={places.spotlight} plain="spotlight" odd="torch" truly={truly} />
    <Pair id={8} place={places.loudspeaker} plain="loudspeaker" odd="basin" anchor={standing} truly={truly} />
    <DisguisedPicture id={9} at={at(...places.drums)} plain="drums" odd="pots" anchor={standing} truly={truly} />
    <DisguisedPicture id={11} at={at(...places.cooling)} plain="cooler" odd="fanner" anchor={standing} truly={truly} />
    <DisguisedPicture id={10} at={at(...places.star)} plain="star" odd="goose" anchor={standing} truly={truly} />
    <DisguisedPicture id={7} at={at(...places.crowd)} plain="crowd" odd="harvest" truly={truly} />
    <DisguisedPicture id={3} at={at(...places.table)} plain="champagne" odd="feast" anchor={standing} truly={truly} />
    <DisguisedPicture id={5} at={at(...places.phone)} plain="filming" odd="message" anchor={standing} truly={truly} />
    <DisguisedPicture id={4} at={at(...places.seat)} plain="seat" odd="donkey" anchor={standing} truly={truly} />
  </>
);

/** It has no circle: all of it is wrong. */
const Wall = ({ at, size }: { at: [number, number]; size: [number, number] }) => (
  <Node name="1" at={at} size={size} opacity={0} />
);

/** Spots of one id are found together. */
const Spots = () => (
  <>
    <Spot id={2} at={at(88, 128)} size={[120, 130]} />
    <Spot id={2} at={at(662, 128)} size={[120, 130]} />
    <Spot id={3} at={at(128, 660)} size={[210, 130]} />
    <Spot id={4} at={at(376, 650)} size={[170, 180]} />
    <Spot id={5} at={at(614, 548)} size={[120, 170]} />
    <Spot id={6} at={at(375, 172)} size={[250, 106]} mark={[104, -38]} />
    <Spot id={8} at={at(70, 346)} size={[130, 170]} />
    <Spot id={8} at={at(680, 346)} size={[130, 170]} />
    <Spot id={9} at={at(214, 372)} size={[150, 130]} />
    <Spot id={10} at={at(376, 346)} size={[150, 190]} mark={[46, 62]} />
    <Spot id={11} at={at(552, 346)} size={[120, 190]} mark={[36, -44]} />
    <Spot id={12} at={at(375, 44)} size={[400, 90]} />
    <Spot id={7} at={at(706, 512)} size={[84, 100]} />
    <Spot id={7} at={at(270, 512)} size={[520, 100]} circle={[300, 130]} />
    <Wall at={at(375, -66)} size={[750, 110]} />
    <Wall at={at(550, 140)} size={[100, 150]} />
    <Wall at={at(200, 170)} size={[100, 200]} />
    <Wall at={at(260, 850)} size={[460, 180]} />
  </>
);

export default (
  <Node name="level_bargain2_ychkj" size={[750, 1334]}>
    <Level />
    <ScenePicture
      frame="image/hall"
      glass={
        <Truth frame="image/barn" spots={<Spots />}>
          <Things truly />
          <Node name="chick" at={at(...places.chick)} size={[110, 110]} />
        </Truth>
      }
    >
      <SceneCover name="narmalBgNode" frame="image/barn" active={false} />
      <Things />
      <Title name="honk" text="嘎——！" letters={68} at={at(146, 236)} active={false} />
      <Node name="normalBgClickRoot">
        <Spots />
      </Node>
      <Answer at={at(200, 170)} size={[100, 140]} />
    </ScenePicture>
    <BargainDesk seller="host" />
    <CloseUp name="ui_show_phone" hint="点一下，放下手机">
      <Picture name="chat" art="chat" at={[0, 60]} />
    </CloseUp>
  </Node>
);

/** As things are under the glass. */
export const answers = [
  (scene: Node) => {
    unmaskAll(scene);
    scene.find('narmalBgNode')!.active = true;
  },
];
