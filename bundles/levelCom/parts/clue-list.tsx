import { Node } from '#engine';
import { CountedStrip, UnderScene } from '#game/parts';
import { type Clues, CluesFound as List } from '../script/index.ts';

interface ClueListProps {
  /** Of all searches, one after the other. Each clue has the picture "icon/NUMBER". */
  clues: readonly Clues[];
  /** The list shows in grey, from the start, what is to be found. */
  known?: boolean;
  /** Folder of the pictures "1", "2" … that show large, on the `<FoundPopUp>`, before the find goes into the list. */
  large?: string;
}

/** For the turn `search`: the list under the scene, which comes and goes with it. */
export const ClueList = ({ clues, known = false, large }: ClueListProps) => {
  const ids = clues.flatMap(search => Object.keys(search).map(Number));
  const pictures = ids.map(id => `icon/${id}`);
  const slots = Math.max(...clues.map(search => Object.keys(search).length));
  return (
    <UnderScene>
      <Node name="clueList" active={false}>
        <List
          ids={ids}
          pictures={pictures}
          largePictures={large ? ids.map(id => `${large}/${id}`) : []}
          isKnown={known}
          scrollView="clueList/scrollView"
          findGridNode="clueList/scrollView/findGridNode"
          foundCount="clueList/foundCount"
        />
        <CountedStrip slots={slots} known={known ? pictures : []} />
      </Node>
    </UnderScene>
  );
};
