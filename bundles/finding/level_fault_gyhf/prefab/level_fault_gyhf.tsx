import { Mask, Node, Skeleton, Sprite } from '#engine';
import type { Child } from '#engine/jsx-runtime';
import {
  Answer,
  Disguised,
  HiddenRoom,
  inScene,
  LyingCamera,
  LyingGlass,
  Moving,
  Picture,
  Prop,
  SceneCover,
  ScenePicture,
  type Size,
  Spot,
  startled,
  Title,
  ToolBar,
  toolAnswers,
  UnderScene,
} from '#kit';
import { places } from '../art/plan.ts';
import * as clips from '../clips.ts';
import { Plorq_Level33 as Level } from './level_fault_gyhf.ts';

/** Places are read off the drawing of the room. */
const at = inScene();

interface SeenProps {
  /** As things are, not as they look. */
  truly?: boolean;
}

/** She waves from outside; the glass brings her near. */
const Window = ({ truly = false }: SeenProps) => (
  <Node name="pane" at={at(136, 196)} size={[96, 206]}>
    <Mask />
    <Disguised
      id={6}
      at={[0, -10]}
      plain={<Picture name="far" art="coming" at={[-20, -36]} />}
      odd={<Sprite frame="image/waving" />}
      truly={truly}
    />
  </Node>
);

const photo: Size = [135, 140];
/** Its first child is the front, which covers the back once it is turned. */
const Photo = ({ name }: { name: string }) => (
  <Moving name="thing_1" clips={startled} at={at(...places.photo)}>
    <Picture name="back" art="photo-back" size={photo}>
      <Answer at={[0, -8]} size={[160, 146]} />
    </Picture>
    <Node name={name} size={photo}>
      <Picture name="front" art="photo" size={photo} active={false} />
    </Node>
  </Moving>
);

/** What is in the room, for the eye and for the glass. */
const Things = ({ truly }: SeenProps) => (
  <>
    <Window truly={truly} />
    <Photo name={truly ? 'magnifyingGlassPhoto' : 'photo'} />
    <Disguised
      id={5}
      at={at(...places.letter)}
      plain={<Sprite frame="image/letter" />}
      odd={<Sprite frame="image/letter-odd" />}
      truly={truly}
    />
    <Disguised
      id={4}
      at={at(...places.handprint)}
      plain={<Picture name="faint" art="handprint" opacity={56} />}
      odd={<Sprite frame="image/handprint" />}
      truly={truly}
    />
    <Disguised
      id={7}
      at={at(...places.bear)}
      size={[100, 105]}
      anchor={[0.5, 0]}
      plain={<Sprite frame="image/bear" />}
      odd={<Sprite frame="image/bear-odd" />}
      truly={truly}
    />
    <Disguised
      id={13}
      at={at(...places.bride)}
      size={[90, 270]}
      anchor={[0.5, 0]}
      plain={<Skeleton data="bride" animation="daiji" />}
      odd={<Skeleton data="bestMan" animation="daiji" />}
      truly={truly}
    />
    <Disguised
      id={2}
      at={at(...places.vase)}
      anchor={[0.5, 0]}
      plain={<Sprite frame="image/roses" />}
      odd={<Sprite frame="image/lilies" />}
      truly={truly}
    />
    <Disguised
      id={3}
      at={at(places.mirror[0], places.mirror[1] - 164)}
      plain={<Sprite frame="image/mirror" />}
      odd={<Sprite frame="image/mirror-odd" />}
      truly={truly}
    />
  </>
);

interface SpotsProps {
  /** Whoever only taps the bride has not seen it yet: without the glass one has to look her in the face. */
  bride: Child;
}
/** Spots of one id are twins. */
const Spots = ({ bride }: SpotsProps) => (
  <>
    <Spot id={1} at={at(664, 168)} size={[146, 132]} />
    <Spot id={2} at={at(62, 624)} size={[112, 170]} />
    <Spot id={3} at={at(646, 704)} size={[160, 236]} />
    <Spot id={4} at={at(636, 392)} size={[104, 124]} />
    <Spot id={5} at={at(410, 224)} size={[180, 180]} />
    <Spot id={6} at={at(136, 196)} size={[120, 214]} />
    <Spot id={7} at={at(326, 448)} size={[116, 124]} />
    {bride}
  </>
);

interface WarmProps {
  id: number;
  place: [x: number, y: number];
  art: string;
  anchor?: [number, number];
}
const Warm = ({ id, place, art, anchor = [0.5, 0] }: WarmProps) => (
  <Moving name={`thing_${id}`} clips={id === 8 ? clips.dangle : startled} plays="hide" at={at(...place)}>
    <Picture name="warm" art={art} anchor={anchor} />
  </Moving>
);

const CameraView = () => (
  <SceneCover name="cameraView" frame="image/camera" active={false}>
    <Node name="cameraPhoto" at={at(...places.photo)} size={photo}>
      <Picture name="front" art="cold-photo" size={photo} active={false} />
    </Node>
    <Warm id={8} place={places.apple} art="warm-apple" anchor={[0.5, 1]} />
    <Warm id={9} place={places.underBed} art="warm-underBed" />
    <Warm id={10} place={places.behindCurtain} art="warm-behindCurtain" />
    <Warm id={12} place={places.wardrobe} art="warm-wardrobe" />
    <Warm id={11} place={places.gift} art="warm-device" />
    <Node name="cameraClickRoot">
      <Spot id={8} at={at(540, 320)} size={[104, 110]} />
      <Spot id={9} at={at(332, 574)} size={[184, 96]} />
      <Spot id={10} at={at(64, 366)} size={[116, 310]} />
      <Spot id={11} at={at(310, 764)} size={[120, 120]} />
      <Spot id={12} at={at(668, 402)} size={[140, 250]} />
    </Node>
  </SceneCover>
);

const Party = () => (
  <Moving name="party" clips={clips.party} active={false}>
    <Picture name="guest_2" art="guest-2" at={at(190, 646)} anchor={[0.5, 0]} />
    <Picture name="guest_3" art="guest-3" at={at(652, 572)} anchor={[0.5, 0]} />
    <Picture name="guest_1" art="guest-1" at={at(336, 700)} anchor={[0.5, 0]} />
    <Prop name="left" art="party-popper" size={110} at={at(62, 360)} />
    <Prop name="right" art="confetti-ball" size={110} at={at(698, 262)} />
    <Title name="cheer" text="闹洞房啦!" letters={86} edge="#a8243a" at={at(412, 118)} />
  </Moving>
);

const Truth = () => (
  <HiddenRoom
    camera={at(...places.camera)}
    spots={<Spots bride={<Spot id={13} at={at(478, 510)} size={[130, 280]} />} />}
  >
    <Things truly />
  </HiddenRoom>
);

export default (
  <Node name="level_fault_gyhf" size={[750, 1334]}>
    <Level box_click="node_fault_bg" />
    <ScenePicture frame="image/room" glass={<Truth />}>
      <Things />
      <Node name="gown" at={at(478, 562)} size={[110, 170]} />
      <Node name="slippers" at={at(428, 718)} size={[90, 64]} />
      <Node name="candles" at={at(164, 662)} size={[130, 110]} />
      <LyingCamera at={at(...places.camera)} />
      <LyingGlass at={at(500, 800)} />
      <Node name="normalBgClickRoot">
        <Spots bride={<Spot id={13} at={at(478, 420)} size={[104, 104]} />} />
      </Node>
      <CameraView />
      <Party />
    </ScenePicture>
    <UnderScene>
      <ToolBar hero="groom" />
    </UnderScene>
  </Node>
);

const [pickUp, find, useCamera] = toolAnswers;
export const answers = [
  pickUp,
  (scene: Node) => {
    find(scene);
    scene.find('thing_1/back')!.active = false;
    scene.find('photo/front')!.active = true;
  },
  useCamera,
];
