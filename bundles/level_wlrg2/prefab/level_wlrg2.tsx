import { Prop } from '#art/parts';
import { WordBoard, WordsFound } from '#bundles/levelCom/parts';
import { type AnimationClip, Node } from '#engine';
import { inScene, keys, Moving, ScenePicture, TopLayer } from '#game/parts';
import { jw_Level1 as Level } from '#levelCom';
import { animals } from '../animals.ts';

const at = inScene();

/** Comes from behind the board and hops to its place. */
const found: AnimationClip = {
  seconds: 0.9,
  tracks: {
    animal: {
      active: [[0, true]],
      y: keys([0, 150], [0.35, 40, 'quadIn'], [0.5, 70, 'quadOut'], [0.65, 40, 'quadIn'], [0.77, 52], [0.9, 40]),
      scale: keys([0, 0.4], [0.35, 1, 'quadOut']),
    },
  },
};

export default (
  <Node name="level_wlrg2" size={[750, 1334]}>
    <Level grid={19} />
    <ScenePicture frame="image/meadow">
      {animals.map((art, index) => (
        <Moving name={`thing_${index + 1}`} clips={{ found }} at={at(60 + (index % 8) * 90, index < 8 ? 836 : 920)}>
          <Prop name="animal" art={art} size={80} active={false} />
        </Moving>
      ))}
      <WordBoard grid={19} at={at(375, 358)} />
    </ScenePicture>
    <WordsFound />
    <TopLayer />
  </Node>
);
