import { Fill, Ribbon, TextButton } from '#art/parts';
import { Node, Sprite, Widget } from '#engine';
import type { Child } from '#engine/jsx-runtime';
import { UnderHead } from '#game';

/** Height of what the way back takes at the lower edge. */
export const WAY_BACK = 108;
/** And of what the title takes at the upper one. */
const TITLE = 150;

/** The town steps back behind what is to be chosen. */
export const Haze = () => (
  <Node name="haze" size={[750, 1334]} opacity={105}>
    <Sprite frame="plain:cream" />
    <Fill />
  </Node>
);

interface UnderTitleProps {
  /** Of the lowest and the highest thing, from the middle of the screen up. */
  from: number;
  to: number;
  children: Child;
}

/** What would reach the title on a low screen is smaller there. */
export const UnderTitle = ({ from, to, children }: UnderTitleProps) => (
  <Node name="underTitle" size={[750, to - from]} anchor={[0.5, from / (from - to)]}>
    <UnderHead head={TITLE} />
    {children}
  </Node>
);

/** The title below a notch, and the way back where the thumb is, but no button of the home screen: many tap it twice. */
export const Frame = ({ title }: { title: string }) => (
  <>
    <Node name="header" size={[750, 130]}>
      <Widget top={24} centerX={0} safeArea />
      <Ribbon name="title" text={title} colour="blue" size={[470, 108]} />
    </Node>
    <TextButton name="btn_close" text="返回" colour="cream" size={[220, 84]}>
      <Widget bottom={WAY_BACK - 84} right={40} safeArea />
    </TextButton>
  </>
);
