import { Dialog, Text } from '#art/parts';
import { Node } from '#engine';
import { levelTip2 as LevelTip2 } from './levelTip2.ts';

export default (
  <Node name="levelTip2" size={[750, 1334]}>
    <LevelTip2 />
    <Dialog title="提示" size={[620, 420]} colour="gold">
      <Text name="lab_msg" text="" letters={38} at={[0, -24]} size={[510, 270]} />
    </Dialog>
  </Node>
);
