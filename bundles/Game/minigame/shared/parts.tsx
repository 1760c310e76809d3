/** What the pages of the gallery are put together from. */

import type { PropName } from '#art';
import { CloseButton, Prop, Text, TextButton } from '#art/parts';
import type { PartProps, Size } from '#art/parts/part';
import { Animation, type AnimationClip, BlockInput, type ClipKey, Node, Sprite } from '#engine';
import type { HandlerText } from '#engine/handler';
import { keys } from '#game/parts';

type Place = readonly [x: number, y: number];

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

/** As large as the drawings of a rule can be. */
export const ruleSize: Size = [580, 60];

interface PageTitleProps {
  text: string;
  /** The picture below it that tells a rule. */
  rule?: string;
  /** The page can be put away. */
  closes?: boolean;
}

/** What is to be done, at the upper edge of the page. */
export const PageTitle = ({ text, rule, closes = false }: PageTitleProps) => {
  const [width, height] = [closes ? 570 : 640, rule ? 122 : 84];
  return (
    <Node name="title" at={[closes ? -38 : 0, 506 - height / 2]} size={[width, height]}>
      <Sprite frame="panel:cream:120" type="sliced" />
      <Text name="label" text={text} letters={40} at={[0, rule ? 31 : 4]} size={[width - 50, 50]} />
      {rule && (
        <Node name="rule" at={[0, -18]} size={ruleSize}>
          <Sprite frame={`minigame/${rule}`} />
        </Node>
      )}
      {closes && <CloseButton name="btnClose" size={64} click="closeGame" at={[342, 2]} />}
    </Node>
  );
};

/** A way that a finger takes over the page, again and again. */
const along = (way: readonly Place[], seconds: number): AnimationClip => {
  const [start] = way as [Place];
  const lift = 0.5 + seconds;
  const stops = (axis: 0 | 1) =>
    keys(
      [0, start[axis]],
      ...way.map((place, index): ClipKey => [0.5 + (seconds * index) / (way.length - 1), place[axis]]),
      [lift + 1, way.at(-1)![axis]],
    );
  return {
    seconds: lift + 1,
    loop: true,
    tracks: {
      '': {
        x: stops(0),
        y: stops(1),
        opacity: keys([0, 0], [0.3, 255], [lift + 0.2, 255], [lift + 0.5, 0], [lift + 1, 0]),
      },
    },
  };
};

/** Shows how it is done, until its page hides it because somebody has done it. */
export const Hand = ({ way, seconds = 0.8 }: { way: readonly Place[]; seconds?: number }) => (
  <Node name="hand" at={[...way[0]!]}>
    <Animation clips={{ shows: along(way, seconds) }} plays="shows" />
    <Prop name="finger" art="backhand-index-pointing-up" at={[8, -48]} size={90} />
  </Node>
);

/** Keeps touches from the game beneath it. */
export const TouchMask = () => (
  <Node name="touchMask" size={pageSize} active={false}>
    <BlockInput />
  </Node>
);

interface SpeechProps extends PartProps {
  text: string;
}

/** Of somebody who stands on its left. */
export const Speech = ({ text, ...node }: SpeechProps) => (
  <Node {...node} size={[430, 130]}>
    <Sprite frame="bubble:left:300x130" type="sliced" />
    <Text name="text" text={text} letters={36} at={[0, 12]} size={[380, 60]} />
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
