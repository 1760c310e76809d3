import { type AnimationClip, Node, Skeleton } from '#engine';
import { comesOut, FallingBoard, inScene, Moving, Picture, ScenePicture, TalkBubble, UnderScene } from '#kit';
import { board } from '../noise.ts';
import { LoudHouse } from './level_lstc.ts';

const at = inScene();

/** Whoever shouts loudest in the end, by the numbers of their sentences. */
const windows = [1, 7, 6, 3, 8, 2];

const awake: AnimationClip = { seconds: 0.4, tracks: { people: { active: [[0, true]], ...comesOut(0) } } };

export default (
  <Node name="level_lstc" size={[750, 1334]}>
    <LoudHouse />
    <ScenePicture frame="image/night">
      <Node name="sk_sleeper" at={at(220, 1000)} size={[130, 290]} anchor={[0.5, 0]}>
        <Skeleton data="sleeper" animation="daiji" />
      </Node>
      <Picture name="quilt" art="quilt" at={at(220, 974)} />
      <FallingBoard at={at(375, 366)} />
      <Moving name="awake" clips={{ awake }} at={at(375, 340)}>
        <Node name="people" active={false}>
          {windows.map((neighbour, index) => (
            <Picture name="window" art={`awake/${neighbour}`} at={[((index % 3) - 1) * 212, index < 3 ? 111 : -111]} />
          ))}
        </Node>
      </Moving>
      <Node name="talkNode">
        <TalkBubble name="sleeper" at={at(330, 800)} size={[376, 120]} letters={29} />
        <TalkBubble name="neighbours" at={at(420, 556)} size={[376, 130]} letters={29} />
      </Node>
    </ScenePicture>
    <UnderScene>
      {board.sentence.split(',').map((_, index) => (
        <Node name={`flat_${index + 1}`} at={[(index - 3.5) * 90, -92]} size={[84, 84]}>
          <Picture name="loud" art={`loud/${index + 1}`} />
          <Picture name="quiet" art={`quiet/${index + 1}`} active={false} />
        </Node>
      ))}
    </UnderScene>
  </Node>
);

/** Told in words, one after the other. */
export const answers = [];
