import { Node, Skeleton } from '#engine';
import { inScene, jw_Level1 as Level, Moving, Picture, ScenePicture, swing, WordBoard, WordsFound } from '#kit';

const at = inScene();

export default (
  <Node name="level_wlrg1" size={[750, 1334]}>
    <Level grid={9} />
    <ScenePicture frame="image/river">
      <Moving name="boat" clips={{ rock: swing('angle', -3, 3, 3.4) }} plays="rock" at={at(250, 916)}>
        <Node name="reader" at={[-14, -36]} size={[110, 206]} anchor={[0.5, 0]}>
          <Skeleton data="poet" animation="daiji" />
        </Node>
        <Picture name="hull" art="boat" at={[0, 20]} size={[450, 149]} />
      </Moving>
      <WordBoard grid={9} />
    </ScenePicture>
    <WordsFound canListen />
  </Node>
);

/** Told in words, one after the other. */
export const answers = [];
