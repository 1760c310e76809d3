import { Node, Skeleton } from '#engine';
import {
  BargainDesk,
  Disguised,
  DisguisedPicture,
  inScene,
  Moving,
  Picture,
  ScenePicture,
  Shadow,
  Spot,
  Truth,
  unmaskAll,
} from '#kit';
import { places } from '../art/plan.ts';
import * as clips from '../clips.ts';
import { jw_level_zydzk as Level } from './level_zydzk.ts';

/** Places are read off the drawing of the wedding. */
const at = inScene();

interface SeenProps {
  /** As things are, not as they look. */
  truly?: boolean;
}

const standing: [number, number] = [0.5, 0];
const hanging: [number, number] = [0.5, 1];

/** Behind it the market is open. */
const Sea = () => (
  <Moving name="thing_12" clips={clips.curtain} at={at(...places.sea)}>
    <Picture name="cloth" art="sea" />
  </Moving>
);

const Market = () => (
  <>
    <Node name="fishwife" at={at(150, 500)} size={[90, 260]} anchor={standing}>
      <Skeleton data="yufan" animation="daiji" />
    </Node>
    <Picture name="counter" art="counter" at={at(375, 504)} anchor={standing} />
  </>
);

const Couple = () => (
  <Node name="couple" at={at(375, 604)} size={[200, 250]} anchor={standing}>
    <Node name="groom" at={[52, 0]} size={[90, 256]} anchor={standing}>
      <Skeleton data="groom" animation="daiji" />
    </Node>
    <Node name="bride" at={[-48, -4]} size={[90, 240]} anchor={standing}>
      <Skeleton data="bride" animation="daiji" />
    </Node>
  </Node>
);

const Host = ({ truly }: SeenProps) => (
  <Disguised
    id={7}
    truly={truly}
    at={at(...places.host)}
    plain={<Skeleton data="siyi" animation="daiji" />}
    odd={<Picture name="bird" art="parrot" anchor={standing} />}
    size={[90, 250]}
    anchor={standing}
  />
);

const Photographer = ({ truly }: SeenProps) => (
  <Disguised
    id={8}
    truly={truly}
    at={at(...places.photographer)}
    plain={<Skeleton data="sheying" animation="daiji" />}
    odd={
      <>
        <Node name="child" at={[36, 0]} size={[70, 190]} anchor={standing}>
          <Skeleton data="wawa" animation="daiji" />
        </Node>
        <Picture name="easel" art="easel" at={[-38, -6]} anchor={standing} />
      </>
    }
    size={[90, 236]}
    anchor={standing}
  />
);

/** Of what stands, as wide as it is. */
const shadows = { piano: 170, cake: 140, champagne: 150, swan: 130, car: 290 };

const Shadows = () => (
  <>
    {Object.entries(shadows).map(([thing, width]) => (
      <Shadow name="shadow" width={width} at={at(...places[thing as keyof typeof shadows])} />
    ))}
  </>
);

/** What is there, for the eye and for the glass. */
const Things = ({ truly }: SeenProps) => (
  <>
    <Market />
    {!truly && <Sea />}
    <Shadows />
    <DisguisedPicture id={10} at={at(...places.lights)} plain="lights" odd="chillies" truly={truly} />
    <DisguisedPicture id={11} at={at(...places.doves)} plain="doves" odd="hens" truly={truly} />
    <DisguisedPicture
      id={9}
      at={at(...places.crackers)}
      plain="crackers"
      odd="bubble-wrap"
      anchor={hanging}
      truly={truly}
    />
    <DisguisedPicture id={6} at={at(...places.piano)} plain="piano" odd="loudspeaker" anchor={standing} truly={truly} />
    <DisguisedPicture id={5} at={at(...places.cake)} plain="cake" odd="buns" anchor={standing} truly={truly} />
    <Host truly={truly} />
    <Couple />
    <DisguisedPicture id={2} at={at(...places.arch)} plain="flowers" odd="vegetables" anchor={standing} truly={truly} />
    <DisguisedPicture id={3} at={at(...places.ring)} plain="diamond" odd="egg" anchor={standing} truly={truly} />
    <DisguisedPicture
      id={4}
      at={at(...places.champagne)}
      plain="champagne"
      odd="soy-milk"
      anchor={standing}
      truly={truly}
    />
    <DisguisedPicture id={13} at={at(...places.swan)} plain="swan" odd="frozen-fish" anchor={standing} truly={truly} />
    <DisguisedPicture id={1} at={at(...places.car)} plain="limousine" odd="tractor" anchor={standing} truly={truly} />
    <Photographer truly={truly} />
  </>
);

interface MoreProps {
  id: number;
  at: [number, number];
  size: [number, number];
}

/** Of a flaw that has its tick elsewhere: there are as many ticks as flaws. */
const More = ({ id, at, size }: MoreProps) => <Node name={`${id}`} at={at} size={size} opacity={0} />;

/** Where they overlap, the first is meant. */
const Spots = () => (
  <>
    <Spot id={8} at={at(636, 756)} size={[130, 200]} />
    <Spot id={1} at={at(372, 826)} size={[280, 130]} />
    <Spot id={3} at={at(372, 640)} size={[100, 130]} />
    <Spot id={4} at={at(228, 660)} size={[140, 160]} />
    <Spot id={13} at={at(500, 664)} size={[130, 150]} />
    <Spot id={5} at={at(690, 514)} size={[120, 180]} />
    <Spot id={7} at={at(590, 490)} size={[90, 230]} />
    <Spot id={6} at={at(104, 524)} size={[190, 150]} />
    <Spot id={9} at={at(704, 230)} size={[84, 220]} />
    <Spot id={11} at={at(128, 216)} size={[190, 130]} />
    <Spot id={10} at={at(375, 56)} size={[650, 90]} circle={[300, 100]} />
    <Spot id={2} at={at(375, 262)} size={[300, 90]} />
    <More id={2} at={at(230, 450)} size={[70, 300]} />
    <More id={2} at={at(520, 450)} size={[70, 300]} />
    <Spot id={12} at={at(100, 346)} size={[200, 200]} circle={[170, 150]} mark={[-66, 40]} />
    <More id={12} at={at(375, 42)} size={[750, 374]} />
    <More id={12} at={at(375, 292)} size={[350, 126]} />
    <More id={12} at={at(650, 336)} size={[200, 210]} />
  </>
);

export default (
  <Node name="level_zydzk" size={[750, 1334]}>
    <Level bride="node_fault_bg/couple/bride" groom="node_fault_bg/couple/groom" />
    <ScenePicture
      frame="image/market"
      glass={
        <Truth frame="image/market" spots={<Spots />}>
          <Things truly />
        </Truth>
      }
    >
      <Things />
      <Node name="normalBgClickRoot">
        <Spots />
      </Node>
    </ScenePicture>
    <BargainDesk seller="youth" guest="aunt" />
  </Node>
);

/** As things are under the glass. */
export const answers = [
  (scene: Node) => {
    unmaskAll(scene);
    scene.find('thing_12')!.active = false;
  },
];
