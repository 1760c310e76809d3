/** A tool of the tile game, for a video. */
import { Event_key, G, UIView } from '#core';
import { type Label, type Node, register } from '#engine';

/** By the type of the tool. */
const toolCfg = [
  { name: 'icon_xipai', dis: '随机打乱未使用的所有牌', rvName: 'qy_xipai' },
  { name: 'icon_chehui', dis: '撤回上一步拿到的牌', rvName: 'qy_chehui' },
  { name: 'icon_tishi', dis: '提示道具+5', rvName: 'qy_tishi' },
  { name: 'icon_yichu', dis: '移出三张牌，并将他们移到旁边', rvName: 'qy_yichu' },
] as const;

interface ToolOffer {
  toolType: number;
  /** Why the tool would be for nothing by now, if it would. */
  refusal?: () => string;
}

export class levelTool_qy extends UIView<ToolOffer> {
  node_icoRoot!: Node;
  lab_dis!: Label;

  private get tool() {
    return toolCfg[this.data.toolType]!;
  }

  override init(): void {
    this.lab_dis.text = this.tool.dis;
    for (const icon of this.node_icoRoot.children) icon.active = icon.name === this.tool.name;
  }

  async click_btn_get(): Promise<void> {
    const { toolType, refusal } = this.data;
    const problem = refusal?.();
    if (problem) {
      this.tip(problem);
      return this.hideView();
    }
    const { rvName } = this.tool;
    await this.playVideo('888-看视频获得道具', { levelId: 'level_tarvu', name: rvName, reportName: rvName });
    G.event.emit(Event_key.addTool_qy, { toolType });
    this.justTrack('Runefest_视频获得道具', { type: rvName });
    this.hideView();
  }
}
register({ levelTool_qy });
