/** A tool was found lying in the scene: the first ones are free. */
import { property } from '#core';
import { type Label, register, type Sprite } from '#engine';
import { Config_Vomtra } from './config.ts';
import type { ToolId } from './manager.ts';
import { toolIds } from './tool-art.ts';
import { ToolGift, takesShare } from './tool-gift.ts';

/** Rows that say how each is earned. */
const rules: Record<ToolId, number> = { tool_dp_A: 4, tool_znz_A: 5, tool_ct_A: 6 };

export class get_tool_view_vomtra extends ToolGift<{ toolType: ToolId; isFree: boolean }> {
  img_ico!: Sprite;
  lab_tool_info!: Label;

  protected override readonly video = {
    placement: '888-看视频获得道具',
    name: '获得场景道具',
    reportName: 'rvVomtra_add_scene_Prop',
    counter: property.get_tool_video_vomtra,
  };

  override init(): void {
    const { toolType, isFree } = this.data;
    const isShared = takesShare(Config_Vomtra.getInstance().getTreasureCfgById(rules[toolType])?.need_rule);
    for (const tool of toolIds) this.img_ico.node.child(tool)!.active = tool === toolType;
    this.lab_tool_info.text = this.manager.tool_info[toolType];
    this.offer(isFree, isShared);
  }

  protected override take(): void {
    this.manager.changeTool(this.data.toolType, 1);
    this.hideView();
  }
}
register({ get_tool_view_vomtra });
