import { type AnimationClip, Node, Skeleton, Sprite } from '#engine';
import { FillTray, inScene, keys, Moving, Picture, Prop, ScenePicture, Shadow, swing, TalkBubble } from '#kit';
import { fruit, order } from '../fruit.ts';
import { FruitBasket as Level } from './level_sgl.ts';

const at = inScene();

const SIDE = 126;
/** Narrower, so that each can be told from its neighbours. */
const SHADOW = 104;

/** Its shadow on the paper until it lies there itself, and then it is never quite still. */
const Place = ({ name, place, index }: (typeof fruit)[number] & { index: number }) => (
  <Node name={name} at={at(...place)} size={[SIDE, SIDE]}>
    <Node name="size" size={[SIDE * 0.6, SIDE * 0.6]} />
    <Node name="shadow" size={[SHADOW, SHADOW]}>
      <Sprite frame={`shadow/${name}`} />
    </Node>
    <Node name="figure" active={false}>
      <Moving name="sways" clips={{ sway: swing('angle', -4, 4, 1.6 + (index % 5) * 0.23) }} plays="sway">
        <Picture name="fruit" art={name} size={[SIDE, SIDE]} />
      </Moving>
    </Node>
  </Node>
);

const steps = Array.from({ length: 13 }, (_, step) => step);

const clips: Record<string, AnimationClip> = {
  tie: {
    seconds: 0.6,
    tracks: { ribbon: { active: [[0, true]], scale: keys([0, 0], [0.45, 1.25, 'backOut'], [0.6, 1]) } },
  },
  leave: {
    seconds: 3.4,
    tracks: {
      ants: { active: [[0, true]] },
      '': {
        x: keys([0, 0], [0.6, 0], [3.4, 860, 'quadIn']),
        y: steps.map(step => [step * 0.26, step % 2 ? 16 : 6]),
        angle: steps.map(step => [step * 0.26, step % 2 ? 1.2 : -1.2]),
      },
    },
  },
};

const Hamper = () => (
  <Moving name="hamper" clips={clips}>
    <Node name="ants" active={false}>
      {[120, 220, 320, 430, 530, 630].map(x => (
        <Picture name="ant" art="ant" at={at(x, 888)} />
      ))}
    </Node>
    <Picture name="handle" art="handle" at={at(375, 360)} />
    <Picture name="paper" art="paper" at={at(375, 370)} size={[640, 520]} />
    <Node name="bgNode">
      {[...fruit.entries()].reverse().map(([index, one]) => (
        <Place {...one} index={index} />
      ))}
    </Node>
    <Picture name="basket" art="basket" at={at(375, 738)} />
    <Prop name="ribbon" art="ribbon" size={190} at={at(375, 690)} active={false} />
  </Moving>
);

export default (
  <Node name="level_sgl" size={[750, 1334]}>
    <Level />
    <ScenePicture frame="image/garden">
      <Hamper />
      <Shadow name="shadow" width={130} at={at(104, 914)} />
      <Node name="sk_child" at={at(104, 916)} size={[110, 300]} anchor={[0.5, 0]}>
        <Skeleton data="girl" animation="daiji" />
      </Node>
      <Node name="talkNode">
        <TalkBubble name="child" at={at(196, 720)} />
        <TalkBubble name="fruit" />
      </Node>
    </ScenePicture>
    <FillTray pieces={order} />
  </Node>
);

export const answers = [
  (scene: Node) => {
    for (const place of scene.find('bgNode')!.children) place.child('figure')!.active = true;
  },
];
