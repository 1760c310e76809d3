import { Node } from '#engine';
import type { ControlStyle } from '../controls/index.ts';
import { CloseButton } from './buttons.tsx';
import { Panel, Ribbon } from './panels.tsx';
import type { PartProps, Size } from './part.ts';

interface DialogProps extends PartProps {
  /** On the ribbon, at "title/label". */
  title: string;
  size: Size;
  colour?: ControlStyle<'ribbon'>;
  /** Without a cross the player has to choose one of its buttons. */
  closes?: boolean;
}

/** It stands out on both sides, as far as the screen has room. */
const WIDEST_RIBBON = 734;

/** What a popup stands on: a panel under its title, and below it, where the thumb is, `btn_close`. */
export function Dialog({ title, size, colour = 'red', closes = true, children, ...node }: DialogProps) {
  const [width, height] = size;
  return (
    <Node {...node} size={size}>
      <Panel name="panel" size={size} />
      <Ribbon
        name="title"
        text={title}
        colour={colour}
        size={[Math.min(width + 56, WIDEST_RIBBON), 116]}
        at={[0, height / 2 - 4]}
      />
      {children}
      {closes && <CloseButton at={[0, -height / 2 - 72]} />}
    </Node>
  );
}
