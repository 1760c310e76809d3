import { Dialog, Prop, Text, TextButton, Title } from '#art/parts';
import { Layout, Node, Sprite } from '#engine';
import { vitOnline as VitOnline } from './vitOnline.ts';

export default (
  <Node name="vitOnline" size={[750, 1334]}>
    <VitOnline />
    <Dialog title="在线奖励" size={[650, 560]} colour="green">
      <Text text="在线时间越长，奖励越丰厚" letters={34} at={[0, 140]} />
      <Node name="node_vit" at={[0, 14]} size={[0, 130]}>
        <Layout spacingX={12} resize />
      </Node>
      <Node name="node_item" size={[104, 124]} active={false}>
        <Sprite frame="slot:full:104" type="sliced" />
        <Node name="select" size={[104, 124]}>
          <Sprite frame="slot:right:104" type="sliced" />
        </Node>
        <Prop name="icon" art="high-voltage" at={[0, 16]} size={72} />
        <Title name="value" text="1" letters={34} at={[0, -36]} />
        <Node name="img_state" at={[28, 40]} size={[52, 52]}>
          <Sprite frame="round-button:tick" />
        </Node>
      </Node>
      <TextButton name="btn_get" text="领取奖励" colour="green" size={[340, 112]} at={[0, -168]} />
    </Dialog>
  </Node>
);
