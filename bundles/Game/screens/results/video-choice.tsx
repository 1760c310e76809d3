import { Title } from '#art/parts';
import { Node, Sprite } from '#engine';

/** Ticked, the way to the next level brings some help for a video. */
export const VideoChoice = ({ y }: { y: number }) => (
  <Node name="btn_gou" at={[0, y]} size={[400, 70]}>
    <Node name="box" at={[-140, 0]} size={[52, 52]}>
      <Sprite frame="check-box:off" />
    </Node>
    <Node name="node_gou" at={[-140, 0]} size={[52, 52]}>
      <Sprite frame="check-box:on" />
    </Node>
    <Title name="lab_gift" text="" letters={32} at={[34, 0]} />
  </Node>
);

/** On the button that leads on: it will play the video first. */
export const VideoSign = () => (
  <Node name="node_sp" at={[-128, 8]} size={[60, 60]}>
    <Sprite frame="prop:clapper-board" />
  </Node>
);
