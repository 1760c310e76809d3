import { Mask, Node, Shader, Sprite, Widget } from '#engine';
import {
  Answer,
  BargainDesk,
  DisguisedPicture,
  inScene,
  Picture,
  Prop,
  SceneCover,
  ScenePicture,
  Spot,
  Truth,
  unmaskAll,
} from '#kit';
import { places } from '../art/plan.ts';
import { Plorq_Level46 as Level } from './level_bargain2_mgyt.ts';

/** Places are read off the drawing of the sea. */
const at = inScene();

interface SeenProps {
  /** As things are, not as they look. */
  truly?: boolean;
}

const standing: [number, number] = [0.5, 0];

/** What is on the yacht and around it, for the eye and for the glass. */
const Things = ({ truly }: SeenProps) => (
  <>
    <DisguisedPicture id={1} at={at(...places.island)} plain="island" odd="projection" truly={truly} />
    <DisguisedPicture id={10} at={at(...places.sail)} plain="sail" odd="quilt" anchor={[1, 0]} truly={truly} />
    <DisguisedPicture id={11} at={at(...places.flag)} plain="flag" odd="pants" anchor={[1, 1]} truly={truly} />
    <DisguisedPicture id={12} at={at(...places.wall)} plain="name" odd="scrawl" truly={truly} />
    <DisguisedPicture id={2} at={at(...places.lounger)} plain="lounger" odd="shark" anchor={standing} truly={truly} />
    <DisguisedPicture id={9} at={at(...places.chair)} plain="chair" odd="stool" anchor={standing} truly={truly} />
    <DisguisedPicture id={3} at={at(...places.wheel)} plain="wheel" odd="seat" anchor={standing} truly={truly} />
    <DisguisedPicture id={5} at={at(...places.hull)} plain="plate" odd="patches" truly={truly} />
    <DisguisedPicture id={8} at={at(...places.ring)} plain="ring" odd="doughnut" truly={truly} />
    <DisguisedPicture id={6} at={at(...places.portholes)} plain="portholes" odd="flooded" truly={truly} />
    <DisguisedPicture id={4} at={at(...places.engine)} plain="engine" odd="swimmer" anchor={standing} truly={truly} />
  </>
);

/** Spots of one id are twins. */
const Spots = () => (
  <>
    <Spot id={1} at={at(104, 318)} size={[190, 160]} />
    <Spot id={2} at={at(130, 440)} size={[160, 100]} />
    <Spot id={3} at={at(354, 424)} size={[100, 140]} />
    <Spot id={4} at={at(676, 584)} size={[130, 160]} />
    <Spot id={5} at={at(178, 566)} size={[190, 110]} />
    <Spot id={6} at={at(500, 566)} size={[200, 100]} />
    <Spot id={8} at={at(336, 566)} size={[108, 108]} />
    <Spot id={9} at={at(262, 440)} size={[90, 110]} />
    <Spot id={10} at={at(362, 236)} size={[140, 224]} />
    <Spot id={11} at={at(582, 314)} size={[130, 110]} />
    <Spot id={12} at={at(548, 420)} size={[170, 110]} mark={[-96, 44]} />
  </>
);

/** From a few steps away; the boat sinks behind the edge of its window. */
const Yard = () => (
  <SceneCover name="bg2" frame="image/yard" active={false}>
    <Node name="aboveWater" at={at(375, 390)} size={[500, 314]}>
      <Mask />
      <Picture name="boat" art="model" at={[15, -46]} />
    </Node>
    <Spot id={7} at={at(375, 500)} size={[420, 300]} />
  </SceneCover>
);

/** Streaks that run to the middle. */
const radialBlur = `
  vec4 colour(vec2 at) {
    vec4 sum = vec4(0.0);
    for (int i = 0; i < 12; i++) sum += picture(mix(at, vec2(0.5), Strength * 0.025 * float(i)));
    return sum / 12.0;
  }`;

const LastBuyer = () => (
  <>
    <Node name="creeperMask" size={[750, 1334]} opacity={190} active={false}>
      <Sprite frame="plain:shade" type="sliced" />
      <Widget left={0} right={0} top={0} bottom={0} />
    </Node>
    <Picture name="creeper" art="scare" active={false} />
  </>
);

interface FingerProps {
  place: [x: number, y: number];
  to: [x: number, y: number];
}
const Finger = ({ place, to }: FingerProps) => (
  <>
    <Answer at={at(...place)} size={[120, 120]} to={at(...to)} />
    <Prop name="finger" art="backhand-index-pointing-up" at={at(place[0], place[1] + 40)} size={110} />
  </>
);
/** For the answer. */
const Pinch = () => (
  <Node name="pinch" active={false}>
    <Finger place={[150, 620]} to={[310, 480]} />
    <Finger place={[600, 260]} to={[440, 400]} />
  </Node>
);

export default (
  <Node name="level_bargain2_mgyt" size={[750, 1334]}>
    <Level find7="bg2/7" RadialBlur="node_fault_bg" />
    <ScenePicture
      frame="image/yard"
      glass={
        <Truth frame="image/sea" over="bg1" spots={<Spots />}>
          <Things truly />
        </Truth>
      }
    >
      <Shader code={radialBlur} values={{ Strength: 0 }} enabled={false} />
      <Yard />
      <SceneCover name="bg1" frame="image/sea">
        <Things />
        <Node name="normalBgClickRoot">
          <Spots />
        </Node>
        <Pinch />
      </SceneCover>
    </ScenePicture>
    <BargainDesk seller="man" />
    <LastBuyer />
  </Node>
);

/** As things are under the glass; then two fingers take a step back; then all is seen from there. */
export const answers = [
  unmaskAll,
  (scene: Node) => {
    scene.find('normalBgClickRoot')!.active = false;
    scene.find('pinch')!.active = true;
  },
  (scene: Node) => {
    scene.find('bg1')!.active = false;
    scene.find('bg2')!.active = true;
  },
];
