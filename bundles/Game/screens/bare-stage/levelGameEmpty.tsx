import { BackButton, Fill } from '#art/parts';
import { Node, Widget } from '#engine';
import { AboveAd } from '../above-ad.ts';
import { levelGameEmpty as LevelGameEmpty } from './levelGameEmpty.ts';

export default (
  <Node name="levelGameEmpty" size={[750, 1334]}>
    <Fill />
    <LevelGameEmpty />
    <Node name="room" size={[750, 1334]}>
      <AboveAd />
      <Node name="node_gameRoot" size={[750, 1334]}>
        <Fill />
      </Node>
      <BackButton name="btn_close" size={92} at={[-313, 600]}>
        <Widget left={16} top={20} safeArea />
      </BackButton>
    </Node>
  </Node>
);
