import { Field, Prop, Text, TextButton } from '#art/parts';
import { Node } from '#engine';
import { Sway } from '#game';
import { DialogAboveAd } from '../dialog-above-ad.tsx';
import { cdkey as Cdkey } from './cdkey.ts';

export default (
  <Node name="cdkey" size={[750, 1334]}>
    <Cdkey />
    <DialogAboveAd title="礼包码" size={[640, 640]} colour="red">
      <Prop name="gift" art="wrapped-gift" at={[0, 150]} size={170}>
        <Sway angle={5} y={6} seconds={1.8} />
      </Prop>
      <Field name="node_input_cdk" placeholder="输入兑换码" maxLength={32} at={[0, 0]} />
      <TextButton name="btn_ok" text="兑换" colour="green" size={[340, 112]} at={[0, -150]} />
      <Text text="节日和更新时会公布新的礼包码" letters={26} colour="#a9805f" at={[0, -270]} />
    </DialogAboveAd>
  </Node>
);
