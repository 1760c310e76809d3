import { Dialog, Prop, Text } from '#art/parts';
import { Node, Sprite } from '#engine';
import { get_tool_view_vomtra as GetTool } from './get_tool_view_vomtra.ts';
import { GiftButtons } from './gift-buttons.tsx';
import { toolArt, toolIds } from './tool-art.ts';

export default (
  <Node name="get_tool_view_vomtra" size={[750, 1334]}>
    <GetTool />
    <Dialog title="神秘道具" size={[600, 580]} colour="blue">
      <Node name="img_ico" at={[0, 90]} size={[190, 190]}>
        <Sprite />
        {toolIds.map(id => (
          <Prop name={id} art={toolArt[id]} size={180} />
        ))}
      </Node>
      <Text name="lab_tool_info" text="" letters={32} at={[0, -56]} size={[520, 50]} />
      <GiftButtons />
    </Dialog>
  </Node>
);
