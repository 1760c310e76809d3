import { Dialog, Prop, Text, TextButton } from '#art/parts';
import { Node } from '#engine';
import { Sway } from '#game';
import { zmTip as ZmTip } from './zmTip.ts';

export default (
  <Node name="zmTip" size={[750, 1334]}>
    <ZmTip />
    <Dialog title="添加到桌面" size={[620, 600]} colour="blue">
      <Prop name="phone" art="mobile-phone" at={[0, 120]} size={200}>
        <Sway angle={4} y={6} seconds={2} />
      </Prop>
      <Text text="添加到主屏幕" letters={40} at={[0, -34]} />
      <Text text="方便下次快速进入" letters={34} colour="#a9805f" at={[0, -86]} />
      <TextButton name="btn_tj" text="一键添加" colour="green" size={[360, 116]} at={[0, -196]} />
    </Dialog>
  </Node>
);
