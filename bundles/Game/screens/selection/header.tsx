import { BackButton, Fill, Ribbon } from '#art/parts';
import { Node, Sprite, Widget } from '#engine';

/** The town steps back behind what is to be chosen. */
export const Haze = () => (
  <Node name="haze" size={[750, 1334]} opacity={105}>
    <Sprite frame="plain:cream" />
    <Fill />
  </Node>
);

/** Title and way back, below a notch. */
export const Header = ({ title }: { title: string }) => (
  <Node name="header" size={[750, 130]}>
    <Widget top={24} centerX={0} safeArea />
    <Ribbon name="title" text={title} colour="blue" size={[470, 108]} at={[20, 0]} />
    <BackButton name="btn_close" size={92} at={[-310, 0]} />
  </Node>
);
