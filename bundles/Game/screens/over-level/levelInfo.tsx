import { Dialog, Text } from '#art/parts';
import { Node } from '#engine';
import { levelInfo as LevelInfo } from './levelInfo.ts';

export default (
  <Node name="levelInfo" size={[750, 1334]}>
    <LevelInfo />
    <Dialog title="关卡说明" size={[640, 640]} colour="blue">
      <Text name="lab_dn" text="" letters={36} at={[0, -24]} size={[530, 480]} />
    </Dialog>
  </Node>
);
