import type { PartProps } from '#art/parts/part';
import { Layout, Node, Sprite } from '#engine';
import { Picture } from '#game/parts';
import { FindWordStokeItem, pictureOf, type StrokeSign } from '../script/index.ts';

interface StrokePartProps extends PartProps {
  of: StrokeSign;
}

/** The large sign, in pieces that can be touched; what else belongs to it are the `children`. */
export const StrokePieces = ({ of: sign, children, ...node }: StrokePartProps) => (
  <Node name="wordContainer" {...node}>
    <Node name="click" size={[500, 480]}>
      {Array.from({ length: sign.wordParts }, (_, index) => (
        <Picture
          name="StrokeItem"
          art={pictureOf(sign, `${sign.name}_${index + 1}`).replace('image/', '')}
          at={[sign.partsPos[0][index]!, sign.partsPos[1][index]!]}
        >
          <FindWordStokeItem ownId={index + 1} />
        </Picture>
      ))}
    </Node>
    {children}
  </Node>
);

const SLOT = 80;
const GAP = 10;
/** Seven slots find room in a row. */
const WIDTH = 7 * SLOT + 6 * GAP;

/** A slot for each sign that has to be found, in rows of the same length. */
export const StrokeAnswers = ({ of: { wordNum }, ...node }: StrokePartProps) => {
  const inRow = Math.ceil(wordNum / Math.ceil(wordNum / 7));
  const beside = (WIDTH - inRow * SLOT - (inRow - 1) * GAP) / 2;
  return (
    <Node name="container" {...node} size={[WIDTH, 2 * SLOT + GAP]}>
      <Layout type="grid" spacingX={GAP} spacingY={GAP} padding={{ left: beside, right: beside }} />
      {Array.from({ length: wordNum }, () => (
        <Node name="AnswerItem" size={[SLOT, SLOT]}>
          <Sprite frame="tile:white" type="sliced" />
          <Node name="Char" size={[SLOT - 12, SLOT - 12]} />
        </Node>
      ))}
    </Node>
  );
};
