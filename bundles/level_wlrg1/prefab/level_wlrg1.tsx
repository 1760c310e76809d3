import { ListenButton, WordBoard } from '#bundles/levelCom/parts';
import { Node } from '#engine';
import { inScene, Moving, Picture, ScenePicture, swing, TopLayer } from '#game/parts';
import { jw_Level1 as Level } from '#levelCom';

const at = inScene();

export default (
  <Node name="level_wlrg1" size={[750, 1334]}>
    <Level grid={9} />
    <ScenePicture frame="image/river">
      <Moving name="boat" clips={{ rock: swing('angle', -3, 3, 3.4) }} plays="rock" at={at(190, 900)}>
        <Picture name="poet" art="boat" at={[0, 70]} />
      </Moving>
      <WordBoard grid={9} at={at(375, 366)} />
    </ScenePicture>
    <ListenButton />
    <TopLayer />
  </Node>
);
