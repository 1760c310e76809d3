import { Dialog, Text, TextButton } from '#art/parts';
import { Node, Sprite } from '#engine';
import { unlockTip as UnlockTip } from './unlockTip.ts';

export default (
  <Node name="unlockTip" size={[750, 1334]}>
    <UnlockTip />
    <Dialog title="解锁新玩法" size={[640, 560]} colour="green">
      <Node name="img_mode" at={[0, 86]} size={[536, 170]}>
        <Sprite />
      </Node>
      <Node name="img_name" at={[-118, 86]} size={[272, 77]}>
        <Sprite />
      </Node>
      <Text name="lab_tip" text="" letters={34} at={[0, -48]} />
      <TextButton name="btn_jx" text="继续" colour="cream" size={[232, 108]} at={[-138, -166]} />
      <TextButton name="btn_qkk" text="去看看" colour="green" size={[264, 108]} at={[128, -166]} />
    </Dialog>
  </Node>
);
