import { Shadow } from '#art/parts';
import { ListenButton, WordBoard } from '#bundles/levelCom/parts';
import { Node, Skeleton } from '#engine';
import { inScene, ScenePicture, TopLayer } from '#game/parts';
import { jw_Level1 as Level } from '#levelCom';

const at = inScene();

export default (
  <Node name="level_wlrg" size={[750, 1334]}>
    <Level grid={8} />
    <ScenePicture frame="image/room">
      <Shadow name="shadow" width={110} at={at(110, 900)} />
      <Node name="sk_grandma" at={at(110, 902)} size={[90, 214]} anchor={[0.5, 0]}>
        <Skeleton data="grandma" animation="daiji" />
      </Node>
      <WordBoard grid={8} at={at(375, 368)} />
      <ListenButton at={at(375, 846)} />
    </ScenePicture>
    <TopLayer />
  </Node>
);
