import { Button, Label, Node, Sprite } from '#engine';
import type { HandlerText } from '#engine/handler';
import type { SignName } from '../controls/signs.tsx';
import { type Colour, colours, darker, ink } from '../palette.ts';
import type { PropName } from '../props.tsx';
import type { PartProps, Size } from './part.ts';
import { Title } from './text.tsx';
import { Prop } from './things.tsx';

interface ButtonProps extends PartProps {
  /** Method of a component on the prefab's root, or a full handler. */
  click?: HandlerText;
}

const Pressing = ({ click, margin }: { click?: HandlerText; margin?: number }) => (
  <Button transition="scale" pressedScale={0.94} clicks={click ? [click] : []} margin={margin} />
);

interface TextButtonProps extends ButtonProps {
  text: string;
  colour?: Colour;
  size?: Size;
  icon?: PropName;
  /** Width at the right end that the words leave to a child, such as a count. */
  spare?: number;
}

/** A wide button; its words are on the child "label", its icon is the child "icon". */
export function TextButton({
  text,
  colour = 'green',
  size = [340, 112],
  icon,
  spare = 0,
  click,
  children,
  ...node
}: TextButtonProps) {
  const [width, height] = size;
  const pale = colour === 'cream' || colour === 'white';
  const iconSize = height * 0.62;
  const middle = height * 0.06;
  return (
    <Node {...node} size={size}>
      <Sprite frame={`button:${colour}:${Math.min(width, height)}x${height}`} type="sliced" />
      <Pressing click={click} />
      {icon && <Prop name="icon" art={icon} at={[height * 0.54 - width / 2, middle]} size={iconSize} />}
      <Node
        name="label"
        at={[(icon ? iconSize * 0.54 : 0) - spare / 2, middle]}
        size={[width - height * 0.5 - (icon ? iconSize * 1.1 : 0) - spare, height * 0.7]}
      >
        <Label
          text={text}
          size={height * 0.47}
          color={pale ? ink : '#ffffff'}
          edgeWidth={pale ? 0 : height * 0.035}
          edgeColor={darker(colours[colour], 0.45)}
          overflow="shrink"
          wrap={false}
        />
      </Node>
      {children}
    </Node>
  );
}

interface IconButtonProps extends ButtonProps {
  art: PropName;
  colour?: Colour;
  size?: number;
  /** Words across its lower edge, on the child "label". */
  text?: string;
}

/** A round button with a thing on it. */
export const IconButton = ({ art, colour = 'blue', size = 92, text, click, children, ...node }: IconButtonProps) => (
  <Node {...node} size={[size, size]}>
    <Sprite frame={`badge:${colour}:${size}`} />
    <Pressing click={click} />
    <Prop name="icon" art={art} at={[0, size * 0.04]} size={size * 0.62} />
    {text && <Title name="label" text={text} letters={size * 0.27} at={[0, -size * 0.56]} />}
    {children}
  </Node>
);

interface SignButtonProps extends ButtonProps {
  sign: SignName;
  size?: number;
  /** How far beside it a thumb still meets it. */
  margin?: number;
}

/** A round button with a white sign: pause, sound, plus. */
export const SignButton = ({ sign, size = 84, margin, click, children, ...node }: SignButtonProps) => (
  <Node {...node} size={[size, size]}>
    <Sprite frame={`round-button:${sign}:${size}`} />
    <Pressing click={click} margin={margin} />
    {children}
  </Node>
);

/** Shuts a panel. */
export const CloseButton = ({ name = 'btn_close', ...props }: Omit<SignButtonProps, 'sign'>) => (
  <SignButton name={name} sign="close" margin={22} {...props} />
);

export const BackButton = ({ name = 'btn_back', ...props }: Omit<SignButtonProps, 'sign'>) => (
  <SignButton name={name} sign="back" {...props} />
);
