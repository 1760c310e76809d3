/** The box that opens after a time: something for nothing, or more for a video or a share. */
import { Event_key, G, property } from '#core';
import { Label, type Node, register } from '#engine';
import { Config_Vomtra, numbers, texts } from './config.ts';
import { nextBox } from './online-box.ts';
import type { TreasureRow } from './tables.ts';
import { ToolGift, takesShare } from './tool-gift.ts';

export class box_reword_view_vomtra extends ToolGift<{ cfg: TreasureRow }> {
  /** A slot for each tool, named by it. */
  node_propRoot!: Node;
  btn_check!: Node;
  node_check02!: Node;
  lab_check!: Label;

  protected override readonly video = {
    placement: '888-看视频获得宝箱',
    name: '看视频获得宝箱',
    reportName: 'rvVomtra_get_box',
    counter: property.get_box_video_vomtra,
  };

  private isPaid = false;

  private get isShared(): boolean {
    return takesShare(this.data.cfg.need_rule);
  }

  override init(): void {
    const { ad_num, free_num } = this.data.cfg;
    const [canPay, isFree] = [ad_num, free_num].map(counts => texts(counts)[0] !== '0');
    this.lab_check.text = this.isShared ? '分享获得更多道具' : '看视频获得更多道具';
    this.btn_check.active = !!canPay && !!isFree;
    this.isPaid = canPay && isFree ? Config_Vomtra.getInstance().getIsVideo() : !!canPay;
    this.refresh();
  }

  private refresh(): void {
    this.node_check02.active = this.isPaid;
    this.offer(!this.isPaid, this.isShared);
    const content = new Map(this.content);
    for (const slot of this.node_propRoot.children) {
      const count = content.get(slot.name) ?? 0;
      slot.active = count > 0;
      slot.child('num')!.getComponent(Label)!.text = `X${count}`;
    }
  }

  private get content(): [tool: string, count: number][] {
    const { ad_award, ad_num, free_award, free_num } = this.data.cfg;
    const counts = numbers(this.isPaid ? ad_num : free_num);
    return texts(this.isPaid ? ad_award : free_award).map((tool, index) => [tool, counts[index] ?? 0]);
  }

  protected override take(): void {
    for (const [tool, count] of this.content) this.manager.changeTool(tool, count);
    nextBox();
    this.hideView();
    G.event.emit(Event_key.get_box_reword_vomtra);
  }

  click_btn_check(): void {
    this.isPaid = !this.isPaid;
    this.refresh();
  }
}
register({ box_reword_view_vomtra });
