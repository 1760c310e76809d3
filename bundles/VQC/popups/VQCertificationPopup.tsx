import { Field, Text, TextButton } from '#art/parts';
import { Notices, PopupDialog, tells } from './pieces.tsx';
import { VQCertificationPopup } from './VQCertificationPopup.ts';

const explanation = '您的账号未完成实名认证，为了符合国家相 关规定，不影响您的游戏体验，请尽快完成 实名信息。';

export default (
  <PopupDialog
    name="VQCertificationPopup"
    title="健康游戏提示"
    size={[660, 800]}
    script={<VQCertificationPopup editName="name/text" editID="card/text" />}
  >
    <Text text={explanation} letters={29} size={[530, 120]} at={[-270, 240]} align="left" />
    <Text text="姓名" letters={32} at={[-196, 110]} />
    <Field name="name" placeholder="" width={390} at={[90, 110]} maxLength={8} />
    <Text text="身份证号码" letters={32} at={[-196, 0]} />
    <Field name="card" placeholder="" width={390} at={[90, 0]} maxLength={18} />
    <TextButton name="btn_exit" text="退出" colour="red" size={[240, 104]} at={[-138, -140]} click="onBtnExit">
      {tells}
    </TextButton>
    <TextButton name="btn_next" text="确定" size={[240, 104]} at={[138, -140]} click="onBtnNext">
      {tells}
    </TextButton>
    <Notices y={-280} />
  </PopupDialog>
);
