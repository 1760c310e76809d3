import { Fill, Text } from '#art/parts';
import type { PartProps } from '#art/parts/part';
import { Node, Sprite } from '#engine';
import { Picture } from './things.tsx';
import { UnderBanner } from './under-banner.tsx';
import { WindowCover } from './window-cover.ts';

interface CloseUpProps extends PartProps {
  name: string;
  /** The name of the darkness behind it, where a touch can close it. */
  backdrop?: string;
  /** How to close it. */
  hint: string;
  /** A picture of the bundle, such as a letter: `children` lie on it. */
  page?: string;
}

/** Below it on short phones lies the edge of the scene, above it the page. */
const HINT_UNDER_PAGE = -416;
/** Under that edge. */
const HINT_UNDER_ALL = -482;

/** Something looked at from near, over the whole darkened screen; hidden until the level shows it. */
export const CloseUp = ({ name, backdrop = 'backdrop', hint, page, children, ...node }: CloseUpProps) => (
  <Node {...node} name={name} size={[750, 1334]} active={false}>
    <WindowCover />
    <Fill />
    <Node name={backdrop} size={[750, 1334]} opacity={170}>
      <Sprite frame="plain:shade" type="sliced" />
      <Fill />
    </Node>
    <UnderBanner>
      {page ? (
        <Picture name="page" art={page}>
          {children}
        </Picture>
      ) : (
        children
      )}
      <Text name="hint" text={hint} letters={28} colour="#ffffff" at={[0, page ? HINT_UNDER_PAGE : HINT_UNDER_ALL]} />
    </UnderBanner>
  </Node>
);
