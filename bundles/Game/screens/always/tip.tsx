import { Fill, Prop, Text, Title } from '#art/parts';
import { Layout, Node, Sprite } from '#engine';
import { tip as Tip } from './tip.ts';

export default (
  <Node name="tip" size={[750, 1334]}>
    <Tip />
    <Fill />
    <Node name="node_tip" size={[0, 74]}>
      <Sprite frame="counter:light:148x74" type="sliced" />
      <Layout padding={{ left: 40, right: 40 }} resize />
      <Text name="label" text="" letters={34} />
    </Node>
    <Node name="node_money_tip">
      <Title name="label" text="" letters={52} colour="#ffd94a" />
    </Node>
    <Prop name="node_vit_tip" art="high-voltage" size={84} />
    <Prop name="node_tip_tip" art="light-bulb" size={84} />
  </Node>
);
