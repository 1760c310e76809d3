import type { PropName } from '#art';
import { Animation, Mask, Node, Particles, Skeleton, Sprite } from '#engine';
import {
  Answer,
  BackButton,
  ClueList,
  Disguised,
  Glass,
  inScene,
  LyingGlass,
  Moving,
  Picture,
  Prop,
  SceneCover,
  ScenePicture,
  Shadow,
  Spot,
  Spots,
  TalkBubble,
  Title,
} from '#kit';
import { places } from '../art/plan.ts';
import * as clips from '../clips.ts';
import { things } from '../lines.ts';
import { Plorq_Level44 as Level } from './level_fault_fdly.ts';

/** Places are read off the drawing of the garden. */
const at = inScene();

const ByDay = () => (
  <Node name="bg1">
    <Picture name="darkPoster" art="dark-poster" at={at(...places.poster)} />
    <Picture name="tree" art="tree" at={at(...places.tree)} anchor={[0.5, 0]} />
    <Node name="thing_3" at={at(138, 624)}>
      <Moving name="wine" clips={clips.pouring} plays="pour" at={[-34, -58]}>
        <Picture name="stream" art="wine" />
      </Moving>
      <Prop name="bottle" art="bottle-with-popping-cork" size={78} angle={160} />
    </Node>
    <Node name="hawker" at={at(...places.hawker)} size={[110, 190]} anchor={[0.5, 0]}>
      <Mask />
      <Node name="sk_hawker" at={[0, -70]} size={[90, 250]} anchor={[0.5, 0]}>
        <Skeleton data="hawker" animation="daiji" />
      </Node>
    </Node>
    <Prop name="footstool" art="gold-bars" size={[120, 60]} at={at(places.throne[0], places.throne[1] + 12)} />
  </Node>
);

const ByNight = () => (
  <SceneCover name="bg2" frame="image/night" active={false}>
    <Picture name="thing_10" art="poster" at={at(...places.poster)} />
    <Picture name="thing_8" art="money-tree" at={at(...places.tree)} anchor={[0.5, 0]} />
    <Picture name="thing_4" art="painting" at={at(places.throne[0], places.throne[1] + 16)} />
  </SceneCover>
);

/** Over the helicopter it takes fewer taps. */
const Rail = () => (
  <>
    <Node name="rail_1" at={at(242, 78)} size={[394, 110]} />
    <Node name="rail_2" at={at(522, 58)} size={[166, 70]} />
    <Node name="rail_3" at={at(655, 78)} size={[100, 110]} />
  </>
);

const Sun = () => (
  <Node name="changBgRect" at={at(...places.day)} size={[150, 150]}>
    <Animation clips={clips.rail} />
    <Node name="ball">
      <Prop name="moon" art="full-moon-face" size={112} scale={0} />
      <Prop name="sun" art="sun-with-face" size={126} />
    </Node>
    <Answer size={[140, 140]} to={at(places.day[0] + 250, places.day[1] - 44)} />
  </Node>
);

const Robe = () => (
  <>
    <Shadow name="robeShadow" width={190} at={at(...places.robe)} />
    <Picture name="stand" art="stand" at={at(...places.robe)} anchor={[0.5, 0]} />
    <Node name="thing_5" at={at(places.robe[0], places.robe[1] - 196)}>
      <Moving name="longPao1" clips={clips.unrolled} active={false}>
        <Picture name="robe" art="robe" anchor={[0.5, 1]} />
      </Moving>
    </Node>
  </>
);

const People = () => (
  <>
    <Node name="sk_man" at={at(...places.gardener)} size={[90, 236]} anchor={[0.5, 0]}>
      <Skeleton data="man" animation="daiji" />
    </Node>
    <Prop
      name="throne"
      art="throne"
      size={[186, 286]}
      at={at(places.throne[0], places.throne[1] - 4)}
      anchor={[0.5, 0]}
    />
    <Node name="sk_boss" at={at(...places.throne)} size={[110, 290]} anchor={[0.5, 0]}>
      <Skeleton data="boss" animation="daiji" />
      <Node name="belt" at={[0, 70]}>
        <Picture name="thing_7" art="belt" at={[0, 30]} />
      </Node>
    </Node>
    <Node name="sk_aunt" at={at(...places.lady)} size={[90, 270]} anchor={[0.5, 0]}>
      <Skeleton data="aunt" animation="daiji" />
    </Node>
    <Shadow name="bagShadow" width={100} at={at(...places.bag)} />
    <Picture name="thing_6" art="bag" at={at(...places.bag)} anchor={[0.5, 0]} />
  </>
);

const rockeryPlace = at(places.rockery[0], places.rockery[1] - 54);

/** What shows off, and is no find. */
const Glitter = () => (
  <>
    <Node name="diamond" at={at(98, 186)} size={[104, 96]} />
    <Node name="lion_1" at={at(212, 558)} size={[84, 96]} />
    <Node name="lion_2" at={at(428, 558)} size={[84, 96]} />
    <Node name="door" at={at(320, 446)} size={[116, 208]} />
  </>
);

const InDisguise = ({ truly = false }: { truly?: boolean }) => (
  <>
    <Disguised
      id={12}
      at={at(...places.medallion)}
      plain={<Sprite frame="image/medallion" />}
      odd={<Sprite frame="image/condemned" />}
      truly={truly}
    />
    <Disguised
      id={11}
      at={rockeryPlace}
      size={[154, 111]}
      plain={<Sprite frame="image/rockery" />}
      odd={<Sprite frame="image/mine" />}
      truly={truly}
    />
  </>
);

interface FallingProps {
  name: string;
  art: PropName;
  size: [number, number];
  amount: number;
}

const Falling = ({ name, art, ...more }: FallingProps) => (
  <Node name={name} size={[760, 60]}>
    <Particles
      {...more}
      frame={`prop:${art}`}
      seconds={2}
      speed={[260, 460]}
      direction={[262, 278]}
      gravity={-260}
      life={[2, 2.6]}
      endScale={1}
    />
  </Node>
);

const RedRain = () => (
  <Node name="redRain" at={at(375, -60)} active={false}>
    <Falling name="packetsInTheAir" art="red-envelope" size={[54, 92]} amount={120} />
    <Falling name="coinsInTheAir" art="coin" size={[24, 42]} amount={70} />
  </Node>
);

const Packets = () => (
  <Node name="packets" active={false}>
    {(
      [
        [60, 800, 20],
        [186, 826, -34],
        [340, 884, 62],
        [424, 700, -12],
        [690, 776, 30],
        [470, 600, 80],
        [250, 640, -70],
      ] as const
    ).map(([x, y, angle], i) => (
      <Prop name={`packet_${i}`} art="red-envelope" size={50} at={at(x, y)} angle={angle} />
    ))}
  </Node>
);

/** From behind the house. */
const Oil = () => (
  <Moving name="oil" clips={clips.gush} active={false}>
    <Picture name="jet" art="jet" size={[190, 656]} at={at(622, 560)} anchor={[0.5, 0]} />
    <Node name="drops" at={at(622, 0)} size={[60, 20]}>
      <Particles
        colors={['#2b2118']}
        size={[14, 34]}
        amount={26}
        seconds={1}
        endless
        speed={[120, 420]}
        direction={[20, 160]}
        gravity={-700}
        life={[1.2, 1.8]}
        endScale={1}
      />
    </Node>
  </Moving>
);

const GlassInHand = () => (
  <Node name="magnifyingGlass" active={false}>
    <Glass over="node_fault_bg" at={[0, 60]} active>
      <InDisguise truly />
    </Glass>
    <BackButton name="backBtn" at={[-310, -390]} />
  </Node>
);

export default (
  <Node name="level_fault_fdly" size={[750, 1334]}>
    <Level />
    <ScenePicture frame="image/day" glass={<GlassInHand />}>
      <ByDay />
      <ByNight />
      <Rail />
      <Oil />
      <Picture name="thing_1" art="sign" at={at(...places.sign)} />
      <Prop name="thing_2" art="helicopter" size={136} at={at(...places.helicopter)} />
      <InDisguise />
      <Robe />
      <Glitter />
      <People />
      <Picture name="thing_9" art="gun" at={at(...places.gun)} anchor={[0.5, 0]} />
      <Packets />
      <Spots>
        <Spot id={1} at={at(320, 214)} size={[224, 84]} />
        <Spot id={2} at={at(522, 158)} size={[164, 130]} />
        <Spot id={3} at={at(130, 650)} size={[120, 130]} />
        <Spot id={4} at={at(332, 802)} size={[196, 108]} />
        <Spot id={5} at={at(650, 612)} size={[170, 190]} />
        <Spot id={6} at={at(452, 762)} size={[108, 146]} />
        <Spot id={7} at={at(332, 686)} size={[136, 92]} />
        <Spot id={8} at={at(92, 510)} size={[190, 190]} />
        <Spot id={9} at={at(104, 846)} size={[156, 120]} />
        <Spot id={10} at={at(504, 350)} size={[120, 134]} />
        <Spot id={11} at={at(562, 862)} size={[164, 110]} />
        <Spot id={12} at={at(138, 350)} size={[116, 116]} />
      </Spots>
      <LyingGlass name="fdjCllickRect" at={at(places.glass[0], places.glass[1] - 24)} />
      <Sun />
      <Node name="longPaoRect" at={at(places.robe[0], places.robe[1] - 176)} size={[160, 120]}>
        <Picture name="folded" art="folded" />
      </Node>
      <RedRain />
      <Moving name="title" clips={clips.title} active={false} at={at(375, 330)}>
        <Title name="cheer" text="富得流油!" letters={116} colour="#ffe98a" edge="#7a2418" />
      </Moving>
      <Node name="talkNode">
        <TalkBubble name="boss" at={at(380, 540)} size={[330, 120]} />
        <TalkBubble name="aunt" at={at(500, 524)} tail="right" size={[330, 120]} />
        <TalkBubble name="man" at={at(230, 510)} size={[330, 120]} />
        <TalkBubble name="hawker" at={at(640, 370)} tail="right" size={[330, 120]} />
      </Node>
    </ScenePicture>
    <ClueList clues={[things]} />
  </Node>
);

const byNight = [4, 8, 10];

/** Everything as it is found, by day and by night. */
export const answers = [false, true].map(night => (scene: Node) => {
  scene.walk(node => {
    if (node.name === 'plain') node.active = false;
    if (node.name === 'odd' || node.name === 'longPao1') node.active = true;
  });
  scene.find('longPaoRect')!.active = false;
  scene.find('fdjCllickRect')!.active = !night;
  scene.find('changBgRect')!.active = !night;
  scene.find('bg1')!.active = !night;
  scene.find('bg2')!.active = night;
  for (const spot of scene.find('clickParentRoot')!.children) {
    spot.active = byNight.includes(Number(spot.name)) === night;
  }
});
