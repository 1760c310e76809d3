import { Field, Text, TextButton } from '#art/parts';
import { Button, Layout, Node, Sprite, Toggle } from '#engine';
import { PopupDialog, tells } from './pieces.tsx';
import { VQLoginPopup } from './VQLoginPopup.ts';

const PASSWORD = { mode: 'password', maxLength: 32 } as const;

interface LinkProps {
  name: string;
  text: string;
  at: [x: number, y: number];
  click: string;
  letters?: number;
}

const Link = ({ name, text, at, click, letters = 28 }: LinkProps) => (
  <Text name={name} text={text} letters={letters} colour="#2f7fc0" at={at}>
    <Button clicks={[click]} />
    {tells}
  </Text>
);

export default (
  <PopupDialog
    name="VQLoginPopup"
    title="登录"
    size={[630, 860]}
    script={
      <VQLoginPopup
        titleLabel="title/label"
        usrEt="usr/text"
        oldEt="old/text"
        pwdEt="pwd/text"
        confirmPwdEt="confirm/text"
        btnLabel="btn_confirm/label"
        regNode="btn_register"
        backNode="btn_back"
        resetNode="btn_reset"
        agreeTg="agree"
        layout="fields"
      />
    }
  >
    <Node name="fields" size={[520, 400]} at={[0, 130]}>
      <Layout type="vertical" spacingY={40} resize />
      <Field name="usr" placeholder="请输入账号" maxLength={24} />
      <Field name="old" placeholder="请输入原密码" {...PASSWORD} />
      <Field name="pwd" placeholder="请输入密码" {...PASSWORD} />
      <Field name="confirm" placeholder="请再次输入密码" {...PASSWORD} />
    </Node>
    <TextButton name="btn_confirm" text="登录" size={[340, 108]} at={[0, -160]} click="onBtnConfirm">
      {tells}
    </TextButton>
    <Link name="btn_register" text="注册账号" at={[-180, -268]} click="onBtnReg" />
    <Link name="btn_reset" text="重设密码" at={[180, -268]} click="onBtnReset" />
    <Link name="btn_back" text="返回" at={[0, -268]} click="onBtnBack" />
    <Node name="agree" size={[56, 56]} at={[-216, -350]}>
      <Sprite frame="check-box:off" />
      <Toggle checkMark="tick" />
      <Node name="tick" size={[56, 56]}>
        <Sprite frame="check-box:on" />
      </Node>
    </Node>
    <Text text="已阅读" letters={26} at={[-132, -350]} />
    <Link name="btn_agreement" text="用户协议" letters={26} at={[-26, -350]} click="onBtnAgreement" />
    <Text text="和" letters={26} at={[48, -350]} />
    <Link name="btn_privacy" text="隐私政策" letters={26} at={[122, -350]} click="onBtnPrivacy" />
  </PopupDialog>
);
