import { Label, Node } from '#engine';
import { ink } from '../palette.ts';
import type { PartProps, Size } from './part.ts';

interface TextProps extends PartProps {
  text: string;
  /** Height of the letters. */
  letters?: number;
  colour?: string;
  /** A box to fit into: the letters shrink when the words are too long. */
  size?: Size;
  align?: 'left' | 'center' | 'right';
}

/** Words on cream or white. */
export const Text = ({ text, letters = 34, colour = ink, size, align = 'center', children, ...node }: TextProps) => (
  <Node {...node} size={size} anchor={node.anchor ?? [{ left: 0, center: 0.5, right: 1 }[align], 0.5]}>
    <Label text={text} size={letters} color={colour} align={align} overflow={size ? 'shrink' : 'none'} />
    {children}
  </Node>
);

interface TitleProps extends TextProps {
  edge?: string;
}

/** White letters with an edge, for pictures and coloured grounds. */
export const Title = ({ text, letters = 56, colour = '#ffffff', edge = ink, size, children, ...node }: TitleProps) => (
  <Node {...node} size={size}>
    <Label
      text={text}
      size={letters}
      color={colour}
      edgeWidth={Math.max(3, letters / 10)}
      edgeColor={edge}
      overflow={size ? 'shrink' : 'none'}
    />
    {children}
  </Node>
);
