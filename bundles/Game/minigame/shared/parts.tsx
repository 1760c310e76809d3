/** What the pages of the gallery are put together from. */

import type { PropName } from '#art';
import { CloseButton, Prop, Text, TextButton } from '#art/parts';
import type { PartProps, Size } from '#art/parts/part';
import { BlockInput, Node, Sprite } from '#engine';
import type { HandlerText } from '#engine/handler';

/** As much as the gallery's frame shows of a page. */
export const pageSize: Size = [722, 1050];

interface BackgroundProps {
  /** The page's own picture. */
  art: string;
}

export const Background = ({ art }: BackgroundProps) => (
  <Node name="background" size={pageSize}>
    <Sprite frame={`minigame/${art}`} />
  </Node>
);

interface PageTitleProps {
  text: string;
  /** A rule that nobody would guess, in smaller letters below. */
  rule?: string;
  /** The page can be put away. */
  closes?: boolean;
}

/** What is to be done, at the upper edge of the page. */
export const PageTitle = ({ text, rule, closes = false }: PageTitleProps) => (
  <Node name="title" at={[closes ? -38 : 0, rule ? 456 : 464]} size={[closes ? 570 : 640, rule ? 102 : 84]}>
    <Sprite frame="panel:cream:120" type="sliced" />
    <Text name="label" text={text} letters={40} at={[0, rule ? 24 : 4]} size={[closes ? 520 : 590, rule ? 48 : 60]} />
    {rule && <Text name="rule" text={rule} letters={30} at={[0, -20]} size={[590, 40]} />}
    {closes && <CloseButton name="btnClose" size={64} click="closeGame" at={[342, 2]} />}
  </Node>
);

/** Keeps touches from the game beneath it. */
export const TouchMask = () => (
  <Node name="touchMask" size={pageSize} active={false}>
    <BlockInput />
  </Node>
);

interface OutcomeProps extends PartProps {
  name: string;
  text: string;
  /** Under the text, on the child "says". */
  says: string;
  art: PropName;
}

/** How the game ended. A button at its lower edge is a child. */
export const Outcome = ({ text, says, art, children, ...node }: OutcomeProps) => {
  const height = children ? 330 : 200;
  const middle = height / 2 - 96;
  return (
    <Node {...node} size={[600, height]} active={false}>
      <Sprite frame="panel:cream:120" type="sliced" />
      <BlockInput />
      <Prop name="art" art={art} at={[-200, middle]} size={130} />
      <Text name="text" text={text} letters={60} at={[70, middle + 30]} size={[380, 76]} />
      <Text name="says" text={says} letters={32} at={[70, middle - 38]} size={[380, 48]} />
      {children}
    </Node>
  );
};

/** Begins the game of its page anew. */
export const AgainButton = ({ text = '再来一次', ...node }: PartProps & { text?: string; click: HandlerText }) => (
  <TextButton {...node} text={text} size={[340, 112]} at={[0, -84]} />
);
