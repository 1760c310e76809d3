import { Prop } from '#art/parts';
import { FillTray, filled, Outline } from '#bundles/levelCom/parts';
import { type AnimationClip, Node } from '#engine';
import { inScene, keys, Moving, Picture, ScenePicture, TopLayer } from '#game/parts';
import { fruit, order } from '../fruit.ts';
import { FruitBasket as Level } from './level_sgl.ts';

const at = inScene();

/** Ready to be given away. */
const finale: AnimationClip = {
  seconds: 0.7,
  tracks: {
    ribbon: { active: [[0, true]], scale: keys([0, 0], [0.5, 1.25, 'backOut'], [0.7, 1]) },
  },
};

export default (
  <Node name="level_sgl" size={[750, 1334]}>
    <Level />
    <ScenePicture frame="image/garden">
      <Picture name="handle" art="handle" at={at(375, 360)} />
      <Picture name="paper" art="paper" at={at(375, 370)} size={[640, 520]} />
      <Node name="bgNode">
        {[...fruit].reverse().map(({ name, frame, place }) => (
          <Outline name={name} frame={frame} at={at(...place)} size={126} />
        ))}
      </Node>
      <Picture name="basket" art="basket" at={at(375, 738)} />
      <Moving name="finale" clips={{ finale }} at={at(375, 690)}>
        <Prop name="ribbon" art="ribbon" size={190} active={false} />
      </Moving>
    </ScenePicture>
    <FillTray pieces={order} />
    <Node name="drag_layer" />
    <TopLayer />
  </Node>
);

export const answers = [filled];
