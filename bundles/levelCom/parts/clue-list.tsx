import { Node } from '#engine';
import { CountedStrip, UnderScene } from '#game/parts';
import { type Clues, CluesFound as List } from '../script/index.ts';

interface ClueListProps {
  /** Of all searches, one after the other. Each clue has the picture "icon/NUMBER". */
  clues: readonly Clues[];
}

/** For the turn `search`: the list under the scene, which comes and goes with it. */
export const ClueList = ({ clues }: ClueListProps) => {
  const ids = clues.flatMap(search => Object.keys(search).map(Number));
  const slots = Math.max(...clues.map(search => Object.keys(search).length));
  return (
    <UnderScene>
      <Node name="clueList" active={false}>
        <List
          ids={ids}
          pictures={ids.map(id => `icon/${id}`)}
          scrollView="clueList/scrollView"
          findGridNode="clueList/scrollView/findGridNode"
          foundCount="clueList/foundCount"
        />
        <CountedStrip slots={slots} />
      </Node>
    </UnderScene>
  );
};
