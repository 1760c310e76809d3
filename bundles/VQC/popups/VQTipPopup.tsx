import { CloseButton, Text, TextButton } from '#art/parts';
import { PopupDialog, tells } from './pieces.tsx';
import { VQTipPopup } from './VQTipPopup.ts';

export default (
  <PopupDialog
    name="VQTipPopup"
    title="提示"
    size={[610, 480]}
    script={<VQTipPopup titleLabel="title/label" closeNode="btn_close" txtLabel="message" />}
  >
    <Text name="message" text="" letters={36} size={[520, 190]} at={[0, 50]} />
    <TextButton name="btn_submit" text="确定" size={[300, 104]} at={[0, -138]} click="onBtnSubmit">
      {tells}
    </TextButton>
    <CloseButton at={[0, -312]} click="onBtnClose">
      {tells}
    </CloseButton>
  </PopupDialog>
);
