/** A tool was found lying in the scene: the first ones are free. */
import { G_Playinfo, property, UIView, viewType } from '#core';
import { type Label, type Node, register, type Sprite } from '#engine';
import { Config_Vomtra } from '../hidden/config.ts';
import { GameMgr_Vomtra, type ToolId } from '../hidden/manager.ts';
import { toolPictures } from '../hidden/pick-ups.ts';

/** Rows that say how each is earned. */
const rules: Record<ToolId, number> = { tool_dp_A: 4, tool_znz_A: 5, tool_ct_A: 6 };
const SHARE = 1;

export class get_tool_view_vomtra extends UIView<{ toolType: ToolId; isFree: boolean }> {
  override viewType = viewType.mabove;

  img_ico!: Sprite;
  lab_tool_info!: Label;
  btn_free!: Node;
  btn_video!: Node;
  btn_share!: Node;

  private get manager(): GameMgr_Vomtra {
    return GameMgr_Vomtra.getInstance();
  }

  override init(): void {
    const { toolType, isFree } = this.data;
    // The tool's row decides between video and share. If there is no such row, need_rule is
    // undefined, Number() gives NaN, and the video button is used.
    const isShared = Number(Config_Vomtra.getInstance().getTreasureCfgById(rules[toolType])?.need_rule) === SHARE;
    // Each key of toolPictures needs a child of the same name under img_ico, or this line throws.
    for (const [tool] of Object.entries(toolPictures)) this.img_ico.node.child(tool)!.active = tool === toolType;
    this.lab_tool_info.text = this.manager.tool_info[toolType];
    // Exactly one of the three buttons ends up active: being free wins over need_rule, which
    // matters only for a tool that has to be earned.
    this.btn_free.active = isFree;
    this.btn_video.active = !isFree && !isShared;
    this.btn_share.active = !isFree && isShared;
  }

  private take(): void {
    this.manager.changeTool(this.data.toolType, 1);
    this.hideView();
  }

  click_btn_free(): void {
    this.take();
  }

  async click_btn_video(): Promise<void> {
    const { currSceneCfg, levelId } = this.manager;
    // Only a resolved await leads on to the count and the tool; otherwise the popup stays open.
    await this.playVideo('888-看视频获得道具', {
      levelId,
      name: '获得场景道具',
      reportName: 'rvVomtra_add_scene_Prop',
    });
    this.justTrack(`Hollowcache_${currSceneCfg.series}_看视频`);
    G_Playinfo.changeData(property.get_tool_video_vomtra, 1);
    this.take();
  }

  async click_btn_share(): Promise<void> {
    await this.manager.share(this.manager.levelType);
    this.take();
  }
}
register({ get_tool_view_vomtra });
