import { type AnimationClip, Node } from '#engine';
import { inScene, keys, jw_Level1 as Level, Moving, Prop, ScenePicture, WordBoard, WordsFound } from '#kit';
import { animals, isShod } from '../animals.ts';

const at = inScene();

/** Comes from behind the board and hops to its place. */
const found: AnimationClip = {
  seconds: 0.9,
  tracks: {
    animal: {
      active: [[0, true]],
      y: keys([0, 110], [0.35, 0, 'quadIn'], [0.5, 30, 'quadOut'], [0.65, 0, 'quadIn'], [0.77, 12], [0.9, 0]),
      scale: keys([0, 0.4], [0.35, 1, 'quadOut']),
    },
  },
};

/** Everybody dances, each a little after the neighbour. */
const finale: AnimationClip = {
  seconds: 0.6,
  loop: true,
  tracks: Object.fromEntries(
    animals.map((_, index) => [
      `thing_${index + 1}`,
      {
        angle: keys(
          [0, 0],
          [0.15, index % 2 ? 14 : -14, 'sineInOut'],
          [0.45, index % 2 ? -14 : 14, 'sineInOut'],
          [0.6, 0],
        ),
        scaleY: keys(
          [0, 1],
          [0.15, 1.16, 'sineOut'],
          [0.3, 0.92, 'sineIn'],
          [0.45, 1.16, 'sineOut'],
          [0.6, 1, 'sineIn'],
        ),
      },
    ]),
  ),
};

/** Not quite in rows. */
const placeOf = (index: number) => {
  const column = index % 8;
  return at(58 + column * 90.5, (index < 8 ? 786 : 864) + (column % 2 ? 4 : -4));
};

export default (
  <Node name="level_wlrg2" size={[750, 1334]}>
    <Level grid={19} />
    <ScenePicture frame="image/meadow">
      <Moving name="finale" clips={{ finale }}>
        {animals.map((art, index) => (
          <Moving name={`thing_${index + 1}`} clips={{ found }} at={placeOf(index)} size={[88, 88]}>
            <Prop name="animal" art={art} size={82} active={false}>
              {isShod(index) && <Prop name="shoe" art="running-shoe" size={34} at={[-17, -36]} />}
              {isShod(index) && <Prop name="shoe2" art="running-shoe" size={34} at={[15, -36]} />}
            </Prop>
          </Moving>
        ))}
      </Moving>
      <WordBoard grid={19} />
    </ScenePicture>
    <WordsFound />
  </Node>
);

/** Told in words, one after the other. */
export const answers = [];
