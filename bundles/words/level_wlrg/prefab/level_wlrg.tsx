import { Node, Skeleton } from '#engine';
import { inScene, jw_Level1 as Level, ScenePicture, WordBoard, WordsFound } from '#kit';

const at = inScene();

export default (
  <Node name="level_wlrg" size={[750, 1334]}>
    <Level grid={8} />
    <ScenePicture frame="image/room">
      <Node name="reader" at={at(180, 1042)} size={[130, 300]} anchor={[0.5, 0]}>
        <Skeleton data="grandma" animation="daiji" />
      </Node>
      <WordBoard grid={8} />
    </ScenePicture>
    <WordsFound canListen />
  </Node>
);

/** Told in words, one after the other. */
export const answers = [];
