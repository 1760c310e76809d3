/*
 * Lays out the bare stage: an empty node_gameRoot stretched over the whole screen, with the close
 * button after it, so drawn on top and kept inside the safe area.
 */
import { BackButton } from '#art/parts';
import { Node, Widget } from '#engine';
import { levelGameEmpty as LevelGameEmpty } from './levelGameEmpty.ts';

export default (
  <Node name="levelGameEmpty" size={[750, 1334]}>
    <Widget left={0} right={0} top={0} bottom={0} />
    <LevelGameEmpty />
    <Node name="node_gameRoot" size={[750, 1334]}>
      <Widget left={0} right={0} top={0} bottom={0} />
    </Node>
    <BackButton name="btn_close" size={92} at={[-313, 600]}>
      <Widget left={16} top={20} safeArea />
    </BackButton>
  </Node>
);
