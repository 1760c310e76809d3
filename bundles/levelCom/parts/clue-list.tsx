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
  /** The first find that scrolls the list. */
  scrollsFrom?: number;
}

/** For the turns `search` and `findAll`: the list under the scene, which comes with them. */
export const ClueList = ({ clues, known = false, large, scrollsFrom }: ClueListProps) => {
  const ids = clues.flatMap(search => Object.keys(search).map(Number));
  const pictures = ids.map(id => `icon/${id}`);
  const slots = Math.max(...clues.map(search => Object.keys(search).length));
  return (
    <UnderScene>
      <Node name="clueList" active={false}>
        <List
          clues={clues}
          pictures={pictures}
          largePictures={large ? ids.map(id => `${large}/${id}`) : []}
          isKnown={known}
          scrollsFrom={scrollsFrom}
          scrollView="clueList/scrollView"
          findGridNode="clueList/scrollView/findGridNode"
          foundCount="clueList/foundCount"
        />
        <CountedStrip slots={slots} known={known ? pictures : []} />
      </Node>
    </UnderScene>
  );
};
