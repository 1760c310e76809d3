import { Panel, Text } from '#art/parts';
import type { PartProps } from '#art/parts/part';
import { Animation, Layout, Node, Sprite } from '#engine';
import { inScene, UnderScene } from '#game/parts';
import { sizeOf, jw_WorldTag1 as WordCell, wenvoCfg } from '../script/index.ts';

/** One for each text of the grid: the level writes them. */
const Cell = ({ name }: { name: string }) => (
  <Node name={name} size={[80, 80]}>
    <WordCell />
    <Node name="kuang" size={[80, 80]} active={false}>
      <Sprite frame="tile:white" type="sliced" />
    </Node>
    <Node name="mj" size={[72, 72]}>
      <Sprite frame="tile:white" type="sliced" />
    </Node>
    <Text name="desc" text="" letters={50} />
  </Node>
);

interface WordBoardProps extends PartProps {
  /** Its number in `wenvoCfg`. */
  grid: number;
}

/** What the grid is fitted into. */
const space = { width: 690, height: 690 };
const EDGE = 26;

const at = inScene();

/** The cells of a word level on their board. It stands where small phones show all of it. */
export const WordBoard = ({ grid, children, ...node }: WordBoardProps) => {
  const [rows, columns] = sizeOf(wenvoCfg.hxlcCfg[grid]!);
  const [width, height] = [columns * 86, rows * 86];
  const scale = Math.min(space.width / width, space.height / height);
  return (
    <Panel {...node} name="board" at={at(375, 380)} size={[width * scale + EDGE, height * scale + EDGE]}>
      <Node name="worldTagRoot" scale={scale} at={[0, -4]}>
        <Layout type="grid" spacingX={6} spacingY={5.2} />
        {Array.from({ length: rows * columns }, (_, index) => (
          <Cell name={`${index}`} />
        ))}
      </Node>
      {children}
    </Panel>
  );
};

const clips = {
  hxlcsoundplay: {
    seconds: 0.6,
    loop: true,
    tracks: {
      '': {
        scale: [
          [0, 1],
          [0.3, 1.18, 'sineInOut'],
          [0.6, 1, 'sineInOut'],
        ],
      },
    },
  },
  hxlcsoundstop: { seconds: 0.1, tracks: { '': { scale: [[0, 1]] } } },
} satisfies Animation['clips'];

interface WordsFoundProps {
  /** With a button that speaks the next phrase that is wanted. */
  canListen?: boolean;
}

/** Under the scene. */
export const WordsFound = ({ canListen = false }: WordsFoundProps) => (
  <UnderScene>
    {canListen && <ListenButton at={[0, -92]} />}
    {canListen && <Text name="soundNodeDes" text="请问你听到了什么？" letters={30} at={[-218, -92]} active={false} />}
    <Text name="foundCount" text="" letters={34} at={canListen ? [218, -92] : [0, -92]} />
  </UnderScene>
);

const ListenButton = ({ at }: Pick<PartProps, 'at'>) => (
  <Node name="clickSoundNode" at={at} size={[124, 124]}>
    <Sprite frame="badge:blue:124" />
    <Node name="sound1" at={[0, 6]} size={[74, 74]}>
      <Animation clips={clips} />
      <Node name="stopNode" size={[74, 74]}>
        <Sprite frame="prop:ear" />
      </Node>
      <Node name="playNode" size={[74, 74]} active={false}>
        <Sprite frame="prop:speaker-high-volume" />
      </Node>
    </Node>
  </Node>
);
