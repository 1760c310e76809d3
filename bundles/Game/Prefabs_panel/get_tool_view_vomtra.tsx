/*
 * Lays out the popup for a found tool: a picture, a line of text and a button to take it. The
 * three pictures lie on top of each other, as do the three buttons, because the view's init()
 * leaves one of each active. Their names must match the tool ids and the view's fields.
 */
import { Dialog, Prop, Text, TextButton } from '#art/parts';
import { Node, Sprite } from '#engine';
import { get_tool_view_vomtra as GetTool } from './get_tool_view_vomtra.ts';

export default (
  <Node name="get_tool_view_vomtra" size={[750, 1334]}>
    <GetTool />
    <Dialog title="神秘道具" size={[600, 580]} colour="blue">
      <Node name="img_ico" at={[0, 90]} size={[190, 190]}>
        <Sprite />
        <Prop name="tool_dp_A" art="light-bulb" size={180} />
        <Prop name="tool_znz_A" art="compass" size={180} />
        <Prop name="tool_ct_A" art="magnet" size={180} />
      </Node>
      <Text name="lab_tool_info" text="" letters={32} at={[0, -56]} size={[520, 50]} />
      <TextButton name="btn_free" text="免费领取" size={[330, 112]} at={[0, -176]} />
      <TextButton
        name="btn_video"
        text="视频领取"
        icon="clapper-board"
        colour="gold"
        size={[350, 112]}
        at={[0, -176]}
      />
      <TextButton name="btn_share" text="分享领取" colour="gold" size={[330, 112]} at={[0, -176]} />
    </Dialog>
  </Node>
);
