import { Node, Sprite } from '#engine';
import {
  Answer,
  BargainDesk,
  Disguised,
  DisguisedPicture,
  inScene,
  Moving,
  NodeDragComNew,
  Picture,
  Prop,
  SceneCover,
  ScenePicture,
  ShakeCompoent,
  Spot,
  TopLayer,
  Truth,
  unmaskAll,
} from '#kit';
import { places } from '../art/plan.ts';
import * as clips from '../clips.ts';
import { Plorq_Level45 as Level } from './level_bargain2_zxyf.ts';

/** Places are read off the drawing of the room. */
const at = inScene();

interface SeenProps {
  /** As things are, not as they look. */
  truly?: boolean;
}

const standing: [number, number] = [0.5, 0];
const hanging: [number, number] = [0.5, 1];

const AirConditioner = ({ truly }: SeenProps) => (
  <Disguised
    id={12}
    truly={truly}
    at={at(...places.airConditioner)}
    plain={<Sprite frame="image/air-conditioner" />}
    odd={
      <Picture name="unit" art="outdoor-unit">
        <Moving name="fan" clips={clips.fan} plays="turn" at={[-19, 7]}>
          <Sprite frame="image/fan" />
        </Moving>
        <Moving name="heat" clips={clips.warm} plays="turn" at={[0, -80]}>
          <Sprite frame="image/heat" />
        </Moving>
      </Picture>
    }
  />
);

/** Behind the door the bare eye sees tiles, and only what was found. */
const Bathroom = ({ truly }: SeenProps) => (
  <Node name="Q2_toilet" at={at(...places.door)}>
    <Picture name="cabin" art="cabin" />
    <Disguised id={4} truly={truly} at={[-24, 74]} odd={<Sprite frame="image/high-toilet" />} />
    <Disguised id={6} truly={truly} at={[10, -70]} odd={<Sprite frame="image/low-toilet" />} />
    {!truly && (
      <Moving name="Q1_toilet" clips={clips.door} at={[0, -148]} anchor={[0.5, 0]}>
        <Sprite frame="image/door" />
      </Moving>
    )}
  </Node>
);

/** Under the glass it has to be wiped first. */
const Sign = ({ truly }: SeenProps) => (
  <Node name={truly ? 'trueSign' : 'cleanSign'} at={at(...places.sign)} size={[190, 70]}>
    <Disguised id={5} truly={truly} plain={<Sprite frame="image/sign" />} odd={<Sprite frame="image/canteen" />} />
    {truly && (
      <Moving name="signboard" clips={clips.wipe} size={[200, 84]}>
        <Picture name="dirt" art="dirt" />
        <Picture name="cloth" art="cloth" opacity={0} />
      </Moving>
    )}
  </Node>
);

/** What is in the room, for the eye and for the glass. */
const Things = ({ truly }: SeenProps) => (
  <>
    <DisguisedPicture id={9} at={at(...places.hatch)} plain="rosette" odd="hatch" anchor={hanging} truly={truly} />
    <DisguisedPicture id={11} at={at(...places.window)} plain="sea-view" odd="wall" truly={truly} />
    <AirConditioner truly={truly} />
    <DisguisedPicture
      id={8}
      at={at(...places.chandelier)}
      plain="chandelier"
      odd="fireflies"
      anchor={hanging}
      truly={truly}
    />
    <Bathroom truly={truly} />
    <Sign truly={truly} />
    <DisguisedPicture id={3} at={at(...places.lamp)} plain="wall-lamp" odd="helmet-lamp" truly={truly} />
    <DisguisedPicture
      id={7}
      at={at(...places.parasol)}
      plain="floor-lamp"
      odd="parasol"
      anchor={standing}
      truly={truly}
    />
    <DisguisedPicture id={1} at={at(...places.bed)} plain="bed" odd="kang" anchor={standing} truly={truly} />
    <DisguisedPicture id={2} at={at(...places.pillow)} plain="pillow" odd="brick" truly={truly} />
    <DisguisedPicture
      id={13}
      at={at(...places.armchair)}
      plain="armchair"
      odd="cactus-chair"
      anchor={standing}
      truly={truly}
    />
    <DisguisedPicture id={10} at={at(...places.rug)} plain="rug" odd="shaft" truly={truly} />
  </>
);

/** Spots of one id are twins. */
const Spots = () => (
  <>
    <Spot id={2} at={at(74, 566)} size={[110, 80]} />
    <Spot id={1} at={at(212, 616)} size={[200, 150]} />
    <Spot id={3} at={at(52, 444)} size={[110, 100]} />
    <Spot id={4} at={at(586, 254)} size={[150, 136]} />
    <Spot id={5} at={at(606, 132)} size={[200, 84]} mark={[-104, 34]} />
    <Spot id={6} at={at(614, 404)} size={[160, 140]} />
    <Spot id={7} at={at(450, 450)} size={[130, 240]} />
    <Spot id={8} at={at(416, 132)} size={[170, 140]} />
    <Spot id={9} at={at(118, 84)} size={[150, 140]} />
    <Spot id={10} at={at(420, 692)} size={[280, 116]} mark={[86, 44]} />
    <Spot id={11} at={at(122, 266)} size={[176, 214]} />
    <Spot id={12} at={at(314, 264)} size={[180, 150]} />
    <Spot id={13} at={at(650, 590)} size={[160, 170]} />
  </>
);

const Dust = () => (
  <Moving name="dust" clips={clips.dust} at={at(375, 380)} active={false}>
    {['left', 'right', 'middle'].map(name => (
      <Picture name={name} art="dust" />
    ))}
  </Moving>
);

/** Lies over the glass, so that it can wipe what is under it. */
const cloth = at(677, 756);
const Cloth = () => (
  <Picture name="dragMabuNode" art="cloth" at={cloth}>
    <NodeDragComNew dragParent="topLayer" dragEndEvents="dragMabuEnd" />
  </Picture>
);

/** For the answer: the glass lies over the sign, and the cloth has to go there. */
const Wiping = () => (
  <Node name="wiping" active={false}>
    <Picture name="dirt" art="dirt" at={at(...places.sign)} />
    <Prop name="lens" art="lens" at={at(places.sign[0] + 14, places.sign[1] + 49)} />
    <Picture name="cloth" art="cloth" at={cloth} />
    <Answer at={cloth} size={[130, 116]} to={at(...places.sign)} />
  </Node>
);

export default (
  <Node name="level_bargain2_zxyf" size={[750, 1334]}>
    <Level mabuAnim="signboard" />
    <ShakeCompoent />
    <ScenePicture
      frame="image/room"
      glass={
        <>
          <Truth frame="image/room" spots={<Spots />}>
            <Things truly />
          </Truth>
          <Cloth />
        </>
      }
    >
      <SceneCover name="outside" frame="image/outside" active={false} />
      <Things />
      <Node name="normalBgClickRoot">
        <Spots />
      </Node>
      <Dust />
      <Wiping />
    </ScenePicture>
    <BargainDesk seller="boss" />
    <TopLayer />
  </Node>
);

/** Nobody finds the sign before it is clean; then all is as it is under the glass. */
export const answers = [
  (scene: Node) => {
    scene.find('wiping')!.active = true;
    scene.find('normalBgClickRoot')!.active = false;
  },
  (scene: Node) => {
    scene.find('wiping')!.active = false;
    scene.find('normalBgClickRoot')!.active = true;
    unmaskAll(scene);
    scene.find('Q1_toilet')!.active = false;
  },
];
