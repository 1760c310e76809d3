import { Animation, Label, Mask, Node, ProgressBar, Sprite, Widget } from '#engine';
import {
  CloseButton,
  Moving,
  Panel,
  type PartProps,
  Picture,
  Prop,
  type Size,
  swing,
  Text,
  TextButton,
  TextLabel,
  Title,
} from '#kit';
import { dogClips } from '../clips.ts';
import {
  belt,
  buried,
  burrows,
  deepSoil,
  goal,
  milestone,
  pieces,
  rising,
  sights,
  spikes,
  statue,
  tooth,
} from '../course.ts';
import { fight_day_dog as Dog } from './dog.ts';
import { level_fight_day_dog as Level } from './level_fight_day_dog.ts';
import { PLATE_Y, fight_day_ci as Spike } from './spike.ts';
import { fight_day_dxg as Statue } from './statue.ts';

/** Height of the grass above the lower third of the screen. */
const GROUND = -230;
const LAYER = 1500;

/** The bone lies so far before a dog that has arrived: touching it is enough. */
const MUZZLE = 215;

/** Over the hills. */
const clouds = [
  [-210, 690, 1.3],
  [40, 540, 0.8],
  [300, 610, 1.1],
  [-320, 440, 0.7],
  [-700, 600, 1.3],
  [720, 480, 1],
] as const;

interface LayerProps {
  name: string;
  art: string;
  y: number;
}

/** Wide windows see more than one of them. */
const Layer = ({ name, art, y }: LayerProps) => (
  <Node name={name}>
    {[-1, 0, 1, 2].map(index => (
      <Picture name={`${index}`} art={art} at={[index * LAYER, y]} anchor={[0.5, 0]} />
    ))}
  </Node>
);

const Clouds = () => (
  <Node name="clouds">
    {clouds.map(([x, y, scale]) => (
      <Picture name="cloud" art="cloud" at={[x, y]} scale={scale} />
    ))}
  </Node>
);

const heights = { herb: 90, tulip: 80, mushroom: 66, 'deciduous-tree': 230 } as const;

const Ground = ({ at }: { at: number }) => (
  <Node name="ground" at={[at + pieces.length / 2, 12]} anchor={[0.5, 1]} size={[pieces.length + 2, 420]}>
    <Sprite frame="image/ground" type="tiled" />
  </Node>
);

const Piece = ({ index }: { index: number }) => {
  const start = pieces.start + index * pieces.length;
  const isHere = (place: number) => place >= start && place < start + pieces.length;
  return (
    <Node name={`wall_${index}`} at={[start, 0]}>
      <Ground at={0} />
      {sights
        .filter(([, place]) => isHere(place))
        .map(([art, place]) => (
          <Prop name={art} art={art} size={heights[art]} at={[place - start, 4]} anchor={[0.5, 0]} />
        ))}
      {spikes
        .filter(([place]) => isHere(place))
        .map(([place, teeth]) => (
          <Node name="ci" at={[place - start, -4]} anchor={[0.5, 0]} size={[teeth * tooth, 58]}>
            <Sprite frame="image/spikes" type="tiled" />
          </Node>
        ))}
      {isHere(belt.place) && (
        <Node name="csd" at={[belt.place - start, 12]} anchor={[0.5, 1]} size={[belt.width, 40]}>
          <Sprite frame="image/belt" type="tiled" />
        </Node>
      )}
    </Node>
  );
};

const Rising = ({ x }: { x: number }) => (
  <Node name="place" at={[x, 0]}>
    <Node name="ci" anchor={[0.5, 0]} size={[96, 300]}>
      <Mask />
      <Spike />
      <Picture name="points" art="rising" anchor={[0.5, 1]} at={[0, 0]} />
    </Node>
    <Picture name="plate" art="plate" anchor={[0.5, 1]} at={[0, PLATE_Y]} />
  </Node>
);

interface PartOfDogProps extends PartProps {
  name: string;
  art: string;
  size?: Size;
}

const Part = ({ art, ...node }: PartOfDogProps) => <Picture {...node} art={`dog/${art}`} />;

const TheDog = () => (
  <Node name="node_dog" size={[96, 116]} anchor={[0.5, 0]}>
    <Dog />
    <Node name="yan" size={[170, 60]} at={[0, 18]}>
      <Sprite frame="glow:white" />
    </Node>
    <Node name="div_dog">
      <Animation clips={dogClips} />
      <Part name="tail" art="tail" at={[-56, 66]} anchor={[0.9, 0.2]} />
      <Part name="legBack2" art="leg" at={[-34, 44]} anchor={[0.5, 0.95]} />
      <Part name="legFront2" art="leg" at={[40, 44]} anchor={[0.5, 0.95]} />
      <Part name="body" art="body" at={[0, 62]} />
      <Part name="legBack" art="leg" at={[-46, 46]} anchor={[0.5, 0.95]} />
      <Part name="legFront" art="leg" at={[28, 46]} anchor={[0.5, 0.95]} />
      <Part name="collar" art="collar" at={[40, 76]} />
      <Node name="head" at={[52, 92]}>
        <Part name="face" art="head" at={[8, 12]} />
        <Part name="ear" art="ear" at={[-18, 38]} anchor={[0.3, 0.95]} />
        <Prop name="prize" art="meat-on-bone" size={84} at={[62, -20]} active={false} />
      </Node>
    </Node>
  </Node>
);

const World = () => (
  <Node name="world" at={[0, GROUND]}>
    <Node name="node_camera">
      <Node
        name="earth"
        color={deepSoil}
        at={[pieces.length * 5, -380]}
        anchor={[0.5, 1]}
        size={[pieces.length * 14, 900]}
      >
        <Sprite frame="plain:white" type="sliced" />
      </Node>
      <Ground at={pieces.start - pieces.length} />
      <Ground at={pieces.start + pieces.count * pieces.length} />
      <Node name="node_wallRoot">
        {Array.from({ length: pieces.count }, (_, index) => (
          <Piece index={index} />
        ))}
      </Node>
      {burrows.map(x => (
        <Picture name="burrow" art="burrow" at={[x, -310]} />
      ))}
      {buried.map(({ art, x, depth, size }) => (
        <Prop name="buried" art={art} size={size} at={[x, -depth]} opacity={150} />
      ))}
      <Node name="node_ci_Root">
        {rising.map(x => (
          <Rising x={x} />
        ))}
      </Node>
      <Node name="node_diaoxiang" at={[statue, 0]} size={[150, 210]} anchor={[0.5, 0]}>
        <Statue />
        <Sprite frame="image/statue" />
        <Node name="bubble" at={[10, 236]} size={[400, 140]} anchor={[0.3, 0]} active={false}>
          <Sprite frame="bubble:left:300x130" type="sliced" />
          <Node name="lab_dx_msg" at={[80, 84]} size={[350, 84]}>
            <Label text="" size={30} color="#5b3a29" overflow="shrink" />
            <TextLabel text="lab_dx_msg" />
          </Node>
        </Node>
      </Node>
      <Node name="node_n_gt" at={[milestone, 0]} size={[200, 200]} anchor={[0.5, 0]}>
        <Moving name="float" clips={{ sway: swing('angle', -8, 8, 1.6) }} plays="sway" at={[0, 130]}>
          <Prop name="treat" art="bone" size={96} />
        </Moving>
      </Node>
      <Node name="node_end_gt" at={[goal, 0]} size={[220, 240]} anchor={[0.5, 0]}>
        <Node name="shine" at={[MUZZLE, 120]} size={[420, 420]}>
          <Sprite frame="glow:gold" />
        </Node>
        <Moving name="float" clips={{ sway: swing('scale', 0.95, 1.08, 1.2) }} plays="sway" at={[MUZZLE, 120]}>
          <Prop name="bone" art="meat-on-bone" size={190} />
        </Moving>
      </Node>
      <Picture name="node_yz" art="shadow" at={[0, 4]} />
      <Node name="landing" at={[0, 4]} size={[96, 96]} active={false}>
        {/* As much ground as the dog needs. */}
        <Node name="ground" size={[96, 12]}>
          <Sprite frame="plain:white" type="sliced" />
        </Node>
        <Prop name="paw" art="paw-prints" size={70} at={[0, 40]} />
      </Node>
      <TheDog />
      <Picture name="node_zhayan" art="burst" />
    </Node>
  </Node>
);

const Progress = () => (
  <Node name="progress" at={[30, 590]} size={[500, 70]}>
    <Widget centerX={36} top={32} safeArea />
    <Node name="track" size={[500, 34]}>
      <Sprite frame="progress-track:brown:500x34" type="sliced" />
    </Node>
    <Node name="progressBar" size={[490, 24]}>
      <ProgressBar bar="img_progress" />
      <Node name="img_progress" size={[490, 24]}>
        <Sprite frame="progress-fill:gold:490x24" type="filledAcross" />
      </Node>
    </Node>
    <Prop name="bone" art="meat-on-bone" size={64} at={[262, 4]} />
    <Node name="node_dog_tou" at={[-245, 10]}>
      <Part name="face" art="head" size={[62, 60]} />
    </Node>
  </Node>
);

const Milestone = () => (
  <Panel name="node_new_reword" size={[560, 360]} at={[0, 290]} active={false}>
    <Prop name="treat" art="bone" size={130} at={[0, 70]} />
    <Text name="words" text="已经走了一半的路！" letters={40} at={[0, -40]} />
    <Text name="more" text="大骨头就在前面，汪！" letters={32} at={[0, -104]} />
    <CloseButton name="btn_close_new_reword" size={76} at={[262, 160]} />
  </Panel>
);

export default (
  <Node name="level_fight_day_dog" size={[750, 1334]}>
    <Widget left={0} right={0} top={0} bottom={0} />
    <Level />
    <Node name="sky" size={[750, 1334]}>
      <Sprite frame="image/sky" />
      <Widget left={0} right={0} top={0} bottom={0} />
    </Node>
    <Node name="evening" size={[750, 1334]} opacity={0}>
      <Sprite frame="image/evening" />
      <Widget left={0} right={0} top={0} bottom={0} />
    </Node>
    <Picture name="sun" art="sun" at={[190, 430]} />
    <Node name="layers" at={[0, GROUND]}>
      <Clouds />
      <Layer name="node_shu3" art="far" y={84} />
      <Layer name="node_shu2" art="middle" y={16} />
      <Layer name="node_shu1" art="near" y={-14} />
    </Node>
    <Node name="dusk" color="#ff7a3c" size={[750, 1334]} opacity={0}>
      <Sprite frame="plain:white" type="sliced" />
      <Widget left={0} right={0} top={0} bottom={0} />
    </Node>
    <World />
    <Node name="node_click_bg" size={[750, 1334]}>
      <Widget left={0} right={0} top={0} bottom={0} />
    </Node>
    <Title name="how" text="按住看爪印，松手跳过去" letters={52} at={[0, -370]} />
    <Progress />
    <Milestone />
    <TextButton
      name="btn_jump"
      text="回到最远处"
      icon="clapper-board"
      colour="gold"
      size={[330, 100]}
      at={[180, -560]}
      active={false}
    >
      <Widget right={24} bottom={40} safeArea />
    </TextButton>
  </Node>
);
