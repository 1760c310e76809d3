import { Text, TextButton } from '#art/parts';
import { Notices, PopupDialog, tells } from './pieces.tsx';
import { VQAntiAddictionPopup } from './VQAntiAddictionPopup.ts';

export default (
  <PopupDialog
    name="VQAntiAddictionPopup"
    title="未成年人防沉迷提示"
    size={[660, 540]}
    script={<VQAntiAddictionPopup />}
  >
    <Text text="依据国家相关规定， 未成年人在该时间段禁止进入游戏" letters={36} size={[540, 130]} at={[0, 80]} />
    <TextButton name="btn_exit" text="退出游戏" colour="red" size={[320, 108]} at={[0, -70]} click="onExitGame">
      {tells}
    </TextButton>
    <Notices y={-164} />
  </PopupDialog>
);
