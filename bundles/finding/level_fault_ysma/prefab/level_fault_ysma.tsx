import { Mask, Node, SeeThrough, Skeleton, Sprite } from '#engine';
import type { Child } from '#engine/jsx-runtime';
import {
  Answer,
  Disguised,
  DisguisedPicture,
  HiddenRoom,
  inScene,
  LyingCamera,
  LyingGlass,
  Moving,
  Picture,
  Prop,
  SceneCover,
  ScenePicture,
  Shadow,
  type Size,
  Smoke,
  Spot,
  startled,
  Title,
  ToolBar,
  toolAnswers,
  UnderScene,
} from '#kit';
import { places } from '../art/plan.ts';
import * as clips from '../clips.ts';
import { Plorq_Level35 as Level } from './level_fault_ysma.ts';

/** Places are read off the drawing of the room. */
const at = inScene();

interface SeenProps {
  /** As things are, not as they look. */
  truly?: boolean;
}

interface PartProps {
  figure: string;
  /** Of its lower left corner, from the feet. */
  from: [x: number, y: number];
  size: Size;
  children?: Child;
}

/** What a figure shows within a box. */
const Part = ({ figure, from: [x, y], size: [width, height], children }: PartProps) => (
  <Node name={figure} at={[x + width / 2, y]} size={[width, height]} anchor={[0.5, 0]}>
    <Mask />
    {children}
    <Node name="whole" at={[-x - width / 2, -y]} size={[110, 300]} anchor={[0.5, 0]}>
      <Skeleton data={figure} animation="daiji" />
    </Node>
  </Node>
);

/** The lady, with a sleeve of somebody else. */
const OddSleeve = () => (
  <>
    <Skeleton data="lady" animation="daiji" />
    <Part figure="gentleman" from={[-120, 80]} size={[96, 134]} />
  </>
);
const HalfAndHalf = () => (
  <>
    <Part figure="gentleman" from={[-120, 0]} size={[120, 320]} />
    <Part figure="lady" from={[0, 0]} size={[120, 320]} />
  </>
);

/** Of the girl's dress. */
const HEM = 80;
const UpperHalf = () => <Part figure="girl" from={[-80, HEM]} size={[160, 210]} />;
const FadingGirl = () => (
  <>
    <Part figure="girl" from={[-80, 0]} size={[160, HEM]}>
      <SeeThrough alpha={0.3} />
    </Part>
    <UpperHalf />
  </>
);
const LeglessGirl = () => (
  <>
    <Prop name="shoes" art="ballet-shoes" size={64} at={[0, 22]} />
    <UpperHalf />
  </>
);

const Fan = () => (
  <Picture name="fan" art="fan">
    <Moving name="blades" clips={clips.spin} plays="spin" at={[0, 1]}>
      <Sprite frame="image/blades" />
    </Moving>
    <Picture name="cap" art="cap" at={[0, 1]} />
    <Moving name="hub" clips={clips.blink} plays="blink" at={[0, 1]}>
      <Sprite frame="image/hub" />
    </Moving>
  </Picture>
);

const Fire = ({ truly }: SeenProps) => (
  <>
    <Shadow name="shadow" width={150} at={at(...places.fire)} />
    <Disguised
      id={5}
      at={at(...places.fire)}
      plain={
        <>
          <Smoke name="smoke" width={36} at={[-10, 60]} colors={['#e6ecea']} />
          <Picture name="embers" art="embers" anchor={[0.5, 0]} />
        </>
      }
      odd={
        <Moving name="burning" clips={clips.burning} plays="burn">
          <Prop name="flame" art="fire" size={116} at={[0, 46]} anchor={[0.5, 0]} />
          <Prop name="corn" art="ear-of-corn" size={70} at={[-38, 102]} />
          <Picture name="bowl" art="fire-bowl" anchor={[0.5, 0]} />
          <Picture name="note" art="note" at={[48, 96]} />
        </Moving>
      }
      truly={truly}
    />
  </>
);

const Sleeper = ({ under }: { under: string }) => (
  <Moving name="sleeper" clips={clips.asleep} plays="breathe">
    <Picture name="body" art={under} anchor={[0.5, 0]} />
  </Moving>
);
const Trolley = ({ truly }: SeenProps) => (
  <>
    <Shadow name="shadow" width={330} at={at(places.trolley[0] - 10, places.trolley[1] - 6)} />
    <Picture
      name="awake"
      art="awake"
      at={at(places.trolley[0], places.trolley[1] - 146)}
      anchor={[0.5, 0]}
      active={false}
    />
    <Disguised
      id={8}
      at={at(...places.trolley)}
      plain={<Sleeper under="laundry" />}
      odd={<Sleeper under="trolley" />}
      truly={truly}
    />
  </>
);

/** What is in the room, for the eye and for the glass. */
const Things = ({ truly }: SeenProps) => (
  <>
    <DisguisedPicture id={1} at={at(...places.planter)} plain="planter" odd="spy" truly={truly} />
    <Disguised id={2} at={at(...places.fan)} plain={<Fan />} odd={<Sprite frame="image/eye" />} truly={truly} />
    <DisguisedPicture id={7} at={at(...places.porthole)} plain="washing" odd="stowaway" truly={truly} />
    <Disguised
      id={4}
      at={at(...places.lady)}
      size={[110, 300]}
      anchor={[0.5, 0]}
      plain={<OddSleeve />}
      odd={<HalfAndHalf />}
      truly={truly}
    />
    <Shadow name="girlShadow" width={90} at={at(...places.girl)} />
    <Disguised
      id={6}
      at={at(...places.girl)}
      size={[90, 280]}
      anchor={[0.5, 0]}
      plain={<FadingGirl />}
      odd={<LeglessGirl />}
      truly={truly}
    />
    <Fire truly={truly} />
    <DisguisedPicture id={3} at={at(...places.newspaper)} plain="newspaper" odd="newspaper-odd" truly={truly} />
    <Trolley truly={truly} />
  </>
);

/** Spots of one id are twins. */
const Spots = () => (
  <>
    <Spot id={1} at={at(664, 150)} size={[124, 136]} />
    <Spot id={2} at={at(536, 150)} size={[116, 116]} />
    <Spot id={3} at={at(...places.newspaper)} size={[190, 128]} />
    <Spot id={4} at={at(520, 460)} size={[112, 290]} />
    <Spot id={5} at={at(100, 618)} size={[150, 150]} />
    <Spot id={6} at={at(312, 530)} size={[108, 270]} />
    <Spot id={7} at={at(652, 468)} size={[116, 116]} />
    <Spot id={8} at={at(536, 760)} size={[350, 180]} />
  </>
);

const CameraView = () => (
  <SceneCover name="cameraView" frame="image/camera" active={false}>
    <Moving name="thing_10" clips={startled} plays="hide" at={at(...places.bather)}>
      <Picture name="warm" art="warm-bound" anchor={[0.4, 0]} />
    </Moving>
    <Moving name="thing_11" clips={startled} plays="hide" at={at(256, 346)}>
      <Picture name="warm" art="warm-roll" />
    </Moving>
    <Moving name="cameraViewBg1" clips={clips.dreaming} plays="dream" at={at(512, 752)}>
      <Picture name="warm" art="warm-asleep" anchor={[0.5, 0]} />
      <Answer at={[0, 50]} size={[360, 150]} />
    </Moving>
    <Moving name="cameraViewBg2" clips={clips.awake} at={at(536, 728)} active={false}>
      <Picture name="sleeper" art="warm-awake" anchor={[0.5, 0]} />
      <Moving name="thing_9" clips={startled} at={[-132, 44]}>
        <Picture name="warm" art="warm-dagger" />
      </Moving>
      <Moving name="thing_12" clips={startled} at={[124, 44]}>
        <Picture name="warm" art="warm-money" />
      </Moving>
      <Title name="cry" text="哪儿着火了?!" letters={50} edge="#a3331f" at={[0, 254]} />
    </Moving>
    <Node name="corpseRect" at={at(532, 746)} size={[370, 220]} />
    <Node name="cameraClickRoot">
      <Spot id={9} at={at(404, 684)} size={[108, 108]} />
      <Spot id={10} at={at(134, 400)} size={[116, 290]} />
      <Spot id={11} at={at(256, 346)} size={[104, 104]} />
      <Spot id={12} at={at(660, 684)} size={[108, 108]} />
    </Node>
  </SceneCover>
);

const Wrap = () => (
  <Moving name="wrap" clips={clips.wrap} active={false}>
    <Prop name="left" art="spotlight" size={120} at={at(70, 40)} />
    <Prop name="right" art="spotlight" size={120} at={at(430, 40)} />
    <Picture name="bound" art="bound" at={at(...places.bather)} anchor={[0.34, 0]} />
    <Prop name="camera" art="movie-camera" size={150} at={at(660, 600)} />
    <Picture name="director" art="director" at={at(190, 860)} anchor={[0.45, 0]} />
    <Title name="cheer" text="杀青啦!" letters={92} edge="#a8243a" at={at(250, 150)} />
  </Moving>
);

const Truth = () => (
  <HiddenRoom camera={at(...places.camera)} spots={<Spots />}>
    <Things truly />
  </HiddenRoom>
);

export default (
  <Node name="level_fault_ysma" size={[750, 1334]}>
    <Level box_click="node_fault_bg" />
    <ScenePicture frame="image/room" glass={<Truth />}>
      <Moving name="leak" clips={clips.drip} plays="drip" at={at(410, 516)}>
        <Prop name="drop" art="droplet" size={24} />
      </Moving>
      <Node name="puddle" at={at(412, 530)} size={[150, 90]} />
      <Node name="basin" at={at(400, 376)} size={[130, 80]} />
      <Node name="soap" at={at(694, 338)} size={[56, 76]} />
      <Node name="bulb" at={at(400, 88)} size={[84, 84]} />
      <Node name="mirror" at={at(400, 222)} size={[140, 170]} />
      <Node name="curtain" at={at(142, 275)} size={[264, 384]} />
      <Things />
      <LyingCamera at={at(...places.camera)} />
      <LyingGlass at={at(...places.glass)} />
      <Node name="normalBgClickRoot">
        <Spots />
      </Node>
      <CameraView />
      <Wrap />
    </ScenePicture>
    <UnderScene>
      <ToolBar hero="plumber" />
    </UnderScene>
  </Node>
);

const [pickUp, find, useCamera] = toolAnswers;
const showSpots = (scene: Node, names: string[]) => {
  for (const spot of scene.find('cameraClickRoot')!.children) spot.active = names.includes(spot.name);
};
/** He has to be woken before one sees what he lies on. */
export const answers = [
  pickUp,
  find,
  (scene: Node) => {
    useCamera(scene);
    showSpots(scene, ['10', '11']);
  },
  (scene: Node) => {
    scene.find('cameraViewBg1')!.active = false;
    scene.find('cameraViewBg2')!.active = true;
    scene.find('cameraViewBg2/cry')!.active = false;
    showSpots(scene, ['9', '12']);
  },
];
