import { Dialog, Prop, Text } from '#art/parts';
import { Layout, Node, Sprite } from '#engine';
import { box_reword_view_vomtra as BoxReward } from './box_reword_view_vomtra.ts';
import { GiftButtons } from './gift-buttons.tsx';
import { toolArt, toolIds } from './tool-art.ts';

export default (
  <Node name="box_reword_view_vomtra" size={[750, 1334]}>
    <BoxReward />
    <Dialog title="在线宝箱" size={[640, 620]} colour="gold">
      <Node name="node_propRoot" at={[0, 110]} size={[540, 200]}>
        <Layout spacingX={20} resize />
        {toolIds.map(id => (
          <Node name={id} size={[154, 190]}>
            <Sprite frame="slot:full" type="sliced" />
            <Prop name="tool" art={toolArt[id]} size={104} at={[0, 24]} />
            <Text name="num" text="X1" letters={36} at={[0, -62]} />
          </Node>
        ))}
      </Node>
      <Node name="btn_check" at={[0, -42]} size={[470, 66]}>
        <Node name="box" at={[-156, 0]} size={[52, 52]}>
          <Sprite frame="check-box:off:52" />
        </Node>
        <Node name="node_check02" at={[-156, 0]} size={[52, 52]}>
          <Sprite frame="check-box:on:52" />
        </Node>
        <Text name="lab_check" text="" letters={32} at={[30, 0]} />
      </Node>
      <GiftButtons />
    </Dialog>
  </Node>
);
