import { WordBoard, WordsFound } from '#bundles/levelCom/parts';
import { Node, Skeleton } from '#engine';
import { inScene, Moving, Picture, ScenePicture, swing, TopLayer } from '#game/parts';
import { jw_Level1 as Level } from '#levelCom';

const at = inScene();

export default (
  <Node name="level_wlrg1" size={[750, 1334]}>
    <Level grid={9} />
    <ScenePicture frame="image/river">
      <Moving name="boat" clips={{ rock: swing('angle', -3, 3, 3.4) }} plays="rock" at={at(190, 914)}>
        <Node name="reader" at={[-10, 12]} size={[90, 190]} anchor={[0.5, 0]}>
          <Skeleton data="poet" animation="daiji" />
        </Node>
        <Picture name="hull" art="boat" at={[0, 26]} />
      </Moving>
      <WordBoard grid={9} at={at(375, 358)} />
    </ScenePicture>
    <WordsFound canListen />
    <TopLayer />
  </Node>
);
